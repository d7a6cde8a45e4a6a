import { bump, effect, hide, moveBy, type PileOptions, pause, show } from '../../../common/drag/index.ts';

/** One thing saved, and the cloud is one field further. */
const nearer = moveBy('cloud', { x: -14, y: -1, scaleX: 0.045, scaleY: 0.045 }, 0.6);

/** The cloud comes down the road like a bus; then it drives on. */
export default {
  deals: 'open',
  AllTime: 600,
  runs: Object.fromEntries(Array.from({ length: 15 }, (_, i) => [i + 1, [nearer]])),
  closing: [
    hide('cloud', 0.6),
    show('sun', 0.5),
    effect('star'),
    pause(0.6),
    hide(['root0/3', 'root0/11', 'root0/12']),
    show('again', 0.2),
    bump('again'),
  ],
} satisfies PileOptions;
