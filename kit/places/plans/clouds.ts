/** Clouds to stand on, and a terrace above them. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  framed,
  gradient,
  line,
  mix,
  path,
  roundRect,
  stack,
} from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { cloud } from '../outdoors.ts';
import { earth, meadow, sunshine } from '../paving.ts';
import { setting } from '../setting.ts';
import { WIDTH } from '../surfaces.ts';
import { glow, skyNow } from '../time.ts';
import { LAND } from './fields.ts';
import { sky } from './nature.ts';
import type { Plan } from './plan.ts';
import { strewn } from './strewn.ts';

/** A bank of clouds over the whole width whose upper edge lies at `y`. */
function bank(y: number, colour: string, high: number, shift = 0): Drawing {
  const lobes = Array.from({ length: 11 }, (_, i) => {
    const x = i * 100 + shift;
    return ellipse(x, y + 30 + ((i * 37) % 20), 84, 48 + ((i * 23) % 18));
  }).join('');
  return framed(
    stack(
      line(lobes, mix(colour, '#8E86C0', 0.4), 9),
      fill(lobes, colour),
      fill(path`M0,${y + 40}H1000V${y + high}H0z`, colour),
      fill(Array.from({ length: 8 }, (_, i) => ellipse(i * 140 + 60 + shift, y + 20, 40, 12)).join(''), '#FFFFFF', {
        opacity: 0.7,
      }),
    ),
    0,
    y - 30,
    WIDTH,
    high + 30,
  );
}

/** A floor of clouds that people stand in to the ankles: put them behind 'mist'. Doors, desks, a moon or a rainbow can stand on it. */
export const clouds: Plan = {
  ...LAND,
  outdoors: 'air',
  floor: '#FFFFFF',
  draw: ({ frame, floor: white }) => {
    const { high, low } = skyNow();
    const night = setting().time === 'night' || setting().time === 'dark';
    const soft = (share: number) => mix(white, night ? '#8E86D6' : low, share);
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
  const pillar = (x: number) =>
    stack(
      cel(roundRect(x - 20, -220, 40, 226, 8), '#FFF0C9'),
      cel(roundRect(x - 30, -240, 60, 24, 8), '#FFD95E'),
      cel(roundRect(x - 30, -14, 60, 22, 8), '#FFD95E'),
    );
  return stack(
    pillar(-150),
    pillar(150),
    line('M-150,-240Q0,-380 150,-240', '#3D2436', 27),
    line('M-150,-240Q0,-380 150,-240', '#FFD95E', 17),
  );
}

/** A terrace above the clouds with a rail, steps and a training hall whose front is open. */
export const mountainTop: Plan = {
  ...LAND,
  floor: '#CFC9DC',
  draw: ({ frame, floor: stone }) => {
    const peak = (x: number, y: number, w: number, tone: string) =>
      cel(
        path`M${x - w},40Q${x - w * 0.5},${y * 0.5} ${x - w * 0.16},${y}Q${x},${y - 30} ${x + w * 0.16},${y}Q${x + w * 0.4},${y * 0.4} ${x + w},40z`,
        tone,
        { line: 3.5, ink: mix(tone, '#4A5A6E', 0.5) },
      );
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
  const pad = (x: number, y: number, w: number) =>
    cel(
      path`M${x - w},${y}Q${x - w * 0.7},${y - w * 0.5} ${x},${y - w * 0.46}Q${x + w * 0.8},${y - w * 0.5} ${x + w},${y}Q${x},${y + w * 0.2} ${x - w},${y}z`,
      '#4F9A7A',
      { shift: [-6, -8] },
    );
  const trunk = 'M0,0Q-26,-80 10,-140T-20,-270M8,-140Q50,-160 90,-170M-4,-200Q-50,-210 -80,-224';
  return stack(
    line(trunk, '#3D2436', 31),
    line(trunk, '#9A6A50', 22),
    pad(96, -172, 66),
    pad(-76, -226, 60),
    pad(-12, -286, 84),
  );
}
