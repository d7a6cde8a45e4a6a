/** The corridor of a school. */

import { at, C } from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { floor } from '../surfaces.ts';
import { glow } from '../time.ts';
import { halfPaintedWall } from '../walls.ts';
import { hung, on, onFloor, onTop, type Plan } from './plan.ts';

/** Windows, two classroom doors ('door1', 'door2') with their numbers in `signs`, a wall that takes pictures. */
const schoolCorridor: Plan = {
  view: 'garden',
  wall: '#F7F0DC',
  floor: '#C9B3A0',
  accent: '#8FC3B0',
  // Positions are plain numbers that don't follow the furniture. The cat and globe stand on the
  // shoe shelf, whose five cells of 66 span 330 units around x 500, and the frog shares x 132 with
  // the desk. Shifting a piece of furniture means shifting what stands on it.
  draw: ({ frame, wall: colour, floor: stone, accent, signs, leaf }) => {
    // `name` asks for the state of the leaf and must equal the key under `furniture`, or the door
    // would follow another name. Any state but 'shut' draws it open. Labels fall back one by one:
    // with a single entry in `signs`, door1 shows it and door2 shows '四班'. An empty string counts
    // as a given label, since only null and undefined fall back.
    const door = (name: string, i: number) =>
      F.door({
        width: 146,
        height: 330,
        colour: '#E0A25E',
        glass: true,
        open: leaf(name) !== 'shut',
        label: signs[i] ?? ['三班', '四班'][i],
      });
    // Windows go under `fixed`, apart from the doors, hooks and shelf in `furniture`. The shelf
    // has five columns and one row for exactly five goods, so a change to the list calls for a
    // change to the columns as well.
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

/**
 * The constant's name is also the exported key, so renaming it changes the name under which the
 * plan is found.
 */
export default { schoolCorridor };
