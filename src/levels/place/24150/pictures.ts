/** The old sofa on a long weekend, from lunch to midnight: he listens with his eyes closed. */
import {
  at,
  card,
  cel,
  head,
  LOOKS,
  line,
  live,
  pictures,
  place,
  prop,
  put,
  roundRect,
  SKINS,
  scene,
  sofa,
  stack,
} from '../../../../kit/index.ts';
import { family, PHOTOS, painted } from './photos.ts';

export default pictures('f24150', {
  ...PHOTOS,
  selfie: scene(
    place('livingRoom', { size: 'full', time: 'night', things: 'none' }),
    put(sofa({ width: 760 }), 470, 1120),
    put(family, 450, 980, { scale: 1.15 }),
  ),
  he: live('grandpa', {
    mood: 'wink',
    armsDo: [{ to: 'mouth' }, 'give'],
    shadow: false,
  }),
  finger: stack(
    cel(roundRect(-30, -78, 32, 100, 16), SKINS.light, { inside: line('M-20,-64q6,-6 12,0', '#E0936A', 4) }),
    [-26, -4, 18].map((y) => cel(roundRect(-12, y, 52 - Math.abs(y) * 0.3, 25, 12), SKINS.light, { line: 5 })),
  ),
  alarm: prop('alarm-clock', 84),
  specs: prop('glasses', 58),
  banner: card.whole(
    '#8FC8B8',
    stack(
      head({ ...LOOKS.grandpa, mood: 'calm', face: { eyes: 'down', mouth: 'small' } }),
      at(painted, 0, 16, { turn: -5 }),
      prop('fly', 34, { x: 36, y: 8 }),
    ),
    { scale: 1.3, y: 104 },
  ),
});
