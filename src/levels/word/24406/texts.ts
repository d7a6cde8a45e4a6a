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

/** What each meeting comes to, and what the boss says then when nobody but the parrot listens. */
const MEETING = [
  ['郝总，您先讲两句？', '你先说', '，我眯一会儿'],
  ['空调这周能修吗', '下周再说', '，说了九周了'],
  ['方案您看了，行不行', '我看行', '，其实我没看'],
  ['打印机里怎么烤着红薯', '谁的主意', '？……我的'],
  ['团建去海边，就差一样', '钱呢', '？变成鱼竿了'],
  ['我通宵，刚做完', '辛苦了', '，再改一版'],
  ['涨工资，有得谈吗', '好商量', '，千万别松口'],
  ['没事了，都等您一句话', '散会', '，瓜子留下'],
] as const;
/** These it likes too much to lay them aside. */
const AGAIN = ['谁的主意', '钱呢', '你先说'];

/** A card that has been played is gone, as long as four are left to choose from. */
const rounds = MEETING.map(([asks, right, secret], i) => {
  const played = MEETING.slice(0, i).map(([, card]): string => card);
  const left = CARDS.filter(([card]) => card !== right && !played.includes(card));
  const again = CARDS.filter(([card]) => played.includes(card) && AGAIN.includes(card));
  // Six fit into the tray.
  const others = [...left, ...again.slice(0, Math.max(0, 3 - left.length))].slice(0, 5);
  return [asks, `${right}|嘎，${right}${secret}`, ...others.map(([card, adds]) => `${card}|嘎，${adds}`)] as const;
});

export default duelTexts({
  title: '鹦鹉替老板开会',
  task: '老板二十年就八句话，看桌上的痕迹，替鹦鹉选对8张',
  asker: '任适:youngMan',
  answerer: '秘书:baby',
  rounds,
  lines: {
    card: ['任适:youngMan', '牌子在，人就算在'],
    seeds: ['任适:youngMan', '瓜子一停，会就散了'],
  },
  won: ['郝尚良', '开会比我还快'],
  lost: ['任适:youngMan', '郝总今天，想法有点多'],
});
