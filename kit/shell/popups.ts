/** Pictures of the popups: frames, ribbons, things to win, to pay with and to look at. */
import { C, INK, light } from '../draw/colour.ts';
import { at, clipTo, stack } from '../draw/compose.ts';
import type { Drawing } from '../draw/drawing.ts';
import { prop, sign } from '../draw/icon.ts';
import { words } from '../draw/lettering.ts';
import { cel, ellipse, fill, line, rod, roundRect } from '../draw/shape.ts';
import type { PictureRecipe } from '../recipes.ts';
import { pictureFrame, switchHandle, switchTrack } from '../ui/bar.ts';
import { button } from '../ui/button.ts';
import { deep, letterInk, plate, rim, stretching } from '../ui/frame.ts';
import { rightMark, star, tickDisc } from '../ui/mark.ts';
import { FRAMES, panel, photoFrame, sheet } from '../ui/panel.ts';
import { RIBBON_END, ribbon } from '../ui/ribbon.ts';
import { lettered, signOn, thing } from '../ui/sign.ts';

/**
 * Draws what popups are made of and collects it in two tables, popups and treats, which
 * pictures.ts bakes as separate groups with different limits. Small builders stack flat shapes
 * from back to front around the origin, with y growing downward, and the tables call them with
 * colours and sizes while the module loads. Frames and ribbons go through stretching, which takes
 * the borders beside the drawing; single things are plain drawings. ageMark is exported because
 * the special editions need it at another size.
 */
type Recipes = Record<string, PictureRecipe>;

/**
 * One number stands for all four borders. With 56 on each side of 130 × 140, a middle of 18 × 28
 * is left to stretch, so a larger border here needs a larger panel too.
 */
const frame = (colour: string, paper?: string) => stretching(panel(130, 140, colour, paper), 130, 140, 56);

/**
 * The width follows from RIBBON_END: both ends keep their shape and exactly 20 between them
 * stretches. Top and bottom take 96 of the height of 100, which leaves 4. If the ribbon's ends
 * change, the width and the borders follow together.
 */
function title(colour: string): PictureRecipe {
  const width = 2 * RIBBON_END + 20;
  return stretching(ribbon(width, colour), width, 100, { left: RIBBON_END, top: 48, right: RIBBON_END, bottom: 48 });
}

/** One step of three: a film to watch, or one that was watched. */
function step(watched: boolean): Drawing {
  // Edge and ground are chosen as a pair, so that a watched step is warm and bright and an open
  // one dull.
  const [edge, ground] = watched ? ['#FFD98A', '#FFF6E3'] : ['#E3D2BE', '#EFE3D2'];
  // The open step has a one-coloured sign without outline instead of the full prop, so the two
  // states differ in more than their ground.
  const clapper = watched ? thing('clapper-board', 66) : sign('film-slate-fill', 60, { colour: '#C9B49C', line: 0 });
  // The ground is a smaller disc, 50 against 56, set 4 lower. The edge therefore shows 10 wide at
  // the top and 2 at the bottom, which makes the step look hollow.
  return stack(
    rim(112, 112, 56, { shadow: 4 }),
    fill(ellipse(0, 0, 56), edge),
    fill(ellipse(0, 4, 50), ground),
    clapper,
  );
}

/** Three thirds that fill one after another. */
function battery(): Drawing {
  // The two dividers stand at a sixth of the width on either side of the middle, about -83 and 83,
  // so each third is about 167 wide. Change these sizes together with those in charge().
  const [width, height] = [500, 110];
  // The pole comes first so that the body covers its left end: it runs from 246 to 280 while the
  // body ends at 250. The drawing thus reaches further right than left, and the origin is the
  // middle of the body, not of the whole. The dividers come last, over both plates.
  return stack(
    fill(roundRect(width / 2 - 4, -26, 34, 52, 10), INK),
    rim(width, height, 27, { line: 7 }),
    fill(plate(width, height, 27), '#4F3A66'),
    fill(plate(width, height - 7, 27, 0, 3.5), '#6A5680'),
    line(`M${-width / 6},${-height / 2}v${height}M${width / 6},${-height / 2}v${height}`, INK, 7),
  );
}

/** What one third of it is filled with. */
function charge(): Drawing {
  // Sized to fit the battery's middle third: between the dividers, each 7 thick, about 159.7 is
  // free for 158, and 96 of the height of 110 leaves 7 above and below.
  const [width, height] = [158, 96];
  // The yellow plate is 6 lower in height and moved up by 3, so it ends at 42 while the deep one
  // ends at 48: a dark lip at the bottom only. The pale plate's shift of 0.27 and half of its 0.46
  // add up to 0.5, so its top meets the upper edge at any height.
  return stack(
    fill(plate(width, height, 20), deep(C.yellow)),
    fill(plate(width, height - 6, 20, 0, -3), C.yellow),
    fill(plate(width, height * 0.46, 18, 0, -height * 0.27), light(C.yellow, 0.4), { opacity: 0.8 }),
    fill(plate(width - 32, 8, 4, 0, 12 - height / 2), '#FFFFFF', { opacity: 0.7 }),
  );
}

/** The roof of the key shop. */
function awning(): Drawing {
  // An odd number of stripes, with red on the even indexes, makes both outer stripes red.
  const [stripes, width] = [9, 596];
  const one = width / stripes;
  // Each stripe starts at its left edge on the line y = 0, with the whole row centred: the first
  // begins at -298 and the last ends at 298. The sides go down 44, and the curve hangs another 13,
  // half the 26 of its control point.
  const cloth = Array.from({ length: stripes }, (_, i) => {
    const path = `M${i * one - width / 2},0h${one}v44q${-one / 2},26 ${-one},0z`;
    return cel(path, i % 2 ? '#FFF9EE' : C.red, { line: 4, shift: [0, -7] });
  });
  // Later stripes lie over earlier ones, so at each seam the outline of the right-hand stripe is
  // on top.
  return stack(cloth);
}

/** A coloured plate with a sign, as in lists of settings and steps. */
function emblem(icon: string, size: number, colour: string): Drawing {
  // Leaves 5 of ink all round. For size 86 the inner plate is 76; the coloured one is 71 high and
  // moved up by 2.5, so 5 of the deep colour shows below it.
  const inner = size - 10;
  return stack(
    fill(plate(size, size, 25), INK),
    fill(plate(inner, inner, 20), deep(colour)),
    fill(plate(inner, inner - 5, 20, 0, -2.5), colour),
    at(signOn(colour, icon, size * 0.63), 0, -2),
  );
}

/** The age from which the game is meant. */
export function ageMark(age: number, width: number, height: number): Drawing {
  // The line between blue and white lies a little below the middle: at height 128 it is at 16.64.
  // The white block is 140 wide and 90 high before clipping, so a mark wider than 140 or higher
  // than about 243 would show blue beside or below it.
  const split = height * 0.13;
  const lower = clipTo(fill(`M-70,${split}h140v90h-140z`, '#FFFFFF'), plate(width, height, 20));
  // Both texts are placed from the split, so they move with the height. At 128 the number is
  // centred at -21.76 in the blue part, and the words at 40.32, halfway between the split and the
  // lower edge.
  return stack(
    rim(width, height, 20, { line: 6, shadow: 0 }),
    fill(plate(width, height, 20), C.blue),
    lower,
    at(lettered(`${age}+`, width * 0.46, letterInk(C.blue), 5), 0, split - height * 0.3),
    at(words('适龄提示', width * 0.2), 0, (split + height / 2) / 2),
  );
}

/** Short arcs beside a ringing clock. */
function ringing(): Drawing {
  // Both arcs bow to the right and are centred on y = 0. The origin is at the ends of the inner
  // one, not in the middle of the drawing, which matters when it is placed next to a clock.
  return line('M0,-46q20,46 0,92M32,-62q28,62 0,124', C.red, 10);
}

/**
 * Shaft and head are two strokes of one path, so rod gets them together and they share one outline
 * setting. The shaft ends at 20, just short of the tip at 22.
 */
function arrow(): Drawing {
  const path = 'M-26,0h46M4,-18l18,18l-18,18';
  return rod(path, C.orange);
}

/** A tick in its box, and the box alone. */
const checkBox = (ticked: boolean): Drawing =>
  stack(
    fill(plate(54, 54, 12), INK),
    fill(plate(44, 44, 8), '#FFFFFF'),
    ticked && line('M-12,0l10,12l18,-24', C.green, 10),
  );

/**
 * Gives a prop the rim of 7 that entries calling prop or thing directly do not ask for. A negative
 * turn leans it the other way.
 */
const prize = (icon: string, size: number, turn = 0) => prop(icon, size, { rim: 7, turn });

/** What every popup needs, and the one after each win. */
export const popups: Recipes = {
  'panel-orange': frame(FRAMES.orange),
  'panel-blue': frame(FRAMES.blue),
  'panel-purple': frame(FRAMES.purple),
  'panel-terror': frame('#8F6BE8', '#F4EEFF'),
  'panel-teal': frame('#4FCBBE', '#DFF5EA'),
  'ribbon-red': title(C.red),
  'ribbon-blue': title(C.blue),
  'ribbon-purple': title(C.purple),
  'ribbon-terror': title('#7A55D8'),
  'ribbon-orange': title(C.orange),
  close: stack(button(76, 74, C.red), at(signOn(C.red, 'x-bold', 46), 0, -5)),
  'picture-frame': stretching(pictureFrame(80, 80), 80, 80, 30),
  scroll: stretching(sheet(80, 80, '#FFFDF6', { radius: 20, line: 4, shadow: 0 }), 80, 80, 28),

  // Signs on buttons; the film also stands before labels.
  'sign-film': signOn(C.orange, 'film-slate-fill', 58),
  'sign-film-yellow': signOn(C.yellow, 'film-slate-fill', 58),
  'sign-film-purple': signOn(C.purple, 'film-slate-fill', 40),
  'sign-home-win': signOn(C.blue, 'house-fill', 62),
  'sign-restart-win': signOn(C.purple, 'arrow-clockwise-bold', 62),
  'sign-share': signOn(C.pink, 'share-fat-fill', 62),
  'sign-help': signOn(C.green, 'share-fat-fill', 56),
  'sign-modes': signOn(C.teal, 'squares-four-fill', 62),
  'sign-no-ads': signOn(C.orange, 'prohibit-fill', 54),
  'sign-unlock-all': signOn(C.green, 'lock-open-fill', 54),
  'sign-debug': signOn(C.purple, 'bug-fill', 54),
  'sign-clear': signOn(C.red, 'trash-fill', 54),

  // Win.
  'star-large': star(178),
  star: star(136),
  'star-small': star(98),
  'star-grey': star(98, false),
  photo: stretching(photoFrame(80, 80), 104, 104, 34),
  'photo-text': stretching(at(photoFrame(80, 80, 44), 0, -22), 104, 148, { left: 34, top: 34, right: 34, bottom: 78 }),
  confetti: fill(roundRect(-9, -5, 18, 10, 3), '#FFFFFF'),
  trophy: thing('trophy', 108),
  popper: prop('party-popper', 116),
  'check-box': checkBox(false),
  'check-box-ticked': checkBox(true),
  tick: rightMark(60),

  // Fly to their counters.
  coin: thing('coin', 62),
  'key-prize': prize('key', 92),
  'lightning-prize': prize('high-voltage', 92),
};

/** What single popups show. */
export const treats: Recipes = {
  // What is won, and what it costs.
  'key-large': prize('key', 160, -10),
  'lightning-large': prize('high-voltage', 158, -6),
  gift: prize('wrapped-gift', 146),
  'gift-small': thing('wrapped-gift', 100),
  'clapper-small': thing('clapper-board', 100),
  clapper: prop('clapper-board', 128, { turn: -6 }),
  'lock-open': prize('unlocked', 112, -10),
  'lock-key': prize('locked-with-key', 116, 8),
  bulb: prize('light-bulb', 100, 14),
  clock: prop('alarm-clock', 150),
  'clock-ringing': ringing(),
  sparkles: prop('sparkles', 54),
  calendar: prop('tear-off-calendar', 124, { turn: -6 }),
  arrow: arrow(),
  step: step(false),
  'step-done': stack(step(true), at(tickDisc(26), 40, 38)),
  battery: battery(),
  'battery-charge': charge(),
  awning: awning(),
  'age12-wide': ageMark(12, 124, 118),
  'age16-wide': ageMark(16, 124, 118),

  // Settings.
  music: emblem('music-notes-fill', 86, C.pink),
  sounds: emblem('speaker-high-fill', 86, C.orange),
  'switch-on': switchTrack(136, 70, true),
  'switch-off': switchTrack(136, 70, false),
  'switch-handle': switchHandle(60),
  note: prize('musical-note', 84, -12),
  notes: prize('musical-notes', 96, 10),

  // Steps of the sidebar reward.
  'step-home': emblem('house-fill', 98, C.blue),
  'step-sidebar': emblem('sidebar-simple-fill', 98, C.purple),
  'step-play': emblem('game-controller-fill', 98, C.orange),
  number: stack(fill(ellipse(0, 0, 23), INK), fill(ellipse(0, 0, 18), C.yellow)),

  // Guests of single popups.
  ghost: prop('ghost', 250),
  'ghost-small': prop('ghost', 110),
  bat: prop('bat', 110),
  spider: prop('spider', 70),
  candle: prop('candle', 84),
  heart: prize('red-heart', 92),
  shield: prize('shield', 150),
  sos: prize('sos-button', 104),
  wand: prize('magic-wand', 110),
  palette: prize('artist-palette', 120, -10),
  brush: prize('paintbrush', 110),
  hand: prop('backhand-index-pointing-up', 104, { turn: -24 }),
};
