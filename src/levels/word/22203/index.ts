import { type WordChainOptions, wear } from '../../../common/word/index.ts';

/** Nine lines, knitted into one sweater. */
export default {
  runs: Object.fromEntries([2, 3, 5, 6, 7, 9].map((line, i) => [line, [wear('rider', 'whole', i + 1)]])),
  str: '你的别接喝先兜左是下雪单口拆楼在面骑点慢热来道套碗迟#你汤拿灯手那到不怪红了给你五周停要灯紧着留',
  column: 8,
  answerArr: [
    '慢点骑',
    '红灯要停',
    '手套在左兜',
    '先喝口热汤',
    '迟到不怪你',
    '下雪别接单',
    '楼道灯给你留着',
    '紧了拿来拆',
    '周五那碗面是你的',
  ],
} satisfies WordChainOptions;
