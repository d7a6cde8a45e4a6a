/** A broken hut high in the snow at midnight; somebody is not cold. */
import {
  at,
  C,
  card,
  cel,
  centred,
  creature,
  type Drawing,
  door,
  ellipse,
  fill,
  frozen,
  guest,
  headOf,
  line,
  note,
  person,
  pictures,
  place,
  prop,
  quilt,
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
const water = fill(ellipse(0, -34, 60, 13), '#8FD3EE');
const broth = fill(ellipse(0, -34, 60, 13), '#E8663C');
const steak = prop('cut-of-meat', 54, { y: -44 });
const bather = prop('spider', 50, { y: -46 });
const brew = (...more: Drawing[]) =>
  stack(
    line('M-70,-24Q-98,-20 -76,4M70,-24Q98,-20 76,4', '#3A3F52', 8),
    cel('M-72,-34H72V20Q66,56 34,58H-34Q-66,56 -72,20z', '#5B6178'),
    cel(ellipse(0, -34, 76, 20), '#3A3F52'),
    ...more,
  );
/** Whatever may be in the pot, cold and over the fire. */
const pots = Object.fromEntries(
  Object.entries({ '': [], W: [water], M: [steak], S: [bather], WM: [water, steak], WS: [water, bather] }).flatMap(
    ([inside, things]) => [
      [`pot${inside}`, brew(...things)],
      [
        `hot${inside}`,
        steaming(brew(...things.map((thing) => (thing === water && things.length > 1 ? broth : thing)))),
      ],
    ],
  ),
);
/** A pane of the hut with what is on it. */
const pane = (sky: string, ...things: Drawing[]) =>
  stack(
    cel(roundRect(-66, -66, 132, 132, 6), '#8E5636'),
    cel(roundRect(-52, -52, 104, 104, 3), sky, { line: 4, inside: stack(things) }),
  );
const crack = 'M-30,-34L-6,-24L10,-40L24,-14L40,-2L20,12L24,36L-2,24L-26,34L-22,8L-42,-6z';
const door_ = { width: 130, height: 300, colour: '#8A6A4C' } as const;
const climber = {
  sex: 'f',
  hair: 'tail',
  as: ['winter', '#E8505A'],
  mood: 'scared',
  face: { mouth: 'grit' },
  pose: 'crossed',
} as const;
const sits = { ...climber, pose: 'lotus' } as const;
const she = (drawing: Drawing) => creature('登山家', drawing);

export default pictures('f18913', {
  bg: scene(
    place('hut.logs', {
      size: 'full',
      things: 'furniture',
      weather: 'snow',
      state: 'poor',
      without: ['stove', 'table', 'stool', 'window', 'door', 'drift'],
    }),
  ),
  stands: guest('登山家', climber),
  sits: guest('登山家', sits),
  wrapped: guest('登山家', { ...climber, wears: ['blanket'] }),
  cosy: guest('登山家', { ...sits, wears: ['blanket'] }),
  warm: guest('登山家', { ...sits, wears: ['blanket'], mood: 'happy', face: {} }),
  burnt: she(
    stack(
      person({ ...climber, face: {}, mood: 'dizzy', wears: ['soot'] }),
      line('M-30,-400q-16,-20 0,-38t0,-34M8,-410q-16,-20 0,-38t0,-34M44,-400q-16,-20 0,-38', '#8F86A8', 9),
    ),
  ),
  frozen: she(frozen(person({ ...climber, face: {}, mood: 'smug' }))),
  dazed: she(stack(person({ ...climber, face: {}, mood: 'dizzy' }), prop('dizzy', 90, { x: 60, y: -380 }))),
  green: she(person({ ...climber, face: {}, mood: 'sick' })),
  hole: pane('#2B3470', cel(crack, '#10163F', { line: 4 })),
  mended: pane(
    '#2B3470',
    line(crack, '#BFE3F2', 5),
    at(cel(roundRect(-46, -10, 92, 20, 6), '#F2CFA0', { line: 4 }), 0, 0, { turn: 38 }),
    at(cel(roundRect(-46, -10, 92, 20, 6), '#F2CFA0', { line: 4 }), 0, 0, { turn: -38 }),
  ),
  draught: line('M-60,-30q30,-16 50,0t46,4M-70,0q34,-16 60,0t56,4M-50,30q30,-16 50,0t36,4', '#DDEBFF', 7),
  frost: pane(
    '#DDF0FA',
    line('M0,-44V44M-38,-22L38,22M38,-22L-38,22M-10,-34L0,-24L10,-34M-10,34L0,24L10,34', '#FFFFFF', 7),
  ),
  /** Below, somebody has not gone to bed. */
  valley: pane(
    '#2B3470',
    fill('M-60,20L-20,-16L10,14L36,-6L60,16V60H-60z', '#E6F0FF'),
    cel(roundRect(-6, 18, 34, 26, 2), '#B5453F', { line: 3 }),
    fill(roundRect(2, 24, 16, 12, 1), '#FFE27A'),
    line('M34,44V4M26,12H42', '#3D2436', 4),
  ),
  ajar: stack(door({ ...door_, open: true }), at(drift, -6, 4, { scale: 0.5 })),
  shut: door(door_),
  rug: rug({ width: 250, colour: '#9B78F0' }),
  snow: at(drift, 0, 0, { scale: 1.12 }),
  sticks,
  fire: prop('fire', 110),
  ...pots,
  spider: stack(line('M0,-150V-20', '#D9E4F0', 4), prop('spider', 76)),
  /** Here has been a clock once. */
  nail: stack(
    fill(ellipse(0, 0, 58), '#FFF3D6', { opacity: 0.35 }),
    line(ellipse(0, 0, 58), '#FFF3D6', 4),
    cel(ellipse(0, -20, 8), '#C9D3E6', { line: 4 }),
  ),
  time: prop('alarm-clock', 124),
  clock: prop('alarm-clock', 92),
  glue: stack(
    cel('M-24,-20H24L18,48H-18z', '#FFFDF4', { inside: fill('M-30,0H30V28H-30z', C.teal) }),
    cel('M-9,-52H9L14,-20H-14z', C.red),
    at(words('胶', 24, { colour: '#FFFFFF' }), 0, 15),
  ),
  cloth: cel('M-44,-22Q-20,-40 4,-28Q30,-40 46,-18Q38,6 44,30Q14,24 -6,36Q-28,26 -46,32Q-36,6 -44,-22z', '#8FD0C8', {
    inside: line('M-40,-8Q0,-20 44,-4M-40,14Q0,4 42,18', '#FFFFFF', 5),
  }),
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
