import type { LevelTexts } from '../../../common/contract.ts';

/** What 严丽 says, what she means, and what she adds when she is found out. The eighth answer is a picture. */
export const PAIRS: readonly (readonly [says: string, means: string, adds: string])[] = [
  ['随便做了点', '十二个菜', '冰箱里还有四个，热着呢'],
  ['你自己定吧', '重新定一次', '定好了再跟我说一声'],
  ['我没生气', '快来问我', '问了我也说没有'],
  ['碗放着吧', '现在就去洗', '海绵我都给你挤好了'],
  ['我快到了', '还没换鞋', '鞋在脚边，这不算快吗'],
  ['再坐会儿', '带两袋走', '就两袋，一袋十斤'],
  ['外面不冷吧', '穿上外套', '穿两件，一件给我看'],
  ['晚上吃什么', '', '饺子啊，早上就包好了'],
  ['你看人家', '说的是你', '人家他妈也这么说他'],
  ['我一点不累', '快夸两句', '夸三句也行，我不赶时间'],
  ['没事，挂了', '再打过来', '响两声就行，我拿着呢'],
];

export const KEYS = PAIRS.map((_, i) => String(101 + i));
const byKey = <T>(pick: (pair: (typeof PAIRS)[number]) => T) =>
  Object.fromEntries(PAIRS.map((pair, i) => [KEYS[i], pick(pair)]));

export default {
  title: '严丽话翻译',
  task: '严丽说的和想的不一样，把11句话连对',
  tips: [{ id: '101', tips: '反着听：说“没生气”就是在等人问，说“挂了”就是等你再打' }],
  answer:
    '随便做了点：十二个菜；你自己定：重新定；没生气：来问我；碗放着：去洗；快到了：没换鞋；再坐会儿：带两袋；不冷吧：穿外套；吃什么：饺子；看人家：是你；不累：快夸；挂了：打过来',
  buttons: byKey(([, means]) => means),
  lines: {
    ...byKey(([, , adds]) => ['严丽', adds] as const),
    won: ['严丽', '翻得挺准，就是别当着我翻'],
    lost: ['严丽', '没翻完？没事。我说没事，就是有事'],
  },
} satisfies LevelTexts;
