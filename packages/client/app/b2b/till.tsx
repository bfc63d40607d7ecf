export { TillScreen as default } from "../../till/core/TillScreen";
