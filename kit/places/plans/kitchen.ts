/** The kitchen: whole, one step wide, and seen from inside the fridge. */

import {
  at,
  C,
  cel,
  ellipse,
  fill,
  gradient,
  light,
  line,
  path,
  roundRect,
  shade,
  stack,
  WALL,
} from '../../draw/index.ts';
import { puddle } from '../../props/elements.ts';
import * as F from '../furniture/index.ts';
import { floor, WIDTH, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, on, onFloor, onTop, type Plan } from './plan.ts';

/** The kitchen: work tops along the wall, a table in the middle. */
const kitchen: Plan = {
  wall: WALL.cream,
  pattern: 'tile',
  floor: '#C8D9E8',
  accent: '#6CBFA8',
  // Several numbers here depend on each other. The hood's height is frame.up − 216 because it
  // hangs at y −216, so it fills what is left up to the frame's top edge. The table stands at 224
  // and is 112 high, which puts its top near 112, and cake, tea and apple rest at 108. Food on the
  // work top shares y −110, pot and kettle on the stove −120. Moving a piece of furniture means
  // moving what lies on it. The fridge is open unless `leaf('fridge')` is exactly 'shut'.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent, leaf }) => ({
    back: [wall(frame, colour, pattern), floor(frame, tiles, 'check')],
    fixed: { window: at(F.window({ width: 170, height: 150, curtain: '#FFB35C' }), 466, -316) },
    furniture: {
      cupboard: at(F.cabinet({ width: 220, height: 150, columns: 2, rows: 1, colour: accent, legs: false }), 150, -248),
      cupboardRight: at(F.cabinet({ width: 110, height: 150, rows: 1, colour: accent, legs: false }), 796, -248),
      hood: at(F.hood({ width: 150, height: frame.up - 216 }), 664, -216),
      worktop: at(F.worktop({ width: 600, colour: accent }), 290, 40),
      stove: at(F.stove({ on: true }), 668, 40),
      sink: at(F.sink(), 466, -110),
      corner: at(F.worktop({ width: 110, colour: accent }), 800, 40),
      fridge: at(F.fridge({ width: 150, height: 340, open: leaf('fridge') !== 'shut' }), 934, 54),
      table: at(F.table({ width: 330, height: 112, cloth: '#FF9FB0' }), 500, 224),
    },
    things: {
      pans: at(F.hooks([on('cooking', 50), on('spoon', 50), on('fork-and-knife', 46)], 190), 118, -228),
      pot: onTop('pot-of-food', 92, 630, -120),
      kettle: onTop('fluent:teapot', 62, 708, -120),
      bread: onTop('bread', 66, 304, -110),
      egg: onTop('egg', 34, 42, -110),
      milk: onTop('glass-of-milk', 50, 196, -110),
      melon: onTop('watermelon', 62, 248, -110),
      tomato: onTop('tomato', 42, 86, -110),
      carrot: onTop('carrot', 54, 370, -110),
      duck: onTop('duck', 50, 482, -112),
      honey: onTop('honey-pot', 54, 566, -110),
      salt: onTop('salt', 48, 798, -110),
      parrot: onTop('parrot', 62, 800, -398),
      mouse: onTop('mouse', 54, 930, -288),
      knife: onTop('kitchen-knife', 58, 142, -110, { turn: 42 }),
      cake: onTop('birthday-cake', 92, 500, 108),
      tea: onTop('teacup-without-handle', 46, 590, 108),
      apple: onTop('red-apple', 46, 408, 108),
      bin: onFloor('wastebasket', 96, 74, 128),
      fishbone: onTop('fish', 54, 76, 42, { turn: -70 }),
      cat: onFloor('cat', 98, 216, 160),
      chicken: onFloor('rooster', 96, 812, 172, { flip: true }),
      broom: onFloor('broom', 160, 906, 190, { turn: -14 }),
      puddle: at(puddle(130), 214, 236),
      onion: onFloor('onion', 48, 700, 238),
    },
    lights: [at(glow(90, '#FFB35C'), 664, -160)],
  }),
};

/** A kitchen in which only one can turn round: everything within reach, a towel for a door. */
const narrow: Plan = {
  wall: '#FFE9BC',
  pattern: 'tile',
  floor: '#C8D9E8',
  accent: '#6CBFA8',
  // The side walls take a quarter of the picture each, so the work top and window sit between
  // them, while calendar and spices hang on the left wall, towel and clock on the right. The cat's
  // y follows from the fridge: it stands at 150 and is 250 high, so its top is at −100.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent }) => {
    // One side wall: straight along the top from the outer edge `x` to the inner edge `to`, down
    // to the back of the floor at y 0, then slanting out to the lower corner. That slant is what
    // makes the room look deep. The extra 10 above and below the frame keeps the outline from
    // showing there.
    const side = (x: number, to: number) =>
      cel(path`M${x},${-frame.up - 10}H${to}V0L${x},${frame.down + 10}z`, light('#E9D3BC', 0.2), {
        shift: [0, 0],
        line: 4.5,
      });
    // The two walls mirror each other around x 500: 246 and 754 are both 254 away from it, and the
    // outer edges lie 10 outside the picture. They follow wall and floor in the list because they
    // have to cover both. The hood obeys the same sum as in the big kitchen, here with 230.
    return {
      back: [wall(frame, colour, pattern), floor(frame, tiles, 'check'), side(-10, 246), side(1010, 754)],
      fixed: { window: at(F.window({ width: 130, height: 140, curtain: '#FFB35C' }), 500, -330) },
      furniture: {
        cupboard: at(F.cabinet({ width: 110, height: 130, rows: 1, colour: accent, legs: false }), 318, -250),
        hood: at(F.hood({ width: 120, height: frame.up - 230 }), 676, -230),
        worktop: at(F.worktop({ width: 330, colour: accent }), 420, 30),
        stove: at(F.stove({ on: true, width: 150 }), 664, 30),
        sink: at(F.sink({ width: 100 }), 500, -120),
        fridge: at(F.fridge({ width: 120, height: 250 }), 880, 150),
      },
      things: {
        pot: onTop('pot-of-food', 78, 632, -128),
        kettle: onTop('fluent:teapot', 54, 706, -128),
        rice: onTop('cooked-rice', 44, 300, -118),
        egg: onTop('egg', 32, 356, -118),
        knife: onTop('kitchen-knife', 50, 410, -118, { turn: 40 }),
        hooks: at(F.hooks([on('cooking', 46), on('spoon', 46)], 110), 330, -206),
        towel: hung('t-shirt', 56, 784, -150),
        cat: onTop('cat', 70, 880, -100),
        stool: at(F.stool({ colour: C.red }), 170, 160),
        cabbage: onTop('leafy-green', 54, 170, 46),
        calendar: at(F.picture('dumpling', { width: 90, height: 96, frame: accent }), 120, -300),
        clock: at(F.clock({ size: 64 }), 880, -350),
        spices: at(F.shelf([on('salt', 40), on('honey-pot', 40), on('jar', 42)], { width: 150 }), 120, -140),
        onion: onFloor('onion', 42, 330, 120),
        potato: onFloor('potato', 42, 390, 146),
        mouse: onFloor('mouse', 42, 760, 110),
        cheese: onFloor('cheese-wedge', 38, 700, 150),
        broom: onFloor('broom', 140, 60, 190, { turn: -8 }),
        fish: onFloor('fish', 48, 620, 206),
        bin: onFloor('wastebasket', 72, 270, 226),
        bucket: onFloor('bucket', 64, 930, 236),
        tomato: onFloor('tomato', 38, 440, 226),
        chicken: onFloor('chicken', 72, 540, 240),
      },
      lights: [at(glow(180, '#FFB35C'), 664, -180)],
    };
  },
};

/** Inside the fridge, its light on: glass boards at y 240, 420 and 600 for whatever lives there, `goods` on them from above. */
const fridge: Plan = {
  wall: '#DDF1FA',
  pattern: 'plain',
  floor: '#BFDDEE',
  accent: '#9FD0E8',
  // With `goods` the boards carry those and none of the usual stock; without them the fridge fills
  // itself from `full`. Both ways go through the same placing below.
  draw: ({ frame, wall: ice, accent, goods }) => {
    // One glass board whose back edge is at `y`. The pane widens by 30 on each side towards the
    // viewer and ends at y + 26; the front strip starts at y + 24, so the two overlap by 2 and no
    // gap shows between them.
    const board = (y: number) =>
      stack(
        fill(path`M70,${y}H930L960,${y + 26}H40z`, '#FFFFFF', { opacity: 0.55 }),
        line(path`M70,${y}H930`, '#FFFFFF', 5),
        cel(path`M36,${y + 24}H964v16H36z`, light(accent, 0.4), { line: 4 }),
      );
    // Twelve names for three boards of four. Each is both the icon and the key of its furniture
    // entry, so a name listed twice would leave a single entry, the later one.
    const full = [
      'cheese-wedge',
      'glass-of-milk',
      'strawberry',
      'bento-box',
      'fish',
      'leafy-green',
      'egg',
      'birthday-cake',
      'watermelon',
      'honey-pot',
      'tomato',
      'carrot',
    ];
    // Back edges of the three boards, 180 apart. Food and boards are both placed from this list,
    // but the things further down repeat it as fixed numbers: −252, −72 and 108 are these values
    // plus 14.
    const rows = [-266, -86, 94];
    // Given goods keep the size they come with. Of the usual stock, places 1, 4, 7 and 10 (milk,
    // fish, cake, tomato) are drawn at 92 and the rest at 76, so the rows don't look uniform.
    const shown = goods.length ? goods : full.map((name, i) => on(name, i % 3 === 1 ? 92 : 76));
    // Columns are centred at x 150, 386, 622 and 858, and bottoms rest 14 below a board's back
    // edge, on the glass. Subtracting the thing's own x, half its width, its y and its height
    // makes this work wherever its origin lies. Index 5 goes to column 1 of row 1: centre 386,
    // bottom −86 + 14 = −72. From index 12 on there is no row, so 94 steps in and the goods share
    // the lowest board's places. Given goods are named 'good1', 'good2' and so on.
    const food = shown.map((thing, i) => [
      goods.length ? `good${i + 1}` : (full[i] ?? ''),
      at(
        thing,
        150 + (i % 4) * 236 - thing.x - thing.width / 2,
        (rows[Math.floor(i / 4)] ?? 94) + 14 - thing.y - thing.height,
      ),
    ]);
    // The boards end the `back` list, after the glow and the lamp cover, so light doesn't wash
    // over the glass. Food counts as furniture, which lets a scene name a single piece. The drawer
    // is the one entry in `front`, and it runs 20 below the frame so that its lower outline stays
    // out of the picture.
    return {
      back: [
        fill(path`M0,${-frame.up}h${WIDTH}v${frame.up + frame.down}h${-WIDTH}z`, ice),
        fill(path`M0,${-frame.up}H70V${frame.down}H0zM930,${-frame.up}H1000V${frame.down}H930z`, shade(ice, 0.14)),
        line(path`M70,${-frame.up}V${frame.down}M930,${-frame.up}V${frame.down}`, shade(ice, 0.3), 5),
        fill(
          ellipse(500, -440, 420, 160),
          gradient(
            [
              ['#FFFDE0', 0.9],
              ['#FFFDE0', 0],
            ],
            { way: 'out' },
          ),
        ),
        cel(roundRect(410, -496, 180, 40, 12), '#FFFBD6', { line: 4 }),
        rows.map(board),
      ],
      furniture: Object.fromEntries(food),
      things: {
        penguin: onTop('penguin', 96, 860, -252),
        snowflake: hung('snowflake', 54, 120, -420),
        scarf: hung('scarf', 60, 880, -420),
        thermometer: hung('thermometer', 66, 40, -120),
        mouse: onTop('mouse', 46, 270, -252),
        tomatoSmall: onTop('red-apple', 40, 600, 108),
        drop: hung('droplet', 40, 500, -60),
        ring: onTop('ring', 36, 400, -72),
        frog: onTop('frog', 44, 740, 108),
        sock: onTop('socks', 46, 510, 108),
        lemon: onTop('lemon', 40, 260, 108),
        phone: onTop('mobile-phone', 40, 380, 108),
      },
      front: {
        drawer: stack(
          cel(path`M60,170H940L916,${frame.down + 20}H84z`, light(accent, 0.3), {
            inside: line('M60,196H940', '#FFFFFF', 8),
          }),
          cel(roundRect(430, 212, 140, 20, 10), '#FFFFFF', { line: 4 }),
        ),
      },
      lights: [at(glow(400, '#FFFDE0'), 500, -380)],
    };
  },
};

/**
 * The keys are the names scenes use, and index.ts spreads them into PLANS; the constants' own
 * names, such as `narrow`, don't show outside. A key with a dot needs its quotes.
 */
export default { kitchen, 'kitchen.small': narrow, 'kitchen.fridge': fridge };
