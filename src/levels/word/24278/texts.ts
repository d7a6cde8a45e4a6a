import type { LevelTexts } from '../../../common/contract.ts';

/** Everybody spells what he does; but the question is what she does. */
export default {
  title: '唯一的听众戴耳机',
  task: '爷爷的独奏会只来了她，她这叫什么？拼出4个字',
  tips: [{ id: '1', tips: '问的是她，不是爷爷。看她耳朵：塞满了，什么也没听见' }],
  answer: '她耳朵塞着，没听见爷爷，依次点：充、耳、不、闻',
  lines: {
    not对牛弹琴: ['程爷爷', '那说的是我呀。问的是她，看看她耳朵'],
    not琴: ['程爷爷', '琴在我手里，说她，说她'],
    not牛: ['牛:cat', '哞（叫我听众）'],
    not听: ['程爷爷', '听？我弹快的，她点慢的'],
    not吃: ['牛:cat', '哞（座位不好吃）'],
    not爷: ['程爷爷', '别说我，我就是个弹琴的'],
    not羊: ['程爷爷', '羊没买票'],
    not马: ['程爷爷', '马说下次，上次也说下次'],
    wrong: ['程爷爷', '这个音，本来就是坏的'],
    phones: ['牛:cat', '哞（别摘，摘了就得听了）'],
    won: ['牛:cat', '哞（上回那首我天天听）'],
    lost: ['程爷爷', '没听够？那我从头来'],
  },
} satisfies LevelTexts;
