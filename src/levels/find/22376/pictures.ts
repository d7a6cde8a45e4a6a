/** The landing on a rainy evening: in its middle stands a door without a wall; at the end we see both sides of it. */
import {
  arm,
  at,
  C,
  cat,
  cel,
  ellipse,
  fill,
  guest,
  halfHidden,
  INK,
  line,
  live,
  note,
  ownScreen,
  path,
  pendant,
  person,
  pictures,
  pillow,
  place,
  polygon,
  poster,
  prop,
  put,
  rod,
  roundRect,
  scene,
  stack,
  stillCat,
  thud,
  WOOD,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by the door from the front, the door at an angle and the character on its paper, so that
 * both views show the same door.
 */
const RED = '#D9434F';
/**
 * The frame has this colour in both views; find 6 borrows it too.
 */
const CREAM = '#F8E8C4';
/**
 * Spread into the seller at the end, the one on the banner and find 12, each of which adds its own
 * mood and look. The const assertion keeps values such as 'short' literal, where they would
 * otherwise widen to string.
 */
const SELLER = { hair: 'short', outfit: 'suit', colour: '#3F7FB8', wears: ['moustache'] } as const;

/**
 * One outline runs round the outside and back along the opening, so the doorway stays empty and
 * shows what is behind it. The opening is 228 wide and 458 high, the measure the leaf must keep.
 * The feet sit at 131, the middle of a post that runs from 114 to 148.
 */
const frame = stack(
  cel('M-148,0V-496H148V0H114V-458H-114V0z', CREAM, { shade: '#DCC48F' }),
  [-131, 131].map((x) => cel(roundRect(x - 28, -14, 56, 20, 5), '#C79B52')),
);
/** Nothing else holds it up; its shadow lies on the floor behind. */
const struts = stack(
  fill('M-148,0L-60,-120H236L148,0z', '#4A3A5C', { opacity: 0.35 }),
  [-1, 1].map((side) =>
    stack(
      rod(path`M${side * 140},-210L${side * 206},0`, WOOD.rail, 13),
      rod(path`M${side * 130},-4H${side * 214}`, WOOD.rail, 13),
    ),
  ),
);
/**
 * The whole is turned by 45 to stand on its corner, and the character inside by -45, so the two
 * cancel out and it reads upright.
 */
const luckyPaper = at(
  stack(cel(roundRect(-40, -40, 80, 80, 4), '#FFD95E'), at(words('到', 50, { colour: RED }), 0, 0, { turn: -45 })),
  0,
  0,
  { turn: 45 },
);
/**
 * Fills the opening from -114 to 114 and up to -458 but ends at -40, which leaves a gap for the
 * shoes. The paper at -148 is in the middle of the lower panel, which runs from -222 to -74. The
 * knob at 88, -240 is where the scene puts the mark for the key, so move both together.
 */
const leaf = stack(
  cel(roundRect(-114, -458, 228, 418, 4), RED, {
    inside: line('M-84,-424H84V-256H-84zM-84,-222H84V-74H-84z', '#A82C3B', 8),
  }),
  at(luckyPaper, 0, -148),
  [-1, 1].flatMap((side) => [-434, -64].map((y) => cel(ellipse(side * 99, y, 6), '#FFD95E', { line: 3 }))),
  cel(ellipse(88, -240, 14), '#FFD95E'),
);
/**
 * They rise only to -26, below the edge of the leaf at -40, and so stay in view although the leaf
 * is painted after them.
 */
const shoes = [-32, 32].map((x) =>
  cel(path`M${x - 24},4Q${x - 26},-24 ${x},-26Q${x + 26},-24 ${x + 24},4z`, '#3B3350', {
    inside: line(path`M${x - 12},-14q10,-6 18,-2`, '#FFFFFF', 5),
  }),
);
/**
 * The plates leave a gap from -2 to 3, and the pin, 4 wide at 0, runs through it.
 */
const hinge = stack(
  [-17, 3].map((x) => cel(roundRect(x, -13, 15, 27, 2), '#C3CBE3', { line: 3 })),
  line('M0,-16v33', INK, 4),
);
/**
 * Stands on the floor at the origin. The legs end at the given height, inside the top, which
 * reaches from 20 above it to 14 below, so no joint shows. With 190 and 120 the legs stand at
 * about 80 to either side and the top edge is at -140. The same drawing, longer and lower, carries
 * the pillow of find 7.
 */
const board = (length: number, tall: number) =>
  stack(
    [-0.42, 0.42].map((x) =>
      rod(path`M${x * length - 14},0L${x * length},${-tall}L${x * length + 14},0`, '#8E9BD0', 8),
    ),
    cel(roundRect(-length / 2, -tall - 20, length, 34, 5), '#5F8F5A', {
      inside: line(
        path`M${-length / 2 + 18},${-tall - 3}h${length * 0.36}M${length * 0.06},${-tall - 3}h${length * 0.3}`,
        '#3F6B42',
        6,
      ),
    }),
    cel(ellipse(length / 2 - 20, -tall - 4, 9), '#FFD95E', { line: 3.5 }),
  );

/** The same landing from a corner: there is room to walk round the door. */
const fromTheSide = ownScreen(
  fill('M0,0H1000V1040H0z', '#F0E4D2'),
  fill('M0,800H1000V1040H0z', '#9CC4B4'),
  line('M0,800H1000', '#FFFFFF', 9),
  fill('M0,1040H1000V1750H0z', '#B9AFC6'),
  line('M0,1040H1000', '#8E84A6', 8),
  line('M0,1130H1000M0,1260H1000M330,1040L210,1400M610,1040L660,1400M820,1040L960,1400', '#A79CBB', 5),
  // Rain behind the window of the staircase.
  cel(roundRect(138, 470, 200, 230, 8), '#FFFFFF'),
  cel(roundRect(152, 484, 172, 202, 4), '#5B6FA8', {
    line: 4,
    inside: line(
      Array.from(
        { length: 16 },
        (_, i) => path`M${160 + (i % 8) * 24},${500 + (i > 7 ? 100 : 0) + (i % 3) * 22}l-10,34`,
      ).join(''),
      '#AFC2EE',
      5,
    ),
  }),
  line('M238,484V686', '#FFFFFF', 10),
);
/** A place on the door as it stands there at an angle: from its near edge, from above. */
const onDoor = (u: number, v: number): [number, number] => {
  // The upper and the lower edge at u, which runs from 0 at the near side to 1 at the far one.
  // They draw together: the door is 638 high at the near side and 506 at the far one.
  const [high, low] = [-612 + 62 * u, 26 - 70 * u];
  // v runs from 0 at the top to 1 at the foot. For 0.5 and 0.5 the edges are at -581 and -9, which
  // gives 0, -295. Equal steps of u stay equally wide.
  return [-96 + 192 * u, high + (low - high) * v];
};
/**
 * The corners go round in order; swapping two would cross the outline. The result can be joined to
 * another as text, which is how both panels become one line.
 */
const slab = (left: number, top: number, right: number, foot: number) =>
  polygon(onDoor(left, top), onDoor(right, top), onDoor(right, foot), onDoor(left, foot));
/**
 * The mat comes first, then the thickness of the door, 20 wide on the near side, then frame, leaf
 * and paper, each covering part of the last. Fractions of the door place the details, so they
 * follow its slant when onDoor changes. The diamond is centred on 0.5, 0.735, and the character
 * uses the same point, about 0, -161.
 */
const aslant = stack(
  cel(polygon([-190, 40], [60, -34], [130, 4], [-120, 84]), '#8E6BD6'),
  cel(polygon([-116, -602], onDoor(0, 0), onDoor(0, 1), [-116, 14]), '#C7A45E'),
  cel(slab(0, 0, 1, 1), CREAM),
  cel(slab(0.13, 0.06, 0.87, 1), RED),
  line(`${slab(0.25, 0.12, 0.75, 0.42)}${slab(0.25, 0.56, 0.75, 0.92)}`, '#A82C3B', 7),
  cel(polygon(onDoor(0.5, 0.62), onDoor(0.7, 0.735), onDoor(0.5, 0.85), onDoor(0.3, 0.735)), '#FFD95E', {
    line: 4.5,
  }),
  at(words('到', 42, { colour: RED }), onDoor(0.5, 0.735)[0], onDoor(0.5, 0.735)[1]),
  cel(ellipse(onDoor(0.78, 0.5)[0], onDoor(0.78, 0.5)[1], 13), '#FFD95E'),
);
/**
 * For the seller in both of his seated pictures; the stool or the crossed rods beneath him are
 * drawn apart from him.
 */
const sits = { pose: 'sit', shadow: false } as const;
/**
 * Goes into the second place of holds; the undefined before it leaves the other hand empty.
 */
const cup = prop('teacup-without-handle', 56);

/**
 * The closed door men1 and the open one men2 share the left edge at -114, the top at -458 and the
 * foot at -40, so the leaf seems to swing on that side when the rules swap them. The chain of find
 * 5 is drawn in two passes, all links dark and 10 wide, then all light and 4 wide, so no outline
 * cuts across a neighbour. Its sag follows a sine: the ends stay at -44 and the third link hangs
 * at about -27. On find 11 every second key hangs 12 lower, on a thread longer by as much.
 */
export default pictures('f22376', {
  bg: scene(
    place('stairs.landing', {
      time: 'evening',
      weather: 'rain',
      accent: '#A9B8D8',
      signs: ['不买', '真不买'],
      count: 2,
    }),
    // What is real steps back.
    put(fill('M0,0H1000V780H0z', '#CFC3D6', { opacity: 0.5 }), 0, 0),
  ),
  steam: line('M-16,0q-16,-20 0,-38t0,-36M16,0q-16,-20 0,-38t0,-36', '#FFFFFF', 9, { opacity: 0.9 }),
  frame,
  struts,
  men1: stack(shoes, leaf),
  men2: cel('M-114,-458L-74,-438V-34L-114,-40z', '#A82C3B'),
  duanAn: halfHidden(live('duanAn', { mood: 'doubt', look: -1, pose: 'think' }), 130),
  eye: stack(
    cel(ellipse(0, 0, 30), '#FFD95E'),
    cel(ellipse(0, 0, 20), '#FFFFFF', { line: 4 }),
    fill(ellipse(6, 2, 10), INK),
    fill(ellipse(10, -2, 3.5), '#FFFFFF'),
  ),
  /** As if it were a bed. */
  blanket: cel(
    'M-92,-34Q0,-46 92,-34L104,34l-16,12l-18,-10l-18,12l-18,-12l-18,12l-18,-12l-18,12l-18,-12l-18,12l-18,-12l-14,8z',
    '#7FB8E0',
    {
      inside: line('M-60,-40V40M-20,-42V40M20,-42V40M60,-40V40M-104,-6H110', '#FFFFFF', 5),
    },
  ),
  tenant: at(stillCat('sit'), 0, 0, { scale: 0.52 }),
  side: fromTheSide,
  aslant,
  stool: board(190, 120),
  lamp: pendant({ cord: 330 }),
  knocks: guest('客人', {
    sex: 'f',
    hair: 'curly',
    hairColour: 'red',
    outfit: 'dress',
    colour: '#FF9F43',
    side: 'right',
    mood: 'happy',
    armsDo: [undefined, { to: [112, 268] }],
    holds: [prop('red-apple', 60)],
  }),
  thud: thud(60),
  seller: guest('卖门的', {
    ...SELLER,
    ...sits,
    mood: 'angry',
    look: -1,
    armsDo: [{ to: [-76, 96] }, undefined],
    holds: [undefined, cup],
  }),
  manager: cat('walk', { mood: 'smug' }),
  banner: poster(
    '#8FC7E8',
    'floor',
    [person({ ...SELLER, mood: 'smug', look: -1, tilt: 12 }), 214, 296, { scale: 0.72 }],
    [stack(frame, leaf), 148, 238, { scale: 0.46 }],
    [arm('fist', { sleeve: '#FF9F43', size: 0.8 }), 116, 92],
    [thud(40), 130, 50],
  ),
  1: stack(
    cel(polygon([-124, -22], [124, -22], [144, 24], [-144, 24]), '#8E6BD6'),
    words('慢走', 40, { colour: '#FFF6E3' }),
  ),
  2: stack(
    prop('briefcase', 112),
    [-38, 38].map((x, i) => [
      cel(roundRect(x - 13, -20, 26, 62, 2), C.red, { line: 3.5 }),
      at(words(i ? '关' : '开', 20, { colour: '#FFE08A' }), x, 0),
      at(words('门', 20, { colour: '#FFE08A' }), x, 24),
    ]),
  ),
  3: stack(prop('lunch-box', 92), cel(ellipse(0, -6, 18), C.yellow, { line: 4 }), fill(ellipse(0, -6, 8), INK)),
  4: stack(
    line('M0,-92Q-26,-70 0,-46Q26,-70 0,-92', INK, 5),
    rod('M0,-60V92', '#8E9BD0', 6),
    cel('M-12,-30H12L28,44Q14,56 0,46Q-14,56 -28,44z', '#8E5BD6', {
      inside: line('M0,-30V46M-12,-30L-14,50M12,-30L14,50', '#6A3FB0', 4),
    }),
    cel(roundRect(-13, -76, 26, 42, 6), '#FFE9A8'),
    cel(roundRect(-8, -64, 58, 16, 8), C.yellow),
  ),
  5: stack(
    [INK, '#DDE3F0'].map((colour) =>
      [-44, -28, -12, 4, 20, 36].map((x, i) =>
        line(ellipse(x, -44 + Math.sin((i / 5) * Math.PI) * 18, 11, 7), colour, colour === INK ? 10 : 4),
      ),
    ),
    [-58, 52].map((x) => cel(roundRect(x - 11, -62, 22, 34, 4), '#FFD95E', { line: 4 })),
    prop('glasses', 92, { y: 6 }),
  ),
  6: stack(
    cel(roundRect(-52, -66, 104, 132, 6), CREAM),
    fill(roundRect(-38, -50, 76, 116, 4), '#43304A'),
    cel('M-38,-50L-72,-42V72L-38,64z', C.orange),
  ),
  7: stack(board(220, 64), at(pillow(84), 34, -104)),
  8: stack(
    [0, 1, 2, 3].map((i) =>
      at(cel(roundRect(-30, -9, 60, 18, 3), i % 2 ? '#FFF3B0' : '#FFFFFF', { line: 3.5 }), i * 4, i * 15 - 22, {
        turn: i * 5 - 8,
      }),
    ),
  ),
  9: note(['内有好门'], { width: 200, height: 70, turn: -2 }),
  10: stack(
    rod('M0,-74Q-22,-64 -16,-46M0,-74Q22,-64 16,-46', '#3D7FE0', 6, { line: 3.5 }),
    cel('M-15,-50H15L10,-26L26,52L0,78L-26,52L-10,-26z', '#3D7FE0', {
      inside: line('M-30,10L24,-20M-30,56L30,24', '#FFFFFF', 8),
    }),
    at(hinge, 0, 4, { scale: 1.2 }),
  ),
  11: stack(
    cel(roundRect(-48, -44, 96, 13, 6), WOOD.rail),
    [-34, -11, 12, 35].map((x, i) => [
      line(path`M${x},-34v${18 + (i % 2) * 12}`, INK, 3),
      prop(i % 2 ? 'old-key' : 'key', 44, { x, y: 6 + (i % 2) * 12, turn: 40, line: 3 }),
    ]),
  ),
  12: stack(
    rod('M-44,0L40,-92M44,0L-40,-92', '#8E9BD0', 8),
    person({ ...SELLER, ...sits, mood: 'smug', look: 1, holds: [undefined, cup], armsDo: ['hips', undefined] }),
  ),
});
