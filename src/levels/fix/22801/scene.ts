/*
 * Sets out the starting picture of a family meal and the closing picture called dinner, and joins
 * both to the imported level and texts through photoScene. In a pair such as 'pot=bowl' the
 * right-hand name is the one solution.ts drags, taps or swipes, so a renamed piece has to be
 * renamed there too.
 */
import { actor, bubbleOf, lastScene, photoScene, poser, sprite, standing, thing } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Pieces that belong together are tied only by equal numbers. The woman and her stool both stand
 * at x -268, the boy and his at 268, and the sitters of the last scene share -262 and 262 with
 * theirs, so move each pair as one. The inactive 'clean' has exactly the place of 'trashcanPos',
 * [134, -404].
 */
export default photoScene({
  id: -22801,
  level,
  texts,
  innocent: [thing('canvas', [0, 110]), standing('lamp', [-330, -130])],
  people: [
    actor('cook', [256, -180], { scale: 0.9 }),
    sprite('pot=bowl', { at: [256, -14], scale: 0.72 }),
    poser('man', 'dad', [-118, -264], ['head=man_head', 'leftArm=man_winGlass']),
    sprite('wool=trashcan_cover', { at: [-90, -4], scale: 0.78 }),
    poser('girl', 'girl', [70, -316], ['lips=girl_mouth', 'apron=girl_dress', 'cuffs=girl_hand_lock'], { scale: 1.16 }),
    standing('table', [0, -250]),
    sprite('cup=desk', { at: [-26, -250] }),
    sprite('gruel=buddha', { at: [76, -268] }),
    sprite('pot=feast', { at: [76, -250], scale: 0.9, active: false }),
    thing('tissue', [-10, -412]),
    standing('stool=stool1', [-268, -430]),
    standing('stool=stool2', [268, -430]),
    standing('leg=woman_leg', [-246, -296]),
    poser('woman', 'mum', [-268, -314], ['nose=woman_nose_box'], { by: 'lap' }),
    poser('boy', 'son', [268, -314], ['head=boy_tears', 'belt=boy_cloth', 'rightArm=boy_hand_love'], { by: 'lap' }),
    thing('bag', [-150, -412]),
    sprite('prop=lifter', { at: [-150, -340], active: false }),
    sprite('pan=trashcanPos', { at: [134, -404] }),
    sprite('shiny=clean', { at: [134, -404], active: false }),
    bubbleOf('临时爸爸:man', [-170, 220]),
    bubbleOf('临时妈妈:woman', [-196, -330], { size: [340, 96], tail: -60, under: true }),
    bubbleOf('临时女儿:girl', [50, 200], { tail: 20 }),
    bubbleOf('临时儿子:boy', [196, -330], { size: [340, 96], tail: 60, under: true }),
  ],
  above: [
    lastScene(
      'dinner',
      actor('dadEats', [-230, -190], { scale: 0.9 }),
      actor('girlEats', [-10, -330], { scale: 1.6 }),
      sprite('hers=hers', { at: [230, 60], ownOrigin: true }),
      standing('feast=feastTable', [0, -290]),
      standing('stool=stool3', [-262, -430]),
      standing('stool=stool4', [262, -430]),
      actor('mumEats', [-262, -314], { by: 'lap', scale: 1.05 }),
      actor('sonEats', [262, -314], { by: 'lap', scale: 1.05 }),
    ),
  ],
});
