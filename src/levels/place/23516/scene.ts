import { actor, type Place, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Step by step, from left to right. */
const ROWS = [
  { 2: 238, 12: 413, 11: 588, 6: 763 },
  { 7: 238, 10: 500, 8: 763 },
  { 9: 222, 5: 350, 1: 484, 4: 622, 3: 768 },
];

export default placeScene({
  id: -23516,
  level,
  texts,
  places: Object.fromEntries(
    ROWS.flatMap((row, y) =>
      Object.entries(row).map(([id, x]): [string, Place] => [
        id,
        { at: [x, 330 + y * 178], was: `prop${id}`, as: `ren${id}`, acts: true },
      ]),
    ),
  ),
  front: [
    actor('up8', spot(763, 508), { active: false }),
    actor('down8', spot(763, 508), { active: false }),
    sprite('bulb=bulb', { at: spot(684, 140), z: 2 }),
    sprite('shards=shards', { at: spot(684, 140), z: 2, active: false }),
    sprite('dusk=dusk', { at: spot(500, 390), z: 4 }),
    actor('front', spot(450, 508), { z: 5, active: false }),
    actor('back', spot(550, 508), { z: 5, active: false }),
  ],
});
