/** Six calls before dinner: by the second ring she is somebody else. */
import {
  anchors,
  at,
  C,
  card,
  cel,
  clipTo,
  creature,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  type Garment,
  head,
  hotWaterBottle,
  LOOKS,
  ladle,
  line,
  live,
  type Mood,
  ownScene,
  ownScreen,
  type PersonOptions,
  person,
  phone,
  pictures,
  place,
  prop,
  rod,
  roundRect,
  scene,
  stack,
  vase,
  words,
} from '../../../../kit/index.ts';

/**
 * The base under every page's figure. armsDo and holds are read as pairs, so the second arm has
 * the phone and the first hand stays empty for a thing.
 */
const HER: PersonOptions = {
  mood: 'angry',
  armsDo: [{ to: [-92, 226] }, 'phone'],
  holds: [undefined, phone([], { height: 62 })],
};
/**
 * Keyed by thing number, and used for the worn faces, the heads on the line and the loose heads
 * alike. The const type keeps the exact keys, so FACES[33] would not compile.
 */
const FACES = {
  27: { face: { eyes: 'shut', mouth: 'small', brow: -8, signs: ['blush'] } },
  28: { mood: 'love' },
  29: { mood: 'doubt' },
  30: { mood: 'sick' },
  31: { mood: 'dizzy' },
  32: { mood: 'sleep' },
  39: { mood: 'shock' },
  40: { mood: 'cry' },
  41: { mood: 'shy' },
} as const satisfies Record<number, PersonOptions>;
/**
 * Without as const this would be a string array and no longer fit the name and colour pair of a
 * garment.
 */
const pearls = ['necklace', '#FFF6F0'] as const;
/**
 * The body spans -14 to 38; both handles start at -12 and rise to -40, so they overlap its top
 * edge.
 */
const bagged = stack(
  cel('M-30,-14L-22,38H22L30,-14L12,-6L0,-18L-12,-6z', '#E4F3FA'),
  line('M-12,-12q-10,-24 0,-28M12,-12q10,-24 0,-28', '#B9D4E0', 5),
  line('M-12,8l8,14M6,0l6,20', '#B9D4E0', 4),
);
/**
 * The white ellipse has radius 36 at y -16, exactly the top edge of the bowl, so change both
 * together.
 */
const bowl = stack(
  cel('M-36,-16H36Q32,22 14,26H-14Q-32,22 -36,-16z', C.blue),
  cel(ellipse(0, -16, 36, 9), '#FFFFFF'),
  prop('sparkles', 26, { x: 22, y: -26 }),
);
/**
 * Centred on the origin: x from -28 to 28, y from -38 to 38.
 */
const paper = stack(
  cel(roundRect(-28, -38, 56, 76, 4), '#FFFFFF'),
  at(words('100', 26, { colour: C.red }), 0, -14),
  line('M-16,10h32M-16,22h32', '#B9AFC6', 4),
);
/**
 * Fixes the look and pose, so pages differ only in garments. Keys are thing numbers, except haha,
 * which the rule in index.ts puts on page 5.
 */
const yan = (name: string, garments: Readonly<Record<string, Garment>>) => dressUp(name, 'yanLi', HER, garments);

/**
 * The position is the page: entry i ends up in bg with the same number. scene.ts repeats the names
 * in its own list, so keep both in the same order. Without a fourth item the hand beside the phone
 * stays empty.
 */
const CALLERS: readonly (readonly [colour: string, name: string, look: PersonOptions, wants?: Drawing])[] = [
  [
    '#F7B8CE',
    '亲家母',
    { sex: 'f', age: 'old', hair: 'curly', outfit: 'qipao', wears: ['necklace'], mood: 'happy' },
    prop('wrapped-gift', 84),
  ],
  ['#FFD25A', '推销的', { hair: 'crew', outfit: 'suit', mood: 'wink' }, prop('cooking', 110)],
  [
    '#9DB7E8',
    '组长',
    { hair: 'receding', outfit: 'shirt', wears: ['glasses'], mood: 'doubt' },
    prop('alarm-clock', 84),
  ],
  ['#B7DFA0', '大儿子', { hair: 'spiky', hairColour: 'brown', outfit: 'hoodie', mood: 'shy' }],
  ['#E8B98A', '婆婆', { sex: 'f', age: 'old', hair: 'bun', outfit: 'apron', mood: 'doubt' }, prop('pot-of-food', 96)],
  [
    '#A9DDE0',
    '班主任',
    { sex: 'f', hair: 'tail', outfit: 'shirt', wears: ['glasses'], mood: 'shock' },
    prop('pencil', 84),
  ],
];
/**
 * The same shape serves as ground, clip and border. The white border comes last, to lie over the
 * cut edge of the clipped drawing.
 */
const framed = (shape: string, colour: string, inside: Drawing) =>
  stack(cel(shape, colour, { line: 0 }), clipTo(inside, shape), rod(shape, '#FFFFFF', 9, { line: 3.5 }));
/**
 * The lowest point is y 480, while the caller is placed at y 600, so the clip cuts off the lower
 * body. The name plate, x 208 to 364, fits under the top edge from 150 to 420.
 */
const CORNER = 'M150,66H420L368,448L150,480z';
/** Whoever calls, as in films: in a corner of the picture, with what they want in their hands. */
const corners = CALLERS.map(([colour, name, look, wants]) =>
  stack(
    framed(
      CORNER,
      colour,
      at(
        person({
          armsDo: [{ to: [-74, 196] }, 'phone'],
          holds: [wants, phone([], { height: 62 })],
          shadow: false,
          ...look,
        }),
        276,
        600,
        { scale: 1.05 },
      ),
    ),
    at(stack(cel(roundRect(-78, -23, 156, 46, 12), C.red), at(words(name, 28, { colour: '#FFFFFF' }), 0, 0)), 286, 104),
  ),
);
/**
 * Replaces only the svg of the fill, to make a veil of opacity 0.4 over the enlarged room. shards
 * is a const declared further down, so near may be called only after that; the export at the end
 * does so.
 */
const near = (room: Drawing, corner?: Drawing) =>
  ownScene(
    at(room, 500, 330, { scale: 1.35 }),
    { ...fill('M0,0H1000V780H0z', '#FFF3DC'), svg: '<path d="M0,0H1000V780H0z" fill="#FFF3DC" opacity="0.4"/>' },
    at(shards, 350, 690),
    corner,
  );

/** Where the vase broke. */
const BREAK = 'L-60,-14L-34,-2L-18,-20L0,0L16,-18L34,-4L60,-16';
/**
 * Follows the inner points of BREAK but stops near x -40 and 40 instead of 60. Move a point in one
 * and the other must follow.
 */
const edge = line('M-40,-6L-34,-2L-18,-20L0,0L16,-18L34,-4L40,-9', '#3D2436', 6);
/**
 * Both halves are cut from the same vase with the same crack drawn on, so their edges match.
 */
const broken = (part: string) => clipTo(stack(vase(150), edge), part);
/**
 * BREAK starts with L, so it can continue this path. The sides start at -16 here and at -12 in the
 * upper half, so the clips overlap a little beyond x 60 and share the crack exactly between.
 */
const below = broken(`M-90,-16${BREAK}L90,-16V100H-90z`);
/**
 * Closes upwards to -100 instead of down to 100; this piece lies turned among the shards.
 */
const above = broken(`M-90,-12${BREAK}L90,-12V-100H-90z`);
/** He wears the face that she had one call ago. */
const guo = (mood: Mood) =>
  live('chengGuo', { mood, look: 1, armsDo: [undefined, { to: [78, 190] }], holds: [undefined, below] });
/** The rest of it. */
const shards = stack(
  at(cel('M-34,12L-20,-22L14,-14L26,12z', '#FFFFFF', { inside: line('M-30,2H30', '#4E7FD0', 6) }), 0, 0),
  at(cel('M-16,8L0,-18L18,8z', '#FFFFFF', { inside: line('M-20,2H20', '#4E7FD0', 5) }), 58, 10, { turn: 24 }),
  at(cel('M-13,7L-4,-13L15,7z', '#FFFFFF'), -54, 12, { turn: -14 }),
  at(above, 104, -14, { turn: 70, scale: 0.8 }),
);

/** Her own face has not gone far: she keeps it where he does not look. */
const fury = stack(
  rod('M0,-6V10', '#D9A066', 7, { line: 3.5 }),
  at(head({ ...LOOKS.yanLi, mood: 'angry' }), 8, 30, { scale: 0.52 }),
);
/** The arm that was shaking him is round him now. */
const laughs: PersonOptions = {
  ...LOOKS.yanLi,
  mood: 'laugh',
  armsDo: [{ to: [-66, 150] }, { to: [100, 176] }],
  holds: [fury, undefined],
  shadow: false,
};
/**
 * Used twice: drawn in the last picture, and measured by anchors to find where the vase sits on
 * his hair. A change of look here moves the vase too.
 */
const proud: PersonOptions = {
  ...LOOKS.chengGuo,
  mood: 'smug',
  look: -1,
  shadow: false,
  shows: stack(
    cel(roundRect(-50, -44, 100, 88, 4), '#FFFFFF'),
    at(words('100', 44, { colour: C.red }), 0, -14),
    at(words('签字', 17), -18, 22),
    line('M2,28h32', '#3D2436', 3),
  ),
};
/** The other five hang on the line until somebody calls. */
const washing = stack(
  line('M0,-20Q500,50 1000,-20', '#8A5A3C', 6),
  ([28, 29, 30, 31, 41] as const).map((id, i) => {
    // Five heads at 208, 354, 500, 646 and 792, evenly spaced about the middle at 500.
    const x = 208 + i * 146;
    // This is the curve of the line itself, solved for x: 15 in the middle, -20 at both ends. At x
    // 208 it gives 15 - 0.584 squared * 35, about 3. Change the curve and this must change too.
    const y = 15 - ((x - 500) / 500) ** 2 * 35;
    // The head hangs 60 below the line, and the peg follows it in the stack so that it lies over
    // the hair. Odd heads tilt the other way.
    return stack(
      at(head({ ...LOOKS.yanLi, ...FACES[id] }), x, y + 60, { scale: 0.88, turn: i % 2 ? 5 : -5 }),
      at(cel(roundRect(-7, -18, 14, 40, 4), '#F2C14E', { line: 3.5 }), x, y),
    );
  }),
);
/** Nobody talks of the vase any more: he wears it. */
const [hatX, hatY] = anchors(proud).hair;

/**
 * Rooms and corners are paired by index, so their order is the order of the calls. Many keys are
 * names that scene.ts asks for, such as guo0, puff and both. The vase is turned upside down and
 * hatY negated, to raise it from his feet to his hair.
 */
export default pictures('f22281', {
  ...Object.fromEntries(
    [
      place('livingRoom.hall'),
      place('kitchen'),
      place('livingRoom.sofa', { things: 'furniture' }),
      place('kitchen.small'),
      place('livingRoom.dinner', { things: 'furniture', time: 'evening' }),
      place('livingRoom', { time: 'evening' }),
    ].map((room, i) => [`bg${i}`, near(scene(room), corners[i])]),
  ),
  ...yan('p0', { 28: FACES[28], 33: pearls, 34: ['leftHand', prop('teacup-without-handle', 48)] }),
  ...yan('p1', { 29: FACES[29], 35: ['leftHand', ladle(110, 'spatula')] }),
  ...yan('p2', { 30: FACES[30], 36: ['scarf', '#E8455E'], 37: ['leftHand', hotWaterBottle(70)] }),
  ...yan('p3', { 31: FACES[31], 38: ['leftHand', bagged] }),
  ...yan('p4', { 41: FACES[41], 42: ['leftHand', bowl] }),
  ...yan('p5', { 27: FACES[27], 43: ['leftHand', paper], haha: { mood: 'laugh' } }),
  ...Object.fromEntries(([32, 39, 40] as const).map((id) => [id, head({ ...LOOKS.yanLi, ...FACES[id] })])),
  guo0: guo('angry'),
  guo1: guo('love'),
  guo2: guo('doubt'),
  guo3: guo('sick'),
  guo4: guo('dizzy'),
  guo5: guo('shy'),
  puff: stack(
    cel(ellipse(0, 20, 40, 36), '#FFFFFF'),
    at(words('噗', 44, { colour: C.red }), 0, 20),
    rod('M-22,-28L0,-48L22,-28M-22,-52L0,-72L22,-52', '#FFFFFF', 9, { line: 4 }),
  ),
  joy: ownScreen(
    at(scene(place('livingRoom.hall', { size: 'full', time: 'evening' })), 500, 875),
    fill('M0,0H1000V1750H0z', '#FFD98A', { opacity: 0.4 }),
    at(washing, 0, 440),
  ),
  both: creature(
    '严丽',
    stack(
      at(person(laughs), 0, 0, { scale: 2.1 }),
      at(stack(person(proud), at(below, hatX, -hatY, { turn: 180, scale: 1.1 })), 244, 0, { scale: 1.9 }),
    ),
  ),
  banner: card.halves(
    ['#E8605A', [head({ ...LOOKS.yanLi, mood: 'angry' }), 82, 100, { scale: 1.15 }]],
    ['#F7B8CE', [head({ ...LOOKS.yanLi, mood: 'love' }), 222, 100, { scale: 1.15 }]],
    0,
    [prop('telephone', 76), 151, 134],
  ),
});
