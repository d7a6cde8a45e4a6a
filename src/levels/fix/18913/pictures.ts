/** A broken hut high in the snow at midnight; somebody is not cold. */
import {
  at,
  card,
  cel,
  centred,
  creature,
  type Drawing,
  ellipse,
  fill,
  headOf,
  line,
  note,
  person,
  pictures,
  place,
  prop,
  quilt,
  repaired,
  roundRect,
  rug,
  scene,
  stack,
  steaming,
  words,
} from '../../../../kit/index.ts';

const drift = stack(
  cel('M-130,40Q-120,-30 -60,-34Q-30,-74 20,-58Q70,-66 90,-24Q130,-10 134,40z', '#F4FAFF'),
  line('M-70,4q18,-12 36,0M20,-20q18,-12 36,0', '#C9DDF0', 5),
);
const sticks = stack(
  at(cel(roundRect(-74, -12, 148, 24, 10), '#A9683F'), 0, 26, { turn: 14 }),
  at(cel(roundRect(-74, -12, 148, 24, 10), '#8E5636'), 0, 26, { turn: -14 }),
);
const brew = (...more: Drawing[]) =>
  stack(
    line('M-70,-24Q-98,-20 -76,4M70,-24Q98,-20 76,4', '#3A3F52', 8),
    cel('M-72,-34H72V20Q66,56 34,58H-34Q-66,56 -72,20z', '#5B6178'),
    cel(ellipse(0, -34, 76, 20), '#3A3F52'),
    ...more,
  );
const broth = fill(ellipse(0, -34, 60, 13), '#8FD3EE');
const stew = stack(fill(ellipse(0, -34, 60, 13), '#E8663C'), prop('cut-of-meat', 54, { y: -44 }));
const climber = {
  sex: 'f',
  hair: 'tail',
  as: ['winter', '#E8505A'],
  mood: 'scared',
  face: { mouth: 'grit' },
  pose: 'crossed',
} as const;
const dial = stack(
  cel(ellipse(0, 0, 62), '#FFF8E6', { line: 8 }),
  line('M0,-50V-40M0,50V40M-50,0H-40M50,0H40', '#3D2436', 6),
);

export default pictures('f18913', {
  bg: scene(
    place('hut.logs', {
      size: 'full',
      things: 'furniture',
      weather: 'snow',
      state: 'poor',
      open: ['door'],
      without: ['stove', 'table', 'stool'],
      move: { door: [-64, 0], drift: [-40, 0] },
    }),
  ),
  her: repaired('登山家', climber, {
    whole: [
      {},
      { pose: 'lotus' },
      { wears: ['blanket'] },
      { pose: 'lotus', wears: ['blanket'] },
      { pose: 'lotus', wears: ['blanket'], mood: 'happy', face: {} },
    ],
  }),
  rug: rug({ width: 250, colour: '#9B78F0' }),
  snow: drift,
  sticks,
  fire: stack(prop('fire', 130, { y: -30 }), sticks),
  pot: brew(),
  water: broth,
  meatIn: stew,
  hot: steaming(brew(stew)),
  spider: stack(line('M0,-150V-20', '#D9E4F0', 4), prop('spider', 76)),
  dial,
  hand: stack(line('M0,10V-40', '#3D2436', 12), fill(ellipse(0, 0, 8), '#E8505A')),
  broom: prop('broom', 110),
  carpet: stack(
    cel(roundRect(-60, -24, 120, 48, 22), '#9B78F0'),
    cel(ellipse(46, 0, 14, 24), '#C9B5FF', { line: 4 }),
    line('M46,-10a8,10 0 1 0 6,10', '#6B4FB8', 4),
  ),
  blanket: quilt(100, { colour: '#FFB347' }),
  torch: stack(cel('M-10,0H10L6,64H-6z', '#8E5636'), prop('fire', 70, { y: -24 })),
  bucket: stack(prop('bucket', 92), fill(ellipse(0, -28, 30, 7), '#8FD3EE')),
  wrench: prop('wrench', 84),
  meat: prop('cut-of-meat', 86),
  strip: stack(
    cel('M-96,-62H96V58L80,66L64,56L48,66L32,56L16,66L0,56L-16,66L-32,56L-48,66L-64,56L-80,66L-96,58z', '#FFFDF4'),
    at(words('电报', 24, { colour: '#E0304A' }), 0, -42),
  ),
  team: creature(
    '救援队',
    stack(
      at(person({ as: 'winter', colour: '#FF9B2E', mood: 'dizzy' }), -40, 0, { scale: 0.94 }),
      at(person({ as: 'winter', mood: 'sick', pose: 'hold', hair: 'crew' }), 56, 14),
      prop('pot-of-food', 120, { x: 40, y: -170 }),
    ),
  ),
  banner: card.plain(
    card.ground('night', '#3F5FA8'),
    [centred(headOf({ ...climber, mood: 'scared' })), 106, 104],
    [note(['不冷', '不冷'], { width: 100, height: 110, turn: 6 }), 226, 100],
  ),
});
