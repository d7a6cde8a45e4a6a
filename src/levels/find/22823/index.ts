import {
  cutTo,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  LENS,
  looksAt,
  remark,
  shake,
  show,
} from '../../../common/find/index.ts';

/** Each fake has something that no wilderness has: a plug, a washing label, a chain. What has none is real. The lens sees through the wilderness into the living room; the rest is on the live page. */
const onPage = (id: string): FindRule => ({ on: `${id}_touchShowNodemap2`, find: id, runs: [show(`seen${id}`)] });
/** What it was is gone; whoever played it stands there, or what lay in it. */
const unmasked = (id: string) => [hide(`fake${id}`), show({ 1: 'mother', 2: 'father', 6: 'remote' }[id] ?? [])];

export default {
  rules: [
    // The bear stays a bear until he gets what fell behind the cliff.
    { on: 'remote', do: 'drop', onto: 'fake2', uses: true, find: '2', runs: [hide('remote'), ...unmasked('2')] },
    { on: 'remote', again: true, runs: [remark('remote')] },
    {
      on: LENS,
      do: 'drop',
      onto: '2_touchShowNode',
      hit: hit.anchor,
      rests: true,
      steady: true,
      again: true,
      unless: ['2'],
      runs: [shake('fake2'), remark('bear')],
    },
    // As long as the storm blows, the tree holds on to its leaves.
    ...looksAt([1, 3, 4, 5, 6]).map((rule) =>
      rule.find ? { ...rule, runs: unmasked(rule.find), ...(rule.find === '1' ? { needs: ['4'] } : {}) } : rule,
    ),
    { on: 'changeMap2', again: true, runs: [show('live')] },
    ...['7', '8', '9', '10'].map(onPage),
    { on: 'changeMap1', again: true, runs: [hide('live')] },
    { on: 'live', again: true, runs: [hide('live')] },
  ],
  // The wilderness is back in service: sunset, storm and cliff.
  closing: [cutTo('dinner')],
} satisfies FindOptions;
