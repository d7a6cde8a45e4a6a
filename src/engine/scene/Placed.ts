/** Where a node stands and how it looks: place, turn, scale, size, opacity, and the way between its space and the stage's. */
import {
  apply,
  applyInverse,
  boxThrough,
  cornersOf,
  identity,
  invert,
  type Matrix,
  multiply,
  type Point,
  type Rect,
} from '../core/geometry.ts';

/** What changed on a node since the view last looked. */
export const Change = { place: 1, look: 2, children: 4, part: 8, active: 16, all: 31 } as const;

let lastStamp = 0;

export abstract class Placed {
  private _x = 0;
  private _y = 0;
  private _scaleX = 1;
  private _scaleY = 1;
  private _angle = 0;
  private _width = 0;
  private _height = 0;
  private _anchorX = 0.5;
  private _anchorY = 0.5;
  private _opacity = 255;
  private _tint = 0xffffff;
  private moved = true;
  private matrix: Matrix = identity();
  private stamp = 0;
  private seenStamp = -1;

  abstract get parent(): Placed | undefined;
  /** Notes a change for the view. */
  abstract mark(change: number): void;
  /** Called when the box has another size or lies elsewhere around the anchor. */
  protected abstract resized(): void;

  get x(): number {
    return this._x;
  }
  set x(value: number) {
    if (value === this._x) return;
    this._x = value;
    this.move();
  }
  get y(): number {
    return this._y;
  }
  set y(value: number) {
    if (value === this._y) return;
    this._y = value;
    this.move();
  }
  get scaleX(): number {
    return this._scaleX;
  }
  set scaleX(value: number) {
    if (value === this._scaleX) return;
    this._scaleX = value;
    this.move();
  }
  get scaleY(): number {
    return this._scaleY;
  }
  set scaleY(value: number) {
    if (value === this._scaleY) return;
    this._scaleY = value;
    this.move();
  }
  /** Both scales at once; reads the horizontal one. */
  get scale(): number {
    return this._scaleX;
  }
  set scale(value: number) {
    this.scaleX = value;
    this.scaleY = value;
  }
  /** Degrees counter-clockwise. */
  get angle(): number {
    return this._angle;
  }
  set angle(value: number) {
    if (value === this._angle) return;
    this._angle = value;
    this.move();
  }
  get width(): number {
    return this._width;
  }
  set width(value: number) {
    if (value === this._width) return;
    this._width = value;
    this.resized();
  }
  get height(): number {
    return this._height;
  }
  set height(value: number) {
    if (value === this._height) return;
    this._height = value;
    this.resized();
  }
  get anchorX(): number {
    return this._anchorX;
  }
  set anchorX(value: number) {
    if (value === this._anchorX) return;
    this._anchorX = value;
    this.resized();
  }
  get anchorY(): number {
    return this._anchorY;
  }
  set anchorY(value: number) {
    if (value === this._anchorY) return;
    this._anchorY = value;
    this.resized();
  }
  /** 0 to 255; carries down to the children. */
  get opacity(): number {
    return this._opacity;
  }
  set opacity(value: number) {
    const next = Math.min(Math.max(value, 0), 255);
    if (next === this._opacity) return;
    this._opacity = next;
    this.mark(Change.look);
  }
  /** Colour that is multiplied into what this node paints; does not carry down. */
  get tint(): number {
    return this._tint;
  }
  set tint(value: number) {
    if (value === this._tint) return;
    this._tint = value;
    this.mark(Change.look);
  }

  get position(): Point {
    return { x: this._x, y: this._y };
  }
  setPosition(x: number, y: number): void {
    this.x = x;
    this.y = y;
  }
  setSize(width: number, height: number): void {
    this.width = width;
    this.height = height;
  }

  /** Brings points of this node's space to the stage's space. */
  worldMatrix(): Matrix {
    const { parent } = this;
    const outer = parent?.worldMatrix();
    const outerStamp = parent ? parent.stamp : 0;
    if (this.moved || this.seenStamp !== outerStamp) {
      const inner = this.localMatrix();
      this.matrix = outer ? multiply(outer, inner) : inner;
      this.moved = false;
      this.seenStamp = outerStamp;
      this.stamp = ++lastStamp;
    }
    return this.matrix;
  }

  /** A point of this node's space (relative to its anchor), in the stage's space. */
  toWorld(x = 0, y = 0): Point {
    return apply(this.worldMatrix(), x, y);
  }

  /** A point of the stage's space, in this node's space. */
  toLocal(point: Point): Point {
    return applyInverse(this.worldMatrix(), point.x, point.y);
  }

  /** This node's rectangle in its own space. */
  get box(): Rect {
    return {
      x: -this._anchorX * this._width,
      y: -this._anchorY * this._height,
      width: this._width,
      height: this._height,
    };
  }

  /** The upright box around this node's rectangle on the stage; hidden nodes have one too. */
  worldBox(): Rect {
    return boxThrough(this.worldMatrix(), this.box);
  }

  /** The four corners on the stage: top left, top right, bottom right, bottom left. */
  worldCorners(): [Point, Point, Point, Point] {
    const m = this.worldMatrix();
    const [a, b, c, d] = cornersOf(this.box);
    return [apply(m, a.x, a.y), apply(m, b.x, b.y), apply(m, c.x, c.y), apply(m, d.x, d.y)];
  }

  /** Stands where a world matrix put it before, seen from the present parent. */
  protected standAt(world: Matrix): void {
    const inner = this.parent ? multiply(invert(this.parent.worldMatrix()), world) : world;
    const flip = this._scaleX < 0 ? -1 : 1;
    const mirrored = inner.a * inner.d - inner.b * inner.c < 0 ? -1 : 1;
    this._x = inner.tx;
    this._y = inner.ty;
    this._scaleX = Math.hypot(inner.a, inner.b) * flip;
    this._scaleY = Math.hypot(inner.c, inner.d) * mirrored * flip;
    this._angle = (Math.atan2(inner.b * flip, inner.a * flip) * 180) / Math.PI;
    this.move();
  }

  /** The parent is another one now. */
  protected rehung(): void {
    this.seenStamp = -1;
  }

  private move(): void {
    this.moved = true;
    this.mark(Change.place);
  }

  private localMatrix(): Matrix {
    const turn = (this._angle * Math.PI) / 180;
    const cos = Math.cos(turn);
    const sin = Math.sin(turn);
    return {
      a: cos * this._scaleX,
      b: sin * this._scaleX,
      c: -sin * this._scaleY,
      d: cos * this._scaleY,
      tx: this._x,
      ty: this._y,
    };
  }
}
