import { effect, type FindOptions, moveBy } from '../../../common/find/index.ts';

/** The studio's backdrop can be slid aside with the map; what it hides is a perfectly dry night. */
export default {
  rules: [
    {
      on: 'smoveNode',
      do: 'left',
      way: 60,
      uses: true,
      bares: [3, 5],
      runs: [effect('swoosh'), moveBy('smoveNode', { x: -260, opacity: -255 }, 0.4)],
    },
  ],
} satisfies FindOptions;
