/** A pen with little ink: the line follows the finger at once, and becomes a thing of its own when the finger lifts. */
import { distance, type Point } from '../../../engine/core/geometry.ts';
import type { TouchEvent } from '../../../engine/input/touch.ts';
import { Graphics } from '../../../engine/parts/Graphics.ts';
import type { Body, BodyKind, Shape, World } from '../../../engine/physics/World.ts';
import { Component } from '../../../engine/scene/Component.ts';
import { Node } from '../../../engine/scene/Node.ts';
import { trace } from '../pen.ts';
import { between, lengthOf, rounded, thinned } from './stroke.ts';

/** Pixels of one unit of ink. */
const UNIT = 3;
/** Lines shorter than this were no lines. */
const SHORTEST = 36;
/** Seconds in which a line fades that was no good. */
const WIPED = 0.5;

export class DrawPhysicsLineBody extends Component {
  /** The ink, in units of three pixels. */
  maxLength = 240;
  /** How far apart the points are kept. */
  spacing = 9;
  lineWidth = 14;
  colour = '#3D2436';
  /** A second, thinner line inside. */
  shine = '';
  kind: BodyKind = 'dynamic';
  density = 2.5;
  /** What the finished line is, for those who meet it. */
  tag = 0;
  /** Whether the pen stops at things. */
  stops = true;

  /** The drawn line, in the order of drawing, on the screen. */
  drawPoints: Point[] = [];
  /** The same for each line, in the space of its body. */
  lineLocalPoints: Point[][] = [];
  lineBody: Body | undefined;

  onDrawStartCallBack2: (() => void) | undefined;
  onDrawEndCallBack: (() => void) | undefined;
  /** The line was too short to be one: a dab at a point of the screen. */
  onTooShort: ((at: Point) => void) | undefined;
  /** How much ink is left, from 0 to 1; called with every move of the pen. */
  onInk: ((left: number) => void) | undefined;

  /** What becomes of the line before it is a body; in the space of the page. */
  settle: (points: Point[]) => Point[] = (points) => points;

  /** Whether a line may be drawn now. */
  isOpen = false;
  private world: World | undefined;
  private page: Node | undefined;
  private finger: number | undefined;
  private pen: Graphics | undefined;
  /** Where the finger is, after the last point that counts. */
  private tip: Point | undefined;
  private readonly bodies: Body[] = [];

  /** Touches on `touch` draw on `page`, where `world` is. */
  init(world: World, page: Node, touch: Node): void {
    this.world = world;
    this.page = page;
    touch.on('start', (event) => this.touchStart(event));
    touch.on('move', (event) => this.touchMove(event));
    touch.on('end', (event) => this.touchEnd(event));
    touch.on('cancel', (event) => this.touchEnd(event));
  }

  private get ink(): number {
    return this.maxLength * UNIT;
  }
  get isDrawing(): boolean {
    return this.finger !== undefined;
  }

  cleanAllLine(): void {
    this.letGo();
    for (const body of this.bodies.splice(0)) {
      body.remove();
      body.node.destroy();
    }
    this.lineBody = undefined;
    this.drawPoints = [];
    this.lineLocalPoints = [];
    this.onInk?.(1);
  }

  /** The line was no good: it fades, and another one may be drawn at once. */
  wipe(): void {
    const { lineBody } = this;
    const at = lineBody ? this.bodies.indexOf(lineBody) : -1;
    if (!lineBody || at < 0) return;
    this.bodies.splice(at, 1);
    this.lineLocalPoints.splice(at, 1);
    this.lineBody = undefined;
    this.drawPoints = [];
    lineBody.remove();
    lineBody.node
      .tween()
      .to(WIPED, { opacity: 0 })
      .call((node) => node.destroy())
      .start();
    this.onInk?.(1);
  }

  private touchStart(event: TouchEvent): void {
    if (!this.isOpen || this.isDrawing || !this.page) return;
    this.finger = event.id;
    this.drawPoints = [];
    this.tip = undefined;
    this.pen = this.page.addChild(new Node('pen')).add(Graphics);
    this.pen.node.zIndex = 50;
    this.onDrawStartCallBack2?.();
    this.lead(event.location);
  }
  private touchMove(event: TouchEvent): void {
    if (event.id === this.finger) this.lead(event.location);
  }
  private touchEnd(event: TouchEvent): void {
    if (event.id !== this.finger) return;
    this.lead(event.location);
    if (this.tip) this.drawPoints.push(this.tip);
    const points = this.drawPoints;
    this.letGo();
    if (lengthOf(points) < SHORTEST) {
      this.drawPoints = [];
      this.onInk?.(1);
      this.onTooShort?.(event.location);
      return;
    }
    this.harden(points);
    this.onDrawEndCallBack?.();
  }

  /** Whatever ends the drawing, no finger stays on the pen. */
  private letGo(): void {
    this.finger = undefined;
    this.pen?.node.destroy();
    this.pen = undefined;
  }

  /** Draws on to where the finger is, as far as the ink and the things in its way allow. */
  private lead(to: Point): void {
    const { drawPoints: points } = this;
    const last = points.at(-1);
    if (!last) {
      if (!this.isBlocked(to)) points.push(to);
      return;
    }
    if (this.isBlocked(to, last)) return;
    const left = this.ink - lengthOf(points);
    const way = distance(last, to);
    this.tip = way <= left ? to : between(last, to, left / way);
    if (way >= this.spacing && left > 0) {
      points.push(this.tip);
      this.tip = undefined;
    }
    this.show();
  }

  private isBlocked(to: Point, from?: Point): boolean {
    const { world, page } = this;
    if (!this.stops || !world || !page) return false;
    const end = page.toLocal(to);
    return from ? world.meets(page.toLocal(from), end) : world.at(end) !== undefined;
  }

  private show(): void {
    const { pen, tip } = this;
    const points = tip ? [...this.drawPoints, tip] : this.drawPoints;
    if (pen)
      this.stroke(
        pen,
        points.map((p) => pen.node.toLocal(p)),
      );
    this.onInk?.(Math.max(0, 1 - lengthOf(points) / this.ink));
  }

  private stroke(pen: Graphics, points: readonly Point[]): void {
    trace(pen.clear(), points).stroke(this.colour, this.lineWidth);
    if (this.shine) trace(pen, points).stroke(this.shine, this.lineWidth * 0.45);
  }

  /** The line becomes a body around its middle. */
  private harden(points: readonly Point[]): void {
    const { page, world, lineWidth: width } = this;
    if (!page || !world) return;
    const here = this.settle(points.map((p) => page.toLocal(p)));
    const course = thinned(rounded(here));
    const middle = here.reduce((sum, p) => ({ x: sum.x + p.x / here.length, y: sum.y + p.y / here.length }), {
      x: 0,
      y: 0,
    });
    const own = (p: Point) => ({ x: p.x - middle.x, y: p.y - middle.y });
    const node = page.addChild(new Node('line'));
    node.setPosition(middle.x, middle.y);
    node.zIndex = 40;
    this.stroke(node.add(Graphics), here.map(own));
    const shapes = course.map(own).flatMap((p, i, all): Shape[] => {
      const next = all[i + 1];
      const joint: Shape = { circle: width / 2, at: p };
      if (!next) return [joint];
      const angle = (Math.atan2(next.y - p.y, next.x - p.x) * 180) / Math.PI;
      return [joint, { box: [distance(p, next), width], at: between(p, next, 0.5), angle }];
    });
    const { kind, density, tag } = this;
    this.lineBody = world.add(node, { kind, density, tag, friction: 0.7, shapes });
    this.bodies.push(this.lineBody);
    this.lineLocalPoints.push(here.map(own));
  }
}
