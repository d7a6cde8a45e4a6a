import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23992,
  level,
  texts,
  token: 'token',
  scenery: [
    sprite('moon=moon', { at: [20, 364] }),
    sprite('day=day', { size: [1000, 1750], active: false }),
    sprite('ladder=ladder', { at: [318, -90], ownOrigin: true, scale: 0.9 }),
    sprite('vat=vat', { at: [184, -116] }),
    actor('nai', [0, -104], { scale: 0.66 }),
  ],
  front: [
    sprite('feast=feast', { at: [-246, -346], ownOrigin: true, scale: 0.84 }),
    sprite('chess=chess', { at: [236, -346], ownOrigin: true, scale: 0.84 }),
    sprite('morning=morning', { at: [0, 0], ownOrigin: true, active: false }),
  ],
  // Two have climbed the roof, four stand about the gate, five have gathered round the moon cakes and the chess board.
  things: {
    1: { at: [-304, -96], scale: 0.58 },
    2: { at: [222, 228], scale: 0.52 },
    3: { at: [276, -96], scale: 0.58 },
    4: { at: [-252, 228], scale: 0.52 },
    5: { at: [-182, -318], scale: 0.62 },
    6: { at: [-178, -96], scale: 0.58 },
    7: { at: [-20, -338], scale: 0.62 },
    8: { at: [-312, -318], scale: 0.62 },
    9: { at: [158, -318], scale: 0.62 },
    10: { at: [306, -318], scale: 0.62 },
  },
  figures: 'all',
});
