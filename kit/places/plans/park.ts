/** A park. */

import { at, C, cel, mix, path } from '../../draw/index.ts';
import { fence } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { bush, grass, hill, skyline, tree } from '../outdoors.ts';
import { WIDTH } from '../surfaces.ts';
import { skyNow } from '../time.ts';
import { hung, onFloor, onTop, type Plan } from './plan.ts';
import { sky } from './shared.ts';

/** A park with two hills, a path and a pond. */
const park: Plan = {
  outdoors: 'ground',
  wall: '#9ADB7A',
  floor: '#7CCB5E',
  accent: C.red,
  // The far hill closes at 60, well below the ridge of the near one, which is painted later and
  // hides that lower edge. The path is 76 wide at the top and 320 at the bottom, which makes it
  // run into the distance, and it goes 20 past frame.down so that its end stays out of sight. The
  // defaults for x and y only satisfy the type of a plain number list; the six pairs are complete.
  // Ice cream and book at y 32 belong on the bench, whose foot is at 96 and which spans about 175
  // to 405; they have to move with it.
  draw: ({ frame, wall: hills, floor: lawn }) => ({
    back: [
      sky(frame),
      at(skyline(WIDTH, mix(skyNow().town, skyNow().low, 0.35), 3, 0.9), 0, -60),
      hill(
        [
          [-20, -70],
          [210, -140],
          [470, -50],
          [740, -150],
          [1020, -80],
        ],
        60,
        hills,
      ),
      hill(
        [
          [-20, -10],
          [300, -44],
          [640, -20],
          [1020, -50],
        ],
        frame.down,
        lawn,
      ),
      cel(path`M430,-28C560,60 330,120 400,${frame.down + 20}H720C600,140 660,60 506,-30z`, '#F5DDB0', {
        line: 4,
        ink: '#C9A878',
        shade: '#E3C293',
        shift: [-8, 0],
      }),
      [
        [70, 60],
        [270, 130],
        [800, 70],
        [930, 160],
        [180, 240],
        [860, 250],
      ].map(([x = 0, y = 0]) => at(grass(), x, y)),
    ],
    furniture: {
      treeLeft: at(tree({ size: 1.35 }), 122, 34),
      treeFar: at(tree({ size: 0.8, colour: '#58B85C' }), 690, -16),
      treeRight: at(tree({ size: 1.25, colour: '#4FB88A' }), 880, 36),
      fence: at(fence({ width: 250 }), 330, 10),
      bench: at(F.bench({ width: 230 }), 290, 96),
      bush: at(bush({ width: 140 }), 962, 110),
    },
    things: {
      sun: hung('sun', 104, 900, -410),
      kite: hung('kite', 96, 330, -330, { turn: -10 }),
      balloon: hung('balloon', 84, 566, -270),
      bird: hung('bird', 50, 760, -200),
      nest: onTop('nest-with-eggs', 60, 160, -166),
      squirrel: onTop('chipmunk', 60, 820, -176),
      owl: onTop('owl', 56, 92, -212),
      icecream: onTop('soft-ice-cream', 44, 232, 32),
      book: onTop('open-book', 50, 338, 32),
      swan: onFloor('duck', 70, 800, 140),
      dog: onFloor('dog', 92, 206, 190),
      ball: onFloor('soccer-ball', 54, 330, 222),
      sunflower: onFloor('sunflower', 88, 46, 166),
      tulip: onFloor('tulip', 66, 104, 210),
      hibiscus: onFloor('hibiscus', 54, 930, 230),
      bin: onFloor('wastebasket', 78, 456, 66),
      bicycle: onFloor('bicycle', 150, 736, 84),
      mushroom: onFloor('mushroom', 50, 44, 252),
      hedgehog: onFloor('hedgehog', 62, 752, 234),
      basket: onFloor('basket', 76, 856, 212),
      ants: onFloor('ant', 46, 614, 246),
      umbrella: onFloor('closed-umbrella', 92, 414, 92, { turn: 16 }),
      ufo: hung('flying-saucer', 84, 180, -440, { turn: -8 }),
      grave: onFloor('hole', 70, 500, 232),
    },
  }),
};

/**
 * The shorthand turns the constant's name into the key of the place, so renaming the constant
 * would also change the name under which the park is found.
 */
export default { park };
