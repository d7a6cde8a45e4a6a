/** A table from straight above. */

import { at, cel, ellipse, fill, line, path, roundRect, shade, stack } from '../../draw/index.ts';
import { WIDTH } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, type Plan } from './plan.ts';

/** A table from straight above, for games, letters and meals: hands come from all sides. `signs` choose nothing here; `accent` lays a cloth. */
const tableTop: Plan = {
  wall: '#C98A54',
  floor: '#C98A54',
  accent: '#F3E3C8',
  draw: ({ frame, wall: wood, accent, count = 4 }) => {
    // One line each 150 from the upper edge, with one more than the rounded-up count so that the
    // last reaches the lower edge or passes it. With 500 up and 250 down that makes six lines,
    // from -500 to 250.
    const planks = Array.from({ length: Math.ceil((frame.up + frame.down) / 150) + 1 }, (_, i) => -frame.up + i * 150);
    const place = (i: number) => {
      // The first plate is at the top and the rest follow clockwise, because y grows downwards.
      // With four plates they stand at 500, -386, then 876, -110, then 500, 166 and 124, -110. A
      // count of 0 makes no plates, so the division is not reached.
      const a = (i / count) * 2 * Math.PI - Math.PI / 2;
      return [500 + Math.cos(a) * 376, -110 + Math.sin(a) * 276] as const;
    };
    const plate = stack(cel(ellipse(0, 0, 74), '#FFFFFF'), line(ellipse(0, 0, 54), '#9FC3E8', 5));
    return {
      back: [
        fill(path`M0,${-frame.up}h${WIDTH}v${frame.up + frame.down}h${-WIDTH}z`, wood),
        line(planks.map((y) => path`M0,${y}H${WIDTH}`).join(''), shade(wood, 0.3), 5),
        line(
          planks
            .map(
              (y, i) =>
                path`M${120 + ((i * 290) % 700)},${y + 50}q60,14 130,0M${60 + ((i * 470) % 800)},${y + 98}q40,-10 90,0`,
            )
            .join(''),
          shade(wood, 0.18),
          5,
        ),
      ],
      furniture: {
        cloth: at(
          cel(roundRect(-240, -180, 480, 360, 14), accent, {
            inside: line(roundRect(-216, -156, 432, 312, 8), shade(accent, 0.2), 6, { dash: '20 12' }),
          }),
          500,
          -110,
          { turn: -4 },
        ),
        ...Object.fromEntries(Array.from({ length: count }, (_, i) => [`plate${i + 1}`, at(plate, ...place(i))])),
      },
      things: Object.fromEntries(
        [
          'teacup-without-handle',
          'chopsticks',
          'spoon',
          'salt',
          'mobile-phone',
          'glasses',
          'game-die',
          'coin',
          'pencil',
          'peanuts',
          'cookie',
          'key',
          'ant',
          'lemon',
          'receipt',
          'joker',
          'chess-pawn',
          'egg',
          'cherries',
          'candy',
          'ring',
          'lady-beetle',
          'paperclip',
        ].map((name, i) => {
          // The remainders scatter things without chance, so each drawing comes out the same. Odd
          // ones go to the upper edge and even ones to the lower, leaving the middle free: number
          // 5 lands at 119, -397.
          const [x, y] = [64 + ((i * 187) % 880), i % 2 ? -452 + ((i * 23) % 60) : 170 + ((i * 37) % 80)];
          // Place and turn hang on the index, so a name put in the middle of the list moves all
          // that follow; add new ones at the end.
          return [name, hung(name, 46, x, y, { turn: (i * 47) % 60 })];
        }),
      ),
      lights: [at(glow(420, '#FFD9A0'), 500, -110)],
    };
  },
};

export default { tableTop };
