/** A canyon: two cliffs, a rope bridge, a river far below. */
import {
  at,
  C,
  cel,
  type Drawing,
  fill,
  gradient,
  INK,
  light,
  line,
  mix,
  path,
  rod,
  shade,
  stack,
  WOOD,
} from '../../draw/index.ts';
import { signpost } from '../buildings.ts';
import { WIDTH } from '../surfaces.ts';
import { skyNow } from '../time.ts';
import { hung, onFloor, onTop, type Plan } from './plan.ts';
import { sky } from './shared.ts';

/** Layers of rock across a cliff between two heights. */
function layers(left: number, right: number, top: number, low: number, colour: string): Drawing {
  const bands: Drawing[] = [];
  // `y` moves before `i` grows, so the steps are 62, 76, 90 and then 62 again. With top 190 and
  // low 480 the bands start at 224, 286, 362 and 452; a height of 34 or less gives none. Just the
  // start is tested against `low`, so the last band may reach below it.
  for (let y = top + 34, i = 0; y < low; y += 62 + (i % 3) * 14, i++) {
    const wave = path`M${left},${y}q${(right - left) / 4},${i % 2 ? 12 : -12} ${(right - left) / 2},0t${(right - left) / 2},0v${22 + (i % 2) * 12}H${left}z`;
    bands.push(fill(wave, i % 2 ? light(colour, 0.2) : shade(colour, 0.13)));
  }
  return stack(bands);
}

/** A flat-topped rock tower; origin at its foot. */
function mesa(width: number, height: number, colour: string): Drawing {
  const [w, h] = [width / 2, height];
  // The foot runs to y 20, below the origin, so that ground painted later can cover it. The flat
  // top lies at `-h`: the mesa of height 330 placed at y 10 has its top at -320, and `goat` is set
  // at -322 to stand on it, so a new size or place must move the animal too.
  const shape = path`M${-w},20L${-w * 0.86},${-h * 0.46}L${-w * 0.94},${-h * 0.52}L${-w * 0.78},${-h}H${w * 0.72}L${w * 0.84},${-h * 0.6}L${w * 0.74},${-h * 0.54}L${w},20z`;
  return cel(shape, colour, { shift: [-14, -3], inside: layers(-w, w, -h, 0, colour) });
}

/** The ground on one side of the gap: its flat top and the cliff below. */
function ledge(down: number, sand: string, rock: string): Drawing {
  // The top at 190 and three drops of 60, 70 and 90 lead to y 410, so the last drop of `down -
  // 410` lands on `down`. Below 420 the minimum of 10 keeps it pointing downwards, and the cliff
  // ends at 420.
  const face = path`M-20,190H300l-12,60l16,70l-30,90l20,${Math.max(10, down - 410)}H-20z`;
  const top = 'M-20,0H322l10,24l-16,30l12,44l-22,40l8,30l-20,30l-30,8H-20z';
  // The sand comes second because its front edge, which reaches y 206, laps over the cliff's upper
  // edge at 190.
  return stack(
    cel(face, rock, { shift: [-12, 0], inside: layers(-20, 310, 190, down, rock) }),
    cel(top, sand, { shift: [-8, -6] }),
  );
}

/** The rope bridge between x 318 and 682. */
function bridge(): Drawing {
  // A quadratic curve sinks half as far as its control point, so a `sag` of 74 lowers the middle
  // by 37.
  const rope = (y: number, sag: number) => path`M310,${y}Q500,${y + sag} 690,${y}`;
  const planks = Array.from({ length: 12 }, (_, i) => {
    const t = (i + 0.5) / 12;
    // This is the same sag as the ropes have, so the planks hang parallel to them: about y 64 for
    // the first plank and 95 at t 0.5. The 74 here, in the ties and in both ropes must change
    // together.
    const y = 58 + 2 * t * (1 - t) * 74;
    return at(cel('M-13,-12h28l3,26h-28z', WOOD.rail, { line: 4 }), 316 + t * 368, y, { turn: (0.5 - t) * 16 });
  });
  const ties = Array.from({ length: 7 }, (_, i) => {
    const t = (i + 0.5) / 7;
    return path`M${316 + t * 368},${4 + 2 * t * (1 - t) * 74}v60`;
  }).join('');
  const hemp = (shape: string) => rod(shape, '#E0BC86', 5, { line: 3.5 });
  // Painted from far to near: back rope, planks, ties, front rope. The posts come last because
  // they cover the rope ends at x 310 and 690.
  return stack(
    hemp(rope(-20, 74)),
    planks,
    line(ties, INK, 5),
    hemp(rope(6, 74)),
    cel('M300,-50h18v122h-18zM682,-50h18v122h-18z', WOOD.dark),
  );
}

const canyon: Plan = {
  outdoors: 'air',
  wall: '#E08A5A',
  floor: '#F2C48A',
  accent: '#4DB7D9',
  draw: ({ frame, wall: rock, floor: sand, accent: water }) => {
    const haze = (share: number) => mix(rock, skyNow().low, share);
    // The river widens from 70 at y 20 to 140 at the bottom, which makes it seem to flow towards
    // the viewer.
    const river = path`M470,20Q560,70 480,130T500,${frame.down}H640Q590,220 640,150T540,20z`;
    // The mesas go first, the hazier ones before the nearer, then the gorge fill from y 0 hides
    // their feet. The ledges come last and cover the side edges of the gorge and its rock bands.
    return {
      back: [
        sky(frame),
        at(mesa(220, 190, haze(0.62)), 420, 0),
        at(mesa(170, 250, haze(0.55)), 640, 0),
        at(mesa(330, 330, haze(0.2)), 120, 10),
        at(mesa(300, 380, haze(0.2)), 900, 10),
        fill(path`M0,0h${WIDTH}v${frame.down}h${-WIDTH}z`, shade(rock, 0.34)),
        layers(280, 720, 0, frame.down, shade(rock, 0.34)),
        cel(river, water, {
          line: 4,
          inside: line('M520,70q14,-10 28,0t28,0M500,190q14,-10 28,0t28,0M540,250q14,-10 28,0t28,0', '#D6F6FF', 5),
        }),
        fill(
          path`M280,0h440v120h-440z`,
          gradient([
            ['#5A2A78', 0.3],
            ['#5A2A78', 0],
          ]),
        ),
        ledge(frame.down, sand, rock),
        at(ledge(frame.down, sand, rock), WIDTH, 0, { flip: true }),
      ],
      furniture: {
        bridge: bridge(),
        cactus: onFloor('cactus', 150, 92, 44),
        sign: at(signpost('危险', C.red), 236, 40),
        tent: onFloor('tent', 150, 868, 74),
      },
      things: {
        sun: hung('sun', 96, 520, -410),
        eagle: hung('eagle', 92, 650, -320),
        vulture: onTop('black-bird', 58, 420, -190),
        balloon: hung('balloon', 76, 300, -330),
        goat: onTop('goat', 86, 112, -322),
        dodo: onTop('dodo', 76, 880, -372),
        boat: hung('canoe', 92, 552, 176),
        crocodile: hung('crocodile', 70, 566, 250),
        camel: onFloor('camel', 124, 140, 152),
        snake: onFloor('snake', 62, 60, 178),
        scorpion: onFloor('scorpion', 50, 230, 162),
        bone: onFloor('bone', 52, 250, 90, { turn: 20 }),
        fire: onFloor('ph:campfire', 70, 764, 116, { tint: C.orange, second: WOOD.rail }),
        sausage: onTop('hot-dog', 44, 764, 62, { turn: -16 }),
        backpack: onFloor('backpack', 72, 940, 138),
        camera: onFloor('camera', 50, 870, 148),
        lizard: onFloor('lizard', 56, 716, 168, { turn: 80 }),
        melon: onFloor('watermelon', 52, 950, 184),
        parachute: hung('parachute', 92, 392, -300),
        cricket: onFloor('cricket', 42, 286, 128),
        ring: onFloor('ring', 38, 796, 64),
        moai: onFloor('moai', 84, 26, 40),
      },
    };
  },
};

export default { canyon };
