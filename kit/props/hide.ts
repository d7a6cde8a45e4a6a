/** Ways to hide a thing without making it small: behind, under, inside something else. */
import { at, clipTo, type Drawing, roundRect, stack } from '../draw/index.ts';

export type Side = 'left' | 'right' | 'top';

/** The thing looks out from behind the cover at one side; `share` of it shows. */
export function behind(thing: Drawing, cover: Drawing, side: Side = 'right', share = 0.45): Drawing {
  const low = cover.y + cover.height - thing.y - thing.height;
  const middle = cover.x + cover.width / 2 - thing.x - thing.width / 2;
  const places = {
    left: [cover.x - thing.x - thing.width * share, low],
    right: [cover.x + cover.width - thing.x - thing.width * (1 - share), low],
    top: [middle, cover.y - thing.y - thing.height * share],
  } as const;
  const [x, y] = places[side];
  return stack(at(thing, x, y), cover);
}

/** The thing sticks out of an opening: only what is above the line `y` (in the cover's units) shows before the cover's back. */
export function inside(thing: Drawing, cover: Drawing, x: number, y: number, share = 0.6): Drawing {
  const placed = at(thing, x - thing.x - thing.width / 2, y - thing.y - thing.height * share);
  const above = roundRect(placed.x - 2, placed.y - 2, placed.width + 4, y - placed.y + 2, 0);
  return stack(cover, clipTo(placed, above));
}
