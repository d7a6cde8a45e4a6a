/** A broken hut on a mountain at midnight, cut open: above, somebody is not cold; below, somebody writes it down. */
import {
  at,
  C,
  card,
  cel,
  centred,
  clipTo,
  clock,
  creature,
  type Drawing,
  ellipse,
  fill,
  frozen,
  guest,
  headOf,
  line,
  note,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  plaque,
  prop,
  quilt,
  rod,
  roundRect,
  rug,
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
/** A window frame with what is on its glass; the sky behind it is that of the hour. */
const pane = (...things: Drawing[]) => stack(things, rod(roundRect(-55, -55, 110, 110, 4), '#A9683F', 16, { line: 5 }));
const crack = 'M-30,-34L-6,-24L10,-40L24,-14L40,-2L20,12L24,36L-2,24L-26,34L-22,8L-42,-6z';
/** A board wall, from a line down to another one. */
const logs = (from: number, to: number) =>
  Array.from({ length: Math.ceil((to - from) / 46) }, (_, i) => line(`M0,${from + i * 46}H1000`, '#8A5636', 5));
const INSIDE = 'M238,1006V590L504,450L770,590V1006z';
const RIDGE = 'M470,1210L880,1002H1000V1750H470z';
const NIGHT_SKY =
  'M0,0H1000V1000Q930,960 840,985H786V620L832,640L850,606L504,376L158,606L176,640L222,620V985Q60,910 0,1000z';
const peak = (x: number, y: number, size: number) =>
  at(
    stack(fill('M-100,120L0,-40L110,120z', '#9DB4DC'), fill('M-44,30L0,-40L46,28L20,20L4,40L-16,18z', '#FFFFFF')),
    x,
    y,
    { scale: size },
  );
const peakAtNight = (x: number, y: number, size: number) =>
  at(
    stack(fill('M-100,120L0,-40L110,120z', '#39438F'), fill('M-44,30L0,-40L46,28L20,20L4,40L-16,18z', '#B9C6EE')),
    x,
    y,
    {
      scale: size,
    },
  );
const pole = (x: number, y: number, size = 1) =>
  at(rod('M0,0V-130M-24,-112H24', '#A9683F', 9, { line: 4 }), x, y, {
    scale: size,
  });
const HELPER = { outfit: 'winter', colour: '#FF9B2E', wears: ['helmet'], gloves: '#3F74D0' } satisfies PersonOptions;
const listener = stack(
  cel('M-92,70V-46L0,-92L92,-46V70z', '#C8504A'),
  cel(roundRect(-70, -40, 140, 100, 6), '#FFE9A8', {
    inside: at(person({ hair: 'crew', wears: ['headphones', 'glasses'], mood: 'shock', shadow: false }), 0, 148, {
      scale: 0.46,
    }),
  }),
  cel('M-106,-34L0,-92L106,-34L96,-18L0,-68L-96,-18z', '#F4FAFF'),
  at(plaque('电报局', 30, { colour: '#3F74D0' }), 0, 48),
);

const climber = {
  sex: 'f',
  hair: 'tail',
  as: ['winter', '#E8505A'],
  mood: 'scared',
  face: { mouth: 'grit' },
  pose: 'crossed',
} as const;
const sits = { ...climber, pose: 'lotus' } as const;
const chopsticks = rod('M-4,26L-20,-96M4,26L12,-98', '#E8505A', 6, { line: 3.5 });
const she = (drawing: Drawing) => creature('登山家', drawing);

export default pictures('f18913', {
  bg: ownScreen(
    '#FFD9B0',
    peak(150, 800, 1.5),
    peak(900, 760, 1.6),
    fill('M0,1000Q60,900 200,980H840Q930,960 1000,1000V1750H0z', '#E6F0FF'),
    clipTo(
      stack(
        fill('M0,400H1000V1100H0z', '#F0BE86'),
        line(Array.from({ length: 14 }, (_, i) => `M${220 + i * 44},400V900`).join(''), '#DDA468', 4),
        fill('M0,890H1000V1010H0z', '#A8683F'),
        line(
          'M0,926H1000M0,966H1000M330,890L300,1010M440,890L430,1010M560,890L570,1010M690,890L720,1010',
          '#8A5230',
          5,
        ),
        cel('M0,874H1000V892H0z', '#C98A5A', { line: 4 }),
        // What is seen through windows and door.
        [at(fill('M-60,-60H60V60H-60z', '#BFE3F7'), 296, 690), at(fill('M-56,-56H56V56H-56z', '#BFE3F7'), 502, 680)],
        cel('M650,700H756V938H650z', '#BFE3F7', { inside: fill('M640,880Q700,840 770,872V940H640z', '#FFFFFF') }),
      ),
      INSIDE,
    ),
    rod(INSIDE, '#8E5636', 34, { line: 6 }),
    cel('M176,640L504,446L832,640L850,606Q800,560 504,376Q208,560 158,606z', '#F4FAFF'),
    cel(
      'M110,1008Q300,990 504,1010T900,1004L880,1050Q700,1040 600,1090Q420,1040 300,1070Q200,1030 130,1060z',
      '#F4FAFF',
    ),
    fill('M0,1060Q200,1040 470,1100V1750H0z', '#D3E2F6'),
    cel(RIDGE, '#F4FAFF'),
    line('M560,1190L900,1020M620,1210L950,1046', '#C9DDF0', 7),
    cel(roundRect(250, 940, 92, 62, 5), '#C98A5A', { inside: line('M250,960H342M250,982H342', '#8A5636', 5) }),
    cel('M500,996q10,-26 34,-20q14,-18 40,-8q30,-12 42,6q30,-4 38,22z', '#8C90A8'),
  ),
  /** Dark outside, and not much lighter within. */
  night: ownScreen(
    fill('M0,0H1000V1750H0z', '#1B2260', { opacity: 0.16 }),
    fill('M0,980H1000V1750H0z', '#2B3A8C', { opacity: 0.24 }),
    fill(NIGHT_SKY, '#262C70'),
    [
      [150, 470],
      [230, 560],
      [170, 700],
      [860, 520],
      [800, 470],
      [845, 760],
    ].map(([x = 0, y = 0]) => fill(ellipse(x, y, 4), '#FFF3D6')),
    peakAtNight(80, 850, 1.5),
    peakAtNight(930, 850, 1.4),
    [296, 502].map((x, i) => at(fill('M-60,-60H60V60H-60z', '#262C70'), x, 690 - i * 10)),
    fill('M653,703H753V874Q700,850 653,874z', '#262C70'),
  ),
  /** What her teeth say, on its way down. */
  chatter: stack(
    pole(10, 206, 1.6),
    line('M-14,14Q-26,130 0,250', '#1C1638', 6),
    [0, 1, 2, 3].map((i) =>
      at(words('哒', 34 - i * 3, { colour: '#FFE27A' }), i % 2 ? 8 : -8, i * 44, { turn: i % 2 ? 12 : -12 }),
    ),
  ),
  listener,
  climbers: stack(
    line('M-60,-70Q0,-30 60,-96', '#E8455E', 9),
    at(person({ ...HELPER, mood: 'dizzy', pose: 'climb', side: 'right' }), -66, 10, { scale: 0.36 }),
    at(person({ ...HELPER, pose: 'climb', side: 'right' }), 40, -20, { scale: 0.36 }),
  ),
  /** The same hut from within, when the door opens. */
  dawn: ownScreen(
    '#C98A5A',
    logs(300, 1140),
    fill('M0,1130H1000V1750H0z', '#9C6848'),
    line('M0,1130H1000M0,1190H1000M0,1270H1000', '#7A4A30', 6),
    clipTo(
      stack(
        fill('M200,500H900V1200H200z', '#FFC9A0'),
        fill(ellipse(400, 790, 130), '#FFF3B0'),
        peak(620, 800, 2.6),
        peak(790, 900, 2),
        pole(740, 1010, 1.6),
        fill('M200,980Q460,900 900,990V1200H200z', '#F4FAFF'),
        at(
          person({ ...HELPER, mood: 'happy', holds: [prop('hot-pepper', 130), undefined], armsDo: ['up', 'hips'] }),
          428,
          1170,
          { scale: 0.86 },
        ),
      ),
      'M290,540H800V1150H290z',
    ),
    rod('M290,1150V540H800V1150', '#8E5636', 26, { line: 6 }),
    cel('M270,540L186,500V1230L270,1150z', '#A9683F', { inside: line('M214,500V1240', '#8A5636', 5) }),
    cel('M286,1150Q360,1116 460,1142T804,1146V1172Q540,1200 286,1170z', '#F4FAFF'),
    at(rug({ width: 400, colour: '#9B78F0' }), 300, 1296),
  ),
  leader: guest('救援队', {
    ...HELPER,
    mood: 'dizzy',
    armsDo: [{ to: [-104, 178] }, { to: [104, 178] }],
    // Carried by both handles.
    holds: [prop('pot-of-food', 214, { x: 104, y: 14 }), undefined],
  }),
  second: guest('二号', {
    ...HELPER,
    sex: 'f',
    hair: 'bob',
    mood: 'shy',
    armsDo: [{ to: [-80, 168] }, { to: [80, 168] }],
    // Its upper corners are in her fists.
    holds: [at(note(['哒：不冷', '哒哒：四人份', '哒哒哒：辣'], { width: 182, height: 150 }), 80, 62), undefined],
  }),
  hungry: guest('登山家', {
    ...sits,
    wears: ['blanket'],
    mood: 'happy',
    face: { mouth: 'grit' },
    armsDo: [undefined, 'up'],
    holds: [undefined, chopsticks],
  }),
  /** Her teeth have not stopped. */
  rattle: stack(
    [0, 1, 2].map((i) =>
      at(words('哒', 44 + i * 6, { colour: '#FFE27A', line: 5 }), i * 52, -i * 12 + (i % 2) * 16, {
        turn: i % 2 ? 12 : -12,
      }),
    ),
  ),
  bowls: stack(
    [0, 1, 2, 3].map((i) =>
      at(cel('M-46,-30H46Q42,4 18,8H-18Q-42,4 -46,-30z', i % 2 ? '#FFF6E3' : '#8FD0C8'), 0, -i * 22),
    ),
  ),
  thermo: prop('thermometer', 84),
  rope: line('M0,40Q90,90 190,0', '#E8455E', 12),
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
  hole: pane(cel(crack, '#10163F', { line: 4 })),
  mended: pane(
    line(crack, '#BFE3F2', 5),
    at(cel(roundRect(-46, -10, 92, 20, 6), '#F2CFA0', { line: 4 }), 0, 0, { turn: 38 }),
    at(cel(roundRect(-46, -10, 92, 20, 6), '#F2CFA0', { line: 4 }), 0, 0, { turn: -38 }),
  ),
  draught: line('M-60,-30q30,-16 50,0t46,4M-70,0q34,-16 60,0t56,4M-50,30q30,-16 50,0t36,4', '#DDEBFF', 7),
  frost: pane(
    fill('M-56,-56H56V56H-56z', '#DDF0FA'),
    line('M0,-44V44M-38,-22L38,22M38,-22L-38,22M-10,-34L0,-24L10,-34M-10,34L0,24L10,34', '#FFFFFF', 7),
  ),
  /** Below, somebody has not gone to bed. */
  valley: pane(
    fill('M-60,20L-20,-16L10,14L36,-6L60,16V60H-60z', '#E6F0FF'),
    cel(roundRect(-6, 18, 34, 26, 2), '#B5453F', { line: 3 }),
    fill(roundRect(2, 24, 16, 12, 1), '#FFE27A'),
    line('M34,44V4M26,12H42', '#3D2436', 4),
  ),
  ajar: stack(cel('M44,-118L92,-96V142L44,118z', '#A9683F'), at(drift, -6, 100, { scale: 0.5 })),
  shut: stack(
    cel('M-56,-120H56V120H-56z', '#A9683F', { inside: line('M-20,-120V120M20,-120V120', '#8A5636', 5) }),
    cel(ellipse(38, 6, 8), '#FFD27A', { line: 4 }),
  ),
  rug: rug({ width: 250, colour: '#9B78F0' }),
  snow: at(drift, 0, 0, { scale: 1.12 }),
  sticks: stack(rod('M0,-168L-92,30M0,-168L92,30M0,-168V-96', '#6E7488', 6, { line: 3.5 }), sticks),
  fire: prop('fire', 110),
  ...pots,
  spider: stack(line('M0,-150V-20', '#D9E4F0', 4), prop('spider', 76)),
  /** Here has been a clock once. */
  nail: stack(fill(ellipse(0, 0, 56), '#FFD9A0', { opacity: 0.3 }), cel(ellipse(0, -20, 8), '#C9D3E6', { line: 4 })),
  time: clock({ size: 108, hour: 6 }),
  clock: clock({ size: 92, hour: 6 }),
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
  meat: stack(cel(ellipse(0, 34, 52, 13), '#FFFFFF'), prop('cut-of-meat', 84, { turn: 30 })),
  strip: stack(
    cel('M-96,-62H96V58L80,66L64,56L48,66L32,56L16,66L0,56L-16,66L-32,56L-48,66L-64,56L-80,66L-96,58z', '#FFFDF4'),
    at(words('电报', 24, { colour: '#E0304A' }), 0, -42),
  ),
  /** It comes out between her teeth. */
  banner: card.plain(
    card.ground('night', '#3F5FA8'),
    [centred(headOf({ ...climber, mood: 'scared' })), 84, 84, { scale: 0.94 }],
    [
      stack(
        cel('M-4,-17H70Q130,-20 240,-44V0Q130,22 70,17H-4z', '#FFFDF4'),
        at(words('不冷', 28), 46, 0),
        at(words('不冷', 28), 114, -7, { turn: -8 }),
        at(words('不', 28), 168, -16, { turn: -12 }),
      ),
      92,
      150,
    ],
  ),
});
