/** The yard on the night of the moon festival: ten people drunk on sour plum juice. */
import {
  at,
  card,
  cel,
  changing,
  crock,
  head,
  LOOKS,
  live,
  type PersonOptions,
  pictures,
  place,
  prop,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const jug = stack(
  cel('M-20,-12C-38,0 -34,28 -18,28H18C34,28 38,0 20,-12z', '#8A4A3A'),
  cel(roundRect(-13, -24, 26, 13, 4), '#E8455E'),
  at(words('酒', 20, { colour: '#FFE9A8' }), 0, 9),
);
const tipsy: PersonOptions['face'] = { eyes: 'half', mouth: 'grin', brow: -8, signs: ['blush'] };
const merry: PersonOptions['face'] = { eyes: 'arc', mouth: 'laugh', signs: ['blush'] };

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
  morning: stack(
    prop('rooster', 92, { x: 30, y: -318 }),
    [-310, -186, 196, 318].map((x) => prop('dizzy', 46, { x: x + 30, y: -150, line: 3 })),
    [-318, -200, -82, 46, 176, 306].map((x) => prop('dizzy', 46, { x: x + 30, y: 92, line: 3 })),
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
      live('heManyi', { pose: 'cheeks', face: merry, holds: [undefined, prop('mosquito', 66)] }),
    ],
    9: [
      live('zhongLi', { pose: 'shrug', mood: 'calm' }),
      live('zhongLi', { pose: 'bow', face: { eyes: 'shut', mouth: 'wail', signs: ['tears', 'blush'] } }),
    ],
    10: [
      live('grandpa', { pose: 'think', mood: 'doubt', holds: [undefined, prop('chess-pawn', 70)] }),
      live('grandpa', {
        pose: 'kneel',
        face: { eyes: 'shut', mouth: 'frown', brow: -16, signs: ['tears', 'blush'] },
        holds: [undefined, prop('chess-pawn', 96)],
      }),
    ],
  }),
});
