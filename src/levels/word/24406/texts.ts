import { duelTexts } from '../../../common/word/duelTexts.ts';

/** The parrot's eight sentences, and what it adds where they do not fit. */
const CARDS: readonly (readonly [card: string, adds: string])[] = [
  ['散会', '散会！……才坐下？'],
  ['你先说', '你先说……说过了？'],
  ['钱呢', '钱呢？都看我干嘛'],
  ['辛苦了', '辛苦了，我是说我'],
  ['我看行', '我看行……看什么？'],
  ['好商量', '好商量，跟谁商量'],
  ['谁的主意', '谁的主意？没人认'],
  ['下周再说', '下周再说，下周我休'],
];

/** The card that fits comes with what the boss says when nobody but the parrot listens. */
const round = (asks: string, right: string, secret: string) =>
  [
    asks,
    `${right}|嘎，${right}${secret}`,
    ...CARDS.filter(([card]) => card !== right).map(([card, adds]) => `${card}|嘎，${adds}`),
  ] as const;

export default duelTexts({
  title: '鹦鹉替老板开会',
  task: '老板二十年就八句话，看桌上的痕迹，替鹦鹉选对8张',
  asker: '任适:youngMan',
  answerer: '秘书:baby',
  rounds: [
    round('郝总，您先讲两句？', '你先说', '，我眯一会儿'),
    round('空调这周能修吗', '下周再说', '，说了九周了'),
    round('方案您看了，行不行', '我看行', '，其实我没看'),
    round('打印机里怎么烤着红薯', '谁的主意', '？……我的'),
    round('团建去海边，就差一样', '钱呢', '？变成鱼竿了'),
    round('我通宵，刚做完', '辛苦了', '，再改一版'),
    round('涨工资，有得谈吗', '好商量', '，千万别松口'),
    round('没事了，都等您一句话', '散会', '，瓜子留下'),
  ],
  lines: {
    card: ['任适:youngMan', '牌子在，人就算在'],
    seeds: ['任适:youngMan', '瓜子一停，会就散了'],
  },
  won: ['郝尚良', '开会比我还快'],
  lost: ['任适:youngMan', '郝总今天，想法有点多'],
});
