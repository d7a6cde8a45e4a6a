/** Long and narrow, with a view that passes: a train with its little tables, the underground, an aeroplane. */

import { at, C, cel, fill, INK, light, line, path, rod, roundRect, shade, stack, words } from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { floor, WIDTH } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, on, onFloor, onTop, type Plan } from './plan.ts';

/** Two pairs of seats that face each other, tables, a rack of luggage; choose the `view`. */
const train: Plan = {
  view: 'fields',
  wall: '#E9EDE0',
  floor: '#9FA9BE',
  accent: '#4F8FB8',
  // All coordinates share one system: x runs across with 500 as the middle, y is 0 where wall
  // meets floor and negative above it. Nothing is attached to anything else, so the objects on the
  // rack (y -418), the tables (y -98) and the seats (y -30) must be moved by hand when that
  // furniture moves. The seats mirror each other around 500, as 98 + 902 and 416 + 584 both give
  // 1000. `panes` repeats the windows as left, top, width and height: 260 - 170 = 90 and -276 - 95
  // = -371, so a resized window needs new numbers there too.
  draw: ({ frame, wall: paint, floor: rubber, accent }) => ({
    back: [
      fill(path`M0,${-frame.up}h${WIDTH}v${frame.up}h${-WIDTH}z`, paint),
      fill(path`M0,-150h${WIDTH}v150h${-WIDTH}z`, light(accent, 0.3)),
      line(path`M0,-150h${WIDTH}`, shade(accent, 0.3), 4),
      floor(frame, rubber, 'carpet', false),
      line(path`M0,0H${WIDTH}`, INK, 5),
    ],
    fixed: {
      window: at(F.carriageWindow({ width: 340, height: 190 }), 260, -276),
      windowRight: at(F.carriageWindow({ width: 340, height: 190 }), 740, -276),
    },
    furniture: {
      rack: at(F.luggageRack(960), 500, -420),
      tableLeft: at(F.foldingTable(), 260, 20),
      tableRight: at(F.foldingTable(), 740, 20),
      seat1: at(F.trainSeat({ colour: accent }), 98, 70),
      seat2: at(F.trainSeat({ colour: accent }), 416, 70, { flip: true }),
      seat3: at(F.trainSeat({ colour: accent }), 584, 70),
      seat4: at(F.trainSeat({ colour: accent }), 902, 70, { flip: true }),
    },
    things: {
      suitcase: onTop('luggage', 78, 130, -418),
      goose: onTop('goose', 66, 240, -418),
      violin: onTop('violin', 74, 400, -418, { turn: 70 }),
      backpack: onTop('backpack', 66, 620, -418),
      melon: onTop('watermelon', 54, 740, -418),
      gift: onTop('wrapped-gift', 60, 860, -418),
      noodles: onTop('steaming-bowl', 46, 240, -98),
      egg: onTop('egg', 30, 290, -98),
      cards: onTop('joker', 40, 720, -98),
      tea: onTop('hot-beverage', 40, 770, -98),
      cat: onTop('cat', 74, 610, -30),
      hen: onTop('chicken', 70, 390, -30),
      ticket: onFloor('ticket', 46, 500, 120, { turn: 10 }),
      shoes: onFloor('running-shoe', 46, 300, 110),
      sock: onFloor('socks', 44, 690, 112),
      trolley: at(F.trolley({ width: 130, colour: C.red, top: [on('canned-food', 44), on('cookie', 42)] }), 840, 226),
      boots: onFloor('hiking-boot', 50, 190, 130),
      ball: onFloor('soccer-ball', 48, 400, 206),
      mouse: onFloor('mouse', 42, 580, 206),
      seeds: onFloor('peanuts', 40, 480, 226),
      newspaper: onFloor('newspaper', 50, 300, 230),
      fish: onFloor('bucket', 66, 90, 216),
      banana: onFloor('banana', 42, 690, 236),
      turtle: onFloor('turtle', 52, 200, 246),
      bell: hung('bell', 42, 500, -300),
    },
    panes: [260, 740].map((x) => [x - 170, -371, 340, 190, 34]),
    lights: [at(glow(240, '#FFF0C8'), 260, -400), at(glow(240, '#FFF0C8'), 740, -400)],
  }),
};

/** Benches along the wall, poles, a door in the middle that opens ('doors'); `signs` are the stops. */
const underground: Plan = {
  view: 'tunnel',
  wall: '#E3E8F2',
  floor: '#A3A9C2',
  accent: '#35BDB2',
  // Works in the same coordinates as the train, but needs a body of its own because the list of
  // stops and the pole helper are built before the layers are returned. The benches stand at 170
  // and 830 under the windows of the same x, so the middle stays free for the doors.
  draw: ({ frame, wall: paint, floor: rubber, accent, signs, leaf }) => {
    // An empty `signs` gives way to these five names, while a list with even one entry replaces
    // them all and is not topped up. The map shows at most five: stop i has its dot centred at 68
    // + i * 50, so the fifth is at 268 and a sixth would be at 318, past the card's right edge at
    // 40 + 262 = 302. Names get a width of 46 to stay within that step of 50. The second stop is
    // the red one, whatever its name.
    const stops = signs.length ? signs : ['柿子巷', '猫尾桥', '下班路', '没到呢', '终点'];
    // A pole starts near the ceiling and ends at y 70, past the wall's foot at 0, so that it
    // stands out on the floor instead of against the wall. The two calls use 344 and 656, each 156
    // from the middle, one on either side of the doors.
    const pole = (x: number) => rod(path`M${x},-440V70`, '#FFCB3D', 9);
    // The state of the doors is asked from `leaf` under the name 'doors', the same as their key in
    // `fixed`; keep the two alike. The pale ceiling strip starts at the top of the frame and ends
    // at -452, so a higher frame gets more ceiling and the lamps, map and posters stay where they
    // are. `panes` follows from the windows again: 170 - 120 = 50 and -270 - 75 = -345, with the
    // same 240 by 150.
    return {
      back: [
        fill(path`M0,${-frame.up}h${WIDTH}v${frame.up}h${-WIDTH}z`, paint),
        fill(path`M0,${-frame.up}h${WIDTH}V-452h${-WIDTH}z`, '#FFF9EE'),
        line(path`M0,-452h${WIDTH}`, shade(paint, 0.3), 4),
        floor(frame, rubber, 'carpet', false),
        line(path`M0,0H${WIDTH}`, INK, 5),
      ],
      fixed: {
        window: at(F.carriageWindow({ width: 240, height: 150 }), 170, -270),
        windowRight: at(F.carriageWindow({ width: 240, height: 150 }), 830, -270),
        doors: at(F.liftDoors({ width: 230, height: 370, floor: '开', leaf: leaf('doors') }), 500, 4),
      },
      furniture: {
        map: stack(
          cel(roundRect(40, -440, 262, 52, 10), '#FFFFFF', { line: 4 }),
          line('M66,-404H276', accent, 7),
          stops
            .slice(0, 5)
            .map((stop, i) =>
              stack(
                fill(roundRect(62 + i * 50, -410, 12, 12, 6), i === 1 ? C.red : INK),
                at(words(stop, 13, { width: 46 }), 68 + i * 50, -424),
              ),
            ),
        ),
        benchLeft: at(F.longBench({ width: 300, colour: accent }), 170, 48),
        benchRight: at(F.longBench({ width: 300, colour: accent }), 830, 48),
        poles: stack(pole(344), pole(656)),
      },
      things: {
        advert: at(F.picture('fishing-pole', { width: 140, height: 84, frame: C.orange }), 880, -412),
        please: at(F.poster('请给猫让座', { width: 150, height: 42, colour: accent }), 720, -410),
        cat: onTop('cat', 76, 800, -40),
        bag: onTop('handbag', 52, 900, -40),
        cactus: onTop('cactus', 58, 110, -40),
        phone: onTop('mobile-phone', 36, 220, -42),
        umbrella: onFloor('closed-umbrella', 96, 300, 70, { turn: 10 }),
        skateboard: onFloor('skateboard', 80, 420, 146),
        turtle: onFloor('turtle', 58, 560, 120),
        suitcase: onFloor('luggage', 92, 716, 96),
        violin: onFloor('violin', 90, 50, 130, { turn: 12 }),
        coins: onFloor('coin', 34, 120, 150),
        glove: onFloor('gloves', 44, 240, 166),
        newspaper: onFloor('newspaper', 50, 640, 176),
        pigeon: onFloor('dove', 54, 500, 190),
        bread: onFloor('bread', 42, 440, 216),
        balloon: hung('balloon', 70, 600, -400),
        shoe: onFloor('high-heeled-shoe', 46, 820, 140),
        milk: onFloor('bubble-tea', 48, 930, 126),
        ball: onFloor('basketball', 50, 900, 210),
        mouse: onFloor('mouse', 42, 320, 226),
        dog: onFloor('guide-dog', 82, 780, 226),
        ticket: onFloor('ticket', 42, 600, 236),
        mole: onFloor('badger', 62, 150, 230),
      },
      panes: [170, 830].map((x) => [x - 120, -345, 240, 150, 34]),
      lights: [at(glow(300, '#F0F6FF'), 300, -440), at(glow(300, '#F0F6FF'), 700, -440)],
    };
  },
};

/** Seats from the front under round windows; clouds as a rule, other views if you must. */
const plane: Plan = {
  view: 'sky',
  wall: '#EEF1F8',
  floor: '#7F8FB8',
  accent: '#5B7FC8',
  // Windows and seats get their keys from their place in the list, `window1` to `window5` and
  // `seat1` to `seat6`, so an x inserted in the middle renumbers those after it. Seats are 130
  // apart, except for the gap of 260 between 370 and 630, which is the aisle where the trolley
  // stands at 500. The passengers repeat the seats' x: duck 110, cat 240, baby 760. The ceiling
  // panel starts 10 outside the frame to keep its outline out of sight there; its lower edge sags
  // from -420 to -405 in the middle, which is why the middle seam is longer than the other two.
  draw: ({ frame, wall: paint, floor: carpet, accent }) => ({
    back: [
      fill(path`M0,${-frame.up}h${WIDTH}v${frame.up}h${-WIDTH}z`, paint),
      cel(path`M-10,${-frame.up - 10}H1010V-420Q500,-390 -10,-420z`, '#FFFFFF', { shift: [0, -10], line: 4 }),
      line('M250,-480V-412M500,-480V-404M750,-480V-412', '#C9D0E3', 5),
      floor(frame, carpet, 'carpet', false),
      line(path`M0,0H${WIDTH}`, INK, 5),
    ],
    fixed: Object.fromEntries(
      [120, 310, 500, 690, 880].map((x, i) => [
        `window${i + 1}`,
        at(F.carriageWindow({ width: 84, height: 112, radius: 40 }), x, -296),
      ]),
    ),
    furniture: Object.fromEntries(
      [110, 240, 370, 630, 760, 890].map((x, i) => [`seat${i + 1}`, at(F.planeSeat({ colour: accent }), x, 76)]),
    ),
    things: {
      belts: at(F.poster('系好安全带 和嘴', { width: 190, height: 42, colour: C.orange }), 500, -432),
      bag: onTop('luggage', 54, 880, -440),
      cat: onTop('cat', 72, 240, 0),
      baby: onTop('baby', 56, 760, 0),
      duck: onTop('duck', 50, 110, 0),
      trolley: at(F.trolley({ width: 120, colour: accent, top: [on('bubble-tea', 44), on('sandwich', 42)] }), 500, 130),
      tomato: onFloor('cup-with-straw', 44, 590, 140),
      pillow: at(F.cushion(52, C.yellow, 12), 630, -6),
      mask: hung('diving-mask', 48, 370, -190),
      parachute: hung('parachute', 66, 690, -190),
      bird: hung('dove', 44, 310, -290),
      ufo: hung('flying-saucer', 44, 880, -300),
      socks: onFloor('socks', 44, 300, 126),
      shoe: onFloor('mans-shoe', 46, 180, 132),
      book: onFloor('open-book', 50, 400, 190),
      phone: onFloor('mobile-phone', 36, 690, 150),
      headphones: onFloor('headphone', 48, 820, 146),
      passport: onFloor('passport-control', 44, 920, 150),
      nuts: onFloor('peanuts', 40, 590, 206),
      snake: onFloor('snake', 58, 250, 216),
      hat: onFloor('womans-hat', 54, 90, 196),
      camera: onFloor('camera', 46, 760, 226),
      map: onFloor('world-map', 60, 880, 230),
      mouse: onFloor('mouse', 42, 500, 236),
    },
    lights: [at(glow(340, '#FFF3D6'), 500, -420)],
  }),
};

/**
 * The three constants are private to the module, so other code can reach them by these keys alone.
 * A constant can be renamed freely; a changed key breaks whoever asks for the plan by that string.
 */
export default { 'trainCar.train': train, 'trainCar.underground': underground, 'trainCar.plane': plane };
