/** A country market on a frosty morning: every stall has mislaid the one thing it cannot open without. */

import {
  at,
  C,
  card,
  cel,
  clipTo,
  clothBanner,
  coin,
  cottage,
  type Drawing,
  ellipse,
  fill,
  gong,
  groundShadow,
  guest,
  head,
  ladle,
  line,
  onFeet,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  prop,
  rigOf,
  roundRect,
  row,
  silhouette,
  stack,
  steaming,
} from '../../../../kit/index.ts';
import { STAGE } from './staging.ts';

const AWNINGS = ['#E8455E', '#3FA7D6', '#F2A93B', '#8E6BD6', '#35BDB2'];
const keepers: readonly PersonOptions[] = [
  { age: 'old', hair: 'bald', outfit: 'winter', wears: [['furHat', '#8A5A3C']] },
  { strong: true, outfit: 'winter', colour: '#6E8F5A', wears: [['beanie', '#43304A']] },
  { sex: 'f', hair: 'tail', outfit: 'flowered' },
  { age: 'old', outfit: 'tang', wears: ['goatee'], hair: 'topknot' },
  { outfit: 'apron', colour: '#8A9AB8', wears: ['moustache'] },
  { sex: 'f', age: 'old', hair: 'bun', outfit: 'flowered', colour: '#5FA8C8' },
  { sex: 'f', hair: 'curly', outfit: 'apron', colour: '#E86A5C' },
  { hair: 'crew', outfit: 'chef' },
  { outfit: 'scholar', hair: 'topknot' },
  { sex: 'f', hair: 'twin', outfit: 'hanfu' },
];
/** A keeper behind a counter; the origin is the ground before it. */
function booth(i: number, isOpen: boolean, goods: Drawing): Drawing {
  const colour = AWNINGS[i % 5] ?? C.red;
  const keeper = person({
    ...keepers[i],
    shadow: false,
    mood: isOpen ? 'laugh' : 'sad',
    pose: isOpen ? 'up' : 'stand',
  });
  return stack(
    line('M-62,0V-150M62,0V-150', '#3D2436', 11),
    line('M-62,0V-150M62,0V-150', '#C98A4E', 5),
    clipTo(at(keeper, -27, 44, { scale: 0.46 }), 'M-90,-170H90V-6H-90z'),
    cel(roundRect(-66, -44, 132, 44, 6), '#E0B070', { inside: fill('M-70,-44h140v12h-140z', '#F2D29C') }),
    at(goods, 21, -42),
    cel('M-74,-152H74L82,-124Q68,-112 55,-124T27,-124T0,-124T-27,-124T-55,-124T-82,-124z', colour, {
      inside: fill('M-44,-160h22v50h-22zM22,-160h22v50h-22z', '#FFF9EE'),
    }),
  );
}
const icon = (name: string, size: number, x = 0, y = 0) => at(onFeet(prop(name, size)), x, y);
const slab = cel(roundRect(-28, -9, 56, 9, 3), '#F7F5FF', { line: 3.5 });
const ring_ = (x: number, y = -6) =>
  stack(line(ellipse(x, y, 17, 7), '#3D2436', 8), line(ellipse(x, y, 17, 7), '#7FC45A', 4));
const screen = (lit: boolean) =>
  stack(
    cel(roundRect(-34, -56, 68, 54, 4), lit ? '#FFF0A8' : '#D9D3EC'),
    lit && at(silhouette(prop('horse', 44), '#43304A'), 0, -30),
  );
const dough = (x: number, colour: string) => cel(ellipse(x, -9, 11, 9), colour, { line: 3 });
const stick = (name: string, x: number) => stack(line(path`M${x},0V-24`, '#C98A4E', 5), prop(name, 34, { x, y: -36 }));
const urn = cel('M-16,0Q-28,-26 -12,-42L-16,-54H16L12,-42Q28,-26 16,0z', '#3F7FB8');
const arrows = stack(
  [-8, 0, 9].map((x) =>
    stack(
      line(path`M${x},-50l${x},-36`, '#3D2436', 7),
      line(path`M${x},-50l${x},-36`, '#D9974A', 3),
      cel(ellipse(x * 2, -88, 6), C.red, { line: 2 }),
    ),
  ),
);
const kid = (cloth: boolean) =>
  stack(
    cloth && cel('M-26,0Q-30,-26 0,-30T26,0z', '#FFFFFF'),
    at(head({ age: 'child', hair: cloth ? 'crew' : 'long', mood: cloth ? 'happy' : 'doubt' }), 0, -44, { scale: 0.32 }),
  );
const theatre = (open: boolean) =>
  stack(
    cel(roundRect(-34, -60, 68, 60, 5), '#8E4BA8'),
    cel(roundRect(-25, -52, 50, 36, 3), open ? '#FFE9A8' : '#5A2A6E', { line: 3 }),
    open && [icon('monkey-face', 24, -11, -16), icon('tiger-face', 24, 12, -16)],
  );
const flag = (open: boolean) => (open ? 'bounce' : 'breathe');

const GOODS: readonly (readonly [before: Drawing, after: Drawing])[] = [
  [slab, stack(slab, at(stack(line('M0,-6V-20', '#C98A4E', 4), prop('dragon-face', 46, { y: -36 })), 0, 0))],
  [icon('fire', 34), stack(icon('popcorn', 56), icon('collision', 30, 28, -28))],
  [
    stack(icon('duck', 30, -22), icon('teddy-bear', 32, 20)),
    stack(icon('duck', 30, -22), icon('teddy-bear', 32, 20), ring_(-22), ring_(20)),
  ],
  [screen(false), screen(true)],
  [icon('kitchen-knife', 40), stack(icon('kitchen-knife', 46), icon('sparkles', 34, 18, -20))],
  [
    stack(dough(-18, C.red), dough(4, C.yellow), dough(24, C.green)),
    stack(stick('monkey-face', -22), stick('pig-face', 4), stick('rabbit-face', 28)),
  ],
  [icon('pot-of-food', 48), stack(steaming(icon('bowl-with-spoon', 42, -14)), icon('bowl-with-spoon', 38, 22))],
  [kid(false), kid(true)],
  [urn, stack(arrows, urn)],
  [theatre(false), theatre(true)],
];

const crank = stack(
  line('M30,0H54V-18', '#3D2436', 12),
  line('M30,0H54V-18', '#C9C3D6', 6),
  cel(ellipse(0, 0, 36, 25), '#57537A'),
  line('M-10,-26V26M12,-26V26', '#7A759C', 4),
);
const stone = cel('M-44,-14Q0,2 44,-14V16H-44z', '#A9A3B8');
const sticks = stack(
  [-16, -8, 0, 8, 16].map((x) =>
    stack(line(path`M${x},40L${x * 1.8},-40`, '#3D2436', 8), line(path`M${x},40L${x * 1.8},-40`, '#E8C08A', 4)),
  ),
);
const apron_ = cel('M-34,-40Q0,-22 34,-40L42,38Q0,50 -42,38z', '#FFFFFF', {
  inside: line('M-20,-20L-26,40M20,-20L26,40', '#D9D3EC', 4),
});
const arrow = stack(
  line('M-40,30L34,-26', '#3D2436', 10),
  line('M-40,30L34,-26', '#D9974A', 5),
  cel(ellipse(38, -30, 9), C.red, { line: 3 }),
  line('M-44,22l4,16M-34,14l4,16', C.teal, 6),
);

export default pictures('f23705', {
  bg: ownScene(
    fill('M0,0H1000V300H0z', '#F7C9B8'),
    fill(ellipse(690, 124, 46), '#FFF0C8'),
    fill('M0,150Q160,84 330,140T640,128T1000,140V300H0z', '#C9C4EA'),
    [150, 400, 620, 850].map((x, i) => at(cottage(), x, 186, { scale: 0.3 + (i % 2) * 0.04 })),
    // Trodden snow, with a lane before each row of stalls.
    [190, 384, 578].map((y, i) =>
      stack(
        fill(path`M0,${y}Q250,${y - 16} 500,${y}T1000,${y}V800H0z`, ['#DDE0F8', '#E8E9FC', '#F4F3FF'][i] ?? '#FFFFFF'),
        line(
          [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10]
            .map((k) => path`M${170 + k * 66 + i * 20},${y + 112 + (k % 2) * 9}h14`)
            .join(''),
          '#A9A6D2',
          7,
        ),
      ),
    ),
    Object.values(STAGE).map(([x, y, scale]) => at(groundShadow(170, 22), x, y, { scale })),
    at(clothBanner('大集', { width: 220 }), 500, 102, { scale: 0.58 }),
  ),
  ...Object.fromEntries(
    GOODS.flatMap(([before, after], i) => {
      const [, , scale = 1] = STAGE[i + 27] ?? [];
      return [
        [`old${i + 27}`, at(booth(i, false, before), 0, 0, { scale })],
        [`new${i + 27}`, rigOf(at(booth(i, true, after), 0, 0, { scale }), { idle: flag(i % 3 === 0) })],
      ];
    }),
  ),
  grandpa: guest('爷爷', {
    age: 'old',
    hair: 'bald',
    outfit: 'winter',
    colour: '#7A6A9C',
    wears: [['furHat', '#8A5A3C']],
    mood: 'sleep',
    pose: 'sit',
  }),
  girl: guest('小丫头', {
    sex: 'f',
    age: 'child',
    hair: 'twin',
    outfit: 'flowered',
    mood: 'happy',
    look: -1,
    holds: [undefined, row([coin('', 20), coin('', 20)], 2)],
  }),
  balloon: stack(line('M0,36Q-14,80 20,130', '#3D2436', 4), prop('balloon', 84)),
  27: ladle(86),
  28: crank,
  29: stack(ring_(-14, -16), ring_(12, 0), ring_(-8, 16)),
  30: prop('diya-lamp', 74),
  31: stone,
  32: sticks,
  33: ladle(92, 'skimmer'),
  34: apron_,
  35: arrow,
  36: gong(74),
  banner: card.plain(
    '#F2A93B',
    [head({ sex: 'f', age: 'child', hair: 'twin', mood: 'love', look: 1 }), 78, 112, { scale: 0.86 }],
    [coin('1', 92), 186, 118],
    [coin('1', 92), 248, 92],
    [prop('balloon', 56), 146, 44],
  ),
});
