/** What the sentence about a finding is made of; amounts are finished money texts. */
export type WhatValues = {
  sum: string;
  /** minutes for a removed order, else dishes */
  n: number;
  dishes?: string;
  printed?: string;
  paid?: string;
  counted?: string;
  expected?: string;
  over: boolean;
  method?: string;
  discount?: string;
  pct?: string;
  kind?: string;
  full: boolean;
};

export type OrderValues = { table?: string; number?: number; time: string };
