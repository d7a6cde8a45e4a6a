/** The lost property office after the last train: it takes people at their word. */
import {
  at,
  cast,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  guest,
  line,
  note,
  onFeet,
  pictures,
  place,
  poster,
  prop,
  roundRect,
  scene,
  stack,
  WOOD,
  words,
} from '../../../../kit/index.ts';

const numbered = (thing: Drawing, number: number) =>
  stack(
    thing,
    line(`M26,${20}L40,34`, '#3D2436', 3),
    at(
      stack(cel(roundRect(-19, -15, 38, 30, 6), '#FFF6E3', { line: 3.5 }), at(words(String(number), 22), 0, 8)),
      44,
      42,
      { turn: 8 },
    ),
  );
const emptyShelves = Array.from({ length: 24 }, (_, i) =>
  onFeet(prop(['umbrella', 'gloves', 'key', 'top-hat', 'handbag', 'glasses'][(i * 5) % 6] ?? 'key', i % 3 ? 1 : 50)),
);

export default pictures('f20874', {
  bg: scene(place('smallShop.shelves', { time: 'night', signs: ['失物招领', '认领'], goods: emptyShelves })),
  keeper: guest('管理员', {
    age: 'old',
    hair: 'curly',
    hairColour: 'white',
    outfit: 'police',
    colour: '#5B8DE0',
    wears: ['glasses', ['cap', '#27356E']],
    pose: 'hold',
    mood: 'calm',
  }),
  banner: poster(
    '#7A5AA8',
    'plain',
    [cel(roundRect(-170, 0, 340, 210, 4), '#4A3570'), 151, -14],
    [prop('umbrella', 84), 42, 106],
    [prop('performing-arts', 76), 262, 110],
    [at(cast('thief', { pose: 'sit', mood: 'shy', shadow: false }), 0, 0), 150, 248, { scale: 0.82 }],
    [at(note(['9527'], { width: 104, height: 52, turn: -5, size: 38 }), 0, 0), 150, 128],
    [cel(roundRect(-170, -11, 340, 40, 4), WOOD.rail), 151, 164],
  ),
  parcel: stack(prop('package', 84), at(words('？', 34, { colour: '#7A4632' }), 0, 14)),
  1: numbered(prop('cooked-rice', 66), 1),
  2: numbered(prop('performing-arts', 70), 2),
  3: numbered(
    stack(
      at(words('3', 62, { colour: '#FF5C6A', line: 5 }), -20, 20),
      at(words('4', 62, { colour: '#3DB4F2', line: 5 }), 22, 26),
    ),
    3,
  ),
  4: numbered(prop('compass', 66), 4),
  5: numbered(stack(prop('notebook', 70)), 5),
  6: numbered(
    stack(
      clipTo(prop('red-heart', 70), 'M-50,-50H4L-8,-20L8,0L-8,20L4,50H-50z'),
      line('M4,-30L-8,-18L8,0L-8,20L2,28', '#3D2436', 5),
    ),
    6,
  ),
  7: numbered(stack(prop('loudspeaker', 78), prop('adhesive-bandage', 44, { x: 26, y: -6, turn: 90, line: 3 })), 7),
  8: numbered(stack(prop('racing-car', 84), line('M-70,30q30,20 70,10t70,10', '#3D2436', 4, { dash: '8 8' })), 8),
  9: numbered(
    stack(
      cel('M-46,20C-46,-20 -20,-40 10,-38C40,-36 66,-20 70,10C56,0 46,0 44,4V20z', '#9ED8C6'),
      cel(roundRect(-50, 14, 98, 18, 9), '#FFFFFF'),
      cel(ellipse(70, 14, 11), '#FFFFFF'),
    ),
    9,
  ),
  10: numbered(stack(prop('balance-scale', 78), line('M-30,50q10,10 20,0M10,54q10,10 20,0', '#FFFFFF', 5)), 10),
  11: numbered(prop('wilted-flower', 78), 11),
  12: numbered(at(cast('thief', { pose: 'sit', mood: 'shy', shadow: false }), 0, 76, { scale: 0.5 }), 12),
});
