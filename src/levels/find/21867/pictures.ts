/** The weather studio live at night, from behind the cameras: clear skies, says the presenter, up to her knees in water. */
import {
  at,
  C,
  cast,
  cel,
  clipTo,
  creature,
  drop,
  ellipse,
  fill,
  gradient,
  guest,
  halfHidden,
  INK,
  line,
  newsDesk,
  officeChair,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  polygon,
  poster,
  prop,
  rod,
  roundRect,
  small,
  stack,
  wellingtons,
  words,
} from '../../../../kit/index.ts';

const DROP = '#6CC8F2';
const SUIT = '#F0699A';
const PRESENTER = {
  sex: 'f',
  hair: 'bob',
  hairColour: 'brown',
  outfit: 'suit',
  colour: SUIT,
  legs: SUIT,
  boots: C.yellow,
  mood: 'happy',
} as const;
const drips = (...places: [x: number, y: number][]) => places.map(([x, y]) => at(drop(20, DROP), x, y));

const pane = roundRect(190, 98, 380, 250, 6);
const night = clipTo(
  stack(
    fill(path`M180,90H580V360H180z`, gradient(['#1F2A63', '#3A4C9C'])),
    [
      [226, 200],
      [300, 118],
      [344, 176],
      [382, 130],
      [404, 206],
      [212, 262],
    ].map(([x = 0, y = 0], i) => prop('star', i % 2 ? 22 : 30, { x, y, line: 3 })),
    cel(ellipse(246, 148, 32), '#FFF1B8', { line: 4, shade: '#F2D884' }),
    [
      [186, 284, 60],
      [252, 306, 52],
      [310, 270, 64],
      [380, 298, 50],
    ].map(([x = 0, y = 0, w = 0]) =>
      stack(
        fill(path`M${x},${y}h${w}V360h${-w}z`, '#182050'),
        [0, 1, 2, 3].map((i) =>
          fill(roundRect(x + 10 + (i % 2) * 22, y + 12 + Math.floor(i / 2) * 22, 11, 13, 2), '#FFD468'),
        ),
      ),
    ),
  ),
  pane,
);
const lamp = (x: number, turn: number) =>
  at(
    stack(
      line('M0,-40V0', INK, 10),
      cel(polygon([-22, 0], [22, 0], [34, 46], [-34, 46]), '#5A5F86'),
      cel(ellipse(0, 46, 34, 10), '#FFF3B8'),
    ),
    x,
    76,
    { turn },
  );
const studio = ownScene(
  fill(path`M0,0H1000V780H0z`, gradient(['#2E3B86', '#5B78CF'])),
  [70, 620, 800, 960].map((x) => fill(path`M${x},0h64V780h-64z`, '#FFFFFF', { opacity: 0.05 })),
  fill(polygon([690, 100], [760, 100], [960, 780], [520, 780]), '#FFF6C8', { opacity: 0.16 }),
  rod('M0,52H1000', '#8A93BE', 8, { line: 5 }),
  lamp(90, 14),
  lamp(640, -10),
  lamp(900, 16),
  cel(roundRect(176, 84, 408, 278, 10), '#FFF9EE'),
  night,
);

/** Two pots and a half on the balcony of whoever lives above. */
const flowers = stack(
  [-62, 0, 62].map((x, i) => prop(['tulip', 'sunflower', 'rose'][i] ?? 'tulip', 62, { x, y: -26, line: 4 })),
  cel(roundRect(-104, -8, 208, 62, 6), '#C9653F', { shade: '#A84E30' }),
  line('M-92,12H92', '#E08A60', 6),
);
const sill = stack(cel(roundRect(-216, 0, 432, 22, 6), '#FFF9EE', { shade: '#D9D3EC' }));
const stream = (way: string, width: number) =>
  stack(line(way, INK, width + 9), line(way, DROP, width), line(way, '#DDF5FF', width / 4));
const sheet = stack(
  rod('M-212,-146H212', '#AEB9D6', 7),
  cel(roundRect(-206, -138, 412, 272, 8), '#BFE8F8'),
  cel(
    'M-146,-20C-136,-108 -30,-120 20,-88C70,-126 150,-84 140,-20C160,50 84,84 0,66C-70,90 -160,50 -146,-20z',
    '#A8DB7A',
  ),
  [
    [-78, -34],
    [36, -50],
    [-10, 24],
    [92, 10],
  ].map(([x, y]) => prop('sun-with-face', 74, { x, y, line: 4 })),
  at(words('全国没雨', 44, { colour: C.red }), 0, 104),
);
const board = (head: string, percent: string, colour: string) =>
  stack(
    line('M-50,-130V-60M50,-130V-60', INK, 8),
    cel(roundRect(-86, -64, 172, 130, 12), '#2F2A4A'),
    fill(roundRect(-74, -52, 148, 106, 6), '#FFF9EE'),
    at(words(head, 30), 0, -26),
    at(words(percent, 56, { colour }), 0, 22),
  );
const waves = Array.from({ length: 12 }, (_, i) => `q25,${i % 2 ? 13 : -13} 50,0t50,0`).join('');
const water = stack(
  fill(
    `M-100,0${waves}V360H-100z`,
    gradient([
      ['#7FDCF8', 0.62],
      ['#3D8FE0', 0.78],
    ]),
  ),
  line(`M-100,0${waves}`, '#FFFFFF', 8),
  [
    [180, 60],
    [560, 44],
    [860, 90],
    [330, 120],
    [700, 150],
  ].map(([x = 0, y = 0]) => line(path`M${x},${y}q18,-10 36,0t36,0`, '#FFFFFF', 5, { opacity: 0.6 })),
);
/** On its little screen the studio ends just above the water. */
const camera = stack(
  rod('M-10,60L-70,250M10,60L76,250M0,60V260', '#7C86B4', 12, { line: 5 }),
  cel(roundRect(-98, -74, 196, 140, 16), '#4A4F78'),
  cel('M-120,20C-124,-96 -70,-128 0,-128C70,-128 124,-96 120,20L96,4L74,22L50,6V-76H-50V6L-74,22L-96,4z', C.yellow, {
    shade: '#E0A820',
  }),
  cel(roundRect(-76, -80, 152, 116, 8), '#9FE0F7', {
    inside: stack(
      prop('sun', 52, { x: 44, y: -44, line: 3 }),
      at(person({ ...PRESENTER, pose: 'stand' }), -22, 166, { scale: 0.56 }),
    ),
  }),
  fill(ellipse(84, -58, 8), '#FF4A3F'),
);
const chair = at(small(officeChair(), 0.58), 0, 0, { turn: 24 });
const frog = stack(cel('M-70,10C-70,-14 70,-14 70,10C70,34 -70,34 -70,10z', '#6CBF5A'), prop('frog', 78, { y: -26 }));
const script = stack(
  plaque('晴', 46, { width: 72, height: 92, ink: C.red }),
  fill(roundRect(-46, -56, 92, 110, 8), '#BFE8F8', { opacity: 0.45 }),
  line(roundRect(-46, -56, 92, 110, 8), INK, 4),
  line('M-46,-42H46', '#4FA3D8', 7),
  line('M-32,-26L-20,-6', '#FFFFFF', 6),
);
const tie = stack(
  cel(polygon([-10, -46], [10, -46], [7, -32], [17, 14], [0, 32], [-17, 14], [-7, -32]), '#35BDB2'),
  drips([0, 46], [-12, 64], [10, 74]),
);
const mike = stack(
  rod('M0,20V-60', '#AEB9D6', 4, { line: 3 }),
  cel('M-54,-52C-50,-98 50,-98 54,-52Q40,-62 27,-52Q14,-62 0,-52Q-14,-62 -27,-52Q-40,-62 -54,-52z', C.yellow),
  cel(roundRect(-9, 10, 18, 46, 6), '#4A4F78'),
  cel(ellipse(0, 4, 17, 19), '#C9D2EA', { inside: line('M-20,0H20M-20,-9H20M-20,9H20', '#8A93BE', 3) }),
);

/** Who lives above, behind his flowers. */
const upstairs = (armsDo: PersonOptions['armsDo'], mood: PersonOptions['mood'] = 'happy') =>
  halfHidden(guest('邻居', { sex: 'm', age: 'old', hair: 'receding', outfit: 'vest', mood, look: -1, armsDo }), 130);

export default pictures('f21867', {
  bg: studio,
  neighbour: upstairs(['hips', { to: [-96, 190] }]),
  stops: upstairs(['hips', 'up'], 'shock'),
  flowers,
  sill,
  desk: newsDesk({ width: 430, text: '晴转晴', colour: C.red }),
  fall: stream('M0,0C4,20 -4,40 0,72', 18),
  host: guest('主持人', {
    ...PRESENTER,
    look: -1,
    armsDo: [{ to: [-130, 236] }, { to: [70, 196] }],
    holds: [undefined, at(mike, 0, -26)],
  }),
  dry: board('降水概率', '0%', C.red),
  wet: board('降水概率', '100%', C.blue),
  poured: board('浇水概率', '100%', C.blue),
  glass: prop('glass-of-water', 62),
  sheet,
  water,
  duck: prop('duck', 84),
  banner: poster(
    '#BFE8F8',
    'plain',
    [at(prop('sun-with-face', 110), 0, 0), 232, 56],
    [cast('yanLi', { ...PRESENTER, pose: 'stand', look: 1 }), 104, 304, { scale: 0.66 }],
    [prop('duck', 52), 106, 26],
    [at(water, 0, 0, { scale: 0.6 }), 0, 136],
  ),
  1: stack(prop('trophy', 104), drips([-34, -54], [38, -44])),
  2: wellingtons(84),
  3: stream('M34,-34C0,-34 0,-10 0,40', 18),
  4: script,
  5: stack(prop('watering-can', 80, { turn: -24 }), drips([-50, 20], [-40, 40])),
  6: stack(prop('tropical-fish', 58, { x: 6, y: -44, line: 4 }), prop('bucket', 96)),
  7: chair,
  8: mike,
  9: tie,
  frog: creature('记者蛙', frog),
  10: frog,
  11: prop('duck', 84),
  12: camera,
});
