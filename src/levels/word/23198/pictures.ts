/** A barber's shop on a Sunday; in the mirror sit those who were here before her. */
import {
  at,
  cel,
  head,
  LOOKS,
  line,
  type PersonOptions,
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

export default pictures('f23198', {
  bg: scene(place('smallShop.chair', { signs: ['就剪一厘米'] }), put(victims, 500, 270)),
  girl: rival('teacher', { mood: 'doubt', pose: 'sit', look: 1, colour: '#FFFFFF', holds: [ruler, undefined] }),
  boy: rival('理发师', { ...BARBER, mood: 'love', pose: 'up', holds: [prop('scissors', 130), undefined] }),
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
