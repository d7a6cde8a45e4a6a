/** The third floor at night: earmuffs on the thief, fingers in everybody else's ears. */

import { at, head, LOOKS, line, pictures, place, poster, prop, rival, scene, stack } from '../../../../kit/index.ts';

const rings = line('M-60,-30q-16,30 0,60M-82,-44q-24,44 0,88M60,-30q16,30 0,60M82,-44q24,44 0,88', '#FFD43B', 9);

export default pictures('f24271', {
  bg: scene(place('stairs.landing', { time: 'night', open: ['door1', 'door3'], without: [] })),
  fangJie: rival('landlady', { look: -1 }, { whole: ['ears sick', 'wave happy'] }),
  guoGuo: rival('chengGuo', { look: 1 }, { whole: ['ears dizzy', 'cheer laugh'] }),
  rings,
  bell: prop('bell', 110),
  shiShou: rival('thief', { mood: 'smug', pose: 'give', look: 1, wears: ['headphones'] }),
  banner: poster(
    '#3A3F7E',
    'rays',
    [head({ ...LOOKS.thief, wears: ['headphones'], mood: 'smug' }), 104, 98, { scale: 1.05 }],
    [stack(at(rings, 0, 0, { scale: 0.7 }), prop('bell', 84)), 220, 92],
  ),
});
