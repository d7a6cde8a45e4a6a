/** Two people or things that belong in each other's place: either can be dragged to the other. */
import type { Point } from '../../engine/core/geometry.ts';
import type { Node } from '../../engine/scene/Node.ts';
import type { Hit } from '../hands/hit.ts';
import { moveTo, naming, type Step, together } from '../telling/Cue.ts';
import type { Fix } from './FixSceneLevel.ts';

const SECONDS = 0.3;

/** Each goes to where the other one stood before a hand took either of them. */
export const changePlaces = (one: string, other: string): Step =>
  naming(
    [one, other].map((name) => ({ kind: 'node', name })),
    (performer, scope, next) => {
      const [a, b] = [performer.find(one), performer.find(other)];
      if (!a || !b) next();
      else
        together(moveTo(one, placeFor(a, b), SECONDS), moveTo(other, placeFor(b, a), SECONDS))(performer, scope, next);
    },
  );

interface Exchange extends Partial<Omit<Fix, 'do' | 'on'>> {
  hit?: Hit;
  /** What goes along with one of them. */
  beside?: readonly Step[];
}

/** A repair that is done from both sides; `runs` go on once the two have changed places. */
export const exchange = (one: string, other: string, { runs = [], beside = [], ...more }: Exchange): Fix[] =>
  [
    [one, other],
    [other, one],
  ].map(([on = '', onto = '']) => ({
    on,
    do: 'drop',
    onto,
    uses: [on, onto],
    runs: [together(changePlaces(one, other), ...beside), ...runs],
    ...more,
  }));

/** The place of another node, in the space of this one. */
function placeFor(node: Node, { data, parent, position }: Node): Point {
  const world = parent?.toWorld(...xy((data.home as Point | undefined) ?? position));
  return world && node.parent ? node.parent.toLocal(world) : position;
}

const xy = ({ x, y }: Point): [number, number] => [x, y];
