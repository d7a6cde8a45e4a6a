/** A ward with one bed, and cots behind glass. */

import { at, C, cel, ellipse, fill, light, path, rod, roundRect, stack, WALL } from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { floor, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, onFloor, onTop, type Plan } from './plan.ts';

/** A hospital room with one bed. */
const hospital: Plan = {
  wall: WALL.sky,
  pattern: 'panel',
  floor: '#DCE6EE',
  accent: '#7CC7E8',
  // The door counts as open for every leaf state but 'shut'. Small things rest on sums done by
  // hand: the bedside cabinet at y 56 with height 110 gives -54 for the bouquet and apple, and the
  // trolley at 52 with height 120 gives -68 for the flask and pills. Change a height or a y and
  // those things must follow. The banana sits 50 above the fruit basket's foot for the same
  // reason. No lights are returned here, unlike in the ward with cots.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent, leaf }) => ({
    back: [wall(frame, colour, pattern), floor(frame, tiles, 'tile')],
    fixed: { window: at(F.window({ width: 170, height: 176, curtain: '#8FD0C8' }), 470, -312) },
    furniture: {
      door: at(
        F.door({
          width: 140,
          height: 320,
          colour: '#A9D5DE',
          glass: true,
          label: '301',
          open: leaf('door') !== 'shut',
        }),
        900,
        2,
      ),
      stand: at(F.dripStand(), 470, 46),
      bed: at(F.hospitalBed({ width: 440, colour: accent }), 262, 84),
      bedside: at(F.cabinet({ width: 110, height: 110, rows: 2, colour: '#F4F7FB' }), 560, 56),
      monitor: at(F.heartMonitor(), 40, 50),
      trolley: at(F.cabinet({ width: 120, height: 120, columns: 2, rows: 2, colour: accent }), 730, 52),
    },
    things: {
      heart: at(
        F.picture('anatomical-heart', { width: 96, height: 104, frame: '#5BB5C9', paper: '#FFFFFF' }),
        650,
        -342,
      ),
      phones: hung('no-mobile-phones', 62, 758, -344),
      clock: at(F.clock({ size: 68, colour: C.teal }), 316, -404),
      xray: hung('x-ray', 88, 210, -330),
      quiet: at(F.poster('安静', { width: 104, height: 60, colour: C.teal }), 90, -400),
      bouquet: onTop('bouquet', 76, 540, -54),
      apple: onTop('red-apple', 42, 596, -54),
      flask: onTop('alembic', 58, 700, -68),
      pills: onTop('pill', 42, 756, -68),
      stethoscope: hung('stethoscope', 76, 818, -130),
      crutch: onFloor('crutch', 150, 648, 74, { turn: 12 }),
      syringe: onFloor('syringe', 66, 820, 124, { turn: 30 }),
      slippers: onFloor('thong-sandal', 56, 398, 130),
      wheelchair: onFloor('manual-wheelchair', 150, 908, 182),
      cat: onFloor('cat', 82, 88, 156),
      plaster: onFloor('adhesive-bandage', 54, 220, 178, { turn: 16 }),
      bin: onFloor('wastebasket', 80, 52, 238),
      fruit: onFloor('basket', 82, 712, 206),
      mummy: onTop('teddy-bear', 66, 330, -46),
      banana: onTop('banana', 50, 700, 156),
      thermometer: onFloor('thermometer', 58, 470, 226, { turn: 80 }),
    },
  }),
};

/** Cots in a row (`count`), 'cot1' to 'cot5', behind the 'glass' that grandmothers press their noses to. */
const cots: Plan = {
  wall: '#FBE3E9',
  pattern: 'dots',
  floor: '#E3E6F0',
  accent: '#9FD0F0',
  // Each cot is drawn around x 0 with its wheels touching y 0 (centre -9, radius 9), so one at()
  // call places it whole. Tints repeat after five: cot6 would take index 5 % 5 = 0, the accent
  // again. The glass goes into front and the flowers, camera and other gifts into near, apart from
  // the cots in furniture. Those gifts stand at y 174, on the sill that runs from 170 to 200; the
  // panel below continues to frame.down + 10, so its lower outline falls outside the picture.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent, count = 4 }) => {
    const tints = [accent, '#FFB9CC', '#FFE08A', '#B9E3B0', '#D3C3F3'];
    const cot = (i: number) => {
      const tint = tints[i % tints.length] ?? accent;
      return stack(
        rod('M-62,-90V-10M62,-90V-10', '#C9D3E2', 7),
        [-62, 62].map((x) => cel(ellipse(x, -9, 9), '#6E6486', { line: 4 })),
        cel(roundRect(-52, -162, 58, 34, 15), '#FFFDF8', { line: 4 }),
        cel('M-76,-146H76L66,-88H-66z', tint, {
          inside: fill(ellipse(-40, -118, 7) + ellipse(0, -112, 7) + ellipse(40, -118, 7), '#FFFFFF', { opacity: 0.6 }),
        }),
        cel(roundRect(-84, -156, 168, 16, 7), light(tint, 0.5)),
      );
    };
    // Spacing shrinks as cots are added but stops growing at 220, so a few cots stay grouped round
    // x 500. Four give 210 and stand at 185, 395, 605 and 815; three would give 280, are held to
    // 220, and stand at 280, 500 and 720. Five give 168, exactly the width of a cot's top rail, so
    // neighbours just touch, and six would overlap. A count of 0 divides to Infinity, which the
    // limit turns into 220, and the row is simply empty.
    const step = Math.min(220, 840 / count);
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
          rod(path`M334,-340V170M668,-340V170M0,-340H1000`, '#F4F7FB', 6, { line: 3.5 }),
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

/**
 * The ward with one bed has the plain key and the cots a dotted one; these strings, not the
 * constants' names, are what an importer looks up.
 */
export default { hospital, 'hospital.cots': cots };
