/** How the parts of a screen come in as it opens, and the edge at which they stay. */
import { Widget } from '../../engine/parts/Widget.ts';
import { has, type Part, type Prefab, sprite } from '../../engine/scene/prefab.ts';
import { Entrance } from '../component/Entrance.ts';
import { and, button, type Colour } from './look.ts';

type Edge = Widget['edge'];

const at = (edge: Edge): Part[] => (edge ? [has(Widget, { edge })] : []);

/** From above, after so many seconds. */
export const drop = (delay: number, edge: Edge = ''): Part[] => [has(Entrance, { delay }), ...at(edge)];
/** From below. */
export const rise = (delay: number, edge: Edge = ''): Part[] => [has(Entrance, { way: 'rise', delay }), ...at(edge)];
/** Swells up. */
export const pop = (delay: number): Part[] => [has(Entrance, { way: 'pop', delay })];

/** A square button with a sign in an upper corner of the screen. */
export function cornerButton(name: string, x: number, colour: Colour, sign: string, delay: number): Prefab {
  const face = button(
    name,
    '',
    { at: [x, 615], size: [88, 88], colour, fontSize: 0 },
    sprite('sign', { at: [0, 4], picture: sign }),
  );
  return and(face, drop(delay, x < 0 ? 'TL' : 'TR'));
}
