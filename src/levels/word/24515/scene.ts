import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -24515,
  level,
  texts,
  people: {
    nan: { at: spot(500, 690) },
    ma: { at: spot(256, 700) },
    nv: { at: spot(744, 700) },
  },
  front: [
    sprite('table=table', { at: spot(500, 690), ownOrigin: true }),
    ...Array.from({ length: 8 }, (_, i) =>
      sprite(`bite=bite${i + 1}`, {
        at: spot(652 + (i % 2) * 7, 650 - i * 27),
        angle: (i % 3) * 9 - 9,
        active: false,
      }),
    ),
    sprite('apricot=apricot', { active: false }),
  ],
});
