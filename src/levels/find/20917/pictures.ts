/** The living room after a storm, as the cat tells it. */

import {
  at,
  carton,
  cel,
  creature,
  type Drawing,
  ellipse,
  fill,
  line,
  live,
  photo,
  pictures,
  place,
  poster,
  prop,
  put,
  roundRect,
  scene,
  sofa,
  stack,
  words,
} from '../../../../kit/index.ts';

const sofaPicture = sofa({ width: 340, colour: '#4FB0C0' });
/** What both reports agree on. */
const ruins = scene(
  place('livingRoom', { without: ['sofa'], move: {} }),
  put(stack(line('M-70,-40q30,20 50,-10t60,10', '#8A5A3A', 8, { opacity: 0.5 })), 250, 250),
  put(prop('framed-picture', 80, { turn: 28 }), 560, 190),
  put(prop('potted-plant', 96, { turn: 0 }), 560, 470),
  put(musicalKeys(), 880, 500),
);
function musicalKeys() {
  return stack(
    cel(roundRect(-110, -60, 220, 110, 8), '#7A4632'),
    cel(roundRect(-104, -8, 208, 30, 4), '#FFFFFF'),
    fill(Array.from({ length: 9 }, (_, i) => roundRect(-92 + i * 21, -8, 10, 18, 2)).join(''), '#3D2436'),
  );
}

/** Strands with an outline of their own, as everything that can be touched. */
const strands = (path: string, colour: string, width: number): Drawing =>
  stack(line(path, '#3D2436', width + 7), line(path, colour, width));
const yarnOn = (w: number, h: number) =>
  strands(
    `M${-w},${-h}L${w},${h}M${-w},0L${w},${-h}M${-w},${h}L${w},${-h * 0.3}M${-w * 0.3},${-h}L${w * 0.2},${h}`,
    '#FF5C6A',
    6,
  );
/** A mug in two halves, and what was in it. */
const brokenMug = stack(
  fill(ellipse(4, 30, 62, 13), '#B9845A'),
  line('M36,-14q26,2 18,22t-26,8', '#3D2436', 17),
  line('M36,-14q26,2 18,22t-26,8', '#5CB8E8', 8),
  cel('M-44,-26L-8,-30L-14,-14L-2,-2L-16,12L-8,28L-30,26Q-46,4 -44,-26z', '#5CB8E8'),
  cel('M8,-26L42,-20Q42,12 26,30L4,28L-2,14L12,0L0,-12z', '#5CB8E8'),
  cel('M-66,26l16,-14l6,18zM54,36l18,-10l2,16z', '#5CB8E8', { line: 4 }),
);

export default pictures('f20917', {
  bg: ruins,
  yanLi: live('yanLi', { pose: 'hips', mood: 'angry', look: 1 }),
  cat: creature('经理', prop('cat', 140, { shadow: true })),
  dog: creature('保安', prop('dog', 170, { shadow: true, flip: true })),
  hearts: prop('two-hearts', 90),
  banner: poster(
    '#FF9B2E',
    'rays',
    [prop('cat', 128, { flip: true }), 92, 104],
    [prop('dog', 112), 226, 114],
    [prop('yarn', 54), 156, 56],
    [prop('index-pointing-up', 50, { turn: 80 }), 158, 106],
  ),
  sofa: sofaPicture,
  1: brokenMug,
  2: stack(
    [-40, -22, -4, 14, 32].map((x, i) =>
      strands(`M${x},-24q${i % 2 ? 7 : -7},28 ${i % 3},${56 + (i % 3) * 9}`, '#FFA63D', 6),
    ),
  ),
  3: stack(yarnOn(84, 52), prop('yarn', 60, { x: 76, y: 58 })),
  4: stack(
    cel(roundRect(-58, -42, 116, 84, 8), '#9ADBF2', {
      inside: stack(prop('tropical-fish', 46, { line: 3 }), fill(roundRect(-58, 28, 116, 16, 0), '#F2D79A')),
    }),
    prop('paw-prints', 40, { x: 66, y: 44, line: 3 }),
  ),
  5: at(prop('top-hat', 92), 0, 0, { turn: 8 }),
  6: stack(
    [0, 1, 2, 3].map((i) => prop('paw-prints', 36, { x: i % 2 ? 12 : -12, y: 60 - i * 40, turn: -50, line: 3 })),
  ),
  7: stack(prop('canned-food', 76), prop('fish', 38, { y: -40, line: 3 })),
  8: stack(
    prop('laptop', 104),
    at(words('狗狗狗', 24, { colour: '#FFFFFF' }), 0, -14),
    prop('paw-prints', 28, { x: 26, y: 26, line: 2.5 }),
  ),
  9: stack(
    cel('M-62,26Q-50,-12 -14,-22Q22,-30 42,0Q58,10 64,26z', '#8A5A3C', {
      inside: fill(ellipse(-2, 0, 22, 10), '#5A3420'),
    }),
    [-74, 50, 78].map((x, i) => cel(ellipse(x, i * 9 - 2, 8, 6), '#8A5A3C', { line: 3.5 })),
    prop('paw-prints', 30, { x: 26, y: 14, line: 2.5 }),
  ),
  10: strands('M-26,16q6,-40 14,-44M-12,18q2,-44 12,-50M2,18q-2,-40 16,-46M14,16q4,-30 18,-34', '#F0A83A', 6),
  11: stack(
    carton({ width: 170, height: 100 }),
    at(carton({ width: 84, height: 60 }), 0, -98),
    prop('triangular-flag', 50, { x: 20, y: -176 }),
    at(words('公馆', 30, { colour: '#7A4632' }), 0, -36),
    cel('M-16,0V-26Q0,-44 16,-26V0z', '#5A3550'),
  ),
  12: photo(prop('cat', 64)),
});
