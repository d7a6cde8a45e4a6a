/** The washroom of an old cinema after the last show: three small dining rooms, and somebody who waits for the mirror. */
import {
  at,
  bottle,
  C,
  cel,
  clipTo,
  cutOut,
  type Drawing,
  ellipse,
  fill,
  guest,
  INK,
  LOOKS,
  light,
  line,
  live,
  note,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  polygon,
  poster,
  prop,
  roundRect,
  shade,
  stack,
  steam,
  words,
} from '../../../../kit/index.ts';

/**
 * The array is unpacked by position, so a colour added or moved in it shifts the names after it.
 * LEAF colours the three door leaves and, lightened by 0.3, the posts between them, so both change
 * together.
 */
const [TILE, JOINT, FLOOR, WARM, LEAF, WOOD] = ['#8C8AD0', '#7A77BE', '#5F5AA0', '#FFCF7A', '#3FA39C', '#6B4A7E'];
/**
 * PITCH is the step from one door's centre to the next, WIDTH a leaf's width, TOP and SILL its
 * upper and lower edge in the scene. A leaf is 456 - 196 = 260 high, and as the wall meets the
 * floor at 540, 84 units stay open below it, through which the feet show. Scene.ts repeats the
 * sill as a plain 456, so change both together.
 */
const [PITCH, WIDTH, TOP, SILL] = [224, 196, 196, 456];

/**
 * The looks of the first guest are kept apart from mood, arms and food, which the callers spread
 * over them. So he is the same person behind the door, in the mirror, in his ending and on the
 * banner. The brown of the shoes is written out again in picture 26, the foot seen under his door.
 */
const projectionist: PersonOptions = {
  hair: 'bald',
  age: 'old',
  outfit: 'vest',
  wears: ['glasses'],
  shoes: '#7A4632',
  pose: 'sit',
  shadow: false,
};
/**
 * She has a twin who is this same record with hair 'bob', so whatever is changed here changes
 * both. Picture 28 repeats the red of the shoes, four of them for the two.
 */
const lady: PersonOptions = {
  sex: 'f',
  hair: 'bun',
  outfit: 'guard',
  colour: '#E8556A',
  shoes: '#D8303F',
  pose: 'sit',
  shadow: false,
};
/**
 * The orange of the legs is repeated in paws, which stand in for the shoes he does not have.
 */
const manager: PersonOptions = {
  animal: 'cat',
  outfit: 'suit',
  legs: '#F2A44C',
  pose: 'sit',
  shadow: false,
  shoes: 'bare',
};
/**
 * Each supper belongs to one door and is shared by that guest's calm, caught and ending pictures.
 * Its leftovers are drawn separately: seeds has a piece of melon, crumb a dumpling, both lying in
 * front of the doors they give away.
 */
const melon = prop('watermelon', 74);
const dumpling = prop('dumpling', 76);
const fish = prop('fish', 84);
/**
 * Both arms eat. It is spread after a guest's looks, so it wins over any arms given there, and `as
 * const` keeps 'eat' a literal, where a plain string would not fit the options of a person.
 */
const eating = { armsDo: ['eat', 'eat'] } as const;
/** Caught with their mouths full. */
const caught = { mood: 'shock', armsDo: ['eat', 'eat'] } as const;

/**
 * Joints run every 100 units across and every 62 down, all joined into one path. The + 1 counts
 * the joint on the starting edge as well: a wall of 1000 by 540 gets 11 upright ones and 9 level
 * ones, the last at 8 * 62 = 496.
 */
const tiles = (x: number, width: number, height: number) =>
  stack(
    fill(path`M${x},0h${width}v${height}h${-width}z`, TILE),
    line(
      [
        ...Array.from({ length: Math.floor(width / 100) + 1 }, (_, i) => path`M${x + i * 100},0v${height}`),
        ...Array.from({ length: Math.floor(height / 62) + 1 }, (_, i) => path`M${x},${i * 62}h${width}`),
      ].join(''),
      JOINT,
      4,
    ),
  );
/** Tiles of a floor on which one lies: they grow towards us. */
const ground = (width: number) =>
  stack(
    fill(path`M0,540H${width}V780H0z`, FLOOR),
    line(path`M0,540H${width}`, INK, 6),
    line([572, 618, 690].map((y) => path`M0,${y}H${width}`).join(''), shade(FLOOR, 0.2), 5),
    clipTo(
      line(
        Array.from(
          { length: Math.ceil(width / 140) + 1 },
          (_, i) => path`M${i * 140},540L${500 + (i * 140 - 500) * 1.7},780`,
        ).join(''),
        shade(FLOOR, 0.2),
        5,
      ),
      path`M0,543H${width}V780H0z`,
    ),
  );
/** A dining room for one: the shut lid is the chair. */
const booth = (x: number, floor: number, top = TOP - 20) =>
  stack(
    fill(path`M${x - 100},${top}h200V${floor}h-200z`, WARM),
    fill(path`M${x - 100},${floor - 70}h200v70h-200z`, shade(WARM, 0.14)),
    line(path`M${x},${top}v34`, INK, 6),
    at(cel('M-34,30Q-30,0 0,0Q30,0 34,30z', C.red), x, top + 30),
    at(
      stack(
        cel(roundRect(-60, -250, 120, 84, 16), '#FFFFFF'),
        cel('M-40,0L-30,-60H30L40,0z', '#FFFFFF'),
        cel(ellipse(0, -84, 74, 30), '#FFFFFF'),
      ),
      x,
      floor + 8,
    ),
  );
/**
 * The middle door stands at 500 and the others one PITCH to either side: 276, 500 and 724.
 * Scene.ts has the same three numbers written out for guests, gaps and leaves, so a new PITCH has
 * to be carried over there.
 */
const DOORS = [0, 1, 2].map((i) => 500 + (i - 1) * PITCH);
/**
 * Four posts for three doors, hence the 1.5: their centres fall halfway between the doors, at 164,
 * 388, 612 and 836. Neighbouring leaves leave 224 - 196 = 28 units free and a post is 34 wide, so
 * it laps 3 units over each leaf and no slit shows. All this is in scene coordinates, so the scene
 * puts it at 0, 0.
 */
const posts = stack(
  [0, 1, 2, 3].map((i) => cel(roundRect(500 + (i - 1.5) * PITCH - 17, TOP - 16, 34, 364, 6), light(LEAF, 0.3))),
  cel(roundRect(500 - 1.5 * PITCH - 30, TOP - 30, 3 * PITCH + 60, 30, 8), light(LEAF, 0.3)),
);
/**
 * Drawn around the middle of its lower edge: it reaches from -260 up to 0 down and 98 to each
 * side, so it has to be placed at the sill. TOP and SILL only give the height here. The number on
 * the plaque counts from 1, unlike the index in DOORS.
 */
const leaf = (i: number) =>
  stack(
    cel(roundRect(-WIDTH / 2, TOP - SILL, WIDTH, SILL - TOP, 8), LEAF, {
      inside: line(roundRect(-WIDTH / 2 + 20, TOP - SILL + 66, WIDTH - 40, SILL - TOP - 86, 8), shade(LEAF, 0.2), 6),
    }),
    at(plaque(`${i}号厅`, 26, { width: 92, colour: '#FFE08A', ink: '#7A4632' }), 0, -226),
    cel(ellipse(WIDTH / 2 - 22, -100, 11), C.yellow, { line: 4 }),
  );

/**
 * The distance from 1.5 makes the fingers uneven: 7.5, 2.5, 2.5 and 7.5 units lower, so the two in
 * the middle reach highest. The outer `at` moves nothing and is there for the scale of 1.3.
 */
const print = at(
  stack(
    fill(ellipse(0, 10, 22, 20), '#E0304A'),
    [-20, -7, 7, 20].map((x, i) => fill(roundRect(x - 5, -34 + Math.abs(i - 1.5) * 5, 10, 32, 5), '#E0304A')),
    fill(roundRect(-36, 4, 22, 10, 5), '#E0304A'),
    line('M-8,28V48M10,28V40', '#E0304A', 6),
  ),
  0,
  0,
  { scale: 1.3 },
);
/**
 * The two words stand one above the other, so the strip reads downwards like a paper charm, though
 * all it says is that something is being repaired and nobody should mind.
 */
const charm = stack(
  cel(roundRect(-28, -60, 56, 120, 3), '#FFE08A', { line: 4 }),
  at(words('维修', 24, { colour: '#D8303F' }), 0, -32),
  at(words('勿念', 24, { colour: '#D8303F' }), 0, 2),
  line('M-14,30q14,-12 28,0', '#D8303F', 5),
);
/**
 * Scattered by arithmetic instead of chance, so the grains lie the same way on every drawing.
 * Grain 3 has x = 159 % 130 - 65 = -36 and y = 153 % 56 - 28 = 13. As 53 and 130 share no factor,
 * no two of the 18 have the same x.
 */
const rice = stack(
  Array.from({ length: 18 }, (_, i) =>
    cel(ellipse(((i * 53) % 130) - 65, ((i * i * 17) % 56) - 28, 8, 5), '#FFFFFF', { line: 2.5 }),
  ),
);
/**
 * One leg for each x. The legs are all drawn before the first shoe, so that no leg covers a
 * neighbour's shoe where they stand close. The shoe sits 3 units to the right of its leg, which
 * makes the toes point that way.
 */
const shoes = (colour: string, xs: readonly number[]) =>
  stack(
    xs.map((x) => cel(roundRect(x - 11, -44, 22, 48, 8), '#3F4F86', { line: 4 })),
    xs.map((x) => cel(ellipse(x + 3, 6, 19, 10), colour, { line: 4 })),
  );

/**
 * Built like shoes, but with broader legs, and with the feet straight below them in the colour of
 * the fur.
 */
const paws = stack(
  [-20, 20].map((x) => cel(roundRect(x - 13, -44, 26, 50, 9), '#F2A44C', { line: 4 })),
  [-20, 20].map((x) => cel(ellipse(x, 6, 18, 11), '#F2A44C', { line: 4 })),
);

/**
 * Shared by hem and tress, which both darken it by 0.16 for their strands, so the hair in the
 * washroom and the hair in the mirror look like one head's.
 */
const HAIR = '#EFEAF2';
/** As white as a mop, and longer. */
const hem = stack(
  cel(
    'M382,-92C382,-20 300,30 190,26C90,20 50,-40 -20,-34C-90,-28 -120,6 -170,4C-130,36 -80,22 -40,8C10,-10 70,62 190,70C330,74 440,20 440,-92z',
    HAIR,
    { inside: line('M410,-86C410,-6 320,52 190,48C80,42 40,-26 -30,-16', shade(HAIR, 0.16), 5) },
  ),
);
/**
 * Origin at the middle of the lower edge, so it is placed by where it stands. In annex it is 250
 * by 470 at 210, 620 and so covers x 85 to 335 and y 150 to 620; the scene lays touch_mirror over
 * it. The gleams are fractions of the size and follow any other one.
 */
const frame = (width: number, height: number) =>
  stack(
    cel(roundRect(-width / 2, -height, width, height, 30), WOOD),
    cel(roundRect(-width / 2 + 22, -height + 22, width - 44, height - 44, 18), '#BFD8F4', {
      inside: line(
        path`M${-width / 2},${-height * 0.5}L${width * 0.2},${-height}M${-width / 2},${-height * 0.3}L${width * 0.5},${-height}`,
        '#E6F1FF',
        16,
      ),
    }),
  );
/**
 * The teeth are drawn twice, first thick and dark, then thinner and 2 units shorter in pink, which
 * leaves a dark outline round each. The back comes last and covers their upper ends.
 */
const comb = stack(
  line([-30, -18, -6, 6, 18, 30].map((x) => path`M${x},0V30`).join(''), INK, 9),
  line([-30, -18, -6, 6, 18, 30].map((x) => path`M${x},0V28`).join(''), '#E8556A', 5),
  cel(roundRect(-40, -16, 80, 22, 10), '#E8556A', { line: 4 }),
);
/**
 * The arms come after the spread and replace whatever LOOKS.ghost has there. Only the second arm
 * is given, and the comb is in the hand of that same index. Goast and baiPa share all this and
 * differ in mood.
 */
const ghost: PersonOptions = {
  ...LOOKS.ghost,
  armsDo: [undefined, { to: [112, 236] }],
  holds: [undefined, at(comb, -14, 0, { turn: 90 })],
};

/** Whoever has seen it shares the lid until morning. */
const witness = (...eaters: readonly Drawing[]): Drawing =>
  ownScene(
    tiles(0, 1000, 780),
    at(booth(0, 540), 500, -250, { scale: 1.8 }),
    [-1, 1].map((side) => cel(roundRect(500 + side * 200 - 26, -20, 52, 820, 6), light(LEAF, 0.3))),
    eaters.map((eater, i) => at(eater, 560 + i * 70, 730, { scale: 1.05 })),
    at(
      person({
        ...LOOKS.zhongLi,
        pose: 'sit',
        mood: 'shock',
        look: 1,
        shadow: false,
        holds: [prop('steaming-bowl', 70), undefined],
      }),
      410,
      740,
      { scale: 1.05 },
    ),
  );
/**
 * A guest as the endings and the banner show him, still eating. The gaze of -1 is the opposite of
 * the 1 that witness gives to the person sitting to the left, so they look at each other.
 */
const still = (look: PersonOptions, food: Drawing) =>
  person({ ...look, ...eating, mood: 'smug', look: -1, holds: [undefined, food] });

/**
 * The scene finds its pictures by these keys: backgrounds are 'bg' and the scene's name, and 24 to
 * 35 are the ids given to the clues, so renaming one means changing scene.ts, too. In bgglass the
 * booths stand on 420 instead of 548; the scene lifts the posts by the same 128. On the banner
 * each door ends at y 82 and leaves only the lower part of the guest in view, and the middle pair
 * is drawn smaller to fit two into one panel 98 wide.
 */
export default pictures('f22076', {
  bgscene0: ownScene(
    tiles(0, 1000, 540),
    ground(1000),
    DOORS.map((x) => booth(x, 548)),
    DOORS.map((x) => fill(path`M${x - 92},552H${x + 92}L${x + 120},640H${x - 130}z`, WARM, { opacity: 0.3 })),
    DOORS.map((x) => at(steam(150), x, TOP - 34)),
    at(
      note(['没有人', '今晚满座'], { width: 122, height: 160, colour: '#C93A50', ink: '#FFF1C9', size: 24 }),
      932,
      290,
    ),
  ),
  annex: ownScene(tiles(0, 1000, 540), ground(1000), at(frame(250, 470), 210, 620)),
  bgend1: witness(still(projectionist, dumpling)),
  bgend2: witness(still(lady, melon), still({ ...lady, hair: 'bob' }, melon)),
  bgend3: witness(still(manager, fish)),
  // From inside the mirror: everybody has stopped chewing.
  bgglass: ownScene(
    tiles(0, 1000, 420),
    DOORS.map((x) => booth(x, 420, 60)),
    fill('M0,420H1000V780H0z', FLOOR),
    line('M0,420H1000M0,470H1000M0,560H1000M0,690H1000M400,420L180,780M600,420L820,780', shade(FLOOR, 0.2), 5),
  ),
  posts,
  rim: stack(
    line('M-250,-170L-140,-340M-250,-90L-80,-356', '#FFFFFF', 18, { opacity: 0.35 }),
    cutOut(cel('M-500,-400H500V400H-500z', WOOD), roundRect(-292, -362, 584, 724, 60)),
    line(roundRect(-292, -362, 584, 724, 60), INK, 8),
    line(roundRect(-306, -376, 612, 752, 70), light(WOOD, 0.3), 7),
  ),
  hem,
  goast: person({ ...ghost, mood: 'shy' }),
  me: live('zhongLi', { mood: 'doubt', turns: 'right', look: 1 }),
  one: guest('放映员', {
    ...projectionist,
    ...eating,
    mood: 'shy',
    legsDo: [{ to: [20, 96] }, undefined],
    holds: [undefined, dumpling],
  }),
  two: guest('检票员', { ...lady, ...eating, mood: 'shy', holds: [undefined, melon] }),
  twin: guest('另一位检票员', { ...lady, hair: 'bob', ...eating, mood: 'happy', holds: [undefined, melon] }),
  three: guest('经理', { ...manager, ...eating, mood: 'smug', holds: [undefined, fish] }),
  one2: guest('放映员', { ...projectionist, ...caught, holds: [undefined, dumpling] }),
  two2: guest('检票员', { ...lady, ...caught, holds: [undefined, melon] }),
  twin2: guest('另一位检票员', { ...lady, hair: 'bob', ...caught, holds: [undefined, melon] }),
  three2: guest('经理', { ...manager, ...caught, holds: [undefined, fish] }),
  baiPa: live('ghost', { ...ghost, mood: 'happy' }),
  helper: live('zhongLi', { mood: 'scared', look: -1, pose: 'up' }),
  tress: cel(
    'M350,520C400,420 480,440 540,490C590,526 620,500 660,470C700,446 750,450 780,486C815,530 822,620 806,710Q792,740 776,706C784,640 786,600 762,570C735,536 700,536 670,562C620,604 570,612 520,584C480,564 460,580 440,620z',
    HAIR,
    {
      inside: line(
        'M400,520C450,460 500,480 540,516C590,556 630,520 670,494C706,472 740,476 766,508C798,550 800,630 794,706M420,560C460,510 500,520 536,548C590,586 640,546 676,522C706,504 736,512 756,536',
        shade(HAIR, 0.16),
        6,
      ),
    },
  ),
  supper: stack(
    cel(roundRect(-90, -70, 180, 80, 8), '#A8714C', { inside: line('M-90,-44H90M-90,-18H90', '#7A4632', 5) }),
    cel(ellipse(0, -74, 74, 20), '#FFFFFF'),
    [-38, 0, 38, -18, 20].map((x, i) => prop('dumpling', 50, { x, y: i < 3 ? -88 : -108 })),
  ),
  door1: leaf(1),
  door2: leaf(2),
  door3: leaf(3),
  bin: cel('M-46,0H46L38,100H-38z', '#E8855F', { inside: line('M-22,14L-18,90M0,14V90M22,14L18,90', '#B8603F', 6) }),
  lid: cel('M-54,10Q-50,-22 0,-24Q50,-22 54,10z', '#E8855F', { inside: line('M-14,-8H14', INK, 6) }),
  /** Somebody spits them under the door. */
  seeds: stack(
    prop('watermelon', 44, { turn: 14 }),
    fill(ellipse(-34, 14, 6, 4) + ellipse(-46, 6, 6, 4) + ellipse(-22, 20, 6, 4), '#2A1C2E'),
  ),
  crumb: stack(prop('dumpling', 56, { turn: -14 }), fill(ellipse(34, 18, 9, 4), '#E0304A')),
  potato: prop('roasted-sweet-potato', 62, { turn: 16 }),
  tube: stack(
    cel(roundRect(-150, -14, 300, 28, 12), '#FFFFFF'),
    cel(roundRect(-166, -18, 26, 36, 6), WOOD),
    cel(roundRect(140, -18, 26, 36, 6), WOOD),
  ),
  24: stack(prop('fly', 44, { x: -38 }), prop('fly', 38, { x: 8, y: -20 }), prop('fly', 42, { x: 44, y: 8 })),
  25: print,
  26: shoes('#7A4632', [0]),
  27: bottle('醋', { height: 104, colour: '#7A3B2C' }),
  28: shoes('#D8303F', [-44, -14, 16, 46]),
  29: prop('swan', 76),
  30: prop('yen-banknote', 84),
  31: prop('kitchen-knife', 100, { turn: -130 }),
  32: paws,
  33: charm,
  34: rice,
  35: stack(
    cel(polygon([-50, -30], [36, -40], [54, 24], [-38, 36]), '#F3E3C4', { line: 4 }),
    fill('M54,24L-38,36L-24,8L4,18L22,0L42,12z', '#43303A'),
    prop('fire', 34, { x: 26, y: -8, line: 2.5 }),
  ),
  banner: poster(
    '#8C8AD0',
    'rays',
    [fill('M0,124H302V180H0z', FLOOR), 0, 0],
    [
      stack(
        [
          still(projectionist, dumpling),
          stack(at(still(lady, melon), -46, 0), at(still(lady, melon), 46, 0)),
          still(manager, fish),
        ].map((who, i) =>
          stack(
            fill(path`M${3 + i * 99},40h98v90h-98z`, WARM),
            clipTo(at(who, 52 + i * 99, 142, { scale: i === 1 ? 0.46 : 0.66 }), path`M${3 + i * 99},0h98v180h-98z`),
            cel(roundRect(4 + i * 99, -20, 96, 102, 6), LEAF, {
              inside: line(path`M${i * 99 + 84},36v14`, C.yellow, 9),
            }),
          ),
        ),
      ),
      0,
      0,
    ],
    [at(hem, 0, 0, { scale: 0.56 }), 190, 166],
  ),
});
