import { cutTo, effect, type FindOptions, hide, remark, shake, show } from '../../../common/find/index.ts';

/**
 * His door has no wall and opens to the left; he sits behind it and waits for a knock. Two of his goods hold it shut: the
 * chain with the glasses on it, and the cards in the gap.
 */
const stuck = { on: 'smoveNode', do: 'left', way: 60, again: true } as const;

export default {
  takes: [5, 8],
  rules: [
    { on: 'smoveNode', again: true, runs: [effect('knock'), remark('knock')] },
    { ...stuck, unless: ['5'], runs: [effect('locked'), shake('men1'), remark('chain')] },
    { ...stuck, unless: ['8'], runs: [effect('locked'), shake('men1'), remark('cards')] },
    {
      on: 'smoveNode',
      do: 'left',
      way: 60,
      uses: true,
      bares: 12,
      runs: [effect('creak'), hide(['smoveNode', 'men1']), show('men2')],
    },
  ],
  closing: [cutTo('side')],
} satisfies FindOptions;
