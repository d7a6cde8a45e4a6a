/** The teachers' room on a Monday; the cactuses have heard it all before. */
import {
  at,
  cel,
  head,
  LOOKS,
  line,
  note,
  onFeet,
  path,
  pictures,
  place,
  poster,
  prop,
  put,
  rival,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const bag = stack(prop('backpack', 128));

export default pictures('f24514', {
  bg: scene(
    place('office', { time: 'day', wall: '#CFE6D4' }),
    put(
      stack([0, 1, 2, 3, 4].map((i) => onFeet(prop(i % 2 ? 'cactus' : 'potted-plant', 62, { x: i * 74 })))),
      352,
      296,
    ),
  ),
  ma: rival('yanLi', { mood: 'doubt', pose: 'crossed' }),
  boy: rival('chengGuo', { mood: 'scared', pose: 'hold', look: 1, holds: [undefined, at(bag, -34, -6)] }),
  girl: rival('teacher', { mood: 'doubt', pose: 'hold', look: -1 }),
  table: stack(
    cel(path`M-170,-20H170V76H-170z`, '#C98A4E', { inside: line('M-170,6H170', '#E2B070', 7) }),
    prop('books', 84, { x: 96, y: -56 }),
    prop('hot-beverage', 54, { x: -100, y: -40 }),
  ),
  books: stack(prop('green-book', 92, { x: -46, turn: -12 }), prop('orange-book', 92, { x: 50, turn: 10 })),
  chalk: cel(roundRect(-30, -10, 60, 20, 8), '#FFFFFF'),
  excuse: note(['风借走了'], { width: 110, height: 56 }),
  head1: head(LOOKS.chengGuo),
  head2: head(LOOKS.teacher),
  banner: poster(
    '#FFC94D',
    'dots',
    [bag, 120, 106, { scale: 1.15 }],
    [prop('zzz', 70), 196, 52],
    [head({ ...LOOKS.chengGuo, mood: 'scared' }), 240, 120, { scale: 0.8 }],
  ),
});
