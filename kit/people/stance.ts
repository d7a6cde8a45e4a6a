/** How the whole body is put down. */
import { type Body, bodyOf } from './measures.ts';
import type { PersonOptions } from './options.ts';
import { type Bend, poseOf } from './poses.ts';
import { leaning, leanToReach, type Stance } from './reach.ts';

/** How low the lower foot is. */
const soleOf = ({ leg, hipY }: Body, legs: readonly Bend[]): number =>
  Math.max(
    ...legs.map((bend) =>
      bend.reduce((y, angle) => y + (Math.cos((angle * Math.PI) / 180) * (leg - 14)) / 2, hipY + 11),
    ),
  );

/** The back of somebody who stoops, seen from the side. */
const LEVEL = 66;

export function stanceOf(options: PersonOptions): Stance {
  const { lies, stoops, legs, lean = stoops && options.side ? LEVEL : 0 } = poseOf(options.pose);
  const body = bodyOf(options);
  if (lies) return { x: -body.headY / 2 - 6, y: -34, turn: -90 };
  const ahead = options.side === 'left' ? -lean : lean;
  const stance = leaning(options, options.leans ?? (stoops && lean ? ahead : leanToReach(options) || ahead));
  return lean && legs ? { ...stance, y: -soleOf(body, legs) } : stance;
}

/** The same for a body that is drawn looking to the right, and mirrored afterwards. */
export function stanceFromSide(options: PersonOptions): Stance {
  const { x, y, turn } = stanceOf(options);
  return options.side === 'left' ? { x: -x, y, turn: -turn } : { x, y, turn };
}
