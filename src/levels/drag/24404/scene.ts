import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24404,
  level,
  texts,
  token: 'token',
  scenery: [sprite('reunion=reunion', { at: [0, 404], ownOrigin: true })],
  front: [actor('tutor', [-52, -330], { scale: 0.58 }), actor('quiet', [40, -330], { scale: 0.56 })],
  things: {
    1: { at: [-316, -100], scale: 0.56 },
    2: { at: [-196, -100], scale: 0.56 },
    3: { at: [-76, -100], scale: 0.56 },
    4: { at: [60, -100], scale: 0.56 },
    5: { at: [186, -100], scale: 0.56 },
    7: { at: [310, -100], scale: 0.56 },
    8: { at: [-300, -338], scale: 0.58 },
    9: { at: [-182, -338], scale: 0.58 },
    10: { at: [164, -338], scale: 0.58 },
    11: { at: [296, -338], scale: 0.58 },
  },
  figures: 'all',
});
