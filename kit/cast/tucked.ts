/** Somebody asleep under a quilt. */
import { at, cel, centred, type Drawing, ellipse, line, shade, small, stack } from '../draw/index.ts';
import { headOf, type PersonOptions } from '../people/index.ts';
import { skinOf } from '../people/options.ts';
import { pillow } from '../props/home.ts';

/** A sleeper some 170 long, the head on the left on a pillow of the quilt's colour, or on whatever served as one. Origin in the middle. */
export function tucked(look: PersonOptions, colour: string, under: Drawing = pillow(80, colour)): Drawing {
  const foot = (y: number) => cel(ellipse(95, y, 8, 12), skinOf(look), { line: 4 });
  return stack(
    at(under, -60, 2),
    at(small(centred(headOf({ ...look, mood: 'sleep' })), 0.46), -58, -4, { turn: -76 }),
    foot(-9),
    foot(10),
    cel('M-30,-24Q30,-38 82,-22Q96,4 84,27H-32Q-44,2 -30,-24z', colour, {
      inside: line('M-20,-30V40M10,-36V40M40,-36V40M70,-30V40', shade(colour, 0.16), 6),
    }),
  );
}
