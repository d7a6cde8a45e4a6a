import { actor, bubbleOf, lastScene, photoScene, poser, sprite, standing, thing } from '../../../common/fix/index.ts';
import level, { SHOES } from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -23629,
  level,
  texts,
  zooms: true,
  innocent: [
    standing('dome', [98, -246], { z: 1, scale: 0.9 }),
    thing('receipt', [8, -278], { z: 1 }),
    thing('napkin', [-66, -262], { z: 1 }),
  ],
  people: [
    thing('flagKe', [-70, 210], { inner: true }),
    thing('menu', [110, 220], { scale: 0.74, inner: true }),
    thing('flagNuo', [290, 210], { inner: true }),
    standing('umpire', [-276, -30], { inner: true }),
    poser('gl', 'zhong', [-276, -30], ['head=gl_face_box', 'scarf=gl_slik', 'rightArm=gl_hand_box'], { by: 'lap' }),
    sprite('coat=gl_cloth', { at: [-278, 50], scale: 0.8 }),
    thing('neutral', [-276, -190], { inner: true }),
    standing('stool=stoolKe', [-70, -410], { inner: true }),
    standing('stool=stoolNuo', [288, -410], { inner: true }),
    poser('gm', 'ke', [-70, -290], ['hair=gm_hair_box', 'head=gm_face', 'collar=gm_cloth_box'], {
      by: 'lap',
      scale: 1.12,
    }),
    poser(
      'man',
      'nuo',
      [280, -290],
      ['body=man_cloth', 'cap=man_cap', 'leftArm=man_hand_box', 'leftLeg=man_foot_box'],
      {
        by: 'lap',
        scale: 1.12,
      },
    ),
    sprite('scarf=man_silk', { at: [288, -172] }),
    sprite('shoeRight=gm_foot_left', { at: [-106, SHOES] }),
    sprite('shoeLeft=gm_foot_right', { at: [-36, SHOES] }),
    sprite('mace=mace_box', { at: [-176, -356] }),
    thing('bag', [-176, -410], { inner: true }),
    standing('table', [106, -250], { inner: true }),
    thing('cupL', [-138, -202], { scale: 0.7 }),
    thing('cupR', [338, -202], { scale: 0.7 }),
    bubbleOf('钟立', [-150, 330]),
    bubbleOf('许可', [-20, 130], { tail: 20 }),
    bubbleOf('程诺', [170, 130]),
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
