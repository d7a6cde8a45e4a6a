/** A barber's shop on a Sunday; in the mirror sit those who were here before her. */
import {
  at,
  cel,
  head,
  LOOKS,
  line,
  type Mood,
  type PersonOptions,
  type PoseName,
  pictures,
  place,
  poster,
  prop,
  put,
  rival,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const BARBER: PersonOptions = {
  hair: 'mohawk',
  hairColour: 'blue',
  outfit: 'vest',
  colour: '#3D2F5C',
  wears: ['goatee'],
};
const ruler = stack(
  cel(roundRect(-13, -120, 26, 150, 5), '#FFD75E'),
  line('M-12,-100h12M-12,-80h8M-12,-60h12M-12,-40h8M-12,-20h12', '#8A5A36', 4),
);
const victims = stack(
  at(head({ hair: 'mohawk', hairColour: 'pink', mood: 'doubt' }), -104, 20, { scale: 0.66 }),
  at(head({ hair: 'tuft', mood: 'cry' }), 104, 24, { scale: 0.66 }),
);

/** On the seat, with such arms. */
const seated = (arms: PoseName, mood: Mood): PersonOptions => ({ pose: 'sit', armsDo: [arms, arms], mood });

export default pictures('f23198', {
  bg: scene(place('smallShop.chair', { signs: ['就剪一厘米'] }), put(victims, 500, 270)),
  girl: rival(
    'teacher',
    { look: 1, colour: '#FFFFFF', holds: [ruler, undefined] },
    {
      whole: [
        seated('sit', 'happy'),
        seated('give', 'smug'),
        seated('hold', 'doubt'),
        seated('ears', 'scared'),
        seated('point', 'calm'),
        seated('cover', 'shock'),
        seated('hold', 'happy'),
        { ...seated('sit', 'wink'), tilt: 16 },
        seated('hips', 'doubt'),
        seated('cheeks', 'scared'),
      ],
    },
  ),
  boy: rival(
    '理发师',
    { ...BARBER, look: -1 },
    {
      whole: [
        { pose: 'give', mood: 'happy', holds: [prop('shower', 80), undefined] },
        'think love',
        { pose: 'up', mood: 'smug', holds: [prop('scissors', 130), undefined] },
        { pose: 'give', mood: 'love', holds: [prop('scissors', 100), undefined] },
        { pose: 'point', mood: 'doubt', holds: [undefined, prop('scissors', 100)] },
        { pose: 'give', mood: 'happy', holds: [prop('chestnut', 76), undefined] },
        { pose: 'give', mood: 'wink', holds: [prop('credit-card', 76), undefined] },
        { pose: 'up', mood: 'doubt', holds: [prop('scissors', 130), undefined] },
        'hips smug',
        { pose: 'give', mood: 'love', holds: [prop('mirror', 90), undefined] },
      ],
    },
  ),
  scissors: prop('scissors', 150),
  lock: line('M-26,4Q-12,-22 6,-4T30,-8', '#43304A', 10),
  head1: head(BARBER),
  head2: head(LOOKS.teacher),
  banner: poster(
    '#8FD0C8',
    'stripes',
    [head({ ...LOOKS.teacher, mood: 'scared' }), 96, 112, { scale: 1.05 }],
    [prop('scissors', 190), 216, 92, { turn: 200 }],
  ),
});
