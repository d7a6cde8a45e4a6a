/** A bare hill. */

import { at, cel, type Drawing, fill, light, line, mix, path, shade } from '../../draw/index.ts';
import { fence } from '../buildings.ts';
import { hill, skyline, tree } from '../outdoors.ts';
import { skyNow } from '../time.ts';
import { underSnow } from '../weather.ts';
import { type Plan, strewn } from './plan.ts';
import { LAND, sky } from './shared.ts';

/** One bare slope under a huge sky, for kites, shooting stars and sheep. People stand anywhere below y 480. */
const bareHill: Plan = {
  ...LAND,
  floor: '#8CD06A',
  // Colours are read through skyNow() while drawing, so sky, town and far hills follow the current
  // hour; read once outside, they would stay fixed at load. The back list runs from far to near.
  // The low-sky band spans y 30 to 270, and the lawn's left curve crests near y 14 at x 518 and
  // starts at y 190, so the band leaves no gap behind the slope. The slope runs from x -20 to 1020
  // and 20 below frame.down, which keeps its outline outside the picture. The sapling borrows
  // strewn for one throwaway key, 's', to sit among the furniture.
  draw: ({ frame, wall: far, floor: lawn }) => ({
    back: [
      sky(frame),
      fill('M0,30h1000v240H0z', skyNow().low),
      hill(
        [
          [-20, 60],
          [220, 20],
          [520, 70],
          [1020, 10],
        ],
        140,
        mix(far, skyNow().low, 0.4),
      ),
      at(skyline(240, skyNow().town, 3, 0.34), 720, 40),
      cel(path`M-20,190Q300,-20 620,20T1020,130V${frame.down + 20}H-20z`, underSnow(lawn, 0.85), {
        line: 4,
        ink: '#5A8A5E',
        shift: [0, 12],
        shade: light(underSnow(lawn), 0.3),
      }),
      line(
        'M250,100q10,-10 20,0M420,160q10,-10 20,0M700,120q10,-10 20,0M560,230q10,-10 20,0M860,200q10,-10 20,0M130,230q10,-10 20,0',
        shade(lawn, 0.25),
        5,
      ),
    ],
    furniture: {
      tree: at(tree({ size: 0.9 }), 560, 44),
      sapling: strewn({ s: ['seedling', 64, 300, 130] }).s as Drawing,
      fence: at(fence({ width: 190 }), 890, 136),
    },
    things: strewn({
      kite: ['kite', 110, 250, -280, -10],
      kite2: ['carp-streamer', 96, 700, -330],
      star: ['comet', 84, 480, -390],
      balloon: ['balloon', 76, 860, -260],
      ufo: ['flying-saucer', 70, 120, -390],
      sheep: ['ewe', 92, 410, 110],
      sheep2: ['ewe', -80, 730, 120],
      ram: ['ram', 90, 170, 190],
      lamb: ['goat', 60, 490, 150],
      tent: ['tent', 120, 860, 220],
      telescope: ['telescope', 90, 640, 190],
      blanket: ['basket', 70, 320, 222],
      melon: ['watermelon', 52, 400, 226],
      guitar: ['guitar', 96, 720, 232, 20],
      dog: ['dog', 74, 560, 224],
      hedgehog: ['hedgehog', 50, 90, 232],
      mushroom: ['mushroom', 44, 40, 218],
      bird: ['bird', 42, 560, -188],
      ladybird: ['lady-beetle', 38, 470, 236],
      butterfly: ['butterfly', 44, 200, 60],
      shovel: ['shovel', 90, 240, 150, 20],
      snail: ['snail', 40, 790, 238],
    }),
  }),
};

/**
 * Importers see the key 'hill', not the constant's name: bareHill can be renamed freely, while a
 * new key changes what they have to look up.
 */
export default { hill: bareHill };
