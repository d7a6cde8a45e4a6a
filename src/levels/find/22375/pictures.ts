/** A yard in the mountains after the harvest: whatever can be sold goes for tickets to the sea. */
import {
  at,
  banknote,
  C,
  card,
  cast,
  cel,
  clipTo,
  ellipse,
  fill,
  guest,
  head,
  LOOKS,
  line,
  live,
  note,
  type PersonOptions,
  person,
  pictures,
  place,
  prop,
  put,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const GIRL: PersonOptions = {
  sex: 'f',
  age: 'child',
  hair: 'twin',
  outfit: 'dress',
  colour: '#FF8FB0',
  mood: 'happy',
};
const paper = (x: number, y: number, colour: string) =>
  stack(
    cel(roundRect(x - 17, y - 20, 34, 40, 2), '#FFFFFF', { line: 3.5 }),
    fill(roundRect(x - 11, y - 14, 22, 28, 1), colour),
  );
const pane = stack(cel(roundRect(-62, -58, 124, 116, 6), '#B9784A'), fill(roundRect(-50, -46, 100, 92, 3), '#7A5A6E'));
const sack = (x: number, y: number) =>
  at(
    stack(
      cel('M-32,-34Q0,-24 32,-34L42,40Q0,52 -42,40z', '#FFF6E3'),
      line('M-30,-26Q0,-16 30,-26', '#C98A4E', 7),
      at(words('米', 32, { colour: '#C9654A' }), 0, 12),
    ),
    x,
    y,
  );

export default pictures('f22375', {
  bg: scene(place('village', { time: 'day', without: ['well'] })),
  /** Where the tickets lead. */
  sea: scene(
    place('waterside.sea', { things: 'none' }),
    put(cast('grandma', { mood: 'shock', pose: 'cover' }), 470, 690, { scale: 0.84 }),
    put(person({ ...GIRL, pose: 'cheer' }), 640, 690, { scale: 0.84 }),
    put(person({ hair: 'crew', skin: 'tan', outfit: 'vest', mood: 'happy', pose: 'hips' }), 300, 690, { scale: 0.84 }),
    put(prop('basket', 92), 720, 660),
  ),
  grandma: live('grandma', { mood: 'doubt', pose: 'crossed' }),
  girl: guest('小孙女', { ...GIRL, pose: 'cheer' }),
  baba: at(person({ hair: 'crew', skin: 'tan', outfit: 'vest', mood: 'happy', pose: 'wave' }), 0, 60, { scale: 0.4 }),
  men: stack(
    cel(roundRect(-52, -86, 104, 172, 4), '#A9603A', { inside: line('M0,-86V86', '#7A4028', 6) }),
    cel(ellipse(-14, 6, 7), C.yellow, { line: 3.5 }),
    cel(ellipse(14, 6, 7), C.yellow, { line: 3.5 }),
  ),
  muji: prop('rooster', 104, { flip: true }),
  yumi: prop('ear-of-corn', 74),
  boxTouchNode: stack(
    cel(roundRect(-70, -30, 140, 80, 8), '#B9784A', { inside: line('M-70,10H70', '#8A5230', 6) }),
    cel(roundRect(-76, -52, 152, 34, 10), '#C98A4E'),
    cel(roundRect(-12, -30, 24, 26, 4), C.yellow, { line: 4 }),
  ),
  box: stack(cel('M-74,-30L-64,-92H64L74,-30z', '#8A5230'), cel(roundRect(-70, -30, 140, 80, 8), '#B9784A')),
  daiziNode1: stack(cel('M-50,-20Q0,-44 50,-20V24H-50z', '#E0C9A0'), line('M-34,-20Q0,-4 34,-20', '#A98A5C', 5)),
  chuangPoTouchNode: stack(
    pane,
    cel('M-50,-46H50V46L20,30L6,46H-50z', '#FFF1DA', { line: 4 }),
    line('M10,-46V20M-20,-46V46M-50,0H50', '#B9784A', 6),
  ),
  diqiTouchNode: prop('scroll', 74),
  banner: card.plain(
    card.ground('plain', '#E3B98A'),
    [cel(ellipse(151, 96, 142, 100), '#8A6A5A'), 0, 0],
    [cel(ellipse(151, 96, 122, 82), '#4FA3E0'), 0, 0],
    [
      clipTo(
        at(head({ ...LOOKS.grandma, mood: 'doubt' }), 140, 112, { scale: 1.04, opacity: 0.66 }),
        ellipse(151, 96, 119, 79),
      ),
      0,
      0,
    ],
    [line('M52,76q14,-10 28,0t28,0M186,140q14,-10 28,0t28,0M196,56q12,-9 24,0t24,0', '#FFFFFF', 5), 0, 0],
    [prop('sailboat', 84), 204, 88],
  ),
  1: prop('basket', 92),
  2: prop('honey-pot', 84),
  3: stack(cel(ellipse(0, 6, 38, 30), '#FFFFFF'), fill(ellipse(-13, 4, 12) + ellipse(14, 6, 12), '#FFB52E')),
  4: stack(
    [
      [-34, 10],
      [0, -16],
      [34, 10],
      [0, 16],
    ].map(([x = 0, y = 0]) =>
      cel(ellipse(x, y, 22, 20), '#C98A4E', {
        inside: line(`M${x},${y - 20}Q${x + 7},${y} ${x},${y + 20}M${x - 14},${y - 8}q8,6 0,16`, '#8A5A3C', 4),
      }),
    ),
  ),
  5: stack(
    cel(ellipse(0, 18, 74, 24), '#E0AA6C', { inside: line('M-70,18H70M-40,0V40M0,-6V42M40,0V40', '#B9784A', 4) }),
    prop('brown-mushroom', 44, { x: -32, y: 0 }),
    prop('brown-mushroom', 50, { x: 8, y: -6 }),
    prop('brown-mushroom', 40, { x: 42, y: 4 }),
  ),
  6: prop('flat-shoe', 84),
  7: stack(sack(-34, 0), sack(38, 8)),
  8: stack(
    line('M0,-10L36,-66', '#3D2436', 17),
    line('M0,-10L36,-66', '#C98A4E', 9),
    cel(ellipse(-14, 14, 40, 34), '#D99A5C'),
    prop('fish', 40, { x: -16, y: 10, line: 3 }),
    line('M-22,28v12M-8,28v12', '#3D2436', 4),
  ),
  9: stack(
    cel(ellipse(0, 0, 52), '#C98A4E'),
    fill(ellipse(0, 0, 38), '#FFE9C8'),
    line('M-38,0H38M0,-38V38M-27,-27L27,27M27,-27L-27,27', '#8A5A3C', 6),
    line('M-76,60H84M0,0L-40,60M0,0L40,60M66,20V60', '#3D2436', 15),
    line('M-76,60H84M0,0L-40,60M0,0L40,60M66,20V60', '#C98A4E', 7),
    line('M0,-50L66,14', '#FFFFFF', 4),
  ),
  10: note(['地契', '海边', '三分'], { width: 92, height: 104, turn: -5 }),
  11: stack(
    pane,
    paper(-28, -20, C.red),
    paper(10, -18, '#4FA3E0'),
    paper(-20, 24, C.yellow),
    paper(24, 24, '#6DB35A'),
  ),
  12: stack(prop('mans-shoe', 84), at(banknote('100', { width: 56 }), 4, -32, { turn: -10 })),
});
