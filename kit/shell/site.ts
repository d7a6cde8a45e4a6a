/** The building site that stands where players' own levels will be: 1000 × 1750, its sign empty for the game's words. */
import { C, INK, PAPER, SOFT_INK, WOOD } from '../draw/colour.ts';
import { at, clipTo, framed, stack } from '../draw/compose.ts';
import type { Drawing } from '../draw/drawing.ts';
import { prop, standing } from '../draw/icon.ts';
import { cel, ellipse, fill, gradient, line, polygon, roundRect } from '../draw/shape.ts';
import { person } from '../people/index.ts';
import { cloud, skyline } from '../places/index.ts';
import { plate, rim } from '../ui/frame.ts';

/**
 * Paints one large scene around an origin in the middle of the picture, with y growing downward.
 * GROUND is the height of the horizon, 92 below that middle: sky and skyline end there, and soil
 * and stones are measured from it. site() lays everything from back to front and sets the bounds,
 * and themes.ts stores the result as 'building-site'. The board made by sign() carries only blank
 * paper.
 */
const GROUND = 92;

/** Black and yellow stripes around paper, on two posts. */
function sign(): Drawing {
  // The posts reach from 90 to 550, so their tops are hidden behind the board, which ends at 144.
  const [width, height] = [640, 288];
  // Each stripe is 24 wide with 24 of yellow after it, and leans 160 to the right on its way up.
  // The row therefore starts 150 left of the board and runs past its right edge; clipTo cuts off
  // the rest.
  const stripes = Array.from({ length: 24 }, (_, i) => {
    const x = i * 48 - width / 2 - 150;
    return fill(polygon([x, height / 2], [x + 24, height / 2], [x + 184, -height / 2], [x + 160, -height / 2]), INK);
  });
  // The ink plate leaves a striped border 32 wide, and the paper on it leaves an ink line of 7.
  return stack(
    [-1, 1].map((side) => cel(roundRect(side * 272 - 17, 90, 34, 460, 8), WOOD.table, { line: 5 })),
    rim(width, height, 26, { line: 8 }),
    clipTo(stack(fill(plate(width, height, 26), C.yellow), stripes), plate(width, height, 26)),
    fill(plate(width - 64, height - 64, 22), INK),
    fill(plate(width - 78, height - 78, 16), PAPER),
  );
}

const worker = { outfit: 'worker', wears: ['helmet'] } as const;

export function site(): Drawing {
  const [width, height] = [1000, 1750];
  const [left, top] = [-width / 2, -height / 2];
  // Heights count from GROUND, so the stones move with the horizon: 700 becomes 792, still above
  // the lower edge at 875. The defaults of 0 are for the type checker; each pair has both numbers.
  const stones = [
    [-340, 150],
    [-80, 110],
    [230, 200],
    [400, 130],
    [-200, 300],
    [90, 560],
    [-380, 640],
    [330, 700],
  ].map(([x = 0, y = 0]) => fill(ellipse(x, GROUND + y, 40, 8), '#CFA56C'));
  // Order is depth: the workers and tools come after the sign and so stand in front of its posts.
  const picture = stack(
    fill(`M${left},${top}h${width}v${GROUND - top}h${-width}z`, gradient(['#7FD3FF', '#D6F4FF'])),
    at(cloud(), -250, -470, { scale: 1.6 }),
    at(cloud(), 280, -540, { scale: 1.1, opacity: 0.85 }),
    at(skyline(width, '#A9D4EE'), left, GROUND),
    fill(`M${left},${GROUND}h${width}v${height}h${-width}z`, '#E9C48E'),
    line(`M${left},${GROUND}h${width}`, SOFT_INK, 4),
    stones,
    at(prop('building-construction', 300), 6, -20),
    at(sign(), 0, -244),
    at(person({ ...worker, mood: 'laugh', pose: 'wave', look: 1 }), -196, 430, { scale: 1.15 }),
    at(person({ ...worker, sex: 'f', hair: 'tail', hairColour: 'chestnut', mood: 'wink', pose: 'hips' }), 190, 430, {
      scale: 1.12,
    }),
    standing('toolbox', 150, { x: -4, y: 520 }),
    standing('brick', 130, { x: 318, y: 580 }),
    standing('brick', 120, { x: -326, y: 590 }),
    standing('cat', 96, { x: -150, y: 610 }),
    at(prop('hammer', 96, { turn: 30 }), 128, 560),
  );
  // Soil and other parts may run past the edges; the bounds stay 1000 × 1750 whatever is added.
  return framed(picture, left, top, width, height);
}
