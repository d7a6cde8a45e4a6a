/** The lift as its own mirror sees it: three minutes after it stopped, people live here. */
import {
  arm,
  at,
  basin,
  bust,
  C,
  cast,
  cat,
  cel,
  ellipse,
  fill,
  guest,
  halfHidden,
  hammock,
  INK,
  LOOKS,
  light,
  line,
  live,
  ownScene,
  path,
  pictures,
  polygon,
  poster,
  prop,
  repaired,
  roundRect,
  shade,
  small,
  stack,
  steaming,
  words,
} from '../../../../kit/index.ts';

/**
 * Both side walls are mixed from this colour, and the banner stands on it, so a change here
 * recolours the whole cabin except floor, ceiling and back wall.
 */
const STEEL = '#AFC0DC';
/**
 * Shared by the reaching arm and the lying figure, so that hand and body pass for one person.
 */
const SLEEVE = '#3C4468';
const PINK = '#FF8FB4';

/**
 * Three strokes lie on the same way, widest first: 24 of ink under 15 of pale metal leaves an
 * outline of 4.5 on either side. In another order the ink would cover the rest.
 */
const rail = (from: readonly [number, number], to: readonly [number, number]) => {
  const way = path`M${from[0]},${from[1]}L${to[0]},${to[1]}`;
  return stack(line(way, INK, 24), line(way, '#F2F5FB', 15), line(way, '#C9D3E6', 4));
};
/**
 * Drawn in scene coordinates. Ceiling, sides and floor reach past the 1000 by 780 picture, which
 * keeps their outer outlines out of sight. The frame, 412 wide from x 284, has its middle at 490,
 * where the scene sets the doors; move one and the other must follow.
 */
const cabin = ownScene(
  fill(path`M0,0H1000V780H0z`, STEEL),
  cel(polygon([-20, -20], [1020, -20], [850, 92], [150, 92]), '#F3F0E0', {
    inside: fill(polygon([300, 10], [700, 10], [650, 66], [350, 66]), '#FFF6B8'),
  }),
  cel(polygon([-20, -20], [150, 92], [150, 574], [-20, 720]), light(STEEL, 0.22), {
    inside: line('M74,40V650', shade(STEEL, 0.12), 5),
  }),
  cel(polygon([1020, -20], [850, 92], [850, 574], [1020, 720]), shade(STEEL, 0.08), {
    inside: line('M926,40V650', shade(STEEL, 0.22), 5),
  }),
  cel(polygon([150, 574], [850, 574], [1060, 800], [-60, 800]), '#A77FA0', {
    inside: line('M150,640H850M60,712H940M330,574L240,800M500,574V800M670,574L760,800', '#936C8E', 5),
  }),
  cel(path`M150,92H850V574H150z`, '#C3D1E8', { shade: '#AEBFDB' }),
  rail([150, 484], [292, 484]),
  rail([0, 560], [140, 484]),
  rail([1000, 560], [860, 484]),
  cel(roundRect(284, 158, 412, 420, 8), '#7E86B4'),
);

/** The opening, 360 wide; its foot is the origin. */
const leafOf = (x: number) =>
  cel(path`M${x},-396H${x + 180}V0H${x}z`, '#DDE6F4', {
    shade: '#BFCDE4',
    inside: line(path`M${x + 40},-340L${x + 130},-390M${x + 30},-270L${x + 150},-340`, '#FFFFFF', 10, { opacity: 0.7 }),
  });
/**
 * The leaves span -180 to 0 and 0 to 180, so the origin is the foot of the seam between them.
 * Shaft, slab and jambs keep the same origin and width, which lets them take the doors' place
 * without an offset.
 */
const doors = stack(leafOf(-180), leafOf(0));
/** The fifth floor begins at the height of everybody's breast. */
const shaft = stack(
  cel(path`M-180,-396H180V0H-180z`, '#FFE9B0'),
  fill(path`M-178,-394H178V-300H-178z`, '#FFF4CF'),
  cel(roundRect(-42, -370, 84, 40, 8), C.blue, { line: 4 }),
  at(words('5楼', 28, { colour: '#FFFFFF' }), 0, -349),
);
/**
 * Its upper edge lies at -214, against -396 for the opening, so a gap of 182 stays free above it.
 * Laid over the rescuers, it hides what is below their chests.
 */
const slab = stack(
  cel(path`M-180,-196H180V0H-180z`, '#6E6686', {
    inside: line(
      'M-180,-120H180M-180,-64H180M-90,-196V-120M60,-196V-120M-20,-120V-64M120,-120V-64M-120,-64V0M50,-64V0',
      '#5A5272',
      5,
    ),
  }),
  cel(path`M-184,-214H184V-176H-184z`, '#D9CDBD', { shade: '#B9AA98' }),
);
/**
 * Multiplying by side mirrors one strip 22 wide to both edges, from 180 in to 158. They cover the
 * raw ends of shaft and slab and have to be drawn after them.
 */
const jambs = stack([-1, 1].map((side) => cel(path`M${side * 180},-396H${side * 158}V0H${side * 180}z`, '#DDE6F4')));

/**
 * The origin is the upper left corner, and all widths are fractions of width. Tied, the cloth
 * narrows to 0.34 of it at y 168, and the folds are drawn in to match: with width 74 the fold at
 * 0.9 starts at 66.6 and ends at 33.3. Change the outline and those factors need changing too.
 */
const curtain = (width: number, tied: boolean) =>
  cel(
    tied
      ? path`M0,0H${width}Q${width * 0.9},120 ${width * 0.34},168Q${width * 0.6},230 ${width * 0.66},270H0z`
      : path`M0,0H${width}V268Q${width * 0.83},286 ${width * 0.66},268Q${width * 0.5},286 ${width * 0.33},268Q${width * 0.16},286 0,268z`,
    PINK,
    {
      inside: stack(
        line(
          [0.2, 0.44, 0.68, 0.9]
            .map((x) => path`M${width * x},0Q${width * x * (tied ? 0.8 : 1)},130 ${width * x * (tied ? 0.5 : 1)},290`)
            .join(''),
          '#E86F98',
          6,
        ),
        tied && line(path`M-6,170H${width * 0.5}`, '#FFE08A', 15),
      ),
    },
  );
/**
 * The origin is the middle of the pole, as for the drawn and the tied curtain, so all three can
 * share one spot in the scene.
 */
const pole = stack(
  line('M-214,0H214', INK, 20),
  line('M-214,0H214', '#C98A4E', 11),
  [-218, 218].map((x) => cel(ellipse(x, 0, 13), '#E0A860', { line: 4 })),
);
/**
 * Two panels of 190 meet at the origin and cover 380, ten more on either side than the door
 * opening of 360.
 */
const drawn = stack(curtain(190, false), at(curtain(190, false), -190, 0));
/**
 * The right half is the left one flipped. The panels reach inwards from 202 to 128, which leaves
 * 256 open between them at the top.
 */
const tied = stack(at(curtain(74, true), -202, 0), at(curtain(74, true), 202, 0, { flip: true }));

/** The buttons that no sock hangs on. */
const lamps = stack(
  [
    ['8', -20, -54],
    ['7', 20, -54],
    ['1', 20, -12],
  ].map(([text = '', x, y]) => {
    // The rows mix text and numbers, so TypeScript sees either type in every place; Number and
    // String settle which is which without a cast.
    const [left, top] = [Number(x), Number(y)];
    return stack(
      fill(ellipse(left, top, 25), C.yellow, { opacity: 0.45 }),
      cel(ellipse(left, top, 16), C.yellow, { line: 3.5 }),
      at(words(String(text), 19), left, top),
    );
  }),
);
/**
 * The origin is not the middle: the panel reaches from -82 to 118. The last button is centred on
 * 21, 81, which with the panel at 792, 418 gives 813, 499, the place of find 4 in the scene.
 * Moving the row of door buttons means moving that find as well.
 */
const panel = stack(
  cel(roundRect(-46, -82, 92, 200, 14), '#E9EEF8'),
  ['8', '7', '5', '1'].map((text, i) => {
    // Two columns 40 apart and rows 42 apart: i = 3 gives x 20 and y -12. The lamps repeat three
    // of these places as plain numbers, so both must change together; i = 2, the 5, is yellow from
    // the start and has no lamp.
    const [x, y] = [(i % 2) * 40 - 20, Math.floor(i / 2) * 42 - 54];
    return stack(cel(ellipse(x, y, 16), i === 2 ? C.yellow : '#FFFFFF', { line: 3.5 }), at(words(text, 19), x, y));
  }),
  [C.green, C.red].map((colour, i) =>
    stack(
      cel(roundRect(i * 42 - 39, 62, 36, 38, 8), colour, { line: 3.5 }),
      at(words(i ? '关' : '开', 23, { colour: '#FFFFFF' }), i * 42 - 21, 81),
    ),
  ),
);
/**
 * Steps of 27 put the heads at -41, -14, 13 and 40, close enough to overlap, and every second one
 * sits 8 lower.
 */
const family = (['landlady', 'boss', 'zhongLi', 'rider'] as const).map((who, i) =>
  at(small(bust({ ...LOOKS[who], mood: 'happy' }, 40), 0.3), i * 27 - 41, i % 2 ? 22 : 14),
);
/**
 * The string and its nail come first, so the frame covers the string's lower ends.
 */
const photo = stack(
  line('M0,-66L-34,-42M0,-66L34,-42', INK, 4),
  cel(ellipse(0, -67, 5), '#FFD468', { line: 3 }),
  cel(roundRect(-66, -46, 132, 94, 6), '#C98A4E'),
  cel(roundRect(-56, -36, 112, 74, 3), '#CFF0FA', { line: 3.5, inside: stack(family) }),
);
/**
 * The aerials are drawn before the case, which hides their feet. The figure stands at x -14
 * because that is the middle of the screen, -60 + 92 / 2, and not of the whole set.
 */
const television = stack(
  line('M-10,-40L-36,-62M10,-40L36,-62', INK, 7),
  [-40, 40].map((x) => cel(ellipse(x * 0.92, -63, 7), C.red, { line: 3.5 })),
  cel(roundRect(-72, -42, 144, 84, 14), '#8A5A42'),
  cel(roundRect(-60, -32, 92, 64, 10), '#33294A', { line: 4 }),
  at(words('5', 54, { colour: '#FF9A3D' }), -14, 0),
  [-14, 10].map((y) => cel(ellipse(52, y, 8), '#FFE08A', { line: 3 })),
);
/**
 * Even stalks lean left and odd ones right, with heights from i % 3, so that six copies do not
 * look alike. The leaf path is written twice, in ink and then in green, and both must stay the
 * same or the outline slips. The box comes after the stalks and hides their lower ends.
 */
const planter = stack(
  [-46, -26, -6, 14, 34, 50].map((x, i) =>
    stack(
      line(path`M${x},0V-30`, INK, 14),
      line(path`M${x},0V-30`, '#FFFFFF', 7),
      line(
        path`M${x},-30Q${x},-60 ${x + (i % 2 ? 12 : -10)},${-76 + (i % 3) * 8}M${x},-34V${-82 + (i % 2) * 12}`,
        INK,
        13,
      ),
      line(
        path`M${x},-30Q${x},-60 ${x + (i % 2 ? 12 : -10)},${-76 + (i % 3) * 8}M${x},-34V${-82 + (i % 2) * 12}`,
        '#4DB85A',
        6,
      ),
    ),
  ),
  cel('M-64,-8H66L58,36H-56z', '#D9694F'),
  line('M-44,-8V-26M46,-8V-26', '#8E9BBD', 6),
);
/**
 * The front edge is 272 wide and the back edge 232, so it seems to lie on the floor.
 */
const mat = cel(polygon([-116, -20], [116, -20], [136, 22], [-136, 22]), '#35BDB2', {
  inside: at(words('欢迎光临', 32, { colour: '#FFFFFF' }), 0, 1),
});
/**
 * The envelope is drawn last, in front of the box and its slot.
 */
const letterBox = stack(
  cel('M-40,-34Q-40,-56 0,-56Q40,-56 40,-34V44H-40z', '#3F9A5C'),
  cel(roundRect(-26, -28, 52, 12, 5), '#24482F', { line: 3.5 }),
  at(words('信', 34, { colour: '#FFF6E3' }), 0, 12),
  prop('envelope', 40, { x: 4, y: -40, turn: -12 }),
);
/**
 * The caption is centred at y 42, halfway between the pane's foot at 22 and the sheet's at 62. The
 * strips of tape turn with the sign of side, which sets them slantwise across both upper corners.
 */
const paperWindow = stack(
  cel(roundRect(-56, -62, 112, 124, 3), '#FFFFFF', {
    inside: stack(
      fill(roundRect(-46, -52, 92, 74, 2), '#A9E2F7'),
      prop('sun-with-face', 50, { x: 14, y: -20, line: 3 }),
      line('M0,-52V22M-46,-14H46', '#9A88AC', 6),
    ),
  }),
  at(words('朝南', 31, { colour: C.red }), 0, 42),
  [-1, 1].map((side) =>
    at(fill(roundRect(-17, -7, 34, 14, 2), '#FFE08A', { opacity: 0.9 }), side * 50, -58, { turn: side * 40 }),
  ),
);
/**
 * The handles are plain ink strokes behind the body, which covers their inner ends. The soup's
 * half width of 76 is that of the rim, so both have to change together.
 */
const pot = stack(
  line('M-74,-28H-96M74,-28H96', INK, 17),
  cel('M-76,-56H76V-10Q74,12 44,12H-44Q-74,12 -76,-10z', '#E0453A', {
    inside: fill(path`M-80,-60H80V-42H-80z`, '#F2776A'),
  }),
  cel(ellipse(0, -56, 76, 17), '#FFC46B'),
  [-36, 0, 34].map((x, i) => cel(ellipse(x, -57 + (i % 2) * 4, 11, 6), i % 2 ? '#5CC94C' : '#FFF6E3', { line: 3 })),
);
/**
 * The legs come first and vanish under the top. At scale 0.76 the pot's handles end at about 73,
 * and a bowl of 52 set at 112 begins at 86, so they do not touch.
 */
const table = stack(
  line('M-96,6L74,84M96,6L-74,84', INK, 20),
  line('M-96,6L74,84M96,6L-74,84', '#C98A4E', 11),
  cel(ellipse(0, 0, 168, 36), '#F0C084', { shade: '#D79F60' }),
  at(steaming(pot), 0, -12, { scale: 0.76 }),
  prop('cooked-rice', 52, { x: -112, y: -16 }),
  prop('cooked-rice', 52, { x: 112, y: -16 }),
);
/**
 * The peg stays at the origin while the socks move down with their size, about 21 for size 62, so
 * they hang from the same point at any size.
 */
const socks = (size = 66) =>
  stack(prop('socks', size, { y: size * 0.34 }), cel(roundRect(-6, -16, 12, 28, 3), C.yellow, { line: 3.5 }));
/**
 * The const on the pose keeps it a literal; inside a returned object it would widen to string. The
 * result is spread first, so a caller can add arms and props or override a value.
 */
const sits = (mood: 'happy' | 'love', side: number) => ({
  mood,
  pose: 'lotus' as const,
  look: side,
  shadow: false,
});
/**
 * What the caller passes is spread last and wins over the defaults, so a rescuer may have another
 * mood or outfit.
 */
const rescuer = (who: string, more: object) =>
  halfHidden(guest(who, { as: 'firefighter', mood: 'shock', shadow: false, ...more }), 100);
/**
 * The bare hand is also the base of the dried and the served picture. Served stands at the same
 * spot as reach2, so swapping the two fills the hand without moving it.
 */
const reaching = at(arm('open', { sleeve: SLEEVE, length: 132, size: 0.66 }), 0, 0, { turn: 90 });

/**
 * The numbered pictures are those of the finds, the others are named by the scene. Order counts in
 * the landlady's whole list: index.ts asks for entry 1, the smug one without the spoon, when the
 * doors are closed. The curtain is drawn once and used twice, at full size for the cloth that is
 * pulled and at 0.3 for find 1. Pictures 3 and 6 serve both as finds and as the things that are
 * dragged, so a change to them shows in both places.
 */
export default pictures('f19196', {
  bg: cabin,
  doors,
  shaft,
  slab,
  jambs,
  pole,
  drawn,
  tied,
  panel,
  lamps,
  landlady: repaired(
    'landlady',
    { shadow: false },
    {
      whole: [
        {
          mood: 'happy',
          look: -1,
          armsDo: ['hips', { to: [66, 250] }],
          holds: [undefined, prop('fluent:spoon', 90, { y: -30 })],
        },
        { mood: 'smug', look: -1, armsDo: ['hips', { to: [140, 238] }], holds: [undefined, undefined] },
      ],
    },
  ),
  zhongLi: live('zhongLi', {
    ...sits('happy', 1),
    armsDo: [undefined, { to: [60, 150] }],
    holds: [undefined, prop('chopsticks', 74)],
  }),
  rider: live('rider', { ...sits('love', -1), armsDo: [{ to: [-50, 130] }, undefined] }),
  boss: live('boss', { pose: 'lotus', back: true, turns: 'right', mood: 'happy', shadow: false }),
  fire1: rescuer('消防员', { look: 1 }),
  fire2: rescuer('队长', { look: -1, skin: 'tan', wears: ['helmet', 'moustache'] }),
  reaching,
  lying: cel('M-74,30C-80,-18 -48,-34 0,-34C48,-34 80,-18 74,30z', SLEEVE, {
    inside: line('M-74,4Q0,-26 74,4', '#FFF27A', 10),
  }),
  dried: stack(reaching, at(socks(58), 0, -66)),
  pressed: line('M-30,-30l-12,-12M0,-38v-16M30,-30l12,-12', C.red, 7),
  served: stack(at(basin(92), 0, -12), reaching),
  limit: stack(
    cel(roundRect(-46, -32, 92, 64, 7), '#FFE08A'),
    at(words('限载', 22), 0, -13),
    at(words('8人', 28, { colour: C.red }), 0, 13),
  ),
  bag: stack(prop('takeout-box', 86)),
  extinguisher: prop('fire-extinguisher', 120),
  cat: cat('curl', { mood: 'sleep' }),
  banner: poster(
    STEEL,
    'plain',
    [cel(path`M-100,-20H100V200H-100z`, '#DDE6F4', { inside: line('M0,-20V200', INK, 6) }), 151, 0],
    [at(tied, 0, 0, { scale: 0.72 }), 151, 16],
    [cast('zhongLi', { mood: 'happy', look: 1, shadow: false }), 70, 296, { scale: 0.62 }],
    [cast('boss', { mood: 'love', look: -1, shadow: false }), 232, 296, { scale: 0.62 }],
    [steaming(pot), 151, 182, { scale: 0.62 }],
  ),
  1: at(drawn, 0, 0, { scale: 0.3 }),
  2: stack(cel(roundRect(-50, -28, 100, 56, 9), '#3F78C8'), at(words('4½', 40, { colour: '#FFFFFF' }), 0, 1)),
  3: stack(at(socks(62), 0, 0)),
  4: stack(cel(roundRect(-42, -44, 84, 88, 16), C.red), at(words('关', 56, { colour: '#FFFFFF' }), 0, 2)),
  5: at(photo, 0, 0, { scale: 0.86 }),
  6: planter,
  7: mat,
  8: letterBox,
  9: television,
  10: table,
  11: small(hammock(undefined, { colour: '#FFD468' }), 0.56),
  12: paperWindow,
});
