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

export function stanceOf(options: PersonOptions): Stance {
  const { lies, lean = 0, legs } = poseOf(options.pose);
  const body = bodyOf(options);
  if (lies) return { x: -body.headY / 2 - 6, y: -34, turn: -90 };
  const stance = leaning(options, options.leans ?? (leanToReach(options) || (options.side === 'left' ? -lean : lean)));
  return lean && legs ? { ...stance, y: -soleOf(body, legs) } : stance;
}
