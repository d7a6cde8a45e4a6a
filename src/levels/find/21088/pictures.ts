/** The sun is low, the people are in a hurry, and what lies at their feet does what they would like to do. */
import {
  at,
  cast,
  cel,
  type Drawing,
  dyed,
  ellipse,
  fill,
  line,
  live,
  type PersonOptions,
  person,
  pictures,
  poster,
  prop,
  roundRect,
  silhouette,
  stack,
} from '../../../../kit/index.ts';

const DUSK = '#8A4A6E';
/** Somebody at work, and his shadow, which isn't. */
const off = (who: Drawing, shadow: Drawing, x = 62, y = -4): Drawing =>
  stack(at(silhouette(shadow, DUSK), x, y, { turn: 9, opacity: 0.62 }), at(who, -30, 0));
const small = (look: PersonOptions, scale = 0.34): Drawing => at(person({ shadow: false, ...look }), 0, 64, { scale });
const plaza = stack(
  fill(roundRect(-500, -390, 1000, 780, 0), '#FFB27A'),
  fill(ellipse(-300, -250, 190), '#FFC98A'),
  fill(ellipse(-300, -250, 110), '#FFE9A8'),
  [-500, -380, -60, 110, 300].map((x, i) =>
    stack(
      cel(roundRect(x, -330 + (i % 3) * 50, 150, 330, 4), ['#C98AA0', '#D99A8C', '#B97A9C'][i % 3] as string, {
        line: 5,
      }),
      Array.from({ length: 8 }, (_, k) =>
        fill(
          roundRect(x + 22 + (k % 3) * 40, -300 + (i % 3) * 50 + Math.floor(k / 3) * 48, 26, 30, 3),
          (k + i) % 3 ? '#FFE9A8' : '#9A5F80',
        ),
      ),
    ),
  ),
  cel('M-520,-150H520V420H-520z', '#F2C9A0', { shift: [0, 0] }),
  line(
    'M-500,-40H500M-500,100H500M-500,260H500M-330,-150L-520,120M-120,-150L-260,400M120,-150L260,400M330,-150L520,120',
    '#E0AE84',
    5,
  ),
);

export default pictures('f21088', {
  bg: plaza,
  xuKe: live('xuKe', { mood: 'shock', pose: 'point', look: 1 }),
  banner: poster(
    '#FFB27A',
    'floor',
    [
      at(
        silhouette(
          stack(
            at(person({ pose: 'cheer', shadow: false }), 0, 0, { scale: 0.56 }),
            prop('kite', 70, { x: 60, y: -190 }),
          ),
          DUSK,
        ),
        0,
        0,
        { opacity: 0.65, turn: 8 },
      ),
      190,
      190,
    ],
    [person({ hair: 'short', outfit: 'suit', mood: 'sick', pose: 'phone', shadow: false }), 90, 196, { scale: 0.48 }],
  ),
  1: off(
    small({ hair: 'receding', outfit: 'suit', pose: 'phone', mood: 'angry' }),
    stack(small({ pose: 'up' }, 0.4), prop('kite', 50, { x: 50, y: -110 }), line('M20,-70L46,-92', DUSK, 4)),
  ),
  2: off(
    stack(
      small({ sex: 'f', hair: 'bun', outfit: 'worker', pose: 'hold', mood: 'calm' }),
      prop('broom', 74, { x: 18, y: 20 }),
    ),
    prop('ballet-dancer', 130, { y: -10 }),
  ),
  3: off(
    stack(
      prop('backpack', 46, { x: -14, y: 6 }),
      small({ age: 'child', hair: 'crew', outfit: 'school', mood: 'sad', pose: 'hold' }, 0.42),
    ),
    stack(small({ age: 'child', pose: 'sit' }, 0.5), prop('fishing-pole', 74, { x: 44, y: -30 })),
  ),
  4: off(
    stack(small({ hair: 'short', outfit: 'tee', pose: 'hold' }), prop('dog', 40, { x: 34, y: 46 })),
    stack(prop('dog', 110, { x: 20, y: 4 }), line('M-10,-10L-50,20', DUSK, 6), small({ age: 'child' }, 0.26)),
    74,
  ),
  5: off(small({ outfit: 'police', wears: ['police'], mood: 'calm' }), prop('person-cartwheeling', 116, { y: -4 })),
  6: off(
    stack(
      small({ sex: 'f', age: 'old', hair: 'bun', outfit: 'granny', mood: 'doubt' }),
      prop('handbag', 34, { x: 26, y: 20 }),
    ),
    prop('person-surfing', 124, { y: -2 }),
    70,
  ),
  7: off(
    stack(
      small({ outfit: 'delivery', mood: 'scared', pose: 'hold', wears: ['helmet'] }),
      prop('package', 40, { y: 2 }),
    ),
    prop('horse-racing', 130, { y: -4 }),
    74,
  ),
  8: off(
    stack(
      at(small({ hair: 'short', outfit: 'shirt', look: -1 }), -22, 0),
      at(small({ sex: 'f', hair: 'bob', outfit: 'skirt', look: 1 }), 30, 0),
    ),
    prop('woman-and-man-holding-hands', 130, { x: 20, y: -4 }),
    78,
  ),
  9: off(prop('cat', 62, { y: 30 }), prop('tiger', 150), 70),
  10: off(prop('potted-plant', 62, { y: 30 }), prop('deciduous-tree', 160, { y: -20 }), 66),
  11: off(
    stack(
      dyed(small({ hair: 'curly', outfit: 'robe', pose: 'crossed', mood: 'calm' }), '#D9D3EC'),
      cel(roundRect(-44, 58, 88, 24, 5), '#A8A2B8'),
    ),
    small({ pose: 'cheer' }, 0.44),
  ),
  12: off(
    at(cast('boss', { mood: 'angry', pose: 'hips', shadow: false }), 0, 64, { scale: 0.38 }),
    stack(
      at(cast('boss', { pose: 'run', shadow: false }), 0, 64, { scale: 0.44 }),
      prop('briefcase', 40, { x: 40, y: 4 }),
    ),
    96,
  ),
});
