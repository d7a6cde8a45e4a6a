/*
 * Draws the pictures for seven pages, one for each age of the same man. AGES sets his body,
 * clothes and place; PARTS, GUESTS and SPOTS are read by the same index, so a page added to one
 * list must be added to the others. dressUp turns each body and its parts into the pictures of the
 * figure, while scene composes the backgrounds and endings. MINDS supplies the bubbles, under the
 * keys that index.ts swaps. Everything is merged into one set at the end, where a repeated key
 * takes the later picture.
 */
import {
  anchors,
  at,
  bench,
  C,
  card,
  cel,
  type Drawing,
  desk,
  dressUp,
  ellipse,
  fishingRod,
  type Garment,
  head,
  headwear,
  LOOKS,
  line,
  motorcar,
  note,
  type PersonOptions,
  type PlaceName,
  type Put,
  path,
  person,
  pictures,
  place,
  priceTag,
  prop,
  puddle,
  put,
  rod,
  roundRect,
  row,
  rug,
  scene,
  stack,
  stillCat,
  stool,
  tucked,
  words,
} from '../../../../kit/index.ts';
import { MINDS } from './minds.ts';

/**
 * The base of every age but the baby. Each later body spreads it first and then overrides, so a
 * change here reaches six pages.
 */
const cheng = LOOKS.chengNuo;
/** Sits, barefoot, and has hardly any brows yet. */
const BABY: PersonOptions = { age: 'baby', hairColour: '#E6BC96', pose: 'floor', shoes: 'bare' };
/** Before he is dressed, and what he puts on. */
const AGES: readonly { body: PersonOptions; dress: PersonOptions; mood: PersonOptions['mood']; at: PlaceName }[] = [
  { body: BABY, dress: { outfit: 'kid', colour: '#FFB7CB' }, mood: 'laugh', at: 'bedroom' },
  { body: { ...cheng, age: 'child', shoes: 'bare' }, dress: { outfit: 'school' }, mood: 'happy', at: 'schoolYard' },
  { body: { ...cheng, hair: 'spiky' }, dress: { outfit: 'sport' }, mood: 'shy', at: 'park' },
  { body: cheng, dress: { outfit: 'shirt', colour: '#BFE0F5' }, mood: 'smug', at: 'office' },
  { body: cheng, dress: { outfit: 'suit', colour: '#F7F5FF', legs: '#F7F5FF' }, mood: 'love', at: 'wedding' },
  {
    body: { ...cheng, hair: 'receding', weight: 0.6, wears: ['moustache'] },
    dress: { outfit: 'worker', colour: '#8FA86A', legs: '#7A6A50' },
    mood: 'smug',
    at: 'beach',
  },
  {
    body: { ...cheng, age: 'old', hair: 'tuft', hairColour: 'white', wears: ['moustache'] },
    dress: { outfit: 'robe' },
    mood: 'happy',
    at: 'courtyard',
  },
];
/**
 * His body at that age in a vest, with the vest last so that it wins over any outfit. It is the
 * starting figure of each page, and also the one that the tiger hat and the fishing rod are
 * measured on. An age outside the list spreads undefined, which adds nothing, and leaves only the
 * vest.
 */
const bare = (age: number): PersonOptions => ({ ...AGES[age]?.body, outfit: 'vest' });
/**
 * The clothes are spread over the body, so they win where both set a field. dressed(6) has the
 * white tuft and moustache of the body and the robe of the dress. The mood is not included; the
 * caller adds it.
 */
const dressed = (age: number): PersonOptions => ({ ...AGES[age]?.body, ...AGES[age]?.dress });

/** Measured from between the feet. */
const held = (icon: string, size: number, x: number, y: number, turn = 0): Garment => [
  'feet',
  prop(icon, size, { x, y: y + 12, turn }),
];
/**
 * The shaft runs from 160 up to 14, then the crook peaks at -12 and comes down again at x 38. The
 * origin is near the top, so most of the stick hangs below it.
 */
const stick = path`M0,160V14Q0,-12 20,-12Q38,-12 38,8`;
/**
 * The beanie is made to fit the baby's head and then moved by the height of his hair anchor,
 * because thing 15 is itself hung from the hair. Without that shift the height would count twice.
 * It is measured on bare(0), so it suits that body only.
 */
const tiger = stack(
  at(headwear(['beanie', '#FF9B2E'], bare(0)), 0, anchors(bare(0)).hair[1]),
  prop('tiger-face', 58, { y: 10 }),
);
/**
 * Both ribbons meet at y 12, while the card starts at 10, so they overlap by 2 and no gap shows.
 * The card reaches down to 60, which puts the word at 36 about in its middle.
 */
const badge = stack(
  line('M-22,-44Q-6,-4 0,12Q6,-4 22,-44', C.blue, 5),
  cel(roundRect(-20, 10, 40, 50, 7), '#FFFFFF', { line: 4 }),
  at(words('程', 22), 0, 36),
);

/** What became of two of his things in the end. */
const bearAtWork = stack(
  prop('teddy-bear', 92),
  cel('M-9,8H9L5,17L13,42L0,52L-13,42L-5,17z', C.red, { line: 4 }),
  at(cel(roundRect(-13, -10, 26, 20, 4), '#FFFFFF', { line: 3.5 }), 27, 26),
);
/**
 * The bucket has the same size, 96, as thing 27 on the figure, so it is recognised again in end1,
 * now with two drops in it.
 */
const tearBucket = stack(
  prop('bucket', 96),
  prop('droplet', 30, { x: -14, y: 12 }),
  prop('droplet', 30, { x: 14, y: 16 }),
);
/** By page; clothes come first. */
const PARTS: readonly Readonly<Record<string, Garment>>[] = [
  {
    12: AGES[0]?.dress ?? {},
    13: ['leftHand', prop('baby-bottle', 50)],
    14: ['rightHand', prop('briefcase', 74)],
    15: ['hair', tiger],
  },
  {
    25: ['feet', at(row([prop('running-shoe', 46), prop('running-shoe', 46)], 2), 0, 16)],
    27: ['feet', prop('bucket', 96, { x: -112, y: -34 })],
    28: ['cap', '#FFD23F'],
    92: AGES[1]?.dress ?? {},
  },
  {
    38: AGES[2]?.dress ?? {},
    39: held('soccer-ball', 84, -118, -40),
    40: 'headphones',
    41: ['rightHand', prop('bubble-tea', 74)],
    42: held('love-letter', 66, 118, -50, -10),
  },
  {
    45: AGES[3]?.dress ?? {},
    46: ['leftHand', prop('teddy-bear', 92)],
    48: ['neck', badge],
    50: ['rightHand', prop('teacup-without-handle', 56)],
  },
  {
    61: AGES[4]?.dress ?? {},
    62: ['rightHand', prop('ring', 58)],
    63: ['leftHand', prop('bouquet', 110, { y: -30 })],
    65: ['bowTie', '#3D2436'],
  },
  {
    68: AGES[5]?.dress ?? {},
    69: [
      'leftHand',
      fishingRod(bare(5), {
        at: [500, 692],
        scale: 1.06,
        tip: [392, 330],
        end: [392, 640],
        colour: '#B5713F',
        thread: '#FFFFFF',
      }),
    ],
    71: ['feet', prop('backpack', 108, { x: 118, y: -44 })],
    72: ['rightHand', prop('fish', 82, { turn: -70 })],
    73: 'glasses',
  },
  {
    84: AGES[6]?.dress ?? {},
    85: ['leftHand', rod(stick, '#B5713C', 9, { line: 4 })],
    86: 'sunglasses',
    90: ['rightHand', prop('peach', 84)],
  },
];

/**
 * chengNuo is the same object as cheng above. All of these are shared looks: spread them into a
 * new object and never change them in place.
 */
const { chengNuo, chengGuo, yanLi, xuKe, boss } = LOOKS;
/**
 * Puts a person with the feet at x, y, so a larger y stands nearer to the viewer. The scale is
 * passed on to put, and the person itself is drawn at its usual size.
 */
const folk = (look: PersonOptions, x: number, y: number, scale = 1) => put(person(look), x, y, { scale });
/**
 * Spread it after a look, or the look's own age and hair colour win. as const keeps 'old' a
 * literal; as a plain string it would not fit PersonOptions.
 */
const old = { age: 'old', hairColour: 'white' } as const;

/** All that was laid out for him, in his arms. */
const haul = stack(
  prop('abacus', 120, { x: -92, y: -70, turn: -20 }),
  prop('soccer-ball', 92, { x: 88, y: -72 }),
  prop('fish', 110, { x: 96, y: 0, turn: 20 }),
  prop('baby-bottle', 84, { x: -96, y: 4, turn: -24 }),
  prop('teddy-bear', 150, { y: -30 }),
);
/** Two arms round it that let nothing go. */
const hugged = (sleeve: string) =>
  stack(
    haul,
    [-1, 1].map((side) =>
      stack(
        rod(path`M${side * 156},-92Q${side * 196},10 ${side * 92},30`, sleeve, 34, { line: 5 }),
        cel(ellipse(side * 74, 30, 25, 21), '#FBCBA6', { line: 5 }),
      ),
    ),
  );
/**
 * One drawing for several scenes: the ground of every page without an entry in SPOTS, and of end0
 * and end6, each time at 500, 650.
 */
const carpet = rug({ width: 760, height: 200, colour: C.red });

/**
 * Given to the bride in end4 as what she hugs.
 */
const moneyBag = prop('money-bag', 190);
/**
 * The price tag is stacked after the fish, so it lies on top. The whole is handed over as hugs in
 * end5, so fish and tag move together.
 */
const bigFish = stack(prop('fish', 430, { turn: -46 }), at(priceTag('特价28', { width: 150 }), 70, 84, { scale: 1.1 }));
/**
 * Two straws mirrored about x 0, leaning out from 6 to 34 as they rise from -30 to -86. In end2
 * they are stacked before the cup, which therefore covers their lower ends.
 */
const straws = line('M-6,-30L-34,-86M6,-30L34,-86', '#E8455E', 7);

/** The family sits round the same carpet all his life, wherever that lies. From left to right, some behind it. */
const SEATS = [
  [226, 640, 0.86],
  [352, 560, 0.78],
  [650, 560, 0.78],
  [778, 640, 0.86],
] as const;
/**
 * Seats 1 and 2 stand at y 560 and come first, then 0 and 3 at y 640, so the front row is drawn
 * over the back row. narrower pulls everyone towards x 500: with 0.82, seat 0 goes from 226 to 500
 * - 274 * 0.82, about 275. flatMap lets an empty place drop out of the result.
 */
const round = (family: readonly (PersonOptions | undefined)[], narrower = 1) =>
  [1, 2, 0, 3].flatMap((i) => {
    // The family list and SEATS share the index, counted from left to right. The fallback to the
    // first seat satisfies the type; the four indexes used here all have a seat.
    const [look, [x, y, scale]] = [family[i], SEATS[i] ?? SEATS[0]];
    // The two on the left look right and the two on the right look left, towards the middle. pose
    // and look stand before the spread, so a relative can override them, as the baby with pose
    // 'floor' does. A missing relative gives an empty list instead of a gap.
    return look ? [folk({ pose: 'kneel', look: i < 2 ? 1 : -1, ...look }, 500 + (x - 500) * narrower, y, scale)] : [];
  });
/**
 * In both pairs the left hand comes first and the right second. hands('ledger', 'right') gives
 * armsDo [undefined, 'give'] with the ledger in the second place of holds. The result sets both
 * pairs whole, so spread it last and not together with another armsDo.
 */
const hands = (thing: string, side: 'left' | 'right', size = 84): PersonOptions =>
  side === 'right'
    ? { armsDo: [undefined, 'give'], holds: [undefined, prop(thing, size)] }
    : { armsDo: ['give', undefined], holds: [prop(thing, size), undefined] };
/**
 * Her look is written out here, while the other relatives start from LOOKS. She keeps one coat
 * through the years; only mood, age and hair colour are laid over it.
 */
const songFen: PersonOptions = { sex: 'f', hair: 'curly', outfit: 'coat', colour: '#8FA86A' };
/**
 * One row for each page, and in it four people from left to right in the order of SEATS. The ages
 * follow his: chengGuo is a baby in row 1, a child in row 2, a teen in row 3 and old in row 6.
 * aghast lays its own mood, arms and empty hands over a row, so what remains from here is the
 * look, age, pose and outfit.
 */
const FAMILY: readonly (readonly (PersonOptions | undefined)[])[] = [
  [
    { ...LOOKS.grandma, mood: 'happy', ...hands('ledger', 'right') },
    { ...yanLi, mood: 'happy' },
    { ...songFen, mood: 'happy' },
    { ...LOOKS.grandpa, mood: 'happy', ...hands('paintbrush', 'left') },
  ],
  [
    { ...LOOKS.grandma, mood: 'cry', armsDo: [undefined, 'eyes'] },
    { ...yanLi, mood: 'sad', pose: 'kneel' },
    { ...LOOKS.grandpa, mood: 'cry' },
    { ...chengGuo, age: 'baby', pose: 'floor', mood: 'laugh' },
  ],
  [
    { ...xuKe, age: 'teen', hair: 'tail', outfit: 'school', mood: 'doubt' },
    { ...songFen, mood: 'doubt' },
    { ...LOOKS.grandpa, mood: 'happy' },
    { ...chengGuo, age: 'child', mood: 'laugh', armsDo: ['up', 'up'] },
  ],
  [
    { ...boss, mood: 'doubt', armsDo: [undefined, 'think'] },
    { ...yanLi, mood: 'happy' },
    { ...LOOKS.grandma, mood: 'happy' },
    { ...chengGuo, age: 'teen', mood: 'smug' },
  ],
  [
    { ...xuKe, as: 'bride', mood: 'love' },
    { ...yanLi, mood: 'cry' },
    { ...songFen, mood: 'laugh' },
    { ...chengGuo, outfit: 'suit', mood: 'laugh', armsDo: ['up', undefined] },
  ],
  [
    { ...xuKe, hair: 'bun', weight: 0.3, mood: 'doubt' },
    { ...yanLi, hairColour: 'grey', mood: 'calm' },
    { ...boss, hairColour: 'white', mood: 'doubt' },
    { ...chengGuo, hairColour: 'grey', weight: 0.4, mood: 'laugh' },
  ],
  [
    { ...xuKe, ...old, hair: 'bun', outfit: 'qipao', mood: 'happy' },
    { ...yanLi, ...old, mood: 'happy', wears: ['glasses'] },
    { ...songFen, ...old, mood: 'happy' },
    { ...chengGuo, ...old, outfit: 'tang', mood: 'laugh' },
  ],
];
/** Who stands beside him at each age, and what they miss is seen on them: left, right. */
const GUESTS: readonly (readonly Put[])[] = [
  [
    folk({ hair: 'short', outfit: 'suit', pose: 'run', mood: 'scared', look: -1 }, 244, 604, 0.84),
    put(stillCat('sit', { animal: 'dog', coat: '#D9A066', mood: 'smug' }), 760, 620, { scale: 1.5 }),
  ],
  [
    put(puddle(260), 250, 676),
    folk({ ...yanLi, armsDo: ['eyes', 'eyes'], mood: 'cry' }, 250, 670, 0.9),
    put(motorcar({ colour: C.yellow, riders: [{ hair: 'crew', mood: 'doubt' }] }), 770, 660, { scale: 0.66 }),
  ],
  [
    folk(
      { ...xuKe, age: 'teen', hair: 'tail', outfit: 'school', mood: 'love', pose: 'cheeks', look: 1 },
      250,
      670,
      0.9,
    ),
    folk(
      {
        ...chengGuo,
        pose: 'cheer',
        mood: 'laugh',
        holds: [prop('megaphone', 96, { flip: true }), undefined],
        look: -1,
      },
      756,
      670,
      1.1,
    ),
  ],
  [
    folk({ ...boss, mood: 'doubt', armsDo: ['hips', 'think'], look: 1 }, 246, 670, 0.92),
    folk(
      {
        age: 'old',
        hair: 'short',
        hairColour: 'white',
        outfit: 'guard',
        wears: [['peaked', '#3F6FA8'], 'moustache'],
        armsDo: ['give', 'hips'],
        mood: 'angry',
        look: -1,
      },
      756,
      670,
      0.92,
    ),
  ],
  [
    folk({ ...xuKe, as: 'bride', armsDo: ['hips', 'give'], mood: 'love', look: 1 }, 246, 670, 0.92),
    folk({ ...chengGuo, age: 'teen', outfit: 'suit', pose: 'cheer', mood: 'laugh', look: -1 }, 756, 670, 0.92),
  ],
  [
    folk({ ...xuKe, hair: 'bun', weight: 0.3, pose: 'hips', mood: 'doubt', look: 1 }, 246, 670, 0.92),
    put(stool({ width: 120 }), 766, 690),
    folk(
      { ...boss, hairColour: 'white', pose: 'sit', mood: 'sleep', armsDo: ['cheeks', undefined], look: -1 },
      766,
      690,
      0.92,
    ),
  ],
  [
    folk(
      {
        ...xuKe,
        ...old,
        hair: 'bun',
        outfit: 'qipao',
        mood: 'doubt',
        armsDo: [undefined, 'give'],
        holds: [undefined, prop('birthday-cake', 100, { y: -20 })],
        look: 1,
      },
      246,
      670,
      0.92,
    ),
    folk(
      {
        ...chengGuo,
        ...old,
        outfit: 'tang',
        mood: 'laugh',
        armsDo: ['cheeks', 'cheeks'],
        holds: [prop('camera-with-flash', 110, { x: 30 }), undefined],
        look: -1,
      },
      756,
      670,
      0.92,
    ),
  ],
];
/** Nobody breathes: he takes everything again. */
const aghast = (page: number) =>
  round(
    (FAMILY[page] ?? []).map((look, i) => ({
      ...look,
      mood: 'shock' as const,
      armsDo: i % 3 ? (['cheeks', 'cheeks'] as const) : (['up', 'up'] as const),
      holds: [undefined, undefined] as const,
    })),
    0.82,
  );

/** Who sits beside him misses something, and does not say what: at most one thinks of it in words. */
const asks = (thought: readonly string[] | Drawing, to: 1 | -1, colour = '#FFFFFF') =>
  stack(
    cel(
      path`M-92,-78H92Q108,-78 108,-62V-14Q108,2 92,2H${to * -20 + 20}L${to * -34},40L${to * -20 - 16},2H-92Q-108,2 -108,-14V-62Q-108,-78 -92,-78z`,
      colour,
      { line: 4 },
    ),
    Array.isArray(thought)
      ? thought.map((text, i) => at(words(text, 25), 0, -38 + (i - (thought.length - 1) / 2) * 32))
      : at(thought as Drawing, 0, -38),
  );
/**
 * Two icons of 62 with 14 between them take 138 of the bubble's 216. The shift of 31 is half an
 * icon; asks then places the row at -38, the middle of a bubble that reaches from -78 to 2.
 */
const signs = (...icons: readonly string[]) =>
  at(
    row(
      icons.map((icon) => prop(icon, 62)),
      14,
    ),
    0,
    31,
  );
/** Where that age happens: he is in the middle of it. */
const SPOTS: readonly (Drawing | undefined)[] = [
  undefined,
  put(line(ellipse(0, 0, 300, 60), '#FFFFFF', 9), 500, 660),
  put(cel(ellipse(0, 0, 380, 92), '#8FD07A', { inside: line(ellipse(0, 0, 300, 62), '#FFFFFF', 8) }), 500, 650),
  undefined,
  undefined,
  put(
    cel('M-330,-90H330L420,130H-420z', '#C98A4E', {
      inside: line('M-400,-46H400M-400,2H400M-400,56H400', '#8A5A3C', 6),
    }),
    500,
    650,
  ),
  undefined,
];
/** Their bubbles, each in its place over the whole page: `mind14` before he has thing 14, then `glad14`. */
const THOUGHTS = Object.fromEntries(
  MINDS.flatMap((pair) =>
    pair.flatMap(([thing, thinks, sees], i) => {
      // The first of a pair sits on the left and gets 1, which puts the tip of the tail at x -34;
      // the second gets -1 and the tip at 34.
      const to = i ? -1 : 1;
      // Only the first entry is tested: one Chinese character makes the whole list text, otherwise
      // all entries are taken as icon names. So ['fish', 'house'] becomes two pictures, and a list
      // must not mix words and icons. An empty list counts as icons and leaves the bubble blank.
      const isSaid = /[\u4e00-\u9fff]/.test(thinks[0] ?? '');
      // Each thing yields two entries, so seven pages with two minds each make 28 pictures. What
      // they say afterwards is always text, on a yellow ground. Two lines stand at -54 and -22, 16
      // above and below the middle of the bubble.
      return [
        [`mind${thing}`, asks(isSaid ? thinks : signs(...thinks), to)],
        [`glad${thing}`, asks(sees, to, '#FFF3B8')],
      ];
    }),
  ),
);

/** What becomes of each age: the last picture of its page. */
const ENDS = {
  end0: scene(
    place('bedroom', { things: 'none' }),
    put(carpet, 500, 650),
    ...aghast(0),
    folk({ ...BABY, outfit: 'kid', colour: '#FFB7CB', mood: 'laugh' }, 500, 690, 1.4),
    put(hugged('#FFB7CB'), 500, 640),
  ),
  end1: scene(
    place('classroom', { things: 'furniture' }),
    put(puddle(540), 410, 680),
    folk({ ...yanLi, pose: 'floor', armsDo: ['eyes', 'eyes'], mood: 'cry' }, 400, 690, 1.35),
    folk(
      {
        ...chengNuo,
        age: 'child',
        outfit: 'school',
        wears: [['cap', '#FFD23F']],
        armsDo: ['give', undefined],
        holds: [prop('roll-of-paper', 76), undefined],
        mood: 'doubt',
        look: -1,
      },
      710,
      690,
      1.3,
    ),
    put(tearBucket, 560, 640, { scale: 1.3 }),
  ),
  end2: scene(
    place('park', { things: 'none' }),
    folk(
      { ...xuKe, hair: 'tail', outfit: 'school', mood: 'doubt', armsDo: ['think', 'hips'], look: 1 },
      290,
      660,
      0.96,
    ),
    put(bench({ width: 460 }), 640, 560, { scale: 1.1 }),
    folk(
      { ...chengNuo, hair: 'spiky', outfit: 'sport', pose: 'sit', armsDo: ['give', undefined], mood: 'love', look: -1 },
      740,
      690,
      1.12,
    ),
    put(
      stack(prop('soccer-ball', 170), prop('headphone', 196, { y: -20 }), prop('love-letter', 76, { y: 70 })),
      510,
      490,
    ),
    put(stack(straws, prop('bubble-tea', 104)), 622, 530),
  ),
  end3: scene(
    place('office', { things: 'none', time: 'night', without: ['computer'] }),
    folk({ ...boss, armsDo: ['think', 'hips'], mood: 'doubt', look: 1 }, 250, 670, 1.04),
    put(desk({ width: 520, height: 190 }), 600, 690),
    put(tucked(chengNuo, '#7CB7E8', at(bearAtWork, 0, 0, { scale: 0.9 })), 610, 446, {
      scale: 2.5,
      flip: true,
      lit: true,
    }),
    put(note(['明天的班'], { width: 190, height: 70 }), 530, 600),
  ),
  end4: scene(
    place('wedding', { things: 'none' }),
    folk({ as: 'bride', pose: 'hug', hugs: moneyBag, mood: 'smug', look: 1 }, 400, 690, 1.08),
    folk(
      {
        ...chengNuo,
        outfit: 'suit',
        colour: '#F7F5FF',
        legs: '#F7F5FF',
        wears: [['bowTie', '#3D2436']],
        pose: 'propose',
        side: 'left',
        holds: [undefined, prop('ring', 84, { y: -30 })],
        mood: 'love',
      },
      690,
      690,
      1.16,
    ),
  ),
  end5: scene(
    place('beach', { things: 'none' }),
    folk(
      {
        ...chengNuo,
        hair: 'receding',
        weight: 0.6,
        outfit: 'worker',
        colour: '#8FA86A',
        legs: '#7A6A50',
        wears: ['moustache', 'glasses'],
        pose: 'hug',
        hugs: bigFish,
        mood: 'smug',
      },
      400,
      700,
      1.1,
    ),
    folk({ ...xuKe, hair: 'bun', weight: 0.3, armsDo: ['point', 'hips'], mood: 'doubt', look: -1 }, 740, 690, 1.04),
  ),
  end6: scene(
    place('courtyard', { things: 'none' }),
    put(carpet, 500, 650),
    ...aghast(6),
    folk(
      {
        ...chengNuo,
        ...old,
        hair: 'tuft',
        wears: ['moustache', 'sunglasses'],
        outfit: 'robe',
        pose: 'floor',
        mood: 'laugh',
      },
      500,
      700,
      1.24,
    ),
    put(stack(hugged('#B03A56'), prop('peach', 110, { x: 0, y: 46 })), 500, 626, { scale: 0.94 }),
  ),
};

/**
 * The place comes first, then the ground and then the guests, so each lies over the one before.
 * Pages 1, 2 and 5 have a ground of their own in SPOTS and the others fall back to the carpet. The
 * field at is renamed where, because at is also the imported function. The figure starts calm and
 * undressed, with the mood of his age passed as beams.
 */
const pages = AGES.map(({ mood, at: where }, i) => ({
  [`bg${i}`]: scene(
    place(where, { things: i > 1 ? 'furniture' : 'none' }),
    SPOTS[i] ?? put(carpet, 500, 650),
    ...(GUESTS[i] ?? []),
    ...(i === 1 ? [put(prop('school-backpack', 84), 628, 684)] : []),
  ),
  ...dressUp(`p${i}`, '程诺', { ...bare(i), mood: 'calm', beams: mood }, PARTS[i] ?? {}),
}));

/**
 * The page objects share no background or figure names, since each carries its index.
 * Object.assign copies them into a fresh object. 69 stands after them, so the plain pole wins over
 * any picture of that name from the pages. On the banner wears replaces the whole list of the
 * body, which is why the moustache is named again beside the glasses.
 */
export default pictures('f22282', {
  ...Object.assign({}, ...pages),
  ...ENDS,
  ...THOUGHTS,
  69: prop('fishing-pole', 96),
  abacus: prop('abacus', 104),
  savings: note(['存折'], { width: 110, height: 76, colour: '#F0808E' }),
  manager: prop('cat', 96),
  banner: card.halves(
    [C.blue, [head({ age: 'baby', mood: 'happy' }), 151, 98, { scale: 1.3 }]],
    [C.orange, [head({ ...dressed(6), mood: 'happy', wears: ['glasses', 'moustache'] }), 151, 98, { scale: 1.3 }]],
    16,
  ),
});
