/** A hut in the snowed-up forest, where nobody has ever been too full. */
import {
  creature,
  head,
  LOOKS,
  pictures,
  place,
  poster,
  prop,
  rival,
  scene,
  squareTable,
  stack,
  upright,
} from '../../../../kit/index.ts';

const wolf = upright('wolf', { outfit: 'apron', colour: '#E8605A' }, 168);

export default pictures('f22678', {
  bg: scene(place('hut.logs', { weather: 'snow' })),
  girl: rival('grandma', { mood: 'happy', pose: 'give', look: 1, holds: [undefined, prop('steaming-bowl', 84)] }),
  mon: creature('大灰狼', wolf),
  table: stack(squareTable({ width: 300, height: 118 }), prop('pot-of-food', 110, { x: -84, y: -160 })),
  bowl: prop('bowl-with-spoon', 64),
  spoon: prop('spoon', 110),
  head1: head(LOOKS.grandma),
  head2: prop('wolf', 84),
  banner: poster('#8FB8D9', 'night', [wolf, 112, 318, { scale: 0.78 }], [prop('steaming-bowl', 110), 228, 112]),
});
