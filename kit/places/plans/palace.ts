/** The throne hall of a palace. */
import {
  at,
  cel,
  type Drawing,
  fill,
  groundShadow,
  INK,
  line,
  onFeet,
  path,
  prop,
  roundRect,
  stack,
  WOOD,
} from '../../draw/index.ts';
import { vase } from '../../props/household.ts';
import { lantern } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { floor, WIDTH, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { runner } from './halls.ts';
import { hung, onFloor, onTop, type Plan } from './plan.ts';

/** A red column with golden rings. */
function column(height: number, colour: string): Drawing {
  const ring = (y: number) => cel(roundRect(-36, y, 72, 18, 6), '#FFD95E', { line: 4 });
  return stack(
    cel(path`M-27,-18h54V${-height}h-54z`, colour, { shift: [-12, 0] }),
    ring(-180),
    ring(-216),
    cel(roundRect(-44, -30, 88, 30, 8), '#D9DDEA'),
  );
}

/** The throne hall of a palace. */
export const palace: Plan = {
  wall: '#FFE3A8',
  pattern: 'diamond',
  floor: '#C98A6A',
  accent: '#E2503F',
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent }) => ({
    back: [
      wall(frame, colour, pattern),
      floor(frame, tiles, 'check', false),
      line(path`M0,0h${WIDTH}`, INK, 5),
      cel(path`M-10,${-Math.max(460, frame.up - 40)}h1020v46h-1020z`, '#3F9F8F', {
        inside: fill(
          Array.from(
            { length: 13 },
            (_, i) => path`M${i * 80},${-Math.max(460, frame.up - 40) + 23}l20,-13l20,13l-20,13z`,
          ).join(''),
          '#FFD95E',
        ),
      }),
      runner(190, frame.down, accent),
      [190, 810].map((x) => at(column(frame.up + 20, accent), x, 22)),
    ],
    furniture: {
      screen: at(
        F.picture(stack(at(prop('dragon', 108), -126, 0), at(prop('dragon', 108, { flip: true }), 126, 0)), {
          width: 400,
          height: 200,
          frame: WOOD.dark,
          paper: '#FFF3D0',
        }),
        500,
        -262,
      ),
      throne: at(F.throne(accent), 500, 26),
      lanternLeft: at(lantern({ size: 66, colour: accent }), 268, -414),
      lanternRight: at(lantern({ size: 66, colour: accent }), 732, -414),
      vaseLeft: at(stack(groundShadow(84), onFeet(vase(126))), 318, 62),
      vaseRight: at(stack(groundShadow(84), onFeet(vase(126))), 684, 62),
    },
    things: {
      fan: hung('folding-hand-fan', 70, 80, -330),
      scroll: hung('scroll', 82, 912, -330),
      crown: onTop('crown', 56, 500, -106),
      statue: onTop('moai', 84, 94, 40),
      chest: onFloor('treasure-chest', 116, 914, 76),
      incense: onFloor('funeral-urn', 86, 88, 130),
      trident: onFloor('trident-emblem', 120, 262, 40),
      cat: onFloor('black-cat', 82, 400, 112),
      mouse: onFloor('mouse', 50, 600, 106, { flip: true }),
      peach: onFloor('peach', 50, 760, 112),
      phone: onFloor('mobile-phone', 46, 716, 170, { turn: 30 }),
      peacock: onFloor('peacock', 108, 852, 196),
      lute: onFloor('violin', 104, 190, 180, { turn: 14 }),
      noodles: onFloor('takeout-box', 56, 290, 206),
      shuttle: onFloor('badminton', 66, 660, 236),
      scooter: onFloor('kick-scooter', 96, 946, 240),
      tea: onFloor('teacup-without-handle', 42, 254, 116),
      butterfly: hung('butterfly', 48, 640, -130),
      parrot: onTop('parrot', 72, 318, -60),
    },
    lights: [at(glow(130, '#FF9B5C'), 310, -370), at(glow(130, '#FF9B5C'), 690, -370)],
  }),
};
