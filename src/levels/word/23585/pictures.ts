/** An office on a Wednesday, where nobody asks for favours, only for something by the way. */

import {
  head,
  LOOKS,
  onFeet,
  type PersonOptions,
  pictures,
  place,
  poster,
  prop,
  rival,
  scene,
} from '../../../../kit/index.ts';

const MAN: PersonOptions = { hair: 'fringe', hairColour: 'chestnut', outfit: 'shirt', colour: '#8FB8E8' };
const parcel = prop('package', 110);

/** What he asks for, round by round. */
const FAVOURS = [
  'package',
  'hot-beverage',
  'page-with-curl',
  'spiral-calendar',
  'tropical-fish',
  'luggage',
  'thought-balloon',
  'bouquet',
  'wrapped-gift',
];

export default pictures('f23585', {
  bg: scene(place('officeFloor.desks', { time: 'day' })),
  man: rival('卞利', { ...MAN, pose: 'give', look: 1 }, { head: ['wink', 'smug', 'shock', 'sad', 'shy'] }),
  girl: rival('xuKe', { mood: 'doubt', pose: 'hold', look: -1 }),
  girl2: rival('xuKe', {
    mood: 'smug',
    pose: 'hips',
    look: -1,
    outfit: 'delivery',
    colour: '#9B78F0',
    wears: [['cap', '#9B78F0']],
  }),
  ...Object.fromEntries(FAVOURS.map((thing, i) => [`favour${i + 1}`, onFeet(prop(thing, 84))])),
  head1: head(MAN),
  head2: head(LOOKS.xuKe),
  banner: poster(
    '#8FB8E8',
    'stripes',
    [head({ ...LOOKS.xuKe, mood: 'doubt', wears: [['cap', '#9B78F0']] }), 151, 96, { scale: 1.05 }],
    [parcel, 44, 130, { scale: 0.8 }],
    [prop('hot-beverage', 60), 256, 140],
    [prop('tropical-fish', 56), 260, 60],
  ),
});
