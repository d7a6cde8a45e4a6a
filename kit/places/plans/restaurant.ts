/** The restaurant: whole, six small tables, the window in winter, the hatch, the belt, and after closing time. */

import { at, C, stack, WOOD } from '../../draw/index.ts';
import { note } from '../../props/paper.ts';
import { lantern, shopHouse } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { lampsBurn } from '../setting.ts';
import { floor, WIDTH, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, type Look, nearest, on, onFloor, onTop, type Plan } from './plan.ts';

/** A restaurant with lanterns, a fish tank and a round table. */
const restaurant: Plan = {
  wall: '#FFD9B0',
  pattern: 'panel',
  floor: '#D98F6A',
  accent: C.red,
  // Dishes and tools are set by hand on the tops they stand on. The counter stands at 48 and is
  // 150 high, so cat, till and bell sit at -102; the table stands at 218 and is 112 high, which
  // gives 106, and the dishes are at 102, just above that edge. Change a height and these values
  // have to follow. The hat shares x 266 with the left stool. Each lantern has its glow at the
  // same x, 48 lower.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent }) => ({
    back: [wall(frame, colour, pattern), floor(frame, tiles, 'check')],
    fixed: { window: at(F.window({ width: 170, height: 150, curtain: accent }), 500, -328) },
    furniture: {
      tank: at(F.fishTank(), 170, 44),
      counter: at(F.counter({ width: 300, height: 150, colour: '#C9744A' }), 820, 48),
      lanternLeft: at(lantern({ size: 76, colour: accent }), 330, -448),
      lanternRight: at(lantern({ size: 76, colour: accent }), 672, -448),
      table: at(F.table({ width: 340, height: 112, cloth: '#FFF6E6' }), 500, 218),
      stoolLeft: at(F.stool({ colour: accent }), 266, 214),
      stoolRight: at(F.stool({ colour: accent }), 736, 214),
    },
    things: {
      menu: at(F.poster('今日推荐', { width: 150, height: 70, colour: accent }), 190, -400),
      noodles: at(F.poster('牛肉面 12元', { width: 150, height: 46, colour: WOOD.dark }), 190, -328),
      free: at(F.poster('WiFi 不免费', { width: 140, height: 46, colour: C.teal, turn: 4 }), 190, -268),
      shelf: at(
        F.shelf([on('sake', 56), on('bottle-with-popping-cork', 60), on('fluent:teapot', 54), on('jar', 54)], {
          width: 250,
        }),
        836,
        -236,
      ),
      cat: onTop('cat', 74, 918, -102),
      till: onTop('ph:cash-register', 80, 742, -102, { tint: C.teal }),
      bell: onTop('bellhop-bell', 40, 832, -102),
      duck: onTop('poultry-leg', 62, 500, 102),
      dumplings: onTop('dumpling', 50, 420, 102),
      soup: onTop('steaming-bowl', 56, 584, 102),
      tea: onTop('teacup-without-handle', 38, 366, 102),
      chopsticks: onTop('chopsticks', 46, 640, 102),
      hat: onTop('top-hat', 54, 266, 98),
      lobster: onFloor('lobster', 74, 396, 60, { turn: 20 }),
      mouse: onFloor('mouse', 54, 624, 64, { flip: true }),
      menuFallen: onFloor('receipt', 50, 876, 128, { turn: 18 }),
      bucket: onFloor('bucket', 72, 64, 122),
      fishEscaped: onFloor('fish', 54, 146, 138, { turn: -20 }),
      plant: onFloor('potted-plant', 120, 62, 234),
      umbrella: onFloor('closed-umbrella', 96, 952, 96, { turn: 8 }),
      skateboard: onFloor('skateboard', 76, 890, 228),
      bone: onFloor('bone', 48, 164, 236, { turn: 14 }),
    },
    lights: [at(glow(120, '#FF9B5C'), 330, -400), at(glow(120, '#FF9B5C'), 672, -400)],
  }),
};

/**
 * Shared by the plans below, which spread it first so that a later key can replace a value, as
 * `belt` does with its wall. `as const` keeps the pattern's type as the literal 'panel'; this
 * object has no annotation, so it would otherwise widen to string.
 */
const WARM = { wall: '#FFD9B0', pattern: 'panel' as const, floor: '#D98F6A', accent: C.red };

/**
 * Wall first, floor second, for the plans that share this room. The colours come from the look
 * that is handed in and not from `WARM`, so a plan drawn with other colours gets those.
 */
const shell = ({ frame, wall: colour, pattern, floor: tiles }: Look) => [
  wall(frame, colour, pattern),
  floor(frame, tiles, 'check'),
];

/** Up to six small tables (`count`), 'table1' to 'table6', each with two stools. */
const tables: Plan = {
  ...WARM,
  // Keeps the look in one piece because `shell` wants all of it. `closed` calls this function too
  // and edits the result, so the names and places of the tables are relied on there as well.
  draw: (look) => {
    // Six is the default when no count is given. The things further down are placed for that
    // number.
    const { count = 6, accent } = look;
    // The back row gets the smaller half: six tables split into 3 and 3, five into 2 and 3. A
    // single table gives a back row of 0, so it stands in front.
    const back = Math.floor(count / 2);
    // Makes the name and drawing of one table. `i` and `of` are its place in the row and the row's
    // length, `at0` the number of tables already placed. With five tables the front row starts
    // with `one(0, 3, 232, 2)`: 'table3' at x 192. Rows are centred on 500 with 308 between
    // tables, so three stand at 192, 500 and 808, two at 346 and 654. The written return type
    // keeps the pair a tuple, not an array of mixed values.
    const one = (i: number, of: number, y: number, at0: number): [string, ReturnType<typeof at>] => [
      `table${at0 + i + 1}`,
      at(F.tableForTwo({ colour: accent }), 500 + (i - (of - 1) / 2) * 308, y),
    ];
    // The back row passes 0 as its offset and the front row passes `back`, so the numbers run on
    // without a gap or a repeat; a repeated name would overwrite a table in the spread. What
    // stands on the tables lies 96 above their feet: 70 gives -26, 232 gives 136. Their x values
    // are those of full rows of three, so a change to the 308 has to be made there too.
    return {
      back: shell(look),
      fixed: { window: at(F.window({ width: 230, height: 150, curtain: accent }), 500, -320) },
      furniture: {
        lanternLeft: at(lantern({ size: 70, colour: accent }), 250, -450),
        lanternRight: at(lantern({ size: 70, colour: accent }), 750, -450),
        ...Object.fromEntries(Array.from({ length: back }, (_, i) => one(i, back, 70, 0))),
        ...Object.fromEntries(Array.from({ length: count - back }, (_, i) => one(i, count - back, 232, back))),
      },
      things: {
        menu: at(F.poster('人多请拼桌', { width: 170, height: 50, colour: accent, turn: -3 }), 130, -330),
        clock: at(F.clock({ size: 66 }), 880, -380),
        fish: onTop('fish', 54, 192, -26),
        noodles: onTop('steaming-bowl', 46, 500, -26),
        candle: onTop('candle', 48, 808, -26),
        dumplings: onTop('dumpling', 46, 192, 136),
        cake: onTop('shortcake', 46, 500, 136),
        cat: onTop('cat', 70, 808, 136),
        plant: onFloor('potted-plant', 110, 40, 80),
        umbrella: onFloor('closed-umbrella', 92, 960, 70, { turn: 8 }),
        rose: onFloor('rose', 46, 350, 112, { turn: 80 }),
        lobster: onFloor('lobster', 58, 660, 112),
        mouse: onFloor('mouse', 42, 350, 250),
        shoe: onFloor('high-heeled-shoe', 44, 660, 252),
        receipt: onFloor('receipt', 44, 60, 196),
        violin: onFloor('violin', 84, 946, 196, { turn: 12 }),
        ring: onFloor('ring', 38, 600, 120),
        fly: hung('fly', 38, 300, -200),
        shelf: at(F.shelf([on('sake', 50), on('jar', 48), on('fluent:teapot', 46)], { width: 190 }), 860, -230),
        wallet: onFloor('purse', 42, 400, 120),
        chopstick: onFloor('chopsticks', 42, 940, 254),
      },
      lights: [at(glow(170, '#FF9B5C'), 250, -400), at(glow(170, '#FF9B5C'), 750, -400)],
    };
  },
};

/** A table at the steamed window; somebody has wiped a hole into the 'steam' to see the street. */
const steamed: Plan = {
  ...WARM,
  // Unpacks nothing, since `shell` needs the whole look; the accent is read from it where lantern
  // and chairs are made.
  draw: (look) => {
    // The houses are placed around an x of 0 because this drawing is handed to the window as its
    // outside, with the window's own position applied later. They are 230 wide and stand 240
    // apart, which leaves a gap of 10.
    const street = stack(
      at(shopHouse({ width: 230, height: 330, colour: '#9ADBC6', sign: '花店', awning: C.green }), -130, 6),
      at(shopHouse({ width: 230, height: 400, colour: '#FFB77A', sign: '车站', awning: C.red }), 110, 6),
    );
    // Window and steam must agree in size, 480 by 270, and in place, 500, -280, or the steam would
    // not cover the pane. The steam is a separate piece of furniture with its own name, not part
    // of the fixed window. The table stands at 176 and is 116 high, so its top is near 60 and the
    // food sits at 54 to 56.
    return {
      back: shell(look),
      fixed: { window: at(F.window({ width: 480, height: 270, outside: street, grid: false }), 500, -280) },
      furniture: {
        steam: at(F.steamedPane(480, 270), 500, -280),
        lantern: at(lantern({ size: 66, colour: look.accent }), 170, -450),
        chairLeft: at(F.chair({ width: 92, colour: look.accent }), 262, 140),
        chairRight: at(F.chair({ width: 92, colour: look.accent }), 738, 140),
        table: at(F.table({ width: 340, height: 116, cloth: '#FFF6E6' }), 500, 176),
      },
      things: {
        pot: onTop('pot-of-food', 88, 500, 54),
        rice: onTop('cooked-rice', 46, 392, 56),
        riceRight: onTop('cooked-rice', 46, 608, 56),
        heart: hung('red-heart', 50, 380, -210),
        cat: onTop('cat', 74, 690, -132),
        cactus: onTop('cactus', 52, 310, -132),
        menu: at(note(['饺子', '没了'], { width: 74, height: 78, turn: 5 }), 880, -330),
        clock: at(F.clock({ size: 66 }), 880, -430),
        coats: at(F.hooks([on('scarf', 54), on('coat', 62), on('gloves', 46)], 190), 116, -230),
        radiator: onFloor('ph:thermometer-hot', 60, 900, 60, { tint: C.orange }),
        umbrella: onFloor('closed-umbrella', 100, 64, 110, { turn: -8 }),
        boots: onFloor('womans-boot', 56, 150, 146),
        dog: onFloor('dog', 84, 880, 180, { flip: true }),
        bone: onFloor('bone', 44, 790, 212),
        snowman: onFloor('snowman-without-snow', 66, 950, 110),
        dumpling: onFloor('dumpling', 42, 420, 226),
        garlic: onFloor('garlic', 38, 560, 236),
        mouse: onFloor('mouse', 42, 640, 230),
        bag: onFloor('handbag', 50, 300, 216),
        receipt: onFloor('receipt', 42, 200, 236),
        bowl: onFloor('steaming-bowl', 46, 80, 226),
        chopsticks: onTop('chopsticks', 40, 560, 54),
      },
      lights: [at(glow(280, '#FFC88A'), 500, -60), at(glow(140, '#FF9B5C'), 170, -410)],
    };
  },
};

/** The 'hatch' to the kitchen is open unless `shut`; the cook stands behind 'counter', plates wait on it. */
const hatch: Plan = {
  ...WARM,
  // `leaf` is asked about 'hatch' with 'open' as second argument, so that is the state to start
  // from. The counter stands at 40 and is 140 high, which puts its top at -100; bell and plates
  // sit at -98. Both lamp cords are `frame.up - 478` because the lamps hang at -478, so they reach
  // the top edge in a higher frame too. The cat sits over the left stool, both at x 250.
  draw: (look) => ({
    back: shell(look),
    fixed: { hatch: at(F.servingHatch({ leaf: look.leaf('hatch', 'open') }), 500, -120) },
    furniture: {
      slips: at(F.orderSlips(), 500, -372),
      lampLeft: at(F.pendant({ on: lampsBurn(), colour: look.accent, cord: look.frame.up - 478 }), 180, -478),
      lampRight: at(F.pendant({ on: lampsBurn(), colour: look.accent, cord: look.frame.up - 478 }), 820, -478),
      counter: at(F.counter({ width: 620, height: 140, colour: '#C9744A' }), 500, 40),
      stoolLeft: at(F.stool({ colour: look.accent }), 250, 130),
      stoolMiddle: at(F.stool({ colour: look.accent }), 500, 136),
      stoolRight: at(F.stool({ colour: look.accent }), 750, 130),
    },
    things: {
      bell: onTop('bellhop-bell', 44, 500, -98),
      soup: onTop('steaming-bowl', 54, 330, -98),
      chicken: onTop('poultry-leg', 54, 420, -98),
      cake: onTop('shortcake', 50, 610, -98),
      lobster: onTop('lobster', 58, 710, -98),
      ducks: at(F.roastRack(), 140, -250),
      proverb: at(F.poster('催一次 慢五分', { width: 180, height: 48, colour: C.teal, turn: 3 }), 870, -240),
      fire: at(F.picture('fire', { width: 80, height: 80, frame: '#8E4F36' }), 870, -330),
      cat: onTop('cat', 74, 250, 16),
      mouse: onFloor('mouse', 44, 620, 150),
      trolley: at(F.trolley({ colour: C.teal, top: [on('canned-food', 42), on('salt', 40)] }), 920, 130),
      bucket: onFloor('bucket', 70, 80, 120),
      fish: onTop('fish', 50, 80, 50, { turn: -60 }),
      onion: onFloor('onion', 44, 170, 176),
      tomato: onFloor('tomato', 40, 340, 206),
      egg: onFloor('egg', 34, 420, 216),
      knife: onFloor('kitchen-knife', 50, 580, 222, { turn: 40 }),
      hat: onFloor('top-hat', 54, 690, 226),
      snail: onFloor('snail', 44, 800, 232),
      glove: onFloor('gloves', 46, 250, 236),
      banana: onFloor('banana', 42, 500, 246),
      plant: onFloor('potted-plant', 100, 60, 244),
      clock: at(F.clock({ size: 64, hour: 12.5 }), 330, -430),
    },
    lights: [at(glow(250, '#FFB95C'), 500, -230), at(glow(130), 180, -400), at(glow(130), 820, -400)],
  }),
};

/** A moving 'belt' before everybody; `goods` ride on it, guests sit behind it. */
const belt: Plan = {
  ...WARM,
  wall: '#F3E3D0',
  // Draws two belts, an empty one at the back at y 10 and the one that carries the goods in
  // `front`, with the stools in between.
  draw: (look) => {
    // The usual load, taken when `look.goods` is empty. A single item in `goods` replaces all six,
    // as the lists are not mixed.
    const usual = ['sushi', 'dumpling', 'fried-shrimp', 'shortcake', 'rice-ball', 'egg'].map((name) => on(name, 56));
    // The front belt takes its y from `nearest(look.frame)` plus 4, so it moves with the frame,
    // while the small things in `near` keep fixed heights from 240 to 250. Both belts are 20 wider
    // than the room, so that their ends lie beyond its edges. The back belt gets an empty list on
    // purpose: the goods would otherwise show twice. Lanterns and stools are stacked into one part
    // each and can't be addressed singly by name.
    return {
      back: shell(look),
      fixed: { window: at(F.window({ width: 190, height: 140 }), 500, -340) },
      furniture: {
        lanterns: stack([210, 790].map((x) => at(lantern({ size: 66, colour: look.accent }), x, -450))),
        back: at(F.plateBelt({ width: WIDTH + 20, goods: [] }), 500, 10),
        stools: stack([150, 383, 616, 850].map((x) => at(F.stool({ colour: look.accent }), x, 96))),
      },
      things: {
        rule: at(F.poster('看一眼 也算钱', { width: 180, height: 48, colour: C.teal, turn: -3 }), 180, -270),
        price: at(F.picture('cat-face', { width: 84, height: 84, frame: look.accent }), 820, -300),
        cat: onTop('cat', 70, 616, -114),
        fish: onTop('tropical-fish', 48, 330, -116),
        frog: onTop('frog', 46, 170, -116),
        shoe: onTop('mans-shoe', 48, 830, -116),
        mouse: onTop('mouse', 44, 480, -116),
        phone: onTop('mobile-phone', 38, 720, -116),
        plant: onFloor('potted-plant', 110, 30, 110),
        umbrella: onFloor('closed-umbrella', 92, 968, 110, { turn: 8 }),
        bag: onFloor('handbag', 50, 266, 116),
        newspaper: onFloor('newspaper', 48, 500, 116),
        fan: hung('folding-hand-fan', 56, 330, -200),
        clock: at(F.clock({ size: 64 }), 660, -440),
        bottle: onTop('sake', 50, 930, -116),
        turtle: onTop('turtle', 48, 60, -116),
      },
      front: {
        belt: at(
          F.plateBelt({ width: WIDTH + 20, goods: look.goods.length ? look.goods : usual }),
          500,
          nearest(look.frame) + 4,
        ),
      },
      near: {
        teapot: onTop('fluent:teapot', 50, 80, 240),
        wasabi: onTop('leafy-green', 40, 250, 250),
        lid: onTop('coin', 36, 410, 250),
        chopsticks: onTop('chopsticks', 42, 580, 248),
        snail: onTop('snail', 42, 740, 250),
        crab: onTop('crab', 48, 900, 246),
      },
      lights: [at(glow(170, '#FF9B5C'), 210, -400), at(glow(170, '#FF9B5C'), 790, -400)],
    };
  },
};

/** After closing: stools on all tables but one, whose guests have not noticed. */
const closed: Plan = {
  ...WARM,
  // Lets `tables` draw the open restaurant, then swaps five of its tables, adds mop and bucket and
  // changes the light. Whatever is altered in `tables` therefore shows up here too.
  draw: (look) => {
    // `count` has to come after the spread to win over a count in the look. The sums below rely on
    // two rows of three and on 'table5' being there.
    const layout = tables.draw({ ...look, count: 6 });
    // Walks through the finished furniture and gives back the same names in the same order, so
    // lanterns and tables keep their keys.
    const done = Object.entries(layout.furniture).map(([name, drawing]): [string, typeof drawing] => {
      // 'table4' loses its first five letters, leaving '4', and becomes 3. For a lantern the rest
      // is no number and `i` is NaN, which does no harm because the next line returns before `i`
      // is used.
      const i = Number(name.slice(5)) - 1;
      // Lanterns pass through untouched, and so does 'table5', the middle one of the front row,
      // which keeps its stools on the floor.
      if (!name.startsWith('table') || name === 'table5') return [name, drawing];
      // The table is drawn anew because `upturned` is an option of `F.tableForTwo`, not something
      // to add to a finished drawing. Its place is worked out again with the numbers from
      // `tables`: index 0 gives 192, 70 and index 5 gives 808, 232. If spacing or rows change
      // there, they must change here, or the tables jump at closing time.
      return [
        name,
        at(F.tableForTwo({ colour: look.accent, upturned: true }), 500 + ((i % 3) - 1) * 308, i < 3 ? 70 : 232),
      ];
    });
    // Furniture and lights come after the spread and so replace those of the layout; background,
    // window and things stay as `tables` made them. The two lantern glows give way to a single one
    // at 500, 60.
    return {
      ...layout,
      furniture: {
        ...Object.fromEntries(done),
        mop: onFloor('broom', 150, 940, 130, { turn: 8 }),
        bucket: onFloor('bucket', 72, 60, 150),
      },
      lights: [at(glow(260, '#FFC88A'), 500, 60)],
    };
  },
};

/**
 * The keys are what an importer looks a plan up by, and they don't all match the constants:
 * 'restaurant.window' is `steamed`. A constant can be renamed freely, a key can't.
 */
export default {
  restaurant,
  'restaurant.tables': tables,
  'restaurant.window': steamed,
  'restaurant.hatch': hatch,
  'restaurant.belt': belt,
  'restaurant.closed': closed,
};
