/** What shows on a board that two pieces belong together. */
import { Sprite } from '../../engine/parts/Sprite.ts';
import { has, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';

/** A ribbon, a lead, a look from one piece to another. */
export interface Tie {
  to: string | number;
  /** Lies level in its drawing, its left end at whoever brings it. */
  picture: string;
  /** As it is drawn when left out. */
  width?: number;
}

export interface Link {
  at: XY;
  angle?: number;
  scale?: number | XY;
  /** Shared by several links. */
  picture?: string;
}

/** What comes with a piece: a place for its picture, a ribbon to another piece, or several of them. */
export type Links = XY | Link | Tie | readonly (Link | Tie)[];

export function linksOf([key, link]: [string, Links], spots: ReadonlyMap<string, XY>): Prefab[] {
  if (isList(link)) return link.flatMap((one) => linksOf([key, one], spots));
  if (!isPlace(link) && 'to' in link) return [ribbon(key, link, spots)];
  const { picture = `link${key}`, ...place } = isPlace(link) ? { at: link } : link;
  return [sprite(`${picture}=${key}`, { ...place, active: false, inner: true })];
}

/** From the middle of one spot to that of the other, below both; never upside down. */
function ribbon(key: string, { to, picture, width = 24 }: Tie, spots: ReadonlyMap<string, XY>): Prefab {
  const [x, y] = spots.get(key) ?? [0, 0];
  const [endX, endY] = spots.get(String(to)) ?? [x, y];
  const isBack = endX < x;
  return node(
    `${picture}=${key}`,
    {
      at: [(x + endX) / 2, (y + endY) / 2],
      size: [Math.hypot(endX - x, endY - y), width],
      angle: (Math.atan2(endY - y, endX - x) * 180) / Math.PI,
      scale: [1, isBack ? -1 : 1],
      active: false,
      inner: true,
    },
    [has(Sprite, { fill: { way: 'right', share: 1 } })],
  );
}

const isList = (link: Links): link is readonly (Link | Tie)[] => Array.isArray(link) && typeof link[0] === 'object';
export const isPlace = (place: unknown): place is XY => Array.isArray(place) && typeof place[0] === 'number';
