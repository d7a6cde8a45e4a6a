import { bump, cutTo, effect, type HeartOptions, show } from '../../../common/drag/index.ts';

/** Who plays what is told by twelve notes; three wrong guesses, and the shop closes early. */
export default {
  closing: [effect('door'), cutTo('openForAll')],
  runs: {
    2: [effect('eat')],
    3: [effect('chicken')],
    10: [effect('snore')],
    11: [effect('phone')],
    12: [effect('page')],
  },
  touchMoveOffset: 0,
  deductTime: 0,
  isRandomList: true,
  loveTotalNum: 3,
  losing: [effect('close'), show('closed', 0.1), bump('closed')],
  notes: [
    ['教授其实会擀面，脸上还有面粉', 1],
    ['外国游客一紧张，就啃自带的包子', 2],
    ['路过三回的那位，每回都拎着鸡蛋', 3],
    ['两位陌生人不认识，帽子是一起买的', 4, 5],
    ['来检查的，手里还握着大勺', 6],
    ['大学生背的是孙子的书包', 7],
    ['抢书的两位，头上戴着同款小红花', 8, 9],
    ['睡着的那位，抱着自家枕头', 10],
    ['打电话的，手里拿的是香蕉', 11],
    ['看书的那位，把书拿倒了', 12],
    ['教授和来检查的，一个灶上出来的', 1, 6],
    ['睡着的只睁一只眼，看那篮鸡蛋', 3, 10],
  ],
} satisfies HeartOptions;
