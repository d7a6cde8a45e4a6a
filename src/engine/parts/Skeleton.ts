/** Plays the moves of a cut-out figure. */
import type { FigureData } from '../art.ts';
import type { Picture } from '../assets/Assets.ts';
import { Drawable } from './Drawable.ts';

/** A slot as it has to be drawn now, in the node's space; first in the list = at the back. */
export interface SlotPose {
  slot: string;
  picture: Picture | undefined;
  x: number;
  y: number;
  angle: number;
  scaleX: number;
  scaleY: number;
  /** 0 to 1. */
  alpha: number;
}

export class Skeleton extends Drawable {
  figure: FigureData | undefined;
  /** What the view draws. */
  poses: SlotPose[] = [];
}
