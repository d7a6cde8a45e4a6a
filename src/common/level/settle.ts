/** Things that stand on others: where that is, once the pictures are there. */
import { boxThrough, type Point, type Rect } from '../../engine/core/geometry.ts';
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import { Component } from '../../engine/scene/Component.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { footOf, pointOn, type Rest, type Resting, SUNK, type Top } from '../../engine/tops.ts';
import { naming, type Step } from '../telling/Cue.ts';

/** A point on the stage, and whether a thing stands there or is held by its middle. */
interface Ground {
  point: Point;
  isHeld: boolean;
  /** What it stands on, unless that is painted. */
  on?: Node;
}

/** Goes along with what it stands on, until it is moved itself. */
class Rests extends Component {
  on: Node | undefined;
  /** Of what it stands on, in its space. */
  private spot: Point = { x: 0, y: 0 };
  private last: Point = { x: 0, y: 0 };
  private own: Point = { x: 0, y: 0 };

  begin(on: Node, point: Point): void {
    this.on = on;
    this.spot = on.toLocal(point);
    this.last = this.now(on);
    this.own = this.node.position;
  }

  override lateUpdate(): void {
    const { node, on, own, last } = this;
    if (!on) return;
    if (!on.isValid || node.x !== own.x || node.y !== own.y) {
      this.on = undefined;
      return;
    }
    const now = this.now(on);
    if (now.x === last.x && now.y === last.y) return;
    node.setPosition(node.x + now.x - last.x, node.y + now.y - last.y);
    this.last = now;
    this.own = node.position;
  }

  private now(on: Node): Point {
    const point = on.toWorld(this.spot.x, this.spot.y);
    return this.node.parent?.toLocal(point) ?? point;
  }
}

const goAlong = (node: Node, { on, point }: Ground): void => {
  if (on) (node.get(Rests) ?? node.add(Rests)).begin(on, point);
};

/** On these parts of people things stand; others hold them. */
const LEVEL = new Set(['head', 'hair', 'lap', 'feet']);

const entryOf = (node: Node) => {
  const picture = node.get(Sprite)?.picture;
  return picture && 'entry' in picture ? picture.entry : undefined;
};

/** Puts every node with a place on something there. Touch areas and rings with the same place lie on the thing itself. */
export function settle(root: Node): void {
  const waiting = new Map<Rest, Node[]>();
  root.walk((node) => {
    const rest = node.data.rest as Rest | undefined;
    if (rest) waiting.set(rest, [...(waiting.get(rest) ?? []), node]);
  });
  const place = (rest: Rest): void => {
    const nodes = waiting.get(rest) ?? [];
    waiting.delete(rest);
    const [first = nodes[0], ...others] = nodes.filter((node) => shownIn(node));
    if (!first) return;
    const below = first.parent && nodeAround(first, rest.what)?.data.rest;
    if (below) place(below as Rest);
    const ground = groundOf(first, rest);
    if (!ground) return;
    for (const node of [first, ...others]) move(node, standing(node, ground));
    const middle = middleOf(first);
    for (const node of nodes) if (node !== first && !others.includes(node)) move(node, centred(node, middle));
    for (const node of nodes) goAlong(node, ground);
  };
  for (const rest of [...waiting.keys()]) place(rest);
}

/** Somebody or something jumps onto a thing, or into a hand: `putOn('cat', on('table', 0.3))`. */
export const putOn = (name: string, { rest }: Resting, seconds = 0.35): Step =>
  naming([{ kind: 'node', name }], (performer, scope, next) => {
    const node = performer.find(name);
    const ground = node && groundOf(node, rest);
    if (!node) performer.report(`no node '${name}'`);
    if (!node || !ground) {
      next();
      return;
    }
    const { x, y } = standing(node, ground);
    const top = Math.max(y, node.y) + 60;
    node.data.home = { x, y };
    node.stopTweens();
    node.tween().to(seconds, { x }, { ease: 'linear' }).start();
    node
      .tween()
      .to(seconds / 2, { y: top }, { ease: 'quadOut' })
      .to(seconds / 2, { y }, { ease: 'quadIn' })
      .start();
    scope.after(seconds, () => {
      if (node.isValid) {
        node.stopTweens();
        move(node, { x, y });
        goAlong(node, ground);
      }
      next();
    });
  });

const move = (node: Node, { x, y }: Point): void => node.setPosition(x, y);

/** The node that shows a picture for this one: itself, or the first below it. */
function shownIn(node: Node): Node | undefined {
  if (node.get(Skeleton) || entryOf(node)) return node;
  return node.width ? undefined : node.children.find((child) => child.get(Skeleton) || entryOf(child));
}

/** The nearest node of that name. */
function nodeAround(from: Node, name: string): Node | undefined {
  for (let around = from.parent; around; around = around.parent) {
    const found = around.find(name);
    if (found && found !== from) return found;
  }
  return undefined;
}

function groundOf(node: Node, rest: Rest): Ground | undefined {
  for (let around = node.parent; around; around = around.parent) {
    const thing = around.find(rest.what);
    const isThing = thing && thing !== node;
    const ground = isThing ? onNode(thing, rest) : onPicture(around, rest);
    if (ground) return isThing ? { ...ground, on: thing } : ground;
  }
  node.stage?.missing(`nothing stands on '${rest.what}' (${rest.along}) for ${node.path}`);
  return undefined;
}

/** On a part of a painted picture. */
function onPicture(around: Node, rest: Rest): Ground | undefined {
  let found: Ground | undefined;
  around.walk((node) => {
    const tops = found ? undefined : entryOf(node)?.tops?.[rest.what];
    if (tops) found = edgeOf(node, tops, rest);
  });
  return found;
}

function onNode(node: Node, rest: Rest): Ground | undefined {
  const figure = node.getBelow(Skeleton);
  if (!figure) {
    const { width, height, tops } = entryOf(node) ?? { width: node.width, height: node.height };
    return edgeOf(node, tops?.[''] ?? [[width * 0.06, Math.min(SUNK, height / 4) / 2, width * 0.88]], rest);
  }
  const part = typeof rest.along === 'string' ? rest.along : 'head';
  const place = figure.figure?.places?.[part];
  if (!place) return undefined;
  const [x, y, , tall = 0] = place;
  const isLevel = LEVEL.has(part);
  return { point: figure.node.toWorld(x, y + (isLevel ? tall * 0.42 : 0)), isHeld: !isLevel };
}

function edgeOf(node: Node, tops: readonly Top[], rest: Rest): Ground | undefined {
  const point = pointOn(tops, rest);
  if (!point) return undefined;
  const { width, height } = entryOf(node) ?? node;
  const x = (point[0] / width - node.anchorX) * node.width;
  const y = (1 - point[1] / height - node.anchorY) * node.height;
  return { point: node.toWorld(x, y), isHeld: false };
}

/** Where a node has to be, in its parent's space, to stand there. */
function standing(node: Node, { point, isHeld }: Ground): Point {
  const { x, y } = node.parent?.toLocal(point) ?? point;
  const shown = shownIn(node) ?? node;
  if (shown.get(Skeleton)) return { x, y };
  // What is held by its own origin may lie beside that place, as it was drawn.
  if (isHeld) return shown.get(Sprite)?.ownOrigin ? { x, y } : centred(node, point);
  const box = turned(node, shown.box);
  const [left, up] = footOf(box.width, box.height, entryOf(shown)?.origin);
  return { x: x - box.x - left, y: y - box.y - up };
}

function centred(node: Node, point: Point): Point {
  const { x, y } = node.parent?.toLocal(point) ?? point;
  const box = turned(node, (shownIn(node) ?? node).box);
  return { x: x - box.x - box.width / 2, y: y - box.y - box.height / 2 };
}

const middleOf = (node: Node): Point => {
  const shown = shownIn(node) ?? node;
  const { x, y, width, height } = shown.box;
  return shown.toWorld(x + width / 2, y + height / 2);
};

/** The upright box around a node, in its parent's space, relative to its place. */
const turned = ({ scaleX, scaleY, angle }: Node, box: Rect): Rect => {
  const turn = (angle * Math.PI) / 180;
  const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
  return boxThrough({ a: cos * scaleX, b: sin * scaleX, c: -sin * scaleY, d: cos * scaleY, tx: 0, ty: 0 }, box);
};
