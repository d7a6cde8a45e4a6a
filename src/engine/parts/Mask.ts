/** Shows and touches only what lies inside an outline; inverted, only what lies outside. */
import { boxContains, type Point, pointInPolygon } from '../core/geometry.ts';
import { Component } from '../scene/Component.ts';
import { Change, type Clip } from '../scene/Node.ts';

export type MaskShape = 'rect' | 'ellipse' | 'polygon';

export class Mask extends Component implements Clip {
  private _shape: MaskShape = 'rect';
  private _radius = 0;
  private _inverted = false;
  private _holes: readonly (readonly Point[])[] = [];

  /** The node's rectangle, the ellipse in it, or `polygons`. */
  get shape(): MaskShape {
    return this._shape;
  }
  set shape(value: MaskShape) {
    this._shape = value;
    this.changed();
  }
  /** Round corners of a rectangle. */
  get radius(): number {
    return this._radius;
  }
  set radius(value: number) {
    this._radius = value;
    this.changed();
  }
  get inverted(): boolean {
    return this._inverted;
  }
  set inverted(value: boolean) {
    this._inverted = value;
    this.changed();
  }
  /** Outlines in node space for the shape 'polygon'; strokes drawn by a finger become such outlines too. */
  get polygons(): readonly (readonly Point[])[] {
    return this._holes;
  }
  set polygons(value: readonly (readonly Point[])[]) {
    this._holes = value;
    this.changed();
  }

  /** What shows (or, inverted, does not), as corners in node space. */
  get outlines(): Point[][] {
    if (this._shape === 'polygon') return this._holes.filter(({ length }) => length > 2).map((corners) => [...corners]);
    const { x, y, width, height } = this.node.box;
    if (width <= 0 || height <= 0) return [];
    const isRound = this._shape === 'ellipse';
    const across = isRound ? width / 2 : Math.min(this._radius, width / 2, height / 2);
    const up = isRound ? height / 2 : across;
    return [
      [
        ...corner(x + width - across, y + height - up, across, up, 0),
        ...corner(x + across, y + height - up, across, up, 1),
        ...corner(x + across, y + up, across, up, 2),
        ...corner(x + width - across, y + up, across, up, 3),
      ],
    ];
  }

  override attached(): void {
    if (this.enabled) this.node.clip = this;
    this.changed();
  }
  override detached(): void {
    if (this.node.clip === this) this.node.clip = undefined;
    this.changed();
  }
  override switched(): void {
    if (this.enabled) this.attached();
    else this.detached();
  }

  contains(point: Point): boolean {
    return this.inShape(point) !== this._inverted;
  }

  private inShape(point: Point): boolean {
    const { box } = this.node;
    if (this._shape === 'polygon') return this._holes.some((outline) => pointInPolygon(point, outline));
    if (this._shape === 'rect') return boxContains(box, point);
    const dx = (point.x - box.x - box.width / 2) / (box.width / 2 || 1);
    const dy = (point.y - box.y - box.height / 2) / (box.height / 2 || 1);
    return dx * dx + dy * dy < 1;
  }

  private changed(): void {
    this.node?.mark(Change.part);
  }
}

/** A quarter of an ellipse around (x, y), counter-clockwise from the given quarter turn; one point when it has no size. */
function corner(x: number, y: number, across: number, up: number, quarter: number): Point[] {
  const steps = Math.ceil(Math.sqrt(Math.max(across, up)) * 1.5);
  return Array.from({ length: steps + 1 }, (_, i) => {
    const angle = ((quarter + (steps && i / steps)) * Math.PI) / 2;
    return { x: x + Math.cos(angle) * across, y: y + Math.sin(angle) * up };
  });
}
