/** A hall with counters. */

import { at, C, cel, type Drawing, fill, path, roundRect, stack, words } from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { floor, WIDTH, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, onFloor, onTop, type Plan } from './plan.ts';

/** One to three windows (`count`): 'counter1' to 'counter3' are open unless `shut`; `signs` say what each is for. Clerks stand behind them. */
const counterHall: Plan = {
  wall: '#DCE6F2',
  pattern: 'plain',
  floor: '#D3CFE0',
  accent: '#5B9BD0',
  // `count` becomes 3 only when it is left out; a given 0 is kept and yields no windows at all.
  draw: ({ frame, wall: colour, pattern, floor: marble, accent, signs, count = 3, leaf }) => {
    // The defaults are replaced as a whole, not sign by sign: one sign with three windows leaves
    // `text` undefined for the second and third. Give as many signs as there are windows; signs
    // beyond `count` are not read.
    const texts = signs.length ? signs : ['盖章', '找章', '补章'];
    // Builds pairs of name and drawing, which Object.fromEntries turns into named furniture
    // further down.
    const counters = Array.from({ length: count }, (_, i) => {
      // Windows are numbered from 1 while `i` starts at 0. The same name is the furniture key and
      // the question to `leaf`, so a window can be addressed and opened under one word.
      const name = `counter${i + 1}`;
      // The row stays centred on 500 for each `count`, with 252 from one window to the next: three
      // stand at 248, 500 and 752, two at 374 and 626, a single one at 500.
      return [
        name,
        at(
          F.serviceWindow({ number: `${i + 1}`, text: texts[i], colour: accent, leaf: leaf(name, 'open') }),
          500 + (i - (count - 1) / 2) * 252,
          40,
        ),
      ];
    });
    // The darker band from y -372 down to 0 must follow the wall it covers. Ropes and things have
    // fixed places and do not shift with `count`; those at y -120 are set for the counter top. The
    // newspaper at 132 lies on the stool whose foot is at 246, so the two move together.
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
  // Drawn in the coordinates of the whole hall, so the caller puts it in without `at`. The board
  // spans x 310 to 690 and y -478 to -412; its middle is 500, -445, which is where the words go.
  // Their width of 350 leaves 15 free on either side, and they follow the board so that it does
  // not cover them.
  return stack(
    cel(roundRect(310, -478, 380, 66, 12), '#3A3352'),
    at(words(text, 34, { colour: '#FF8B5C', width: 350 }), 500, -445),
  );
}

export default { counterHall };
