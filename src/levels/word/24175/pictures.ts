/** Grandfather's shed on an autumn morning: a repaired radio and a pot of tea. */
import {
  at,
  cel,
  clipTo,
  ellipse,
  fill,
  guest,
  head,
  INK,
  line,
  live,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  poster,
  prop,
  rival,
  rod,
  roundRect,
  stack,
  stool,
  vapour,
} from '../../../../kit/index.ts';

/** All who speak at once: weather, kitchen, sport, and the bedtime story. */
const STATIONS: readonly PersonOptions[] = [
  { hair: 'short', outfit: 'suit', wears: ['glasses'] },
  { as: 'cook', wears: ['chef'] },
  { hair: 'crew', outfit: 'vest', skin: 'tan', wears: [['headband', '#E8455E']] },
  { animal: 'bear', age: 'child' },
];
/** One of the radio's flats, and whoever lives there. */
const flat = (i: number, face?: PersonOptions) =>
  at(
    stack(
      cel(roundRect(-35, -52, 70, 94, 8), '#FFE9A8', { line: 4 }),
      face &&
        clipTo(
          at(head({ ...STATIONS[i], ...face }), 0, i === 1 ? 26 : 8, { scale: i === 1 ? 0.36 : 0.42 }),
          'M-33,-50H33V40H-33z',
        ),
      line(roundRect(-35, -52, 70, 94, 8), INK, 5),
    ),
    i * 82 - 123,
    -24,
  );
/** A radio is a house with four flats; whoever is `out` has left the window open. */
const house = (out = -1) =>
  stack(
    rod('M130,-92L196,-170', '#C9D3E2', 8),
    cel(roundRect(-176, -96, 352, 186, 20), '#E8803C', { inside: fill('M-180,50H180V100H-180z', '#C9622A') }),
    LISTENS.map((mood, i) =>
      flat(i, i === out ? undefined : out < 0 ? { mood: 'talk', look: i < 2 ? -1 : 1 } : { mood, look: 1 }),
    ),
    cel(roundRect(-150, 53, 200, 28, 6), '#FFF6E3', { line: 4 }),
    line('M-130,61v12M-100,61v8M-70,61v12M-40,61v8M-10,61v12M20,61v8', INK, 4),
    line('M-54,55V79', '#E8303F', 6),
    [90, 136].map((x) => cel(ellipse(x, 67, 18), '#FFF6E3', { line: 4, inside: line(path`M${x},67l9,-12`, INK, 5) })),
  );
/**
 * One mood per flat, in the order of `STATIONS`, for those who stay in while another is out. With
 * `house(0)` the first flat is empty and the others show shock, doubt and love; with `house()` all
 * four talk and this list gives only their number. `house` reads it when called, so the first call
 * has to come after this line.
 */
const LISTENS = ['calm', 'shock', 'doubt', 'love'] as const;
/** Morning, and not a cloud. */
const [WALL, PLANK] = ['#F6C98A', '#E8B470'];
/**
 * Drawn around its middle, from -62 to 62 before scaling, so it turns on the spot when the steps
 * lay it on its side and shrink it on the way to his foot.
 */
const redSlipper = at(
  stack(
    cel('M0,-62C30,-62 38,-34 32,-6C26,18 32,60 0,62C-32,60 -26,18 -32,-6C-38,-34 -30,-62 0,-62z', '#E0342A', {
      line: 5,
    }),
    rod('M-25,6Q-16,-22 0,-32Q16,-22 25,6', '#FFF3B0', 9, { line: 3.5 }),
  ),
  0,
  0,
  { scale: 1.1 },
);
/**
 * The glass, from 596 to 964 across and 36 to 270 down. It is painted in `shed` and also cuts off
 * the falling dumplings. The white surround, the hill and the bars in `frame` repeat these numbers
 * by hand, so a window that moves has to move in all of them.
 */
const PANE = 'M596,36h368v234h-368z';
/**
 * Painted from back to front: wall, planks 80 apart, hook, then the window with sun and hill. The
 * bars are left to `frame`, so that the scene can set the goose and the dumplings between the
 * glass and the bars. The empty hook at x 414 is where the first match brings the umbrella, to
 * 416, 156.
 */
const shed = ownScene(
  WALL,
  line(Array.from({ length: 8 }, (_, i) => path`M0,${30 + i * 80}H1000`).join(''), PLANK, 6),
  // One hook is empty: it belongs to what he carries about.
  cel(roundRect(330, 40, 160, 24, 6), '#8A5A36'),
  line('M414,60v24q0,14 -14,8', INK, 6),
  cel(roundRect(576, 16, 408, 278, 10), '#FFF6E3'),
  fill(PANE, '#9FDCF5'),
  fill(ellipse(654, 92, 38), '#FFE27A'),
  fill('M596,270V214Q780,190 964,214V270z', '#8FCB6B'),
);
/** A window: she stands outside. */
const frame = stack(
  line('M596,270h368', INK, 6),
  rod('M700,36V270', '#FFF6E3', 14, { line: 4 }),
  rod('M596,120H700', '#FFF6E3', 14, { line: 4 }),
  cel(roundRect(552, 288, 456, 26, 8), '#D9A066'),
);
/**
 * Scatters dumplings over a box in rows of four without chance, so the picture is the same each
 * time. Every second row is shifted by half a column, and odd pieces hang 0.45 of a row lower.
 * With 12 pieces in [606, 60, 350, 200], number 5 has column 1 + 0.7 and row 1 + 0.45, which gives
 * x 606 + 1.7 * 87.5, about 755, and y 60 + 1.45 * 66.7, about 157. Only the anchor points are
 * kept inside the box, so both callers clip the result to their window.
 */
const falling = (count: number, [x, y, w, h]: readonly [number, number, number, number], size: number) =>
  Array.from({ length: count }, (_, i) =>
    prop('dumpling', size, {
      x: x + ((i % 4) + (i % 8 < 4 ? 0.2 : 0.7)) * (w / 4),
      y: y + (Math.floor(i / 4) + (i % 2) * 0.45) * (h / Math.ceil(count / 4)),
      turn: i * 50,
    }),
  );
/** Here comes the forecast from. A slipper may be missing. */
const kneeOf = (shod: boolean) =>
  stack(
    // The other one has no opinion.
    cel('M14,166Q10,126 66,122H120Q148,126 148,166z', '#B8261F', { line: 6 }),
    rod('M130,24H104Q128,76 104,128', '#E8B48E', 50, { line: 6 }),
    shod
      ? cel('M-94,176Q-98,132 -40,128H44V176z', '#E0342A', { line: 6 })
      : cel('M-78,176Q-84,142 -34,136H32V176z', '#F9CDA8', {
          line: 6,
          inside: line('M-62,176v-12M-46,176v-12', '#D99A72', 4),
        }),
    rod('M0,10Q34,70 4,138', '#F9CDA8', 54, { line: 6 }),
    rod('M130,0H0', '#F9CDA8', 78, { line: 6 }),
    cel(ellipse(-4, 0, 54, 50), '#F9CDA8', { line: 6 }),
    line('M130,0H6', '#F9CDA8', 78),
    line('M6,20Q32,70 5,132', '#F9CDA8', 54),
    cel('M78,-48H138Q188,-46 188,0Q188,46 138,50H78Q88,0 78,-48z', '#7A93C4', {
      line: 6,
      inside: line('M94,-60Q104,0 94,60', '#5F78A8', 5),
    }),
    fill(ellipse(-4, -2, 46, 42), '#F58F7A', { opacity: 0.6 }),
    at(prop('adhesive-bandage', 100), -4, -2, { turn: 14 }),
  );

/** From the side, pushed up into his hair. */
const spectacles = stack(
  rod('M-64,6L10,-4', '#5A4A72', 8, { line: 4 }),
  [ellipse(46, -8, 22, 26), ellipse(20, -4, 26, 29)].map((lens) =>
    stack(fill(lens, '#9FD8F5', { opacity: 0.55 }), rod(lens, '#5A4A72', 6, { line: 3.5 })),
  ),
  line('M8,4L26,-18', '#FFFFFF', 6),
);

/**
 * Several pictures are made to cover one another. `flat2`, `flat3`, `tired` and `sleeps` carry the
 * offset of their window within the radio, 41 or 123 to the right, so they fit when placed at the
 * radio's own spot and scale. `forecast` and `shod` are the same mirrored knee without and with
 * the slipper. `grandpa` needs five heads: index.ts runs through the first four by `count % 4` and
 * keeps the fifth, the shocked one, for the tenth match. In the last scene the radio is
 * `house(0)`, since its first speaker, `asks`, has stepped out.
 */
export default pictures('f24175', {
  forecast: at(kneeOf(false), 0, 0, { flip: true }),
  shod: at(kneeOf(true), 0, 0, { flip: true }),
  rain: ownScreen(
    fill('M0,0H1000V1750H0z', '#D98F5A'),
    line([0, 1, 2, 3, 4, 5, 6].map((i) => path`M0,${460 + i * 100}H1000`).join(''), '#C67C48', 7),
    cel(roundRect(140, 470, 400, 350, 12), '#FFF6E3'),
    fill('M162,492h356v306h-356z', '#6F8FBF'),
    clipTo(
      fill(ellipse(230, 520, 90, 44) + ellipse(350, 510, 110, 56) + ellipse(460, 530, 80, 40), '#4F6B9C'),
      'M162,492h356v306h-356z',
    ),
    line(
      Array.from({ length: 26 }, (_, i) => path`M${180 + ((i * 97) % 326)},${560 + ((i * 71) % 200)}l-9,30`).join(''),
      '#E4F4FF',
      6,
    ),
    clipTo(stack(falling(8, [170, 610, 350, 210], 62)), 'M162,492h356v306h-356z'),
    line('M340,492v306', INK, 8),
    cel(roundRect(650, 436, 196, 32, 8), '#8A5A36'),
    prop('closed-umbrella', 150, { x: 752, y: 566, turn: 45 }),
    [680, 743, 816].map((x) =>
      stack(rod(path`M${x},456V482`, '#C9D3E2', 7, { line: 4 }), cel(ellipse(x, 484, 8), '#C9D3E2', { line: 4 })),
    ),
    fill('M0,1180H1000V1750H0z', '#A8653C'),
    line('M0,1180H1000', '#7E4526', 12),
  ),
  table: stack(
    cel('M-20,1130H60V1760H-20zM420,1130H470V1400H420z', '#8A5A36'),
    cel(roundRect(-30, 1110, 520, 40, 8), '#E8A860'),
    at(house(0), 292, 1032, { scale: 0.86 }),
  ),
  seat: stool({ width: 130 }),
  sits: live('grandpa', {
    side: 'left',
    pose: 'sit',
    mood: 'happy',
    shadow: false,
    armsDo: [undefined, { to: [-74, 138] }],
  }),
  knee: kneeOf(true),
  asks: guest('播音员', {
    ...STATIONS[0],
    side: 'right',
    mood: 'shock',
    armsDo: ['hips', { to: [92, 128] }],
    holds: [undefined, prop('microphone', 120, { turn: 90, x: 20 })],
  }),
  bg: ownScreen(fill('M0,0H1000V1750H0z', WALL)),
  gallery: shed,
  grandpa: rival(
    'grandpa',
    { side: 'right', pose: 'sit', shadow: false, armsDo: [undefined, { to: [74, 138] }] },
    { head: ['doubt', 'smug', 'happy', 'calm', 'shock'] },
  ),
  /** Two things that he has been looking for since yesterday. */
  underArm: prop('closed-umbrella', 186, { turn: -40 }),
  onHair: spectacles,
  bench: stack(cel('M-250,0H-204V200H-250z', '#8A5A36'), cel(roundRect(-290, -26, 640, 40, 8), '#E8A860')),
  radio: house(),
  flat2: flat(2, { mood: 'talk', look: 1 }),
  flat3: flat(3, { mood: 'talk', look: 1 }),
  tired: flat(2, { mood: 'sick' }),
  sleeps: flat(3, { mood: 'sleep' }),
  frame,
  goose: prop('goose', 228, { y: -98, flip: true }),
  /** The white cloud has come in, and is interested in the tea. */
  comesIn: prop('goose', 270, { y: -124 }),
  slipper: redSlipper,
  mug: stack(
    line('M34,-66q36,2 30,28q-4,18 -32,18', INK, 18),
    line('M34,-66q36,2 30,28q-4,18 -32,18', '#FFFDF4', 9),
    cel(roundRect(-40, -84, 80, 84, 8), '#FFFDF4', { line: 5 }),
    line('M-38,-82H38', '#3F6FC4', 9),
    fill(ellipse(0, -40, 16), '#E0342A'),
  ),
  steam: vapour(80, 3, 24),
  cloud: prop('cloud-with-rain', 130, { y: -64 }),
  snowman: prop('snowman-without-snow', 130, { y: -60 }),
  dumplings: clipTo(stack(falling(12, [606, 60, 350, 200], 50)), PANE),
  banner: poster('#5E86C4', 'rays', [at(house(), 0, 0, { scale: 0.78 }), 150, 116]),
});
