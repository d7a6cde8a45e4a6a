/** A paved square. */

import { at, ellipse, light, line } from '../../draw/index.ts';
import { streetLamp } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { tree } from '../outdoors.ts';
import { flagstones, sunshine } from '../paving.ts';
import { lampsBurn } from '../setting.ts';
import { glow } from '../time.ts';
import { on, type Plan, strewn } from './plan.ts';
import { TOWN, townBehind } from './shared.ts';

/** A paved square: fountain or statue in the middle, lamps, benches, pigeons. The piece 'statue' can be anything on a plinth. */
const square: Plan = {
  ...TOWN,
  floor: '#E3D3C4',
  // The plan's own `floor` follows `...TOWN` and so wins over the one in there; in the other order
  // the stones would be the town's. `townBehind` returns a list and is spread in ahead of the
  // flagstones, which cover its foot. The pale ellipse spans y 42 to 218, and statue and fountain
  // stand inside it. Each glow lies 56 to the right of its lamp's foot and 310 above it, so lamp
  // and glow must move together. `signs[0]` changes only the words on the plinth; the ox is fixed.
  draw: ({ frame, floor: stones, signs }) => ({
    back: [
      ...townBehind(frame),
      at(F.oldShop({ width: 230, sign: '照相', leaf: 'shut', colour: '#C9744A' }), 120, 6, { scale: 0.8 }),
      flagstones(frame, stones),
      line(ellipse(500, 130, 360, 88), light(stones, 0.5), 16, { opacity: 0.8 }),
      sunshine({ up: 0, down: frame.down }, { from: 200, to: 700 }),
    ],
    furniture: {
      fountain: at(F.fountain(), 720, 120),
      statue: at(F.monument(on('ox', 150), { text: signs[0] ?? '加班者' }), 320, 120),
      lampLeft: at(streetLamp({ on: lampsBurn() }), 60, 80),
      lampRight: at(streetLamp({ on: lampsBurn() }), 900, 80),
      bench: at(F.bench({ width: 220 }), 520, 64),
      tree: at(tree({ size: 0.8 }), 936, 40),
    },
    things: strewn({
      dove1: ['dove', 46, 320, -190],
      dove2: ['dove', -44, 420, 176],
      dove3: ['dove', 44, 480, 200],
      dove4: ['dove', -42, 560, 190],
      bread: ['baguette-bread', 52, 520, 226],
      balloons: ['balloon', 84, 180, 60],
      icecream: ['soft-ice-cream', 46, 470, 8],
      hat: ['top-hat', 54, 240, 206],
      violin: ['violin', 76, 170, 196],
      coin: ['coin', 38, 300, 222],
      duck: ['duck', 50, 720, 56],
      goldfish: ['tropical-fish', 40, 790, 56],
      skate: ['skateboard', 76, 640, 226],
      camera: ['camera', 50, 560, 8],
      stroller: ['shopping-cart', 96, 850, 200],
      ball: ['soccer-ball', 50, 100, 226],
      kite: ['kite', 76, 480, -340, 10],
      cat: ['black-cat', 70, 760, 222],
      chess: ['chess-pawn', 42, 380, 236],
      snail: ['snail', 40, 930, 236],
    }),
    lights: [at(glow(170), 116, -230), at(glow(170), 956, -230)],
  }),
};

/**
 * Shorthand makes the constant's name the key, so renaming the constant would also rename the plan
 * for importers.
 */
export default { square };
