/** An open-air stage in the drizzle: a singer, his only hit, and a field of umbrellas that know it by heart. */
import {
  cel,
  clipTo,
  creature,
  type Drawing,
  ellipse,
  fill,
  head,
  line,
  type PersonOptions,
  pictures,
  place,
  poster,
  prop,
  rival,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const STAR: PersonOptions = {
  hair: 'short',
  hairColour: 'brown',
  outfit: 'suit',
  colour: '#8F6BD9',
  wears: ['sunglasses', 'goatee'],
};
const PARTNER: PersonOptions = { sex: 'f', hair: 'bob', hairColour: 'red', outfit: 'dress', colour: '#FF86AE' };
const umbrellas = stack([-320, -200, -80, 40, 160, 280].map((x, i) => prop('umbrella', 124, { x, y: (i % 2) * 16 })));

/** What the lines to come are about, held up by those who know them. */
const CUES: readonly Drawing[] = [
  prop('sunrise-over-mountains', 92),
  clipTo(prop('umbrella', 104), roundRect(-60, -60, 60, 120, 0)),
  prop('brick', 92),
  prop('birthday-cake', 92),
  prop('steaming-bowl', 92),
  stack(
    cel(ellipse(0, 4, 50, 40), '#FFFFFF'),
    line(ellipse(0, 4, 30, 23), '#CFC8DC', 4),
    fill(ellipse(-10, 8, 4) + ellipse(6, -2, 3) + ellipse(14, 12, 4), '#C98A4E'),
  ),
  prop('bus', 96),
  prop('broom', 92),
  prop('cooked-rice', 92),
  prop('soap', 92),
  prop('package', 92),
  prop('watermelon', 92),
  prop('thong-sandal', 92),
];
const placard = (thing: Drawing) =>
  stack(
    line('M0,50V170', '#3D2436', 17),
    line('M0,50V170', '#D9A55A', 9),
    cel(roundRect(-66, -62, 132, 124, 18), '#FFF6E3'),
    thing,
  );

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
  ...Object.fromEntries(CUES.map((cue, i) => [`cue${i + 1}`, placard(cue)])),
  foot: prop('high-heeled-shoe', 90),
  banner: poster(
    '#8F6BD9',
    'rays',
    [head({ ...STAR, mood: 'scared' }), 130, 96, { scale: 1.1 }],
    [prop('microphone', 120), 236, 100],
    [prop('thought-balloon', 60), 44, 44],
  ),
});
