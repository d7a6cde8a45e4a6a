/*
 * Places the pictures of the stall and gives them the node names that the rules in ./index.ts act
 * on. The picture stands left of the equals sign, the node right of it: 'mike=singerBox' shows
 * mike and answers to singerBox. A name without a sign serves as both.
 */
import { actor, bubbleOf, node, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Lili waits inactive at x -460, off to the side, at the same height and scale as meimei, so the
 * sisters can change places by moving along x alone. The meimeiBox node has no picture; it takes
 * the taps on meimei and is hidden once they have changed. Banknote and newspaper share x 76, so
 * the money appears where the paper lay.
 */
export default photoScene({
  id: -22364,
  level,
  texts,
  people: [
    sprite('lampOff=lamp', { at: [-20, 250] }),
    sprite('lampOn=lamp2', { at: [-20, 250], active: false }),
    actor('singer', [-306, -170], { scale: 0.9 }),
    sprite('mike=singerBox', { at: [-250, -90] }),
    actor('woman=clothBox', [296, -170], { scale: 0.92 }),
    poser('man', 'chef', [172, -392], ['body=manBox', 'leftArm=manHandBox', 'rose=rose'], { scale: 1.06 }),
    poser('meimei', 'mei', [-20, -392], ['dark=meimei_balckface'], { scale: 1.06 }),
    node('meimeiBox', { at: [-20, -190], size: [130, 220] }),
    poser(
      'lili',
      'jie',
      [-460, -392],
      ['hem=liliClothBox', 'sauce=faceBox', 'fringe=liliHairBox', 'socks=liliStockingsBox'],
      { scale: 1.06, active: false },
    ),
    actor('kid=child', [-196, -410], { scale: 1.08 }),
    sprite('gown=whiteCloth', { at: [320, -230], active: false, scale: 0.9 }),
    sprite('lollipop=movebbt', { at: [-326, -424] }),
    sprite('money=money', { at: [76, -436], angle: 8, active: false }),
    sprite('paper=moneyBox', { at: [76, -428] }),
    sprite('speaker=yxBox', { at: [322, -400] }),
    sprite('water=water', { at: [-90, -430] }),
    sprite('tie=hairTie', { at: [230, -434] }),
    sprite('shoes=shoes', { at: [60, -210], active: false, z: 9 }),
    bubbleOf('妹妹:girl', [-30, 120], { tail: 0 }),
    bubbleOf('姐姐:woman', [-30, 120], { tail: 0 }),
    bubbleOf('小孩:boy', [-170, -10]),
    bubbleOf('歌手:youngMan', [-170, 250]),
    bubbleOf('面摊大叔:man', [20, 130], { tail: 120 }),
    bubbleOf('隔壁摊主:woman', [170, 268], { tail: 110 }),
  ],
});
