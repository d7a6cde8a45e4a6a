import { actor, bubbleOf, lastScene, photoScene, poser, sprite, standing, thing } from '../../../common/fix/index.ts';
import level, { SHOES } from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -23629,
  level,
  texts,
  zooms: true,
  innocent: [
    standing('dome', [0, -246], { z: 1 }),
    thing('receipt', [-206, -278], { z: 1 }),
    thing('napkin', [-120, -262], { z: 1 }),
    thing('neutral', [0, -284], { z: 1 }),
    thing('flagKe', [-250, 214]),
    thing('flagNuo', [250, 214]),
    thing('straw', [74, 312], [80, 90], { z: 2 }),
  ],
  people: [
    standing('umpire', [0, 46], { inner: true }),
    poser('gl', 'zhong', [0, 46], ['head=gl_face_box', 'scarf=gl_slik', 'rightArm=gl_hand_box'], { by: 'lap' }),
    thing('judge', [0, 110], [190, 330]),
    sprite('coat=gl_cloth', { at: [-2, 126], scale: 0.8 }),
    standing('stool=stoolKe', [-214, -410], { inner: true }),
    standing('stool=stoolNuo', [222, -410], { inner: true }),
    poser('gm', 'ke', [-214, -290], ['hair=gm_hair_box', 'head=gm_face', 'collar=gm_cloth_box'], {
      by: 'lap',
      scale: 1.12,
    }),
    poser(
      'man',
      'nuo',
      [214, -290],
      ['body=man_cloth', 'cap=man_cap', 'leftArm=man_hand_box', 'leftLeg=man_foot_box'],
      {
        by: 'lap',
        scale: 1.12,
      },
    ),
    sprite('scarf=man_silk', { at: [222, -172] }),
    sprite('shoeRight=gm_foot_left', { at: [-228, SHOES] }),
    sprite('shoeLeft=gm_foot_right', { at: [-158, SHOES] }),
    standing('table', [0, -250], { inner: true }),
    sprite('mace=mace_box', { at: [-318, -356] }),
    thing('bag', [-318, -410], { inner: true }),
    thing('cupL', [-300, -202], { scale: 0.7 }),
    thing('cupR', [304, -202], { scale: 0.7 }),
    bubbleOf('钟立', [-210, 350]),
    bubbleOf('许可', [-180, 110], { tail: 20 }),
    bubbleOf('程诺', [180, 110]),
  ],
  above: [
    lastScene(
      'peace',
      standing('umpire=perch', [0, -152], { scale: 1.2 }),
      actor('sips', [0, -160], { scale: 1.24 }),
      actor('keShakes', [-186, -380], { scale: 1.3 }),
      actor('nuoShakes', [186, -380], { scale: 1.3 }),
      standing('emptyDome', [0, -276]),
      standing('longStraw', [0, -306]),
      standing('lid', [278, -284], { scale: 0.9 }),
      sprite('cupR=cupKe', { at: [-306, -196] }),
      sprite('cupL=cupNuo', { at: [-216, -196] }),
      standing('summit', [0, -280]),
    ),
  ],
});
