/*
 * Sets the level out as a strip scene, joining its rules and texts to the pictures by name. The
 * eleven around the pot take their positions from FEET, which the stools in the wall picture use
 * as well, so both move together.
 */
import { actor, lastScene, screenSpot, sprite, standing, stripScene, thing } from '../../../common/drag/index.ts';
import level from './index.ts';
import { FEET } from './street.ts';
import texts from './texts.ts';

/**
 * The number is given before the filter, so it stays true to FEET. The first pass yields 1, 2, 10
 * and 11, behind 21; the second yields 3 to 9, in front. A position with y exactly 0 would pass
 * neither filter and vanish.
 */
export default stripScene({
  id: -22633,
  level,
  texts,
  board: [sprite('wall=wall'), sprite('spilt=spilt', { ownOrigin: true })],
  plates: false,
  size: [112, 150],
  innocent: [actor('paperboy', [-212, -150], { scale: 0.54 }), actor('boy', [196, -150], { scale: 0.58 })],
  front: [standing('stove', [-8, -84], { scale: 0.6 }), thing('tenner', [-122, 246])],
  // Who stands nearer comes later.
  spots: [
    ...FEET.map((at, i) => [i + 1, { at, as: `on${i + 1}`, acts: true, scale: 0.54 }] as const).filter(
      ([, { at }]) => at[1] > 0,
    ),
    [21, { at: [-8, -44], as: 'fang', acts: true, scale: 0.92 }],
    ...FEET.map((at, i) => [i + 1, { at, as: `on${i + 1}`, acts: true, scale: 0.54 }] as const).filter(
      ([, { at }]) => at[1] < 0,
    ),
  ],
  above: [
    lastScene(
      'party',
      actor('winner', screenSpot(400, 1266), { scale: 1.5 }),
      actor('kid', screenSpot(736, 1316), { scale: 1.2 }),
    ),
  ],
});
