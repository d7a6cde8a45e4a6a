/** The yard of a farm house. */

import { at, cel, type Drawing, ellipse, fill, line, mix, stack } from '../../draw/index.ts';
import { cottage, lantern, well } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { hill, tree } from '../outdoors.ts';
import { earth, sunshine } from '../paving.ts';
import { wall } from '../surfaces.ts';
import { glow, skyNow } from '../time.ts';
import { type Plan, strewn } from './plan.ts';
import { LAND, sky } from './shared.ts';

/** The yard of a farm house behind its wall: house, one tree (persimmon, apricot or snow by its colour `accent`), well, hen house, a table that can be laid. */
const countryYard: Plan = {
  ...LAND,
  wall: '#FFF0DC',
  accent: '#F2A25A',
  // Everything in `back` goes from far to near. The hills mix in the low colour of the present
  // sky, read at each drawing, so they change with it. The yard wall gets its own extent of 170 up
  // and none down instead of the frame; the coping from -176 to -162 covers its upper edge. The
  // door follows the house because it is painted onto it. Teapot and melon at 98 belong to the
  // table with its foot at 206. `strewn` is spread last in `things`, so a name repeated there
  // would replace the corn or the lantern.
  draw: ({ frame, wall: plaster, floor: soil, accent, leaf }) => ({
    back: [
      sky(frame),
      hill(
        [
          [-20, -260],
          [240, -350],
          [560, -270],
          [820, -360],
          [1020, -280],
        ],
        -100,
        mix('#8FC0B0', skyNow().low, 0.4),
      ),
      wall({ up: 170, down: 0 }, mix(plaster, '#E0B48A', 0.5), 'stone'),
      fill('M0,-176h1000v14h-1000z', '#8A6E8E'),
      earth(frame, soil),
      sunshine({ up: 0, down: frame.down }, { from: 220, to: 700 }),
    ],
    furniture: {
      house: at(cottage({ width: 320, height: 236, colour: plaster }), 500, 10),
      door: at(F.houseDoors({ width: 100, height: 150, leaf: leaf('door'), colour: '#B5563F' }), 506, 12),
      tree: at(tree({ size: 1.3, colour: accent }), 170, 60),
      well: at(well(), 830, 84),
      henHouse: at(henHouse(), 930, 190),
      table: at(F.squareTable({ width: 230, height: 104 }), 470, 206),
      stoolLeft: at(F.stool({ colour: '#C98A4E' }), 296, 208),
      stoolRight: at(F.stool({ colour: '#C98A4E' }), 640, 208),
    },
    things: {
      corn: at(cornString(), 330, -150),
      corn2: at(cornString('#E5453A'), 668, -150),
      lantern: at(lantern({ size: 44 }), 500, -196),
      ...strewn({
        rooster: ['rooster', 84, 930, 84],
        hen: ['chicken', 62, 780, 210],
        chick: ['baby-chick', 38, 728, 222],
        chick2: ['baby-chick', 36, 700, 232],
        egg: ['egg', 34, 850, 224],
        cat: ['cat', 72, 500, -300],
        dog: ['dog', 80, 100, 190],
        pig: ['pig', 110, 60, 110],
        tea: ['fluent:teapot', 52, 440, 98],
        melon: ['watermelon', 52, 530, 98],
        broom: ['broom', 140, 390, 50, -8],
        pumpkin: ['jack-o-lantern', 62, 250, 90],
        basket: ['basket', 74, 200, 226],
        persimmon: ['tangerine', 40, 140, 236],
        goose: ['goose', -84, 710, 90],
        bucket: ['bucket', 58, 890, 96],
        mouse: ['mouse', 42, 560, 236],
        sheaf: ['sheaf-of-rice', 78, 610, 30],
        snail: ['snail', 40, 380, 238],
      }),
    },
    lights: [at(glow(170, '#FFC470'), 500, -90), at(glow(90, '#FF9B5C'), 500, -170)],
  }),
};

/**
 * Origin in the middle of its foot: the walls run from -74 to 74 and stand on y 0, so the place
 * given to `at` is where it touches the ground.
 */
function henHouse(): Drawing {
  // The dark hole lies over the planks, 7 above the ground at its lowest, since its middle is at
  // -34 and it reaches 27 down. The roof comes last: it starts at -70, 4 below the top of the
  // walls at -74, which hides their edge, and juts out 18 on either side.
  return stack(
    cel('M-74,0V-74H74V0z', '#C98A4E', { inside: line('M-74,-36H74M-30,-74V0M30,-74V0', '#9A6540', 4) }),
    cel(ellipse(0, -34, 24, 27), '#4A3040', { line: 4 }),
    cel('M-92,-70L0,-124L92,-70z', '#E5674F'),
  );
}

/** Cobs or chillies on a string; origin where it hangs. */
function cornString(colour = '#FFC93A'): Drawing {
  // Four pairs, each 22 below the last, with the right cob 8 lower than the left: the left ones
  // hang at 22, 44, 66 and 88, the right ones at 30, 52, 74 and 96. The last is at the end of the
  // string, so a fifth pair needs a longer one. A cob is 40 tall, more than the step, so each pair
  // overlaps the one above it. The string comes first and disappears behind the cobs.
  return stack(
    line('M0,0V96', '#8A5A3C', 5),
    [0, 1, 2, 3].map((i) =>
      stack(
        at(cel(ellipse(0, 0, 8, 20), colour, { line: 3.5 }), -13, 22 + i * 22, { turn: 24 }),
        at(cel(ellipse(0, 0, 8, 20), colour, { line: 3.5 }), 13, 30 + i * 22, { turn: -24 }),
      ),
    ),
  );
}

export default { countryYard };
