/** A park in the first light: everybody is wide awake but one. */

import {
  at,
  bush,
  C,
  cage,
  card,
  cel,
  type Drawing,
  ellipse,
  fill,
  groundShadow,
  head,
  LOOKS,
  line,
  live,
  lying,
  type PersonOptions,
  person,
  pictures,
  pillow,
  place,
  prop,
  put,
  rigOf,
  roundRect,
  scene,
  silhouette,
  stack,
  streetLamp,
  tree,
  words,
} from '../../../../kit/index.ts';
import { STAGE } from './staging.ts';

const S = 0.44;
const looks: readonly PersonOptions[] = [
  { age: 'old', hair: 'bald', outfit: 'tang', colour: '#F7F5FF', legs: '#F7F5FF' },
  { age: 'old', hair: 'curly', outfit: 'vest', wears: ['glasses'] },
  { age: 'old', hair: 'crew', outfit: 'sport' },
  { sex: 'f', age: 'old', hair: 'bob', outfit: 'sport', colour: '#8E6BD6' },
  { age: 'old', hair: 'topknot', outfit: 'tang', colour: '#7A9A6A', wears: ['longBeard'] },
  { sex: 'f', hair: 'curly', hairColour: 'red', outfit: 'qipao' },
  { age: 'old', hair: 'receding', outfit: 'hoodie', colour: '#5FA8C8' },
  { age: 'old', strong: true, hair: 'bald', outfit: 'vest' },
  { sex: 'f', age: 'old', hair: 'bun', outfit: 'gown', colour: '#E86A8C' },
  { age: 'old', hair: 'short', outfit: 'checked', wears: [['cap', '#5CB85C']] },
  { sex: 'f', age: 'old', hair: 'tail', outfit: 'sport', colour: '#F2A93B' },
];
const one = (i: number, more: PersonOptions, x = 0) =>
  at(person({ shadow: false, ...looks[i], ...more }), x, 0, { scale: S });
const waits = (i: number, pose: PersonOptions['pose'] = 'give', x = 0) => one(i, { pose, mood: 'calm' }, x);
const does = (i: number, pose: PersonOptions['pose'], thing?: Drawing, x = 0) =>
  one(i, { pose, mood: 'laugh', ...(thing && { holds: [undefined, thing] }) }, x);
const sword = stack(
  line('M0,30V-90', '#3D2436', 13),
  line('M0,30V-90', '#D5DCEE', 7),
  cel(roundRect(-16, 26, 32, 10, 4), C.yellow, { line: 3 }),
  line('M0,36V58', '#8A5A3C', 9),
  line('M2,58q12,20 2,40', C.red, 6),
);
const brush = stack(
  line('M0,-80V50', '#3D2436', 15),
  line('M0,-80V50', '#C98A4E', 8),
  cel('M-14,48H14Q12,84 0,96Q-12,84 -14,48z', '#43304A'),
);
const top_ = (spins: boolean) =>
  at(
    stack(
      cel('M-20,-26H20L0,8z', C.red),
      fill('M-20,-26h40v8h-40z', C.yellow),
      spins && line('M-28,10Q0,22 28,10M-20,18Q0,28 20,18', '#FFFFFF', 4),
    ),
    46,
    -14,
    spins ? {} : { turn: 80 },
  );
const whip = stack(
  line('M-10,30L10,-30', '#3D2436', 12),
  line('M-10,30L10,-30', '#8A5A3C', 6),
  line('M10,-30Q40,-70 60,-20Q66,10 84,4', '#3D2436', 6),
  line('M10,-30Q40,-70 60,-20Q66,10 84,4', '#F2D29C', 3),
);
const diabolo = stack(
  cel('M-34,-22Q-22,0 -34,22L-6,6V-6zM34,-22Q22,0 34,22L6,6V-6z', C.red),
  cel(roundRect(-8, -6, 16, 12, 3), C.yellow, { line: 3 }),
);
const birdcage = cage(60, prop('bird', 28));
const cover = cel('M-24,-30Q0,-48 24,-30L30,32H-30z', '#4F7FC4', {
  inside: line('M-12,-30V34M12,-30V34', '#3D66A8', 4),
});
const back = stack(
  cel(ellipse(0, 0, 32), '#C9C3D6'),
  cel(ellipse(0, 0, 23), '#BFE8F8', { line: 3 }),
  line('M0,32V56', '#3D2436', 9),
);
const folder = stack(
  cel(roundRect(-38, -28, 76, 56, 5), C.purple),
  cel(roundRect(-32, -23, 30, 46, 2), '#FFFFFF', { line: 2 }),
  cel(roundRect(2, -23, 30, 46, 2), '#FFFFFF', { line: 2 }),
  prop('musical-notes', 28, { y: 0 }),
);
const reel = stack(
  cel(roundRect(-30, -26, 60, 52, 8), '#F2A93B'),
  line('M-24,-12h48M-24,0h48M-24,12h48', '#FFFFFF', 6),
);
const shuttle = stack(
  line('M0,10L-20,-44M0,10V-52M0,10L20,-44', '#3D2436', 13),
  line('M0,10L-20,-44', C.red, 8),
  line('M0,10V-52', C.green, 8),
  line('M0,10L20,-44', C.yellow, 8),
  cel(ellipse(0, 16, 15, 7), '#C9C3D6'),
);
const trunk = at(tree({ size: 0.7 }), 44, 0);
const kite = (x: number, y: number, turn = 0) => prop('kite', 56, { x, y, turn });

const GROUPS: Readonly<Record<number, readonly [before: Drawing, after: Drawing]>> = {
  1: [waits(0, 'bar'), does(0, 'bar', at(sword, 0, 0, { turn: 90, scale: 0.9 }))],
  2: [
    stack(waits(1, 'give'), prop('bucket', 34, { x: 52, y: -16 })),
    stack(does(1, 'give', brush), at(words('困', 34, { colour: '#5A6A8C' }), 62, -8)),
  ],
  3: [stack(waits(2), top_(false)), stack(does(2, 'wave', whip), top_(true))],
  4: [
    stack(line('M-40,-150Q0,20 40,-150', '#FFFFFF', 4), waits(3, 'up')),
    stack(does(3, 'up'), line('M-40,-150Q0,-190 40,-150', '#FFFFFF', 4), at(diabolo, 0, -178, { scale: 0.7 })),
  ],
  5: [
    stack(waits(4, 'stand', -10), at(birdcage, 44, -34)),
    stack(does(4, 'hips', undefined, -10), at(cover, 44, -32, { scale: 1.1 })),
  ],
  6: [waits(5, 'hips'), does(5, 'wave', prop('folding-hand-fan', 130))],
  7: [
    stack(one(6, { back: true, pose: 'run' }), prop('red-question-mark', 28, { x: 46, y: -130 })),
    stack(
      one(6, { back: true, pose: 'run', holds: [undefined, at(back, 0, -30)] }),
      prop('check-mark-button', 28, { x: 46, y: -130 }),
    ),
  ],
  8: [
    stack(trunk, waits(7, 'crossed', -4), prop('anger-symbol', 28, { x: 30, y: -110 })),
    stack(trunk, at(pillow(50, C.pink), 20, -76, { turn: 90 }), does(7, 'crossed', undefined, -14)),
  ],
  9: [
    stack(
      waits(8, 'stand', -30),
      at(one(5, { mood: 'talk', outfit: 'gown', colour: '#E86A8C', hair: 'bob', hairColour: 'black' }), 34, 0),
    ),
    stack(
      one(8, { mood: 'talk', pose: 'play', holds: [undefined, at(folder, -20, 0)] }, -30),
      at(one(5, { mood: 'talk', outfit: 'gown', colour: '#E86A8C', hair: 'bob', hairColour: 'black' }), 34, 0),
      prop('musical-notes', 40, { y: -190 }),
    ),
  ],
  10: [
    stack(waits(9, 'shrug', -16), kite(46, -20, 120)),
    stack(line('M10,-90L60,-190', '#FFFFFF', 3), does(9, 'point', undefined, -16), kite(60, -196)),
  ],
  41: [waits(10, 'trip'), stack(does(10, 'trip'), at(shuttle, 66, -84, { scale: 0.6 }))],
};
/** Others are at it already, far off between the trees. */
const early = (['bar', 'up', 'trip', 'cheer', 'bar', 'wave', 'up'] as const).map((pose, i) =>
  at(silhouette(person({ pose, age: 'old', shadow: false }), '#8FA6CC'), 120 + i * 128, 216 + (i % 2) * 6, {
    scale: 0.26,
  }),
);
const plaza = stack(
  early,
  [250, 420, 580, 730].map((x) => at(streetLamp({ on: true }), x, 262, { scale: 0.46 })),
  [0, 1, 2, 3, 4, 5, 6, 7, 8].map((k) =>
    at(bush({ width: 150, colour: k % 2 ? '#4FA85C' : '#5CB85C' }), 70 + k * 108, 276),
  ),
  fill('M0,262H1000V780H0z', '#EBDCB8'),
  line('M0,262H1000', '#B59F78', 7),
  line(
    'M0,372H1000M0,548H1000M330,262L90,780M420,262L330,780M580,262L670,780M670,262L910,780M240,262L-140,780M760,262L1140,780',
    '#D9C69C',
    5,
  ),
  Object.values(STAGE).map(([x, y, scale]) => at(groundShadow(104, 20), x, y, { scale })),
);
const moves = ['sway', 'bounce', 'shake'] as const;

export default pictures('f23922', {
  bg: scene(place('park', { time: 'dawn', things: 'none' }), put(plaza, 0, 0)),
  ...Object.fromEntries(
    Object.entries(GROUPS).flatMap(([id, [before, after]], i) => {
      const [, , scale = 1] = STAGE[id] ?? [];
      return [
        [`old${id}`, at(before, 0, 0, { scale })],
        [`new${id}`, rigOf(at(after, 0, 0, { scale }), { idle: moves[i % 2] ?? 'sway' })],
      ];
    }),
  ),
  nuo: live('chengNuo', { face: { eyes: 'half', mouth: 'wavy', signs: ['zzz'] }, tilt: 10, wears: ['backpack'] }),
  bed: stack(
    cel(roundRect(-330, -250, 660, 500, 22), '#3D4A86'),
    at(lying({ ...LOOKS.chengNuo, outfit: 'pyjamas', mood: 'sleep' }), 0, 110, { scale: 1.1 }),
    cel(roundRect(-300, 110, 600, 60, 14), '#8A5A3C'),
    cel(roundRect(-60, -200, 120, 130, 8), '#FFE9A8', { inside: line('M0,-210v150M-70,-136h140', '#8A5A3C', 8) }),
    [-210, 210].map((x) => at(words('起来练', 40, { colour: '#FFE07A' }), x, -110, { turn: x / 26 })),
  ),
  1: at(sword, 0, 0, { turn: 40 }),
  2: at(brush, 0, 0, { turn: 40 }),
  3: whip,
  4: diabolo,
  5: cover,
  6: prop('folding-hand-fan', 92),
  7: back,
  8: pillow(92, C.pink),
  9: folder,
  10: reel,
  41: shuttle,
  banner: card.plain(
    '#9AD0A8',
    [prop('kite', 86), 252, 56],
    [prop('folding-hand-fan', 104), 50, 74, { turn: -20 }],
    [at(sword, 0, 0, { turn: 64 }), 232, 132],
    [head({ ...LOOKS.chengNuo, mood: 'sleep' }), 151, 104, { turn: 12 }],
    [shuttle, 154, 26, { scale: 0.6 }],
  ),
});
