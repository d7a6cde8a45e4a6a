import { cutTo, effect, type FindOptions, moveBy, pause, show } from '../../../common/find/index.ts';

const QUEUE = Array.from({ length: 11 }, (_, i) => i + 1);

/** Whoever is found lying about goes to bed with her; the last one has been there all the time. */
export default {
  takes: QUEUE,
  // Whichever way one pulls at a quilt, somebody is uncovered.
  rules: (['down', 'right', 'left'] as const).map((way) => ({
    on: 'beizi',
    do: way,
    way: 60,
    uses: true,
    bares: 12,
    runs: [effect('cloth'), moveBy('beizi', { y: -40 }, 0.4)],
  })),
  does: Object.fromEntries(QUEUE.map((id) => [id, [pause(0.8), show(`tucked${id}`, 0.2)]])),
  // There is no room left for her, and somebody has to jump.
  closing: [effect('boing'), cutTo('leap')],
} satisfies FindOptions;
