import { cutTo, effect, type FindOptions, hide, moveBy, show } from '../../../common/find/index.ts';

const COUPLES = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12];

/** A touch cuts the thread, and both get their distance back. One couple is in the hollow, behind the lantern. */
export default {
  does: Object.fromEntries(
    COUPLES.map((id) => [
      id,
      [
        effect('cut'),
        hide(`thread${id}`),
        ...(id === 12 ? [hide('thing12'), show('a12'), show('b12')] : []),
        moveBy(`a${id}`, { x: -14 }, 0.2),
        moveBy(`b${id}`, { x: 14 }, 0.2),
      ],
    ]),
  ),
  rules: [
    {
      on: 'denglong',
      do: 'right',
      way: 60,
      uses: true,
      bares: 12,
      runs: [effect('cloth'), moveBy('denglong', { x: 150 }, 0.4)],
    },
  ],
  // One thread is left, and the stall winds it in.
  closing: [effect('boing'), cutTo('moat')],
} satisfies FindOptions;
