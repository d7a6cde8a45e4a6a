/** Pictures of the themes: on their cards, and as the wide banner above their lists. */
import { type CastName, cast } from '../cast/index.ts';
import { at, clipTo, framed, stack } from '../draw/compose.ts';
import type { Drawing } from '../draw/drawing.ts';
import { prop } from '../draw/icon.ts';
import { roundRect } from '../draw/shape.ts';
import type { PersonOptions } from '../people/index.ts';
import { type PlaceName, type PlaceOptions, place, scene } from '../places/index.ts';
import type { PictureRecipe } from '../recipes.ts';
import { card } from '../ui/card.ts';
import { site } from './site.ts';

/**
 * Turns a list of themes, kept as plain data, into two pictures each: a card and a wide banner.
 * For each entry the loop at the end builds the place and the people once and hands the same
 * drawings to card() and wide(). The position in THEMES is the theme's number and becomes part of
 * the picture's name. The building site is added by name, outside that numbering.
 */
type Who = readonly [name: CastName, looks: PersonOptions];

interface ThemePicture {
  /**
   * Spread as the arguments of place(), so a place without options is a tuple of one: ['street']
   * becomes place('street').
   */
  where: readonly [name: PlaceName, options?: PlaceOptions];
  /**
   * From left to right, as wide() places them.
   */
  people: readonly Who[];
  /** One at each end of the banner. */
  things: readonly [string, string];
}

/** By theme number. */
const THEMES: readonly ThemePicture[] = [
  {
    where: ['livingRoom', { things: 'furniture' }],
    people: [
      ['xuKe', { mood: 'angry', pose: 'scold', look: 1 }],
      ['chengNuo', { mood: 'scared', pose: 'shrug', look: -1 }],
    ],
    things: ['light-bulb', 'magnifying-glass-tilted-left'],
  },
  {
    where: ['street'],
    people: [
      ['heManyi', { mood: 'love', pose: 'up' }],
      ['jiaHao', { mood: 'wink', pose: 'point', look: -1 }],
    ],
    things: ['fire', 'trophy'],
  },
  {
    where: ['restaurant'],
    people: [
      ['landlady', { mood: 'angry', pose: 'scold', look: 1 }],
      ['rider', { mood: 'smug', pose: 'crossed', look: -1 }],
    ],
    things: ['speech-balloon', 'megaphone'],
  },
  {
    where: ['kitchen'],
    people: [
      ['chengGuo', { mood: 'shy', pose: 'shrug', look: 1 }],
      ['grandma', { mood: 'shock', pose: 'cover', look: -1 }],
    ],
    things: ['broom', 'wastebasket'],
  },
  {
    where: ['bedroom'],
    people: [
      ['boss', { outfit: 'granny', mood: 'smug', pose: 'hips', look: 1 }],
      ['grandma', { outfit: 'suit', mood: 'laugh', pose: 'hips', look: -1 }],
    ],
    things: ['package', 'high-heeled-shoe'],
  },
  {
    where: ['wedding'],
    people: [
      ['chengNuo', { outfit: 'suit', mood: 'shock', pose: 'shrug' }],
      ['xuKe', { outfit: 'gown', mood: 'cry', pose: 'up' }],
    ],
    things: ['camera-with-flash', 'collision'],
  },
  {
    where: ['office'],
    people: [
      ['duanAn', { mood: 'doubt', pose: 'think', look: 1 }],
      ['thief', { mood: 'smug', pose: 'crossed', look: -1 }],
    ],
    things: ['magnifying-glass-tilted-left', 'eyes'],
  },
  {
    where: ['classroom'],
    people: [
      ['teacher', { mood: 'doubt', pose: 'scold', look: 1 }],
      ['zhongLi', { mood: 'wink', pose: 'shrug', look: -1 }],
    ],
    things: ['wrapped-gift', 'key'],
  },
  {
    where: ['canyon'],
    people: [
      ['chengNuo', { mood: 'scared', pose: 'run' }],
      ['chengGuo', { mood: 'shock', pose: 'up' }],
    ],
    things: ['compass', 'bomb'],
  },
  {
    where: ['corridor'],
    people: [
      ['duanAn', { mood: 'calm', pose: 'point', look: 1 }],
      ['jiaHao', { mood: 'scared', pose: 'up', look: -1 }],
    ],
    things: ['police-car-light', 'footprints'],
  },
  {
    where: ['park'],
    people: [
      ['chengGuo', { mood: 'laugh', pose: 'cheer' }],
      ['grandpa', { mood: 'dizzy', pose: 'shrug' }],
    ],
    things: ['gear', 'puzzle-piece'],
  },
];

/** 702 × 200: people in the middle, a thing of the theme on each side. */
function wide(background: Drawing, people: readonly Drawing[], things: readonly [string, string]): Drawing {
  // The origin is the middle, so the banner runs from -351 to 351 and from -100 to 100.
  const [width, height] = [702, 200];
  // People stand 150 apart around the middle: two of them at -75 and 75, a single one at 0.
  // Subtracting the scaled top of each drawing puts every head at -88, 12 below the upper edge,
  // whatever the person's height or pose. The 0.8 there must equal the scale, or the heads would
  // no longer line up.
  const middle = people.map((person, i) =>
    at(person, (i - (people.length - 1) / 2) * 150, -88 - person.y * 0.8, { scale: 0.8 }),
  );
  // The index 0 or 1 becomes side -1 or 1, so this holds for exactly two things, as the tuple type
  // demands. They sit at -262 and 262 and are turned by -10 and 8, in opposite directions.
  const sides = things.map((name, i) =>
    at(prop(name, 122, { rim: true }), (i * 2 - 1) * 262, -14, { turn: i ? 8 : -10 }),
  );
  // The background comes first, and the things last, so they cover a person who reaches that far.
  // Clipping cuts off what hangs below the banner and rounds its corners.
  const picture = stack(at(background, 0, 40, { scale: 0.72 }), middle, sides);
  return framed(
    clipTo(picture, roundRect(-width / 2, -height / 2, width, height, 28)),
    -width / 2,
    -height / 2,
    width,
    height,
  );
}

/**
 * Starts with the one picture that has no number; the loop below adds the others while the module
 * loads, so importers find the table complete.
 */
export const themes: Record<string, PictureRecipe> = { 'building-site': site() };
// The first entry gives 'theme-0' and 'theme-0-wide', the last 'theme-10' and 'theme-10-wide'. Add
// new themes at the end: one put in between would shift the names of all that follow.
THEMES.forEach(({ where, people, things }, theme) => {
  const background = scene(place(...where));
  // Keeps the order of people, which decides who stands on the left.
  const drawn = people.map(([name, looks]) => cast(name, looks));
  themes[`theme-${theme}`] = card(background, drawn);
  themes[`theme-${theme}-wide`] = wide(background, drawn, things);
});
