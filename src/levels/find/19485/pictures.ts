/** The boss's room on a Monday morning after a break-in: nothing is missing, and everything is done. */
import {
  at,
  C,
  cast,
  cel,
  clipTo,
  line,
  live,
  note,
  pictures,
  place,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  stool,
  words,
} from '../../../../kit/index.ts';

const pens = stack(
  [0, 1, 2, 3, 4].map((i) =>
    stack(
      cel(
        roundRect(i * 17 - 42, 24 - (34 + i * 9), 12, 34 + i * 9, 4),
        [C.red, C.blue, C.green, C.orange, C.purple][i] ?? C.red,
        { line: 3 },
      ),
    ),
  ),
);
const todo = stack(
  note([], { width: 120, height: 126 }),
  [0, 1, 2, 3, 4].map((i) => [
    line(`M-40,${i * 22 - 40}h${60 + (i % 3) * 8}`, '#8A7A9C', 5),
    line(`M-46,${i * 22 - 42}l${80 + (i % 2) * 8},4`, '#E0453A', 4),
  ]),
);

export default pictures('f19485', {
  bg: scene(place('office', { time: 'dawn' })),
  boss: live('boss', { mood: 'love', pose: 'up', look: 1 }),
  chengNuo: live('chengNuo', { outfit: 'shirt', mood: 'shock', pose: 'cover', look: -1 }),
  banner: poster(
    '#3B3A80',
    'night',
    [cast('thief', { mood: 'happy', pose: 'hold', look: 1 }), 100, 306, { scale: 0.84 }],
    [prop('laptop', 130), 200, 128],
    [prop('flashlight', 66, { turn: -30 }), 246, 46],
  ),
  ledger: prop('ledger', 84),
  folder: prop('open-file-folder', 88),
  board: stack(
    cel(roundRect(-84, -64, 168, 128, 8), '#FFFFFF', { shade: '#D9D3EC' }),
    line('M-60,30L-20,-6L14,14L60,-36', '#E0453A', 7),
  ),
  jacket: cel('M-56,-60Q0,-80 56,-60L66,70Q0,84 -66,70z', '#3F4A7D', {
    inside: line('M0,-70V78M-30,-50L-6,-10M30,-50L6,-10', '#27356E', 6),
  }),
  1: stack(
    [0, 1, 2].map((i) => at(note([], { width: 64, height: 80 }), i * 6 - 6, i * -6)),
    at(words('周报', 24, { colour: '#3D2436' }), 6, -4),
  ),
  2: stack(
    prop('potted-plant', 82),
    prop('blossom', 30, { x: -18, y: -34, line: 3 }),
    prop('blossom', 26, { x: 20, y: -26, line: 3 }),
  ),
  3: pens,
  4: stack(prop('printer', 92), prop('sparkles', 36, { x: 40, y: -36, line: 3 })),
  5: stack(
    cel('M-46,-30Q0,-42 46,-30Q54,0 46,30Q0,42 -46,30Q-54,0 -46,-30z', '#5B7FD0'),
    line('M-30,16l10,-10 10,10 10,-10 10,10 10,-10 10,10', '#FFFFFF', 4),
    prop('blossom', 32, { y: -8, line: 3 }),
  ),
  6: todo,
  7: stack([0, 1, 2, 3].map((i) => prop('paperclip', 34, { x: i * 26 - 39, line: 3 }))),
  8: stack(
    at(stool(), 8, 92, { scale: 0.72 }),
    prop('glass-of-milk', 50, { x: 34 }),
    prop('dumpling', 54, { x: -16, y: 6 }),
    line('M-26,-34q-6,-8 0,-16M-4,-34q-6,-8 0,-16', '#FFFFFF', 5),
  ),
  9: stack(prop('open-book', 92), at(words('=0', 26, { colour: '#E0453A' }), 18, 2)),
  10: stack(
    cel(roundRect(-86, -66, 172, 132, 10), '#5A4A7E'),
    at(
      clipTo(
        at(cast('thief', { mood: 'shy', pose: 'hold', shadow: false }), 0, 190, { scale: 0.66 }),
        'M-80,-120h160V60h-160z',
      ),
      0,
      0,
    ),
    prop('flashlight', 48, { x: 44, y: 36 }),
  ),
});
