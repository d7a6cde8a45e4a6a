/** Surfaces that hold things: popup frames, paper sheets, cards, tabs, fields, counters, soft plates. */
import { C, INK, light, mix, PAPER, shade } from '../draw/colour.ts';
import { stack } from '../draw/compose.ts';
import type { Drawing } from '../draw/drawing.ts';
import { fill, line, roundRect } from '../draw/shape.ts';
import { deep, onPlate, plate, rim } from './frame.ts';

/** Frames of popups and cards: a step paler than the buttons that lie on them. */
export const FRAMES = {
  orange: '#FFB54A',
  pink: '#FF8FB0',
  purple: '#A58BF2',
  blue: '#6FB9F2',
  green: '#6DCB86',
} as const;

const FRAME_LIPS: Record<string, string> = {
  [FRAMES.orange]: '#E07F2C',
  [FRAMES.pink]: '#DB5885',
  [FRAMES.purple]: '#7553CE',
  [FRAMES.blue]: '#3C82CC',
  [FRAMES.green]: '#3C9A5C',
};

/** The dark tone of a frame's colour. */
export const frameLip = (colour: string): string => FRAME_LIPS[colour] ?? deep(colour);

/** The frame of a popup: coloured border with a light inner line, paper inside. */
export function panel(width: number, height: number, colour: string, paper = PAPER): Drawing {
  const lip = frameLip(colour);
  const frame = stack(
    fill(plate(width, height, 40), lip),
    fill(plate(width, height, 40, 0, -7), colour),
    fill(plate(width - 8, height - 4, 36, 0, 1), light(colour, 0.5)),
    fill(plate(width - 16, height - 18, 32, 0, -2), colour),
  );
  const sheet = plate(width - 32, height - 40, 25, 0, -3);
  return stack(
    rim(width, height, 40, { line: 6 }),
    onPlate(frame, width, height, 40),
    fill(plate(width - 25, height - 33, 28, 0, -3), lip),
    fill(sheet, mix(paper, lip, 0.14)),
    fill(plate(width - 32, height - 46, 25, 0, 0), paper),
  );
}

export interface SheetOptions {
  radius?: number;
  /** Colour of the lower edge. */
  edge?: string;
  /** Visible height of the lower edge; 0 for none. */
  lip?: number;
  line?: number;
  shadow?: number;
}

/** A sheet with an ink rim and a thicker lower edge: list panels, cards in a tray, rows, tiles. */
export function sheet(width: number, height: number, colour = PAPER, options: SheetOptions = {}): Drawing {
  const { radius = 29, lip = 0, edge = '#E3C89A', line = 5, shadow } = options;
  return stack(
    rim(width, height, radius, { line, shadow }),
    fill(plate(width, height, radius), lip ? edge : colour),
    lip > 0 && fill(plate(width, height - lip, radius, 0, -lip / 2), colour),
  );
}

/** A card with an open window: the picture lies behind it, so that it needs no mask of its own. */
export function cardFrame(width: number, height: number, colour: string, titleHeight: number): Drawing {
  const [x, y] = [-width / 2, -height / 2];
  const window = roundRect(x + 10, y + 10, width - 20, height - titleHeight, 17);
  const edge = roundRect(x + 8, y + 8, width - 16, height - titleHeight + 4, 19);
  const whole = (grow: number) => roundRect(x - grow, y - grow, width + 2 * grow, height + 2 * grow, 23 + grow);
  const shine = roundRect(x + 23, y + 3, width - 46, 4, 2);
  return stack(
    holed(roundRect(x - 5, y + 1, width + 10, height + 10, 28), window, INK, 0.25),
    holed(whole(5), window, INK),
    holed(whole(0), window, frameLip(colour)),
    holed(roundRect(x, y, width, height - 7, 23), window, colour),
    fill(shine, '#FFFFFF', { opacity: 0.5 }),
    line(edge, INK, 4.5),
  );
}

/** A shape with a hole in it. */
function holed(path: string, hole: string, colour: string, opacity = 1): Drawing {
  const shape = fill(path + hole, colour, { opacity });
  return { ...shape, svg: shape.svg.replace('<path ', '<path fill-rule="evenodd" ') };
}

/** A tab above a list; the open one is joined to the panel beneath by covering its rim. */
export function tab(width: number, height: number, open: boolean): Drawing {
  const [x, y, right, foot] = [-width / 2, -height / 2, width / 2, height / 2];
  const shape = (inset: number, bottom: number) => {
    const r = 22 - inset;
    const [l, t, e] = [x + inset, y + inset, right - inset];
    return `M${l},${bottom}V${t + r}Q${l},${t} ${l + r},${t}H${e - r}Q${e},${t} ${e},${t + r}V${bottom}z`;
  };
  if (open) return stack(fill(shape(0, foot - 6), INK), fill(shape(6, foot), PAPER));
  const colour = '#8E7FD8';
  const shine = roundRect(x + 18, y + 9, width - 36, 5, 2.5);
  return stack(fill(shape(0, foot), INK), fill(shape(5, foot), colour), fill(shine, '#FFFFFF', { opacity: 0.45 }));
}

/** A field to type in: the paper lies deeper than its rim. */
export function field(width: number, height: number): Drawing {
  return stack(
    rim(width, height, 23, { shadow: 0 }),
    fill(plate(width, height, 23), '#DCCFC9'),
    fill(plate(width, height - 6, 21, 0, 3), '#FFFDF6'),
  );
}

/** The rim of a counter: yellow around paper. */
export function counter(width: number, height: number, shadow = 4): Drawing {
  const radius = height / 2;
  return stack(
    rim(width, height, radius, { shadow }),
    fill(plate(width, height, radius), '#EFA52E'),
    fill(plate(width, height - 4, radius, 0, -2), C.yellow),
    fill(plate(width - 10, height - 13, radius - 6, 0, -0.5), '#F0DDB8'),
    fill(plate(width - 10, height - 16, radius - 7, 0, 1), PAPER),
  );
}

/** A round end bar that takes a colour by tinting: pills behind texts, plates behind pictures. No rim, no bleed. */
export function soft(width: number, height: number, radius: number): Drawing {
  return fill(plate(width, height, radius), '#FFFFFF');
}

/** A toast: ink with a white rim. */
export function toast(width: number, height: number): Drawing {
  const radius = height / 2;
  return stack(
    fill(plate(width + 12, height + 12, radius + 6), '#FFFFFF'),
    fill(plate(width, height, radius), INK),
    fill(plate(width - 44, 5, 2.5, 0, 9.5 - height / 2), '#FFFFFF', { opacity: 0.25 }),
  );
}

/** The task strip: a flag for the level's number at the left end, paper for the task. */
export function taskStrip(width: number, height: number): Drawing {
  const [x, y] = [-width / 2, -height / 2];
  const flag = (reach: number, bottom = y + height) =>
    `M${x},${y}h${reach}L${x + reach - 18},0L${x + reach},${bottom}H${x}z`;
  const flags = stack(
    fill(flag(140), INK),
    fill(flag(132), deep(C.orange)),
    fill(flag(132, y + height - 6), C.orange),
    fill(`M${x},${y}h132l-6,14H${x}z`, light(C.orange, 0.45), { opacity: 0.8 }),
  );
  return stack(
    rim(width, height, 25),
    fill(plate(width, height, 25), '#EFA52E'),
    fill(plate(width, height - 5, 25, 0, -2.5), C.yellow),
    fill(plate(width - 14, height - 17, 19, 0, -1.5), '#F0DDB8'),
    fill(plate(width - 14, height - 20, 18, 0, 0), PAPER),
    onPlate(flags, width, height, 25),
  );
}

/** A photo with a white border and a window to look through; room for a line of text below when asked for. */
export function photoFrame(width: number, height: number, caption = 0): Drawing {
  const [x, y] = [-width / 2, -height / 2];
  const window = roundRect(x, y, width, height, 8);
  return stack(
    holed(roundRect(x - 17, y - 13, width + 34, height + 34 + caption, 14), window, INK, 0.25),
    holed(roundRect(x - 17, y - 17, width + 34, height + 34 + caption, 14), window, INK),
    holed(roundRect(x - 12, y - 12, width + 24, height + 24 + caption, 10), window, '#FFFFFF'),
    fill(roundRect(x - 12, y + height + 7 + caption, width + 24, 5, 2), shade('#FFFFFF')),
    line(window, INK, 4),
  );
}
