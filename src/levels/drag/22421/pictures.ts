/** A laundry late on Sunday: twelve socks of six kinds, and the lines on which they meet again. */
import {
  arm,
  at,
  bench,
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
  onFeet,
  path,
  pictures,
  place,
  prop,
  put,
  roundRect,
  scene,
  shade,
  stack,
  washingMachine,
  withPlaces,
  words,
} from '../../../../kit/index.ts';

const LEG = 'M-24,-58H22V4Q24,22 42,30Q52,42 40,54Q14,66 -8,50Q-24,36 -24,14z';
const sock = (colour: string, inside: Drawing, heel = shade(colour)) =>
  centred(
    cel(LEG, colour, {
      inside: stack(inside, fill('M26,24Q60,30 48,62Q30,64 22,52z', heel), fill('M-30,-62H30V-46H-30z', heel)),
    }),
  );
const bars = (colour: string, ...ys: number[]) => line(ys.map((y) => path`M-40,${y}H50`).join(''), colour, 8);
const kinds: Record<number, Drawing> = {
  11: sock('#3FA85A', bars('#FFFFFF', -30, -12, 6)),
  31: sock(
    '#3D3550',
    stack(fill('M-2,-24L-20,-34V-14zM-2,-24L16,-34V-14z', C.red), fill(ellipse(-2, -24, 5), '#FFFFFF')),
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
      line('M-40,-4l10,-8l10,8l10,-8l10,8l10,-8l10,8', '#7CD6C4', 6),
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
const machine = (open: boolean) => stack(washingMachine({ width: 150, colour: open ? '#FFE9F0' : '#F4F7FB' }));
const string = (y: number) =>
  stack(
    line(path`M-400,${y - 10}Q0,${y + 14} 400,${y - 10}`, INK, 8),
    [-284, -188, -48, 48, 188, 284].map((x) => cel(roundRect(x - 8, y - 8, 16, 34, 4), C.orange, { line: 3.5 })),
  );

export default pictures('f22421', {
  bg: scene(
    place('washroom.lockers', {
      size: 'full',
      things: 'none',
      wall: '#CDE3EE',
      time: 'night',
      without: [
        'locker1',
        'locker2',
        'locker3',
        'locker4',
        'locker5',
        'locker6',
        'locker7',
        'bench',
        'scales',
        'window',
      ],
    }),
    put(washingMachine({ width: 140 }), 206, 1136),
    put(washingMachine({ width: 140, colour: '#DFF3E6' }), 794, 1136),
    put(
      stack(
        cel(roundRect(-150, -34, 300, 68, 14), '#3F7FD0'),
        at(words('自助洗衣 通宵', 38, { colour: '#FFFFFF' }), 0, 0),
      ),
      500,
      452,
      { lit: true },
    ),
    put(onFeet(prop('cat', 92)), 348, 1150),
    put(onFeet(prop('basket', 108)), 348, 1196),
    put(onFeet(prop('lotion-bottle', 58)), 206, 994),
    put(bench({ width: 190 }), 700, 1216),
    put(string(-304), 500, 875, { lit: true }),
    put(string(-64), 500, 875, { lit: true }),
  ),
  hand: stack(
    at(kinds[11] ?? NOTHING, 8, 56, { turn: 20 }),
    at(kinds[71] ?? NOTHING, 70, 62, { turn: -12 }),
    at(arm('open', { sleeve: '#9CC8F0', size: 1.1 }), 0, 0, { flip: true }),
  ),
  ...withPlaces(things, (thing) => at(thing, 0, 0, { opacity: 0.3 })),
  pile: centred(machine(false)),
  pileOpen: centred(machine(true)),
  banner: card.plain(
    card.ground('dots', '#9CD0E0'),
    [kinds[11] ?? NOTHING, 92, 104, { scale: 1.25, turn: -8 }],
    [at(kinds[71] ?? NOTHING, 0, 0, { flip: true }), 212, 104, { scale: 1.25, turn: 8 }],
    [words('？', 66, { colour: '#FFFFFF', line: 6 }), 152, 62],
  ),
});
