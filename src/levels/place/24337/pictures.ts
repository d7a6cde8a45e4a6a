/** A street of signs on market day; since last night the dentist promises that it hurts. */
import {
  at,
  bundle,
  buns,
  C,
  carton,
  cel,
  crowd,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  LOOKS,
  line,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  plaque,
  poster,
  prop,
  put,
  rod,
  roundRect,
  shade,
  stack,
  tiledRoof,
  words,
} from '../../../../kit/index.ts';
import { HOLE, LETTER, SCALE, SIGNS, TOP } from './signs.ts';

/** The word, written with anything that makes a line. */
const WAY = 'M-40,-34H40M2,-32Q-10,4 -42,26M4,-14V48M12,-4Q30,8 42,24';
/**
 * The same strokes are laid over each other up to three times. The first pass is 8 wider than the
 * second and leaves a dark rim of 4 on either side. The inner line takes 0.3 of the width but at
 * least 3, so 19 gives 5.7 and 7 gives 3, not 2.1. An empty inner leaves it out, and dash affects
 * nothing but that line.
 */
const no = (colour: string, width: number, inner = '', dash = ''): Drawing =>
  stack(
    line(WAY, '#3D2436', width + 8),
    line(WAY, colour, width),
    inner !== '' && line(WAY, inner, Math.max(3, width * 0.3), dash ? { dash } : {}),
  );
/**
 * Centres of the beans along the strokes of WAY. The four on top are 24 apart, so a radius of 12
 * or more would make them touch.
 */
const beans = [
  [-36, -34],
  [-12, -34],
  [12, -34],
  [36, -34],
  [-10, -4],
  [-28, 16],
  [4, 10],
  [4, 34],
  [26, 8],
  [40, 22],
];
/** Cotton wool, plucked into the word. */
const PUFFS = [
  [-42, -36],
  [-22, -32],
  [0, -36],
  [21, -32],
  [42, -36],
  [-6, -12],
  [-18, 6],
  [-34, 18],
  [-46, 28],
  [5, 6],
  [2, 24],
  [6, 42],
  [24, 4],
  [37, 15],
  [48, 27],
].map(([x = 0, y = 0]) => [x, y] as const);
/**
 * All the dark circles come first, then all the white ones, so the rim of 4.5 shows only round the
 * whole word. Puff by puff, each rim would cut into its neighbour. The twelfth word and the
 * padding are both this drawing, which lets the player recognise one in the other.
 */
const cotton = stack(
  fill(PUFFS.map(([x, y]) => ellipse(x, y, 17)).join(''), '#3D2436'),
  fill(PUFFS.map(([x, y]) => ellipse(x, y, 12.5)).join(''), '#FFFFFF'),
  line(PUFFS.map(([x, y]) => `M${x - 6},${y + 4}q6,6 12,0`).join(''), '#CBD3E6', 3),
);
/**
 * Here the word has no line at all; the spacing of the beans alone must make it readable.
 */
const dots = (colour: string, r: number) =>
  stack(beans.map(([x = 0, y = 0]) => cel(ellipse(x, y, r), colour, { line: 3 })));
/**
 * Sets the same thing on the five loose ends of WAY, without turning it to follow the stroke. If
 * WAY changes, these points have to change with it.
 */
const tips = (thing: Drawing) =>
  stack(
    [
      [-42, -34],
      [42, -34],
      [-42, 26],
      [4, 48],
      [42, 24],
    ].map(([x = 0, y = 0]) => at(thing, x, y)),
  );

/**
 * The order counts: the word at index i becomes card i + 1 and takes its banner colour from SIGNS
 * at the same index. The twelfth has to stay the cotton, because the rules fill shop12 with the
 * padding from the boy.
 */
const WORDS: readonly Drawing[] = [
  no('#F7E8CC', 19, '#FFFFFF'),
  stack(no('#8FD0F2', 6), tips(cel(ellipse(0, 0, 9), '#FFFFFF', { line: 3 }))),
  no('#5CB85C', 17, '#2F7A3C', '6 9'),
  stack(no('#C9C3D6', 6), tips(cel(ellipse(0, 0, 5), '#6E5AB8', { line: 2 }))),
  no('#FFFFFF', 7, C.red, '4 10'),
  stack(no('#E8303F', 5, '#FF9CBC'), at(rod('M0,-10V14', '#DDE3F0', 4, { line: 2 }), 46, 32, { turn: -50 })),
  stack(no('#F2C14E', 12), rod('M10,30h16M10,40h12', '#F2C14E', 4, { line: 2.5 })),
  stack(no('#DCE9F2', 5), prop('hook', 22, { x: 4, y: 54 })),
  stack(no('#43365C', 9), tips(cel('M-8,-6L8,0L-8,6z', '#43365C', { line: 2 }))),
  dots('#E0B04A', 11),
  stack(no('#8A5A3C', 12), line('M-34,-26v12M-22,-26v12M-10,-26v12M14,-26v12M26,-26v12', '#3D2436', 5)),
  at(cotton, 0, 2, { scale: 0.92 }),
];

/**
 * A torn edge round the origin, about 63 by 54. The banner draws it at 0.84, so some 53 by 45
 * remain, which the patch of a returned word has to cover.
 */
const HOLE_EDGE = 'M-30,-20L-16,-26L0,-22L14,-27L31,-18L28,0L32,18L14,26L0,22L-16,27L-31,17L-27,0z';
/** In the shade of the eaves, so that the boy in the lane is what one sees. */
const hung = (colour: string) => shade(colour, 0.42);
/** A cloth banner with a hole where the word was. */
const banner = (text: string, goods: string, colour: string, whole = false) => {
  // Where the writing ends. The text holds one space for the lost word, so all characters but one
  // take LETTER and the space takes HOLE.
  const foot = TOP + (text.length - 1) * LETTER + HOLE;
  // What is left down to 226, just above the points of the cloth.
  const room = 226 - foot;
  // The text must contain the space: without it this is -1, and both the hole and the letters
  // would slip out of place.
  const gap = text.indexOf(' ');
  // The middle of letter k. Those after the gap move by the difference between HOLE and LETTER:
  // with the gap at 1, letter 2 has TOP, one LETTER, the HOLE and half a LETTER above its middle.
  const letterAt = (k: number) => TOP + k * LETTER + LETTER / 2 + (k > gap ? HOLE - LETTER : 0);
  // Cloth first, then the hole or the word, then the letters, with the space left out. The goods
  // need more than 24 of room and grow to 48 at most: a room of 40 gives 32, a room of 60 gives
  // 48, and with 24 nothing is hung.
  return stack(
    rod('M-50,0H50', '#8A5A3C', 8),
    cel('M-43,2H43V222L22,236L0,222L-22,236L-43,222z', colour, {
      inside: line('M-36,4V214M36,4V214', '#FFE08A', 3),
    }),
    whole
      ? at(words('不', 46, { colour: '#FFE45C' }), 0, TOP + gap * LETTER + HOLE / 2)
      : at(cel(HOLE_EDGE, '#FFE9B0', { line: 5 }), 0, TOP + gap * LETTER + HOLE / 2, { scale: 0.84 }),
    [...text].map((letter, k) => letter !== ' ' && at(words(letter, 34, { colour: '#FFFFFF' }), 0, letterAt(k))),
    // Below the words hangs what is sold here.
    room > 24 && prop(goods, Math.min(room - 8, 48), { y: foot + room / 2 + 2 }),
  );
};

/** Whoever cannot say no carries this, from below. */
const ERRANDS: readonly Drawing[] = [
  carton({ width: 130, height: 68 }),
  prop('luggage', 92, { turn: 90 }),
  prop('watermelon', 100),
  prop('mantelpiece-clock', 88),
  prop('basket', 92),
  prop('rooster', 104),
];
/**
 * Shared by boy and sayer, so that he is recognisable in the lane; each adds only its own mood and
 * pose.
 */
const BOY: PersonOptions = { age: 'child', hair: 'topknot', outfit: 'tang', colour: '#FFD23F', legs: '#F2B92E' };
const sign = (text: string, colour: string) => plaque(text, 30, { colour });
/** The whole lane has heard that he still cannot. */
const queue = (
  [
    [660, 1050, 0.54, 'couch-and-lamp', 'laugh'],
    [552, 1120, 0.7, 'television', 'happy'],
  ] as const
).map(([x, y, scale, load, mood], i) =>
  at(
    stack(
      at(onFeet(prop(load, 190, { shadow: false })), 0, -372),
      person({ ...crowd(3, 5)[i], mood, armsDo: ['up', 'up'], shadow: false }),
    ),
    x,
    y,
    { scale },
  ),
);
/**
 * One sky for the street and for the lane of the last scene, so both seem to be the same day.
 */
const sky = gradient(['#A8DDF0', '#FFF0D2']);

/**
 * Each sign gives three pictures under its number counted from 1: s1 is the banner with the hole,
 * 1 the loose word and on1 the word back in place. The on picture carries a patch of 64 by 50 in
 * the same darkened colour, which hides the hole, and both use SCALE; if one changed alone, the
 * patch would no longer fit.
 */
export default pictures('f24337', {
  bg: ownScene(
    sky,
    // The lane runs between two rows of houses; the light falls in its middle.
    cel('M-20,0H374V590H-20z', '#D9A679', { shift: [0, 0] }),
    cel('M626,0H1020V590H626z', '#D9A679', { shift: [0, 0] }),
    line('M0,290H372M628,290H1000', '#B57F52', 9),
    fill('M0,294H371V308H0zM629,294H1000V308H629z', '#C48F62'),
    fill('M374,600L260,800H740L626,600z', '#FFF0C8'),
    cel('M374,480L424,434H576L626,480V600H374z', '#FFEBB8', { shift: [0, 0] }),
    put(tiledRoof(470, 62, '#6F86A8'), 142, 70),
    put(tiledRoof(470, 62, '#6F86A8'), 858, 70),
    cel('M-20,586H1020V800H-20z', '#BFB4C9', {
      inside: line('M0,640H1000M0,708H1000M240,586V640M620,586V640M380,640V708M780,640V708', '#A598B4', 5),
    }),
    [170, 640].map((x) =>
      stack(cel(roundRect(x, 636, 190, 92, 6), '#B8763A', { inside: line(`M${x},664h190`, '#8A5A3C', 5) })),
    ),
    put(buns(5, 40), 262, 632),
    put(prop('teapot', 60), 700, 612),
    put(prop('teacup-without-handle', 40), 770, 620),
  ),
  ...Object.fromEntries(
    SIGNS.map(([text, goods, colour], i) => [
      `s${i + 1}`,
      at(banner(text, goods, hung(colour)), 0, 0, { scale: SCALE }),
    ]),
  ),
  ...Object.fromEntries(
    WORDS.flatMap((word, i) => [
      [i + 1, word],
      // back on its banner it is a letter like the others, and shines
      [
        `on${i + 1}`,
        at(
          stack(
            fill(roundRect(-32, -25, 64, 50, 4), hung(SIGNS[i]?.[2] ?? '')),
            words('不', 48, { colour: '#FFE45C' }),
          ),
          0,
          0,
          { scale: SCALE },
        ),
      ],
    ]),
  ),
  ...Object.fromEntries(ERRANDS.map((thing, i) => [`load${i + 1}`, thing])),
  boy: guest('小学徒', { ...BOY, mood: 'scared', pose: 'up' }),
  cheap: sign('好吃不贵', '#E8503F'),
  seat: sign('随便坐', '#2F8F98'),
  padding: at(cotton, 0, 0, { scale: 0.68 }),
  // A table, carried by its legs.
  tray: cel(roundRect(-94, -9, 188, 18, 8), '#B8763A'),
  legs: rod('M-74,0V150M74,0V150', '#B8763A', 13),
  lane: ownScreen(
    sky,
    cel('M0,0H300V1180H0z', '#D9A679', { shift: [0, 0] }),
    cel('M700,0H1000V1180H700z', '#D9A679', { shift: [0, 0] }),
    cel('M300,860L360,800H640L700,860V1180H300z', '#F2D9A8', { shift: [0, 0] }),
    [0, 1].map((which) => {
      // Only the first two signs hang in the lane, one on each side.
      const [text, goods, colour] = SIGNS[which] ?? SIGNS[0];
      // Here the banner is whole, in its full colour without the shade of the eaves, and without
      // SCALE. 178 and 822 are both 322 from the middle.
      return at(banner(text, goods, colour, true), which ? 822 : 178, 440);
    }),
    cel('M-20,1120H1020V1800H-20z', '#BFB4C9', {
      inside: line('M0,1200H1000M0,1300H1000M260,1120V1200M640,1120V1200M440,1200V1300M840,1200V1300', '#A598B4', 6),
    }),
    queue,
  ),
  /** For the first time he says it, with his whole arm; somebody finds that it is a good hook. */
  sayer: guest('不小学徒', {
    ...BOY,
    mood: 'scared',
    look: 1,
    armsDo: ['up', 'give'],
    holds: [undefined, stack(rod('M-40,54C-42,-16 42,-16 40,54', '#E0A458', 8), prop('basket', 104, { y: 72 }))],
  }),
  again: stack(
    carton({ width: 210, height: 110 }),
    at(prop('watermelon', 170), -16, -160, { turn: -6 }),
    at(prop('rooster', 170), 10, -292),
  ),
  /** Tied round him: her mother will be back in a minute. */
  baby: stack(
    rod('M-66,-46L-16,-8M62,-50L20,-10', '#E8503F', 12, { line: 4 }),
    at(bundle({ mood: 'sleep' }), 0, 0, { scale: 0.74, turn: 70 }),
  ),
  granny: guest('还有一位', { ...LOOKS.grandma, mood: 'happy', look: -1, armsDo: [{ to: [-104, 196] }, 'hips'] }),
  banner: poster(
    '#2E8B57',
    'rays',
    [at(words('瓜', 92, { colour: '#FFFFFF' }), 0, 0), 74, 66],
    [at(words('甜', 92, { colour: '#FFFFFF' }), 0, 0), 230, 66],
    [no('#FFE45C', 17), 152, 70, { turn: -12 }],
    [prop('watermelon', 130), 151, 160],
  ),
});
