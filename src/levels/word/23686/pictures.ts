/** A seesaw behind the weather station at midnight: snow on his side, rain on hers. */

import {
  at,
  bust,
  C,
  card,
  cel,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  line,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  pictures,
  prop,
  rival,
  roundRect,
  stack,
} from '../../../../kit/index.ts';

const WINTER: PersonOptions = {
  age: 'old',
  hair: 'curly',
  hairColour: 'white',
  outfit: 'coat',
  colour: '#7FA8D9',
  wears: ['beard', ['beanie', '#E8F2FF']],
};
const SPRING: PersonOptions = {
  sex: 'f',
  age: 'child',
  hair: 'twin',
  hairColour: 'chestnut',
  outfit: 'dress',
  colour: '#FF9AB0',
  wears: ['flower'],
};
const KEEPER: PersonOptions = { hair: 'fringe', outfit: 'police', wears: ['glasses'] };
/** All of it belongs to the winter; spring comes over it from the right. */
const winter = ownScene(
  gradient(['#2B3566', '#8FA3CF']),
  fill(Array.from({ length: 90 }, (_, i) => ellipse((i * 71) % 990, (i * 113) % 600, 5 + (i % 4))).join(''), '#FFFFFF'),
  cel('M-20,560Q200,520 420,560T1020,560V800H-20z', '#F4F8FF', { shade: '#CBD8EE' }),
);
const spring = ownScene(
  gradient(['#5FB4D9', '#D6F2C9']),
  line(
    Array.from({ length: 40 }, (_, i) => `M${20 + ((i * 97) % 970)},${(i * 61) % 520}l-10,30`).join(''),
    '#FFFFFF',
    5,
  ),
  cel('M0,560Q200,530 420,560T1020,560V800H0z', '#9FCB7A', {
    inside: fill(ellipse(180, 650, 70, 14) + ellipse(700, 660, 70, 14), '#BFE0EE'),
  }),
  [60, 170, 290, 410, 520, 640, 760].map((x, i) =>
    prop(['seedling', 'tulip', 'herb', 'blossom'][i % 4] ?? 'herb', 62, { x, y: 560 + (i % 2) * 14 }),
  ),
);
/** As wide as the picture; origin where it turns. */
const plank = (half: number) =>
  cel(roundRect(-half, -13, half * 2, 26, 8), '#E2A055', {
    inside: line(`M${-half + 20},-2H${-half * 0.2}M${half * 0.1},5H${half - 24}`, '#B87A38', 4),
  });
const ridge = cel('M-70,120L-16,10H16L70,120z', '#7A8BB8', { inside: line('M-90,90H90', '#5E6E9C', 8) });
const snowSack = cel('M-76,-6Q-84,-70 -30,-78Q0,-98 34,-78Q86,-66 76,-4Q70,46 0,48Q-70,46 -76,-6z', '#FFFFFF', {
  shade: '#CBD8EE',
});
const scarfed = (x: number, y: number, colour: string) =>
  stack(
    prop('seedling', 56, { x, y: y - 22 }),
    cel(roundRect(x - 14, y - 10, 28, 12, 6), colour, { line: 3.5 }),
    cel(roundRect(x + 4, y - 2, 10, 20, 4), colour, { line: 3.5 }),
  );
/** What was under the snow in his lap: kept warm all winter. */
const nursery = stack(
  scarfed(-48, -30, C.red),
  scarfed(48, -32, C.blue),
  scarfed(0, -46, C.yellow),
  cel('M-82,-22H82L66,44Q0,56 -66,44z', '#C98A4E', { inside: line('M-80,0H80M-76,22H76', '#9A6438', 5) }),
  cel(roundRect(-24, -14, 48, 50, 14), '#E8455E', {
    line: 4,
    inside: line('M-10,-4v28M0,-4v28M10,-4v28', '#B82E48', 4),
  }),
  cel(roundRect(-9, -28, 18, 16, 4), '#FFE08A', { line: 4 }),
);
const level = cel(roundRect(-84, -13, 168, 26, 5), C.yellow, {
  inside: stack(fill(roundRect(-26, -8, 52, 16, 8), '#A8F0B4'), fill(ellipse(12, -1, 6), '#FFFFFF')),
});
const seesaw = stack(at(ridge, 0, 0, { scale: 1.8 }), at(plank(430), 0, 6, { turn: 27 }));
const tipped = ownScreen(
  gradient(['#4FB0E0', '#E4F8D8']),
  prop('sun', 130, { x: 770, y: 520 }),
  fill('M-20,1040Q240,960 520,1040T1020,1020V1800H-20z', '#B4DB92'),
  cel('M-20,1130Q240,1080 520,1130T1020,1120V1800H-20z', '#8FC56C'),
  at(stack(prop('snowman', 150), prop('luggage', 70, { x: 70, y: 44 })), 600, 960),
  prop('kite', 120, { x: 560, y: 560 }),
  prop('bird', 76, { x: 690, y: 700 }),
);

export default pictures('f23686', {
  bg: winter,
  spring,
  plank: plank(330),
  ridge,
  panguan: rival('值班员', { ...KEEPER, mood: 'doubt', pose: 'hold', holds: [undefined, at(level, -30, 0)] }),
  laotou: rival(
    '冬大爷',
    { ...WINTER, pose: 'sit', armsDo: ['hug', 'hug'], hugs: snowSack, look: 1, shadow: false },
    { head: ['doubt', 'calm', 'shy', 'sad'] },
  ),
  nv: rival('小春', {
    ...SPRING,
    mood: 'happy',
    pose: 'sit',
    armsDo: ['up', 'hold'],
    look: -1,
    shadow: false,
    holds: [prop('cherry-blossom', 80), undefined],
  }),
  tipped,
  seesaw,
  /** It has got into his beard, and his feet like it. */
  dong: guest('冬大爷', {
    ...WINTER,
    mood: 'shy',
    pose: 'sit',
    tilt: 7,
    armsDo: ['hug', 'hug'],
    legsDo: [undefined, { to: [84, 60] }],
    hugs: nursery,
    look: 1,
    shadow: false,
  }),
  blooms: stack(
    prop('blossom', 46, { x: -40, y: 44, line: 3 }),
    prop('tulip', 44, { x: 42, y: 42, line: 3 }),
    prop('cherry-blossom', 40, { x: 2, y: 68, line: 3 }),
    prop('empty-nest', 128, { x: 6, y: -110 }),
    prop('hatching-chick', 74, { x: 6, y: -150 }),
  ),
  chun: guest('小春', {
    ...SPRING,
    mood: 'laugh',
    pose: 'sit',
    armsDo: ['up', 'hold'],
    look: -1,
    shadow: false,
    holds: [prop('key', 80), undefined],
  }),
  keeper: guest('值班员', { ...KEEPER, mood: 'happy', shows: note(['交班'], { width: 130, height: 84 }) }),
  meadow: stack(
    [-330, -250, -170, -80, 20, 110, 210, 300, 370].map((x, i) =>
      prop(['tulip', 'blossom', 'herb'][i % 3] ?? 'herb', 84, { x, y: (i % 2) * 20 }),
    ),
  ),
  sign1: prop('lady-beetle', 52, { x: 34, y: -72, turn: -30 }),
  sign2: stack(cel(ellipse(0, 22, 70, 22), '#8FD0F2', { line: 5 }), prop('duck', 76, { y: -10 })),
  sign3: stack(prop('snowman', 120), prop('luggage', 56, { x: 56, y: 30 })),
  sign4: prop('bird', 60, { x: 84, y: 40 }),
  sign5: stack(
    prop('bear', 84),
    prop('toothbrush', 50, { x: 40, y: 12 }),
    cel('M-66,62Q-60,18 0,24Q60,18 66,62z', '#F4F8FF', { shade: '#CBD8EE' }),
  ),
  sign6: prop('kite', 92),
  sign7: prop('tulip', 64),
  sign8: stack(
    cel('M-40,-6V34H40V-6z', '#A9744A', { line: 5 }),
    cel(ellipse(0, -8, 40, 14), '#E3B988', { line: 5, inside: line(ellipse(0, -8, 20, 7), '#B8865A', 4) }),
    prop('seedling', 54, { y: -40 }),
  ),
  sign9: stack(prop('key', 64), prop('seedling', 46, { x: 14, y: -34 })),
  stamp: stack(cel(roundRect(-12, -60, 24, 50, 8), '#B8763A'), cel(roundRect(-40, -14, 80, 30, 6), '#E0342A')),
  head1: head(WINTER),
  head2: head(SPRING),
  banner: card.plain(
    card.ground('night', '#7FA8D9'),
    [bust({ ...WINTER, pose: 'hug', hugs: snowSack, mood: 'doubt', look: 1 }, 150), 150, 196, { scale: 0.68 }],
    [prop('seedling', 56), 196, 110, { turn: 14 }],
    [prop('lady-beetle', 40), 122, 30, { turn: -30 }],
  ),
});
