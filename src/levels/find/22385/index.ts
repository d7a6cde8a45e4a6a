import { effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** A seat was kept free with a bag: one only sees for whom when it is drawn aside. */
export default {
  rules: [
    {
      on: 'smoveNode',
      do: 'left',
      way: 60,
      uses: true,
      bares: 12,
      runs: [effect('cloth'), hide('smoveNode')],
    },
  ],
  closing: [
    effect('tada'),
    hide(['groom', 'bride', 'strap', 'thing2', 'thing3', 'station', 'extinguisher']),
    show('forever'),
  ],
} satisfies FindOptions;
