/** The one currency of the drawing kit: SVG text with the box it fills. */
import type { Tops } from '../../src/engine/tops.ts';

/** A finished piece of drawing. Coordinates in design units, y down as in SVG; (0, 0) is the piece's own origin (its pivot). */
export interface Drawing {
  svg: string;
  /** The painted box, outline included, around the origin. */
  x: number;
  y: number;
  width: number;
  height: number;
  /** Where things stand on it. */
  tops?: Tops;
}
