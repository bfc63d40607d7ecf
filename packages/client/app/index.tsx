export { VorodazeLanding as default } from "../account/VorodazeLanding";
