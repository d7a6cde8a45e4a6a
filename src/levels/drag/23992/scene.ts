import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -23992,
  level,
  texts,
  token: 'token',
  scenery: [sprite('day=day', { size: [1000, 1750], active: false }), actor('nai', [0, -196], { scale: 0.7 })],
  front: [sprite('morning=morning', { at: [0, 0], ownOrigin: true, active: false })],
  things: {
    1: { at: [-310, -96], scale: 0.58 },
    2: { at: [-186, -96], scale: 0.58 },
    3: { at: [196, -96], scale: 0.58 },
    4: { at: [318, -96], scale: 0.58 },
    5: { at: [-318, -338], scale: 0.58 },
    6: { at: [-200, -338], scale: 0.58 },
    7: { at: [-82, -338], scale: 0.58 },
    8: { at: [46, -338], scale: 0.58 },
    9: { at: [176, -338], scale: 0.58 },
    10: { at: [306, -338], scale: 0.58 },
  },
  figures: 'all',
});
