/** A stall by the underground on a night of snow, seen by who cooks: four guests, and what one takes for a fur hat. */
import {
  arm,
  at,
  awning,
  banknote,
  C,
  capped,
  card,
  cel,
  centred,
  type Drawing,
  ellipse,
  fill,
  fit,
  glow,
  guest,
  headOf,
  INK,
  line,
  type PersonOptions,
  path,
  pictures,
  place,
  polygon,
  prop,
  put,
  rig,
  rigOf,
  rod,
  roundRect,
  scene,
  stack,
  tofu,
  words,
} from '../../../../kit/index.ts';

/**
 * The level plays these names in turn: animation2 while a guest asks, animation while he waits for
 * his food, animation3 as he takes the bag, animation4 or animation5 with his answer, and
 * animation6 or animation7 from then on. Only animation3 is waited for, as its end starts the
 * answer.
 */
const MOVES_ = {
  animation: 'idle',
  animation2: 'talk',
  animation3: 'give',
  animation4: 'win',
  animation5: 'sad',
  animation6: ['idle', 'happy'],
  animation7: ['idle', 'sad'],
} as const;
/**
 * The numbers are the ids used in the orders, the trays and the plates, so a food has to keep its
 * number everywhere. 2, 5, 8 and 49 are in no order and are there to be packed by mistake.
 */
const FOOD: Record<number, Drawing> = {
  2: centred(tofu(70)),
  3: prop('bone', 84),
  4: prop('rice-cake', 84),
  5: prop('hot-pepper', 80),
  6: prop('broccoli', 80),
  7: prop('ear-of-corn', 84),
  8: prop('brown-mushroom', 78),
  9: prop('poultry-leg', 84),
  11: prop('potato', 80),
  12: prop('eggplant', 84),
  13: prop('garlic', 80),
  44: prop('egg', 74),
  49: prop('bread', 78),
  59: prop('hot-dog', 84),
};

/** Everything here comes on a stick. */
const skewered = (food: Drawing) => stack(rod('M-44,46L40,-44', '#E3B26A', 5, { line: 3 }), food);

/** The bar runs round the cook: its top from the far side to both edges, and within it the trays. */
const ring = (rx: number, ry: number) => ellipse(0, 330, rx, ry);
/**
 * Both rings have their middle at y 330, so the outer one reaches up to -40 and the inner one to
 * 62, and the counter is 102 deep in the middle. The last fill has its middle 20 lower than the
 * ring around it, which leaves a dark rim along the far side as the inner wall.
 */
const bar = stack(
  cel(ring(432, 370), '#D9895A', { inside: fill(ring(432, 352), '#E9A070') }),
  cel(ring(356, 268), '#7A4436', { inside: fill(ellipse(0, 350, 356, 268), '#94563F') }),
);
/**
 * Two rows of seven, 103 apart across and 120 down, the same steps as the places of the foods in
 * the scene. The first tray starts at -357 and is 96 wide, so its middle is at -309, just where
 * the first food lies. Change one grid and the other has to follow.
 */
const trays = [0, 1].flatMap((row) =>
  [0, 1, 2, 3, 4, 5, 6].map((i) =>
    cel(roundRect((i - 3) * 103 - 48, 222 + row * 120, 96, 108, 12), '#C9D3E6', {
      line: 4,
      inside: fill(roundRect((i - 3) * 103 - 40, 236 + row * 120, 80, 90, 8), '#EEF3FB'),
    }),
  ),
);

/** The way down to the trains, whence they all come. */
const underground = stack(
  cel('M-150,0V-150Q-150,-176 -124,-176H124Q150,-176 150,-150V0z', '#5C6FB0'),
  fill('M-122,0V-116H122V0z', '#FFE7A0'),
  [0, 1, 2, 3].map((i) => fill(path`M${-122 + i * 12},${-20 - i * 20}h${244 - i * 24}v9h${i * 24 - 244}z`, '#E2B765')),
  cel(roundRect(-70, -206, 140, 56, 12), C.blue),
  at(words('地铁', 40, { colour: '#FFFFFF' }), 0, -178),
);
/**
 * The post runs up to -66 and the seat covers -92 to -58, so the joint is hidden. The snow comes
 * last to lie on top of the seat.
 */
const stool = stack(
  rod('M0,14V-66', '#AEB9CC', 13),
  cel(roundRect(-60, -92, 120, 34, 17), '#D8434F'),
  cel(
    'M-56,-80Q-60,-106 -28,-104Q-4,-118 20,-106Q58,-110 56,-80Q36,-72 20,-80Q0,-70 -20,-80Q-40,-72 -56,-80z',
    '#FFFFFF',
    {
      line: 4,
    },
  ),
);

/**
 * The same man is drawn three times, as a guest, in the closing scene and on the card in his
 * wallet. Only his mood differs, so a change of looks belongs here.
 */
const LATE: PersonOptions = { hair: 'fringe', outfit: 'shirt', wears: ['glasses'] };
/**
 * The seven black keys are spread evenly around 0. They start at -94, just above the white strip's
 * edge at -92, so no gap shows over them. The level brings the piano in together with pan and
 * leaves it there.
 */
const piano = capped(
  stack(
    cel(roundRect(-88, -200, 176, 200, 8), '#3F3A5C', { inside: fill(roundRect(-72, -184, 144, 84, 6), '#57507A') }),
    cel(roundRect(-94, -92, 188, 30, 5), '#FFFFFF', {
      inside: line([-70, -46, -23, 0, 23, 46, 70].map((x) => path`M${x},-94v20`).join(''), INK, 10),
    }),
  ),
  '#FFFFFF',
  12,
);

/** A dog at table, both paws on the edge. */
const dog = (...more: Drawing[]) =>
  stack(
    cel('M-62,40Q-74,-50 -36,-86H36Q74,-50 62,40z', '#F7C99A', { inside: fill(ellipse(0, 10, 34, 60), '#FFF1DF') }),
    prop('dog-face', 172, { y: -146 }),
    ...more,
    [-1, 1].map((side) =>
      stack(
        cel(ellipse(side * 52, 12, 27, 20), '#FFE3C2'),
        line(path`M${side * 52 - 8},12v12M${side * 52 + 8},12v12`, INK, 4),
      ),
    ),
  );
/**
 * Handed to the dog as an extra, it is painted over the body and chin but under the paws.
 */
const napkin = stack(
  cel('M-50,-84Q0,-58 50,-84L34,-4Q0,10 -34,-4z', '#FFFFFF', { line: 5 }),
  prop('bone', 40, { y: -36, line: 2.5 }),
);

/** What he looks for in both pockets: it has his face in it. */
const wallet = stack(
  at(banknote('100', { width: 92 }), 76, -8, { turn: -24 }),
  at(banknote('100', { width: 92 }), 80, 14, { turn: 6 }),
  cel('M-96,-34H0V42H-84Q-96,42 -96,30z', '#8A4B2E'),
  cel('M0,-34H96V30Q96,42 84,42H0z', '#A35C38'),
  cel(roundRect(-84, -24, 70, 56, 5), '#DDF1FF', { line: 4 }),
  at(fit(headOf({ ...LATE, mood: 'calm' }), 50, 48), -49, 4),
);

/** Lips and teeth over what a dog brings. */
const bite = stack(
  [-15, 15].map((x) => cel(polygon([x - 7, -100], [x + 7, -100], [x, -80]), '#FFFFFF', { line: 3 })),
  [-15, 15].map((x) => cel(ellipse(x, -106, 19, 13), '#FFF1DF', { line: 4 })),
  fill(ellipse(0, -118, 13, 9), INK),
);

/** Two strokes of a paw in soy sauce. */
const sauce = stack(
  fill('M-96,6Q-92,-34 -30,-36Q30,-50 84,-30Q112,-4 70,22Q0,40 -60,32Q-92,30 -96,6z', '#6B3A22', { opacity: 0.28 }),
  line('M-78,8Q-82,-14 -58,-14H-22Q2,-14 0,6Q0,22 -20,22H-58Q-76,22 -78,8z', '#4A2314', 7),
  line('M-62,4q8,-10 16,0t16,0t14,0', '#4A2314', 5),
  line(
    'M32,-6Q18,-20 30,-26Q42,-28 44,-14L74,-6Q84,-18 92,-10Q98,0 86,6Q92,18 80,20Q70,20 70,8L40,0Q32,8 26,2Q22,-4 32,-6z',
    '#4A2314',
    6,
  ),
);
/**
 * Foods stand 42 apart around the middle: three of them at -42, 0 and 42, two at -21 and 21. A
 * number without a drawing leaves its place empty and does not fail.
 */
const plate = (...food: number[]) =>
  stack(
    cel(ellipse(0, 6, 66, 22), '#FFFFFF', { inside: line(ellipse(0, 6, 50, 14), '#8FC7F2', 4) }),
    food.map((id, i) => at(FOOD[id] ?? stack(), (i - (food.length - 1) / 2) * 42, -14, { scale: 0.68 })),
  );
/**
 * One drawing serves twice: as the bag that is dragged to the guest, and smaller as the one left
 * unopened before a guest who got the wrong food.
 */
const bag = stack(
  cel('M-52,-46H52L60,62H-60z', '#E8C79A', { inside: line('M-60,-18H60', '#C99A62', 5) }),
  rod('M-24,-46Q-24,-82 0,-82Q24,-82 24,-46', '#C99A62', 5),
  at(words('趁热', 34, { colour: '#7A4632' }), 0, 20),
);

/**
 * The stall by day of play and the way home share this street, so both show the same night.
 * Whatever is passed in is painted after the entrance and so stands before it.
 */
const street = (...more: Parameters<typeof scene>[1][]) =>
  scene(
    place('street', { size: 'full', time: 'night', weather: 'snow', things: 'none' }),
    put(glow(300, '#FFD98A'), 500, 700, { lit: true }),
    put(underground, 500, 800, { lit: true }),
    ...more,
  );

/**
 * The keys are the names by which the scene asks for its pictures. The five plates repeat the
 * orders of the level by hand, so a changed order needs its plate changed as well. The bowl comes
 * in two halves for the food to lie between them. The smoke must keep a move called dd, since the
 * bag appears only when that has ended. The dog needs all seven names of the other guests' moves,
 * although they mean other motions for him; ears is the same dog without any.
 */
export default pictures('f23587', {
  bg: street(put(awning(800, C.red), 500, 440, { lit: true })),
  stool,
  nan: rig({ ...LATE, mood: 'sick' }, MOVES_),
  home: street(),
  /** He has found it, and who found it. */
  found: guest('加班的人', {
    ...LATE,
    mood: 'cry',
    pose: 'kneel',
    side: 'right',
    armsDo: [undefined, { to: [104, 176] }],
    holds: [undefined, prop('bone', 120, { y: -40, turn: -45 })],
  }),
  finder: stack(
    cel('M60,0Q120,-30 112,-90Q150,-50 120,10z', '#F7C99A'),
    [-1, 1].map((side) => cel(ellipse(side * 64, 0, 40, 34), '#F7C99A')),
    dog(napkin),
    at(wallet, 8, -62, { scale: 0.8, turn: 7 }),
    bite,
  ),
  jianshen: rig({ hair: 'crew', outfit: 'sport', strong: true, skin: 'tan', wears: [['headband', C.red]] }, MOVES_),
  zhuixing: rig({ sex: 'f', hair: 'twin', outfit: 'hoodie', colour: C.purple, legs: '#D9A83A', mood: 'love' }, MOVES_),
  pan: rig({ hair: 'receding', outfit: 'worker', weight: 0.8, wears: [['neckTowel', '#FFFFFF']] }, MOVES_),
  piano,
  gou: rigOf(dog(), {
    animation: 'breathe',
    animation2: 'breathe',
    animation3: 'breathe',
    animation4: 'bounce',
    animation5: 'shake',
    animation6: 'breathe',
    animation7: 'still',
  }),
  ears: dog(),
  bar,
  trays: stack(trays),
  bowlBack: cel(ellipse(0, -10, 112, 30), '#D5DEEE', { inside: fill(ellipse(0, 2, 112, 28), '#B9C6DD') }),
  bowl: cel('M-112,-10Q0,46 112,-10Q96,72 50,78H-50Q-96,72 -112,-10z', '#F7F9FF', {
    inside: line('M-110,12Q0,64 110,12', C.blue, 8),
  }),
  ...Object.fromEntries(Object.entries(FOOD).map(([id, food]) => [id, skewered(food)])),
  plate1: plate(13, 44),
  plate2: plate(9, 6, 7),
  plate3: plate(11, 12),
  plate4: plate(59, 4),
  plate5: plate(59, 3),
  sauce,
  bag,
  pack: stack(
    cel(roundRect(-62, -44, 124, 88, 20), C.green),
    at(words('打包', 42, { colour: '#FFFFFF', line: 5 }), 0, 0),
  ),
  yanwu: rigOf(prop('dashing-away', 150), { dd: 'pop' }),
  banner: card.plain(
    card.ground('night', '#3A2F78'),
    [glow(120, '#FFD98A'), 130, 90],
    [dog(napkin), 118, 158, { scale: 0.62 }],
    [cel('M-10,160H330V220H-10z', '#E9A070'), 0, 0],
    [arm('fist', { sleeve: C.red, holds: prop('hot-dog', 130, { turn: -30 }) }), 236, 112, { flip: true, scale: 0.62 }],
  ),
});
