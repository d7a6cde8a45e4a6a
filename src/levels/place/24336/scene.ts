/*
 * Sets the twelve dancers on the square and keeps ready what appears later. The man from the third
 * floor is there several times: sleepless is visible, while listens, helps and thirteenth wait
 * inactive until danced or the closing swaps them in by name.
 */
import { actor, bubbleOf, placeScene, spot, sprite, standing, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import { FRONT, places, ROWS, SPEAKERS } from './staging.ts';
import texts from './texts.ts';

export default placeScene({
  id: -24336,
  level,
  texts,
  places,
  scenery: [
    thing('lights', spot(500, 62), { active: false }),
    // Who waits for the front stands in the dark.
    standing('dusk', spot(0, 0), { z: 1 }),
  ],
  innocent: [
    standing('horn', spot(178, 318), { z: 1 }),
    standing('cat', spot(500, 436), { scale: 0.9, z: 2 }),
    actor('sleepless', spot(500, 800), { scale: 0.86, z: 8 }),
  ],
  front: [
    // Among so many one has to see who speaks: over the head of whoever stands there.
    ...ROWS.flatMap((row) =>
      row.map((id, i) => {
        const [x, y, scale] = FRONT[i] ?? FRONT[0];
        // The bubble moves 50 towards the middle and its tail points back by as much: for x 268 it
        // hangs at 318 with tail -50, for 738 at 688 with tail 50.
        return bubbleOf(SPEAKERS[id] ?? '街坊:man', spot(x < 500 ? x + 50 : x - 50, y - 400 * scale), {
          tail: x < 500 ? -50 : 50,
        });
      }),
    ),
    bubbleOf('三楼的:man', spot(500, 430)),
    actor('listens', spot(500, 800), { scale: 0.86, z: 8, active: false }),
    actor('helps', spot(500, 800), { scale: 0.86, z: 8, active: false }),
    sprite('night=night', { at: spot(0, 0), ownOrigin: true, z: 7, active: false }),
    actor('thirteenth', spot(492, 772), { scale: 1.12, z: 8, active: false }),
  ],
});
