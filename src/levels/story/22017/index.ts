import { effect, type FindOptions, type FindRule, hide, say } from '../../../common/find/index.ts';

/** What the glass is laid on becomes large enough to be mentioned; the glass comes back. */
const looks = (at: string, id: number): FindRule => ({
  on: '59_touchShowNode',
  do: 'drop',
  onto: at,
  bares: id,
  runs: [hide(at), effect('magic')],
});

export default {
  rules: [
    {
      on: '102_touchShowNode',
      do: 'up',
      way: 30,
      uses: true,
      bares: 5,
      runs: [effect('cloth'), hide('102_touchShowNode', 0.2)],
    },
    {
      on: '202_touchShowNode',
      do: 'drop',
      onto: '44',
      uses: true,
      bares: 8,
      runs: [hide(['202_touchShowNode', '44']), effect('doorbell')],
    },
    looks('crumbs', 2),
    looks('dots', 9),
    looks('glint', 12),
  ],
  closing: [say('deal')],
} satisfies FindOptions;
