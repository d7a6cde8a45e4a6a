/** All pictures of the shell, in groups that are loaded together. */
import { type PictureRecipe, pictures } from '../recipes.ts';
import { logo } from './backdrop.ts';
import { game } from './game.ts';
import { guestPictures } from './guests.ts';
import { menus } from './menus.ts';
import { players } from './players.ts';
import { ageMark, popups, treats } from './popups.ts';
import { start } from './start.ts';

/** Shown by single editions and languages only; each is loaded by itself. */
const special: Record<string, PictureRecipe> = {
  'logo-tc': logo('靈光一閃'),
  age12: ageMark(12, 98, 128),
  age16: ageMark(16, 98, 128),
};

export default pictures('shell', {
  ...start,
  ...players,
  ...game,
  ...popups,
  ...treats,
  ...menus,
  ...guestPictures,
  ...special,
});

export const groups = {
  start: { pictures: Object.keys(start), upTo: 1000, flat: true, soft: ['sky', 'sky-signs', 'ray'] },
  players: { pictures: Object.keys(players), upTo: 1000 },
  game: { pictures: Object.keys(game), flat: true },
  popups: { pictures: Object.keys(popups), upTo: 400, flat: true },
  treats: { pictures: Object.keys(treats), upTo: 600 },
  menus: { pictures: Object.keys(menus), flat: true },
  guests: { pictures: Object.keys(guestPictures), upTo: 0 },
  special: { pictures: Object.keys(special), upTo: 0, flat: true },
};
