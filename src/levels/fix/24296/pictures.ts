/** The riddle stand at the lantern fair: three winners, and one of them must not speak yet. */
import {
  arm,
  at,
  C,
  card,
  cel,
  centred,
  crowd,
  ellipse,
  fill,
  headOf,
  LOOKS,
  line,
  pictures,
  place,
  prop,
  repaired,
  roundRect,
  scene,
  stack,
  theirs,
  throng,
  words,
} from '../../../../kit/index.ts';

const tassel = stack(
  prop('red-paper-lantern', 44, { y: -34 }),
  line('M0,-10V8M-8,8V44M0,8V50M8,8V44', '#E0453A', 6),
  cel(ellipse(0, 8, 12, 7), C.yellow, { line: 3 }),
);
const strands = cel(
  'M-56,26Q-84,-20 -60,-44L-44,-20L-40,-62L-16,-30L-2,-70L14,-32L40,-64L42,-22L66,-40Q80,-6 56,26Q0,-2 -56,26z',
  '#43304A',
);
const loose = line(
  'M-50,10Q-90,20 -84,60M-44,-14Q-88,-22 -98,10M46,-20Q96,-30 100,6M52,8Q92,14 88,54M-10,-40Q-30,-80 -54,-74M14,-42Q30,-82 60,-70',
  '#43304A',
  9,
);
const glasses = prop('glasses', 92);
const rip = stack(
  cel('M-20,-14L-6,-8L4,-18L18,-6L10,14L-8,10L-20,14z', '#FBCBA6', { line: 3.5 }),
  line('M-8,-4h12M-6,4h12', '#7A4632', 3),
);
const wrapped = stack(
  cel(roundRect(-26, -20, 52, 38, 10), '#E8555F', { inside: line('M-26,-4h52M-26,8h52', '#B93A48', 4) }),
  cel('M14,6L34,34L18,40L4,12z', '#E8555F', { line: 3.5 }),
);
const zip = stack(
  cel('M-24,-34L0,30L24,-34z', '#F7F5FF', { line: 3.5 }),
  line('M-24,-34L0,30L24,-34', '#B9C0D8', 6, { dash: '5 4' }),
  cel(roundRect(-5, 24, 10, 18, 4), C.yellow, { line: 3 }),
);
const shout = stack(
  [-150, 150].map((x, i) =>
    at(words(i ? '子' : '茄', 190, { colour: '#9B5FD0', line: 9 }), x, i * 14, { turn: i ? 7 : -8 }),
  ),
);

export default pictures('f24296', {
  bg: scene(
    place('oldStreet', { size: 'full', time: 'night', festive: true, signs: ['猜灯谜', '有奖', '元宵', '糖人'] }),
  ),
  crowd: at(throng(crowd(14, 6), { width: 860, rows: 2, scale: 0.62 }), 0, 0),
  duan: repaired(
    'duanAn',
    { mood: 'happy', turns: undefined },
    { leftArm: ['point'] },
    {
      tassel: ['face', at(tassel, -62, 26), false],
      glasses: ['eyes', at(glasses, 0, 50), glasses],
      rip: ['leftFoot', at(rip, 2, -54), at(wrapped, 2, -54)],
      powder: [
        'pocket',
        stack(cel(roundRect(-22, -8, 44, 34, 6), '#B37F45', { line: 3.5 }), prop('mirror', 34, { y: -16, line: 3 })),
        false,
      ],
    },
  ),
  song: repaired(
    'teacher',
    { mood: 'laugh', outfit: 'coat', colour: '#7A8FD6', wears: ['glasses'] },
    {
      head: [{ face: { eyes: 'shut', mouth: 'wavy', signs: ['blush'] } }],
      leftArm: [{ to: theirs(LOOKS.duanAn, 'mouth', [-138, 0]) }],
    },
    {
      mess: ['hair', loose, false],
      sticky: ['face', fill(ellipse(-34, 20, 17, 14) + ellipse(36, -6, 11, 9), '#FFFDF4'), false],
    },
  ),
  shi: repaired(
    'thief',
    { mood: 'shy' },
    { head: ['left'] },
    {
      zip: ['chest', zip, false],
      mess: ['hair', strands, false],
      bag: ['rightHand', false, prop('handbag', 84, { y: 34 })],
    },
  ),
  scarf: stack(
    cel('M-50,-12Q0,14 50,-12L46,12Q0,34 -46,12z', '#E8555F'),
    cel('M18,12L38,10L40,62L20,64z', '#E8555F', { inside: line('M18,46h24', '#FFE3B8', 6) }),
  ),
  handbag: prop('handbag', 92),
  compact: stack(
    cel(ellipse(0, 10, 34, 24), '#F58FB4'),
    cel(ellipse(0, 6, 24, 15), '#FFE9DC', { line: 3.5 }),
    cel(ellipse(0, -30, 30), '#CDEBFA'),
  ),
  money: stack(
    cel(roundRect(-52, -30, 104, 70, 8), '#D8303F'),
    at(words('奖金', 30, { colour: '#FFE9BC' }), 0, 8),
    cel(roundRect(-12, -42, 24, 20, 6), C.yellow, { line: 3.5 }),
  ),
  shout,
  banner: card.plain(
    card.ground('night', '#3A2A6E'),
    [prop('red-paper-lantern', 70), 40, 44],
    [prop('red-paper-lantern', 70), 262, 44],
    [centred(headOf({ ...LOOKS.duanAn, mood: 'shock' })), 142, 94, { scale: 1.14 }],
    [arm('open', { sleeve: '#7A8FD6', size: 0.9 }), 110, 138, { turn: 186 }],
  ),
});
