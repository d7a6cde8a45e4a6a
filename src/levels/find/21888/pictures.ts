/** Sports day: every record of the school has been broken this morning, and the ruler is not the only reason. */
import {
  at,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  guest,
  line,
  live,
  note,
  type PersonOptions,
  person,
  pictures,
  place,
  poster,
  prop,
  put,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const runner = (look: PersonOptions, scale = 0.5): Drawing =>
  at(person({ age: 'child', outfit: 'sport', shadow: false, ...look }), 0, 84, { scale });
const track = stack(
  cel('M-520,-60C-200,-130 200,-130 520,-60V420H-520z', '#E8805C', { shift: [0, 0] }),
  line(
    'M-520,40C-200,-30 200,-30 520,40M-520,150C-200,80 200,80 520,150M-520,270C-200,200 200,200 520,270',
    '#FFFFFF',
    7,
  ),
);
const highJump = stack(
  cel(roundRect(-110, 60, 220, 44, 12), '#4FA3E0'),
  line('M-100,70V-110M100,70V-110', '#3D2436', 15),
  line('M-100,70V-110M100,70V-110', '#FFCB3D', 7),
  line('M-104,-84H104', '#3D2436', 13),
  line('M-104,-84H104', '#FFFFFF', 6),
);
const box = stack(cel('M-70,-40H70L84,60H-84z', '#E0AA6C', { inside: line('M-76,-8H76M-80,26H80', '#B9784A', 6) }));

export default pictures('f21888', {
  bg: scene(place('park', { time: 'day', things: 'none' }), put(track, 500, 470), put(highJump, 730, 400)),
  songFen: live('teacher', { mood: 'shock', pose: 'hold', look: 1, holds: [undefined, prop('stopwatch', 56)] }),
  girl: runner({ sex: 'f', hair: 'twin', mood: 'scared', pose: 'up' }, 0.56),
  balloon: stack(line('M0,30q10,30 -4,56', '#3D2436', 4), prop('balloon', 92)),
  close: box,
  lid: stack(
    cel(roundRect(-74, -18, 148, 36, 14), '#F5E2C0'),
    cel(roundRect(-20, -30, 40, 14, 6), '#B9784A', { line: 4 }),
  ),
  shade: stack(
    fill(
      'M-80,20C-116,20 -116,-14 -84,-16C-80,-40 -30,-44 -12,-26C10,-48 64,-40 66,-14C104,-20 118,14 90,20z',
      '#B5573F',
      { opacity: 0.75 },
    ),
  ),
  honest: guest('最后一名', { age: 'child', hair: 'crew', outfit: 'sport', mood: 'happy', pose: 'run', look: -1 }),
  tape: stack(line('M-190,-20Q0,40 190,-20', '#3D2436', 21), line('M-190,-20Q0,40 190,-20', C.red, 12)),
  banner: poster(
    '#7CC7E8',
    'rays',
    [runner({ sex: 'f', hair: 'twin', mood: 'shock', armsDo: ['up', 'up'] }, 0.66), 128, 172],
    [line('M166,-10V40', '#3D2436', 4), 0, 0],
    [prop('balloon', 96), 184, 34],
    [line('M20,164H282', '#3D2436', 18), 0, 0],
    [line('M20,164H282', '#FFFFFF', 9), 0, 0],
    [line('M20,164H282', '#E8455E', 9, { dash: '26 26' }), 0, 0],
  ),
  1: stack(
    runner({ sex: 'f', hair: 'twin', mood: 'shock', pose: 'up' }, 0.56),
    line('M34,-40L44,-90', '#3D2436', 4),
    prop('balloon', 80, { x: 46, y: -124 }),
  ),
  2: stack(
    at(
      clipTo(
        person({ age: 'child', hair: 'crew', outfit: 'sport', mood: 'shy', pose: 'up', shadow: false }),
        'M-160,-460h320v330h-320z',
      ),
      0,
      96,
      { scale: 0.56 },
    ),
  ),
  3: stack(
    runner({ hair: 'short', mood: 'smug', pose: 'run' }),
    [-30, -8, 20, 42].map((x) => cel(ellipse(x, 90, 9), C.yellow, { line: 4 })),
  ),
  4: stack(
    line('M-40,40L40,28L-40,12L40,0L-40,-14L40,-28', '#3D2436', 15),
    line('M-40,40L40,28L-40,12L40,0L-40,-14L40,-28', '#B9C6D9', 7),
    cel(roundRect(-56, -44, 112, 18, 8), '#E0453A'),
  ),
  5: stack(
    prop('balloon', 76),
    at(words('4公斤', 22, { colour: '#FFFFFF' }), 0, -10),
    line('M-34,40l-10,10M0,46v14M34,40l10,10', '#FFFFFF', 5),
  ),
  6: stack(
    prop('turtle', 124, { y: 34 }),
    at(
      person({ age: 'child', sex: 'f', hair: 'bob', outfit: 'sport', mood: 'happy', pose: 'cheer', shadow: false }),
      6,
      26,
      { scale: 0.44 },
    ),
  ),
  7: stack(
    cel('M-70,-18H50L40,-6L54,4L44,18H-70z', '#FFCB3D', {
      inside: line('M-54,-18v16M-34,-18v10M-14,-18v16M6,-18v10M26,-18v16', '#3D2436', 4),
    }),
    at(words('10米', 18, { colour: '#3D2436' }), -18, 8),
  ),
  8: stack(
    cel('M-24,-130C-14,-40 -24,40 -40,130H44C26,40 24,-40 28,-130z', '#A9704A'),
    cel(
      'M-96,-100C-140,-170 -80,-230 -24,-214C20,-260 110,-220 100,-160C140,-110 80,-80 30,-96C0,-70 -70,-70 -96,-100z',
      '#6DB35A',
    ),
    line('M-24,40H30M-26,54H32M30,46Q80,70 150,60', '#3D2436', 17),
    line('M-24,40H30M-26,54H32M30,46Q80,70 150,60', '#F2D9A8', 9),
  ),
  9: stack(runner({ hair: 'spiky', mood: 'happy', pose: 'run' }), prop('baguette-bread', 72, { x: 30, y: -6 })),
  10: stack(prop('kangaroo', 140), at(note(['12'], { width: 40, height: 36, turn: -6 }), 2, -6)),
});
