/** The hotel room on the first snowy day of winter; its guest has hung out the sign until spring. */
import {
  at,
  C,
  calendar,
  cel,
  ellipse,
  fill,
  guest,
  line,
  note,
  path,
  picture,
  pictures,
  place,
  polygon,
  poster,
  prop,
  roundRect,
  scene,
  slipper,
  stack,
  words,
} from '../../../../kit/index.ts';

const leaf_ = (x: number, y: number, turn: number, name = 'fallen-leaf') => prop(name, 50, { x, y, turn, line: 3.5 });
const door = (open: boolean) =>
  stack(
    cel(
      roundRect(-84, -176, 168, 340, 4),
      open ? '#4A3555' : '#A8643F',
      open ? {} : { inside: line('M-56,-146h112v120h-112zM-56,14h112v120h-112z', '#854A2C', 6) },
    ),
    open
      ? cel(polygon([84, -176], [120, -160], [120, 176], [84, 164]), '#A8643F')
      : [
          at(note(['303'], { width: 70, height: 40 }), 0, -130),
          cel(ellipse(-62, 10, 9), C.yellow),
          at(
            stack(
              line('M0,-40V-16', '#3D2436', 4),
              cel(roundRect(-34, -18, 68, 70, 8), C.red),
              at(words('春天', 22, { colour: '#FFF6E3' }), 0, 12),
              at(words('再见', 22, { colour: '#FFF6E3' }), 0, 40),
            ),
            -40,
            50,
          ),
        ],
  );
const drawer = (open: boolean) =>
  stack(
    cel(roundRect(-52, -26, 104, 50, 5), '#C98A4E'),
    open
      ? [fill(roundRect(-44, -20, 88, 26, 3), '#5A3550'), cel(roundRect(-56, 16, 112, 36, 5), '#DDA066')]
      : cel(roundRect(-14, -6, 28, 9, 4), C.yellow, { line: 3 }),
  );
/** A bear's face with its eyes shut. */
const sleepingBear = stack(
  prop('bear', 150),
  [-28, 28].map((x) =>
    stack(fill(ellipse(x, -5, 11, 12), '#875C51'), line(path`M${x - 10},-6q10,11 20,0`, '#2E2A2A', 5)),
  ),
);
/** He lies on his back under the hotel's largest blanket; only the nose looks out. */
const sleeper = stack(
  at(sleepingBear, 0, -40, { turn: -8 }),
  cel(
    'M-170,10C-150,-30 -60,-34 0,-30C80,-34 160,-26 180,14C190,60 176,90 170,96H-164C-176,80 -180,40 -170,10z',
    '#4F8FD0',
    { inside: line('M-150,30Q0,0 166,34', '#9CC8F0', 10) },
  ),
  prop('zzz', 64, { x: 100, y: -104 }),
);

export default pictures('f22373', {
  bg: scene(place('hotelRoom.room', { weather: 'snow', view: 'hills', things: 'furniture' })),
  bear: sleeper,
  maid: guest('保洁阿姨', {
    sex: 'f',
    hair: 'bun',
    outfit: 'apron',
    colour: '#7CC7B0',
    pose: 'cover',
    mood: 'shock',
    look: 1,
  }),
  second: cel('M-196,-70Q0,-104 196,-70L214,70Q0,104 -214,70z', '#F2A15C', {
    inside: stack(
      line('M-220,-30Q0,-64 220,-30M-220,30Q0,-4 220,30', '#FFE3B8', 9),
      [-120, 0, 120].map((x) => prop('snowflake', 40, { x, y: 20, line: 3 })),
    ),
  }),
  banner: poster(
    '#3F5FA8',
    'night',
    [sleeper, 150, 124, { scale: 0.92 }],
    [
      stack(cel(roundRect(-40, -26, 80, 52, 8), C.red), at(words('别敲', 28, { colour: '#FFF6E3' }), 0, 10)),
      52,
      44,
      { turn: -8 },
    ],
  ),
  men: door(false),
  door: door(true),
  chouti1: drawer(false),
  chouti2: drawer(true),
  4: stack(cel(ellipse(0, 34, 60, 12), '#D9D3EC'), prop('honey-pot', 78)),
  5: stack(
    [-56, -28, 0, 28, 56].map((x, i) =>
      cel(
        path`M${x - 4},${-44 + (i % 2) * 8}Q${x + 22},${-6} ${x - 2},${48 - (i % 2) * 10}Q${x + 6},0 ${x - 4},${-44 + (i % 2) * 8}z`,
        '#8A4A32',
        { line: 4 },
      ),
    ),
  ),
  6: stack(
    cel('M-70,-18Q-64,40 -44,44H44Q64,40 70,-18z', '#FFFFFF', { shade: '#D9D3EC' }),
    cel(ellipse(0, -18, 70, 16), '#8FD6F2'),
    prop('fish', 76, { y: -42, turn: -20 }),
  ),
  7: stack(
    cel(ellipse(0, 0, 40, 28), '#F2B23A', {
      inside: fill(
        [ellipse(-20, -4, 7), ellipse(0, -10, 7), ellipse(20, -4, 7), ellipse(-10, 10, 7), ellipse(10, 10, 7)].join(''),
        '#B8701E',
      ),
    }),
    prop('honeybee', 34, { x: 34, y: -30, line: 3 }),
  ),
  8: stack(
    line('M-30,-74q30,-30 60,0', '#3D2436', 7),
    cel('M-44,-70C-60,-20 -66,60 -60,96H60C66,60 60,-20 44,-70Q0,-50 -44,-70z', '#7A4A2E', {
      inside: line('M0,-50V96M-30,-20l6,12M26,0l6,12M-36,40l6,12M20,56l6,12', '#5A3420', 6),
    }),
  ),
  10: stack(
    at(cel(roundRect(-60, -9, 120, 18, 8), '#9A6A42', { inside: line('M-50,-2h30M0,3h40', '#6E4526', 3) }), 0, 0, {
      turn: -12,
    }),
    prop('leaf-fluttering-in-wind', 30, { x: 44, y: -22, line: 3 }),
  ),
  11: stack([0, 1, 2, 3].map((i) => at(slipper(56, ['#9B78F0', '#35BDB2'][i % 2]), i * 42 - 63, (i % 2) * 10))),
  12: stack(
    [0, 1, 2, 3, 4].map((i) =>
      at(
        cel(roundRect(-30, -10, 60, 20, 3), i % 2 ? '#FFE9BC' : '#FFFFFF', { line: 3.5 }),
        (i % 3) * 4 - 4,
        -i * 12 + 16,
      ),
    ),
    at(words('早餐', 17, { colour: '#E0453A' }), 0, -26),
  ),
  13: cel('M0,-34C30,-30 36,6 0,34C-36,6 -30,-30 0,-34z', '#9A6A42', {
    inside: line(
      'M-26,-14q13,14 26,0q13,14 26,0M-28,2q14,14 28,0q14,14 28,0M-20,18q10,10 20,0q10,10 20,0',
      '#6E4526',
      5,
    ),
  }),
  14: calendar('三月', '睡到', 92),
  15: at(picture('mountain', { width: 96, height: 78 }), 0, 0, { turn: 24 }),
  16: stack(
    leaf_(-34, 8, 20),
    leaf_(26, 10, 100),
    leaf_(0, -8, 200, 'maple-leaf'),
    leaf_(52, -6, 40, 'maple-leaf'),
    leaf_(-58, -8, 300),
  ),
});
