/** The yard on the night of the moon festival: ten people drunk on sour plum juice. */
import {
  at,
  card,
  cel,
  changing,
  crock,
  ellipse,
  fill,
  head,
  LOOKS,
  ladder,
  line,
  live,
  mosquito,
  type PersonOptions,
  pictures,
  place,
  polygon,
  prop,
  roundRect,
  scene,
  stack,
  stoneTable,
  words,
} from '../../../../kit/index.ts';

const jug = stack(
  cel('M-20,-12C-38,0 -34,28 -18,28H18C34,28 38,0 20,-12z', '#8A4A3A'),
  cel(roundRect(-13, -24, 26, 13, 4), '#E8455E'),
  at(words('酒', 20, { colour: '#FFE9A8' }), 0, 9),
);
const tipsy: PersonOptions['face'] = { eyes: 'half', mouth: 'grin', brow: -8, signs: ['blush'] };
const merry: PersonOptions['face'] = { eyes: 'arc', mouth: 'laugh', signs: ['blush'] };

/** Over the head of everybody who has not drunk a drop. */
const HEADS = [
  [-208, 432],
  [270, 432],
  [-274, 172],
  [-138, 172],
  [296, 172],
  [-268, -28],
  [-128, -28],
  [30, -84],
  [196, -30],
  [346, -30],
] as const;

export default pictures('f23992', {
  bg: scene(place('courtyard', { size: 'full', time: 'night', things: 'none' })),
  day: scene(place('courtyard', { size: 'full', time: 'day', things: 'none' })),
  token: jug,
  banner: card.plain(
    card.ground('night', '#2F2F7A'),
    [at(jug, 0, 0, { scale: 2.3 }), 152, 110],
    [head({ ...LOOKS.boss, face: tipsy, look: 1 }), 54, 110, { scale: 0.72, turn: -14 }],
    [head({ ...LOOKS.heManyi, face: merry }), 250, 112, { scale: 0.72, turn: 16 }],
  ),
  nai: live('grandma', { pose: 'hug', mood: 'smug', hugs: at(crock(110), 0, 30) }),
  moon: stack(fill(ellipse(0, 0, 118), '#FFF3C4', { opacity: 0.2 }), prop('full-moon', 168)),
  ladder: at(ladder(), 0, 0),
  vat: crock(118, '#6E7FA8'),
  feast: stack(
    stoneTable({ width: 236 }),
    at(prop('moon-cake', 44), -84, -118),
    at(prop('moon-cake', 44), -50, -112),
    at(prop('grapes', 46), -4, -122),
  ),
  chess: stack(
    stoneTable({ width: 210 }),
    cel(polygon([-52, -112], [52, -112], [66, -94], [-66, -94]), '#F2D9A0', { line: 3.5 }),
    line('M-26,-112L-33,-94M0,-112V-94M26,-112L33,-94M-58,-103H58', '#8A5A3C', 2.5),
    [-34, 4, 38].map((x, i) => at(cel(ellipse(0, 0, 9, 6), i % 2 ? '#E8455E' : '#FFF6E3', { line: 2.5 }), x, -106)),
  ),
  morning: stack(
    prop('rooster', 92, { y: -318 }),
    HEADS.map(([x, y]) => prop('dizzy', 46, { x, y: -y, line: 3 })),
  ),
  ...changing({
    1: [
      live('boss', { pose: 'crossed', mood: 'doubt' }),
      live('boss', { pose: 'hold', face: merry, outfit: 'apron', holds: [undefined, prop('pot-of-food', 130)] }),
    ],
    2: [
      live('landlady', { pose: 'hold', mood: 'doubt', holds: [undefined, prop('abacus', 84)] }),
      live('landlady', { pose: 'up', face: merry, holds: [prop('full-moon', 70), prop('moon-cake', 70)] }),
    ],
    3: [
      live('duanAn', { pose: 'hold', mood: 'doubt', holds: [undefined, prop('notebook', 74)] }),
      live('duanAn', {
        pose: 'point',
        face: tipsy,
        look: 1,
        holds: [undefined, prop('magnifying-glass-tilted-left', 84)],
      }),
    ],
    4: [
      live('thief', { pose: 'cover', mood: 'scared' }),
      live('thief', { as: 'opera', wears: ['opera', 'operaRed'], pose: 'cheer', face: merry }),
    ],
    5: [
      live('doctor', { pose: 'scold', mood: 'calm' }),
      live('doctor', {
        pose: 'hold',
        face: tipsy,
        wears: ['glasses', 'stethoscope'],
        holds: [undefined, prop('watermelon', 116)],
      }),
    ],
    6: [
      live('jiaHao', { pose: 'hips', mood: 'smug' }),
      live('jiaHao', {
        pose: 'give',
        face: { ...tipsy, mouth: 'wail' },
        outfit: 'vest',
        legs: '#FFF6E3',
        holds: [undefined, prop('label', 96)],
      }),
    ],
    7: [live('rider', { pose: 'run', mood: 'shock' }), live('rider', { pose: 'floor', face: merry, look: 1 })],
    8: [
      live('heManyi', { pose: 'point', mood: 'doubt' }),
      live('heManyi', { pose: 'cheeks', face: merry, holds: [undefined, mosquito(66)] }),
    ],
    9: [
      live('zhongLi', { pose: 'shrug', mood: 'calm' }),
      live('zhongLi', { pose: 'bow', face: { eyes: 'shut', mouth: 'wail', signs: ['tears', 'blush'] } }),
    ],
    10: [
      live('grandpa', { pose: 'think', mood: 'doubt', holds: [undefined, prop('chess-pawn', 70)] }),
      live('grandpa', {
        pose: 'hold',
        face: { eyes: 'shut', mouth: 'frown', brow: -16, signs: ['tears', 'blush'] },
        holds: [undefined, prop('chess-pawn', 96)],
      }),
    ],
  }),
});
