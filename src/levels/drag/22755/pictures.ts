/** A school stage before the curtain: fifteen small actors, and their marks on the floor. */
import {
  at,
  card,
  cel,
  centred,
  clothBanner,
  crowd,
  type Drawing,
  ellipse,
  fill,
  gong,
  INK,
  insideThing,
  line,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  polygon,
  prop,
  put,
  roundRect,
  scene,
  small,
  stack,
  WOOD,
} from '../../../../kit/index.ts';

const HAIRS_ = ['black', 'brown', 'chestnut'];
const kids = crowd(15, 3, { age: 'child' });
const kid = (i: number, more: PersonOptions, scale = 0.42) =>
  centred(
    small(
      person({
        ...kids[i],
        age: 'child',
        hair: i % 2 ? 'bob' : 'short',
        hairColour: HAIRS_[i % 3],
        wears: [],
        shadow: false,
        ...more,
      }),
      scale,
    ),
  );
const inside = (thing: Drawing, look: PersonOptions, height?: number) =>
  centred(small(insideThing(thing, { age: 'child', ...look }, height), 0.5));
const stone = (look: PersonOptions) => inside(prop('rock', 200), { mood: 'shy', ...look });
const belly = cel(ellipse(0, 0, 96, 84), '#3FA85A', { inside: line('M-90,20H90M-90,46H90M-80,68H80', '#FFE07A', 12) });
const tail = cel('M-60,70Q-90,0 -30,-30Q20,-60 10,-110Q70,-60 66,0Q66,60 60,70z', '#3FA85A', {
  inside: line('M-70,40H70M-70,10H70M-50,-20H70', '#2F8A48', 8),
});
const actors: Record<number, Drawing> = {
  1: kid(0, { as: 'king', sex: 'm', hair: 'short', mood: 'smug' }),
  2: kid(1, { sex: 'f', hair: 'long', outfit: 'gown', colour: '#FFFFFF', wears: ['crown'], mood: 'doubt' }),
  3: kid(2, { inside: 'dinosaur', mood: 'shock' }),
  4: inside(belly, { mood: 'happy' }),
  5: inside(tail, { mood: 'dizzy' }, 0.34),
  6: inside(prop('full-moon', 190), { mood: 'shy', sex: 'f' }),
  7: stack(
    kid(6, { sex: 'f', hair: 'twin', outfit: 'dress', colour: '#5FB8E8', pose: 'floor', mood: 'laugh' }, 0.46),
    cel('M-74,24Q-50,8 -26,24T22,24T74,24V52H-74z', '#7CCBFF', {
      inside: line('M-70,38q12,-10 24,0t24,0t24,0t24,0t24,0', '#FFFFFF', 5),
    }),
  ),
  8: kid(7, { outfit: 'school', mood: 'calm', holds: [undefined, prop('knot', 80)], pose: 'hold' }),
  9: kid(8, { outfit: 'winter', mood: 'happy', pose: 'cheer', wears: [['bobble', '#7CCBFF']] }),
  10: kid(9, {
    sex: 'f',
    hair: 'bun',
    outfit: 'shirt',
    wears: ['glasses'],
    mood: 'talk',
    hugs: prop('scroll', 90),
    pose: 'hug',
  }),
  11: kid(10, { outfit: 'tang', mood: 'laugh', holds: [undefined, at(gong(90), 0, 30)], pose: 'hold' }),
  12: kid(11, {
    sex: 'f',
    outfit: 'hanfu',
    colour: '#B9E8D8',
    mood: 'wink',
    holds: [undefined, prop('folding-hand-fan', 90)],
    pose: 'wave',
  }),
  29: stone({ sex: 'f' }),
  30: stone({ hair: 'crew' }),
  31: stone({ hair: 'spiky' }),
};
const deck = (from: number, to: number, y: number) => cel(roundRect(from, -y, to - from, 17, 4), WOOD.table);
const post = (x: number, from: number, to: number) =>
  stack(line(path`M${x},${-from}V${-to}`, INK, 19), line(path`M${x},${-from}V${-to}`, WOOD.rail, 10));
const scenery = stack(
  cel(
    polygon(
      [-236, -32],
      [-236, -250],
      [-196, -250],
      [-196, -220],
      [-150, -220],
      [-150, -250],
      [-104, -250],
      [-104, -180],
      [40, -180],
      [40, -300],
      [84, -350],
      [128, -300],
      [128, -180],
      [250, -180],
      [250, -32],
    ),
    '#A58FD6',
    { ink: '#7A62B0', line: 4 },
  ),
  fill(ellipse(-160, -140, 16, 24) + ellipse(84, -250, 14, 22), '#6C55A6'),
  post(-366, 460, -85),
  post(-290, 228, -85),
  post(-140, 460, 228),
  post(276, 192, -85),
  post(366, 460, -85),
  deck(-376, -130, 228),
  deck(-376, -282, 66),
  deck(266, 376, 190),
  deck(266, 376, 54),
  line('M140,-460V-290M188,-460V-290', '#E8D5B5', 6),
  cel(roundRect(-246, 30, 548, 58, 6), '#8A5AC0', { inside: line('M-250,58H310', '#744AA8', 6) }),
);
const MARKS: Record<number, string> = {
  1: 'crossed-swords',
  2: 'crown',
  3: 'dragon-face',
  4: 'tangerine',
  5: 'lizard',
  6: 'full-moon',
  7: 'water-wave',
  8: 'knot',
  9: 'snowflake',
  10: 'scroll',
  11: 'high-voltage',
  12: 'folding-hand-fan',
  29: 'rock',
  30: 'rock',
  31: 'rock',
};
const mark = (name: string) =>
  stack(
    fill(ellipse(0, 0, 42), '#FFFFFF', { opacity: 0.42 }),
    line(ellipse(0, 0, 42), '#FFFFFF', 5, { dash: '12 11' }),
    prop(name, 46, { line: 3.5 }),
  );

export default pictures('f22755', {
  bg: scene(
    place('stage.hall', { size: 'full', things: 'none', without: ['microphone', 'moon', 'treeLeft', 'treeRight'] }),
    put(scenery, 500, 875),
    put(clothBanner('第三块石头 加油', { width: 430 }), 500, 1146, { lit: true }),
  ),
  ...Object.fromEntries(
    Object.entries(actors).flatMap(([id, drawing]) => [
      [id, drawing],
      [`${id}place`, mark(MARKS[Number(id)] ?? 'rock')],
    ]),
  ),
  dark: stack(fill('M-500,-875H500V875H-500zM-222,20A120,120 0 1 0 -221.9,20z', '#1A1440', { opacity: 0.86 })),
  banner: card.plain(
    card.ground('plain', '#3A2F78'),
    [fill('M-30,-20H30L110,190H-110z', '#FFF0A8', { opacity: 0.6 }), 170, 0],
    [insideThing(prop('rock', 190), { age: 'child', hair: 'spiky', mood: 'smug' }), 170, 168, { scale: 0.74 }],
    [at(clothBanner('加油', { width: 120 }), 0, 0), 62, 64, { turn: -8 }],
  ),
});
