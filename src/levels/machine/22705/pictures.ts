/** A broken window in a school corridor, sheets of paper all over the floor, and who was inside over the weekend. */

import {
  at,
  cast,
  cel,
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
const pane = (size: number, ...inHole: Drawing[]): Drawing =>
  at(
    stack(
      cel(roundRect(-160, -124, 320, 240, 6), '#FFF6E3'),
      cel(roundRect(-142, -106, 284, 204, 3), '#BFE3F7', {
        inside: stack(line('M-120,60L-20,-90M-90,80L10,-70', '#FFFFFF', 9, { opacity: 0.7 })),
      }),
      cel(HOLE, '#5F7FA8', { line: 4 }),
      inHole,
      cel(roundRect(-176, 104, 352, 24, 6), '#E9A567'),
    ),
    0,
    0,
    { scale: size },
  );
/** What all the regret was good for. */
const nest = stack(
  Array.from({ length: 13 }, (_, i) =>
    at(sorry(66), -78 + (i % 5) * 38, 92 - Math.floor(i / 5) * 18, { turn: ((i * 37) % 44) - 22 }),
  ),
  [-30, 10, 46].map((x) => prop('hatching-chick', 44, { x, y: 32 })),
);

export default pictures('f22705', {
  bg: scene(place('schoolCorridor', { size: 'full', weather: 'fog' })),
  pane: pane(0.94),
  scrap: sorry(),
  guo: live('chengGuo', {
    mood: 'sad',
    look: 1,
    armsDo: [undefined, { to: [34, 150] }],
    holds: [
      undefined,
      stack(at(note(['检讨'], { width: 96, height: 110 }), 0, -30), prop('pencil', 46, { x: 44, y: 6 })),
    ],
  }),
  teacher: live('teacher', { mood: 'doubt', look: -1, pose: 'crossed' }),
  swallow: bird,
  home: scene(
    place('schoolCorridor', { size: 'full' }),
    put(
      pane(
        1.5,
        at(stack(fill(HOLE, '#FFE9A8'), line(HOLE, INK, 3)), 0, -20, { scale: 1.5 }),
        stack(
          [-1, 1].map((side) =>
            cel(path`M0,-94H${side * 84}Q${side * 84},-40 ${side * 62},-6Q${side * 44},-54 0,-78z`, '#FF9DB5', {
              inside: line(path`M${side * 30},-92Q${side * 50},-60 ${side * 58},-24`, '#F07C9C', 4),
            }),
          ),
        ),
        nest,
        at(stack(cel(roundRect(-38, -17, 76, 34, 6), '#FFCB3D', { line: 4 }), at(words('燕子家', 22), 0, 0)), 98, -44),
        at(bird, 96, 30, { scale: 0.9, flip: true }),
      ),
      620,
      830,
    ),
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
    [-1, 1].map((side) =>
      stack(
        line(path`M${side * 74},0L${side * 46},-330`, INK, 22),
        line(path`M${side * 74},0L${side * 46},-330`, '#E9A567', 12),
      ),
    ),
    [50, 120, 190, 260].map((y) =>
      stack(
        line(path`M${-70 + y * 0.08},${-y}H${70 - y * 0.08}`, INK, 18),
        line(path`M${-70 + y * 0.08},${-y}H${70 - y * 0.08}`, '#E9A567', 9),
      ),
    ),
    cel(roundRect(-64, -304, 128, 18, 5), '#C98A4E'),
  ),
  holder: live('chengGuo', { mood: 'happy', look: 1, armsDo: [{ to: [70, 150] }, { to: [78, 196] }] }),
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
