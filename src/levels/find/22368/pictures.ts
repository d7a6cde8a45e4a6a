import {
  at,
  C,
  cel,
  ellipse,
  fill,
  head,
  INK,
  LOOKS,
  line,
  live,
  path,
  prop,
  rockingChair,
  roundRect,
  stack,
} from '../../../../kit/index.ts';
import { bust } from '../../../../kit/people/index.ts';
import {
  bookshelf,
  clock,
  desk,
  place,
  poster,
  put,
  scene,
  waterCooler,
  whiteboard,
} from '../../../../kit/places/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { card } from '../../../../kit/ui/card.ts';

const office = () => place('office', { things: 'none' });
/** Two eyes drawn on closed lids. */
const sleeper = stack(
  bust({ ...LOOKS.chengNuo, mood: 'sleep', pose: 'crossed' }),
  ...[-24, 24].map((x) =>
    at(
      stack(
        fill(ellipse(0, 0, 13, 12), '#FFFFFF'),
        fill(ellipse(2, 1, 6, 7), INK),
        line(ellipse(0, 0, 13, 12), INK, 3),
      ),
      x,
      -166,
    ),
  ),
);
const papers = stack(
  ...[0, 1, 2, 3, 4].map((i) =>
    cel(
      path`M${-58 + (i % 2) * 6},${34 - i * 17}H${58 - (i % 3) * 5}v15H${-58 + (i % 2) * 6}z`,
      i % 2 ? '#FFF6E3' : '#CFEAF2',
      { line: 3.5 },
    ),
  ),
);
const lid = (open: boolean) =>
  open
    ? stack(
        cel(roundRect(-62, -46, 124, 80, 8), '#5B4A72'),
        fill(roundRect(-54, -38, 108, 62, 4), '#8FE0F2'),
        prop('tropical-fish', 42, { y: -6 }),
        cel(path`M-70,34H70l10,14H-80z`, '#B9AFC6'),
      )
    : cel(path`M-70,4H70l8,14H-78z`, '#B9AFC6');

/** An eye of paper, stuck on a lid. */
const paperEye = stack(
  cel(ellipse(0, 0, 32, 28), '#FFFFFF', { shade: '#D9D3EC' }),
  fill(ellipse(4, 2, 14), INK),
  fill(ellipse(0, -4, 5), '#FFFFFF'),
);

export default pictures('f22368', {
  bg: scene(
    office(),
    put(bookshelf({ width: 150, height: 320 }), 900, 540),
    put(desk({ width: 330, height: 130, colour: '#E0A25E' }), 620, 560),
    put(sleeper, 226, 560, { scale: 0.8 }),
    put(desk({ width: 300, height: 130, colour: '#E0A25E' }), 240, 620),
    put(clock({ size: 70 }), 800, 160),
    put(poster('加油'), 60, 200),
    put(prop('potted-plant', 110, { shadow: true }), 400, 560),
    put(prop('hot-beverage', 44), 140, 470),
    put(waterCooler(), 985, 560),
    put(prop('wastebasket', 80, { shadow: true }), 900, 690),
    put(prop('trophy', 54), 860, 196),
  ),
  boss: live('boss', { mood: 'smug', pose: 'hips' }),
  laptop1: lid(false),
  laptop2: lid(true),
  papers,
  board: whiteboard('业绩', { width: 200, height: 120 }),
  mask: stack(
    cel(path`M-44,-12Q0,-22 44,-12Q48,18 22,16Q0,4 -22,16Q-48,18 -44,-12z`, C.purple),
    line('M-44,-8L-62,-12M44,-8L62,-12', INK, 5),
  ),
  1: stack(prop('tropical-fish', 76)),
  2: stack(line('M-12,-46q-8,-9 0,-18M12,-46q-8,-9 0,-18', '#FFFFFF', 6), prop('bucket', 84)),
  3: prop('pot-of-food', 84),
  4: prop('cat', 92),
  5: prop('eyes', 70),
  6: prop('tent', 130),
  7: prop('yarn', 64),
  8: prop('fishing-pole', 130),
  9: prop('teddy-bear', 92),
  10: prop('ping-pong', 90),
  deckChair: stack(
    rockingChair(C.green),
    prop('beach-with-umbrella', 96, { x: 70, y: -150 }),
    prop('tropical-drink', 54, { x: -70, y: -30 }),
  ),
  banner: card.whole(
    '#FF9B2E',
    head({ ...LOOKS.chengNuo, mood: 'sleep' }),
    { x: 146, y: 102, scale: 1.5 },
    [paperEye, 108, 112, { turn: -6 }],
    [paperEye, 190, 136, { turn: 24 }],
  ),
});
