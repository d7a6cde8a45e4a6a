import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -22187,
  level,
  texts,
  things: ['skull', 'ghost', 'jack', 'bat', 'ghost'].map((picture, i) =>
    sprite(`${picture}=ghost${i + 1}`, { at: spot(436 + i * 46, i % 2 ? 420 : 476) }),
  ),
  people: {
    jobseeker: { at: spot(310, 712) },
    hr: { at: spot(720, 690), tall: 340 },
  },
  front: [
    sprite('table=table', { at: spot(720, 640), ownOrigin: true }),
    sprite(
      'dark',
      { picture: 'common/ink', size: [1000, 780], opacity: 215, active: false },
      sprite('eyes=eyes', { ownOrigin: true, at: [-500, 390] }),
    ),
  ],
});
