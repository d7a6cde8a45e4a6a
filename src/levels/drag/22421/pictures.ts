/** A laundry late on Sunday: the owner sleeps beside the machine, his feet are bare, and six couples look for each other. */
import {
  at,
  C,
  card,
  cel,
  centred,
  type Drawing,
  ellipse,
  fill,
  fit,
  guest,
  halfHidden,
  INK,
  line,
  NOTHING,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  prop,
  rays,
  roundRect,
  shade,
  silhouette,
  stack,
  stillCat,
  waitingSeats,
  washingMachine,
  withPlaces,
  words,
} from '../../../../kit/index.ts';

const LEG = 'M-24,-58H22V4Q24,22 42,30Q52,42 40,54Q14,66 -8,50Q-24,36 -24,14z';
/** They have been looking for each other for forty minutes. */
const looks = stack(
  fill(ellipse(-11, -6, 9, 10) + ellipse(13, -6, 9, 10), '#FFFFFF'),
  line(ellipse(-11, -6, 9, 10) + ellipse(13, -6, 9, 10), INK, 3),
  fill(ellipse(-8, -5, 4.5) + ellipse(16, -5, 4.5), INK),
  line('M-6,14q7,7 14,0', INK, 4),
);
/** Who has just lost the other one again. */
const weeping = stack(
  fill(ellipse(-11, -8, 10, 12) + ellipse(14, -8, 10, 12), '#FFFFFF'),
  line(ellipse(-11, -8, 10, 12) + ellipse(14, -8, 10, 12), INK, 3),
  fill(ellipse(-8, -2, 5) + ellipse(17, -2, 5), INK),
  cel('M-8,26Q2,10 14,26Q2,32 -8,26z', '#8E2A3A', { line: 3 }),
);
const sock = (colour: string, inside: Drawing, heel = shade(colour), face = looks) =>
  centred(
    cel(LEG, colour, {
      inside: stack(inside, fill('M26,24Q60,30 48,62Q30,64 22,52z', heel), fill('M-30,-62H30V-46H-30z', heel), face),
    }),
  );
const bars = (colour: string, ...ys: number[]) => line(ys.map((y) => path`M-40,${y}H50`).join(''), colour, 8);
const stripes = bars('#FFFFFF', -34, 24, 40);
const zigzag = stack(
  line('M-40,-26l10,-8l10,8l10,-8l10,8l10,-8l10,8', '#FFE9B8', 6),
  line('M-40,34l10,-8l10,8l10,-8l10,8l10,-8l10,8l10,-8l10,8', '#7CD6C4', 6),
);
const kinds: Record<number, Drawing> = {
  11: sock('#3FA85A', stripes),
  31: sock(
    '#3D3550',
    stack(fill('M0,30L-20,20V42zM0,30L20,20V42z', C.red), fill(ellipse(0, 30, 6), '#FFFFFF')),
    '#2A2440',
  ),
  41: stack(
    sock(C.yellow, bars(C.orange, -22)),
    cel(ellipse(38, 30, 13, 11), '#FBCBA6', { line: 4 }),
    cel(ellipse(24, 38, 8, 7), '#FBCBA6', { line: 3.5 }),
  ),
  71: sock('#E8618C', zigzag, '#B93A6A'),
  81: sock('#FFFFFF', bars('#3F7FD0', -34, -24), '#DDE3F5'),
  91: sock('#C9A57A', line('M-16,-60V50M0,-60V56M16,-60V56', '#A8845A', 5), '#A8845A'),
};
const things = Object.fromEntries(
  Object.entries(kinds).flatMap(([id, one]) => [
    [id, one],
    [String(Number(id) + 1), id === '91' ? at(one, 0, 0, { scale: 0.62 }) : at(one, 0, 0, { flip: true })],
  ]),
);
const string = (y: number, wide: number, pegs: readonly number[]) =>
  stack(
    line(path`M${500 - wide},${y - 8}Q500,${y + 14} ${500 + wide},${y - 8}`, INK, 8),
    pegs.map((x) => cel(roundRect(500 + x - 8, y - 10, 16, 36, 4), C.orange, { line: 3.5 })),
  );
/** Hangs, and reaches for the one below. */
const widow = (colour: string, pattern: Drawing, heel: string) =>
  stack(
    line('M-20,-10Q-56,20 -50,74M20,-10Q58,24 56,78', INK, 18),
    line('M-20,-10Q-56,20 -50,74M20,-10Q58,24 56,78', colour, 10),
    cel(ellipse(-50, 80, 12), '#FFFFFF', { line: 4 }),
    cel(ellipse(56, 84, 12), '#FFFFFF', { line: 4 }),
    sock(colour, pattern, heel, weeping),
    [-29, 15].map((x) => [0, 1, 2].map((n) => prop('droplet', 20 + n * 4, { x: x - n * 2, y: 10 + n * 34 }))),
  );
/** On a foot of his, and quite as sad. */
const worn = (colour: string, pattern: Drawing, heel: string) => sock(colour, pattern, heel, weeping);
const GREEN = ['#3FA85A', stripes, shade('#3FA85A')] as const;
const PINK = ['#E8618C', zigzag, '#B93A6A'] as const;
/** What is still in here with us. */
const heap = stack(
  [11, 81, 41, 71, 31, 91].map((id, i) =>
    at(kinds[id] ?? NOTHING, (i - 2.5) * 44, (i % 2) * 18, { turn: [70, -40, 100, 20, -80, 130][i] ?? 0 }),
  ),
);
const OWNER: PersonOptions = {
  hair: 'spiky',
  outfit: 'pyjamas',
  colour: '#9CC8F0',
  shoes: 'bare',
  shadow: false,
};
/** Where he ends who sits on his bed: the legs are drawn for themselves. */
const LAP = 96;
/** Pegged to the line between two who belong together. */
const tag = (thing: Drawing) => stack(cel(roundRect(-30, -28, 60, 58, 8), '#FFF9EA', { line: 4 }), fit(thing, 46, 44));
const SIGNS: Record<string, Drawing> = {
  sign1: prop('soccer-ball', 46),
  sign3: prop('ring', 46),
  sign4: stack(
    cel('M-24,22Q-32,-6 -14,-8H16Q30,-4 24,22z', '#FBCBA6', { line: 4 }),
    cel(ellipse(-14, -11, 11, 13), '#FBCBA6', { line: 4, inside: fill(ellipse(-14, -19, 6, 5), '#FFE9DC') }),
    [4, 16, 26].map((x, i) => cel(ellipse(x, -13 + i * 5, 7.5 - i, 9 - i), '#FBCBA6', { line: 4 })),
  ),
  sign7: prop('yarn', 48),
  sign8: prop('school', 48),
  sign9: prop('ewe', 50),
};

export default pictures('f22421', {
  bg: ownScreen(
    fill('M0,0H1000V1750H0z', '#A6D8E2'),
    line(
      Array.from({ length: 12 }, (_, i) => path`M0,${380 + i * 74}H1000M${120 + i * 74},0V1750`).join(''),
      '#BCE4EB',
      4,
    ),
    fill('M0,1010H1000V1750H0z', '#D9B79A'),
    line('M0,1010H1000', '#FFF6E6', 16),
    line(Array.from({ length: 8 }, (_, i) => path`M${i * 150},1020L${i * 230 - 280},1750`).join(''), '#C9A385', 5),
    string(572, 390, [-203, -127, -38, 38, 127, 203, 306]),
    string(756, 390, [-248, -172, -38, 38, 172, 248]),
    at(washingMachine({ width: 260 }), 678, 1292),
    at(waitingSeats({ count: 2, colour: '#F2A03C' }), 296, 1290, { scale: 1.12 }),
  ),
  cat: stillCat('sit', { look: -1 }),
  glove: cel(
    'M-24,40V0L-44,-16Q-50,-32 -36,-32L-24,-18V-56Q-20,-68 -12,-56V-24V-66Q-4,-78 4,-66V-24V-60Q12,-70 20,-58V-18V-44Q28,-52 34,-42V10Q34,30 26,40z',
    '#E8618C',
    { inside: fill('M-40,26H50V44H-40z', '#B93A6A') },
  ),
  bare: guest('左脚', { ...OWNER, mood: 'sleep', pose: 'sit', tilt: 12, armsDo: ['crossed', 'crossed'] }),
  /** Monday: one of each, and he is the only one who has not noticed. */
  odd: ownScreen(
    '#FFE0A8',
    rays(900),
    fill('M0,1200H1000V1750H0z', '#D9B79A'),
    line('M0,1200H1000', '#FFF6E6', 14),
    cel(roundRect(60, 1020, 880, 190, 30), '#7FB3E0', { inside: fill('M60,1020h880v50h-880z', '#CFE6F7') }),
    cel(roundRect(690, 950, 190, 96, 36), '#FFFFFF'),
    line('M100,500Q500,560 900,500', INK, 9),
    [
      [176, 31],
      [824, 81],
    ].map(([x = 0, id = 0]) => [
      at(kinds[id] ?? NOTHING, x - 30, 588, { scale: 0.9, turn: -6 }),
      at(at(kinds[id] ?? NOTHING, 0, 0, { flip: true }), x + 30, 588, { scale: 0.9, turn: 6 }),
    ]),
    [150, 202, 296, 704, 798, 850].map((x) => cel(roundRect(x - 9, 502, 18, 42, 4), C.orange, { line: 4 })),
    at(widow(...GREEN), 300, 646, { scale: 1.5, turn: -4 }),
    at(at(widow(...PINK), 0, 0, { flip: true }), 700, 646, { scale: 1.5, turn: 4 }),
  ),
  owner: halfHidden(guest('主人', { ...OWNER, mood: 'happy', pose: 'sit', armsDo: ['cheer', 'cheer'] }), LAP),
  legs: stack(
    [-1, 1].map((side) => [
      at(at(side < 0 ? worn(...GREEN) : worn(...PINK), 0, 0, { flip: side < 0 }), side * 116, 186, { scale: 1.65 }),
      cel(path`M${side * 4},-26L${side * 74},-30Q${side * 104},-20 ${side * 148},96L${side * 62},112z`, '#9EDCC6'),
    ]),
  ),
  heart: prop('red-heart', 40),
  ...Object.fromEntries(Object.entries(SIGNS).map(([name, thing]) => [name, tag(thing)])),
  ...withPlaces(things, (thing) => at(silhouette(thing, '#FFFFFF'), 0, 0, { opacity: 0.5 })),
  pile: centred(heap),
  pileOpen: centred(heap),
  banner: card.plain(
    card.ground('dots', '#9CD0E0'),
    [kinds[11] ?? NOTHING, 92, 104, { scale: 1.25, turn: -8 }],
    [at(kinds[71] ?? NOTHING, 0, 0, { flip: true }), 212, 104, { scale: 1.25, turn: 8 }],
    [words('？', 66, { colour: '#FFFFFF', line: 6 }), 152, 62],
  ),
});
