import { effect, unveil, type WordSwapOptions } from '../../../common/word/index.ts';

/** The menu was torn because it lied. */
export default {
  names: [
    ['蚂蚁', '上树'],
    ['狮子', '头'],
    ['夫妻', '肺片'],
    ['松鼠', '桂鱼'],
    ['虎皮', '尖椒'],
    ['鱼香', '肉丝'],
    ['老婆', '饼'],
    ['驴打', '滚'],
    ['龙须', '面'],
    ['过桥', '米线'],
    ['开水', '白菜'],
    ['口水', '鸡'],
    ['棉花', '糖'],
    ['灯影', '牛肉'],
    ['猫', '耳朵'],
  ],
  found: (_, count) => (count === 15 ? [unveil('lifted', 1.2), effect('cat')] : []),
} satisfies WordSwapOptions;
