/*
 * Sets the two mothers and the boy behind a street front with open windows, and hands the stage to
 * duelScene. Sill pictures start inactive and are swapped in by the level's rules. The ending has
 * its own layers, where the mothers come before evening2 in the list so that they are seen through
 * its windows.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Number 3 is left out because no such sill pictures exist. The sills centre on x 266 and 734, the
 * middles of the holes. The second oven is named oven2, apart from the one the rules bump.
 */
export default duelScene({
  id: -23702,
  level,
  texts,
  people: {
    nv1: { at: spot(262, 690), scale: 0.82 },
    nv2: { at: spot(738, 690), scale: 0.82 },
    nan: { at: spot(500, 622), scale: 0.74 },
  },
  front: [
    sprite('street=street', { at: spot(0, 0), ownOrigin: true }),
    ...['left', 'right'].flatMap((side, k) =>
      [1, 2, 4, 5, 6, 7, 8].map((i) =>
        sprite(`${side}${i}=${side}${i}`, { at: spot(k ? 734 : 266, 582), ownOrigin: true, active: false }),
      ),
    ),
    actor('seller', spot(468, 806), { scale: 0.4 }),
    sprite('oven=oven', { at: spot(546, 800), ownOrigin: true, scale: 0.7 }),
    thing('stall', spot(512, 690), [190, 84]),
    sprite('shouji=shouji', { active: false }),
  ],
  innocent: [sprite('bird=bird', { at: spot(578, 530), ownOrigin: true })],
  above: [
    lastScene(
      'evening',
      actor('mum', screenSpot(230, 898), { scale: 0.95 }),
      actor('other', screenSpot(770, 898), { scale: 0.95 }),
      sprite('evening2=evening2', { at: screenSpot(0, 0), ownOrigin: true }),
      sprite('tuckedIn=tuckedIn', { at: screenSpot(500, 922), ownOrigin: true }),
      sprite('oven=oven2', { at: screenSpot(336, 1316), ownOrigin: true }),
      actor('friend', screenSpot(470, 1260), { by: 'lap', scale: 0.72 }),
      actor('boy', screenSpot(610, 1260), { by: 'lap', scale: 0.72 }),
    ),
  ],
});
