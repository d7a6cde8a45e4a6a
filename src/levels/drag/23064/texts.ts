/*
 * Names the passengers by id in two tables and builds both the tips and the answer from them.
 */
import type { LevelTexts } from '../../../common/contract.ts';

const SHADE = {
  4: '打伞的',
  5: '戴草帽的',
  8: '吃冰棍的',
  11: '戴睡帽的',
  12: '扇扇子的',
  18: '蒙面的',
  19: '穿雨衣的',
  20: '顶报纸的',
  21: '抱风扇的',
  22: '戴斗笠的',
  23: '抱冰块的',
  26: '蒙盖头的',
  27: '包毛巾的',
};
const SUN = {
  6: '戴墨镜的',
  7: '套泳圈的',
  9: '晒被子的',
  10: '晒草药的',
  13: '抱母鸡的',
  14: '抱公鸡的',
  15: '穿泳衣的',
  16: '晒辣椒的',
  17: '晒咸鱼的',
  24: '抱葵花的',
  25: '晒盆栽的',
  28: '晒袜子的',
  29: '晒枕头的',
  30: '晒玉米的',
};
const tipsOf = (people: Readonly<Record<number, string>>, where: string) =>
  Object.entries(people).map(([id, name]) => ({ id, tips: `${name}${where}` }));

/**
 * The answer cuts the first and last character off each name, so 打伞的 leaves 伞. A new name needs a
 * verb of one character in front and 的 at the end.
 */
export default {
  title: '全船都挤在右边',
  task: '渡船快歪倒了，劝27位乘客坐回自己那边',
  tips: [...tipsOf(SHADE, '怕晒，坐左边阴凉里'), ...tipsOf(SUN, '要晒太阳，坐右边')],
  answer: `怕晒的坐左边，要晒的坐右边：${Object.values({ ...SHADE, ...SUN })
    .map((name) => name.slice(1, -1))
    .join('、')}`,
  lines: { won: ['船长:man', '看，它比你们懂船'] },
} satisfies LevelTexts;
