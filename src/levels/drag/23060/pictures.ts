/** By the lake on an autumn morning: a squirrel ran past, and thirteen leads are one knot as large as a haystack. */
import {
  at,
  bust,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  INK,
  line,
  live,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  place,
  portrait,
  poster,
  prop,
  put,
  rod,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';
import { HEIGHT, LED } from './index.ts';

const post = (height: number) => rod(path`M0,0V-${height}`, '#7A5A48', 10);
/**
 * Joins the squares into one path string, so that a single fill colours them. The cloth asks for 6
 * by 6 cells of side 21: 126 wide, enough to cover its 124.
 */
const checks = (x: number, y: number, side: number, count: number) =>
  Array.from({ length: count * count }, (_, i) => {
    // Cells run row by row. With count 6, i 7 is column 1 of row 1, an even sum, and gets a
    // square; i 6 is column 0 of row 1, an odd sum, and adds nothing.
    const [column, row] = [i % count, Math.floor(i / count)];
    return (column + row) % 2 ? '' : path`M${x + column * side},${y + row * side}h${side}v${side}h-${side}z`;
  }).join('');
/** Switched on at noon. */
const lamp = stack(
  fill(ellipse(0, -146, 62, 56), '#FFF3A0', { opacity: 0.9 }),
  post(120),
  cel('M-26,-118H26L34,-168H-34z', '#FFE45E'),
  cel('M-42,-168H42L20,-188H-20z', '#5B5470'),
);
const frozen = stack(
  fill(ellipse(0, -2, 78, 18), '#FFFFFF'),
  prop('snowman', 140, { y: -66 }),
  prop('snowflake', 40, { x: 56, y: -128 }),
);
/** Half a beard lies there already. */
const shaved = stack(
  cel('M-50,-40H50V-4Q0,10 -50,-4z', '#A8683A'),
  cel(ellipse(0, -40, 50, 15), '#E8B878'),
  prop('razor', 110, { y: -92 }),
  cel('M-62,2q-10,-20 12,-18q8,-16 24,-4q20,-4 14,16q-24,14 -50,6z', '#5A3A2E', { line: 4 }),
);
const sunny = stack(prop('umbrella-on-ground', 140, { y: -66 }), prop('sun', 62, { x: 52, y: -142 }));
/** Somebody has done the hedge's hair. */
const hedge = stack(
  cel(ellipse(-58, -84, 25, 30) + ellipse(58, -84, 25, 30), '#5CB860'),
  cel('M-46,0Q-62,-128 0,-132Q62,-128 46,0z', '#5CB860'),
  prop('ribbon', 46, { x: -42, y: -100 }),
  prop('ribbon', 46, { x: 42, y: -100 }),
);
/** A cloth for the picnic, of which two vests have been cut. */
const cloth = stack(
  rod('M-66,0V-150M66,0V-150', '#7A5A48', 8),
  line('M-66,-146H66', INK, 5),
  cel('M-62,-144H62V-26H-62z', '#FFFFFF', {
    inside: stack(
      fill(checks(-62, -144, 21, 6), '#5CC94C'),
      fill('M-40,-128L-24,-134L0,-112L24,-134L40,-128V-46H-40z', '#9FB76A'),
      line('M-40,-128L-24,-134L0,-112L24,-134L40,-128V-46H-40z', INK, 4, { dash: '9 7' }),
    ),
  }),
);
const overslept = stack(pillow(120), prop('alarm-clock', 96, { y: -66 }), prop('zzz', 46, { x: 56, y: -120 }));
const mirror = stack(
  rod('M-28,0L-18,-30M28,0L18,-30', '#B58A2E', 9),
  cel(ellipse(0, -92, 50, 70), '#F2C14E', {
    inside: stack(fill(ellipse(0, -92, 38, 58), '#CFEFFF'), line('M-18,-76L12,-126M0,-66L22,-104', '#FFFFFF', 8)),
  }),
);
/** Six lines of what is forbidden, for ants. */
const smallPrint = stack(
  post(60),
  cel(roundRect(-62, -160, 124, 108, 8), '#FFF6E3', {
    inside: stack(
      fill('M-70,-166H70V-142H-70z', '#4E9A6A'),
      line(Array.from({ length: 11 }, (_, i) => path`M-50,${i * 7 - 133}H${40 + ((i * 7) % 12)}`).join(''), INK, 2, {
        dash: '3 2',
      }),
    ),
  }),
);
/** Somebody could not wait. */
const bitten = stack(
  rod('M-50,0V-50M40,0V-50', '#5B5470', 9),
  cel('M-74,-64H44Q34,-54 46,-48Q36,-40 44,-34H-74z', '#E8A060', { inside: line('M-74,-50H50', '#B5703A', 4) }),
  cel('M-74,-118H62Q46,-112 52,-100Q36,-100 40,-86H-74z', '#E8A060', { inside: line('M-74,-102H50', '#B5703A', 4) }),
  fill(ellipse(62, -20, 6) + ellipse(76, -6, 5) + ellipse(58, -2, 4), '#B5703A'),
);
const hit = stack(
  onFeet(prop('deciduous-tree', 170)),
  prop('collision', 66, { x: 0, y: -52 }),
  prop('adhesive-bandage', 50, { x: 2, y: -52 }),
);
/** It all hangs as somebody wears his cap. */
const crooked = at(
  stack(
    post(80),
    cel(roundRect(-58, -164, 116, 88, 6), '#C98A54'),
    cel(roundRect(-44, -150, 88, 60, 3), '#8FD0EA', {
      inside: fill('M-50,-104L-14,-134L10,-112L28,-124L50,-100V-80H-50z', '#5CB860'),
    }),
  ),
  0,
  0,
  { turn: 17 },
);
const current = stack(
  post(70),
  cel('M0,-176L62,-72H-62z', '#FFD23F', { line: 6 }),
  prop('high-voltage', 56, { y: -104 }),
);
/** What each pair has in common is never said: what stands there shows what it leads to. */
const PAIRS: readonly (readonly [
  mark: Drawing,
  both: PersonOptions,
  owner: PersonOptions,
  dog: PersonOptions,
  thing?: string,
])[] = [
  [lamp, { hair: 'fringe', hairColour: 'brown' }, {}, {}],
  [frozen, { wears: [['scarf', '#E8455E']] }, { sex: 'f', hair: 'bob' }, { skin: '#F1E3CC' }],
  [shaved, { wears: ['beard'] }, { hair: 'crew' }, { skin: '#8A5A3C' }],
  [sunny, { wears: ['freckles'] }, { sex: 'f', age: 'teen', hair: 'long', hairColour: 'red' }, { skin: '#F7D9A8' }],
  [hedge, { hair: 'twin', hairColour: 'black' }, { sex: 'f', age: 'child' }, { skin: '#FFFFFF' }],
  [cloth, { outfit: 'checked', colour: '#5CC94C' }, { hair: 'receding', wears: ['moustache'] }, {}],
  [overslept, { mood: 'sleep' }, { hair: 'spiky' }, { skin: '#B9B0C6' }],
  [mirror, { wears: ['crown'], mood: 'smug' }, { sex: 'f', hair: 'wavy' }, { skin: '#F2C98A' }],
  [
    smallPrint,
    { wears: ['glasses'] },
    { age: 'old', hair: 'bald' },
    { skin: '#EFEAF2' },
    'magnifying-glass-tilted-left',
  ],
  [bitten, {}, { hair: 'short', mood: 'laugh' }, { skin: '#C98A54' }, 'bone'],
  [hit, { wears: ['helmet'] }, { strong: true }, { skin: '#6B5A50' }],
  [crooked, { wears: [['cap', '#3F86D0']], tilt: 14 }, { age: 'child' }, { skin: '#E0A765' }],
];
/** These dogs have the manner of their owner, not the dress: one hides from the sun, one reads, then chin up, a bandage from the last tree, a crooked look. */
const MANNERS: Readonly<Record<number, PersonOptions>> = {
  3: { wears: ['sunglasses', 'strawHat'], mood: 'smug' },
  8: { hair: 'fringe', hairColour: 'white', mood: 'doubt' },
  7: { mood: 'smug', tilt: -16 },
  10: { wears: ['bandage'], mood: 'dizzy' },
  11: { tilt: 20, mood: 'wink' },
};
/**
 * Clothes take their colour by i % 7, so the length of this list is also written into each lookup
 * and has to change with it. Pairs 1 and 8 start from the same colour.
 */
const COLOURS = ['#4FB3F0', '#FF9A3D', '#5CC94C', '#9B78F0', '#FF86AE', '#35BDB2', '#FFCB3D'];
/** A lead that lies there since the squirrel came: the loop for a hand, and an empty collar. */
const loop = (colour: string) =>
  stack(
    fill(ellipse(20, 4, 76, 13), '#7E9650', { opacity: 0.35 }),
    rod('M10,-10Q-40,-44 -48,-12Q-46,16 10,-8Q60,-26 92,2', colour, 9),
  );
/**
 * Lies where the one who sits belongs; the loop lies where the one who stands belongs.
 */
const collar = (colour: string) =>
  stack(
    fill(ellipse(0, 6, 48, 12), '#7E9650', { opacity: 0.35 }),
    rod(ellipse(0, -10, 36, 17), colour, 11),
    cel(ellipse(2, 12, 11), '#FFD23F', { line: 4 }),
  );
/**
 * Drawn a little larger than the 900 by 2110 window that the wall cuts from it. The leaves are
 * scattered by remainders, not by chance, so they lie the same each time: leaf 1 lands at 27,-437.
 */
const park = stack(
  fill('M-460,-1080H460V1080H-460z', '#C9D98A'),
  cel('M-460,-1080H460V-962Q220,-930 20,-952T-460,-944z', '#8FD0EA', { line: 6 }),
  line('M-300,-1010q20,-14 40,0t40,0M120,-1000q20,-14 40,0t40,0', '#FFFFFF', 6),
  // The path winds from pair to pair.
  [-560, 20, 600].map((y, i) =>
    at(fill('M-460,40Q-160,-40 60,20T460,-30V70Q200,120 20,90T-460,140z', '#EBD3A0'), 0, y, { flip: i % 2 > 0 }),
  ),
  Array.from({ length: 44 }, (_, i) =>
    prop(i % 2 ? 'maple-leaf' : 'fallen-leaf', 30, {
      x: ((i * 397) % 740) - 370,
      y: ((i * 463) % 1940) - 900,
      turn: i * 47,
      line: 2.5,
    }),
  ),
);
/**
 * A shared value wins over an own one, but wears is joined, own things first; a plain spread would
 * let the shared list replace the own one. Owner 6 starts with the colour #35BDB2, ends with the
 * shared #5CC94C and keeps his moustache.
 */
const both = (shared: PersonOptions, own: PersonOptions): PersonOptions => ({
  ...own,
  ...shared,
  wears: [...(own.wears ?? []), ...(shared.wears ?? [])],
});

/** The curly ones have found each other already. */
const CURLY: PersonOptions = {
  hair: 'curly',
  hairColour: 'chestnut',
  outfit: 'hoodie',
  colour: '#FF86AE',
  mood: 'laugh',
};
interface Pair {
  /**
   * A dog's number is its owner's plus 16, except in the curly pair, 30 and 16. The other dogs
   * take 17 to 28, so 16 is free.
   */
  ids: readonly [owner: number, dog: number];
  owner: PersonOptions;
  dog: PersonOptions;
  /**
   * In the order of ids: what the owner holds, then what the dog holds.
   */
  carries?: readonly (Drawing | undefined)[];
}
/**
 * The curly pair at index 0 pushes the rows of PAIRS up by one, so ALL[n] is the pair of owner n
 * for 1 to 12. The last scene picks its runners by that.
 */
const ALL: readonly Pair[] = [
  { ids: [30, 16], owner: { ...CURLY, sex: 'f' }, dog: { ...CURLY, animal: 'dog' } },
  ...PAIRS.map(([, shared, owner, dog, thing], i): Pair => {
    // These clothes are spread first below, which lets a row's own outfit or colour replace them,
    // and the shared traits replace both.
    const clothes: PersonOptions = { outfit: 'hoodie', colour: COLOURS[i % 7] };
    // MANNERS is keyed by this same i, counted from 0: its entry 3 belongs to owner 4 and dog 20.
    // An entry takes the place of the shared traits altogether, so dog 20 gets sunglasses and a
    // straw hat but no freckles. Only the bone gives the owner something to hold as well, a
    // baguette.
    return {
      ids: [i + 1, i + 17],
      owner: both(shared, { ...clothes, ...owner }),
      dog: both(MANNERS[i] ?? shared, { animal: 'dog', ...clothes, ...dog }),
      ...(thing && { carries: [thing === 'bone' ? prop('baguette-bread', 90) : undefined, prop(thing, 80)] as const }),
    };
  }),
];
/** One stands, the other sits, and the lead hangs from a hand to a collar. */
const leading = (who: PersonOptions, thing?: Drawing) =>
  at(person({ ...who, armsDo: [undefined, { to: [96, 170] }], holds: [thing, undefined], look: 1 }), 0, 0, {
    scale: 0.54,
  });
/**
 * Looks the opposite way from the one who leads, so that the two turn to each other across their
 * place.
 */
const sitting = (who: PersonOptions, thing?: Drawing) =>
  at(person({ ...who, pose: 'floor', holds: [undefined, thing], look: -1 }), 0, 0, { scale: 0.5 });
/**
 * Returns the owner first whatever the posture, so the result can be indexed like ids. For 11, 8
 * and 12 the roles change: the dog stands with the lead and the owner sits, with a scarf added in
 * a new list, which leaves the pair's own clothes as they were for the last scene.
 */
const placed = ({ ids: [id], owner, dog, carries = [] }: Pair): readonly [owner: Drawing, dog: Drawing] =>
  LED.includes(id)
    ? [
        sitting({ ...owner, wears: [...(owner.wears ?? []), ['scarf', '#E8455E']] }, carries[0]),
        leading(dog, carries[1]),
      ]
    : [leading(owner, carries[0]), sitting(dog, carries[1])];
const lead = framed(rod('M-34,-34Q-20,30 34,22', '#E8455E', 5.5, { line: 2.75 }), -50, -50, 100, 100);

/** What the squirrel has made of them. */
const LEADS = ['#E8455E', '#3F86D0', '#F2A43A', '#5CB860', '#9B78F0'];
const knot = stack(
  fill(ellipse(0, 0, 200, 172), '#7A3B52'),
  Array.from({ length: 17 }, (_, i) => {
    // rx stays between 146 and 204, while ry shrinks by 9 per loop, from 168 to 24 at i 16. With
    // more than 19 loops ry would turn negative.
    const [rx, ry] = [204 - ((i * 47) % 60), 168 - i * 9];
    const loop = rod(ellipse(0, 0, rx, ry), LEADS[i % 5] ?? '', 15, { line: 5.5 });
    // Small shifts, at most 15 either way, keep the tangle round its centre. Loop 3 moves by 12,12
    // and turns by 159 degrees.
    return at(loop, ((i * 29) % 30) - 15, ((i * 17) % 26) - 13, { turn: (i * 53) % 180 });
  }),
);
/**
 * Puts a head on an ellipse round the knot and tilts it outwards. Angles start at the top and go
 * clockwise: 15 degrees gives about 46,-145. The mood comes after the look, so each face is
 * shocked whatever mood its pair has.
 */
const poking = (look: PersonOptions, angle: number, size: number) => {
  const turn = (angle * Math.PI) / 180;
  return at(bust({ ...look, mood: 'shock', shadow: false }, 30), Math.sin(turn) * 176, -Math.cos(turn) * 150, {
    turn: angle,
    scale: size,
  });
};
/** Between the heads: whose legs, paws and tails these are, nobody knows. */
const limb = (i: number) => {
  const colour = COLOURS[i % 7] ?? '';
  const coat = ['#E0A765', '#B9B0C6', '#C98A54'][i % 3] ?? '';
  // The remainder picks the kind: 0 a leg, 1 a paw, 2 a tail, so twelve limbs give four of each.
  // They are drawn well above the origin, and turning them about it makes them stick out all
  // round.
  return i % 3 === 0
    ? stack(
        cel(roundRect(-17, -262, 34, 130, 12), colour),
        cel('M-20,-254Q-24,-290 4,-290H40Q54,-290 50,-254z', '#E8455E', {
          inside: line('M-20,-262H50', '#FFFFFF', 8),
        }),
      )
    : i % 3 === 1
      ? stack(
          cel(roundRect(-17, -250, 34, 110, 17), coat),
          cel(ellipse(0, -252, 26, 21), '#FFF1DF'),
          line('M-8,-270v14M8,-270v14', INK, 4),
        )
      : rod('M0,-140Q-10,-220 20,-240T16,-288', coat, 20);
};
interface Pull {
  /**
   * x and y are where the dog sits; the owner's place is worked out from them.
   */
  x: number;
  y: number;
  size: number;
  /** How far the owner leans into it; above 50 the feet have left the ground. */
  turn: number;
  dog: PersonOptions;
  owner?: PersonOptions;
  /** The lead has given up. */
  torn?: boolean;
}
/** A dog holds back its owner. */
const pull = ({ ids: [id], owner, dog }: Pair, { x, y, size, turn, torn, ...own }: Pull) => {
  // With x 230, size 1 and turn 60 the feet are at 420 and lifted by 40. A turn of 50 or less
  // gives no lift.
  const [feet, lift] = [x + 190 * size, turn > 50 ? 40 * size : 0];
  const angle = (turn * Math.PI) / 180;
  // The neck of a sitting dog at this size. Change its pose or the 0.95 below, and this point has
  // to move too. Inside pull the name hides the function collar.
  const collar = [x + 24 * size, y - 126 * size] as const;
  // Follows the lean: 165 times size along the body from the feet. For size 1, turn 60 and y 1296
  // that is about 563,1174; at turn 0 it would be straight above the feet.
  const belt = [feet + Math.sin(angle) * 165 * size, y - lift - Math.cos(angle) * 165 * size] as const;
  // The loop and the collar in the park use the same remainder, so a pair keeps the colour of its
  // lead.
  const colour = LEADS[id % 5] ?? '';
  // The lead goes first and so lies behind both figures. Whole, it is a straight line from collar
  // to belt; torn, it is two loose curls, one from each end. The extra looks are spread last, so a
  // shocked owner is not left laughing.
  return [
    torn
      ? rod(
          path`M${collar[0]},${collar[1]}q${50 * size},${10 * size} ${64 * size},${70 * size}t${40 * size},${40 * size}M${belt[0]},${belt[1]}q${-70 * size},${-90 * size} ${-110 * size},${-50 * size}`,
          colour,
          9 * size,
        )
      : rod(path`M${collar[0]},${collar[1]}L${belt[0]},${belt[1]}`, colour, 9 * size),
    at(person({ ...owner, side: 'right', mood: 'laugh', pose: 'run', shadow: false, ...own.owner }), feet, y - lift, {
      scale: size,
      turn,
    }),
    at(person({ ...dog, pose: 'floor', look: 1, ...own.dog }), x, y, { scale: size * 0.95 }),
  ];
};
/**
 * The small pairs at the back share one ground line and one size. The index equals the owner's
 * number and must stay within 0 to 12, as pull takes the pair apart unchecked.
 */
const far = (index: number, x: number, turn: number, mood: PersonOptions['mood']) =>
  pull(ALL[index] as Pair, { x, y: 790, size: 0.36, turn, dog: { mood } });

/**
 * The scene finds these by key: stands, clue and mark end in a number. A loop takes the number of
 * whoever stands, so pair 8 gives clue24 the loop and clue8 the collar. In dash, 0.5236 is 30
 * degrees in radians: limbs point at 0, 30, 60 and so on, heads at 15, 45, 75 between them, owners
 * at even i and dogs at odd. The knot comes after both to cover their near ends. The portraits
 * repeat the merge done in ALL, so a change to one belongs in the other too.
 */
export default pictures('f23060', {
  wall: framed(park, -450, -HEIGHT / 2, 900, HEIGHT),
  ...Object.fromEntries(
    ALL.flatMap((pair) => [
      [`stands${pair.ids[0]}`, placed(pair)[0]],
      [`stands${pair.ids[1]}`, placed(pair)[1]],
      [`clue${pair.ids[LED.includes(pair.ids[0]) ? 1 : 0]}`, loop(LEADS[pair.ids[0] % 5] ?? '')],
      [`clue${pair.ids[LED.includes(pair.ids[0]) ? 0 : 1]}`, collar(LEADS[pair.ids[0] % 5] ?? '')],
    ]),
  ),
  lead,
  dash: scene(
    place('park', { things: 'none' }),
    put(
      stack(
        fill(ellipse(0, 330, 200, 16), '#5E8F3A', { opacity: 0.5 }),
        Array.from({ length: 12 }, (_, i) =>
          at(limb(i), Math.sin(i * 0.5236) * 56, -Math.cos(i * 0.5236) * 44, { turn: i * 30 }),
        ),
        ALL.slice(1, 13).map((pair, i) => poking(i % 2 ? pair.dog : pair.owner, i * 30 + 15, i % 2 ? 0.74 : 0.86)),
        knot,
        prop('chipmunk', 190, { y: -196 }),
      ),
      500,
      396,
      { scale: 0.92 },
    ),
  ),
  run: ownScreen(
    '#A8E0F8',
    [180, 330, 470].map((x, i) => prop('deciduous-tree', 190 - i * 24, { x, y: 600 + i * 10 })),
    cel('M-40,700Q260,610 520,672T1040,650V1800H-40z', '#B7DC86'),
    fill('M-40,1090Q400,1010 1040,1120V1800H-40z', '#A2CF72'),
    far(9, 170, 10, 'doubt'),
    far(12, 330, 62, 'calm'),
    far(6, 520, 24, 'sleep'),
    pull(ALL[2] as Pair, { x: 186, y: 1010, size: 0.6, turn: 30, dog: { mood: 'doubt' } }),
    pull(ALL[3] as Pair, {
      x: 440,
      y: 1064,
      size: 0.66,
      turn: 66,
      torn: true,
      dog: { mood: 'smug' },
      owner: { mood: 'shock' },
    }),
    pull(ALL[0] as Pair, { x: 230, y: 1296, size: 1, turn: 60, dog: { mood: 'calm' } }),
    // Whoever walks gets there as well.
    prop('turtle', 120, { x: 800, y: 1268, flip: true }),
  ),
  escaped: prop('chipmunk', 150),
  zhong: live('zhongLi', { mood: 'laugh', look: -1, armsDo: ['point', 'hips'] }),
  // He walks himself; the other two are still on their way to the accident.
  alone: stack(
    at(person({ animal: 'dog', skin: '#E0A765', mood: 'smug', shadow: false }), 0, 0, { scale: 0.46 }),
    rod('M2,-128Q60,-110 40,-60T20,-84', '#3F86D0', 5.5, { line: 2.75 }),
  ),
  turtle: stack(
    at(person({ age: 'old', hair: 'bald', mood: 'happy', armsDo: ['give', undefined] }), 30, 0, { scale: 0.46 }),
    rod('M-8,-86Q-30,-20 -44,-34', '#5CB860', 5, { line: 2.5 }),
    prop('turtle', 76, { x: -50, y: -22 }),
  ),
  squirrel: prop('chipmunk', 70, { flip: true }),
  30: portrait({ ...CURLY, sex: 'f' }),
  16: portrait({ ...CURLY, animal: 'dog' }),
  mark30: current,
  ...Object.fromEntries(PAIRS.map(([mark], i) => [`mark${i + 1}`, mark])),
  ...Object.fromEntries(
    PAIRS.map(([, shared, owner, , thing], i) => [
      i + 1,
      portrait(
        both(shared, { outfit: 'hoodie', colour: COLOURS[i % 7], ...owner }),
        thing === 'bone' ? prop('baguette-bread', 70) : undefined,
      ),
    ]),
  ),
  ...Object.fromEntries(
    PAIRS.map(([, shared, , dog, thing], i) => [
      i + 17,
      portrait(
        both(MANNERS[i] ?? shared, { animal: 'dog', outfit: 'hoodie', colour: COLOURS[i % 7], ...dog }),
        thing ? prop(thing, 66) : undefined,
      ),
    ]),
  ),
  banner: poster(
    '#C9D98A',
    'plain',
    [at(bust({ ...CURLY, sex: 'f', look: 1 }, 20), 0, 0, { scale: 0.98 }), 86, 200],
    [at(bust({ ...CURLY, animal: 'dog', look: -1 }, 20), 0, 0, { scale: 0.98 }), 222, 204],
    [prop('chipmunk', 84), 152, 42],
  ),
});
