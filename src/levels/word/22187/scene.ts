import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -22187,
  level,
  texts,
  things: [
    ...['skull', 'ghost', 'jack', 'bat', 'ghost'].map((picture, i) =>
      sprite(`${picture}=ghost${i + 1}`, { at: spot(410 + i * 42, i % 2 ? 400 : 456) }),
    ),
    ...Array.from({ length: 9 }, (_, i) => sprite(`hid${i + 1}=hid${i + 1}`, { at: spot(632, 552), active: false })),
  ],
  // Behind his back, and not quite.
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
      sprite('hid10=hid10', { at: spot(640, 560), opacity: 255 }),
    ),
  ],
});
