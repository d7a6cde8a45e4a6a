import type { LevelTexts } from '../../../common/contract.ts';

export default {
  title: '他捂着耳朵来的',
  task: '小偷先捂住自己的耳朵，看图猜4个字',
  tips: [{ id: '1', tips: '他捂着什么，要偷什么？第二个字是耳，最后一个是铃' }],
  answer: '依次点：掩、耳、盗、铃',
  lines: {
    wrong: ['施守', '你说什么？我听不见'],
    won: ['方冬梅', '拿走拿走，工钱我出'],
    lost: ['方冬梅', '响一礼拜了，你可算来了'],
  },
} satisfies LevelTexts;
