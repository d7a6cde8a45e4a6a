/** A terrace above the clouds. */

import { at, cel, type Drawing, mix, path, rod, stack } from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { earth, meadow, sunshine } from '../paving.ts';
import { glow, skyNow } from '../time.ts';
import { type Plan, strewn } from './plan.ts';
import { bank, LAND, sky } from './shared.ts';

/** A terrace above the clouds with a rail, steps and a training hall whose front is open. */
const mountainTop: Plan = {
  ...LAND,
  floor: '#CFC9DC',
  draw: ({ frame, floor: stone }) => {
    // x is the middle of the mountain, y the height of its shoulders and w half its width at the
    // foot, which lies at y 40; y grows downwards, so summits are negative. The cap's control
    // point is 30 above the shoulders, so the curve rises by half of that: peak(180, -330, 190)
    // spans x -10 to 370 and tops out at -345.
    const peak = (x: number, y: number, w: number, tone: string) =>
      cel(
        path`M${x - w},40Q${x - w * 0.5},${y * 0.5} ${x - w * 0.16},${y}Q${x},${y - 30} ${x + w * 0.16},${y}Q${x + w * 0.4},${y * 0.4} ${x + w},40z`,
        tone,
        { line: 3.5, ink: mix(tone, '#4A5A6E', 0.5) },
      );
    // The list runs from far to near, and the sky's low colour weighs 0.4 and 0.5 in the high
    // peaks but 0.2 in the low one before them, so a reordering needs new weights. `strewn`
    // answers under the keys it is given, hence the one-entry record that turns the bell into
    // furniture.
    return {
      back: [
        sky(frame),
        peak(180, -330, 190, mix('#7FA8C9', skyNow().low, 0.4)),
        peak(640, -290, 170, mix('#8FB8C9', skyNow().low, 0.5)),
        bank(-150, mix('#FFFFFF', skyNow().low, 0.24), 200),
        peak(400, -170, 130, mix('#6FA89A', skyNow().low, 0.2)),
        bank(-60, mix('#FFFFFF', skyNow().low, 0.1), 120, 50),
        at(F.rail({ height: 70, colour: '#C9544A', step: 62 }), 500, 14),
        at(meadow({ down: 20 }, '#8CB87A'), 0, 0),
        at(earth({ down: frame.down }, stone), 0, 10),
        sunshine({ up: 0, down: frame.down }, { from: 300, to: 700 }),
      ],
      furniture: {
        hall: at(F.pavilion({ width: 430 }), 760, 66),
        pine: at(pine(), 110, 60),
        bell: strewn({ b: ['bell', 110, 760, -70] }).b as Drawing,
        mat: at(F.rug({ width: 330, height: 70, colour: '#C9544A' }), 420, 150),
        stone: at(F.stoneStool(), 250, 110),
      },
      things: strewn({
        crane: ['swan', 90, 560, -40],
        eagle: ['eagle', 74, 330, -300],
        monkey: ['monkey', 76, 120, -160],
        swords: ['crossed-swords', 76, 640, 40],
        drum: ['long-drum', 84, 890, 44],
        tea: ['fluent:teapot', 50, 250, 48],
        scroll: ['scroll', 60, 520, 206],
        brush: ['paintbrush', 56, 590, 216, 40],
        gourd: ['amphora', 64, 190, 196],
        hat: ['womans-hat', 56, 90, 200],
        broom: ['broom', 140, 950, 140, 10],
        bamboo: ['pine-decoration', 92, 40, 130],
        peach: ['peach', 46, 330, 206],
        cat: ['black-cat', 72, 700, 200],
        mushroom: ['mushroom', 44, 400, 232],
        boots: ['hiking-boot', 52, 800, 196],
        flag: ['triangular-flag', 70, 320, 70],
        turtle: ['turtle', 62, 880, 226],
        snail: ['snail', 40, 480, 240],
        bun: ['dumpling', 42, 640, 236],
      }),
      lights: [at(glow(230, '#FFC470'), 760, -60)],
    };
  },
};

/** A crooked pine of the mountains; origin at its foot. */
function pine(): Drawing {
  // A cushion of needles 2w wide with its ends at y; the middle of its top is 0.46w higher and its
  // underside sags by 0.1w. For w 84 at y -286 that is -324.64 and -277.6.
  const pad = (x: number, y: number, w: number) =>
    cel(
      path`M${x - w},${y}Q${x - w * 0.7},${y - w * 0.5} ${x},${y - w * 0.46}Q${x + w * 0.8},${y - w * 0.5} ${x + w},${y}Q${x},${y + w * 0.2} ${x - w},${y}z`,
      '#4F9A7A',
      { shift: [-6, -8] },
    );
  // Three strokes in one path: the trunk from the foot at 0,0, then two branches that start on it.
  // The branches end at 90,-170 and -80,-224, close to the middles of the first two pads below, so
  // a moved branch needs its pad moved too.
  const trunk = 'M0,0Q-26,-80 10,-140T-20,-270M8,-140Q50,-160 90,-170M-4,-200Q-50,-210 -80,-224';
  return stack(rod(trunk, '#9A6A50', 22), pad(96, -172, 66), pad(-76, -226, 60), pad(-12, -286, 84));
}

export default { mountainTop };
