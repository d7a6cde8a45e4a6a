/** Crops in rows to the horizon. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  gradient,
  line,
  mix,
  path,
  rod,
  shade,
  stack,
} from '../../draw/index.ts';
import { cottage } from '../buildings.ts';
import { hill, tree } from '../outdoors.ts';
import { earth, sunshine } from '../paving.ts';
import { skyNow } from '../time.ts';
import { underSnow } from '../weather.ts';
import { type Plan, strewn } from './plan.ts';
import { LAND, sky } from './shared.ts';

/** Rows of plants that run to the horizon, in a colour of their own; water stands between them when `wet`. */
function rows(colour: string, soil: string, down: number, wet = false): Drawing {
  // Scales x about the centre 500, so that every edge points at one vanishing point at y -70. At y
  // 0 the factor is 1 and x stays as it is; at y 150 it is 220 / 70, about 3.14, so 546 lands near
  // 645.
  const far = (x: number, y: number) => 500 + (x - 500) * ((y + 70) / 70);
  // The 25 strips are joined into one path string, so the whole crop is painted by a single fill.
  const lines = Array.from({ length: 25 }, (_, i) => {
    // Strip 12 starts at the centre, 500; strips 0 and 24 start at -52 and 1052, past both sides
    // of the 1000 wide picture. Each is 25 wide at the top, which leaves 21 of soil before the
    // next.
    const x = 500 + (i - 12) * 46;
    // The top edge at y -20 takes x unscaled and only the bottom edge goes through `far`. With
    // `down` 150 a strip that is 25 wide at the top is about 79 wide at the bottom.
    return path`M${x},-20L${far(x, down)},${down}L${far(x + 25, down)},${down}L${x + 25},-20z`;
  }).join('');
  // Soil must come first, since the strips leave it showing between them. The gradient comes last
  // and tints strips and soil alike from y -20 to 50, fading from a darker crop colour at half
  // strength to nothing.
  return stack(
    fill(path`M0,-20h1000V${down}H0z`, wet ? mix(soil, skyNow().low, 0.7) : soil),
    fill(lines, underSnow(colour, 0.7)),
    fill(
      path`M0,-20h1000v70H0z`,
      gradient([
        [shade(colour, 0.3), 0.5],
        [colour, 0],
      ]),
    ),
  );
}

interface Crop {
  colour: string;
  soil: string;
  /** What stands in the first rows, by icon. */
  plant: string;
  /**
   * Left out for dry crops; the undefined then reaches `rows`, whose default turns it into false.
   */
  wet?: boolean;
}

/**
 * The key union is closed, so a new crop needs its name there, an entry here and a line of its own
 * in the default export.
 */
const CROPS: Record<'rice' | 'wheat' | 'rape' | 'melons', Crop> = {
  rice: { colour: '#7CCB5E', soil: '#8FBFD9', plant: 'seedling', wet: true },
  wheat: { colour: '#F0C24E', soil: '#C99A5A', plant: 'sheaf-of-rice' },
  rape: { colour: '#FFDB4A', soil: '#7CB85A', plant: 'blossom' },
  melons: { colour: '#6CB95A', soil: '#B98A5E', plant: 'watermelon' },
};

/** Crops in rows to the horizon, with a path before them; the first plants are named 'crop1' to 'crop6'. */
const field = ({ colour, soil, plant, wet }: Crop): Plan => ({
  ...LAND,
  // The sky and hills are asked for on each draw, so they follow `skyNow()`. The rows end at y 150
  // and the earth starts at 140, which hides their lower edge. Crop plants alternate between y 126
  // and 138 by index. `strewn` returns a record, so a single item goes in under a throwaway key
  // and is taken out again.
  draw: ({ frame, floor: way, accent }) => ({
    back: [
      sky(frame),
      hill(
        [
          [-20, -70],
          [240, -130],
          [520, -60],
          [780, -140],
          [1020, -70],
        ],
        0,
        mix('#8FC0B0', skyNow().low, 0.4),
      ),
      hill(
        [
          [-20, -30],
          [320, -60],
          [680, -26],
          [1020, -56],
        ],
        0,
        '#9ADB7A',
      ),
      at(cottage({ width: 150, height: 90 }), 770, -30, { scale: 0.8 }),
      at(tree({ size: 0.44 }), 860, -26),
      rows(colour, soil, 150, wet),
      at(earth({ down: frame.down - 136 }, way), 0, 140),
      line('M-10,142Q260,130 520,144T1010,138', shade(way, 0.3), 6),
      sunshine({ up: 0, down: frame.down }, { from: 340, to: 860 }),
    ],
    furniture: {
      tree: at(tree({ size: 1.2, colour: '#58B85C' }), 90, 156),
      scarecrow: at(scarecrow(accent), 700, 96),
      ...Object.fromEntries(
        [230, 330, 440, 560, 820, 930].map((x, i) => [
          `crop${i + 1}`,
          strewn({ p: [plant, 74, x, 126 + (i % 2) * 12] }).p as Drawing,
        ]),
      ),
      cart: strewn({ c: ['tractor', 150, 880, 226] }).c as Drawing,
    },
    things: strewn({
      kite: ['kite', 80, 330, -320, 14],
      crow: ['black-bird', 48, 752, -72],
      crow2: ['black-bird', -44, 600, -180],
      heron: ['flamingo', 90, 500, 70],
      frog: ['frog', 46, 390, 172],
      ox: ['water-buffalo', 140, 180, 236],
      hat: ['womans-hat', 56, 300, 200],
      thermos: ['teapot', 52, 470, 206],
      basket: ['basket', 76, 560, 222],
      sickle: ['axe', 62, 660, 226, 30],
      mouse: ['mouse', 44, 380, 236],
      snake: ['snake', 66, 740, 196],
      boots: ['womans-boot', 54, 40, 232],
      ladybird: ['lady-beetle', 38, 620, 176],
      snail: ['snail', 42, 460, 240],
      butterfly: ['butterfly', 46, 420, -60],
      plane: ['small-airplane', 64, 150, -380],
      radio: ['radio', 48, 130, 164],
    }),
  }),
});

/** A scarecrow with somebody's old shirt; origin at its foot. */
function scarecrow(colour: string): Drawing {
  // Later shapes cover earlier ones: the shirt hides the crossbar's middle, and the head, centred
  // at y -190, hides the top of the pole, which ends at that same height. The hat has to follow
  // the head for its brim to cross the brow.
  return stack(
    rod('M0,0V-190M-78,-136H78', '#C98A4E', 8),
    cel('M-70,-154H70V-122H36L30,-54H-30L-36,-122H-70z', colour, {
      inside: line('M0,-150V-60', shade(colour, 0.3), 4),
    }),
    line('M-72,-150l-12,-8M-74,-138h-14M-72,-128l-12,8M72,-150l12,-8M74,-138h14M72,-128l12,8', '#E9C35A', 6),
    cel(ellipse(0, -190, 31, 29), '#F6E3C4'),
    fill(ellipse(-10, -194, 4, 5) + ellipse(10, -194, 4, 5), '#3D2436'),
    line('M-12,-178l5,4l5,-4l5,4l5,-4', '#3D2436', 3.5),
    cel('M-54,-206Q0,-222 54,-206L26,-214L14,-250H-14L-26,-214z', '#E9BE5A'),
  );
}

export default {
  'field.rice': field(CROPS.rice),
  'field.wheat': field(CROPS.wheat),
  'field.rape': field(CROPS.rape),
  'field.melons': field(CROPS.melons),
};
