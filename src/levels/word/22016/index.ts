import { cutTo, effect, land, moveTo, pause, spot, type WordSwapOptions } from '../../../common/word/index.ts';

/**
 * Each groom has put an advertisement in the window, without his name. Some nearly want the same bride, and the last
 * words tell who she is. The last six only own up to their faults. Only who belongs together may stand together.
 */
export default {
  rows: 3,
  strict: true,
  riddles: [
    '她一转身，我就开了',
    '我钻前头，她跟后头',
    '我一冒泡，她就捂我',
    '一天两面，一面三分钟',
    '她一转身，我就紧了',
    '推她出去，再没回来',
    '她碰我脸，她就瘦了',
    '推她出去，又飞回来',
    '她不贴我，我走不了',
    '我嘴太长，低头就漏',
    '我不下水，让她去钓',
    '我一露面，满屋是灰',
    '我头一热，眼泪就淌',
    '我四个眼，还得钻门',
    '我缺一只，颜色不限',
  ],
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
    name === 1 ? moveTo('bride', { x: spot(112, 0)[0], scale: 1.3 }, 0.5) : land(`guest${name}`),
    ...(count === 15 ? [pause(0.9), cutTo('vows'), effect('cat')] : []),
  ],
} satisfies WordSwapOptions;
