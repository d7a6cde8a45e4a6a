/** The doctor's bus in the lane; the queue outside has one story. */
import {
  at,
  C,
  cel,
  ellipse,
  fill,
  gradient,
  hand,
  head,
  LOOKS,
  line,
  path,
  pictures,
  poster,
  prop,
  rival,
  roundRect,
  stack,
  underWay,
  words,
} from '../../../../kit/index.ts';

const glass = stack(
  cel(roundRect(-96, -180, 192, 360, 8), '#9AA6C4'),
  fill(roundRect(-82, -166, 164, 332, 4), gradient(['#D6F3FF', '#A8DCF0'])),
  line('M-60,-60L20,-150M-60,0L60,-130', '#FFFFFF', 10, { opacity: 0.8 }),
  cel(roundRect(58, -10, 12, 66, 6), C.yellow, { line: 3.5 }),
);
const smear = (path: string, width = 8) => line(path, '#5F86A0', width);
/** What each of them has left on the glass. */
const PRINTS = [
  smear(ellipse(0, 0, 27) + ellipse(0, 0, 17), 6),
  smear('M-34,4Q0,-12 34,4', 13),
  stack(smear(ellipse(0, 0, 24, 18), 9), fill(ellipse(0, 0, 12, 8), '#5F86A0')),
  smear(ellipse(-18, 0, 14) + ellipse(18, 0, 14), 7),
  fill([-20, 12].flatMap((x) => [-20, 12].map((y) => roundRect(x, y, 12, 12, 2))).join(''), '#5F86A0'),
  line('M-24,0L-6,20L28,-22', '#E0453A', 10),
  words('三块', 32, { colour: '#5F86A0' }),
  smear('M-30,-12Q-10,-30 0,-8T30,-12M-30,14Q-10,-4 0,18T30,14', 7),
];
const bump = cel(ellipse(0, 8, 13, 11), '#F0523A', { line: 4 });
const noodles = stack(line('M-34,-8q8,18 0,36M-18,-16q8,26 0,58M2,-16q8,22 0,50M20,-14q8,24 0,44', '#F5D98A', 8), bump);
const flat = stack(cel(ellipse(0, 0, 74, 13), '#8A5A3C'), cel('M-40,-4Q0,-22 40,-4z', '#A06A48'));
const lens = (side: number) =>
  stack(line(`M${side * 20},-6H${side * 46}`, '#3D2436', 7), cel(ellipse(0, 0, 22, 18), '#3A3552'));
/** It once had four. */
const chairOfThree = stack(
  cel(roundRect(-40, -96, 80, 60, 8), '#C98A4E'),
  cel(roundRect(-46, -34, 92, 20, 6), '#D9A066'),
  cel(roundRect(-42, -14, 14, 52, 4), '#A9744A'),
  cel(roundRect(-8, -14, 14, 46, 4), '#A9744A'),
);

export default pictures('f23723', {
  ...underWay('bg', 'bus', { time: 'evening' }),
  board: glass,
  ...Object.fromEntries(PRINTS.map((print, i) => [`print${i + 1}`, print])),
  plaster: prop('adhesive-bandage', 66),
  boy: rival('doctor', { pose: 'crossed', look: 1 }, { head: ['doubt', 'shock', 'smug', 'scared'] }),
  ren1: rival('rider', {
    mood: 'dizzy',
    pose: 'hold',
    bears: { face: noodles },
    holds: [undefined, prop('bowl-with-spoon', 84)],
  }),
  ren2: rival(
    'duanAn',
    { mood: 'dizzy', pose: 'shrug', wears: ['moustache'], bears: { face: bump } },
    {},
    {
      hat: ['hair', at(flat, 0, -6)],
    },
  ),
  ren3: rival('boss', { mood: 'shock', pose: 'shrug', bears: { face: bump } }),
  ren4: rival('jiaHao', { mood: 'dizzy', pose: 'shrug', bears: { face: bump }, holds: [lens(1), lens(-1)] }),
  ren5: rival('grandpa', { mood: 'dizzy', pose: 'hold', bears: { face: bump }, holds: [undefined, chairOfThree] }),
  ren6: rival('teacher', {
    mood: 'dizzy',
    pose: 'hips',
    bears: { face: stack(line('M26,-44L8,-26L-22,-62', '#E0342A', 9), bump) },
  }),
  ren7: rival(
    'landlady',
    { mood: 'dizzy', pose: 'hips' },
    {},
    { ledger: ['mouth', prop('ledger', 92, { turn: -10 })] },
  ),
  ren8: rival('thief', { mood: 'shy', pose: 'hold', bears: { face: bump }, holds: [prop('sponge', 64), undefined] }),
  men: stack(
    glass,
    cel(path`M-116,-20Q0,-50 116,-20V150Q0,182 -116,150z`, '#E8605A', {
      inside: line('M-110,30Q0,4 110,30M-110,90Q0,66 110,90', '#FFD9A0', 10),
    }),
    Array.from({ length: 8 }, (_, i) =>
      prop('adhesive-bandage', 52, { x: i % 2 ? 36 : -36, y: -146 + Math.floor(i / 2) * 30, turn: i * 47 }),
    ),
  ),
  head1: head(LOOKS.doctor),
  head2: head(LOOKS.thief),
  banner: poster(
    '#7FC3DC',
    'plain',
    [head({ ...LOOKS.rider, mood: 'dizzy' }), 151, 92, { scale: 1.26 }],
    [cel(ellipse(0, 0, 30, 19), '#F0A58A'), 151, 116],
    [hand('open', { size: 1 }), 34, 138, { turn: -34 }],
    [hand('open', { size: 1 }), 268, 138, { turn: 34, flip: true }],
    [fill('M30,190L150,-10H196L76,190zM150,190L270,-10H288L168,190z', '#FFFFFF', { opacity: 0.42 }), 0, 0],
    [line('M8,-10V190M294,-10V190', '#5A7F96', 14), 0, 0],
  ),
});
