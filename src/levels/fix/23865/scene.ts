/*
 * Lays out a wedding group as one list of named nodes for `photoScene`, with the level's rules and
 * its texts passed in beside it. In a string such as `rose=redRose_move` the left side picks the
 * drawing and the right side is the name that moves in solution.ts refer to, so a renamed node has
 * to be renamed there as well. Body parts get names in the same way inside a `poser`, which lets a
 * hand or a shoe be tapped or dropped on by itself.
 */
import { bubbleOf, node, photoScene, poser, sprite, standing } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The groom's and grandmother's bodies sit at [0, 0] inside an outer node, which carries their
 * place; the veil is a child of `gma`, so its [0, 272] counts from her and not from the scene.
 * `stone` is a bare area of 160 by 90 without a drawing, the target for both the rose and
 * `stone_move`. `train` and `bees` start inactive. `bunched` and `tugs` share one position and
 * scale, so they have to be moved together to stay aligned.
 */
export default photoScene({
  id: -23865,
  level,
  texts,
  zooms: true,
  innocent: [sprite('nap=nap', { at: [296, -214], angle: -6, z: 1 })],
  people: [
    standing('barrel', [-300, -156], { scale: 0.8 }),
    standing('near', [-262, -580]),
    poser('gpa', 'gpa', [-300, -46], ['leftArm=mic_box', 'whole'], { scale: 0.74, by: 'lap' }),
    standing('throne', [150, -190], { scale: 0.74 }),
    standing('side', [292, -260]),
    poser('wife', 'bride', [150, 40], ['hair=wift_veil', 'head=wife_smile_box', 'leftArm', 'rightArm'], {
      scale: 0.95,
      by: 'lap',
    }),
    sprite('train=spread', { at: [150, -92], ownOrigin: true, active: false }),
    sprite('bees=bees', { at: [142, -122], ownOrigin: true, active: false }),
    sprite('bunched=wife_cloth_box', { at: [264, -70], scale: 0.86, ownOrigin: true }),
    sprite('tugs=tugs', { at: [264, -70], scale: 0.86, ownOrigin: true }),
    node(
      'husband',
      { at: [-150, -190], angle: 12 },
      poser(
        'groomBody',
        'groom',
        [0, 0],
        ['head', 'socks=husband_stockings', 'boots=husband_bad_shoe', 'rose=red_take', 'chest=husband_body_box'],
        { scale: 0.92 },
      ),
    ),
    node(
      'gma',
      { at: [-8, -290], scale: 1.1 },
      poser('gmaBody', 'gma', [0, 0], ['belly=gma_box', 'leftArm=gma_hand_box', 'whole'], { scale: 0.88 }),
      sprite('veil=veil', { at: [0, 272], scale: 0.8 }),
    ),
    sprite('shoes=shoes', { at: [-128, -268] }),
    sprite('honey=honey', { at: [-308, -326] }),
    sprite('rose=redRose_move', { at: [-302, -262], angle: 10 }),
    standing('hive=hiveL', [302, -452], { scale: 0.8 }),
    sprite('peeks=peeks', { at: [242, -344] }),
    node('stone', { at: [302, -330], size: [160, 90] }),
    sprite('lid=lid', { at: [312, -322], angle: 14, scale: 0.8 }),
    sprite('stone=stone_move', { at: [190, -420], scale: 0.9 }),
    sprite('can1=red_let', { at: [-216, -338] }),
    sprite('can2=green_let', { at: [134, -330], scale: 0.9 }),
    bubbleOf('爷爷:grandpa', [-170, 270]),
    bubbleOf('新郎:youngMan', [-40, 270], { tail: -20 }),
    bubbleOf('奶奶:grandma', [-90, 205], { tail: 20 }),
    bubbleOf('新娘:girl', [150, 330], { tail: -30 }),
  ],
});
