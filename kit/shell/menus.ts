/** Pictures of the theme menu, the lists of themes and levels, and the buttons that single hosts bring. */
import { C, INK, light, PAPER } from '../draw/colour.ts';
import { stack } from '../draw/compose.ts';
import type { Drawing } from '../draw/drawing.ts';
import { fill } from '../draw/shape.ts';
import type { PictureRecipe } from '../recipes.ts';
import { plate, rim, stretching } from '../ui/frame.ts';
import { FRAMES, frameLip, sheet } from '../ui/panel.ts';
import { signOn, thing } from '../ui/sign.ts';

type Recipes = Record<string, PictureRecipe>;

/** The sandy path from the hill's top down toward the player. Its origin is the middle of its upper end. */
function path(): Drawing {
  const edge = (grow: number) =>
    `M${-120 - grow},0C${-40 - grow},110 ${-330 - grow},190 ${-300 - grow},800H${300 + grow}C${330 + grow},190 ${40 + grow},110 ${120 + grow},0Q0,-6 ${-120 - grow},0z`;
  return stack(fill(edge(8), '#5DB54B'), fill(edge(0), '#F5DDB0'));
}

/** A wide card: coloured frame around paper. */
function wideCard(colour: string): PictureRecipe {
  const [width, height] = [90, 90];
  const card = stack(
    rim(width, height, 29),
    fill(plate(width, height, 29), frameLip(colour)),
    fill(plate(width, height - 8, 29, 0, -4), colour),
    fill(plate(width - 46, 4, 2, 0, 5 - height / 2), light(colour, 0.6)),
    fill(plate(width - 20, height - 28, 21, 0, -4), PAPER),
  );
  return stretching(card, width, height, 38);
}

const wideCards: Recipes = {};
for (const [name, colour] of Object.entries(FRAMES)) wideCards[`wide-card-${name}`] = wideCard(colour);

export const menus: Recipes = {
  path: path(),
  tulip: thing('tulip', 62),
  hibiscus: thing('hibiscus', 62),
  sunflower: thing('sunflower', 62),

  // Signs on the round menu's buttons.
  'sign-levels': signOn(C.purple, 'list-numbers-bold', 58),
  'sign-create': signOn(C.pink, 'pencil-simple-fill', 58),
  'sign-games': signOn(C.orange, 'game-controller-fill', 58),
  'sign-hot': signOn(C.red, 'fire-fill', 58),
  'sign-themes': signOn(C.teal, 'squares-four-fill', 58),
  'sign-bell': signOn(C.pink, 'bell-fill', 58),
  'sign-privacy': signOn(C.blue, 'shield-check-fill', 58),
  'sign-up': signOn(C.orange, 'caret-up-bold', 46),
  'sign-down': signOn(C.orange, 'caret-down-bold', 46),
  'sign-play': signOn(C.green, 'play-fill', 52),
  'sign-handle': signOn(C.purple, 'caret-left-bold', 52),

  // Of single hosts.
  'sign-box': signOn(C.green, 'package-fill', 58),
  'sign-gift': signOn(C.red, 'gift-fill', 58),
  'sign-desktop': signOn(C.teal, 'device-mobile-fill', 58),
  'sign-collect': signOn(C.yellow, 'star-fill', 58),

  ...wideCards,
  // White: rows take their colours by tinting.
  row: stretching(sheet(90, 90, '#FFFFFF', { radius: 26, lip: 7, edge: '#DCD0E6' }), 90, 90, 36),
  shade: fill('M0,0h8v8h-8z', INK),
};
