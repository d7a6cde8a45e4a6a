import { bump, cutTo, effect, land, pause, shake, type WordSwapOptions, wear } from '../../../common/word/index.ts';

/**
 * The menu lied, so 程果 has pasted riddles over whatever is not in the dish; some of them fit several dishes, and
 * only one leaves nobody alone. With every name that stands, what is under the cover gets more restless.
 */
export default {
  rows: 3,
  riddles: [
    '一粒米饭，全家来抬',
    '一个红本，两张笑脸',
    '尾巴当被，松果当饭',
    '只会游泳，走了留味',
    '钱归她管，我也归她',
    '不肯拉磨，躺下耍赖',
    '他管下雨，从不刮脸',
    '不会游泳，只好走它',
    '地里长云，摘来做被',
    '蹲在门口，从不进屋',
    '披上这个，猫也称王',
    '还没端来，它先滚了',
    '还没端来，它先流了',
    '灯一关，它就没了',
    '尾巴在外，喵都不喵',
  ],
  names: [
    ['蚂蚁', '上树'],
    ['夫妻', '肺片'],
    ['松鼠', '桂鱼'],
    ['鱼香', '肉丝'],
    ['老婆', '饼'],
    ['驴打', '滚'],
    ['龙须', '面'],
    ['过桥', '米线'],
    ['棉花', '糖'],
    ['狮子', '头'],
    ['虎皮', '尖椒'],
    ['开水', '白菜'],
    ['口水', '鸡'],
    ['灯影', '牛肉'],
    ['猫', '耳朵'],
  ],
  found: (name, count) => [
    land(`dish${name}`),
    shake('chef'),
    bump('tail'),
    ...(count % 4 ? [] : [wear('chef', 'head', count / 4), wear('guo', 'head', count / 4 - 1)]),
    ...(count === 15 ? [pause(0.9), cutTo('ears'), effect('cat')] : []),
  ],
} satisfies WordSwapOptions;
