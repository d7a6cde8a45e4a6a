/** A house on stilts, cut open: one double bed, fifteen relatives, and what each has brought tells where they mean to sleep. */
import {
  at,
  bathtub,
  bust,
  C,
  cel,
  centred,
  chair,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  guest,
  gull,
  headOf,
  INK,
  LOOKS,
  line,
  NOTHING,
  note,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  plaque,
  poster,
  prop,
  rod,
  roundRect,
  small,
  stack,
  stillCat,
  tucked,
  van,
  wardrobe,
} from '../../../../kit/index.ts';

/** Who comes, in which colour, and what they carry: it tells where they mean to sleep. */
const FAMILY: readonly (readonly [look: PersonOptions, colour: string, carries?: Drawing])[] = [
  [LOOKS.heManyi, '#E8414F', prop('key', 90)],
  [LOOKS.jiaHao, '#FF9CC0', prop('alarm-clock', 90)],
  [LOOKS.zhongLi, '#FFD23D', prop('flashlight', 90)],
  [{ hair: 'receding', weight: 1, wears: [['goggles', '#3DB4F2']] }, '#7CCBFF', prop('soap', 90)],
  [{ sex: 'f', hair: 'curly', hairColour: 'red' }, '#8450E0', prop('ph:coat-hanger', 100)],
  [{ hair: 'spiky', skin: 'tan' }, '#2E9E54', prop('ph:binoculars', 90)],
  [{ sex: 'f', hair: 'twin' }, '#FF8A1F', prop('coconut', 80)],
  [{ age: 'old', hair: 'bald', wears: ['glasses'] }, '#94603C', prop('chair', 110)],
  [{ age: 'child', hair: 'crew' }, '#A5DB3C', prop('bowl-with-spoon', 90)],
  [{ hair: 'short', hairColour: 'grey' }, '#8E93A8', prop('package', 100)],
  [{ hair: 'spiky', hairColour: 'blonde' }, '#2F55C9', prop('teddy-bear', 90)],
  [{ sex: 'f', hair: 'bun', hairColour: 'brown' }, '#FFFFFF', prop('ring-buoy', 110)],
  [{ hair: 'crew', strong: true }, '#1FB5AA', prop('top-hat', 100)],
  [{ sex: 'f', hair: 'tail', hairColour: 'chestnut' }, '#D12E8F', prop('ladder', 150)],
  [{ hair: 'short', wears: ['cap'] }, '#CDB0FF', prop('luggage', 100)],
];
/**
 * Shared by the upright figures and by sleeper 14, whose bust is shrunk apart from them, so that
 * all keep one body size.
 */
const SMALL = 0.44;
/**
 * The order of the spreads matters: pyjamas and colour replace what the look brings along, and
 * `more` comes last, so a caller can still change anything, such as the mood or the arms.
 */
const dressed = (look: PersonOptions, colour: string, more: PersonOptions = {}): PersonOptions => ({
  ...look,
  outfit: 'pyjamas',
  colour,
  legs: colour,
  shadow: false,
  ...more,
});
const upright = (look: PersonOptions) => small(person(look), SMALL);

/** Around its own pillow, which is where it was let go. */
const framedAt = (drawing: Drawing): Drawing => {
  // The box of the drawing as it is; its origin may lie anywhere inside it, or even beside its
  // middle.
  const { x, y, width, height } = drawing;
  // On each axis the farther edge, measured from the origin, becomes half the frame. With x = -20
  // and width = 100 that is max(20, 80) = 80, so the frame runs from -80 to 80 and the origin sits
  // in its middle.
  const [w, h] = [Math.max(-x, x + width), Math.max(-y, y + height)];
  // The frame only grows, by empty space on the nearer side; nothing of the drawing is cut away.
  return framed(drawing, -w, -h, w * 2, h * 2);
};
/** Flat, head at the pillow; turned by 90 the head is up, by −90 down. */
const lies = (look: PersonOptions, colour: string, turn = 0, scale = 1) => {
  // Math.cos and Math.sin want radians, while `turn` is given in degrees, as `at` takes it.
  const way = (turn * Math.PI) / 180;
  // The body is pushed 60 along its own direction, so that the origin stays near the head
  // whichever way it lies. Turn 90 at scale 1.16 moves it by about (0, 69.6), turn 0 at scale 0.92
  // by (55.2, 0). The push has to grow with the scale, or larger sleepers would slip off their
  // pillows.
  return framedAt(at(tucked(look, colour), Math.cos(way) * 60 * scale, Math.sin(way) * 60 * scale, { turn, scale }));
};
/**
 * Only a bust, because water or foam hides the rest; 4 and 12 each put their own cover over it.
 */
const soaking = (look: PersonOptions, colour: string) =>
  small(bust({ ...dressed(look, colour), mood: 'sleep' }, 40), 0.5);

/**
 * Keyed by piece id, which starts at 1, and not by place in FAMILY. An id may be left out: 3 has
 * no entry, and the export below then lays it flat at turn 0 and scale 1.
 */
const asleep: Readonly<Record<number, (look: PersonOptions, colour: string) => Drawing>> = {
  // The four at scale 1.16 share the bed. By their x in the scene they lie in the order 1, 15, 11,
  // 2, at -79, -3, 73 and 149, so the turns 90, -90, 90, -90 put heads and feet side by side.
  // Changing one turn makes two neighbours collide.
  1: (look, colour) => lies(look, colour, 90, 1.16),
  2: (look, colour) => lies(look, colour, -90, 1.16),
  // The foam comes after the bather in the stack and so covers the lower edge of the bust. Its
  // five bubbles sit at heights 14, 7, 14, 7, 14, which keeps the edge uneven.
  4: (look, colour) =>
    framedAt(
      stack(
        at(soaking(look, colour), 0, 14),
        [-50, -28, -6, 18, 42].map((x, i) => cel(ellipse(x, 14 - (i % 2) * 7, 17), '#FFFFFF', { line: 3.5 })),
      ),
    ),
  // Sleeps hanging upright: the figure is moved down by 108, so that the origin, where it is
  // dropped, lies near its upper end.
  5: (look, colour) => framedAt(at(upright(dressed(look, colour, { mood: 'sleep', tilt: 10 })), 0, 108)),
  // Framed a second time, because the shift and the tilt come after `lies` has already set its
  // frame.
  7: (look, colour) => framedAt(at(lies(look, colour, 0, 0.84), 6, -4, { turn: 3 })),
  6: (look, colour) => lies(look, colour, 0, 0.92),
  8: (look, colour) => lies(look, colour, 0, 0.86),
  9: (look, colour) => lies(look, colour, 0, 0.92),
  10: (look, colour) => lies(look, colour, 0, 0.9),
  11: (look, colour) => lies(look, colour, 90, 1.16),
  // The order makes the bather sit inside the ring: the ring first, then the body, then only the
  // front strip of the ring over it.
  12: (look, colour) => framedAt(stack(tube(1), at(soaking(look, colour), 0, 34), tube(0))),
  13: (look, colour) =>
    framedAt(at(upright(dressed(look, colour, { mood: 'sleep', tilt: -8, armsDo: [undefined, 'crossed'] })), 0, 112)),
  // The legs are drawn by hand under a bust that has been moved down by 80. `side` is -1 or 1 and
  // mirrors every x, so the feet land at -22 and 22; the trousers take the sleeper's colour to
  // match the pyjamas.
  14: (look, colour) =>
    framedAt(
      stack(
        at(small(bust(dressed(look, colour, { mood: 'sleep', tilt: 10, armsDo: ['hold', 'hold'] })), SMALL), 0, 80),
        [-1, 1].map((side) =>
          stack(
            cel(ellipse(side * 22, 154, 9, 7), '#FBCBA6', { line: 3.5 }),
            cel(
              path`M${side * 8},66Q${side * 44},66 ${side * 42},100L${side * 31},150H${side * 14}L${side * 26},104Q${side * 26},88 ${side * 4},88z`,
              colour,
              { line: 3.5 },
            ),
          ),
        ),
      ),
    ),
  15: (look, colour) => lies(look, colour, -90, 1.16),
};

const RING = ellipse(0, 0, 62, 25);
/** A swimming ring on the water: the half behind whoever sits in it, or the one before. */
function tube(half: 0 | 1): Drawing {
  // The hole is not cut out but painted in the blue of water, so the ring hides whatever was drawn
  // before it.
  const ring = stack(
    cel(RING, '#FF6A3D', { inside: line('M-44,-30L-30,30M44,-30L30,30', '#FFFFFF', 18) }),
    cel(ellipse(0, -4, 37, 11), '#2F6FAE', { line: 4 }),
  );
  // With 1 the whole ring comes back, which also lets it stand alone as place 12. With 0 only the
  // strip from y = 5 to 40 is kept, to be laid over the sitter. Both are lowered by the same 18;
  // if one shift changes, the other must too, or the strip no longer meets the ring.
  return half ? at(ring, 0, 18) : at(clipTo(ring, 'M-80,5H80V40H-80z'), 0, 18);
}

const LINEN = '#FFF3D2';
/** Four share the bed: on its pillow each corner tells whom it wants. */
const stitched = (thing: Drawing) => stack(pillow(92, LINEN), at(fit(thing, 44, 36), 0, 0));
const sign = (text: string) => plaque(text, 20, { width: 62, height: 30, colour: '#FFF6E3' });
/** There are no more pillows. Everywhere else one sees what it is like to sleep there. */
const places: Readonly<Record<number, Drawing>> = {
  1: stitched(prop('coin', 90)),
  2: stitched(prop('sunrise', 90)),
  3: prop('spider-web', 52),
  4: stack(
    cel('M-62,0q15,-12 31,0t31,0t31,0t31,0V22H-62z', '#7CCBFF', { line: 4 }),
    [-34, 4, 36].map((x, i) => cel(ellipse(x, -6 - (i % 2) * 12, 9), '#FFFFFF', { line: 3 })),
  ),
  5: prop('ph:coat-hanger', 84, { y: -30 }),
  6: prop('sailboat', 44, { x: -4, y: -16 }),
  7: prop('palm-tree', 52, { y: -14 }),
  8: at(sign('长1米2'), 32, 22),
  9: prop('chopsticks', 54, { y: -6 }),
  10: at(sign('↑轻放'), 0, 16),
  11: stitched(prop('ghost', 90)),
  12: tube(1),
  13: prop('top-hat', 54, { y: -30, line: 3.5 }),
  14: at(sign('上铺'), 0, -4),
  15: stitched(prop('minibus', 90)),
};

/**
 * Takes the scene's coordinates, with the origin in the middle of the picture and y upwards, and
 * turns them into picture coordinates with y downwards. The bed at (35, 0) lands at (535, 875), so
 * furniture here and pieces in the scene can be compared number by number.
 */
const at_ = (thing: Drawing, x: number, y: number) => at(thing, 500 + x, 875 - y);
/**
 * The same conversion for a rectangle: `y` is its upper edge and `height` runs down from there.
 * box(-500, -260, 1000, 26) therefore covers 1135 to 1161 from the top.
 */
const box = (x: number, y: number, width: number, height: number) =>
  path`M${500 + x},${875 - y}h${width}v${height}h${-width}z`;

/**
 * The lines at -76, 0 and 76 part the sheet into four lanes, one for each sleeper of the four;
 * with the bed at x = 35 they fall at -41, 35 and 111 in the scene. The dark strip from 176 to 254
 * is the room beneath, and piece 3 at y = -214 lies in the middle of it. Moving the bed means
 * moving all five.
 */
const bed = stack(
  cel('M-172,70V-92Q-172,-126 -130,-126Q0,-152 130,-126Q172,-126 172,-92V70z', '#C98A4E', {
    inside: line('M-150,70V-86Q-146,-106 -120,-106Q0,-128 120,-106Q146,-106 150,-86V70', '#A86C38', 5),
  }),
  fill('M-166,176H166V254H-166z', '#4A2F4C'),
  cel('M-160,-84H160V156H-160z', '#FFFDF8', {
    shade: '#E0DCF0',
    inside: line('M-76,-84V156M0,-84V156M76,-84V156', '#DAD4EC', 4),
  }),
  cel('M-176,146H176V180H-176z', '#C98A4E'),
  [-166, 150].map((x) => cel(path`M${x},178h16v78h${-16}z`, '#A86C38', { line: 4 })),
);
/**
 * Its foot is the origin and it reaches up from there. It stands at x = -178, the same x as pieces
 * 13 and 14.
 */
const stand = rod('M0,-280V0M-30,0H30M0,-270L-26,-290M0,-270L26,-290M0,-150H22V-162', '#C98A4E', 7, { line: 4 });
const table = stack(
  cel('M-68,10H-52V130H-68zM52,10H68V130H52z', '#A86C38', { line: 4 }),
  cel('M-84,-8H84V12H-84z', '#C98A4E'),
);
/**
 * Used twice, in the room and, at scale 1.2, in the closing picture. The ledge from 62 to 80 is
 * wider than the frame; hung at y = 212, its top is at 150, just under piece 6 at 160.
 */
const windowed = stack(
  cel(roundRect(-70, -62, 140, 124, 6), '#FFFDF8'),
  fill('M-58,-50H58V50H-58z', '#34428F'),
  fill(ellipse(22, -20, 17), '#FFF3C0'),
  fill('M-58,22H58V50H-58z', '#3F86C9'),
  line('M0,-50V50', '#FFFDF8', 8),
  cel('M-88,62H88V80H-88z', '#C98A4E'),
);
/**
 * Not painted into the background but given out as `net`, since the scene lists it in `front`.
 */
const hammock = cel('M-136,-66Q-110,40 0,44Q110,40 136,-66Q90,-6 0,-6Q-90,-6 -136,-66z', '#F2E3C4', {
  inside: line('M-90,-40L-60,50M-40,-20L-20,60M20,-20V60M70,-30L60,50', '#D9BF8C', 7),
});
const label = (text: string) => plaque(text, 22, { width: 68, height: 30, colour: '#FFF6E3', ink: '#D9303F' });

/** The floor above: nobody has asked for it. */
const upstairs = stack(
  fill('M-290,-80H290V80H-290z', '#2C2A55'),
  fill('M-150,76V-26Q-150,-52 -110,-52Q0,-70 110,-52Q150,-52 150,-26V76z', '#37356A'),
  [-62, 62].map((x) => fill(roundRect(x - 52, -30, 104, 46, 16), '#46447E')),
  fill('M-144,8H144L160,78H-160z', '#46447E'),
  [-13, 13].map((x) => [fill(ellipse(x, 6, 9, 8), '#FFE36B'), fill(ellipse(x, 6, 2.5, 7), INK)]),
);
/** The same night, and how large a bed can be: a cat has it, and below the floor there is no room for a sheet of paper. */
const PACKED = [4, 14, 0, 10, 7, 2, 13, 5];
/**
 * Later drawings cover earlier ones: first the bedroom, then the floor between, then the shallow
 * box from 980 to 1360 with the eight sleepers, and the face last.
 */
const twoFloors = ownScreen(
  '#FFE9B4',
  line(Array.from({ length: 14 }, (_, i) => path`M${i * 76 + 20},0V900`).join(''), '#FFDF98', 18),
  at(windowed, 250, 520, { scale: 1.2 }),
  line('M470,300V452', INK, 6),
  fill('M380,520L180,930H760L560,520z', '#FFFBE0', { opacity: 0.5 }),
  cel('M400,520Q470,400 540,520z', C.yellow),
  fill('M0,850H1000V950H0z', '#D98A6A'),
  cel('M140,900V650Q140,600 200,600Q400,560 600,600Q660,600 660,650V900z', '#C98A4E', { line: 6 }),
  [290, 510].map((x) => cel(roundRect(x - 96, 650, 192, 90, 34), '#FFFFFF')),
  cel('M150,736Q400,706 650,736L684,908H116z', '#FFFFFF', {
    shade: '#E0DCF0',
    inside: line('M130,830Q400,800 670,830', '#8FC4EC', 14),
  }),
  at(stillCat('curl'), 400, 800, { scale: 1.1 }),
  cel('M0,914H1000V958H0z', '#A86C38'),
  fill('M0,958H1000V1750H0z', '#C9655A'),
  cel('M112,980H888V1360H112z', '#FFFDF8', { line: 6 }),
  PACKED.map((who, i) => {
    // The numbers in PACKED count FAMILY from 0, so 4 means piece 5. The defaults stand in for an
    // index beyond the list, which would otherwise give undefined.
    const [look = {}, colour = C.blue] = FAMILY[who] ?? [];
    // Eight sleepers, 94 apart, fill the box from x = 170 to 828, with heads up and down by turns.
    // Entry 0 of FAMILY is third in line, at 170 + 2 * 94 = 358, and the awake face at (362, 1058)
    // is laid over that very head; whoever reorders PACKED has to move the face as well.
    return at(tucked(look, colour), 170 + i * 94, i % 2 ? 1150 : 1168, { turn: i % 2 ? -90 : 90, scale: 1.9 });
  }),
  // Whoever has paid for the room looks up.
  at(small(centred(headOf({ ...LOOKS.heManyi, mood: 'smug' })), 0.9), 362, 1058, { turn: 6 }),
);
/** Everybody has a face at the door. */
const crammed = stack(
  [5, 10, 7, 3].map((who, i) =>
    at(headOf({ ...FAMILY[who]?.[0], mood: i % 2 ? 'happy' : 'doubt' }), i * 62 - 93, 22, { scale: 0.62 }),
  ),
  [12, 4, 8].map((who, i) =>
    at(headOf({ ...FAMILY[who]?.[0], mood: i % 2 ? 'shock' : 'happy' }), i * 70 - 70, 88, { scale: 0.62 }),
  ),
  [0, 2, 1, 13].map((who, i) =>
    at(headOf({ ...FAMILY[who]?.[0], mood: i % 2 ? 'happy' : 'smug' }), i * 62 - 93, 152, { scale: 0.62 }),
  ),
);
/**
 * One scale for the full and the open van, so that they match in size.
 */
const BUS = 0.56;

/**
 * The keys are the picture names the scene asks for, so renaming one means changing it there too.
 * In the background the order counts: the two night shapes come after the furniture and dim it,
 * leaving the middle clear, and the ground from 1137 down is painted after them, so it keeps its
 * full colour.
 */
export default pictures('f22270', {
  bg: ownScreen(
    '#2F3A80',
    fill(box(-500, 300, 1000, 410), '#FFE3B0'),
    line(Array.from({ length: 14 }, (_, i) => path`M${i * 76 + 20},580V990`).join(''), '#FBD595', 16),
    fill(box(-500, -110, 1000, 160), '#C9655A'),
    line('M0,985H1000', '#8A3F44', 6),
    fill(box(-500, 470, 1000, 172), '#FFDF9A'),
    cel(box(-500, 302, 1000, 24), '#A86C38'),
    at_(windowed, -294, 212),
    at_(table, -292, 2),
    at_(prop('bowl-with-spoon', 46), -226, 30),
    at_(line('M-170,-2L-132,16M170,-2L132,16', INK, 7), -20, 280),
    at_(wardrobe({ width: 134, height: 236, open: true, holding: NOTHING }), 306, -116),
    at_(cel('M-92,-6H92V8H-92z', '#C98A4E', { line: 4 }), 282, 140),
    at_(label('易碎'), 318, 118),
    at_(bed, 35, 0),
    at_(stand, -178, -238),
    at_(bathtub({ width: 164, foam: false }), -294, -252),
    at_(prop('diving-mask', 44), -356, -118),
    at_(chair({ width: 66 }), 266, -252),
    at_(chair({ width: 66, colour: '#4FB3A8' }), 338, -252),
    // One lamp for one bed: the rest of the room is night.
    fill('M0,576V1137H286L390,576zM1000,576V1137H784L680,576z', '#3A2A66', { opacity: 0.36 }),
    fill(box(-500, -262, 1000, 700), '#F0CF8E'),
    fill('M622,1137H1000V1750H580Q670,1500 610,1360T622,1137z', '#3F86C9'),
    line('M624,1137Q590,1250 612,1360T580,1750', '#FFFFFF', 10),
    line('M690,1190h40M800,1290h50M690,1320h44', '#8FC4EC', 6),
    [646, 846].map((x) => cel(path`M${x},1150h28v170h${-28}z`, '#8A5234')),
    cel(box(-500, -260, 1000, 26), '#A86C38'),
  ),
  dark: framed(upstairs, -290, -78, 580, 156),
  twoFloors,
  door: cel('M-12,-78H12V78H-12z', '#8A5234'),
  net: hammock,
  host: guest('房东', {
    ...LOOKS.landlady,
    mood: 'doubt',
    look: -1,
    armsDo: [{ to: [-74, 250] }, 'hold'],
    holds: [undefined, prop('key', 90)],
  }),
  host2: guest('房东二', {
    ...LOOKS.landlady,
    mood: 'shock',
    look: -1,
    shows: note(['这间也是', '你们的'], { width: 170, height: 130 }),
  }),
  gull: at(small(gull(), 0.6), 0, 0, { flip: true }),
  ...Object.fromEntries(
    FAMILY.flatMap(([look, colour, carries], i) => {
      // FAMILY counts from 0, while pieces, `asleep` and `places` count from 1.
      const id = i + 1;
      // Each relative yields three pictures: awake with the thing in hand, asleep under `new`, and
      // the spot waiting for them under `place`. For id 3 these are 3, 3new and 3place. Whoever
      // carries nothing simply has an empty hand.
      return [
        [
          `${id}`,
          upright(
            dressed(look, colour, {
              mood: 'happy',
              pose: 'give',
              holds: [undefined, carries && at(carries, 0, 0, { scale: 1.5 })],
            }),
          ),
        ],
        [`${id}new`, asleep[id]?.(look, colour) ?? lies(look, colour)],
        [`${id}place`, places[id] ?? pillow(84, LINEN)],
      ];
    }),
  ),
  pile: at(van({ colour: '#35BDB2', holding: crammed }), 0, 0, { scale: BUS }),
  pileOpen: at(van({ colour: '#35BDB2', holding: prop('luggage', 120, { y: -84 }) }), 0, 0, { scale: BUS }),
  /** Like sardines. */
  banner: poster(
    '#FFFDF8',
    'plain',
    ...[0, 7, 10, 4, 1, 5].map((who, i) => {
      const [look = {}, colour = C.blue] = FAMILY[who] ?? [];
      // Six sleepers, 50 apart, from x = 26 to 276, head up and head down by turns. `as const`
      // keeps each entry a tuple, which spreading into `poster` relies on.
      return [tucked(look, colour), 26 + i * 50, i % 2 ? 82 : 88, { turn: i % 2 ? -90 : 90, scale: 0.84 }] as const;
    }),
  ),
});
