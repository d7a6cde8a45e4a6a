/** The balcony on the last night of the holidays, where everything has to grow up before morning. */
import {
  aquarium,
  at,
  basin,
  C,
  card,
  cel,
  changing,
  type Drawing,
  dyed,
  ellipse,
  fill,
  guest,
  head,
  INK,
  LOOKS,
  line,
  live,
  onFeet,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  potLid,
  potted,
  prop,
  puddle,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const open = (colour: string) =>
  cel('M-74,0Q-70,-66 0,-70Q70,-66 74,0Q52,-16 37,0Q18,-16 0,0Q-18,-16 -37,0Q-52,-16 -74,0z', colour, {
    inside: line('M0,-68V0M-37,0Q-30,-44 0,-68M37,0Q30,-44 0,-68', '#C94F6E', 3),
  });
const bamboo = stack(
  [0, 1, 2, 3, 4, 5].map((i) => cel(roundRect(-12, -44 - i * 44, 24, 44, 5), i % 2 ? '#7FCB5A' : '#6FBF4A')),
  [-1, 1].map((side) =>
    cel(path`M${side * 10},-150q${side * 40},-30 ${side * 62},-4q${-side * 30},8 ${-side * 62},4z`, '#5CB04A'),
  ),
);
const bowl = (thing: Drawing) => stack(aquarium(104, []), thing);
const tadpoles = stack(
  [
    [-22, 0],
    [10, -12],
    [24, 14],
    [-6, 20],
  ].map(([x = 0, y = 0]) => stack(line(path`M${x + 6},${y}q10,-8 20,2`, INK, 5), fill(ellipse(x, y, 9, 7), INK))),
);
const vine = stack(
  line('M0,0C-30,-60 34,-100 0,-160C-30,-210 26,-240 0,-290', INK, 13),
  line('M0,0C-30,-60 34,-100 0,-160C-30,-210 26,-240 0,-290', '#5CB04A', 6),
  [
    [-24, -60],
    [26, -104],
    [-24, -196],
    [24, -236],
    [-6, -290],
    [22, -40],
  ].map(([x = 0, y = 0], i) => prop('four-leaf-clover', 38, { x, y, turn: i * 40, line: 3 })),
);
const dough = (high: boolean) =>
  stack(
    high && [cel('M-56,-30C-110,-120 110,-120 56,-30z', '#FFF3DC'), at(potLid(124), 0, -106)],
    basin(140),
    !high && at(potLid(130), 0, -48),
  );
const clock4 = stack(
  cel(ellipse(0, 0, 27), '#FFFFFF'),
  line('M0,0V-15M0,0h11', INK, 4),
  cel(ellipse(-18, -24, 8), C.red, { line: 3 }),
  cel(ellipse(18, -24, 8), C.red, { line: 3 }),
);
const dandelion = (blown: boolean) =>
  stack(
    line('M0,60V-30', INK, 12),
    line('M0,60V-30', '#7FCB5A', 6),
    blown
      ? [
          cel(ellipse(0, -34, 8), '#C9A86A', { line: 3 }),
          [
            [40, -70],
            [76, -100],
            [100, -50],
            [60, -20],
          ].map(([x = 0, y = 0]) =>
            stack(
              line(path`M${x},${y}v16`, '#FFFFFF', 4),
              line(path`M${x - 9},${y - 6}L${x},${y}L${x + 9},${y - 6}M${x},${y}v-10`, '#FFFFFF', 4),
            ),
          ),
        ]
      : stack(
          Array.from({ length: 14 }, (_, i) =>
            line(path`M0,-36L${Math.cos(i * 0.449) * 36},${-36 + Math.sin(i * 0.449) * 36}`, '#FFFFFF', 5),
          ),
          cel(ellipse(0, -36, 9), '#E8D7B0', { line: 3 }),
        ),
  );
const nuo: PersonOptions = { ...LOOKS.chengNuo, mood: 'sleep' };

export default pictures('f23682', {
  bg: scene(
    place('rooftop.flat', {
      size: 'full',
      time: 'night',
      without: ['tank', 'house', 'line', 'washing', 'chair', 'crate', 'aerial'],
    }),
  ),
  dawn: scene(
    place('rooftop.flat', {
      size: 'full',
      time: 'dawn',
      without: ['tank', 'house', 'line', 'washing', 'chair', 'crate', 'aerial'],
    }),
  ),
  token: clock4,
  banner: card.plain(
    card.ground('night', '#2F3F8F'),
    [open('#E8557A'), 186, 96, { scale: 1.1 }],
    [bamboo, 186, 200],
    [head({ ...LOOKS.chengGuo, mood: 'shock' }), 70, 116, { scale: 0.82 }],
    [at(clock4, 0, 0, { scale: 1.4 }), 266, 132],
  ),
  guo: live('chengGuo', { pose: 'hold', mood: 'doubt', holds: [prop('notebook', 74), undefined] }),
  glad: live('chengGuo', { pose: 'hold', mood: 'laugh', holds: [prop('notebook', 74), undefined] }),
  marked: at(
    stack(
      cel(ellipse(0, 0, 54), '#FFF6E3'),
      line(ellipse(0, 0, 42), '#E0453A', 7),
      words('满分', 38, { colour: '#E0453A' }),
    ),
    0,
    0,
    {
      turn: -14,
    },
  ),
  ...changing({
    1: [bowl(tadpoles), stack(aquarium(104, []), prop('frog', 88, { y: -66 }))],
    2: [
      prop('nest-with-eggs', 96),
      stack(prop('empty-nest', 96, { y: 16 }), prop('front-facing-baby-chick', 78, { y: -20 })),
    ],
    3: [prop('bug', 80), prop('butterfly', 108)],
    4: [
      stack(
        line('M0,0V-190', INK, 9),
        at(open('#E8557A'), 0, -150, { scale: 1.1 }),
        cel('M-20,0Q-14,-40 0,-58Q14,-40 20,0z', '#C9A86A', {
          inside: line('M-14,-14q14,10 28,0M-10,-32q10,8 20,0', '#8A6A3A', 4),
        }),
      ),
      stack(at(open('#E8557A'), 0, -130, { scale: 1.1 }), bamboo),
    ],
    5: [
      potted(onFeet(prop('seedling', 36)), { width: 80 }),
      stack(at(vine, 0, -50), potted(onFeet(prop('seedling', 36)), { width: 80 })),
    ],
    6: [prop('grapes', 90), at(dyed(prop('grapes', 58), '#9A5A6E'), 0, 0)],
    7: [dough(false), dough(true)],
    8: [stack(fill(ellipse(0, 0, 52), '#34389A'), prop('crescent-moon', 92)), prop('full-moon', 122)],
    9: [
      prop('ph:popsicle', 96, { tint: '#FF86AE', second: '#FFC3D6' }),
      stack(puddle(120, '#FF9FC0'), at(cel(roundRect(-7, -32, 14, 64, 6), '#E9C98A'), 0, -10, { turn: 64 })),
    ],
    10: [dandelion(false), dandelion(true)],
    11: [
      prop('snail', 76, { flip: true }),
      stack(prop('chequered-flag', 66, { x: 50, y: -20 }), prop('snail', 76, { flip: true })),
    ],
    12: [
      potted(
        onFeet(
          stack(
            prop('deciduous-tree', 120),
            prop('hibiscus', 40, { x: -10, y: -20, line: 3 }),
            prop('hibiscus', 34, { x: 26, y: 4, line: 3 }),
          ),
        ),
        { width: 74 },
      ),
      potted(
        onFeet(
          stack(
            prop('deciduous-tree', 120),
            stack(
              cel(ellipse(0, 0, 42), '#E0453A'),
              cel('M-26,2Q0,-14 26,2Q0,34 -26,2z', '#FFF3DC', {
                inside: fill([-16, -5, 6, 16].map((x) => ellipse(x, 5, 5)).join(''), '#C8203A'),
              }),
              cel('M-12,-40l4,-14l8,8l8,-8l4,14z', '#E0453A'),
            ),
          ),
        ),
        { width: 74 },
      ),
    ],
    14: [
      guest('程诺', { ...nuo, pose: 'floor' }),
      stack(
        person({ ...nuo, pose: 'floor' }),
        [
          [-60, -30],
          [40, -20],
          [-20, -70],
          [60, -80],
          [-50, -120],
          [10, -30],
        ].map(([x = 0, y = 0], i) => prop(i % 2 ? 'maple-leaf' : 'fallen-leaf', 62, { x, y, turn: i * 50 })),
        prop('spider-web', 70, { x: 70, y: -190 }),
        prop('bird', 64, { x: -10, y: -292 }),
      ),
    ],
  }),
});
