/** The lane in front of the house: three people, one rented watch, and leeks in a bag. */
import {
  arm,
  at,
  C,
  card,
  cel,
  effect,
  line,
  onFeet,
  type PersonOptions,
  pictures,
  place,
  priceTag,
  prop,
  rigOf,
  rival,
  scene,
  stack,
} from '../../../../kit/index.ts';

const BURNT: PersonOptions = { pose: 'up', mood: 'dizzy', wears: ['soot'], holds: [undefined, undefined] };
const tote = stack(
  prop('leafy-green', 60, { y: 10 }),
  line('M-20,40Q-16,0 0,0T20,40', '#3D2436', 6),
  cel('M-34,34H34L28,96H-28z', '#FFF6E3', { inside: line('M-24,58H24', '#5CC94C', 7) }),
);
const plane = cel('M-50,-6L46,-34L6,34L-8,10z', '#FFFFFF', { inside: line('M-8,10L46,-34', '#B9C3DC', 5) });

export default pictures('f3057', {
  bg: scene(place('street', { size: 'full', things: 'all' })),
  sk: rival(
    'jiaHao',
    { look: 1 },
    {
      whole: [
        { pose: 'point', mood: 'smug' },
        { pose: 'wave', mood: 'smug', holds: [undefined, prop('watch', 76)] },
        { pose: 'hips', mood: 'happy', wears: ['stain'] },
        { pose: 'give', mood: 'smug', holds: [undefined, prop('old-key', 70)] },
        { pose: 'wave', mood: 'happy', holds: [undefined, plane] },
        { pose: 'point', mood: 'doubt' },
        { pose: 'shrug', mood: 'smug', holds: [undefined, at(priceTag('租', { width: 74, turn: 80 }), 6, 44)] },
        { pose: 'bar', mood: 'love' },
        { pose: 'up', mood: 'laugh' },
        BURNT,
      ],
    },
  ),
  sk_1: rival(
    'xuKe',
    { look: -1, holds: [undefined, tote] },
    {
      whole: [
        'hips smug',
        'point wink',
        'shrug laugh',
        'cheeks shy',
        'think doubt',
        'cover love',
        'give happy',
        'salute sad',
        BURNT,
      ],
    },
  ),
  sk_2: rival('zhongLi', { holds: [prop('bubble-tea', 66), undefined] }, { whole: ['hold happy', BURNT] }),
  fire: rigOf(onFeet(prop('fire', 330)), { animation: 'breathe' }),
  dian: rigOf(prop('high-voltage', 120), { animation: 'shake' }),
  boom: effect('explosion'),
  banner: card.whole(
    C.purple,
    arm('fist', { sleeve: '#FF86AE', size: 1.9 }),
    { x: 232, y: 84, turn: -8 },
    [prop('watch', 96, { turn: 82 }), 112, 100],
    [line('M0,0Q14,22 6,40', '#3D2436', 5), 74, 130],
    [priceTag('租', { width: 104, turn: 12 }), 96, 152],
  ),
});
