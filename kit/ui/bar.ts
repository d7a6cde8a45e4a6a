/** Bars that fill, switches, and wood: the trays, holes and boards of the lower screen. */
import { C, INK, light, mix, PAPER, WOOD } from '../draw/colour.ts';
import { stack } from '../draw/compose.ts';
import type { Drawing } from '../draw/drawing.ts';
import { cel, ellipse, fill, line, roundRect } from '../draw/shape.ts';
import { deep, onPlate, plate, rim } from './frame.ts';

/** The dark groove that a bar fills. */
export function track(width: number, height: number, shadow = 4): Drawing {
  const radius = height / 2;
  return stack(
    rim(width, height, radius, { line: 7, shadow }),
    fill(plate(width, height, radius), '#4F3A66'),
    fill(plate(width, height - 5, radius, 0, 2.5), '#6A5680'),
  );
}

/** What fills a groove; no rim, no bleed. */
export function filling(width: number, height: number, colour: string): Drawing {
  const radius = height / 2;
  return stack(
    fill(plate(width, height, radius), deep(colour)),
    fill(plate(width, height - 5, radius, 0, -2.5), colour),
    fill(plate(width - radius * 1.5, Math.max(5, height * 0.18), 4, 0, height * 0.26 - height / 2), '#FFFFFF', {
      opacity: 0.6,
    }),
  );
}

/** The groove of a switch. */
export function switchTrack(width: number, height: number, on: boolean): Drawing {
  const [upper, lower] = on ? ['#3FA832', C.green] : ['#A296B0', '#BFB5CB'];
  return stack(
    rim(width, height, height / 2, { shadow: 0 }),
    fill(plate(width, height, height / 2), upper),
    fill(plate(width, height - 6, height / 2, 0, 3), lower),
  );
}

/** The disc that slides in it. */
export function switchHandle(size: number): Drawing {
  return cel(ellipse(0, 0, size / 2), '#FFFFFF', { line: 5, shade: '#D8CFE8', shift: [-3, -4] });
}

/** Boards with grain, `width` × `height` from the upper left corner. Always the same grain. */
export function boards(width: number, height: number, colour: string): Drawing {
  const dark = mix(colour, '#7A3E16', 0.32);
  const grain: Drawing[] = [];
  for (let row = 0, y = 40; y < height - 6; row++, y += 44) {
    const start = ((row * 137) % 190) - 150;
    for (let part = 0, x = start; x < width; part++, x += 330 + ((row * 53 + part * 31) % 80)) {
      const length = 150 + ((row * 71 + part * 47) % 130);
      const [from, to] = [Math.max(x, 14), Math.min(x + length, width - 14)];
      if (to - from > 40) grain.push(line(`M${from},${y}H${to}`, dark, 5, { opacity: 0.38 }));
    }
  }
  return stack(fill(`M0,0h${width}v${height}h${-width}z`, colour), grain);
}

/** Boards with a light upper edge, and an ink line on top of it when asked for. */
export function ledge(width: number, height: number, colour: string, ink = 0): Drawing {
  const stripe = (y: number, thick: number, paint: string) => fill(`M0,${y}h${width}v${thick}h${-width}z`, paint);
  return stack(boards(width, height, colour), stripe(ink, 12, light(colour, 0.42)), ink > 0 && stripe(0, ink, INK));
}

/** A sunk hole in the wood: an empty place for something found. */
export function hole(width: number, height: number, radius = 16): Drawing {
  return stack(
    rim(width, height, radius, { line: 4, shadow: 0 }),
    fill(plate(width, height, radius), '#96562A'),
    fill(plate(width, height - 9, radius - 2, 0, 4.5), '#B4703A'),
  );
}

/** A filled place: paper in the hole. */
export function filledHole(width: number, height: number, radius = 16): Drawing {
  return stack(
    rim(width, height, radius, { line: 4, shadow: 0 }),
    fill(plate(width, height, radius), '#E3C89A'),
    fill(plate(width, height - 6, radius, 0, -3), PAPER),
  );
}

/** A wooden tray whose ground lies deeper than its rim. */
export function tray(width: number, height: number): Drawing {
  return stack(
    rim(width, height, 26, { line: 5, shadow: 0 }),
    fill(plate(width, height, 26), '#96562A'),
    fill(plate(width, height - 10, 24, 0, 5), '#B4703A'),
    onPlate(
      fill(plate(width - 40, 5, 2.5, 0, height / 2 - 8), light(WOOD.tray, 0.3), { opacity: 0.5 }),
      width,
      height,
      26,
    ),
  );
}

/** A lettered tile of a word game. */
export function tile(width: number, height: number, colour = PAPER): Drawing {
  return stack(
    rim(width, height, 14, { line: 4, shadow: 4 }),
    fill(plate(width, height, 14), '#D9B27A'),
    fill(plate(width, height - 8, 14, 0, -4), colour),
  );
}

/** A school board for a text with gaps. */
export function greenBoard(width: number, height: number): Drawing {
  return stack(
    rim(width, height, 28, { shadow: 0 }),
    fill(plate(width, height, 28), WOOD.rail),
    fill(plate(width, height - 6, 28, 0, -3), light(WOOD.rail, 0.25)),
    fill(plate(width - 18, height - 22, 20, 0, -2), '#2C6B55'),
    fill(plate(width - 18, height - 27, 20, 0, 0.5), '#3F8F73'),
  );
}

/** A round hole for scattered things: pegs, coins, nails. */
export function pit(radius: number): Drawing {
  return stack(
    fill(ellipse(0, 0, radius + 4), INK),
    fill(ellipse(0, 0, radius), '#6B3A1C'),
    fill(ellipse(0, radius * 0.14, radius * 0.92, radius * 0.84), '#8A4F22'),
  );
}

/** A rounded frame without inside, for pictures that lie behind it. */
export function pictureFrame(width: number, height: number, radius = 22): Drawing {
  return line(roundRect(-width / 2 - 2.5, -height / 2 - 2.5, width + 5, height + 5, radius + 2), INK, 5);
}
