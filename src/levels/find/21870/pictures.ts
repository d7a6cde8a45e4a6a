/** 程诺's room after his mother was never in it. */
import { C, cel, dyed, fill, line, onFeet, path, pivot, prop, stack } from '../../../../kit/draw/index.ts';
import {
  bed,
  cabinet,
  chair,
  desk,
  picture,
  place,
  potted,
  put,
  rug,
  scene,
  tableLamp,
  wardrobe,
} from '../../../../kit/places/index.ts';
import { certificate, note, slipper } from '../../../../kit/props/index.ts';
import { pictures } from '../../../../kit/recipes.ts';

/** Folded as neatly as a block of tofu. */
const quilt = stack(
  cel(path`M-66,-18L-46,-52H46L66,-18V34Q66,44 56,44H-56Q-66,44 -66,34z`, '#7FA9F0'),
  fill(path`M-62,-18L-44,-48H44L62,-18z`, '#B9D3FB'),
  line(path`M-62,12H62`, '#5B7FD0', 4),
);
/** Over the chair's back, both legs hanging down. */
const longJohns = stack(
  cel(path`M-34,-44Q0,-52 34,-44L38,46Q26,52 12,46L2,-14L-10,46Q-26,52 -38,46z`, '#F0717E'),
  line(path`M-34,-34Q0,-42 34,-34`, '#C94A5C', 4),
);
/** It never closed since she put the socks in. */
const socks = prop('socks', 62, { turn: -14 });
/** Moves aside on its rail. */
const curtain = cel(
  path`M-58,-104H58Q50,-40 60,20Q64,70 56,108Q34,118 18,108Q0,118 -18,108Q-36,118 -56,108Q-64,60 -58,16Q-50,-44 -58,-104z`,
  '#FFB54A',
  { inside: line(path`M-28,-104Q-20,0 -32,108M2,-104Q8,0 0,108M32,-104Q24,0 34,108`, '#D98B2E', 4) },
);

const room = scene(
  place('bedroom', { things: 'none', wall: '#CFEAF2', pattern: 'stripe', accent: '#8FD0C0' }),
  put(picture('rocket', { width: 96, height: 92, turn: -4 }), 236, 200),
  put(bed({ width: 400, colour: '#6FB9F2' }), 216, 590),
  put(wardrobe({ width: 190, height: 360, colour: '#8E9BD0' }), 826, 545),
  put(desk({ width: 230, height: 132, colour: '#E0A25E' }), 600, 552),
  put(tableLamp({ on: false }), 690, 420),
  put(rug({ width: 560, height: 112, colour: '#7C8CE8' }), 500, 690),
  put(prop('guitar', 150, { turn: 14 }), 944, 560),
  put(potted(prop('potted-plant', 10)), 40, 700),
  put(prop('soccer-ball', 70, { shadow: true }), 120, 700),
  put(prop('books', 80, { shadow: true }), 905, 690),
);

export default pictures('f21870', {
  bg: room,
  curtain,
  3: quilt,
  4: longJohns,
  5: prop('hot-beverage', 64),
  6: prop('red-apple', 58),
  7: prop('video-game', 86),
  8: prop('cactus', 92),
  9: prop('cat', 120),
  10: certificate('三好学生', { width: 130, height: 92 }),
  11: slipper(62, C.pink),
  12: note(['我没来过'], { width: 74 }),
  13: socks,
  14: prop('dumpling', 66),
});
export const later = [dyed, onFeet, pivot, cabinet, chair];
