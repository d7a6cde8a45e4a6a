/** The make-up mirror looks back: one paints, one holds his breath, and her other hand is not idle. */
import {
  at,
  audience,
  bust,
  C,
  card,
  cel,
  centred,
  clothes,
  creature,
  ellipse,
  fill,
  gong,
  gradient,
  guest,
  headOf,
  LOOKS,
  line,
  ownScreen,
  path,
  phone,
  pictures,
  plaque,
  prop,
  repaired,
  rod,
  roundRect,
  stack,
  stageCurtain,
  stageEdge,
  stillCat,
  toilet,
  words,
} from '../../../../kit/index.ts';

/**
 * Three strokes at x -40, 0 and 40 each rise 72. `t` mirrors the control point of the `q` before
 * it, so a stroke that swings left first swings right next. The middle one starts 4 lower, so the
 * three do not look like a grid.
 */
const smell = line('M-40,10q-16,-18 0,-36t0,-36M0,14q-16,-18 0,-36t0,-36M40,10q-16,-18 0,-36t0,-36', '#7FA84C', 10);
/**
 * Two dashes on each side, mirrored. The middle, from -64 to 64, stays empty because the phone
 * lies there: the scene puts both at x -26.
 */
const buzz = line('M-64,-18l-18,-12M-68,8h-22M64,-18l18,-12M68,8h22', C.red, 8);
/**
 * The sticks start at y -40, exactly on the upper edge of the vessel, which is drawn after them.
 */
const scent = stack(
  line('M-12,-40L-20,-92M0,-40V-100M12,-40L22,-90', '#B9784A', 6),
  cel('M-22,-40H22L34,36Q0,50 -34,36z', '#F2C6E0'),
);
/**
 * The feather continues the line of the rod. The rod rises 54 over 96, so 22 further right it
 * would be about 12 higher, near y -32; the feather sits at -34.
 */
const teaser = stack(rod('M-70,34L26,-20', '#5CC94C', 8), prop('feather', 74, { x: 48, y: -34 }));
/**
 * Only the bristles take the colour. The origin lies inside the handle, which runs from y -22 to
 * 38, so a brush put into a hand at 0, 0 is gripped there and needs only a turn.
 */
const brush = (colour: string) =>
  stack(
    cel(roundRect(-5, -22, 10, 60, 5), '#C98A5A', { line: 3.5 }),
    cel('M-9,-22Q-8,-44 0,-56Q8,-44 9,-22z', colour, { line: 3.5 }),
  );
/** Behind her hang the parts of tonight; one hook is empty. */
const rail = stack(
  [-300, -190, -80].map((x, i) =>
    at(clothes({ outfit: 'opera', colour: ['#4FA8C9', '#7E6BD0', '#E0A23C'][i] ?? C.red }, 'hanger'), x, 10, {
      scale: 1.1,
    }),
  ),
  rod('M-400,30H150', '#B9784A', 12),
);
/**
 * An upright strip centred on the origin. `frame` uses it as it is and `lintel` turns it by 90
 * degrees, so `length` means height in one and width in the other.
 */
const bulbs = (count: number, length: number) =>
  stack(
    cel(roundRect(-17, -length / 2, 34, length, 10), '#FFC75A'),
    Array.from({ length: count }, (_, i) => {
      // Each bulb sits in the middle of its own equal share, which leaves half a step free at both
      // ends. With 9 bulbs on 880 a step is about 97.8: the first is at -391, the fifth at 0, the
      // last at 391.
      const y = ((i + 0.5) / count - 0.5) * length;
      // The halo goes under the bulb and may spill over the strip, which is only 34 wide. At 68
      // across it still fits within the steps used here, 97.8 and 95, so neighbouring halos do not
      // overlap and grow brighter there.
      return stack(
        fill(ellipse(0, y, 34), '#FFF3B0', { opacity: 0.35 }),
        cel(ellipse(0, y, 15), '#FFFBE0', { line: 4 }),
      );
    }),
  );
/**
 * The origin is the middle of the lower edge, so the chest is placed by where it stands. The
 * yellow corners span -170 to -142 and 142 to 170, flush with the sides; a new width has to change
 * the 156 too.
 */
const chest = stack(
  cel(roundRect(-170, -190, 340, 190, 12), '#A8553F', {
    inside: line('M-170,-150H170M-120,-190V0M-20,-190V0', '#7E3A30', 7),
  }),
  [-1, 1].map((side) => cel(roundRect(side * 156 - 14, -190, 28, 34, 6), C.yellow, { line: 4 })),
);
/**
 * Opening moves the front and its handle down by the same 46, from -40 to 6 and from -12 to 34.
 * That uncovers 50 of the dark inside, which starts at -44 and is drawn first so that the front
 * covers the rest. Closed, the first entry is just `false` and adds nothing.
 */
const box = (open: boolean) =>
  stack(
    open && cel(roundRect(-68, -44, 136, 76, 6), '#4A2A30'),
    cel(roundRect(-68, open ? 6 : -40, 136, 72, 6), '#D98A5A'),
    cel(roundRect(-20, open ? 34 : -12, 40, 14, 7), C.yellow, { line: 3.5 }),
  );
/**
 * It shares its centre with `stallIn` in the scene and is 16 smaller both ways, 156 by 380 against
 * 172 by 396. A rim of 8 therefore shows around the closed door; change the two sizes together.
 */
const shutter = stack(
  cel(roundRect(-78, -190, 156, 380, 8), '#5FA8C9', { inside: line('M-60,-170H60V170H-60z', '#3F7A9A', 5) }),
  at(words('厕', 58, { colour: '#FFFFFF', line: 5 }), 0, -118),
);

/** What he is being painted, stroke by stroke. */
const STRIPES = {
  left: line('M-60,-2l20,4M-60,16l17,1M-56,34l16,-5', '#4A2A30', 7),
  right: line('M60,-2l-20,4M60,16l-17,1M56,34l-16,-5', '#4A2A30', 7),
  nose: stack(
    line('M-30,24l-46,-8M-30,32l-46,4M30,24l46,-8M30,32l46,4', '#4A2A30', 4),
    cel('M-11,13Q0,8 11,13Q7,26 0,27Q-7,26 -11,13z', '#FF6F92', { line: 3 }),
  ),
  king: at(words('王', 27, { colour: '#4A2A30' }), 0, -24),
};
/** She begins at the forehead. */
const forehead = fill('M-70,-80H70V-18Q34,-30 0,-14Q-34,-30 -70,-18z', '#E2503F');

/** The same evening, from the third row: his stomach has the best voice of the company. */
const onStage = ownScreen(
  gradient(['#2E3A6E', '#6E6BB0']),
  fill('M0,0H1000V420H0z', '#7E2438'),
  cel(ellipse(300, 620, 66), '#FFF1B8', { line: 0 }),
  cel('M-20,1180V1000Q140,860 280,960Q440,800 620,940Q800,830 1020,960V1180z', '#4A4E8C', { line: 5 }),
  prop('evergreen-tree', 210, { x: 806, y: 900 }),
  fill('M500,380L130,1250H900z', '#FFF3C0', { opacity: 0.2 }),
  cel('M-20,1090H1020V1760H-20z', '#C98A5A', { inside: line('M-20,1130H1020M-20,1176H1020', '#A86A42', 6) }),
  at(stageCurtain({ width: 860, height: 700, colour: '#C8303F' }), 500, 1100),
);
/**
 * Drawn from back to front in screen coordinates: the edge of the stage, the dark floor, the row
 * of heads, then the two listeners a little lower, who turn towards each other. The roses come
 * last, at y 1180 and 1190, above the 1214 of the stage edge, so they lie on the boards and not
 * among the audience.
 */
const hall = stack(
  at(stageEdge({ width: 1000 }), 500, 1214),
  fill('M0,1258H1000V1750H0z', '#3A2440'),
  at(audience({ width: 900, count: 6 }), 500, 1350),
  // These two have heard it.
  at(
    bust({ hair: 'short', outfit: 'shirt', colour: '#5A6FB0', mood: 'shock', turns: 'right', back: true }),
    330,
    1390,
    { scale: 0.86 },
  ),
  at(bust({ sex: 'f', hair: 'bun', colour: '#B0607A', mood: 'laugh', turns: 'left', back: true }), 480, 1394, {
    scale: 0.86,
  }),
  prop('rose', 62, { x: 226, y: 1180, turn: 70 }),
  prop('rose', 54, { x: 820, y: 1190, turn: -60 }),
);
/** From his costume up into her hand. */
const TAIL = 'M660,1010C560,1130 470,1060 520,930Q534,890 530,800';
/**
 * The same path is stroked twice, 50 wide in dark and 37 in orange, which leaves an outline of 6.5
 * on either side. The stripes are separate points laid across it by hand: the last two run from x
 * 512 to 548 around the end at 530, just inside the orange. If TAIL moves, they must be moved as
 * well.
 */
const tail = stack(
  line(TAIL, '#3D2436', 50),
  line(TAIL, '#F59A3C', 37),
  line(
    'M606,1034l30,34M556,1062l10,42M500,1028l40,-14M498,976l42,6M510,926l42,10M512,846h36M512,816h36',
    '#5A3A3C',
    13,
  ),
);

/**
 * The scene asks for these pictures by key, so a renamed key must be renamed there too. On `nuo`,
 * each of s1 to s4 starts with `false`, no drawing, and gains one stroke when that part is mended.
 * `tiger` wears all strokes at once through Object.values(STRIPES): a stroke added to STRIPES
 * shows up on him by itself, but needs its own entry here to be painted step by step. The ten pale
 * stripes of `bg` repeat every 108 and end at 1026, just past the right edge.
 */
export default pictures('f24287', {
  bg: ownScreen(
    gradient(['#6E3550', '#A35A62']),
    Array.from({ length: 10 }, (_, i) => fill(path`M${i * 108},0h54v1200h-54z`, '#FFFFFF', { opacity: 0.05 })),
    cel('M-20,1030H1020V1760H-20z', '#7A4A44', { inside: line('M-20,1100H1020M-20,1190H1020', '#693C3A', 6) }),
    at(rail, 500, 560),
  ),
  gong: gong(96),
  bun: prop('dumpling', 92),
  hook: stack(rod('M0,-34V4q0,18 -16,14', '#C9CFE2', 8), at(plaque('老虎', 30, { colour: C.yellow }), 0, -50)),
  table: cel('M-420,0H420V500H-420z', '#D9955E', { inside: line('M-420,26H420', '#F0B67E', 12) }),
  frame: bulbs(9, 880),
  lintel: at(bulbs(8, 760), 0, 0, { turn: 90 }),
  chest,
  slip: line('M-76,-40L-20,-78L-6,-20L44,-72L24,10L86,-14L54,60', C.red, 15),
  he: repaired(
    'heManyi',
    { outfit: 'hanfu', colour: '#C8364A', legs: '#A82A4A', mood: 'calm' },
    {
      whole: [
        {
          look: 0,
          bears: { face: forehead },
          armsDo: [{ to: [-62, 316] }, { to: [88, 284] }],
          holds: [at(brush(C.red), 0, 0, { turn: 70 }), at(brush('#F59A3C'), 0, 0, { turn: 88, scale: 0.72 })],
        },
      ],
    },
  ),
  nuo: repaired(
    'chengNuo',
    {
      mood: 'scared',
      pose: 'sit',
      shoes: 'socks',
      armsDo: [undefined, { to: 'belly' }],
      face: { eyes: 'shut', mouth: 'wavy', signs: ['sweat'] },
      // Her first stroke; it only tickles.
      bears: { face: line('M-62,14q16,-8 26,2', '#F59A3C', 11) },
    },
    {},
    {
      s1: ['face', false, STRIPES.left],
      s2: ['face', false, STRIPES.right],
      s3: ['face', false, STRIPES.nose],
      s4: ['face', false, STRIPES.king],
    },
  ),
  onStage,
  hall,
  tail,
  hero: guest('何曼仪', {
    ...LOOKS.heManyi,
    outfit: 'hanfu',
    colour: '#C8364A',
    legs: '#A82A4A',
    wears: ['opera', 'operaRed'],
    mood: 'laugh',
    look: 1,
    armsDo: ['up', { to: [138, 214] }],
    holds: [prop('folding-hand-fan', 150, { x: 14, y: -62, turn: 6 }), undefined],
  }),
  tiger: guest('程诺', {
    ...LOOKS.chengNuo,
    inside: 'tiger',
    mood: 'shock',
    look: -1,
    armsDo: ['up', 'up'],
    bears: { face: stack(Object.values(STRIPES)) },
  }),
  /** The best voice of the company. */
  belly: stack(
    cel(
      'M-64,-248Q0,-212 64,-248C88,-206 96,-130 106,-72C130,10 124,84 0,86C-124,84 -130,10 -106,-72C-96,-130 -88,-206 -64,-248z',
      '#F59A3C',
      {
        inside: stack(
          fill(ellipse(0, -14, 70, 92), '#FFE9C8'),
          line(
            'M-86,-184l34,8M-98,-128l36,10M-112,-70l34,8M-124,-16l34,0M-110,50l34,-12M86,-184l-34,8M98,-128l-36,10M112,-70l-34,8M124,-16l-34,0M110,50l-34,-12',
            '#5A3A3C',
            12,
          ),
        ),
      },
    ),
    line('M-10,22q10,10 20,0', '#C98A4E', 7),
    line('M-122,-44q-18,44 0,88M-142,-30q-12,30 0,60M122,-44q18,44 0,88M142,-30q12,30 0,60', '#FFFFFF', 8),
    at(words('咕噜', 46, { colour: '#FFFFFF', line: 8 }), 112, -92, { turn: 12 }),
  ),
  smell,
  buzz,
  drawer: box(false),
  drawer2: box(true),
  scent,
  phone: phone(prop('telephone-receiver', 38, { line: 3 }), { height: 104 }),
  handset: phone(['赢'], { height: 92 }),
  teaser,
  cat: creature('经理', stillCat('sit', { mood: 'smug' })),
  hic: at(words('嗝', 56, { colour: '#FFFFFF', line: 6 }), 0, 0, { turn: 10 }),
  growl: stack(cel(ellipse(0, 0, 74, 46), '#FFFFFF', { line: 5 }), words('咕噜', 40, { colour: '#E0445A' })),
  water: prop('glass-of-water', 84),
  stallIn: stack(cel(roundRect(-86, -198, 172, 396, 10), '#3D5A78'), at(toilet({ width: 100 }), 0, 170)),
  shutter,
  banner: card.halves(
    ['#8E2F4A', [centred(headOf({ ...LOOKS.heManyi, wears: ['operaLady'] })), 74, 100, { scale: 0.96 }]],
    ['#F2A65A', [centred(headOf({ ...LOOKS.chengNuo, skin: '#FF9077', mood: 'scared' })), 232, 100, { scale: 0.96 }]],
    14,
    [at(brush('#4A2A30'), 0, 0, { scale: 1.2, turn: 94 }), 136, 138],
  ),
});
