/** The lobby of a family hotel, over a guest's hat: twelve strangers in uniform, who have the same ears. */
import {
  at,
  bust,
  C,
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
  prop,
  roundRect,
  silhouette,
  stack,
  standIn,
  table,
  throne,
  throng,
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
  1: [
    '前台',
    { sex: 'f', hair: 'tail', outfit: 'doorman', colour: '#E0453A', wears: ['headphones'], mood: 'happy' },
    prop('old-key', 70),
  ],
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
    {
      sex: 'f',
      age: 'old',
      hair: 'bun',
      outfit: 'apron',
      colour: '#35BDB2',
      mood: 'smug',
    },
    prop('sponge', 66),
  ],
  11: [
    '实习生',
    { sex: 'f', age: 'old', hair: 'bun', hairColour: 'white', outfit: 'school', wears: ['glasses'], mood: 'shy' },
    prop('seedling', 60),
  ],
};

/** It was late, and everybody took what lay nearest: what they hold belongs to somebody else. */
const TAKEN: Readonly<Record<number, number>> = {
  1: 6,
  2: 8,
  3: 10,
  4: 7,
  5: 9,
  6: 3,
  7: 1,
  8: 2,
  9: 5,
  10: 11,
  11: 4,
};

/** What they do all day. */
const HABITS = {
  1: 'phone',
  2: 'eat',
  3: 'kneel',
  4: 'think',
  5: 'salute',
  6: 'bow',
  7: 'wave',
  8: 'hold',
  9: 'stoop',
  10: 'scold',
  11: 'cheer',
} as const;

/**
 * The posts count y upwards and the drawing downwards, hence the minus. The list has to hold
 * exactly three heights, from the top down; the cast tells the type so, as map returns an array of
 * unknown length.
 */
const [UPPER, MIDDLE, GROUND] = FLOORS.map((y) => -y) as [number, number, number];
const GOLD = '#F2C14E';
/**
 * Puts the feet, not the middle, at the given point, so a floor's height can be passed as it is.
 */
const stands = (thing: Drawing, x: number, y: number) => at(onFeet(thing), x, y);
/**
 * Nine plates, each 11 higher than the one below, from -10 to -98. The sideways shift goes -5, 0,
 * 5 and starts again, which keeps the pile crooked but upright.
 */
const plates = stack(
  Array.from({ length: 9 }, (_, i) => cel(ellipse((i % 3) * 5 - 5, -10 - i * 11, 38, 10), '#FFF6E3', { line: 3.5 })),
  prop('bubbles', 44, { x: 28, y: -24 }),
);
/**
 * Stands on y and is 58 high. Whatever is put on it stands at 56 above the floor, 2 below the top
 * edge, so that no gap shows between them.
 */
const cupboard = (x: number, y: number, colour: string) =>
  cel(path`M${x - 42},${y - 58}H${x + 42}V${y}H${x - 42}z`, colour, {
    line: 5,
    inside: line(path`M${x - 50},${y - 46}H${x + 50}M${x},${y - 44}V${y}`, INK, 4),
  });
/** A room, cut open: its paper, a skirting board, the wall to the next one. */
const room = (left: number, right: number, top: number, floor: number, colour: string) =>
  stack(
    fill(path`M${left},${top}H${right}V${floor}H${left}z`, colour),
    fill(
      Array.from(
        { length: Math.floor((right - left) / 30) },
        (_, i) => path`M${left + i * 30},${top}h12V${floor}h-12z`,
      ).join(''),
      '#FFFFFF',
      { opacity: 0.2 },
    ),
    fill(path`M${left},${floor - 12}H${right}V${floor}H${left}z`, '#FFF6E3'),
    line(path`M${right},${top}V${floor}`, INK, 16),
    line(path`M${right},${top}V${floor}`, '#D98A5A', 7),
  );
/** Whose light goes on when they are at their post: two floors of four. */
const UPSTAIRS = [
  [9, 0, 0],
  [4, 2, 0],
  [5, 3, 0],
  [2, 0, 1],
  [10, 1, 1],
  [3, 2, 1],
  [8, 3, 1],
] as const;
/**
 * Covers exactly one room of the house, so its numbers have to agree with those given to room:
 * columns 188 wide from -376, and floors parted by a board of 16. Floor 0 is the upper one and 1
 * the one below it. Column 2 on floor 1 begins at x = 0 and reaches from UPPER + 16 to MIDDLE;
 * that is the shade for 3, which the rules fade out when 3 is at the right post.
 */
const dark = (column: number, floor: number) => {
  const [left, top, foot] = [column * 188 - 376, floor ? UPPER + 16 : UPPER - 186, floor ? MIDDLE : UPPER];
  return fill(path`M${left},${top}h188V${foot}h-188z`, '#2B2350', { opacity: 0.42 });
};
/**
 * Fills the 16 between the ceiling of one floor and the foot of the other. It is drawn after the
 * rooms and hides their edges.
 */
const floorBoard = (y: number) =>
  cel(path`M-376,${y}H376V${y + 16}H-376z`, '#D98A5A', { line: 5, inside: line(path`M-376,${y + 4}H376`, GOLD, 5) });
/**
 * The first four are for the upper floor, the next four for the one below: a column takes entry i
 * upstairs and i + 4 underneath. The lobby has a colour of its own.
 */
const ROOMS = ['#F7C9B0', '#F3DF9E', '#BFE0C8', '#BFD3F0', '#F5D3A0', '#BDE3E6', '#D8CBEF', '#CFE3AE'];

/**
 * Built from back to front: sky, roof, rooms, pavement, boards, and then the furniture that stands
 * on them. The frame is symmetrical about 0, so the heights taken from FLOORS need no offset. The
 * middle hook of the five holds no key, since i = 2 gives false instead of a drawing. The minibus
 * is wider than the window and is cut to it, and the window frame is then laid over the cut edge,
 * ink first and a thinner light line on top.
 */
const house = framed(
  stack(
    fill('M-500,-400H500V400H-500z', '#8FD0EE'),
    // The roof, and the sign that tells the guests nothing.
    cel(path`M-400,${UPPER - 186}L-330,-362H330L400,${UPPER - 186}z`, '#C8503F', {
      inside: line(path`M-400,-330H400M-400,-306H400`, '#A33B30', 6),
    }),
    [-376, -188, 0, 188].map((left, i) => [
      room(left, left + 188, UPPER - 186, UPPER, ROOMS[i] ?? ''),
      room(left, left + 188, UPPER + 16, MIDDLE, ROOMS[i + 4] ?? ''),
    ]),
    room(-376, 376, MIDDLE + 16, GROUND, '#F6DDB8'),
    fill(path`M-500,${GROUND}H500V400H-500z`, '#B5504A'),
    line(path`M-500,${GROUND}H500`, INK, 5),
    [UPPER, MIDDLE].map(floorBoard),
    stands(prop('bed', 112), -306, UPPER),
    stands(stack(at(table({ width: 88, height: 62 }), 0, 0), prop('abacus', 62, { y: -90 })), 62, UPPER),
    fill(
      path`M236,${UPPER - 120}L200,${UPPER - 176}V${UPPER - 40}zM236,${UPPER - 120}L272,${UPPER - 176}V${UPPER - 40}z`,
      '#FF6B5E',
      {
        opacity: 0.35,
      },
    ),
    cel(path`M212,${UPPER - 100}H260V${UPPER - 90}H212z`, '#8A5236', { line: 4 }),
    stands(prop('police-car-light', 58), 236, UPPER - 100),
    cupboard(-318, MIDDLE, '#E0653A'),
    stands(prop('pot-of-food', 96), -318, MIDDLE - 56),
    cupboard(-130, MIDDLE, '#3FA7A0'),
    stands(plates, -134, MIDDLE - 56),
    at(yardTap(), 62, MIDDLE, { scale: 0.66 }),
    stands(prop('shopping-cart', 104), 246, MIDDLE),
    at(houseDoors({ width: 108, height: 176 }), -312, GROUND),
    // Behind the largest post of the house hang all its keys.
    cel(roundRect(26, 128, 172, 74, 6), '#A8703F', {
      line: 5,
      inside: line('M26,148H198', '#8A5236', 6),
    }),
    [48, 78, 108, 138, 168].map((x, i) => i !== 2 && prop('old-key', 34, { x: x + 4, y: 172, turn: 45, line: 3 })),
    clipTo(
      stack(
        fill('M208,100H330V260H208z', '#BDE8F7'),
        fill('M208,216H330V260H208z', '#8A8FA8'),
        prop('minibus', 150, { x: 278, y: 186 }),
      ),
      roundRect(212, 116, 112, 116, 8),
    ),
    line(roundRect(212, 116, 112, 116, 8), INK, 12),
    line(roundRect(212, 116, 112, 116, 8), '#FFF6E3', 6),
  ),
  -500,
  -400,
  1000,
  800,
);

/**
 * Strings, because they are compared with the keys of HABITS, which Object.entries returns as
 * strings. These four get a dark silhouette, the other seven a pale one. The seven are the same
 * ids that have a shade in UPSTAIRS.
 */
const LOBBY = ['1', '6', '7', '11'];
/**
 * Her look is taken from the staff list, so the trainee, the foundress and the banner show the
 * same woman. GOWN replaces the school outfit, and the banner keeps it.
 */
const GRANNY = STAFF[11]?.[1] ?? {};
/** She has come straight from the sink. */
const foam = stack(prop('bubbles', 62, { x: -52, y: -176 }), prop('bubbles', 44, { x: 46, y: -196 }));
/** With room for the ears. */
const calling = (look: PersonOptions, tool: Drawing, more?: Drawing) =>
  standIn(stack(bust({ ...look, shadow: false }, 60), at(fit(tool, 94, 94), 46, -26), more));
/** How they look when no guest does. */
const relatives = Object.entries(STAFF)
  .filter(([id]) => id !== '11')
  .map(([, [, look]]): PersonOptions => ({ ...look, ...EARS, mood: 'happy' }));
/** The foundress, who has climbed down to start anew. */
const GOWN = { ...GRANNY, ...EARS, outfit: 'qipao' } as const;
/**
 * The relatives stand in the order of their ids, not in that of the list: integer keys are
 * enumerated in ascending order, so the boss, 16, comes last although he is written first. That
 * puts 1 to 5 on the left and 6 to 10 with the boss on the right. Both groups are placed at 250,
 * below the lower edge of the canvas at 196, and the clipping cuts them off there. The throne
 * comes before the foundress so that she sits in front of it, and the plaque is last because it
 * overlaps the gilt frame.
 */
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
  at(plaque('创始人 老周', 40, { colour: '#8A5236' }), -190, 208),
);

/**
 * One sheet, put together from several loops whose names the rest of the level relies on. nobody1
 * to nobody11 are the faint shapes on the wall; 16 has none, as he has no entry in HABITS. The
 * dark pictures are named by the staff id, not by the room, so that the rules can hide the one
 * that belongs to a person. They are all drawn while the module loads, so whatever they use has to
 * be defined above.
 */
export default pictures('f22269', {
  wall: house,
  /** Where somebody has done the same thing for years, the wall has kept the shape. */
  ...Object.fromEntries(
    Object.entries(HABITS).map(([id, pose]) => [
      `nobody${id}`,
      at(
        at(silhouette(person({ pose, shadow: false }), LOBBY.includes(id) ? '#7A4A5C' : '#CFC4F0'), 0, 0, {
          opacity: 0.2,
        }),
        0,
        80,
        { scale: SCALE },
      ),
    ]),
  ),
  ...Object.fromEntries(UPSTAIRS.map(([id, column, floor]) => [`dark${id}`, dark(column, floor)])),
  ...Object.fromEntries(
    POSTS.flatMap(({ id }) => {
      // The fallback is for the type, as a number might have no entry: an empty name, a plain look
      // and an empty drawing.
      const [name, look, tool] = STAFF[id] ?? ['', {}, stack()];
      // Two pictures for a person: the one to drag, under the bare id, and the one at the post,
      // under at and the id. The first shows the thing that TAKEN names: 1 takes from 6 and so
      // holds the luggage instead of her key. TAKEN uses each of 1 to 11 once, so no thing is
      // shown twice, and none of them has their own. 16 is not in it and falls back to himself,
      // with his briefcase. At the post he holds it as well, while the others take their pose from
      // HABITS.
      return [
        [id, calling({ ...look, ...EARS }, STAFF[TAKEN[id] ?? id]?.[2] ?? tool, id === 10 ? foam : undefined)],
        [
          `at${id}`,
          guest(name, {
            ...look,
            ...EARS,
            ...(id === 16
              ? { armsDo: ['hips', 'give'], holds: [undefined, at(tool, 10, -10, { scale: 1.3 })] }
              : { pose: HABITS[id as keyof typeof HABITS] }),
          }),
        ],
      ];
    }),
  ),
  /** It waits with its face to the wall. */
  painting: stack(
    line('M-36,-40L0,-62L36,-40', INK, 4),
    cel(roundRect(-56, -42, 112, 84, 5), '#A8703F', { line: 5 }),
    cel(roundRect(-44, -30, 88, 60, 3), '#E0B882', {
      line: 3.5,
      inside: line('M-44,-30L44,30M44,-30L-44,30', '#C99A62', 6),
    }),
  ),
  badge: stack(line('M-20,-24V-10M20,-24V-10', INK, 4), plaque('实习生', 24, { colour: '#3FA7A0' })),
  sign: plaque('老周旅馆', 36, { colour: '#FFD34F' }),
  desk: stack(
    at(counter({ width: 196, height: 92 }), 0, 0),
    at(onFeet(prop('bellhop-bell', 74)), -52, -92),
    at(onFeet(prop('potted-plant', 50)), 70, -92),
  ),
  /** He wants a room, and has the feeling of a birthday party. */
  guest: guest('客人', {
    outfit: 'coat',
    hair: 'fringe',
    wears: [['scarf', C.red], 'earmuffs'],
    mood: 'doubt',
    armsDo: ['think', undefined],
    holds: [undefined, prop('luggage', 130, { y: 52 })],
  }),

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
  reception: stack(counter({ width: 900, height: 190 }), at(onFeet(prop('bellhop-bell', 100)), 190, -190)),
  cousin: guest('客人', { ...EARS, back: true, outfit: 'coat', armsDo: [undefined, { to: [104, 300] }] }),
  banner: card.plain(
    '#F6DDB8',
    [bust({ as: 'guard', ...EARS, mood: 'doubt', look: -1, shadow: false }, 40), 78, 186, { scale: 0.72 }],
    [bust({ ...GRANNY, ...EARS, mood: 'smug', look: 1, shadow: false }, 40), 224, 186, { scale: 0.72 }],
  ),
});
