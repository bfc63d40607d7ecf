/**
 * Lowercase tag names, which React DOM renders as the browser's SVG elements.
 */
export const Svg = "svg";
export const Circle = "circle";
export const Defs = "defs";
export const G = "g";
export const LinearGradient = "linearGradient";
export const Path = "path";
export const Rect = "rect";
export const Stop = "stop";
