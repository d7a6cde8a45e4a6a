import { effect, type FindOptions, hide, pause, show, wear } from '../../../common/find/index.ts';

/** The curtain opens to whichever side it is pulled: behind it they have a view to the south. */
export default {
  takes: [12],
  rules: [
    {
      on: 'lian',
      do: 'pull',
      uses: true,
      find: '1',
      bares: 12,
      runs: [effect('cloth'), hide('lian'), show('tied')],
    },
  ],
  // Help arrives half a storey too high, and is made use of.
  closing: [
    effect('door'),
    hide(['doors', 'thing3', 'thing7']),
    show(['shaft', 'lying1', 'lying2', 'fire1', 'fire2', 'slab', 'jambs', 'reach1', 'reach2']),
    pause(0.5),
    show('served'),
    wear('landlady', 'whole', 1),
  ],
} satisfies FindOptions;
