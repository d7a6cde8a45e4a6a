import { effect, type FindOptions, hide, moveBy, pause, show } from '../../../common/find/index.ts';

/** Whoever is not at home runs to the next gap. */
const runs = (x: number) => [moveBy('shadow', { x }, 0.25)];

/** Nobody is at home, and he sits behind the door. It opens when everything on it has been noticed. */
export default {
  takes: [1, 2, 3, 4, 5, 7, 8, 9, 10, 11],
  rules: [
    { on: 'sash', do: 'slide', along: 'right', way: 70, bares: 6, runs: [effect('alarm')] },
    {
      on: 'men1',
      do: 'double',
      needs: ['1', '3', '9', '11'],
      uses: true,
      bares: 12,
      runs: [effect('knock'), pause(0.4), effect('door'), hide(['men1', 'shadow']), show('men2')],
    },
  ],
  does: { 5: runs(-70), 7: runs(60), 8: runs(-50) },
  closing: [hide(['chengNuo', 'cat', 'thing12'])],
} satisfies FindOptions;
