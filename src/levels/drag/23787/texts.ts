import { type StripPiece, stripTexts } from '../../../common/drag/stripTexts.ts';
import level, { WAVES } from './index.ts';

const WHO = ['爷', '奶', '爸', '妈', '叔', '姑', '哥', '妹', '娃'];
const VOICES = ['grandpa', 'grandma', 'man', 'woman', 'man', 'woman', 'youngMan', 'girl', 'boy'] as const;
/** From the top: a family, what nobody in it can deny, and what one of them says. */
const FAMILIES: readonly (readonly [family: string, mark: string, speaker: number, line: string])[] = [
  ['木匠', '铅笔', 0, '站齐了，我拿眼睛量过'],
  ['养蜂', '蜜蜂', 3, '别眨眼，眨了它就当你答应了'],
  ['豆腐', '豆腐', 1, '往我们这边靠，软和'],
  ['船家', '船锚', 2, '站山上有点晕，平时晕岸'],
  ['唱戏', '红脸蛋', 5, '脸是天生红的，妆在家里'],
  ['裁缝', '针线', 3, '肩膀收一点，我回头改照片'],
  ['教书', '书本', 0, '点名了，到的举手，没到的也举'],
  ['铁匠', '铁锤', 2, '笑一个？我这就是在笑'],
  ['放羊', '绵羊', 8, '羊也来了，它说它算九口'],
  ['茶农', '茶杯', 1, '等太阳出来，正好一杯茶'],
  ['药铺', '草药', 0, '站一早上，腿酸的找我'],
  ['面馆', '面碗', 2, '照快点，面要坨了'],
  ['爱睡', '打呼', 7, '（呼）……茄子'],
];

export default stripTexts({
  title: '全村合影少一个',
  task: '全村头一回合影，认记号站好13家110位',
  answer: `认每人身边的记号，从最高的梯田往下：${FAMILIES.map(([family]) => family).join('、')}，一家一层`,
  pieces: FAMILIES.flatMap(([family, , speaker, line], i) =>
    (level.groups[i + 1] ?? []).map((id, k): StripPiece => {
      const speaks = k === Math.min(speaker, (level.groups[i + 1]?.length ?? 9) - 1);
      return [id, family + WHO[k], speaks ? (VOICES[k] ?? 'man') : '', speaks ? line : '', ''];
    }),
  ),
  places: WAVES.flat().map((place) => {
    const [family = '', mark = ''] = FAMILIES[place - 1] ?? [];
    return [place, `带着${mark}的都是${family}家，站到牌子画着${mark}的那层梯田`];
  }),
  lines: {
    no1: ['太奶奶:grandma', '站错了，那是别人家爷爷'],
    no2: ['太奶奶:grandma', '看记号，别看谁长得像'],
    left100: ['太奶奶:grandma', '来十个了，我一百岁，等得起'],
    left85: ['太奶奶:grandma', '站好的先吃饼，脸别动'],
    left70: ['太奶奶:grandma', '谁把鸡带来了？算了，站前排'],
    left55: ['太奶奶:grandma', '一半了，比当年等花轿快'],
    left40: ['太奶奶:grandma', '前排蹲下……前排是我，那算了'],
    left25: ['太奶奶:grandma', '没来的喊一声，我记个名'],
    left10: ['太奶奶:grandma', '就剩十个，去饭桌边上找'],
    left1: ['太奶奶:grandma', '最后那位慢点走，全村看你呢'],
  },
  won: ['太奶奶:grandma', '机器放下，你站这儿'],
});
