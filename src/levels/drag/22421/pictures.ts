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
  framed,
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
  stack,
  stillCat,
  waitingSeats,
  washingMachine,
  words,
} from '../../../../kit/index.ts';
import { COLOURS } from './colours.ts';

const LEG = 'M-24,-58H22V4Q24,22 42,30Q52,42 40,54Q14,66 -8,50Q-24,36 -24,14z';
/** Eyes and mouth on the toe: they have been looking for each other for forty minutes. */
const looks = stack(
  fill(ellipse(-8, -4, 7, 8) + ellipse(10, -4, 7, 8), '#FFFFFF'),
  line(ellipse(-8, -4, 7, 8) + ellipse(10, -4, 7, 8), INK, 3),
  fill(ellipse(-10, -3, 3.5) + ellipse(8, -3, 3.5), INK),
  line('M-5,10q6,5 12,0', INK, 3.5),
);
/** Who has just lost the other one again. */
const weeping = stack(
  fill(ellipse(-8, -6, 8, 10) + ellipse(11, -6, 8, 10), '#FFFFFF'),
  line(ellipse(-8, -6, 8, 10) + ellipse(11, -6, 8, 10), INK, 3),
  fill(ellipse(-8, -2, 4) + ellipse(11, -2, 4), INK),
  cel('M-6,16Q2,5 10,16Q2,20 -6,16z', '#8E2A3A', { line: 3 }),
);
const bow = stack(
  cel('M-4,0L-40,-28V28zM4,0L40,-28V28z', C.red, { line: 4 }),
  cel(ellipse(0, 0, 11, 13), '#FFFFFF', { line: 4 }),
);
/** What a couple has in common: each of the two bears half of it. */
const COMMON: Readonly<Record<string, Drawing>> = {
  1: prop('soccer-ball', 74),
  3: bow,
  7: prop('slightly-frowning-face', 82),
  8: prop('slightly-smiling-face', 82),
  9: prop('ewe', 80),
};
const HEART = 'M0,26C-38,0 -24,-28 0,-12C24,-28 38,0 0,26z';
/** One has given a piece of itself to the other: it bears the hole, the other one the patch. */
const MENDED: Readonly<Record<string, Drawing>> = {
  41: stack(
    cel(HEART, COLOURS[42] ?? C.purple, { line: 4 }),
    line('M-17,-10l-8,-7M17,-10l8,-7M-14,14l-8,7M14,14l8,7', '#FFFFFF', 4),
  ),
  42: stack(fill(HEART, '#F7E9DD'), line(HEART, INK, 4), line('M-8,20l-3,9M6,22l4,8', '#F7E9DD', 3)),
};
/** The wool has shrunk to a baby's, and so has its half of the sheep. */
const SHRUNK = 0.7;
/** Which sock it is: its couple, then 1 for the left one or 2 for the right one. */
const sock = (id: string, face = looks): Drawing => {
  const [couple = '', side] = id;
  const colour = COLOURS[id] ?? C.red;
  const flip = side === '1';
  const one = cel(LEG, colour, {
    inside: stack(
      fill('M26,24Q60,30 48,62Q30,64 22,52z', shade(colour, 0.1)),
      fill('M-30,-62H30V-46H-30z', shade(colour, 0.2)),
      at(COMMON[couple] ?? NOTHING, -24, -6, { flip }),
      at(MENDED[id] ?? NOTHING, 0, -16),
    ),
  });
  const whole = centred(at(stack(one, at(face, 22, 40, { scale: 0.95 })), 0, 0, { flip, scale: 1.2 }));
  return id === '92' ? framed(at(whole, -13, -21, { scale: SHRUNK }), -45, -70, 90, 140) : whole;
};
const things = Object.fromEntries(Object.keys(COLOURS).map((id) => [id, sock(id)]));
const string = (y: number, wide: number, pegs: readonly number[]) =>
  stack(
    line(path`M${500 - wide},${y - 8}Q500,${y + 14} ${500 + wide},${y - 8}`, INK, 8),
    pegs.map((x) => cel(roundRect(500 + x - 8, y - 10, 16, 36, 4), C.orange, { line: 3.5 })),
  );
/** Hangs, and reaches for the one below. */
const widow = (id: string) => {
  const colour = COLOURS[id] ?? C.red;
  return stack(
    line('M-20,-10Q-56,20 -50,74M20,-10Q58,24 56,78', INK, 18),
    line('M-20,-10Q-56,20 -50,74M20,-10Q58,24 56,78', colour, 10),
    cel(ellipse(-50, 80, 12), '#FFFFFF', { line: 4 }),
    cel(ellipse(56, 84, 12), '#FFFFFF', { line: 4 }),
    sock(id, weeping),
    [0, 1, 2].map((n) => prop('droplet', 18 + n * 4, { x: id.endsWith('1') ? -24 : 24, y: 58 + n * 26 })),
  );
};
/** They press against the glass like faces at the window of a train. */
const heap = stack(
  cel(ellipse(0, 0, 150), '#FFFFFF'),
  cel(ellipse(0, 0, 124), '#BFE6F7', {
    inside: stack(
      [
        ['31', -44, -62, 6],
        ['81', 40, -62, -6],
        ['42', -82, 20, 8],
        ['11', 82, 20, -8],
        ['71', 0, 34, 0],
      ].map(([id, x, y, turn]) =>
        at(things[String(id)] ?? NOTHING, Number(x), Number(y), { turn: Number(turn), scale: 0.86 }),
      ),
      line('M-92,-44Q-72,-92 -26,-106', '#FFFFFF', 12),
    ),
  }),
);
/** A wall of them, and all have finished for tonight. */
const DRYERS = [0, 1, 2, 3].flatMap((i) =>
  [0, 1].map((row) =>
    at(
      stack(
        fill(roundRect(-94, -104, 188, 226, 18), '#BDE6EC'),
        line(roundRect(-94, -104, 188, 226, 18), '#86BFCC', 5),
        fill(roundRect(-74, -90, 70, 18, 6) + ellipse(66, -81, 9), '#86BFCC'),
        fill(ellipse(0, 22, 76), '#86BFCC'),
        fill(ellipse(0, 22, 60), (i + row) % 3 ? '#9CD0DC' : '#F6E7A6'),
      ),
      200 + i * 200,
      560 + row * 250,
    ),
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
export default pictures('f22421', {
  bg: ownScreen(
    fill('M0,0H1000V1750H0z', '#A6D8E2'),
    line(
      Array.from({ length: 12 }, (_, i) => path`M0,${380 + i * 74}H1000M${120 + i * 74},0V1750`).join(''),
      '#BCE4EB',
      4,
    ),
    DRYERS,
    fill('M0,1010H1000V1750H0z', '#D9B79A'),
    line('M0,1010H1000', '#FFF6E6', 16),
    line(Array.from({ length: 8 }, (_, i) => path`M${i * 150},1020L${i * 230 - 280},1750`).join(''), '#C9A385', 5),
    string(572, 390, [-263, -207, -73, -17, 117, 173, 300]),
    string(756, 390, [-263, -207, -28, 28, 207, 263]),
    at(washingMachine({ width: 366 }), 690, 1372),
    at(waitingSeats({ count: 2, colour: '#F2A03C' }), 296, 1290, { scale: 1.12 }),
  ),
  cat: stillCat('sit', { look: -1 }),
  glove: cel(
    'M-24,40V0L-44,-16Q-50,-32 -36,-32L-24,-18V-56Q-20,-68 -12,-56V-24V-66Q-4,-78 4,-66V-24V-60Q12,-70 20,-58V-18V-44Q28,-52 34,-42V10Q34,30 26,40z',
    '#E8618C',
    { inside: fill('M-40,26H50V44H-40z', '#B93A6A') },
  ),
  bare: guest('左脚', { ...OWNER, mood: 'sleep', pose: 'sit', tilt: 12, armsDo: ['crossed', 'crossed'] }),
  /** Monday: he goes by the colour, and is the only one who has not noticed. */
  odd: ownScreen(
    '#FFE0A8',
    rays(900),
    fill('M0,1200H1000V1750H0z', '#D9B79A'),
    line('M0,1200H1000', '#FFF6E6', 14),
    cel(roundRect(-40, 1020, 1080, 190, 30), '#7FB3E0', { inside: fill('M-40,1020h1080v50h-1080z', '#CFE6F7') }),
    line('M100,500Q500,560 900,500', INK, 9),
    [
      [196, 3],
      [804, 8],
    ].map(([x = 0, couple = 0]) => [
      at(things[`${couple}1`] ?? NOTHING, x - 31, 586, { scale: 0.72 }),
      at(things[`${couple}2`] ?? NOTHING, x + 31, 586, { scale: 0.72 }),
    ]),
    [165, 227, 304, 696, 773, 835].map((x) => cel(roundRect(x - 9, 502, 18, 42, 4), C.orange, { line: 4 })),
    at(widow('12'), 300, 646, { scale: 1.3, turn: -4 }),
    at(widow('71'), 700, 646, { scale: 1.3, turn: 4 }),
  ),
  owner: halfHidden(guest('主人', { ...OWNER, mood: 'happy', pose: 'sit', armsDo: ['cheer', 'cheer'] }), LAP),
  legs: stack(
    [-1, 1].map((side) => [
      at(sock(side < 0 ? '11' : '72', weeping), side * 104, 190, { scale: 1.5 }),
      cel(
        path`M${side * 3},-30L${side * 74},-34Q${side * 116},-10 ${side * 122},108L${side * 34},112Q${side * 30},40 ${side * 3},-4z`,
        '#9EDCC6',
      ),
    ]),
  ),
  heart: prop('red-heart', 40),
  ...things,
  pile: heap,
  pileOpen: at(heap, 0, 0, { turn: 8 }),
  banner: card.plain(
    card.ground('dots', '#9CD0E0'),
    [things[11] ?? NOTHING, 86, 104, { scale: 1.05, turn: -8 }],
    [things[72] ?? NOTHING, 216, 104, { scale: 1.05, turn: 8 }],
    [words('？', 66, { colour: '#FFFFFF', line: 6 }), 152, 62],
  ),
});
