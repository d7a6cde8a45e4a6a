import { cutTo, type FindOptions, type FindRule, hide, looksAt, show } from '../../../common/find/index.ts';

/** Each fake has something that no wilderness has: a plug, a washing label, a chain. What has none is real. The lens sees through the wilderness into the living room; the rest is on the live page. */
const onPage = (id: string): FindRule => ({ on: `${id}_touchShowNodemap2`, find: id, runs: [show(`seen${id}`)] });
/** What it was is gone; whoever played it stands there. */
const unmasked = (id: string) => [hide(`fake${id}`), show({ 1: 'mother', 2: 'father' }[id] ?? [])];

export default {
  rules: [
    ...looksAt([1, 2, 3, 4, 5, 6]).map((rule) => (rule.find ? { ...rule, runs: unmasked(rule.find) } : rule)),
    { on: 'changeMap2', again: true, runs: [show('live')] },
    ...['7', '8', '9', '10'].map(onPage),
    { on: 'changeMap1', again: true, runs: [hide('live')] },
    { on: 'live', again: true, runs: [hide('live')] },
  ],
  // The wilderness is back in service: sunset, storm and cliff.
  closing: [cutTo('dinner')],
} satisfies FindOptions;
