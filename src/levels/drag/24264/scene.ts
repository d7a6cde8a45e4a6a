import { actor, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default tokenScene({
  id: -24264,
  level,
  texts,
  token: ['old', 'new'],
  scenery: [actor('yan', [-146, -214], { scale: 0.56 })],
  front: [sprite('shine=shine', { at: [98, -40], active: false })],
  things: {
    1: [-300, -336],
    2: [-170, -336],
    3: { at: [0, -96], z: -2 },
    4: { at: [-306, -96], z: -1 },
    5: { at: [302, -98], z: -1 },
    6: [-52, -336],
    7: [66, -336],
    8: { at: [214, -214], scale: 0.56 },
    9: [190, 150],
    10: [196, -336],
    11: { at: [98, -216], scale: 0.62 },
  },
  figures: ['8', '8new', '8old', '11', '11new', '11old'],
});
