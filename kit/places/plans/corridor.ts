/** The corridor of a hotel. */

import { at, C, cel, line, path, roundRect, stack, WOOD, words } from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { floor, WIDTH, wall } from '../surfaces.ts';
import { glow } from '../time.ts';
import { hung, onFloor, onTop, type Plan } from './plan.ts';

/** A hotel corridor with numbered doors: who lives where? */
const corridor: Plan = {
  wall: '#F3DDC0',
  pattern: 'panel',
  floor: '#C86A72',
  accent: '#8E5A4A',
  // Each door name is written three times: as the furniture key, in the number on its label and in
  // the question to `leaf`. Keep the three together when a door is added or renumbered. F.door
  // takes a plain yes or no here, so the test is against 'shut' and every other answer, 'ajar'
  // included, draws the door open.
  draw: ({ frame, wall: colour, pattern, floor: carpet, accent, leaf }) => {
    // The glow comes first so that shade and bracket lie over it. The shade is 48 wide at its
    // lower edge (y -306) and 28 at the top (y -352), so its middle, -329, sits on the glow at
    // -330. The bracket starts where the shade ends.
    const wallLamp = (x: number) =>
      stack(
        at(glow(84, '#FFF3B0'), x, -330),
        cel(path`M${x - 24},-306h48l-10,-46h-28z`, '#FFF3B0'),
        cel(roundRect(x - 7, -306, 14, 22, 4), WOOD.rail, { line: 4 }),
      );
    // Stripes come after the carpet or they would be covered. The far stripe runs at y 250, and at
    // 420 only when the frame reaches more than 400 down; exactly 400 still gives 250. The
    // `lights` repeat the lamp places 302 and 698 at -330 by hand, so a lamp that moves needs its
    // light moved too. Vase and phone at -66 belong to the console: foot 40 less height 104 puts
    // its top at -64.
    return {
      back: [
        wall(frame, colour, pattern),
        floor(frame, carpet, 'carpet'),
        line(path`M0,46h${WIDTH}M0,${frame.down > 400 ? 420 : 250}h${WIDTH}`, '#FFD95E', 6, { opacity: 0.8 }),
        [302, 698].map(wallLamp),
      ],
      furniture: {
        door301: at(
          F.door({ width: 152, height: 330, colour: accent, label: '301', open: leaf('door301') !== 'shut' }),
          150,
          2,
        ),
        door302: at(
          F.door({ width: 152, height: 330, colour: accent, label: '302', open: leaf('door302') !== 'shut' }),
          500,
          2,
        ),
        door303: at(
          F.door({ width: 152, height: 330, colour: accent, label: '303', open: leaf('door303') !== 'shut' }),
          850,
          2,
        ),
        plant: onFloor('potted-plant', 116, 306, 38),
        console: at(F.table({ width: 140, height: 104, colour: WOOD.table }), 690, 40),
        matLeft: at(F.mat('欢迎'), 150, 34),
        mat: at(F.mat('欢迎'), 500, 34),
        matRight: at(F.mat('欢迎'), 850, 34),
      },
      things: {
        exit: stack(
          cel(roundRect(420, -462, 160, 52, 10), C.green),
          at(words('安全出口', 28, { colour: '#FFFFFF' }), 500, -436),
        ),
        camera: hung('video-camera', 56, 300, -440),
        picture: at(F.picture('snow-capped-mountain', { width: 96, height: 80 }), 690, -212),
        vase: onTop('bouquet', 72, 664, -66),
        phone: onTop('telephone', 52, 730, -66),
        extinguisher: onFloor('fire-extinguisher', 84, 384, 36),
        shoes: onFloor('mans-shoe', 56, 96, 74),
        heels: onFloor('high-heeled-shoe', 54, 558, 76),
        sock: hung('socks', 48, 888, -140),
        suitcase: onFloor('luggage', 110, 258, 120),
        tray: onFloor('fork-and-knife-with-plate', 72, 790, 84),
        newspaper: onFloor('newspaper', 58, 442, 90, { turn: 8 }),
        cat: onFloor('cat', 84, 936, 112),
        trolley: onFloor('shopping-cart', 142, 84, 210),
        towels: onTop('roll-of-paper', 52, 84, 112),
        ghost: hung('ghost', 62, 612, -380),
        broom: onFloor('broom', 150, 176, 214, { turn: 12 }),
        bucket: onFloor('bucket', 72, 330, 226),
        key: onFloor('key', 46, 476, 214, { turn: 30 }),
        hedgehog: onFloor('hedgehog', 64, 790, 210),
        dog: onFloor('dog', 84, 930, 244, { flip: true }),
        note: hung('no-entry', 46, 150, -160, { line: 3.5 }),
        letter: onFloor('love-letter', 48, 640, 232, { turn: -12 }),
      },
      lights: [at(glow(150), 302, -330), at(glow(150), 698, -330)],
    };
  },
};

export default { corridor };
