/** A hut in the snowed-up forest, where nobody has ever been too full. */
import {
  cel,
  ellipse,
  fill,
  head,
  LOOKS,
  type PersonOptions,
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

/** What three bowls more make of him. */
const full = (size: number): PersonOptions => ({
  pose: 'hug',
  hugs: cel(ellipse(0, 16, size, size * 0.86), '#FFF6E3', { inside: fill(ellipse(0, size * 0.5, 4), '#C9A88A') }),
});
const wolf = upright('wolf', { outfit: 'apron', colour: '#E8605A', mood: 'smug', pose: 'hold' });

export default pictures('f22678', {
  bg: scene(place('hut.logs', { weather: 'snow' })),
  girl: rival(
    'grandma',
    { look: 1 },
    {
      whole: [
        { pose: 'give', mood: 'happy', holds: [undefined, prop('steaming-bowl', 84)] },
        'cheeks happy',
        { pose: 'give', mood: 'laugh', holds: [undefined, prop('bone', 76)] },
        'wave happy',
        'up laugh',
        { pose: 'give', mood: 'smug', holds: [undefined, prop('steaming-bowl', 84)] },
        { pose: 'give', mood: 'calm', holds: [undefined, prop('flatbread', 76)] },
        { pose: 'give', mood: 'happy', holds: [undefined, prop('chopsticks', 70)] },
        { pose: 'hold', mood: 'love' },
      ],
    },
  ),
  mon: rival(
    '大灰狼',
    { animal: 'wolf', outfit: 'apron', colour: '#E8605A', look: -1 },
    {
      whole: [
        'hold smug',
        'up angry',
        'cheeks laugh',
        'ears calm',
        { pose: 'cheer', mood: 'talk' },
        { ...full(42), mood: 'shock' },
        { ...full(52), mood: 'sick' },
        { ...full(62), mood: 'scared' },
        { ...full(74), mood: 'shock' },
      ],
    },
  ),
  table: stack(squareTable({ width: 300, height: 118 }), prop('pot-of-food', 110, { x: -84, y: -160 })),
  bowl: prop('bowl-with-spoon', 64),
  spoon: prop('spoon', 110),
  head1: head(LOOKS.grandma),
  head2: prop('wolf', 84),
  banner: poster('#8FB8D9', 'night', [wolf, 112, 318, { scale: 0.78 }], [prop('steaming-bowl', 110), 228, 112]),
});
