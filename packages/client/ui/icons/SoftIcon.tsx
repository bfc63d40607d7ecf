/*
 * Turns an icon name into layered vector paths painted by role. The drawings say which role each
 * shape has (face, light, edge or mark), and the tone or state decides the paint behind that role,
 * so one drawing serves every colour. Face and light are gradients defined inside each icon and
 * referenced by id; edge and mark are plain colours.
 */
import { useId } from "react";
import { Drawing } from "./Drawing";
import type { SoftIconName } from "./soft/drawings";
import type { Paint } from "./soft/shapes";
import { type Tone, tones } from "./soft/tones";
import { useDrawings } from "./soft/useDrawings";
import { Defs, G, LinearGradient, Path, Stop } from "./vector";

export type { SoftIconName };

/** The tone that each icon has of its own. */
export const serviceIconTones: Readonly<Record<SoftIconName, Tone>> = {
  check: "green",
  trophy: "gold",
  menu: "peach",
  taxi: "gold",
  phone: "purple",
  share: "blue",
  bell: "gold",
  info: "blue",
  leaf: "green",
  search: "blue",
  filters: "teal",
  skip: "red",
  undo: "gold",
  star: "gold",
  bolt: "gold",
  location: "red",
  language: "blue",
  sound: "purple",
  booking: "blue",
  history: "purple",
  restaurant: "peach",
  catalogue: "teal",
  privacy: "green",
  document: "blue",
  support: "purple",
  delete: "red",
  home: "peach",
  discover: "blue",
  occasions: "teal",
  saved: "red",
  profile: "green",
};

/**
 * Gradient treats a missing opacity as 1.
 */
type GradientStop = readonly [offset: number, color: string, opacity?: number];

const LIGHT: readonly GradientStop[] = [
  [0, "#FFFFFF", 0.98],
  [0.32, "#F2F8FA", 0.85],
  [0.48, "#B9CED0", 0.5],
  [0.58, "#FFFFFF", 0.9],
  [1, "#FFFFFF", 0.14],
];
const CHOSEN: readonly GradientStop[] = [
  [0, "#5AC183"],
  [1, "#39955F"],
];
const IDLE: readonly GradientStop[] = [
  [0, "#B7BABD"],
  [1, "#9DA1A6"],
];

/**
 * The darkest colour comes twice with a lighter band between, which gives the rounded look. Green
 * runs #B3F3CD, #37A75F, #1F8048, #135737, #37A75F, #135737.
 */
function glossy([first, second, third, fourth]: (typeof tones)[Tone]["face"]): readonly GradientStop[] {
  return [
    [0, first],
    [0.17, second],
    [0.52, fourth],
    [0.78, third],
    [0.9, second],
    [1, third],
  ];
}

/**
 * The offset is the key of each stop, so offsets within one list must differ.
 */
function Gradient({ id, stops }: { id: string; stops: readonly GradientStop[] }) {
  return (
    <LinearGradient id={id} x1="0%" y1="0%" x2="100%" y2="100%">
      {stops.map(([offset, color, opacity = 1]) => (
        <Stop key={offset} offset={offset} stopColor={color} stopOpacity={opacity} />
      ))}
    </LinearGradient>
  );
}

type SoftIconProps = {
  name: SoftIconName;
  size?: number;
  active?: boolean;
  tone?: Tone;
  variant?: "service" | "navigation";
};

/** A decorative icon with the gradients of its tone, or a flat one for navigation. Assistive technology skips it. */
export function SoftIcon({ name, size = 30, active = true, tone, variant = "service" }: SoftIconProps) {
  // In a browser, ids are shared by the whole page, so each icon needs its own prefix. Characters
  // such as the colons in ":r1:" are stripped to keep the url(#…) references valid, giving
  // "softr1face".
  const id = `soft${useId().replace(/[^a-zA-Z0-9]/g, "")}`;
  const drawings = useDrawings();
  const flat = variant === "navigation";
  // A navigation icon without a flat drawing falls back to the service one. While the drawings are
  // null, shapes is undefined and the empty Drawing still holds its space.
  const shapes = (flat && drawings?.navigation[name]) || drawings?.service[name];
  // Inactive beats any tone passed in. A flat icon takes its face from CHOSEN or IDLE, but its
  // edge and mark still come from here.
  const colours = tones[active ? (tone ?? serviceIconTones[name]) : "muted"];
  const paints: Record<Paint, string> = {
    face: `url(#${id}face)`,
    light: `url(#${id}light)`,
    edge: colours.face[2],
    mark: colours.mark,
  };
  return (
    <Drawing size={size} grid={32}>
      {shapes && (
        <>
          <Defs>
            <Gradient id={`${id}face`} stops={flat ? (active ? CHOSEN : IDLE) : glossy(colours.face)} />
            <Gradient id={`${id}light`} stops={LIGHT} />
          </Defs>
          <G>
            {shapes.map(({ d, fill, stroke, width, opacity }) => (
              <Path
                key={d}
                d={d}
                fill={fill ? paints[fill] : "none"}
                fillRule="evenodd"
                stroke={stroke && paints[stroke]}
                strokeWidth={width}
                strokeLinecap="round"
                strokeLinejoin="round"
                opacity={opacity}
              />
            ))}
          </G>
        </>
      )}
    </Drawing>
  );
}
