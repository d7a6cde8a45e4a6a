/** A river with steps for washing, and a lotus pond. */
import { at, cel, type Drawing, light, mix, path, stack } from '../../draw/index.ts';
import { cottage, fence } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { hill, skyline, tree } from '../outdoors.ts';
import { WIDTH } from '../surfaces.ts';
import { glow, skyNow } from '../time.ts';
import { sky } from './nature.ts';
import { bank, GREEN, openWater, SHORE, wading } from './openWater.ts';
import type { Plan } from './plan.ts';
import { strewn } from './strewn.ts';

/** A river with willows and steps for washing; small white houses on the other side. */
export const river: Plan = {
  ...GREEN,
  // The back is ordered from far to near. The far hill is mixed with the low sky colour of the
  // moment, so it pales or darkens with the sky, and the water comes last because the nearer hill,
  // the houses and the tree reach a little past `SHORE.far` and need their feet covered. The two
  // glows use the houses' x, 420 and 610. The cat's y of 152 is the rock's 190 less 38, the height
  // of its lighter stone, so the two move together.
  draw: ({ frame, wall: far, floor: grass }) => ({
    back: [
      sky(frame),
      hill(
        [
          [-20, -170],
          [240, -270],
          [520, -180],
          [800, -290],
          [1020, -200],
        ],
        -60,
        mix('#7CB8A8', skyNow().low, 0.4),
      ),
      hill(
        [
          [-20, -120],
          [300, -142],
          [700, -118],
          [1020, -140],
        ],
        SHORE.far + 10,
        far,
      ),
      at(cottage({ width: 190, height: 130, roof: '#6E7FA8' }), 420, SHORE.far + 2, { scale: 0.8 }),
      at(cottage({ width: 230, height: 150, colour: '#FFF9F0', roof: '#5F6E98' }), 610, SHORE.far + 4, { scale: 0.8 }),
      at(tree({ size: 0.6 }), 780, SHORE.far + 2),
      openWater(),
    ],
    fixed: { water: wading(), bank: bank(frame, grass) },
    furniture: {
      willow: at(F.willow(), 150, 156),
      boat: at(F.rowingBoat({ roof: true }), 700, 30),
      reeds: at(F.reeds(6), 930, 142),
      steps: at(washingSteps(), 470, 176),
      rock: at(rocks(), 836, 190),
    },
    things: strewn({
      kingfisher: ['bird', 46, 912, 22],
      duck: ['duck', 62, 470, 44],
      duckling: ['baby-chick', 40, 410, 48],
      fish: ['fish', 56, 560, -10, -40],
      bottle: ['love-letter', 44, 330, 50, 14],
      tub: ['basket', 74, 400, 178],
      soap: ['soap', 42, 540, 170],
      rod: ['fishing-pole', 130, 700, 176],
      bucket: ['bucket', 62, 766, 214],
      cat: ['cat', -76, 850, 152],
      crab: ['crab', 52, 610, 236],
      shoes: ['running-shoe', 50, 300, 206],
      hat: ['womans-hat', 58, 238, 226],
      frog: ['frog', 46, 926, 232],
      kite: ['kite', 74, 860, -350, 20],
      heron: ['swan', 92, 300, 34],
      turtle: ['turtle', 62, 80, 232],
      snail: ['snail', 42, 436, 240],
      flower: ['tulip', 56, 40, 196],
      umbrella: ['closed-umbrella', 90, 196, 176, 10],
    }),
    lights: [at(glow(100), 420, -140), at(glow(110), 610, -140)],
  }),
};

/** Stone steps that lead into the water. */
function washingSteps(): Drawing {
  // Each step starts 22 lower than the one before but is 24 high, so it overlaps its neighbour by
  // 2 and no gap opens between them. The widths grow evenly about x 0: the first goes from 180 at
  // the top to 196 at the bottom, the second from 216 to 232. The long negative run has to stay
  // the top width plus 16, or the slanted sides stop matching. The last step ends at y 2, so the
  // origin is at the foot.
  return stack(
    [0, 1, 2].map((i) =>
      cel(path`M${-90 - i * 18},${-66 + i * 22}h${180 + i * 36}l8,24h${-196 - i * 36}z`, light('#B9BFD2', 0.1 * i), {
        line: 4,
        shift: [0, -7],
      }),
    ),
  );
}

/**
 * Two boulders, the lighter one overlapping the darker. Both are closed along y 0, so they stand
 * on the point where they are placed. The river and the pond both use them, and things sit on them
 * by fixed numbers, so a change of height here shows in both scenes.
 */
function rocks(): Drawing {
  return stack(
    cel('M-70,0Q-82,-40 -30,-52Q20,-60 30,-20L26,0z', '#A9AFC8'),
    cel('M0,0Q0,-34 36,-38Q74,-34 70,0z', '#BFC5DA'),
  );
}

/** A round pond full of lotus; ducks and frogs live in it. */
export const pond: Plan = {
  ...GREEN,
  // The same colour goes to `openWater` and to `wading`; change one alone and the two stretches of
  // water no longer match. The trees alternate by index between size 0.7 and 0.9 and between two
  // greens, and stand 8 higher than the fence, which is drawn after them and so passes in front.
  // The frog at 330, 18 belongs on the second lotus leaf at 330, 34, and bread and book lie 50
  // above the foot of the bench.
  draw: ({ frame, wall: far, floor: grass }) => ({
    back: [
      sky(frame),
      at(skyline(WIDTH, mix(skyNow().town, skyNow().low, 0.35), 2, 0.9), 0, -130),
      hill(
        [
          [-20, -150],
          [260, -178],
          [620, -150],
          [1020, -180],
        ],
        SHORE.far + 10,
        far,
      ),
      [70, 250, 760, 930].map((x, i) =>
        at(tree({ size: 0.7 + (i % 2) * 0.2, colour: i % 2 ? '#58B85C' : '#6CC95A' }), x, SHORE.far - 6),
      ),
      at(fence({ width: 340 }), 500, SHORE.far + 2),
      openWater('#4DBBC4'),
    ],
    fixed: { water: wading('#4DBBC4'), bank: bank(frame, grass) },
    furniture: {
      lotus1: at(F.lotusLeaf({ flower: true, width: 130 }), 190, -10),
      lotus2: at(F.lotusLeaf({ width: 150 }), 330, 34),
      lotus3: at(F.lotusLeaf({ flower: true }), 640, -26),
      lotus4: at(F.lotusLeaf({ width: 140, flower: true }), 800, 40),
      lotus5: at(F.lotusLeaf({ width: 90 }), 500, -50),
      willow: at(F.willow({ height: 400 }), 896, 166),
      bench: at(F.bench({ width: 220 }), 230, 186),
      stones: at(rocks(), 560, 166),
    },
    things: strewn({
      frog: ['frog', 50, 330, 18],
      mandarin: ['duck', 66, 440, 22],
      mandarin2: ['duck', -66, 520, 30],
      dragonfly: ['butterfly', 48, 680, -130],
      carp: ['tropical-fish', 50, 720, 56],
      swan: ['swan', 96, 90, 54],
      turtle: ['turtle', 58, 560, 118],
      bread: ['baguette-bread', 56, 200, 136],
      book: ['open-book', 50, 284, 136],
      camera: ['camera', 52, 400, 200],
      umbrella: ['umbrella', 90, 690, 206],
      cat: ['black-cat', 74, 760, 220],
      paper: ['sailboat', 56, 610, 50],
      ball: ['soccer-ball', 50, 470, 226],
      hedgehog: ['hedgehog', 56, 90, 226],
      mushroom: ['mushroom', 46, 36, 180],
      snail: ['snail', 42, 340, 234],
      bag: ['school-backpack', 62, 130, 190],
    }),
  }),
};
