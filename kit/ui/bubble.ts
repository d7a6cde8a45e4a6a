/** Speech bubbles: white, thick-rimmed, with a tail toward whoever speaks. */
import { CARD } from '../draw/colour.ts';
import { clipTo, stack } from '../draw/compose.ts';
import type { Drawing } from '../draw/drawing.ts';
import { cel, ellipse, fill } from '../draw/shape.ts';
import { plate } from './frame.ts';

const LOOK = { line: 5, shade: '#DCD3EC', shift: [-4, -6] as [number, number] };

/** The bubble without tail; stretches. */
export function bubble(width: number, height: number, colour: string = CARD): Drawing {
  return cel(plate(width, height, 30), colour, LOOK);
}

export interface TailOptions {
  /** Tail length below the bubble's edge. */
  length?: number;
  /** How far the tip stands to the side of the root; negative to the left. */
  lean?: number;
  colour?: string;
}

/**
 * The tail by itself, to be laid over the lower edge of a bubble: its upper part hides the rim there.
 * The origin lies on the edge of the bubble's face.
 */
export function bubbleTail({ length = 36, lean = -20, colour = CARD }: TailOptions = {}): Drawing {
  const tail = cel(`M-21,-9L${lean},${length}L21,-9z`, colour, { ...LOOK, shift: [-3, -3] });
  const below = `M-90,-0.5h180v${length + 20}h-180z`;
  return stack(clipTo(tail, below), fill('M-16.5,-7h33l-3,8h-27z', colour));
}

/** Three drops that shrink toward the head of somebody who thinks. */
export function thoughtTail(): Drawing {
  const drop = (x: number, y: number, radius: number) => cel(ellipse(x, y, radius), CARD, { ...LOOK, shift: [-2, -2] });
  return stack(drop(0, 12, 12), drop(-14, 36, 8), drop(-24, 54, 5));
}
