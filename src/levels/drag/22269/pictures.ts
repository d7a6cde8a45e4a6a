/** The lobby of a family hotel, over a guest's hat: twelve strangers in uniform, who have the same ears. */
import {
  at,
  bust,
  card,
  cel,
  clipTo,
  coin,
  counter,
  type Drawing,
  ellipse,
  featherDuster,
  fill,
  fit,
  framed,
  guest,
  houseDoors,
  INK,
  ladle,
  line,
  onFeet,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  pram,
  prop,
  roundRect,
  silhouette,
  stack,
  standIn,
  table,
  throne,
  throng,
  traced,
  window,
  yardTap,
} from '../../../../kit/index.ts';
import { FLOORS, POSTS, SCALE } from './posts.ts';

/** They all have them from great-grandmother. */
const EARS = { ears: 2.2 } as const;

/** Who they are, and what they came for. */
const STAFF: Readonly<Record<number, readonly [name: string, look: PersonOptions, thing: Drawing]>> = {
  16: [
    '老板',
    { hair: 'short', outfit: 'suit', colour: '#2F4B9B', wears: ['glasses'], mood: 'smug' },
    prop('briefcase', 60),
  ],
  1: ['前台', { sex: 'f', hair: 'tail', outfit: 'doorman', colour: '#E0453A', mood: 'happy' }, prop('old-key', 70)],
  2: ['大厨', { as: 'cook', weight: 0.8, mood: 'laugh', wears: ['moustache'] }, ladle(90)],
  3: ['修理工', { hair: 'crew', outfit: 'worker', wears: ['soot'], mood: 'doubt' }, prop('wrench', 70)],
  4: [
    '会计',
    { sex: 'f', hair: 'bun', outfit: 'suit', colour: '#9B78F0', wears: ['glasses'], mood: 'calm' },
    coin('', 60),
  ],
  5: ['保安', { as: 'guard', mood: 'scared' }, prop('flashlight', 70)],
  6: [
    '门童',
    { as: 'doorman', age: 'old', hairColour: 'white', wears: ['moustache'], mood: 'calm' },
    prop('luggage', 70),
  ],
  7: ['司机', { as: 'conductor', mood: 'wink' }, prop('wheel', 66)],
  8: ['采购', { hair: 'fringe', outfit: 'checked', colour: '#5CC94C', mood: 'laugh' }, prop('leafy-green', 74)],
  9: ['客房', { sex: 'f', hair: 'bun', hairColour: 'chestnut', outfit: 'cleaner', mood: 'happy' }, featherDuster(90)],
  10: [
    '洗碗的',
    { sex: 'f', age: 'old', hair: 'bun', outfit: 'apron', colour: '#35BDB2', mood: 'smug' },
    prop('sponge', 66),
  ],
  11: [
    '实习生',
    { sex: 'f', age: 'old', hair: 'bun', hairColour: 'white', outfit: 'school', wears: ['glasses'], mood: 'shy' },
    prop('seedling', 60),
  ],
};

const [UPPER, MIDDLE, GROUND] = FLOORS.map((y) => -y) as [number, number, number];
const GOLD = '#F2C14E';
/** A floor with its rail; the stairs leave a gap. */
const gallery = (y: number, from: number, to: number) =>
  cel(path`M${from},${y - 4}H${to}V${y + 16}H${from}z`, '#B5504A', {
    line: 5,
    inside: line(path`M${from},${y + 3}H${to}`, GOLD, 5),
  });
const stands = (thing: Drawing, x: number, y: number) => at(onFeet(thing), x, y);
const plates = stack(
  Array.from({ length: 7 }, (_, i) => cel(ellipse((i % 3) * 5 - 5, -10 - i * 13, 38, 10), '#FFF6E3', { line: 3.5 })),
  prop('bubbles', 40, { x: 26, y: -24 }),
);

const lobby = framed(
  stack(
    fill('M-500,-400H500V400H-500z', '#F6DDB8'),
    fill(Array.from({ length: 13 }, (_, i) => path`M${i * 80 - 500},-400h36v800h-36z`).join(''), '#F0CFA2'),
    fill(path`M-500,${GROUND}H500V400H-500z`, '#C98A6A'),
    line(path`M-500,${GROUND}H500`, INK, 5),
    // A flight of red carpet up to the boss.
    cel(path`M-62,${MIDDLE}H62L112,${GROUND + 12}H-112z`, '#E8D3C0', {
      line: 5,
      inside: stack(
        fill(path`M-40,${MIDDLE}H40L74,${GROUND + 12}H-74z`, '#D8404A'),
        line([1, 2, 3, 4, 5, 6].map((i) => path`M-120,${MIDDLE + i * 32}H120`).join(''), '#8E2A3A', 4),
      ),
    }),
    gallery(UPPER, -400, -104),
    gallery(UPPER, 104, 400),
    gallery(MIDDLE, -400, 400),
    stands(prop('bed', 130), -212, UPPER - 4),
    stands(stack(at(table({ width: 104, height: 60 }), 0, 0), prop('abacus', 66, { y: -90 })), 216, UPPER - 4),
    stands(prop('police-car-light', 50), 292, UPPER - 4),
    stands(prop('pot-of-food', 96), -238, MIDDLE - 4),
    stands(plates, -78, MIDDLE - 4),
    at(yardTap(), 202, MIDDLE - 4, { scale: 0.5 }),
    stands(prop('shopping-cart', 86), 270, MIDDLE - 4),
    at(houseDoors({ width: 104, height: 170 }), -248, GROUND),
    at(window({ time: 'day', width: 112, height: 92 }), 254, GROUND - 110),
    at(prop('minibus', 84), 254, GROUND - 96),
  ),
  -500,
  -400,
  1000,
  800,
);

const GRANNY = STAFF[11]?.[1] ?? {};
/** With room for the ears. */
const calling = (look: PersonOptions, tool: Drawing) =>
  standIn(stack(bust({ ...look, shadow: false }, 60), at(fit(tool, 72, 72), 50, -26)));
/** How they look when no guest does. */
const relatives = Object.entries(STAFF)
  .filter(([id]) => id !== '11')
  .map(([, [, look]]): PersonOptions => ({ ...look, ...EARS, mood: 'happy' }));
/** The foundress, who has climbed down to start anew. */
const GOWN = { ...GRANNY, ...EARS, outfit: 'qipao' } as const;
const portraitOfAll = stack(
  cel(roundRect(-362, -226, 724, 452, 12), GOLD, { line: 7 }),
  fill(roundRect(-332, -196, 664, 392, 4), '#8E3A5A'),
  clipTo(
    stack(
      at(throng(relatives.slice(0, 5), { width: 210, rows: 2, scale: 0.66 }), -216, 250),
      at(throng(relatives.slice(5), { width: 210, rows: 2, scale: 0.66 }), 216, 250),
      at(throne(), 0, 216, { scale: 1.05 }),
      at(person({ ...GOWN, mood: 'smug', pose: 'sit', shadow: false }), 0, 226, { scale: 1.05 }),
    ),
    roundRect(-332, -196, 664, 392, 4),
  ),
  line(roundRect(-332, -196, 664, 392, 4), INK, 6),
  at(plaque('创始人 老周', 40, { colour: '#8A5236' }), 0, 208),
);

export default pictures('f22269', {
  wall: lobby,
  /** Where somebody has stood for years, the wall has kept the shape. */
  nobody: at(
    stack(
      at(silhouette(person({ shadow: false }), '#CB9A60'), 0, 0, { opacity: 0.8 }),
      traced(person({ shadow: false }), '#FFF6E3', 10),
    ),
    0,
    0,
    {
      scale: SCALE,
    },
  ),
  ...Object.fromEntries(
    POSTS.flatMap(({ id }) => {
      const [name, look, tool] = STAFF[id] ?? ['', {}, stack()];
      return [
        [id, calling({ ...look, ...EARS }, tool)],
        [
          `at${id}`,
          guest(name, {
            ...look,
            ...EARS,
            armsDo: ['hips', 'give'],
            holds: [undefined, at(tool, 10, -10, { scale: 1.3 })],
          }),
        ],
      ];
    }),
  ),
  painting: stack(
    line('M-70,-84L0,-120L70,-84', INK, 4),
    cel(roundRect(-112, -86, 224, 172, 6), '#A8703F', { line: 6 }),
    cel(roundRect(-94, -68, 188, 136, 3), '#E0B882', {
      line: 4,
      inside: line('M-94,-68L94,68M94,-68L-94,68', '#C99A62', 9),
    }),
    plaque('面壁中', 30),
  ),
  badge: stack(line('M-20,-24V-10M20,-24V-10', INK, 4), plaque('实习生', 22, { colour: '#3FA7A0' })),
  pram: at(pram(), 0, 0, { scale: 0.34 }),
  desk: stack(at(counter({ width: 150, height: 84 }), -22, 0), at(onFeet(prop('bellhop-bell', 46)), -50, -84)),
  guest: guest('客人', { back: true, outfit: 'coat' }),
  /** From behind, its flaps over whatever ears there are. */
  hat: stack(
    cel(
      'M-74,20C-84,-60 -50,-92 0,-92C50,-92 84,-60 74,20L92,74Q74,96 56,70L52,24H-52L-56,70Q-74,96 -92,74z',
      '#4F8FD6',
    ),
    cel(roundRect(-78, -8, 156, 38, 18), '#FFF6E3'),
    cel(ellipse(0, -100, 24), '#FFF6E3'),
  ),

  family: ownScreen(
    '#F6DDB8',
    fill(Array.from({ length: 13 }, (_, i) => path`M${i * 80},0h36v1750h-36z`).join(''), '#F0CFA2'),
    at(portraitOfAll, 500, 662),
  ),
  trainee: guest('实习生', {
    ...GOWN,
    mood: 'wink',
    armsDo: [{ to: [-128, 196] }, 'hips'],
    holds: [at(prop('old-key', 110), 0, -30), undefined],
    bears: { chest: at(plaque('实习', 28, { colour: '#3FA7A0' }), 0, 14) },
  }),
  reception: stack(counter({ width: 620, height: 190 }), at(onFeet(prop('bellhop-bell', 100)), 190, -190)),
  cousin: guest('客人', { ...EARS, back: true, outfit: 'coat', armsDo: [undefined, { to: [104, 196] }] }),
  banner: card.plain(
    '#F6DDB8',
    [bust({ as: 'guard', ...EARS, mood: 'doubt', look: -1, shadow: false }, 40), 78, 186, { scale: 0.72 }],
    [bust({ ...GRANNY, ...EARS, mood: 'smug', look: 1, shadow: false }, 40), 224, 186, { scale: 0.72 }],
  ),
});
