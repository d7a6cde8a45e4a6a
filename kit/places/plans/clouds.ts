/** Clouds to stand on. */

import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  gradient,
  mix,
  rod,
  roundRect,
  stack,
} from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { cloud } from '../outdoors.ts';
import { setting } from '../setting.ts';
import { WIDTH } from '../surfaces.ts';
import { glow, skyNow } from '../time.ts';
import { type Plan, strewn } from './plan.ts';
import { bank, LAND, sky } from './shared.ts';

/** A floor of clouds that people stand in to the ankles: put them behind 'mist'. Doors, desks, a moon or a rainbow can stand on it. */
const clouds: Plan = {
  ...LAND,
  outdoors: 'air',
  floor: '#FFFFFF',
  // Sky and time are asked for inside `draw`, so the same plan changes colour with the setting.
  draw: ({ frame, floor: white }) => {
    const { high, low } = skyNow();
    const night = setting().time === 'night' || setting().time === 'dark';
    // The floor's white, tinted with violet at night and with the low sky colour by day. Shares
    // shrink towards the front, from 0.4 for the far bank to 0.04 for the mist, so near clouds
    // stay whitest.
    const soft = (share: number) => mix(white, night ? '#8E86D6' : low, share);
    // Harp and bell stand at 26 because the plinths at 120 are 90 high, which puts their tops at
    // 30. The mist is nine ellipses 126 apart and 180 wide, so they overlap without a gap, and
    // every second one sits 12 lower to make the edge uneven.
    return {
      back: [
        sky(frame),
        fill(
          'M0,-250h1000v300H0z',
          gradient([
            [mix(high, '#FFB9D6', 0.5), 0],
            [mix(low, '#FFD0E0', 0.6), 0.8],
          ]),
        ),
        at(cloud(soft(0.2)), 150, -190, { scale: 1.6 }),
        at(cloud(soft(0.3)), 880, -230, { scale: 1.3 }),
        bank(-70, soft(0.4), 120),
        bank(-6, soft(0.22), 300, 46),
      ],
      fixed: { floor: bank(70, soft(0.08), frame.down, 10) },
      furniture: {
        gate: at(heavenGate(), 500, 30),
        pillarLeft: at(F.plinth({ width: 90, height: 90 }), 170, 120),
        pillarRight: at(F.plinth({ width: 90, height: 90 }), 830, 120),
      },
      things: strewn({
        harp: ['harp', 96, 830, 26],
        bell: ['bellhop-bell', 54, 170, 26],
        star: ['glowing-star', 64, 300, -300],
        star2: ['star', 46, 700, -350],
        moon: ['crescent-moon', 90, 130, -330],
        rainbow: ['rainbow', 170, 830, -180],
        plane: ['airplane', 64, 540, -390],
        balloon: ['balloon', 70, 400, -330],
        dove: ['dove', 50, 640, -220],
        slippers: ['thong-sandal', 46, 420, 140],
        ladder: ['ladder', 120, 300, 130, 10],
        bed: ['couch-and-lamp', 120, 90, 216],
        kite: ['kite', 70, 930, -380, 20],
        umbrella: ['umbrella', 84, 720, 190],
        key: ['old-key', 54, 560, 170, 40],
        cat: ['cat', 76, 250, 216],
        peach: ['peach', 54, 640, 212],
        scroll: ['scroll', 60, 360, 222],
        phone: ['telephone', 60, 860, 222],
        sheep: ['ewe', 84, 480, 224],
        mail: ['envelope', 44, 780, 150, -10],
        broom: ['broom', 120, 940, 200, 14],
      }),
      front: {
        mist: framed(
          fill(Array.from({ length: 9 }, (_, i) => ellipse(i * 126, 268 + (i % 2) * 12, 90, 44)).join(''), soft(0.04), {
            opacity: 0.92,
          }),
          0,
          220,
          WIDTH,
          90,
        ),
      },
      lights: [at(glow(260, '#FFE0A0'), 500, -120)],
    };
  },
};

/** Two pillars and an arch of stars. */
function heavenGate(): Drawing {
  // `x` is the pillar's middle. Head and foot are painted after the shaft and hide its ends.
  const pillar = (x: number) =>
    stack(
      cel(roundRect(x - 20, -220, 40, 226, 8), '#FFF0C9'),
      cel(roundRect(x - 30, -240, 60, 24, 8), '#FFD95E'),
      cel(roundRect(x - 30, -14, 60, 22, 8), '#FFD95E'),
    );
  // The arch starts at -240, the top of both pillars, and goes last to lie over them. Its control
  // point is at -380, but the curve rises only halfway there, to -310.
  return stack(pillar(-150), pillar(150), rod('M-150,-240Q0,-380 150,-240', '#FFD95E', 17, { line: 5 }));
}

/**
 * The shorthand makes the constant's name the key, so renaming `clouds` renames the place as well.
 */
export default { clouds };
