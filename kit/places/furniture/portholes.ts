/** Windows of other shapes: round ones of ships and attics, the panes of trains and aeroplanes. All show the place's weather and view. Origin in the middle. */
import {
  clipTo,
  cutOut,
  type Drawing,
  ellipse,
  fill,
  INK,
  line,
  path,
  rod,
  roundRect,
  shade,
  stack,
} from '../../draw/index.ts';
import { setting } from '../setting.ts';
import { paperCuts, window } from './wall.ts';

export interface PortholeOptions {
  frame?: string;
  /** Bolts around it, as on ships. */
  rivets?: boolean;
  /** A cross of bars. */
  grid?: boolean;
}

/** What is outside, seen through a closed path that fits a box around the origin. */
function through(shape: string, width: number, height: number, frame: string): Drawing {
  if (setting().passes)
    return stack(
      cutOut(stack(rod(shape, frame, 35, { line: 5 }), line(shape, INK, 5)), shape),
      paperCuts(width, height),
    );
  return stack(
    rod(shape, frame, 35, { line: 5 }),
    clipTo(window({ width: width + 8, height: height + 8, grid: false }), shape),
    line(shape, INK, 5),
  );
}

/** A round window. */
export function porthole({
  size = 150,
  frame = '#FFF9EE',
  rivets,
  grid,
}: PortholeOptions & { size?: number } = {}): Drawing {
  const r = size / 2;
  const cross = path`M${-r},0H${r}M0,${-r}V${r}`;
  const around = Array.from({ length: 8 }, (_, i) => {
    const a = ((i + 0.5) * Math.PI) / 4;
    return ellipse(Math.cos(a) * (r + 9), Math.sin(a) * (r + 9), 3.5);
  }).join('');
  return stack(
    through(ellipse(0, 0, r), size, size, frame),
    grid && line(cross, INK, 13),
    grid && line(cross, frame, 6),
    rivets && fill(around, shade(frame, 0.6)),
  );
}

/** The pane of a train or an aeroplane, with round corners. */
export function carriageWindow({ width = 260, height = 170, radius = 34, frame = '#DDE2F0' } = {}): Drawing {
  return through(roundRect(-width / 2, -height / 2, width, height, radius), width, height, frame);
}
