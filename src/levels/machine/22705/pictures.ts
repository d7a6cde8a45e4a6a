/** A broken window in a school corridor, sheets of paper all over the floor, and who was inside over the weekend. */

import {
  at,
  cast,
  cel,
  clipTo,
  type Drawing,
  effect,
  ellipse,
  fill,
  groundShadow,
  INK,
  line,
  live,
  note,
  path,
  pictures,
  place,
  poster,
  prop,
  put,
  rod,
  roundRect,
  scene,
  stack,
  tapeRoll,
  words,
} from '../../../../kit/index.ts';
import { SPELLING } from '../../../../src/levels/machine/22705/confession.ts';
import { partsOf } from '../22703/pictures.ts';

const bird = stack(
  cel('M-34,6Q-60,-10 -74,-30Q-40,-34 -10,-18Q10,-26 30,-14L46,-8L30,0Q20,18 -8,20L-54,34L-40,18L-62,14z', '#34406E', {
    inside: fill('M-16,8Q6,22 26,0L34,24H-20z', '#FFF6E3'),
  }),
  fill(ellipse(26, -10, 3.5), '#FFFFFF'),
  fill(ellipse(34, -2, 7, 5), '#E8605A'),
);
const HOLE = 'M0,-46L14,-20L40,-30L26,-4L48,14L20,18L12,46L-8,22L-38,34L-26,8L-50,-8L-20,-16z';
const sorry = (width = 60) =>
  stack(
    cel(roundRect(-width / 2, -width * 0.2, width, width * 0.4, 3), '#FFFFFF', { line: 3 }),
    at(words('对不起', width * 0.25), 0, 0),
  );
/** The window with its hole, and what is seen in it. */
const pane = (...inHole: Drawing[]): Drawing =>
  stack(
    cel(roundRect(-160, -124, 320, 240, 6), '#FFF6E3'),
    cel(roundRect(-142, -106, 284, 204, 3), '#BFE3F7', {
      inside: stack(line('M-120,60L-20,-90M-90,80L10,-70', '#FFFFFF', 9, { opacity: 0.7 })),
    }),
    inHole,
    cel(roundRect(-176, 104, 352, 24, 6), '#E9A567'),
  );
const cracks = line(
  'M-50,-8L-96,-20L-120,-6M-26,-30L-44,-70M40,-30L74,-66L70,-92M48,14L104,26L126,60M12,46L20,88M-38,34L-76,70',
  '#FFFFFF',
  4,
);
const feather = stack(
  cel('M0,-26Q16,-8 8,20L2,30L-6,20Q-14,-6 0,-26z', '#34406E', { line: 3 }),
  line('M1,-16V36', '#7F8FC8', 2.5),
);
/** All of the wall is window, and all of the window is one star. */
const broken = stack(
  cel(roundRect(-330, -140, 660, 290, 8), '#FFF6E3'),
  clipTo(
    stack(
      fill('M-320,-130H320V140H-320z', '#BFE3F7'),
      fill('M-320,90Q-200,40 -60,84T180,70T330,90V150H-320z', '#9CD08A'),
      line('M-290,110L-150,-110M-250,120L-110,-100M190,110L300,-80', '#FFFFFF', 12, { opacity: 0.7 }),
      at(cracks, 10, -8, { scale: 1.7 }),
    ),
    roundRect(-310, -122, 620, 250, 4),
  ),
  at(cel(HOLE, '#6C88B4', { line: 4 }), 10, -8, { scale: 1.7 }),
  at(feather, 118, 52, { turn: 34 }),
  cel(roundRect(-350, 132, 700, 30, 8), '#E9A567'),
);
/** Two days old and hungry: a round head with a tuft and a wide open beak. */
const chick = (x: number, y: number, turn: number) =>
  at(
    stack(
      line('M0,-28Q-4,-40 -13,-42M0,-28Q2,-42 10,-45', INK, 4),
      cel(ellipse(0, 0, 33, 31), '#9FB4EE', { line: 4 }),
      [-1, 1].map((side) =>
        stack(fill(ellipse(side * 17, -9, 5.5), INK), fill(ellipse(side * 17 + 2, -11, 2), '#FFFFFF')),
      ),
      cel('M-21,4Q-10,-10 0,-10T21,4Q12,26 0,27T-21,4z', '#FFB52E', {
        line: 4,
        inside: stack(fill(ellipse(0, 7, 12, 12), '#D8324A'), fill(ellipse(0, 15, 7, 5), '#FF9DB5')),
      }),
    ),
    x,
    y,
    { turn },
  );
/** A strip of regret that follows the rim. */
const strip = (x: number, y: number) => at(sorry(80), x, y - (x * x) / 480, { turn: -x / 4.4 });
/** What all the regret was good for, woven round. */
const nest = stack(
  chick(-62, 4, -12),
  chick(62, 4, 16),
  chick(0, -6, 6),
  cel('M-112,20Q0,64 112,20Q104,90 50,112H-50Q-104,90 -112,20z', '#B98A5C'),
  [-77, 77, 0].map((x) => strip(x, 54)),
  [-39, 39].map((x) => at(cel(roundRect(-6, -22, 12, 80, 3), '#FFE9C8', { line: 3 }), x, 54, { turn: -x / 4 })),
  [-42, 42].map((x) => strip(x, 88)),
);

export default pictures('f22705', {
  bg: scene(
    place('schoolCorridor', { size: 'full', things: 'none', without: ['window', 'windowRight', 'hooks', 'shoes'] }),
  ),
  pane: broken,
  scrap: sorry(),
  guo: live('chengGuo', {
    mood: 'sad',
    look: 1,
    armsDo: ['hips', { to: [52, 112] }],
    holds: [
      undefined,
      stack(at(note(['检讨'], { width: 92, height: 96 }), 26, -44), prop('pencil', 46, { x: 44, y: 6 })),
    ],
  }),
  teacher: live('teacher', { mood: 'doubt', look: -1, pose: 'crossed' }),
  swallow: bird,
  home: scene(
    place('schoolCorridor', {
      size: 'full',
      things: 'none',
      without: ['window', 'windowRight', 'hooks', 'shoes', 'door2'],
    }),
    put(
      pane(
        at(stack(fill(HOLE, '#FFE9A8'), line(HOLE, INK, 3)), 0, -10, { scale: 1.9 }),
        stack(
          [-1, 1].map((side) =>
            cel(path`M0,-104H${side * 96}Q${side * 96},-40 ${side * 78},0Q${side * 50},-54 0,-84z`, '#FF9DB5', {
              inside: line(path`M${side * 30},-100Q${side * 56},-64 ${side * 70},-24`, '#F07C9C', 4),
            }),
          ),
        ),
        nest,
        at(bird, 106, -34, { scale: 0.8, flip: true }),
      ),
      616,
      790,
      { scale: 1.52 },
    ),
    put(stack(cel(roundRect(-78, -30, 156, 60, 10), '#FFCB3D'), at(words('燕子家', 44), 0, 0)), 616, 976),
    put(prop('soccer-ball', 104), 660, 1270),
    put(prop('school-backpack', 130), 770, 1230),
  ),
  taper: live('teacher', {
    mood: 'happy',
    look: 1,
    armsDo: [undefined, { to: [90, 240] }],
    holds: [undefined, tapeRoll(74)],
    shadow: false,
  }),
  ladder: stack(
    at(groundShadow(190), 0, 0),
    [-1, 1].map((side) => rod(path`M${side * 74},0L${side * 46},-330`, '#E9A567', 12)),
    [50, 120, 190, 260].map((y) => rod(path`M${-70 + y * 0.08},${-y}H${70 - y * 0.08}`, '#E9A567', 9)),
    cel(roundRect(-64, -304, 128, 18, 5), '#C98A4E'),
  ),
  holder: live('chengGuo', { mood: 'love', look: 1, armsDo: [{ to: [-84, 150] }, { to: [-60, 190] }] }),
  ...partsOf(SPELLING.radicals),
  effect: effect('sparks'),
  banner: poster(
    '#8FC7E8',
    'plain',
    [cast('chengGuo', { mood: 'shock', pose: 'run' }), 124, 176, { scale: 0.64 }],
    [note(['对不起'], { width: 90, height: 62, turn: -12 }), 236, 44],
    [note(['对不起'], { width: 90, height: 62, turn: 16 }), 222, 122],
    [note(['对不起'], { width: 80, height: 56, turn: -24 }), 40, 36],
  ),
});
