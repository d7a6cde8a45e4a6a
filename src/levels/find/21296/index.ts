import { effect, type FindOptions, hide, moveBy, pause, remark, show } from '../../../common/find/index.ts';

/** Whoever is not at home runs to the next gap. */
const runs = (x: number) => [moveBy('shadow', { x }, 0.25)];

/** Nobody is at home, and he sits behind the door. What hangs on the door tells whom he obeys. */
export default {
  // A noise counts when whoever else could have made it has an alibi; and while the eye looks out, nothing can be grabbed.
  needs: { 3: ['1'], 4: ['pressed'], 7: ['neighbour'], 8: ['asleep'], 11: ['1'] },
  takes: [1, 2, 3, 4, 5, 7, 8, 10],
  rules: [
    { on: 'sash', do: 'slide', along: 'right', way: 70, bares: 6, runs: [effect('alarm')] },
    // Whoever knocks, mews or wants the rent: there is nobody. But a secretary has a boss.
    {
      on: 'phone',
      do: 'drop',
      onto: 'men1',
      needs: ['1', '3', '9', '11'],
      done: 'open',
      uses: ['men1'],
      bares: 12,
      runs: [
        hide('phone'),
        remark('boss'),
        pause(1.6),
        effect('door'),
        hide(['men1', 'shadow', 'thing9', 'thing11']),
        show('men2'),
      ],
    },
    { on: 'bell', again: true, done: 'pressed', runs: [effect('doorbell'), remark('bell')] },
    { on: 'phone', again: true, runs: [remark('phone')] },
    { on: 'men1', do: 'double', again: true, runs: [effect('knock'), remark('knock')] },
    { on: 'cat', do: 'drop', onto: 'men1', again: true, runs: [remark('meow')] },
    { on: 'cat', again: true, done: 'asleep', runs: [remark('cat')] },
    { on: 'landlady', do: 'drop', onto: 'men1', again: true, runs: [remark('rent')] },
    { on: 'landlady', again: true, done: 'neighbour', runs: [remark('landlady')] },
  ],
  does: { 5: runs(-70), 7: runs(60), 8: runs(-50) },
  closing: [hide(['chengNuo', 'pouch', 'belly', 'cat', 'thing12'])],
} satisfies FindOptions;
