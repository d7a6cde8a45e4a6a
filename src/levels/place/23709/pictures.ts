/** One living room on two evenings: the plane has just taken off. */
import {
  at,
  basin,
  C,
  card,
  cel,
  centred,
  clipTo,
  clock,
  clothes,
  coffeeTable,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  guest,
  head,
  line,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  phone,
  pictures,
  pillow,
  potted,
  prop,
  quilt,
  rod,
  roundRect,
  row,
  slipper,
  sofa,
  stack,
  stillCat,
  words,
} from '../../../../kit/index.ts';

/**
 * The base for each drawing of him: the places below spread it and then override outfit, pose or
 * mood. His colour also fills the background of corner 8, so changing it here keeps shirt and
 * corner alike.
 */
const DAD: PersonOptions = { hair: 'crew', outfit: 'tee', colour: '#8FB07A' };
/**
 * Leaves out pose and mood, because each use adds its own: calm on the left evening, laughing on
 * the right one, happy in the call.
 */
const GIRL: PersonOptions = { sex: 'f', age: 'child', hair: 'bob', outfit: 'kid' };
/**
 * The colour is read once more by corner 22, where the red sleeve at the edge has to match her
 * suit to give the evening away.
 */
const MUM: PersonOptions = { sex: 'f', hair: 'bun', outfit: 'suit', colour: '#E8455E', legs: '#43304A' };
/** A small picture in its frame, or the back of one. */
const photo = (front?: Drawing) =>
  stack(
    line('M-16,-44L0,-62L16,-44', '#3D2436', 4),
    cel(roundRect(-38, -46, 76, 92, 6), '#C98A4E'),
    front
      ? stack(fill(roundRect(-28, -36, 56, 72, 4), '#FFF6E6'), at(front, 0, 6))
      : stack(fill(roundRect(-28, -36, 56, 72, 4), '#B5713F'), line('M-18,-20L18,22M18,-20L-18,22', '#8A5A3C', 5)),
  );
/**
 * Paints one half of the background, 500 wide, starting at x; it is called with 0 and 500. The
 * nine stripes end flush with the half: the last begins at x + 14 + 8 * 58 = x + 478 and is 22
 * wide. The white strip at 490 covers their lower ends, which reach 500. The sign's position is
 * absolute, 604 for a non-zero x and 380 for zero, so a new x needs a new position as well.
 */
const evening = (x: number, wall: string, stripe: string, sign: string, colour: string) =>
  stack(
    fill(roundRect(x, 0, 500, 780, 0), wall),
    Array.from({ length: 9 }, (_, i) => fill(roundRect(x + 14 + i * 58, 0, 22, 500, 0), stripe)),
    fill(roundRect(x, 490, 500, 12, 0), '#FFFFFF'),
    fill(roundRect(x, 502, 500, 280, 0), '#E0A06A'),
    line(
      `M${x},570H${x + 500}M${x},650H${x + 500}M${x + 120},502V570M${x + 330},570V650M${x + 210},650V780`,
      '#C98650',
      4,
    ),
    at(
      stack(cel(roundRect(-92, -30, 184, 60, 12), colour), at(words(sign, 38, { colour: '#FFFFFF' }), 0, 0)),
      x ? 604 : 380,
      112,
    ),
  );
/**
 * The order matters: the view goes over the night sky and its dots but under the middle bar, so
 * the bar passes in front of the plane. Nothing here trims the view, so it has to fit the 108 by
 * 100 pane by itself.
 */
const window_ = (view: Drawing) =>
  stack(
    cel(roundRect(-64, -60, 128, 120, 6), '#FFFFFF'),
    fill(roundRect(-54, -50, 108, 100, 3), '#43508A'),
    fill(`${ellipse(-34, -30, 3)}${ellipse(20, -36, 3)}${ellipse(38, 10, 3)}`, '#FFFFFF'),
    view,
    line('M0,-54V54', '#FFFFFF', 7),
  );
/**
 * x and y are the middle of the board, not its upper edge. The board is 16 thick, so things stand
 * at y - 8: shelf(316, 292, 296) runs from x 168 to 464 with its top at 284. The brackets are
 * painted first, so the board covers their upper ends.
 */
const shelf = (x: number, y: number, w: number) =>
  at(
    stack(
      line(`M${-w / 2 + 24},6v20M${w / 2 - 24},6v20`, '#3D2436', 7),
      cel(roundRect(-w / 2, -8, w, 16, 6), '#B5713F'),
    ),
    x,
    y,
  );
/**
 * Shared by the sofa painted into the right evening, the separate couch on the left one and the
 * wide sofa in the call. They have to look like one piece of furniture, so recolour them here
 * together.
 */
const COUCH = '#5FA8B8';
/** The one rule of the evening, hung from its sign. */
const rule = (text: string, board: string, ink: string) =>
  stack(
    line('M-60,-52V-30M60,-52V-30', '#3D2436', 4),
    cel(roundRect(-88, -34, 176, 66, 6), board),
    at(words(text, 34, { colour: ink }), 0, 0),
  );
/** What flies when nobody says no: popcorn, feathers, paper. */
const flying = stack(
  [
    [690, 262],
    [536, 420],
    [668, 350],
    [690, 402],
    [800, 420],
    [824, 462],
    [540, 590],
    [812, 574],
    [566, 700],
    [640, 706],
    [760, 700],
    [816, 690],
  ].map(([x = 0, y = 0], i) =>
    i % 3
      ? cel(ellipse(x - 5, y, 8) + ellipse(x + 6, y - 3, 8), '#FFF3B0', { line: 3 })
      : at(cel(roundRect(-9, -5, 18, 10, 2), [C.red, C.blue, C.green, C.purple][i / 3] ?? C.red, { line: 3 }), x, y, {
          turn: 30 + i * 25,
        }),
  ),
);
/** The lamp has found a shoe, and turns. */
const party = stack(
  fill('M0,0L-190,330H-120zM0,0L-30,360H50zM0,0L130,330H190z', '#FFF6A8', { opacity: 0.5 }),
  line('M0,-130V-20', '#3D2436', 4),
  prop('mirror-ball', 74),
  at(slipper(54, C.blue), 6, -34, { turn: -24 }),
);
/** As it lies in the tray: a large tie, and two braids that are done already. */
const hairTie = (colour: string) =>
  stack(
    cel('M-6,0C-30,-36 -58,-30 -56,0C-58,30 -30,36 -6,0z', colour),
    cel('M6,0C30,-36 58,-30 56,0C58,30 30,36 6,0z', colour),
    cel(ellipse(0, 0, 13), colour),
  );
/**
 * One description serves both sides: d is -1 or 1 and flips x alone. The beads go from bottom to
 * top, y 30, 8, -14, with widths 13, 16, 19, so each thicker one overlaps the thinner one below
 * it, and the tie at -32 comes last.
 */
const braids = stack(
  [-1, 1].map((d) =>
    stack(
      [30, 8, -14].map((y, i) => cel(ellipse(d * 26, y, 13 + i * 3, 15), '#43304A')),
      cel(ellipse(d * 26, -32, 13, 9), C.blue),
    ),
  ),
);
/**
 * The same mirroring by d, but shaped to hang beside a head: the hair starts 56 out from the
 * middle and its tip is at 84 across, 66 down. The origin therefore belongs at the head's own, as
 * in the banner, where head and plaits share position and scale. The colour tints the tie alone;
 * the hair stays dark.
 */
const plaits = (colour: string) =>
  stack(
    [-1, 1].map((d) =>
      stack(
        cel(
          path`M${d * 56},-2C${d * 92},0 ${d * 96},40 ${d * 84},66C${d * 70},62 ${d * 66},30 ${d * 56},14z`,
          '#43304A',
        ),
        cel(ellipse(d * 62, 4, 9), colour, { line: 3 }),
      ),
    ),
  );
/**
 * Stacked from the bottom: i = 0, 1, 2 gives y 34, 2, -30. A pot is 34 high and the step is 32, so
 * each overlaps the one below by 2 and no gap opens. The white band is drawn wider than the pot so
 * that it reaches both slanted sides.
 */
const pots = stack(
  [0, 1, 2].map((i) =>
    at(
      cel('M-24,-34H24L18,0H-18z', [C.red, C.green, C.orange][i] ?? C.red, {
        inside: fill('M-30,-26h60v8h-60z', '#FFFFFF'),
      }),
      0,
      34 - i * 32,
    ),
  ),
);
/**
 * Used whole in the room and again, 2.75 times as large, in the bath of the call. A change here
 * shows in both.
 */
const shark = stack(prop('shark', 120), cel(ellipse(-52, 30, 5), '#FFFFFF', { line: 2 }));
/**
 * The lid is centred on y -22, the body's upper edge, and hides that straight edge. The sticks
 * come last and end at y -24, so they rest on the lid.
 */
const drum = stack(
  cel(roundRect(-30, -22, 60, 46, 8), '#F2C14E', { inside: at(prop('cookie', 26), 0, 4) }),
  cel(ellipse(0, -22, 30, 9), '#FFF6E3'),
  line('M-34,-52L-8,-24M34,-52L8,-24', '#8A5A3C', 6),
);
/**
 * Mast and flag come before the basin, so the basin is painted over the foot of the mast.
 */
const boat = stack(
  line('M10,-20V-74', '#8A5A3C', 6),
  cel('M12,-74L46,-60L12,-46z', C.red, { line: 4 }),
  basin(120, { colour: '#8FD0E8' }),
);
/**
 * Painted from the floor up, so each pillow lies over the ones it rests on. Corner 3 repeats the
 * three pillow colours in the same order from the bottom, pink, blue, yellow; change them together
 * or the corner no longer fits the fort.
 */
const fort = stack(
  at(pillow(86, '#FFD9E6'), -42, 44),
  at(pillow(86, '#CDEBFA'), 42, 44),
  at(pillow(86, '#FFF3B0'), 0, 4),
  at(pillow(70), 0, -34),
);
/**
 * There is no sheet of paper under the strokes, so the wall shows through wherever this is placed.
 * Corner 7 relies on that and paints the right evening's wall and stripe colours behind its
 * scribble.
 */
const drawing = stack(
  cel(ellipse(-20, 8, 22), '#FFE46B', { line: 4 }),
  line('M20,30L44,-18L66,30zM36,10h16', C.red, 6),
  line('M-62,40Q0,20 80,42', C.green, 6),
  fill(ellipse(-27, 4, 3) + ellipse(-13, 4, 3), '#3D2436'),
  line('M-28,14q8,8 16,0', '#3D2436', 3),
);
const puppet = stack(
  cel('M-16,34V-14Q-16,-34 6,-34T30,-16Q22,-6 16,-8V34z', C.purple),
  cel(ellipse(4, -24, 7), '#FFFFFF', { line: 2.5 }),
  fill(ellipse(6, -24, 3), '#3D2436'),
);

/**
 * There is no y in the tuple, because mess works out the height from what lies below. x shifts the
 * middle of the thing sideways from the middle of the pile.
 */
type Piled = readonly [thing: Drawing, x: number, scale: number, turn: number];
/** What has been pushed out of the picture in ten seconds, each on what came before. Origin at its foot. */
function mess(things: readonly Piled[]): Drawing {
  // The y at which the next thing's lower edge goes. It starts at the foot, 0, and becomes more
  // negative as the pile grows, since y runs downwards. The list must therefore be given from the
  // bottom up, and later things are painted over earlier ones.
  let top = 0;
  return stack(
    things.map(([thing, x, scale, turn]) => {
      // The height before turning; a strongly tilted thing can reach further up or down than this
      // says.
      const tall = thing.height * scale;
      // centred puts the origin in the middle of the thing, so half its height is taken off to set
      // its lower edge on top. This must be worked out before top moves on.
      const put = at(centred(thing), x, top - tall / 2, { scale, turn });
      // Just 78% of the height counts, so the next thing sinks 22% into this one and the pile
      // looks pressed together. With heights of 200 and then 100, the first has its middle at
      // -100, top becomes -156, and the second has its middle at -206.
      top -= tall * 0.78;
      return put;
    }),
  );
}

/** What stands in the room, and what they wear. */
const THINGS: Readonly<Record<string, Drawing>> = {
  14: stack(prop('notebook', 52), prop('pencil', 34, { x: 18, y: 12 })),
  15: prop('leafy-green', 58),
  16: prop('glass-of-milk', 54),
  18: clock({ size: 76 }),
  19: prop('closed-book', 56),
  20: potted(onFeet(prop('herb', 56)), { width: 44 }),
  22: prop('lotion-bottle', 56),
  23: quilt(96, { colour: '#8FB8E8' }),
  24: row([slipper(46, C.blue), slipper(46, C.blue)], 6),
  1: prop('tent', 150),
  2: pots,
  3: fort,
  4: puppet,
  5: boat,
  7: drawing,
  8: prop('water-pistol', 60),
  10: shark,
  11: drum,
};
/**
 * Things that lie nowhere in the room, so they get a tray corner but no whole picture. The same
 * four ids are the keys given to dressUp below and stand under wears in scene.ts; a new one has to
 * be added in all three.
 */
const WORN: Readonly<Record<string, Drawing>> = {
  12: hairTie(C.pink),
  21: braids,
  17: clothes({ ...DAD, outfit: 'shirt' }, 'flat', 'top'),
  6: cel('M-60,-60H60V60H-60z', '#8FD0E8', { inside: line('M-30,-60Q-20,0 -36,60M10,-60Q0,0 14,60', '#6FB0CC', 7) }),
};
/** Which corner he has taken, and how near: [x, y, zoom]. */
const CORNERS: Readonly<Record<string, readonly [x: number, y: number, zoom: number]>> = {};
/** His photo of it: true, and not a finger more than mother should see. */
function corner(thing: Drawing, [x, y, zoom]: readonly [number, number, number] = [0, 0, 2.2]): Drawing {
  const scale = (66 * zoom) / Math.max(thing.width, thing.height);
  return stack(
    cel(roundRect(-42, -42, 84, 84, 5), '#FFFFFF'),
    fill(roundRect(-34, -34, 68, 68, 2), '#F6E7CF'),
    clipTo(at(centred(thing), x, y, { scale }), roundRect(-34, -34, 68, 68, 2)),
    line(roundRect(-34, -34, 68, 68, 2), '#3D2436', 3),
  );
}

/**
 * The backdrop for corners drawn by hand. At zoom 1.1 a drawing 100 wide is scaled by 66 * 1.1 /
 * 100 = 0.726 and becomes 72.6 wide, just more than the 68 of the window, so the cream ground does
 * not show at the edges. A larger drawing gets a smaller scale.
 */
const square = 'M-50,-50H50V50H-50z';
/**
 * Corners 14 and 7 share this very scribble, though 14 belongs to the left and 7 to the right. The
 * ground behind it, ruled paper or striped wall, is what tells them apart, so the scribble must
 * stay common to both.
 */
const crayon = stack(line('M-34,26Q-14,-20 4,10T34,4', C.red, 6), prop('pencil', 52, { x: 18, y: -14 }));
/** Corners that look alike on both evenings: a ribbon, something drawn, some cloth. What lies behind it tells. */
const ALIKE: Readonly<Record<string, Drawing>> = {
  // As tidy as hers: a pair of socks that looks back, a sheet with a knot under a chin, pillows with a door sign.
  4: corner(
    stack(
      fill(square, '#F6E7CF'),
      [-25, 23].map((x) =>
        stack(
          cel(roundRect(x - 20, -38, 40, 80, 12), C.purple, { line: 4 }),
          line(path`M${x - 18},-22H${x + 18}M${x - 18},-12H${x + 18}`, '#FFFFFF', 5),
        ),
      ),
      cel(ellipse(23, 18, 13), '#FFFFFF', { line: 3 }),
      fill(ellipse(19, 18, 6), '#3D2436'),
    ),
    [0, 0, 1.1],
  ),
  6: corner(
    stack(
      fill(square, '#8FD0E8'),
      line('M-50,-6H50M-50,22H50M-16,-50V50M18,-50V50', '#6FB0CC', 4),
      cel(ellipse(26, -52, 30, 24), '#FBCBA6', { line: 4 }),
      cel('M26,-22L4,-36V-8zM26,-22L48,-36V-8z', '#B5E3F2', { line: 4 }),
      cel(ellipse(26, -22, 7), '#B5E3F2', { line: 3 }),
    ),
    [0, 0, 1.1],
  ),
  3: corner(
    stack(
      fill(square, '#F6E7CF'),
      [30, 0, -30].map((y, i) =>
        cel(roundRect(-60, y - 14, 100, 28, 13), ['#FFD9E6', '#CDEBFA', '#FFF3B0'][i] ?? '#FFFFFF', { line: 4 }),
      ),
      at(stack(cel(roundRect(-22, -15, 44, 30, 3), '#FFFFFF', { line: 3 }), at(words('口令', 19), 0, 0)), 20, 8, {
        turn: 8,
      }),
    ),
    [0, 0, 1.1],
  ),
  // Foam all over, which looks like the other evening: but whose red sleeve is that?
  22: corner(
    stack(
      fill(square, '#CDEBFA'),
      cel('M-60,50V14Q-30,-8 4,-6L30,2Q40,10 28,16L34,50z', '#FBCBA6', { line: 4 }),
      [
        [-26, 6, 17],
        [-2, -8, 20],
        [22, 10, 15],
        [-8, 24, 16],
      ].map(([x = 0, y = 0, size = 0]) => cel(ellipse(x, y, size), '#FFFFFF', { line: 3 })),
      cel('M10,-60L60,-60V-8L42,-16z', MUM.colour ?? C.red, { line: 4 }),
    ),
    [0, 0, 1.1],
  ),
  21: corner(hairTie(C.blue), [0, 0, 1.1]),
  12: corner(hairTie(C.pink), [0, 0, 1.1]),
  // What is watered wears his shirt, and the new sofa has gills.
  8: corner(
    stack(
      fill(square, DAD.colour ?? C.green),
      cel(ellipse(0, -58, 30, 26), '#FBCBA6', { line: 4 }),
      prop('sunflower', 52, { x: 4, y: 12 }),
      [-34, 36].map((x) => prop('droplet', 22, { x, y: x / 3 })),
    ),
    [0, 0, 1.1],
  ),
  10: corner(
    stack(
      fill(square, '#A7AAB8'),
      fill('M-50,18Q0,2 50,24V50H-50z', '#E9EAF0'),
      line('M-22,-34q-12,16 0,32M-2,-36q-12,16 0,32M18,-36q-12,16 0,32', '#6B6E80', 5),
      cel(ellipse(28, 30, 9), '#FFFFFF', { line: 3 }),
    ),
    [0, 0, 1.1],
  ),
  // A brick with pages, and a square of bean curd with a pillow on it.
  19: corner(
    stack(
      fill(square, '#C8503F'),
      fill('M-50,14H50V50H-50z', '#FFF6E3'),
      line('M-50,14H50', '#8A2F26', 6),
      line('M-50,24H50M-50,33H50M-50,42H50', '#C9B79A', 3),
      at(words('词', 34, { colour: '#F2C14E' }), 4, -12),
    ),
    [0, 0, 1.1],
  ),
  14: corner(stack(fill(square, '#FFFFFF'), line('M-50,-26H50M-50,0H50M-50,26H50', '#B9D3F0', 4), crayon), [0, 0, 1.1]),
  7: corner(
    stack(fill(square, '#FFE3C4'), fill('M-38,-50H-14V50H-38zM14,-50H38V50H14z', '#FFD6AC'), crayon),
    [0, 0, 1.1],
  ),
  23: corner(
    stack(
      fill(square, '#FFF6E3'),
      cel('M-60,-14H26L38,-26H-60z', '#BFD9F5', { line: 4 }),
      cel('M26,-14L38,-26V30L26,44z', '#6F9BD0', { line: 4 }),
      cel('M-60,-14H26V44H-60z', '#8FB8E8', { line: 4, inside: line('M-60,4H26M-60,24H26', '#5F8CC4', 6) }),
    ),
    [0, 0, 1.1],
  ),
  1: corner(
    stack(
      fill(square, '#F2A04A'),
      line('M-50,-20H50', '#C97A2A', 7),
      line('M-50,16H50', '#8A5A3C', 13, { dash: '5 4' }),
      cel(roundRect(2, 12, 14, 24, 4), '#C9C3D6', { line: 3 }),
    ),
    [0, 0, 1.1],
  ),
};

/**
 * The order of the spreads decides which corner is shown. THINGS gives each id a whole picture and
 * a corner, WORN adds corners, and ALIKE comes last so that its corners replace those with the
 * same id: 3 ends up as the pillow close-up while whole3 stays the fort. An id without an entry in
 * CORNERS takes the default zoom of 2.2, which makes its longest side 145.2 against a window of
 * 68, so roughly the middle half is seen.
 */
export default pictures('f23709', {
  bg: ownScene(
    evening(0, '#DDEBE4', '#D0E2DA', '妈在家', '#3E9C8F'),
    evening(500, '#FFE3C4', '#FFD6AC', '妈出差', '#FF7A4E'),
    at(rule('坐好', '#FFF6E3', '#3D2436'), 380, 186),
    at(rule('别告诉妈', '#FFF6E3', C.red), 598, 186, { turn: 4, scale: 0.94 }),
    at(window_(prop('airplane', 76, { turn: 6 })), 782, 122, { scale: 0.66 }),
    at(party, 724, 202, { scale: 0.9 }),
    shelf(316, 292, 296),
    shelf(768, 336, 140),
    at(sofa({ width: 316, colour: COUCH }), 676, 622),
    flying,
    cel('M492,-20H508V800H492z', '#FFFFFF'),
  ),
  mum: guest('妈妈', { ...MUM, mood: 'smug', pose: 'crossed' }),
  couch: stack(at(sofa({ width: 316, colour: COUCH }), 0, 0), at(coffeeTable({ width: 190 }), 68, 100)),
  cat: stillCat('curl'),
  photo: photo(),
  ...dressUp('baba', '爸爸', { ...DAD, pose: 'sit', mood: 'shy', beams: 'calm' }, { 17: { outfit: 'shirt' } }),
  ...dressUp(
    'nver',
    '女儿',
    { ...GIRL, pose: 'sit', mood: 'calm', beams: 'doubt' },
    { 21: ['hair', at(plaits(C.blue), 0, 66)] },
  ),
  ...dressUp(
    'baba2',
    '爸爸',
    { ...DAD, pose: 'cheer', mood: 'laugh', beams: 'laugh' },
    { 12: ['hair', at(plaits(C.pink), 0, 66)] },
  ),
  ...dressUp('nver2', '女儿', { ...GIRL, mood: 'laugh', pose: 'cheer' }, { 6: ['cape', '#8FD0E8'] }),
  ...Object.fromEntries(
    Object.entries(THINGS).flatMap(([id, thing]) => [
      [`whole${id}`, thing],
      [id, corner(thing, CORNERS[id])],
    ]),
  ),
  ...Object.fromEntries(Object.entries(WORN).map(([id, thing]) => [id, corner(thing, CORNERS[id])])),
  ...ALIKE,
  call: ownScreen(
    fill(roundRect(0, 0, 1000, 1750, 0), '#FFD6AC'),
    line('M140,520q30,-40 60,0t60,0M756,500l30,60l30,-60l30,60', C.red, 8),
    fill(roundRect(0, 1110, 1000, 640, 0), '#D98F58'),
    // What the lens sees is another evening.
    fill(roundRect(282, 540, 436, 570, 0), '#E4F1EA'),
    fill('M282,1110H718L540,1230H460z', '#F0C79C'),
    at(clock({ size: 96 }), 410, 630),
    at(photo(at(centred(head({ ...MUM, mood: 'smug' })), 0, 0, { scale: 0.4 })), 580, 640, { scale: 1.3 }),
    line('M282,1110L460,1230M718,1110L540,1230', '#FFFFFF', 7),
    at(sofa({ width: 430, colour: COUCH }), 500, 1130),
  ),
  /** What mother gets to see, and not a finger more. */
  frame: rod('M282,610V540H352M648,540H718V610M282,1080V1150H352M648,1150H718V1080', '#FFFFFF', 10, { line: 5 }),
  left: mess([
    [fort, -26, 2, 0],
    [prop('tent', 300), 4, 1, -10],
    [pots, 40, 1.9, 9],
  ]),
  // The new sofa would like to be in the picture, too. It lives in the bath.
  right: stack(at(centred(shark), 34, -232, { scale: 2.75, turn: -4 }), at(basin(230, { colour: '#8FD0E8' }), 6, -24)),
  dad3: guest('爸爸', {
    ...DAD,
    outfit: 'shirt',
    pose: 'sit',
    mood: 'shy',
    legsDo: [{ to: [-150, 60] }],
    armsDo: [{ to: [-110, 210] }],
  }),
  girl3: guest('女儿', { ...GIRL, pose: 'sit', mood: 'happy', armsDo: [undefined, { to: [104, 176] }] }),
  lens: stack(
    cel('M-60,10L-30,-60H30L60,10z', '#8A7FA6'),
    at(
      phone(
        stack(
          fill(roundRect(-60, -100, 120, 200, 0), '#CDEBFA'),
          at(centred(head({ ...MUM, mood: 'doubt' })), 0, 6, { scale: 0.72 }),
        ),
        { height: 210 },
      ),
      0,
      -110,
    ),
  ),
  banner: card.plain(
    '#FFB04A',
    [head({ ...DAD, mood: 'doubt' }), 108, 106, { scale: 1.2 }],
    // He has not shaved either.
    [fill('M62,130Q108,172 154,130Q150,170 108,174Q66,170 62,130z', '#7A5A4A', { opacity: 0.34 }), 0, 0],
    [plaits(C.pink), 108, 106, { scale: 1.2 }],
    [head({ ...GIRL, mood: 'laugh', look: -1 }), 244, 128, { scale: 0.82 }],
  ),
});
