/** The gates of schools, works and estates. */

import { at, C, cel, type Drawing, fill, light, line, mix, rod, roundRect, stack, words } from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { tree } from '../outdoors.ts';
import { dusk, sunshine } from '../paving.ts';
import { lampsBurn } from '../setting.ts';
import { floor, wall } from '../surfaces.ts';
import { glow, lamplight, skyNow } from '../time.ts';
import { on, type Plan, strewn } from './plan.ts';
import { TOWN, townBehind } from './shared.ts';

/** The gate of a school, works, zoo or estate, with its guard's box: `signs[0]` names it, 'gate' opens, people wait before it. */
const gate: Plan = {
  ...TOWN,
  // The opening from x 300 to 700 is painted over the brick, and the trees over that, so they seem
  // to stand behind the wall. `??` replaces only a missing sign; an empty one is kept. The keys of
  // `lit` match those of `furniture`, and its shapes are in picture coordinates: the box stands at
  // 850, 60 and its window spans -52 to 52 and -190 to -98, which gives 798 to 902 and -130 to
  // -38. Move the box and the lamplight has to move too.
  draw: ({ frame, wall: colour, floor: slabs, accent, signs, leaf }) => ({
    back: [
      ...townBehind(frame, -120),
      wall({ up: 190, down: 0 }, colour, 'brick'),
      fill('M0,-200h1000v16H0z', '#A8594A'),
      fill('M300,-190H700V0H300z', mix('#9ADB7A', skyNow().low, 0.3)),
      at(tree({ size: 0.7 }), 420, 0),
      at(tree({ size: 0.6, colour: '#58B85C' }), 590, 0),
      floor(frame, slabs, 'tile', false),
      dusk(60, 0.16),
      sunshine({ up: 180, down: frame.down }),
    ],
    furniture: {
      gate: at(F.barGate({ colour: accent, text: signs[0] ?? '柿子花园', leaf: leaf('gate') }), 500, 20),
      box: at(guardBox(accent), 850, 60),
      lockers: at(
        F.pigeonholes({
          columns: 3,
          rows: 3,
          cell: [62, 56],
          goods: ['package', 'wrapped-gift', 'envelope', 'package'].map((name) => on(name, 38)),
        }),
        130,
        40,
      ),
      barrier: at(
        stack(
          rod('M0,0V-90', '#5B5488', 15),
          rod('M0,-84H220', '#FFFFFF', 12, { line: 4 }),
          line('M0,-84H220', C.red, 12, { dash: '26 34' }),
        ),
        700,
        120,
      ),
    },
    things: strewn({
      van: ['delivery-truck', 170, 130, 190],
      parcel: ['package', 62, 270, 120],
      parcel2: ['package', 50, 320, 132],
      cat: ['cat', 70, 850, -190],
      tea: ['hot-beverage', 42, 700, 206],
      dog: ['dog', 78, 930, 196],
      scooter: ['motor-scooter', 130, 360, 206],
      plant: ['potted-plant', 90, 320, 40],
      plant2: ['potted-plant', 90, 680, 30],
      bag: ['school-backpack', 70, 480, 190],
      balloon: ['balloon', 74, 600, 130],
      bouquet: ['bouquet', 66, 560, 216],
      umbrella: ['umbrella', 84, 780, 226],
      cone: ['construction', 66, 240, 222],
      pigeon: ['dove', 44, 230, -200],
      crow: ['black-bird', 44, 780, -200],
      key: ['key', 42, 430, 232, 20],
      ball: ['tennis', 38, 640, 232],
      shoe: ['high-heeled-shoe', 44, 860, 236],
      newspaper: ['rolled-up-newspaper', 46, 520, 238],
      snail: ['snail', 40, 60, 236],
    }),
    lit: { box: stack(lamplight('M798,-130H902V-38H798z'), at(glow(160), 850, -90)), gate: at(glow(180), 500, -200) },
  }),
};

/** A guard's box with a window; who watches is put behind it. Origin at its foot. */
function guardBox(colour: string): Drawing {
  // The window colour is chosen when the box is built, so `lampsBurn()` is asked again on every
  // draw. The sill starts at y -98, just where the window ends (-190 + 92), and the roof begins at
  // -206, a little below the top of the walls at -210, so neither join leaves a gap.
  return stack(
    cel('M-74,0V-210H74V0z', light(colour, 0.35)),
    cel(roundRect(-52, -190, 104, 92, 6), lampsBurn() ? '#FFE28A' : '#BFEBFF', { line: 4 }),
    cel(roundRect(-64, -98, 128, 14, 5), '#FFF6E6', { line: 4 }),
    cel('M-92,-206L-70,-240H70L92,-206z', colour),
    at(words('值班', 28, { colour: '#FFFFFF', line: 4 }), 0, -46),
  );
}

/**
 * The shorthand makes the constant's name the key of the plan, so renaming `gate` would also
 * change what importers look up.
 */
export default { gate };
