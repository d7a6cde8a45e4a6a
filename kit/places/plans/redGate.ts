/** The great red gate. */

import { at, cel, framed, stack } from '../../draw/index.ts';
import { lantern } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { tree } from '../outdoors.ts';
import { flagstones, sunshine } from '../paving.ts';
import { WIDTH, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { type Plan, strewn } from './plan.ts';
import { LAND, sky } from './shared.ts';

/** The great red gate (opens: 'gate'), straight from the front; `goods` are the two picture guards on its doors, stone lions sit beside it. */
const redGate: Plan = {
  ...LAND,
  wall: '#E9C9C0',
  floor: '#C3BBCF',
  accent: '#D0413C',
  // The wall gets its own measure, 320 up and 0 down, in place of the frame, so sky and treetops
  // stay visible above it. Trees come before the wall in `back`, which hides their feet at -230
  // and -240. Cat and crow stand at -322 because the wall ends at -320; a new wall height moves
  // them and the coping too. Each lantern shares its x with a glow 40 lower. `goods` go to the
  // gate as they come, and without a first sign the gate reads '平安'.
  draw: ({ frame, wall: colour, floor: stones, accent, leaf, goods, signs }) => ({
    back: [
      sky(frame),
      at(tree({ size: 1.3, colour: '#58B85C' }), 110, -230),
      at(tree({ size: 1.2 }), 900, -240),
      wall({ up: 320, down: 0 }, colour, 'brick'),
      framed(stack(cel('M-20,-318H1020V-286H-20z', '#5F8F7A', { shift: [0, -8] })), 0, -324, WIDTH, 44),
      flagstones(frame, stones),
      sunshine({ up: 300, down: frame.down }),
    ],
    furniture: {
      gate: at(F.redGate({ leaf: leaf('gate'), colour: accent, text: signs[0] ?? '平安', guards: goods }), 500, 40),
      lionLeft: at(F.stoneLion(), 176, 96),
      lionRight: at(F.stoneLion(), 824, 96, { flip: true }),
      lanternLeft: at(lantern({ size: 72, label: '福' }), 262, -270),
      lanternRight: at(lantern({ size: 72, label: '福' }), 738, -270),
    },
    things: strewn({
      cat: ['cat', 70, 330, -322],
      crow: ['black-bird', 44, 690, -322],
      sparrow: ['bird', 40, 176, -158],
      broom: ['broom', 150, 940, 84, 8],
      drum: ['long-drum', 84, 60, 96],
      cabbage: ['leafy-green', 54, 300, 110],
      scroll: ['scroll', 60, 380, 160, 10],
      firecracker: ['firecracker', 60, 620, 160],
      envelope: ['red-envelope', 46, 560, 196, -10],
      umbrella: ['closed-umbrella', 90, 680, 116, 8],
      shoe: ['mans-shoe', 48, 440, 206],
      dog: ['dog', 76, 280, 216],
      bone: ['bone', 44, 350, 232, 20],
      mooncake: ['moon-cake', 46, 490, 232],
      ball: ['yarn', 46, 760, 206],
      tangerine: ['tangerine', 40, 640, 234],
      rooster: ['rooster', -76, 880, 216],
      stool: ['chair', 96, 90, 220],
      tea: ['fluent:teapot', 48, 180, 226],
      mouse: ['mouse', 42, 720, 238],
      snail: ['snail', 40, 420, 240],
    }),
    lights: [at(glow(190, '#FF9B5C'), 262, -230), at(glow(190, '#FF9B5C'), 738, -230)],
  }),
};

/**
 * The key is the name under which an importer finds the plan, so renaming the constant in this
 * shorthand renames the key too.
 */
export default { redGate };
