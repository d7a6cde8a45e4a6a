/** A hotel room on the first morning of a holiday: behind the window lies the sun, and before the lamp sits a towel. */
import {
  at,
  C,
  cast,
  cel,
  clothes,
  coatStand,
  type Drawing,
  ellipse,
  fill,
  guest,
  halfHidden,
  INK,
  line,
  live,
  note,
  ownScene,
  ownScreen,
  path,
  photo,
  pictures,
  pillow,
  polygon,
  poster,
  prop,
  rod,
  roundRect,
  stack,
  WOOD,
  words,
} from '../../../../kit/index.ts';

/**
 * Colours the dashed outline around the sandal of find 1.
 */
const CHALK = '#FFFFFF';
/**
 * Handed to cel as its whole options for the swan, but spread into a larger set for the cuffs. A
 * property added here therefore reaches both drawings.
 */
const TOWEL = { shade: '#D3D6EA' };

/** Folded from bath towels, as hotels do; it looks to the right. Origin at its foot. */
const towelSwan = (bowed = false, named = !bowed): Drawing => {
  // Both curves start at 54, -52, inside the body that is drawn later and covers the joint. The
  // upright neck ends at 118, -218. The bowed one climbs to about -180 and comes down again to
  // 130, -118.
  const neck = bowed
    ? 'M54,-52C116,-96 44,-150 84,-176C118,-192 134,-160 130,-118'
    : 'M54,-52C128,-100 14,-166 50,-222C68,-248 104,-244 118,-218';
  // The head has to follow the end of the neck: upright it sits 2 below it, at -216 against -218,
  // and bowed 6 below it, at -112 against -118, with a turn of 62. Change a neck curve and these
  // numbers must change too.
  const [x, y, turn] = bowed ? [130, -112, 62] : [118, -216, 0];
  // Order matters: tail, neck and head come first, then the body covers the places where they
  // begin, and the stripes and both wing spirals lie on top of it. The spirals are centred at x +
  // 26, so at -8 and 60. The name tag hangs only on a swan that is named, which by default is the
  // upright one; otherwise the last layer is simply false.
  return stack(
    cel('M-104,-66L-150,-128L-92,-112L-104,-160L-40,-104z', '#FFFFFF', TOWEL),
    rod(neck, '#FFFFFF', 44, { line: 5 }),
    at(
      stack(
        cel('M-30,-24Q14,-30 52,10Q8,26 -30,20z', '#FFFFFF', TOWEL),
        line('M14,-20Q22,0 16,20', '#5B8DEF', 7),
        fill(ellipse(-4, -6, 6, 7), INK),
      ),
      x,
      y,
      { turn },
    ),
    cel('M-108,0C-140,-70 -92,-124 -20,-108C44,-96 96,-84 96,-38Q96,0 70,0z', '#FFFFFF', TOWEL),
    line('M-98,-20Q-10,-6 88,-26M-102,-34Q-10,-20 92,-40', '#5B8DEF', 6),
    line('M-76,-80Q-20,-92 26,-62M-60,-62Q-14,-70 22,-46', '#D3D6EA', 6),
    [-34, 34].map((x) => [
      cel(ellipse(x + 26, -36, 34), '#FFFFFF', TOWEL),
      line(path`M${x + 26},-36q10,-12 16,4q0,20 -20,18q-24,-6 -18,-28q10,-20 32,-14`, '#B9BDD8', 5),
    ]),
    named &&
      at(stack(cel(roundRect(-30, -18, 60, 36, 3), '#FFE08A', { line: 3.5 }), words('浴巾', 24)), -64, -62, {
        turn: -6,
      }),
  );
};

/**
 * The text sits 7 below the centre, since the triangle runs to a point at the top and has more
 * width for a character further down.
 */
const flag = (text: string) =>
  stack(cel(polygon([-19, 20], [0, -20], [19, 20]), C.yellow, { line: 3.5 }), at(words(text, 21), 0, 7));

/**
 * Painted from back to front on a field of 1000 by 780, the same coordinates that the scene's
 * spots use. The 17 wallpaper stripes stand 60 apart, so the last one covers 960 to 986. The
 * curtains belong to this picture and cannot be hidden by themselves; closing them means laying
 * the drawn picture over them. The doorway is painted open and lit, because the door leaf is a
 * picture of its own.
 */
const room = ownScene(
  fill('M0,0H1000V520H0z', '#8C7CB4'),
  fill(Array.from({ length: 17 }, (_, i) => path`M${i * 60},0h26V520h-26z`).join(''), '#8474AC'),
  fill('M0,520H1000V780H0z', '#6E568E'),
  line('M0,518H1000', '#B9AFD6', 16),
  line('M0,528H1000', '#4A3A6C', 5),
  line('M0,742H1000', '#8C74AC', 12, { dash: '30 20' }),
  // Mountains, sun, and a balcony that nobody has used.
  cel(roundRect(356, 84, 300, 300, 8), '#FFFFFF'),
  cel(roundRect(370, 98, 272, 272, 4), '#AEE6FA', {
    line: 4,
    inside: stack(
      fill(ellipse(590, 146, 30), '#FFD95E'),
      fill('M360,290L440,180L500,250L560,190L660,300V380H360z', '#7FB6C9'),
      fill('M416,212L440,180L462,206L446,214L436,206z', '#FFFFFF'),
      fill('M360,270Q450,240 520,244T660,220V380H360z', '#7CC66E'),
      line('M360,238H660', '#FFFFFF', 9),
      line([380, 414, 448, 482, 516, 550, 584, 618].map((x) => path`M${x},240V304`).join(''), '#FFFFFF', 6),
      fill('M360,302H660V380H360z', '#E2B07C'),
      line('M360,302H660M360,334H660', '#B9834F', 5),
    ),
  }),
  cel(roundRect(342, 376, 328, 20, 6), '#FFF6E6'),
  [330, 640].map((x, i) =>
    cel(path`M${x},70h52q${i ? 10 : -10},160 ${i ? -6 : 6},340h-52q${i ? 12 : -12},-170 6,-340z`, '#5B8DEF', {
      inside: line(path`M${x + 18},76v330M${x + 36},76v330`, '#3F6AC4', 5),
    }),
  ),
  rod('M310,70H714', WOOD.rail, 10),
  // The door, and the corridor behind it.
  cel(roundRect(732, 130, 206, 396, 4), '#FFF6E6'),
  fill('M752,150H918V526H752z', '#FFE9A8'),
);
/**
 * Its origin is the middle of the lower edge. Set at 835, 526 it covers 751 to 919 across and 150
 * to 526 down, just enough for the lit opening from 752 to 918. A narrower leaf would let light
 * show at the sides.
 */
const leaf = stack(
  cel('M-84,-376H84V0H-84z', '#B5714A', { inside: line('M-56,-340H56V-210H-56zM-56,-170H56V-36H-56z', '#8F5233', 7) }),
  cel(roundRect(-34, -316, 68, 36, 6), '#FFE08A', { line: 4 }),
  at(words('304', 26), 0, -298),
);
/**
 * The origin lies on the front edge of the top: the surface reaches 44 up from it and the legs 180
 * down. At y 580 the surface runs from 536 to 580, which is where finds 3, 5 and 6 stand. The
 * panel below, from 610 to 702, frames the closed drawer.
 */
const table = stack(
  cel('M-190,-44H190L216,0H-216z', '#D9965A'),
  cel(roundRect(-216, 0, 432, 34, 5), '#C07F48'),
  [-196, 172].map((x) => cel(roundRect(x, 30, 26, 150, 4), '#A5683A')),
  cel(roundRect(-120, 30, 240, 92, 4), '#B87744'),
);
/**
 * Both states share one origin and the same upper edge at -36, so one can replace the other
 * without a jump. Open, the front slides down from -36 to 26 and uncovers the dark inside; the
 * lettering is only on the closed front.
 */
const drawer = (open: boolean) =>
  open
    ? stack(
        cel(roundRect(-104, -36, 208, 78, 5), '#5A3550'),
        cel(roundRect(-112, 26, 224, 40, 5), '#DDA066'),
        cel(roundRect(-18, 40, 36, 11, 5), C.yellow, { line: 3 }),
      )
    : stack(
        cel(roundRect(-104, -36, 208, 72, 5), '#DDA066'),
        cel(roundRect(-18, 8, 36, 12, 5), C.yellow, { line: 3 }),
        at(words('夜审', 26, { colour: '#FFF3A0' }), 0, -14),
      );
/** The bedside lamp, torn from its place; it shines to the left. */
const beam = (length: number, wide: number) =>
  fill(polygon([-30, -26], [-30, 26], [-length, wide], [-length, -wide]), '#FFF3A0', { opacity: 0.6 });
/**
 * Without a length there is no beam. The room's own lamp is drawn that way, since its light is a
 * separate picture that the rules can hide or exchange. The banner and the lamp in his hand bring
 * their beam along, and the latter leaves out the cable. The beam is drawn first, so the shade
 * covers its narrow end at -30.
 */
const lamp = (length = 0, wide = 0, cable = true) =>
  stack(
    length > 0 && beam(length, wide),
    cable && rod('M40,0C92,0 92,44 60,64S56,110 74,124', '#8A93AE', 8),
    cel('M-26,-50C28,-50 50,-26 50,0C50,26 28,50 -26,50z', C.orange, {
      inside: line('M-4,-40Q30,-30 34,-6', '#FFD0A0', 7),
    }),
    cel(ellipse(-26, 0, 16, 50), '#FFF3A0'),
    cel(ellipse(-30, 0, 15, 18), '#FFFFFF', { line: 4 }),
  );
/**
 * Each fist is layered: first the whole loop, then the hand, then the front arc of the loop once
 * more, so that the hand seems to stick through. The loops end at -7 and 7 in the middle, and the
 * knot, from -13 to 13, is drawn last to join them.
 */
const cuffs = stack(
  [-1, 1].map((d) =>
    cel(path`M${d * 2},4L${d * 12},62H${d * 44}L${d * 14},0z`, '#FFFFFF', {
      ...TOWEL,
      line: 4,
      inside: line('M-50,44H50M-50,52H50', '#5B8DEF', 4),
    }),
  ),
  // Both fists look out of them.
  [-27, 27].map((x) => [
    rod(ellipse(x, 0, 20, 17), '#FFFFFF', 12),
    cel(ellipse(x, -12, 17, 18), '#FBCBA6', { line: 4 }),
    rod(path`M${x - 20},4Q${x},22 ${x + 20},4`, '#FFFFFF', 12),
  ]),
  cel(roundRect(-13, -13, 26, 26, 9), '#FFFFFF', { line: 4 }),
);
/**
 * Drawn twice: as a thing of its own and, 36 lower, inside find 11. The scene puts the thing at y
 * 612 and the find at 576, and 576 + 36 = 612, so the ruler stays in place when the curtain closes
 * and the glowing footprints take over.
 */
const ruler = cel('M-62,-10H54L64,10H-58z', '#FFE08A', {
  line: 4,
  inside: line('M-44,-10v8M-26,-10v8M-8,-10v8M10,-10v8M28,-10v8M46,-10v8', INK, 3),
});
/**
 * The bare chair, shared by three drawings: with a drink while it is free, with the swan once it
 * has been sent there, and in the holiday picture of the last scene. The crossed legs come first
 * so that the cloth hides their upper ends.
 */
const deckChair = stack(
  rod('M-70,46L52,-8M-50,-8L60,46', '#C98A4E', 7),
  cel('M-76,-2Q10,16 34,-16L62,-86L82,-80L56,-4Q40,26 -74,16z', '#FF9F43', {
    inside: line('M-40,0v20M0,4v20M34,-20l24,10M48,-54l24,8', '#FFFFFF', 7),
  }),
);
/** Whom nobody suspects any more. */
const holiday = stack(
  at(towelSwan(), 0, 0, { scale: 0.44 }),
  prop('sunglasses', 54, { x: 54, y: -98 }),
  prop('tropical-drink', 50, { x: 62, y: -30 }),
);
/**
 * Spread first into every drawing of duanAn, so mood, look and arms can be added behind it. The
 * const assertion keeps the outfit as a literal instead of widening it to string.
 */
const robe = { outfit: 'bathrobe', colour: '#FFFFFF', legs: '#FFFFFF', shadow: false } as const;

/**
 * The keys are the names by which scene and rules reach a picture, so renaming one means renaming
 * it there as well; the numbered ones are the finds. Several come in pairs for before and after,
 * such as duanAn and away, or chouti and chouti2. The pictures night and drawn are painted in room
 * coordinates and therefore belong at 0, 0. The key deckChair adds a drink, while bailed uses the
 * bare chair from above, so the drink there comes from the swan's own outfit.
 */
export default pictures('f20788', {
  bg: room,
  leaf,
  table,
  swan: towelSwan(),
  lamp: lamp(),
  beam: beam(420, 260),
  onSoap: beam(170, 62),
  night: fill('M0,0H1000V780H0z', '#1E1740', { opacity: 0.55 }),
  drawn: stack(
    cel('M326,70H696q8,170 -4,346q-22,10 -44,0t-46,0t-46,0t-46,0t-46,0t-46,0t-46,0t-44,0q-10,-176 4,-346z', '#4A73CC', {
      inside: line(
        [352, 388, 424, 460, 496, 532, 568, 604, 640, 672].map((x) => path`M${x},76v330`).join(''),
        '#3558A8',
        6,
      ),
    }),
    rod('M310,70H714', WOOD.rail, 10),
  ),
  ruler,
  rightFoot: at(prop('thong-sandal', 64), 0, 0, { flip: true }),
  duanAn: halfHidden(
    live('duanAn', { ...robe, mood: 'angry', look: -1, armsDo: [{ to: [-82, 306] }, { to: [78, 318] }] }),
    120,
  ),
  away: halfHidden(
    live('duanAn', {
      ...robe,
      mood: 'shock',
      look: 1,
      turns: 'right',
      armsDo: [{ to: [-82, 306] }, { to: [78, 318] }],
    }),
    120,
  ),
  // The door is open, and there stands the whole gang.
  confesses: ownScreen(
    '#8C7CB4',
    Array.from({ length: 17 }, (_, i) => fill(path`M${i * 60},0h26V1140h-26z`, '#8474AC')),
    fill('M0,1120H1000V1750H0z', '#6E568E'),
    line('M0,1120H1000', '#B9AFD6', 16),
    cel(roundRect(396, 520, 470, 612, 4), '#FFF6E6'),
    cel('M424,548H838V1124H424z', '#FFE9A8', {
      inside: stack(
        fill('M424,1124L610,880H690L838,1124z', '#E8927C'),
        fill('M424,548L610,700V880L424,1124z', '#FFDB8A'),
        fill('M838,548L690,700V880L838,1124z', '#FFDB8A'),
        line('M424,548L610,700H690L838,548M610,700V880M690,700V880M424,1124L610,880H690L838,1124', '#D9A24E', 5),
      ),
    }),
    fill('M424,1130H838L930,1400H300z', '#B98A9C'),
    at(
      stack(
        cel(roundRect(-96, -110, 192, 220, 8), '#FFFFFF'),
        cel(roundRect(-84, -98, 168, 196, 4), '#AEE6FA', {
          line: 4,
          inside: stack(fill(ellipse(-40, -58, 22), '#FFD95E'), fill('M-90,50Q0,10 90,30V100H-90z', '#7CC66E')),
        }),
        at(deckChair, -6, 50, { scale: 0.86 }),
        at(holiday, -20, 42, { scale: 0.86 }),
      ),
      262,
      660,
      { scale: 1.06 },
    ),
  ),
  gang: stack(
    (
      [
        [26, -276, 0.3],
        [34, -206, 0.4],
        [30, -116, 0.54],
        [0, 0, 0.76],
      ] as const
    ).map(([x, y, scale]) => at(towelSwan(true), x, y, { scale, flip: true })),
  ),
  moved: live('duanAn', {
    ...robe,
    mood: 'love',
    look: 1,
    armsDo: ['cheeks', { to: [96, 226] }],
    holds: [undefined, at(lamp(170, 84, false), 46, -20, { flip: true, turn: -24 })],
  }),
  cleaner: guest('保洁阿姨', {
    sex: 'f',
    hair: 'bun',
    outfit: 'apron',
    colour: '#8FA9F0',
    wears: [['headband', '#FFFFFF']],
    mood: 'cry',
    look: -1,
    armsDo: [{ to: [-34, 204] }, { to: [34, 204] }],
  }),
  cuffs,
  deckChair: stack(deckChair, prop('tropical-drink', 46, { x: -34, y: -22 })),
  bailed: stack(deckChair, at(holiday, -14, -8)),
  ticket: stack(
    cel(roundRect(-46, -26, 92, 52, 6), '#BFE8F8', { line: 4 }),
    at(words('温泉票', 24, { colour: '#2C5F90' }), 0, 2),
    cel(ellipse(0, -25, 7), C.red, { line: 3 }),
  ),
  banner: poster(
    '#C7A6E0',
    'floor',
    [lamp(150, 96), 196, 82, { scale: 0.72 }],
    [
      cast('duanAn', { ...robe, mood: 'doubt', look: -1, armsDo: [{ to: [-74, 300] }, undefined] }),
      252,
      300,
      { scale: 0.72 },
    ],
    [towelSwan(), 62, 196, { scale: 0.6 }],
  ),
  chouti: drawer(false),
  chouti2: drawer(true),
  1: stack(
    line('M-66,10C-70,-34 30,-40 60,-16C84,8 60,34 10,34C-30,36 -60,34 -66,10z', CHALK, 7, { dash: '13 9' }),
    prop('thong-sandal', 70),
  ),
  2: stack(
    [-62, 0, 62].map((x, i) =>
      at(photo(prop((['scarf', 'bathtub', 'swan'] as const)[i] ?? 'swan', 40)), x, (i % 2) * 16, {
        scale: 0.74,
        turn: i * 5 - 5,
      }),
    ),
    line('M-62,-36L0,-20L62,-36', '#E0453A', 5),
    [-62, 0, 62].map((x, i) => cel(ellipse(x, (i % 2) * 16 - 36, 7), C.red, { line: 3 })),
  ),
  3: stack(prop('red-apple', 60), at(flag('3'), 34, 12)),
  4: stack(
    cel(roundRect(-8, -20, 20, 40, 8), '#B9AFC6'),
    cel(roundRect(-44, -8, 54, 16, 8), C.yellow),
    fill(ellipse(-34, 10, 16, 10) + ellipse(-4, 16, 20, 11) + ellipse(-20, -12, 14, 8), '#FFFFFF', { opacity: 0.92 }),
  ),
  5: stack(
    cel(ellipse(0, 20, 42, 12), '#BFE8F8', { line: 4 }),
    prop('soap', 62),
    prop('sweat-droplets', 32, { x: 36, y: -28, line: 3 }),
  ),
  6: stack(
    cel(roundRect(-40, -50, 80, 100, 6), '#DDF0FA', { inside: prop('toothbrush', 56, { y: 8, line: 3 }) }),
    fill(roundRect(-38, -48, 76, 26, 4), C.red),
    at(words('物证', 20, { colour: '#FFFFFF' }), 0, -35),
  ),
  7: stack(
    cel(roundRect(-58, -62, 116, 124, 12), '#8FD3EA', { inside: line('M-58,-20H58', INK, 4) }),
    line('M-40,-48V-32M-40,-6V22', INK, 7),
    [-28, 28].map((turn) => at(cel(roundRect(-70, -13, 140, 26, 3), '#FFFFFF', { line: 3.5 }), 0, 4, { turn })),
    at(words('封', 34, { colour: '#E0453A' }), 0, 4),
  ),
  8: stack(pillow(130), note(['我整晚', '都在床上'], { width: 86, height: 56, turn: -5 })),
  9: stack(
    cel(polygon([-26, -18], [30, -27], [30, 27], [-26, 18]), '#CDEBFA', {
      inside: line('M-16,-8L20,-13', '#FFFFFF', 6),
    }),
    cel(ellipse(30, 0, 7, 27), '#EAF8FF', { line: 4 }),
  ),
  10: stack(
    coatStand(),
    at(clothes({ outfit: 'coat' }, 'hook', 'top'), 0, -262),
    prop('sunglasses', 70, { y: -290 }),
    prop('baseball-cap', 96, { y: -330 }),
  ),
  // Both lie flat on the floor.
  11: stack(
    [
      [-26, 8],
      [22, -18],
    ].map(([x = 0, y = 0]) =>
      at(
        fill(
          `M-38,0C-38,-11 -16,-9 0,-7C12,-13 28,-9 28,2C28,12 8,13 -4,9C-18,11 -38,10 -38,0z${[-10, -4, 3, 9].map((dy, i) => ellipse(38 - i * 2, dy, 5, 3.4)).join('')}`,
          '#7CFFF2',
        ),
        x,
        y,
      ),
    ),
    at(ruler, 0, 36),
  ),
  12: stack(prop('duck', 76), line('M-30,-10v44M-10,-10v44M10,-10v44M30,-10v44', INK, 5)),
});
