/** Under the old locust tree: thirteen advisers, and each has left his shadow where he stands. */
import {
  arm,
  at,
  bundle,
  bust,
  C,
  card,
  cel,
  ellipse,
  fill,
  LOOKS,
  ladle,
  line,
  note,
  type PersonOptions,
  person,
  pictures,
  place,
  portrait,
  prop,
  roundRect,
  scene,
  silhouette,
  stack,
  standIn,
  words,
} from '../../../../kit/index.ts';

const GROUND = '#8F6670';
const whole = (look: PersonOptions) => standIn(bust({ ...look, shadow: false }), 126, 140);
const walkers = stack(
  bust({ sex: 'f', hair: 'tail', outfit: 'tee', colour: '#FF86AE', mood: 'laugh', shadow: false }),
  prop('dog', 130, { x: 74, y: -60 }),
);
const people = {
  1: whole({
    age: 'old',
    hair: 'curly',
    hairColour: 'white',
    outfit: 'tang',
    pose: 'hold',
    holds: [undefined, prop('white-cane', 210)],
    mood: 'smug',
  }),
  2: whole({
    hair: 'receding',
    outfit: 'vest',
    weight: 0.8,
    pose: 'wave',
    holds: [undefined, prop('folding-hand-fan', 130)],
    mood: 'calm',
  }),
  3: whole({
    hair: 'fringe',
    outfit: 'hoodie',
    pose: 'hold',
    hugs: undefined,
    holds: [prop('steaming-bowl', 120), undefined],
    mood: 'happy',
  }),
  4: standIn(walkers, 124, 138),
  6: whole({ sex: 'f', hair: 'bun', outfit: 'dress', pose: 'hug', hugs: bundle({ mood: 'cry' }), mood: 'doubt' }),
  7: whole({
    sex: 'f',
    hair: 'curly',
    outfit: 'apron',
    colour: '#FFCB3D',
    pose: 'cheer',
    holds: [undefined, ladle(170, 'spatula')],
    mood: 'angry',
  }),
  8: whole({
    hair: 'spiky',
    outfit: 'sport',
    armsDo: [undefined, 'phone'],
    holds: [undefined, prop('megaphone', 130)],
    mood: 'talk',
  }),
  9: whole({ as: 'swimmer', wears: [['swimRing', '#FF6B5E']], mood: 'laugh', pose: 'point' }),
  10: whole({ ...LOOKS.duanAn, pose: 'hold', holds: [prop('open-book', 120), undefined], mood: 'doubt' }),
  11: whole({ outfit: 'delivery', wears: ['helmet'], pose: 'hug', hugs: prop('package', 150), mood: 'happy' }),
  12: whole({ as: 'cook', sex: 'f', pose: 'hips', mood: 'smug' }),
  13: whole({ ...LOOKS.boss, pose: 'shrug', mood: 'sad' }),
  14: standIn(person({ age: 'old', hair: 'bald', outfit: 'coat', pose: 'floor', mood: 'sleep', shadow: false })),
};
const lines = Array.from({ length: 6 }, (_, i) => `M${i * 26 - 65},-58V58M-65,${i * 23 - 58}H65`).join('');
const man = (x: number, y: number, text: string, colour: string) =>
  stack(cel(ellipse(x, y, 12), '#F7D9A8', { line: 3 }), at(words(text, 15, { colour }), x, y + 5));
const table = stack(
  cel(roundRect(-108, -78, 216, 156, 18), '#C98A54', { shift: [0, -10] }),
  fill(roundRect(-78, -68, 156, 136, 4), '#F3D9A4'),
  line(lines, '#8A5A3C', 3),
  man(-39, -35, '车', C.red),
  man(13, -12, '马', C.red),
  man(39, 34, '炮', C.red),
  man(-13, 34, '卒', '#2F5D50'),
  man(65, -58, '将', '#2F5D50'),
  man(-65, 11, '象', '#2F5D50'),
  at(
    stack(
      cel(ellipse(0, 0, 46, 18), '#9A5F3C'),
      cel('M-34,10L-40,50H-28L-22,14z', '#7A4632', { line: 3 }),
      cel('M34,10L40,50H28L22,14z', '#7A4632', { line: 3 }),
    ),
    0,
    112,
  ),
);

export default pictures('f22840', {
  letter: note(['我回家吃饭了', '你慢慢想'], { width: 226, height: 104 }),
  chariot: stack(cel(ellipse(0, 0, 22), '#FFE9BC', { line: 4.5 }), words('车', 28, { colour: '#C8342F' })),
  wall: scene(place('lane.tree', { size: 'full', time: 'evening', without: ['table'] })),
  table,
  hand: arm('point', { sleeve: '#FF9A3D', size: 0.6, length: 130 }),
  5: portrait({ ...LOOKS.grandpa, mood: 'doubt', pose: 'think' }, undefined, { below: 70 }),
  ...people,
  ...Object.fromEntries(Object.entries(people).map(([id, drawing]) => [`back${id}`, silhouette(drawing, GROUND)])),
  banner: card.around(
    '#E8A765',
    [at(table, 0, 0, { scale: 0.62 }), 151, 86],
    [C.red, C.teal, C.purple, C.blue, C.pink, C.green, C.orange, C.yellow],
  ),
});
