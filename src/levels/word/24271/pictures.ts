/** The third floor at night: earmuffs on the thief, fingers in everybody else's ears. */
import {
  at,
  cast,
  head,
  LOOKS,
  line,
  live,
  pictures,
  place,
  poster,
  prop,
  put,
  scene,
  stack,
} from '../../../../kit/index.ts';

const rings = line('M-60,-30q-16,30 0,60M-82,-44q-24,44 0,88M60,-30q16,30 0,60M82,-44q24,44 0,88', '#FFD43B', 9);

export default pictures('f24271', {
  bg: scene(
    place('stairs.landing', { time: 'night', open: ['door1', 'door3'], without: [] }),
    put(stack(rings, prop('bell', 110)), 570, 400),
    put(cast('landlady', { pose: 'cover', mood: 'sick' }), 760, 640, { scale: 0.72 }),
    put(cast('chengGuo', { pose: 'cover', mood: 'dizzy' }), 240, 640, { scale: 0.74 }),
  ),
  shiShou: live('thief', { mood: 'smug', pose: 'give', look: 1, wears: ['headphones'] }),
  banner: poster(
    '#3A3F7E',
    'rays',
    [head({ ...LOOKS.thief, wears: ['headphones'], mood: 'smug' }), 104, 98, { scale: 1.05 }],
    [stack(at(rings, 0, 0, { scale: 0.7 }), prop('bell', 84)), 220, 92],
  ),
});
