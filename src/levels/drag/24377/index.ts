import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

/** Each IOU shows the toy that he has lost. What in the flat does the same for grown-ups? */
export default {
  wants: {
    1: 'iou1',
    2: 'iou2',
    3: 'iou3',
    4: 'iou4',
    5: 'iou5',
    6: 'iou6',
    7: 'iou7',
    8: 'iou8',
    9: 'iou9',
    10: 'iou10',
    11: 'iou11',
    12: 'iou12',
  },
  closing: [cutTo('rich')],
  runs: {
    1: [effect('phone')],
    2: [effect('tick')],
    3: [effect('brake')],
    4: [effect('eat')],
    5: [effect('fall')],
    6: [effect('splash')],
    7: [effect('steps')],
    8: [effect('cloth')],
    9: [effect('tab')],
    10: [effect('twinkle')],
    11: [effect('wind')],
    12: [effect('write')],
  },
} satisfies TokenOptions;
