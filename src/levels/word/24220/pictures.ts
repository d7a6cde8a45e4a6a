/** After dinner on a Tuesday: one telephone, one wrong button, one very quiet house. */
import {
  type CastName,
  cel,
  faceOf,
  head,
  LOOKS,
  type Mood,
  pictures,
  place,
  poster,
  prop,
  rival,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

/** How each of them hears it, in the order of the questions. */
const HEARD: readonly (readonly [CastName, Mood])[] = [
  ['xuKe', 'shock'],
  ['chengNuo', 'shy'],
  ['chengGuo', 'scared'],
  ['yanLi', 'doubt'],
  ['grandpa', 'angry'],
  ['heManyi', 'smug'],
  ['boss', 'happy'],
  ['landlady', 'shy'],
  ['rider', 'laugh'],
  ['doctor', 'doubt'],
  ['duanAn', 'shock'],
  ['ghost', 'scared'],
];

export default pictures('f24220', {
  bg: scene(place('livingRoom', { size: 'full', time: 'evening', things: 'furniture' })),
  ...Object.fromEntries(HEARD.map(([who, mood], i) => [`${i + 1}b`, faceOf(who, mood)])),
  gallery: scene(place('livingRoom', { time: 'evening', things: 'furniture' })),
  granny: rival('grandma', { look: 1, pose: 'give' }, { head: ['happy', 'wink', 'love', 'shock'] }),
  table: stack(cel(roundRect(-520, -30, 1040, 120, 8), '#8A5A3C'), cel(roundRect(-530, -40, 1060, 26, 10), '#C98A5A')),
  phone: prop('mobile-phone', 90),
  pa: head({ ...LOOKS.ghost, mood: 'happy', look: -1 }),
  soup: prop('steaming-bowl', 62),
  banner: poster(
    '#F5A8C0',
    'dots',
    [head({ ...LOOKS.grandma, mood: 'wink' }), 112, 98, { scale: 1.05 }],
    [prop('mobile-phone', 110), 208, 100, { turn: 14 }],
    ...[44, 84, 126].map((y, i) => [prop('ear', 44), 262 + (i % 2) * 8, y] as const),
  ),
});
