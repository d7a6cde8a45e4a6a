/** Rooms from so near that one piece of furniture fills them: the sofa, the head of the bed, a wardrobe, the fridge, the bath. */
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
  mix,
  onFeet,
  path,
  prop,
  roundRect,
  shade,
  stack,
  WALL,
  WOOD,
} from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { lampsBurn } from '../setting.ts';
import { floor, WIDTH, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, onFloor, onTop, type Plan } from './plan.ts';

const on = (name: string, size: number) => onFeet(prop(name, size));

/** The sofa alone. People sit on it at y 460; what was lost lies in its cracks. */
const sofa: Plan = {
  wall: WALL.mint,
  pattern: 'stripe',
  floor: WOOD.floor,
  accent: '#4FB6C9',
  draw: ({ frame, wall: colour, pattern, floor: boards, accent }) => ({
    back: [wall(frame, colour, pattern), floor(frame, boards)],
    fixed: { picture: at(F.picture('sunflower', { width: 190, height: 130 }), 500, -400) },
    furniture: {
      lamp: at(F.floorLamp({ on: lampsBurn() }), 62, 60),
      sofa: at(F.sofa({ width: 840, colour: accent }), 500, 222),
      cushionLeft: at(F.cushion(120, C.yellow, -12), 214, -90),
      cushionRight: at(F.cushion(120, C.pink, 10), 786, -90),
    },
    things: {
      cat: onTop('cat', 92, 860, -64),
      remote: onTop('mobile-phone', 46, 330, 0, { turn: 70 }),
      popcorn: onTop('popcorn', 66, 640, -14),
      coin: hung('coin', 40, 498, -2),
      sock: hung('socks', 56, 420, 2, { turn: 20 }),
      key: hung('key', 46, 576, 4, { turn: 30 }),
      mouse: onTop('mouse', 52, 140, -64),
      crumbs: hung('cookie', 40, 700, 20),
      knitting: onTop('yarn', 56, 260, -12),
      newspaper: onTop('newspaper', 62, 716, -14, { turn: 10 }),
      fish: onFloor('fish', 52, 350, 244),
      slipper: onFloor('thong-sandal', 56, 200, 252),
      slipperRight: onFloor('thong-sandal', 56, 620, 256, { flip: true }),
      ball: onFloor('soccer-ball', 58, 900, 250),
      glasses: hung('glasses', 50, 560, -140),
      bear: onTop('teddy-bear', 74, 400, -200),
      bird: onTop('parrot', 70, 620, -206),
      clock: at(F.clock({ size: 76 }), 790, -400),
      plant: onFloor('potted-plant', 140, 952, 110),
      book: onTop('open-book', 58, 490, -200),
      bone: onFloor('bone', 48, 480, 254),
      hanger: hung('balloon', 80, 240, -380),
      tea: onFloor('hot-beverage', 46, 760, 256),
      hat: onTop('top-hat', 58, 300, -196),
      spider: hung('spider', 44, 950, -300),
    },
    lights: [at(glow(190), 62, -170)],
  }),
};

/** The head of the bed from its foot: `count` pillows, and a 'cover' before everybody. Heads lie right with feet at y 840. */
const bed: Plan = {
  wall: WALL.lilac,
  pattern: 'dots',
  floor: '#E3B48A',
  accent: '#7C9CE8',
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, count = 2 }) => {
    const step = 800 / count;
    const pillow = (i: number) =>
      at(
        cel(
          path`M${-step / 2 + 22},-62Q0,-86 ${step / 2 - 22},-62Q${step / 2 - 4},0 ${step / 2 - 22},66Q0,84 ${-step / 2 + 22},66Q${-step / 2 + 4},0 ${-step / 2 + 22},-62z`,
          '#FFFDF8',
          {
            shade: '#D9D3EC',
            inside: line(path`M${-step * 0.2},30q${step * 0.2},-16 ${step * 0.4},0`, '#E3DDF0', 6),
          },
        ),
        100 + (i + 0.5) * step,
        -12,
      );
    const dots = Array.from({ length: 16 }, (_, i) => ellipse(90 + ((i * 263) % 860), 160 + ((i * 71) % 130), 11)).join(
      '',
    );
    return {
      back: [
        wall(frame, colour, pattern),
        floor(frame, boards),
        cel(
          path`M60,${frame.down}V-170Q60,-230 120,-230Q500,-290 880,-230Q940,-230 940,-170V${frame.down}z`,
          WOOD.rail,
          {
            inside: line('M110,200V-166Q500,-250 890,-166V200', shade(WOOD.rail, 0.26), 7),
          },
        ),
        fill(path`M76,-40H924V${frame.down}H76z`, '#FFF9EE'),
      ],
      furniture: Object.fromEntries(Array.from({ length: count }, (_, i) => [`pillow${i + 1}`, pillow(i)])),
      things: {
        clock: hung('alarm-clock', 62, 966, -90),
        lamp: at(F.picture('crescent-moon', { width: 110, height: 96, frame: '#8E9BD0', paper: '#6C5FB8' }), 500, -380),
        bear: onTop('teddy-bear', 74, 500, 40),
        moth: hung('butterfly', 48, 690, -340),
        feather: hung('feather', 44, 330, -130),
        mosquito: hung('mosquito', 50, 300, -350),
        cat: onTop('cat', 84, 820, -240),
        sheep: hung('ewe', 70, 170, -400),
        sheepFar: hung('ewe', 56, 270, -440),
        phone: hung('mobile-phone', 42, 640, 70, { turn: 60 }),
        sock: hung('socks', 48, 150, 80),
        book: hung('open-book', 60, 380, 76, { turn: -10 }),
        earplug: hung('headphone', 54, 40, -90),
        glass: hung('glass-of-milk', 48, 30, 20),
        spider: hung('spider', 46, 880, -400),
        dream: hung('thought-balloon', 90, 780, -380),
        biscuit: hung('cookie', 42, 560, 86),
        mouse: onTop('mouse', 48, 220, -214),
      },
      front: {
        cover: stack(
          cel(path`M-10,104Q250,66 500,96T1010,100V${frame.down + 20}H-10z`, accent, {
            shift: [0, -10],
            inside: stack(
              fill(dots, '#FFFFFF', { opacity: 0.35 }),
              fill('M-10,90Q250,56 500,84T1010,86V140Q750,120 500,138T-10,146z', light(accent, 0.62)),
            ),
          }),
          line('M-6,148Q250,112 500,140T1006,142', shade(accent, 0.3), 5),
        ),
      },
      near: {
        foot: onTop('foot', 60, 610, 236),
        footRight: onTop('foot', 60, 690, 240, { flip: true }),
        ball: onTop('yarn', 50, 300, 232),
        letter: hung('love-letter', 50, 440, 200, { turn: -8 }),
        remote: hung('video-game', 58, 860, 210, { turn: 10 }),
        banana: hung('banana', 48, 120, 214),
      },
      lights: [at(glow(330, '#FFD9A0'), 500, -180)],
    };
  },
};

/** A wardrobe that fills the room; its 'doors' are shut, `ajar` by a hand's breadth, or open, before whoever stands among the coats. */
const wardrobe: Plan = {
  wall: WALL.lilac,
  pattern: 'dots',
  floor: '#E3B48A',
  accent: '#8E9BD0',
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, leaf }) => {
    const [top, foot, left, right] = [-460, 150, 190, 810];
    const gap = { shut: 0, ajar: 46, open: 270 }[leaf('doors', 'ajar')];
    const door = (side: 1 | -1) => {
      const [a, b] = [500 + side * gap, side < 0 ? left + 14 : right - 14];
      const slant = gap ? Math.min(22, gap * 0.4) : 0;
      const width = Math.abs(b - a);
      const inner = side < 0 ? b + 26 : a + 26;
      return stack(
        cel(path`M${a},${top + 34 - slant}L${b},${top + 34}V${foot - 24}L${a},${foot - 24 + slant}z`, accent, {
          shift: [-6, -4],
        }),
        width > 90 &&
          line(
            roundRect(inner, top + 66, width - 52, 250, 12) + roundRect(inner, top + 344, width - 52, 190, 12),
            shade(accent, 0.32),
            5,
          ),
        cel(ellipse(a + side * 24, -120, 11), '#FFD95E'),
      );
    };
    const coats = [C.red, '#5B7FD0', '#7CCB8E', '#E9E2F5', C.purple, C.yellow, '#8E5A4A'].map((tint, i) => {
      const x = 246 + i * 84;
      const length = 210 + ((i * 53) % 90);
      return stack(
        line(path`M${x},${top + 66}v24`, INK, 5),
        cel(path`M${x - 10},${top + 88}h20l32,24v${length}h-84v${-length}z`, tint, {
          inside: line(path`M${x},${top + 110}v${length}`, shade(tint, 0.3), 5),
        }),
      );
    });
    return {
      back: [wall(frame, colour, pattern), floor(frame, boards)],
      furniture: {
        hollow: stack(
          cel(roundRect(left, top, right - left, foot - top, 16), accent),
          cel(roundRect(left + 18, top + 34, right - left - 36, foot - top - 60, 8), mix(accent, '#2B2357', 0.62), {
            line: 4,
            shift: [0, 20],
          }),
          line(path`M${left + 20},${top + 66}H${right - 20}`, INK, 17),
          line(path`M${left + 20},${top + 66}H${right - 20}`, '#C9D3E2', 8),
        ),
        coats: stack(coats),
      },
      things: {
        shoes: onTop('high-heeled-shoe', 62, 300, 120),
        boot: onTop('womans-boot', 74, 700, 120),
        box: at(F.carton({ width: 120, height: 70 }), 620, 122),
        eyes: hung('eyes', 62, 500, -110),
        suitcase: onTop('luggage', 92, 320, -462),
        hat: onTop('top-hat', 70, 640, -462),
        cat: onTop('cat', 80, 740, -462),
        umbrella: onFloor('closed-umbrella', 130, 90, 120, { turn: 10 }),
        mirror: at(F.tallMirror({ height: 300 }), 912, 110),
        slippers: onFloor('thong-sandal', 58, 350, 214),
        sock: onFloor('socks', 52, 560, 222),
        dress: hung('dress', 100, 96, -220),
        bear: onFloor('teddy-bear', 80, 110, 216),
        phone: onFloor('mobile-phone', 44, 460, 236, { turn: 70 }),
        tie: hung('necktie', 62, 900, -330),
        letter: onFloor('love-letter', 54, 660, 230, { turn: -8 }),
        rose: onFloor('rose', 54, 760, 236, { turn: 80 }),
        moth: hung('butterfly', 50, 130, -380),
        key: onFloor('key', 44, 250, 236),
        mothball: onFloor('pill', 42, 840, 220),
        vacuum: onFloor('broom', 150, 160, 90, { turn: 8 }),
        ring: onFloor('ring', 40, 920, 236),
      },
      front: { doors: stack(door(-1), door(1)) },
      lights: [at(glow(250), 500, -400)],
    };
  },
};

/** Inside the fridge, its light on: glass boards at y 240, 420 and 600 for whatever lives there, `goods` on them from above. */
const fridge: Plan = {
  wall: '#DDF1FA',
  pattern: 'plain',
  floor: '#BFDDEE',
  accent: '#9FD0E8',
  draw: ({ frame, wall: ice, accent, goods }) => {
    const board = (y: number) =>
      stack(
        fill(path`M70,${y}H930L960,${y + 26}H40z`, '#FFFFFF', { opacity: 0.55 }),
        line(path`M70,${y}H930`, '#FFFFFF', 5),
        cel(path`M36,${y + 24}H964v16H36z`, light(accent, 0.4), { line: 4 }),
      );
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
    const rows = [-266, -86, 94];
    const shown = goods.length ? goods : full.map((name, i) => on(name, i % 3 === 1 ? 92 : 76));
    const food = shown.map((thing, i) => [
      goods.length ? `good${i + 1}` : (full[i] ?? ''),
      at(
        thing,
        150 + (i % 4) * 236 - thing.x - thing.width / 2,
        (rows[Math.floor(i / 4)] ?? 94) + 14 - thing.y - thing.height,
      ),
    ]);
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
    const foam = Array.from({ length: 15 }, (_, i) =>
      cel(ellipse(110 + i * 56, 12 - ((i * 31) % 26), 34 + ((i * 17) % 16)), '#FFFFFF', { line: 4, shade: '#CFEAFB' }),
    );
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
    const planks = Array.from({ length: Math.ceil((frame.up + frame.down) / 150) + 1 }, (_, i) => -frame.up + i * 150);
    const place = (i: number) => {
      const a = (i / count) * 2 * Math.PI - Math.PI / 2;
      return [500 + Math.cos(a) * 376, -110 + Math.sin(a) * 276] as const;
    };
    const plate = stack(cel(ellipse(0, 0, 74), '#FFFFFF'), line(ellipse(0, 0, 54), '#9FC3E8', 5));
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
          const [x, y] = [64 + ((i * 187) % 880), i % 2 ? -452 + ((i * 23) % 60) : 170 + ((i * 37) % 80)];
          return [name, hung(name, 46, x, y, { turn: (i * 47) % 60 })];
        }),
      ),
      lights: [at(glow(420, '#FFD9A0'), 500, -110)],
    };
  },
};

export const closeUps = {
  'livingRoom.sofa': sofa,
  'bedroom.bed': bed,
  'bedroom.wardrobe': wardrobe,
  'kitchen.fridge': fridge,
  'bathroom.tub': bath,
  tableTop,
};
