/** A broken window in a school corridor, sheets of paper all over the floor, and who was inside over the weekend. */

import {
  at,
  cast,
  cel,
  effect,
  ellipse,
  fill,
  live,
  note,
  pictures,
  place,
  poster,
  prop,
  put,
  scene,
  stack,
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
const hole = cel('M0,-46L14,-20L40,-30L26,-4L48,14L20,18L12,46L-8,22L-38,34L-26,8L-50,-8L-20,-16z', '#BFE3F7', {
  line: 4,
});
const sheets = [
  [-330, 190, 14],
  [-180, 120, -20],
  [130, 200, 8],
  [330, 130, 30],
  [20, 90, -8],
].map(([x = 0, y = 0, turn = 0]) => at(note(['对不起'], { width: 92, height: 64 }), 500 + x, 1080 + y, { turn }));

export default pictures('f22705', {
  bg: scene(place('schoolCorridor', { size: 'full', weather: 'fog' }), ...sheets, put(hole, 640, 700)),
  guo: live('chengGuo', { mood: 'sad', look: 1, holds: [undefined, prop('pencil', 54)] }),
  teacher: live('teacher', { mood: 'doubt', look: -1, pose: 'crossed' }),
  swallow: bird,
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
