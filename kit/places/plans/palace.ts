/** The throne hall of a palace. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  INK,
  light,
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

/** A golden throne on its step. */
function throne(colour: string): Drawing {
  const gold = '#FFCB3D';
  return stack(
    cel(roundRect(-170, -26, 340, 28, 8), '#D9604C'),
    cel(roundRect(-140, -50, 280, 28, 8), '#E87A5C'),
    cel('M-78,-50V-226C-78,-270 -34,-262 0,-296C34,-262 78,-270 78,-226V-50z', gold),
    cel('M-56,-120V-216C-50,-238 -20,-240 0,-262C20,-240 50,-238 56,-216V-120z', colour, {
      line: 3.5,
      inside: fill(
        ['-30,-190', '30,-190', '0,-160', '-30,-140', '30,-140']
          .map((p) => {
            const [x = 0, y = 0] = p.split(',').map(Number);
            return ellipse(x, y, 5);
          })
          .join(''),
        gold,
      ),
    }),
    cel(ellipse(0, -290, 17), C.red),
    cel(roundRect(-72, -132, 144, 34, 12), light(colour, 0.15)),
    cel(roundRect(-66, -102, 132, 52, 6), gold),
    [-1, 1].map((side) =>
      stack(cel(roundRect(side * 84 - 17, -160, 34, 110, 12), gold), cel(ellipse(side * 84, -164, 20), gold)),
    ),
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
      throne: at(throne(accent), 500, 26),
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
