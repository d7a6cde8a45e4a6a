/** A summit in a milk tea shop: one pearl under glass, two flags, and a chair from which one is neutral. */
import {
  at,
  bag,
  C,
  cel,
  ellipse,
  fill,
  gavel,
  hand,
  INK,
  LOOKS,
  line,
  live,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  stack,
  stool,
  words,
} from '../../../../kit/index.ts';

/**
 * Goes with 可 as BLUE goes with 诺: flag and cup lid share the colour. So cupR, which starts beside
 * him, can be seen to belong to her.
 */
const RED = '#E8455E';
const BLUE = '#3D7FE0';
/**
 * Spread first into the three repaired figures, so a key written after it wins. The figures of the
 * last scene do without it and set shadow themselves.
 */
const SEATED: PersonOptions = { pose: 'sit', shadow: false };

/** It hangs on the wall, as behind ministers. */
const flag = (colour: string, text: string) =>
  stack(
    rod('M-62,-90H62', '#C9854A', 8),
    cel('M-50,-88H50V84L0,52L-50,84z', colour),
    at(words(text, 62, { colour: '#FFFFFF' }), 0, -22),
  );
/**
 * Pearls fill from the bottom, three to a row, each row 13 higher. For i = 4 the column is 1 and
 * the row 1, which gives x = 0 and y = 27; a single pearl lies at -14, 40. The straw is stacked
 * first so that the lid covers its lower end.
 */
const tea = (pearls: number, colour: string) =>
  stack(
    rod('M8,-50L16,-80', colour, 8),
    cel('M-34,-50H34L24,52H-24z', '#F2D6B3', {
      inside: fill(
        Array.from({ length: pearls }, (_, i) => ellipse(-14 + (i % 3) * 14, 40 - Math.floor(i / 3) * 13, 6)).join(''),
        '#3D2436',
      ),
    }),
    cel(roundRect(-39, -60, 78, 15, 7), colour),
  );
/**
 * Both gleams are fractions of r, so they keep their place at each size: for r = 50 the white one
 * is centred at -17, -19 with radii 15 and 11.
 */
const pearl = (r: number) =>
  stack(
    cel(ellipse(0, 0, r), '#4A2A40'),
    fill(ellipse(-r * 0.34, -r * 0.38, r * 0.3, r * 0.22), '#FFFFFF', { opacity: 0.9 }),
    fill(ellipse(r * 0.3, r * 0.42, r * 0.34, r * 0.2), '#8A5A78', { opacity: 0.7 }),
  );
/**
 * The lower curve sinks to y = 22, halfway between 16 and its control point at 28. Raised by 22 in
 * the dome, its foot comes to 0, on the plate that runs from -8 to 12.
 */
const cushion = cel('M-62,-16Q0,-34 62,-16Q76,0 62,16Q0,28 -62,16Q-76,0 -62,-16z', RED, {
  inside: stack(line('M-46,-4Q0,14 46,-4', '#A82A3E', 5)),
});
/**
 * The same outline as glass, but closed and filled, so the two must change together. It goes first
 * in the dome, behind plate, cushion and pearl.
 */
const lit = stack(
  fill('M-78,0V-110Q-78,-190 0,-190Q78,-190 78,-110V0z', '#FFF0A8'),
  fill(ellipse(0, -92, 74), '#FFFBE6'),
);
/**
 * Strokes and a knob without a filled pane, so what is stacked before it shows through, and it has
 * to come last. The last scene also uses it alone, as the lid set down by the umpire's chair.
 */
const glass = stack(
  line('M-78,0V-110Q-78,-190 0,-190Q78,-190 78,-110V0', INK, 6),
  line('M-56,-40V-106Q-54,-148 -24,-160', '#FFFFFF', 10),
  cel(ellipse(0, -200, 14, 13), C.yellow),
);
const plate = cel(roundRect(-94, -8, 188, 20, 9), C.yellow);

/**
 * Measured from the corner of a screen 1000 wide, while the props are drawn round 0, 0. It backs
 * both bg and peace, but only bg adds border, so the red line on the floor is gone in the last
 * scene.
 */
const shop = stack(
  fill('M0,0H1000V1750H0z', '#FFDDE6'),
  [40, 160, 280, 400, 520, 640, 760, 880].map((x) => fill(path`M${x},0h56v1000h-56z`, '#FFE9EF')),
  cel('M-10,900H1010V1010H-10z', '#9FD8CC', {
    inside: line(
      'M0,940H1000M60,940V1010M180,940V1010M300,940V1010M420,940V1010M540,940V1010M660,940V1010M780,940V1010M900,940V1010',
      '#7CBFB2',
      5,
    ),
  }),
  fill('M0,1010H1000V1750H0z', '#F3B98C'),
  line('M0,1010H1000', INK, 6),
  line('M0,1080H1000M0,1180H1000M0,1290H1000M300,1010L240,1350M700,1010L760,1350', '#DB9A68', 5),
);
/** Whoever crosses it has to answer for it. */
const border = line('M612,1140V1350', '#E0445A', 16, { dash: '30 16' });

/**
 * The red stripe is at x = 0, the middle of the table, so it meets the line on the floor once the
 * scene stands the table at BORDER. The top comes after the legs to hide their upper ends.
 */
const table = stack(
  [-1, 1].map((s) => rod(path`M${s * 236},10V190`, '#C9854A', 13, { line: 5.5 })),
  cel(roundRect(-252, -14, 504, 34, 14), '#FFFFFF', { shade: '#D9D3EC' }),
  line('M0,-12V18', '#E0445A', 12),
);
/**
 * The legs spread from 84 to 106 over a height of 440, so a rung at y reaches about 84 + 22 * y /
 * 440 to each side: 92.5 at 170 and 102.6 at 372, drawn as 92 and 102. A rung that moves needs a
 * new width.
 */
const umpire = stack(
  rod('M-84,0L-106,440M84,0L106,440', '#FFF6E6', 13, { line: 5.5 }),
  rod('M-92,170H92M-102,372H102', '#FFF6E6', 10, { line: 5 }),
  cel(roundRect(-108, -12, 216, 26, 10), '#5CC94C'),
);
const neutral = plaque('中立', 38, { height: 52, ink: '#2F8F4A' });

const fold = cel('M-8,-70Q50,-66 62,-20Q70,30 40,66Q30,30 34,-4Q10,-20 -8,-70z', '#7A4632', {
  inside: line('M14,-50Q46,-30 48,30', '#5A2F22', 4),
});
/** It stands up on one side, and its button hangs by a thread. */
const collar = stack(
  cel('M-30,-20Q0,0 30,-20L34,0Q0,18 -34,0z', '#FF9AB8', { line: 4 }),
  cel('M-30,-20L-52,-40L-46,0L-10,12z', '#FF9AB8', { line: 4 }),
  cel('M30,-20L8,8L34,38L50,6z', '#FF9AB8', { line: 4 }),
  line('M2,12Q14,26 4,36', INK, 3),
  cel(ellipse(3, 42, 7), C.yellow, { line: 3 }),
);
/**
 * One drawing serves both states of nuo's cap: at -14 it hangs over the eyes, and at -58 it sits
 * 44 higher.
 */
const cap = cel('M-66,20Q-72,-56 0,-60Q72,-56 66,20Q0,6 -66,20z', '#9B78F0', {
  inside: line('M-60,2Q0,-14 60,2', '#6F4FC0', 6),
});
/** A club that has teeth all round. */
const mace = stack(
  rod('M0,74V6', '#8A5A3C', 13, { line: 5 }),
  [-1, 1].flatMap((side) =>
    [-62, -40, -18, 4].map((y, i) =>
      cel(
        path`M${side * (22 - i * 2)},${y - 9}L${side * (46 - i * 3)},${y - 2}L${side * (22 - i * 2)},${y + 9}z`,
        '#E6EAF5',
        { line: 4 },
      ),
    ),
  ),
  cel('M-9,-78L0,-104L9,-78z', '#E6EAF5', { line: 4 }),
  cel('M-15,18L-27,-62Q-24,-84 0,-84Q24,-84 27,-62L15,18z', '#B5753F', {
    inside: line('M-30,-70H30M-20,8H20', '#7A4A2A', 6),
  }),
  [
    [-9, -52],
    [10, -40],
    [-7, -26],
    [7, -12],
  ].map(([x = 0, y = 0]) => cel(path`M${x - 6},${y + 5}L${x},${y - 10}L${x + 6},${y + 5}z`, '#E6EAF5', { line: 3 })),
);
/**
 * Three strokes run along one path, and their order matters: ink 10 wider than the rest leaves an
 * edge of 5 on each side, white covers its middle, and pink dashes go on top. Dash and gap are
 * both 1.4 times the width, so 42 for the width of 30.
 */
const straw = (way: string, width: number) =>
  stack(
    line(way, INK, width + 10),
    line(way, '#FFFFFF', width),
    line(way, '#FFB9CC', width, { dash: `${width * 1.4}` }),
  );
/** Behind her ear, until the meeting is over. */
const tucked = straw('M0,0V-120', 12);
/**
 * The umpire's right hand and nuo's left hand hold this same drawing in their first state, so the
 * two hearts match.
 */
const heart = prop('red-heart', 54, { y: -18 });

/**
 * The scene asks for pictures by these keys, so a new name here needs one there. In a figure's
 * parts, such as collar, the first entry says where the thing is worn and the rest are its states
 * in order, with false for nothing worn.
 */
export default pictures('f23629', {
  bg: ownScreen(shop, border),
  zhong: repaired(
    'zhongLi',
    {
      ...SEATED,
      mood: 'smug',
      armsDo: [{ to: [-34, 136], goes: 'over' }, undefined],
      holds: [at(gavel(76), 0, -16), undefined],
    },
    { head: ['right'], rightArm: [{ to: [88, 244], holds: heart }] },
    {
      straw: ['hair', at(tucked, -20, 40, { turn: -36 }), at(tucked, -20, 40, { turn: -36 })],
      scarf: [
        'lap',
        false,
        cel('M-56,-14Q0,8 56,-14L62,34Q0,52 -62,34z', '#5CC94C', { inside: line('M-56,10Q0,30 56,10', '#3F9A3A', 5) }),
      ],
    },
  ),
  umpire,
  neutral,
  ke: repaired(
    'xuKe',
    { ...SEATED, mood: 'shy', shoes: 'socks', armsDo: ['crossed', 'crossed'] },
    { head: [{ turns: 'left', mood: 'angry' }] },
    { hair: ['face', fold, false], collar: ['neck', at(collar, 0, 4), false] },
  ),
  nuo: repaired(
    'chengNuo',
    { ...SEATED, mood: 'happy' },
    {
      leftLeg: [{ to: [-236, 20] }],
      body: [{ outfit: 'tee', colour: '#8FD0E8' }, {}],
      leftArm: [{ to: [-64, 186], holds: heart }],
    },
    { cap: ['eyes', at(cap, 0, -14), at(cap, 0, -58)] },
  ),
  /** Nobody covers the legs of who sits highest. */
  chill: stack(
    [-1, 1].map((side) => {
      // The first curve bends outward, and each t mirrors the control point before it, so the
      // bends alternate. Four steps of 26 lead from -44 down to 60. Side -1 starts at x = -68 and
      // bends left, side 1 is its mirror image.
      const way = path`M${side * 68},-44q${side * 16},13 0,26t0,26t0,26t0,26`;
      return [line(way, INK, 15), line(way, '#7FD0FF', 8)];
    }),
  ),
  coat: stack(
    cel('M-56,-40Q0,-62 56,-40L82,40Q50,62 34,36L30,62H-30L-34,36Q-50,62 -82,40z', '#FF9B2E', {
      inside: stack(
        line('M-36,36L-40,-6M36,36L40,-6', '#C86A1E', 5),
        line('M-22,48Q0,22 22,48', '#C86A1E', 5),
        line('M-10,-40V-6M10,-40V-6', '#FFFFFF', 6),
      ),
    }),
    cel('M-40,-42Q0,-66 40,-42Q30,-24 0,-24Q-30,-24 -40,-42z', '#E8822A', { line: 4 }),
  ),
  scarf: stack(
    cel('M-52,-12Q0,16 52,-12L48,14Q0,38 -48,14z', '#5CC94C'),
    cel('M-2,18L20,14L24,66L2,68z', '#5CC94C', { inside: line('M1,50h22', '#3F9A3A', 6) }),
  ),
  shoeLeft: prop('running-shoe', 70, { flip: true }),
  shoeRight: prop('running-shoe', 70),
  mace,
  bag: bag({ width: 100, colour: '#9B78F0' }),
  stool: stool({ width: 104, colour: C.pink }),
  cupL: tea(1, BLUE),
  cupR: tea(9, RED),
  table,
  flagKe: flag(RED, '可'),
  flagNuo: flag(BLUE, '诺'),
  dome: stack(lit, plate, at(cushion, 0, -22), at(pearl(58), 0, -88), glass),
  napkin: cel('M-38,-24H38L34,44L12,34L-8,48L-34,36z', '#FFFFFF', {
    line: 4,
    shade: '#D9D3EC',
    inside: line('M-34,-8H36M-33,0H35', '#9FD8CC', 5),
  }),
  receipt: stack(
    cel('M-26,-44H26V40l-9,-7l-8,7l-9,-7l-9,7l-8,-7l-9,7z', '#FFFFFF', {
      line: 4,
      inside: line('M-16,-10H16M-16,6H16', '#B8B0C2', 4),
    }),
    at(words('AA', 26, { colour: RED }), 0, -26),
  ),

  // What stands in the small print.
  peace: ownScreen(shop, at(flag(RED, '可'), 438, 540), at(flag(BLUE, '诺'), 782, 540)),
  keShakes: live('xuKe', { side: 'right', mood: 'happy', armsDo: [undefined, { to: [128, 190] }], shadow: false }),
  nuoShakes: live('chengNuo', { side: 'left', mood: 'shock', armsDo: [undefined, { to: [-128, 190] }], shadow: false }),
  sips: live('zhongLi', {
    mood: 'happy',
    face: { mouth: 'o' },
    armsDo: [
      { to: [-34, 136], goes: 'over' },
      { to: [84, 256], goes: 'over' },
    ],
    holds: [at(gavel(80), 0, -20), undefined],
    shadow: false,
  }),
  longStraw: stack(
    straw('M-344,-474H-54Q0,-474 0,-420V0', 30),
    cel(ellipse(0, -280, 46, 50), '#FFE3EA'),
    at(pearl(36), 0, -280),
    at(hand('fist', { size: 0.66 }), -244, -472),
  ),
  emptyDome: stack(at(plate, 0, 0), at(cushion, 0, -20)),
  lid: glass,
  summit: stack(
    cel('M-460,0H460V300H-460z', '#FFFFFF', {
      shade: '#D9D3EC',
      inside: stack(line('M-460,14H460', '#FF9AB8', 12), line('M-460,40H460', '#FFD0DC', 6)),
    }),
    cel('M-170,-8H170V176Q90,196 0,180T-170,180z', '#FFF6DC', {
      inside: line('M-130,96H130', '#D9C9A0', 5),
    }),
    at(words('奶茶和平条约', 44), 0, 44),
    at(words('珍珠由中间人保管', 36, { colour: '#E0445A' }), 0, 132),
  ),
  banner: poster(
    '#FFB9CC',
    'rays',
    [person({ ...LOOKS.xuKe, side: 'right', mood: 'angry', shadow: false }), 37, 330, { scale: 0.82 }],
    [person({ ...LOOKS.chengNuo, side: 'left', mood: 'angry', shadow: false }), 265, 330, { scale: 0.82 }],
    [stack(plate, at(cushion, 0, -22), at(pearl(50), 0, -82), glass), 151, 166, { scale: 0.72 }],
  ),
});
