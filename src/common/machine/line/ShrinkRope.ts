/** A rope of many links that begins and ends in one hand, and draws together whatever is in it. */
import { clamp, distance, type Point } from '../../../engine/core/geometry.ts';
import type { Graphics } from '../../../engine/parts/Graphics.ts';
import type { Body, Contact, RopeTie, World } from '../../../engine/physics/World.ts';
import { Node } from '../../../engine/scene/Node.ts';
import { between } from './stroke.ts';

interface Link {
  node: Node;
  body: Body;
  /** What ties it to the link before it. */
  tie: RopeTie | undefined;
  startHight: number;
  height: number;
  /** Length of its collider. */
  solid: number;
}

export interface RopeLook {
  /** Distance of points that close the gap to the hand. */
  ropeHeight: number;
  /** Width of a link. */
  lineWidth: number;
  tag: number;
}

const JOINT = { length: 1, frequency: 2.5, damping: 0.8 };
/** A rope of fewer nodes keeps all of them. */
const LEAST = 15;
const NEAR = 10;
/** Colliders follow in turns, a few in each frame. */
const TURNS = 7;

/** Points that close a gap, without its ends. */
export function gapPoints(from: Point, to: Point, step: number): Point[] {
  const count = Math.round(distance(from, to) / step);
  return Array.from({ length: Math.max(count - 1, 0) }, (_, i) => {
    const { x, y } = between(from, to, (i + 1) / count);
    return { x: Math.round(x), y: Math.round(y) };
  });
}

export class ShrinkRope {
  private links: Link[] = [];
  private turn = 0;

  /** From the hand along the drawn path and back to the hand; `root` is the space of all points. */
  constructor(
    private readonly world: World,
    private readonly root: Node,
    hand: Point,
    path: readonly Point[],
    private readonly look: RopeLook,
    onTouch: (contact: Contact, own: Body, other: Body) => void,
  ) {
    const head = { x: Math.round(hand.x), y: Math.round(hand.y) };
    const [first = head] = path;
    const last = path.at(-1) ?? head;
    const { ropeHeight: step } = look;
    const whole = [head, ...gapPoints(first, head, step).reverse(), ...path, ...gapPoints(last, head, step), head];
    // Two points in one place would make a link without length.
    const points = whole.filter((p, i) => i === 0 || distance(p, whole[i - 1] ?? p) >= 1);
    this.add('tou', head, 0, 0, 'static');
    points.slice(1).forEach((to, i) => {
      const from = points[i] ?? head;
      const angle = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI + 90;
      const isLast = i === points.length - 2;
      const link = this.add(`rope${i + 1}`, from, distance(from, to), angle, isLast ? 'static' : 'dynamic');
      link.body.onBeginContact = (contact) => onTouch(contact, contact.own, contact.other);
    });
    this.add('wei', head, 0, 0, 'static');
  }

  private add(name: string, at: Point, height: number, angle: number, kind: 'static' | 'dynamic'): Link {
    const { world, root, look } = this;
    const node = root.addChild(new Node(name));
    node.setPosition(at.x, at.y);
    node.angle = angle;
    const body = world.add(node, {
      kind,
      tag: look.tag,
      group: 1,
      fixedRotation: true,
      bullet: kind === 'dynamic',
      gravityScale: 0.005,
      density: 500,
      friction: 0,
      sensor: height === 0,
      shapes: [this.shapeOf(height)],
    });
    const link = { node, body, tie: undefined, startHight: height, height, solid: height };
    this.tie(this.links.at(-1), link);
    this.links.push(link);
    return link;
  }
  private shapeOf(height: number) {
    return { box: [this.look.lineWidth, height] as const, at: { x: 0, y: -height / 2 } };
  }
  private tie(before: Link | undefined, link: Link): void {
    if (before) link.tie = this.world.rope(before.body, link.body, { ...JOINT, from: { x: 0, y: -before.height } });
  }

  get nodes(): readonly Node[] {
    return this.links.map(({ node }) => node);
  }

  /** Every link gets shorter; at most one a frame is left out. */
  shrink(dt: number): void {
    const { links } = this;
    this.turn++;
    for (const [i, link] of links.entries()) {
      const before = links[i - 1];
      if (!before) continue;
      const after = links[i + 1];
      if (i > 1 && after && links.length >= LEAST && distance(link.node.position, before.node.position) <= NEAR) {
        links.splice(i, 1);
        link.body.remove();
        link.node.destroy();
        this.tie(before, after);
        return;
      }
      link.height = Math.max(link.height - 0.8 * link.startHight * dt, clamp(0.1 * link.startHight, 4, 8));
      if ((i + this.turn) % TURNS === 0 && link.solid - link.height > 1) {
        link.solid = link.height;
        link.body.clearShapes();
        link.body.addShapes([this.shapeOf(link.height)]);
      }
      link.tie?.hold({ x: 0, y: -before.height });
    }
  }

  draw(pen: Graphics, colour: string, ink: string): void {
    pen.clear();
    for (const [line, width] of [
      [ink, this.look.lineWidth],
      [colour, this.look.lineWidth - 8],
    ] as const)
      this.nodes.forEach((node, i) => {
        const next = this.nodes[i + 1];
        if (next) pen.moveTo(node.x, node.y).lineTo(next.x, next.y).stroke(line, width);
      });
  }

  remove(): void {
    for (const { body, node } of this.links.splice(0)) {
      body.remove();
      node.destroy();
    }
  }
}
