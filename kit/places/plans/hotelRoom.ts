/** A bed for the night: in a hotel, on a ship, under canvas. Whoever lies in it is put behind the 'cover'. */

import {
  at,
  C,
  cel,
  type Drawing,
  fill,
  INK,
  line,
  mix,
  path,
  polygon,
  rod,
  shade,
  stack,
  WOOD,
  words,
} from '../../draw/index.ts';
import { lantern } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { grass } from '../outdoors.ts';
import { lampsBurn } from '../setting.ts';
import { floor, WIDTH, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, onFloor, onTop, type Plan } from './plan.ts';

/** The big bed between two lamps, desk, small fridge, wardrobe, and a window for any `view`; `signs[0]` hangs on the door. */
const room: Plan = {
  wall: '#F0D9C4',
  pattern: 'stripe',
  floor: '#B5707A',
  accent: '#5B9BD0',
  // The bed and its cover share x, y and width, because a sleeper goes between them; change one
  // without the other and the blanket no longer fits. Cabinets, lamps and glows mirror each other
  // 218 either side of the bed's x: 580 - 218 = 362 and 580 + 218 = 798. The sign falls back to
  // its default words only when signs[0] is missing; an empty string is kept and leaves the sign
  // blank. It is placed by its own coordinates, 46 right of the door, so it does not follow when
  // the door moves. Door and fridge are open unless their state is 'shut'.
  draw: ({ frame, wall: colour, pattern, floor: carpet, accent, signs, leaf }) => ({
    back: [wall(frame, colour, pattern), floor(frame, carpet, 'carpet')],
    fixed: { window: at(F.window({ width: 190, height: 190, curtain: accent }), 190, -290) },
    furniture: {
      door: at(
        F.door({ width: 132, height: 320, colour: '#A9684A', open: leaf('door') !== 'shut', label: '304' }),
        906,
        2,
      ),
      sign: at(F.doorSign(words(signs[0] ?? '别敲', 22, { colour: '#FFFFFF', width: 50 })), 952, -146),
      desk: at(F.desk({ width: 210, height: 122 }), 152, 40),
      fridge: at(F.fridge({ width: 84, height: 116, open: leaf('fridge') !== 'shut' }), 288, 44),
      bedsideLeft: at(F.cabinet({ width: 76, height: 92, rows: 2 }), 362, 30),
      bedsideRight: at(F.cabinet({ width: 76, height: 92, rows: 2 }), 798, 30),
      lampLeft: at(F.tableLamp({ on: lampsBurn(), colour: C.yellow }), 362, -60),
      lampRight: at(F.tableLamp({ on: lampsBurn(), colour: C.yellow }), 798, -60),
      bed: at(F.doubleBed({ width: 380 }), 580, 110),
      cover: at(F.bedCover({ width: 380, colour: accent }), 580, 110),
    },
    things: {
      picture: at(F.picture('ewe', { width: 150, height: 96, frame: '#D99B4F' }), 580, -330),
      aircon: at(F.airConditioner(), 760, -440),
      kettle: onTop('fluent:teapot', 52, 104, -86),
      noodles: onTop('steaming-bowl', 46, 190, -86),
      swan: onTop('swan', 70, 580, 62),
      phone: onTop('telephone', 44, 384, -66),
      cactus: onTop('cactus', 44, 288, -78),
      suitcase: onFloor('luggage', 110, 246, 128),
      crocodile: onFloor('crocodile', 74, 820, 138),
      slippers: onFloor('thong-sandal', 50, 470, 152),
      slipperRight: onFloor('thong-sandal', 50, 700, 156, { flip: true }),
      towel: onFloor('roll-of-paper', 48, 880, 96),
      tray: onFloor('fork-and-knife-with-plate', 68, 940, 60),
      camera: onFloor('camera', 50, 334, 188),
      map: onFloor('world-map', 70, 432, 226, { turn: -8 }),
      duck: onFloor('duck', 50, 90, 130),
      umbrella: onFloor('closed-umbrella', 96, 40, 110, { turn: -8 }),
      passport: onFloor('passport-control', 46, 560, 226),
      hat: onFloor('womans-hat', 62, 148, 206),
      cat: onFloor('cat', 80, 920, 216),
      ball: onFloor('yarn', 42, 840, 236),
      sock: onFloor('socks', 46, 660, 236),
      sunglasses: onFloor('sunglasses', 48, 246, 236),
      mouse: onFloor('mouse', 42, 746, 230),
      fish: hung('tropical-fish', 44, 360, -230),
    },
    lights: [at(glow(150), 362, -130), at(glow(150), 798, -130)],
  }),
};

/** A cabin at sea: a round window, a bunk, a lantern that swings. */
const ship: Plan = {
  view: 'sea',
  wall: '#D9A066',
  pattern: 'panel',
  floor: '#A9683F',
  accent: '#3F6FB0',
  // The ceiling beam is measured from the top edge, so it stays in view for any frame height. Its
  // ends lie 26 below that edge and its middle 45, since a curve with its control point at 64 goes
  // only halfway there: with a frame.up of 600 that is y -574 and -555. Bed and cover repeat the
  // same position and the width 360 so that a sleeper fits between them. The lantern's glow shares
  // its x of 706, and the cat's x of 146 is the chest's, so each pair moves together.
  draw: ({ frame, wall: colour, pattern, floor: planks, accent, leaf }) => ({
    back: [
      wall(frame, colour, pattern),
      floor(frame, planks),
      rod(path`M0,${-frame.up + 26}Q500,${-frame.up + 64} ${WIDTH},${-frame.up + 26}`, WOOD.dark, 34),
    ],
    fixed: {
      window: at(F.porthole({ size: 170, frame: '#FFD27A', rivets: true }), 500, -290),
      windowLeft: at(F.porthole({ size: 110, frame: '#FFD27A', rivets: true }), 190, -290),
    },
    furniture: {
      wardrobe: at(
        F.wardrobe({ width: 140, height: 310, colour: '#6F9BB5', open: leaf('wardrobe') !== 'shut' }),
        908,
        32,
      ),
      lantern: at(lantern({ size: 56, colour: '#FFC13B' }), 706, -420),
      chest: onFloor('treasure-chest', 124, 146, 60),
      bed: at(F.doubleBed({ width: 360, wood: WOOD.dark }), 520, 100),
      cover: at(F.bedCover({ width: 360, colour: accent }), 520, 100),
    },
    things: {
      buoy: hung('ring-buoy', 92, 706, -230),
      map: hung('world-map', 84, 330, -400),
      compass: hung('compass', 54, 340, -250),
      parrot: onTop('parrot', 72, 908, -296),
      octopus: onTop('octopus', 62, 500, -192),
      cat: onTop('cat', 76, 146, -36),
      anchor: onFloor('anchor', 92, 770, 74),
      hook: onFloor('hook', 54, 296, 76),
      bucket: onFloor('bucket', 72, 70, 146),
      fish: onTop('fish', 46, 70, 80, { turn: -60 }),
      boots: onFloor('hiking-boot', 58, 282, 150),
      bottle: onFloor('sake', 54, 700, 156, { turn: 80 }),
      letter: onFloor('scroll', 54, 800, 172),
      crab: onFloor('crab', 58, 400, 160),
      ship: onFloor('sailboat', 74, 930, 132),
      telescope: at(F.telescope('#D9A03F'), 872, 216, { scale: 0.8 }),
      banana: onFloor('banana', 46, 600, 186),
      coin: onFloor('coin', 36, 500, 214),
      rat: onFloor('rat', 56, 220, 214),
      cheese: onFloor('cheese-wedge', 40, 300, 226),
      rope: onFloor('knot', 52, 414, 236),
      shell: onFloor('spiral-shell', 46, 640, 240),
      lobster: onFloor('lobster', 56, 740, 244),
      hat: onFloor('top-hat', 52, 124, 242),
      puffer: onFloor('blowfish', 46, 560, 250),
    },
    lights: [at(glow(190), 706, -380)],
  }),
};

/** A tent from inside: cloth, one lantern, sleeping bags; the way out ('flap') opens to the night. */
const tent: Plan = {
  view: 'hills',
  wall: '#F0A65C',
  floor: '#8FA86A',
  accent: '#5B9BD0',
  // The shapes below share one set of coordinates: the roof's peak, the feet of the seams and the
  // outline of the way out. They are worked out first because back and furniture both draw from
  // them.
  draw: ({ frame, wall: cloth, floor: ground, accent, leaf }) => {
    // The peak is at least 560 above the floor and never lower than the top edge of the frame. A
    // frame.up of 480 gives y -560, outside the picture, and 700 gives -700, right on its edge.
    // The type keeps this a pair of numbers instead of an array of any length.
    const top: [number, number] = [500, -Math.max(560, frame.up)];
    // A seam runs from the peak to y 10, slightly below the floor line, so the floor painted
    // afterwards hides its end. The four x values passed in are the outer and inner corners of the
    // two side panels; move a panel's corner and its seam must move too.
    const seam = (x: number) => path`M${top[0]},${top[1]}L${x},10`;
    // The way out is a triangle 236 wide and 332 high. The hole and the closed flap both use this
    // string, so they match exactly. The half-open flap writes the points 500,-330 and 382,2 out
    // again and has to be changed by hand along with it.
    const way = 'M500,-330L382,2H618z';
    // The view is 300 by 340, larger than the 236 by 332 opening it is put inside, and has no
    // grid, since this is a gap in the cloth and not a window with bars.
    const outside = at(F.window({ width: 300, height: 340, grid: false }), 500, -170);
    // A bag is drawn around x 0 with its foot near y 0, so the same shape serves both sleepers,
    // 260 either side of the middle. The pillow comes second and overlaps the bag's upper edge.
    // The fold lines are a shade of the bag's own colour, so a new colour needs no second value.
    const bag = (colour: string): Drawing =>
      stack(
        cel('M-66,-96Q-66,-120 0,-120T66,-96L86,0Q0,18 -86,0z', colour, {
          inside: line('M-60,-70Q0,-84 60,-70M0,-70V10', shade(colour, 0.26), 5),
        }),
        cel('M-50,-128Q-50,-146 0,-146T50,-128V-104Q0,-94 -50,-104z', '#FFFDF8', { line: 4 }),
      );
    // The order in back matters: plain cloth, darker side panels, seams, the way out, then the
    // ground. Panels and seams reach y 10, and the ground starting at 0 covers that surplus; the
    // floor line and grass come last to stay visible. Only 'shut' closes the flap, with a dashed
    // line down its middle; every other state shows the cloth drawn aside to the left. The
    // lantern's cord is 300 long and starts at y -420, so it reaches up to -720; a frame taller
    // than that would show its loose end.
    return {
      back: [
        fill(path`M0,${-frame.up}h${WIDTH}v${frame.up}h${-WIDTH}z`, cloth),
        fill(polygon(top, [-420, 10], [170, 10]), shade(cloth, 0.13)),
        fill(polygon(top, [830, 10], [1420, 10]), shade(cloth, 0.22)),
        line([-420, 170, 830, 1420].map(seam).join(''), shade(cloth, 0.4), 6),
        cel(way, '#5B6FA8', { shift: [0, 0], inside: outside }),
        fill(path`M0,0h${WIDTH}v${frame.down}h${-WIDTH}z`, mix(ground, cloth, 0.25)),
        floor(frame, mix(ground, cloth, 0.3), 'carpet', false),
        line(path`M0,0H${WIDTH}`, INK, 5),
        [
          [440, 4],
          [560, 6],
          [500, 2],
        ].map(([x = 0, y = 0]) => at(grass(), x, y)),
      ],
      furniture: {
        flap:
          leaf('flap', 'ajar') === 'shut'
            ? cel(way, shade(cloth, 0.06), { inside: line('M500,-330V2', INK, 6, { dash: '4 10' }) })
            : cel('M500,-330L382,2H430Q470,-120 500,-330z', shade(cloth, 0.08)),
        lantern: at(stack(line('M0,-300V0', INK, 5), at(lantern({ size: 58, colour: '#FFC13B' }), 0, 0)), 500, -420),
        bagLeft: at(bag(accent), 240, 130),
        bagRight: at(bag(C.red), 760, 130),
        backpack: onFloor('backpack', 110, 96, 76),
      },
      things: {
        guitar: onFloor('guitar', 130, 904, 86, { turn: 12 }),
        bear: onFloor('bear', 90, 562, 20),
        stove: onFloor('pot-of-food', 66, 500, 110),
        torch: onFloor('flashlight', 52, 410, 140, { turn: 60 }),
        boots: onFloor('hiking-boot', 56, 356, 76),
        bootRight: onFloor('hiking-boot', 56, 640, 72, { flip: true }),
        map: onFloor('world-map', 74, 520, 190, { turn: 8 }),
        compass: onFloor('compass', 44, 606, 210),
        sausage: onFloor('hot-dog', 46, 420, 206),
        spider: hung('spider', 48, 660, -250),
        moth: hung('butterfly', 46, 420, -330),
        owl: hung('owl', 58, 500, -130),
        frog: onFloor('frog', 48, 330, 216),
        snail: onFloor('snail', 44, 680, 246),
        cards: onFloor('joker', 42, 560, 250),
        cup: onFloor('hot-beverage', 44, 100, 150),
        socks: hung('socks', 48, 300, -240),
        bag: onFloor('basket', 72, 930, 180),
        banana: onTop('banana', 44, 930, 122),
        hedgehog: onFloor('hedgehog', 56, 146, 226),
        radio: onFloor('radio', 56, 60, 222),
        phone: onFloor('mobile-phone', 38, 240, 234, { turn: 70 }),
        axe: onFloor('axe', 66, 860, 236, { turn: 20 }),
        mosquito: hung('mosquito', 44, 240, -120),
      },
      lights: [at(glow(300, '#FFB95C'), 500, -350)],
    };
  },
};

/**
 * All three keys carry a variant after the dot, so there is no plain 'hotelRoom' to look up; each
 * place to sleep has to be asked for by its full key.
 */
export default { 'hotelRoom.room': room, 'hotelRoom.ship': ship, 'hotelRoom.tent': tent };
