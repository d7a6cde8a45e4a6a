/** Dinner time at home, and everything stands in line. */
import {
  at,
  burst,
  bust,
  C,
  card,
  cast,
  cel,
  door,
  ellipse,
  fill,
  head,
  line,
  live,
  note,
  pictures,
  place,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  stack,
  table,
  upright,
  words,
} from '../../../../kit/index.ts';

const bowl = stack(
  cel('M-46,-10H46Q40,34 0,34Q-40,34 -46,-10z', '#FFFFFF', { inside: line('M-40,6Q0,20 40,6', C.blue, 5) }),
  cel(ellipse(0, -10, 46, 13), '#FFF6E3'),
  fill(ellipse(-16, -11, 6, 4) + ellipse(0, -8, 6, 4) + ellipse(16, -11, 6, 4), '#C9B48A'),
);
const block = stack(
  cel('M-46,-12L-24,-34H52L36,-12z', '#CFF0EA'),
  cel(roundRect(-46, -12, 82, 44, 4), '#9FDDD2', { inside: line('M-46,2H36M-46,16H36', '#5FB3A6', 3.5) }),
  cel('M36,-12L52,-34V10L36,32z', '#7CC7BA'),
);
const detector = stack(
  line('M26,-96L-26,60', '#3D2436', 15),
  line('M26,-96L-26,60', '#8FA3C4', 8),
  cel(roundRect(10, -88, 38, 26, 7), '#5C7A3F'),
  line(ellipse(-32, 72, 40, 13), '#3D2436', 15),
  line(ellipse(-32, 72, 40, 13), C.yellow, 8),
);
const dogAt = (up: boolean) =>
  up
    ? at(upright('dog', { age: 'child', outfit: 'officer', pose: 'salute', shadow: false }), 0, 70, { scale: 0.52 })
    : prop('dog', 116);
const letter = (title: string, turn: number) =>
  note([title, '汤很好喝', '不用来接'], { width: 190, height: 220, turn });
const medal = stack(prop('sports-medal', 92), at(words('兵王', 19, { colour: '#8A4A12' }), 0, 22));
const spoonInside = stack(detector, at(prop('spoon', 54, { turn: 20 }), -30, 70), at(burst(8, 46, C.yellow), -30, 70));
const tanned = {
  skin: '#DB9A66',
  pose: 'salute',
  mood: 'calm',
  outfit: 'officer',
  wears: [['cap', '#5C7A3F']],
} as const;
export default pictures('f22524', {
  bgscene1: scene(
    place('livingRoom', { time: 'evening', without: ['bookshelf'] }),
    put(table({ width: 210, height: 86 }), 660, 650),
    put(door({ width: 122, height: 300 }), 930, 512),
  ),
  boy: repaired(
    'chengGuo',
    { shadow: true },
    {
      whole: [tanned, { pose: 'cover', mood: 'shy', outfit: 'officer', wears: [['cap', '#5C7A3F']] }],
    },
  ),
  mum: live('yanLi', { mood: 'doubt', pose: 'crossed', look: -1 }),
  grandma: live('grandma', { mood: 'happy', pose: 'give', look: -1, holds: [prop('pot-of-food', 70), undefined] }),
  dog: dogAt(false),
  satchel: prop('backpack', 96),
  off: fill(roundRect(-78, -46, 156, 92, 8), '#35405E'),
  letters: stack(
    at(letter('妈：', -8), -170, 20),
    at(letter('爸：', 7), 170, 30),
    at(letter('姥姥：', -2), 0, -30),
    at(prop('pencil', 96), 150, 170),
  ),
  1: dogAt(true),
  2: stack([-96, -58, -20, 18, 56, 94].map((x) => prop('thong-sandal', 52, { x }))),
  3: stack(note([], { width: 62, height: 72, turn: -10 }), at(note([], { width: 62, height: 72, turn: 8 }), 22, 6)),
  4: bowl,
  5: medal,
  6: stack(
    fill(roundRect(-78, -46, 156, 92, 8), '#BFE8F5'),
    at(bust({ age: 'adult', as: 'officer', pose: 'salute', mood: 'angry' }, 60), 0, 46, { scale: 0.42 }),
  ),
  7: block,
  8: detector,
  9: stack(cel(roundRect(-22, -46, 44, 92, 8), '#5C7A3F'), prop('straight-ruler', 92, { turn: 45 })),
  10: at(head({ age: 'child', hair: 'spiky', skin: '#DB9A66', mood: 'smug' }), 0, 0, { scale: 0.56 }),
  found: spoonInside,
  banner: card.halves(
    ['#F7C64A', [cast('chengGuo', tanned), 72, 286, { scale: 1 }]],
    [
      '#8FD0C4',
      [
        upright('dog', { age: 'child', outfit: 'officer', pose: 'salute', mood: 'angry', wears: [['cap', '#5C7A3F']] }),
        232,
        286,
        { scale: 1 },
      ],
    ],
    16,
  ),
});
