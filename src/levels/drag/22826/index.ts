import { moveTo, type PileOptions, pause, show } from '../../../common/drag/index.ts';

/** The machines are in use from morning to night, though nobody does sport. They come for the noodles. */
export default {
  deals: 'open',
  patient: true,
  before: 3.5,
  closing: [pause(0.4), show('guests'), moveTo('guests', { x: -70 }, 1.2, 'quadOut')],
} satisfies PileOptions;
