/** Pictures of the first two screens, loading view and stage list. They come in one file, so every one of them counts. */
import { C, mix, PAPER } from '../draw/colour.ts';
import { prop } from '../draw/icon.ts';
import { fill } from '../draw/shape.ts';
import type { PictureRecipe } from '../recipes.ts';
import { filling, switchHandle, switchTrack, track } from '../ui/bar.ts';
import { BUTTONS, buttonBase, buttonFace } from '../ui/button.ts';
import { roundEnds, stretching } from '../ui/frame.ts';
import { badge, plus, tickDisc } from '../ui/mark.ts';
import { cardFrame, counter, FRAMES, field, sheet, soft, tab, toast } from '../ui/panel.ts';
import { signOn, thing } from '../ui/sign.ts';
import { hill, logo, ray, signTile, sky } from './backdrop.ts';

/**
 * Collects the recipes of the first screens under the names by which they are asked for. Buttons
 * and cards are generated from colour tables, the rest is listed by hand, and all of it is built
 * when the module loads. pictures.ts puts each key of start except 'logo' and 'hill' into the
 * first group, so every addition here makes the first screen heavier. Where a picture can stretch,
 * its borders travel with it, through stretching or as a drawing with borders.
 */
type Recipes = Record<string, PictureRecipe>;

/** Behind the red that fills it by thirds. */
const RUBY = mix(C.red, '#5A2A78', 0.4);

/**
 * Makes two recipes per colour: ruby gives 'button-ruby' and 'button-ruby-face'. Both have the
 * same size and borders, so base and face stretch alike.
 */
function buttons(colours: Record<string, string>): Recipes {
  // Of 80 × 92 these borders leave a middle of 16 × 32 to stretch.
  const corners = { left: 28, top: 26, right: 36, bottom: 34 };
  return Object.fromEntries(
    Object.entries(colours).flatMap(([name, colour]) => [
      [`button-${name}`, stretching(buttonBase(80, 92, colour), 80, 92, corners)],
      [`button-${name}-face`, stretching(buttonFace(80, 92, colour), 80, 92, corners)],
    ]),
  );
}

/** Colours that the stage list does without. */
const { red, yellow, pink, white, ...first } = BUTTONS;
/**
 * The rest pattern above leaves each other colour of BUTTONS in first, so a colour added there
 * lands in the first group unless it is also named here. These four are baked with the game group
 * instead.
 */
export const moreButtons = buttons({ red, yellow, pink, white });

/**
 * Must be filled before start is built, because the spread there copies the entries that exist at
 * that moment.
 */
const cards: Recipes = {};
for (const [name, colour] of Object.entries(FRAMES)) {
  // The deep bottom border keeps the lower 82 of the card unstretched; only 16 of the width and 26
  // of the height give way.
  cards[`card-${name}`] = stretching(cardFrame(80, 140, colour, 70), 80, 140, {
    left: 32,
    top: 32,
    right: 32,
    bottom: 82,
  });
}

/** By name as the screens ask for them. */
export const start: Recipes = {
  white: fill('M0,0h8v8h-8z', '#FFFFFF'),
  sky: sky(),
  'sky-signs': signTile(),
  ray: ray(),
  hill: hill(750),
  logo: logo('灵光一闪'),
  'bar-loading': stretching(track(80, 44), 80, 44, roundEnds(44)),
  'bar-loading-fill': { drawing: filling(80, 44, C.yellow), borders: roundEnds(44) },

  ...buttons({ ...first, ruby: RUBY }),
  'unlock-fill': buttonFace(212, 88, C.red),
  'sign-back': signOn(C.blue, 'caret-left-bold', 60),
  'sign-settings': signOn(C.orange, 'gear-six-fill', 60),
  'sign-unlock': signOn(RUBY, 'lock-open-fill', 48),

  counter: stretching(counter(90, 58), 90, 58, roundEnds(58)),
  'counter-plus': plus(15),
  lightning: thing('high-voltage', 62),
  key: thing('key', 62),

  field: stretching(field(70, 74), 70, 74, 28),
  tab: { drawing: tab(98, 98, false), borders: { left: 30, top: 30, right: 30, bottom: 20 } },
  'tab-open': { drawing: tab(98, 98, true), borders: { left: 30, top: 30, right: 30, bottom: 20 } },
  paper: stretching(sheet(80, 80, PAPER, { line: 6 }), 80, 80, 32),
  ...cards,
  'badge-new': badge('新', C.green),
  'badge-hot': badge('热', C.red),
  'badge-terror': badge('恐', C.purple),
  lock: prop('locked', 88, { rim: 6 }),
  done: tickDisc(31),

  'switch-small-on': switchTrack(98, 52, true),
  'switch-small-off': switchTrack(98, 52, false),
  'switch-small-handle': switchHandle(46),
  toast: stretching(toast(90, 76), 90, 76, roundEnds(76)),
  pill: { drawing: soft(90, 80, 40), borders: roundEnds(80) },
  plate: { drawing: soft(70, 70, 28), borders: { left: 30, top: 30, right: 30, bottom: 30 } },
};
