import type { LevelTexts } from '../../../common/contract.ts';
import { linesOf, type QuestionRow, questions } from '../../../common/word/QuestionListLevel.ts';

/** What 贾豪 says, the place of the right answer, and three answers, each with what he has to say to it. */
const ROWS: readonly QuestionRow[] = [
  [
    '这墨镜，意大利带回来的',
    1,
    '二十买的，意大利真便宜|打完折的',
    '押金二十，意大利真便宜|你眼睛真尖',
    '意大利的呀，真是亮|我天天擦',
  ],
  [
    '我这块表，限量款，懂吗',
    0,
    '懂，限量到六点，快了|还有一刻钟',
    '懂，六点以后就限量了|对，六点以后就没有了',
    '懂，全世界就这一块|你听听',
  ],
  [
    '这链子纯金的，坠脖子',
    2,
    '三两重的金，是挺坠|说少了',
    '纯金的呀，摘下来歇歇|我习惯了',
    '三块钱的金，是挺坠|我有发票',
  ],
  [
    '这狗，从小就跟着我',
    1,
    '跟了十年，毛还这么新|染的',
    '跟了一小时，感情真深|它舍不得我',
    '从小跟着你，长得也像|眉毛像',
  ],
  [
    '昨晚那顿饭，花了我三千',
    2,
    '三千的龙虾，还挂着呢|对，龙虾，须子长',
    '三千的米饭，还粘着呢|我不吃主食',
    '三千的泡面，还挂着呢|哪儿？哪儿',
  ],
  // For once it is the slip that is not there.
  [
    '笑什么，你那车也是租的',
    0,
    '那你找找，我的票挂哪儿|……还真没有',
    '是租的，一天才五块钱呢|那咱俩是同行',
    '这车限量款，意大利买的|跟我墨镜一趟飞机',
  ],
  [
    '这车，我想开哪儿开哪儿',
    0,
    '想开一百米，就到这儿|还能倒回去',
    '一百米一停，开得真稳|安全第一',
    '想开哪儿都行，带上我|今天限号',
  ],
  [
    '这西装，给我量身做的',
    1,
    '按年量的身，真合适|一年一件',
    '按天量的身，明天谁穿|一个大爷',
    '大师傅量的，真合适|做了仨月',
  ],
  [
    '追我的人，排到巷口了',
    2,
    '有十位，拿着鲜花等呢|你接着数',
    '就一位，拿着鲜花等呢|他害羞',
    '就一位，拿着单子催呢|追我半天了',
  ],
];

export const LIST = questions(
  ROWS.map(([ask, right, ...answers]) => [ask, right, ...answers.map((a) => a.replace(/\|.*/, ''))]),
);

/** His retorts, by the question and the place of the answer. */
export const RETORTS = ROWS.map(([, , ...answers]) => answers.map((answer) => answer.replace(/.*\|/, '')));

export default {
  title: '贾豪来炫耀了',
  task: '别信贾豪的嘴，信他身上挂的，戳穿他9句',
  tips: [{ id: '1', tips: '票上写几点、几块，就照着回；没写的，看他口袋、领带、衣角，和狗脖子、她的车' }],
  answer:
    '照小票回：押金二十、限量到六点、三块钱的金、跟了一小时、三千的泡面、她的车上没票、一百米、按天量、拿着单子催。九句答对五句就赢',
  lines: {
    ...linesOf(LIST, '贾豪', '许可'),
    won: ['贾豪', '骑慢点，这秋裤也是租的'],
    lost: ['贾豪', '承让。哎，现在几点了'],
  },
} satisfies LevelTexts;
