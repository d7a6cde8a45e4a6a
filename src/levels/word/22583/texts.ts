import type { LevelTexts, SpeakerName } from '../../../common/contract.ts';
import { linesOf, type QuestionRow, questions } from '../../../common/word/QuestionListLevel.ts';

/** Each question has to fit the bride as well as the groom: nobody knows beforehand who is asked. */
const EASY: readonly QuestionRow[] = [
  ['今天几个人结婚', 0, '两个，刚数的|数了两遍', '三个，您穿得也挺正式|要不一起'],
  ['喜糖甜不甜', 0, '甜，我替大家尝过了|尝了半斤', '咸的，您这是瓜子吧|也不错'],
  ['盘里的鱼会游吗', 0, '不会了，它是清蒸的|它歇着呢', '会，它游的是仰泳|眼都没闭'],
  ['现在谁在说话', 0, '您呀，嗓子真好听|钱没白花', '我吧，我这不刚说完|您接着'],
  ['对面这位是谁', 0, '我家那口子，新领的|刚满一小时', '您好，咱俩头回见吧|妆化得真好'],
  ['愿意吗', 0, '愿意，头一题就愿意|愿意到现在', '等等，我先把糖咽了|……愿意'],
];
const HARD: readonly QuestionRow[] = [
  ['对面那位今天哪儿不一样', -1, '剪头发了，真精神|上个月剪的', '没变，跟平常一个样|五点就起来收拾了'],
  ['两位妈妈谁的菜香', -1, '自家的，从小吃到大|那边放下筷子了', '那边的，火候特别好|亲妈站起来了'],
  ['你刚才笑什么', -1, '笑对面，胸花戴反了|早上我给戴的', '没笑，就是牙透透气|风有点大'],
  ['三年前那回谁有理', -1, '对面有理，我让着呢|说是不用我让', '我有理，证人都来了|坐满二十桌'],
  ['对面那位在想什么', -1, '在想我，那还用问吗|……在看鱼', '在想那条鱼，我也想|……在看我'],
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
  task: '司仪给新人出题，一边送分一边挖坑，送分的6题要全对',
  tips: [
    { id: 'start', tips: '先听题，谁的题像送分，谁就得6题全对' },
    ...EASY.map((_, i) => ({ id: `easy${i + 1}`, tips: `这题送分，选“${RIGHT[i]}”` })),
    { id: 'hard1', tips: '这题没有对的，随便选一个' },
    { id: 'hard2', tips: '又是坑，选哪位妈妈都扣分，随便选' },
    { id: 'hard3', tips: '笑了没笑都不对，随便选一个' },
    { id: 'hard4', tips: '三年都没分出来，随便选一个' },
    { id: 'hard5', tips: '对面在看鱼，两个都不对，随便选' },
    { id: 'hard6', tips: `这题有对的，选“${RIGHT.at(-1)}”` },
  ],
  answer:
    '送分的题选：两个；甜；不会了；您呀；我家那口子；愿意，头一题就愿意。挖坑的题，前五道没有对的，随便选；还愿意吗，选“愿意，这题我真会”',
  lines: {
    opening: ['钟立', '一人六题。我中立，题不中立'],
    ...linesFor(QUESTIONS.man, '新郎:youngMan'),
    ...linesFor(QUESTIONS.girl, '新娘:woman'),
    won: ['钟立', '礼成。我中立，只偏心奶茶'],
    lost: ['钟立', '不急，菜还没上齐，再考一遍'],
  },
} satisfies LevelTexts;
