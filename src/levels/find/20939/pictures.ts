/** Three shifts in a row: the old tree is full of couples that he has tied with his eyes shut. */
import {
  at,
  C,
  cel,
  cookStall,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  line,
  ownScreen,
  type PersonOptions,
  pictures,
  place,
  poster,
  prop,
  rod,
  roundRect,
  SKINS,
  scene,
  specks,
  stack,
} from '../../../../kit/index.ts';

/**
 * Every piece of thread takes this red, so parts drawn separately read as one thread. The robe and
 * the lantern use #E0453A and stay distinct from it.
 */
const RED = '#E8334A';
/**
 * Also the dark underlay of the branches, which is what gives them an outline.
 */
const INK = '#3D2436';
const BARK = '#C9987C';
const GREEN = '#5E93A6';

/** Each branch has its couples; all of them grow out of one trunk. */
const LIMBS: readonly (readonly [way: string, width: number])[] = [
  ['M548,630C537,540 563,420 543,26', 160],
  ['M540,290Q400,196 100,182', 30],
  ['M40,346Q90,340 128,346', 26],
  ['M553,280Q620,180 980,170', 32],
  ['M553,430Q640,350 980,360', 32],
  ['M497,610Q483,700 355,716M599,610Q613,700 733,718', 46],
  ['M497,676Q548,664 599,676', 70],
];
/**
 * All limbs are drawn in ink first, 12 wider, and only then all in bark. The trunk is 172 under
 * 160, which leaves an edge of 6 on each side, and no dark edge cuts across a fork. Outlining limb
 * by limb would bring those seams back. The two glows overlap, so inside radius 210 the light
 * covers about 0.51 instead of 0.3.
 */
const tree = stack(
  cel(
    'M-40,-60H1040V400C980,470 900,440 860,420C800,470 700,460 650,420C590,470 520,450 470,420C400,470 330,480 280,440C220,490 120,490 80,440C40,470 0,460 -40,430z',
    GREEN,
    {
      inside: fill(
        [110, 300, 520, 690, 880, 210, 420, 800].map((x, i) => ellipse(x, 60 + ((i * 97) % 300), 44, 18)).join(''),
        '#689DAE',
      ),
    },
  ),
  LIMBS.map(([way, width]) => line(way, INK, width + 12)),
  LIMBS.map(([way, width]) => line(way, BARK, width)),
  // The lantern lights him, and who is tied up there sits in the dusk.
  [290, 210].map((r) => fill(ellipse(450, 470, r), '#FFE0A0', { opacity: 0.3 })),
  line('M493,640q10,-60 0,-90M613,620q-14,-80 -2,-130', '#A87B62', 6),
  cel(ellipse(548, 500, 66, 54), '#4A3040'),
  // The nail for his lantern.
  cel(ellipse(548, 356, 10), '#C9D3E6', { line: 4 }),
  // A few lights over his head.
  [
    [420, 130],
    [300, 290],
    [196, 430],
    [740, 420],
  ].map(([x = 0, y = 0]) =>
    stack(fill(ellipse(x, y, 26), '#FFE08A', { opacity: 0.3 }), fill(ellipse(x, y, 7), '#FFF0B0')),
  ),
);

/** A thread round both, with a bow. */
const thread = stack(
  rod('M-64,-6Q0,22 64,-6', RED, 5.5, { line: 2.25 }),
  cel('M0,8C-8,-5 -21,-4 -19,9C-18,19 -7,18 0,8C7,18 18,19 19,9C21,-4 8,-5 0,8z', RED, { line: 3 }),
);
/** The longer the shift, the less of a bow. */
const wound = stack(rod('M-64,-2Q0,22 62,-8M-60,14Q0,36 60,10', RED, 5, { line: 2.25 }));
/**
 * The third way to tie, with two loose ends. All three are about 130 wide around the same middle,
 * so the scene can swap them without changing scale or offset.
 */
const knotted = stack(
  rod('M-66,-16Q-30,24 0,8T66,-10', RED, 5.5, { line: 2.25 }),
  rod('M0,8Q-20,24 -12,36M0,8Q24,20 18,38', RED, 4, { line: 2.25 }),
  cel(ellipse(0, 8, 9, 8), RED, { line: 3 }),
);
/**
 * The water starts at -4, below the rim at -16, and is wider than the bowl so that no gap is left
 * at the curved sides. The fish comes after the glass, or the water would cover it.
 */
const bowl = stack(
  cel('M-34,-16H34C44,10 30,36 0,36C-30,36 -44,10 -34,-16z', '#BFE9F2', {
    inside: fill('M-50,-4H50V40H-50z', '#7FC8E8'),
  }),
  prop('fish', 38, { y: 10, line: 3 }),
);
/**
 * Has to work alone as well as tied: once couple 4 is cut, this half moves over to the rooster.
 */
const pillow = cel('M-40,-16Q0,-26 40,-16Q48,8 40,34Q0,42 -40,34Q-48,8 -40,-16z', '#FFFFFF', {
  inside: line('M-24,4Q0,14 24,4', '#C9D3E8', 5),
});
/**
 * The stick begins at 14 and the ice ends at 18, so the ice has to come second to hide the joint.
 * The two strokes below it are drips.
 */
const lolly = stack(
  cel(roundRect(-7, 14, 14, 24, 5), '#E0AA6C', { line: 4 }),
  cel('M-22,18V-18C-22,-46 22,-46 22,-18V18z', '#FF8FA8', { inside: line('M-9,-18V4M9,-18V4', '#FFC2D0', 6) }),
  line('M-14,18v12M14,18v6', '#FF8FA8', 7),
);
/**
 * The fire comes first, so that the bowl of the stove covers its foot.
 */
const stove = stack(
  prop('fire', 54, { y: -16 }),
  cel('M-34,0H34L26,38H-26z', '#B5633F', { inside: fill(ellipse(0, 24, 14, 8), '#FFD27A') }),
);
/**
 * The berries are 24 apart and 30 across, so each overlaps the one before by 6 and the stick shows
 * only at the ends.
 */
const haw = stack(
  line('M0,-46V40', '#C98A4E', 7),
  [-32, -8, 16].map((y) => cel(ellipse(0, y, 15), '#E0453A', { inside: fill(ellipse(-5, y - 5, 4), '#FFB0A0') })),
);
/**
 * The ids have to match those in couples.ts, which holds the places. The order inside a pair
 * counts too: the first becomes half a and the second half b, and the level moves them by those
 * names. With 9 swapped, the gloves would go to the dog and the sandal to the clock.
 */
const COUPLES: Readonly<Record<number, readonly [Drawing, Drawing]>> = {
  1: [prop('cat', 82), bowl],
  2: [prop('hedgehog', 78), prop('balloon', 82)],
  3: [prop('snail', 74), prop('racing-car', 84)],
  4: [prop('alarm-clock', 76), pillow],
  5: [prop('rooster', 82), prop('owl', 78)],
  6: [lolly, stove],
  7: [prop('scissors', 74), prop('kite', 82)],
  8: [prop('toothbrush', 76), haw],
  9: [prop('thong-sandal', 68), prop('gloves', 70)],
  10: [prop('dog', 82), prop('package', 68)],
  11: [prop('womans-boot', 74), prop('cactus', 78)],
  12: [prop('snowman', 66), prop('sun-with-face', 60)],
};
/**
 * The thread goes on last, so it lies over both halves. The scene puts loose halves 32 to each
 * side as well, times their scale, so a change of this distance belongs there too.
 */
const tied = (one: Drawing, other: Drawing): Drawing => stack(at(one, -32, 0), at(other, 32, 0), at(thread, 0, 20));
/**
 * The two bowls only satisfy the type: the ids passed in here are keys of the table, so the
 * fallback isn't reached.
 */
const couple = (id: number): Drawing => tied(...(COUPLES[id] ?? [bowl, bowl]));
/**
 * Turns each pair into two separate pictures, 7 into 7a and 7b for instance. The scene builds the
 * same keys from the id, so the suffixes have to stay as they are.
 */
const halves = Object.fromEntries(
  Object.entries(COUPLES).flatMap(([id, [one, other]]) => [
    [`${id}a`, one],
    [`${id}b`, other],
  ]),
);
/**
 * The origin is the middle of the body, not the hook. Hung at (548, 490), the loop reaches up to
 * 490 - 146 = 344 and so goes round the nail, whose centre is at 356. Moving the nail means moving
 * the lantern in the scene.
 */
const lantern = stack(
  line('M0,-60V-108Q-22,-126 0,-146Q22,-126 0,-108', INK, 6),
  cel(ellipse(0, 0, 76, 62), '#E0453A', {
    inside: line('M-38,-62Q-60,0 -38,62M0,-62V62M38,-62Q60,0 38,62', '#B8343A', 5),
  }),
  cel(roundRect(-30, -72, 60, 16, 6), C.yellow),
  cel(roundRect(-30, 56, 60, 16, 6), C.yellow),
  line('M-14,74V104M0,74V112M14,74V104', C.yellow, 6),
);
/** Red thread, wound like noodles. */
const reel = stack(
  rod('M-10,40L-4,-96M10,40L8,-96', '#E0AA6C', 7, { line: 3 }),
  cel(ellipse(2, -58, 30, 26), RED, {
    inside: line('M-30,-70Q0,-54 34,-70M-30,-58Q0,-42 34,-58M-30,-46Q0,-30 34,-46', '#A81F38', 4),
  }),
);

/**
 * Drawn once and used twice, as the loose shoe on the grass and turned on the raised leg, so a
 * change shows in both.
 */
const shoe = cel('M-30,22C-34,-6 -22,-18 0,-16L22,-14C50,-14 70,0 70,22z', '#FFB84D', {
  inside: fill('M-40,10H80V30H-40z', '#FFFFFF'),
});
/**
 * Shared by the sleeping and the waking figure, so he stays the same man. Whatever is written
 * after the spread wins over what stands here.
 */
const MATCHMAKER: PersonOptions = {
  age: 'old',
  hair: 'topknot',
  hairColour: 'white',
  outfit: 'robe',
  colour: '#E0453A',
  wears: ['beard'],
  pose: 'sit',
  side: 'right',
};
/**
 * No shadow, since she stands at a counter in both scenes. Pose, arms and mood are left to the two
 * figures that spread this.
 */
const AUNTIE: PersonOptions = { sex: 'f', hair: 'bun', outfit: 'apron', colour: '#FFB84D', shadow: false };
/** With a spoon, and nearly full. */
const wonton = stack(
  rod('M30,-16L72,-62', '#F4F7FA', 9),
  cel(ellipse(0, -14, 62, 19), '#FFE9B0'),
  [-32, 0, 32].map((x, i) =>
    at(
      cel('M-24,6Q-20,-18 0,-16Q20,-18 24,6Q0,18 -24,6z', '#FFF8E8', {
        line: 4,
        inside: line('M-8,-12Q0,0 8,-12', '#E3C99A', 4),
      }),
      x,
      i % 2 ? -24 : -18,
    ),
  ),
  cel('M-62,-12Q0,12 62,-12Q56,40 24,46H-24Q-56,40 -62,-12z', '#4F8FD9', {
    inside: line('M-60,10Q0,34 60,10', '#FFFFFF', 6),
  }),
);

/** By the moat, under a moon that is full for lovers; two who are free wave to each other. */
const moat = ownScreen(
  gradient(['#2B2F6B', '#6A5AA8'], { end: 0.66 }),
  specks(50, 1000, 900, { colour: '#FFF2B8' }),
  fill(ellipse(330, 640, 150), '#FFF2B8', { opacity: 0.18 }),
  cel(ellipse(330, 640, 104), '#FFF2B8', { inside: fill(ellipse(300, 610, 20) + ellipse(366, 670, 28), '#F0DB92') }),
  cel('M-20,930Q160,860 340,920Q560,850 760,920Q900,870 1020,910V1100H-20z', '#2C5F78'),
  cel('M-20,1010H1020V1140H-20z', '#4C78B8', {
    inside: line('M270,1036H392M296,1060H370M310,1086H350M520,1046H600M110,1076H180', '#FFF2B8', 7),
  }),
  cel('M-20,1116Q480,1090 1020,1116V1750H-20z', '#4F8F86', { shift: [0, 0] }),
  line('M-20,800Q180,790 420,846', INK, 42),
  line('M-20,800Q180,790 420,846', BARK, 30),
  // These two are still tied, and nobody minds.
  rod('M380,776Q480,770 537,655', RED, 5, { line: 2.5 }),
  at(prop('hedgehog', 110), 340, 780),
  prop('balloon', 130, { x: 530, y: 606 }),
  fill(ellipse(690, 900, 270), '#FFD27A', { opacity: 0.3 }),
  fill(ellipse(690, 900, 190), '#FFE5A0', { opacity: 0.34 }),
  // He has left his mark on the lawn.
  line('M60,1262H210M90,1290H250M40,1234H160', '#3E7A72', 9),
);

/**
 * Each couple is here twice: whole under its number, and as halves a and b. Only the halves can
 * drift apart once their thread is hidden, which is why the three threads are pictures of their
 * own. The name moat also stands in lastScene and in cutTo, and all three have to agree. The loop
 * on the leg sits at (158, -140) from its origin; the taut thread is placed in the scene to begin
 * there.
 */
export default pictures('f20939', {
  bg: scene(place('park', { time: 'night', things: 'none' })),
  tree,
  thread,
  wound,
  knotted,
  ...halves,
  yueLao: guest('月老', { ...MATCHMAKER, mood: 'sleep', tilt: 10 }),
  /** There was one thread that he had not noticed. */
  awake: guest('月老', { ...MATCHMAKER, mood: 'shock', shadow: false, holds: [undefined, prop('yarn', 62)] }),
  /** Trouser leg and shoe, pulled straight by the loop round the ankle. */
  leg: stack(
    rod('M0,0Q54,-44 96,-68T152,-132', '#D23A36', 50, { line: 6 }),
    rod('M148,-128L164,-148', SKINS.light, 26, { line: 5 }),
    at(shoe, 180, -172, { turn: -70, scale: 1.2 }),
    rod(ellipse(158, -140, 24, 14), RED, 8, { line: 3 }),
  ),
  shoe,
  stool: stack(rod('M-34,0L-42,64M34,0L42,64', '#C98A4E', 8), cel(roundRect(-54, -12, 108, 24, 8), '#E0AA6C')),
  auntie: guest('馄饨摊阿姨', { ...AUNTIE, pose: 'hips', mood: 'doubt', look: -1 }),
  reels: guest('馄饨摊阿姨', {
    ...AUNTIE,
    armsDo: [{ to: [-124, 250] }, 'hips'],
    holds: [at(reel, 0, 0, { scale: 1.2 }), undefined],
    mood: 'happy',
    look: -1,
  }),
  tan: cookStall({ width: 340 }),
  soup: wonton,
  youtiao: stack(
    at(stack(cel(roundRect(-13, -44, 26, 84, 13), '#E8A94E'), line('M0,-34V30', '#B9783A', 5)), -20, 0, { turn: 8 }),
    cel('M2,-18H42L36,40H8z', '#FFFFFF', { inside: fill('M0,-20H44V-6H0z', '#FFF0CF') }),
    rod('M-34,12Q6,26 42,12', RED, 5.5, { line: 2.25 }),
  ),
  ankle: stack(
    rod(ellipse(0, 0, 22, 8), RED, 6, { line: 2.5 }),
    rod('M20,2C60,14 90,10 116,2C146,-12 140,-100 152,-130', RED, 6, { line: 2.5 }),
  ),
  moat,
  taut: rod('M0,0L94,-142', RED, 8, { line: 3 }),
  yarn: prop('yarn', 66),
  /** These look as if they should not be together, and should. */
  nail: tied(
    prop('hammer', 84),
    stack(
      cel('M-5,-20H5V26L0,42L-5,26z', '#C9D3E6', { line: 4 }),
      cel(roundRect(-16, -28, 32, 11, 4), '#C9D3E6', { line: 4 }),
    ),
  ),
  flower: tied(prop('honeybee', 70), prop('rose', 84)),
  candle: tied(
    stack(rod('M-8,36L6,-26', '#E0AA6C', 7, { line: 3 }), cel(ellipse(8, -30, 9, 12), '#E0453A', { line: 4 })),
    prop('candle', 84),
  ),
  denglong: lantern,
  banner: poster('#3F4A8C', 'plain', [prop('full-moon', 84), 246, 44], [couple(2), 150, 112, { scale: 1.7 }]),
  ...Object.fromEntries(Object.keys(COUPLES).map((id) => [id, couple(Number(id))])),
});
