/** A steep slope as the goats at its foot see it: far up a red face, one rope, two mothers, and all they have bought. */
import {
  at,
  bottle,
  C,
  card,
  cel,
  centred,
  type Drawing,
  ellipse,
  fill,
  gradient,
  halfHidden,
  headOf,
  LOOKS,
  line,
  live,
  ownScreen,
  pairOf,
  path,
  pictures,
  prop,
  repaired,
  rod,
  roundRect,
  shade,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Only the ground tone of `wall`. Its lighter and darker bands and the cracks are colours written
 * out there, so they have to be changed along with this one.
 */
const ROCK = '#D69A68';
/** Wide enough for one mother. */
const ledge = stack(
  fill('M-104,-4Q-60,-18 0,-12T106,-6L78,30L50,34L20,62L-10,36L-48,46L-70,20z', '#A86B3C'),
  rod('M-104,-6Q-60,-18 0,-12T106,-8', '#8FCB6A', 12),
);
/** The whole rock, from the goats' ledge up to the path. */
const wall = ownScreen(
  fill('M0,0H1000V700H0z', gradient(['#7CCBF5', '#D8F3FF'], { end: 0.9 })),
  cel('M-20,600H1020V1760H-20z', ROCK, {
    inside: stack(
      fill('M-20,760Q240,720 470,770T1020,744V860Q760,900 500,866T-20,880z', '#E0AA7A'),
      fill('M-20,1010Q260,980 520,1030T1020,1000V1090Q700,1130 460,1096T-20,1110z', '#C4844F'),
      line(
        'M170,700l40,50l-16,44M820,720l-34,60l24,40M300,920l60,24l10,50M720,940l-50,30l-4,44M190,1060l50,30M830,1070l-60,36M520,800l30,40',
        '#A86B3C',
        8,
      ),
    ),
  }),
  cel(
    'M-20,580Q160,560 330,576T680,570T1020,580V636Q960,610 900,640Q840,612 770,644Q700,612 640,638Q570,612 500,642Q420,612 360,640Q290,610 220,642Q150,612 90,640Q40,616 -20,636z',
    '#7FC45E',
  ),
  cel('M-20,1290Q120,1262 300,1284T700,1280T1020,1288V1760H-20z', '#8FCB6A', {
    inside: line('M-20,1308Q120,1280 300,1302T700,1298T1020,1306', '#B5E08F', 9),
  }),
);
/**
 * Each label sits on the middle of its button: the upper one runs from y -38 for 54, which puts
 * its words at -11, and the lower one from 28, which puts them at 55. The cross is centred on its
 * disc at 86, -94 in the same way. Move a button and its words have to follow.
 */
const sign = stack(
  rod('M-66,-98L0,-150L60,-98M0,-150V-340', '#E0B070', 6, { line: 4 }),
  cel(roundRect(-94, -102, 188, 204, 16), '#FFFFFF'),
  at(words('先救谁？', 35), -2, -66),
  cel(roundRect(-76, -38, 152, 54, 12), '#FF9AB4'),
  cel(roundRect(-76, 28, 152, 54, 12), '#8FD0F2'),
  at(words('亲妈', 30), 0, -11),
  at(words('丈母娘', 30), 0, 55),
  cel(ellipse(86, -94, 24), '#FF5C6A'),
  line('M78,-102l16,16M94,-102l-16,16', '#FFFFFF', 6),
);
/** From his hand to theirs, stretched to whoever hangs there. */
const rope = stack(line('M0,0H200', '#8A5A2E', 15), line('M0,0H200', '#E0B070', 8));
/**
 * Draws the left side first, then the right. Whatever is multiplied by the side is mirrored;
 * whatever is added without it shifts the same way on both. That is how a goat looks aside: with
 * `look` 1 its pupils sit at -12 and 20, not at -16 and 16.
 */
const both = (draw: (side: number) => Drawing) => [-1, 1].map(draw);
/** Tied round the waist, and up to the hand that holds it. */
const loop = stack(
  rod('M20,4Q72,-20 50,-106', '#E0B070', 7, { line: 4 }),
  rod('M-25,-5Q0,6 25,-5M-25,5Q0,16 25,5', '#E0B070', 7, { line: 4 }),
  cel(ellipse(-2, 5, 9), '#E0B070', { line: 4 }),
);
/** A goat that stands up for a better look at what comes down. */
const goat = (colour: string, look: number) =>
  stack(
    both((s) => cel(path`M${s * 12},-24L${s * 10},26H${s * 30}L${s * 36},-30z`, shade(colour, 0.12))),
    cel(
      'M-40,-96Q-62,-76 -58,-44Q-66,-30 -48,-22Q-38,-4 -18,-12Q0,2 18,-12Q38,-4 48,-22Q66,-30 58,-44Q62,-76 40,-96z',
      colour,
    ),
    both((s) => cel(path`M${s * 12},-160Q${s * 20},-204 ${s * 50},-196Q${s * 34},-186 ${s * 30},-156z`, '#B79A7A')),
    both((s) => cel(path`M${s * 28},-148Q${s * 64},-160 ${s * 72},-134Q${s * 48},-122 ${s * 28},-130z`, colour)),
    cel('M-12,-86L0,-58L12,-86z', '#F4EBDD', { line: 4 }),
    cel('M-34,-140Q-34,-168 0,-168Q34,-168 34,-140Q32,-110 20,-92Q0,-78 -20,-92Q-32,-110 -34,-140z', colour),
    cel(ellipse(0, -100, 19, 14), '#F7D9CB', { line: 4 }),
    line('M-7,-103v3M7,-103v3M-7,-94q7,5 14,0', '#3D2436', 4),
    both((s) =>
      stack(
        cel(ellipse(s * 16, -134, 11, 12), '#FFFFFF', { line: 4 }),
        fill(ellipse(s * 16 + look * 4, -132, 6, 4), '#3D2436'),
      ),
    ),
  );
/** Somebody comes back for the pomelo. */
const fright = stack(
  both((s) =>
    stack(cel(ellipse(s * 19, -136, 18, 20), '#FFFFFF', { line: 4 }), fill(ellipse(s * 19 - 7, -134, 5), '#3D2436')),
  ),
  cel(ellipse(0, -96, 13, 16), '#8E2F3F', { line: 4 }),
);
/**
 * The inner stack makes one thing of cloth, string and mushroom, so the turn tilts them together.
 */
const sack = (turn: number) =>
  at(
    stack(
      cel('M-30,36Q-44,-6 -18,-20H18Q44,-6 30,36Q0,46 -30,36z', '#D9B98A'),
      line('M-18,-18h36', '#8A5A3A', 6),
      prop('mushroom', 30, { y: 10, line: 3 }),
    ),
    0,
    0,
    { turn },
  );
/**
 * The leaf starts at y -34, just below the top of the fruit at -38, so no gap shows between them.
 * The banner uses this same drawing.
 */
const pomelo = stack(
  cel(ellipse(0, 6, 46, 44), '#E8D95A'),
  cel('M-6,-34Q0,-52 22,-50Q16,-34 -6,-34z', '#5CB85C', { line: 4 }),
);
/** What hangs from a waist by a cord, which goes with it. */
const tied = (thing: Drawing, cord: string) => stack(rod(cord, '#E0B070', 5, { line: 4 }), thing);
/**
 * The right sack hangs 6 lower and lies over the left one. The cord in `sacksTied` ends at their
 * strings, -18 on the left and -18 + 6 = -12 on the right, so it depends on these offsets.
 */
const sacks = stack(at(sack(-10), -24, 0), at(sack(12), 24, 6));
/**
 * Needed twice, loose as `soy` and with its cord as `soyTied`, where the cord is painted first and
 * the bottle over it.
 */
const soy = bottle('酱油', { height: 92, colour: '#6B3A2E' });
const bag = prop('handbag', 96);
/**
 * In `skirtTied` the cord leaves at the top and goes 54 to the left and 48 up, so the skirt hangs
 * to the right of where it is tied.
 */
const skirt = prop('dress', 104);
/**
 * One number does three jobs: x places the curler, a quarter of its distance from the middle
 * lowers it, and x again tilts it. At -34 that is 8.5 down and a turn of -34, which makes an arch.
 * Teal and pink alternate, teal first.
 */
const curlers = stack(
  [-34, -11, 11, 34].map((x, i) =>
    at(cel(roundRect(-11, -15, 22, 30, 8), i % 2 ? C.pink : C.teal, { line: 3.5 }), x, Math.abs(x) / 4, { turn: x }),
  ),
);
/**
 * The first three coins lie at y 30, the last two one layer up at 30 - 14 = 16, because `i / 3` is
 * rounded down. The lid comes last and overlaps the glass by 6, from -34 to -28.
 */
const jar = stack(
  cel(roundRect(-32, -34, 64, 76, 14), '#CFEAF2', {
    inside: fill(
      [-16, 0, 16, -8, 10].map((x, i) => ellipse(x, 30 - Math.floor(i / 3) * 14, 11, 6)).join(''),
      '#FFCB3D',
    ),
  }),
  cel(roundRect(-36, -46, 72, 18, 6), '#E8505F'),
);
/**
 * A fan in even steps of 40, from -30 to 50. The small shifts in x keep the keys from lying
 * exactly on one another.
 */
const keys = stack(
  prop('old-key', 56, { turn: -30 }),
  prop('old-key', 56, { turn: 10, x: 12 }),
  prop('old-key', 56, { turn: 50, x: 22 }),
);
/**
 * The bar is drawn first and ends at 34, while the weights begin at 40 - 13 = 27, so 7 of it
 * disappears into each of them.
 */
const bell = stack(
  rod('M-34,0H34', '#B9C0D8', 8),
  [-1, 1].map((s) => cel(roundRect(s * 40 - 13, -26, 26, 52, 7), '#5A6078')),
);
/**
 * The second one is lower, shifted and turned, or it would hide the first. The cord of `bellsTied`
 * starts at y -20, close to the upper bar at -14.
 */
const bells = stack(at(bell, 0, -14), at(bell, 10, 22, { turn: 10 }));

/**
 * Both hands reach for nearly the same spot, 12 to either side of the middle, to hold the rope.
 * Mood and skin are all that differs between `nuo` and `nuoAgain`, so the change from one to the
 * other leaves the grip where it was.
 */
const holdsOn = (mood: 'scared' | 'cry', skin: string) =>
  halfHidden(live('chengNuo', { mood, skin, shadow: false, armsDo: [{ to: [-12, 176] }, { to: [12, 176] }] }), 164);

/**
 * A name ending in `Tied` is the same drawing with its cord, for a thing worn at the waist; both
 * have to keep the same origin. The two mothers mirror each other: she holds on with the hand at
 * 78, 300 and he has his at -78, 300. In their second state those hands stay put and `legsDo` is
 * gone, so the legs no longer hang. The rope on the banner is one path drawn twice, dark at 17 and
 * light at 8 on top, which leaves an outline of 4.5 on each side.
 */
export default pictures('f24144', {
  bg: wall,
  ledge,
  rope,
  loop,
  goat1: goat('#C9A27C', 1),
  goat2: goat('#FFFFFF', 1),
  goat3: goat('#E9D8BF', -1),
  fright,
  nuo: holdsOn('scared', '#FF9A86'),
  nuoAgain: holdsOn('cry', '#FF7468'),
  yan: pairOf(
    'yanLi',
    { mood: 'angry', armsDo: [{ to: [-40, 190] }, { to: [78, 300] }], legsDo: ['hang', 'hang'] },
    { mood: 'angry', turns: 'left', armsDo: [{ to: [-104, 108], goes: 'over' }, { to: [78, 300] }] },
    { shadow: false },
  ),
  he: repaired(
    'heManyi',
    { shadow: false },
    {
      whole: [
        { mood: 'doubt', armsDo: [{ to: [-78, 300] }, { to: [40, 190] }], legsDo: ['hang', 'hang'] },
        { mood: 'laugh', look: 1, armsDo: [{ to: [-78, 300] }, { to: [92, 130] }] },
      ],
    },
    {
      paint: [
        'face',
        stack(
          fill(ellipse(-34, 22, 20, 13) + ellipse(34, 22, 20, 13), '#FF4B6A', { opacity: 0.8 }),
          line('M-46,-14q16,-16 32,0M14,-14q16,-16 32,0', '#3F6FE0', 8),
        ),
        false,
      ],
    },
  ),
  sign,
  bag,
  bottle: bottle('卸妆', { height: 94, colour: '#8FD0E8' }),
  sacks,
  sacksTied: tied(sacks, 'M-24,-18L8,-118L24,-12'),
  soy,
  soyTied: tied(soy, 'M0,-36L-16,-72'),
  heels: stack(prop('high-heeled-shoe', 62, { x: -22 }), prop('high-heeled-shoe', 62, { x: 22, y: 6 })),
  skirt,
  skirtTied: tied(skirt, 'M0,-44L-54,-92'),
  pomelo,
  curlers,
  apples: stack(
    prop('red-apple', 50, { x: -24, y: 8 }),
    prop('red-apple', 50, { x: 24, y: 8 }),
    prop('red-apple', 50, { y: -16 }),
  ),
  boxed: stack(
    rod('M4,-40L12,-60', '#E0B070', 5, { line: 4 }),
    cel(roundRect(-36, -16, 72, 40, 6), '#7A2A4E'),
    cel('M-36,-16L-28,-42H28L36,-16z', '#B8405E'),
    cel(ellipse(0, 4, 8), C.yellow, { line: 3 }),
  ),
  jar,
  jarTied: tied(jar, 'M0,-44Q20,-70 58,-62'),
  keys,
  keysTied: tied(keys, 'M0,-20Q-14,-48 -46,-54'),
  bells,
  bellsTied: tied(bells, 'M0,-20V-158'),
  banner: card.plain(
    card.ground('plain', '#8FD8F2'),
    [line('M151,-10V70M151,60L92,110M151,60L210,110', '#3D2436', 17), 0, 0],
    [line('M151,-10V70M151,60L92,110M151,60L210,110', '#E0B070', 8), 0, 0],
    [centred(headOf({ ...LOOKS.yanLi, mood: 'angry', look: 1 })), 70, 118, { scale: 0.86 }],
    [centred(headOf({ ...LOOKS.heManyi, mood: 'angry', look: -1 })), 232, 118, { scale: 0.86 }],
    [pomelo, 151, 140, { scale: 0.86 }],
  ),
});
