/** The weather studio live at night: clear skies, says the presenter, up to her ankles in water. */
import {
  at,
  C,
  cast,
  cel,
  clipTo,
  drop,
  fill,
  guest,
  line,
  note,
  pictures,
  place,
  polygon,
  poster,
  prop,
  put,
  roundRect,
  scene,
  stack,
  window,
  words,
} from '../../../../kit/index.ts';

const DROP = '#6CC8F2';
const drips = (x: number, y: number) =>
  stack([0, 1, 2].map((i) => at(drop(16, DROP), x + (i - 1) * 14, y + (i % 2) * 16)));
const boot = (x: number) =>
  cel(`M${x - 16},-40h28v50c20,4 26,12 26,24h-54z`, C.yellow, { inside: fill(`M${x - 16},-40h28v10h-28z`, '#E0A820') });
const chair = stack(
  cel(roundRect(-34, -50, 68, 52, 10), '#5B7FD0'),
  cel(roundRect(-40, 0, 80, 18, 8), '#7C9BE0'),
  line('M-26,18v24M26,18v24', '#3D2436', 8),
  line('M-60,34q15,-12 30,0t30,0t30,0t30,0', '#BFE8F8', 7),
);
const studio = scene(
  place('studio.news', { time: 'night', signs: ['直播中', '今天很干'] }),
  put(
    fill('M-500,-60Q-400,-84 -300,-60T-100,-60T100,-60T300,-60T500,-60V160H-500z', '#8FD6F2', { opacity: 0.55 }),
    500,
    690,
  ),
  put(drips(0, 0), 360, 90),
  put(drips(0, 0), 640, 60),
);
const map_ = stack(
  cel(roundRect(-164, -120, 328, 236, 12), '#BFE8F8'),
  cel('M-120,-30C-110,-90 -20,-90 10,-66C60,-96 120,-60 112,-10C130,50 60,84 0,66C-60,92 -130,50 -120,-30z', '#A8DB7A'),
  [
    [-60, -20],
    [40, -30],
    [-10, 40],
    [74, 24],
  ].map(([x = 0, y = 0]) => prop('sun', 50, { x, y, line: 3 })),
);

export default pictures('f21867', {
  bg: studio,
  host: guest('主持人', {
    sex: 'f',
    hair: 'bob',
    hairColour: 'brown',
    outfit: 'suit',
    colour: '#E0608C',
    legs: '#E0608C',
    pose: 'point',
    mood: 'happy',
    look: -1,
  }),
  dry: stack(
    window({ time: 'night', width: 330, height: 220 }),
    [-100, -40, 50, 110].map((x, i) => prop('star', 26, { x, y: -70 + (i % 2) * 50, line: 3 })),
  ),
  banner: poster(
    '#3F5FB8',
    'stripes',
    [map_, 214, 60, { scale: 0.6 }],
    [
      cast('yanLi', { outfit: 'suit', colour: '#E0608C', pose: 'point', mood: 'happy', look: 1 }),
      92,
      310,
      { scale: 0.84 },
    ],
    [fill('M0,0Q30,-16 60,0T120,0T180,0T240,0T302,0V60H0z', '#8FD6F2'), 0, 146],
    [prop('duck', 54), 214, 146],
  ),
  map: map_,
  1: stack(prop('trophy', 84), drips(0, -62)),
  2: stack(boot(-22), boot(24)),
  3: stack(
    cel(roundRect(-64, -76, 128, 150, 8), '#27356E'),
    [
      [-34, -40, 34],
      [20, -14, 44],
      [-20, 30, 28],
      [36, 44, 24],
    ].map(([x = 0, y = 0, s = 30]) => prop('star', s, { x, y, line: 3 })),
  ),
  4: stack(
    note(['晴'], { width: 70, height: 80 }),
    cel(roundRect(-42, -48, 84, 96, 8), '#DDF3FC', { line: 3 }),
    at(words('晴', 40, { colour: '#3D2436' }), 0, 14),
  ),
  12: stack(prop('movie-camera', 96), cel('M-56,-44Q0,-84 56,-44L62,10L40,-4L16,10L-8,-4L-32,10L-60,0z', C.yellow)),
  6: stack(prop('bucket', 88), prop('tropical-fish', 46, { y: -40, line: 3.5 })),
  7: chair,
  8: stack(prop('studio-microphone', 66, { y: 14 }), prop('umbrella', 74, { y: -40 })),
  9: stack(cel(polygon([-9, -30], [9, -30], [12, 26], [0, 40], [-12, 26]), '#3FA79A'), drips(0, 52)),
  10: stack(cel('M-70,10C-70,-14 70,-14 70,10C70,34 -70,34 -70,10z', '#6CBF5A'), prop('frog', 72, { y: -22 })),
  11: stack(prop('duck', 76), line('M-50,34q12,-10 25,0t25,0t25,0t25,0', '#FFFFFF', 6)),
  5: stack(
    cel(roundRect(-60, -90, 120, 180, 8), '#F7D79A'),
    clipTo(
      at(cast('grandpa', { mood: 'happy', pose: 'stand' }), 0, 250, { scale: 0.86 }),
      roundRect(-56, -86, 112, 172, 6),
    ),
    prop('teapot', 56, { x: 36, y: 56, turn: 24 }),
  ),
});
