/** A shopping street. */

import { at, C, cel, type Drawing, fill, gradient, line, path, stack } from '../../draw/index.ts';
import { puddle } from '../../props/elements.ts';
import { shopHouse, signpost, streetLamp, trafficLight } from '../buildings.ts';
import { skyline, tree } from '../outdoors.ts';
import { lampsBurn } from '../setting.ts';
import { type Frame, WIDTH } from '../surfaces.ts';
import { glow, skyNow } from '../time.ts';
import { hung, on, onFloor, onTop, type Plan } from './plan.ts';
import { sky } from './shared.ts';

/** Pavement, kerb, road and a zebra crossing. */
function road({ down }: Frame, colour: string): Drawing {
  // Thirteen slanted joints start at x -60 and end at 12 * 95 - 60 = 1080. The surplus on both
  // sides is needed because each joint drifts 30 to the left on its way down.
  const slabs = Array.from({ length: 13 }, (_, i) => path`M${i * 95 - 60},0l-30,120`).join('');
  // Stripes are 96 wide and repeat after 160, which leaves gaps of 64. The first begins at -40 and
  // the last at 920, so both are cut by the picture's edges and the crossing seems to run on.
  const stripes = Array.from({ length: 7 }, (_, i) => path`M${i * 160 - 40},${206}h96l-20,34h-96z`).join('');
  // The kerb has to come after pavement and asphalt: the one stops at 122 and the other starts at
  // 132, and the kerb, from 118 to 140, covers the joint. The asphalt is `down` high although it
  // starts at 132, so it reaches beyond the lower edge of the frame. A second row of stripes at
  // 470 is added only when the frame goes deeper than 400.
  return stack(
    fill(path`M0,0h${WIDTH}v122h${-WIDTH}z`, '#E9DCE0'),
    line(slabs, '#CDB9C6', 3.5),
    fill(
      path`M0,0h${WIDTH}v40h${-WIDTH}z`,
      gradient([
        ['#5A2A78', 0.26],
        ['#5A2A78', 0],
      ]),
    ),
    fill(path`M0,132h${WIDTH}v${down}h${-WIDTH}z`, colour),
    cel(path`M-10,118h${WIDTH + 20}v22h${-WIDTH - 20}z`, '#D5C6DA', { line: 3.5, shift: [0, -6] }),
    fill(stripes, '#FFFFFF', { opacity: 0.9 }),
    down > 400 &&
      fill(Array.from({ length: 7 }, (_, i) => path`M${i * 160 - 90},470h96l-20,34h-96z`).join(''), '#FFFFFF', {
        opacity: 0.9,
      }),
  );
}

/** A shopping street. */
const street: Plan = {
  outdoors: 'ground',
  wall: '#FFB77A',
  floor: '#8A86A8',
  accent: C.red,
  // The houses stand half the sum of their widths apart plus a few units: (262 + 236) / 2 = 249,
  // while 384 - 130 = 254. A wider house therefore means moving its neighbours. The road is
  // painted after them and hides the 2 units by which they reach below y 0. Bear and octopus use
  // `onTop` in spite of their positive y, since they sit on the car and come out of the hole and
  // do not stand on the ground.
  draw: ({ frame, wall: paint, floor: asphalt, accent }) => ({
    back: [
      sky(frame),
      at(skyline(WIDTH, skyNow().town, 1, 2.4), 0, -120),
      at(
        shopHouse({
          width: 262,
          height: 470,
          colour: paint,
          sign: '小吃店',
          awning: accent,
          goods: [on('dumpling', 38), on('steaming-bowl', 40)],
        }),
        130,
        2,
      ),
      at(
        shopHouse({
          width: 236,
          height: 372,
          colour: '#FFE08A',
          sign: '花店',
          awning: '#5CC86B',
          roof: '#D9604C',
          goods: [on('tulip', 44), on('rose', 40), on('sunflower', 44)],
        }),
        384,
        2,
      ),
      at(
        shopHouse({
          width: 262,
          height: 486,
          colour: '#B7A3F0',
          sign: '超市',
          awning: '#3FA7E0',
          goods: [on('watermelon', 38), on('pineapple', 46)],
        }),
        636,
        2,
      ),
      at(
        shopHouse({
          width: 236,
          height: 386,
          colour: '#9ADBC6',
          sign: '理发',
          awning: C.purple,
          roof: '#6E7FA8',
          goods: [on('scissors', 40)],
        }),
        888,
        2,
      ),
      road(frame, asphalt),
    ],
    furniture: {
      lamp: at(streetLamp({ on: lampsBurn() }), 486, 96),
      tree: at(tree({ size: 0.95 }), 270, 92),
      light: at(trafficLight(), 958, 110),
      busStop: at(signpost('车站', C.blue), 764, 96),
      car: onFloor('automobile', 200, 170, 206, { flip: true }),
    },
    things: {
      roofCat: onTop('cat', 62, 330, -414),
      raccoon: onTop('raccoon', 62, 690, -224),
      pigeon: onTop('dove', 50, 530, -264),
      ufo: hung('flying-saucer', 68, 900, -462),
      bicycle: onFloor('bicycle', 130, 628, 98),
      hydrant: onFloor('fire-extinguisher', 74, 410, 92),
      dog: onFloor('dog', 84, 72, 96),
      bin: onFloor('wastebasket', 76, 844, 92),
      banana: onFloor('banana', 48, 560, 108, { turn: 20 }),
      postbox: onFloor('postbox', 96, 24, 84),
      rooster: onFloor('rooster', 72, 520, 226),
      chick: onFloor('baby-chick', 40, 462, 232),
      chickSmall: onFloor('baby-chick', 40, 418, 234),
      bear: onTop('bear', 66, 152, 150),
      scooter: onFloor('motor-scooter', 140, 780, 234, { flip: true }),
      hole: onFloor('hole', 84, 640, 246),
      construction: onFloor('construction', 78, 916, 232),
      puddle: at(puddle(110), 330, 176),
      coin: onFloor('coin', 38, 336, 112),
      octopus: onTop('octopus', 56, 640, 212),
    },
    lights: [at(glow(130), 542, -214)],
  }),
};

/**
 * The shorthand makes the constant's name the key as well, so renaming the constant also renames
 * the plan for whoever looks it up.
 */
export default { street };
