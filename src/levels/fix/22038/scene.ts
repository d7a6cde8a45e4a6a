/*
 * Places the rented room, its hideouts and the ten discs for the rules in index.ts, which find the
 * nodes by the name right of each equals sign. A hideout that opens is there twice, the opened
 * form inactive until a rule swaps it in. The clock is different: it is driven by the level's
 * update, which sets the width of pink and the x of girlIcon from the seconds left.
 */
import { actor, bubbleOf, mask, node, photoScene, poser, shape, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The mask is anchored at its left edge, so the bar shrinks towards the left: with 60 seconds left
 * pink is 215 wide and girlIcon stands at x 0. A centred anchor would shrink it from both ends. As
 * a child of gamebox1, gamebox2 appears when its parent is active too, so the console has to be
 * fed before the closing shows it. The discs lie in a row from x -328 to 329, 73 apart.
 */
export default photoScene({
  id: -22038,
  level,
  texts,
  plain: true,
  zooms: true,
  caption: '藏好：',
  above: [
    // The way up to the door: so many seconds are left.
    node(
      'clock',
      {},
      shape('stairs', {}, (pen) => pen.rect(-218, 339, 436, 22, 11).fill('#3D2436', 0.75)),
      mask(
        'pink',
        { at: [-215, 350], size: [430, 16], anchor: [0, 0.5], radius: 8 },
        shape('seconds', { inner: true }, (pen) => pen.rect(0, -8, 430, 16).fill('#FF7FA6')),
      ),
      sprite('face=girlIcon', { at: [200, 352] }),
    ),
  ],
  people: [
    sprite('studio=studio', { at: [0, 0], ownOrigin: true }),
    sprite('lamp=pendant', { at: [-20, 244] }),
    sprite('lamp=pendant2', { at: [-20, 174], active: false }),
    sprite('paper=wall', { at: [130, 170] }),
    sprite('paper2=wall2', { at: [130, 170], active: false }),
    sprite('door=door', { at: [310, 50] }),
    sprite('door2=door2', { at: [310, 50], active: false }),
    sprite('bed=bed', { at: [-220, -70] }),
    sprite('bed2=bed2', { at: [-220, -70], active: false }),
    sprite('chest=drawer', { at: [64, -48] }),
    sprite('chest2=drawer2', { at: [64, -48], active: false }),
    sprite('console=gamebox', { at: [64, 38] }),
    // It only plays what it has swallowed.
    node(
      'gamebox1',
      { at: [64, 38], active: false },
      sprite('console1=console1'),
      sprite('console2=gamebox2', { active: false }),
    ),
    sprite('toilet=toilet', { at: [213, -44] }),
    sprite('plant=tree', { at: [52, -194], scale: 0.8 }),
    actor('ke=girl', [300, -140], { active: false, scale: 0.7 }),
    poser('man', 'nuo', [-82, -388], ['belly=belly_box'], { scale: 0.84 }),
    node('manBox', { at: [-82, -246], size: [120, 160] }),
    sprite('melon=watermelon', { at: [-290, -260] }),
    sprite('melon2=watermelon2', { at: [-290, -260], active: false }),
    sprite('cd1=cd_watermelon', { at: [-290, -222], active: false, scale: 0.8 }),
    sprite('lid=moveWatermelon', { at: [-200, -262], active: false }),
    sprite('knife=knife', { at: [-214, -340] }),
    sprite('board=ground', { at: [220, -210] }),
    sprite('board2=ground2', { at: [220, -210], active: false }),
    sprite('phone=phone', { at: [296, -330] }),
    sprite('phone2=phone2', { at: [300, -290], active: false }),
    ...Array.from({ length: 10 }, (_, i) => sprite(`cd${i + 1}=cd${i + 1}`, { at: [-328 + i * 73, -430] })),
    sprite('snores=snores', { at: [0, 0], ownOrigin: true, active: false, z: 5 }),
    sprite('boom=boom', { at: [0, 0], ownOrigin: true, active: false, z: 6 }),
    bubbleOf('程诺', [-170, 60], { tail: 90 }),
    bubbleOf('许可', [160, 200], { tail: 60 }),
  ],
});
