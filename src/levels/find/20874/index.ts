import {
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  moveBy,
  pause,
  remark,
  type Step,
  show,
  swap,
  wear,
} from '../../../common/find/index.ts';
import { LOST, QUEUES } from './queues.ts';

/** A thing goes to the one who visibly lacks it; the next in the queue steps up. */
const claims: FindRule[] = Object.entries(LOST).flatMap(([id, [thing, owner]]) => [
  { on: thing, do: 'drop', onto: owner, find: id, uses: true, runs: [hide(thing), wear(owner, 'whole', 1)] },
  { on: thing, again: true, runs: [remark('claim')] },
]);
const leaves = (owner: string): readonly Step[] => {
  const queue = QUEUES.find((one) => one.includes(owner)) ?? [];
  const next = queue[queue.indexOf(owner) + 1];
  if (!next) return [pause(1)];
  return [
    pause(1.4),
    moveBy(owner, { x: queue === QUEUES[0] ? -420 : 420 }, 0.6),
    hide(owner),
    show(next, 0.2),
    remark(next),
  ];
};

/** Everybody who comes shows what they have lost. Nobody asks for what sits in the largest drawer. */
export default {
  rules: [
    ...claims,
    { on: 'baoguo1', do: 'down', way: 40, uses: true, runs: [effect('creak'), hide('baoguo1'), show('diary')] },
    { on: 'baoguo2', do: 'down', way: 40, uses: true, runs: [effect('creak'), hide('baoguo2'), show('cap')] },
  ],
  does: {
    ...Object.fromEntries(Object.entries(LOST).map(([id, [, owner]]) => [id, leaves(owner)])),
    2: [wear('faceless', 'bag', 1), ...leaves('faceless')],
    9: [wear('awake', 'cap', 1), ...leaves('awake')],
    10: [moveBy('floats', { y: -52 }, 0.2), ...leaves('floats')],
    12: [effect('gasp'), swap(['eyes'], ['peek'])],
  },
  closing: [effect('tada'), cutTo('office')],
} satisfies FindOptions;
