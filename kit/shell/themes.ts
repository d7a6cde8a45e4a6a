/** Pictures of the themes: on their cards, and as the wide banner above their lists. */
import { cast } from '../cast/index.ts';
import { at, clipTo, framed, stack } from '../draw/compose.ts';
import type { Drawing } from '../draw/drawing.ts';
import { prop } from '../draw/icon.ts';
import { roundRect } from '../draw/shape.ts';
import { place, scene } from '../places/index.ts';
import type { PictureRecipe } from '../recipes.ts';
import { card } from '../ui/card.ts';
import { site } from './site.ts';

const home = scene(place('livingRoom', { things: 'furniture' }));
const quarrel = [
  cast('xuKe', { mood: 'angry', pose: 'scold', look: 1 }),
  cast('chengNuo', { mood: 'scared', pose: 'shrug', look: -1 }),
];

/** 702 × 200: people in the middle, a thing of the theme on each side. */
function wide(background: Drawing, people: readonly Drawing[], things: readonly [string, string]): Drawing {
  const [width, height] = [702, 200];
  const middle = people.map((person, i) =>
    at(person, (i - (people.length - 1) / 2) * 150, -88 - person.y * 0.8, { scale: 0.8 }),
  );
  const sides = things.map((name, i) =>
    at(prop(name, 122, { rim: true }), (i * 2 - 1) * 262, -14, { turn: i ? 8 : -10 }),
  );
  const picture = stack(at(background, 0, 40, { scale: 0.72 }), middle, sides);
  return framed(
    clipTo(picture, roundRect(-width / 2, -height / 2, width, height, 28)),
    -width / 2,
    -height / 2,
    width,
    height,
  );
}

export const themes: Record<string, PictureRecipe> = {
  'theme-0': card(home, quarrel),
  'building-site': site(),
  'theme-0-wide': wide(home, quarrel, ['light-bulb', 'magnifying-glass-tilted-left']),
};
