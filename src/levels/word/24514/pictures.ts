/** The teachers' room on a Monday; the cactuses have heard it all before. */

import {
  at,
  cel,
  ellipse,
  head,
  LOOKS,
  line,
  note,
  onFeet,
  path,
  pictures,
  place,
  poster,
  prop,
  put,
  rival,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const bag = stack(prop('backpack', 128));

const shades = (size: number) => prop('sunglasses', size, { line: 3.5 });
/** The wind, the dog who reads, the pen on holiday, what was written too well, and the goldfish who checks it. */
const WITNESSES = [
  prop('wind-face', 116),
  stack(prop('dog-face', 84), at(prop('glasses', 60, { line: 3.5 }), 0, -4), prop('open-book', 58, { y: 40 })),
  stack(
    line('M-40,34L34,-26M-30,34H40M14,34L34,-8', '#3D2436', 13),
    line('M-40,34L34,-26M-30,34H40M14,34L34,-8', '#E86A5C', 6),
    prop('fountain-pen', 72, { y: -16, turn: 20 }),
    shades(38),
  ),
  stack(
    cel(roundRect(-38, -44, 76, 88, 6), '#FFC94D'),
    cel(roundRect(-26, -32, 52, 64, 3), '#FFFFFF'),
    at(words('优', 42, { colour: '#E0342A' }), 0, 1),
  ),
  stack(
    cel(ellipse(0, 0, 46, 42), '#CFEFFF'),
    prop('tropical-fish', 58, { y: 6 }),
    at(prop('glasses', 34, { line: 3 }), -14, 2),
    line('M-28,-34H28', '#FFFFFF', 8),
  ),
];

export default pictures('f24514', {
  bg: scene(
    place('office', { time: 'day', wall: '#CFE6D4' }),
    put(
      stack([0, 1, 2, 3, 4].map((i) => onFeet(prop(i % 2 ? 'cactus' : 'potted-plant', 62, { x: i * 74 })))),
      352,
      296,
    ),
  ),
  ma: rival('yanLi', {}, { whole: ['crossed doubt', 'hips smug', 'salute scared', 'cheeks shy'] }),
  boy: rival(
    'chengGuo',
    { pose: 'hold', look: 1, holds: [undefined, at(bag, -34, -6)] },
    { head: ['smug', 'scared', 'shock', 'happy', 'sad'] },
  ),
  girl: rival('teacher', { look: -1 }, { whole: ['hold doubt', 'hips smug', 'point happy', 'eyes happy'] }),
  ...Object.fromEntries(WITNESSES.map((one, i) => [`witness${i + 1}`, onFeet(one)])),
  homework: stack(
    cel(roundRect(-30, -36, 60, 84, 5), '#7FC95A', { inside: line('M-20,-36V48', '#4FA84A', 5) }),
    at(words('作业', 22, { colour: '#FFFFFF' }), 5, -14),
  ),
  table: stack(cel(path`M-170,-20H170V76H-170z`, '#C98A4E', { inside: line('M-170,6H170', '#E2B070', 7) })),
  books: stack(prop('green-book', 92, { x: -46, turn: -12 }), prop('orange-book', 92, { x: 50, turn: 10 })),
  chalk: cel(roundRect(-30, -10, 60, 20, 8), '#FFFFFF'),
  excuse: note(['风借走了'], { width: 110, height: 56 }),
  head1: head(LOOKS.chengGuo),
  head2: head(LOOKS.teacher),
  banner: poster(
    '#FFC94D',
    'dots',
    [bag, 120, 106, { scale: 1.15 }],
    [prop('zzz', 70), 196, 52],
    [head({ ...LOOKS.chengGuo, mood: 'scared' }), 240, 120, { scale: 0.8 }],
  ),
});
