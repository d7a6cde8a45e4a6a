/** Pictures of the game screen's frame: task strip, clock, wooden button bar. */
import { C } from '../draw/colour.ts';
import { stack } from '../draw/compose.ts';
import { prop } from '../draw/icon.ts';
import { line } from '../draw/shape.ts';
import { dyed } from '../draw/surface.ts';
import type { PictureRecipe } from '../recipes.ts';
import { ledge } from '../ui/bar.ts';
import { stretching } from '../ui/frame.ts';
import { filmSign, spark } from '../ui/mark.ts';
import { taskStrip } from '../ui/panel.ts';
import { signOn, thing } from '../ui/sign.ts';

/**
 * Holds the recipes for the frame around play as one table from picture name to drawing: a
 * stretchable task strip, a bar, signs and tools. All are drawn once, when the module loads.
 * pictures.ts spreads the table into the shell's pictures and takes its keys for the 'game' group,
 * so a new entry joins that group by itself. Both tip pictures are stacked on the same BULB, so
 * the bulb keeps its place when one replaces the other.
 */
const BULB = prop('light-bulb', 70, { line: 4 });

/** The bulb of a tip that is paid for shines; before, it is pale. */
const shining = stack(BULB, line('M-36,-12h-7M36,-12h7M-29,-33l-5,-5M29,-33l5,-5', '#FFF3A8', 6));
const pale = stack(BULB, dyed(prop('light-bulb', 70, { line: 0 }), '#F3F7E6'));

export const game: Record<string, PictureRecipe> = {
  'task-strip': stretching(taskStrip(240, 84), 240, 84, { left: 150, top: 41, right: 30, bottom: 41 }),
  'sign-home': signOn(C.blue, 'house-fill', 58),
  'sign-restart': signOn(C.orange, 'arrow-clockwise-bold', 58),
  stopwatch: thing('stopwatch', 60),
  'wood-bar': ledge(1000, 420, '#B8703A', 8),

  'tool-key': thing('key', 74),
  'tool-tip': shining,
  'tool-tip-closed': pale,
  'tool-answer': thing('open-book', 74),
  'tool-skip': signOn(C.pink, 'fast-forward-fill', 70),
  'tool-time': thing('alarm-clock', 74),
  film: filmSign(42),
  spark: spark(),
};
