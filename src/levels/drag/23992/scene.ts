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
    actor('nai', [-2, -112], { scale: 0.74 }),
  ],
  front: [
    sprite('feast=feast', { at: [-244, -366], ownOrigin: true, scale: 0.9 }),
    sprite('chess=chess', { at: [236, -366], ownOrigin: true, scale: 0.9 }),
    sprite('morning=morning', { at: [0, 0], ownOrigin: true, active: false }),
  ],
  // Two have climbed the roof, four stand about the gate, five have gathered round the moon cakes and the chess board.
  things: {
    1: { at: [-312, -100], scale: 0.68 },
    2: { at: [232, 218], scale: 0.56 },
    3: { at: [252, -100], scale: 0.68 },
    4: { at: [-246, 218], scale: 0.56 },
    5: { at: [-168, -340], scale: 0.78 },
    6: { at: [-178, -100], scale: 0.68 },
    7: { at: [-8, -350], scale: 0.8 },
    8: { at: [-310, -340], scale: 0.78 },
    9: { at: [158, -340], scale: 0.78 },
    10: { at: [306, -340], scale: 0.78 },
  },
  figures: 'all',
});
