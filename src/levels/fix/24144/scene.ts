import { actor, bubbleOf, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -24144,
  level,
  texts,
  caption: '负重：',
  plain: true,
  people: [
    sprite('goats=goats', { at: [90, -386], active: false }),
    sprite('valley=checkArea', { at: [60, -424] }),
    sprite('rope=rope', { at: [0, 0], ownOrigin: true }),
    actor('nuo', [-218, -10], { scale: 0.9 }),
    node(
      'mums',
      {},
      actor('yan', [70, -300], { scale: 0.94 }),
      poser('heBody', 'he', [254, -300], ['paint=headBox'], { scale: 0.94 }),
    ),
    sprite('sign=chooseRootBox', { at: [150, 260] }),
    sprite('curlers=hairScrollBox', { at: [70, 62], size: [110, 60] }),
    sprite('pomelo=shaddockBox', { at: [70, -104] }),
    sprite('soy=bottleBox', { at: [134, -178] }),
    sprite('sacks=appleBagBox', { at: [4, -226] }),
    sprite('apples=appleBox', { at: [254, -104] }),
    sprite('boxed=necklaceBox', { at: [232, -186] }),
    sprite('heels=hightShoesBox', { at: [254, -292] }),
    sprite('bag=bagBox1', { at: [326, -150] }),
    sprite('bottle=bottle', { at: [326, -70], active: false }),
    sprite('skirt=skirtBox', { at: [334, -250] }),
    sprite('keys=keyBox', { at: [-232, 114] }),
    sprite('jar=moneyBox', { at: [-314, 34] }),
    sprite('bells=leftDumbbellBox', { at: [-110, 20] }),
    bubbleOf('程诺', [90, 340], { tail: -120 }),
    node('yanSays', {}, bubbleOf('严丽', [30, 250], { tail: 20 })),
    bubbleOf('何曼仪', [170, 250]),
  ],
});
