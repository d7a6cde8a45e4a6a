/** Two balconies across a lane on a windy morning; between them a sock and good manners. */
import {
  at,
  cel,
  ellipse,
  fill,
  gradient,
  head,
  LOOKS,
  line,
  ownScene,
  pictures,
  poster,
  prop,
  rival,
  roundRect,
  stack,
} from '../../../../kit/index.ts';

const sock = cel('M-20,-50H22V10Q26,30 50,36Q66,46 54,60H6Q-22,58 -20,20z', '#FF86AE', {
  inside: line('M-20,-30H22M-20,-10H22', '#FFF6E3', 9),
});
/** The same with something in it, or on something. */
const small = (scale: number, turn = 0) => at(sock, 0, 0, { scale, turn });
const puppet = stack(
  small(1.1, 180),
  fill(ellipse(-12, -30, 8) + ellipse(14, -30, 8), '#FFFFFF'),
  fill(ellipse(-10, -30, 4) + ellipse(16, -30, 4), '#2B1B33'),
  line('M-12,-8Q2,4 16,-8', '#2B1B33', 6),
);
const twin = stack(
  small(1),
  fill(roundRect(-24, -34, 24, 15, 5) + roundRect(4, -34, 24, 15, 5), '#2B1B33'),
  line('M-2,-28H8', '#2B1B33', 5),
);
const wall = (x: number, colour: string, top: number, curtain: string) =>
  stack(
    cel(roundRect(x, -20, 360, 830, 0), colour, { shift: [0, 0] }),
    fill(
      Array.from({ length: 16 }, (_, i) => roundRect(x + 30 + ((i * 97) % 290), 20 + i * 48, 44, 14, 3)).join(''),
      '#FFFFFF',
      { opacity: 0.16 },
    ),
    cel(roundRect(x + 40, top, 280, 420, 10), '#FFF6E3', { shift: [0, 0] }),
    fill(roundRect(x + 56, top + 16, 248, 404, 4), '#8A6FA8'),
    cel(`M${x + 56},${top + 16}h60q-4,120 -50,190h-10z`, curtain),
    cel(`M${x + 304},${top + 16}h-60q4,120 50,190h10z`, curtain),
  );
const lane = ownScene(
  fill('M0,0h1000v780h-1000z', gradient(['#7FC8F0', '#E8F7FA'])),
  prop('cloud', 110, { x: 500, y: 190 }),
  cel('M360,640L440,580L520,640V800H360z', '#F2D9A8'),
  cel('M350,646L440,572L530,646z', '#C8605A'),
  cel('M500,700L580,640L660,700V800H500z', '#E8C4A0'),
  cel('M490,706L580,632L670,706z', '#B84E48'),
  prop('cat', 84, { x: 452, y: 544 }),
  wall(60, '#F2A878', 214, '#E8608A'),
  wall(580, '#A894D0', 300, '#35BDB2'),
);
const sill = (flower: string, colour: string) =>
  stack(
    [-90, -30, 30, 90].map((x) => prop(flower, 64, { x, y: -10 })),
    cel(roundRect(-160, 14, 320, 24, 6), '#FFFFFF'),
    cel(roundRect(-140, 38, 280, 74, 8), colour),
  );

export default pictures('f22759', {
  bg: lane,
  nv1: rival(
    'heManyi',
    { look: 1 },
    {
      whole: [
        'hips smug',
        'cover happy',
        {
          pose: 'give',
          mood: 'smug',
          holds: [
            undefined,
            stack(
              prop('cucumber', 76, { x: -10, y: -56, turn: 40 }),
              prop('cucumber', 76, { x: 16, y: -60, turn: 70 }),
              small(1.1),
            ),
          ],
        },
        { pose: 'give', mood: 'doubt', holds: [undefined, stack(prop('teapot', 110), small(0.95))] },
        {
          pose: 'give',
          mood: 'happy',
          holds: [
            undefined,
            stack(small(1.1), prop('coin', 34, { x: 4, y: -58 }), prop('coin', 34, { x: -14, y: -66 })),
          ],
        },
        { pose: 'give', mood: 'wink', holds: [undefined, puppet] },
        {
          pose: 'give',
          mood: 'happy',
          holds: [undefined, stack(prop('steaming-bowl', 120, { y: -10 }), small(0.6, 90))],
        },
        { pose: 'give', mood: 'love', holds: [undefined, stack(at(twin, -26, 20), at(sock, 34, 24, { scale: 0.9 }))] },
        { pose: 'give', mood: 'love' },
      ],
    },
  ),
  nv2: rival(
    'yanLi',
    { look: -1 },
    { whole: ['point laugh', 'hips happy', 'wave happy', 'shrug doubt', 'hold laugh', { pose: 'give', mood: 'love' }] },
  ),
  sock: at(sock, 0, 0, { turn: 150, scale: 0.9 }),
  scarf: cel('M-46,-12Q0,14 46,-12L50,14Q30,26 22,24L30,70H4L2,30Q-30,30 -50,14z', '#FF86AE', {
    inside: line('M-30,4L-26,24M0,10V30M6,50H30', '#FFF6E3', 7),
  }),
  sill1: sill('tulip', '#B8763A'),
  sill2: sill('sunflower', '#5F6FA8'),
  pole: stack(
    line('M-128,-12L128,12', '#3D2436', 18),
    line('M-128,-12L128,12', '#E8C078', 9),
    at(twin, -44, 52),
    at(sock, 42, 60),
  ),
  peg: cel(roundRect(-12, -40, 24, 80, 6), '#FFC94D'),
  banner: poster(
    '#8FD3F2',
    'plain',
    [line('M0,40Q151,80 302,40', '#3D2436', 5), 0, 0],
    [sock, 146, 108, { scale: 1.15, turn: 12 }],
    [head({ ...LOOKS.yanLi, mood: 'happy' }), 262, 126, { scale: 0.74 }],
    [head({ ...LOOKS.heManyi, mood: 'happy' }), 42, 126, { scale: 0.74 }],
  ),
});
