import { bump, cutTo, effect, type HeartOptions, show } from '../../../common/drag/index.ts';

/** Twelve notes tell how each part was played, and none what to look for; three wrong guesses, and the shop closes early. */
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
  // Three have mixed up who plays what.
  sits: { 1: [7], 6: [11], 10: [2] },
  isRandomList: true,
  loveTotalNum: 3,
  losing: [effect('close'), show('closed', 0.1), bump('closed')],
  notes: [
    ['教授讲文学，一张嘴全是“面学”', 1],
    ['外国游客的早饭，楼下两块钱一个', 2],
    ['路过的那位，回回走得怕碎了什么', 3],
    ['两位陌生人不认识，帽子买一送一', 4, 5],
    ['检查员尝了尝空气，说淡了', 6],
    ['大学生背的课文，是“小蝌蚪找妈妈”', 7],
    ['抢书的两位，头上一块儿开花', 8, 9],
    ['睡着的那位，来看书自带行李', 10],
    ['打电话的那位，电话能剥皮', 11],
    ['看书的那位，书里的鸭子全头朝下', 12],
    ['教授擀好了，检查员就下锅', 1, 6],
    ['路过的一磕，睡着的就睁眼', 3, 10],
  ],
} satisfies HeartOptions;
