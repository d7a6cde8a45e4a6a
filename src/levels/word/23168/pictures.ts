/** An open-air stage in the drizzle: a singer, his only hit, and a field of umbrellas that know it by heart. */
import {
  creature,
  head,
  type PersonOptions,
  pictures,
  place,
  poster,
  prop,
  rival,
  scene,
  stack,
} from '../../../../kit/index.ts';

const STAR: PersonOptions = {
  hair: 'wavy',
  hairColour: 'brown',
  outfit: 'suit',
  colour: '#8F6BD9',
  wears: ['sunglasses'],
};
const PARTNER: PersonOptions = { sex: 'f', hair: 'bob', hairColour: 'red', outfit: 'dress', colour: '#FF86AE' };
const umbrellas = stack([-320, -200, -80, 40, 160, 280].map((x, i) => prop('umbrella', 124, { x, y: (i % 2) * 16 })));

export default pictures('f23168', {
  bg: scene(place('stage.openAir', { weather: 'rain', signs: ['开业大吉'] })),
  boy: rival(
    '贺声',
    { ...STAR, holds: [prop('microphone', 74), undefined] },
    {
      whole: [
        'hold scared',
        'shrug scared',
        'hold smug',
        'wave shy',
        'cover doubt',
        'hold happy',
        'up laugh',
        'bar sad',
      ],
    },
  ),
  girl: rival(
    '搭档',
    { ...PARTNER, holds: [undefined, prop('microphone', 74)] },
    {
      whole: ['hold happy', 'up happy', 'hold doubt', 'shrug scared', 'hold laugh', 'hips doubt'],
    },
  ),
  crowd: creature('台下', umbrellas),
  note: prop('musical-notes', 90),
  foot: prop('high-heeled-shoe', 90),
  banner: poster(
    '#8F6BD9',
    'rays',
    [head({ ...STAR, mood: 'scared' }), 130, 96, { scale: 1.1 }],
    [prop('microphone', 120), 236, 100],
    [prop('thought-balloon', 60), 44, 44],
  ),
});
