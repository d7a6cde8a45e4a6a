/** The rooms of a flat: living room, bedroom, kitchen, bathroom. */
import { at, C, WALL, WOOD } from '../../draw/index.ts';
import { puddle } from '../../props/elements.ts';
import * as F from '../furniture/index.ts';
import { lampsBurn } from '../setting.ts';
import { floor, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, on, onFloor, onTop, type Plan } from './plan.ts';

/** The living room: sofa, television, a window to the town. */
export const livingRoom: Plan = {
  wall: WALL.mint,
  pattern: 'stripe',
  floor: WOOD.floor,
  accent: '#FF8B6B',
  // Heights are worked out by hand, so a piece and whatever stands on it must move together. The
  // cabinet's foot is at y 54 and it is 150 high, which gives -96, the y of the television, the
  // fish and the cup. The pendant hangs at y -474 and its cord is frame.up - 474, just enough to
  // reach the top edge: a frame.up of 600 gives 126, and one below 474 would give a negative cord.
  // Both lamps ask lampsBurn(), and the two glows repeat their x of 560 and 98, so a lamp that
  // moves needs its glow moved too.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent }) => ({
    back: [wall(frame, colour, pattern), floor(frame, boards)],
    fixed: {
      window: at(F.window({ width: 168, height: 180, curtain: accent }), 280, -296),
      pendant: at(F.pendant({ on: lampsBurn(), cord: frame.up - 474 }), 560, -474),
    },
    furniture: {
      bookshelf: at(F.bookshelf({ width: 150, height: 330 }), 936, 40),
      lamp: at(F.floorLamp({ on: lampsBurn() }), 98, 46),
      sofa: at(F.sofa({ width: 400, cushions: [C.yellow, C.pink] }), 362, 70),
      cabinet: at(F.cabinet({ width: 200, height: 150, rows: 2, columns: 2 }), 746, 54),
      television: at(F.television({ width: 176 }), 746, -96),
      rug: at(F.rug({ width: 620, height: 124 }), 500, 160),
    },
    things: {
      sunflower: at(F.picture('sunflower', { width: 100, height: 96 }), 474, -344),
      clock: at(F.clock({ size: 74 }), 742, -410),
      shelf: at(F.shelf([on('teddy-bear', 64), on('trophy', 58), on('potted-plant', 64)], { width: 220 }), 768, -266),
      family: at(
        F.picture('cat-face', { width: 84, height: 92, frame: '#8E6BD6', paper: '#FFE9C9', turn: -4 }),
        62,
        -394,
      ),
      cat: onTop('cat', 92, 476, -36, { flip: true }),
      newspaper: onTop('newspaper', 62, 248, -32, { turn: -8 }),
      fish: onTop('tropical-fish', 44, 850, -96),
      cup: onTop('hot-beverage', 46, 668, -96),
      sock: hung('socks', 52, 700, -26, { turn: 12 }),
      plant: onFloor('potted-plant', 150, 64, 112),
      slippers: onFloor('flat-shoe', 62, 238, 128, { turn: 4 }),
      football: onFloor('soccer-ball', 58, 676, 92),
      guitar: onFloor('guitar', 150, 920, 110, { turn: -52 }),
      dog: onFloor('dog', 104, 826, 192, { flip: true }),
      bone: onFloor('bone', 52, 740, 212, { turn: 14 }),
      gift: onFloor('wrapped-gift', 84, 62, 226),
      train: onFloor('locomotive', 80, 172, 232),
      books: onFloor('books', 72, 940, 214),
      banana: onFloor('banana', 54, 312, 248, { turn: 30 }),
    },
    lights: [at(glow(150), 560, -390), at(glow(130), 98, -190)],
  }),
};

/** The kitchen: work tops along the wall, a table in the middle. */
export const kitchen: Plan = {
  wall: WALL.cream,
  pattern: 'tile',
  floor: '#C8D9E8',
  accent: '#6CBFA8',
  // The hood takes the height frame.up - 216 because it sits at y -216 and has to meet the top
  // edge; with a frame.up of 600 that is 384. The other heights are fixed sums: the right cupboard
  // at -248 less 150 gives -398 for the parrot, the fridge at 54 less 340 gives -286 with the
  // mouse at -288, and the table at 224 less 112 gives 112 with cake, tea and apple at 108. Things
  // on the worktops share y -110, so a change to the worktops' y leaves them floating. The fridge
  // stands open for every leaf state except 'shut'.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent, leaf }) => ({
    back: [wall(frame, colour, pattern), floor(frame, tiles, 'check')],
    fixed: { window: at(F.window({ width: 170, height: 150, curtain: '#FFB35C' }), 466, -316) },
    furniture: {
      cupboard: at(F.cabinet({ width: 220, height: 150, columns: 2, rows: 1, colour: accent, legs: false }), 150, -248),
      cupboardRight: at(F.cabinet({ width: 110, height: 150, rows: 1, colour: accent, legs: false }), 796, -248),
      hood: at(F.hood({ width: 150, height: frame.up - 216 }), 664, -216),
      worktop: at(F.worktop({ width: 600, colour: accent }), 290, 40),
      stove: at(F.stove({ on: true }), 668, 40),
      sink: at(F.sink(), 466, -110),
      corner: at(F.worktop({ width: 110, colour: accent }), 800, 40),
      fridge: at(F.fridge({ width: 150, height: 340, open: leaf('fridge') !== 'shut' }), 934, 54),
      table: at(F.table({ width: 330, height: 112, cloth: '#FF9FB0' }), 500, 224),
    },
    things: {
      pans: at(F.hooks([on('cooking', 50), on('spoon', 50), on('fork-and-knife', 46)], 190), 118, -228),
      pot: onTop('pot-of-food', 92, 630, -120),
      kettle: onTop('fluent:teapot', 62, 708, -120),
      bread: onTop('bread', 66, 304, -110),
      egg: onTop('egg', 34, 42, -110),
      milk: onTop('glass-of-milk', 50, 196, -110),
      melon: onTop('watermelon', 62, 248, -110),
      tomato: onTop('tomato', 42, 86, -110),
      carrot: onTop('carrot', 54, 370, -110),
      duck: onTop('duck', 50, 482, -112),
      honey: onTop('honey-pot', 54, 566, -110),
      salt: onTop('salt', 48, 798, -110),
      parrot: onTop('parrot', 62, 800, -398),
      mouse: onTop('mouse', 54, 930, -288),
      knife: onTop('kitchen-knife', 58, 142, -110, { turn: 42 }),
      cake: onTop('birthday-cake', 92, 500, 108),
      tea: onTop('teacup-without-handle', 46, 590, 108),
      apple: onTop('red-apple', 46, 408, 108),
      bin: onFloor('wastebasket', 96, 74, 128),
      fishbone: onTop('fish', 54, 76, 42, { turn: -70 }),
      cat: onFloor('cat', 98, 216, 160),
      chicken: onFloor('rooster', 96, 812, 172, { flip: true }),
      broom: onFloor('broom', 160, 906, 190, { turn: -14 }),
      puddle: at(puddle(130), 214, 236),
      onion: onFloor('onion', 48, 700, 238),
    },
    lights: [at(glow(90, '#FFB35C'), 664, -160)],
  }),
};

/** A bedroom with a wardrobe: the classic place to hide somebody. */
export const bedroom: Plan = {
  wall: WALL.lilac,
  pattern: 'dots',
  floor: '#E3B48A',
  accent: C.purple,
  // The wardrobe is open unless leaf('wardrobe') is exactly 'shut', so an unknown state also shows
  // it open. Its top comes to 44 - 372 = -328, and the suitcase and hat lie a little higher, at
  // -342; a change of height has to be carried over to both. The bedside cabinet works the same
  // way: 50 - 104 = -54 is the y of the lamp and the alarm clock. The glow shares the lamp's x of
  // 530 and hangs 66 above its foot. The shirt is listed after the basket and placed 54 higher at
  // nearly the same x, so that it seems to spill out of it.
  draw: ({ frame, wall: colour, pattern, floor: boards, accent, leaf }) => ({
    back: [wall(frame, colour, pattern), floor(frame, boards)],
    fixed: { window: at(F.window({ width: 176, height: 176, curtain: accent }), 520, -300) },
    furniture: {
      wardrobe: at(
        F.wardrobe({ width: 210, height: 372, colour: '#8E9BD0', open: leaf('wardrobe') !== 'shut' }),
        866,
        44,
      ),
      bed: at(F.bed({ width: 430, colour: '#FF9A8B' }), 262, 74),
      bedside: at(F.cabinet({ width: 104, height: 104, rows: 2, colour: WOOD.cabinet }), 546, 50),
      lamp: at(F.tableLamp({ on: lampsBurn() }), 530, -54),
      rug: at(F.rug({ width: 520, height: 112, colour: '#FFB9CC' }), 490, 178),
    },
    things: {
      wedding: at(
        F.picture('couple-with-heart', { width: 120, height: 100, frame: '#FFD27A', paper: '#FFE3EA' }),
        214,
        -316,
      ),
      mirror: at(F.mirror({ width: 92, height: 124 }), 694, -296),
      clock: onTop('alarm-clock', 44, 576, -54),
      bear: onTop('teddy-bear', 72, 128, -86),
      phone: onTop('mobile-phone', 40, 330, -88, { turn: 62 }),
      suitcase: onTop('luggage', 86, 822, -342),
      hat: onTop('top-hat', 64, 912, -342),
      dress: hung('dress', 92, 742, -150),
      shoes: onFloor('high-heeled-shoe', 62, 690, 92),
      trainer: onFloor('running-shoe', 58, 156, 116, { flip: true }),
      sock: onFloor('socks', 52, 404, 132, { turn: 70 }),
      feet: onTop('mans-shoe', 56, 306, 62, { flip: true }),
      cat: onFloor('cat', 92, 172, 200),
      yarn: onFloor('yarn', 54, 270, 214),
      lipstick: onFloor('lipstick', 50, 768, 142, { turn: 80 }),
      basket: onFloor('basket', 92, 930, 146),
      shirt: onTop('t-shirt', 70, 928, 92, { turn: 12 }),
      letter: onFloor('love-letter', 58, 610, 236, { turn: -10 }),
      plant: onFloor('potted-plant', 116, 56, 216),
      moon: at(
        F.picture('crescent-moon', { width: 84, height: 92, frame: '#8E9BD0', paper: '#6C5FB8', turn: -5 }),
        70,
        -300,
      ),
      ball: onFloor('yo-yo', 48, 844, 236),
    },
    lights: [at(glow(130), 530, -120)],
  }),
};

/** A bathroom with a bathtub, a toilet and a washing machine. */
export const bathroom: Plan = {
  wall: WALL.sky,
  pattern: 'tile',
  floor: '#B7D3E6',
  accent: '#7CC7C0',
  // The 'curtain' key exists in both cases, so the furniture keeps the same set of names whatever
  // the state. In the 'open' state a shower curtain 400 high hangs to the side at x 66; any other
  // state gives a curtain across the tub, which receives that state as its own leaf. It is 380
  // wide against the tub's 360 and shares the tub's x of 250, so it overlaps the tub at the sides;
  // widen or move both together. The two leaf calls pass the same second argument, 'open', and
  // must stay alike, or the test and the curtain drawn could disagree about the state.
  draw: ({ frame, wall: colour, pattern, floor: tiles, accent, leaf }) => ({
    back: [wall(frame, colour, pattern), floor(frame, tiles, 'check')],
    fixed: { window: at(F.window({ width: 120, height: 110 }), 250, -342) },
    furniture: {
      bathtub: at(F.bathtub({ width: 360 }), 250, 66),
      curtain:
        leaf('curtain', 'open') === 'open'
          ? at(F.showerCurtain({ height: 400 }), 66, -430)
          : at(
              F.cubicleCurtain({ width: 380, height: 470, colour: '#FFC2D4', leaf: leaf('curtain', 'open') }),
              250,
              60,
            ),
      toilet: at(F.toilet(), 520, 50),
      mirror: at(F.mirror({ width: 118, height: 146 }), 690, -292),
      washbasin: at(F.washbasin({ width: 160, colour: accent }), 690, 46),
      washingMachine: at(F.washingMachine({ width: 146 }), 880, 50),
      mat: at(F.rug({ width: 300, height: 74, colour: '#8FD0C8', shape: 'square' }), 470, 166),
    },
    things: {
      duck: onTop('duck', 58, 176, -76),
      hooks: at(F.hooks([on('sponge', 44), on('lotion-bottle', 48)], 120), 400, -236),
      paper: hung('roll-of-paper', 52, 606, -100),
      soap: onTop('soap', 46, 628, -130),
      brush: onTop('toothbrush', 52, 752, -128),
      shelf: at(F.shelf([on('lotion-bottle', 56), on('cactus', 58), on('razor', 50)], { width: 190 }), 880, -240),
      towels: onTop('basket', 74, 880, -118),
      shirt: onTop('t-shirt', 58, 874, -150, { turn: 10 }),
      octopus: onTop('octopus', 62, 520, -66),
      plunger: onFloor('plunger', 92, 596, 72, { turn: 10 }),
      crocodile: onTop('crocodile', 96, 330, -78, { flip: true }),
      slippers: onFloor('thong-sandal', 62, 398, 206, { turn: -10 }),
      puddle: at(puddle(150), 246, 142),
      bucket: onFloor('bucket', 88, 78, 168),
      mop: onFloor('broom', 150, 128, 190, { turn: 16 }),
      sock: onFloor('socks', 54, 790, 128, { turn: 20 }),
      turtle: onFloor('turtle', 74, 884, 196),
      penguin: onFloor('penguin', 92, 654, 196),
      goggles: hung('goggles', 56, 520, -330),
    },
    lights: [at(glow(110, '#FFF3B0'), 690, -380)],
  }),
};
