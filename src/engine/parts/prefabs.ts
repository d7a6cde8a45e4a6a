/** Prefab functions for what players handle: buttons, lists, pages, fields, bars and figures. */
import type { Component, ComponentClass, Props } from '../scene/Component.ts';
import { has, type More, type NodeOptions, node, type Part, type Prefab, ref, split } from '../scene/prefab.ts';
import { Button } from './Button.ts';
import { EditBox } from './EditBox.ts';
import { Layout } from './Layout.ts';
import { Mask } from './Mask.ts';
import { PageView } from './PageView.ts';
import { ProgressBar } from './ProgressBar.ts';
import { ScrollView } from './ScrollView.ts';
import { Skeleton } from './Skeleton.ts';
import { Toggle } from './Toggle.ts';

type Options<C extends Component> = NodeOptions & Props<C>;

/** A prefab function for nodes with this component: its properties stand among the node's options. */
const nodeWith =
  <C extends Component>(type: ComponentClass<C>, preset: Options<C> = {}) =>
  (name: string, options: Options<C> = {}, ...more: More[]): Prefab => {
    const [place, props] = split({ ...preset, ...options });
    return node(name, place, [has(type, props as Props<C>)], ...more);
  };

/** A node that answers taps: `button('skipBtn', { size: [104, 100], press: 'sink' }, sprite('face', …))`. */
export const button = nodeWith(Button);

/** A row of children: `row('content', { spacing: 25 }, …)`. */
export const row = nodeWith(Layout, { way: 'row' });

/** Children one below the other. */
export const column = nodeWith(Layout, { way: 'column' });

/** Rows of children, as many in each as fit or as `columns` says. */
export const grid = nodeWith(Layout, { way: 'grid' });

/** A switch with the children 'on', 'off' and 'switchHandle'. */
export const toggle = nodeWith(Toggle);

/** A bar that shows a share; its first child is what grows. */
export const progress = nodeWith(ProgressBar);

/** A field to type in; holds the label that shows the text. */
export const editBox = nodeWith(EditBox);

/** A figure standing on its node: `figure('boy', { source: 'f21572/boy', first: 'animation' })`. */
export const figure = nodeWith(Skeleton, { anchor: [0.5, 0] });

export interface ScrollOptions extends NodeOptions {
  scroll?: Props<ScrollView>;
  /** How the cells lie; one after the other along the way of the scrolling unless told otherwise. */
  layout?: Props<Layout>;
  /** Name of the node that holds the cells; 'content' when left out. */
  content?: string;
}

/** A window onto a long list. The children become cells of its 'content': `scroll('nodeList', { size: [726, 208], scroll: { way: 'horizontal', strip: true } }, …)`. */
export function scroll(name: string, options: ScrollOptions, ...more: More[]): Prefab {
  const { scroll: props = {}, layout, content: inside = 'content', ...place } = options;
  const flat = props.way === 'horizontal';
  const [width, height] = place.size ?? [0, 0];
  const lies: Props<Layout> = { way: flat ? 'row' : 'column', align: 'start', resize: true, ...layout };
  const content = node(inside, { size: flat ? [0, height] : [width, 0] }, [has(Layout, lies)], ...more.filter(isCell));
  return node(
    name,
    place,
    [has(Mask), has(ScrollView, { ...props, content: ref(inside) } as Props<ScrollView>)],
    ...more.filter((one) => !isCell(one)),
    content,
  );
}

/** Pages side by side, one shown: `pages('pageView', { size: [750, 700] }, page0, page1)`. */
export function pages(name: string, options: Options<PageView>, ...more: More[]): Prefab {
  const [place, props] = split(options);
  const content = node('pvContent', { size: place.size }, ...more.filter(isCell));
  const parts = [has(Mask), has(PageView, props as Props<PageView>)];
  return node(name, place, parts, ...more.filter((one) => !isCell(one)), content);
}

const isCell = (one: More): boolean => Boolean(one) && !Array.isArray(one as readonly Part[]);
