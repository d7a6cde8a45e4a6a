/** The second-hand shop on the day grandpa minds it: everything still has work to do, or is having a rest. */
import { cast, live } from '../../../../kit/cast/index.ts';
import {
  at,
  C,
  cel,
  ellipse,
  fill,
  line,
  onFeet,
  polygon,
  prop,
  roundRect,
  stack,
  WOOD,
} from '../../../../kit/draw/index.ts';
import { clock, place, scene } from '../../../../kit/places/index.ts';
import { cage } from '../../../../kit/props/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { poster } from '../../../../kit/ui/poster.ts';

const plaster = (x: number, y: number, turn: number) => prop('adhesive-bandage', 34, { x, y, turn, line: 3 });

const leg = (x: number, length: number) =>
  cel(polygon([x - 8, -20], [x + 8, -20], [x + 5, length - 20], [x - 5, length - 20]), WOOD.dark);
const stool = stack(
  prop('books', 44, { x: 36, y: 42 }),
  leg(-36, 84),
  leg(2, 88),
  leg(36, 44),
  cel(ellipse(0, -26, 56, 17), '#D9824A', { inside: fill(ellipse(0, -30, 40, 9), '#E9A26A') }),
);
const gramophone = stack(
  cel(roundRect(-46, 18, 92, 42, 8), '#A85A36', { inside: fill(roundRect(-36, 32, 72, 6, 3), '#7A4632') }),
  cel('M-8,22C-4,-8 -26,-24 -62,-46C-40,-96 18,-104 44,-74C22,-46 12,-12 8,22z', '#F6C24A'),
  fill('M-58,-48C-38,-88 14,-96 40,-74C10,-70 -30,-58 -58,-48z', '#9A5A2E'),
  prop('musical-note', 30, { x: 62, y: -86, line: 3 }),
);
const basin = stack(
  cel('M-66,-16Q-56,34 -36,38H36Q56,34 66,-16z', '#FFFFFF', { shade: '#D9D3EC' }),
  cel(ellipse(0, -16, 66, 14), '#3F78C8', { inside: fill(ellipse(0, -13, 54, 10), '#DCEBFA') }),
  plaster(-30, 14, -20),
  plaster(6, 20, 30),
  plaster(38, 8, -50),
);
const erhu = stack(
  line('M10,-86C40,-70 -20,-40 26,-20C50,-6 10,10 30,24', '#F6F0E0', 3.5),
  cel(roundRect(-5, -104, 10, 150, 5), WOOD.dark),
  cel(roundRect(-16, -96, 22, 9, 4), WOOD.rail),
  cel(roundRect(-16, -78, 22, 9, 4), WOOD.rail),
  cel(polygon([-26, 42], [-14, 28], [14, 28], [26, 42], [26, 60], [14, 74], [-14, 74], [-26, 60]), '#C8643C'),
);
const keys = Array.from({ length: 11 }, (_, i) =>
  i === 6 ? '' : ellipse(-30 + (i % 6) * 12 + (i > 5 ? 6 : 0), i > 5 ? 24 : 12, 4),
).join('');
const typewriter = stack(
  cel(roundRect(-26, -54, 52, 58, 3), '#FFFFFF', {
    shade: '#D9D3EC',
    inside: line('M-16,-40h32M-16,-28h32M-16,-16h18', '#B9AFC6', 3),
  }),
  cel('M-52,40L-42,-6H42L52,40z', '#3FA79A', { inside: fill(keys, '#FFF6E3') }),
);
const hourglass = stack(fill('M-44,44Q0,20 52,44z', '#F2C777'), prop('hourglass-not-done', 70));
const rod = stack(
  line('M-14,120C-10,20 -20,-60 30,-96C52,-110 66,-92 64,-60', '#3D2436', 13),
  line('M-14,120C-10,20 -20,-60 30,-96C52,-110 66,-92 64,-60', '#C98A4E', 6),
  line('M64,-60v52', '#FFFFFF', 3),
  prop('fish', 34, { x: 64, y: 4, line: 3 }),
  plaster(-16, 10, 80),
);
const cupboard = (open: boolean) =>
  stack(
    cel(roundRect(-84, -96, 168, 200, 10), '#B9744A', {
      inside: open ? fill(roundRect(-70, -80, 140, 168, 6), '#5A3550') : line('M0,-90v190', '#8A4F30', 5),
    }),
    open
      ? [
          cel(polygon([-84, -88], [-116, -74], [-116, 108], [-84, 96]), '#D08A58'),
          cel(polygon([84, -88], [116, -74], [116, 108], [84, 96]), '#D08A58'),
        ]
      : [
          cel(ellipse(-14, 6, 6), C.yellow, { line: 3 }),
          cel(ellipse(14, 6, 6), C.yellow, { line: 3 }),
          prop('zzz', 38, { x: 52, y: -116, line: 3 }),
        ],
  );
const dog = stack(prop('dog', 104), prop('zzz', 30, { x: 46, y: -50, line: 3 }));

const ordinary = ['jar', 'amphora', 'teapot', 'books', 'fluent:teapot', 'candle', 'bellhop-bell', 'framed-picture'];
const shop = scene(
  place('smallShop.shelves', {
    weather: 'rain',
    signs: ['什么都有', '歇着'],
    goods: Array.from({ length: 24 }, (_, i) => onFeet(prop(ordinary[(i * 5) % 8] ?? 'jar', 56))),
  }),
);

export default pictures('f21295', {
  bg: shop,
  grandpa: live('grandpa', { pose: 'up', mood: 'scared' }),
  heManyi: live('heManyi', { pose: 'point', mood: 'love', look: -1 }),
  banner: poster(
    '#F2A65A',
    'rays',
    [cast('grandpa', { pose: 'up', mood: 'scared' }), 150, 300, { scale: 0.86 }],
    [stool, 62, 138],
    [gramophone, 244, 128],
  ),
  guizi1: cupboard(false),
  guizi2: cupboard(true),
  1: stack(clock({ size: 84, hour: 7 }), prop('snail', 46, { y: -54 })),
  2: stool,
  3: gramophone,
  4: cage(118, prop('feather', 34)),
  5: basin,
  6: at(erhu, 0, 0, { turn: 10 }),
  7: dog,
  8: prop('teddy-bear', 84),
  9: hourglass,
  10: typewriter,
  11: rod,
  12: stack(prop('telescope', 92), cel(ellipse(-26, -22, 17), '#43304A', { line: 3 })),
});
