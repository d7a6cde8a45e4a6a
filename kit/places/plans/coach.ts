/** A coach from its driver's place: two seats a side, an aisle, and land behind every window. */
import {
  at,
  cel,
  clipTo,
  type Drawing,
  fill,
  gradient,
  INK,
  light,
  line,
  path,
  polygon,
  roundRect,
  shade,
  stack,
} from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { setting } from '../setting.ts';
import { glow, skyNow } from '../time.ts';
import { landscape } from '../views.ts';
import { falling, fogBanks, underSnow } from '../weather.ts';
import { type Plan, strewn } from './plan.ts';

/** Middle of the picture, where both walls, floor and ceiling run to. */
const [X, Y] = [500, -110];

/** A place on the left wall: how far to the front, and how high. */
const onWall = (u: number, v: number): [number, number] => {
  const floor = -120 + 420 * u;
  return [-210 - 190 * u, floor - v * (210 + 790 * u)];
};

/** Rows from the front: how far down, the two seats right of the aisle, their size. */
const ROWS = [
  [184, [122, 268], 0.96],
  [60, [116, 232], 0.9],
  [-60, [76, 180], 0.83],
  [-172, [52], 0.78],
] as const;

/** What one sees through a pane: sky from `top`, land that stands on `foot`. */
function outside(x: number, width: number, top: number, foot: number, size = 1): Drawing {
  const { high, low } = skyNow();
  const ground = { sea: '#5CC9E4', town: '#B9BED4', tunnel: '#3A3560', sky: '#FFFFFF' }[setting().view as string];
  return stack(
    fill(path`M${x},${top}h${width}V300h${-width}z`, gradient([high, low], { at: [0, 0.5] })),
    at(landscape(width / size), x, foot, { scale: size }),
    fill(path`M${x},${foot - 4}h${width}V300h${-width}z`, ground ?? underSnow('#A6D58A')),
    at(falling(width, 560, 0.7), x, top),
    at(fogBanks(width, 560, 0.7), x, top),
  );
}

/** The left wall; the right one is its mirror image. */
function side(paint: string): Drawing {
  const pane = (from: number, to: number) => {
    const shape = polygon(onWall(from, 0.24), onWall(from, 0.74), onWall(to, 0.74), onWall(to, 0.24));
    return stack(clipTo(outside(-540, 380, -620, -140, 1.2), shape), line(shape, INK, 6));
  };
  return stack(
    fill(polygon(onWall(0, 0), onWall(0, 1), onWall(2, 1), onWall(2, 0)), shade(paint, 0.05)),
    fill(polygon(onWall(0, 0), onWall(0, 0.16), onWall(2, 0.16), onWall(2, 0)), shade(paint, 0.24)),
    pane(0.06, 0.3),
    pane(0.36, 0.66),
    pane(0.72, 1.2),
    line(polygon(onWall(0, 0), onWall(2, 0)) + polygon(onWall(0, 1), onWall(2, 1)), INK, 6),
  );
}

/** 'seat1' to 'seat14' from the front, numbered; the 'mirror' shows the driver's eyes, or `goods` that he sees in it. */
const coach: Plan = {
  view: 'garden',
  wall: '#F6E0B4',
  floor: '#8E9CB8',
  accent: '#4F8FD6',
  draw: ({ frame, wall: paint, floor: rubber, accent, goods }) => {
    const rear = roundRect(-176, -300, 352, 130, 22);
    const wall = side(paint);
    const seats = ROWS.flatMap(([y, right, scale]) =>
      [...right.map((x) => -x).reverse(), ...right].map((x) => ({ x, y, scale })),
    ).map(({ x, y, scale }, i): [string, Drawing] => [
      `seat${i + 1}`,
      at(F.coachSeat({ number: i + 1, colour: i % 2 ? light(accent, 0.1) : accent }), X + x, Y + y, { scale }),
    ]);
    const up = -frame.up - Y - 10;
    return {
      back: [
        at(
          stack(
            fill(path`M-500,${up}H500V${frame.down - Y + 10}H-500z`, rubber),
            fill('M-30,-120H30L180,900H-180z', '#C9564A'),
            fill('M-20,-120H20L140,900H-140z', '#D96C5C'),
            fill(path`M-500,${up}H500V-300H-500z`, light(paint, 0.5)),
            fill(path`M-60,${up}H60L26,-330H-26z`, '#FFFFFF', { opacity: 0.7 }),
            cel(roundRect(-210, -330, 420, 210, 0), paint, { line: 6 }),
            clipTo(outside(-180, 360, -310, -184, 0.8), rear),
            F.glint(-176, -300, 352, 130),
            line(rear, INK, 6),
            wall,
            at(wall, 0, 0, { flip: true }),
          ),
          X,
          Y,
        ),
      ],
      // The last row stands behind all others.
      furniture: Object.fromEntries(seats.reverse()),
      things: strewn({
        bag: ['backpack', 62, 268, -40],
        snail: ['snail', 46, 384, -40],
        melon: ['watermelon', 56, 732, -40],
        duck: ['duck', 50, 616, -40],
        hen: ['chicken', 52, 576, -150],
        drum: ['drum', 44, 424, -150],
        cat: ['cat', 74, 622, 92],
        hat: ['womans-hat', 54, 378, 92],
        ball: ['soccer-ball', 48, 500, 66],
        ticket: ['ticket', 44, 500, 130, 12],
        banana: ['banana', 42, 470, 190],
        umbrella: ['closed-umbrella', 90, 560, 220, 10],
        shoe: ['running-shoe', 46, 420, 230],
      }),
      front: { mirror: at(F.driverMirror({ goods }), 500, -448) },
      lights: [at(glow(300, '#FFF3D0'), 500, -400)],
    };
  },
};

export default { coach };
