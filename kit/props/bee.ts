/** Bees with a face of their own, which takes the moods of people. */
import { at, cel, type Drawing, ellipse, fill, INK, line, stack } from '../draw/index.ts';
import { face } from '../people/face.ts';
import type { PersonOptions } from '../people/index.ts';

export interface BeeOptions extends Pick<PersonOptions, 'mood' | 'look' | 'sex' | 'face'> {
  /** How wide she is, sting included: 230 by default; the ink stays thick. */
  size?: number;
  /** On her head, its origin where the hair would begin. */
  hat?: Drawing;
  /** In her front legs. */
  holds?: Drawing;
}

/** `bee({ mood: 'smug', look: -1, hat: beeHelmet(), holds: prop('clipboard', 80) })`: flies to the left. Origin in her middle. */
export function bee({ size = 230, hat, holds, sex = 'f', ...look }: BeeOptions = {}): Drawing {
  const ink = Math.min(9, Math.max(5, 900 / size));
  const wing = (x: number, turn: number) =>
    at(cel(ellipse(0, -46, 27, 52), '#D3EEFF', { line: ink }), x, -16, { turn });
  return at(
    stack(
      wing(40, 18),
      wing(54, 48),
      line('M98,30l22,10', INK, 10),
      cel(ellipse(44, 24, 62, 44), '#FFC53D', {
        line: ink,
        inside: line('M30,-30Q44,24 30,80M64,-30Q80,24 64,80', '#4A3347', 18),
      }),
      line('M28,64v16M54,66v16', INK, 8),
      holds && at(holds, -6, 78),
      holds && line('M10,56Q4,74 -8,76', INK, 9),
      line('M-64,-50Q-74,-86 -96,-84M-24,-52Q-12,-88 10,-84', INK, 7),
      cel(ellipse(-44, -2, 58, 54), '#FFD964', { line: ink }),
      at(face({ sex, ...look }), -44, -4, { scale: 0.82 }),
      hat && at(hat, -44, -34),
    ),
    0,
    0,
    { scale: size / 230 },
  );
}

/** Worn by those who come on duty. */
export const beeHelmet = (colour = '#FFFFFF', stripe = '#E8455E'): Drawing =>
  stack(
    cel('M-50,8Q-52,-48 0,-48T50,8z', colour, { line: 6, inside: fill('M-12,-60H12V20H-12z', stripe) }),
    cel('M-62,4Q0,-10 62,4V16Q0,4 -62,16z', colour, { line: 6 }),
  );
