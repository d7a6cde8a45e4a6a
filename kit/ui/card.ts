/** The picture on a level's card: one odd thing, large. `card(…)` shows a quarrel; `card.whole(…)` and its sisters all else. */
import { at, type Drawing, fill } from '../draw/index.ts';
import { AREA, CARD, cut, ground, toCard } from './cardGround.ts';
import * as layouts from './cardLayouts.ts';

export { CARD, toCard };

export interface CardOptions {
  /** Size of the background; people keep theirs. */
  zoom?: number;
  /** The point of the background that lies in the card's middle, from the background's own middle, y down. */
  x?: number;
  y?: number;
}

/** For quarrels that only faces can tell: whole people from left to right before a place, cut at their hips by the frame. */
function faces(background: Drawing, people: readonly Drawing[], options: CardOptions = {}): Drawing {
  const { zoom = 0.5, x = 0, y = 0 } = options;
  const middle = { x: background.x + background.width / 2 + x, y: background.y + background.height / 2 + y };
  const step = people.length > 2 ? 92 : 124;
  const placed = people.map((person, i) => {
    const left = CARD.width / 2 + (i - (people.length - 1) / 2) * step;
    return at(person, left, 12 - person.y * 0.74, { scale: 0.74 });
  });
  const behind = at(background, CARD.width / 2 - middle.x * zoom, CARD.height / 2 - middle.y * zoom, { scale: zoom });
  return cut(fill(AREA, '#CFEAF2'), behind, placed);
}

/**
 * Cards of all kinds, each a finished picture of 302 × 180. Colours as a ground get pale rays; things come as
 * `[thing, x, y, { scale, turn, flip }]`; what comes last lies on top. `card.ground('dots', colour)` makes other grounds.
 */
export const card = Object.assign(faces, { ground, ...layouts });
