import { effect, hide, type PileOptions, pause, show } from '../../../common/drag/index.ts';

/** The switch brings the light back, and with it the question whose hand that was. */
export default {
  deals: 'all',
  heap: 0.88,
  groups: Object.fromEntries(Array.from({ length: 12 }, (_, i) => [24 + i, [`${24 + i}l`, `${24 + i}r`]])),
  before: 3.5,
  closing: [effect('tab'), show('dark', 0.1), pause(1.6), hide('dark', 0.1), effect('tab')],
} satisfies PileOptions;
