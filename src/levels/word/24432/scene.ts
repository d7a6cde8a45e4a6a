import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const laps = Array.from({ length: 8 }, (_, i) => i + 1);

export default duelScene({
  id: -24432,
  level,
  texts,
  things: laps
    .map((n) => sprite(`ring${n}=ring${n}`, { at: spot(500, 530), active: false }))
    .concat(laps.map((n) => sprite(`lap${n}=lap${n}`, { at: spot(0, 0), ownOrigin: true, active: false })))
    .concat(sprite('cabin=cabin', { at: spot(0, 0), ownOrigin: true })),
  people: {
    guan: { at: spot(486, 566), scale: 0.62 },
    nv: { at: spot(290, 872), scale: 1.02, tall: 550 },
    nan: { at: spot(720, 630), scale: 0.62, tall: 650 },
  },
  front: [
    sprite('board=board', { at: spot(488, 496), ownOrigin: true }),
    ...laps.map((n) => sprite(`says${n}=says${n}`, { at: spot(488, 496), ownOrigin: true, active: false })),
    sprite('seat=seat', { at: spot(290, 776), ownOrigin: true }),
    thing('wheel', spot(292, 690), [280, 170]),
    sprite('sign=sign', { active: false }),
  ],
  above: [
    lastScene(
      'island',
      standing('podium', screenSpot(470, 976)),
      actor('says', screenSpot(470, 940), { scale: 0.98 }),
      sprite('drives=drives', { at: screenSpot(480, 1322), ownOrigin: true, scale: 1.1 }),
      actor('tiny', screenSpot(690, 1140), { scale: 0.62 }),
    ),
  ],
});
