/** A workshop. */

import { at } from '../../draw/index.ts';
import { note } from '../../props/paper.ts';
import * as F from '../furniture/index.ts';
import { lampsBurn } from '../setting.ts';
import { floor, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { on, onFloor, onTop, type Plan } from './plan.ts';

/**
 * 'hammer' and 'paintbrush', the two names handed to `F.toolWall` beside this list, must also
 * stand in it. The same two props lie on the floor as the things `hammer` and `brush`, so a change
 * to one of the three places calls for a look at the others.
 */
const TOOLS = [
  'hammer',
  'wrench',
  'screwdriver',
  'carpentry-saw',
  'axe',
  'pick',
  'scissors',
  'straight-ruler',
  'magnet',
  'paintbrush',
];

/** Bench, vice, a wall where each tool has its outline; what is being repaired ('work', or `goods[0]`) takes the middle. */
const workshop: Plan = {
  wall: '#D9C3A0',
  pattern: 'brick',
  floor: '#B0A3AE',
  accent: '#E5825F',
  // Positions are absolute and nothing ties one to another: radio, tea and cat share y -106 over
  // the bench and stay behind if the bench is moved. The cord alone follows the frame, as it takes
  // up whatever lies between the lamp at -476 and the ceiling: 84 for an `up` of 560. `lampsBurn`
  // and `glow` read the current setting, so this has to run inside `within` for the hour to count.
  // Of `goods` only the first is used, and without it a scooter takes the same spot.
  draw: ({ frame, wall: colour, pattern, floor: stone, accent, goods }) => ({
    back: [wall(frame, colour, pattern), floor(frame, stone, 'tile')],
    fixed: { window: at(F.window({ width: 190, height: 130 }), 160, -340) },
    furniture: {
      tools: at(F.toolWall(TOOLS, ['hammer', 'paintbrush']), 520, -330),
      bench: at(F.workbench({ width: 480 }), 400, 30),
      shelf: at(
        F.pigeonholes({
          columns: 2,
          rows: 4,
          cell: [88, 84],
          colour: '#9FB0C6',
          goods: ['nut-and-bolt', 'gear', 'light-bulb', 'battery', 'locked', 'link', 'electric-plug', 'mouse-trap'].map(
            (name) => on(name, 50),
          ),
        }),
        884,
        30,
      ),
      lamp: at(F.pendant({ on: lampsBurn(), colour: accent, cord: frame.up - 476 }), 770, -476),
      work: goods[0] ? at(goods[0], 520, 180) : onFloor('motor-scooter', 220, 520, 180),
    },
    things: {
      vice: onTop('banana', 42, 574, -140),
      radio: onTop('radio', 60, 240, -106),
      tea: onTop('hot-beverage', 42, 320, -106),
      cat: onTop('cat', 76, 420, -106),
      rule: at(note(['先骂', '再修'], { width: 74, height: 78, turn: -5 }), 310, -250),
      clock: at(F.clock({ size: 66, hour: 12 }), 320, -410),
      toaster: onFloor('toolbox', 84, 250, 120),
      tyre: onFloor('wheel', 90, 750, 110),
      oil: onFloor('oil-drum', 92, 70, 110),
      hammer: onFloor('hammer', 54, 400, 214, { turn: 30 }),
      brush: onFloor('paintbrush', 50, 640, 226, { turn: 70 }),
      robot: onFloor('robot', 78, 130, 200),
      nuts: onFloor('nut-and-bolt', 42, 330, 190),
      ladder: at(F.ladder({ height: 300, lean: 30 }), 24, 74),
      box: at(F.carton({ width: 110, height: 70 }), 900, 160),
      chick: onTop('hatching-chick', 48, 900, 92),
      broom: onFloor('broom', 140, 690, 70, { turn: 8 }),
      ufo: onFloor('flying-saucer', 84, 800, 226),
      mouse: onFloor('mouse', 44, 220, 244),
      cheese: onFloor('cheese-wedge', 38, 60, 240),
      goggles: onFloor('goggles', 48, 480, 246),
      clockBroken: onFloor('mantelpiece-clock', 60, 920, 244),
      glove: onFloor('gloves', 46, 710, 246),
    },
    lights: [at(glow(230), 770, -390)],
  }),
};

/**
 * Shorthand makes the constant's name the key, so renaming `workshop` changes what importers find.
 */
export default { workshop };
