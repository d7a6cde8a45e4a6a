/** Tiles, steam and strangers: a bath for all, the lockers before it, a row of cubicles. */

import {
  at,
  C,
  cel,
  type Drawing,
  fill,
  light,
  line,
  path,
  prop,
  roundRect,
  shade,
  stack,
  WOOD,
} from '../../draw/index.ts';
import { note } from '../../props/paper.ts';
import * as F from '../furniture/index.ts';
import { hill } from '../outdoors.ts';
import { floor, WIDTH, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, on, onFloor, onTop, type Plan } from './plan.ts';

/** A large pool under a painted mountain. People put behind 'water' stand in it to the waist; without it there is a wooden 'tub'. */
const pool: Plan = {
  wall: '#CFEAF2',
  pattern: 'tile',
  floor: '#A9C9D9',
  accent: '#7FD0E8',
  // The floor is covered from y 34 downwards by the dark inside of the pool, so the checked tiles
  // show just behind the rim, and the rim itself is the strip from 0 to 34. Things at y 8 to 12
  // stand on that rim; those hung at 44 and lower are in the bath, where the water in `front`
  // covers them. The water's depth is `frame.down` - 66, so with `down` 260 it is 194 deep and its
  // top stays at 66; `down` has to be more than 66. The extra 20 of width hides both ends of the
  // water.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent }) => ({
    back: [
      wall(frame, colour, pattern),
      floor(frame, tiles, 'check', false),
      cel(path`M-10,0H1010V34H-10z`, light(tiles, 0.5), { line: 4 }),
      fill(path`M0,34H${WIDTH}V${frame.down}H0z`, shade(accent, 0.3)),
    ],
    fixed: { painting: at(mural(), 500, -190) },
    furniture: {
      taps: stack([120, 880].map((x) => at(tap(), x, 6))),
      shelf: at(F.shelf([on('soap', 46), on('sponge', 46), on('lotion-bottle', 54)], { width: 190 }), 130, -180),
      steam: at(F.steam(520), 500, 70),
    },
    things: {
      rules: at(note(['勿带', '猪'], { width: 74, height: 78, turn: 5 }), 900, -360),
      clock: at(F.clock({ size: 70, colour: C.teal }), 100, -400),
      monkey: onTop('monkey', 74, 880, -60),
      cat: onTop('cat', 70, 206, 10),
      bucket: onTop('bucket', 62, 306, 10),
      towel: onTop('roll-of-paper', 48, 700, 10),
      slippers: onTop('thong-sandal', 48, 780, 12),
      mirror: at(F.mirror({ width: 80, height: 110 }), 890, -230),
      plunger: onTop('plunger', 66, 60, 8),
      goggles: hung('goggles', 50, 240, -230),
      brush: onTop('toothbrush', 46, 400, 8),
      razor: onTop('razor', 44, 612, 8),
      crocodile: hung('crocodile', 74, 130, 60),
      duck: hung('duck', 60, 330, 52),
      ducks: hung('duck', 44, 400, 170),
      boat: hung('sailboat', 66, 700, 44),
      ball: hung('volleyball', 52, 860, 58),
      orange: hung('tangerine', 42, 560, 62),
      orangeFar: hung('tangerine', 38, 470, 64),
      whale: hung('spouting-whale', 76, 230, 210),
      ring: hung('ring-buoy', 70, 620, 216),
      octopus: hung('octopus', 60, 780, 216),
      fish: hung('fish', 50, 470, 226),
      frog: hung('frog', 48, 900, 226),
      pig: hung('pig-face', 54, 70, 190),
    },
    front: { water: at(F.water({ width: WIDTH + 20, depth: frame.down - 66, colour: accent }), 500, frame.down) },
    lights: [at(glow(330, '#FFE9C4'), 500, -260)],
  }),
};

/** A wooden tub for one or two in a room of pine; who bathes is put behind 'tub'. */
const tub: Plan = {
  view: 'garden',
  wall: '#E3B985',
  pattern: 'panel',
  floor: '#C99A6A',
  accent: '#7FD0E8',
  // In `front` the water is painted before the tub, whose rim at 226 - 200 = 26 then covers the
  // lower half of the ellipse, so the water seems to lie inside. The bathing toys are in `near`
  // and not in `things`, because at y 44 to 56 they overlap the side of the tub and would vanish
  // behind it; the heart and the snail sit on the staves for the same reason. Moving the tub means
  // moving the water, its ripples and all of `near` along with it.
  draw: ({ frame, wall: colour, pattern, floor: planks, accent }) => ({
    back: [wall(frame, colour, pattern), floor(frame, planks)],
    fixed: { window: at(F.window({ width: 250, height: 170 }), 500, -320) },
    furniture: {
      shelf: at(F.shelf([on('soap', 46), on('sponge', 46), on('lotion-bottle', 54)], { width: 190 }), 170, -220),
      stool: at(F.stool({ colour: WOOD.table, width: 70 }), 180, 130),
      hooks: at(F.hooks([on('t-shirt', 62), on('socks', 44)], 150), 850, -280),
      steam: at(F.steam(330), 500, -70),
    },
    things: {
      towel: onTop('roll-of-paper', 46, 180, 14),
      cat: onFloor('cat', 78, 820, 110),
      bucket: onFloor('bucket', 76, 80, 190),
      monkey: onTop('monkey', 74, 500, -226),
      slippers: onFloor('thong-sandal', 52, 250, 176),
      fan: onFloor('folding-hand-fan', 52, 760, 186),
      tea: onFloor('fluent:teapot', 54, 880, 186),
      brush: hung('toothbrush', 50, 300, -180),
      clock: at(F.clock({ size: 66 }), 840, -410),
      frog: onFloor('frog', 48, 150, 236),
      turtle: onFloor('turtle', 60, 920, 236),
      puddle: onFloor('droplet', 42, 270, 240),
      mouse: onFloor('mouse', 42, 800, 246),
      plant: onFloor('potted-plant', 120, 940, 70),
      rule: at(note(['水温', '你猜'], { width: 72, height: 76, turn: -5 }), 300, -330),
      crane: hung('bird', 48, 690, -230),
    },
    front: {
      tub: stack(
        fill(path`M310,24Q500,-10 690,24Q500,76 310,24z`, accent),
        line(path`M380,28q14,-9 28,0t28,0M540,22q14,-9 28,0t28,0`, '#E6FAFF', 5),
        at(F.woodenTub({ width: 400, height: 200 }), 500, 226),
      ),
    },
    near: {
      duck: onTop('duck', 56, 590, 44),
      orange: onTop('tangerine', 42, 420, 46),
      heart: hung('red-heart', 44, 500, 130),
      snail: hung('snail', 42, 610, 150),
      boat: onTop('sailboat', 54, 500, 56),
    },
    lights: [at(glow(300, '#FFC88A'), 500, -200)],
  }),
};

/** A mountain in tiles, larger than the bath. */
function mural(): Drawing {
  // The origin is the middle of the lower edge, so that the pool's call at 500, -190 fills x 230
  // to 770 and y -440 to -190.
  const clip = roundRect(-270, -250, 540, 250, 14);
  // The slopes start 150 on either side of the middle and meet in a blunt top near -200, narrow
  // enough for the sun at x 180 to stay clear of them.
  const peak = 'M-150,0Q-50,-90 -34,-190Q0,-210 34,-190Q50,-90 150,0z';
  // Painted from far to near: sun, mountain, green hill over the mountain's foot, then tree and
  // boat. The parts are larger than what should show, as the hill goes from -290 to 290 in a
  // picture that ends at 270 and the snow is wider than the peak; they need to be passed as
  // `inside` so that the shape around them cuts them.
  return stack(
    cel(clip, '#9ADCF5', {
      shift: [0, 0],
      inside: stack(
        at(prop('sun', 70), 180, -196),
        cel(peak, '#6F8FD0', {
          line: 4,
          inside: fill('M-60,-210H60V-142L40,-160L20,-136L0,-158L-20,-134L-42,-158L-60,-140z', '#FFFFFF'),
        }),
        at(
          hill(
            [
              [-290, -30],
              [-120, -66],
              [60, -26],
              [290, -70],
            ],
            20,
            '#7CCB8E',
          ),
          0,
          0,
        ),
        at(prop('evergreen-tree', 64), -200, -44),
        at(prop('sailboat', 46), 150, -36),
      ),
    }),
  );
}

/** A tap as long as an arm. */
function tap(): Drawing {
  // The origin is at the foot of the pipe, and the spout points right, ending 54 from the middle.
  // The red handle is painted after the pipe and sits on its bend, which makes the whole 108 high.
  return stack(
    cel('M-10,0V-70Q-10,-92 12,-92H40Q54,-92 54,-76V-62H36V-72H16Q10,-72 10,-64V0z', '#C9D3E2'),
    cel(roundRect(-22, -108, 30, 15, 7), C.red, { line: 3.5 }),
  );
}

/** Lockers 'locker1' to 'locker8' (`count`), each of which opens, a bench before them; `goods` stand in the open ones. */
const lockers: Plan = {
  wall: '#E3EDD6',
  pattern: 'tile',
  floor: '#BCC8D6',
  accent: '#7FA9D9',
  // `count` falls back to 7 when it is left out; a given 0 counts as given and leaves no lockers
  // at all.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent, count = 7, leaf, goods }) => {
    const step = 104;
    // Counts the goods handed out so far, not the lockers. It is shared by all rounds of the loop
    // below, which therefore has to run from left to right.
    let filled = 0;
    const row = Array.from({ length: count }, (_, i) => {
      const name = `locker${i + 1}`;
      // Asked once and used twice, for what the locker holds and for how its door is drawn, so the
      // two can't disagree.
      const state = leaf(name);
      // The counter moves on only for a locker that isn't shut, so goods are never lost behind a
      // closed door. With lockers 2 and 5 open, they get goods[0] and goods[1]. Once the goods run
      // out the index gives undefined and the locker stays empty; goods left over are not shown.
      const holding = state === 'shut' ? undefined : goods[filled++];
      // The colours repeat every three lockers, so 1, 4 and 7 have the accent.
      const colours = [accent, '#E5A25C', '#8FC3A0'];
      // A pair of key and drawing, for `Object.fromEntries` further down. The row is centred on
      // 500 whatever the count: 7 lockers go from 188 to 812, 8 from 136 to 864, and a single one
      // stands at 500.
      return [
        name,
        at(
          F.locker({ number: `${i + 1}`, leaf: state, holding, colour: colours[i % 3] }),
          500 + (i - (count - 1) / 2) * step,
          30,
        ),
      ];
    });
    // The lockers come first in `furniture` and the bench after them, as it stands before the row.
    // The towel and the cat at y 84 are on the bench, the duck, trophy and ball at -272 on top of
    // the lockers.
    return {
      back: [wall(frame, colour, pattern), floor(frame, tiles, 'tile')],
      fixed: { window: at(F.window({ width: 300, height: 76, grid: false }), 500, -400) },
      furniture: {
        ...Object.fromEntries(row),
        bench: at(F.bench({ width: 420, colour: WOOD.table }), 500, 150),
        scales: at(F.scales({ weight: 0.8 }), 938, 92),
      },
      things: {
        lost: at(note(['谁的', '袜子'], { width: 70, height: 74, turn: -6 }), 60, -250),
        clock: at(F.clock({ size: 66 }), 930, -400),
        towel: onTop('basket', 66, 400, 84),
        cat: onTop('cat', 74, 620, 84),
        shoes: onFloor('running-shoe', 52, 360, 176),
        sock: onFloor('socks', 48, 470, 174),
        sockFar: onFloor('socks', 44, 250, 110, { turn: 40 }),
        dumbbell: onFloor('ph:barbell', 78, 160, 170, { tint: C.purple }),
        racket: onFloor('tennis', 64, 70, 110),
        duck: onTop('duck', 48, 240, -272),
        trophy: onTop('trophy', 56, 450, -272),
        ball: onTop('basketball', 52, 656, -272),
        swim: onFloor('one-piece-swimsuit', 60, 60, 200),
        goggles: onFloor('goggles', 48, 590, 196),
        banana: onFloor('banana', 42, 680, 206),
        bottle: onFloor('lotion-bottle', 48, 760, 150),
        flippers: onFloor('thong-sandal', 46, 820, 190),
        puddle: onFloor('droplet', 42, 300, 226),
        penguin: onFloor('penguin', 70, 900, 216),
        hat: onFloor('billed-cap', 48, 420, 230),
        key: onFloor('key', 38, 520, 236),
        hanger: onFloor('briefs', 44, 160, 236),
        soap: onFloor('soap', 42, 620, 246),
        frog: onFloor('frog', 44, 760, 244),
      },
      lights: [at(glow(300, '#E6F0FF'), 500, -420)],
    };
  },
};

/** One to three cubicles (`count`), 'door1' to 'door3', with feet below their doors; basins under a long mirror. */
const cubicles: Plan = {
  wall: '#F3DCE3',
  pattern: 'tile',
  floor: '#C9BFD6',
  accent: '#8FB3D9',
  // The cubicles keep to the left part of the room and the basins to the right around 800. There
  // `basins` carries the soap, lipstick and duck at y -94, which have to be moved with it.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent, count = 3, leaf }) => {
    // The row is centred on 330, below the window, in steps of 184: three doors stand at 146, 330
    // and 514, two at 238 and 422, one at 330. The key and the name given to `leaf` are the same
    // string and must stay so, or a door would take its state from another name. The shoes and
    // hooves further down repeat the x of the first two doors in a row of three.
    const doors = Array.from({ length: count }, (_, i) => [
      `door${i + 1}`,
      at(F.toiletCubicle({ colour: accent, leaf: leaf(`door${i + 1}`) }), 330 + (i - (count - 1) / 2) * 184, 34),
    ]);
    return {
      back: [wall(frame, colour, pattern), floor(frame, tiles, 'check')],
      fixed: { window: at(F.window({ width: 190, height: 70, grid: false }), 330, -420) },
      furniture: { ...Object.fromEntries(doors), basins: at(F.basinRow({ count: 2 }), 800, 40) },
      things: {
        shoes: onFloor('mans-shoe', 48, 146, 26),
        hooves: onFloor('high-heeled-shoe', 46, 330, 26),
        paper: onFloor('roll-of-paper', 46, 470, 60),
        slogan: at(F.poster('向前一小步', { width: 150, height: 46, colour: C.teal }), 800, -370),
        dryer: hung('ph:wind', 54, 596, -150, { tint: C.teal }),
        soap: onTop('soap', 40, 700, -94),
        duck: onTop('duck', 44, 900, -94),
        lipstick: onTop('lipstick', 42, 800, -94),
        mop: onFloor('broom', 150, 610, 76, { turn: 8 }),
        bucket: onFloor('bucket', 72, 560, 116),
        sign: onFloor('warning', 66, 440, 150),
        puddle: onFloor('droplet', 42, 360, 160),
        cat: onFloor('cat', 74, 250, 132),
        phone: onFloor('mobile-phone', 38, 160, 150, { turn: 60 }),
        plunger: onFloor('plunger', 76, 62, 126),
        spider: hung('spider', 42, 560, -330),
        bin: onFloor('wastebasket', 72, 940, 116),
        newspaper: onFloor('newspaper', 50, 90, 206),
        crocodile: onFloor('crocodile', 70, 700, 160),
        goldfish: onFloor('tropical-fish', 44, 800, 176),
        bag: onFloor('handbag', 52, 560, 216),
        glove: onFloor('gloves', 46, 300, 226),
        sock: onFloor('socks', 44, 880, 226),
        fly: hung('fly', 38, 640, -260),
        ghost: hung('ghost', 50, 940, -420),
      },
      lights: [at(glow(300, '#E6F0FF'), 500, -420)],
    };
  },
};

/**
 * Each key joins the module's name and the variant with a dot. The keys are strings independent of
 * the constants, so changing one means changing every place that asks for it.
 */
export default {
  'washroom.pool': pool,
  'washroom.tub': tub,
  'washroom.lockers': lockers,
  'washroom.cubicles': cubicles,
};
