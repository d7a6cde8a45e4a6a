/** The sick room of the school on the morning of the exam: a queue of complaints that no doctor has ever heard of. */
import {
  alive,
  at,
  cel,
  type Drawing,
  ellipse,
  headOf,
  inTheDark,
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
  tableLamp,
  words,
} from '../../../../kit/index.ts';

const curtain = cel(roundRect(-62, -190, 124, 380, 8), '#8FD0C8', {
  inside: line('M-30,-186V186M2,-186V186M34,-186V186', '#6FB0A8', 7),
});
const lump = cel('M-104,54C-110,0 -70,-40 -20,-34C40,-60 104,-10 108,54z', '#FFB7CB', {
  inside: line('M-70,20Q0,-20 80,20', '#FFE1EA', 9),
});
const schoolchild = (more: PersonOptions): PersonOptions => ({ age: 'child', outfit: 'school', ...more });

export default pictures('f20844', {
  bg: scene(place('clinic.sickRoom', { time: 'dawn' }), put(tableLamp({ colour: '#F2B45A', on: false }), 500, 312)),
  doctor: live('doctor', { pose: 'hips', mood: 'doubt', look: -1 }),
  kid1: alive(schoolchild({ hair: 'twin', sex: 'f', mood: 'sick', pose: 'cover' })),
  kid2: alive(schoolchild({ hair: 'crew', mood: 'dizzy', pose: 'hold' })),
  kid3: live('chengGuo', { outfit: 'school', mood: 'cry', pose: 'phone' }),
  teacher: live('teacher', { mood: 'happy', look: -1, holds: [note(['卷子'], { width: 80, height: 84 })] }),
  banner: poster(
    '#8FD0C8',
    'stripes',
    ...[0, 1, 2].map((i): [Drawing, number, number, { scale: number }] => [
      person(
        schoolchild({
          hair: (['twin', 'spiky', 'crew'] as const)[i],
          sex: i ? 'm' : 'f',
          mood: (['sick', 'dizzy', 'cry'] as const)[i],
          pose: 'up',
          holds: [undefined, note(['病', '假'], { width: 54, height: 60 })],
        }),
      ),
      58 + i * 94,
      226,
      { scale: 0.82 },
    ]),
  ),
  lianzi: curtain,
  beizi: lump,
  1: stack(prop('hot-beverage', 66), prop('thermometer', 74, { y: -34, turn: 14 })),
  2: stack(prop('roll-of-paper', 74), line('M-24,24q20,10 44,0', '#B9AFC6', 4)),
  3: stack(
    ...[
      [-18, -6],
      [6, 10],
      [20, -10],
      [-4, -22],
    ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 8), '#E0453A', { line: 2.5 })),
  ),
  4: stack(
    line('M-44,-16Q0,-34 44,-10', '#3D2436', 5),
    cel('M-22,-16H22Q22,18 0,22Q-22,18 -22,-16z', '#3D2436'),
    prop('red-heart', 20, { line: 2 }),
  ),
  5: stack(prop('radio', 86), at(words('咳', 26, { colour: '#E0453A' }), 52, -30, { turn: 12 })),
  6: stack(prop('pencil', 70), line('M30,-26q10,-8 20,0M30,-14q10,-8 20,0', '#8A6A5A', 4)),
  7: prop('maracas', 76),
  8: stack(
    at(headOf(schoolchild({ hair: 'spiky', mood: 'wink' })), 0, 190),
    prop('cloud', 44, { x: 42, y: 20, line: 3 }),
  ),
  9: stack(
    cel('M-34,-22Q0,-34 34,-22Q50,20 30,36H-30Q-50,20 -34,-22z', '#7CC7E8'),
    cel(roundRect(-13, -44, 26, 22, 5), '#FFFFFF'),
    prop('ph:popsicle', 44, { y: 8, tint: '#FF5C6A' }),
  ),
  10: prop('crutch', 120, { turn: 180 }),
  11: inTheDark(person(schoolchild({ hair: 'short', pose: 'stand' })), [-14, -180]),
  12: stack(
    cel('M-44,-20Q0,-32 44,-20Q44,20 0,24Q-44,20 -44,-20z', '#DDF0FA'),
    line('M-44,-14L-58,-24M44,-14L58,-24', '#FFFFFF', 5),
    at(words('别问', 26, { colour: '#3D2436' }), 0, 8),
  ),
});
