/** The old bedroom in a power cut: whoever lives in the wardrobe has not paid for three hundred years. */
import {
  C,
  cast,
  cel,
  clock,
  ellipse,
  featherDuster,
  fill,
  glowing,
  groundShadow,
  line,
  live,
  note,
  pictures,
  place,
  poster,
  prop,
  repaired,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const trunk_ = (open: boolean) =>
  stack(
    groundShadow(190, 20),
    open
      ? cel('M-84,-60Q0,-110 84,-60L76,-96Q0,-150 -76,-96z', '#A8643F')
      : cel('M-84,-56Q-84,-104 0,-104Q84,-104 84,-56z', '#A8643F'),
    cel(roundRect(-84, -58, 168, 70, 6), '#B9744A', { inside: line('M-50,-58v70M50,-58v70', '#7A4632', 8) }),
    open ? fill(roundRect(-72, -56, 144, 14, 3), '#3B2430') : cel(roundRect(-14, -66, 28, 28, 5), C.yellow),
  );

export default pictures('f19414', {
  bg: scene(place('bedroom.wardrobe', { time: 'night', age: 'old', without: [] })),
  ghost: live('ghost', { pose: 'cover', mood: 'shy', look: -1 }),
  landlady: repaired(
    'landlady',
    { look: 1, holds: [prop('ledger', 60)] },
    { whole: ['scold doubt', 'up happy', 'hips angry'] },
  ),
  light: glowing(prop('diya-lamp', 84)),
  banner: poster(
    '#3B2F7A',
    'night',
    [cel(roundRect(-70, -84, 140, 190, 6), '#5A3A6E'), 212, 84],
    [cast('ghost', { mood: 'scared', pose: 'cover' }), 212, 322, { scale: 0.84 }],
    [cast('landlady', { mood: 'angry', pose: 'point', look: 1 }), 78, 318, { scale: 0.86 }],
  ),
  duster: featherDuster(120),
  key: prop('old-key', 70, { turn: 30 }),
  dust: fill([ellipse(-30, 10, 46, 30), ellipse(26, 4, 48, 34), ellipse(0, -20, 36, 26)].join(''), '#B9AFC6', {
    opacity: 0.9,
  }),
  trunk: trunk_(false),
  trunkOpen: trunk_(true),
  1: stack(
    cel(ellipse(0, 0, 40), '#C98A3E'),
    cel(ellipse(0, 0, 29), '#F2D79A', { inside: line('M-16,6l20,-22M-4,16l20,-22', '#FFFFFF', 5) }),
  ),
  2: stack(
    line('M-36,24L30,-24', '#3D2436', 12),
    line('M-36,24L30,-24', '#DDE3F0', 5),
    cel(ellipse(34, -28, 12), '#DDE3F0'),
    cel(ellipse(34, -28, 5), C.red, { line: 2.5 }),
  ),
  3: stack(
    cel('M-44,16C-46,-10 -20,-20 -6,-4C14,-2 44,-14 52,-4C52,12 30,20 -44,16z', C.red, {
      inside: fill(ellipse(20, 4, 8, 5) + ellipse(-22, 6, 6, 5), C.yellow),
    }),
  ),
  4: stack(
    line(ellipse(0, 0, 26), '#3D2436', 20),
    line(ellipse(0, 0, 26), '#7FD0A0', 11),
    line('M-18,-18A26,26 0 0 1 8,-25', '#CFF2DC', 5),
  ),
  5: stack(
    cel('M-46,-16Q-34,34 -16,36H16Q34,34 46,-16z', '#FFFFFF', {
      shade: '#C9D6EE',
      inside: line('M-36,4q9,10 18,0q9,-10 18,0q9,10 18,0q9,-10 18,0', '#3F6FC8', 5),
    }),
    cel(ellipse(0, -16, 46, 10), '#DCE8F8'),
  ),
  6: stack(
    [0, 1, 2, 3].map((i) =>
      stack(
        cel(ellipse(i * 15 - 22, (i % 2) * 6, 15), '#D9A03E', { line: 3.5 }),
        cel(roundRect(i * 15 - 26, (i % 2) * 6 - 4, 8, 8, 1), '#6A4A2E', { line: 2 }),
      ),
    ),
  ),
  7: stack(
    line('M0,-50q-30,-10 -10,-34', C.yellow, 6),
    cel(ellipse(0, 0, 34), C.yellow),
    clock({ size: 54, hour: 12 }),
  ),
  8: prop('diya-lamp', 78),
  9: prop('abacus', 82),
  10: stack(note(['房契', '白帕'], { width: 76, height: 84, turn: -4 }), cel(ellipse(18, 24, 11), C.red, { line: 3 })),
  12: cel('M-40,-50Q0,-66 40,-50L52,60Q30,46 16,60Q0,46 -16,60Q-30,46 -52,60z', '#FFFFFF', {
    shade: '#D9D3EC',
    inside: fill(ellipse(-14, -24, 7, 10) + ellipse(14, -24, 7, 10), '#3D2436'),
  }),
  13: prop('spider-web', 104, { line: 0 }),
});
