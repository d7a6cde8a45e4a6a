/** An exhibition in a school corridor: everybody comes in their best clothes and recognises the others. */
import {
  anchors,
  at,
  C,
  card,
  cel,
  centred,
  type Drawing,
  ellipse,
  fill,
  head,
  INK,
  LOOKS,
  light,
  line,
  live,
  ownScene,
  ownScreen,
  path,
  pictures,
  prop,
  rigOf,
  rod,
  roundRect,
  stack,
  traced,
  words,
} from '../../../../kit/index.ts';

/** Fried on one side. */
const egg = stack(
  cel('M-36,-8C-40,-34 -12,-42 4,-34C22,-44 42,-26 36,-6C46,14 24,36 4,28C-16,40 -42,22 -36,-8z', '#FFFFFF', {
    line: 4.5,
    shade: '#E3E6F5',
  }),
  cel(ellipse(0, -3, 16), '#FFC02E', { line: 3.5, inside: fill(ellipse(-5, -8, 4), '#FFF0A8') }),
);

/** Walls of the exhibition: each portrait hangs on its own colour, between other children's work. */
const WALLS = ['#CFE6D2', '#F6D9B8', '#F3CBD6', '#C5CCE6', '#F7E6AE'];
/**
 * Two prop names for each wall, at the same index as WALLS. The first sheet hangs turned by -6,
 * the second by 7 and 40 lower.
 */
const WORK: readonly string[][] = [
  ['coat', 'coin'],
  ['sun', 'clapping-hands'],
  ['folding-hand-fan', 'mirror'],
  ['crescent-moon', 'footprints'],
  ['ewe', 'cloud'],
];
/**
 * The sheet is drawn around 0,0 and only turned here, so it tilts about its own middle; wall moves
 * it to its place afterwards.
 */
const pinned = (name: string, turn: number) =>
  at(
    stack(
      cel(roundRect(-62, -72, 124, 144, 3), '#FFFFFF', { line: 4 }),
      prop(name, 84, { line: 0 }),
      prop('pushpin', 30, { y: -70, line: 2 }),
    ),
    0,
    0,
    { turn },
  );
/**
 * Frame colours by portrait, at the same index as WALLS and DOODLES. wall and hung both read them,
 * so a portrait keeps its frame in the opening.
 */
const WOOD = ['#D9974A', '#5B7FD0', '#E8455E', '#6E5A8C', '#5CB86A'];
/**
 * The outer size. The paper inside is 24 smaller on each side, 282 by 396.
 */
const FRAME = { width: 330, height: 444 };
/** The frame hangs by a cord from its nail. Origin in its middle. */
const frame = (colour: string): Drawing => {
  // Measured from the middle, half the size is 165 by 222: the nail sits at y -272, the paper
  // spans -141 to 141 and -198 to 198, and the grass waves around y 170.
  const { width: w, height: h } = FRAME;
  return stack(
    line(path`M-90,${-h / 2}L0,${-h / 2 - 50}L90,${-h / 2}`, INK, 5),
    fill(ellipse(0, -h / 2 - 50, 8), INK),
    cel(roundRect(-w / 2, -h / 2, w, h, 10), colour, { line: 6 }),
    cel(roundRect(-w / 2 + 24, -h / 2 + 24, w - 48, h - 48, 4), '#FFFBEF', {
      inside: line(path`M${-w / 2},${h / 2 - 52}q20,-14 40,0t40,0t40,0t40,0t40,0t40,0t40,0t40,0`, '#8FD06A', 14),
    }),
  );
};
/**
 * Odd walls have the frame at the right, x 660, with the sheets at 236 and 386; even ones have it
 * at 340, with the sheets at 610 and 780. The pages place portrait and glued things at the same
 * 660 or 340 and at y 366, so these numbers must change together.
 */
const wall = (i: number): Drawing =>
  ownScene(
    WALLS[i] ?? '',
    fill('M0,650H1000V800H0z', '#B98560'),
    cel('M-20,632H1020V656H-20z', '#FFFFFF', { line: 5 }),
    (WORK[i] ?? []).map((name, k) => at(pinned(name, k ? 7 : -6), i % 2 ? 236 + k * 150 : 610 + k * 170, 200 + k * 40)),
    at(frame(WOOD[i] ?? ''), i % 2 ? 660 : 340, 366),
  );
/** What we hang in ourselves, on the wall opposite: the sixth frame, and nobody in it yet. */
const gilt = (x: number, y: number, w: number, h: number): Drawing => {
  // How far the moulding reaches inwards; outwards it goes 90. The outer contour runs clockwise
  // and the inner one the other way, which keeps the middle open when both are filled as one path.
  // gilt(-375, -350, 750, 700) leaves an opening from -341 to 341 and -316 to 316. The corner
  // knobs are pulled 24 inwards, so the one at 375,350 is drawn at 351,326.
  const edge = 34;
  return stack(
    cel(
      `${path`M${x - 90},${y - 90}H${x + w + 90}V${y + h + 90}H${x - 90}z`}${path`M${x + edge},${y + edge}V${y + h - edge}H${x + w - edge}V${y + edge}z`}`,
      '#E8B23A',
      { line: 6 },
    ),
    line(roundRect(x + 14, y + 14, w - 28, h - 28, 6), '#B97F1E', 5),
    [
      [x, y],
      [x + w, y],
      [x, y + h],
      [x + w, y + h],
    ].map(([cx = 0, cy = 0]) =>
      cel(ellipse(cx + (cx > x ? -24 : 24), cy + (cy > y ? -24 : 24), 30), '#F7D26A', {
        line: 5,
        inside: fill(ellipse(cx + (cx > x ? -24 : 24), cy + (cy > y ? -24 : 24), 10), '#B97F1E'),
      }),
    ),
  );
};
/**
 * Serves only as the outline for 23 and 36. rolls and buns use the same seven points and the same
 * shift and scale, so that what is glued on covers what was meant; a point moved here has to move
 * there too.
 */
const curls = stack(
  [
    [-58, 6],
    [-50, -26],
    [-28, -48],
    [0, -56],
    [28, -48],
    [50, -26],
    [58, 6],
  ].map(([x = 0, y = 0]) =>
    stack(cel(ellipse(x, y, 21), '#D9583B'), line(path`M${x - 10},${y}q10,-14 18,0q-6,10 -12,2`, '#A83A28', 4)),
  ),
);
/**
 * Only the outline of 28 shows it. Its handle is the same as the swatter's and both go to 100,16
 * with a turn of 8, so they lie on each other.
 */
const sign = stack(
  rod('M0,0V60', '#C98A4E', 5, { line: 2.5 }),
  cel(roundRect(-52, -38, 104, 44, 6), C.yellow),
  at(words('好商量', 30), 0, -15),
);
/**
 * Drawn around its middle and glued on at 112,50, close to where the doodle's right-hand arm ends
 * at 112,62.
 */
const ledger = stack(cel(roundRect(-28, -34, 56, 68, 5), C.green), at(words('账', 30, { colour: '#FFFFFF' }), 0, 0));

/**
 * Closed outlines as path strings, not drawings, because scribbled both fills and inks them. This
 * one widens from 66 at the top to 162 at the hem, and only the third portrait wears it.
 */
const DRESS = 'M-30,0L36,2L84,118L-78,112z';
/**
 * Almost straight, 118 wide at the top and 126 below. The coat is built on it as well and so
 * covers the body of the first portrait exactly.
 */
const BOX = 'M-56,4L62,0L66,112L-60,116z';
/**
 * Fill, lighter zigzag, then the ink line on top. The zigzag is the same for both bodies and is
 * not cut to them, so it runs a little over the slanting side of the dress, as a child's colouring
 * does.
 */
const scribbled = (body: string, colour: string) =>
  stack(
    fill(body, colour),
    line('M-50,30L44,12L-52,58L58,40L-54,88L60,72L-40,110L60,102', light(colour, 0.35), 9),
    line(body, INK, 8),
  );
/** How somebody looks to a boy of eight: one eye larger, fingers wherever there was room. */
const doodle = (skin: string, body: Drawing, ...hair: readonly Drawing[]): Drawing =>
  stack(
    line('M-30,110L-40,176H-74M34,110L28,180H-4', INK, 11),
    line('M-40,20L-108,-16M44,20L112,62', INK, 10),
    line(
      'M-108,-16l-22,-16M-108,-16l-26,4M-108,-16l-8,-26M-108,-16l-20,22M112,62l22,-8M112,62l20,14M112,62l2,24',
      INK,
      7,
    ),
    body,
    fill('M-66,-66Q-70,-134 4,-136Q82,-130 74,-58Q66,6 2,4Q-62,2 -66,-66z', skin),
    line('M-72,-62Q-72,-140 2,-134Q78,-136 72,-56Q62,8 0,2Q-66,4 -74,-70', INK, 8),
    cel(ellipse(-26, -76, 27, 30), '#FFFFFF', { line: 6 }),
    cel(ellipse(36, -68, 13, 12), '#FFFFFF', { line: 6 }),
    fill(ellipse(-16, -70, 9) + ellipse(38, -68, 5), INK),
    line('M6,-66L18,-40H2', INK, 6),
    cel('M-40,-34Q6,-20 54,-38Q40,2 4,-6Q-30,-2 -40,-34z', '#E8455E', { line: 5 }),
    fill('M-18,-30h14v14h-14zM14,-30h14v12h-14z', '#FFFFFF'),
    hair,
  );
/**
 * Each sleeve is the same line twice: ink 38 wide, then green 24 wide, which leaves a rim of 7 on
 * either side. They follow the doodle's arms but end short of the hands at -108,-16 and 112,62,
 * which stay visible. The body comes after them and hides where they begin.
 */
const coat = stack(
  line('M-46,16L-92,-8M50,16L94,48', INK, 38),
  line('M-46,16L-92,-8M50,16L94,48', C.green, 24),
  scribbled(BOX, C.green),
  [
    [-30, 36],
    [26, 52],
    [-14, 88],
    [42, 94],
  ].map(([x = 0, y = 0]) => prop('cherry-blossom', 28, { x, y, line: 0 })),
);
/** His paint has run out, and the kitchen is near: rolls for curls, a rag for a scarf. */
const rolls = stack(
  [
    [-58, 6],
    [-50, -26],
    [-28, -48],
    [0, -56],
    [28, -48],
    [50, -26],
    [58, 6],
  ].map(([x = 0, y = 0]) =>
    stack(cel(ellipse(x, y, 21), '#E8874A'), line(path`M${x - 12},${y}q12,-16 22,0q-6,14 -16,4`, '#FFE3B8', 5)),
  ),
);
/**
 * The head is 92 by 50 where the meant sign has 104 by 44, so the outline fits roughly and not
 * exactly.
 */
const swatter = stack(
  rod('M0,0V60', '#C98A4E', 5, { line: 2.5 }),
  cel(roundRect(-46, -40, 92, 50, 8), '#5CC9B0', {
    inside: line('M-30,-44V12M-14,-44V12M2,-44V12M18,-44V12M34,-44V12M-50,-26H50M-50,-8H50', '#3D8F7E', 4),
  }),
);
/**
 * The third set on the points of curls, this time for 36 on the last portrait.
 */
const buns = stack(
  [
    [-58, 6],
    [-50, -26],
    [-28, -48],
    [0, -56],
    [28, -48],
    [50, -26],
    [58, 6],
  ].map(([x = 0, y = 0]) =>
    stack(cel(ellipse(x, y, 21), '#FFFFFF'), line(path`M${x - 8},${y - 9}q8,-6 15,0`, '#C9D3E8', 4)),
  ),
);
/**
 * The strands are drawn twice, 13 wide in ink and 7 wide in white, which leaves a rim of 3. Both
 * paths must stay equal.
 */
const glassNoodles = stack(
  line('M-46,14Q-34,-10 0,-4Q34,-10 50,12M-40,22Q-28,0 0,4Q30,-2 44,20M-30,28Q-18,10 0,12Q20,8 34,28', INK, 13),
  line('M-46,14Q-34,-10 0,-4Q34,-10 50,12M-40,22Q-28,0 0,4Q30,-2 44,20M-30,28Q-18,10 0,12Q20,8 34,28', '#F4F2FA', 7),
);
/**
 * Placed at 6,-40 it lies between the nose and the teeth of the doodle, like a moustache.
 */
const nori = cel('M-50,12Q-40,-16 0,-10Q42,-18 54,10Q30,2 2,6Q-26,2 -50,12z', '#2F4A3A', {
  inside: line('M-40,2L-20,-6M-8,0L12,-4M24,-2L40,2', '#6F9A7A', 4),
});
/**
 * Never glued on, only traced as the outline for 30. Like rag it is already drawn in the doodle's
 * coordinates, just below the head, and needs no shift.
 */
const scarf = cel('M-50,-6Q4,14 56,-8L60,14Q34,28 24,26L38,74L12,78L4,28Q-30,26 -52,16z', '#FF9CB8', { line: 6 });
/** Checked, frayed, and not quite clean. */
const rag = cel('M-52,-10Q0,12 56,-10L50,50L34,44L20,58L2,48L-16,58L-30,46L-46,52z', '#F4F2FA', {
  line: 6,
  inside: stack(
    line('M-32,-10V60M-8,-6V60M16,-6V60M38,-10V60M-56,14H60M-56,36H60', '#6FA8DC', 5),
    fill(ellipse(22, 26, 13, 9), '#B98A54'),
  ),
});
/**
 * The loose picture of 25. What is dragged is a folded piece of cloth, and only on the portrait
 * does it become the coat.
 */
const cloth = stack(
  cel(roundRect(-44, -36, 88, 72, 6), C.green),
  [
    [-22, -14],
    [20, -16],
    [-4, 14],
  ].map(([x = 0, y = 0]) => prop('cherry-blossom', 26, { x, y, line: 0 })),
);
/** The portraits as he drew them, and what is still to be glued on, drawn from the same point. */
const DOODLES: readonly (readonly [drawn: Drawing, glued: Readonly<Record<number, Drawing>>])[] = [
  [
    doodle('#FFD0A8', scribbled(BOX, '#F4F0FF')),
    { 25: coat, 23: at(rolls, 2, -92, { scale: 1.3 }), 24: at(ledger, 112, 50, { turn: 12 }) },
  ],
  [
    doodle(
      '#FFC9B0',
      scribbled(BOX, '#5B7FD0'),
      line('M-20,-136q-10,-26 -24,-30M4,-136q0,-26 10,-36M26,-132q14,-18 30,-20', INK, 6),
    ),
    {
      26: prop('hot-pepper', 76, { x: 4, y: 50, turn: 130 }),
      27: prop('ear-of-corn', 78, { x: -108, y: -34 }),
      28: at(swatter, 100, 16, { turn: 8 }),
    },
  ],
  [
    doodle(
      '#FFD9C4',
      scribbled(DRESS, '#E8455E'),
      line(
        'M-70,-60Q-120,-20 -92,50M-62,-100Q-130,-60 -112,30M-30,-132Q-80,-130 -84,-60M72,-60Q116,-10 92,50M66,-100Q130,-50 112,20M-40,-132Q20,-160 74,-90',
        '#43365C',
        15,
      ),
    ),
    {
      29: at(egg, 58, -124),
      30: rag,
      31: prop('watermelon', 76, { x: -104, y: -10 }),
      32: prop('ping-pong', 74, { x: 110, y: 66 }),
    },
  ],
  [
    doodle('#F2C49A', scribbled(BOX, '#C98A4E')),
    {
      33: prop('croissant', 128, { x: 12, y: -146, turn: 20 }),
      34: at(nori, 6, -40),
      35: prop('peanuts', 66, { x: 92, y: 150 }),
    },
  ],
  [
    doodle('#FFD9C4', scribbled(BOX, '#BFD9F5')),
    { 36: at(buns, 2, -92, { scale: 1.3 }), 37: at(glassNoodles, 4, -40) },
  ],
];
/** What he means by it; the outline shows this. */
const MEANT: Readonly<Record<string, Drawing>> = {
  23: at(curls, 2, -92, { scale: 1.3 }),
  28: at(sign, 100, 16, { turn: 8 }),
  30: scarf,
  33: cel('M-66,-112Q-70,-186 6,-190Q80,-186 74,-122Q104,-116 114,-98Q20,-108 -66,-112z', '#8A5A3C'),
  36: at(curls, 2, -92, { scale: 1.3 }),
};
/**
 * A finished portrait with its frame, for the opening. Keys that are whole numbers come out of an
 * object in ascending order, however they were written: the first portrait gives 23, 24, 25.
 * Reversed, the coat is painted first and lies beneath ledger and rolls. Without the reversal it
 * would cover them. An index without a portrait gives just a frame.
 */
const hung = (i: number): Drawing => {
  const [drawn, glued] = DOODLES[i] ?? [stack(), {}];
  return stack(frame(WOOD[i] ?? ''), drawn, Object.values(glued).reverse());
};
/** Through it she looks at the portrait, and looks like it. Origin in her fist. */
const lens = stack(
  rod('M0,24V-44', '#8A5A3C', 12),
  cel(ellipse(0, -88, 50), '#E8B23A'),
  cel(ellipse(0, -88, 39), '#FFFFFF', { line: 4 }),
  fill(ellipse(-10, -84, 14), INK),
  fill(ellipse(-15, -90, 4), '#FFFFFF'),
  cel(ellipse(0, 0, 21, 19), '#FFD3B0'),
);
/**
 * Read from the figure itself, so that the raised hand of fangLast follows if her face sits
 * elsewhere. The 88 subtracted there is also the distance from fist to glass in lens; change both
 * together.
 */
const { eyes } = anchors(LOOKS.landlady);

/**
 * Each glued thing yields two pictures. The plain number is the loose one, centred on its own
 * middle, except for 25, which shows the cloth. The one with "on" keeps the doodle's coordinates,
 * so a page can set it at the very point of the portrait: on27 still has the corn at -108,-34,
 * while 27 has lost that shift. The five outlines with "off" keep those coordinates too, and their
 * keys have to match the list SKETCHED used by the pages. The ids are strings here, hence the
 * comparison with '25'.
 */
export default pictures('f23995', {
  ...Object.fromEntries(WALLS.map((_, i) => [`bg${i}`, wall(i)])),
  gilt: gilt(-375, -350, 750, 700),
  giltLast: gilt(-375, -462, 750, 924),
  rubber: stack(cel(roundRect(-40, -34, 80, 34, 9), '#FF9FB5'), cel(roundRect(-40, -34, 40, 34, 9), '#5B7FD0')),
  ...Object.fromEntries(
    DOODLES.flatMap(([drawn, glued], i) => [
      [`p${i}`, rigOf(drawn, { idle: 'breathe' })],
      ...Object.entries(glued).flatMap(([id, thing]) => [
        [id, id === '25' ? cloth : centred(thing)],
        [`on${id}`, thing],
      ]),
    ]),
  ),
  ...Object.fromEntries(Object.entries(MEANT).map(([id, thing]) => [`off${id}`, traced(thing, '#7A6AC0', 9, 0)])),
  fang: live('landlady', { pose: 'hips', mood: 'doubt', look: -1 }),
  hao: live('boss', { armsDo: ['hold', 'up'], mood: 'doubt', look: 1, holds: [undefined, prop('microphone', 56)] }),
  he: live('heManyi', { armsDo: ['hips', 'think'], mood: 'smug', look: -1 }),
  duan: live('duanAn', { armsDo: ['think', 'hips'], mood: 'doubt', look: 1 }),
  ye: live('grandpa', { armsDo: ['wave', 'hips'], mood: 'happy', look: -1 }),
  opening: ownScreen(
    '#CFE6D2',
    fill('M0,1130H1000V1750H0z', '#B98560'),
    cel('M-20,1110H1020V1134H-20z', '#FFFFFF', { line: 5 }),
    at(hung(1), 606, 600, { scale: 0.42 }),
    at(hung(2), 760, 600, { scale: 0.42 }),
    at(hung(0), 350, 800, { scale: 1.14 }),
  ),
  fangLast: live('landlady', {
    mood: 'doubt',
    look: -1,
    tilt: -6,
    face: { mouth: 'o' },
    armsDo: [{ to: [eyes[0] - 32, eyes[1] - 88] }, 'hips'],
  }),
  lens,
  haoLast: live('boss', { mood: 'laugh', tilt: 8, armsDo: ['hold', 'point'] }),
  heLast: live('heManyi', { mood: 'laugh', look: -1, pose: 'cover' }),
  yeLast: live('grandpa', { mood: 'laugh', look: 1, armsDo: ['hips', 'point'] }),
  guo: live('chengGuo', { mood: 'smug', look: 1, pose: 'hips', holds: [undefined, prop('crayon', 60)] }),
  banner: card.plain(
    '#F2D9A8',
    [cel(roundRect(-74, -70, 148, 140, 8), '#D9974A'), 96, 92],
    [cel(roundRect(-60, -56, 120, 112, 4), '#FFFBEF'), 96, 92],
    [stack(DOODLES[0]?.[0] ?? stack(), coat, at(rolls, 2, -92, { scale: 1.3 })), 96, 96, { scale: 0.34 }],
    [head({ ...LOOKS.landlady, mood: 'doubt', look: -1 }), 232, 112, { scale: 0.9 }],
  ),
});
