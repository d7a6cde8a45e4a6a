/** The people of 柿子巷9号: they always look the same; a level adds mood and pose. */
import type { Drawing } from '../draw/index.ts';
import { alive } from '../figures/index.ts';
import { type PersonOptions, person } from '../people/index.ts';
import type { Rig } from '../recipes.ts';

export const LOOKS = {
  /** 许可 */
  xuKe: { sex: 'f', hair: 'long', hairColour: 'brown', outfit: 'skirt' },
  /** 程诺 */
  chengNuo: { hair: 'short', outfit: 'hoodie' },
  /** 程果 */
  chengGuo: { age: 'child', hair: 'spiky', outfit: 'kid' },
  /** 严丽 */
  yanLi: { sex: 'f', hair: 'bob', hairColour: 'chestnut', outfit: 'shirt', colour: '#35BDB2', legs: '#4A4763' },
  /** 鲍奶奶 */
  grandma: { sex: 'f', age: 'old', hair: 'bun', outfit: 'granny', wears: ['glasses'] },
  /** 程爷爷 */
  grandpa: { age: 'old', hair: 'curly', hairColour: 'white', outfit: 'vest', wears: ['moustache'] },
  /** 何曼仪 */
  heManyi: { sex: 'f', hair: 'wavy', outfit: 'dress', colour: '#E8455E', wears: ['flower'] },
  /** 郝尚良 */
  boss: { age: 'old', hair: 'bald', outfit: 'suit', weight: 0.8, wears: ['moustache'] },
  /** 方冬梅 */
  landlady: { sex: 'f', hair: 'curly', hairColour: 'red', outfit: 'granny', colour: '#5CC94C', weight: 0.5 },
  /** 马尚 */
  rider: { skin: 'tan', hair: 'crew', outfit: 'tee', colour: '#9B78F0', wears: [['cap', '#9B78F0']] },
  /** 梅诗 */
  doctor: { sex: 'f', hair: 'tail', outfit: 'doctor', wears: ['glasses'] },
  /** 段安 */
  duanAn: {
    hairColour: 'brown',
    outfit: 'suit',
    colour: '#C98A4E',
    legs: '#7A4632',
    wears: ['moustache', ['cap', '#8A5A3C']],
  },
  /** 施守 */
  thief: { outfit: 'hoodie', colour: '#5B4A72', legs: '#43304A', wears: [['cap', '#43304A']] },
  /** 贾豪 */
  jiaHao: { hair: 'spiky', hairColour: 'blonde', outfit: 'suit', colour: '#FF86AE', legs: '#FFF6E3' },
  /** 宋芬 */
  teacher: { sex: 'f', hair: 'bun', outfit: 'shirt', colour: '#FFE3EC', legs: '#3F4A7D', wears: ['glasses'] },
  /** 钟立 */
  zhongLi: { sex: 'f', hair: 'bob', hairColour: 'blue', outfit: 'hoodie', colour: '#FFCB3D', legs: '#4B5FA8' },
  /** 白帕, who floats */
  ghost: { sex: 'f', hair: 'long', hairColour: 'white', skin: '#DDE3FA', outfit: 'gown', shadow: false },
} satisfies Record<string, PersonOptions>;

export type CastName = keyof typeof LOOKS;

/** One of the house, as this level needs them. */
export const cast = (name: CastName, more: PersonOptions = {}): Drawing => person({ ...LOOKS[name], ...more });

/** The same, breathing: a figure that talks when its lines are heard. */
export const live = (name: CastName, more: PersonOptions = {}): Rig => alive({ ...LOOKS[name], ...more });
