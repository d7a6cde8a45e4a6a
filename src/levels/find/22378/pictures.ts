/** The sick room on the day of the vaccination, from behind the doctor: what she hides from them is nearest to us. */
import {
  at,
  bandaged,
  bed,
  C,
  cel,
  clipTo,
  clock,
  ellipse,
  fill,
  headOf,
  line,
  live,
  medicineCabinet,
  ownScene,
  path,
  pictures,
  poster,
  prop,
  rod,
  roundRect,
  skeleton,
  skyline,
  stack,
} from '../../../../kit/index.ts';
import { FLOCK, HIDDEN, HUNGRY, kid } from './hiddenPictures.ts';

const shoes = stack(prop('running-shoe', 42, { x: -24, line: 3.5 }), prop('running-shoe', 42, { x: 22, line: 3.5 }));
const sweet = stack(
  rod('M0,10V-190', '#D9965A', 15),
  cel(ellipse(0, -232, 62, 70), '#E8AC6E', { inside: fill(ellipse(4, -228, 46, 54), '#C98A4E') }),
  prop('candy', 128, { y: -240 }),
);
/** Long, thick at one end, thin at the other: what else could it be? */
const covered = cel(
  'M-150,-34Q-120,-52 -70,-44Q-10,-20 60,-18L158,-8L160,8L96,14L84,46L60,18L30,24L16,66L-14,26L-50,40L-70,88L-104,42Q-146,34 -150,-34z',
  '#FFFFFF',
  { shade: '#D5DCF0', inside: line('M-84,-30Q-76,10 -84,40M-10,-18Q-4,10 6,30M64,-12L74,20', '#C2CBE6', 5) },
);
const room = ownScene(
  fill(path`M0,0H1000V780H0z`, '#CFEFE6'),
  fill(path`M0,360H1000V540H0z`, '#A6DCD0'),
  line('M0,360H1000', '#FFFFFF', 12),
  fill(path`M0,540H1000V780H0z`, '#E7D9C4'),
  line('M0,540H1000', '#FFFFFF', 14),
  line('M0,630H1000M250,540L120,780M500,540V780M750,540L880,780', '#D6C5AC', 5),
  at(bed({ width: 300 }), 730, 590),
  cel(roundRect(346, 90, 300, 206, 8), '#FFFFFF'),
  cel(roundRect(362, 106, 268, 174, 4), '#9FE0F7', { inside: at(skyline(280, '#CDEBF2', 3, 0.7), 496, 282), line: 4 }),
);
const cupboard = medicineCabinet({ width: 160, height: 300 });

export default pictures('f22378', {
  bg: room,
  doctor: live('doctor', {
    back: true,
    shadow: false,
    armsDo: [
      { to: [-62, 172], goes: 'over' },
      { to: [62, 172], goes: 'over' },
    ],
    holds: [at(covered, 62, 0)],
  }),
  feeding: live('doctor', {
    back: true,
    shadow: false,
    armsDo: ['hips', { to: [112, 320] }],
    holds: [undefined, sweet],
  }),
  others: clipTo(
    stack(
      [
        [34, -44],
        [-58, -34],
        [-104, 4],
        [-14, 12],
        [74, 6],
      ].map(([x = 0, y = 0], i) =>
        at(
          headOf({
            age: 'child',
            sex: i % 2 ? 'f' : 'm',
            hair: i % 2 ? 'twin' : 'crew',
            wears: [['cap', C.yellow]],
            ...HUNGRY,
          }),
          x,
          y + 160,
          { scale: 0.76 },
        ),
      ),
    ),
    roundRect(-132, -84, 264, 170, 2),
  ),
  skeleton: at(skeleton(), 0, 0, { scale: 0.78 }),
  bear: bandaged(prop('teddy-bear', 84)),
  banner: poster(
    '#35BDB2',
    'rays',
    [skeleton(), 92, 312, { scale: 0.98 }],
    [at(HIDDEN[1], 0, 0, { scale: 1.34 }), 208, 306],
  ),
  yaogui1: cupboard,
  yaogui: stack(cel(roundRect(-80, -300, 160, 290, 8), '#F6F1FA'), fill(roundRect(-68, -288, 136, 266, 4), '#6A5A8C')),
  ...HIDDEN,
  ...FLOCK,
  zhong: stack(at(shoes, 0, 66), clock({ size: 124, hour: 9 })),
  zhongDown: clock({ size: 124, hour: 9 }),
  9: at(kid({ hair: 'twin', sex: 'f', pose: 'sit' }, { mood: 'scared' }), 0, 0, { scale: 0.66 }),
  11: at(kid({ hair: 'crew', pose: 'hold', holds: [prop('pill', 40)] }, { mood: 'shy' }), 0, 0, { scale: 0.8 }),
  12: at(kid({ hair: 'bob', sex: 'f', pose: 'cover' }, { mood: 'shy' }), 0, 0, { scale: 0.8 }),
  lianzi: stack(
    at(shoes, 0, 8),
    cel(roundRect(-84, -340, 168, 330, 8), '#FF9FB6', { inside: line('M-44,-340V0M0,-340V0M44,-340V0', '#E87F9C', 7) }),
    rod('M-96,-340H96', '#9AA6C4', 10),
  ),
});
