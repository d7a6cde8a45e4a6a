import { moveTo, type PileOptions, show } from '../../../common/drag/index.ts';

/** The machines are in use from morning to night, though nobody does sport. They come for the noodles. */
export default {
  deals: 'open',
  closing: [show('guests'), moveTo('guests', { x: -70 }, 1.2, 'quadOut')],
} satisfies PileOptions;
