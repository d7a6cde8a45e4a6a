/** A living room on the third day of the winter holidays, and a small guest who has it all at home. */
import {
  at,
  C,
  card,
  cel,
  centred,
  ellipse,
  fill,
  headOf,
  line,
  live,
  note,
  phone,
  pictures,
  place,
  prop,
  repaired,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const glass = (open: boolean) =>
  stack(
    cel(roundRect(-66, -150, 132, 300, 8), '#C9DCE8'),
    fill(roundRect(-54, -138, 108, 276, 4), '#BFE8F7', { opacity: open ? 0.5 : 0.9 }),
    line('M-30,-80L10,-130M-34,-40L30,-116', '#FFFFFF', 7),
    cel(roundRect(42, -20, 12, 40, 5), '#8A8099', { line: 3 }),
  );
const frame = stack(
  cel(roundRect(-76, -160, 152, 320, 8), '#8FB8CC'),
  fill(roundRect(-64, -148, 128, 296, 4), '#DDF3FA'),
);
const closet = stack(
  cel(roundRect(-64, -150, 128, 300, 8), '#C98A4E', { inside: line('M-50,-134H50V134H-50z', '#9A6234', 5) }),
  cel(ellipse(-40, 0, 8), C.yellow, { line: 3 }),
);
const shelf = stack(cel(roundRect(-64, -150, 128, 300, 8), '#5A3A34'), line('M-60,-112H60', '#C9CEDF', 9));
const suit = stack(
  cel('M-38,-56Q0,-84 38,-56L56,-4L40,10L36,-10V66H10V36H-10V66H-36V-10L-40,10L-56,-4z', '#5CC96A', {
    inside: fill(ellipse(0, 0, 20, 28), '#BFF0B8'),
  }),
  cel('M-12,-74L0,-96L12,-74z', '#FFCB3D', { line: 4 }),
);
const homework = (named: boolean) =>
  stack(note([], { width: 92, height: 110 }), named && at(words('程果', 24, { colour: '#E0445A' }), 0, -34));
const wifi = (on: boolean) =>
  stack(
    cel(roundRect(-46, 6, 92, 30, 8), '#F4F1FA'),
    line('M-26,-10Q0,-34 26,-10M-42,-26Q0,-62 42,-26', on ? '#3DB45A' : '#B9B0C6', 9),
    cel(ellipse(-28, 21, 5), on ? '#5CC94C' : '#FF5C6A', { line: 2.5 }),
  );
const cardboard = stack(cel(roundRect(-34, -46, 68, 92, 8), '#FFCB3D'), prop('rocket', 46, { line: 3 }));
const doorPic = (open: boolean) =>
  open
    ? stack(cel(roundRect(-60, -120, 120, 240, 6), '#5A3A4E'), cel('M-60,-120L-96,-100V110L-60,120z', '#5FA8C9'))
    : stack(
        cel(roundRect(-60, -120, 120, 240, 6), '#5FA8C9', {
          inside: line('M-44,-100H44V-20H-44zM-44,10H44V100H-44z', '#3F7A9A', 5),
        }),
        cel(ellipse(-42, 0, 8), C.yellow, { line: 3 }),
      );

export default pictures('f24376', {
  bg: scene(place('livingRoom', { size: 'full', things: 'none', festive: true, wall: '#FBE6C8' })),
  kid: repaired(
    '小客人',
    { age: 'child', hair: 'fringe', outfit: 'hoodie', colour: '#4F7FC4', mood: 'shock' },
    {
      whole: [
        { mood: 'smug', pose: 'crossed' },
        { inside: 'dinosaur', mood: 'smug' },
        { inside: 'dinosaur', mood: 'shock' },
      ],
    },
  ),
  jia: live('jiaHao', { mood: 'laugh' }),
  yan: live('yanLi', { mood: 'smug', pose: 'hips' }),
  ke: live('xuKe', { mood: 'happy', pose: 'wave' }),
  frame,
  glass: glass(false),
  closet,
  shelf,
  suit,
  schoolbag: prop('backpack', 104),
  homework: homework(true),
  homework2: homework(false),
  eraser: prop('eraser', 74),
  pad: phone(stack(prop('video-game', 56)), { height: 120 }),
  wifiOn: wifi(true),
  wifiOff: wifi(false),
  rocket: prop('rocket', 124, { turn: -45 }),
  paper: prop('rolled-up-newspaper', 96),
  scissors: prop('scissors', 84),
  cardboard,
  doorShut: doorPic(false),
  doorOpen: doorPic(true),
  dog: prop('dog', 110),
  balloon: prop('balloon', 110),
  banner: card.plain(
    card.ground('dots', '#FFB45C'),
    [prop('rocket', 150), 206, 92],
    [centred(headOf({ age: 'child', hair: 'fringe', mood: 'doubt', look: 1 })), 84, 104, { scale: 1.1 }],
  ),
});
