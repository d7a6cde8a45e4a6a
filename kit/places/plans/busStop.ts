/** A bus stop. */

import { at, C, cel, type Drawing, fill, framed, path, stack } from '../../draw/index.ts';
import { signpost, streetLamp } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { bush } from '../outdoors.ts';
import { sunshine } from '../paving.ts';
import { lampsBurn } from '../setting.ts';
import { floor, WIDTH } from '../surfaces.ts';
import { glow, lamplight } from '../time.ts';
import { type Plan, strewn } from './plan.ts';
import { TOWN, townBehind } from './shared.ts';

/** A bus stop seen from the road: shelter, timetable, bench, lamp; 'shelter', 'sign' and the rest can go, as in older times. */
const busStop: Plan = {
  ...TOWN,
  accent: C.teal,
  // The kerb strip, y 140 to 162, is painted after the road and hides the seam where the tiles,
  // cut at y 150 at the latest, meet the road that starts there. Missing `signs` entries fall back
  // one by one: `['12']` changes the shelter and leaves the street sign as '柿子巷'. An empty string
  // is kept, since `??` replaces null and undefined alone. `lit` has scene coordinates of its own:
  // its light from x 290 to 710 is centred on the shelter's 500, so whoever moves the shelter or
  // the lamp must move its light too.
  draw: ({ frame, floor: slabs, accent, signs }) => ({
    back: [
      ...townBehind(frame),
      floor({ up: 0, down: Math.min(frame.down, 150) }, slabs, 'tile', false),
      framed(
        stack(
          fill(path`M0,150h1000v${frame.down}H0z`, '#8A86A8'),
          cel('M-20,140h1040v22H-20z', '#D5C6DA', { line: 3.5, shift: [0, -6] }),
          fill('M60,236h160l-20,16H40zM400,236h160l-20,16H380zM740,236h160l-20,16H720z', '#FFFFFF', { opacity: 0.9 }),
        ),
        0,
        136,
        WIDTH,
        frame.down,
      ),
      sunshine({ up: 0, down: 140 }, { from: 240, to: 760, lean: 100 }),
    ],
    furniture: {
      lamp: at(streetLamp({ on: lampsBurn() }), 110, 90),
      shelter: at(F.busShelter({ colour: accent, text: signs[0] ?? '9路' }), 500, 92),
      sign: at(signpost(signs[1] ?? '柿子巷', C.blue), 850, 110),
      bin: strewn({ b: ['wastebasket', 76, 780, 112] }).b as Drawing,
      bush: at(bush({ width: 150 }), 930, 60),
    },
    things: strewn({
      puddleDuck: ['duck', 60, 640, 206],
      cat: ['cat', 70, 440, 8],
      newspaper: ['rolled-up-newspaper', 48, 540, 8],
      umbrella: ['closed-umbrella', 90, 300, 116, 8],
      pigeon: ['dove', 44, 360, 126],
      snack: ['french-fries', 44, 400, 132],
      hydrant: ['fire-extinguisher', 70, 210, 116],
      bicycle: ['bicycle', 130, 940, 126],
      roofCat: ['black-cat', 66, 620, -220],
      bird: ['bird', 40, 420, -224],
      shoe: ['running-shoe', 46, 260, 228],
      suitcase: ['luggage', 80, 580, 120],
      ball: ['basketball', 50, 460, 224],
      cone: ['construction', 70, 860, 222],
      snail: ['snail', 40, 180, 206],
      coin: ['coin', 36, 540, 230],
      thermos: ['lotion-bottle', 44, 700, 124],
      phone: ['mobile-phone', 40, 350, 224],
      leaf: ['maple-leaf', 42, 100, 220],
      turtle: ['turtle', 58, 760, 230],
      plane: ['airplane', 60, 800, -400],
    }),
    lit: { shelter: lamplight('M290,-190H710V72H290z', 0.8), lamp: at(glow(150), 166, -220) },
  }),
};

/**
 * The shorthand makes the constant's name the key that importers read, so renaming `busStop`
 * changes the exported key as well.
 */
export default { busStop };
