import { bubbleOf, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -21831,
  level,
  texts,
  zooms: true,
  people: [
    node(
      'left',
      { at: [-334, -400] },
      poser('braid', 'braid', [0, 0], ['belly=left-body', 'leaf=left_forehead', 'tag=mouthL'], { scale: 1.32 }),
      sprite('branch=left_right_braid', { at: [112, 262], scale: 1.25 }),
    ),
    poser(
      'mid',
      'lolly',
      [0, -380],
      ['mud=dirty', 'cheeks=btnDudu', 'lollipop=mid_lovely_mouth', 'twig=mid_rightHand'],
      { scale: 1.32 },
    ),
    node(
      'spade',
      { at: [118, -326] },
      sprite('spade=spadeStick', { ownOrigin: true }),
      sprite('sprout=sprout', { at: [0, 190], active: false }),
    ),
    sprite('mound=mound', { at: [118, -336] }),
    poser('right', 'glasses', [250, -400], ['head=eyeBox', 'leftArm=right_sleeve', 'bucket=right_right_hand'], {
      scale: 1.32,
    }),
    sprite('bag=bag', { at: [-126, -410] }),
    sprite('towel=btnPowder', { at: [-126, -344], active: false }),
    sprite('twig=mid_rightHand_branch', { at: [8, -424], angle: 78 }),
    sprite('plaster=plaster', { at: [126, -430] }),
    sprite('bucket=bucket', { at: [326, -424] }),
    bubbleOf('小辫子:girl', [-170, 90]),
    bubbleOf('棒棒糖:girl', [0, 110], { tail: 20 }),
    bubbleOf('眼镜:boy', [170, 90]),
  ],
});
