import { actor, duelScene, lastScene, screenSpot, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const laps = Array.from({ length: 8 }, (_, i) => i + 1);

export default duelScene({
  id: -24432,
  level,
  texts,
  things: laps.map((n) => sprite(`ring${n}=ring${n}`, { at: spot(500, 530), active: false })),
  people: {
    guan: { at: spot(440, 566), scale: 0.7 },
    nv: { at: spot(268, 772), scale: 0.94 },
    nan: { at: spot(722, 622), scale: 0.56, tall: 560 },
  },
  front: [
    sprite('board=board', { at: spot(462, 500), ownOrigin: true }),
    ...laps.map((n) => sprite(`says${n}=says${n}`, { at: spot(462, 500), ownOrigin: true, active: false })),
    sprite('car=car', { at: spot(500, 690) }),
    sprite('sign=sign', { active: false }),
  ],
  above: [
    lastScene(
      'throat',
      actor('says', screenSpot(570, 1270), { scale: 1.24, angle: 6 }),
      actor('looksIn', screenSpot(270, 1290), { scale: 1.1 }),
      actor('tiny', screenSpot(654, 1000), { scale: 0.46 }),
      sprite('beam=beam', { at: screenSpot(0, 0), ownOrigin: true }),
    ),
  ],
});
