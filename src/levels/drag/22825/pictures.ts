/** Fifteen babies fresh from the bath, fifteen cots, and fifteen families behind the glass. */
import {
  at,
  bundle,
  bust,
  C,
  card,
  cel,
  crowd,
  ellipse,
  fill,
  line,
  type PersonOptions,
  pictures,
  place,
  prop,
  put,
  roundRect,
  scene,
  small,
  stack,
  WOOD,
  words,
} from '../../../../kit/index.ts';

const BABIES: [toy: string, colour: string, look: PersonOptions][] = [
  ['duck', '#FFE07A', { face: { eyes: 'down', brow: 0, lift: 0, mouth: 'laugh' } }],
  ['automobile', '#FFB08A', { mood: 'angry' }],
  ['rocket', '#B9C4F5', { mood: 'sleep' }],
  ['cherries', '#FFC3D6', { mood: 'calm', hair: 'mohawk' }],
  ['fish', '#A9E0F2', { mood: 'shock' }],
  ['strawberry', '#F9B4C0', { mood: 'laugh' }],
  ['sailboat', '#BFE3FF', { mood: 'doubt' }],
  ['crescent-moon', '#9FA8E8', { mood: 'wink' }],
  ['banana', '#FFF0A8', { mood: 'happy' }],
  ['blossom', '#E9C3F5', { mood: 'talk' }],
  ['butterfly', '#FFCF8A', { mood: 'smug' }],
  ['star', '#C9B8F0', { mood: 'cry' }],
];
const BEAR: (typeof BABIES)[number] = ['teddy-bear', '#BFE8C0', { mood: 'shy' }];
const baby = ([toy, colour, look]: (typeof BABIES)[number]) =>
  at(stack(bundle(look, colour), prop(toy, 46, { y: 44, line: 3.5 })), 0, 0, { scale: 0.66 });
const sign_ = ([toy, colour]: (typeof BABIES)[number]) =>
  stack(cel('M-36,-22Q0,-34 36,-22V34Q0,44 -36,34z', colour, { line: 3.5 }), prop(toy, 40, { y: 4, line: 3.5 }));
const cot = stack(
  cel(roundRect(-60, -50, 120, 96, 22), '#F7F9FF'),
  fill(roundRect(-48, -40, 96, 74, 16), '#D5E4F5'),
  cel(roundRect(-64, 26, 128, 30, 10), '#9CC8E8'),
);
const order = [0, 1, -1, 2, 3, 4, 5, 6, -1, 7, -1, 8, 9, 10, 11];
const cots = stack(order.map((_, i) => at(cot, ((i % 5) - 2) * 142, (Math.floor(i / 5) - 1) * 134)));
const relatives = crowd(9, 6);

export default pictures('f22825', {
  bg: scene(
    place('hospital.cots', {
      size: 'full',
      time: 'dawn',
      things: 'none',
      without: ['cot1', 'cot2', 'cot3', 'cot4', 'window', 'glass'],
    }),
    put(
      cel(roundRect(-378, -120, 756, 150, 4), '#BFD8F0', {
        inside: line('M-330,40L-240,-140M80,40L170,-140', '#FFFFFF', 16, { opacity: 0.5 }),
      }),
      500,
      575,
    ),
  ),
  family: stack(
    relatives.map((look, i) =>
      at(
        small(
          bust({ ...look, mood: i % 3 ? 'happy' : 'love', look: 1, armsDo: [undefined, i % 2 ? 'wave' : 'up'] }, 70),
          0.48,
        ),
        -252 + i * 62,
        i % 2 ? 0 : 6,
      ),
    ),
  ),
  cots,
  doll: stack(cel(roundRect(-60, 34, 120, 16, 4), WOOD.rail), prop('nesting-dolls', 78, { y: -4 })),
  blind: cel(roundRect(-66, -58, 132, 112, 6), '#F5E6C8', {
    inside: line('M-70,-36H70M-70,-14H70M-70,8H70M-70,30H70', '#D9C49A', 5),
  }),
  wave: at(
    stack(cel(roundRect(-46, -24, 92, 46, 12), '#FFFFFF', { line: 3.5 }), words('教具', 30, { colour: C.red })),
    0,
    0,
  ),
  teach: stack(
    cel(ellipse(0, 0, 126), '#CFE6FA', { line: 7 }),
    prop('nesting-dolls', 170, { y: -10 }),
    at(stack(cel(roundRect(-62, -30, 124, 58, 14), '#FFFFFF'), words('教具', 40, { colour: C.red })), 62, 78, {
      turn: -6,
    }),
  ),
  ...Object.fromEntries(
    BABIES.flatMap((one, i) => [
      [`${i + 1}`, baby(one)],
      [`${i + 1}place`, sign_(one)],
    ]),
  ),
  ...Object.fromEntries(
    [52, 53, 54].flatMap((id) => [
      [`${id}`, baby(BEAR)],
      [`${id}place`, sign_(BEAR)],
    ]),
  ),
  banner: card.row(C.teal, at(baby(BEAR), 0, 0, { scale: 1.2 }), at(baby(BABIES[3] ?? BEAR), 0, 0, { scale: 1.2 }), {
    place: 2,
    count: 3,
    y: 84,
  }),
});
