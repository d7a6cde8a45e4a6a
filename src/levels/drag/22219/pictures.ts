/** Dinner time at the mouth of the lane: ten bowls, ten names, one cat. */
import {
  at,
  C,
  cel,
  creature,
  type Drawing,
  ellipse,
  fill,
  framed,
  INK,
  LOOKS,
  line,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  portrait,
  poster,
  prop,
  rod,
  roundRect,
  small,
  sparrow,
  stack,
  words,
} from '../../../../kit/index.ts';
import { DROPS } from './street.ts';

/** A bowl with his name there. */
const bowl = (name: string, colour: string) =>
  stack(
    cel('M-60,-18H60C58,24 36,36 24,36H-24C-36,36 -58,24 -60,-18z', colour),
    cel(ellipse(0, -18, 60, 10), '#FFF6E3', { line: 4, inside: fill(ellipse(0, -15, 44, 5), '#B5713F') }),
    at(words(name, 30, { colour: '#FFFFFF', line: 5 }), 0, 15),
  );
/** What each of them calls him: not what they sell, but what they always say. */
const NAMES: readonly (readonly [name: string, colour: string])[] = [
  ['宽的', '#E0654A'],
  ['当归', '#4E9A6A'],
  ['二尺八', '#9B78F0'],
  ['折角', '#3F86D0'],
  ['没气了', '#8A84A6'],
  ['张嘴', '#2FA9B8'],
  ['谢了', '#E36AA0'],
  ['少一条', '#3F6FC8'],
  ['又停了', '#C08A2E'],
  ['不退', '#55A845'],
];
/**
 * The position ties the lists together: entry i belongs to NAMES[i] and MOODS[i] and becomes
 * picture i + 1. Inserting or swapping a person here without doing the same there gives somebody
 * the wrong bowl.
 */
const OWNERS: readonly (readonly [PersonOptions, Drawing])[] = [
  [{ as: 'cook', mood: 'happy', hair: 'crew' }, prop('steaming-bowl', 80)],
  [{ age: 'old', outfit: 'tang', colour: '#5C7F6B', hair: 'bald', wears: ['longBeard', 'glasses'] }, prop('herb', 70)],
  [{ sex: 'f', hair: 'tail', hairColour: 'chestnut', outfit: 'flowered', mood: 'wink' }, prop('sewing-needle', 70)],
  [
    { sex: 'f', hair: 'twin', outfit: 'checked', colour: '#4FB3F0', wears: ['glasses'], mood: 'shy' },
    prop('books', 70),
  ],
  [{ hair: 'spiky', skin: 'tan', outfit: 'worker', wears: ['soot'], mood: 'laugh' }, prop('wrench', 70)],
  [{ as: 'surgeon', sex: 'f', mood: 'calm' }, prop('toothbrush', 70)],
  [
    { sex: 'f', hair: 'wavy', hairColour: 'red', outfit: 'dress', wears: ['flower'], mood: 'happy' },
    prop('bouquet', 70),
  ],
  [{ sex: 'f', hair: 'bun', outfit: 'apron', colour: '#35BDB2', mood: 'talk', weight: 0.6 }, prop('fish', 70)],
  [
    { age: 'old', hair: 'receding', hairColour: 'white', outfit: 'vest', wears: ['glasses', 'moustache'] },
    prop('alarm-clock', 70),
  ],
  [{ ...LOOKS.landlady, mood: 'smug' }, prop('old-key', 70)],
];

/**
 * Both views of the cat and the ball use these two colours, so he stays the same animal
 * throughout.
 */
const COAT = '#F5A04A';
const STRIPE = '#D9772E';
/**
 * The ears are one path mirrored by side, -1 or 1, and are drawn first so that the head covers
 * their roots. The argument colours the stroke inside them: stripe colour seen from behind, pink
 * from the front.
 */
const skull = (inEars: string) =>
  stack(
    [-1, 1].map((side) =>
      cel(path`M${side * 128},-30Q${side * 140},-140 ${side * 118},-146Q${side * 60},-124 ${side * 30},-80z`, COAT, {
        inside: line(path`M${side * 112},-130Q${side * 108},-80 ${side * 90},-50`, inEars, 18),
      }),
    ),
    cel('M-140,-10Q-130,-104 0,-104T140,-10Q132,70 0,70T-140,-10z', COAT, {
      inside: line('M0,-110V-44M-36,-104V-56M36,-104V-56', STRIPE, 15),
    }),
  );
/** All that one sees of him at the start: two ears and a neck. */
const fromBehind = stack(
  cel('M-170,280V150Q-176,40 -110,20H110Q176,40 170,150V280z', COAT, {
    inside: line('M-60,60H60M-70,96H70M-74,132H74M-74,168H74M-74,204H74M-74,240H74', STRIPE, 15),
  }),
  skull(STRIPE),
  line('M-110,56Q0,100 110,56', INK, 24),
  line('M-110,56Q0,100 110,56', C.red, 14),
);

/** Somebody is missing behind the bowl: an empty chair in the lamplight. */
const seat = stack(
  line('M-24,60V-34M24,60V-34', '#D9A861', 9),
  fill(roundRect(-34, -48, 68, 24, 12), '#D9A861'),
  fill(roundRect(-26, -12, 52, 12, 5), '#D9A861'),
);

/** Dusk: the houses step back, and the windows shine. */
const HOUSES = ['#8E7FA8', '#7F7AA6', '#978AB0', '#7F7AA6', '#8E7FA8'];
/**
 * One for each house, by the same index as HOUSES. The fallback to red where they are read
 * satisfies the type, since an index might be out of range.
 */
const AWNINGS = ['#B0667A', '#6E8FA0', '#9A78C0', '#6E83B8', '#B0668E'];
/** Over the shop, between it and who lives upstairs. */
const awning = (x: number, colour: string) =>
  cel(
    path`M${x - 62},-142H${x + 62}L${x + 73},-100q-12,18 -24,0q-12,18 -25,0q-12,18 -24,0q-12,18 -24,0q-12,18 -25,0q-12,18 -24,0z`,
    colour,
    {
      line: 5,
      inside: line(path`M${x - 40},-150L${x - 46},-80M${x},-150V-80M${x + 40},-150L${x + 46},-80`, '#D8CBE6', 20),
    },
  );
/** Five narrow houses, each with a window and a shop, all of them open at dinner time. */
const lane = stack(
  fill('M-500,-520H500V520H-500z', '#5A5690'),
  HOUSES.map((colour, i) => {
    // The five middles are -292, -146, 0, 146 and 292, and walls of 146 meet without a gap. The
    // scene computes its spots with the same step. It also subtracts the drop that is added here,
    // because y points down in the picture and up in the scene. House 0 drops by 30: its upper
    // window is at -192 and the portrait at 200, thus 8 above the window's middle.
    const x = (i - 2) * 146;
    return stack(
      cel(path`M${x - 73},-340H${x + 73}V110H${x - 73}z`, colour),
      cel(path`M${x - 84},-320L${x - 64},-372H${x + 64}L${x + 84},-320z`, i % 2 ? '#55497C' : '#6A4F7E'),
      cel(roundRect(x - 64, -96, 128, 196, 4), '#6C5F8E', { line: 4 }),
      [-222 + (DROPS[i] ?? 0), -26 + (DROPS[i] ?? 0)].map((y) =>
        stack(
          cel(roundRect(x - 62, y - 76, 124, 152, 10), '#FFF6E3', { line: 4 }),
          fill(roundRect(x - 54, y - 68, 108, 140, 6), '#FFDF94'),
          fill(ellipse(x, y - 20, 44, 40), '#FFF0C2'),
          cel(roundRect(x - 70, y + 66, 140, 16, 5), '#A9744E', { line: 4 }),
        ),
      ),
      at(awning(x, AWNINGS[i] ?? C.red), 0, DROPS[i] ?? 0),
    );
  }),
  cel('M-520,88H520V540H-520z', '#7D6C9C', {
    inside: stack(
      line('M-500,150H500M-500,220H500M-500,300H500', '#6C5B8B', 6),
      fill(ellipse(0, 300, 330, 200), '#B592A6', { opacity: 0.7 }),
    ),
  }),
);

/** One collar with ten tags; his paws no longer reach the ground. */
const face = stack(
  skull('#F7A8A0'),
  fill('M-118,34Q0,60 118,34L150,110H-150z', COAT),
  [-54, 54].map((x) =>
    stack(
      fill(path`M${x - 25},-18H${x + 25}Q${x + 24},12 ${x},12T${x - 25},-18z`, INK),
      fill(ellipse(x + 9, -9, 6), '#FFFFFF'),
      line(path`M${x - 34},-19H${x + 34}`, INK, 9),
    ),
  ),
  line('M-86,-48L-32,-42M32,-54Q60,-66 86,-54', STRIPE, 11),
  fill(ellipse(-24, 34, 34, 24), '#FFF0D6'),
  fill(ellipse(24, 34, 34, 24), '#FFF0D6'),
  cel('M-13,8H13Q10,22 0,24Q-10,22 -13,8z', '#F08A90', { line: 4 }),
  line('M0,24V34M-34,42Q-16,50 0,34Q22,58 48,32', INK, 6),
  line('M-70,26L-128,14M-70,40L-130,44M70,26L128,14M70,40L130,44', INK, 4),
  rod('M36,46q14,14 2,28t4,26', '#FFE9A8', 7, { line: 4 }),
);
/**
 * The order is from back to front: tail, body, paws, face, then the collar over the chin and the
 * tags on the collar.
 */
const ball = stack(
  rod('M200,120Q340,130 300,-20', COAT, 36),
  cel('M-236,40Q-226,-150 0,-160T236,40Q232,190 0,192T-236,40z', COAT, {
    inside: stack(
      fill(ellipse(0, 100, 140, 110), '#FFF0D6'),
      line('M-236,10H-170M-240,60H-176M-230,110H-172M236,10H170M240,60H176M230,110H172', STRIPE, 17),
    ),
  }),
  [-84, 84].map((x) => cel(ellipse(x, 186, 44, 26), '#FFF0D6')),
  at(face, 0, -150, { scale: 1.12 }),
  line('M-140,-84Q0,50 140,-84', INK, 24),
  line('M-140,-84Q0,50 140,-84', C.red, 14),
  NAMES.map(([, colour], i) => {
    // The half step centres the ten tags along the collar, so none sits on its very end: t runs
    // from 0.05 to 0.95.
    const t = (i + 0.5) / 10;
    // This is the collar's own curve, from -140,-84 by way of 0,50 to 140,-84, multiplied out and
    // lowered by 22 so that the tags hang below the band. For i = 4, t is 0.45: x is -14 and y
    // about 4, where the collar is at about -18. If the collar's path changes, these numbers have
    // to follow.
    return cel(ellipse(280 * t - 140, 268 * t * (1 - t) - 62, 16), colour, { line: 4 });
  }),
);
/** Licked: one sees the bottom of it. */
const licked = (colour: string) =>
  stack(
    cel('M-66,-22H66C64,26 38,44 26,44H-26C-38,44 -64,26 -66,-22z', colour),
    cel(ellipse(0, -24, 66, 27), '#FFFFFF', { line: 5, inside: fill(ellipse(0, -10, 40, 13), '#DDE3F0') }),
  );
/**
 * In the order of OWNERS. The const assertion keeps the words as literals, which the mood option
 * needs.
 */
const MOODS = ['shock', 'doubt', 'cry', 'angry', 'sad', 'shock', 'sick', 'scared', 'doubt', 'angry'] as const;
/**
 * Gives the owners their faces for the finale without touching OWNERS, whose looks the portraits
 * still need. The look is spread first, so the new mood replaces the old one: the landlady's smug
 * becomes angry. The first five look one way and the rest the other, towards the middle. Every
 * third one, from the first, tilts his head. The bowls turn by -10, 0, 10, -5 and 5 degrees, and
 * then again from the start.
 */
const cheated = OWNERS.map(([look], i): PersonOptions => {
  const colour = NAMES[i]?.[1] ?? '';
  return {
    ...look,
    mood: MOODS[i],
    look: i < 5 ? 1 : -1,
    tilt: i % 3 ? 0 : 6,
    shows: at(licked(colour), 0, 0, { scale: 1.1, turn: ((i * 7) % 5) * 5 - 10 }),
    shadow: false,
  };
});
/** In an arch over him, from the left to the right; those at the ends stand nearest. */
const ARCH = cheated
  .map((look, i) => {
    // From 0.96 to 0.04 of a half turn, in nine equal steps, so that the first stands at the far
    // left and the last at the far right.
    const angle = Math.PI * (0.96 - (i * 0.92) / 9);
    // 1 at both ends, and about 0.11 for the two in the middle.
    const near = Math.abs(i - 4.5) / 4.5;
    const scale = 0.6 + near * 0.2;
    // The last term lowers a figure by its size, as a larger one needs more room below its head.
    // The first, at scale 0.8, comes to about 206,1266, and the fifth, at about 0.62, to 453,837.
    // Sorting by near afterwards puts the small ones first, so the nearest are drawn over them.
    return { look, scale, near, x: 500 + Math.cos(angle) * 296, y: 1056 - Math.sin(angle) * 430 + scale * 330 };
  })
  .sort((a, b) => a.near - b.near);

/**
 * The frames for the seat and for picture 18 are as large as the sizes given in the scene, 108 by
 * 122 and 360 by 420, so neither is stretched. Pictures 1 to 10 are the owners and clue1 to clue10
 * their bowls, both numbered from the index plus one. The wall's frame is symmetrical about 0,
 * which lets the scene use the lane's coordinates with just y reversed.
 */
export default pictures('f22219', {
  wall: framed(lane, -500, -520, 1000, 1040),
  seat: framed(seat, -54, -61, 108, 122),
  18: framed(fromBehind, -180, -150, 360, 420),
  ...Object.fromEntries(OWNERS.map(([look, tool], i) => [i + 1, portrait(look, tool, { side: 62, y: 26 })])),
  ...Object.fromEntries(NAMES.map(([name, colour], i) => [`clue${i + 1}`, bowl(name, colour)])),
  dog: stack(prop('dog', 120, { y: -60 }), at(bowl('旺财', '#8A5A3C'), 62, -30, { scale: 0.7 })),
  sparrow: sparrow(),
  meeting: ownScreen(
    // Night, and one lamp: it is all about him.
    fill('M0,0H1000V1750H0z', '#3F3B70'),
    fill('M0,1060H1000V1750H0z', '#564C80'),
    fill('M380,360H620L1060,1400H-60z', '#B98A8C'),
    fill(ellipse(500, 1400, 560, 170), '#E3B48C'),
    ARCH.map(({ look, scale, x, y }) => at(small(person(look), scale), x, y)),
  ),
  ball: creature('经理', ball),
  banner: poster('#4FB6C9', 'dots', [ball, 151, 148, { scale: 0.46 }]),
});
