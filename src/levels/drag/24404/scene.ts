import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** A row of four desks. */
const desksOf = (row: string, y: number) =>
  [-288, -96, 96, 288].map((x, i) =>
    sprite(`${i % 2 ? 'bareDesk' : 'desk'}=${row}Desk${i + 1}`, { at: [x, y], ownOrigin: true }),
  );

export default tokenScene({
  id: -24404,
  level,
  texts,
  token: 'token',
  scenery: [actor('tutor', [-2, 62], { scale: 0.56 })],
  front: [...desksOf('back', -112), actor('quiet', [-96, -324], { scale: 0.52 }), ...desksOf('front', -352)],
  // Three never sat down; the one who sleeps has a straight back before him.
  things: {
    11: { at: [-286, 62], scale: 0.58 },
    5: { at: [-150, 62], scale: 0.58 },
    8: { at: [300, 62], scale: 0.58 },
    2: { at: [-288, -90], scale: 0.58 },
    1: { at: [-96, -90], scale: 0.58 },
    3: { at: [96, -90], scale: 0.58 },
    7: { at: [288, -90], scale: 0.58 },
    4: { at: [-288, -324], to: [-288, -346], scale: 0.58 },
    9: { at: [96, -324], to: [96, -346], scale: 0.58 },
    10: { at: [288, -324], to: [288, -346], scale: 0.58 },
  },
  figures: 'all',
});
