import { effect, type FindOptions, moveBy, show } from '../../../common/find/index.ts';

/** The studio's backdrop can be slid aside with the map; what it hides is a perfectly dry night. */
export default {
  rules: [
    {
      on: 'smoveNode',
      do: 'left',
      way: 60,
      uses: true,
      done: 'map',
      runs: [effect('swoosh'), moveBy('smoveNode', { x: -260, opacity: -255 }, 0.4), show(['thing3', 'thing5'])],
    },
  ],
  needs: { 3: ['map'], 5: ['map'] },
} satisfies FindOptions;
