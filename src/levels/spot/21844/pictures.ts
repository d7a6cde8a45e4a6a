/** The seventh morning in the sugar-free camp: a log cabin that gurgles. */
import {
  arm,
  at,
  card,
  cel,
  door,
  ellipse,
  fill,
  line,
  live,
  note,
  pictures,
  pile,
  pillow,
  place,
  polygon,
  prop,
  put,
  roundRect,
  rug,
  scene,
  stack,
  stool,
  tooling,
  words,
} from '../../../../kit/index.ts';

const can = stack(
  cel(roundRect(-15, -24, 30, 48, 6), '#D8303F', { line: 4, inside: line('M-15,6Q-4,-8 4,2T15,-4', '#FFFFFF', 6) }),
  cel(ellipse(0, -23, 13, 5), '#DDE3F0', { line: 3 }),
);
const cans = (rows: number[], size = 1) =>
  at(
    pile(() => can, rows, 31, 38),
    0,
    0,
    { scale: size },
  );
const store = (rows: number[], colour: string) =>
  stack(
    cel(roundRect(-110, -44, 220, 100, 10), '#FFFFFF', { line: 4 }),
    cel('M-100,-4L-56,-38L-12,-4V46H-100z', colour, { line: 4 }),
    at(cans(rows, 0.56), 48, 10),
  );
const melon = cel(ellipse(0, 0, 62, 46), '#5FAE4A', {
  inside: line('M-40,-40Q-52,0 -40,40M-14,-46Q-22,0 -14,46M14,-46Q22,0 14,46M40,-40Q52,0 40,40', '#2F7A3C', 9),
});
const halves = stack(
  at(cans([3], 0.8), 0, -30),
  cel('M-74,-16H-4Q-6,42 -38,42Q-72,42 -74,-16z', '#5FAE4A', {
    inside: fill('M-70,-16H-8Q-12,30 -38,30Q-64,30 -70,-16z', '#FF6B74'),
  }),
  cel('M4,-16H74Q72,42 38,42Q6,42 4,-16z', '#5FAE4A', {
    inside: fill('M8,-16H70Q64,30 38,30Q12,30 8,-16z', '#FF6B74'),
  }),
);
const fern = prop('potted-plant', 170);
const log = cel(roundRect(-64, -30, 128, 58, 12), '#F2CB94', {
  line: 4,
  inside: line('M-46,-10H40M-30,8H50', '#C98F55', 4),
});
const pit = (rows: number[]) =>
  stack(cel('M-76,-34L-40,-50L10,-42L60,-52L80,-6L62,40L6,48L-56,42L-82,8z', '#5A3A3C', { line: 4 }), cans(rows, 0.7));
const boards = cel(polygon([-92, -22], [74, -30], [96, 20], [-84, 26]), '#DDA066', {
  inside: line('M-80,0L84,-6', '#A8714C', 4),
});
const mattress = stack(
  cel(roundRect(-164, -34, 328, 66, 24), '#FFF6E3', {
    inside: line('M-100,-34V32M-34,-34V32M32,-34V32M98,-34V32', '#E3CFA8', 4),
  }),
  at(pillow(96), -112, -44),
);
const tub = stack(
  fill(roundRect(-86, -322, 172, 324, 4), '#BFE6E2'),
  line('M-86,-240H86M-86,-160H86M-86,-80H86M-28,-322V0M30,-322V0', '#9FD0CC', 3.5),
  line(roundRect(-86, -322, 172, 324, 4), '#3D2436', 5),
);
const bath = stack(
  at(cans([4, 3], 0.8), 0, -30),
  cel('M-74,-14H74Q70,52 40,56H-40Q-70,52 -74,-14z', '#FFFFFF', { shade: '#D9D3EC' }),
  cel(roundRect(-80, -22, 160, 16, 8), '#FFFFFF'),
);
const sprinkler = stack(
  cel(roundRect(-9, -46, 18, 40, 4), '#C9D3E2', { line: 4 }),
  cel('M-36,20L-22,-8H22L36,20z', '#E0453A'),
  line('M-24,30v10M0,30v14M24,30v10', '#5FB6E8', 5),
);
const belly = stack(cel(roundRect(-36, -44, 72, 86, 14), '#FBCBA6', { line: 4 }), cans([2, 2, 2], 0.66));
const screen = stack(
  cel(roundRect(-150, -216, 300, 432, 36), '#4A3A5C', { line: 6 }),
  fill(roundRect(-132, -192, 264, 384, 20), '#DCEBFF'),
  at(words('我的云仓库', 30, { colour: '#3D2436' }), 0, -162),
);
const corridor = at(
  pile(
    () => can,
    Array.from({ length: 9 }, () => 21),
    40,
    54,
  ),
  0,
  0,
  { scale: 1.2 },
);

export default pictures('f21844', {
  end: scene(place('hut.logs', { time: 'dawn', things: 'none' }), put(corridor, 500, 270)),
  reunited: live('jiaHao', {
    mood: 'love',
    pose: 'hug',
    outfit: 'sport',
    colour: '#FF86AE',
    hugs: at(can, 0, 0, { scale: 2.6 }),
  }),
  bg: scene(
    place('hut.logs', { time: 'dawn', things: 'furniture', without: ['bunk', 'stove', 'door', 'table', 'stool'] }),
    put(tub, 880, 508),
    put(
      cel(roundRect(-170, -60, 340, 120, 10), '#8A5236', { inside: fill(roundRect(-156, -50, 312, 66, 6), '#4A2B3B') }),
      200,
      520,
    ),
    put(note(['减糖第7天', '再坚持一下'], { width: 136, height: 70, turn: -3 }), 190, 240),
    put(stool({ width: 110, colour: '#5FB3A6' }), 330, 700),
    put(rug({ width: 380, height: 70, colour: '#7CC7BA' }), 600, 712),
  ),
  man: live('jiaHao', { mood: 'smug', pose: 'hips', outfit: 'sport', colour: '#FF86AE' }),
  doctor: live('doctor', { mood: 'doubt', pose: 'hold', look: -1, holds: [prop('clipboard', 60), undefined] }),
  bathDoor: door({ width: 166, height: 318, colour: '#8FC3CF' }),
  mattress,
  phone: prop('mobile-phone', 62),
  screen,
  fern,
  log,
  boards,
  sprinkler,
  melon,
  halves,
  knife: prop('kitchen-knife', 84),
  knifeWorks: tooling('knife'),
  hammer: prop('hammer', 88),
  hammerWorks: tooling('hammer'),
  3: store([4, 3], '#7FB6E8'),
  30: store([4, 4], '#F2B44C'),
  300: store([4, 3, 2], '#9B78F0'),
  5: halves,
  1: bath,
  2: pit([3, 2]),
  8: pit([4, 3]),
  6: stack(
    fern,
    [
      [-52, -30],
      [-18, -64],
      [24, -58],
      [54, -22],
      [0, -16],
      [-36, 10],
    ].map(([x, y]) => at(can, x ?? 0, y ?? 0, { scale: 0.72 })),
  ),
  4: belly,
  49: stack(line('M0,-52V-26', '#C9D3E2', 12), at(can, 0, 2, { scale: 1.1 })),
  7: cans([8, 7], 0.96),
  banner: card.whole(
    '#F6A4B8',
    stack(
      cel(roundRect(-130, -120, 260, 230, 50), '#FBCBA6'),
      at(
        pile(() => can, [2, 2, 2], 40, 54),
        0,
        4,
        { scale: 1.1 },
      ),
      fill('M-150,-150H150V-78Q0,-58 -150,-78z', '#FFFFFF'),
      line('M-150,-78Q0,-58 150,-78', '#3D2436', 6),
      at(arm('fist', { sleeve: '#FFFFFF', size: 0.8, length: 90 }), -150, -70, { turn: 14 }),
      at(arm('fist', { sleeve: '#FFFFFF', size: 0.8, length: 90 }), 150, -70, { turn: 166 }),
    ),
    { y: 86 },
  ),
});
