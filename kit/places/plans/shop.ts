/** A small supermarket. */

import { at, C, WOOD } from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { floor, wall } from '../surfaces.ts';
import { hung, on, onFloor, onTop, type Plan } from './plan.ts';

/** A small supermarket: full shelves, a till, a freezer. */
const shop: Plan = {
  wall: '#FFE3C2',
  pattern: 'plain',
  floor: '#D8DDEA',
  accent: C.green,
  // Takes its colours from the plan's own fields and returns groups of named drawings. Unlike the
  // plans that read `signs`, the posters' words are fixed here, so a level can't change them
  // through this method.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent }) => {
    // Turns pairs of name and size into goods with `on`, hands them to one shelf and sets that
    // shelf at `x`, `y`. The order of the pairs is the order in which the shelf gets its goods.
    // The three boards at x 168 step down by 96 (-296, -200, -104), so goods much taller than the
    // 64 used there would come close to the board above.
    const board = (things: [string, number][], x: number, y: number, width = 260) =>
      at(
        F.shelf(
          things.map(([name, size]) => on(name, size)),
          { width, colour: '#B9C6DC' },
        ),
        x,
        y,
      );
    // Heights of things follow by hand from the furniture: the counter stands at y 60 and is 150
    // high, so till, bell, lollipop and fish share y -90; the fridge stands at 44 and is 340 high,
    // which puts the cat at -296. Nothing computes this, so whoever moves or resizes a piece must
    // move what stands on it too.
    return {
      back: [
        wall(frame, colour, pattern),
        floor(frame, tiles, 'check'),
        at(F.awning(1060, accent, '#FFF9EE', 46), 500, -462),
      ],
      furniture: {
        upperShelf: board(
          [
            ['honey-pot', 54],
            ['canned-food', 54],
            ['jar', 56],
            ['salt', 52],
            ['canned-food', 54],
          ],
          168,
          -296,
          290,
        ),
        middleShelf: board(
          [
            ['bread', 60],
            ['croissant', 58],
            ['baguette-bread', 64],
            ['cookie', 50],
          ],
          168,
          -200,
          290,
        ),
        lowerShelf: board(
          [
            ['lotion-bottle', 56],
            ['soap', 48],
            ['roll-of-paper', 54],
            ['sponge', 50],
          ],
          168,
          -104,
          290,
        ),
        fridge: at(F.fridge({ width: 160, height: 340, open: false, colour: '#BDE6F5' }), 900, 44),
        fruit: board(
          [
            ['watermelon', 60],
            ['pineapple', 66],
            ['grapes', 56],
            ['tangerine', 48],
          ],
          640,
          -262,
          280,
        ),
        counter: at(F.counter({ width: 330, height: 150, colour: accent }), 640, 60),
      },
      things: {
        till: onTop('ph:cash-register', 88, 716, -90, { tint: C.red }),
        bell: onTop('bellhop-bell', 42, 640, -90),
        lollipop: onTop('lollipop', 54, 592, -90),
        sale: at(F.poster('今日特价', { width: 150, height: 76, turn: -4 }), 404, -340),
        half: at(F.poster('半价', { width: 84, height: 54, colour: C.orange, turn: 6 }), 412, -250),
        fish: onTop('fish', 56, 530, -90),
        cat: onTop('cat', 78, 900, -296),
        camera: hung('video-camera', 56, 960, -404, { flip: true }),
        basket: onFloor('basket', 86, 330, 92),
        eggplant: onTop('eggplant', 56, 330, 40),
        trolley: onFloor('shopping-cart', 140, 84, 142),
        ducks: onTop('duck', 54, 84, 44),
        crate: at(F.carton({ width: 110, height: 62, colour: WOOD.floor }), 216, 190),
        cabbage: onTop('leafy-green', 62, 200, 132),
        tomato: onTop('tomato', 42, 246, 132),
        crab: onFloor('crab', 62, 430, 206),
        money: onFloor('yen-banknote', 56, 560, 226, { turn: 10 }),
        melon: onFloor('melon', 66, 862, 150),
        pumpkin: onFloor('jack-o-lantern', 78, 936, 190),
        dog: onFloor('dog', 92, 762, 214, { flip: true }),
        sausage: onTop('hot-dog', 50, 700, 228),
      },
    };
  },
};

/**
 * The key is what an importer sees, so renaming it changes the plan's name for the outside, while
 * the constant can be renamed freely.
 */
export default { shop };
