/** A village. */

import { at, C, ellipse, fill, gradient, mix, path, shade } from '../../draw/index.ts';
import { cottage, fence, lantern, washingLine, well } from '../buildings.ts';
import { grass, hill, tree } from '../outdoors.ts';
import { WIDTH } from '../surfaces.ts';
import { glow, skyNow } from '../time.ts';
import { hung, onFloor, onTop, type Plan } from './plan.ts';
import { sky } from './shared.ts';

/** A village with cottages, a well and animals. */
const village: Plan = {
  outdoors: 'ground',
  wall: '#FFF3E0',
  floor: '#E9CF9A',
  accent: C.red,
  // `wall` has no wall to colour here and becomes the plaster of the left cottage, while `accent`
  // shows up on the washing line alone. The far hills take in some of the present sky colour; the
  // near ones keep their green. The earth starts at -6, to overlap the foot of the hills, and is
  // darkened for 90 below that by a fading band. Several things rest on furniture by coordinates
  // alone: the cat and the rooster at -282 on the two roofs, the frog at x 668 on the well. Each
  // lantern has its glow in `lights` at the same x, 30 lower, so move them in pairs.
  draw: ({ frame, wall: plaster, floor: earth, accent }) => ({
    back: [
      sky(frame),
      hill(
        [
          [-20, -150],
          [190, -290],
          [420, -160],
          [680, -300],
          [1020, -170],
        ],
        60,
        mix('#7CB8A8', skyNow().low, 0.35),
      ),
      hill(
        [
          [-20, -80],
          [300, -130],
          [620, -70],
          [1020, -140],
        ],
        60,
        '#9ADB7A',
      ),
      fill(path`M0,-6h${WIDTH}v${frame.down + 6}h${-WIDTH}z`, earth),
      fill(
        path`M0,-6h${WIDTH}v90h${-WIDTH}z`,
        gradient([
          ['#5A2A78', 0.2],
          ['#5A2A78', 0],
        ]),
      ),
      [
        [60, 120],
        [330, 60],
        [560, 110],
        [770, 60],
        [930, 190],
        [240, 236],
        [690, 244],
      ].map(([x = 0, y = 0]) => at(grass('#8FB85A'), x, y)),
      [
        [180, 150],
        [430, 180],
        [620, 200],
        [860, 130],
      ].map(([x = 0, y = 0]) => fill(ellipse(x, y, 40, 9), shade(earth, 0.12))),
    ],
    furniture: {
      tree: at(tree({ size: 1.1 }), 490, 6),
      cottage: at(cottage({ colour: plaster }), 196, 16),
      barn: at(cottage({ width: 280, colour: '#F7D9B0', roof: '#D9604C' }), 822, 12),
      fence: at(fence({ width: 190 }), 560, 22),
      well: at(well(), 668, 92),
    },
    things: {
      line: at(washingLine(250, [accent, '#7CC7E8', C.yellow]), 500, -152),
      lanternLeft: at(lantern({ size: 44 }), 120, -190),
      lanternRight: at(lantern({ size: 44 }), 280, -190),
      corn: onTop('ear-of-corn', 54, 520, -50, { turn: 12 }),
      chilli: hung('hot-pepper', 46, 36, -150, { turn: 60 }),
      rooster: onTop('rooster', 78, 800, -282),
      catRoof: onTop('black-cat', 76, 220, -282),
      cow: onFloor('ox', 150, 884, 126, { flip: true }),
      pig: onFloor('pig', 124, 108, 148),
      turkey: onFloor('turkey', 86, 300, 118),
      egg: onFloor('egg', 34, 348, 128),
      goose: onFloor('goose', 90, 400, 92),
      tractor: onFloor('tractor', 150, 920, 246, { flip: true }),
      pumpkin: onFloor('jack-o-lantern', 72, 50, 234),
      cabbage: onFloor('leafy-green', 62, 134, 238),
      bucket: onFloor('bucket', 66, 760, 106),
      frog: onTop('frog', 44, 668, 8),
      dog: onFloor('dog', 84, 290, 222),
      mouse: onFloor('mouse', 54, 770, 200, { flip: true }),
      cheese: onFloor('cheese-wedge', 44, 704, 210),
      sheaf: onFloor('sheaf-of-rice', 80, 28, 62),
    },
    lights: [at(glow(90, '#FFB35C'), 120, -160), at(glow(90, '#FFB35C'), 280, -160)],
  }),
};

/**
 * The constant is not exported by name, so this key is the way to the plan. It equals the
 * constant's name through the shorthand, which means that renaming the constant would change the
 * key as well.
 */
export default { village };
