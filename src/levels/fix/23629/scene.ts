/*
 * Places the pictures of the level and gives them the names that index.ts works with. In
 * 'coat=gl_cloth' the left part is the picture and the right part the name used there, so both
 * files must agree; for a poser the left part is a part of the figure. Most positions are reckoned
 * from a few shared x values, so that a figure and the things around it move together.
 */
import { actor, bubbleOf, lastScene, photoScene, poser, sprite, standing, thing } from '../../../common/fix/index.ts';
import level, { SHOES } from './index.ts';
import texts from './texts.ts';

/** The umpire looks down from the left on the two at the table and on what lies between them. */
const CHAIR = -254;
const GIRL = -62;
/**
 * The line on the floor is drawn at x = 612 on a screen 1000 wide, and 612 - 500 = 112. The flags
 * in peace follow the same sum: 438 - 500 = -62 is GIRL and 782 - 500 = 282 is BOY. The pictures
 * hold these as plain numbers, so a change here has to be made there too.
 */
const BORDER = 112;
const BOY = 282;

/**
 * The last scene shows the cups as exchanged: cupR, which starts beside BOY, stands on her side as
 * cupKe, and cupL on his as cupNuo. The new names keep them apart from the cups that the player
 * moves.
 */
export default photoScene({
  id: -23629,
  level,
  texts,
  zooms: true,
  innocent: [
    standing('dome', [BORDER, -246], { z: 1, scale: 0.94 }),
    thing('receipt', [-56, -278], { z: 1 }),
    thing('napkin', [236, -262], { z: 1 }),
    thing('neutral', [CHAIR, -160], { z: 1 }),
    thing('flagKe', [GIRL, 214]),
    thing('flagNuo', [BOY, 214]),
    thing('straw', [CHAIR - 66, 276], [80, 90], { z: 2 }),
  ],
  people: [
    standing('umpire', [CHAIR, 10], { inner: true }),
    poser('gl', 'zhong', [CHAIR, 10], ['head=gl_face_box', 'scarf=gl_slik', 'rightArm=gl_hand_box'], { by: 'lap' }),
    thing('judge', [CHAIR, 74], [190, 330]),
    sprite('chill=chill', { at: [CHAIR, -44], active: false }),
    thing('gavel', [CHAIR - 56, 48], [84, 70]),
    sprite('coat=gl_cloth', { at: [CHAIR - 2, 90], scale: 0.8 }),
    standing('stool=stoolKe', [GIRL, -410], { inner: true }),
    standing('stool=stoolNuo', [BOY + 8, -410], { inner: true }),
    poser('gm', 'ke', [GIRL, -290], ['hair=gm_hair_box', 'head=gm_face', 'collar=gm_cloth_box'], {
      by: 'lap',
      scale: 1.06,
    }),
    poser(
      'man',
      'nuo',
      [BOY, -290],
      ['body=man_cloth', 'cap=man_cap', 'leftArm=man_hand_box', 'leftLeg=man_foot_box'],
      {
        by: 'lap',
        scale: 1.06,
      },
    ),
    thing('socks', [GIRL + 24, SHOES + 48], [120, 44]),
    sprite('scarf=man_silk', { at: [BOY + 8, -178] }),
    sprite('shoeRight=gm_foot_left', { at: [GIRL - 14, SHOES] }),
    sprite('shoeLeft=gm_foot_right', { at: [GIRL + 56, SHOES] }),
    standing('table', [BORDER, -250], { inner: true }),
    sprite('mace=mace_box', { at: [-186, -356] }),
    thing('bag', [-186, -410]),
    thing('cupL', [GIRL - 58, -202], { scale: 0.7 }),
    thing('cupR', [BOY + 58, -202], { scale: 0.7 }),
    bubbleOf('钟立', [-210, 350]),
    bubbleOf('许可', [0, 110]),
    bubbleOf('程诺', [180, 110]),
  ],
  above: [
    lastScene(
      'peace',
      standing('umpire=perch', [CHAIR + 18, -152], { scale: 1.2 }),
      actor('sips', [CHAIR + 18, -160], { scale: 1.24 }),
      actor('keShakes', [BORDER - 172, -380], { scale: 1.2 }),
      actor('nuoShakes', [BORDER + 172, -380], { scale: 1.2 }),
      standing('emptyDome', [BORDER, -276]),
      standing('longStraw', [BORDER, -306]),
      standing('lid', [CHAIR, -284], { scale: 0.58 }),
      sprite('cupR=cupKe', { at: [-162, -196] }),
      sprite('cupL=cupNuo', { at: [330, -196] }),
      standing('summit', [0, -280]),
    ),
  ],
});
