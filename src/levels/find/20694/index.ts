import { effect, type FindOptions, hide, looksAt, pause, show } from '../../../common/find/index.ts';

/** The smallest case of his life: everything but one leaf lies under the lens. */
const lifted = { needs: ['lifted'] };

export default {
  rules: [
    { on: 'cloth', uses: true, done: 'lifted', runs: [effect('cloth'), hide('cloth'), show('9_touchShowNode2')] },
    ...looksAt([9]).map((rule) => ({ ...rule, ...lifted })),
    ...looksAt([1, 2, 3, 4, 5, 7, 8, 10, 12]),
    { on: '6_touchShowNode', again: true, unless: ['6'], runs: [show('wedding')] },
    { on: 'sugar', find: '6', runs: [pause(1), hide('wedding')] },
    { on: 'wedding', again: true, runs: [hide('wedding')] },
  ],
} satisfies FindOptions;
