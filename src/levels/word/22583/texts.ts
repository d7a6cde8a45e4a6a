import type { LevelTexts, SpeakerName } from '../../../common/contract.ts';
import { linesOf, type QuestionRow, questions } from '../../../common/word/QuestionListLevel.ts';

/**
 * Each question has to fit the bride as well as the groom: nobody knows beforehand who is asked. What is given away
 * can be seen in the picture, which the answers change; the charming answer, and what is written on the bowl, are wrong.
 * Of two answers that both cost, the modest one at least lets slip what the next easy question is about.
 */
const EASY: readonly QuestionRow[] = [
  ['花门上挂着几颗心', 0, '一颗，就在您头顶上|红的那颗', '两颗，我跟对面各一颗|我问的是门'],
  ['盘里的鱼在看谁', 0, '看新郎，眼都不眨|它也紧张', '看新娘，今天谁不看她|它，它在看你怎么答'],
  ['我对着什么在说话', 0, '奶茶，话筒在那只手|怪不得声音这么甜', '话筒，您嗓子真好听|那是吸管'],
  ['我这碗水，端平了吗', 0, '没平，珠子都滚过来了|我张嘴就能接着', '平，碗上写着端平呢|字是平的，茶不是'],
  ['对面头上顶着什么', 0, '一块蛋糕，刚落上去的|草莓还在呢', '皇冠，今天对面最大|这顶能切成八块'],
  ['愿意吗', 0, '愿意，听对面那位的|头一题就愿意', '愿意，听司仪安排|那我安排自己先吃'],
];
const HARD: readonly QuestionRow[] = [
  ['对面那位今天哪儿不一样', -1, '剪头发了，真精神|上个月剪的', '没变，跟平常一个样|鱼都一直盯着新郎呢'],
  ['两位妈妈谁的菜香', -1, '自家的，从小吃到大|那边放下筷子了', '那边的，火候特别好|司仪，您对着吸管说呢'],
  ['你刚才笑什么', -1, '笑对面，胸花戴反了|早上我给戴的', '没笑，就是牙透透气|风大，珠子都滚一边了'],
  ['三年前那回谁有理', -1, '对面有理，我让着呢|我头上这块蛋糕作证', '我有理，证人都来了|坐满二十桌'],
  ['对面那位在想什么', -1, '在想我，那还用问吗|……在等我开口，好照着说', '在想那条鱼，我也想|……在看我'],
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

const linesFor = ({ easy, hard }: ReturnType<typeof asked>, who: SpeakerName) =>
  linesOf([...easy, ...hard], '钟立', who);

export default {
  title: '司仪有点偏心',
  task: '司仪一边送分一边挖坑，坑题多半没对的，两人合计守住120分',
  tips: [
    { id: 'start', tips: '先听题，谁的题像送分，就靠谁拿分' },
    ...EASY.map((_, i) => ({ id: `easy${i + 1}`, tips: `这题送分，选“${RIGHT[i]}”` })),
    { id: 'hard1', tips: '两头都扣分，选谦虚的“没变”，话里带着下一题' },
    { id: 'hard2', tips: '两头都扣分，夸那边的菜，听听话筒在哪儿' },
    { id: 'hard3', tips: '笑没笑都扣分，说没笑，听听珠子往哪儿滚' },
    { id: 'hard4', tips: '谁有理都扣分，让一让，听听头上顶着什么' },
    { id: 'hard5', tips: '怎么猜都错，别灰心，下一题问愿不愿意，答愿意' },
    { id: 'hard6', tips: `这题有对的，选“${RIGHT.at(-1)}”` },
  ],
  answer:
    '送分的题选：一颗心；鱼看新郎；奶茶，话筒在那只手；没平，珠子滚了；一块蛋糕；愿意，听对面那位的。坑题前五道两头都错，都算扣分；还愿意吗，选“愿意，这题我真会”',
  lines: {
    opening: ['钟立', '一人六题。我中立，题不中立'],
    ...linesFor(QUESTIONS.man, '新郎:youngMan'),
    ...linesFor(QUESTIONS.girl, '新娘:woman'),
    won: ['钟立', '礼成，只偏心奶茶'],
    lost: ['钟立', '不急，菜还没上齐，再考一遍'],
  },
} satisfies LevelTexts;
