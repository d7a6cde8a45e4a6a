/** A village classroom, third lesson of the afternoon, for thirty years. */
import {
  arm,
  at,
  blackboard,
  bust,
  C,
  card,
  cel,
  changing,
  type Drawing,
  drop,
  ellipse,
  fill,
  glow,
  guest,
  INK,
  line,
  type PersonOptions,
  person,
  pictures,
  place,
  polygon,
  prop,
  roundRect,
  scene,
  schoolDesk,
  stack,
  tubeLamp,
  waterCooler,
} from '../../../../kit/index.ts';

const desk = at(schoolDesk({ width: 150, height: 96 }), 0, 0, { scale: 0.78 });
/** Grown up at the same little desk. */
const atWork = (look: PersonOptions, ...things: Drawing[]) =>
  stack(at(bust({ mood: 'doubt', outfit: 'suit', ...look }, 70), 0, -66, { scale: 0.46 }), desk, things);
const atPlay = (look: PersonOptions, pose: PersonOptions['pose'], ...things: Drawing[]) =>
  stack(
    at(person({ mood: 'laugh', ...look, age: 'child', outfit: 'kid', pose, shadow: false }), 0, 0, { scale: 0.56 }),
    things,
  );
const on = (name: string, size = 46, x = 0) => prop(name, size, { x, y: -84, line: 3 });
const A: PersonOptions = { hair: 'crew' };
const B: PersonOptions = { sex: 'f', hair: 'twin', colour: '#E86A8C' };
const D: PersonOptions = { hair: 'fringe', wears: ['glasses'] };
const E: PersonOptions = { sex: 'f', hair: 'bob', colour: '#35BDB2' };
const F: PersonOptions = { hair: 'spiky', skin: 'tan' };
const G: PersonOptions = { sex: 'f', hair: 'tail', colour: '#9B78F0' };
const H: PersonOptions = { hair: 'curly', hairColour: 'brown' };
const I: PersonOptions = { sex: 'f', hair: 'bun', colour: '#FFCB3D' };
const J: PersonOptions = { hair: 'short', hairColour: 'brown', colour: '#5CC94C' };
const chief: PersonOptions = { sex: 'm', hair: 'fringe', hairColour: 'chestnut', colour: '#E8455E' };
const screen = stack(
  cel(roundRect(-150, -92, 300, 184, 10), '#2F3050'),
  fill(roundRect(-136, -78, 272, 156, 5), '#4F7FE0'),
  [-96, -32, 32, 96].map((x, i) => fill(roundRect(x - 18, 50 - i * 26, 36, 10 + i * 26, 3), '#FFFFFF')),
  line('M-120,-50h110M-120,-32h70', '#CFE3FF', 8),
);
const mug = stack(
  cel(roundRect(-30, -62, 60, 62, 10), '#FFFFFF', { inside: line('M-32,-54h64', C.blue, 8) }),
  line('M30,-48q24,0 20,18t-20,12', INK, 14),
  line('M30,-48q24,0 20,18t-20,12', '#FFFFFF', 6),
  prop('star', 30, { y: -26, line: 3 }),
);
const cord = stack(
  glow(70, '#FFE9A0'),
  line('M0,-56V-30', INK, 5),
  cel(ellipse(0, 0, 26, 30), '#FFE066'),
  cel(roundRect(-12, -36, 24, 16, 4), '#8A5A3C'),
  line('M30,-56V52', INK, 4),
  cel(ellipse(30, 56, 7), C.red, { line: 3 }),
);

export default pictures('f23706', {
  bg: scene(place('classroom.rows', { size: 'full', time: 'day', things: 'none', age: 'old' })),
  token: stack(
    cel('M-24,14Q-22,-22 0,-24Q22,-22 24,14z', '#F0B93A'),
    cel(roundRect(-30, 12, 60, 10, 5), '#F0B93A'),
    cel(ellipse(0, 26, 6), '#8A5A1E', { line: 3 }),
  ),
  banner: card.plain(
    card.ground('boards', '#5E9C7C'),
    [fill(ellipse(0, 0, 118), '#2F5A48', { opacity: 0.4 }), 122, 104],
    [
      stack(
        cel(ellipse(0, 0, 112), '#E8555F'),
        cel(ellipse(0, 0, 90), '#FFFDF4', { line: 5 }),
        [0, 30, 60, 90, 120, 150, 180, 210, 240, 270, 300, 330].map((turn) =>
          at(line(turn % 90 ? 'M0,-78V-72' : 'M0,-80V-66', INK, 7), 0, 0, { turn }),
        ),
        line('M0,0L-34,-28', INK, 13),
        line('M0,0L66,-14', INK, 9),
        cel(ellipse(0, 0, 10), '#F2C14E', { line: 4 }),
      ),
      122,
      92,
    ],
    [at(arm('fist', { sleeve: '#7A5FB8', size: 0.84 }), 0, 0, { flip: true }), 166, 80, { turn: -8 }],
    [drop(24), 232, 34, { turn: 20 }],
    [drop(18), 262, 50, { turn: 30 }],
  ),
  teacher: guest('老师', {
    sex: 'f',
    age: 'old',
    hair: 'bun',
    outfit: 'shirt',
    colour: '#8FA6D8',
    wears: ['glasses'],
    pose: 'point',
    mood: 'doubt',
    look: -1,
  }),
  ...changing({
    1: [screen, blackboard(['下课'], { width: 300, height: 180 })],
    2: [tubeLamp({ width: 150, on: true }), cord],
    3: [waterCooler(), mug],
    4: [
      atWork(A, on('bar-chart')),
      atPlay(A, 'give', line('M34,-92L76,-122M34,-122L76,-92M34,-92V-122M76,-92V-122', C.red, 5)),
    ],
    5: [atWork(B, on('laptop', 60)), atPlay(B, 'trip', prop('collision', 40, { x: 66, y: -60, line: 3 }))],
    6: [
      atWork(D, on('abacus', 52)),
      atPlay(
        D,
        'squat',
        [C.blue, C.green, C.red, C.yellow]
          .map((colour, i) => cel(ellipse(-50 + i * 32, 2, 10), colour, { line: 3 }))
          .reduce((a, b) => stack(a, b)),
      ),
    ],
    7: [
      atWork(E, on('round-pushpin')),
      atPlay(
        E,
        'cheer',
        [-46, 48]
          .map((x, i) =>
            at(cel(roundRect(-17, -22, 34, 44, 4), i ? C.yellow : C.teal, { line: 3 }), x, -6, { turn: 20 - i * 50 }),
          )
          .reduce((a, b) => stack(a, b)),
      ),
    ],
    8: [
      atWork(F, on('megaphone')),
      atPlay(
        F,
        'bar',
        prop('baby-chick', 40, { x: -76, y: -20, line: 3 }),
        prop('baby-chick', 36, { x: -104, y: -14, line: 3 }),
      ),
    ],
    9: [
      atWork(G, on('keyboard', 60)),
      atPlay(
        G,
        'up',
        [
          [-30, -176],
          [0, -194],
          [30, -176],
          [50, -150],
        ]
          .map(([x = 0, y = 0]) => cel(ellipse(x, y, 8, 7), '#B9BFD2', { line: 3 }))
          .reduce((a, b) => stack(a, b)),
      ),
    ],
    10: [
      atWork(H, on('memo')),
      atPlay(
        H,
        'hold',
        at(
          stack(
            cel(polygon([-30, 0], [0, -30], [0, 0]), C.red, { line: 3 }),
            cel(polygon([30, 0], [0, -30], [0, 0]), C.yellow, { line: 3 }),
            cel(polygon([-30, 0], [0, 30], [0, 0]), C.blue, { line: 3 }),
            cel(polygon([30, 0], [0, 30], [0, 0]), C.green, { line: 3 }),
          ),
          0,
          -84,
        ),
      ),
    ],
    11: [
      atWork(I, on('card-index-dividers')),
      atPlay(I, 'run', line(ellipse(72, -32, 30), INK, 13), line(ellipse(72, -32, 30), '#C9D3E2', 6)),
    ],
    12: [
      atWork(J, on('package', 54)),
      atPlay(J, 'cheer', line('M-70,-30H70M-70,-44H70', C.pink, 6), line('M-72,0V-60M72,0V-60', '#8A5A3C', 10)),
    ],
    14: [
      atWork({ ...chief, pose: 'phone' }, on('telephone', 50, 36)),
      atPlay(chief, 'wave', prop('ph:pinwheel', 70, { x: 62, y: -180, tint: '#FF5C6A', second: '#FFE066' })),
    ],
  }),
});
