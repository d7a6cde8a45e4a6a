/** The dentist's waiting room, full to the last chair, and not one patient in it. */
import {
  at,
  C,
  cel,
  type Drawing,
  fill,
  guest,
  headOf,
  line,
  live,
  note,
  type PersonOptions,
  person,
  pictures,
  place,
  poster,
  prop,
  scene,
  stack,
} from '../../../../kit/index.ts';

const sitting = (more: PersonOptions): PersonOptions => ({ pose: 'sit', ...more });

export default pictures('f18783', {
  bg: scene(place('clinic.waiting', { weather: 'rain', things: 'furniture' })),
  a: guest('街坊', sitting({ hair: 'crew', outfit: 'worker', mood: 'sad', look: -1 })),
  b: guest('街坊', sitting({ sex: 'f', hair: 'curly', hairColour: 'red', outfit: 'granny', mood: 'calm' })),
  c: guest(
    '街坊',
    sitting({ sex: 'f', hair: 'twin', outfit: 'school', face: { mouth: 'smirk' }, mood: 'wink', look: 1 }),
  ),
  d: guest('街坊', sitting({ hair: 'spiky', outfit: 'hoodie', colour: '#5CC94C', mood: 'sad', look: -1 })),
  doctor: live('doctor', { outfit: 'coat', colour: '#C9A0DC', mood: 'doubt', pose: 'hold', look: -1 }),
  dentist: guest('牙医', {
    hair: 'crew',
    outfit: 'doctor',
    mood: 'sad',
    pose: 'cheeks',
    wears: [['highScarf', '#E8455E']],
  }),
  banner: poster(
    '#7CC7E8',
    'floor',
    ...(['bob', 'crew', 'twin'] as const).map((hair, i): [Drawing, number, number, { scale: number }] => [
      person({
        hair,
        sex: i % 2 ? 'm' : 'f',
        outfit: (['shirt', 'worker', 'school'] as const)[i],
        mood: 'sick',
        pose: 'point',
        look: 1,
      }),
      52 + i * 92,
      306,
      { scale: 0.8 },
    ]),
  ),
  1: prop('fish', 66, { turn: 70 }),
  2: stack(prop('steaming-bowl', 58), line('M6,-10L30,-52', '#3D2436', 11), line('M6,-10L30,-52', C.red, 5)),
  3: stack(prop('jar', 56), prop('candy', 32, { y: 8, line: 3 })),
  4: stack(
    line('M-56,30Q0,54 56,30M-50,30Q-50,-30 0,-40Q50,-30 50,30', '#3D2436', 27),
    line('M-56,30Q0,54 56,30M-50,30Q-50,-30 0,-40Q50,-30 50,30', C.red, 17),
    cel('M-6,-40C-40,-60 -34,-96 -16,-100C0,-90 2,-60 -2,-44z', C.red),
    cel('M6,-40C40,-60 34,-96 16,-100C0,-90 -2,-60 2,-44z', C.red),
  ),
  5: prop('tooth', 58),
  6: note(['还行'], { width: 70, height: 50, turn: -6 }),
  7: stack(
    cel('M-62,24C-72,-50 -40,-76 0,-76C40,-76 72,-50 62,24z', C.yellow, {
      inside: fill('M-12,-80h24V10h-24z', '#FFE9BC'),
    }),
  ),
  8: stack(prop('beating-heart', 46), line('M-44,30h20l8,-22 12,36 10,-14h24', '#E0453A', 5)),
  9: prop('ph:popsicle', 62, { tint: '#5FC4E8' }),
  10: cel('M-50,-30Q0,-42 50,-30Q60,0 50,32Q0,44 -50,32Q-60,0 -50,-30z', '#FFFFFF', {
    shade: '#D9D3EC',
    inside: line('M-36,-10Q0,4 36,-10', '#C9C1E2', 5),
  }),
  11: stack(line('M-80,-8H30M-80,12H30', '#8A6A7A', 7, { dash: '16 12' }), line('M36,-18l24,20l-24,20', '#8A6A7A', 7)),
  12: stack(at(headOf({ hair: 'short', mood: 'scared' }), 0, 200, { scale: 0.78, opacity: 0.85 })),
});
