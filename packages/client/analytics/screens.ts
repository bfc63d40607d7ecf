// Reports and Home share their kit and their texts, so they load as one module.
export { VorodazeAnalyticsSection } from "./section/VorodazeAnalyticsSection";
export { VorodazeHomeScreen } from "./till-analytics/home/VorodazeHomeScreen";
