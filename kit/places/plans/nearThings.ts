/** Things from so near that they are the place: the fridge from inside, the bath, a table from above. */
import {
  at,
  C,
  cel,
  ellipse,
  fill,
  gradient,
  INK,
  light,
  line,
  path,
  roundRect,
  shade,
  stack,
  WALL,
} from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { floor, WIDTH, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, on, onTop, type Plan } from './plan.ts';

/** Inside the fridge, its light on: glass boards at y 240, 420 and 600 for whatever lives there, `goods` on them from above. */
const fridge: Plan = {
  wall: '#DDF1FA',
  pattern: 'plain',
  floor: '#BFDDEE',
  accent: '#9FD0E8',
  draw: ({ frame, wall: ice, accent, goods }) => {
    // y is the far edge of the glass. The sheet widens towards the viewer down to y + 26, and the
    // front strip starts at y + 24, so the two overlap and leave no gap. Food is set down at y +
    // 14, about the middle of the sheet.
    const board = (y: number) =>
      stack(
        fill(path`M70,${y}H930L960,${y + 26}H40z`, '#FFFFFF', { opacity: 0.55 }),
        line(path`M70,${y}H930`, '#FFFFFF', 5),
        cel(path`M36,${y + 24}H964v16H36z`, light(accent, 0.4), { line: 4 }),
      );
    // Twelve names fill three boards of four. They also serve as keys of `furniture`, so a name
    // entered twice would leave one drawing, the later one.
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
    // Both the boards and the food take their heights from here. The small things further down
    // have theirs written out: -252, -72 and 108 are these three values plus 14, and need changing
    // by hand when a board moves.
    const rows = [-266, -86, 94];
    // A single entry in `goods` empties the fridge of its usual food. Otherwise the second of
    // every three names is drawn at 92 and the rest at 76, so the rows look less even.
    const shown = goods.length ? goods : full.map((name, i) => on(name, i % 3 === 1 ? 92 : 76));
    // The drawing's own bounds are subtracted, so its middle lands on the column and its bottom on
    // the board wherever its origin is. The sixth thing, i = 5, goes to column 1 and row 1: middle
    // at x 386, bottom at y -72. Past the twelfth there is no further row and the lowest board is
    // used again, so i = 12 lands where i = 8 stands. Given goods are keyed 'good1', 'good2' and
    // so on, and the usual food by name.
    const food = shown.map((thing, i) => [
      goods.length ? `good${i + 1}` : (full[i] ?? ''),
      at(
        thing,
        150 + (i % 4) * 236 - thing.x - thing.width / 2,
        (rows[Math.floor(i / 4)] ?? 94) + 14 - thing.y - thing.height,
      ),
    ]);
    // The side walls end at x 70 and 930, exactly where the far edges of the boards begin. The
    // boards come last in `back` so that they lie over the walls and the lamp's fading light. The
    // drawer belongs to `front` and starts at y 170, below the lowest board, whose strip ends at
    // 134; it runs 20 past the frame to hide its lower edge.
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

/** The bath fills the picture; who bathes is put behind 'tub' and sits in the foam to the chest. */
const bath: Plan = {
  wall: WALL.sky,
  pattern: 'tile',
  floor: '#B7D3E6',
  accent: '#FBFAFF',
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent, leaf }) => {
    // The remainders scatter the bubbles without chance, so the foam is the same at each drawing.
    // Centres go from x 110 to 894 in steps of 56, heights vary between -13 and 12, and radii grow
    // from 34 to 48. Two neighbours' radii add up to more than the distance between them, so the
    // foam has no holes.
    const foam = Array.from({ length: 15 }, (_, i) =>
      cel(ellipse(110 + i * 56, 12 - ((i * 31) % 26), 34 + ((i * 17) % 16)), '#FFFFFF', { line: 4, shade: '#CFEAFB' }),
    );
    // The tap is one path drawn twice, 33 wide in ink and then 23 wide in grey, which leaves an
    // outline of 5 on either side; both copies must change together. The tub's rim covers y 10 to
    // 62. Toys that float before it or stick to its side are in `near`, apart from the `things`
    // behind the tub. When the foam isn't 'open', an empty drawing keeps its key in place.
    return {
      back: [wall(frame, colour, pattern), floor(frame, tiles, 'check', false), fill('M90,-20H910V120H90z', '#9ADCF2')],
      fixed: { window: at(F.window({ width: 150, height: 130, grid: false }), 180, -360) },
      furniture: {
        tap: stack(
          line('M900,40V-140q0,-44 -44,-44h-20q-26,0 -26,26v18', INK, 33),
          line('M900,40V-140q0,-44 -44,-44h-20q-26,0 -26,26v18', '#C9D3E2', 23),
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

/** A table from straight above, for games, letters and meals: hands come from all sides. `signs` choose nothing here; `accent` lays a cloth. */
const tableTop: Plan = {
  wall: '#C98A54',
  floor: '#C98A54',
  accent: '#F3E3C8',
  draw: ({ frame, wall: wood, accent, count = 4 }) => {
    // Seams lie 150 apart from the top of the frame, and the extra one makes sure the last reaches
    // the bottom. With 500 up and 260 down, 760 / 150 rounds up to 6, so 7 seams run from -500 to
    // 400.
    const planks = Array.from({ length: Math.ceil((frame.up + frame.down) / 150) + 1 }, (_, i) => -frame.up + i * 150);
    const place = (i: number) => {
      // The quarter turn taken off puts the first plate at the top, and the rest follow clockwise
      // because y grows downwards. Four plates land at 500,-386, then 876,-110, then 500,166 and
      // 124,-110. The centre 500,-110 is also that of the cloth and the light.
      const a = (i / count) * 2 * Math.PI - Math.PI / 2;
      // `as const` makes this a pair and not a list of unknown length, so that it can be spread
      // into the arguments of `at`.
      return [500 + Math.cos(a) * 376, -110 + Math.sin(a) * 276] as const;
    };
    const plate = stack(cel(ellipse(0, 0, 74), '#FFFFFF'), line(ellipse(0, 0, 54), '#9FC3E8', 5));
    // The seams are joined into one path and the grain into another, so each is a single line in
    // one colour. The grain's x comes from remainders of the plank's number, which shifts the
    // pattern from plank to plank but keeps it the same at each drawing.
    return {
      back: [
        fill(path`M0,${-frame.up}h${WIDTH}v${frame.up + frame.down}h${-WIDTH}z`, wood),
        line(planks.map((y) => path`M0,${y}H${WIDTH}`).join(''), shade(wood, 0.3), 5),
        line(
          planks
            .map(
              (y, i) =>
                path`M${120 + ((i * 290) % 700)},${y + 50}q60,14 130,0M${60 + ((i * 470) % 800)},${y + 98}q40,-10 90,0`,
            )
            .join(''),
          shade(wood, 0.18),
          5,
        ),
      ],
      furniture: {
        cloth: at(
          cel(roundRect(-240, -180, 480, 360, 14), accent, {
            inside: line(roundRect(-216, -156, 432, 312, 8), shade(accent, 0.2), 6, { dash: '20 12' }),
          }),
          500,
          -110,
          { turn: -4 },
        ),
        ...Object.fromEntries(Array.from({ length: count }, (_, i) => [`plate${i + 1}`, at(plate, ...place(i))])),
      },
      things: Object.fromEntries(
        [
          'teacup-without-handle',
          'chopsticks',
          'spoon',
          'salt',
          'mobile-phone',
          'glasses',
          'game-die',
          'coin',
          'pencil',
          'peanuts',
          'cookie',
          'key',
          'ant',
          'lemon',
          'receipt',
          'joker',
          'chess-pawn',
          'egg',
          'cherries',
          'candy',
          'ring',
          'lady-beetle',
          'paperclip',
        ].map((name, i) => {
          // Odd entries go above the cloth, at y -452 to -393, and even ones below it, at 170 to
          // 249, which leaves the middle free. Entry 1, the chopsticks, lies at 251,-429 and entry
          // 2, the spoon, at 438,244. Places depend on the position in the list: a name put in the
          // middle moves all that follow to the other side.
          const [x, y] = [64 + ((i * 187) % 880), i % 2 ? -452 + ((i * 23) % 60) : 170 + ((i * 37) % 80)];
          // The icon's name is its key too, so the list must not repeat one. The turn stays
          // between 0 and 59: entry 1 gets 47 and entry 2 gets 34.
          return [name, hung(name, 46, x, y, { turn: (i * 47) % 60 })];
        }),
      ),
      lights: [at(glow(420, '#FFD9A0'), 500, -110)],
    };
  },
};

export const nearThings = {
  'kitchen.fridge': fridge,
  'bathroom.tub': bath,
  tableTop,
};
