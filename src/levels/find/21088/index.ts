import { cutTo, effect, type FindOptions, hide, moveTo, remark, show, swap } from '../../../common/find/index.ts';

/** Their shadows are gone already: it is six. */
export const GONE = ['1', '6', '7'] as const;

/** They are dutiful to the last second: at six their shadows still do what they do. */
export const DUTIFUL = ['5', '10'] as const;

/** Whose shadow has left cannot be called, unless it is not yet six: the long hand goes back. Who is dutiful gives himself away a minute later. */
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
        moveTo('minute', { angle: 6 }, 0.2),
        swap('minute', 'minuteOn'),
        effect('clock'),
        hide(
          GONE.map((id) => `trace${id}`),
          0.4,
        ),
        show(
          GONE.map((id) => `shadow${id}`),
          0.4,
        ),
        remark('early'),
      ],
    },
    {
      on: 'minuteOn',
      do: 'turn',
      way: -16,
      done: 'late',
      uses: true,
      runs: [
        moveTo('minuteOn', { angle: -6 }, 0.2),
        effect('clock'),
        hide(DUTIFUL.map((id) => `honest${id}`)),
        show(
          DUTIFUL.map((id) => `shadow${id}`),
          0.4,
        ),
        remark('late'),
      ],
    },
  ],
  needs: {
    8: ['moved'],
    ...Object.fromEntries(GONE.map((id) => [id, ['early']])),
    ...Object.fromEntries(DUTIFUL.map((id) => [id, ['late']])),
  },
  closing: [cutTo('evening')],
} satisfies FindOptions;
