/** Other ends of known places: the last row of the bus, cots behind glass, a magistrate's hall, a ballroom. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  INK,
  light,
  line,
  path,
  prop,
  roundRect,
  shade,
  stack,
  WALL,
  WOOD,
} from '../../draw/index.ts';
import { lantern } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { floor, WIDTH, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, on, onFloor, onTop, type Plan } from './plan.ts';

/** The back row of the bus, five seats and the window of the past; people sit on it at y 500. */
const backRow: Plan = {
  wall: '#FFE08A',
  floor: '#A9B4CE',
  accent: '#3FA7E0',
  // The helpers below are made anew on each draw because they close over the frame and the colours
  // passed in. `frame.up` is a positive distance, so it is negated to give a y, while `frame.down`
  // is used as it is.
  draw: ({ frame, wall: paint, floor: rubber, accent }) => {
    // A side wall of the bus: `x` is the outer edge and `to` the inner one. The inner edge drops
    // straight to y -40 and then slants out to the bottom corner, which gives the depth. The 10
    // added above and below carries the outline out of the frame; calls with -10 and 1010 do the
    // same at the sides.
    const side = (x: number, to: number) =>
      cel(path`M${x},${-frame.up - 10}H${to}V-40L${x},${frame.down + 10}z`, light(paint, 0.35), { shift: [0, 0] });
    // The same line is drawn twice, 19 wide in ink and then 10 wide in yellow, so 4.5 of ink shows
    // on each side. Swapped, the ink would hide the yellow.
    const rail = (x: number) =>
      stack(line(path`M${x},${-frame.up}V190`, INK, 19), line(path`M${x},${-frame.up}V190`, '#FFCB3D', 10));
    // Seats are centred on the middle one, `i` 2 at x 500, and lie 138 apart: 224, 362, 500, 638
    // and 776. The cushion is 140 wide, so neighbours overlap by 2 and no wall shows between them.
    // It is drawn after the backrest and covers the lowest 20 of it.
    const seat = (i: number) =>
      at(
        stack(
          cel(roundRect(-66, -190, 132, 150, 26), accent, {
            inside: line('M-44,-150h88M-44,-126h88', light(accent, 0.5), 6),
          }),
          cel(roundRect(-70, -60, 140, 52, 18), light(accent, 0.16)),
        ),
        500 + (i - 2) * 138,
        60,
      );
    // The bag, cat, hen, melon and ghost reuse the five seat centres as their x, and their y of 8
    // is just below the cushion tops at 60 - 60 = 0, so a new seat spacing means new places for
    // them. The pane repeats the window's outline from its top left corner: centre 500, -300 and
    // size 560 by 190 give 220, -395. The sides follow the floor so that they cut off its corners.
    return {
      back: [
        fill(path`M0,${-frame.up}h${WIDTH}v${frame.up}h${-WIDTH}z`, paint),
        floor(frame, rubber, 'carpet', false),
        side(-10, 140),
        side(1010, 860),
        line('M140,0H860', INK, 5),
      ],
      fixed: { window: at(F.carriageWindow({ width: 560, height: 190, frame: '#6E7FA8' }), 500, -300) },
      furniture: {
        ...Object.fromEntries([0, 1, 2, 3, 4].map((i) => [`seat${i + 1}`, seat(i)])),
        rails: stack(rail(190), rail(810)),
      },
      things: {
        stop: at(F.poster('后排 不许吵', { width: 180, height: 44, colour: C.teal }), 500, -446),
        cat: onTop('cat', 72, 362, 8),
        melon: onTop('watermelon', 56, 638, 8),
        ghost: onTop('ghost', 62, 776, 8),
        bag: onTop('handbag', 52, 224, 8),
        hen: onTop('chicken', 66, 500, 8),
        umbrella: onFloor('closed-umbrella', 96, 860, 120, { turn: 8 }),
        skateboard: onFloor('skateboard', 84, 380, 150),
        ticket: onFloor('ticket', 44, 520, 130, { turn: 12 }),
        shoe: onFloor('running-shoe', 48, 640, 140),
        suitcase: onFloor('luggage', 96, 110, 150),
        fish: onFloor('bucket', 70, 920, 190),
        ball: onFloor('basketball', 52, 280, 200),
        sock: onFloor('socks', 46, 460, 210),
        banana: onFloor('banana', 44, 580, 216),
        phone: onFloor('mobile-phone', 38, 700, 206, { turn: 70 }),
        newspaper: onFloor('newspaper', 52, 180, 236),
        mouse: onFloor('mouse', 44, 760, 240),
        wallet: onFloor('purse', 44, 380, 246),
        duck: onFloor('duck', 50, 60, 240),
        bell: hung('bell', 44, 70, -300),
      },
      panes: [[220, -395, 560, 190, 34]],
      lights: [at(glow(330, '#FFF3D0'), 500, -430)],
    };
  },
};

/** Cots in a row (`count`), 'cot1' to 'cot5', behind the 'glass' that grandmothers press their noses to. */
const cots: Plan = {
  wall: '#FBE3E9',
  pattern: 'dots',
  floor: '#E3E6F0',
  accent: '#9FD0F0',
  // `count` falls back to 4 only when it is undefined; a count of 0 is kept and gives a room with
  // no cots.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent, count = 4 }) => {
    // The first tint is the plan's accent, so the first cot changes with it while the other four
    // colours stay fixed.
    const tints = [accent, '#FFB9CC', '#FFE08A', '#B9E3B0', '#D3C3F3'];
    // Builds one cot with its origin on the floor between the wheels: they are centred at y -9
    // with radius 9, so they just touch 0.
    const cot = (i: number) => {
      // The remainder starts the colours again after five, so index 5 gets the accent once more.
      // The fallback is there for the type, as the remainder always falls within the list.
      const tint = tints[i % tints.length] ?? accent;
      // Order makes the depth here. The pillow reaches from y -162 to -128, the tub then covers it
      // from -146, and the rim covers it from -156, so only a strip of 6 peeps out. The legs go
      // first so that the tub hides their upper ends.
      return stack(
        line('M-62,-90V-10M62,-90V-10', INK, 16),
        line('M-62,-90V-10M62,-90V-10', '#C9D3E2', 7),
        [-62, 62].map((x) => cel(ellipse(x, -9, 9), '#6E6486', { line: 4 })),
        cel(roundRect(-52, -162, 58, 34, 15), '#FFFDF8', { line: 4 }),
        cel('M-76,-146H76L66,-88H-66z', tint, {
          inside: fill(ellipse(-40, -118, 7) + ellipse(0, -112, 7) + ellipse(40, -118, 7), '#FFFFFF', { opacity: 0.6 }),
        }),
        cel(roundRect(-84, -156, 168, 16, 7), light(tint, 0.5)),
      );
    };
    // The row is kept within about 840, with at most 220 between cots. Three cots would get 280
    // and are held to 220; four get 210; five get 168, exactly the width of a rim, so they just
    // touch. With more than five the rims would overlap. A count of 0 divides to Infinity, which
    // the minimum turns into 220.
    const step = Math.min(220, 840 / count);
    // Subtracting half of `count - 1` centres the row on 500 for odd and even counts alike: four
    // cots stand at 185, 395, 605 and 815, and a single one at 500. Keys count from 1 while the
    // index counts from 0. The things in `near` stand at y 174 because the ledge in `glass` begins
    // at 170; move one and the other must follow.
    return {
      back: [wall(frame, colour, pattern), floor(frame, tiles, 'tile')],
      fixed: { window: at(F.window({ width: 200, height: 150, curtain: '#FFC86B' }), 500, -330) },
      furniture: Object.fromEntries(
        Array.from({ length: count }, (_, i) => [`cot${i + 1}`, at(cot(i), 500 + (i - (count - 1) / 2) * step, 90)]),
      ),
      things: {
        stork: hung('flamingo', 92, 180, -330),
        moon: hung('crescent-moon', 62, 320, -400),
        clock: at(F.clock({ size: 70 }), 740, -380),
        quiet: at(F.poster('嘘 刚睡', { width: 130, height: 46, colour: C.teal }), 850, -300),
        bottle: onFloor('baby-bottle', 50, 60, 60),
        bear: onFloor('teddy-bear', 70, 940, 70),
        balloon: hung('balloon', 76, 60, -250),
        cat: onFloor('cat', 74, 500, 150),
        rattle: onFloor('maracas', 50, 390, 150),
        duck: onFloor('duck', 46, 610, 150),
        scales: at(F.scales({ weight: 0.1 }), 946, 160, { scale: 0.8 }),
        blocks: onFloor('puzzle-piece', 42, 280, 156),
        sock: onFloor('socks', 42, 720, 156),
      },
      front: {
        glass: stack(
          F.glint(0, -330, 640, 500),
          cel(path`M-10,170H1010V200H-10z`, '#F4F7FB', { line: 4 }),
          cel(path`M-10,200H1010V${frame.down + 10}H-10z`, accent, { line: 4 }),
          line(path`M334,-340V170M668,-340V170M0,-340H1000`, INK, 13),
          line(path`M334,-340V170M668,-340V170M0,-340H1000`, '#F4F7FB', 6),
        ),
      },
      near: {
        flowers: onTop('bouquet', 66, 160, 174),
        camera: onTop('camera', 48, 420, 174),
        phone: onTop('mobile-phone', 38, 560, 174),
        cake: onTop('cupcake', 44, 760, 174),
        glasses: onTop('glasses', 46, 880, 174),
        nose: hung('nose', 44, 500, -80),
        hand: hung('hand-with-fingers-splayed', 50, 260, -60),
      },
      lights: [at(glow(260, '#FFE3C8'), 500, -300)],
    };
  },
};

/** A magistrate's hall: the desk under a board (`signs[0]`), a drum, red staffs in their racks. */
const court: Plan = {
  wall: '#D9C3A0',
  pattern: 'plain',
  floor: '#9A8A92',
  accent: '#A8383C',
  // The colours and the sign come in through the arguments, so the staffs, desk and lanterns all
  // follow the one accent, and the dais is a darker shade of whatever floor is given.
  draw: ({ frame, wall: colour, floor: slabs, accent, signs }) => {
    // Here `x` is the left edge of the first staff, in picture coordinates, so the result is used
    // without `at`. Staffs are 13 wide and 22 apart: for 60 they start at 60, 82, 104 and 126, and
    // the bar from 48 to 152 holds them with room on both sides. The bar is drawn last so that it
    // passes in front. Even staffs take the accent, odd ones the ink.
    const staffs = (x: number) =>
      stack(
        [0, 1, 2, 3].map((i) => cel(roundRect(x + i * 22, -250, 13, 290, 5), i % 2 ? INK : accent, { line: 4 })),
        cel(roundRect(x - 12, -60, 104, 18, 6), WOOD.dark),
      );
    // Only the first curve names its control point; each T mirrors the one before. The control at
    // -140, -196 becomes -52, -104 for the next curve, so crest and trough alternate. Coordinates
    // are relative to the painting's own origin, 10 inside its left and right edges.
    const sea = 'M-190,-150Q-140,-196 -96,-150T0,-150T96,-150T190,-150V130H-190z';
    // The desk stands at 66 and is 128 high, which puts its top near -62; the gavel, sticks, tea
    // and cat at y -60 depend on that. Each lantern at y -420 has a glow 50 lower at the same x,
    // 150 or 850, so the pairs must be moved together. The board shows its built-in text only when
    // there is no first sign; an empty string would stay.
    return {
      back: [wall(frame, colour), floor(frame, slabs, 'tile', false), line(path`M0,0H${WIDTH}`, INK, 5)],
      fixed: {
        painting: at(
          cel(roundRect(-200, -150, 400, 290, 8), '#8FC3D9', {
            inside: stack(
              fill(sea, '#4F8FB8'),
              at(prop('sun', 100), 0, -60),
              line('M-190,-60q48,-30 96,0t96,0t96,0t96,0M-190,0q48,-30 96,0t96,0t96,0t96,0', '#D6F4FF', 7),
            ),
          }),
          500,
          -180,
        ),
        board: at(F.shopSign(signs[0] ?? '明镜低悬', { width: 330, colour: '#3F3352' }), 500, -426),
      },
      furniture: {
        staffsLeft: staffs(60),
        staffsRight: staffs(860),
        chair: at(F.elderChair({ width: 150 }), 500, 34),
        dais: cel('M230,26H770L800,64H200z', shade(slabs, 0.16)),
        desk: at(F.squareTable({ width: 330, height: 128, colour: accent }), 500, 66),
        drum: at(bigDrum(), 246, 70),
      },
      things: {
        gavel: onTop('brick', 40, 560, -60),
        sticks: onTop('chopsticks', 50, 400, -60),
        tea: onTop('teacup-without-handle', 38, 470, -60),
        cat: onTop('cat', 74, 620, -60),
        tiger: onFloor('tiger', 92, 770, 120),
        goose: onFloor('goose', 84, 330, 156),
        scroll: onFloor('scroll', 54, 440, 130, { turn: 10 }),
        chains: onFloor('chains', 52, 620, 156),
        lanternLeft: at(lantern({ size: 60, colour: accent }), 150, -420),
        lanternRight: at(lantern({ size: 60, colour: accent }), 850, -420),
        umbrella: onFloor('umbrella', 80, 930, 130),
        melon: onFloor('watermelon', 58, 500, 206),
        knife: onFloor('kitchen-knife', 48, 570, 222, { turn: 40 }),
        shoe: onFloor('mans-shoe', 46, 400, 226),
        money: onFloor('money-bag', 62, 60, 130),
        fan: onFloor('folding-hand-fan', 50, 700, 226),
        bird: hung('bird', 48, 720, -300),
        mouse: onFloor('mouse', 42, 160, 206),
        cage: onFloor('rooster', 76, 880, 226),
        spider: hung('spider', 42, 330, -360),
        bun: onFloor('moon-cake', 40, 260, 236),
      },
      lights: [at(glow(170, '#FF9B5C'), 150, -370), at(glow(170, '#FF9B5C'), 850, -370)],
    };
  },
};

/** A drum on its stand: whoever beats it is heard. */
function bigDrum(): Drawing {
  // The legs start at y -70, inside the drum's circle of 68 around -116, so the drum has to be
  // drawn after them to hide their upper ends. The three circles share that centre and shrink from
  // 68 to 54 to 15, leaving a red rim 14 wide around the skin.
  return stack(
    line('M-40,-70L-50,0M40,-70L50,0', INK, 18),
    line('M-40,-70L-50,0M40,-70L50,0', WOOD.dark, 9),
    cel(ellipse(0, -116, 68), '#C23A3E'),
    cel(ellipse(0, -116, 54), '#F3E3C8', { line: 4 }),
    fill(ellipse(0, -116, 15), '#C23A3E'),
  );
}

/** A hall to dance in: chandeliers, round tables along the walls, a floor that shines in the middle. */
const ballroom: Plan = {
  wall: WALL.rose,
  pattern: 'diamond',
  floor: '#E9C9A0',
  accent: '#C9568A',
  // The window curtains, tablecloths and part of the bunting take the accent, so one colour passed
  // in restyles them together.
  draw: ({ frame, wall: colour, pattern, floor: wood, accent }) => {
    // Unlike `side` in the bus, this makes a table and not a wall. Both calls use y 90 and stand
    // 350 from the centre, at 150 and 850, which leaves the middle of the floor free.
    const side = (x: number, y: number) =>
      at(F.roundTable({ width: 250, height: 86, cloth: accent, count: 4, dishes: [on('bouquet', 56)] }), x, y);
    // The pale ellipse has to follow the floor to shine on it; it spans x 170 to 830 and y 70 to
    // 230 at a quarter strength. The chandelier hangs at -470 and its cord takes the rest of the
    // height, so a `frame.up` of 600 gives 130; a frame lower than 470 would make the length
    // negative. The stage reaches from y -34 to 10, so the instruments at -14 and the keyboard at
    // 0 stand on it.
    return {
      back: [
        wall(frame, colour, pattern),
        floor(frame, wood, 'check'),
        fill(ellipse(500, 150, 330, 80), '#FFFFFF', { opacity: 0.25 }),
      ],
      fixed: {
        window: at(F.window({ width: 130, height: 230, curtain: accent }), 190, -270),
        windowRight: at(F.window({ width: 130, height: 230, curtain: accent }), 810, -270),
        chandelier: at(F.chandelier({ cord: frame.up - 470 }), 500, -470),
      },
      furniture: {
        stage: cel('M330,-34H670L690,10H310z', WOOD.rail),
        piano: onFloor('musical-keyboard', 150, 500, 0),
        tableLeft: side(150, 90),
        tableRight: side(850, 90),
        ropes: at(F.bunting(330, 40, [accent, '#FFFFFF', '#FFD95E']), 500, -300),
      },
      things: {
        violin: onTop('violin', 74, 400, -14),
        saxophone: onTop('saxophone', 74, 610, -14),
        cat: onTop('cat', 70, 500, -96),
        cake: onFloor('birthday-cake', 92, 700, 90),
        glasses: onFloor('clinking-glasses', 50, 310, 96),
        balloon: hung('balloon', 74, 320, -380),
        balloonRight: hung('balloon', 74, 690, -380, { flip: true }),
        disco: hung('mirror-ball', 62, 640, -240),
        shoe: onFloor('high-heeled-shoe', 52, 440, 176),
        rose: onFloor('rose', 48, 560, 186, { turn: 80 }),
        banana: onFloor('banana', 42, 640, 156),
        mask: onFloor('performing-arts', 50, 360, 206),
        ring: onFloor('ring', 36, 500, 226),
        fan: onFloor('folding-hand-fan', 48, 740, 206),
        penguin: onFloor('penguin', 76, 250, 206),
        hat: onFloor('top-hat', 54, 150, 206),
        bow: onFloor('ribbon', 46, 600, 240),
        mouse: onFloor('mouse', 42, 420, 246),
        champagne: onFloor('bottle-with-popping-cork', 60, 870, 190),
        trex: onFloor('t-rex', 96, 936, 236),
        dog: onFloor('poodle', 76, 60, 236),
      },
      lights: [at(glow(420, '#FFE3B0'), 500, -360)],
    };
  },
};

/**
 * A named export, unlike the default ones of the field and the gate. The keys contain a dot, so
 * they must stay quoted and be read with brackets.
 */
export const hallsMore = {
  'bus.back': backRow,
  'hospital.cots': cots,
  'palace.court': court,
  'wedding.ballroom': ballroom,
};
