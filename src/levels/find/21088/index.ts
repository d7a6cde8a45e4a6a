import { cutTo, effect, type FindOptions, hide, moveTo, remark, show } from '../../../common/find/index.ts';

/** Their shadows are gone already: it is six. */
export const GONE = ['6', '7', '12'] as const;

/** Whose shadow has left cannot be called, unless it is not yet six: the long hand goes back. */
export default {
  rules: [
    {
      on: 'parasol',
      do: 'slide',
      along: 'right',
      way: 80,
      done: 'moved',
      runs: [effect('cloth'), hide('parasol', 0.2)],
    },
    { on: 'minute', again: true, unless: ['early'], runs: [remark('clock')] },
    {
      on: 'minute',
      do: 'turn',
      way: 20,
      done: 'early',
      uses: true,
      runs: [
        moveTo('minute', { angle: 30 }, 0.2),
        effect('clock'),
        show(
          GONE.map((id) => `shadow${id}`),
          0.4,
        ),
        remark('early'),
      ],
    },
  ],
  needs: { 8: ['moved'], ...Object.fromEntries(GONE.map((id) => [id, ['early']])) },
  closing: [cutTo('evening')],
} satisfies FindOptions;
