/*
 * Places the pictures of the packing room and ties them to the names that index.ts works with. A
 * poser sets up a figure and names its parts, as in 'head=face2Box', while noseBox and emptyHand
 * have no picture and only give a finger somewhere to land. What starts with active: false waits
 * until a move or the closing brings it in.
 */
import {
  actor,
  bubbleOf,
  lastScene,
  node,
  photoScene,
  poser,
  screenSpot,
  sprite,
  standing,
  thing,
} from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The two switches share one spot, and so do lid and printed, because swap puts one in the place
 * of the other; move both or the picture jumps. The customer waits at x = 520 until the closing
 * shows her and brings her to 232.
 */
export default photoScene({
  id: -23630,
  level,
  texts,
  mark: [0, 402],
  people: [
    standing('printed', [0, 180], { active: false }),
    standing('inside', [0, -170]),
    sprite('overall=clothBig', { at: [306, 210] }),
    poser('p3', 'fang', [200, -400], ['head=face3Box', 'cake=cakeBox', 'abacus=hand3Box'], { scale: 1.08 }),
    poser(
      'p2',
      'shi',
      [0, -322],
      ['body=cloth2Box', 'leftArm=hand4Box', 'head=face2Box', 'rightArm=hand2Box', 'lapel=cloth3Box', 'bar=barBox'],
      { scale: 1.08 },
    ),
    poser('p1', 'gpa', [-200, -414], ['body=cloth1Box', 'head=face1Box', 'iron=ironBox', 'mug=hand1Box'], {
      scale: 1.08,
    }),
    // In profile his nose is beside his head.
    node('noseBox', { at: [-88, 14], size: [50, 120], active: false }),
    node('emptyHand', { at: [290, -120], size: [90, 80], active: false }),
    standing('front', [0, -190]),
    thing('claim', [0, -298]),
    standing('ribbon', [0, -150], { active: false }),
    thing('slip', [42, -226], { active: false, angle: 6 }),
    standing('belt', [0, -400]),
    sprite('spill=spill', { at: [196, -384] }),
    sprite('switch=switchBox', { at: [326, -420] }),
    sprite('switch2=switchBox2', { at: [326, -420], active: false }),
    sprite('iron=iron', { at: [-190, -380] }),
    sprite('glove=glove', { at: [-70, -380] }),
    sprite('cake=circle', { at: [50, -384] }),
    sprite('apron=clothSmall', { at: [-306, -250] }),
    actor('customer', [520, -450], { active: false }),
    bubbleOf('程爷爷', [-170, -282], { tail: -30, under: true }),
    bubbleOf('施守', [0, -282], { tail: 20, under: true }),
    bubbleOf('方冬梅', [170, -282], { tail: 20, under: true }),
  ],
  innocent: [standing('strings', [-320, 420]), standing('strings=strings2', [320, 420]), standing('lid', [0, 180])],
  above: [
    lastScene('street', actor('eater', screenSpot(500, 1316), { scale: 1.5 }), standing('won', screenSpot(500, 790))),
  ],
});
