/*
 * Lays out a photo level in a single call: `./index.ts` and `./texts.ts` are handed in whole, and
 * the rest places people, things, bubbles and the ending by coordinates. The right half of an
 * `a=b` string is the name by which `solution.ts` takes hold of a thing, so `spade=spadeStick` is
 * the drop target `spadeStick`. Renaming that half means changing the moves too.
 */
import { actor, bubbleOf, lastScene, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * `twig` and `bucket` each appear twice, once loose and once in somebody's hand, under different
 * names so that a move can tell source from target. `tagged`, `btnPowder` and `drops` start
 * inactive; `drops` has a flag of its own, so showing the towel need not show the water.
 */
export default photoScene({
  id: -21831,
  level,
  texts,
  zooms: true,
  mark: [-276, 330],
  innocent: [sprite('boot=boot', { at: [134, -318], z: 1 })],
  people: [
    sprite('spade=spadeStick', { at: [10, -56], ownOrigin: true, scale: 1.36 }),
    sprite('tag=tagged', { at: [14, 214], angle: 6, active: false }),
    sprite('mound=mound', { at: [10, -30], ownOrigin: true }),
    sprite('hill=hill', { ownOrigin: true }),
    node(
      'left',
      // Wherever she is taken hold of.
      { at: [-312, 12], size: [170, 360] },
      poser('braid', 'braid', [0, -180], ['belly=left-body', 'leaf=left_forehead'], { scale: 1.14 }),
      sprite('tag=mouthL', { at: [76, -4], angle: -10, scale: 1.4 }),
    ),
    sprite('plait=plait', { at: [-108, 66] }),
    node('left_right_braid', { at: [10, 134], size: [170, 140] }, sprite('coil=coil')),
    poser('right', 'glasses', [216, -130], ['head=eyeBox', 'leftArm=right_sleeve', 'bucket=right_right_hand'], {
      scale: 1.14,
    }),
    sprite('bag=bag', { at: [-214, -382] }),
    node(
      'btnPowder',
      { at: [-214, -316], size: [90, 60], active: false },
      sprite('towel=towel'),
      sprite('drops=drops', { at: [0, -34], active: false }),
    ),
    sprite('twig=mid_rightHand_branch', { at: [-56, -398], angle: 84 }),
    poser(
      'mid',
      'lolly',
      [-36, -412],
      ['mud=dirty', 'cheeks=btnDudu', 'lollipop=mid_lovely_mouth', 'twig=mid_rightHand'],
      { scale: 1.14 },
    ),
    sprite('plaster=plaster', { at: [124, -300], z: 2 }),
    sprite('bucket=bucket', { at: [98, -186] }),
    bubbleOf('小辫子:girl', [-150, 290]),
    bubbleOf('棒棒糖:girl', [-30, -60], { tail: 0 }),
    bubbleOf('眼镜:boy', [150, 290]),
  ],
  above: [
    lastScene(
      'grown',
      actor('climbs', [-22, 178], { scale: 1, by: 'lap' }),
      actor('pours', [252, -430], { scale: 1.36 }),
      actor('finds', [-262, -450], { scale: 1.36 }),
    ),
  ],
});
