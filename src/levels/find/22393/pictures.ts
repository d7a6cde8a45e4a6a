/** An attic at midnight: an inventor short of twelve failures, and a landlady who came up because of the noise. */
import {
  at,
  C,
  cel,
  ellipse,
  fill,
  guest,
  line,
  live,
  person,
  pictures,
  place,
  poster,
  prop,
  put,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const shelf = stack(
  [0, 118].map((y) => [
    cel(roundRect(-400, y, 800, 18, 6), '#C98A4E'),
    [-360, 0, 360].map((x) => cel(`M${x - 8},${y + 18}h16v26z`, '#8A5A3C', { line: 4 })),
  ]),
);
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
  bg: scene(place('oneRoom.attic', { time: 'night', weather: 'rain', things: 'none' }), put(at(shelf, 0, 0), 500, 190)),
  zhenXing: guest('甄行', {
    hair: 'curly',
    hairColour: 'blue',
    outfit: 'doctor',
    wears: ['glasses'],
    mood: 'happy',
    pose: 'cheer',
  }),
  landlady: live('landlady', { outfit: 'pyjamas', mood: 'doubt', pose: 'hips', look: -1 }),
  base1: prop('shower', 76),
  base2: prop('skateboard', 84),
  base3: stack(bowl, prop('tropical-fish', 44, { y: 8, line: 3 })),
  base4: prop('coat', 80),
  base5: prop('bento-box', 78),
  base6: prop('thong-sandal', 68),
  base7: prop('potted-plant', 80),
  base8: prop('calendar', 74),
  base9: prop('shortcake', 76),
  base10: prop('rescue-workers-helmet', 76),
  base11: prop('television', 80),
  base12: table,
  part1: prop('umbrella', 80),
  part2: prop('alarm-clock', 68),
  part3: prop('light-bulb', 68),
  part4: prop('guitar', 84),
  part5: prop('balloon', 80),
  part6: prop('magnet', 68),
  part7: prop('loudspeaker', 70),
  part8: mill,
  part9: glass,
  part10: pillow,
  part11: prop('fishing-pole', 80),
  part12: stool,
  banner: poster(
    '#7A6AC9',
    'rays',
    [
      person({
        hair: 'curly',
        hairColour: 'blue',
        outfit: 'doctor',
        wears: ['glasses'],
        mood: 'happy',
        pose: 'cheer',
        shadow: false,
      }),
      110,
      230,
      { scale: 0.56 },
    ],
    [
      stack(bowl, prop('tropical-fish', 44, { y: 8, line: 3 }), prop('light-bulb', 60, { y: -48 })),
      224,
      110,
      { scale: 1.1 },
    ],
  ),
  1: stack(
    prop('shower', 60, { y: -26 }),
    prop('umbrella', 74, { y: 18 }),
    line('M-26,-8v10M0,-10v8M26,-8v10', '#7CC7E8', 5),
  ),
  2: stack(
    prop('skateboard', 84, { y: 26 }),
    prop('alarm-clock', 62, { y: -18 }),
    line('M-52,-20h-18M-52,0h-24', '#FFFFFF', 5),
  ),
  3: stack(
    bowl,
    prop('tropical-fish', 40, { x: -14, y: 14, line: 3 }),
    prop('light-bulb', 52, { x: 14, y: -20, turn: 180 }),
  ),
  4: stack(prop('coat', 84), prop('guitar', 62, { x: 20, y: 10 })),
  5: stack(prop('balloon', 68, { y: -34 }), prop('bento-box', 64, { y: 28 })),
  6: stack(prop('magnet', 62, { y: -28, turn: 180 }), prop('thong-sandal', 62, { y: 22, turn: 180 })),
  7: stack(prop('potted-plant', 78, { y: 10 }), prop('loudspeaker', 56, { x: 6, y: -32 })),
  8: stack(prop('calendar', 74, { y: 8 }), at(mill, 18, -24, { scale: 0.8 })),
  9: stack(
    prop('shortcake', 60, { x: -26, y: 12 }),
    at(glass, 30, 0),
    prop('shortcake', 30, { x: 30, y: -6, flip: true, line: 3 }),
  ),
  10: stack(at(pillow, 0, 18), prop('rescue-workers-helmet', 66, { y: -18 })),
  11: stack(prop('television', 74, { y: 12 }), prop('fishing-pole', 70, { x: 20, y: -20 })),
  12: stack(table, at(stool, 40, 18, { scale: 0.8 }), prop('chopsticks', 40, { x: -34, y: -20 })),
});
