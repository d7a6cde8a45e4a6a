/** Shapes drawn by code: paths with fills and strokes, kept as plain commands. */
import type { Point } from '../core/geometry.ts';
import { Drawable } from './Drawable.ts';

export type DrawCommand =
  | { do: 'move' | 'line'; x: number; y: number }
  | { do: 'curve'; cx: number; cy: number; x: number; y: number }
  | { do: 'close' }
  | { do: 'rect'; x: number; y: number; width: number; height: number; radius: number }
  | { do: 'ellipse'; x: number; y: number; rx: number; ry: number }
  | { do: 'arc'; x: number; y: number; radius: number; from: number; to: number }
  | { do: 'fill'; colour: string; alpha: number }
  | { do: 'stroke'; colour: string; alpha: number; width: number };

export class Graphics extends Drawable {
  commands: DrawCommand[] = [];

  clear(): this {
    this.commands = [];
    this.changed();
    return this;
  }
  moveTo(x: number, y: number): this {
    return this.put({ do: 'move', x, y });
  }
  lineTo(x: number, y: number): this {
    return this.put({ do: 'line', x, y });
  }
  /** A quadratic curve through its control point. */
  curveTo(cx: number, cy: number, x: number, y: number): this {
    return this.put({ do: 'curve', cx, cy, x, y });
  }
  close(): this {
    return this.put({ do: 'close' });
  }
  /** A rectangle by its lower left corner. */
  rect(x: number, y: number, width: number, height: number, radius = 0): this {
    return this.put({ do: 'rect', x, y, width, height, radius });
  }
  ellipse(x: number, y: number, rx: number, ry = rx): this {
    return this.put({ do: 'ellipse', x, y, rx, ry });
  }
  /** Angles in degrees, counter-clockwise. */
  arc(x: number, y: number, radius: number, from: number, to: number): this {
    return this.put({ do: 'arc', x, y, radius, from, to });
  }
  polygon(points: readonly Point[]): this {
    points.forEach((p, i) => {
      this.commands.push({ do: i ? 'line' : 'move', x: p.x, y: p.y });
    });
    return this.close();
  }
  /** Fills the shapes since the last fill or stroke that began a new path. */
  fill(colour: string, alpha = 1): this {
    return this.put({ do: 'fill', colour, alpha });
  }
  /** Round ends and joins. */
  stroke(colour: string, width: number, alpha = 1): this {
    return this.put({ do: 'stroke', colour, alpha, width });
  }

  private put(command: DrawCommand): this {
    this.commands.push(command);
    this.changed();
    return this;
  }
}
