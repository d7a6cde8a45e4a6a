/** An attic at midnight: an inventor short of twelve failures, and a landlady who came up because of the noise. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  guest,
  line,
  live,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  poster,
  prop,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const INVENTOR: PersonOptions = { hair: 'curly', hairColour: 'blue', outfit: 'doctor', wears: ['glasses'] };
/** As large as one sees them in a dim attic. */
const large = (thing: Drawing) => at(thing, 0, 0, { scale: 1.22 });
const hanging = (thing: Drawing, cord = 70) => stack(line(path`M0,0V${-cord}`, '#3D2436', 5), thing);
const bowl = cel('M-42,-26H42C60,6 38,38 0,38C-38,38 -60,6 -42,-26z', '#D6F3FF', {
  inside: fill('M-70,-10H70V50H-70z', '#7FC8E8'),
});
const stool = stack(
  line('M-24,0L-32,38M24,0L32,38', '#3D2436', 13),
  line('M-24,0L-32,38M24,0L32,38', '#C98A4E', 6),
  cel(roundRect(-38, -14, 76, 18, 7), '#E0AA6C'),
);
const pillow = cel('M-40,-22Q0,-32 40,-22Q48,0 40,24Q0,32 -40,24Q-48,0 -40,-22z', '#FFFFFF');
const mill = stack(
  line('M0,0V46', '#3D2436', 11),
  line('M0,0V46', '#C98A4E', 5),
  [0, 90, 180, 270].map((turn) =>
    at(cel('M0,0L0,-38Q26,-34 22,-10z', turn % 180 ? C.yellow : C.red, { line: 4 }), 0, 0, { turn }),
  ),
);
const glass = stack(
  line('M0,20V50', '#3D2436', 15),
  cel(ellipse(0, -8, 30, 36), '#C98A4E'),
  fill(ellipse(0, -8, 22, 28), '#D6F3FF'),
  line('M-10,-20L4,-30', '#FFFFFF', 6),
);
const table = stack(
  cel(roundRect(-50, 14, 100, 14, 5), '#C98A4E'),
  line('M-38,28V44M38,28V44', '#3D2436', 9),
  prop('steaming-bowl', 56, { y: -14 }),
);

export default pictures('f22393', {
  bg: scene(
    place('oneRoom.attic', {
      time: 'night',
      weather: 'rain',
      without: ['telescope', 'lamp'],
      move: { desk: [-16, 0] },
    }),
  ),
  zhenXing: guest('甄行', { ...INVENTOR, mood: 'happy', pose: 'cheer' }),
  despair: guest('甄行', { ...INVENTOR, mood: 'cry', pose: 'cheeks' }),
  landlady: live('landlady', { outfit: 'pyjamas', mood: 'doubt', pose: 'hips', look: -1 }),
  sits: live('landlady', { outfit: 'pyjamas', mood: 'smug', pose: 'sit', look: -1 }),
  base1: large(prop('shower', 76)),
  base2: large(prop('skateboard', 84)),
  base3: large(stack(bowl, prop('tropical-fish', 44, { y: 8, line: 3 }))),
  base4: large(prop('coat', 80)),
  base5: large(prop('lunch-box', 78)),
  base6: large(prop('thong-sandal', 68)),
  base7: hanging(large(prop('potted-plant', 80)), 120),
  base8: large(prop('tear-off-monday', 74)),
  base9: large(prop('shortcake', 76)),
  base10: large(prop('rescue-workers-helmet', 76)),
  base11: large(prop('television', 80)),
  base12: large(table),
  part1: large(prop('umbrella', 80)),
  part2: large(prop('alarm-clock', 68)),
  part3: hanging(at(large(prop('light-bulb', 68)), 0, 0, { turn: 180 })),
  part4: large(prop('guitar', 84)),
  part5: large(prop('balloon', 90)),
  part6: large(prop('magnet', 68)),
  part7: large(prop('loudspeaker', 70)),
  part8: large(mill),
  part9: large(glass),
  part10: large(pillow),
  part11: large(prop('fishing-pole', 80)),
  part12: large(stool),
  banner: poster(
    '#7A6AC9',
    'rays',
    [person({ ...INVENTOR, mood: 'happy', pose: 'cheer', shadow: false }), 110, 230, { scale: 0.56 }],
    [
      stack(bowl, prop('tropical-fish', 44, { y: 8, line: 3 }), prop('light-bulb', 60, { y: -48 })),
      224,
      110,
      { scale: 1.1 },
    ],
  ),
  1: large(
    stack(
      prop('shower', 60, { y: -26 }),
      prop('umbrella', 74, { y: 18 }),
      line('M-26,-8v10M0,-10v8M26,-8v10', '#7CC7E8', 5),
    ),
  ),
  2: large(
    stack(
      prop('skateboard', 84, { y: 26 }),
      prop('alarm-clock', 62, { y: -18 }),
      line('M-52,-20h-18M-52,0h-24', '#FFFFFF', 5),
    ),
  ),
  3: large(
    stack(
      bowl,
      prop('tropical-fish', 40, { x: -14, y: 14, line: 3 }),
      prop('light-bulb', 52, { x: 14, y: -20, turn: 180 }),
    ),
  ),
  4: large(stack(prop('coat', 84), prop('guitar', 62, { x: 20, y: 10 }))),
  5: large(stack(prop('balloon', 68, { y: -34 }), prop('lunch-box', 64, { y: 28 }))),
  6: large(stack(prop('magnet', 62, { y: -28, turn: 180 }), prop('thong-sandal', 62, { y: 22, turn: 180 }))),
  7: large(stack(prop('potted-plant', 78, { y: 10 }), prop('loudspeaker', 56, { x: 6, y: -32 }))),
  8: large(stack(prop('tear-off-monday', 74, { y: 8 }), at(mill, 18, -24, { scale: 0.8 }))),
  9: large(
    stack(
      prop('shortcake', 60, { x: -26, y: 12 }),
      at(glass, 30, 0),
      prop('shortcake', 30, { x: 30, y: -6, flip: true, line: 3 }),
    ),
  ),
  10: large(stack(at(pillow, 0, 18), prop('rescue-workers-helmet', 66, { y: -18 }))),
  11: large(stack(prop('television', 74, { y: 12 }), prop('fishing-pole', 70, { x: 20, y: -20 }))),
  12: large(stack(table, at(stool, 40, 18, { scale: 0.8 }), prop('chopsticks', 40, { x: -34, y: -20 }))),
});
