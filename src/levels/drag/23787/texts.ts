/*
 * Turns one table of thirteen families into the level's texts: a piece for each villager, a hint
 * for each place, the answer and the spoken lines. Ids come from membersOf and places from WAVES,
 * so the words follow the same numbering as the seats. stripTexts puts them together, and the
 * export then adds what concerns the photographer, who belongs to no family.
 */
import { type StripPiece, stripTexts } from '../../../common/drag/stripTexts.ts';
import { COUPLES, membersOf, SMITH, TEACHER, WAVES } from './index.ts';

/**
 * Same order as ROLES in pictures.ts, so the name fits the face.
 */
const WHO = ['爷', '奶', '爸', '妈', '叔', '姑', '哥', '妹', '娃'];
/** What they are called says nothing about what they do. */
const SURNAMES = ['丁', '马', '王', '田', '白', '江', '何', '陈', '林', '金', '周', '高', '夏'];
/**
 * Parallel to WHO; only the entry of a family's speaker is used.
 */
const VOICES = ['grandpa', 'grandma', 'man', 'woman', 'man', 'woman', 'youngMan', 'girl', 'boy'] as const;
/** From the top: a family, what each of them has on, what stands on their terrace, and what one of them says. */
const FAMILIES: readonly (readonly [family: string, mark: string, place: string, speaker: number, line: string])[] = [
  ['木匠', '刚洗了脸、拿铅笔', '木料', 0, '站齐了，我拿眼睛量过'],
  ['养蜂', '刚洗了脸、带着蜜蜂', '蜂箱', 3, '别眨眼，眨了它就当你答应了'],
  ['豆腐', '嘴上一圈豆浆', '石磨', 1, '往我们这边靠，软和'],
  ['船家', '头上挂水草', '小船', 2, '站山上有点晕，平时晕岸'],
  ['唱戏', '脸上有油彩', '锣鼓', 5, '脸是天生红的，妆在家里'],
  ['裁缝', '头发里别着针', '缝纫机', 3, '肩膀收一点，我回头改照片'],
  ['教书', '满脸粉笔灰', '黑板', 0, '点名了，到的举手，没到的也举'],
  ['铁匠', '脸熏黑了', '铁砧', 2, '笑一个？我这就是在笑'],
  ['放羊', '头上沾羊毛', '羊圈', 7, '羊也来了，它说它算九口'],
  ['茶农', '头上落茶叶', '茶壶', 1, '等太阳出来，正好一杯茶'],
  ['药铺', '尝药尝得脸发苦', '药柜', 0, '站一早上，腿酸的找我'],
  ['面馆', '耳朵上挂面条', '大锅', 2, '照快点，面要坨了'],
  ['爱睡', '站着打呼', '大床', 7, '（呼）……茄子'],
];
/**
 * Places count from 1, the table from 0. The fallback keeps destructuring from failing on a number
 * beyond the table.
 */
const familyOf = (place: number) => FAMILIES[place - 1] ?? ['', '', ''];

/**
 * The keys under lines are looked up by name: gap, busy, sits and both14 to both17 are called in
 * index.ts, and the numbers after left repeat its counts. Renaming one means changing both files.
 */
const texts = stripTexts({
  title: '全村合影少一个',
  task: '全村头一回合影，看行当站好13家110位',
  answer: `手里的是借的，看脸，一家先站对一个，其余会跟来，从高往低：${FAMILIES.map(([, , place]) => place).join('、')}；戴红花的坐双喜座`,
  pieces: FAMILIES.flatMap(([, , , speaker, line], i) =>
    membersOf(i + 1).map((id, k): StripPiece => {
      // One member speaks for the family. In family 9 speaker 7 is id 78, with the voice 'girl'.
      // An index of 8 in a family of eight would match nobody, and the line would be lost.
      const speaks = k === speaker;
      return [id, `${SURNAMES[i]}家${WHO[k]}`, speaks ? (VOICES[k] ?? 'man') : '', speaks ? line : '', ''];
    }),
  ),
  places: WAVES.flat().map((place) => {
    // Numbers 14 to 18 are couples, not families, and must return before the family lookup below.
    // Place 14 names families 7 and 8.
    const couple = COUPLES[place];
    if (couple) {
      const [one, other] = couple.map((family) => familyOf(family)[0]);
      return [place, `${one}家和${other}家结了亲，戴红花的两位坐双喜座`];
    }
    // Place 3, for instance, joins the soy milk round the mouth, the trade 豆腐 and the millstone on
    // its terrace.
    const [family, mark, thing] = familyOf(place);
    return [place, `${mark}的是${family}的，站到有${thing}的那层`];
  }),
  lines: {
    both14: ['太奶奶:grandma', '两头都是家，哪头先开饭站哪头'],
    both15: ['太奶奶:grandma', '嫁了三步远，当年哭了一路'],
    both16: ['太奶奶:grandma', '一个爱吃面，一个爱犯困，般配'],
    both17: ['太奶奶:grandma', '红绳别拽，这条是我牵的'],
    [`?${SMITH}`]: ['太奶奶:grandma', '灶是凉的，先请管火的那家'],
    [`?${TEACHER}`]: ['太奶奶:grandma', '抽屉上没写字，先请会写字的那家'],
    '@1': ['太奶奶:grandma', '这家刚洗了脸，没空借东西，手里是真的'],
    '@2': ['太奶奶:grandma', '蜜蜂哪借得来？这家洗了脸就来了'],
    '@3': ['太奶奶:grandma', '豆腐是借来照相的，嘴上那圈豆浆不是'],
    '@4': ['太奶奶:grandma', '锚能借，头上那条水草可借不来'],
    '@5': ['太奶奶:grandma', '花谁都能戴，那张花脸他们洗不掉'],
    '@6': ['太奶奶:grandma', '线轴是借的，裁缝把针别在头发里'],
    '@7': ['太奶奶:grandma', '书是借来照相的，满脸粉笔灰可不是'],
    '@8': ['太奶奶:grandma', '锤子拿着玩呢，脸干净的打不了铁'],
    '@9': ['太奶奶:grandma', '毛线谁都能抱，羊毛可只往熟人头上飞'],
    '@10': ['太奶奶:grandma', '茶杯人人有，茶叶落头上的就一家'],
    '@11': ['太奶奶:grandma', '草药是借的。天天尝药的，脸是苦的'],
    '@12': ['太奶奶:grandma', '端碗的多了，把面条挂耳朵上的呢'],
    '@13': ['太奶奶:grandma', '枕头被子都能借，瞌睡借不来'],
    '@14': ['太奶奶:grandma', '双喜座，等戴红花的'],
    '@15': ['太奶奶:grandma', '这是双喜座，没戴花的靠边'],
    '@16': ['太奶奶:grandma', '双喜座空着，新人走丢了？'],
    '@17': ['太奶奶:grandma', '双喜座不拼桌，花呢'],
    '@18': ['太奶奶:grandma', '双喜座，凳子都是一对的'],
    no1: ['太奶奶:grandma', '站错了，那是别人家爷爷'],
    no2: ['太奶奶:grandma', '别看手里，照相的东西都是借的，看脸'],
    left100: ['太奶奶:grandma', '来十个了，我一百岁，等得起'],
    left85: ['太奶奶:grandma', '站好的先吃饼，脸别动'],
    left70: ['太奶奶:grandma', '谁把鸡带来了？算了，站前排'],
    left55: ['太奶奶:grandma', '一半了，比当年等花轿快'],
    left40: ['太奶奶:grandma', '前排蹲下……前排是我，那算了'],
    left25: ['太奶奶:grandma', '剩下那两家洗脸去了，没空借东西'],
    left10: ['太奶奶:grandma', '就剩十个，去饭桌边上找'],
    gap: ['太奶奶:grandma', '怎么还空一把椅子？谁从来不在照片里？'],
    busy: ['照相的:man', '别看我，看镜头'],
    sits: ['照相的:man', '那谁按快门？羊？'],
    left1: ['太奶奶:grandma', '最后那位，全村看你呢'],
  },
  won: ['太奶奶:grandma', '机器放下，你站这儿'],
});

/**
 * The spread comes first, so tips and answer replace the built ones while still containing them.
 * The id 'sits' is what the rule for master reports as done.
 */
export default {
  ...texts,
  tips: [...texts.tips, { id: 'sits', tips: '太奶奶身边还空着。照相的从不在照片里，把他拖到椅子上' }],
  answer: `${texts.answer}；最后把照相的拖到太奶奶身边的椅子上`,
};
