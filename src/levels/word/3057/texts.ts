import type { LevelTexts } from '../../../common/contract.ts';
import { linesOf, type QuestionRow, questions } from '../../../common/word/QuestionListLevel.ts';

/** What 贾豪 says, the place of the right answer, and three answers, each with what he has to say to it. */
const ROWS: readonly QuestionRow[] = [
  [
    '这墨镜，意大利带回来的',
    1,
    '镜片都裂了，地摊买的吧|哪儿裂了',
    '意大利真近，绳子够得着|……省机票',
    '意大利的呀，真是亮|我天天擦',
  ],
  [
    '我这块表，限量款，懂吗',
    0,
    '懂，限量到六点，快了|还有一刻钟',
    '懂，限量到八点，早呢|八点？六点就得……咳',
    '懂，全世界就这一块|你听听',
  ],
  [
    '这链子纯金的，坠脖子',
    2,
    '掉色了，脖子都绿了|绿？没有啊',
    '纯金的呀，摘下来歇歇|我习惯了',
    '快吃吧，再晒就滴没了|我留着当晚饭',
  ],
  [
    '这狗，从小就跟着我',
    1,
    '它光顾着睡觉，不理你|睁着眼呢',
    '感情真深，光看着老板|它……远视',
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
    '你想开，轮子不想开|它今天休息',
    '车胎都瘪了，下来推吧|气足着呢',
    '想开哪儿都行，带上我|今天限号',
  ],
  [
    '这西装，给我量身做的',
    1,
    '袖子短一截，谁量的|正好啊',
    '真合适，新娘知道吗|她那身也是租的',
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
  task: '别信贾豪的嘴，信你的眼睛，戳穿他9句',
  tips: [{ id: '1', tips: '他嘴上说一样，图上是另一样：看绳子通哪儿，狗看着谁，轮子上是什么' }],
  answer:
    '照图回：绳子够得着、限量到六点、快吃吧、光看着老板、三千的泡面、我的票挂哪儿、轮子不想开、新娘知道吗、拿着单子催。九句答对五句就赢',
  lines: {
    ...linesOf(LIST, '贾豪', '许可'),
    won: ['贾豪', '骑慢点，这秋裤也是租的'],
    lost: ['贾豪', '承让。哎，现在几点了'],
  },
} satisfies LevelTexts;
