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
    guan: { at: spot(440, 584), scale: 0.68 },
    nv: { at: spot(268, 772), scale: 0.94, tall: 550 },
    nan: { at: spot(722, 622), scale: 0.56, tall: 650 },
  },
  front: [
    sprite('board=board', { at: spot(462, 520), ownOrigin: true }),
    ...laps.map((n) => sprite(`says${n}=says${n}`, { at: spot(462, 520), ownOrigin: true, active: false })),
    sprite('car=car', { at: spot(500, 690) }),
    sprite('sign=sign', { active: false }),
  ],
  above: [
    lastScene(
      'island',
      actor('says', screenSpot(440, 1050), { scale: 1.16 }),
      sprite('drives=drives', { at: screenSpot(480, 1300), ownOrigin: true, scale: 1.2 }),
      actor('tiny', screenSpot(690, 1140), { scale: 0.62 }),
    ),
  ],
});
