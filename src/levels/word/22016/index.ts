import { effect, unveil, type WordSwapOptions } from '../../../common/word/index.ts';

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
  found: (_, count) => (count === 15 ? [unveil('approved', 1.2), effect('cat')] : []),
} satisfies WordSwapOptions;
