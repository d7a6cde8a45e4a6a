import {
  bump,
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  moveBy,
  pause,
  remark,
  show,
  swap,
} from '../../../common/find/index.ts';

/** What the boss has on her desk is also good for something: her stamp for the bill, the bonus for whoever sleeps. */
const onDesk = (thing: string, itself: string, find: string): FindRule[] => [
  { on: thing, find: itself, uses: false },
  { on: thing, do: 'drop', onto: `${find}_touchShowNode`, find, runs: [effect('tada')] },
  { on: `${find}_touchShowNode`, again: true, unless: [find], runs: [remark(`wait${find}`)] },
];

/** The bear gets up from the block that the clock lacks, and the banana rings the telephone. Nobody leaves who has not clocked out: the parents stand behind the door for a long while before it is slid open. */
export default {
  needs: { 37: ['38'], 40: ['31'], 41: ['35'] },
  rules: [
    { on: '32_touchShowNode', again: true, unless: ['32'], runs: [remark('gap')] },
    { on: 'block', again: true, runs: [bump('block'), remark('block')] },
    {
      on: 'block',
      do: 'drop',
      onto: '32_touchShowNode',
      needs: ['33'],
      find: '32',
      uses: true,
      runs: [effect('click'), hide('block'), show('punched')],
    },
    // Two more versions; then the first one was the best.
    ...[1, 2].map((nth) => ({
      on: '39_touchShowNode',
      nth,
      done: `version${nth}`,
      runs: [effect('page'), remark(`version${nth}`)],
    })),
    { on: '39_touchShowNode', again: true, needs: ['version2'], unless: ['39'], runs: [remark('wait39')] },
    // What was refused is wanted now.
    {
      on: 'stamp',
      do: 'drop',
      onto: '39_touchShowNode',
      needs: ['version2'],
      find: '39',
      runs: [effect('tada'), show('passed'), bump('passed')],
    },
    ...onDesk('stamp', '34', '35'),
    ...onDesk('bonus', '36', '38'),
    {
      on: 'smoveNode',
      do: 'right',
      needs: ['32'],
      done: 'door',
      way: 60,
      uses: true,
      bares: 42,
      runs: [effect('door'), hide(['smoveNode', 'men1']), show('men2')],
    },
  ],
  does: {
    33: [moveBy('thing33', { x: 62, y: -14 }, 0.3)],
    35: [show('approved'), bump('approved')],
    38: [pause(0.9), swap('thing38', 'awake'), bump('awake')],
  },
  closing: [cutTo('hiring')],
} satisfies FindOptions;
