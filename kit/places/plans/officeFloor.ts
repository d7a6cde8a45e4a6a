/** The company besides the boss's room: desks in their partitions, one of them from near, the long table, the lobby. */

import { at, C, cel, type Drawing, fill, path, roundRect, stack, words } from '../../draw/index.ts';
import { note } from '../../props/paper.ts';
import * as F from '../furniture/index.ts';
import { lampsBurn } from '../setting.ts';
import { floor, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, onFloor, onTop, type Plan } from './plan.ts';
import { desktop, TOP } from './shared.ts';

/**
 * Indexed by the number of the place, so each of up to six desks has a screen of its own and
 * 'desk1' shows the first. A seventh would get undefined, as there is no wrapping here.
 */
const SCREENS = [
  'chart-decreasing',
  'cat-face',
  'fishing-pole',
  'mahjong-red-dragon',
  'dumpling',
  'beach-with-umbrella',
];

/**
 * Shared out by remainder, so the colours repeat after three desks: 'desk1' and 'desk4' are both
 * blue.
 */
const TINTS = ['#7FA3D9', '#6CBFA8', '#E59A8B'];

/** Two to six places (`count`) in rows of three, 'desk1' to 'desk6'; colleagues sit behind them. */
const desks: Plan = {
  wall: '#E6E4F2',
  pattern: 'plain',
  floor: '#A9B4CE',
  accent: '#7FA3D9',
  draw: ({ frame, wall: colour, pattern, floor: carpet, count = 5, signs }) => {
    // The front row fills up first and the back row takes what is left over three. A `count` of 5
    // gives 2 behind and 3 in front, 6 gives 3 and 3, and 2 leaves the back row empty, which the
    // maximum keeps from going below zero.
    const back = Math.max(0, count - 3);
    const front = count - back;
    // Gives the x of n places centred on 500. Three places 300 apart are at 200, 500 and 800; two
    // places 262 apart are at 369 and 631; none gives an empty list.
    const spread = (n: number, gap: number) => Array.from({ length: n }, (_, i) => 500 + (i - (n - 1) / 2) * gap);
    // Returns a key with its drawing, ready for `Object.fromEntries`. i counts from 0 over both
    // rows and picks the name, the colour and the screen, so it must not repeat between them.
    const desk = (x: number, y: number, i: number, width: number): [string, Drawing] => [
      `desk${i + 1}`,
      at(F.workPlace({ width, colour: TINTS[i % 3], showing: SCREENS[i] }), x, y),
    ];
    // The numbers go on after the front row: with five desks these two are 'desk4' and 'desk5'.
    // Being further off, they are higher in the picture, narrower and closer together than the
    // desks in front.
    const far = spread(back, 262).map((x, i) => desk(x, 62, front + i, 220));
    const near = spread(front, 300).map((x, i) => desk(x, 222, i, 256));
    // The far desks are spread in before the near ones, in the order in which they should overlap.
    // Each desk adds a light, placed from the drawing's own bounds: 0.7 of the width from its left
    // edge and 34 below its upper edge, so the lights follow when `count` changes. The cups,
    // plants and animals have fixed coordinates and stay where they are for any `count`. The
    // slogan falls back to the usual one when there is no first sign; an empty sign is kept as it
    // is.
    return {
      back: [wall(frame, colour, pattern), floor(frame, carpet, 'carpet')],
      fixed: {
        window: at(F.window({ width: 250, height: 160 }), 330, -320),
        windowRight: at(F.window({ width: 250, height: 160 }), 670, -320),
        tube: at(F.tubeLamp({ width: 300 }), 500, -474),
      },
      furniture: {
        copier: at(F.copier(), 904, 40),
        cooler: at(F.waterCooler(), 76, 44),
        ...Object.fromEntries(far),
        ...Object.fromEntries(near),
      },
      things: {
        slogan: at(
          F.poster(signs[0] ?? '今天不加班（假的）', { width: 250, height: 46, colour: '#5B7FD0' }),
          500,
          -206,
        ),
        clock: at(F.clock({ size: 70, hour: 17.98 }), 868, -380),
        chart: at(F.whiteboard('', { width: 120, height: 96 }), 126, -330),
        cactus: onTop('cactus', 54, 210, 104),
        cup: onTop('hot-beverage', 40, 126, 104),
        duck: onTop('duck', 42, 420, 104),
        noodles: onTop('steaming-bowl', 46, 498, 104),
        plant: onTop('potted-plant', 60, 722, 104),
        telephone: onTop('telephone', 44, 790, 104),
        cat: onTop('cat', 76, 904, -112),
        paper: onFloor('page-with-curl', 44, 812, 72, { turn: 30 }),
        paperFar: onFloor('page-facing-up', 40, 972, 70, { turn: -20 }),
        bin: onFloor('wastebasket', 74, 956, 160),
        umbrella: onFloor('closed-umbrella', 92, 40, 190, { turn: -8 }),
        plantLarge: onFloor('potted-plant', 120, 954, 250),
        briefcase: onFloor('briefcase', 62, 60, 262),
        mouse: onFloor('mouse', 42, 348, 262),
        plug: onFloor('electric-plug', 42, 650, 264),
        camera: hung('video-camera', 50, 930, -452, { flip: true }),
        plane: hung('ph:paper-plane-tilt', 50, 200, -170, { tint: '#FFFFFF', second: '#E6E0F5' }),
        rocket: hung('balloon', 70, 60, -250),
      },
      lights: [...near, ...far].map(([, { x, y, width }]) => at(glow(84, '#9FE3FF'), x + width * 0.7, y + 34)),
    };
  },
};

/** The long table with a screen at its end and the big chair, 'throne', before it; `signs[0]` is the topic. */
const meeting: Plan = {
  wall: '#D9E3EE',
  pattern: 'panel',
  floor: '#9FA8C6',
  accent: '#5B7FD0',
  draw: ({ frame, wall: colour, pattern, floor: carpet, accent, signs }) => {
    // Chairs further up the picture are further away, so the caller passes a smaller scale for
    // them: 0.84 at y 68 and full size at y 170.
    const seat = (x: number, y: number, scale: number) => at(F.officeChair({ colour: accent }), x, y, { scale });
    // The chairs are in pairs mirrored about x 500: 306 and 694 are both 194 away, 212 and 788
    // both 288. The throne shares that middle with the board, the table and the light, and the
    // pillow at 500,-40 rests on it, so it must move with the throne. The table is listed last and
    // has the largest y of the furniture, which puts it before the chairs. The trophy and the dove
    // take their x from the windows.
    return {
      back: [wall(frame, colour, pattern), floor(frame, carpet, 'carpet')],
      fixed: {
        board: at(F.whiteboard(signs[0] ?? '为什么开会', { width: 330, height: 190 }), 500, -350),
        window: at(F.window({ width: 130, height: 170 }), 140, -310),
        windowRight: at(F.window({ width: 130, height: 170 }), 860, -310),
      },
      furniture: {
        throne: at(F.armchair({ width: 168, colour: '#8E4F5F' }), 500, 34),
        chairLeftFar: seat(306, 68, 0.84),
        chairRightFar: seat(694, 68, 0.84),
        chairLeft: seat(212, 170, 1),
        chairRight: seat(788, 170, 1),
        table: at(F.longTable({ colour: '#C98A5E' }), 500, 232),
      },
      things: {
        projector: onTop('movie-camera', 56, 500, 30),
        cups: onTop('hot-beverage', 38, 400, 60),
        cupFar: onTop('hot-beverage', 38, 610, 60),
        cake: onTop('shortcake', 44, 416, 112),
        laptop: onTop('laptop', 70, 610, 120),
        phone: onTop('telephone', 50, 500, 104),
        sleeping: at(note(['会议', '纪要 无'], { width: 62, height: 62, turn: -8 }), 330, 108),
        clock: at(F.clock({ size: 66, hour: 9.5 }), 266, -420),
        hourglass: onFloor('hourglass-done', 56, 930, 66),
        plant: onFloor('potted-plant', 130, 64, 66),
        turtle: onFloor('turtle', 62, 86, 214),
        trophy: onTop('trophy', 46, 860, -204),
        dove: onTop('dove', 48, 140, -204),
        shoe: onFloor('high-heeled-shoe', 46, 340, 254),
        sock: onFloor('socks', 44, 636, 256),
        cat: onFloor('cat', 78, 916, 190),
        paper: onFloor('page-with-curl', 42, 60, 134, { turn: 20 }),
        ball: onFloor('yarn', 42, 850, 240),
        pillow: at(F.cushion(56, C.yellow, 10), 500, -40),
        hammer: onTop('hammer', 48, 560, 66, { turn: 20 }),
      },
      lights: [at(glow(260, '#DDE9FF'), 500, -330)],
    };
  },
};

/** Reception under the company's name (`signs[0]`), a tank, a turnstile, the lift ('lift' opens) and the guard's corner. */
const lobby: Plan = {
  wall: '#E9E0F0',
  pattern: 'panel',
  floor: '#D9D3E6',
  accent: '#5B7FD0',
  // The counter's foot is at 66 and its height 150, so its top is at -84; the bell, phone, cat and
  // cactus stand at -82, just inside it. The duck sits on the parcel in the same way: 220 - 62 =
  // 158, and it stands at 160. 'lift' is both the key of the doors and the name given to `leaf`,
  // and the two must stay equal for the doors to open. One light belongs to the sign and one to
  // the tank, each at its x.
  draw: ({ frame, wall: colour, pattern, floor: marble, accent, signs, leaf }) => ({
    back: [wall(frame, colour, pattern), floor(frame, marble, 'check')],
    fixed: { sign: at(companySign(signs[0] ?? '大事小事公司', accent), 470, -370) },
    furniture: {
      lift: at(F.liftDoors({ width: 160, height: 300, floor: '1', leaf: leaf('lift') }), 868, 2),
      tank: at(F.fishTank({ colour: '#8E9BD0' }), 138, 34),
      desk: at(F.counter({ width: 380, height: 150, colour: accent }), 470, 66),
      turnstile: at(F.turnstile(), 720, 104),
      sofa: at(F.sofa({ width: 250, colour: '#E0A25E' }), 160, 196),
    },
    things: {
      bell: onTop('bellhop-bell', 42, 560, -82),
      phone: onTop('telephone', 50, 350, -82),
      cat: onTop('cat', 80, 450, -82),
      visitors: at(note(['访客', '请绕'], { width: 66, height: 70, turn: 5 }), 700, -290),
      plant: onFloor('potted-plant', 120, 966, 66),
      suitcase: onFloor('luggage', 92, 916, 112),
      cactus: onTop('cactus', 54, 620, -82),
      roll: onFloor('roll-of-paper', 48, 620, 108),
      umbrella: onFloor('closed-umbrella', 96, 40, 70, { turn: -8 }),
      newspaper: onTop('newspaper', 46, 200, 118, { turn: -6 }),
      sleeper: onTop('teddy-bear', 58, 110, 118),
      parcel: at(F.carton({ width: 96, height: 62 }), 886, 220),
      duck: onTop('duck', 48, 886, 160),
      key: onFloor('key', 40, 376, 124, { turn: 20 }),
      card: onFloor('identification-card', 46, 560, 176, { turn: -10 }),
      dog: onFloor('guide-dog', 88, 780, 206),
      shoe: onFloor('running-shoe', 50, 400, 214),
      coin: onFloor('coin', 36, 480, 236),
      fan: hung('balloon', 74, 280, -420),
      pizza: onFloor('takeout-box', 50, 640, 236),
      mouse: onFloor('mouse', 44, 330, 250),
      bicycle: onTop('kick-scooter', 74, 950, 46),
    },
    lights: [at(glow(260, '#FFF0D0'), 470, -340), at(glow(130, '#9FE3FF'), 138, -130)],
  }),
};

/** Raised letters on a plate. */
function companySign(text: string, colour: string): Drawing {
  // The plate is centred on the origin, 380 by 88. The coloured bar near its lower edge leaves 14
  // free at either end, and the text is raised by 6 to make room for it. Its width of 330 stays
  // within the plate, which matters because the name comes from `signs` and may be long.
  return stack(
    cel(roundRect(-190, -44, 380, 88, 16), '#FFF6E6'),
    fill(path`M-176,30h352v6h-352z`, colour),
    at(words(text, 46, { colour, width: 330, spacing: 0.06 }), 0, -6),
  );
}

/** A desk in the company: the screen's back to the wall, a lamp, drawers that know everything. */
const office: Plan = {
  wall: '#D9E0F0',
  pattern: 'plain',
  floor: '#A9B4CE',
  accent: '#7FA3D9',
  // The cabinet is handed to `desktop` and not listed as furniture, because it has to lie over the
  // desk's body but under its board. The notes, the picture and the calendar hang on the
  // partition, between -250 and `TOP`. What stands on the desk follows `TOP`, while the bin, the
  // balls of the floor and the shoes have fixed heights. The clock takes its hour as a fraction:
  // 17.98 is about a minute before six.
  draw: ({ frame, wall: colour, pattern, floor: carpet, accent }) => ({
    back: [
      wall(frame, colour, pattern),
      floor(frame, carpet, 'carpet'),
      cel(path`M40,-250H960V${TOP}H40z`, accent, {
        inside: fill(roundRect(62, -228, 876, 300, 8), '#FFFFFF', { opacity: 0.2 }),
      }),
    ],
    fixed: { window: at(F.window({ width: 420, height: 130 }), 500, -390) },
    furniture: {
      chair: at(F.officeChair({ width: 190, colour: '#5B6FA8' }), 500, 130),
      desk: desktop('#E9C9A0', frame.down, at(F.cabinet({ width: 220, height: 150, rows: 2 }), 830, 276)),
      screen: at(F.television({ width: 250, showing: 'chart-decreasing' }), 206, TOP),
      lamp: at(F.tableLamp({ on: lampsBurn(), colour: C.orange }), 840, TOP - 6),
    },
    things: {
      slip: at(note(['急！', '昨天要'], { width: 76, height: 76, turn: -6 }), 700, -150),
      slipTwo: at(note(['更急'], { width: 66, height: 60, turn: 5, colour: '#FFD9E2' }), 790, -170),
      family: at(F.picture('cat-face', { width: 84, height: 78 }), 330, -170),
      plan: hung('spiral-calendar', 66, 870, -160),
      coffee: onTop('hot-beverage', 58, 380, TOP + 10),
      noodles: onTop('steaming-bowl', 62, 660, TOP + 14),
      phone: onTop('telephone', 66, 750, TOP + 4),
      duck: onTop('duck', 50, 470, TOP + 20),
      cactus: onTop('cactus', 66, 930, TOP - 4),
      stapler: onTop('paperclip', 40, 560, TOP + 20),
      pen: onTop('pen', 46, 610, TOP + 22),
      papers: onTop('books', 62, 60, TOP),
      mouse: onTop('mouse', 44, 430, TOP - 30),
      cookie: onTop('cookie', 42, 330, TOP + 24),
      slipper: hung('thong-sandal', 54, 300, 240),
      bin: onTop('wastebasket', 84, 120, 270),
      ball: onTop('soccer-ball', 52, 420, 268),
      snail: onTop('snail', 42, 560, 266),
      plug: hung('electric-plug', 46, 640, 220),
      shoe: onTop('high-heeled-shoe', 52, 230, 268),
      plane: hung('ph:paper-plane-tilt', 54, 140, -330, { tint: '#FFFFFF', second: '#E6E0F5' }),
      clock: at(F.clock({ size: 66, hour: 17.98 }), 880, -400),
    },
    lights: [at(glow(230), 840, -20), at(glow(190, '#9FE3FF'), 206, -30)],
  }),
};

/**
 * The part after the dot names the view of the floor. `office` is the single desk from near, so
 * its key says 'desk', and it must not be confused with 'desks', the room with both rows.
 */
export default {
  'officeFloor.desks': desks,
  'officeFloor.meeting': meeting,
  'officeFloor.lobby': lobby,
  'officeFloor.desk': office,
};
