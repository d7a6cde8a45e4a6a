import { cutTo, effect, land, moveTo, pause, spot, type WordSwapOptions } from '../../../common/word/index.ts';

/** Only who belongs together may stand together. */
export default {
  strict: true,
  joint: '配',
  names: [
    ['锁', '钥匙'],
    ['针', '线'],
    ['锅', '锅盖'],
    ['牙刷', '牙膏'],
    ['螺丝', '螺母'],
    ['弓', '箭'],
    ['黑板', '粉笔'],
    ['球拍', '羽毛球'],
    ['信封', '邮票'],
    ['茶壶', '茶杯'],
    ['鱼竿', '鱼钩'],
    ['扫帚', '簸箕'],
    ['蜡烛', '火柴'],
    ['纽扣', '扣眼'],
    ['红手套', '蓝手套'],
  ],
  found: (name, count) => [
    // The first couple of the title stands on the counter; the others find a seat on the boards.
    name === 1 ? moveTo('bride', { x: spot(246, 0)[0] }, 0.5) : land(`guest${name}`),
    ...(count === 15 ? [pause(0.9), cutTo('vows'), effect('cat')] : []),
  ],
} satisfies WordSwapOptions;
