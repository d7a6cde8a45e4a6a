/** Rooms where many pass: a workshop, a museum, the corridor of a school, a hall with counters. */
import { at, C, cel, type Drawing, fill, onFeet, path, roundRect, stack, words } from '../../draw/index.ts';
import { vase } from '../../props/household.ts';
import { note } from '../../props/paper.ts';
import * as F from '../furniture/index.ts';
import { lampsBurn } from '../setting.ts';
import { floor, WIDTH, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { halfPaintedWall } from '../walls.ts';
import { hung, on, onFloor, onTop, type Plan } from './plan.ts';

/**
 * Names for the tool wall. `hammer` and `paintbrush` come back twice in `workshop`: in the second
 * list given to `F.toolWall`, and lying on the floor as the things `hammer` and `brush`. Whoever
 * drops or swaps one of them here has to change those two places as well, or wall and floor tell
 * different stories.
 */
const TOOLS = [
  'hammer',
  'wrench',
  'screwdriver',
  'carpentry-saw',
  'axe',
  'pick',
  'scissors',
  'straight-ruler',
  'magnet',
  'paintbrush',
];

/** Bench, vice, a wall where each tool has its outline; what is being repaired ('work', or `goods[0]`) takes the middle. */
const workshop: Plan = {
  wall: '#D9C3A0',
  pattern: 'brick',
  floor: '#B0A3AE',
  accent: '#E5825F',
  // Units run downwards from y 0, where wall and floor meet, so negative y is up on the wall. The
  // lamp's cord is `frame.up - 476` because the lamp hangs at -476: with `frame.up` at 600 it is
  // 124 long and ends at the top edge. Positions are absolute, so things don't follow their
  // furniture: `chick` sits at 92 because the carton stands at 160 and is 70 high. Without
  // `goods[0]` a scooter takes the same spot, 520, 180.
  draw: ({ frame, wall: colour, pattern, floor: stone, accent, goods }) => ({
    back: [wall(frame, colour, pattern), floor(frame, stone, 'tile')],
    fixed: { window: at(F.window({ width: 190, height: 130 }), 160, -340) },
    furniture: {
      tools: at(F.toolWall(TOOLS, ['hammer', 'paintbrush']), 520, -330),
      bench: at(F.workbench({ width: 480 }), 400, 30),
      shelf: at(
        F.pigeonholes({
          columns: 2,
          rows: 4,
          cell: [88, 84],
          colour: '#9FB0C6',
          goods: ['nut-and-bolt', 'gear', 'light-bulb', 'battery', 'locked', 'link', 'electric-plug', 'mouse-trap'].map(
            (name) => on(name, 50),
          ),
        }),
        884,
        30,
      ),
      lamp: at(F.pendant({ on: lampsBurn(), colour: accent, cord: frame.up - 476 }), 770, -476),
      work: goods[0] ? at(goods[0], 520, 180) : onFloor('motor-scooter', 220, 520, 180),
    },
    things: {
      vice: onTop('banana', 42, 574, -140),
      radio: onTop('radio', 60, 240, -106),
      tea: onTop('hot-beverage', 42, 320, -106),
      cat: onTop('cat', 76, 420, -106),
      rule: at(note(['先骂', '再修'], { width: 74, height: 78, turn: -5 }), 310, -250),
      clock: at(F.clock({ size: 66, hour: 12 }), 320, -410),
      toaster: onFloor('toolbox', 84, 250, 120),
      tyre: onFloor('wheel', 90, 750, 110),
      oil: onFloor('oil-drum', 92, 70, 110),
      hammer: onFloor('hammer', 54, 400, 214, { turn: 30 }),
      brush: onFloor('paintbrush', 50, 640, 226, { turn: 70 }),
      robot: onFloor('robot', 78, 130, 200),
      nuts: onFloor('nut-and-bolt', 42, 330, 190),
      ladder: at(F.ladder({ height: 300, lean: 30 }), 24, 74),
      box: at(F.carton({ width: 110, height: 70 }), 900, 160),
      chick: onTop('hatching-chick', 48, 900, 92),
      broom: onFloor('broom', 140, 690, 70, { turn: 8 }),
      ufo: onFloor('flying-saucer', 84, 800, 226),
      mouse: onFloor('mouse', 44, 220, 244),
      cheese: onFloor('cheese-wedge', 38, 60, 240),
      goggles: onFloor('goggles', 48, 480, 246),
      clockBroken: onFloor('mantelpiece-clock', 60, 920, 244),
      glove: onFloor('gloves', 46, 710, 246),
    },
    lights: [at(glow(230), 770, -390)],
  }),
};

/** Glass cases 'case1' to 'case4' (`count`) that open, filled with `goods` and named by `signs`; without goods the treasures are doubtful. */
const museum: Plan = {
  wall: '#C9B7DE',
  pattern: 'panel',
  floor: '#A98A9E',
  accent: '#8E6BA8',
  // `count` falls back to 3 when it is undefined; a count of 0 stays 0 and leaves the hall without
  // cases. `goods` and `signs` are matched to the cases by position, the first to 'case1', the
  // second to 'case2' and so on.
  draw: ({ frame, wall: colour, pattern, floor: stone, accent, goods, signs, count = 3, leaf }) => {
    // Four stand-by treasures, one for each case up to 'case4', built on each draw but shown just
    // when `goods` is empty. The vase is already a drawing and goes through `onFeet`; the others
    // are picture names and go through `on`.
    const usual = [onFeet(vase(96)), on('t-rex', 92), on('crown', 74), on('sponge', 60)];
    // The choice is made for the whole list: a single sign replaces all four usual names, and
    // later cases then get an undefined label. With the default of three cases the fourth name is
    // not used.
    const names = signs.length ? signs : ['很老', '更老', '老板的', '小偷'];
    // Builds name and drawing pairs for `Object.fromEntries` below. The row is centred on x 500
    // with 226 between neighbours, whatever the count: three cases stand at 274, 500 and 726, four
    // at 161, 387, 613 and 839, a single one at 500.
    const cases = Array.from({ length: count }, (_, i) => {
      // Counts from one, while `i` counts from zero. The same string is the key in `furniture` and
      // the question put to `leaf`, so both must change together or a case would no longer follow
      // the state kept under its name.
      const name = `case${i + 1}`;
      // Like the names, this switches on the whole list. With two goods and three cases, 'case3'
      // gets undefined as its thing and not the crown from `usual`.
      const thing = goods.length ? goods[i] : usual[i];
      return [
        name,
        at(
          F.glassCase({ label: names[i], colour: accent, thing, leaf: leaf(name) }),
          500 + (i - (count - 1) / 2) * 226,
          60,
        ),
      ];
    });
    // The cases are spread in between the plinths and the rope, and object keys like these keep
    // the order in which they are written. The plinths at 92 and 908 leave 69 units to the
    // outermost cases of a row of four, at 161 and 839, so wider spacing soon brings them
    // together. The three lights share their x values with the three pictures, 250, 500 and 750,
    // and have to move with them.
    return {
      back: [wall(frame, colour, pattern), floor(frame, stone, 'check')],
      fixed: {
        picture: at(F.picture('cat-face', { width: 190, height: 150, frame: '#FFCB3D', paper: '#F3D9C0' }), 500, -350),
        pictureLeft: at(F.picture('snow-capped-mountain', { width: 130, height: 110, frame: '#FFCB3D' }), 250, -360),
        pictureRight: at(F.picture('red-apple', { width: 130, height: 110, frame: '#FFCB3D', turn: 5 }), 750, -360),
      },
      furniture: {
        plinthLeft: at(F.plinth({ thing: on('moai', 110), label: '不许笑' }), 92, 50),
        plinthRight: at(F.plinth({ label: '借走了' }), 908, 50),
        ...Object.fromEntries(cases),
        rope: at(F.ropeBarrier({ width: 440 }), 500, 176),
      },
      things: {
        camera: hung('video-camera', 54, 80, -430),
        spider: hung('spider-web', 80, 940, -440, { line: 0 }),
        thief: hung('mouse', 46, 640, -410),
        chair: at(F.chair({ colour: '#E0A25E' }), 836, 216),
        cat: onTop('cat', 72, 836, 118),
        torch: onFloor('flashlight', 50, 720, 200, { turn: 70 }),
        ticket: onFloor('ticket', 44, 370, 214, { turn: 12 }),
        icecream: onFloor('soft-ice-cream', 44, 460, 224),
        mummy: onFloor('coffin', 96, 60, 190),
        scroll: onFloor('scroll', 52, 180, 150),
        amphora: onFloor('amphora', 74, 216, 226),
        bone: onFloor('bone', 48, 300, 192),
        puzzle: onFloor('puzzle-piece', 42, 560, 236),
        guide: onFloor('triangular-flag', 70, 948, 190),
        shoe: onFloor('mans-shoe', 46, 650, 232),
        feather: onFloor('feather', 46, 130, 240),
        glue: onFloor('lotion-bottle', 44, 410, 130),
        shard: onFloor('gem-stone', 40, 610, 130),
        egg: onFloor('egg', 34, 500, 246),
        ghost: hung('ghost', 56, 380, -250),
        map: onFloor('world-map', 60, 770, 244),
      },
      lights: [250, 500, 750].map((x) => at(glow(150, '#FFE9B0'), x, -330)),
    };
  },
};

/** Windows, two classroom doors ('door1', 'door2') with their numbers in `signs`, a wall that takes pictures. */
const schoolCorridor: Plan = {
  view: 'garden',
  wall: '#F7F0DC',
  floor: '#C9B3A0',
  accent: '#8FC3B0',
  // The accent is the second colour of the half painted wall here, not that of the furniture.
  // `leaf` is asked for the two doors by name, inside the helper below.
  draw: ({ frame, wall: colour, floor: stone, accent, signs, leaf }) => {
    // Makes a door from its name and its place in `signs`. Whatever `leaf` answers other than
    // 'shut' counts as open. The label falls back door by door, unlike the signs in `museum`: with
    // one sign given, 'door1' shows it and 'door2' still gets its usual number.
    const door = (name: string, i: number) =>
      F.door({
        width: 146,
        height: 330,
        colour: '#E0A25E',
        glass: true,
        open: leaf(name) !== 'shut',
        label: signs[i] ?? ['三班', '四班'][i],
      });
    // The corridor is laid out evenly around x 500: doors at 120 and 880, windows at 366 and 634.
    // Cat and globe at -32 belong to the shoe rack, which stands at 30 with one row of cells 58
    // high; the frog shares x 132 with the desk. Moving rack or desk means moving these too.
    return {
      back: [halfPaintedWall(frame, colour, accent, 190), floor(frame, stone, 'tile')],
      fixed: {
        window: at(F.window({ width: 180, height: 170 }), 366, -310),
        windowRight: at(F.window({ width: 180, height: 170 }), 634, -310),
      },
      furniture: {
        door1: at(door('door1', 0), 120, 2),
        door2: at(door('door2', 1), 880, 2),
        hooks: at(
          F.hooks([on('school-backpack', 58), on('billed-cap', 50), on('backpack', 56), on('umbrella', 52)], 300),
          500,
          -160,
        ),
        shoes: at(
          F.pigeonholes({
            columns: 5,
            rows: 1,
            cell: [66, 58],
            colour: '#E0A25E',
            goods: ['running-shoe', 'thong-sandal', 'womans-boot', 'flat-shoe', 'ice-skate'].map((name) =>
              on(name, 40),
            ),
          }),
          500,
          30,
        ),
      },
      things: {
        quiet: at(F.poster('走廊 不许飞', { width: 170, height: 46, colour: C.teal }), 500, -452),
        painting: at(F.picture('sauropod', { width: 84, height: 78, frame: C.pink, turn: -5 }), 240, -250),
        paintingRight: at(F.picture('rainbow', { width: 84, height: 78, frame: C.purple, turn: 4 }), 762, -250),
        bell: hung('bell', 48, 240, -420),
        cactus: onTop('cactus', 54, 400, -208),
        tadpoles: onTop('jar', 52, 600, -208),
        cat: onTop('cat', 74, 420, -32),
        globe: onTop('globe-showing-asia-australia', 60, 590, -32),
        plane: hung('ph:paper-plane-tilt', 52, 700, -120, { tint: '#FFFFFF', second: '#E6E0F5' }),
        bin: onFloor('wastebasket', 74, 250, 70),
        mop: onFloor('broom', 140, 744, 60, { turn: 8 }),
        desk: at(F.schoolDesk(), 132, 190),
        frog: onTop('frog', 46, 132, 78),
        ball: onFloor('basketball', 54, 330, 150),
        skateboard: onFloor('skateboard', 84, 640, 140),
        apple: onFloor('red-apple', 40, 560, 176),
        book: onFloor('open-book', 52, 430, 196, { turn: 8 }),
        goose: onFloor('goose', 80, 900, 146),
        rope: onFloor('yo-yo', 44, 520, 236),
        trumpet: onFloor('trumpet', 60, 800, 206),
        ruler: onFloor('triangular-ruler', 54, 300, 230),
        snail: onFloor('snail', 42, 680, 236),
        chalk: onFloor('crayon', 44, 400, 246, { turn: 60 }),
        mouse: onFloor('mouse', 42, 920, 236),
      },
      lights: [at(glow(260, '#FFF0C8'), 500, -420)],
    };
  },
};

/** One to three windows (`count`): 'counter1' to 'counter3' are open unless `shut`; `signs` say what each is for. Clerks stand behind them. */
const counterHall: Plan = {
  wall: '#DCE6F2',
  pattern: 'plain',
  floor: '#D3CFE0',
  accent: '#5B9BD0',
  // `floor` and `wall` are renamed while unpacking because the imported functions of the same
  // names are called below; without that the colours would hide them.
  draw: ({ frame, wall: colour, pattern, floor: marble, accent, signs, count = 3, leaf }) => {
    // Again all or nothing: one sign given replaces the three usual texts, and a counter without
    // an entry gets undefined as its text.
    const texts = signs.length ? signs : ['盖章', '找章', '补章'];
    // Same centring as the cases in `museum`, with 252 between neighbours: three counters stand at
    // 248, 500 and 752, two at 374 and 626. The number on the window is the position counted from
    // one, whatever the sign says.
    const counters = Array.from({ length: count }, (_, i) => {
      // Key in `furniture` and name for `leaf` at once. The second argument, 'open', goes along
      // with the question because these windows start out open, where the cases in `museum` pass
      // no such word.
      const name = `counter${i + 1}`;
      return [
        name,
        at(
          F.serviceWindow({ number: `${i + 1}`, text: texts[i], colour: accent, leaf: leaf(name, 'open') }),
          500 + (i - (count - 1) / 2) * 252,
          40,
        ),
      ];
    });
    // Order matters in `back`: the band from y -372 down to 0 goes over the wall, then the floor
    // follows. The things on the counters share y -120 and have fixed x values that are not worked
    // out from `count`. The newspaper goes with the stool at x 640. Read as a decimal hour, 11.98
    // is a little over a minute before twelve.
    return {
      back: [
        wall(frame, colour, pattern),
        fill(path`M0,-372h${WIDTH}v372h${-WIDTH}z`, '#BFC9DE'),
        floor(frame, marble, 'check'),
      ],
      furniture: {
        display: numberBoard('请 0438 号 到 4 号窗'),
        ...Object.fromEntries(counters),
        plant: onFloor('potted-plant', 140, 60, 90),
        machine: at(F.vendingMachine({ colour: accent }), 940, 70),
        rope: at(F.ropeBarrier({ width: 300 }), 350, 176),
        ropeRight: at(F.ropeBarrier({ width: 220 }), 690, 196),
      },
      things: {
        smile: at(F.poster('微笑服务 暂停', { width: 190, height: 46, colour: C.teal, turn: -2 }), 168, -430),
        clock: at(F.clock({ size: 68, hour: 11.98 }), 850, -430),
        stamp: onTop('ph:stamp', 52, 300, -120, { tint: C.red }),
        pen: onTop('pen', 44, 440, -120),
        tea: onTop('hot-beverage', 40, 560, -120),
        cat: onTop('cat', 72, 690, -120),
        phone: onTop('telephone', 46, 806, -120),
        skull: onFloor('skull', 50, 470, 190),
        web: hung('spider-web', 60, 470, 130, { line: 0 }),
        turtle: onFloor('turtle', 60, 240, 226),
        snail: onFloor('snail', 44, 350, 236),
        ticket: onFloor('ticket', 44, 560, 216, { turn: 10 }),
        papers: onFloor('books', 66, 860, 190),
        tent: onFloor('tent', 96, 130, 180),
        chair: at(F.stool({ colour: C.orange, width: 66 }), 640, 246),
        newspaper: onTop('newspaper', 44, 640, 132),
        umbrella: onFloor('closed-umbrella', 90, 960, 180, { turn: 8 }),
        hourglass: onFloor('hourglass-done', 50, 770, 236),
        bone: onFloor('bone', 44, 420, 250),
        letter: onFloor('envelope', 46, 500, 246),
        mouse: onFloor('mouse', 42, 60, 236),
        cake: onFloor('birthday-cake', 56, 920, 246),
      },
      lights: [at(glow(320, '#F0F6FF'), 500, -420)],
    };
  },
};

/** Red numbers that are never yours. */
function numberBoard(text: string): Drawing {
  // The panel spans x 310 to 690 and y -478 to -412, so its middle is 500, -445, which is where
  // the words are put. The 350 given to `words` is 30 less than the panel, 15 on either side. If
  // the panel changes, work out both again.
  return stack(
    cel(roundRect(310, -478, 380, 66, 12), '#3A3352'),
    at(words(text, 34, { colour: '#FF8B5C', width: 350 }), 500, -445),
  );
}

/**
 * The plans hold colours and functions; nothing is drawn until `draw` runs. That is why
 * `lampsBurn()` is called inside `draw` and reads the setting afresh each time.
 */
export const publicRooms = { workshop, museum, schoolCorridor, counterHall };
