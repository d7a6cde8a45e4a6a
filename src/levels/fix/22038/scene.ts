import { actor, bubbleOf, node, photoScene, poser, shape, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -22038,
  level,
  texts,
  plain: true,
  caption: '藏好：',
  above: [
    shape('stairs', {}, (pen) => pen.rect(-200, 343, 440, 10, 5).fill('#3D2436', 0.35)),
    sprite('face=girlIcon', { at: [232, 352] }),
  ],
  people: [
    sprite('lamp=pendant', { at: [-20, 244] }),
    sprite('lamp=pendant2', { at: [-20, 174], active: false }),
    sprite('paper=wall', { at: [130, 170] }),
    sprite('paper2=wall2', { at: [130, 170], active: false }),
    sprite('door=door', { at: [310, 50] }),
    sprite('door2=door2', { at: [310, 50], active: false }),
    sprite('bed=bed', { at: [-220, -70] }),
    sprite('bed2=bed2', { at: [-220, -70], active: false }),
    sprite('chest=drawer', { at: [40, -60] }),
    sprite('chest2=drawer2', { at: [40, -60], active: false }),
    sprite('console=gamebox', { at: [40, 30] }),
    sprite('console2=gamebox2', { at: [40, 30], active: false }),
    sprite('plant=tree', { at: [180, -60] }),
    actor('ke=girl', [300, -140], { active: false, scale: 0.7 }),
    poser('man', 'nuo', [-20, -385], ['belly=belly_box'], { scale: 0.72 }),
    node('manBox', { at: [-20, -260], size: [110, 150] }),
    sprite('melon=watermelon', { at: [-290, -260] }),
    sprite('melon2=watermelon2', { at: [-290, -260], active: false }),
    sprite('knife=knife', { at: [-160, -330] }),
    sprite('board=ground', { at: [180, -220] }),
    sprite('board2=ground2', { at: [180, -220], active: false }),
    sprite('phone=phone', { at: [280, -330] }),
    sprite('phone2=phone2', { at: [290, -290], active: false }),
    ...Array.from({ length: 10 }, (_, i) => sprite(`cd${i + 1}=cd${i + 1}`, { at: [-328 + i * 73, -430] })),
    sprite('snores=snores', { at: [0, 0], ownOrigin: true, active: false, z: 5 }),
    bubbleOf('程诺', [-170, 64], { tail: 110 }),
    bubbleOf('许可', [160, 200], { tail: 60 }),
  ],
});
