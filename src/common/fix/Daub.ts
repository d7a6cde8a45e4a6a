/** Something that is rubbed off: it goes where the finger passes. */
import { distance, type Point } from '../../engine/core/geometry.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import { Mask } from '../../engine/parts/Mask.ts';
import { Component } from '../../engine/scene/Component.ts';
import { Node } from '../../engine/scene/Node.ts';

/** Corners of the round end of a stroke. */
const CORNERS = 9;
/** Share of the node's ellipse that has to be rubbed; the rest goes by itself. */
const ENOUGH = 0.85;

/** The node's children are what covers it. */
export class Daub extends Component {
  /** Of the finger, in the node's own units. */
  raduis = 32;
  isFinish = false;
  /** Whether rubbing counts at the moment. */
  mayDraw: () => boolean = () => true;
  /** Told once, when enough is off. */
  onDaubCallBack: () => void = () => {};
  private readonly cover = new Node('cover');
  private mask!: Mask;
  /** Places that have still to be rubbed, and how many there were. */
  private left: readonly Point[] = [];
  private all = 0;
  private last: Point | undefined;

  override start(): void {
    const { node, cover } = this;
    for (const piece of [...node.children]) piece.setParent(cover);
    node.addChild(cover);
    this.mask = cover.add(Mask, { shape: 'polygon', inverted: true });
    this.left = placesIn(node, this.raduis / 2);
    this.all = this.left.length;
    node.blocksTouch = true;
    node.on('start', this.begin);
    node.on('move', this.rub);
  }

  override onDestroy(): void {
    this.node.off('start', this.begin);
    this.node.off('move', this.rub);
  }

  private readonly begin = (event: TouchEvent): void => {
    this.last = undefined;
    this.rub(event);
  };

  private readonly rub = ({ location }: TouchEvent): void => {
    if (this.isFinish || !this.mayDraw()) return;
    const { node, mask, raduis, last } = this;
    const finger = node.toLocal(location);
    if (last && distance(last, finger) < raduis / 4) return;
    mask.polygons = [...mask.polygons, stroke(last ?? finger, finger, raduis)];
    this.last = finger;
    this.left = this.left.filter((place) => wayTo(place, last ?? finger, finger) > raduis);
    if (this.left.length > this.all * (1 - ENOUGH)) return;
    this.isFinish = true;
    node.blocksTouch = false;
    this.cover.tween().to(0.2, { opacity: 0 }).start();
    this.onDaubCallBack();
  };
}

/** A grid over the ellipse that fills the node. */
function placesIn({ width, height }: Node, step: number): readonly Point[] {
  const places: Point[] = [];
  for (let x = step / 2 - width / 2; x < width / 2; x += step)
    for (let y = step / 2 - height / 2; y < height / 2; y += step)
      if ((2 * x) ** 2 / width ** 2 + (2 * y) ** 2 / height ** 2 < 1) places.push({ x, y });
  return places;
}

/** The outline of what a round brush covers between two places. */
function stroke(from: Point, to: Point, radius: number): readonly Point[] {
  const way = Math.atan2(to.y - from.y, to.x - from.x);
  const end = ({ x, y }: Point, begin: number) =>
    Array.from({ length: CORNERS }, (_, i) => {
      const angle = begin + (i / (CORNERS - 1)) * Math.PI;
      return { x: x + Math.cos(angle) * radius, y: y + Math.sin(angle) * radius };
    });
  return [...end(to, way - Math.PI / 2), ...end(from, way + Math.PI / 2)];
}

/** How far a place lies from the straight way between two others. */
function wayTo(place: Point, from: Point, to: Point): number {
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  const share = ((place.x - from.x) * dx + (place.y - from.y) * dy) / (dx * dx + dy * dy || 1);
  const nearest = Math.max(0, Math.min(1, share));
  return distance(place, { x: from.x + dx * nearest, y: from.y + dy * nearest });
}
