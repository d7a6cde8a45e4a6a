/** Where things stand on what a picture shows: boards, seats, sills and floors; and the word that puts them there. */

/** An upper edge: its left end and its length, and for a floor how deep it is. */
export type Top = readonly [x: number, y: number, width: number, depth?: number];
/** By what they belong to; '' is the drawing itself. */
export type Tops = Readonly<Record<string, readonly Top[]>>;

/** On what something is put, how far along its upper edge, and on which board, or how near on a floor. */
export interface Rest {
  readonly what: string;
  readonly along: number | string;
  readonly row: number;
}

/** Stands wherever a place is wanted; the numbers come when the pictures are there. */
export type Resting = readonly [x: number, y: number] & { readonly rest: Rest };

/**
 * A place on a thing of the picture, from its left end (0) to its right one (1): `on('table', 0.3)`. `on('shelf', 0.5, 1)` is the
 * second board from above, `on('floor', 0.2, 1)` the floor close to the player. `on('boy', 'leftHand')` is a place on a person.
 */
export const on = (what: string, along: number | string = 0.5, row = 0): Resting =>
  Object.assign([0, 0] as const, { rest: { what, along, row } });

export const restOf = (at: object | undefined): Rest | undefined => (at as Partial<Resting> | undefined)?.rest;

/** The point of these edges that is meant, y down as drawings count; nothing when there is no such board. */
export function pointOn(tops: readonly Top[], { along, row }: Rest): [x: number, y: number] | undefined {
  const [first] = tops;
  const top = first?.[3] ? first : tops[row];
  if (!top || typeof along === 'string') return undefined;
  const [x, y, width, depth = 0] = top;
  return [x + width * along, y + depth * row];
}

/** Whose origin lies near its foot stands on it, as people and all that has a shadow do. */
const LOW = 0.22;
/** Two outlines become one where a thing stands. */
export const SUNK = 5;

/** Where a picture touches the ground, from its lower left corner; `x` and `y` are the shares at which its own origin lies. */
export const footOf = (width: number, height: number, { x, y } = { x: 0.5, y: 0.5 }): [x: number, y: number] =>
  y > 0 && y < LOW ? [x * width, y * height] : [width / 2, Math.min(SUNK, height / 4)];
