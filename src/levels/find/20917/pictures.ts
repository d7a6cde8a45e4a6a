/** The living room after a storm, as the cat tells it. */

import {
  at,
  carton,
  cel,
  creature,
  ellipse,
  fill,
  line,
  live,
  photo,
  pictures,
  poster,
  prop,
  roundRect,
  shattered,
  stack,
  words,
} from '../../../../kit/index.ts';
import { ruins, sofaPicture } from '../20918/pictures.ts';

const yarnOn = (w: number, h: number) =>
  line(
    `M${-w},${-h}L${w},${h}M${-w},0L${w},${-h}M${-w},${h}L${w},${-h * 0.3}M${-w * 0.3},${-h}L${w * 0.2},${h}`,
    '#FF5C6A',
    7,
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
  1: stack(shattered(prop('glass-of-milk', 66))),
  2: stack(
    Array.from({ length: 9 }, (_, i) =>
      line(`M${i * 10 - 40},-24q${i % 2 ? 6 : -6},24 ${i % 3},${50 + (i % 4) * 5}`, i % 2 ? '#3A93A3' : '#7FD0DC', 6),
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
  6: stack([0, 1, 2, 3].map((i) => line(`M${-24 + i * 14},${-50 + i * 26}v30`, '#FFF6E3', 7))),
  7: stack(prop('canned-food', 76), prop('fish', 38, { y: -40, line: 3 })),
  8: stack(
    prop('laptop', 104),
    at(words('狗狗狗', 22, { colour: '#3D2436' }), 0, -14),
    prop('paw-prints', 28, { x: 26, y: 26, line: 2.5 }),
  ),
  9: stack(fill(ellipse(0, 6, 34, 12), '#5A3420'), prop('dashing-away', 34, { x: 46, y: -20, line: 3 })),
  10: stack(line('M-26,16q6,-40 14,-44M-12,18q2,-44 12,-50M2,18q-2,-40 16,-46M14,16q4,-30 18,-34', '#F0A83A', 7)),
  11: stack(
    carton({ width: 170, height: 100 }),
    at(carton({ width: 84, height: 60 }), 0, -98),
    prop('triangular-flag', 50, { x: 20, y: -176 }),
    at(words('公馆', 30, { colour: '#7A4632' }), 0, -36),
    cel('M-16,0V-26Q0,-44 16,-26V0z', '#5A3550'),
  ),
  12: photo(prop('cat', 64)),
});
