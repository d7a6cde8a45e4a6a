import { actor, bubbleOf, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -24297,
  level,
  texts,
  zooms: true,
  people: [
    poser('p1', 'ma', [-180, -412], ['head=p1_red_face'], { scale: 1.2 }),
    poser('p3', 'shi', [180, -412], ['head=p3_expression', 'mess=p3_hair'], { scale: 1.2 }),
    poser('p2', 'zhong', [0, -398], ['head=p2_red_face', 'sweat=p2_forehead'], { scale: 1.2 }),
    sprite('knit=knit', { at: [0, -108], ownOrigin: true }),
    sprite('knit2=knit2', { at: [0, -108], ownOrigin: true, active: false }),
    node('p3_belly', { at: [150, -206], size: [180, 66] }),
    sprite('ketchup=p2_lipPrint', { at: [-4, -122] }),
    sprite('hand1=p1_hand', { at: [6, -190] }),
    sprite('hand2=p1_hand_box_touch', { at: [226, -142], angle: 150, scale: 1.2 }),
    sprite('love=p1_hand_box_love', { at: [-176, -176] }),
    sprite('scarf=p2_scarf_box', { at: [84, -110], scale: 0.8 }),
    sprite('yarn=p2_p3_silk', { at: [0, -380] }),
    actor('granny', [262, -462], { active: false, scale: 0.98, z: 9 }),
    bubbleOf('马尚', [-170, 130]),
    bubbleOf('钟立', [0, 140], { tail: 20 }),
    bubbleOf('施守', [170, 130]),
  ],
});
