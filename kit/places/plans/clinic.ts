/** Where one waits to be told something: waiting room, surgery, the dentist, the sick room of a school. */

import { at, C, cel, roundRect, stack, WALL, words } from '../../draw/index.ts';
import { note } from '../../props/paper.ts';
import * as F from '../furniture/index.ts';
import { lampsBurn } from '../setting.ts';
import { floor, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, on, onFloor, onTop, type Plan } from './plan.ts';

/** A row of `count` seats, the doctor's 'door', a chart, a tank; `signs[0]` is the number that is called. */
const waiting: Plan = {
  wall: WALL.mint,
  pattern: 'panel',
  floor: '#DCE6EE',
  accent: '#3DA9C9',
  // Wall and floor arrive renamed as `colour` and `tiles` because the imported functions `wall`
  // and `floor` are called in this body; without the renaming the colour strings would hide them.
  // The called number stands on a panel 150 wide from x 734, so its middle is 809, and -436 plus
  // half of 58 gives -407: move panel and words together. `signs[1]` labels the door, and both
  // signs have a text to fall back on. The door is drawn open for every state except 'shut', and
  // `count` reaches only the row of seats.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent, signs, leaf, count = 4 }) => ({
    back: [wall(frame, colour, pattern), floor(frame, tiles, 'tile')],
    fixed: { window: at(F.window({ width: 160, height: 170 }), 270, -310) },
    furniture: {
      door: at(
        F.door({
          width: 150,
          height: 330,
          colour: '#8FC3CF',
          glass: true,
          open: leaf('door') !== 'shut',
          label: signs[1] ?? '诊室',
        }),
        808,
        2,
      ),
      chart: at(F.eyeChart(), 500, -320),
      display: stack(
        cel(roundRect(734, -436, 150, 58, 10), '#3A3352'),
        at(words(signs[0] ?? '请 438 号', 27, { colour: '#FF8B5C', width: 130 }), 809, -407),
      ),
      tank: at(F.fishTank({ colour: '#8FB3D9' }), 120, 30),
      seats: at(F.waitingSeats({ count, colour: accent }), 450, 92),
    },
    things: {
      skeleton: at(F.skeleton(), 944, 56),
      number: hung('ticket', 46, 366, -20, { turn: 10 }),
      quiet: at(F.poster('咳嗽请排队', { width: 150, height: 48, colour: C.teal, turn: -3 }), 640, -250),
      cat: onTop('cat', 76, 540, 8),
      magazine: onTop('newspaper', 46, 450, 12),
      plant: onFloor('potted-plant', 120, 686, 44),
      crutch: onFloor('crutch', 140, 280, 94, { turn: 10 }),
      balloon: hung('balloon', 74, 400, -420),
      thermometer: onFloor('thermometer', 56, 620, 180, { turn: 70 }),
      wheelchair: onFloor('manual-wheelchair', 130, 110, 190),
      melon: onTop('watermelon', 54, 112, 104),
      plaster: onFloor('adhesive-bandage', 50, 340, 196),
      dog: onFloor('dog', 84, 770, 150, { flip: true }),
      apple: onFloor('red-apple', 42, 860, 140),
      shoe: onFloor('running-shoe', 48, 430, 172),
      blocks: onFloor('puzzle-piece', 48, 530, 210),
      train: onFloor('locomotive', 66, 600, 236),
      duck: onFloor('duck', 50, 470, 240),
      bin: onFloor('wastebasket', 72, 940, 160),
      umbrella: onFloor('closed-umbrella', 92, 240, 226, { turn: 8 }),
      snail: onFloor('snail', 44, 700, 240),
      banana: onFloor('banana', 44, 880, 236),
      flower: onFloor('bouquet', 66, 800, 226),
      glasses: onFloor('glasses', 46, 340, 246),
    },
    lights: [at(glow(260, '#E6F0FF'), 500, -440), at(glow(130, '#9FE3FF'), 120, -130)],
  }),
};

/** Desk, couch behind a 'curtain', scales, skeleton, medicine. */
const surgery: Plan = {
  wall: '#DDEBF6',
  pattern: 'tile',
  floor: '#C9D6E3',
  accent: '#5FBFB4',
  // The curtain gets the state from `leaf` as it is, while the waiting room's door turns its state
  // into a yes or no. Curtain and couch share x 184, so they have to move together. What lies on
  // furniture has fixed heights that follow from its measures: the desk stands at 118 and is 128
  // high, so its top is near -10, and computer, stethoscope and apple are placed at -14. Change
  // the desk's height or place and those three must follow. Neither `signs` nor `count` is read
  // here.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent, leaf }) => ({
    back: [wall(frame, colour, pattern), floor(frame, tiles, 'check')],
    fixed: { window: at(F.window({ width: 170, height: 170 }), 480, -320) },
    furniture: {
      cabinet: at(F.medicineCabinet(), 892, 36),
      skeleton: at(F.skeleton(), 724, 44),
      couch: at(F.couch({ colour: '#7CC7E8' }), 184, 44),
      curtain: at(
        F.cubicleCurtain({ width: 340, height: 330, colour: accent, leaf: leaf('curtain', 'open') }),
        184,
        50,
      ),
      scales: at(F.scales(), 600, 60),
      desk: at(F.desk({ width: 300, height: 128 }), 450, 118),
      chair: at(F.stool({ colour: accent }), 680, 166),
    },
    things: {
      heart: at(
        F.picture('anatomical-heart', { width: 88, height: 96, frame: '#5BB5C9', paper: '#FFFFFF' }),
        660,
        -340,
      ),
      brain: at(F.picture('brain', { width: 88, height: 96, frame: '#5BB5C9', paper: '#FFFFFF' }), 764, -340),
      chart: at(F.eyeChart({ width: 104, height: 156 }), 330, -330),
      computer: onTop('desktop-computer', 88, 390, -14),
      stethoscope: onTop('stethoscope', 58, 486, -14),
      apple: onTop('red-apple', 40, 548, -14),
      cat: onTop('cat', 76, 240, -72),
      advice: at(note(['少吃', '多睡'], { width: 74, height: 76, turn: -5 }), 594, -230),
      syringe: onTop('syringe', 54, 892, -268),
      bear: onTop('teddy-bear', 60, 680, 52),
      crutch: onFloor('crutch', 130, 56, 130, { turn: -8 }),
      pills: onFloor('pill', 44, 560, 190),
      plaster: onFloor('adhesive-bandage', 50, 300, 176),
      slippers: onFloor('thong-sandal', 48, 208, 112),
      bag: onFloor('briefcase', 76, 860, 116),
      bin: onFloor('wastebasket', 72, 940, 172),
      thermometer: onFloor('thermometer', 54, 780, 196, { turn: 70 }),
      hammer: onFloor('hammer', 50, 640, 230),
      tooth: onFloor('tooth', 42, 430, 206),
      mouse: onFloor('mouse', 44, 350, 236),
      snake: onFloor('snake', 62, 120, 220),
      germ: onFloor('microbe', 46, 240, 236),
      xray: hung('x-ray', 74, 212, -240),
      lemon: onFloor('lemon', 40, 860, 236),
    },
    lights: [at(glow(260, '#E6F0FF'), 480, -300)],
  }),
};

/** The dentist's chair alone in the middle: lamp, tray, teeth on every wall. */
const dentist: Plan = {
  wall: '#D3F0E6',
  pattern: 'plain',
  floor: '#BFD9E3',
  accent: '#5FBFB4',
  // Nothing but the frame, the colours and the pattern is read, so no door state, sign or count
  // changes this room. Toothbrush and wrench are handed to the trolley as its `top` and move with
  // it; all other loose things have places of their own. Their heights come from the furniture
  // below: the worktop at 22 is 120 high, which gives -98 for the model and the crocodile at -100,
  // and the cabinet at 34 is 270 high, which gives -236 for the radio at -240. One accent tints
  // worktop, basin, chair, stool and the frame of the tooth picture.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent }) => ({
    back: [wall(frame, colour, pattern), floor(frame, tiles, 'check')],
    fixed: { window: at(F.window({ width: 230, height: 180 }), 300, -310) },
    furniture: {
      cabinet: at(F.medicineCabinet({ width: 140, height: 270 }), 906, 34),
      unit: at(F.worktop({ width: 250, height: 120, colour: accent }), 686, 22),
      basin: at(F.washbasin({ width: 120, colour: accent }), 92, 40),
      chair: at(F.dentistChair({ colour: accent }), 480, 150),
      trolley: at(
        F.trolley({ width: 110, colour: '#7CC7E8', top: [on('toothbrush', 48), on('wrench', 42)] }),
        776,
        150,
      ),
    },
    things: {
      model: onTop('tooth', 74, 640, -100),
      crocodile: onTop('crocodile', 74, 740, -100),
      poster: at(F.picture('tooth', { width: 110, height: 110, frame: accent }), 590, -330),
      before: at(F.poster('不疼（对我）', { width: 170, height: 50, colour: C.orange, turn: 3 }), 750, -360),
      candy: onTop('candy', 42, 200, -208),
      lollipop: onTop('lollipop', 48, 380, -208),
      cat: onFloor('cat', 78, 250, 130),
      drill: onFloor('screwdriver', 54, 650, 160, { turn: 60 }),
      mask: onFloor('diving-mask', 50, 880, 110),
      bib: onFloor('lab-coat', 78, 190, 220),
      apple: onFloor('red-apple', 42, 560, 210),
      bear: onFloor('teddy-bear', 66, 84, 146),
      stool: at(F.stool({ colour: accent }), 312, 216),
      duck: onTop('duck', 46, 312, 102),
      pliers: onFloor('magnet', 48, 450, 226),
      corn: onFloor('ear-of-corn', 50, 640, 236),
      nut: onFloor('chestnut', 38, 730, 232),
      cheese: onFloor('cheese-wedge', 40, 390, 240),
      beaver: onFloor('beaver', 74, 920, 206),
      log: onFloor('wood', 60, 830, 226),
      rope: onFloor('thread', 44, 540, 246),
      door: onFloor('broken-heart', 42, 60, 236),
      gold: onFloor('coin', 36, 250, 244),
      radio: onTop('radio', 52, 906, -240),
    },
    lights: [at(glow(210, '#FFF3C4'), 416, -120)],
  }),
};

/** Low beds side by side (`count`, two or three), a cupboard for small wounds; children's drawings on the wall. */
const sickRoom: Plan = {
  wall: '#FFE9CF',
  pattern: 'dots',
  floor: '#D9C3A9',
  accent: '#7CB7E8',
  // The beds depend on `count`, so their width, colours and places are worked out before the
  // drawing is put together; without a count there are two.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, count = 2 }) => {
    // The first bed takes the accent of the plan, the next two have fixed tints. The index is
    // taken modulo 3, so a fourth bed would start again with the accent; a tint added here is not
    // used until that 3 changes too.
    const tints = [accent, '#FF9FB0', '#8FD0A0'];
    // Three beds of 280 with two gaps of 40 take 920 of the picture's 1000. At 340 they would need
    // 1100 and stick out on both sides, while two of them take only 720. Four would not fit even
    // at 280, as they need 1240.
    const width = count > 2 ? 280 : 340;
    // The row is centred on x 500, and one bed plus its gap is the step from one to the next. Two
    // beds have a step of 380 and stand at 310 and 690; three have a step of 320 and stand at 180,
    // 500 and 820; a single one stands at 500. Names count from 1 at the left, and each pair of
    // name and drawing becomes an entry of the furniture below.
    const beds = Array.from({ length: count }, (_, i) => [
      `bed${i + 1}`,
      at(F.bed({ width, colour: tints[i % 3] }), 500 + (i - (count - 1) / 2) * (width + 40), 120),
    ]);
    // Cupboard, table and loose things keep their places whatever `count` is. The table at 500
    // fits the gap between two beds, which runs from 480 to 520; with three, the middle bed has
    // the same x, only further to the front. The lamp's height of -48 follows from the table,
    // which stands at 40 and is 90 high. Whether it burns is asked anew at each drawing, so it
    // must not be worked out once outside `draw`. The toy bear at 330 is placed for the first of
    // two beds and does not follow when there are three.
    return {
      back: [wall(frame, colour, pattern), floor(frame, boards)],
      fixed: { window: at(F.window({ width: 210, height: 170, curtain: '#FFC86B' }), 500, -310) },
      furniture: {
        cabinet: at(F.medicineCabinet({ width: 130, height: 240 }), 912, 34),
        screen: at(F.foldingScreen({ width: 180, colour: '#8FD0C8' }), 104, 40),
        table: at(F.cabinet({ width: 74, height: 90, rows: 2 }), 500, 40),
        lamp: at(F.tableLamp({ on: lampsBurn() }), 500, -48),
        ...Object.fromEntries(beds),
      },
      things: {
        sun: at(F.picture('sun-with-face', { width: 84, height: 84, frame: C.pink, turn: -5 }), 250, -340),
        whale: at(F.picture('spouting-whale', { width: 84, height: 84, frame: C.teal, turn: 4 }), 340, -330),
        excuse: at(note(['数学', '过敏'], { width: 74, height: 76, turn: 5 }), 730, -330),
        thermometer: onTop('thermometer', 48, 476, -48, { turn: 20 }),
        bear: onTop('teddy-bear', 62, 330, 4),
        satchel: onFloor('school-backpack', 78, 500, 150),
        scales: at(F.scales({ weight: 0.2 }), 822, 44),
        ball: onFloor('soccer-ball', 50, 590, 190),
        shoes: onFloor('running-shoe', 46, 250, 176),
        shoeRight: onFloor('running-shoe', 46, 700, 176, { flip: true }),
        cat: onFloor('cat', 74, 60, 146),
        book: onFloor('open-book', 52, 400, 196, { turn: -8 }),
        lolly: onFloor('lollipop', 44, 470, 226),
        frog: onFloor('frog', 46, 140, 204),
        pencil: onFloor('pencil', 44, 330, 226, { turn: 30 }),
        bin: onFloor('wastebasket', 68, 930, 160),
        plaster: onFloor('adhesive-bandage', 46, 560, 240),
        kite: onFloor('kite', 66, 860, 226),
        soup: onFloor('steaming-bowl', 46, 780, 200),
        game: onFloor('video-game', 52, 220, 240),
        juice: onFloor('beverage-box', 44, 660, 240),
        mouse: onFloor('mouse', 42, 60, 240),
        snail: onFloor('snail', 42, 740, 246),
      },
      lights: [at(glow(190), 500, -110)],
    };
  },
};

/**
 * The keys are what a plan is found by, the constants are only local names: a constant can be
 * renamed freely, a key cannot without changing whoever asks for it. The plans are handed over
 * undrawn, so nothing is painted until their `draw` is called.
 */
export default {
  'clinic.waiting': waiting,
  'clinic.surgery': surgery,
  'clinic.dentist': dentist,
  'clinic.sickRoom': sickRoom,
};
