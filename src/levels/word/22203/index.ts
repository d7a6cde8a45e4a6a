import { cutTo, hide, swap, type WordChainOptions, wear } from '../../../common/word/index.ts';

/** Nine lines, knitted into one sweater; each comes true on him at once. What it speaks of lies under the snow before. */
export default {
  runs: {
    1: [swap('snailSnow', 'snail')],
    2: [swap('redSnow', 'red'), wear('rider', 'whole', 1)],
    3: [swap('mittensSnow', 'mittens'), wear('rider', 'whole', 2)],
    4: [swap('flaskSnow', 'flask')],
    5: [hide(['alarm', 'left'], 0.3), wear('rider', 'whole', 3)],
    6: [hide(['orders', 'right'], 0.3)],
    7: [swap('dark', 'light'), wear('rider', 'whole', 4)],
    8: [hide('snow', 0.3), wear('rider', 'whole', 5)],
    9: [swap('noodlesSnow', 'noodles'), wear('rider', 'whole', 6)],
  },
  closing: [cutTo('step')],
  str: '手左兜接别你怪迟套在着单雪下不到红停留你道楼骑点灯要#给灯紧汤慢的面碗周拿了热口你是那五来拆先喝',
  column: 8,
  answerArr: [
    '慢点骑',
    '红灯要停',
    '手套在左兜',
    '先喝口热汤',
    '迟到不怪你',
    '下雪别接单',
    '楼道灯给你留着',
    '紧了拿来拆',
    '周五那碗面是你的',
  ],
} satisfies WordChainOptions;
