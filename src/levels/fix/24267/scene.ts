import { actor, bubbleOf, photoScene, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -24267,
  level,
  texts,
  caption: '体重：',
  plain: true,
  people: [
    sprite('duckBoat=boat', { at: [60, 60] }),
    sprite('dial=dial', { at: [-270, 250] }),
    sprite('needle=needle', { at: [-270, 250], ownOrigin: true, angle: -126 }),
    sprite('plate=plate', { at: [0, -330] }),
    actor('grandpa', [-232, -316], { scale: 1.04 }),
    actor('grandma', [-10, -316], { scale: 1.04 }),
    actor('guo', [226, -316], { scale: 1.3 }),
    sprite('hat=p1_cap', { at: [-232, 100] }),
    sprite('medals=p1_necklace', { at: [-232, -88] }),
    sprite('keys=p1_keys', { at: [-262, -170] }),
    sprite('eggs=p2_coat', { at: [-10, -150] }),
    sprite('beads=p2_necklace', { at: [-10, -68], size: [110, 64] }),
    sprite('pegs=p2_hair', { at: [-10, 78], size: [120, 70] }),
    sprite('lotion=spray', { at: [76, -184] }),
    sprite('socks=slik', { at: [-116, -262] }),
    sprite('coat=p3_coat', { at: [160, -176], angle: 12 }),
    sprite('goggles=p3_glasses', { at: [226, 36] }),
    sprite('schoolbag=p3_bag', { at: [326, -196] }),
    sprite('key=p3_key', { at: [238, -118], size: [66, 66] }),
    sprite('whistle=p3_necklace', { at: [246, -62], size: [70, 62] }),
    sprite('leg=sandbag_box', { at: [248, -250] }),
    sprite('sandbag=sandbag', { at: [250, -262], active: false }),
    sprite('basket=basket', { at: [0, -410] }),
    bubbleOf('程爷爷', [-170, 190]),
    bubbleOf('鲍奶奶', [0, 180], { tail: 10 }),
    bubbleOf('程果', [170, 130]),
  ],
});
