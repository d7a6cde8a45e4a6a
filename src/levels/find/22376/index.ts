import {
  bump,
  comesOff,
  cutTo,
  effect,
  type FindOptions,
  hide,
  moveTo,
  remark,
  shake,
  show,
} from '../../../common/find/index.ts';

/**
 * His door has no wall and opens to the left; he sits behind it and waits for a knock. Four of his goods hold it shut: the
 * mat below it, the chain with the glasses on it, the cards in the gap, and the lock, whose key hangs among the samples.
 */
const stuck = { on: 'smoveNode', do: 'left', way: 60, again: true } as const;

/** Once nothing holds it, a push to any side or a tap will do. */
const opens = {
  uses: true,
  bares: 12,
  runs: [effect('creak'), hide(['smoveNode', 'men1']), show('men2')],
};

export default {
  takes: [5, 8],
  // The cat has moved in; it goes where a lunch box is open.
  needs: { 6: ['3'], 10: ['5'] },
  does: { 3: [effect('cat'), moveTo('tenant', { x: 150, y: -310 }, 0.6)] },
  rules: [
    comesOff('blanket', { find: '7' }),
    { on: 'blanket', again: true, runs: [remark('blanket')] },
    { on: 'keys', again: true, runs: [effect('click'), bump('keys'), remark('keys')] },
    {
      on: 'keys',
      do: 'drop',
      onto: 'smoveNode',
      needs: ['5', '8'],
      find: '11',
      uses: true,
      runs: [effect('click'), hide('keys')],
    },
    { on: 'smoveNode', needs: ['1', '5', '8', '11'], ...opens },
    { on: 'smoveNode', again: true, runs: [effect('knock'), remark('knock')] },
    { ...stuck, unless: ['1'], runs: [effect('locked'), shake('men1'), remark('mat')] },
    { ...stuck, unless: ['5'], runs: [effect('locked'), shake('men1'), remark('chain')] },
    { ...stuck, unless: ['8'], runs: [effect('locked'), shake('men1'), remark('cards')] },
    { ...stuck, unless: ['11'], runs: [effect('locked'), shake('men1'), remark('lock')] },
    { on: 'smoveNode', do: 'pull', way: 40, needs: ['1', '5', '8', '11'], ...opens },
  ],
  closing: [cutTo('side')],
} satisfies FindOptions;
