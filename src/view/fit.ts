/** The rule by which the design rectangle fits into any window: all of it shows, and what is left over shows more of the scene. */
import { DESIGN } from '../engine/scene/Stage.ts';

export interface Fit {
  /** CSS pixels for one design unit. */
  readonly scale: number;
  /** Visible size in design units. */
  readonly width: number;
  readonly height: number;
}

/** A window at least as wide for its height as the design fits by height, every other one by width. */
export function fitInto(width: number, height: number): Fit {
  const scale = Math.min(width / DESIGN.width, height / DESIGN.height) || 1;
  return { scale, width: width / scale, height: height / scale };
}
