import { effect, hide, type PileOptions, pause, show, unveil } from '../../../common/drag/index.ts';

/** The triplets fit into each other's beds. Behind the blind is whom the family has been waving to. */
export default {
  deals: 'open',
  patient: true,
  before: 3.5,
  closing: [pause(0.4), effect('swoosh'), hide('blind', 0.4), show('wave'), unveil('teach', 0.2)],
} satisfies PileOptions;
