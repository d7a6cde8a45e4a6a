import { bump, cutTo, effect, pause, shake, type WordSwapOptions, wear } from '../../../common/word/index.ts';

/** The menu was torn because it lied; with every name that stands, what is under the cover gets more restless. */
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
  found: (_, count) => [
    shake('cover'),
    bump('tail'),
    ...(count % 4 ? [] : [wear('chef', 'head', count / 4), wear('guo', 'head', count / 4 - 1)]),
    ...(count === 15 ? [pause(0.9), cutTo('ears'), effect('cat')] : []),
  ],
} satisfies WordSwapOptions;
