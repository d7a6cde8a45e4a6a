/** An attic with one bed: it is always day on its left, and always night on its right. */
import {
  at,
  boxBed,
  C,
  card,
  cel,
  dressUp,
  ellipse,
  line,
  note,
  photo,
  pictures,
  pinBoard,
  place,
  prop,
  roundRect,
  row,
  scene,
  sideBySide,
  slipper,
  stack,
  whistle,
} from '../../../../kit/index.ts';

const half = (time: 'day' | 'night') =>
  scene(place('oneRoom.attic', { size: 'half', things: 'none', time, middle: time === 'day' ? 300 : 700 }));
const rack = stack(
  line('M-76,-70H76M-66,-70L-50,110M66,-70L50,110M-62,110h26M36,110h26', '#3D2436', 13),
  line('M-76,-70H76M-66,-70L-50,110M66,-70L50,110M-62,110h26M36,110h26', '#B9BFD2', 6),
);
const wool = stack(
  line('M-56,-26L0,52L54,-20L-40,-30', C.red, 5),
  [
    [-56, -26],
    [0, 52],
    [54, -20],
  ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 6), C.red, { line: 3 })),
);
const curtain = cel('M-86,-58H86V46Q64,58 43,46T0,46T-43,46T-86,46z', '#4A4F86', {
  inside: line('M-43,-50V44M0,-50V44M43,-50V44', '#353A6B', 5),
});
const cloth = (colour: string) =>
  cel('M-34,-36H34V36Q17,44 0,36T-34,36z', colour, { inside: line('M-34,20H34', '#FFFFFF', 5) });
const rooster = stack(prop('alarm-clock', 72), cel('M-18,-38q-4,-18 8,-14q4,-16 14,-4q14,-8 12,14z', C.red));
const sewing = stack(
  cel(roundRect(-34, -12, 68, 40, 8), '#F2A7C0'),
  prop('thread', 36, { x: -10, y: -22 }),
  prop('sewing-needle', 34, { x: 20, y: -20 }),
);

export default pictures('f22991', {
  bg: stack(
    sideBySide(half('day'), half('night')),
    at(boxBed({ width: 300 }), 0, 190),
    prop('sun-with-face', 92, { x: -110, y: -270 }),
    prop('last-quarter-moon-face', 86, { x: 110, y: -270 }),
  ),
  ...dressUp(
    'shou',
    'thief',
    { mood: 'sleep', look: 1, beams: 'shy' },
    {
      12: ['rightHand', prop('flashlight', 66, { turn: -60 })],
      15: ['feet', row([slipper(46, '#6E6A8C'), slipper(46, '#6E6A8C')], 4)],
      17: ['leftHand', stack(cel('M-22,-4Q-34,50 0,52Q34,50 22,-4z', '#E0CFA8'), line('M-20,-4H20', '#8A5A3C', 6))],
    },
  ),
  ...dressUp(
    'an',
    'duanAn',
    { outfit: 'pyjamas', mood: 'doubt', look: -1, beams: 'shock' },
    {
      36: ['leftHand', prop('magnifying-glass-tilted-left', 74)],
      38: { outfit: 'coat', colour: '#C98A4E' },
      40: ['neck', at(whistle(38), 0, 34)],
    },
  ),
  13: prop('t-shirt', 68, { tint: '#FFFFFF' }),
  14: prop('socks', 56),
  16: rack,
  18: sewing,
  19: cloth('#8FD0E8'),
  20: curtain,
  21: cloth('#F5A6B8'),
  33: wool,
  34: photo(prop('footprints', 40), { width: 56, height: 64, turn: -6 }),
  35: stack(cel(roundRect(-34, -34, 68, 68, 8), '#E4F3FA'), slipper(46)),
  37: pinBoard({ width: 180, height: 132 }),
  39: prop('notebook-with-decorative-cover', 60),
  41: rooster,
  42: stack(note([], { width: 56, height: 66 }), prop('cat-face', 38)),
  banner: card.halves(
    [C.orange, [prop('sun-with-face', 120), 78, 70]],
    ['#2F3F86', [prop('last-quarter-moon-face', 110), 226, 70]],
    0,
    [boxBed({ width: 250 }), 151, 168],
  ),
});
