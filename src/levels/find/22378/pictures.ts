/** The sick room on the day of the vaccination: perfectly empty, if one doesn't look too closely. */
import {
  at,
  C,
  carton,
  cel,
  clipTo,
  clock,
  type Drawing,
  dyed,
  fill,
  headOf,
  line,
  live,
  type PersonOptions,
  person,
  pictures,
  place,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  throng,
  words,
} from '../../../../kit/index.ts';

const kid = (more: PersonOptions): Drawing => person({ age: 'child', outfit: 'school', shadow: false, ...more });
const shoes = (x: number, y: number) =>
  stack(prop('running-shoe', 38, { x: x - 18, y, line: 3.5 }), prop('running-shoe', 38, { x: x + 20, y, line: 3.5 }));
const cupboard = (open: boolean) =>
  stack(
    cel(roundRect(-76, -150, 152, 300, 8), '#F6F1FA'),
    open
      ? fill(roundRect(-64, -138, 128, 276, 4), '#6A5A8C')
      : [
          fill(roundRect(-62, -136, 58, 270, 4), '#CDEBFA'),
          fill(roundRect(4, -136, 58, 270, 4), '#CDEBFA'),
          cel(roundRect(-14, -170, 28, 28, 4), C.teal),
          line('M0,-164v16M-8,-156h16', '#FFFFFF', 6),
        ],
  );

export default pictures('f22378', {
  bg: scene(place('clinic.sickRoom', { things: 'furniture' })),
  doctor: live('doctor', { pose: 'shrug', mood: 'doubt', look: 1, holds: [undefined, prop('syringe', 64)] }),
  others: throng(
    Array.from({ length: 7 }, (_, i) => ({
      age: 'child' as const,
      sex: i % 2 ? ('f' as const) : ('m' as const),
      hair: (['crew', 'twin', 'spiky', 'bob'] as const)[i % 4],
      outfit: 'school' as const,
      wears: [['cap', C.yellow] as const],
      mood: 'happy' as const,
    })),
    { width: 640, rows: 1, scale: 0.7 },
  ),
  banner: poster(
    '#35BDB2',
    'plain',
    [prop('skull', 96), 96, 74],
    [stack(prop('skull', 96), prop('glasses', 70, { y: -4 })), 206, 74],
    [line('M-60,0h120M-60,18h120M-60,36h120', '#FFFFFF', 9), 96, 136],
    [line('M-60,0h120M-60,18h120M-60,36h120', '#FFFFFF', 9), 206, 136],
  ),
  yaogui1: cupboard(false),
  yaogui: cupboard(true),
  1: stack(
    line('M0,-16V70M-34,6h68M-28,24h56M-24,42h48M0,70l-22,60M0,70l22,60', '#3D2436', 17),
    line('M0,-16V70M-34,6h68M-28,24h56M-24,42h48M0,70l-22,60M0,70l22,60', '#FFFFFF', 8),
    at(headOf({ age: 'child', hair: 'crew', mood: 'scared', wears: ['glasses'] }), 0, 150, { scale: 0.86 }),
  ),
  2: stack(
    cel(roundRect(-60, -80, 120, 160, 6), '#FFF6E3'),
    prop('anatomical-heart', 40, { x: -30, y: 40, line: 3 }),
    prop('brain', 40, { x: -34, y: -44, line: 3 }),
    clipTo(
      at(headOf({ age: 'child', hair: 'spiky', mood: 'shy' }), 18, 190, { scale: 0.8 }),
      roundRect(-58, -78, 116, 156, 4),
    ),
  ),
  3: stack(
    at(headOf({ age: 'child', hair: 'twin', sex: 'f', mood: 'wink' }), 46, 170, { scale: 0.8 }),
    cel(roundRect(-60, -76, 108, 150, 5), '#FFFFFF', { shade: '#D9D3EC' }),
    at(words('E', 46, { colour: '#3D2436' }), -6, -28),
    at(words('山E3', 28, { colour: '#3D2436' }), -6, 12),
    at(words('快跑', 17, { colour: '#3D2436' }), -6, 52),
  ),
  4: stack(
    shoes(-26, 112),
    shoes(40, 114),
    cel('M-58,-60Q0,-86 58,-60L72,98H-72z', '#FFFFFF', {
      shade: '#D9D3EC',
      inside: line('M0,-70V98M-30,20h20', '#A79FC4', 5),
    }),
    at(headOf({ age: 'child', hair: 'bob', sex: 'f', mood: 'calm' }), -6, 90, { scale: 0.84 }),
  ),
  5: stack(
    cel(roundRect(-78, -34, 156, 78, 18), '#9B78F0', { inside: line('M-78,-8h156M-78,18h156', '#C7B2FA', 8) }),
    prop('dashing-away', 40, { x: 84, y: -20, line: 3 }),
  ),
  6: stack(shoes(0, 54), prop('wastebasket', 88)),
  7: stack(
    shoes(0, 96),
    at(kid({ hair: 'short', pose: 'up', mood: 'scared' }), 0, 100, { scale: 0.72 }),
    prop('potted-plant', 66, { y: -122 }),
  ),
  8: stack(
    cel(roundRect(-56, 66, 112, 24, 8), '#B9AFC6'),
    dyed(at(kid({ hair: 'spiky', pose: 'cheer', mood: 'calm' }), 0, 68, { scale: 0.7 }), '#D9D3EC'),
  ),
  zhong: stack(shoes(0, 66), clock({ size: 110, hour: 9 })),
  zhongDown: clock({ size: 110, hour: 9 }),
  9: at(kid({ hair: 'twin', sex: 'f', pose: 'hang', mood: 'scared' }), 0, 86, { scale: 0.62 }),
  10: stack(carton({ width: 120, height: 84 }), at(words('空箱', 28, { colour: '#3D2436' }), 0, -26)),
  11: at(kid({ hair: 'crew', pose: 'hold', mood: 'shy', holds: [prop('pill', 40)] }), 0, 0, { scale: 0.8 }),
  12: at(kid({ hair: 'bob', sex: 'f', pose: 'cover', mood: 'shy' }), 0, 180, { scale: 0.84 }),
  lianzi: stack(
    shoes(0, 172),
    cel(roundRect(-62, -176, 124, 340, 8), '#8FD0C8', {
      inside: line('M-30,-172V160M2,-172V160M34,-172V160', '#6FB0A8', 7),
    }),
  ),
});
