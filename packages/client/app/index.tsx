export { VorodazeLanding as default } from "../account/signIn/VorodazeLanding";
