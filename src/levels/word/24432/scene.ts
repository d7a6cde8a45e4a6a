/*
 * Stages the drive as seen from the back seat, and the closing view from the kerb. Rings and laps
 * lie behind the cabin, with the board, its messages and her seat in front. All numbered sprites
 * start inactive, and the level's before step shows the message of the current question and the
 * ring and lap of the one before.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The numbers in the ids that pictures.ts builds from SAYS; the two lengths have to agree.
 */
const laps = Array.from({ length: 8 }, (_, i) => i + 1);

/**
 * Laps sit at 0, 0 because their drawings already hold scene coordinates, while rings are drawn
 * around their own centre and need 500, 530. The cabin comes after both so that its frame covers
 * them. The wheel has no drawing of its own: it lies over the one painted into the cabin.
 */
export default duelScene({
  id: -24432,
  level,
  texts,
  things: laps
    .map((n) => sprite(`ring${n}=ring${n}`, { at: spot(500, 530), active: false }))
    .concat(laps.map((n) => sprite(`lap${n}=lap${n}`, { at: spot(0, 0), ownOrigin: true, active: false })))
    .concat(sprite('cabin=cabin', { at: spot(0, 0), ownOrigin: true })),
  people: {
    guan: { at: spot(486, 580), scale: 0.74 },
    nv: { at: spot(290, 872), scale: 1.02, tall: 550 },
    nan: { at: spot(720, 630), scale: 0.62, tall: 650 },
  },
  front: [
    sprite('board=board', { at: spot(488, 492), ownOrigin: true, scale: 1.22 }),
    ...laps.map((n) =>
      sprite(`says${n}=says${n}`, { at: spot(488, 492), ownOrigin: true, active: false, scale: 1.22 }),
    ),
    sprite('seat=seat', { at: spot(290, 776), ownOrigin: true }),
    thing('wheel', spot(292, 690), [280, 170]),
    sprite('sign=sign', { active: false }),
  ],
  above: [
    lastScene(
      'island',
      standing('podium', screenSpot(336, 1170)),
      actor('aah', screenSpot(336, 1134), { scale: 1.42 }),
      sprite('drives=drives', { at: screenSpot(640, 1336), ownOrigin: true, scale: 1.1 }),
      actor('looks', screenSpot(696, 1026), { scale: 1.12 }),
      actor('tiny', screenSpot(512, 742), { scale: 0.4 }),
    ),
  ],
});
