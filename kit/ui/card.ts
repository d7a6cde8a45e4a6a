/** The picture on a level's card: a piece of its background, and in front of it the people with their quarrel in their faces. */
import { at, clipTo, framed, stack } from '../draw/compose.ts';
import type { Drawing } from '../draw/drawing.ts';
import { fill } from '../draw/shape.ts';

export const CARD = { width: 302, height: 180 };
const AREA = `M0,0h${CARD.width}v${CARD.height}h${-CARD.width}z`;

export interface CardOptions {
  /** Size of the background; people keep theirs. */
  zoom?: number;
  /** The point of the background that lies in the card's middle, from the background's own middle, y down. */
  x?: number;
  y?: number;
}

/**
 * `card(bg, [cast('xuKe', { mood: 'angry', pose: 'scold', look: 1 }), cast('chengNuo', { mood: 'scared' })])`:
 * whole people from left to right, cut at their hips by the frame; things go between them the same way.
 */
export function card(background: Drawing, people: readonly Drawing[], options: CardOptions = {}): Drawing {
  const { zoom = 0.5, x = 0, y = 0 } = options;
  const middle = { x: background.x + background.width / 2 + x, y: background.y + background.height / 2 + y };
  const step = people.length > 2 ? 92 : 124;
  const placed = people.map((person, i) => {
    const left = CARD.width / 2 + (i - (people.length - 1) / 2) * step;
    return at(person, left, 12 - person.y * 0.74, { scale: 0.74 });
  });
  const behind = at(background, CARD.width / 2 - middle.x * zoom, CARD.height / 2 - middle.y * zoom, { scale: zoom });
  return cut(stack(fill(AREA, '#CFEAF2'), behind, placed));
}

/** Any other picture as a card: its middle, as large as it fits. */
export function toCard(drawing: Drawing): Drawing {
  const { width, height } = CARD;
  if (drawing.width === width && drawing.height === height) return drawing;
  const scale = Math.max(width / drawing.width, height / drawing.height);
  const x = width / 2 - (drawing.x + drawing.width / 2) * scale;
  return cut(at(drawing, x, height / 2 - (drawing.y + drawing.height / 2) * scale, { scale }));
}

function cut(drawing: Drawing): Drawing {
  return framed(clipTo(drawing, AREA), 0, 0, CARD.width, CARD.height);
}
