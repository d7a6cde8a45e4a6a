import { actor, bubbleOf, lastScene, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -21831,
  level,
  texts,
  zooms: true,
  mark: [-276, 330],
  innocent: [sprite('boot=boot', { at: [96, -190], z: 1 }), sprite('duck=duck', { at: [186, -388], z: 3 })],
  people: [
    sprite('spade=spadeStick', { at: [10, -56], ownOrigin: true, scale: 0.98 }),
    sprite('mound=mound', { at: [10, -30], ownOrigin: true }),
    sprite('hill=hill', { ownOrigin: true }),
    sprite('pool=pool', { at: [250, -420], ownOrigin: true }),
    node(
      'left',
      { at: [-312, -168] },
      poser('braid', 'braid', [0, 0], ['belly=left-body', 'leaf=left_forehead', 'tag=mouthL'], { scale: 1.14 }),
    ),
    sprite('plait=plait', { at: [-108, 66] }),
    sprite('coil=left_right_braid', { at: [10, 134] }),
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
    sprite('bucket=bucket', { at: [322, -186] }),
    bubbleOf('小辫子:girl', [-150, 290]),
    bubbleOf('棒棒糖:girl', [-30, -60], { tail: 0 }),
    bubbleOf('眼镜:boy', [150, 290]),
  ],
  above: [
    lastScene(
      'grown',
      sprite('school=school', { at: [-262, 66], ownOrigin: true }),
      sprite('top=top', { ownOrigin: true }),
      sprite('stake=stake', { at: [116, -210], ownOrigin: true }),
      sprite('spade=tree', { at: [26, -236], ownOrigin: true, scale: 1.6 }),
      sprite('foot=foot', { at: [30, -230] }),
      actor('measures', [-172, -232], { scale: 1.24 }),
      actor('pours', [266, -318], { scale: 1.24 }),
      actor('waves', [-262, -470], { scale: 1.24 }),
    ),
  ],
});
