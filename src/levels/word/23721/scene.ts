import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23721,
  level,
  texts,
  things: Array.from({ length: 9 }, (_, i) =>
    sprite(`dish${i + 1}=dish${i + 1}`, { at: spot(324 + i * 30, 456 + (i % 2) * 8), ownOrigin: true, active: false }),
  ),
  people: {
    ma: { at: spot(560, 630), scale: 0.74, active: false },
    ba: { at: spot(440, 630), scale: 0.74, active: false },
    nan: { at: spot(250, 706) },
    nv: { at: spot(750, 706) },
  },
  front: [sprite('fish=fish', { at: spot(500, 690) }), sprite('pan=pan', { active: false })],
});
