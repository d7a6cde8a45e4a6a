/** A village classroom, third lesson of the afternoon, for thirty years. */
import {
  at,
  blackboard,
  bust,
  C,
  card,
  cel,
  changing,
  clipTo,
  clock,
  type Drawing,
  ellipse,
  fill,
  flatDoor,
  glow,
  guest,
  INK,
  line,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  polygon,
  prop,
  put,
  rod,
  roundRect,
  schoolDesk,
  stack,
  tubeLamp,
  waterCooler,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by each atWork picture, where it is stacked after the bust and so covers the lower part
 * of it. The scale brings the 150 by 96 desk down to 117 by about 75, so a new size here moves the
 * edge that the props from on() are set against.
 */
const desk = at(schoolDesk({ width: 150, height: 96 }), 0, 0, { scale: 0.78 });
/** Grown up at the same little desk. */
const atWork = (look: PersonOptions, ...things: Drawing[]) =>
  stack(at(bust({ mood: 'doubt', outfit: 'suit', ...look }, 70), 0, -62, { scale: 0.6 }), desk, things);
/** The tie has moved up. */
const freed = (look: PersonOptions): PersonOptions => ({
  mood: 'laugh',
  outfit: 'shirt',
  shadow: false,
  ...look,
  wears: [...(look.wears ?? []), ['headband', C.red]],
});
/**
 * The pose argument is spread in last, so it wins over a pose inside look. Only the person is
 * scaled to 0.44; the things are stacked outside that scaling and use the units of the finished
 * picture, so a prop given at 66, -60 lands exactly there.
 */
const atPlay = (look: PersonOptions, pose: PersonOptions['pose'], ...things: Drawing[]) =>
  stack(at(person({ ...freed(look), pose }), 0, 0, { scale: 0.44 }), things);
/**
 * The height is fixed at -84 so that props on different desks line up. Pass x when the middle is
 * taken, as the telephone does with 36.
 */
const on = (name: string, size = 46, x = 0) => prop(name, size, { x, y: -84, line: 3 });
/** Who looks at the other end of the line knows who is calling. */
const loosePlug = stack(
  rod('M54,-70Q76,-62 60,-48T22,-44Q2,-40 4,-26', '#E8332A', 4, { line: 3 }),
  cel(roundRect(-11, -28, 30, 22, 5), '#FFFFFF', { line: 3.5 }),
  rod('M-3,-4V6M11,-4V6', '#F2C14E', 3, { line: 2.5 }),
);
/**
 * The looks from here to chief each feed both pictures of a pair below, at work and at play, which
 * keeps a person recognisable after the change. A, B, D, E, F, H and chief also stand in QUEUE, so
 * an edit shows there too. The letter C is skipped because the kit's colours are imported under
 * that name.
 */
const A: PersonOptions = { hair: 'crew' };
const B: PersonOptions = { sex: 'f', hair: 'twin', colour: '#E86A8C' };
/**
 * The glasses survive the change: freed copies the wears list and adds the headband at its end,
 * giving glasses and then headband.
 */
const D: PersonOptions = { hair: 'fringe', wears: ['glasses'] };
const E: PersonOptions = { sex: 'f', hair: 'bob', colour: '#35BDB2' };
const F: PersonOptions = { hair: 'spiky', skin: 'tan' };
const G: PersonOptions = { sex: 'f', hair: 'tail', colour: '#9B78F0' };
const H: PersonOptions = { hair: 'curly', hairColour: 'brown' };
const I: PersonOptions = { sex: 'f', hair: 'bun', colour: '#FFCB3D' };
const J: PersonOptions = { hair: 'short', hairColour: 'brown', colour: '#5CC94C' };
/**
 * No outfit, mood or pose is set here on purpose of the helpers: atWork fills in the suit, freed
 * the shirt, and a value set here would beat both defaults.
 */
const chief: PersonOptions = { sex: 'm', hair: 'fringe', hairColour: 'chestnut', colour: '#E8455E' };
/**
 * Used directly by the two guest pictures and never passed through atWork or freed, so she needs
 * an outfit of her own. Both guests spread this first, and the mood and arms they list afterwards
 * win.
 */
const TEACHER: PersonOptions = {
  sex: 'f',
  age: 'old',
  hair: 'bun',
  outfit: 'shirt',
  colour: '#8FA6D8',
  wears: ['glasses'],
};
/**
 * The four bars grow upwards from one base line. Each step raises the top by 26 and adds 26 to the
 * height: the first runs from 50 to 60, the last from -28 to 60. Change both factors together or
 * the feet no longer line up.
 */
const screen = stack(
  cel(roundRect(-150, -92, 300, 184, 10), '#2F3050'),
  fill(roundRect(-136, -78, 272, 156, 5), '#4F7FE0'),
  [-96, -32, 32, 96].map((x, i) => fill(roundRect(x - 18, 50 - i * 26, 36, 10 + i * 26, 3), '#FFFFFF')),
  line('M-120,-50h110M-120,-32h70', '#CFE3FF', 8),
);
/**
 * The seat spans -58 to -44, and picture 3 sets the mug at -56, just inside its upper edge. Moving
 * the seat means moving the mug as well.
 */
const stool = stack(rod('M-30,0L-22,-50M30,0L22,-50', '#8A5A3C', 9), cel(roundRect(-40, -58, 80, 14, 5), '#C98F55'));
/**
 * The base lies at y 0, so whoever places the mug gives the height it stands on. The handle is one
 * path drawn twice, ink at 14 and white at 6, which leaves a rim of 4 on either side; both copies
 * must keep the same path.
 */
const mug = stack(
  cel(roundRect(-30, -62, 60, 62, 10), '#FFFFFF', { inside: line('M-32,-54h64', C.blue, 8) }),
  line('M30,-48q24,0 20,18t-20,12', INK, 14),
  line('M30,-48q24,0 20,18t-20,12', '#FFFFFF', 6),
  prop('star', 30, { y: -26, line: 3 }),
);
/**
 * The glow comes first so that the bulb is painted over it. The pull cord ends at 52 while its
 * knob, centred on 56 with radius 7, begins at 49, and that overlap of 3 hides the join.
 */
const cord = stack(
  glow(70, '#FFE9A0'),
  line('M0,-56V-30', INK, 5),
  cel(ellipse(0, 0, 26, 30), '#FFE066'),
  cel(roundRect(-12, -36, 24, 16, 4), '#8A5A3C'),
  line('M30,-56V52', INK, 4),
  cel(ellipse(30, 56, 7), C.red, { line: 3 }),
);

/** The one swing of the school, as one sees it from a desk. */
const swingFrame = (ropes: string, seat: Drawing): Drawing =>
  stack(
    rod('M-92,0L-70,-250M92,0L70,-250', '#E8555F', 13),
    rod('M-100,-250H100', '#E8555F', 15),
    line(ropes, '#8A5A3C', 7),
    seat,
  );
/**
 * Drawn larger than the window on every side, from -190 to 190 across and from -400 to 60 down,
 * because clipTo trims it to pane. The ropes end at x -16 and 64, so the seat is centred between
 * them at 24; shift the ropes and the seat has to follow.
 */
const yard = stack(
  fill('M-190,-400H190V60H-190z', '#A6E3FA'),
  cel(ellipse(116, -320, 38), '#FFD84D', { line: 4 }),
  fill('M-190,-90Q-60,-170 60,-110T190,-120V60H-190z', '#8FD678'),
  at(
    swingFrame(
      'M-40,-246L-16,-74M40,-246L64,-74',
      at(cel(roundRect(-54, -8, 108, 17, 5), '#FFCB3D'), 24, -68, { turn: -4 }),
    ),
    0,
    -2,
  ),
);
/**
 * One outline serves both as the clip for the yard and as the inked edge, so the two cannot drift
 * apart. It reaches from -176 to 176 and from -390 to 10, which leaves 18 of white frame all
 * round.
 */
const pane = roundRect(-176, -390, 352, 400, 6);
/**
 * Painted from back to front. The wall runs on to 980 although the floor begins at 975, so no gap
 * opens between them, and the pale line over 975 covers the seam. Within the window the order
 * matters too: frame, clipped yard, edge, bars, and the sill last.
 */
const room = ownScreen(
  fill(path`M0,0H1000V980H0z`, '#C9BBA0'),
  fill(path`M0,760H1000V980H0z`, '#A8C3A0'),
  line('M0,760H1000', '#8FAA88', 8),
  fill(path`M0,975H1000V1750H0z`, '#A8765A'),
  line('M0,975H1000', '#F2E3C8', 14),
  line('M0,1060H1000M0,1170H1000M0,1290H1000M300,975L140,1350M700,975L860,1350M500,975V1350', '#966648', 5),
  put(
    stack(
      cel(roundRect(-194, -408, 388, 436, 8), '#FFFFFF'),
      clipTo(yard, pane),
      line(pane, INK, 4.5),
      rod('M0,-390V8M-176,-250H176', '#FFFFFF', 9),
      cel(roundRect(-206, 14, 412, 22, 6), '#FFFFFF'),
    ),
    544,
    850,
  ),
  put(flatDoor({ width: 150, height: 310 }), 806, 976),
);

/**
 * The order is the place in the row: recess takes the position of entry i from two lists of seven
 * numbers. An eighth entry would fall back to 0, 0, so extend both lists with it. Without a toy
 * both arms go up; with one, the second hand holds it. The chief comes last, at 716, 1262.
 */
const QUEUE: readonly (readonly [look: PersonOptions, toy?: Drawing])[] = [
  [A],
  [B, prop('kite', 90)],
  [D],
  [E, prop('yo-yo', 60)],
  [F, prop('baby-chick', 60)],
  [H],
  [chief, prop('ph:pinwheel', 90, { tint: '#FF5C6A', second: '#FFE066', y: -20 })],
];
/** After thirty years, and there is one swing. */
const recess = ownScreen(
  fill(path`M0,0H1000V1750H0z`, '#A6E3FA'),
  cel(ellipse(800, 520, 62), '#FFD84D'),
  fill(ellipse(300, 480, 90, 30) + ellipse(360, 456, 60, 30) + ellipse(620, 700, 70, 22), '#FFFFFF'),
  fill('M0,1050Q300,930 560,1030T1000,1000V1750H0z', '#8FD678'),
  fill('M0,1190Q400,1130 1000,1180V1750H0z', '#7CC766'),
  put(
    stack(
      cel(roundRect(-230, -300, 330, 300, 4), '#FFE9C4', { shade: '#EBCF9E' }),
      cel(polygon([-266, -292], [-150, -400], [70, -400], [136, -292]), '#D9694F'),
      cel(roundRect(-40, -200, 104, 200, 4), '#4A3A5C'),
      cel(polygon([64, -200], [110, -186], [110, 14], [64, 0]), '#7A5FB8'),
      cel(roundRect(-186, -220, 100, 96, 4), '#A6E3FA', {
        inside: line('M-136,-220V-120M-190,-172H-80', '#FFFFFF', 8),
      }),
      at(words('镇小学', 38, { colour: C.red }), 12, -244),
    ),
    250,
    1190,
  ),
  put(
    stack(
      rod('M-74,0L-20,-470M94,0L40,-470', '#E8555F', 17),
      rod('M-46,-470H66', '#E8555F', 19),
      rod('M-30,-466L-262,-596M50,-466L-222,-640', '#8A5A3C', 7),
    ),
    760,
    1260,
  ),
  put(at(cel(roundRect(-64, -9, 128, 18, 6), '#FFCB3D'), 0, 0, { turn: -48 }), 520, 642),
  QUEUE.map(([look, toy], i) =>
    put(
      person({
        ...freed(look),
        mood: 'shock',
        look: 1,
        turns: 'right',
        tilt: -10,
        ...(toy ? { holds: [undefined, toy], armsDo: ['up', 'hold'] } : { armsDo: ['up', 'up'] }),
      }),
      [250, 330, 408, 484, 560, 636, 716][i] ?? 0,
      [1218, 1262, 1234, 1286, 1244, 1296, 1262][i] ?? 0,
      { scale: 0.5 + (i % 2) * 0.05 },
    ),
  ),
  put(prop('briefcase', 96, { turn: -30 }), 330, 600),
  put(prop('womans-flat-shoe', 62, { turn: -50 }), 420, 500),
  put(prop('womans-flat-shoe', 62, { turn: 60 }), 540, 470),
);

/**
 * The keys are the names that scene.ts asks for, and the numbers inside changing match its things
 * and the runs of index.ts; 13 is left out in all three. Each pair holds the picture before the
 * change and the one after it. Small rows of toys are computed: in 6 the marbles sit at -50, -18,
 * 14 and 46, and in 7 the cards turn by 20 and -30. The reduce calls have no starting value, so
 * those lists must not become empty.
 */
export default pictures('f23706', {
  bg: room,
  recess,
  flying: guest('老师', {
    ...TEACHER,
    side: 'left',
    pose: 'sit',
    shoes: 'bare',
    mood: 'laugh',
    shadow: false,
    armsDo: [{ to: [-40, 150] }, { to: [96, 340] }],
  }),
  bag: prop('briefcase', 84),
  stopped: clock({ size: 84, hour: 3 }),
  token: stack(
    cel('M-24,14Q-22,-22 0,-24Q22,-22 24,14z', '#F0B93A'),
    cel(roundRect(-30, 12, 60, 10, 5), '#F0B93A'),
    cel(ellipse(0, 26, 6), '#8A5A1E', { line: 3 }),
  ),
  banner: card.plain(
    card.ground('boards', '#5E9C7C'),
    [atWork({ ...F, mood: 'doubt' }, on('megaphone')), 232, 196, { scale: 0.96 }],
    [atWork({ ...chief, mood: 'angry', pose: 'phone' }, on('telephone', 50, 36)), 84, 206, { scale: 1.12 }],
  ),
  teacher: guest('老师', { ...TEACHER, mood: 'doubt', look: 1, armsDo: ['stand', { to: [112, 190] }] }),
  ...changing({
    1: [screen, blackboard(['下课'], { width: 300, height: 180 })],
    2: [tubeLamp({ width: 150, on: true }), cord],
    3: [waterCooler(), stack(stool, at(mug, 0, -56))],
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
      atWork({ ...chief, pose: 'phone' }, on('telephone', 50, 36), loosePlug),
      atPlay(chief, 'wave', prop('ph:pinwheel', 70, { x: 62, y: -180, tint: '#FF5C6A', second: '#FFE066' })),
    ],
  }),
});
