export { NearRows as CardRows } from "./NearRows";
