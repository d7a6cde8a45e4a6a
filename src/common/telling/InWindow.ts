/** Keeps a bubble beside its speaker, wherever that one goes, its tail toward the head, and within the window through which the picture is seen. */
import type { Point } from '../../engine/core/geometry.ts';
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import { Component } from '../../engine/scene/Component.ts';
import type { Node } from '../../engine/scene/Node.ts';

/** The picture's window, or the whole screen of levels without one. */
const WINDOWS: readonly string[] = ['imgParentNode', 'game'];

/** Room between a bubble and the window's edge, and below it for its tail. */
const EDGE = 8;
const TAIL = 34;
/** The tail stays this far from a bubble's corners. */
const CORNER = 56;
/** The tail is bent the other way from here on. */
const SLANT = 12;
/** Who only breathes, jumps or leans does not take the bubble along. */
const STILL = 40;

export class InWindow extends Component {
  /** Whoever speaks here, as long as they are in the picture. */
  speaker: () => Node | undefined = () => undefined;
  /** Where the bubble would like to be, its tail in it, and the window that it must not leave. */
  private home: { x: number; y: number; tail: Point; window: Node | undefined } | undefined;
  /** Where the speaker stood at first, and how far the head was from the bubble's tail, across and along. */
  private first: { stand: Point; far: number } | undefined;

  /** Where the bubble would like to be from now on. */
  settle({ x, y }: Point): void {
    this.node.setPosition(x, y);
    this.home = undefined;
    this.first = undefined;
  }

  /** Also called for a bubble that is still hidden: from then on it knows where its speaker stands. */
  override update(): void {
    const { node } = this;
    const { parent } = node;
    const tail = node.child('tail');
    this.home ??= { x: node.x, y: node.y, tail: tail?.position ?? { x: 0, y: 0 }, window: windowOf(node) };
    const { home } = this;
    if (!home.window || !parent) return;
    const [view, { width, height }] = [home.window.worldBox(), node.worldBox()];
    const way = this.follow(parent, home);
    const wish = parent.toWorld(home.x + way.x, home.y + way.y);
    const { x, y } = parent.toLocal({
      x: within(wish.x, view.x + width / 2 + EDGE, view.x + view.width - width / 2 - EDGE),
      y: within(wish.y, view.y + height / 2 + TAIL, view.y + view.height - height / 2 - EDGE),
    });
    node.setPosition(x, y);
    if (!tail) return;
    const person = this.speaker();
    const tip = person ? parent.toLocal(headOf(person)).x : home.tail.x + home.x + way.x;
    tail.x = within(tip - x, CORNER - node.width / 2, node.width / 2 - CORNER);
    // It is bent toward the middle of the bubble.
    if (Math.abs(tail.x) > SLANT) tail.scaleX = Math.abs(tail.scaleX) * Math.sign(tail.x);
  }

  /** The way that the speaker has gone, unless it led to where the bubble has been waiting. */
  private follow(parent: Node, { x, y, tail }: Point & { tail: Point }): Point {
    const person = this.speaker();
    if (!person) return { x: 0, y: 0 };
    const stand = parent.toLocal(person.toWorld());
    const head = parent.toLocal(headOf(person));
    const far = Math.abs(head.x - x - tail.x) + Math.abs(head.y - y - tail.y);
    this.first ??= { stand, far };
    const { first } = this;
    return far < first.far + STILL ? { x: 0, y: 0 } : { x: stand.x - first.stand.x, y: stand.y - first.stand.y };
  }
}

/** Also of who lies, leans or sits. */
function headOf(person: Node): Point {
  const [x, y] = person.get(Skeleton)?.figure?.places?.head ?? [0, person.height * (1 - person.anchorY)];
  return person.toWorld(x, y);
}

function windowOf(node: Node): Node | undefined {
  for (let one = node.parent; one; one = one.parent) if (WINDOWS.includes(one.key)) return one;
  return undefined;
}

/** The middle where there is no room. */
const within = (value: number, least: number, most: number): number =>
  least > most ? (least + most) / 2 : Math.max(least, Math.min(most, value));
