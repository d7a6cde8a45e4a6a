import { type StripPiece, stripTexts } from '../../../common/drag/stripTexts.ts';

/** What owner and dog have in common, their names and what both say. */
const PAIRS: readonly (readonly [
  mark: string,
  owner: string,
  kind: 'man' | 'woman' | 'youngMan' | 'girl' | 'boy' | 'grandpa',
  says: string,
  dog: string,
  woof: string,
])[] = [
  ['刘海盖眼', '刘海哥', 'youngMan', '它看不见路，我看不见它', '盖眼', '汪（谁关的灯）'],
  ['红围巾', '围巾姐', 'woman', '围巾买一送一，它先挑的', '红领', '汪（她那条是送的）'],
  ['大胡子', '胡子叔', 'man', '我剃过一回，它三天没认我', '胡茬', '汪（他刮脸，我着凉）'],
  ['雀斑', '雀斑妹', 'girl', '晒的，我俩一块儿晒的', '芝麻', '汪（我这是芝麻）'],
  ['两撮小辫', '小辫妹', 'girl', '妈妈剩了两根皮筋', '双辫', '汪（紧，但是值得）'],
  ['格子背心', '格子叔', 'man', '父子装，我穿大码', '方块', '汪（店员先问的我）'],
  ['没睡醒', '哈欠哥', 'youngMan', '呼……今天谁遛谁', '哈欠', '汪（五点叫我的是他）'],
  ['金皇冠', '昂头姐', 'woman', '松鼠？没看见，太低了', '朝天', '汪（请叫我全名）'],
  ['眼镜', '眼镜爷', 'grandpa', '松鼠的学名，我俩都知道', '博士', '汪（我这副是平光）'],
  ['叼着东西', '面包哥', 'youngMan', '嗯嗯嗯（等我咽下去）', '骨头', '汪（不便开口）'],
  ['头盔', '头盔哥', 'man', '它追松鼠，我追它，安全第一', '轰隆', '汪（上回撞过树）'],
  ['歪帽子', '歪帽娃', 'boy', '帽子没歪，公园歪', '歪耳', '汪（耳朵随他）'],
];

export default stripTexts({
  title: '狗和主人一个样',
  task: '公园的狗绳全缠住了，理清26位谁牵着谁',
  names: { 30: '卷毛姐', 16: '卷毛' },
  answer: '牌子画什么就找什么：',
  pieces: PAIRS.flatMap(([mark, owner, kind, says, dog, woof], i): StripPiece[] => [
    [i + 1, owner, kind, says, `${owner}有${mark}，站到画着它的牌子左边，图可以拖动`],
    [i + 17, dog, 'baby', woof, `${dog}也有${mark}，蹲到同一块牌子下面`],
  ]),
  lines: {
    alone: ['独行狗:baby', '汪（我遛我自己）'],
    turtle: ['遛龟爷:grandpa', '出事了？我们还没赶到'],
    no1: ['钟立', '这狗不认识他'],
    no2: ['钟立', '绳子不同意'],
  },
  won: ['钟立', '狗都坐着，人先冲了'],
});
