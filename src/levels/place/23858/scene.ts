import { actor, node, type PageParts, pagedScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const page = (
  title: string,
  car: string,
  wears: readonly number[],
  places: NonNullable<PageParts['places']>,
): PageParts => ({
  title,
  wears,
  places,
  at: [330, 660],
  scenery: [actor(car, spot(600, 650))],
});

export default pagedScene({
  id: -23858,
  level,
  texts,
  pages: [
    page('太爷爷的爸爸', 'jiaozi', [38], {
      35: { at: [600, 540, 3], as: 'pole' },
      36: [600, 530, 2],
      37: [742, 470, 4],
    }),
    page('太爷爷', 'lache', [41, 43], { 39: [640, 470, 3], 40: [536, 606, 3], 42: [752, 560, 4] }),
    page('爷爷', 'danche', [47], { 44: [752, 630, 3], 45: [690, 560, 3], 46: [700, 520, 4] }),
    page('爸爸', 'motuo', [48, 50], { 49: [716, 560, 3], 51: [480, 664, 3] }),
    {
      ...page('马尚', 'qiche', [55], {
        52: { at: [590, 440, 3], as: 'rack' },
        53: [520, 504, 3],
        54: [500, 546, 4],
        56: [590, 398, 4],
      }),
      front: [
        node(
          'home',
          { z: 20, active: false },
          sprite('door=door', { at: spot(500, 390) }),
          actor('waits', spot(590, 672), { scale: 0.9 }),
          actor('arrives', spot(350, 690), { scale: 0.9 }),
        ),
      ],
    },
  ],
});
