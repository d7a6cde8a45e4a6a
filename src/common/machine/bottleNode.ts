/** A bottle as it stands on a shelf: liquid, a sign on each layer, glass, cork, and the stream that leaves it. */
import { Graphics } from '../../engine/parts/Graphics.ts';
import type { ComponentClass, Props } from '../../engine/scene/Component.ts';
import { has, node, type Prefab, ref, sprite } from '../../engine/scene/prefab.ts';
import type { Bottle } from './Bottle.ts';

/**
 * Builds an inactive prefab whose component draws into the child 'liquid' and pours through the
 * child 'stream', so both names must match their refs. The origin is the middle of the bottom
 * edge; 'liquid' is shifted left by half the width, so drawing starts at x = 0 on the left side,
 * -66 for the default 132. Caller's `props` are spread last and override the sizes and refs set
 * here.
 */
export const bottleNode = <B extends Bottle>(
  name: string,
  type: ComponentClass<B>,
  { width = 132, height, scale, glass }: { width?: number; height: number; scale: number; glass: string },
  props: Props<B> = {},
): Prefab =>
  node(
    name,
    { active: false, size: [width + 16, height + 20], anchor: [0.5, 0], scale },
    [
      has(type, {
        bottleWidth: width,
        bottleHeight: height,
        drawGraphics: ref('liquid'),
        water: ref('stream'),
        ...props,
      } as Props<B>),
    ],
    sprite('stream', { picture: 'common/white', size: [12, 0], anchor: [0.5, 1], z: -1, inner: true }),
    node('liquid', { at: [-width / 2, 0], inner: true }, [has(Graphics)]),
    node('signs', { inner: true }, ...[0, 1, 2, 3].map((i) => sprite(`sign${i}`, { active: false, inner: true }))),
    sprite(`${glass}=glass`, { ownOrigin: true, inner: true }),
    sprite('cork=cork', { at: [0, height + 4], active: false, inner: true }),
  );
