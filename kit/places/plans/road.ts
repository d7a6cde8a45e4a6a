/** Roads from the side, for things that drive. */

import { at, C, cel, type Drawing, fill, framed, light, line, mix, path, stack } from '../../draw/index.ts';
import { signpost } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { hill, tree } from '../outdoors.ts';
import { meadow } from '../paving.ts';
import { WIDTH } from '../surfaces.ts';
import { skyNow } from '../time.ts';
import { type Plan, strewn } from './plan.ts';
import { sky, TOWN } from './shared.ts';

/**
 * `far` tints more than the horizon: it colours the near hill strip, goes half into the meadow
 * and, unless the land is 'sea', is mixed 0.4 towards the low sky colour for the distant hills.
 * 'hills' and 'fields' share one hill shape and differ only in its two peaks, -330 and -300
 * against -190 and -200.
 */
interface Drive {
  far: string;
  land: 'sea' | 'hills' | 'fields';
}

/** A road from the side, for things that drive: verge, asphalt and land are strips over the whole width. */
const road = ({ far, land }: Drive): Plan => ({
  ...TOWN,
  floor: '#8A86A8',
  // The order in `back` is the depth order: horizon, near hill, meadow, then asphalt over the
  // meadow's lower part. Road dashes start every 160 units and are 92 long, so gaps are 68; the
  // seventh runs from 940 to 1032, past the right edge, so the line doesn't stop short. The car
  // goes through `strewn` under a throwaway key to use the same icon, size and position tuple as
  // the things, yet it is handed over as furniture.
  draw: ({ frame, floor: asphalt, signs }) => ({
    back: [
      sky(frame),
      land === 'sea'
        ? stack(
            fill('M0,-150h1000v200H0z', F.waterNow('#2FA6D6')),
            line(
              'M80,-120q10,-8 20,0t20,0M360,-90q10,-8 20,0t20,0M640,-124q10,-8 20,0t20,0M860,-84q10,-8 20,0t20,0',
              '#E6F8FF',
              4,
            ),
          )
        : hill(
            [
              [-20, -150],
              [240, land === 'hills' ? -330 : -190],
              [520, -150],
              [780, land === 'hills' ? -300 : -200],
              [1020, -140],
            ],
            40,
            mix(far, skyNow().low, 0.4),
          ),
      hill(
        [
          [-20, -50],
          [300, -84],
          [640, -40],
          [1020, -80],
        ],
        60,
        far,
      ),
      at(meadow({ down: 60 }, mix(far, '#8CD06A', 0.5)), 0, 0),
      framed(
        stack(
          cel(path`M-20,56H1020V${frame.down + 20}H-20z`, asphalt, { shift: [0, 9], shade: light(asphalt, 0.4) }),
          fill(Array.from({ length: 7 }, (_, i) => path`M${i * 160 - 20},146h92v12h-92z`).join(''), '#FFFFFF'),
          line('M0,76H1000', '#FFFFFF', 6),
        ),
        0,
        52,
        WIDTH,
        frame.down,
      ),
    ],
    furniture: {
      tree: at(tree({ size: 0.9 }), 160, 40),
      sign: at(signpost(signs[0] ?? '还有9里', C.green), 800, 50),
      rail: at(F.rail({ width: 1000, height: 34, step: 120, colour: '#C9D3E2' }), 500, 56),
      car: strewn({ c: ['automobile', -210, 470, 150] }).c as Drawing,
    },
    things: strewn({
      bus: ['bus', 210, 190, 236],
      tractor: ['tractor', 140, 760, 150],
      chicken: ['chicken', 62, 620, 206],
      chick: ['baby-chick', 38, 560, 220],
      chick2: ['baby-chick', 36, 520, 228],
      turtle: ['turtle', 62, 860, 216],
      tyre: ['wheel', 60, 340, 226],
      cone: ['construction', 70, 930, 150],
      balloon: ['balloon', 80, 620, -280],
      cow: ['cow', 90, 330, 34],
      sheep: ['ewe', 70, 560, 36],
      birds: ['bird', 42, 440, -200],
      kite: ['kite', 70, 890, -350, 14],
      suitcase: ['luggage', 74, 420, 236],
      hat: ['top-hat', 50, 690, 228],
      banana: ['banana', 44, 770, 234, 20],
      petrol: ['fuel-pump', 90, 930, 40],
      plane: ['small-airplane', 66, 240, -390],
      hedgehog: ['hedgehog', 52, 60, 90],
      helicopter: ['helicopter', 84, 760, -420],
      snail: ['snail', 40, 480, 240],
    }),
  }),
});

/**
 * `road` runs three times on import, but that only builds the plan objects. Sky and water colours
 * are asked for inside `draw`, so they belong to the moment of drawing.
 */
export default {
  'road.sea': road({ far: '#E9D9A0', land: 'sea' }),
  'road.hills': road({ far: '#9ADB7A', land: 'hills' }),
  'road.fields': road({ far: '#F0CE5E', land: 'fields' }),
};
