/*
 * Sets the wedding on the matchbox with the giant beside it, and keeps a second set of figures
 * ready for the ending. The people of the puzzle are posers whose parts get the names that the
 * level's rules and the solution use. The closing steps hide them and show `maid2`, `gm2`,
 * `bride2` and `groom2` instead, which are inactive until then.
 */
import { actor, bubbleOf, node, photoScene, poser, sprite, standing, thing } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The upper side of the matchbox, and the size of a mouse. */
const TOP = -158;
/**
 * It holds for the groom and the four closing figures; the other three people carry their own
 * scales.
 */
const SIZE = 0.8;

/**
 * Wrapping nodes let one move take several pieces along. The bride's holds her poser, the hidden
 * peanut and `bride_near`, so all change places with the groom together. The groomsman's carries
 * only the tilt, which the rules bring from 18 to 11 and then to 0. The giant's keeps camera,
 * drool and strap at its head when it moves.
 */
export default photoScene({
  id: -22139,
  level,
  texts,
  innocent: [thing('chillies', [-140, 300]), thing('soy', [-302, -254])],
  people: [
    node(
      'giant',
      { at: [128, 90], size: [400, 400] },
      sprite('hungry=hungry', { ownOrigin: true }),
      sprite('kind=kind', { ownOrigin: true, active: false }),
      sprite('drool=drool', { ownOrigin: true }),
      sprite('licked=licked', { ownOrigin: true, active: false }),
      standing('camera', [96, -176]),
      standing('strap', [178, -300], { active: false }),
    ),
    actor('maid2', [96, -316], { scale: SIZE, active: false }),
    actor('gm2', [-196, -338], { scale: SIZE, active: false }),
    actor('bride2', [-10, -300], { scale: SIZE, active: false }),
    standing('matchbox', [-46, -426]),
    actor('groom2', [-112, TOP], { scale: SIZE, active: false }),
    thing('list', [-150, -330], { angle: 6, active: false }),
    standing('giving', [460, -116], { active: false }),
    node(
      'bride',
      { at: [-116, TOP], size: [120, 320], anchor: [0.5, 0] },
      sprite('peanut=b_stone2', { at: [0, -6], active: false }),
      poser('b', 'bride', [0, 0], ['head=b_face2', 'flower=b_headwear', 'feet=b_stone', 'rightArm=b_hand'], {
        scale: 0.7,
      }),
      node('bride_near', { at: [0, 220], size: [120, 120] }),
    ),
    poser(
      'bridegroom',
      'groom',
      [38, TOP],
      ['cream=br_mustache', 'folds=br_cloth_box', 'left=br_hair_box_L', 'right=br_hair_box_R'],
      { scale: SIZE },
    ),
    node(
      'groomsman',
      { at: [-222, -440], angle: 18 },
      poser('gm', 'gm', [0, 0], ['head=gm_face', 'belly=gm_body_box', 'rightArm=gm_hand', 'v=gm_finger_box'], {
        scale: 0.76,
      }),
    ),
    poser('bridesmaid', 'maid', [238, -446], ['skirt=dress_box', 'leftArm=bm_hand', 'rightArm=bm_hand2'], {
      scale: 0.74,
    }),
    sprite('flower=headwear_top', { at: [262, -162], scale: 0.8 }),
    thing('cotton', [238, -400], { active: false }),
    node(
      'shaver_top',
      { at: [10, -438], size: [90, 66] },
      sprite('razorShut=shaver_shut'),
      sprite('razor=shaver_open', { active: false }),
    ),
    sprite('blob=blob', { at: [10, -426], active: false }),
    sprite('blush=makeup', { at: [114, -438] }),
    sprite('peanut=stone_top', { at: [-110, -434] }),
    bubbleOf('伴郎:boy', [-190, -70]),
    bubbleOf('老鼠新娘:girl', [-110, 204], { tail: 0 }),
    bubbleOf('老鼠新郎:youngMan', [-50, 208], { tail: 0 }),
    bubbleOf('伴娘:girl', [190, -100]),
  ],
});
