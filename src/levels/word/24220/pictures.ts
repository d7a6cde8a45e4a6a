/** After dinner on a Tuesday: one telephone, one wrong button, one very quiet house. */
import { head, LOOKS, pictures, place, poster, prop, scene } from '../../../../kit/index.ts';

export default pictures('f24220', {
  bg: scene(place('livingRoom', { size: 'full', time: 'evening', things: 'furniture' })),
  banner: poster(
    '#F5A8C0',
    'dots',
    [head({ ...LOOKS.grandma, mood: 'wink' }), 112, 98, { scale: 1.05 }],
    [prop('mobile-phone', 110), 208, 100, { turn: 14 }],
    ...[44, 84, 126].map((y, i) => [prop('ear', 44), 262 + (i % 2) * 8, y] as const),
  ),
});
