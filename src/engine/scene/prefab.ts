/** Prefabs: plain typed data made by small functions, turned into nodes on demand. */
import { Graphics } from '../parts/Graphics.ts';
import { Label, type LabelStyle } from '../parts/Label.ts';
import { Mask } from '../parts/Mask.ts';
import { Sprite } from '../parts/Sprite.ts';
import type { Component, ComponentClass, Props, Ref } from './Component.ts';
import { Node } from './Node.ts';

/** Where a node stands and how it looks at the start. */
export interface NodeOptions {
  at?: readonly [x: number, y: number];
  size?: readonly [width: number, height: number];
  anchor?: readonly [x: number, y: number];
  scale?: number | readonly [x: number, y: number];
  angle?: number;
  opacity?: number;
  tint?: number;
  z?: number;
  active?: boolean;
  /** Takes touches without answering, and keeps them from what lies behind. */
  blocks?: boolean;
  /** Corner points that replace the rectangle in hit tests. */
  touchArea?: readonly { x: number; y: number }[];
}

/** A component with its checked properties. */
export interface Part {
  readonly type: ComponentClass;
  readonly props: Readonly<Record<string, unknown>>;
}

export interface Prefab {
  readonly name: string;
  readonly options: NodeOptions;
  readonly parts: readonly Part[];
  readonly children: readonly Prefab[];
}

/** A component class with its properties, for a prefab. */
export const with_ = <C extends Component>(type: ComponentClass<C>, props: Props<C> = {}): Part => ({
  type,
  props: props as Record<string, unknown>,
});

/** Another node of the same prefab, by name or path. */
export const ref = (name: string): Ref => ({ ref: name });

type More = Prefab | readonly Part[] | false | undefined;

/** A node; components come in a list, children follow one by one. */
export function node(name: string, options: NodeOptions = {}, ...more: More[]): Prefab {
  return make(name, options, [], more);
}

export interface SpriteOptions extends NodeOptions {
  /** 'folder/name', or a name of the shell's pictures; asset-bound names ('28=blood') need none. */
  picture?: string;
}

/** A node that shows a picture. */
export function sprite(name: string, options: SpriteOptions = {}, ...more: More[]): Prefab {
  const { picture, ...rest } = options;
  return make(name, rest, [with_(Sprite, picture ? { source: picture } : {})], more);
}

export interface LabelOptions extends NodeOptions, Partial<LabelStyle> {}

/** A node that shows a text. With a size, the text shrinks and breaks to fit unless `fit` says otherwise. */
export function label(name: string, text: string, options: LabelOptions = {}, ...more: More[]): Prefab {
  const { at, size, anchor, scale, angle, opacity, tint, z, active, blocks, touchArea, ...style } = options;
  const place = { at, size, anchor, scale, angle, opacity, tint, z, active, blocks, touchArea };
  if (size && !style.fit) style.fit = 'wrap';
  return make(name, place, [with_(Label, { style, text } as Props<Label>)], more);
}

/** A node whose rectangle (or other outline) limits what shows of its children. */
export function mask(name: string, options: NodeOptions & Props<Mask>, ...more: More[]): Prefab {
  const { shape, radius, inverted, polygons, ...place } = options;
  const props: Props<Mask> = {};
  if (shape) props.shape = shape;
  if (radius) props.radius = radius;
  if (inverted) props.inverted = inverted;
  if (polygons) props.polygons = polygons;
  return make(name, place as NodeOptions, [with_(Mask, props)], more);
}

/** A node with shapes drawn by code. */
export function shape(name: string, options: NodeOptions, draw: (g: Graphics) => void, ...more: More[]): Prefab {
  const pen = new Graphics();
  draw(pen);
  return make(name, options, [with_(Graphics, { commands: pen.commands })], more);
}

/** Another prefab as a child, with its own name and place. */
export function place(prefab: Prefab, name = prefab.name, options: NodeOptions = {}): Prefab {
  return { ...prefab, name, options: { ...prefab.options, ...options } };
}

function make(name: string, options: NodeOptions, own: Part[], more: readonly More[]): Prefab {
  const parts = [...own];
  const children: Prefab[] = [];
  for (const one of more) {
    if (!one) continue;
    if (Array.isArray(one)) parts.push(...(one as readonly Part[]));
    else children.push(one as Prefab);
  }
  return { name, options, parts, children };
}

/** Makes the nodes of a prefab. Fails, naming the place, when it refers to a node that is not there. */
export function instantiate(prefab: Prefab): Node {
  const pending: (() => void)[] = [];
  const root = build(prefab, pending, () => root);
  for (const resolve of pending) resolve();
  return root;
}

function build(prefab: Prefab, pending: (() => void)[], top: () => Node): Node {
  const made = new Node(prefab.name);
  place_(made, prefab.options);
  for (const child of prefab.children) made.addChild(build(child, pending, top));
  for (const { type, props } of prefab.parts) {
    const component = new type();
    const fields = component as unknown as Record<string, unknown>;
    for (const [key, value] of Object.entries(props)) {
      if (isRef(value)) {
        pending.push(() => {
          fields[key] = resolve(top(), value, `${made.path}.${key}`);
        });
      } else if (value !== undefined) fields[key] = Array.isArray(value) ? [...value] : value;
    }
    made.attach(component);
  }
  return made;
}

function place_(made: Node, options: NodeOptions): void {
  const { at, size, anchor, scale, angle, opacity, tint, z, active, blocks, touchArea } = options;
  if (at) made.setPosition(at[0], at[1]);
  if (size) made.setSize(size[0], size[1]);
  if (anchor) {
    made.anchorX = anchor[0];
    made.anchorY = anchor[1];
  }
  if (typeof scale === 'number') made.scale = scale;
  else if (scale) {
    made.scaleX = scale[0];
    made.scaleY = scale[1];
  }
  if (angle !== undefined) made.angle = angle;
  if (opacity !== undefined) made.opacity = opacity;
  if (tint !== undefined) made.tint = tint;
  if (z !== undefined) made.zIndex = z;
  if (active !== undefined) made.active = active;
  if (blocks) made.blocksTouch = true;
  if (touchArea) made.touchArea = touchArea;
}

const isRef = (value: unknown): value is Ref =>
  typeof value === 'object' && value !== null && 'ref' in value && typeof value.ref === 'string';

function resolve(top: Node, { ref: name }: Ref, where: string): Node {
  const found = top.key === name ? top : (top.find(name) ?? top.child(name));
  if (!found) throw new Error(`${where} refers to '${name}', which is not in the prefab`);
  return found;
}

/** A copy of a living node with its components and children. Its touch handlers, timers and moves stay behind. */
export function cloneNode(source: Node): Node {
  const twins = new Map<Node, Node>();
  const copies: { from: Component; to: Component }[] = [];
  const copy = (from: Node): Node => {
    const to = new Node(from.name);
    twins.set(from, to);
    place_(to, {
      at: [from.x, from.y],
      size: [from.width, from.height],
      anchor: [from.anchorX, from.anchorY],
      scale: [from.scaleX, from.scaleY],
      angle: from.angle,
      opacity: from.opacity,
      tint: from.tint,
      z: from.zIndex,
      active: from.active,
      blocks: from.blocksTouch,
      touchArea: from.touchArea,
    });
    to.swallow = from.swallow;
    for (const child of from.children) to.addChild(copy(child));
    for (const component of from.components) {
      const twin = new (component.constructor as ComponentClass)();
      copies.push({ from: component, to: twin });
      copyFields(component, twin);
      to.attach(twin);
    }
    return to;
  };
  const top = copy(source);
  for (const { from, to } of copies) relink(from, to, twins);
  return top;
}

const OWN_TO_EACH = new Set(['node', 'life', 'tasks']);

function copyFields(from: Component, to: Component): void {
  const fields = to as unknown as Record<string, unknown>;
  for (const [key, value] of Object.entries(from)) {
    if (!OWN_TO_EACH.has(key)) fields[key] = Array.isArray(value) ? [...value] : value;
  }
}

/** References to nodes within the copied tree point to their copies. */
function relink(from: Component, to: Component, twins: Map<Node, Node>): void {
  const fields = to as unknown as Record<string, unknown>;
  for (const [key, value] of Object.entries(from)) {
    if (key !== 'node' && value instanceof Node) fields[key] = twins.get(value) ?? value;
  }
}
