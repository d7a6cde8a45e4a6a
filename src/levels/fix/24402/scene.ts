import { actor, bubbleOf, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -24402,
  level,
  texts,
  people: [
    poser('p2', 'ma', [-226, -250], ['head=p2_eyes', 'love=p2_love'], { scale: 1.02 }),
    poser('p5', 'jia', [226, -250], ['paper=p5_fringe'], { scale: 1.02 }),
    poser('p1', 'shi', [0, -240], ['head=p1_face', 'rose1=rosebox1', 'rose2=rosebox2'], { scale: 1.02 }),
    poser('p3', 'song', [-236, -440], ['love=p3_love'], { scale: 1.04 }),
    poser('p4', 'mei', [236, -440], ['cream=p4_forehead', 'leftArm=p4_hand', 'rightArm=p4_hand2'], { scale: 1.04 }),
    sprite('press=p1_press', { at: [-214, -232], ownOrigin: true }),
    sprite('grab=p5_collar', { at: [222, 8], ownOrigin: true }),
    sprite('table=table', { at: [0, -410] }),
    sprite('dim=fire', { at: [0, -330] }),
    sprite('cake=fire2', { at: [0, -322], active: false }),
    sprite('hook=earrings', { at: [0, -170], size: [250, 70] }),
    sprite('bouquet=rose1', { at: [-112, -420] }),
    sprite('bouquet=rose2', { at: [112, -420] }),
    sprite('scissors=scissors', { at: [20, -436], angle: 20 }),
    sprite('match=lighter', { at: [-44, -438] }),
    actor('duan', [560, -462], { active: false, z: 9, scale: 1.05 }),
    bubbleOf('马尚', [-170, 200]),
    bubbleOf('施守', [0, 230], { tail: 20 }),
    bubbleOf('贾豪', [170, 200]),
    bubbleOf('宋芬', [-170, -300], { under: true }),
    bubbleOf('梅诗', [170, -300], { under: true }),
  ],
});
