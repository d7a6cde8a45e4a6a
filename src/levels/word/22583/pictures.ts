/** A wedding dinner in autumn; the host is neutral, as far as milk tea allows. */
import {
  at,
  type BodyLook,
  C,
  card,
  cel,
  ellipse,
  fill,
  glowing,
  line,
  type PersonOptions,
  pictures,
  place,
  prop,
  rival,
  roundRect,
  scene,
  stack,
  type Worn,
} from '../../../../kit/index.ts';

const HE: PersonOptions = { hair: 'short', outfit: 'suit', colour: '#4A4763' };
const SHE: PersonOptions = {
  sex: 'f',
  hair: 'wavy',
  hairColour: 'brown',
  outfit: 'gown',
  colour: '#FFFFFF',
  wears: ['veil'],
};

const cream = (size: number) =>
  stack(
    cel(ellipse(0, 0, size, size * 0.72) + ellipse(size * 0.8, size * 0.5, size * 0.42), '#FFFFFF', { line: 4 }),
    fill(ellipse(-size * 0.2, -size * 0.15, size * 0.3, size * 0.2), '#FFD9E6'),
  );

/** What flies from the table, and sticks. */
const MESS = {
  candy: prop('candy', 58, { turn: 24 }),
  cream: cream(20),
  sauce: cream(26),
  cake: prop('shortcake', 92),
  candle: prop('candle', 54),
  peanut: prop('peanuts', 50),
};
const red = cel('M-14,0h28l6,54l-12,-8l-8,10l-8,-10l-12,8z', '#E8455E', { line: 4 });

const worn: Record<string, Worn> = {
  corsage: ['chest', at(stack(red, prop('rose', 40)), 30, 6)],
  candy: ['hair', false, at(MESS.candy, -48, 22)],
  cream: ['face', false, at(MESS.cream, 38, 22)],
  sauce: ['chest', false, at(MESS.sauce, -22, 16)],
  cake: ['hair', false, at(MESS.cake, 10, -16)],
  candle: ['hair', false, at(MESS.candle, 12, -72)],
  peanut: ['face', false, at(MESS.peanut, -50, 30)],
  sparks: ['hair', false, at(prop('sparkles', 60), -62, 0)],
  medal: ['chest', false, at(prop('sports-medal', 62), -18, 4)],
  stars: ['hair', false, at(prop('sparkles', 52), 78, 20)],
  crown: ['hair', false, at(prop('crown', 92), 0, -18)],
};

/** As it comes, then better and better, then worse and worse. */
const FACES: readonly BodyLook[] = [
  'hold calm',
  'wave happy',
  'hips smug',
  'up laugh',
  'shrug doubt',
  'cover scared',
  'cheeks cry',
];

export default pictures('f22583', {
  bg: scene(place('wedding', {})),
  man: rival('新郎', { ...HE, look: 1 }, { whole: FACES }, worn),
  girl: rival('新娘', { ...SHE, look: -1 }, { whole: FACES }, worn),
  zhongLi: rival('zhongLi', {
    armsDo: ['shrug', 'phone'],
    mood: 'calm',
    holds: [prop('microphone', 64), at(prop('bubble-tea', 88), -6, 10, { turn: -14 })],
  }),
  ...MESS,
  glow: glowing(fill(ellipse(0, 0, 120), '#FFF3B0')),
  arrow: cel('M-16,-30h32v28h22L0,34L-38,-2h22z', '#FFD43B'),
  desk: stack(
    cel('M-124,0H124V150H-124z', '#D9404E', { inside: line('M-124,22H124', '#FFD43B', 7) }),
    cel(roundRect(-58, 32, 116, 66, 16), '#FFF6E3'),
  ),
  table: stack(
    cel('M-136,0H136V150H-136z', '#B8323F', { inside: line('M-136,22H136', '#FFD43B', 7) }),
    cel(ellipse(0, -4, 112, 26), '#FFFFFF'),
    prop('fish', 120, { y: -28, turn: -8 }),
    line('M-30,-40l26,12M-6,-46l20,16M14,-44l22,10', '#5CC94C', 6),
  ),
  banner: card.rivals(
    C.pink,
    { ...HE, mood: 'smug', wears: ['crown'] },
    { ...SHE, mood: 'scared', wears: ['veil', 'cream'] },
    prop('bubble-tea', 130),
  ),
});
