import { actor, bubbleOf, lastScene, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -21831,
  level,
  texts,
  zooms: true,
  innocent: [sprite('boot=boot', { at: [112, -196] }), sprite('duck=duck', { at: [214, -412], z: 3 })],
  people: [
    sprite('spade=spadeStick', { at: [10, -60], ownOrigin: true, scale: 0.86 }),
    sprite('mound=mound', { at: [10, -30], ownOrigin: true }),
    sprite('hill=hill', { ownOrigin: true }),
    sprite('pool=pool', { at: [290, -436] }),
    node(
      'left',
      { at: [-312, -168] },
      poser('braid', 'braid', [0, 0], ['belly=left-body', 'leaf=left_forehead', 'tag=mouthL'], { scale: 1.14 }),
    ),
    sprite('plait=plait', { at: [-128, 104] }),
    sprite('coil=left_right_braid', { at: [10, 152] }),
    poser('right', 'glasses', [216, -130], ['head=eyeBox', 'leftArm=right_sleeve', 'bucket=right_right_hand'], {
      scale: 1.14,
    }),
    sprite('bag=bag', { at: [-214, -382] }),
    sprite('towel=btnPowder', { at: [-214, -316], active: false }),
    sprite('twig=mid_rightHand_branch', { at: [-30, -444], angle: 78 }),
    poser(
      'mid',
      'lolly',
      [-36, -440],
      ['mud=dirty', 'cheeks=btnDudu', 'lollipop=mid_lovely_mouth', 'twig=mid_rightHand'],
      { scale: 1.14 },
    ),
    sprite('plaster=plaster', { at: [112, -300] }),
    sprite('bucket=bucket', { at: [318, -232] }),
    bubbleOf('小辫子:girl', [-150, 290]),
    bubbleOf('棒棒糖:girl', [-30, -60], { tail: 0 }),
    bubbleOf('眼镜:boy', [150, 290]),
  ],
  above: [
    lastScene(
      'grown',
      sprite('school=school', { at: [-252, -40], ownOrigin: true }),
      sprite('top=top', { ownOrigin: true }),
      sprite('stake=stake', { at: [66, -210], ownOrigin: true }),
      sprite('spade=tree', { at: [-6, -236], ownOrigin: true, scale: 1.6 }),
      sprite('foot=foot', { at: [0, -226] }),
      actor('measures', [-150, -230], { scale: 1.24 }),
      actor('pours', [214, -270], { scale: 1.24 }),
      actor('waves', [-262, -470], { scale: 1.24 }),
    ),
  ],
});
