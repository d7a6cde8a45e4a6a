/** Copies living nodes: cells of lists, marks, things that are dragged out of a strip. */
import { Component, type ComponentClass } from './Component.ts';
import { Node } from './Node.ts';

/** Fields that every component has for itself. */
const OWN = new Set(['node', 'life', 'tasks']);

type Twins = Map<unknown, unknown>;

/** A copy of a living node with its components and children. Its touch handlers, marks, timers and moves stay behind. */
export function cloneNode(source: Node): Node {
  const twins: Twins = new Map();
  const top = copyNode(source, twins);
  source.walk((from) => {
    for (const component of from.components) twins.set(component, new (component.constructor as ComponentClass)());
  });
  fill(source, twins);
  return top;
}

function copyNode(from: Node, twins: Twins): Node {
  const to = new Node(from.name);
  twins.set(from, to);
  to.setPosition(from.x, from.y);
  to.setSize(from.width, from.height);
  to.anchorX = from.anchorX;
  to.anchorY = from.anchorY;
  to.scaleX = from.scaleX;
  to.scaleY = from.scaleY;
  to.angle = from.angle;
  to.opacity = from.opacity;
  to.tint = from.tint;
  to.zIndex = from.zIndex;
  to.active = from.active;
  to.blocksTouch = from.blocksTouch;
  to.touchArea = from.touchArea;
  to.leastTouch = from.leastTouch;
  to.swallow = from.swallow;
  to.isInner = from.isInner;
  for (const child of from.children) to.addChild(copyNode(child, twins));
  return to;
}

/** Gives the copies their components, children first as in a prefab. */
function fill(from: Node, twins: Twins): void {
  for (const child of from.children) fill(child, twins);
  const to = twins.get(from) as Node;
  for (const component of from.components) {
    const twin = twins.get(component) as Component;
    copyFields(component, twin, twins);
    to.attach(twin);
  }
}

/** What a class keeps in `#` fields, and the handlers it makes for itself, belong to each one alone. */
function copyFields(from: Component, to: Component, twins: Twins): void {
  const fields = to as unknown as Record<string, unknown>;
  for (const [key, value] of Object.entries(from)) {
    if (OWN.has(key) || (typeof value === 'function' && typeof fields[key] === 'function')) continue;
    fields[key] = copyValue(value, twins);
  }
}

/** Nodes and components of the copied tree turn into their copies; small records are copied, pictures and data are shared. */
function copyValue(value: unknown, twins: Twins): unknown {
  if (typeof value !== 'object' || value === null) return value;
  if (value instanceof Node || value instanceof Component) return twins.get(value) ?? value;
  if (Array.isArray(value)) return value.map((one) => copyValue(one, twins));
  if (value instanceof Set) return new Set([...value].map((one) => copyValue(one, twins)));
  if (value instanceof Map)
    return new Map([...value].map(([key, one]) => [copyValue(key, twins), copyValue(one, twins)]));
  const isRecord = Object.getPrototypeOf(value) === Object.prototype;
  return isRecord && Object.values(value).every((one) => typeof one !== 'object') ? { ...value } : value;
}
