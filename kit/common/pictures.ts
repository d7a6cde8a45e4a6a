/** Pictures that many levels show: marks, bubbles, slots, trays, answers, meters. Levels ask for them as 'c.<name>'. */
import type { PictureGroup } from '../bake/plan.ts';
import { C, INK, PAPER } from '../draw/colour.ts';
import { stack } from '../draw/compose.ts';
import { prop } from '../draw/icon.ts';
import { ellipse, fill, line, rod } from '../draw/shape.ts';
import { type PictureRecipe, pictures } from '../recipes.ts';
import { filledHole, filling, greenBoard, hole, ledge, pit, tile, track, tray } from '../ui/bar.ts';
import { bubble, bubbleTail, thoughtTail } from '../ui/bubble.ts';
import { BUTTONS, button } from '../ui/button.ts';
import { exact, roundEnds } from '../ui/frame.ts';
import { heart, medal, pageArrow, pageDot, rightMark, ring, spark, tickDisc, versus, wrongMark } from '../ui/mark.ts';
import { counter, sheet, soft } from '../ui/panel.ts';
import { screw } from './screw.ts';

// Here a picture is exactly as large as what it shows, ink included: a slot of 106 × 96 is a node of 106 × 96.
const answer = exact(button(90, 92, BUTTONS.white, 0), 100, 102, { left: 36, top: 36, right: 36, bottom: 44 });
const speech = exact(bubble(80, 74), 90, 84, 38);
const relation = exact(sheet(80, 80, PAPER, { lip: 6, shadow: 0 }), 90, 90, 36);
const barFill = (colour: string) => ({ drawing: filling(60, 34, colour), borders: roundEnds(34) });

const common: Record<string, PictureRecipe> = {
  // Right, wrong, found.
  dg: rightMark(150),
  cw: wrongMark(150),
  ring: ring(54, 44, C.red),
  'ring-large': ring(84, 74, C.red),
  dg2: ring(60, 60, C.green),
  done: tickDisc(55),
  spark: spark(),

  // What is said, asked and answered.
  tipsBg: speech,
  bubble: speech,
  'bubble-tail': bubbleTail(),
  'bubble-tail-short': bubbleTail({ length: 32, lean: -14 }),
  'thought-tail': thoughtTail(),
  'qorv.msg': speech,
  'qorv.choose': answer,
  answer,
  'relationship.bg': relation,

  // Things found, things to place.
  'wood-light': ledge(1000, 470, '#DB9552'),
  'wood-dark': ledge(1000, 470, '#B8703A'),
  ink: fill('M0,0h8v8h-8z', INK),
  white: fill('M0,0h8v8h-8z', '#FFFFFF'),
  hole: pit(24),
  'dz1.dingzi': screw,
  'slot-empty': exact(hole(62, 62), 70, 70, 26),
  'slot-found': exact(filledHole(62, 62), 70, 70, 26),
  tray: exact(tray(80, 80), 90, 90, 38),
  card: exact(sheet(80, 80, PAPER, { radius: 21, lip: 8, shadow: 0 }), 90, 90, 36),
  counter: exact(counter(90, 54, 0), 100, 64, roundEnds(64)),
  hand: prop('backhand-index-pointing-up', 104),
  /** A lens of 270 to look through, with its handle. */
  lens: stack(
    rod('M104,104L172,172', '#B5713F', 33, { line: 5.5 }),
    rod(ellipse(0, 0, 138), '#F2C14E', 12),
    line('M-84,-62Q-62,-92 -30,-102', '#FFFFFF', 11, { opacity: 0.8 }),
  ),
  magnifier: prop('magnifying-glass-tilted-left', 120, { rim: true }),
  lock: prop('locked', 80),

  // Pages.
  'page-arrow': pageArrow(88),
  'page-done': pageDot('done'),
  'page-open': pageDot('open'),
  'page-later': pageDot('later'),

  // Meters of duels.
  bar: exact(track(60, 34, 0), 74, 48, roundEnds(48)),
  'bar-red': barFill(C.red),
  'bar-green': barFill(C.green),
  'bar-yellow': barFill(C.yellow),
  'medal-red': medal(38, '#FFD9C9'),
  'medal-green': medal(38, '#D8F3C8'),
  versus: versus(92),
  heart: heart(52),
  'heart-lost': heart(52, false),

  // Words.
  board: exact(greenBoard(90, 90), 100, 100, 40),
  tile: tile(84, 85),
  'tile-picked': tile(84, 85, '#FFE9A8'),

  // Take any colour by tinting.
  pill: { drawing: soft(90, 80, 40), borders: roundEnds(80) },
  plate: { drawing: soft(70, 70, 28), borders: { left: 30, top: 30, right: 30, bottom: 30 } },
};

export default pictures('common', common);

export const groups: Record<string, PictureGroup> = { common: { pictures: Object.keys(common), quality: 'flat' } };
