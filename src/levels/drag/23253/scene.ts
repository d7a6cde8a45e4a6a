/*
 * Builds the scene of a strip level by passing one object to `stripScene`. The fourteen stops come
 * from `STOPS`, and each id there becomes a spot with the picture name `on` plus that id. Two
 * fixed spots, 29 and 19, follow them.
 */
import {
  actor,
  lastScene,
  type Stand,
  screenSpot,
  sprite,
  standing,
  stripScene,
  thing,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import { STOPS } from './staging.ts';
import texts from './texts.ts';

/**
 * `Object.entries` lists integer keys in ascending order, so `reverse` makes the spots run from 14
 * down to 1. The pairs stay in an array, because an object would sort such keys ascending again.
 */
export default stripScene({
  id: -23253,
  level,
  texts,
  board: [sprite('wall=wall')],
  size: [110, 150],
  clues: [0, -75],
  cluesGo: true,
  plates: false,
  start: 160,
  spots: [
    ...Object.entries(STOPS)
      .reverse()
      .map(([id, [x, y, scale]]): [string, Stand] => [id, { at: [x, y], as: `on${id}`, acts: true, scale }]),
    ['29', { at: [-40, -770], as: 'groom', acts: true, scale: 1.05 }],
    ['19', { at: [-206, -760], as: 'bride', acts: true, scale: 1.1 }],
  ],
  front: [
    standing('veil', [-206, -440]),
    standing('topHat', [-40, -398], { angle: -5 }),
    thing('bouquet', [-96, -250]),
  ],
  innocent: [actor('host', [-120, 384], { scale: 0.4 }), actor('petalGirl', [214, -566], { scale: 0.78 })],
  above: [lastScene('caught', actor('maid', screenSpot(500, 1400), { scale: 1.85 }))],
});
