import type { LevelTexts } from '../../../common/contract.ts';

export default {
  title: '唯一的听众戴耳机',
  task: '爷爷开独奏会只来了她，看图拼出4个字',
  tips: [{ id: '1', tips: '他对着谁，弹着什么？第二个字是牛，最后一个是琴' }],
  answer: '依次点：对、牛、弹、琴',
  lines: {
    wrong: ['程爷爷', '这个音，本来就是坏的'],
    won: ['牛:cat', '哞（上回那首我天天听）'],
    lost: ['程爷爷', '没听够？那我从头来'],
  },
} satisfies LevelTexts;
