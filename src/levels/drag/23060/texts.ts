/*
 * Turns one table of twelve pairs into the pieces, their hints and the replies to wrong
 * placements. Row n makes two pieces, owner n and dog n + 16, in the order in which ROWS sets out
 * the places. The helpers build replies from the same table, so a name changed there changes in
 * them too. Replies are objects spread into lines, where a later one would replace an earlier one
 * with the same key.
 */
import { type StripPiece, stripTexts } from '../../../common/drag/stripTexts.ts';
import { answering } from '../../../common/level/answering.ts';
import { ROWS } from './index.ts';

/** What owner and dog have in common, what it has led to there, their names and what both say. */
const PAIRS: readonly (readonly [
  mark: string,
  sign: string,
  owner: string,
  kind: 'man' | 'woman' | 'youngMan' | 'girl' | 'boy' | 'grandpa',
  says: string,
  dog: string,
  woof: string,
])[] = [
  ['刘海盖眼', '大白天亮着的灯', '刘海哥', 'youngMan', '它看不见路，我看不见它', '盖眼', '汪（谁关的灯）'],
  ['红围巾', '雪人', '围巾姐', 'woman', '围巾买一送一，它先挑的', '红领', '汪（她那条是送的）'],
  ['大胡子', '剃刀', '胡子叔', 'man', '我剃过一回，它三天没认我', '胡茬', '汪（他刮脸，我着凉）'],
  ['雀斑', '太阳伞', '雀斑妹', 'girl', '晒的。墨镜就一副，让它抢了', '墨镜', '汪（她晒出芝麻，我不晒）'],
  ['两撮小辫', '扎辫子的树丛', '小辫妹', 'girl', '妈妈剩了两根皮筋', '双辫', '汪（紧，但是值得）'],
  ['格子背心', '缺了块的格子布', '格子叔', 'man', '父子装，我穿大码', '方块', '汪（店员先问的我）'],
  ['没睡醒', '枕头上的闹钟', '哈欠哥', 'youngMan', '呼……今天谁遛谁', '哈欠', '汪（五点叫我的是他）'],
  ['金皇冠', '镜子', '昂头姐', 'woman', '松鼠？没看见，太低了', '朝天', '汪（请叫我全名）'],
  ['眼镜', '小字告示', '眼镜爷', 'grandpa', '松鼠的学名，我俩都知道', '博士', '汪（第三行有错字）'],
  ['叼着东西', '咬缺的长椅', '面包哥', 'youngMan', '嗯嗯嗯（等我咽下去）', '骨头', '汪（不便开口）'],
  ['头盔', '贴着创可贴的树', '头盔哥', 'man', '它追松鼠，我追它，安全第一', '轰隆', '汪（今天我牵他，他撞树）'],
  ['歪帽子', '挂歪的画', '歪帽娃', 'boy', '帽子没歪，公园歪', '歪耳', '汪（他爱乱跑，得牵着）'],
];

/** Whose dog is like its owner in manner only. */
const MANNERS: Readonly<Record<string, string>> = {
  墨镜: '戴草帽防晒',
  博士: '举着放大镜',
  朝天: '下巴抬得老高',
  轰隆: '头上缠着纱布',
  歪耳: '歪着头看人',
};

/** Owner or dog of one pair at the place of another. */
const wrong = (pair: number, sign: number, says: string): ReturnType<typeof answering> => {
  // Pairs are counted from 1 and rows from 0, hence the minus one.
  const [, , owner = '', kind = ''] = PAIRS[pair - 1] ?? [];
  // Covers owner and dog at both ends of the other place, with the owner speaking for both.
  // wrong(1, 9, ...) answers for 1 17 at 9 25. The cast to boy only satisfies the type; the real
  // kind comes from the row.
  return answering(`${pair} ${pair + 16}`, `${sign} ${sign + 16}`, [`${owner}:${kind}` as 'boy', says]);
};

/** The right pair, but the other one of the two. */
const otherEnd = PAIRS.map((_, i) => {
  // Places go by the numbers of those who belong there, so one string such as 4 20 serves as both
  // the pieces and the place.
  const both = `${i + 1} ${i + 17}`;
  return answering(both, both, ['钟立', '是这根绳子，可站的是另一头']);
});

export default stripTexts({
  title: '狗和主人一个样',
  task: '狗绳全缠住了，看地上留下的怪事，26位谁牵谁',
  names: { 30: '卷毛姐', 16: '卷毛' },
  answer: '地上的怪事是这身打扮惹的，狗和主人一个毛病：',
  // From the gate down the park, as they are found.
  pieces: ROWS.flat().flatMap((id): StripPiece[] => {
    // Number 30 has no row and yields no pieces; that pair only has its names above. A dog's hint
    // looks up MANNERS by the dog's name, so a dog renamed in one table alone would fall back to
    // the owner's mark.
    const pair = PAIRS[id - 1];
    if (!pair) return [];
    const [mark, sign, owner, kind, says, dog, woof] = pair;
    return [
      [id, owner, kind, says, `${owner}${mark}，站到${sign}旁边`],
      [id + 16, dog, 'baby', woof, `${dog}${MANNERS[dog] ?? `也${mark}`}，去${sign}旁边找${owner}`],
    ];
  }),
  lines: {
    alone: ['独行狗:baby', '汪（我遛我自己）'],
    turtle: ['遛龟爷:grandpa', '出事了？我们还没赶到'],
    ...wrong(1, 9, '字小？我连牌子都没看见'),
    ...wrong(9, 1, '我擦过镜片了，不用开灯'),
    ...wrong(2, 4, '晒太阳谁戴围巾'),
    ...wrong(4, 2, '下雪晒不出这一脸'),
    ...wrong(3, 5, '胡子扎蝴蝶结？周末再说'),
    ...wrong(5, 3, '别剃！我扎了一早上'),
    ...wrong(1, 11, '撞是撞过，可我没买头盔'),
    ...wrong(11, 1, '不黑。就是树站得太突然'),
    ...wrong(1, 3, '剃刀？剪刀还差不多'),
    ...wrong(8, 12, '我的从来不歪'),
    ...wrong(12, 8, '照镜子？镜子挂歪了'),
    ...wrong(10, 7, '唔唔（醒着呢，嘴忙）'),
    ...wrong(7, 10, '我那是打哈欠，嘴里没东西'),
    ...Object.assign({}, ...otherEnd),
    ...answering('20', '9 25', ['墨镜:baby', '汪（这镜片越看越黑）']),
    ...answering('20', '1 17', ['墨镜:baby', '汪（灯？没见着）']),
    ...answering('25', '1 17', ['博士:baby', '汪（我不怕黑，我怕字小）']),
    no1: ['钟立', '绳子不同意。那儿出过什么怪事，谁惹的'],
    no2: ['钟立', '这狗不认识他，看看那边缺什么人'],
  },
  won: ['钟立', '狗都坐着，人先冲了'],
});
