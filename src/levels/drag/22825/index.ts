import { effect, hide, type PileOptions, show, unveil } from '../../../common/drag/index.ts';

/** The triplets fit into each other's beds. Behind the blind is whom the family has been waving to. */
export default {
  deals: 'open',
  closing: [effect('swoosh'), hide('blind', 0.4), show('wave'), unveil('teach')],
} satisfies PileOptions;
