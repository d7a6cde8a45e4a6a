/** All pictures of the shell, in groups that are loaded together. */
import type { PictureGroup } from '../bake/plan.ts';
import { type PictureRecipe, pictures } from '../recipes.ts';
import { logo } from './backdrop.ts';
import { game } from './game.ts';
import { guestPictures } from './guests.ts';
import { menus } from './menus.ts';
import { players } from './players.ts';
import { ageMark, popups, treats } from './popups.ts';
import { moreButtons, start } from './start.ts';
import { themes } from './themes.ts';

/** Shown by single editions and languages only; each is loaded by itself. */
const special: Record<string, PictureRecipe> = {
  'logo-tc': logo('靈光一閃'),
  age12: ageMark(12, 98, 128),
  age16: ageMark(16, 98, 128),
};

export default pictures('shell', {
  ...start,
  ...players,
  ...moreButtons,
  ...game,
  ...popups,
  ...treats,
  ...menus,
  ...guestPictures,
  ...themes,
  ...special,
});

/** Large ones that only the loading view and the theme menu show: the first screen does not wait for them. */
const scenery = ['logo', 'hill'];
const first = Object.keys(start).filter((name) => !scenery.includes(name));

export const groups: Record<string, PictureGroup> = {
  start: { pictures: first, upTo: 1000, quality: 'flat', soft: ['sky', 'sky-signs', 'ray'] },
  players: { pictures: [...scenery, ...Object.keys(players)], upTo: 1000, quality: 80 },
  game: { pictures: Object.keys({ ...moreButtons, ...game }), quality: 'flat' },
  popups: { pictures: Object.keys(popups), upTo: 400, quality: 'flat' },
  treats: { pictures: Object.keys(treats), upTo: 600 },
  menus: { pictures: Object.keys(menus), quality: 'flat' },
  guests: { pictures: Object.keys(guestPictures), upTo: 0 },
  themes: { pictures: Object.keys(themes), upTo: 0 },
  special: { pictures: Object.keys(special), upTo: 0, quality: 'flat' },
};
