/** A small car on the first day of the holidays: three people, one metre, no movement. */
import {
  cel,
  head,
  LOOKS,
  line,
  path,
  pictures,
  place,
  poster,
  prop,
  rival,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

export default pictures('f24430', {
  bg: scene(place('car', { things: 'furniture' })),
  ma: rival('yanLi', { mood: 'doubt', pose: 'crossed', look: -1, shadow: false }),
  nv: rival('xuKe', { mood: 'doubt', pose: 'crossed', look: -1, shadow: false }),
  nan: rival('chengNuo', { mood: 'scared', pose: 'hold', shadow: false }),
  dash: stack(
    cel(path`M-520,-50Q0,-104 520,-50V120H-520z`, '#5A5F86', { inside: line('M-520,-20Q0,-74 520,-20', '#7A80A8', 8) }),
    line('M170,40A96,96 0 0 1 362,40', '#3D2436', 34),
    line('M170,40A96,96 0 0 1 362,40', '#8F95BA', 20),
    cel(roundRect(-90, -52, 150, 78, 12), '#2F3358', { inside: line('M-60,-14h30l14,-14h30l12,22h20', '#FF7A59', 9) }),
    prop('tangerine', 60, { x: -260, y: -70 }),
  ),
  orange: prop('tangerine', 80),
  banner: poster(
    '#F2A65A',
    'stripes',
    [head({ ...LOOKS.xuKe, mood: 'doubt', look: -1 }), 62, 98, { scale: 0.92, turn: -8 }],
    [head({ ...LOOKS.chengNuo, mood: 'scared' }), 151, 108, { scale: 0.92 }],
    [head({ ...LOOKS.yanLi, mood: 'doubt', look: 1 }), 240, 98, { scale: 0.92, turn: 8 }],
  ),
});
