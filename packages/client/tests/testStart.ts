import start from "./start.json";

/** When every test begins: a Wednesday, 15:00 in Almaty. From there its clock runs. */
export const START = Date.parse(start.START);
