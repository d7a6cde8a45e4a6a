/** Beehives before a field of rape in April; everybody speaks low. */
import {
  at,
  barrel,
  C,
  card,
  cel,
  centred,
  ellipse,
  fill,
  groundShadow,
  headOf,
  line,
  note,
  path,
  pictures,
  place,
  plaque,
  prop,
  repaired,
  roundRect,
  scene,
  shade,
  stack,
  wellingtons,
} from '../../../../kit/index.ts';

const hive = (colour: string) =>
  stack(
    groundShadow(190, 20),
    cel(roundRect(-80, -150, 160, 150, 6), colour, { inside: line('M-80,-76H80', shade(colour, 0.3), 6) }),
    cel(roundRect(-24, -34, 48, 12, 5), '#4A2A30', { line: 3 }),
  );
const lid = cel(roundRect(-94, -16, 188, 30, 6), '#E9ECF7');
const veil = stack(
  fill('M-64,-54Q0,-108 64,-54Q108,40 118,160q-30,30 -59,0t-59,0t-59,0t-59,0Q-108,40 -64,-54z', '#FFFFFF', {
    opacity: 0.42,
  }),
  line('M-64,-54Q0,-108 64,-54Q108,40 118,160q-30,30 -59,0t-59,0t-59,0t-59,0Q-108,40 -64,-54z', '#B9B4D6', 5),
  prop('hibiscus', 46, { x: -48, y: -58 }),
);
const can = (colour: string) =>
  stack(
    line('M10,-50q-14,-14 0,-28t4,-30', '#E4E1EE', 11),
    cel('M-28,-34H28V34H-28z', colour),
    cel('M-10,-34L0,-56H18L24,-34z', '#B9C0D8'),
    cel(roundRect(26, -14, 22, 38, 5), '#8A5A3C'),
  );
/** 囍, a bee to each stitch. */
const ROWS = [
  '...x.......x...',
  'xxxxxxx.xxxxxxx',
  '...x.......x...',
  '.xxxxx...xxxxx.',
  '...............',
  '.xxxxx...xxxxx.',
  '.x...x...x...x.',
  '.xxxxx...xxxxx.',
  '..x.x.....x.x..',
  'xxxxxxxxxxxxxxx',
  '...............',
  '.xxxxx...xxxxx.',
  '.x...x...x...x.',
  '.xxxxx...xxxxx.',
];
/** Where a stitch lies on the train, which comes towards us. */
const stitch = (x: number, y: number) => [(x - 7) * (17.5 + y * 0.55) - y * 6, y * 20] as const;
const STITCHES = ROWS.flatMap((row, y) => [...row].flatMap((mark, x) => (mark === 'x' ? [{ x, y }] : [])));
const threads = STITCHES.flatMap(({ x, y }) =>
  [
    [1, 0],
    [0, 1],
  ].flatMap(([dx = 0, dy = 0]) => {
    const [[x1, y1], [x2, y2]] = [stitch(x, y), stitch(x + dx, y + dy)];
    return ROWS[y + dy]?.[x + dx] === 'x' ? path`M${x1},${y1}L${x2},${y2}` : '';
  }),
).join('');
const onEach = (shape: (x: number, y: number) => string) => STITCHES.map(({ x, y }) => shape(...stitch(x, y))).join('');
const bees = stack(
  line(threads, '#F2A21B', 15),
  fill(
    onEach((x, y) => ellipse(x - 3, y - 8, 5, 7)),
    '#9CCDEB',
  ),
  fill(
    onEach((x, y) => ellipse(x, y, 9.5, 7)),
    '#FFD23D',
  ),
  line(
    onEach((x, y) => path`M${x - 2},${y - 6}v12M${x + 4},${y - 5}v10`),
    '#3D2436',
    2.6,
  ),
);
const stocking = stack(
  [-1, 1].map((s) =>
    cel(roundRect(s * 20 - 14, -46, 28, 44, 8), '#FFFFFF', {
      inside: line(path`M${s * 20 - 12},-34h24M${s * 20 - 12},-22h24`, C.red, 5),
    }),
  ),
);
const boots = wellingtons(92, '#FFCB3D');
const list = at(note(['宾客', '名单'], { width: 84, height: 100 }), -6, -40);
const pencil = prop('pencil', 70, { x: 14, y: -16, turn: 150 });
/** Smoothed out, it flows down to us. */
const train = stack(
  cel(
    'M-74,-20Q-130,30 -210,140Q-290,240 -336,318Q-304,352 -276,326Q-244,358 -212,330Q-178,362 -144,332Q-108,362 -72,332Q-36,360 -2,330Q30,356 62,326Q92,348 116,314Q140,200 130,100Q112,20 74,-20Q0,-40 -74,-20z',
    '#FFFFFF',
    { shade: '#E6E0F4' },
  ),
  line('M-50,10Q-90,90 -160,160M50,10Q66,60 70,110', '#DDD5EE', 6),
);

export default pictures('f23865', {
  bg: scene(place('field.rape', { size: 'full', things: 'none' })),
  hive: hive('#8FC7E8'),
  throne: stack(hive('#F2B84B'), at(hive('#8FC7E8'), 4, -146), at(lid, 2, -298)),
  side: stack(hive('#F59AB5'), at(lid, 0, -152)),
  nap: plaque('午睡中', 30, { colour: C.yellow }),
  honey: prop('honey-pot', 92),
  barrel: barrel({ width: 124, colour: '#B98352' }),
  lid,
  gpa: repaired(
    '爷爷',
    { age: 'old', hair: 'receding', outfit: 'suit', colour: '#7A6A5A', legs: '#5A4A44', mood: 'laugh', pose: 'sit' },
    { leftArm: [{ pose: 'phone', holds: prop('microphone', 84, { y: -16 }) }] },
  ),
  gma: repaired(
    '奶奶',
    { sex: 'f', age: 'old', hair: 'bun', outfit: 'flowered', colour: '#E8657F', mood: 'smug' },
    {
      leftArm: [{ to: [-118, 214] }],
      whole: [{}, { mood: 'happy', look: 1, armsDo: [{ to: [-30, 190] }, { to: [120, 250] }], holds: [list, pencil] }],
    },
  ),
  veil,
  groom: repaired(
    '新郎',
    { as: 'groom', mood: 'happy', hair: 'fringe' },
    { head: [{}, { look: 1, face: { eyes: 'wide', mouth: 'wavy', signs: ['sweat', 'blush'] } }] },
    {
      socks: ['feet', at(stocking, 0, 2), false],
      boots: ['feet', at(boots, 0, -28), false],
      rose: ['rightHand', false, prop('rose', 72, { y: -22 })],
    },
  ),
  bride: repaired(
    '新娘',
    { sex: 'f', hair: 'wavy', hairColour: 'chestnut', outfit: 'gown', mood: 'laugh', pose: 'sit' },
    {
      head: [
        { wears: ['strawHat'], face: { eyes: 'shut', mouth: 'wavy', signs: ['blush'] } },
        { wears: ['veil', 'flower'], face: { eyes: 'shut', mouth: 'wavy', signs: ['blush'] } },
        { wears: ['veil', 'flower'] },
      ],
    },
  ),
  bunched: cel(
    'M-150,-34Q-110,-66 -60,-52Q-20,-84 30,-62Q76,-70 88,-30Q104,8 84,40Q92,84 62,92Q40,112 14,92Q-14,110 -34,84Q-66,92 -66,54Q-90,40 -150,20z',
    '#FFFFFF',
    {
      shade: '#E6E0F4',
      inside: line('M-120,-14Q-60,-30 -20,0T60,-10M-40,34Q0,10 60,40M-10,70Q10,50 50,70', '#D5CCE9', 6),
    },
  ),
  train,
  bees,
  late: stack([0, -26, -30, -12].map((y, i) => prop('honeybee', 54 - i * 5, { x: -i * 46, y, line: 3 }))),
  shoes: stack(prop('mans-shoe', 74, { x: -20, y: -6 }), prop('mans-shoe', 74, { x: 18, y: 10 })),
  stone: prop('rock', 92),
  rose: prop('rose', 92),
  can1: can('#E8505F'),
  can2: can('#5CB86A'),
  banner: card.plain(
    card.ground('dots', '#FFD34F'),
    [
      centred(headOf({ sex: 'f', age: 'old', hair: 'bun', wears: ['glasses'], mood: 'smug' })),
      151,
      112,
      { scale: 1.05 },
    ],
    [veil, 151, 86, { scale: 0.98 }],
    [prop('honeybee', 46), 46, 50, { turn: 14 }],
    [prop('honeybee', 46), 256, 66, { turn: -20 }],
  ),
});
