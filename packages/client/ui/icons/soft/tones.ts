const WHITE_GREEN = "#F4FFF8";

/** Four colours of the face, from light to dark and back, and the colour of the symbols on it. The third is the edge. */
export const tones = {
  neutral: { face: ["#F7F9FC", "#C8D1DC", "#384654", "#778594"], mark: "#FFFFFF" },
  green: { face: ["#B3F3CD", "#37A75F", "#135737", "#1F8048"], mark: WHITE_GREEN },
  muted: { face: ["#E7EDF1", "#ACB7C0", "#5B6872", "#87949E"], mark: WHITE_GREEN },
  red: { face: ["#FFD8D2", "#ED7B74", "#9E3545", "#CB535D"], mark: WHITE_GREEN },
  blue: { face: ["#DBF1FF", "#67B9E8", "#286EAA", "#4196CE"], mark: WHITE_GREEN },
  purple: { face: ["#EADFFF", "#B099EA", "#7655B5", "#977BD4"], mark: WHITE_GREEN },
  teal: { face: ["#D3F5F0", "#64C4C5", "#287A8C", "#45A4AE"], mark: WHITE_GREEN },
  peach: { face: ["#FFEAD6", "#F1B77C", "#B37642", "#D99A5D"], mark: WHITE_GREEN },
  gold: { face: ["#FFF0BB", "#E6BC5B", "#8B601D", "#BD8C35"], mark: WHITE_GREEN },
  dark: { face: ["#A9DCC0", "#4E9970", "#163F2D", "#2E704C"], mark: WHITE_GREEN },
  light: { face: ["#FFFFFF", "#EAF4EE", "#809B8D", "#CDDFD5"], mark: "#285A41" },
} as const;

export type Tone = keyof typeof tones;
