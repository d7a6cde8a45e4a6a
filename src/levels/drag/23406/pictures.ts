/** A village that has put its life out to dry, one long roof, and a cloud on its way. */

import {
  armchair,
  at,
  C,
  card,
  cast,
  cel,
  centred,
  type Drawing,
  dyed,
  ellipse,
  fill,
  framed,
  INK,
  line,
  type PersonOptions,
  pair,
  path,
  person,
  photo,
  pictures,
  pillow,
  place,
  prop,
  put,
  quilt,
  roundRect,
  scene,
  stack,
  traced,
  tucked,
  WOOD,
  withPlaces,
} from '../../../../kit/index.ts';
import gym from '../22826/pictures.ts';

/** The same that hang in the gym. */
const sausages = gym.pictures[3] as Drawing;
const mat = stack(
  cel(roundRect(-20, -52, 40, 104, 14), '#E3C98A', {
    inside: line('M-24,-30H24M-24,-10H24M-24,10H24M-24,30H24', '#B99A52', 5),
  }),
  line('M-20,-22H20M-20,24H20', C.red, 6),
);
const corn = stack(
  line('M0,-56V-30', '#8A5A2E', 7),
  prop('ear-of-corn', 62, { x: -24, y: 0, turn: -30 }),
  prop('ear-of-corn', 62, { x: 24, y: 0, turn: 34 }),
  prop('ear-of-corn', 62, { x: 0, y: 14 }),
);
const beans = stack(
  cel('M-54,-4H54Q50,34 24,38H-24Q-50,34 -54,-4z', '#C98A4E', {
    inside: line('M-60,12H60M-36,-6L-28,40M0,-6V40M36,-6L28,40', '#A8673A', 5),
  }),
  cel('M-50,-4Q-30,-34 0,-32Q30,-34 50,-4z', '#F0D488'),
  fill(ellipse(-20, -14, 5) + ellipse(0, -22, 5) + ellipse(20, -13, 5) + ellipse(2, -10, 5), '#D9B45A'),
);
const painting = stack(
  cel(roundRect(-32, -46, 64, 92, 2), '#FFF8E8', { line: 4 }),
  line('M-18,24Q-6,-22 14,-28M-4,-4Q10,-4 18,6', INK, 5),
  fill(roundRect(10, 26, 12, 12, 2), C.red),
  cel(roundRect(-42, -54, 84, 12, 5), WOOD.dark, { line: 3.5 }),
  cel(roundRect(-42, 42, 84, 12, 5), WOOD.dark, { line: 3.5 }),
);
const uncle: PersonOptions = { hair: 'crew', outfit: 'vest', mood: 'sleep' };
const things = {
  1: prop('sheaf-of-rice', 104),
  2: stack(
    prop('hot-pepper', 66, { x: -20, y: 4, turn: -20 }),
    prop('hot-pepper', 66, { x: 20, y: 8, turn: 24 }),
    prop('hot-pepper', 66, { y: -8 }),
  ),
  3: centred(quilt(108, { colour: '#F0808E' })),
  4: centred(at(armchair({ width: 112, colour: C.teal }), 0, 0)),
  5: centred(sausages),
  6: centred(corn),
  7: mat,
  8: centred(
    photo(pair({ age: 'old', hair: 'curly', hairColour: 'white' }, { age: 'old', sex: 'f', hair: 'bun' }), {
      width: 92,
      height: 96,
    }),
  ),
  9: prop('flat-shoe', 84),
  10: painting,
  11: centred(beans),
  12: centred(pillow(100, '#FFE9B8')),
  13: prop('dog', 100),
  14: dyed(prop('leafy-green', 88), '#C9A45A'),
};
/** How things lie once they are under the roof. */
const settled = (thing: Drawing, ...more: (Drawing | false)[]) => framed(stack(thing, more), -100, -100, 200, 200);
const sitter: PersonOptions = {
  sex: 'f',
  age: 'old',
  hair: 'bun',
  outfit: 'granny',
  pose: 'sit',
  mood: 'calm',
  shadow: false,
};
const inside = {
  '2new': settled(stack(prop('fire', 74, { y: -26 }), things[2])),
  '3new': settled(things[3], prop('cat-face', 58, { y: -34, line: 3 })),
  '4new': settled(things[4], at(person(sitter), 0, 46, { scale: 0.3 })),
  '5new': settled(things[5], prop('dog-face', 46, { x: 34, y: 34, line: 3 })),
  '8new': settled(things[8], prop('umbrella', 84, { y: -58, line: 3 })),
  '9new': settled(things[9], prop('dashing-away', 44, { x: 48, y: -22, line: 3 })),
  '12new': settled(things[12], prop('zzz', 46, { x: 34, y: -34 })),
  '13new': settled(
    things[13],
    at(cel('M-30,-8Q0,6 30,-8L34,12Q0,26 -34,12z', '#7CC7E8', { line: 4 }), 4, 8),
    prop('bubbles', 44, { x: 38, y: -38, line: 3 }),
  ),
};
/** The open barn of the village: dark boards, three long shelves, a tiled roof. */
const barn = stack(
  cel(roundRect(-368, -262, 736, 460, 4), '#9A6A52', {
    inside: line(Array.from({ length: 12 }, (_, i) => path`M${-310 + i * 56},-270V200`).join(''), '#865843', 5),
  }),
  fill(roundRect(-364, -258, 728, 44, 2), '#5A3440', { opacity: 0.35 }),
  [-54, 88].map((y) => cel(roundRect(-362, y - 78, 724, 16, 5), '#D9A066')),
  [-372, 354].map((x) => cel(roundRect(x, -262, 20, 470, 4), WOOD.dark)),
  cel('M-410,-252L-350,-336H350L410,-252z', '#7F76A0', {
    inside: stack(
      line('M-420,-276H420M-420,-302H420', '#6A6190', 6),
      line(Array.from({ length: 15 }, (_, i) => path`M${-364 + i * 52},-340V-246`).join(''), '#6A6190', 5),
    ),
  }),
);
const bed_ = stack(
  cel(roundRect(-108, -6, 216, 20, 6), '#C9B26A'),
  line('M-90,14V44M90,14V44', INK, 17),
  line('M-90,14V44M90,14V44', '#C9B26A', 8),
);

export default pictures('f23406', {
  bg: scene(
    place('village', {
      size: 'full',
      things: 'none',
      without: ['tree', 'cottage', 'barn', 'fence', 'well'],
    }),
    put(barn, 500, 875),
    put(bed_, 716, 1092),
  ),
  cloud: stack(
    cel(
      'M-200,30Q-230,-30 -160,-50Q-140,-110 -70,-92Q-20,-140 40,-96Q110,-120 130,-60Q200,-50 190,10Q180,44 130,40H-160Q-190,44 -200,30z',
      '#6E7699',
    ),
    line('M-120,62l-10,30M-50,62l-10,34M20,62l-10,30M90,62l-10,34', '#9CC8F0', 8),
    fill(ellipse(-40, -20, 9) + ellipse(36, -20, 9), INK),
    line('M-24,6Q0,-6 22,6', INK, 6),
  ),
  sun: prop('sun-with-face', 120),
  horn: prop('loudspeaker', 104),
  ...inside,
  /** The same things on their way back into the sun. */
  again: stack(
    [
      [things[3], { hair: 'crew', outfit: 'vest', skin: 'tan' }],
      [things[11], { sex: 'f', hair: 'bun', outfit: 'flowered' }],
      [things[12], { age: 'child', hair: 'fringe', outfit: 'kid' }],
    ].map(([thing, look], i) =>
      stack(
        at(
          person({ ...(look as PersonOptions), pose: 'up', legsDo: ['run', 'run'], mood: 'laugh', shadow: false }),
          i * 170 - 270,
          0,
          {
            scale: 0.5,
          },
        ),
        at(thing as Drawing, i * 170 - 270, i === 2 ? -176 : -222, { scale: 0.9 }),
      ),
    ),
  ),
  ...withPlaces(things, (thing) => traced(thing, '#FFFFFF', 5)),
  15: tucked(uncle, '#8FB4FF'),
  '15new': tucked(uncle, '#8FB4FF'),
  '15place': traced(tucked(uncle, '#8FB4FF'), '#FFFFFF', 5),
  banner: card.plain(
    card.ground('plain', '#8F98BD'),
    [cel('M-160,20Q-180,-50 -90,-54Q-50,-96 10,-66Q80,-92 100,-40Q170,-30 150,20z', '#5F678C'), 170, 42],
    [cast('grandpa', { pose: 'run', mood: 'shock', shadow: false }), 92, 292, { scale: 0.72 }],
    [quilt(120, { colour: '#F0808E' }), 118, 142, { turn: -8 }],
    [prop('dog', 74), 236, 142],
  ),
});
