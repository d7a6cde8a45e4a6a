import type { LevelTexts, SpeakerName } from '../../../common/contract.ts';
import { linesOf, type QuestionRow, questions } from '../../../common/word/QuestionListLevel.ts';

/**
 * Each question has to fit the bride as well as the groom: nobody knows beforehand who is asked. What is given away
 * can be seen in the picture, which the answers change; the charming answer, and what is written on the bowl, are wrong.
 * Of two answers that both cost, the humble one bows, and what was meant for him hits the host.
 */
const EASY: readonly QuestionRow[] = [
  ['花门上挂着几颗心', 0, '一颗，就在您头顶上|红的那颗', '两颗，我跟对面各一颗|我问的是门'],
  ['盘里的鱼在看谁', 0, '看新郎，眼都不眨|它也紧张', '看新娘，今天谁不看她|它，它在看你怎么答'],
  ['我对着什么在说话', 0, '奶茶，话筒在那只手|怪不得声音这么甜', '话筒，您嗓子真好听|那是吸管'],
  ['我这碗水，端平了吗', 0, '没平，珠子都滚过来了|我张嘴就能接着', '平，碗上写着端平呢|字是平的，茶不是'],
  ['碗里六颗珠子，怎么分', 0, '我俩一人三颗|司仪，您咽什么口水', '司仪先挑，您辛苦了|她真挑啊'],
  ['愿意吗', 0, '愿意，听对面那位的|头一题就愿意', '愿意，听司仪安排|那我安排自己先吃'],
];
const HARD: readonly QuestionRow[] = [
  ['对面那位今天哪儿不一样', -1, '剪头发了，我一眼看见|上个月剪的', '怪我眼拙，低头认错|咦，糖从头上飞过去了'],
  ['两位妈妈谁的菜香', -1, '自家的，从小吃到大|那边放下筷子了', '都香，我低头只管吃|司仪，您脸上有奶油'],
  ['你刚才笑什么', -1, '笑对面，胸花戴反了|早上我给戴的', '笑我自己，鞠一躬|奶油又找司仪去了'],
  ['三年前那回谁有理', -1, '我有理，证人都来了|坐满二十桌', '怪我，低头再赔个礼|连蛋糕一块儿赔给司仪'],
  ['对面那位在想什么', -1, '在想我，那还用问吗|……在等我开口，好照着说', '猜不着，我低头想想|司仪，您头上亮了'],
  ['还愿意吗？这题没偏心', 0, '愿意，这题我真会|会了三年', '前头那五题，先重考|我都记着呢'],
];

/** Both lists as one of the two is asked them. */
function asked(side: string, name: string) {
  const toName = ([ask, ...answers]: QuestionRow): QuestionRow => [`${name}，${ask}`, ...answers];
  return { easy: questions(EASY.map(toName), `${side}-easy`), hard: questions(HARD.map(toName), `${side}-hard`) };
}
export const QUESTIONS = { man: asked('man', '新郎'), girl: asked('girl', '新娘') };

/** Who is to have it easy; the first answer means the left one. */
export const [SIDES] = questions([['作弊选择', 1, '左简单右难', '右简单左难']]).map((question) => ({
  ...question,
  audioName: null,
  audioTime: 1,
}));

/** What stands on the right buttons. */
export const RIGHT = [...EASY, ...HARD].flatMap(([, right, ...answers]) => answers[right]?.split('|')[0] ?? []);

/** The humble answers to what has no right one. */
export const BOWS = HARD.slice(0, 5).map(([, , , bows = '']) => bows.split('|')[0] ?? '');

const linesFor = ({ easy, hard }: ReturnType<typeof asked>, who: SpeakerName) =>
  linesOf([...easy, ...hard], '钟立', who);

export default {
  title: '司仪有点偏心',
  task: '司仪给一边送分，给另一边挖坑，两人合计要够及格线',
  tips: [
    { id: 'start', tips: '先听题，谁的题像送分，就靠谁拿分' },
    ...EASY.map((_, i) => ({ id: `easy${i + 1}`, tips: `这题送分，选“${RIGHT[i]}”` })),
    { id: 'hard1', tips: '两头都扣分，选“低头认错”：砸中司仪，及格线就降' },
    { id: 'hard2', tips: '两头都扣分，选“低头只管吃”，奶油就砸不着' },
    { id: 'hard3', tips: '两头都扣分，选“鞠一躬”，让司仪自己接着' },
    { id: 'hard4', tips: '两头都扣分，选“低头再赔个礼”，蛋糕归司仪' },
    { id: 'hard5', tips: '两头都扣分，选“低头想想”；下一题就有对的了' },
    { id: 'hard6', tips: `这题有对的，选“${RIGHT.at(-1)}”` },
  ],
  answer:
    '送分的题选：一颗心；鱼看新郎；奶茶，话筒在那只手；没平，珠子滚了；一人三颗；愿意，听对面那位的。坑题前五道都扣分，选低头的，及格线也降；还愿意吗，选“愿意，这题我真会”',
  lines: {
    opening: ['钟立', '一人六题。我中立，题不中立'],
    ...linesFor(QUESTIONS.man, '新郎:youngMan'),
    ...linesFor(QUESTIONS.girl, '新娘:woman'),
    won: ['钟立', '礼成，只偏心奶茶'],
    lost: ['钟立', '不急，再考一遍，这回记得低头'],
  },
} satisfies LevelTexts;
