/** Tips that are drawn: a line that solves the scene, for the player to follow. */
import type { Point } from '../../../engine/core/geometry.ts';
import { Graphics } from '../../../engine/parts/Graphics.ts';
import { Widget } from '../../../engine/parts/Widget.ts';
import { Component } from '../../../engine/scene/Component.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { has, node, type Prefab, type XY } from '../../../engine/scene/prefab.ts';
import { even } from './stroke.ts';

const RED = '#E8455E';

/** A way by its points: a row of dots. */
export class DrawPhysicsTipsData extends Component {
  points: readonly XY[] = [];

  override start(): void {
    const pen = this.node.get(Graphics);
    if (pen)
      this.draw(
        pen.clear(),
        this.points.map(([x, y]) => ({ x, y })),
      );
  }
  protected draw(pen: Graphics, points: readonly Point[]): void {
    for (const { x, y } of even(points, 26)) pen.ellipse(x, y, 7).fill(RED);
  }
}

/** Dashes. */
export class DrawPhysicsTipsData_f6999 extends DrawPhysicsTipsData {
  protected override draw(pen: Graphics, points: readonly Point[]): void {
    even(points, 20).forEach(({ x, y }, i) => {
      if (i % 2) pen.lineTo(x, y).stroke(RED, 9);
      else pen.moveTo(x, y);
    });
  }
}

/** Dots that grow toward the end. */
export class DrawPhysicsTipsData_f8000 extends DrawPhysicsTipsData {
  protected override draw(pen: Graphics, points: readonly Point[]): void {
    even(points, 28).forEach(({ x, y }, i, all) => {
      pen.ellipse(x, y, 4 + (7 * i) / all.length).fill(RED);
    });
  }
}

/** Dots with a ring where the pen is put down. */
export class DrawPhysicsTipsData_f8983 extends DrawPhysicsTipsData {
  protected override draw(pen: Graphics, points: readonly Point[]): void {
    super.draw(pen, points);
    const [first] = points;
    if (first) pen.ellipse(first.x, first.y, 18).stroke(RED, 5);
  }
}

/** A way as a text of numbers, measured from the sibling named "element". */
export class DrawPhysicsTipsDataPlus extends Component {
  tipsData = '';
  lineWidth = 10;
  colour = RED;
  private home: Node | undefined;

  override onLoad(): void {
    this.home = this.node.parent;
    const above = this.home?.parent;
    const widget = above?.get(Widget);
    if (!above || !widget) return;
    widget.enabled = false;
    above.setPosition(0, 0);
  }

  override start(): void {
    if (!this.tipsData) return;
    const pen = this.node.get(Graphics);
    const points = pointsOf(this.tipsData);
    if (!pen || !points.length) {
      this.node.stage?.report(new Error('[DrawPhysicsTipsData] 没有画笔'), this.node.path);
      return;
    }
    this.node.setPosition(0, 0);
    this.node.scale = 1;
    const { x: dx, y: dy } = this.home?.child('element') ?? { x: 0, y: 0 };
    pen.clear();
    points.forEach(({ x, y }, i) => {
      if (i) pen.lineTo(x + dx, y + dy);
      pen.moveTo(x + dx, y + dy);
    });
    pen.stroke(this.colour, this.lineWidth, 0.6);
  }
}

/** The numbers between the first colon and the next, two by two; what is no number ends the way. */
export function pointsOf(text: string): Point[] {
  const list = (text.split(':')[1] ?? '').replace('"', '').replace('",', '').replace('"', '').split(',');
  const numbers = list.map((one) => Number.parseInt(one, 10));
  const points: Point[] = [];
  for (let i = 0; i + 1 < numbers.length; i += 2) {
    const [x = Number.NaN, y = Number.NaN] = numbers.slice(i, i + 2);
    if (Number.isFinite(x) && Number.isFinite(y)) points.push({ x, y });
  }
  return points;
}

/** A way for `DrawPhysicsTipsDataPlus`, drawn when the node is shown. */
export const tipPath = (name: string, way: readonly XY[]): Prefab =>
  node(
    name,
    { active: false, z: 60 },
    node('element', { inner: true }),
    node('path', { inner: true }, [
      has(Graphics),
      has(DrawPhysicsTipsDataPlus, { tipsData: `"way":"${way.join(',')}"` }),
    ]),
  );
