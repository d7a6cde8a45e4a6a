/** A finger on the lips. */
import { at, cel, roundRect } from '../draw/index.ts';
import { anchors } from './anchors.ts';
import { type PersonOptions, skinOf } from './options.ts';

/** Somebody who hushes us, the right hand before the mouth, its finger up: `person(hushing({ ...LOOKS.boss, mood: 'shy' }))`. From the front. */
export function hushing(who: PersonOptions): PersonOptions {
  const [x, y] = anchors(who).mouth;
  const finger = at(cel(roundRect(-8, -46, 16, 48, 8), skinOf(who), { line: 5 }), -4, 0);
  return {
    ...who,
    armsDo: [who.armsDo?.[0], { to: [x + 6, y - 32], goes: 'over' }],
    holds: [who.holds?.[0], finger],
  };
}
