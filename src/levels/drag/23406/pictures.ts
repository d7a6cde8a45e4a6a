/** A village that has put its life out to dry, seen from the empty barn, and a cloud on its way; in the end we see the barn from the yard. */

import {
  armchair,
  at,
  burst,
  bust,
  C,
  card,
  cast,
  cel,
  centred,
  clipTo,
  type Drawing,
  dyed,
  ellipse,
  fill,
  guest,
  INK,
  ladle,
  line,
  ownScreen,
  type PersonOptions,
  pair,
  path,
  person,
  photo,
  pictures,
  pillow,
  prop,
  quilt,
  rays,
  rod,
  roundRect,
  stack,
  tucked,
  WOOD,
} from '../../../../kit/index.ts';
import gym from '../22826/pictures.ts';

/** The same that hang in the gym. */
const sausages = gym.pictures[3] as Drawing;
/**
 * Rolled up and upright, 40 wide and 104 high around the origin, with two red ties. It goes out as
 * '7new', while the flat one that lies in the sun goes out as 7.
 */
const mat = stack(
  cel(roundRect(-20, -52, 40, 104, 14), '#C3DB96', {
    inside: line('M-24,-30H24M-24,-10H24M-24,10H24M-24,30H24', '#9DBA70', 5),
  }),
  line('M-20,-22H20M-20,24H20', C.red, 6),
);
/** As it lies in the sun, and somebody on it. */
const spread = cel('M-100,-34H108L96,46H-120z', '#C3DB96', {
  inside: stack(
    line('M-100,-16H110M-108,2H110M-112,20H110', '#9DBA70', 4),
    line('M-74,-36L-88,44M80,-36L68,44', C.red, 7),
  ),
});
/**
 * The middle ear comes last, so it covers the feet of the two that lean outwards. The stalk
 * reaches up to -56 and the whole is not balanced around the origin, which is why it is wrapped in
 * centred() wherever it is used.
 */
const corn = stack(
  line('M0,-56V-30', '#8A5A2E', 7),
  prop('ear-of-corn', 62, { x: -24, y: 0, turn: -30 }),
  prop('ear-of-corn', 62, { x: 24, y: 0, turn: 34 }),
  prop('ear-of-corn', 62, { x: 0, y: 14 }),
);
/**
 * The basket is open at y -4, and the heap starts on that same line and rises to -32. Move one
 * edge and the other has to follow, or a gap shows. The four beans are path strings joined with +,
 * so one fill draws them all.
 */
const beans = stack(
  cel('M-54,-4H54Q50,34 24,38H-24Q-50,34 -54,-4z', '#C98A4E', {
    inside: line('M-60,12H60M-36,-6L-28,40M0,-6V40M36,-6L28,40', '#A8673A', 5),
  }),
  cel('M-50,-4Q-30,-34 0,-32Q30,-34 50,-4z', '#F0D488'),
  fill(ellipse(-20, -14, 5) + ellipse(0, -22, 5) + ellipse(20, -13, 5) + ellipse(2, -10, 5), '#D9B45A'),
);
/**
 * The rods come after the paper and lie 4 over each end of it: the paper stops at -46 and 46, the
 * rods begin at -42 and 42. That hides the cut edges and makes the scroll 108 high, balanced
 * around the origin.
 */
const painting = stack(
  cel(roundRect(-32, -46, 64, 92, 2), '#FFF8E8', { line: 4 }),
  line('M-18,24Q-6,-22 14,-28M-4,-4Q10,-4 18,6', INK, 5),
  fill(roundRect(10, 26, 12, 12, 2), C.red),
  cel(roundRect(-42, -54, 84, 12, 5), WOOD.dark, { line: 3.5 }),
  cel(roundRect(-42, 42, 84, 12, 5), WOOD.dark, { line: 3.5 }),
);
/** Somebody has slipped out of it. */
const leash = stack(
  line('M0,0Q30,50 10,96', INK, 11),
  line('M0,0Q30,50 10,96', C.red, 5),
  line(ellipse(10, 116, 18, 14), INK, 13),
  line(ellipse(10, 116, 18, 14), C.red, 6),
);
/**
 * Shared by piece 15 and by the uncle at the bottom of the full barn, so that he is the same man
 * in both. His blanket colour is not part of it and is written out at each of the two places.
 */
const uncle: PersonOptions = { hair: 'crew', outfit: 'vest', mood: 'sleep' };
/**
 * The keys are the piece numbers that index.ts groups and scene.ts places, so a drawing may change
 * but not its number. Number 15 is added in the export below. Numbers 2 and 14 are also taken from
 * here for the full barn, and a change to them shows there too. Number 5 is borrowed from the
 * gym's pictures and changes with them.
 */
const things = {
  1: prop('sheaf-of-rice', 104),
  2: stack(
    prop('hot-pepper', 66, { x: -20, y: 4, turn: -20 }),
    prop('hot-pepper', 66, { x: 20, y: 8, turn: 24 }),
    prop('hot-pepper', 66, { y: -8 }),
  ),
  3: centred(quilt(108, { colour: '#F0808E' })),
  4: centred(armchair({ width: 112, colour: C.teal })),
  5: centred(sausages),
  6: centred(corn),
  7: centred(spread),
  8: centred(
    photo(pair({ age: 'old', hair: 'curly', hairColour: 'white' }, { age: 'old', sex: 'f', hair: 'bun' }), {
      width: 92,
      height: 96,
    }),
  ),
  9: prop('flat-shoe', 84),
  10: painting,
  11: centred(beans),
  12: centred(pillow(100, '#FFE9B8')),
  13: prop('dog', 100),
  14: dyed(prop('leafy-green', 88), '#C9A45A'),
};
/**
 * The shade stays the same whatever the colour: the beam across the top passes its own lighter
 * brown and still gets the shadow of the posts.
 */
const wood = (way: string, colour = '#6B4740') => cel(way, colour, { shade: '#553530' });
/**
 * Painted from far to near, each layer covering the foot of the one before. The hills run down to
 * 800 but show only above 610, where the ground begins. The road widens from 60 at y 556 to 280 at
 * y 700, which gives the depth. The ground ends at 1000 and the barn floor starts at 984, so no
 * gap opens between them.
 */
const fields = stack(
  fill('M0,0H1000V700H0z', '#BFE6F5'),
  fill('M0,560Q240,500 500,556T1000,540V800H0z', '#9CCB7A'),
  fill('M0,610H1000V1000H0z', '#EBCF8E'),
  cel('M470,556H530L640,700H360z', '#F4E2B4', { line: 4 }),
);
/** Poles with a rope, and mats for what has to lie. */
const drying = stack(
  [206, 794].map((x) => rod(path`M${x},600V780`, '#A8743F', 9)),
  line('M206,612Q500,636 794,612', INK, 5),
  [
    [250, 800, 500],
    [270, 912, 460],
  ].map(([x = 0, y = 0, width = 0]) =>
    cel(roundRect(x - 40, y, width + 80, 62, 10), '#DDBB72', {
      line: 4,
      inside: line(path`M${x - 40},${y + 22}h600M${x - 40},${y + 42}h600`, '#C9A255', 5),
    }),
  ),
);
/** We stand inside. */
const barn = ownScreen(
  fields,
  drying,
  fill('M0,984H1000V1750H0z', '#7A5650'),
  line(Array.from({ length: 9 }, (_, i) => path`M${i * 130 - 20},984L${i * 190 - 260},1400`).join(''), '#68473F', 6),
  fill('M230,984H770L860,1100H140z', '#B98C6A', { opacity: 0.5 }),
  wood('M60,400L170,440V1000L60,1080z'),
  wood('M940,400L830,440V1000L940,1080z'),
  line('M96,414V1052M134,428V1026M904,414V1052M866,428V1026', '#553530', 5),
  wood('M0,380H1000V446H0z', '#7A5248'),
);
/** Who waits in the barn, and is still in there at the end. */
const WIFE: PersonOptions = { sex: 'f', hair: 'bob', outfit: 'pyjamas', colour: '#8FB4FF', wears: ['nightcap'] };
/**
 * No mood is set in these looks, because each one is drawn twice: granny is scared while she waits
 * and shocked under the full roof. Here the scarf comes as a pair of name and colour; the nightcap
 * above is a bare name.
 */
const GRANNY: PersonOptions = {
  sex: 'f',
  age: 'old',
  hair: 'bun',
  outfit: 'winter',
  colour: '#E8618C',
  wears: [['scarf', C.red]],
};
/**
 * The bare feet are the hint for piece 9, the shoe, which index.ts wants before piece 10, the
 * painting.
 */
const TEACHER: PersonOptions = { hair: 'short', outfit: 'shirt', wears: ['glasses'], shoes: 'bare' };
/**
 * The cook has no constant beside these, since both of his drawings just ask for 'cook'. The
 * farmer's chicken is not in his look either: he hugs one as a guest, and in the full barn it is
 * drawn apart from him.
 */
const FARMER: PersonOptions = { hair: 'crew', skin: 'tan', outfit: 'worker' };
/** Somebody between the quilts: arms on the one below. */
const crowded = (look: PersonOptions, x: number, y: number, turn = 0) =>
  at(bust({ outfit: 'vest', ...look, armsDo: ['up', 'up'] }), x, y, { turn, scale: 0.84 });
/**
 * Most things were drawn at the size of a piece and would be lost among the quilts. The scale
 * comes before the turn, so whoever wants a tilt has to name both, as the painting does with 1.2
 * and -12.
 */
const large = (thing: Drawing, x: number, y: number, scale = 1.3, turn = 0) => at(thing, x, y, { scale, turn });
/**
 * Two quilts of 290 set 290 apart, at -150 and 140, meet in the middle, and the right one lies 8
 * higher. The calls below are 150 apart, and each comes after the people of the row above, so that
 * its quilts cover them from the chest down. Moving a call changes who is hidden.
 */
const quilts = (y: number, left: string, right: string) => [
  at(quilt(290, { colour: left }), -150, y),
  at(quilt(290, { colour: right }), 140, y - 8),
];
/** Everything and everybody under one roof. */
const stuffed = stack(
  quilts(-470, '#F0808E', '#7CC7E8'),
  large(centred(sausages), -210, -540),
  large(centred(corn), 214, -530),
  crowded({ ...WIFE, mood: 'doubt', look: -1 }, -86, -384, -6),
  crowded({ as: 'cook', mood: 'scared', look: -1 }, 92, -372, 6),
  quilts(-320, '#FFCB3D', '#B79BF0'),
  large(centred(painting), -214, -380, 1.2, -12),
  crowded({ ...TEACHER, mood: 'shock', look: -1 }, 196, -236, 6),
  crowded({ ...FARMER, mood: 'scared', look: -1 }, -196, -216, -6),
  quilts(-170, '#7CC66E', '#F0808E'),
  at(armchair({ width: 230, colour: C.teal }), -20, -140),
  at(
    person({
      ...GRANNY,
      pose: 'sit',
      mood: 'shock',
      look: -1,
      shadow: false,
    }),
    -20,
    -150,
    { scale: 0.72 },
  ),
  large(prop('chicken', 96), -214, -166),
  large(pillow(150, '#FFE9B8'), -196, -104, 0.9, -10),
  large(prop('dog', 120), 216, -196, 1.05),
  large(centred(beans), 196, -92, 1.15),
  large(things[2], -30, -150),
  large(tucked(uncle, '#8FB4FF'), -70, -44, 1.75),
  large(things[14], 210, -20, 1.1),
);

/**
 * The flat base lies at 44 and the rain starts at 62, so the drops hang free below it. The mouth
 * has its ends at 6 and its bend pulled up to -6, which turns the corners down. The scene and the
 * banner share this drawing and only scale it.
 */
const cloud = stack(
  cel(
    'M-200,30Q-230,-30 -160,-50Q-140,-110 -70,-92Q-20,-140 40,-96Q110,-120 130,-60Q200,-50 190,10Q180,44 130,40H-160Q-190,44 -200,30z',
    '#6E7699',
  ),
  line('M-120,62l-10,30M-50,62l-10,34M20,62l-10,30M90,62l-10,34', '#9CC8F0', 8),
  fill(ellipse(-40, -20, 9) + ellipse(36, -20, 9), INK),
  line('M-24,6Q0,-6 22,6', INK, 6),
);

/**
 * The names are what index.ts and scene.ts ask for, so renaming one means renaming it there. The
 * full barn and its roof are two drawings that the scene puts on the same spot at the same scale,
 * and they have to agree in numbers. The stuff is cut off at -285 and 285; the posts cover -300 to
 * -276 and 282 to 306 and so hide both cuts. The top is cut at -600, behind the roof, which
 * reaches down to -590.
 */
export default pictures('f23406', {
  /** Each has come with a cart. */
  cart: stack(
    [-40, 40].map((x) =>
      stack(cel(ellipse(x, 44, 19), '#3A3550', { line: 4 }), cel(ellipse(x, 44, 7), '#C9D3E2', { line: 3 })),
    ),
    cel(roundRect(-68, -18, 136, 56, 7), '#C98A4E', { inside: fill('M-80,8H80V14H-80z', '#A0683A') }),
  ),
  bg: barn,
  shadow: fill(ellipse(0, 0, 320, 44), '#3F4A78', { opacity: 0.4 }),
  duck: prop('duck', 74),
  kitty: prop('cat', 86),
  vat: stack(
    cel('M-44,-40H44Q60,20 32,46H-32Q-60,20 -44,-40z', '#8A5A4A'),
    cel(ellipse(0, -40, 46, 12), '#5B3A34'),
    fill(ellipse(0, -38, 34, 7), '#7CC7E8'),
  ),
  cape: stack(
    rod('M0,-76V-60', '#A8743F', 7),
    cel('M-14,-62H14L46,40L34,52L22,40L10,54L0,40L-12,54L-24,40L-36,52L-46,40z', '#C9A255', {
      inside: line('M-6,-50L-26,40M6,-50L26,40M0,-50V40M-30,-10H30', '#A17C38', 5),
    }),
  ),
  cloud,
  horn: stack(rod('M0,20V90', '#8792B8', 9), prop('loudspeaker', 100, { flip: true })),
  // The yard is empty, and the sun has never been so large.
  yard: ownScreen(
    '#FFE9A0',
    fill('M0,0H1000V900H0z', '#8FDDF7'),
    at(rays(420), 218, 540),
    prop('sun-with-face', 172, { x: 218, y: 540 }),
    fill('M0,880Q200,820 420,870T1000,850V1000H0z', '#9CCB7A'),
    // It was only passing: now the next village runs.
    [150, 196, 246].map((x, i) => [
      cel(path`M${x - 18},862V${838}L${x},820L${x + 18},838V862z`, i % 2 ? '#F0808E' : '#FFFFFF', { line: 3.5 }),
    ]),
    cel('M130,800Q116,770 152,766Q172,736 204,756Q244,744 252,776Q278,782 264,802z', '#6E7699', { line: 4 }),
    line('M150,812l-6,16M180,812l-6,16M210,812l-6,16M240,812l-6,16', '#3F7FD9', 5),
    fill('M0,950H1000V1750H0z', '#F2D48A'),
    fill(ellipse(420, 1290, 420, 60), '#FFF0B8'),
    cel('M330,640H890V1250H330z', '#4A2F38'),
  ),
  stuffed: clipTo(stuffed, 'M-285,-600H285V22H-285z'),
  roof: stack(
    [-300, 282].map((x) => cel(roundRect(x, -610, 24, 630, 4), '#A8673A')),
    cel('M-350,-590L-290,-700H290L350,-590z', '#7F76A0', {
      inside: stack(
        line('M-340,-626H340M-330,-662H330', '#6A6190', 6),
        line(Array.from({ length: 12 }, (_, i) => path`M${i * 56 - 300},-700V-590`).join(''), '#6A6190', 5),
      ),
    }),
  ),
  drop: stack(prop('droplet', 60), burst(7, 40, '#FFFFFF')),
  child: guest('小孩', {
    age: 'child',
    hair: 'fringe',
    outfit: 'kid',
    mood: 'doubt',
    look: 1,
    armsDo: [undefined, { to: [84, 176] }],
  }),
  ...things,
  '7new': mat,
  15: tucked(uncle, '#8FB4FF'),
  // Everything about them says what they miss.
  wife: guest('二婶', {
    ...WIFE,
    mood: 'sleep',
    armsDo: [undefined, { to: [24, 176] }],
    holds: [undefined, prop('alarm-clock', 74, { y: -14 })],
  }),
  granny: guest('奶奶', {
    ...GRANNY,
    mood: 'scared',
    armsDo: [{ to: [-44, 150] }, undefined],
    holds: [rod('M-18,-6Q0,-22 4,0V150', '#A8743F', 7)],
  }),
  teacher: guest('王老师', {
    ...TEACHER,
    mood: 'shock',
    armsDo: [{ to: [-34, 186] }, { to: [40, 176] }],
    holds: [prop('paintbrush', 76, { y: -20 }), leash],
  }),
  cook: guest('厨子', {
    as: 'cook',
    mood: 'happy',
    armsDo: [{ to: [-34, 186] }, 'hips'],
    holds: [at(ladle(110), 0, -30)],
  }),
  farmer: guest('养鸡的', {
    ...FARMER,
    mood: 'calm',
    pose: 'hug',
    hugs: prop('chicken', 124),
  }),
  banner: card.plain(
    card.ground('plain', '#8F98BD'),
    [cloud, 196, 44, { scale: 0.62 }],
    [cast('grandpa', { pose: 'run', mood: 'shock', shadow: false }), 92, 292, { scale: 0.72 }],
    [quilt(120, { colour: '#F0808E' }), 118, 142, { turn: -8 }],
    [prop('dog', 74), 236, 142],
  ),
});
