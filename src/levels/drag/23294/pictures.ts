/** A hospital corridor on Monday: no queue, only fourteen people with one question, and a coat over the sign that answers it. */
import {
  arm,
  at,
  bundle,
  buns,
  C,
  cage,
  card,
  cel,
  clothes,
  type Drawing,
  door,
  ellipse,
  fill,
  fit,
  framed,
  guest,
  line,
  live,
  ownScreen,
  type PersonOptions,
  person,
  pictures,
  plaque,
  portrait,
  prop,
  put,
  roundRect,
  slipper,
  stack,
  stool,
  thermos,
  waitingSeats,
  waterCooler,
  words,
} from '../../../../kit/index.ts';

/** Who they are, and what they hold: in a hand, and how large there. */
const PEOPLE: readonly (readonly [PersonOptions, Drawing?, number?])[] = [
  [{ sex: 'f', age: 'old', hair: 'bun', outfit: 'coat', mood: 'calm' }, thermos(90), 1.5],
  [{ sex: 'f', hair: 'curly', outfit: 'flowered', wears: ['glasses'], mood: 'happy' }, prop('yarn', 62), 1.6],
  [{ age: 'old', hair: 'bald', outfit: 'tang', wears: ['longBeard'] }, prop('white-cane', 70), 2.2],
  [{ sex: 'f', hair: 'tail', outfit: 'dress', mood: 'shy' }, bundle({ mood: 'cry' }), 1.5],
  [{ hair: 'receding', outfit: 'shirt', mood: 'sleep' }, prop('newspaper', 66), 2],
  [{ hair: 'spiky', outfit: 'pyjamas', mood: 'laugh' }, slipper(84, C.blue), 1.3],
  [{ hair: 'short', outfit: 'checked', wears: [['cap', '#E0453A']], mood: 'smug' }, prop('baseball-cap', 60), 1.7],
  [{ hair: 'none', outfit: 'hoodie', colour: '#9B78F0', mood: 'wink' }],
  [{ age: 'child', hair: 'fringe', outfit: 'school', mood: 'happy' }, buns(1, 60), 1.3],
  [
    { age: 'old', hair: 'curly', hairColour: 'white', outfit: 'vest', wears: ['sunglasses'] },
    cage(100, prop('bird', 56)),
    1.3,
  ],
  [{ sex: 'f', hair: 'bob', hairColour: 'red', outfit: 'suit', mood: 'talk' }, prop('mobile-phone', 60), 1.3],
  [{ hair: 'crew', skin: 'tan', outfit: 'vest', weight: 0.8, mood: 'doubt' }, prop('watermelon', 90), 1.6],
  [
    {
      sex: 'f',
      age: 'teen',
      hair: 'long',
      outfit: 'hoodie',
      colour: '#FFCB3D',
      wears: ['headphones'],
      mood: 'happy',
    },
  ],
  [{ hair: 'short', outfit: 'tee', colour: '#5CC94C', wears: ['bandage'], mood: 'cry', pose: 'cheeks' }],
];
/** All wait with their knees together. */
const seated = ([look, thing, size = 1]: (typeof PEOPLE)[number], i: number) =>
  live(
    `位${i + 1}` as 'boss',
    {
      ...look,
      pose: 'sit',
      legsDo: [{ to: [16, 4] }, { to: [-16, 4] }],
      armsDo: look.pose ? ['cheeks', 'cheeks'] : [undefined, { to: [46, 150] }],
      ...(thing ? { holds: [undefined, at(thing, 0, 0, { scale: size })] } : {}),
    } as PersonOptions,
  );
/**
 * Keys run from 1 to 14, the numbers that `notes` in index.ts uses. Persons 8, 13 and 14 have no
 * thing, so `portrait` gets undefined there; only the fourteenth has a pose and so gets `below`.
 */
const portraits = Object.fromEntries(
  PEOPLE.map(([look, thing], i) => [i + 1, portrait(look, thing, look.pose ? { below: 60 } : undefined)]),
);

/** The hospital had seven chairs; for the others there are stools. */
const low = stool({ width: 86, colour: '#A9C4DC' });
/**
 * One chair drawing serves seven places. Its back starts at y -62 and its legs end at 56, but
 * `seat` measures the finished drawing, so these numbers may change without a new offset there.
 */
const joined = stack(
  cel(roundRect(-41, -62, 82, 74, 14), '#F2A65A', { line: 4.5 }),
  cel(roundRect(-44, 8, 88, 18, 8), '#FFB96E', { line: 4.5 }),
  line('M-30,28V56M30,28V56', '#3D2436', 7),
);
/**
 * Stacks from back to front: the shadow, the seat itself, then the white disc with the place
 * number. The index counts from 0 and the number from 1, so `seat(0)` shows 1 and is exported as
 * `back1`.
 */
const seat = (i: number) => {
  // Indexes 0 to 6 get the chair, 7 to 13 the stool fitted into 74 by 84. `feet` in scene.ts
  // changes rows at the same 7, so the two limits have to stay equal.
  const drawn = i < 7 ? joined : fit(low, 74, 84);
  // The shift centres either drawing on x 0 and puts its bottom at y 58, whatever its own box is.
  // A box with x -44 and width 88 moves by 44 - 44 = 0; one with y -62 and height 118 moves by 58
  // + 62 - 118 = 2, so its bottom goes from 56 to 58.
  return stack(
    fill(ellipse(0, 56, 42, 7), '#3D2436', { opacity: 0.18 }),
    at(drawn, -drawn.x - drawn.width / 2, 58 - drawn.y - drawn.height),
    at(stack(cel(ellipse(0, 0, 16), '#FFFFFF', { line: 3.5 }), words(String(i + 1), 20)), 0, -22),
  );
};
/**
 * The sign is a picture apart from `corridor`, so that scene.ts can lay the coat over it and the
 * `coat` rule in index.ts can slide the coat away while sign and wall stay.
 */
const toilets = plaque('厕所', 46, { colour: '#3F86A8' });
const coat = clothes({ outfit: 'coat' }, 'hook', 'top');
/**
 * Floor lines spread towards the front: for x 2 the line runs from 104 at y 30 to 260 at y 400,
 * and the gaps between the cross lines grow from 60 to 90 to 110. The door is painted into the
 * wall here, while scene.ts lays a `door` node over it at the same x of 318, so moving one means
 * moving the other.
 */
const corridor = framed(
  stack(
    fill('M-500,-400H500V40H-500z', '#E8F4EF'),
    fill('M-500,-110H500V30H-500z', '#A9D8C6'),
    line('M-500,-110H500', '#7FBFA8', 5),
    fill('M-500,30H500V400H-500z', '#CFE0EC'),
    line(
      [-8, -6, -4, -2, 0, 2, 4, 6, 8].map((x) => `M${x * 52},30L${x * 130},400`).join('') +
        [70, 130, 220, 330].map((y) => `M-500,${y}H500`).join(''),
      '#AFC6D8',
      3,
    ),
    line('M-500,30H500', '#6B9C92', 6),
    at(door({ width: 104, height: 210, colour: '#5FBFB4' }), 318, 34),
    at(plaque('门诊', 28, { colour: '#3F86A8' }), 318, -216),
  ),
  -500,
  -400,
  1000,
  800,
);

/** The same thirteen, before the one door that nobody had seen: in two rows, and nobody lets anybody pass. */
const KNOT: readonly (readonly [who: number, x: number, y: number])[] = [
  [10, -226, -66],
  [2, -150, -74],
  [7, -78, -66],
  [13, -4, -76],
  [3, 68, -66],
  [11, 144, -62],
  [6, -246, 34],
  [1, -180, 24],
  [8, -112, 36],
  [5, -46, 26],
  [12, 24, 36],
  [4, 92, 28],
  [9, 148, 44],
];
/**
 * `knot` picks from these by `(i * 5) % 6`, which gives 0, 5, 4, 3, 2, 1 and then 0 again. Since 5
 * and 6 share no factor, six neighbours in the list get six different moods; a length that is a
 * multiple of 5 would give everybody the first one.
 */
const STRAIN = ['scared', 'sick', 'shock', 'cry', 'dizzy', 'angry'] as const;
/**
 * `who` counts from 1, hence `who - 1`; number 14 is not in `KNOT` and is drawn as `left` instead.
 * The look is spread first, so the strained mood and the new arms and legs win over it. Those
 * right of the middle look and lean left, the others right. The upper row comes first in the list,
 * so the lower row is painted over it.
 */
const knot = stack(
  KNOT.map(([who, x, y], i) =>
    at(
      person({
        ...PEOPLE[who - 1]?.[0],
        mood: STRAIN[(i * 5) % STRAIN.length] ?? 'sick',
        look: x > 0 ? -1 : 1,
        armsDo: i % 3 === 1 ? ['up', { to: [14, 140] }] : [{ to: [-14, 140] }, { to: [14, 140] }],
        legsDo: [{ to: [14, 4] }, { to: [-14, 4] }],
      }),
      x,
      y,
      { scale: 0.54, turn: x > 0 ? -5 : 5 },
    ),
  ),
);
/** Somebody was quicker, and needs something. */
const occupied = stack(
  at(door({ width: 200, height: 400, colour: '#5E9BD0' }), 0, 0),
  fill('M82,-398H100V0H82z', '#2E2A58'),
  at(
    arm('fist', {
      sleeve: '#9B78F0',
      length: 84,
      holds: stack(cel(roundRect(-24, -15, 74, 30, 5), '#C9A070'), cel(ellipse(50, 0, 9, 15), '#7A5638', { line: 4 })),
    }),
    172,
    -262,
  ),
  at(plaque('有人', 40, { colour: '#E0453A' }), -14, -318),
);
/** Here went all of it. */
const dry = stack(
  waterCooler(),
  cel('M-30,-176V-236Q-30,-262 -14,-268H14Q30,-262 30,-236V-176z', '#F2FAFD', {
    inside: fill('M-40,-184H40V-170H-40z', '#7CCBFF'),
  }),
  [-58, -44].map((x, i) =>
    at(cel('M-11,-26H11L8,0H-8z', '#FFFFFF', { line: 4 }), x, i === 1 ? 10 : 4, { turn: i === 1 ? 80 : 0 }),
  ),
);

/**
 * The keys are what scene.ts asks for by name: `sits1` to `sits14` for the seated people, and
 * `knot`, `bench`, `left`, `doctor` and `dry`, which its last scene places over `end`. A renamed
 * key has to change in both. `end` holds just the room, with the floor starting at 930 and the
 * occupied door standing at 934. `knot` is drawn once and used again, smaller, in the banner.
 */
export default pictures('f23294', {
  wall: corridor,
  /** On the sign hangs a coat; one sees its end. */
  toilets,
  coat: at(coat, 0, 0, { scale: 0.7 }),
  cooler: fit(dry, 92, 170),
  dry,
  ...Object.fromEntries(PEOPLE.map((one, i) => [`sits${i + 1}`, seated(one, i)])),
  ...Object.fromEntries(PEOPLE.map((_, i) => [`back${i + 1}`, seat(i)])),
  ...portraits,
  end: ownScreen(
    fill('M0,0H1000V930H0z', '#E8F4EF'),
    fill('M0,700H1000V930H0z', '#A9D8C6'),
    line('M0,700H1000', '#7FBFA8', 7),
    fill('M0,930H1000V1750H0z', '#CFE0EC'),
    line(
      [-6, -4, -2, 0, 2, 4, 6].map((x) => `M${500 + x * 90},930L${500 + x * 230},1750`).join('') +
        [990, 1080, 1210, 1380].map((y) => `M0,${y}H1000`).join(''),
      '#AFC6D8',
      4,
    ),
    line('M0,930H1000', '#6B9C92', 8),
    put(occupied, 370, 934),
    put(plaque('厕所', 56, { colour: '#3F86A8' }), 370, 482),
    put(door({ width: 200, height: 420, colour: '#5FBFB4' }), 780, 960),
    put(plaque('门诊', 44, { colour: '#3F86A8' }), 780, 500),
  ),
  knot,
  bench: stack(
    at(waitingSeats({ count: 4, colour: '#F2A65A' }), 0, 0, { scale: 1.4 }),
    at(thermos(120), -180, -170),
    at(cage(130, prop('bird', 70)), -60, -180),
    at(prop('watermelon', 110), 60, -160),
  ),
  left: guest('患者', {
    ...PEOPLE[13]?.[0],
    pose: 'sit',
    mood: 'scared',
    look: 1,
    armsDo: ['cheeks', { to: [36, 100] }],
  } as PersonOptions),
  /** Who is next? Nobody knows. */
  looks: live('doctor', { mood: 'doubt', look: -1, armsDo: ['wave', 'hips'] }),
  /** She has him by the shoulder. */
  doctor: live('doctor', { mood: 'happy', look: -1, armsDo: [{ to: [-98, 122] }, 'hips'] }),
  banner: card.plain('#8FCBB4', [knot, 156, 196, { scale: 0.66 }]),
});
