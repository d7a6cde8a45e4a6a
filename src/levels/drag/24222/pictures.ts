/** The bottom of an old well, with the moon in its mouth, done up like a grand hotel. */
import {
  at,
  banknote,
  C,
  card,
  cel,
  chandelier,
  changing,
  cracked,
  drop,
  ellipse,
  fill,
  fountain,
  glow,
  guest,
  head,
  INK,
  line,
  lotusLeaf,
  path,
  pictures,
  pillow,
  place,
  polygon,
  potLid,
  prop,
  puddle,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const frogs = (grand: boolean) =>
  [-56, -18, 20, 58].map((x, i) =>
    grand
      ? stack(
          prop('frog', 44, { x, y: -16, line: 3 }),
          cel(polygon([x - 16, 6], [x + 16, 6], [x + 20, 40], [x - 20, 40]), '#3A3550'),
          prop('ribbon', 18, { x, y: 12, line: 2 }),
        )
      : stack(fill(ellipse(x, (i % 2) * 12, 12, 10), INK), line(path`M${x + 8},${(i % 2) * 12}q12,-8 20,4`, INK, 6)),
  );
const lift = stack(
  line('M0,-150V-260', INK, 6),
  cel(roundRect(-50, -150, 100, 150, 12), '#FFCB3D'),
  cel(roundRect(-38, -138, 76, 126, 6), '#CFF3FF', {
    line: 3,
    inside: line('M0,-140V0M-26,-110l18,-18', '#FFFFFF', 6),
  }),
  cel(ellipse(0, -170, 12), C.red),
);
const theSign = stack(
  cel(roundRect(-92, -40, 184, 70, 14), '#3A2F6E'),
  at(words('井底大酒店', 32, { colour: '#FF9FE0' }), 0, -5),
  [-84, -42, 0, 42, 84].map((x) => cel(ellipse(x, -40, 6), C.yellow, { line: 2 })),
);
const basketOf = (gold: boolean) =>
  stack(
    line('M-40,-60Q0,-120 40,-60', INK, 8),
    gold
      ? cel('M-54,-62H54L40,10H-40z', '#FFCB3D', {
          inside: stack(line('M-54,-40H54M-50,-16H50', '#D9962E', 6), prop('gem-stone', 34, { y: -28, line: 2.5 })),
        })
      : cracked(cel('M-48,-62H48L36,10H-36z', '#9A7458', { inside: line('M-48,-40H48M-40,-8H40', '#6E4F3A', 6) })),
  );
const golf = stack(
  cel('M-100,20Q-90,-24 0,-26T100,20z', '#6FC45A'),
  cel(ellipse(30, -4, 12, 5), '#2F5A2A', { line: 3 }),
  line('M30,-4V-84', INK, 6),
  cel(polygon([32, -84], [72, -70], [32, -56]), C.red),
  cel(ellipse(-40, -8, 7), '#FFFFFF', { line: 2.5 }),
);

export default pictures('f24222', {
  bg: scene(
    place('look.well', { size: 'full', time: 'night', without: ['bucket', 'beam', 'lily', 'lily2', 'moss1', 'moss2'] }),
  ),
  props: line('M264,-500V-90', INK, 5),
  token: banknote('100', { width: 76 }),
  banner: card.plain(
    card.ground('night', '#2F3F7F'),
    [glow(110, '#FFF3B0'), 150, 44],
    [prop('full-moon', 66), 150, 40],
    [head({ animal: 'frog', mood: 'shy', wears: ['bowTie'] }), 72, 118, { scale: 0.72 }],
    [at(basketOf(true), 0, 0, { scale: 1.1 }), 222, 172],
    [head({ animal: 'turtle', age: 'old', mood: 'doubt', wears: ['flower'] }), 222, 84, { scale: 0.56 }],
  ),
  frog: guest('青蛙', { animal: 'frog', as: 'groom', pose: 'bow', mood: 'shy', look: 1 }),
  wife: guest('小海龟', { animal: 'turtle', sex: 'f', outfit: 'dress', wears: ['bow'], pose: 'hold', mood: 'happy' }),
  // Worn behind the back, wider than they are.
  shell: cel(ellipse(0, 0, 108, 124), '#7A8F45', {
    inside: line(
      'M-104,-40L-46,-56L0,-100M104,-40L46,-56L0,-100M-104,40L-46,56L0,100M104,40L46,56L0,100M-46,-56V56M46,-56V56',
      '#55682E',
      8,
    ),
  }),
  ma: guest('海龟', {
    animal: 'turtle',
    sex: 'f',
    age: 'old',
    outfit: 'qipao',
    wears: ['flower', 'necklace'],
    pose: 'cheeks',
    mood: 'love',
  }),
  ...changing({
    1: [
      stack(
        line('M0,0V-230', INK, 14),
        line('M0,0V-230', '#C9A06A', 8),
        line('M-5,-20l10,8M-5,-60l10,8M-5,-100l10,8M-5,-140l10,8M-5,-180l10,8', '#8A5A3C', 3),
        cel(ellipse(0, 4, 16, 12), '#C9A06A'),
      ),
      lift,
    ],
    2: [basketOf(false), basketOf(true)],
    3: [
      lotusLeaf({ width: 150 }),
      stack(
        cel(ellipse(0, 0, 92, 34), '#E8557A'),
        cel(ellipse(0, -12, 80, 27), '#7CCBF5', { inside: line('M-50,-14q12,-8 24,0t24,0t24,0t24,0', '#FFFFFF', 5) }),
        at(pillow(56), -30, -34),
      ),
    ],
    4: [
      cel('M-70,14Q-80,-16 -40,-20Q-10,-40 20,-20Q70,-26 70,14z', '#5C8F4E', {
        inside: fill([ellipse(-30, -4, 8, 5), ellipse(14, -8, 10, 6)].join(''), '#8FC06A'),
      }),
      golf,
    ],
    5: [prop('full-moon', 132), stack(glow(130, '#FFE9A0'), at(chandelier({ cord: 10 }), 0, -70, { scale: 0.84 }))],
    6: [
      stack(
        cel(roundRect(-44, -20, 88, 40, 5), '#6F7FB0'),
        line('M-30,2l18,-8l14,10l20,-8', INK, 6),
        at(drop(18), -10, 34),
        at(drop(14), 14, 44),
      ),
      stack(
        at(fountain({ width: 130 }), 0, 0),
        prop('lotion-bottle', 50, { x: 60, y: -30 }),
        prop('sparkles', 40, { x: -40, y: -90, line: 3 }),
      ),
    ],
    7: [
      stack(prop('mosquito', 54, { x: -24 }), prop('mosquito', 46, { x: 30, y: -20 })),
      stack(
        cel(ellipse(0, 26, 74, 18), '#DCE6F2'),
        [-44, -14, 16, 46].map((x, i) => prop('mosquito', 38, { x, y: 8 - (i % 2) * 12, line: 3 })),
        at(potLid(120), 0, -44, { turn: -20 }),
      ),
    ],
    8: [stack(puddle(160), frogs(false)), stack(frogs(true))],
    9: [
      stack(
        [
          [-26, 10, 26],
          [22, 12, 24],
          [0, -14, 30],
        ].map(([x, y, r]) => cel(ellipse(Number(x), Number(y), Number(r), Number(r) * 0.7), '#9AA3C0')),
      ),
      stack(
        cel('M-66,-30C-80,-130 80,-130 66,-30Q0,-60 -66,-30z', '#FF9FC0', {
          inside: line('M-40,-36Q-36,-90 -14,-106M0,-46V-110M40,-36Q36,-90 14,-106', '#E0708F', 5),
        }),
        cel('M-70,-28Q0,-58 70,-28Q60,16 0,18T-70,-28z', '#FFC3D6'),
      ),
    ],
    10: [
      prop('fallen-leaf', 72),
      stack(
        [-50, -25, 0, 25, 50].map((turn) =>
          at(
            stack(
              cel('M0,0Q-22,-60 0,-96Q22,-60 0,0z', '#2FA88A'),
              cel(ellipse(0, -72, 9, 12), '#3F5FD0', { line: 2.5 }),
            ),
            0,
            20,
            { turn },
          ),
        ),
        cel(roundRect(-6, 14, 12, 40, 5), C.yellow),
      ),
    ],
    11: [
      stack(
        [-50, -10, 34, 62].map((x, i) =>
          stack(at(glow(22, '#F0FF9A'), x, (i % 2) * 18), fill(ellipse(x, (i % 2) * 18, 6), '#F0FF7A')),
        ),
      ),
      stack(glow(130, '#FF9FE0'), theSign),
    ],
    12: [
      prop('spider-web', 84),
      stack(
        line('M0,-50q-12,-14 4,-18M-40,-26L0,-50L40,-26', INK, 6),
        cel('M-30,-32Q0,-16 30,-32L62,-4L48,20L36,10L46,76H-46L-36,10L-48,20L-62,-4z', '#C9A8F0', {
          inside: line('M0,-20V76M-40,30H40', '#9B78D0', 6),
        }),
        prop('spider', 26, { x: 22, y: 46, line: 2 }),
      ),
    ],
    13: [
      prop('snail', 84),
      stack(
        prop('snail', 92),
        cel(roundRect(-56, -66, 34, 34, 4), '#B8324A'),
        cel(roundRect(-66, -38, 54, 10, 4), '#B8324A'),
      ),
    ],
  }),
});
