import { bubbleOf, photoScene, poser, sprite } from '../../../common/fix/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default photoScene({
  id: -23630,
  level,
  texts,
  people: [
    sprite('overall=clothBig', { at: [-40, 250] }),
    poser('p1', 'gpa', [-228, -380], ['body=cloth1Box', 'head=face1Box', 'iron=ironBox', 'mug=hand1Box'], {
      scale: 1.14,
    }),
    poser(
      'p2',
      'shi',
      [0, -380],
      ['body=cloth2Box', 'head=face2Box', 'rightArm=hand2Box', 'lapel=cloth3Box', 'bar=barBox'],
      { scale: 1.14 },
    ),
    poser('p3', 'fang', [228, -380], ['head=face3Box', 'cake=cakeBox', 'abacus=hand3Box'], { scale: 1.14 }),
    sprite('belt=belt', { at: [0, -330] }),
    sprite('spill=spill', { at: [160, -304] }),
    sprite('switch=switchBox', { at: [320, -410] }),
    sprite('switch2=switchBox2', { at: [320, -410], active: false }),
    sprite('iron=iron', { at: [-160, -296] }),
    sprite('glove=glove', { at: [-20, -296] }),
    sprite('cake=circle', { at: [70, -410] }),
    sprite('apron=clothSmall', { at: [-318, -386] }),
    sprite('cartons=carton', { at: [1240, -230], active: false, z: 9 }),
    bubbleOf('程爷爷', [-170, 130]),
    bubbleOf('施守', [0, 130], { tail: 20 }),
    bubbleOf('方冬梅', [170, 130]),
  ],
});
