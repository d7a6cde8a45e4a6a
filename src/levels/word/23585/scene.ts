import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23585,
  level,
  texts,
  people: {
    man: { at: spot(270, 706) },
    girl: { at: spot(730, 706) },
    girl2: { at: spot(730, 706), active: false },
  },
  front: [
    ...Array.from({ length: 9 }, (_, i) =>
      sprite(`favour${i + 1}=favour${i + 1}`, {
        at: spot(500, 560),
        scale: 0.86,
        ownOrigin: true,
        active: false,
      }),
    ),
  ],
});
