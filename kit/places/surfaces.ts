/** Walls and floors. Coordinates as in every place: x from 0 to 1000, y 0 is the floor line, up is negative. */
import {
  type Drawing,
  ellipse,
  fill,
  gradient,
  light,
  line,
  mix,
  path,
  polygon,
  roundRect,
  SOFT_INK,
  shade,
  stack,
} from '../draw/index.ts';

/** How far a picture reaches above and below the floor line. */
export interface Frame {
  /**
   * A positive distance, though up is negative in coordinates: the top edge lies at y = -up.
   */
  up: number;
  down: number;
}

/**
 * Several patterns count on this number without naming it, such as the ten stripes 100 apart and
 * the floor's middle at 500.
 */
export const WIDTH = 1000;
/**
 * Tint of both soft shadows, under the ceiling and on the floor along the wall.
 */
const VIOLET = '#5A2A78';

/**
 * A new name needs its own case in `patternOf`, which has no default to catch it.
 */
export type WallPattern = 'plain' | 'stripe' | 'dots' | 'diamond' | 'tile' | 'brick' | 'panel' | 'stone';

/**
 * Gives only the layers that go over the wall's plain colour, hence nothing for 'plain'.
 */
function patternOf(kind: WallPattern, up: number, colour: string): Drawing[] {
  const pale = mix(colour, '#FFFFFF', 0.28);
  const groove = shade(colour, 0.1);
  // Joins one shape per grid point into a single path. Rows are counted from the ceiling, the
  // first half a `dy` below it, and odd rows start at `shift`. Going on to WIDTH + dx keeps the
  // right edge filled when that shift is negative, as with bricks.
  const all = (dx: number, dy: number, shift: number, shape: (x: number, y: number) => string) => {
    let shapes = '';
    for (let y = dy / 2 - up, row = 0; y < 0; y += dy, row++) {
      for (let x = (row % 2) * shift; x < WIDTH + dx; x += dx) shapes += shape(x, y);
    }
    return shapes;
  };
  switch (kind) {
    case 'plain':
      return [];
    case 'stripe': {
      const stripes = Array.from({ length: 10 }, (_, i) => path`M${i * 100},${-up}h50v${up}h-50z`).join('');
      return [fill(stripes, pale, { opacity: 0.55 })];
    }
    case 'dots':
      return [
        fill(
          all(72, 52, 36, (x, y) => ellipse(x, y, 8)),
          pale,
          { opacity: 0.8 },
        ),
      ];
    case 'diamond':
      return [
        fill(
          all(92, 46, 46, (x, y) => polygon([x, y - 24], [x + 14, y], [x, y + 24], [x - 14, y])),
          pale,
          { opacity: 0.65 },
        ),
      ];
    case 'tile': {
      let grid = '';
      // Counted up from the floor line, so that a cut row falls at the ceiling: with `up` 560 the
      // last line is at -512 and leaves 48.
      for (let y = -64; y > -up; y -= 64) grid += path`M0,${y}h${WIDTH}`;
      for (let x = 60; x < WIDTH; x += 64) grid += path`M${x},${-up}v${up}`;
      return [line(grid, groove, 3)];
    }
    case 'brick': {
      const bricks = (keep: (x: number, y: number) => boolean) =>
        all(90, 40, -45, (x, y) => (keep(x, y) ? roundRect(x + 3, y - 17, 84, 34, 6) : ''));
      // Arithmetic instead of chance, so a wall looks the same each time it is drawn. Neighbours
      // in a row differ by 14, which makes every fifth brick bright, and each row further down the
      // pattern slides 45 to the right.
      const bright = (x: number, y: number) => (Math.round(x / 45) * 7 + Math.round(y / 40) * 13) % 5 === 0;
      return [
        fill(
          bricks((x, y) => !bright(x, y)),
          mix(colour, '#FFFFFF', 0.1),
        ),
        fill(bricks(bright), pale),
      ];
    }
    case 'panel': {
      // Nine boards of 98, 112 apart: the last runs from 902 to exactly 1000.
      const boards = Array.from({ length: 9 }, (_, i) => 6 + i * 112);
      return [
        fill(boards.map((x) => roundRect(x, -206, 98, 160, 9)).join(''), groove),
        fill(boards.map((x) => roundRect(x + 5, -199, 93, 153, 7)).join(''), mix(colour, '#FFFFFF', 0.14)),
        fill(path`M0,-232h${WIDTH}v14h${-WIDTH}z`, mix(colour, '#FFFFFF', 0.4)),
        line(path`M0,-217h${WIDTH}`, groove, 4),
      ];
    }
    case 'stone': {
      const stones = all(128, 70, -64, (x, y) => roundRect(x + 4, y - 31, 119, 62, 16));
      return [
        fill(stones, mix(colour, '#FFFFFF', 0.1)),
        fill(
          all(384, 140, -64, (x, y) => roundRect(x + 4, y - 31, 119, 62, 16)),
          shade(colour, 0.08),
        ),
      ];
    }
  }
}

/** A wall over the whole width, darker toward the ceiling. */
export function wall({ up }: Frame, colour: string, pattern: WallPattern = 'plain'): Drawing {
  const area = path`M0,${-up}h${WIDTH}v${up}h${-WIDTH}z`;
  const dusk = gradient(
    [
      [VIOLET, 0.14],
      [VIOLET, 0],
    ],
    { end: 0.35 },
  );
  // The dusk comes last in order to darken the pattern along with the colour.
  return stack(fill(area, colour), patternOf(pattern, up, colour), fill(area, dusk));
}

/**
 * 'carpet' is whatever `floor` has not matched before its last else, so a new kind without a
 * branch gets carpet dots.
 */
export type FloorKind = 'wood' | 'tile' | 'check' | 'carpet';

/** Height of the point above the floor line where all floor lines meet. */
const HORIZON = 330;

/** A floor whose lines run away from the viewer, with or without a skirting board. */
export function floor({ down }: Frame, colour: string, kind: FloorKind = 'wood', skirting = true): Drawing {
  const area = path`M0,0h${WIDTH}v${down}h${-WIDTH}z`;
  const groove = shade(colour, 0.24);
  // How much wider things are at depth y than at the wall: 1 at y 0, 1.5 at 165, 2 at 330.
  const far = (y: number) => (y + HORIZON) / HORIZON;
  // Moves an x on the floor line along its ray to depth y: 580 becomes 620 at 165, while 500
  // stays.
  const across = (x: number, y: number) => 500 + (x - 500) * far(y);
  const columns = kind === 'wood' ? 70 : 80;
  const parts: Drawing[] = [fill(area, colour)];
  const rays = () => {
    let lines = '';
    for (let i = -14; i <= 14; i++) lines += path`M${500 + i * columns},0L${across(500 + i * columns, down)},${down}`;
    return lines;
  };
  // Row edges for 'tile' and 'check', each step 13 deeper than the one before. The last is held at
  // `down`: for 208 they are 0, 26, 65, 117, 182, 208.
  const rows: number[] = [0];
  for (let y = 0, i = 0; y < down; i++) {
    y += 26 + i * 13;
    rows.push(Math.min(y, down));
  }
  if (kind === 'wood') {
    let ends = '';
    const ys = [40, 130, 250, 90, 190, 330, 470, 600, 720];
    for (let i = -13; i < 14; i++) {
      for (const shift of [0, 4]) {
        // Two board ends per column, picked from the table; adding 26 keeps the index from going
        // negative. Column 0 gets 720 and 90, and on a floor 208 deep only the 90 is drawn.
        const y = ys[(i + 26 + shift) % ys.length] ?? 40;
        if (y < down) ends += path`M${across(500 + i * columns, y)},${y}h${columns * far(y)}`;
      }
    }
    parts.push(line(rays() + ends, groove, 3, { opacity: 0.6 }));
  } else if (kind === 'tile') {
    parts.push(line(rays() + rows.map((y) => path`M0,${y}h${WIDTH}`).join(''), groove, 3, { opacity: 0.7 }));
  } else if (kind === 'check') {
    let squares = '';
    rows.slice(0, -1).forEach((top, row) => {
      const low = rows[row + 1] ?? down;
      // Every other column, beginning one further on in odd rows, gives the chequer.
      for (let i = -14 + (row % 2); i < 14; i += 2) {
        const [a, b] = [500 + i * columns, 500 + (i + 1) * columns];
        squares += polygon([across(a, top), top], [across(b, top), top], [across(b, low), low], [across(a, low), low]);
      }
    });
    parts.push(fill(squares, light(colour, 0.6), { opacity: 0.75 }));
  } else {
    let dots = '';
    for (let y = 24, row = 0; y < down; y += 34, row++) {
      for (let x = (row % 2) * 32; x < WIDTH; x += 64) dots += ellipse(x, y, 4, 2.5);
    }
    parts.push(fill(dots, groove, { opacity: 0.4 }));
  }
  // The shadow reaches 235 deep whatever the floor's size, half of a `down` of 470; shallower
  // floors end before it has room to fade that far, hence the cap at 1.
  parts.push(
    fill(
      area,
      gradient(
        [
          [VIOLET, 0.28],
          [VIOLET, 0],
        ],
        { end: Math.min(1, 235 / down) },
      ),
    ),
  );
  // The board stands above the floor line, from -26 to 0, on the wall's area. The floor must
  // therefore be stacked after the wall, or the wall covers it.
  if (skirting) {
    parts.push(
      fill(path`M0,-26h${WIDTH}v26h${-WIDTH}z`, '#FFF6E6'),
      fill(path`M0,-8h${WIDTH}v8h${-WIDTH}z`, '#E6D2CE'),
      line(path`M0,-26h${WIDTH}M0,0h${WIDTH}`, SOFT_INK, 3.5),
    );
  }
  return stack(parts);
}
