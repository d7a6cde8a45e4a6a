/** The evening before the autumn feast, a stage in the lane: everybody wants to be the front half. */
import {
  at,
  bulbs,
  C,
  type CastName,
  card,
  cast,
  cel,
  cloud,
  type Drawing,
  ellipse,
  erhu,
  fill,
  gradient,
  head,
  LOOKS,
  line,
  microphone,
  onFeet,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  prop,
  rigOf,
  roundRect,
  shattered,
  stack,
  stageCurtain,
  stool,
  words,
} from '../../../../kit/index.ts';

const S = 0.42;
const actor_ = (name: CastName, look: PersonOptions, x = 0) =>
  at(cast(name, { shadow: false, mood: 'laugh', ...look }), x, 0, { scale: S });
const chart_ = stack(
  line('M-40,0L-30,-120M40,0L30,-120', '#3D2436', 9),
  cel(roundRect(-46, -126, 92, 84, 5), '#FFFBEF'),
  at(words('多吃', 34, { colour: C.red }), 0, -84),
);
const mic = at(onFeet(microphone(130)), 0, 0);
const coat_ = '#B5713F';
const leg = (x: number) =>
  stack(
    line(path`M${x},-40V-6`, '#3D2436', 27),
    line(path`M${x},-40V-6`, coat_, 18),
    cel(roundRect(x - 14, -12, 28, 12, 4), '#43365C', { line: 3 }),
  );
const horseFront = (face: boolean) =>
  stack(
    leg(-8),
    leg(26),
    cel('M-24,-96C-10,-112 50,-108 50,-84V-44H-24z', coat_),
    cel('M-30,-84L-58,-150C-72,-160 -98,-130 -96,-118L-70,-116L-30,-50z', coat_),
    cel('M-58,-150L-48,-170L-40,-146z', coat_),
    line('M-50,-142Q-26,-120 -20,-96', '#5A3A2C', 13),
    face
      ? at(head({ ...LOOKS.duanAn, mood: 'smug' }), -66, -128, { scale: 0.3 })
      : fill(ellipse(-72, -134, 4), '#3D2436'),
  );
const horseBack = (face: boolean) =>
  stack(
    leg(-26),
    leg(8),
    cel('M-50,-84C-50,-108 20,-112 36,-92L40,-44H-50z', coat_),
    line('M36,-86Q66,-80 58,-30', '#5A3A2C', 13),
    face && at(head({ ...LOOKS.boss, mood: 'smug' }), 10, -118, { scale: 0.32 }),
  );
const skin = cel('M-70,0C-80,-30 -30,-40 0,-34C40,-44 80,-26 72,0z', coat_, {
  inside: line('M-40,-24Q0,-10 50,-24', '#8A5230', 5),
});
const staff = stack(
  line('M-50,-6L50,-16', '#3D2436', 15),
  line('M-50,-6L50,-16', C.red, 8),
  line('M-50,-6l14,-1M36,-15l14,-1', C.yellow, 8),
);
const ball = onFeet(prop('volleyball', 70));
const dino = (full: boolean) =>
  full
    ? at(person({ ...LOOKS.jiaHao, inside: 'dinosaur', shadow: false, mood: 'laugh', pose: 'up' }), 0, 0, { scale: S })
    : cel('M-60,0Q-50,-34 -10,-26Q20,-50 50,-24Q76,-16 66,0z', '#5FAE5A', {
        inside: line('M-30,-20l8,-14l10,12M4,-30l10,-14l10,14', '#3F7F45', 5),
      });
const hoop = (fire: boolean) =>
  stack(
    line('M0,0V-30', '#3D2436', 10),
    line(ellipse(0, -84, 54), '#3D2436', 17),
    line(ellipse(0, -84, 54), C.orange, 9),
    fire &&
      [0, 60, 120, 180, 240, 300].map((a) =>
        prop('fire', 26, { x: Math.cos((a * Math.PI) / 180) * 56, y: -90 + Math.sin((a * Math.PI) / 180) * 56 }),
      ),
  );
const lampPost = (ghost: boolean) =>
  stack(
    line('M0,0V-120M-30,0H30', '#3D2436', 11),
    ghost
      ? stack(
          fill(ellipse(0, -130, 90), '#FFF3A8', { opacity: 0.45 }),
          at(cast('ghost', { shadow: false, mood: 'happy', pose: 'up' }), 0, -40, { scale: 0.38 }),
        )
      : at(cel(ellipse(0, -134, 20, 16), '#57537A'), 0, 0),
  );

const ACTS: Readonly<
  Record<number, readonly [before: Drawing, after: Drawing, move?: 'sway' | 'bounce' | 'shake' | 'breathe']>
> = {
  12: [chart_, stack(at(chart_, 34, 0), actor_('grandma', { pose: 'point' }, -34))],
  11: [mic, stack(at(mic, 30, 0), actor_('teacher', { pose: 'hold' }, -20))],
  10: [skin, stack(at(horseFront(true), -40, 0), at(horseBack(true), 44, 0)), 'bounce'],
  9: [staff, actor_('chengGuo', { pose: 'up', holds: [undefined, at(staff, 0, 10)] }), 'shake'],
  8: [ball, stack(actor_('doctor', { pose: 'bar' }), prop('volleyball', 54, { y: -196 })), 'sway'],
  7: [
    stack(onFeet(stool({ width: 44 })), at(onFeet(erhu(110)), 40, 0)),
    stack(actor_('grandpa', { pose: 'sit' }), at(erhu(104), 14, -74)),
    'sway',
  ],
  6: [
    onFeet(prop('bouquet', 70)),
    stack(actor_('heManyi', { pose: 'cheer', mood: 'talk' }), prop('musical-notes', 40, { x: 48, y: -160 })),
    'sway',
  ],
  5: [
    onFeet(prop('top-hat', 66)),
    stack(
      actor_('thief', { pose: 'give', wears: [], mood: 'smug' }),
      at(prop('top-hat', 46), 0, -172),
      [0, 1, 2].map((i) => prop('watch', 26, { x: 44 + i * 12, y: -74 - i * 22 })),
    ),
  ],
  4: [dino(false), dino(true), 'bounce'],
  3: [
    hoop(false),
    stack(
      hoop(true),
      prop('motorcycle', 90, { y: -50 }),
      at(head({ ...LOOKS.rider, mood: 'shock' }), -4, -100, { scale: 0.34 }),
    ),
    'shake',
  ],
  2: [lampPost(false), lampPost(true), 'sway'],
  1: [
    stack(cel(ellipse(0, -6, 62, 14), C.red), prop('fish', 40, { y: -18 })),
    stack(cel(ellipse(0, -6, 62, 14), C.red), onFeet(prop('cat', 84)), prop('rose', 30, { x: 40, y: -20 })),
    'bounce',
  ],
};
const face = (name: CastName) => head({ ...LOOKS[name], mood: 'happy' });

const STEPS = [330, 508, 686];
/** One of the broad steps on which choirs stand, its front down to the next one. */
const step = (y: number, next: number) =>
  stack(
    fill(path`M0,${y - 30}H1000V${y + 16}H0z`, '#E5AC70'),
    line(
      [0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => path`M${180 + i * 80},${y - 30}L${140 + i * 90},${y + 16}`).join(''),
      '#C98A4E',
      4,
    ),
    fill(path`M0,${y + 16}H1000V${next - 30}H0z`, '#A8553F'),
    fill(path`M0,${y + 16}H1000v18H0z`, '#7E3B36'),
    line(
      [0, 1, 2, 3, 4, 5, 6].map((i) => path`M${190 + i * 104},${y + 44}h84V${next - 46}h-84z`).join(''),
      '#C4705A',
      5,
    ),
    line(path`M0,${y - 30}H1000M0,${y + 16}H1000`, '#3D2436', 5),
  );

export default pictures('f23516', {
  bg: ownScene(
    fill('M0,0H1000V330H0z', '#4A3F86'),
    fill(ellipse(500, 196, 150), '#FFE9A8', { opacity: 0.25 }),
    fill(ellipse(500, 196, 112), '#FFE9A8'),
    fill(ellipse(462, 168, 20) + ellipse(540, 226, 28) + ellipse(520, 140, 11), '#F2D27A'),
    [at(cloud('#7A6CB8'), 330, 250, { scale: 1.3 }), at(cloud('#8E80CC'), 690, 232, { scale: 1.5 })],
    at(stageCurtain({ width: 720, height: 250 }), 500, 312),
    STEPS.map((y, i) => step(y, STEPS[i + 1] ?? 800)),
    at(bulbs(720, 26), 500, 128),
  ),
  ...Object.fromEntries(
    Object.entries(ACTS).flatMap(([id, [before, after, move = 'breathe']]) => [
      [`prop${id}`, before],
      [`ren${id}`, rigOf(after, { idle: move })],
    ]),
  ),
  up8: rigOf(
    stack(at(actor_('doctor', { pose: 'cheer', mood: 'laugh' }), 0, -44), prop('volleyball', 54, { y: -240 })),
    { idle: 'sway' },
  ),
  down8: rigOf(stack(actor_('doctor', { pose: 'squat', mood: 'dizzy' }), prop('volleyball', 54, { x: 52, y: -27 })), {
    idle: 'breathe',
  }),
  dusk: fill(
    'M-500,-390H500V390H-500z',
    gradient(
      [
        ['#1D1B5E', 0.06],
        ['#1D1B5E', 0.62],
      ],
      { way: 'out', at: [0.1, 1] },
    ),
  ),
  bulb: at(prop('light-bulb', 60), 0, 0, { turn: 180 }),
  shards: shattered(at(prop('light-bulb', 60), 0, 0, { turn: 180 })),
  front: rigOf(horseFront(true), { idle: 'bounce' }),
  back: rigOf(horseBack(true), { idle: 'bounce' }),
  12: face('grandma'),
  11: face('teacher'),
  10: stack(at(face('duanAn'), -44, 0, { scale: 0.8 }), at(face('boss'), 44, 8, { scale: 0.8 })),
  9: face('chengGuo'),
  8: face('doctor'),
  7: face('grandpa'),
  6: face('heManyi'),
  5: face('thief'),
  4: face('jiaHao'),
  3: face('rider'),
  2: face('ghost'),
  1: prop('cat-face', 100),
  banner: card.halves(
    ['#E8A05C', [horseFront(false), 130, 176, { scale: 1.15, flip: true }]],
    ['#5CB8A8', [horseBack(true), 214, 176, { scale: 1.15 }]],
    0,
  ),
});
