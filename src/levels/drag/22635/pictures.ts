/** An attic seen from its hatch: a torch has rolled over the boards, and every household thing throws a monster. */
import {
  at,
  box,
  C,
  card,
  cast,
  cat,
  cel,
  centred,
  type Drawing,
  electricFan,
  ellipse,
  fill,
  framed,
  gradient,
  halfHidden,
  line,
  live,
  onFeet,
  ownScreen,
  path,
  pictures,
  polygon,
  prop,
  rod,
  roundRect,
  silhouette,
  slipper,
  stack,
} from '../../../../kit/index.ts';

const dryer = stack(
  cel('M-20,-4H12V60Q44,62 48,84H-20z', C.yellow),
  cel('M-54,-54H20Q46,-50 46,-26Q46,-2 20,0H-54z', '#E0608C', { inside: line('M-40,-60V10', '#FFFFFF', 7) }),
  line('M-70,-46l-14,-8M-72,-27h-18M-70,-8l-14,8', '#FFB74A', 7),
);
const comb = stack(
  cel(roundRect(-62, -34, 124, 26, 12), '#35BDB2'),
  Array.from({ length: 9 }, (_, i) => cel(path`M${-58 + i * 13.4},-12h9l-3,46h-3z`, '#35BDB2', { line: 3 })),
);
const hanger = stack(
  rod('M0,-16V-34Q0,-56 18,-52Q30,-46 22,-34', '#D9D3E6', 6),
  rod('M0,-16L-66,30H66z', '#C98A4E', 8),
);
const lamp = stack(
  cel(ellipse(0, 62, 42, 12), '#7A5CC9'),
  rod('M0,56L-26,0L16,-40', '#D9D3E6', 7),
  cel('M4,-62L44,-24L64,-58Q50,-86 22,-80z', '#7A5CC9'),
);
const hose = stack(
  [34, 10, -14].map((y) => rod(path`M-46,${y}A46,18 0 1 1 46,${y}A46,18 0 1 1 -46,${y}`, C.green, 10)),
  rod('M40,-22Q70,-50 44,-74', C.green, 10),
  cel(roundRect(26, -92, 30, 24, 5), C.yellow, { line: 4 }),
);
const clips = stack(
  rod('M0,-70V-34M0,-34L-54,-14M0,-34L54,-14M0,-34V-14', '#D9D3E6', 5),
  cel(ellipse(0, -8, 62, 14), '#5FB8E8'),
  [-50, -25, 0, 25, 50].map((x, i) =>
    at(cel('M-9,0H9V34Q26,36 26,50H-9z', [C.red, C.yellow, C.pink, C.purple, C.orange][i] ?? C.red, { line: 4 }), x, 8),
  ),
);
/** On its stick, with the strings up: whoever sees only its shadow sees long hair and a gown. */
const mop = stack(
  rod('M0,60V112', '#C98A4E', 8),
  cel(
    'M-22,-74Q-36,-92 -20,-106Q0,-120 20,-106Q36,-92 22,-74Q46,-50 50,-10Q54,40 66,78Q48,72 40,84Q26,72 14,86Q0,74 -14,86Q-26,72 -40,84Q-48,72 -66,78Q-54,40 -50,-10Q-46,-50 -22,-74z',
    '#F4F0FF',
    { inside: line('M-12,-66Q-32,0 -36,84M0,-70V88M12,-66Q32,0 36,84M-8,-112V-78M8,-112V-78', '#CFC6E6', 5) },
  ),
  cel(roundRect(-26, -82, 52, 14, 6), C.blue, { line: 4 }),
);
const NIGHT = '#2B2357';
const GLOW = '#FFE27A';
const things: Record<number, Drawing> = {
  1: centred(dryer),
  2: prop('gloves', 112),
  3: centred(hose),
  4: centred(comb),
  5: prop('umbrella', 128, { turn: 180 }),
  6: centred(electricFan(132)),
  7: centred(hanger),
  8: prop('garlic', 96),
  9: prop('broom', 126, { turn: -45 }),
  10: centred(slipper(112, '#A8734A')),
  11: centred(lamp),
  12: centred(clips),
  13: centred(mop),
};
const eyes = (x: number, y: number, size = 9, apart = 1.6) =>
  stack(
    fill(ellipse(x - size * apart, y, size, size * 1.25) + ellipse(x + size * apart, y, size, size * 1.25), GLOW),
    fill(
      ellipse(x - size * (apart - 0.3), y + 3, size * 0.42) + ellipse(x + size * (apart - 0.3), y + 3, size * 0.42),
      NIGHT,
    ),
  );
/** Teeth along a mouth. */
const fangs = (x: number, y: number, width: number, count: number, deep = 12) =>
  fill(
    Array.from({ length: count }, (_, i) => {
      const w = width / count;
      return path`M${x + i * w},${y}h${w}l${-w / 2},${deep}z`;
    }).join(''),
    GLOW,
  );
const limbs = (ways: string, width = 11) => line(ways, NIGHT, width);
const claw = (x: number, y: number, side: number) =>
  limbs(path`M${x},${y}l${side * 13},-12M${x},${y}l${side * 17},0M${x},${y}l${side * 12},12`, 6);
/** The thing's shadow, larger than life, on its foot or from its hook. */
const dark = (id: number, scale: number, hangs = false) => {
  const large = silhouette(at(things[id] ?? stack(), 0, 0, { scale }), NIGHT);
  return hangs ? at(large, 0, -large.y) : onFeet(large);
};
const MONSTERS: Record<number, Drawing> = {
  1: stack(
    dark(1, 1.08),
    fill('M24,-176l16,-22l6,26l20,-12l-2,26l20,-2l-14,22zM26,-64q44,8 46,40t-34,18q20,-24 -16,-26z', NIGHT),
    fill('M-52,-142l-20,-14l4,14l-16,3l15,9l-12,11l29,-4z', '#E8743B'),
    eyes(-8, -136, 9),
    fangs(-50, -110, 50, 5, 11),
  ),
  2: stack(dark(2, 1.42, true), claw(-72, 54, -1), claw(72, 60, 1), eyes(0, 96, 11), fangs(-24, 120, 48, 4, 12)),
  3: stack(
    dark(3, 1.2),
    fill(ellipse(22, -176, 36, 24), NIGHT),
    limbs('M-12,-170H-44M-44,-170l-12,-9M-44,-170l-12,9', 5),
    eyes(16, -184, 8),
    fangs(-8, -164, 34, 3, 11),
  ),
  4: stack(
    fill('M-74,-40V-104Q-70,-176 0,-176T74,-104V-40z', NIGHT),
    fill('M-62,-164l-12,-30l36,14zM62,-164l12,-30l-36,14z', NIGHT),
    fill(Array.from({ length: 9 }, (_, i) => path`M${-68 + i * 15.1},-62h11l-3,56h-5z`).join(''), NIGHT),
    fill('M-66,-62H66V-54H-66z', '#FFCE84'),
    eyes(0, -112, 15, 1.7),
  ),
  5: stack(
    dark(5, 1.2, true),
    limbs('M-64,104L-82,78M64,104L82,78', 8),
    fill('M-26,150l-2,36l22,-22zM26,150l2,36l-22,-22z', NIGHT),
    eyes(0, 132, 10),
    fangs(-14, 150, 28, 2, 13),
  ),
  6: stack(
    dark(6, 1.38),
    limbs('M-14,-70Q-50,-70 -56,-106M14,-70Q50,-70 56,-106'),
    claw(-56, -108, -0.7),
    claw(56, -108, 0.7),
    fill(ellipse(0, -136, 34), GLOW),
    fill(ellipse(6, -130, 15), NIGHT),
  ),
  7: stack(
    dark(7, 1.05, true),
    fill(ellipse(0, 30, 32, 30) + roundRect(-17, 48, 34, 24, 6), NIGHT),
    eyes(0, 30, 9, 1.5),
    fangs(-12, 54, 24, 3, 10),
    limbs('M0,100V176M-36,120H36M-32,140H32M-26,160H26M-64,100Q-80,130 -66,164M64,100Q80,130 66,164', 9),
  ),
  8: stack(
    at(dark(8, 1.16), 0, -44),
    limbs(
      'M-30,-96Q-66,-130 -72,0M-36,-84Q-52,-90 -50,0M-28,-66Q-34,-60 -28,0M30,-96Q66,-130 72,0M36,-84Q52,-90 50,0M28,-66Q34,-60 28,0',
      8,
    ),
    eyes(0, -92, 10),
    eyes(0, -116, 5),
    fangs(-13, -70, 26, 2, 14),
  ),
  9: stack(
    dark(9, 1.2),
    fill('M-44,-128Q0,-146 44,-128L14,-140L4,-194L-18,-140zM-20,-134h44l26,22l-26,-2q-6,22 -44,12z', NIGHT),
    fill(ellipse(10, -118, 6), GLOW),
    limbs('M-8,-100Q-40,-90 -36,-62M8,-100Q40,-88 34,-60', 10),
  ),
  10: stack(
    dark(10, 1.5),
    fill('M4,-96l2,-52l32,36zM34,-96l20,-46l18,50z', NIGHT),
    eyes(34, -74, 8),
    fangs(-74, -44, 80, 6, 14),
  ),
  11: stack(
    dark(11, 1.24),
    eyes(34, -146, 9),
    limbs('M58,-110q16,22 4,40', 6),
    limbs('M-34,-70Q-70,-76 -66,-112'),
    claw(-66, -114, -0.6),
  ),
  12: stack(
    dark(12, 1.12, true),
    limbs(
      'M-56,120Q-86,150 -60,186M-28,130Q-44,160 -22,190M0,130Q16,160 0,194M28,130Q52,156 26,190M56,120Q92,146 62,186',
      13,
    ),
    eyes(0, 76, 12),
  ),
  13: stack(
    dark(13, 0.88),
    limbs('M-34,-116Q-66,-128 -66,-162M34,-116Q66,-128 66,-162'),
    claw(-66, -164, -0.6),
    claw(66, -164, 0.6),
    eyes(0, -167, 7, 1.4),
  ),
};
/** What hangs from the beam; all else stands. */
const HUNG = new Set([2, 5, 7, 12]);
const cell = (id: number, shown: Drawing) => framed(shown, -94, HUNG.has(id) ? -4 : -200, 188, 204);
const real = (id: number): Drawing => {
  const thing = things[id] ?? stack();
  const put = HUNG.has(id) ? at(thing, 0, -thing.y) : onFeet(thing);
  return stack(at(silhouette(put, '#D9975A'), 12, HUNG.has(id) ? 8 : -5), put);
};

const SHELF = 885;
const boards = (top: number) =>
  line(
    Array.from({ length: 13 }, (_, i) => path`M${500 + (i - 6) * 104},${top}L${500 + (i - 6) * 240},1750`).join(''),
    '#3B2A4A',
    6,
  );
const lightOn = (x: number, y: number, w: number, h: number) =>
  fill(
    ellipse(x, y, w, h),
    gradient(
      [
        ['#FFF0B8', 1],
        ['#FFD98A', 1],
        ['#FFC470', 0],
      ],
      { way: 'out', at: [0, 0.7, 1] },
    ),
  );
const rafters = stack(
  [-1, 1].map((side) =>
    stack(
      fill(path`M${500 + side * 500},420V800L${500 + side * 200},420z`, '#33264A'),
      rod(path`M${500 + side * 520},830L${500 + side * 190},400`, '#6B4A5A', 26),
    ),
  ),
);
const room = (beam: Drawing) =>
  stack(
    fill('M0,0H1000V1750H0z', '#54406E'),
    line(Array.from({ length: 14 }, (_, i) => path`M${20 + i * 76},0V1090`).join(''), '#46345F', 6),
    beam,
    rafters,
    fill('M0,1086H1000V1750H0z', '#4C3658'),
    boards(1086),
    rod('M-20,1086H1020', '#6B4A5A', 10),
  );
const torch = stack(
  cel(roundRect(-21, -40, 42, 104, 10), C.red, { inside: line('M-24,-6H24M-24,8H24M-24,22H24', '#B23A4A', 5) }),
  cel('M-36,-78H36L22,-36H-22z', '#D9E2F0'),
  fill('M-34,-82H34L30,-72H-30z', '#FFF6C9'),
  cel(roundRect(-8, -24, 16, 22, 6), '#FFFFFF', { line: 3 }),
);

export default pictures('f22635', {
  bg: ownScreen(
    room(lightOn(500, 800, 540, 470)),
    fill('M194,1150L70,1086H430L266,1150z', '#FFD98A', { opacity: 0.5 }),
    rod('M-20,490H1020', '#8A5E52', 22),
    cel(path`M100,${SHELF}H900v20H100z`, '#8A5E52'),
    fill(path`M104,${SHELF + 24}H896v10H104z`, '#B5723F', { opacity: 0.5 }),
  ),
  hatch: stack(cel(polygon([-104, -40], [104, -40], [124, 60], [-124, 60]), '#1D1433', { line: 6 })),
  rim: stack(cel(roundRect(-134, 40, 268, 34, 8), '#8A5E52')),
  ghost: halfHidden(live('ghost', { mood: 'scared', pose: 'eyes', look: -1, shadow: false }), 190),
  torch,
  spider: stack(line('M0,-60V0', '#FFFFFF', 3), prop('spider', 44, { line: 3 })),
  ...Object.fromEntries(
    Object.entries(things).flatMap(([id, thing]) => [
      [id, thing],
      [`${id}place`, cell(Number(id), MONSTERS[Number(id)] ?? stack())],
      [`${id}new`, cell(Number(id), real(Number(id)))],
    ]),
  ),
  pile: box({ width: 170, colour: '#9A6A4A' }),
  pileOpen: box({ width: 170, colour: '#9A6A4A', open: true }),
  self: ownScreen(
    room(lightOn(450, 790, 470, 420)),
    fill('M404,1210L120,1086H760L476,1210z', '#FFD98A', { opacity: 0.5 }),
    silhouette(at(mop, 420, 800, { scale: 2.75 }), NIGHT),
  ),
  mopCat: cat('reach', { mood: 'smug', holds: at(mop, 0, -70) }),
  proud: live('ghost', { mood: 'smug', armsDo: ['wave', 'hips'], look: -1, shadow: false }),
  banner: card.plain(
    card.ground('plain', '#FFD98A'),
    [MONSTERS[6] ?? stack(), 52, 128, { scale: 0.62 }],
    [stack(silhouette(at(mop, 0, 0, { scale: 1.5 }), NIGHT), eyes(0, -134, 13, 1.4)), 214, 172],
    [cast('ghost', { mood: 'scared', pose: 'cheeks', look: 1 }), 92, 318, { scale: 0.74 }],
  ),
});
