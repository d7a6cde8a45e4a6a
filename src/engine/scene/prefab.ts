/** Prefabs: plain typed data made by small functions, turned into nodes on demand. */
import { Graphics } from '../parts/Graphics.ts';
import { Label, type LabelStyle } from '../parts/Label.ts';
import { Mask } from '../parts/Mask.ts';
import { Sprite } from '../parts/Sprite.ts';
import { restOf } from '../tops.ts';
import type { Component, ComponentClass, Props, Ref } from './Component.ts';
import { Node } from './Node.ts';

export { cloneNode } from './clone.ts';

/** Right and up, in design units. */
export type XY = readonly [x: number, y: number];

/** Where a node stands and how it looks at the start. */
export interface NodeOptions {
  at?: XY;
  size?: readonly [width: number, height: number];
  anchor?: XY;
  scale?: number | XY;
  angle?: number;
  opacity?: number;
  tint?: number;
  z?: number;
  active?: boolean;
  /** Takes touches without answering, and keeps them from what lies behind. */
  blocks?: boolean;
  /** False lets touches taken here reach the nodes behind as well. */
  swallow?: boolean;
  /** Corner points that replace the rectangle in hit tests. */
  touchArea?: readonly { x: number; y: number }[];
  /** The inside of something: a scene knows neither this node by its name nor what is in it. */
  inner?: boolean;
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
export const has = <C extends Component>(type: ComponentClass<C>, props: Props<C> = {}): Part => ({
  type,
  props: props as Record<string, unknown>,
});

/** Another node of the same prefab, by name or path. */
export const ref = (name: string): Ref => ({ ref: name });

/** What follows a node's options: children one by one, its components in a list. */
export type More = Prefab | readonly Part[] | false | undefined;

const NODE_KEYS = [
  'at',
  'size',
  'anchor',
  'scale',
  'angle',
  'opacity',
  'tint',
  'z',
  'active',
  'blocks',
  'swallow',
  'touchArea',
  'inner',
] as const satisfies readonly (keyof NodeOptions)[];

/** Parts options into those of the node and those of its component. */
export function split<T extends NodeOptions>(options: T): [place: NodeOptions, props: Omit<T, keyof NodeOptions>] {
  const place: Record<string, unknown> = {};
  const props: Record<string, unknown> = {};
  for (const [key, value] of Object.entries(options)) {
    const isPlace = (NODE_KEYS as readonly string[]).includes(key);
    (isPlace ? place : props)[key] = value;
  }
  return [place, props as Omit<T, keyof NodeOptions>];
}

/** A node; components come in a list, children follow one by one. */
export function node(name: string, options: NodeOptions = {}, ...more: More[]): Prefab {
  return make(name, options, [], more);
}

export interface SpriteOptions extends NodeOptions {
  /** 'folder/name', or a name of the shell's pictures; asset-bound names ('28=blood') need none. */
  picture?: string;
  /** Stands where the drawing's own origin goes, as between a person's feet. */
  ownOrigin?: boolean;
}

/** A node that shows a picture. */
export function sprite(name: string, options: SpriteOptions = {}, ...more: More[]): Prefab {
  const { picture, ownOrigin, ...rest } = options;
  const props = { ...(picture && { source: picture }), ...(ownOrigin && { ownOrigin }) };
  return make(name, rest, [has(Sprite, props)], more);
}

export interface LabelOptions extends NodeOptions, Partial<LabelStyle> {}

/** A node that shows a text. With a size, the text shrinks and breaks to fit unless `fit` says otherwise. */
export function label(name: string, text: string, options: LabelOptions = {}, ...more: More[]): Prefab {
  const [place, given] = split(options);
  const style = place.size && !given.fit ? { ...given, fit: 'wrap' as const } : given;
  return make(name, place, [has(Label, { style, text } as Props<Label>)], more);
}

/** A node whose rectangle (or other outline) limits what shows of its children. */
export function mask(name: string, options: NodeOptions & Props<Mask>, ...more: More[]): Prefab {
  const [place, props] = split(options);
  return make(name, place, [has(Mask, props as Props<Mask>)], more);
}

/** A node with shapes drawn by code. */
export function shape(name: string, options: NodeOptions, draw: (g: Graphics) => void, ...more: More[]): Prefab {
  const pen = new Graphics();
  draw(pen);
  return make(name, options, [has(Graphics, { commands: pen.commands })], more);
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
  const root = build(prefab, pending);
  for (const resolve of pending) resolve();
  return root;
}

function build(prefab: Prefab, pending: (() => void)[]): Node {
  const made = new Node(prefab.name);
  place_(made, prefab.options);
  for (const child of prefab.children) made.addChild(build(child, pending));
  for (const { type, props } of prefab.parts) {
    const component = new type();
    const fields = component as unknown as Record<string, unknown>;
    for (const [key, value] of Object.entries(props)) {
      const find = (one: unknown) => (isRef(one) ? resolve(made, one, key) : one);
      const put = () => {
        fields[key] = Array.isArray(value) ? value.map(find) : find(value);
      };
      if (isRef(value) || (Array.isArray(value) && value.some(isRef))) pending.push(put);
      else if (value !== undefined) put();
    }
    made.attach(component);
  }
  return made;
}

function place_(made: Node, options: NodeOptions): void {
  const { at, size, anchor, scale, angle, opacity, tint, z, active, blocks, swallow, touchArea, inner } = options;
  if (at) made.setPosition(at[0], at[1]);
  const rest = restOf(at);
  if (rest) made.data.rest = rest;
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
  if (swallow !== undefined) made.swallow = swallow;
  if (touchArea) made.touchArea = touchArea;
  if (inner) made.isInner = true;
}

const isRef = (value: unknown): value is Ref =>
  typeof value === 'object' && value !== null && 'ref' in value && typeof value.ref === 'string';

/** Looks below the component's own node first, then further and further around it: placed prefabs find their own parts. */
function resolve(from: Node, { ref: name }: Ref, field: string): Node {
  for (let around: Node | undefined = from; around; around = around.parent) {
    const found = around.key === name ? around : (around.find(name) ?? around.child(name));
    if (found) return found;
  }
  throw new Error(`${from.path}.${field} refers to '${name}', which is not in the prefab`);
}
