/** A market under the very windows from which all of this was thrown at him. */
import {
  at,
  bust,
  C,
  cel,
  clipTo,
  crowd,
  type Drawing,
  ellipse,
  fill,
  guest,
  head,
  INK,
  LOOKS,
  light,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  poster,
  priceTag,
  prop,
  rival,
  rod,
  roundRect,
  slipper,
  small,
  stack,
  stool,
  words,
} from '../../../../kit/index.ts';

const SHE: PersonOptions = { sex: 'f', hair: 'twin', hairColour: 'red', outfit: 'hoodie', colour: '#5FB8C9' };
const sock = (colour: string) =>
  cel('M-14,-34H16V8Q18,22 36,26Q46,34 38,42H4Q-16,40 -14,14z', colour, { inside: line('M-14,-20H16', '#FFF6E3', 7) });
/** A slipper that leans there with its toes up, and the window that it came from. */
const trophy = (colour: string, room: string, more?: Drawing, dent = false): Drawing =>
  stack(
    cel(roundRect(-37, -122, 74, 128, 36), light(colour, 0.6), {
      inside: fill(ellipse(0, -22, 20, 18), light(colour, 0.35)),
    }),
    cel(
      dent
        ? 'M-42,-40Q-46,-122 -14,-126Q2,-108 18,-128Q46,-120 42,-40Q0,-66 -42,-40z'
        : 'M-42,-40Q-48,-128 0,-128Q48,-128 42,-40Q0,-66 -42,-40z',
      colour,
      { inside: line('M-38,-52Q0,-78 38,-52', light(colour, 0.4), 7) },
    ),
    at(more ?? stack(), 0, -30),
    cel(roundRect(-27, 0, 54, 26, 4), '#FFD468', { line: 3.5 }),
    at(words(room, 20), 0, 13),
  );
const TROPHIES = [
  trophy(
    C.pink,
    '301',
    stack([-16, 0, 16].map((x, i) => cel(ellipse(x, -76 - (i % 2) * 12, 14), '#FFFFFF', { line: 4 }))),
  ),
  trophy(C.blue, '302', prop('adhesive-bandage', 44, { x: 4, y: -50, line: 2.5 }), true),
  trophy(
    C.green,
    '203',
    stack([-22, 22].map((x) => stack(cel(ellipse(x, -84, 15), '#FFFFFF', { line: 4 }), fill(ellipse(x, -82, 6), INK)))),
  ),
  trophy(C.orange, '204', stack(fill(ellipse(10, -58, 15, 12), INK), fill(ellipse(10, -56, 10, 8), '#FBCBA6'))),
];
const counter = (width: number, colour: string): Drawing =>
  stack(
    cel(path`M${-width / 2},10H${width / 2}V190H${-width / 2}z`, colour, {
      inside: line(path`M${-width / 2},44H${width / 2}`, '#FFF6E3', 8),
    }),
    cel(roundRect(-width / 2 - 8, -8, width + 16, 24, 6), '#E8B878'),
  );

const HOUSE = '#8A6A9E';
const FEELS = ['doubt', 'happy', 'shock', 'laugh'] as const;
const tenants = crowd(8, 12, { shadow: false }).map((who, i) => ({ ...who, mood: FEELS[i % 4] }));
const SHOES = [C.pink, C.blue, C.green, C.orange];
/** Somebody in each of them has the other one. */
const window = (i: number): Drawing => {
  const pane = roundRect(-58, -62, 116, 112, 4);
  const who = tenants[i] ?? {};
  return stack(
    cel(roundRect(-66, -70, 132, 128, 5), '#FFF6E3'),
    fill(pane, '#FFE08A'),
    clipTo(
      at(
        bust({ ...who, armsDo: [undefined, 'wave'], holds: [undefined, slipper(100, SHOES[i % 4])] }, 60),
        i % 2 ? -14 : -20,
        58,
        { scale: 0.46 },
      ),
      pane,
    ),
    line(pane, INK, 4),
    cel(roundRect(-74, 52, 148, 14, 4), '#FFF6E3'),
    at(words(`${i < 4 ? 3 : 2}0${(i % 4) + 1}`, 22, { colour: '#FFF6E3' }), 0, 84),
  );
};
const lane = ownScene(
  fill(path`M0,0H1000V780H0z`, HOUSE),
  line(Array.from({ length: 13 }, (_, i) => path`M0,${i * 42}H1000`).join(''), '#7E5F92', 4),
  fill(path`M0,0H1000V780H0z`, '#2A2260', { opacity: 0.3 }),
  [0, 1, 2, 3, 4, 5, 6, 7].map((i) => at(window(i), 182 + (i % 4) * 212, i < 4 ? 214 : 394)),
  fill(path`M0,520H1000V780H0z`, '#5E5584'),
  line('M0,520H1000', '#4A4270', 12),
  line('M0,128H1000', INK, 5),
  Array.from({ length: 12 }, (_, i) =>
    cel(ellipse(40 + i * 84, 142, 11, 14), [C.yellow, C.red, C.teal][i % 3] ?? C.red, {
      line: 4,
    }),
  ),
);
const oneLegged: PersonOptions = { shoes: 'bare', shadow: false, legsDo: [undefined, { to: [34, 74] }] };
export default pictures('f24219', {
  bg: lane,
  duan: rival(
    'duanAn',
    {
      side: 'left',
      pose: 'sit',
      wears: ['moustache'],
      hair: 'short',
      mood: 'shy',
      shoes: 'bare',
      legsDo: [undefined, { to: [-166, 46] }],
      shadow: false,
    },
    {},
  ),
  /** As in the fairy tale. */
  prince: guest('王子', {
    ...LOOKS.thief,
    side: 'right',
    pose: 'propose',
    mood: 'happy',
    armsDo: [{ to: [100, 96] }, { to: [104, 90] }],
  }),
  seat: stool({ width: 110 }),
  /** Under the very windows, and all of them want theirs back. */
  ball: ownScreen(
    fill('M0,0H1000V1750H0z', '#A98CCB'),
    line([0, 1, 2, 3, 4, 5, 6, 7].map((i) => path`M0,${440 + i * 76}H1000`).join(''), '#9A7CBE', 6),
    [0, 1, 2].map((i) => at(window(i + 1), 248 + i * 252, 540, { scale: 1.34 })),
    fill('M0,1020H1000V1750H0z', '#7E74AE'),
    line('M0,1020H1000', '#5F558F', 12),
    fill(ellipse(500, 1270, 420, 120), '#FFE9A8', { opacity: 0.7 }),
    at(
      person({
        ...SHE,
        mood: 'doubt',
        armsDo: ['hold', 'think'],
        holds: [at(sock(C.red), 0, -20), undefined],
      }),
      492,
      1090,
    ),
  ),
  fits: at(
    stack(
      cel('M-70,2Q-70,-10 -54,-10H40Q74,-10 74,8Q74,20 58,20H-52Q-70,20 -70,2z', '#FFF6E3'),
      cel('M4,-8Q14,-54 46,-50Q80,-44 76,12Q40,18 4,-8z', C.yellow, {
        inside: fill(ellipse(32, -28, 5) + ellipse(54, -30, 5) + ellipse(44, -10, 5) + ellipse(64, -10, 5), '#FFFFFF'),
      }),
    ),
    0,
    0,
    { flip: true },
  ),
  boy: rival(
    'thief',
    { look: 1 },
    { whole: ['up smug', { pose: 'give', mood: 'happy', holds: [undefined, slipper(70, C.yellow)] }, 'cheer laugh'] },
  ),
  girl: rival(
    '双双',
    { ...SHE, look: -1 },
    {
      whole: [
        'hips smug',
        'wave happy',
        'hips doubt',
        'crossed angry',
        { mood: 'doubt', armsDo: ['hold', 'think'], holds: [at(sock(C.red), 0, -20), undefined] },
      ],
    },
  ),
  ...Object.fromEntries(
    crowd(8, 5, oneLegged).map((look, i) => [
      `guest${i + 1}`,
      small(person({ ...look, mood: i % 2 ? 'happy' : 'shock' }), 0.46),
    ]),
  ),
  stall1: stack(
    counter(352, '#7A5AA8'),
    TROPHIES.map((one, i) => at(one, -129 + i * 86, 6)),
  ),
  stall2: stack(
    counter(176, '#E8704A'),
    rod('M-72,-8V-120M72,-8V-120M-80,-116H80', '#E8B878', 8),
    [C.red, C.red].map((colour, i) => at(sock(colour), -40 + i * 58, -78)),
  ),
  third: stack(line('M0,-128V-26', INK, 5), at(slipper(84, C.purple), 0, 0, { turn: 70 })),
  sock: sock(C.red),
  slipper: slipper(90, C.blue),
  head1: head(LOOKS.thief),
  head2: head(SHE),
  banner: poster(
    '#5B4A92',
    'night',
    [person({ ...LOOKS.thief, mood: 'smug', pose: 'hips', shadow: false }), 150, 268, { scale: 0.66 }],
    [TROPHIES[0] ?? stack(), 62, 150, { scale: 1.1 }],
    [TROPHIES[2] ?? stack(), 238, 150, { scale: 1.1 }],
    [priceTag('一只', { width: 110 }), 150, 148],
  ),
});
