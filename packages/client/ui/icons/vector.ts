// All vector drawing goes through here. In the browser the same names are plain SVG elements, which weigh nothing.
export { Circle, Defs, G, LinearGradient, Path, Rect, Stop, Svg } from "react-native-svg";
