/** Beehives before a field of rape in April; everybody speaks low. */
import {
  at,
  C,
  card,
  cel,
  centred,
  fill,
  groundShadow,
  headOf,
  line,
  path,
  pictures,
  place,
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
  fill('M-64,-54Q0,-108 64,-54Q108,40 118,170H-118Q-108,40 -64,-54z', '#FFFFFF', { opacity: 0.42 }),
  line('M-64,-54Q0,-108 64,-54Q108,40 118,170H-118Q-108,40 -64,-54z', '#B9B4D6', 5),
  prop('hibiscus', 46, { x: -48, y: -58 }),
);
/** The same, parted over the face of its owner. */
const parted = stack(
  fill(
    'M-64,-54Q0,-108 64,-54Q108,40 118,170H62Q92,40 54,-14Q0,-56 -54,-14Q-92,40 -62,170H-118Q-108,40 -64,-54z',
    '#FFFFFF',
    { opacity: 0.75 },
  ),
  line(
    'M-64,-54Q0,-108 64,-54Q108,40 118,170H62Q92,40 54,-14Q0,-56 -54,-14Q-92,40 -62,170H-118Q-108,40 -64,-54z',
    '#B9B4D6',
    5,
  ),
  prop('hibiscus', 46, { x: -48, y: -58 }),
);
const can = (colour: string) =>
  stack(
    line('M10,-50q-14,-14 0,-28t4,-30', '#E4E1EE', 11),
    cel('M-28,-34H28V34H-28z', colour),
    cel('M-10,-34L0,-56H18L24,-34z', '#B9C0D8'),
    cel(roundRect(26, -14, 22, 38, 5), '#8A5A3C'),
  );
const bees = stack(
  [0, 1, 2].map((row) =>
    [-1, 1].map((side) => prop('honeybee', 50, { x: side * (50 + row * 26), y: row * 52, flip: side > 0, line: 3 })),
  ),
  prop('honeybee', 50, { y: 118, line: 3 }),
);
const stocking = stack(
  [-1, 1].map((s) =>
    cel(roundRect(s * 20 - 14, -46, 28, 44, 8), '#FFFFFF', {
      inside: line(path`M${s * 20 - 12},-34h24M${s * 20 - 12},-22h24`, C.red, 5),
    }),
  ),
);
const boots = wellingtons(92, '#FFCB3D');

export default pictures('f23865', {
  bg: scene(place('field.rape', { size: 'full', things: 'none' })),
  hive: hive('#8FC7E8'),
  hive2: hive('#F2B84B'),
  lid,
  gpa: repaired(
    '爷爷',
    { age: 'old', hair: 'receding', outfit: 'suit', colour: '#7A6A5A', legs: '#5A4A44', mood: 'laugh' },
    { rightArm: [{ pose: 'phone', holds: prop('microphone', 74, { y: -16 }) }] },
  ),
  gma: repaired(
    '奶奶',
    { sex: 'f', age: 'old', hair: 'bun', outfit: 'flowered', colour: '#E8657F', mood: 'smug' },
    { leftArm: ['give'] },
  ),
  veil,
  groom: repaired(
    '新郎',
    { as: 'groom', mood: 'happy', hair: 'fringe' },
    {},
    {
      socks: ['feet', at(stocking, 0, 2), false],
      boots: ['feet', at(boots, 0, -28), false],
      rose: ['rightHand', false, prop('rose', 72, { y: -22 })],
    },
  ),
  bride: repaired(
    '新娘',
    { sex: 'f', hair: 'wavy', hairColour: 'chestnut', outfit: 'gown', mood: 'laugh' },
    {
      head: [
        { wears: ['strawHat'], face: { eyes: 'shut', mouth: 'wavy', signs: ['blush'] } },
        { face: { eyes: 'shut', mouth: 'wavy', signs: ['blush'] } },
        {},
      ],
    },
    {
      veil: ['hair', false, at(parted, 0, 30)],
      bees: ['belly', false, at(bees, 0, 10)],
    },
  ),
  train: cel('M-70,-30Q10,-50 74,-16L66,26Q-10,20 -78,34z', '#FFFFFF', {
    inside: line('M-50,-10Q10,-20 60,4', '#CFC6E0', 4),
  }),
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
