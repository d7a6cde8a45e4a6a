import { effect, hide, type Placed, type PlaceListOptions, pause, show, swap } from '../../../common/place/index.ts';
import { danced, ROWS } from './staging.ts';

/** Twelve headphones, twelve tunes, and four dance at a time; a wrong tune costs ten seconds. */
export default {
  items: Object.fromEntries(
    ROWS.flatMap((row, nth) =>
      row.map((id): [number, Placed] => [id, { needs: ROWS.slice(0, nth).flat().map(String), runs: [danced(nth)] }]),
    ),
  ),
  costs: 10,
  heard: true,
  // The one who could not sleep wants one more.
  closing: [
    hide('cat'),
    swap('helps', 'thirteenth'),
    show('night'),
    effect('applause'),
    show('lights', 0.4),
    pause(0.8),
  ],
} satisfies PlaceListOptions;
