/** Monday morning in heaven's new office block: thirty-seven small gods with their boxes, and fresh paint. */
import {
  at,
  C,
  cel,
  ellipse,
  fill,
  fit,
  framed,
  gradient,
  light,
  line,
  nobody,
  type PersonOptions,
  pictures,
  portrait,
  poster,
  prop,
  roundRect,
  stack,
  tiledRoof,
  words,
} from '../../../../kit/index.ts';

const OFFICES: readonly (readonly [sign: string, colour: string, name: string, ...(readonly [number, string])[]])[] = [
  ['magnifying-glass-tilted-left', '#F2A65A', '失物处', [21, 'key'], [34, 'umbrella'], [27, 'gloves']],
  ['sunrise', '#F7C948', '早起处', [25, 'alarm-clock'], [18, 'rooster']],
  ['sun-behind-cloud', '#7CC4F2', '天气处', [11, 'high-voltage'], [31, 'rainbow'], [7, 'snowflake']],
  ['footprints', '#B9A6E0', '排队处', [19, 'ticket'], [5, 'bell']],
  ['pot-of-food', '#F28A8A', '厨房处', [3, 'salt'], [33, 'shallow-pan-of-food'], [36, 'shortcake']],
  ['money-bag', '#9CCB6E', '找零处', [29, 'coin'], [22, 'receipt']],
  ['bed', '#8F93DE', '睡觉处', [35, 'zzz'], [20, 'crystal-ball'], [16, 'cloud']],
  ['red-heart', '#F59AB5', '红线处', [14, 'yarn'], [26, 'love-letter']],
  ['school', '#6CC9B0', '上学处', [23, 'backpack'], [32, 'pencil'], [9, 'eraser']],
  ['barber-pole', '#E0B07A', '胡子处', [10, 'razor'], [2, 'hair-pick']],
  ['jeans', '#8FC9E8', '晾衣处', [17, 't-shirt'], [30, 'socks']],
  ['paw-prints', '#D9A6C9', '宠物处', [28, 'bone'], [1, 'fish']],
  ['tooth', '#A9DDE0', '牙齿处', [6, 'toothbrush'], [8, 'candy']],
  ['compass', '#C9B98A', '认路处', [15, 'world-map'], [24, 'magnet']],
  ['toolbox', '#E8926E', '修补处', [37, 'hammer'], [13, 'adhesive-bandage']],
  ['calendar', '#A8B4C9', '周一处', [12, 'tear-off-calendar'], [4, 'hot-beverage']],
];
const AS = ['immortal', 'fairy', 'scholar', 'lady', 'swordsman', 'monk', 'warrior', 'angel'] as const;
const ROBES = ['#F2665E', '#F7C948', '#6CC98F', '#5C9FE6', '#A97FE0', '#F08AB5', '#4FBFC9'];
const MOODS = ['happy', 'doubt', 'sleep', 'laugh', 'shy', 'calm', 'talk', 'smug'] as const;
const god = (id: number, thing: string) => {
  const look: PersonOptions = {
    as: [AS[(id * 3) % 8] ?? 'fairy', ROBES[id % 7] ?? C.red],
    sex: id % 2 ? 'f' : 'm',
    hairColour: (['black', 'brown', 'red', 'blue', 'pink', 'white'] as const)[(id * 5) % 6],
    mood: MOODS[(id * 5) % 8],
  };
  return portrait(
    look,
    stack(
      prop(thing, 70, { y: -20 }),
      cel('M-42,0H42L36,42H-36z', '#D9A066', { inside: line('M0,0V42', '#B98450', 6) }),
    ),
    { side: 72, x: 22, y: 38 },
  );
};
/** Two to a floor, each in its own fresh paint. */
const office = (i: number) => {
  const [x, y] = [i % 2 ? 185 : -185, Math.floor(i / 2) * 156 - 546];
  const [sign = 'key', colour = C.blue, name = ''] = OFFICES[i] ?? [];
  return at(
    stack(
      fill(roundRect(-185, -78, 370, 156, 0), light(colour, 0.6)),
      fill(ellipse(44, 0, 76), '#FFFFFF', { opacity: 0.42 }),
      line(ellipse(44, 0, 76), light(colour, 0.2), 6),
      line('M-156,-60V-46M-104,-60V-46', '#3D2436', 4),
      cel(roundRect(-176, -50, 92, 88, 10), colour, { line: 4 }),
      at(fit(prop(sign, 70), 54, 48), -130, -22),
      at(words(name, 25, { colour: '#FFFFFF', line: 5 }), -130, 19),
    ),
    x,
    y,
  );
};
/** The roof of each floor, turned up at both ends, on three red pillars. */
const roof = (y: number) =>
  stack(
    [-372, 0, 372].map((x) => cel(roundRect(x - 9, y, 18, 156, 3), '#D9483F', { line: 4 })),
    at(tiledRoof(790, 26, '#3FA7A0'), 0, y + 8),
  );
const mist = cel(
  `M-400,12${Array.from({ length: 14 }, (_, i) => `a${28 + (i % 3) * 2},${16 + (i % 4) * 3} 0 0 1 58,0`).join('')}V20H-400z`,
  '#FFFFFF',
  { line: 4 },
);

export default pictures('f22911', {
  wall: framed(
    stack(
      fill('M-500,-760H500V760H-500z', gradient(['#BFE3FA', '#EAF6FF'])),
      Array.from({ length: 9 }, (_, i) => prop('cloud', 120, { x: i % 2 ? 440 : -440, y: i * 150 - 600 })),
      OFFICES.map((_, i) => office(i)),
      Array.from({ length: 8 }, (_, i) => roof(i * 156 - 624)),
    ),
    -500,
    -760,
    1000,
    1520,
  ),
  ...Object.fromEntries(OFFICES.flatMap(([, , , ...gods]) => gods.map(([id, thing]) => [id, god(id, thing)]))),
  mist,
  nobody: nobody('#FFFFFF', '#7A8FB5'),
  reception: portrait({ as: 'fairy', sex: 'f', mood: 'happy' }, prop('bellhop-bell', 56)),
  banner: poster(
    '#A9D8F5',
    'plain',
    ...[
      [18, 'rooster'],
      [4, 'hot-beverage'],
      [21, 'key'],
    ].map(([id, thing], i) => [god(Number(id), String(thing)), 52 + i * 98, 112, { scale: 0.95 }] as const),
  ),
});
