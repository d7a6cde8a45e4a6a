/** The green hill with the people who wait on it, in the loading view and the theme menu. */
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import { Widget } from '../../engine/parts/Widget.ts';
import { has, node, type Prefab, shape, sprite } from '../../engine/scene/prefab.ts';

/** `top` is the height of its highest point. */
export const hill = (top: number): Prefab =>
  node(
    'ground',
    { at: [0, top] },
    sprite('hill', { at: [0, -50], size: [750, 100], picture: 'hill' }, [has(Widget, { fill: 'width' })]),
    shape('meadow', { at: [0, -99] }, (pen) => pen.rect(-4000, -2000, 8000, 2000).fill('#7BD665')),
  );

/** One of them by the place of the feet. */
export const player = (name: 'Woman' | 'Man' | 'Old' | 'Cat', x: number, y: number, scale = 1): Prefab =>
  node(`player${name}`, { at: [x, y], scale }, [has(Skeleton, { source: `shell/player${name}` })]);
