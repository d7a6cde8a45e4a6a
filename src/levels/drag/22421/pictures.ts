/** Out of the drum of a washing machine, late on Sunday: the owner's feet sleep before its round door, and the line hangs beyond. */
import {
  at,
  C,
  card,
  cel,
  centred,
  type Drawing,
  ellipse,
  fill,
  INK,
  line,
  NOTHING,
  ownScreen,
  path,
  pictures,
  prop,
  roundRect,
  shade,
  silhouette,
  stack,
  stillCat,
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
const sock = (colour: string, inside: Drawing, heel = shade(colour)) =>
  centred(
    cel(LEG, colour, {
      inside: stack(inside, fill('M26,24Q60,30 48,62Q30,64 22,52z', heel), fill('M-30,-62H30V-46H-30z', heel), looks),
    }),
  );
const bars = (colour: string, ...ys: number[]) => line(ys.map((y) => path`M-40,${y}H50`).join(''), colour, 8);
const kinds: Record<number, Drawing> = {
  11: sock('#3FA85A', bars('#FFFFFF', -34, 24, 40)),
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
  71: sock(
    '#E8618C',
    stack(
      line('M-40,-26l10,-8l10,8l10,-8l10,8l10,-8l10,8', '#FFE9B8', 6),
      line('M-40,34l10,-8l10,8l10,-8l10,8l10,-8l10,8l10,-8l10,8', '#7CD6C4', 6),
    ),
    '#B93A6A',
  ),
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
/** A sole that sleeps; in a sock it takes its colour. */
const sole = (colour: string, inside?: Drawing) =>
  stack(
    cel('M-40,-40Q-50,-96 0,-100Q50,-96 42,-36Q34,10 38,44Q36,84 0,84Q-36,84 -36,44Q-32,10 -40,-40z', colour, {
      ...(inside && { inside }),
    }),
    !inside && [
      cel(ellipse(-30, -104, 19, 22), colour),
      [-4, 15, 32].map((x, i) => cel(ellipse(x, -112 + i * 8, 12 - i, 14 - i), colour)),
      line('M-20,-44Q0,-30 22,-44M-14,40Q0,52 16,40', shade(colour, 0.25), 5),
    ],
  );
const cuff = (x: number) =>
  cel(roundRect(x - 54, 52, 108, 70, 16), '#9CC8F0', {
    inside: line(`M${x - 30},40V130M${x},40V130M${x + 30},40V130`, '#FFFFFF', 6),
  });
const feet = (left: Drawing, right: Drawing) =>
  stack(cuff(-66), cuff(66), at(left, -66, 0, { turn: -9 }), at(right, 66, 0, { turn: 9 }));
const DOOR = ellipse(500, 800, 356);
const drum = stack(
  {
    ...fill('M0,0H1000V1750H0z', '#AEB9D0'),
    svg: `<path d="M0,0H1000V1750H0z${DOOR}" fill="#AEB9D0" fill-rule="evenodd"/>`,
  },
  fill(
    Array.from(
      { length: 160 },
      (_, i) => [30 + (i % 16) * 63 + (Math.floor(i / 16) % 2) * 30, 400 + Math.floor(i / 16) * 106] as const,
    )
      .filter(([x, y]) => Math.hypot(x - 500, y - 800) > 420)
      .map(([x, y]) => ellipse(x, y, 9))
      .join(''),
    '#7F8BA8',
  ),
  line(DOOR, INK, 62),
  line(DOOR, '#59607A', 50),
  line(DOOR, '#7D86A4', 14),
  line('M250,560Q310,480 400,452', '#FFFFFF', 16, { opacity: 0.8 }),
);
/** What is still in here with us. */
const heap = stack(
  [11, 81, 41, 71, 31, 91].map((id, i) =>
    at(kinds[id] ?? NOTHING, (i - 2.5) * 44, (i % 2) * 18, { turn: [70, -40, 100, 20, -80, 130][i] ?? 0 }),
  ),
);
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
    fill('M0,0H1000V1750H0z', '#8FC7D6'),
    line(Array.from({ length: 12 }, (_, i) => `M0,${380 + i * 74}H1000M${120 + i * 74},0V1750`).join(''), '#A9D8E4', 4),
    fill('M0,960H1000V1750H0z', '#6F8FA8'),
    cel(roundRect(120, 1020, 760, 40, 10), '#C98A4E'),
    cel(roundRect(230, 1056, 30, 160, 6), '#8A5A3C'),
    cel(roundRect(740, 1056, 30, 160, 6), '#8A5A3C'),
    string(572, 330, [-203, -127, -38, 38, 127, 203]),
    string(756, 380, [-248, -172, -38, 38, 172, 248]),
    drum,
  ),
  cat: stillCat('sit', { look: -1 }),
  glove: cel(
    'M-24,40V0L-44,-16Q-50,-32 -36,-32L-24,-18V-56Q-20,-68 -12,-56V-24V-66Q-4,-78 4,-66V-24V-60Q12,-70 20,-58V-18V-44Q28,-52 34,-42V10Q34,30 26,40z',
    '#E8618C',
    { inside: fill('M-40,26H50V44H-40z', '#B93A6A') },
  ),
  bare: feet(sole('#FBCBA6'), sole('#FBCBA6')),
  dressed: feet(
    sole('#3FA85A', line('M-60,-60H60M-60,-30H60M-60,0H60', '#FFFFFF', 11)),
    sole(
      '#E8618C',
      line(
        'M-50,-50l16,-12l16,12l16,-12l16,12l16,-12l16,12M-50,-6l16,-12l16,12l16,-12l16,12l16,-12l16,12',
        '#FFE9B8',
        8,
      ),
    ),
  ),
  heart: prop('red-heart', 40),
  tear: prop('droplet', 26),
  ...SIGNS,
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
