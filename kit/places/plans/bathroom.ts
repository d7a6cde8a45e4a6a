/** The bathroom, and its tub from near. */

import { at, C, cel, ellipse, fill, light, path, rod, roundRect, stack, WALL } from '../../draw/index.ts';
import { puddle } from '../../props/elements.ts';
import * as F from '../furniture/index.ts';
import { floor, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, on, onFloor, onTop, type Plan } from './plan.ts';

/** A bathroom with a bathtub, a toilet and a washing machine. */
const bathroom: Plan = {
  wall: WALL.sky,
  pattern: 'tile',
  floor: '#B7D3E6',
  accent: '#7CC7C0',
  // Measures count from the left edge and the floor line, with negative y above it; pieces are
  // painted in the order of their keys, so a curtain that is drawn before the tub has to come
  // after it. The 'curtain' is open unless told otherwise, and then hangs at x 66; ajar or shut, a
  // wide one stands at the tub's own x of 250. Both calls of leaf need the same usual state, or
  // they could disagree. The glow over the mirror is not tied to it by name and stays where it is
  // when the mirror is moved.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent, leaf }) => ({
    back: [wall(frame, colour, pattern), floor(frame, tiles, 'check')],
    fixed: { window: at(F.window({ width: 120, height: 110 }), 250, -342) },
    furniture: {
      bathtub: at(F.bathtub({ width: 360 }), 250, 66),
      curtain:
        leaf('curtain', 'open') === 'open'
          ? at(F.showerCurtain({ height: 400 }), 66, -430)
          : at(
              F.cubicleCurtain({ width: 380, height: 470, colour: '#FFC2D4', leaf: leaf('curtain', 'open') }),
              250,
              60,
            ),
      toilet: at(F.toilet(), 520, 50),
      mirror: at(F.mirror({ width: 118, height: 146 }), 690, -292),
      washbasin: at(F.washbasin({ width: 160, colour: accent }), 690, 46),
      washingMachine: at(F.washingMachine({ width: 146 }), 880, 50),
      mat: at(F.rug({ width: 300, height: 74, colour: '#8FD0C8', shape: 'square' }), 470, 166),
    },
    things: {
      duck: onTop('duck', 58, 176, -76),
      hooks: at(F.hooks([on('sponge', 44), on('lotion-bottle', 48)], 120), 400, -236),
      paper: hung('roll-of-paper', 52, 606, -100),
      soap: onTop('soap', 46, 628, -130),
      brush: onTop('toothbrush', 52, 752, -128),
      shelf: at(F.shelf([on('lotion-bottle', 56), on('cactus', 58), on('razor', 50)], { width: 190 }), 880, -240),
      towels: onTop('basket', 74, 880, -118),
      shirt: onTop('t-shirt', 58, 874, -150, { turn: 10 }),
      octopus: onTop('octopus', 62, 520, -66),
      plunger: onFloor('plunger', 92, 596, 72, { turn: 10 }),
      crocodile: onTop('crocodile', 96, 330, -78, { flip: true }),
      slippers: onFloor('thong-sandal', 62, 398, 206, { turn: -10 }),
      puddle: at(puddle(150), 246, 142),
      bucket: onFloor('bucket', 88, 78, 168),
      mop: onFloor('broom', 150, 128, 190, { turn: 16 }),
      sock: onFloor('socks', 54, 790, 128, { turn: 20 }),
      turtle: onFloor('turtle', 74, 884, 196),
      penguin: onFloor('penguin', 92, 654, 196),
      goggles: hung('goggles', 56, 520, -330),
    },
    lights: [at(glow(110, '#FFF3B0'), 690, -380)],
  }),
};

/** The bath fills the picture; who bathes is put behind 'tub' and sits in the foam to the chest. */
const bath: Plan = {
  wall: WALL.sky,
  pattern: 'tile',
  floor: '#B7D3E6',
  accent: '#FBFAFF',
  // The water is part of the back, so it lies behind everybody, while tub and foam are in front
  // and cover the bather. Both are drawn even with `things: 'none'`; what floats or sticks on the
  // tub is in near and comes only with 'all'. The tub's foot goes 30 below the frame, 310 in a
  // picture with 280 of floor, which keeps its lower outline out of sight.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent, leaf }) => {
    // Bubbles stand 56 apart from x 110 to 894 and are at least 34 in radius, so neighbours
    // overlap and leave no gap. The remainders vary height and size without chance, and every
    // drawing comes out alike: bubble 1 lies at y 7 with radius 35, bubble 2 at y 2 with radius
    // 36. The widest reach, 942, stays within the rim's end at 956.
    const foam = Array.from({ length: 15 }, (_, i) =>
      cel(ellipse(110 + i * 56, 12 - ((i * 31) % 26), 34 + ((i * 17) % 16)), '#FFFFFF', { line: 4, shade: '#CFEAFB' }),
    );
    // Foam that is not 'open' becomes an empty drawing instead of being left out, so its name
    // stays valid for `without`, `move` and the like.
    return {
      back: [wall(frame, colour, pattern), floor(frame, tiles, 'check', false), fill('M90,-20H910V120H90z', '#9ADCF2')],
      fixed: { window: at(F.window({ width: 150, height: 130, grid: false }), 180, -360) },
      furniture: {
        tap: stack(
          rod('M900,40V-140q0,-44 -44,-44h-20q-26,0 -26,26v18', '#C9D3E2', 23, { line: 5 }),
          cel(ellipse(900, -196, 22), C.red),
        ),
        shelf: at(F.shelf([on('lotion-bottle', 70), on('soap', 54), on('sponge', 60)], { width: 280 }), 560, -300),
      },
      things: {
        mirror: at(F.mirror({ width: 110, height: 140 }), 330, -360),
        towel: hung('t-shirt', 80, 50, -170),
        goggles: hung('goggles', 62, 700, -220),
        octopus: onTop('octopus', 84, 740, -2),
        cat: onTop('cat', 88, 60, -2),
        crocodile: onTop('crocodile', 92, 230, 2),
        steam: at(F.steam(330), 470, -60),
        fly: hung('fly', 42, 850, -400),
        brush: hung('toothbrush', 64, 420, -230),
        anchor: hung('anchor', 62, 950, -60),
      },
      front: {
        tub: stack(
          cel(path`M70,44H930Q916,220 860,${frame.down + 30}H140Q84,220 70,44z`, accent, {
            shade: '#D3D3EE',
            shift: [-14, -8],
          }),
          cel(roundRect(44, 10, 912, 52, 26), light(accent, 0.6), { shade: '#D9D3EC' }),
        ),
        foam: leaf('foam', 'open') === 'open' ? at(stack(foam), 0, 0) : stack(),
      },
      near: {
        duck: onTop('duck', 76, 360, 8),
        boat: onTop('sailboat', 76, 640, 4),
        soap: onTop('soap', 50, 830, 16),
        razor: hung('razor', 50, 160, 34),
        whale: hung('spouting-whale', 82, 500, 160),
        sock: hung('socks', 54, 300, 190),
        flower: hung('hibiscus', 54, 700, 180),
        plug: hung('electric-plug', 50, 420, 240),
        sponge: hung('sponge', 52, 600, 236),
        bubble: hung('bubbles', 60, 800, 120),
        slipper: hung('thong-sandal', 54, 220, 120),
        snail: hung('snail', 48, 560, 36),
      },
      lights: [at(glow(330, '#FFF0C8'), 500, -300)],
    };
  },
};

/**
 * The keys are the names by which place finds a plan, and they appear in its error messages; the
 * constant's own name, such as bath, does not count.
 */
export default { bathroom, 'bathroom.tub': bath };
