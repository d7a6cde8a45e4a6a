/** The people of 柿子巷9号: they always look the same; a level adds mood and pose. */

import type { PersonName } from '../../src/framework/constant/people.ts';
import { at, clipTo, type Drawing, onFeet, prop, roundRect, stack } from '../draw/index.ts';
import {
  alive,
  type BodyLook,
  type Looks,
  type MoveLook,
  quarrelling,
  rig,
  rigOf,
  type Worn,
} from '../figures/index.ts';
import {
  ANIMALS,
  type AnimalName,
  head,
  headOf,
  type Mood,
  type PersonOptions,
  person,
  piecesOf,
} from '../people/index.ts';
import type { Rig } from '../recipes.ts';

export { awaited } from './awaited.ts';
export { type CatOptions, type CatPose, cat, dog, pawPrint, stillCat } from './cat.ts';
export { crowd, throng } from './crowd.ts';
export { nobody, PORTRAIT, portrait, standIn } from './portrait.ts';
export { tucked } from './tucked.ts';
export { type Dressed, dressUp, type Garment } from './wardrobe.ts';

export const LOOKS = {
  xuKe: { sex: 'f', hair: 'long', hairColour: 'brown', outfit: 'skirt' },
  chengNuo: { hair: 'short', outfit: 'hoodie' },
  chengGuo: { age: 'child', hair: 'spiky', outfit: 'kid' },
  yanLi: { sex: 'f', hair: 'bob', hairColour: 'chestnut', outfit: 'shirt', colour: '#35BDB2', legs: '#4A4763' },
  grandma: { sex: 'f', age: 'old', hair: 'bun', outfit: 'granny', wears: ['glasses'] },
  grandpa: { age: 'old', hair: 'curly', hairColour: 'white', outfit: 'vest', wears: ['moustache'] },
  heManyi: { sex: 'f', hair: 'wavy', outfit: 'dress', colour: '#E8455E', wears: ['flower'] },
  boss: { age: 'old', hair: 'bald', outfit: 'suit', weight: 0.8, wears: ['moustache'] },
  landlady: { sex: 'f', hair: 'curly', hairColour: 'red', outfit: 'granny', colour: '#5CC94C', weight: 0.5 },
  rider: { skin: 'tan', hair: 'crew', outfit: 'tee', colour: '#9B78F0', wears: [['cap', '#9B78F0']] },
  doctor: { sex: 'f', hair: 'tail', outfit: 'doctor', wears: ['glasses'] },
  duanAn: {
    hairColour: 'brown',
    outfit: 'suit',
    colour: '#C98A4E',
    legs: '#7A4632',
    wears: ['moustache', ['cap', '#8A5A3C']],
  },
  thief: { outfit: 'hoodie', colour: '#5B4A72', legs: '#43304A', wears: [['cap', '#43304A']] },
  jiaHao: { hair: 'spiky', hairColour: 'blonde', outfit: 'suit', colour: '#FF86AE', legs: '#FFF6E3' },
  teacher: { sex: 'f', hair: 'bun', outfit: 'shirt', colour: '#FFE3EC', legs: '#3F4A7D', wears: ['glasses'] },
  zhongLi: { sex: 'f', hair: 'bob', hairColour: 'blue', outfit: 'hoodie', colour: '#FFCB3D', legs: '#4B5FA8' },
  /** She floats. */
  ghost: { sex: 'f', hair: 'long', hairColour: 'white', skin: '#DDE3FA', outfit: 'gown', shadow: false },
} satisfies Record<string, PersonOptions>;

export type CastName = keyof typeof LOOKS;

/** What they are called in the levels' lines. */
const NAMES: Record<CastName, PersonName> = {
  xuKe: '许可',
  chengNuo: '程诺',
  chengGuo: '程果',
  yanLi: '严丽',
  grandma: '鲍奶奶',
  grandpa: '程爷爷',
  heManyi: '何曼仪',
  boss: '郝尚良',
  landlady: '方冬梅',
  rider: '马尚',
  doctor: '梅诗',
  duanAn: '段安',
  thief: '施守',
  jiaHao: '贾豪',
  teacher: '宋芬',
  zhongLi: '钟立',
  ghost: '白帕',
};

/** One of the house, as this level needs them. */
export const cast = (name: CastName, more: PersonOptions = {}): Drawing => person({ ...LOOKS[name], ...more });

/** The small face of one of the house, to stand beside their name: `faceOf('xuKe', 'shock')`. */
export const faceOf = (name: CastName, mood: Mood): Drawing =>
  clipTo(at(head({ ...LOOKS[name], mood }), 0, 0, { scale: 0.42 }), roundRect(-38, -31, 76, 60, 22));

const named = (name: CastName, { parts, figure }: Rig): Rig => ({ parts, figure: { ...figure, who: NAMES[name] } });

/** One of the house in a pose, breathing; talks when a line of theirs is heard. */
export const live = (name: CastName, more: PersonOptions = {}): Rig => named(name, alive({ ...LOOKS[name], ...more }));

/** One of the house with moves of the common library, besides resting and talking. */
export const acting = (name: CastName, more: PersonOptions, moves: Readonly<Record<string, MoveLook>>): Rig =>
  named(name, rig({ ...LOOKS[name], ...more }, { ...moves, idle: 'idle', talk: 'talk' }));

/** Somebody of this level alone, breathing; talks when a line of that name is heard: `guest('王姨', { sex: 'f' })`. */
export function guest(who: string, look: PersonOptions): Rig {
  const { parts, figure } = alive(look);
  return { parts, figure: { ...figure, who } };
}

/**
 * Somebody of whom parts are not as they should be, breathing and talking. Each part lists its looks, the first one is seen at the start;
 * after a single look comes the person's own: `repaired('程诺', NUO, { head: ['left', 'happy'], leftArm: ['cheer'] })`.
 * Things sit where they are said to, and go or change: `{ leaf: ['hair', prop('fallen-leaf', 40)] }`.
 */
export function repaired(
  who: CastName | (string & {}),
  look: PersonOptions,
  looks: Looks,
  things: Readonly<Record<string, Worn>> = {},
): Rig {
  const isCast = Object.hasOwn(LOOKS, who);
  const { parts, figure } = alive(isCast ? { ...LOOKS[who as CastName], ...look } : look, looks, things);
  return { parts, figure: { ...figure, who: isCast ? NAMES[who as CastName] : who } };
}

/**
 * Somebody who is one way and then the other: `pairOf('grandpa', 'cold', 'warm')`. States, clothes, poses or any options;
 * the step `wear('grandpa', 'whole')` changes them.
 */
export const pairOf = (who: CastName, first: BodyLook, then: BodyLook, more: PersonOptions = {}): Rig =>
  repaired(who, more, { whole: [first, then] });

/**
 * An animal on two legs, in somebody's clothes: `upright('fox', { outfit: 'suit' })`. Origin between its feet.
 * To let it live: `guest('狐狸', { animal: 'fox', outfit: 'suit' })`. Other icons than the kit's animals lend only their head.
 */
export function upright(animal: AnimalName | (string & {}), look: PersonOptions = {}, size = 150): Drawing {
  if (Object.hasOwn(ANIMALS, animal)) return person({ ...look, animal: animal as AnimalName });
  const { x, y, width, height } = headOf(look);
  const body = piecesOf(look).flatMap(({ part, drawing }) => (part === 'head' ? [] : [drawing]));
  return stack(body, prop(animal, size, { x: x + width / 2, y: y + height / 2 - 4 }));
}

/** An animal or a thing that breathes, hops while it speaks, and starts: `creature('经理', prop('cat', 140))`. It stands on its foot. */
export function creature(who: string, drawing: Drawing): Rig {
  const { parts, figure } = rigOf(onFeet(drawing), {
    idle: 'breathe',
    talk: 'bounce',
    gasp: 'shake',
    hit: 'shake',
    cheer: 'bounce',
    sulk: 'still',
  });
  return { parts, figure: { ...figure, who } };
}

/**
 * A creature with several looks, drawn around one foot; the first is seen at the start, `wear('dragon', 'whole', 1)` shows the next:
 * `moody('火龙', [angry, pleased])`.
 */
export function moody(who: string, looks: readonly Drawing[]): Rig {
  const [first = stack()] = looks;
  const { figure } = creature(who, first);
  return {
    parts: Object.fromEntries(looks.map((drawing, i) => [`look${i}`, drawing])),
    figure: {
      ...figure,
      slots: looks.map((_, i) => ({ name: `look${i}`, bone: 'thing', picture: `look${i}`, when: { whole: i } })),
      looks: { whole: looks.length },
    },
  };
}

/**
 * Somebody in a war of words, of the house or of this level alone: `rival('yanLi', { pose: 'hips' })`, `rival('王姨', { sex: 'f' })`.
 * Looks and things change as those of `repaired` do.
 */
export function rival(
  who: CastName | (string & {}),
  look: PersonOptions = {},
  looks?: Looks,
  things?: Readonly<Record<string, Worn>>,
): Rig {
  const isCast = Object.hasOwn(LOOKS, who);
  const { parts, figure } = quarrelling(isCast ? { ...LOOKS[who as CastName], ...look } : look, looks, things);
  return { parts, figure: { ...figure, who: isCast ? NAMES[who as CastName] : who } };
}
