import { bubbleOf, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -24453,
  level,
  texts,
  people: [
    poser('p2', 'jia', [-40, -330], ['flower=flower2', 'head=p2_face', 'tag=p2_tag'], { scale: 1.06 }),
    poser('ma', 'ma', [-220, -330], ['rightArm=p2_right_hand'], { scale: 1.06 }),
    poser('p1', 'master', [216, -330], ['strap=p1_shoulder_box'], { scale: 1.06, active: false }),
    sprite('car=car', { at: [10, -320] }),
    node('silk', { at: [236, -300], size: [130, 100] }),
    sprite('bow=silk2', { at: [236, -296], active: false }),
    sprite('door=car_door', { at: [-220, -300], angle: 4 }),
    sprite('dent=broken_box', { at: [-76, -286] }),
    sprite('print=hircus', { at: [76, -292], angle: -60, size: [90, 80] }),
    sprite('plate=plate', { at: [252, -380], angle: -24 }),
    sprite('legs=p1_body_lie', { at: [86, -416] }),
    sprite('bow=silk_box', { at: [-318, -420], scale: 0.8 }),
    sprite('flower=flower_move', { at: [330, -436], scale: 0.9 }),
    sprite('pump=pump', { at: [-160, -400] }),
    bubbleOf('马尚', [-170, 150]),
    bubbleOf('贾豪', [-30, 150], { tail: -20 }),
    bubbleOf('女师傅:woman', [170, 150]),
  ],
});
