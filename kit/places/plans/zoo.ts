/** A zoo. */

import { at, mix } from '../../draw/index.ts';
import { streetLamp } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { hill, tree } from '../outdoors.ts';
import { earth, sunshine } from '../paving.ts';
import { lampsBurn } from '../setting.ts';
import { glow, skyNow } from '../time.ts';
import { on, type Plan, strewn } from './plan.ts';
import { LAND, sky } from './shared.ts';

/** A row of three enclosures, 'home1' to 'home3', each with a door of its own shape; `goods` live in them, `signs` name them. */
const zoo: Plan = {
  ...LAND,
  floor: '#E9D3A8',
  // The arrays behind the enclosures run in step by index: a fourth x would find no shape, colour
  // or spare name. The key `home1` is built twice, as the piece's name and as the argument of
  // `leaf`, and both must stay equal. Each glow lies 56 to the right of its street lamp (318 and
  // 374, 650 and 706), so the two move together. The hill takes 0.3 of the low sky's colour and so
  // changes with hour and weather.
  draw: ({ frame, wall: green, floor: way, goods, signs, leaf }) => {
    // Goods replace the three animals as a whole. With a single one, `live[1]` and `live[2]` are
    // undefined and no panda or elephant fills in; from a fourth on they are ignored.
    const live = goods.length ? goods : ['lion', 'panda', 'elephant'].map((name) => on(name, 130));
    // Signs, unlike goods, are filled up one by one: a single sign names the first enclosure and
    // the other two keep these. Since `??` decides, an empty sign stays empty.
    const names = ['懒得吼', '刚吃完', '在想事'];
    return {
      back: [
        sky(frame),
        hill(
          [
            [-20, -180],
            [300, -240],
            [680, -170],
            [1020, -230],
          ],
          20,
          mix(green, skyNow().low, 0.3),
        ),
        [60, 340, 660, 940].map((x, i) =>
          at(tree({ size: 1 + (i % 2) * 0.2, colour: i % 2 ? '#58B85C' : '#6CC95A' }), x, 0),
        ),
        earth(frame, way),
        sunshine({ up: 0, down: frame.down }, { from: 300, to: 760 }),
      ],
      furniture: {
        ...Object.fromEntries(
          [170, 500, 830].map((x, i) => [
            `home${i + 1}`,
            at(
              F.enclosure(live[i], {
                shape: (['round', 'house', 'square'] as const)[i],
                colour: ['#F0CE7A', '#8FCB6E', '#9FCBD9'][i],
                text: signs[i] ?? names[i],
                leaf: leaf(`home${i + 1}`),
              }),
              x,
              60,
            ),
          ]),
        ),
        lampLeft: at(streetLamp({ on: lampsBurn() }), 318, 90),
        lampRight: at(streetLamp({ on: lampsBurn() }), 650, 90),
        bench: at(F.bench({ width: 200 }), 500, 180),
      },
      things: strewn({
        keeper: ['bucket', 62, 330, 150],
        fish: ['fish', 48, 330, 100, -60],
        peanuts: ['peanuts', 46, 250, 190],
        flamingo: ['flamingo', 96, 930, 190],
        penguin: ['penguin', 74, 60, 200],
        penguin2: ['penguin', 60, 120, 216],
        monkey: ['monkey', 66, 670, -256],
        parrot: ['parrot', 56, 500, -196],
        camera: ['camera', 48, 460, 128],
        banana: ['banana', 46, 560, 128],
        icecream: ['soft-ice-cream', 44, 640, 206],
        map: ['world-map', 54, 400, 222],
        balloon: ['balloon', 76, 760, 130],
        shoe: ['running-shoe', 44, 720, 226],
        tortoise: ['turtle', 70, 820, 222],
        hat: ['womans-hat', 52, 200, 232],
        key: ['old-key', 44, 580, 232, 30],
        hedgehog: ['hedgehog', 50, 300, 236],
        cat: ['cat', 66, 880, 140],
        snail: ['snail', 40, 490, 240],
      }),
      lights: [at(glow(160), 374, -220), at(glow(160), 706, -220)],
    };
  },
};

/**
 * The key has to stay `zoo` for importers that look the plan up by name.
 */
export default { zoo };
