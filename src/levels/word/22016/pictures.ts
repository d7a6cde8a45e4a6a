/** The grocery in the lane after closing: fifteen couples, one registrar with whiskers. */
import {
  at,
  cat,
  cel,
  creature,
  ellipse,
  fill,
  glow,
  INK,
  line,
  living,
  ownScene,
  ownScreen,
  pictures,
  place,
  plaque,
  poster,
  prop,
  rod,
  roundRect,
  scene,
  stack,
  stillCat,
  words,
} from '../../../../kit/index.ts';
import { bride, COUPLES, groom, seated } from './couplesPictures.ts';

const [WALL, BOARD, COUNTER, RED] = ['#8A4A5E', '#D98A3A', '#B8623A', '#E0342A'];
const RED_GLOVE = '#E0342A';
const BLUE_GLOVE = '#3F7FD0';

const shelf = (width: number) =>
  stack(
    cel(roundRect(-width / 2, 0, width, 20, 5), BOARD),
    line(`M${20 - width / 2},20v18M${width / 2 - 20},20v18`, INK, 10),
  );
const luck = (size: number) =>
  at(plaque('囍', 92, { width: 120, height: 120, colour: RED, ink: '#FFD43B' }), 0, 0, { scale: size / 120, turn: 0 });
/** Tonight nothing here is for sale. */
const sign = stack(
  line('M-40,-44L0,-84L40,-44', INK, 5),
  plaque('只嫁不卖', 38, { width: 172, height: 92, colour: '#FFE0A8', ink: RED }),
);
/** Half of it counts, the other half feels. */
const abacus = (mood: 'smug' | 'cry') =>
  stack(
    cel(roundRect(-58, -128, 116, 128, 14), '#D98A3A'),
    cel(roundRect(-46, -117, 92, 44, 5), '#FFE9C4', { line: 4 }),
    line('M-46,-104H46M-46,-86H46', INK, 3),
    fill(
      [-34, -20, 8, 22, 36].map((x) => ellipse(x, -104, 6, 8)).join('') +
        [-36, -22, -8, 20, 34].map((x) => ellipse(x, -86, 6, 8)).join(''),
      RED,
    ),
    living(fill(ellipse(0, -36, 46, 30), '#E8A05A'), { mood, limbs: false, size: 0.86, at: 0.5 }),
  );
/** Hangs in bows from nail to nail. */
const ribbon = (x: number, y: number, bows: number, width: number) =>
  stack(
    rod(`M${x},${y}${`q${width / 2},46 ${width},0`.repeat(bows)}`, '#FF5A4A', 9, { line: 4 }),
    Array.from({ length: bows + 1 }, (_, i) => cel(ellipse(x + i * width, y, 13), '#FFD43B')),
  );
const certificate = stack(
  cel(roundRect(-150, -46, 350, 92, 8), '#FFF6E3'),
  at(words('结婚证', 42, { colour: RED }), -76, 2),
  at(stack(line(roundRect(-62, -22, 124, 46, 8), RED, 5), at(words('喵 准', 34, { colour: RED }), 0, 1)), 134, 2, {
    turn: -7,
    scale: 0.86,
  }),
);
/** A wooden stamp, its red face down. Origin under it. */
const stamp = stack(
  cel(roundRect(-30, -12, 60, 12, 3), RED, { line: 4 }),
  cel(roundRect(-32, -32, 64, 22, 6), '#D98A3A', { line: 4 }),
  cel('M-9,-30L-7,-54H7L9,-30z', '#B8763A', { line: 4 }),
  cel(ellipse(0, -64, 17, 15), '#D98A3A', { line: 4 }),
);

/** Half of the arch: a woollen glove that stands on its cuff and leans over to the middle, its thumb up. */
const arm = (colour: string) =>
  stack(
    rod('M-96,30Q-70,-40 -26,-74', colour, 48, { line: 7 }),
    cel(
      'M-316,440C-330,300 -300,130 -190,56C-120,10 -60,-14 -4,-20L-4,128C-70,132 -126,180 -134,262L-140,440z',
      colour,
      {
        line: 7,
        inside: stack(
          line('M-330,318l20,24 20,-24 20,24 20,-24 20,24 20,-24 20,24 20,-24 20,24 20,-24', '#FFF6E3', 9),
          line('M-330,356H-130', '#FFF6E3', 9),
        ),
      },
    ),
    cel(roundRect(-338, 382, 220, 106, 26), '#FFF6E3', {
      line: 7,
      inside: line('M-304,380v110M-270,380v110M-236,380v110M-202,380v110M-168,380v110', '#D9CDB8', 8),
    }),
  );
/** Three round fingertips that come out between those of the other hand and lie on its back. */
const fingertips = (colour: string, y: number) =>
  [0, 1, 2].map((i) => at(cel(roundRect(-18, -28, 104, 56, 28), colour, { line: 7 }), 0, y + i * 62, { turn: 16 }));
const back = (colour: string) => cel(roundRect(-150, -60, 156, 226, 74), colour, { line: 7 });
/** Fingers through fingers. */
const clasp = stack(
  arm(RED_GLOVE),
  at(arm(BLUE_GLOVE), 0, 0, { flip: true }),
  back(RED_GLOVE),
  at(back(BLUE_GLOVE), 0, 0, { flip: true }),
  fingertips(RED_GLOVE, -26),
  at(stack(fingertips(BLUE_GLOVE, -2)), 0, 0, { flip: true }),
);
const gaze = (mood: 'love' | 'shy') =>
  living(fill(ellipse(0, 0, 72), '#FFFFFF', { opacity: 0 }), { mood, limbs: false, size: 1.05 });

/** All who have waited for years look down on it. */
const witnesses = (from: number, side: number) =>
  [0, 1, 2].map((row) =>
    at(
      stack(
        shelf(290),
        [0, 1].map((i) => {
          // The hands are before the inner end of the lowest board.
          const couple = row === 2 && i === (side < 0 ? 1 : 0) ? undefined : COUPLES[from + row * 2 + i];
          return couple && at(seated(couple), i * 140 - 70 - side * 11, 0, { scale: 0.98 });
        }),
      ),
      500 + side * 238,
      552 + row * 128,
    ),
  );

export default pictures('f22016', {
  bg: scene(place('smallShop.shelves', { size: 'full', time: 'night' })),
  ...Object.fromEntries(
    COUPLES.flatMap(([left, right], i) => [
      [`l${i + 1}`, left],
      [`r${i + 1}`, right],
      [i + 1, stack(at(left, -44, 0), at(right, 46, 0), prop('red-heart', 30, { y: -26, line: 3 }))],
      [`guest${i + 1}`, seated([left, right])],
    ]),
  ),
  gallery: ownScene(
    WALL,
    fill(Array.from({ length: 13 }, (_, i) => `M${i * 80},0h40v780h-40z`).join(''), '#95536A'),
    at(glow(330), 500, 430, { opacity: 0.5 }),
    at(shelf(1040), 500, 196),
    at(shelf(300), 152, 352),
    at(shelf(300), 848, 352),
    ribbon(0, 218, 5, 200),
    at(luck(128), 94, 480, { turn: -5 }),
    at(sign, 902, 486, { turn: 3, scale: 0.94 }),
    cel('M-20,604H1020V800H-20z', COUNTER, { inside: line('M-20,618H1020', '#E89A5A', 12) }),
    // The registrar's seat.
    cel(roundRect(376, 572, 248, 62, 28), RED, { inside: line('M402,606H598', '#FFD43B', 7) }),
  ),
  cat: cat('sit', { mood: 'doubt', holds: at(stamp, 0, 34, { scale: 0.8 }) }),
  groom: creature('锁', groom('love')),
  bride: creature('钥匙', bride('shy')),
  abacus: creature('算盘', abacus('smug')),
  vows: ownScreen(
    WALL,
    fill(Array.from({ length: 13 }, (_, i) => `M${i * 80},0h40v1750h-40z`).join(''), '#95536A'),
    at(glow(460), 500, 900, { opacity: 0.5 }),
    witnesses(1, -1),
    witnesses(7, 1),
    at(luck(170), 500, 560),
    cel('M-20,1240H1020V1800H-20z', COUNTER, { inside: line('M-20,1256H1020', '#E89A5A', 12) }),
    at(clasp, 500, 760),
    at(gaze('love'), 290, 950),
    at(gaze('shy'), 710, 950),
    at(certificate, 500, 1296, { scale: 0.9 }),
    at(stamp, 530, 1320, { scale: 1.15 }),
    // A paw is on it.
    at(stillCat('sit', { mood: 'smug' }), 500, 1244, { scale: 1.9 }),
    at(groom('love', true), 206, 1330, { scale: 0.86 }),
    at(bride('love'), 318, 1332, { scale: 0.78 }),
    at(abacus('cry'), 770, 1330, { scale: 0.84 }),
  ),
  banner: poster(
    '#D9453A',
    'rays',
    [groom('shy'), 96, 168, { scale: 0.94, turn: -4 }],
    [bride('love'), 212, 172, { scale: 0.8, turn: 4 }],
  ),
});
