import { bubbleOf, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -23865,
  level,
  texts,
  zooms: true,
  people: [
    sprite('hive2=hiveR', { at: [330, -168] }),
    poser('gpa', 'gpa', [-262, -372], ['rightArm=mic_box'], { scale: 1.06 }),
    node(
      'husband',
      { at: [-66, -372], angle: 12 },
      poser(
        'groomBody',
        'groom',
        [0, 0],
        ['socks=husband_stockings', 'boots=husband_bad_shoe', 'rose=red_take', 'chest=husband_body_box'],
        { scale: 1.06 },
      ),
    ),
    node(
      'gma',
      { at: [106, -372] },
      poser('gmaBody', 'gma', [0, 0], ['belly=gma_box', 'leftArm=gma_hand_box'], { scale: 1.06 }),
      sprite('veil=veil', { at: [0, 318] }),
    ),
    poser('wife', 'bride', [262, -372], ['bees=bees', 'veil=wift_veil', 'head=wife_smile_box'], { scale: 1.06 }),
    sprite('train=wife_cloth_box', { at: [324, -326] }),
    sprite('shoes=shoes', { at: [-70, -428] }),
    sprite('rose=redRose_move', { at: [54, -428], angle: 50 }),
    sprite('hive=hiveL', { at: [-306, -396], scale: 0.7 }),
    node('stone', { at: [-306, -334], size: [150, 80] }),
    sprite('lid=lid', { at: [-298, -326], angle: 14, scale: 0.7 }),
    sprite('stone=stone_move', { at: [-186, -424], scale: 0.9 }),
    sprite('can1=red_let', { at: [160, -412] }),
    sprite('can2=green_let', { at: [250, -416] }),
    bubbleOf('爷爷:grandpa', [-170, 130]),
    bubbleOf('新郎:youngMan', [-40, 130], { tail: -20 }),
    bubbleOf('奶奶:grandma', [30, 150], { tail: 20 }),
    bubbleOf('新娘:girl', [170, 130]),
  ],
});
