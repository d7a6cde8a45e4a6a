import { cutTo, effect, type FindOptions, hide, swap } from '../../../common/find/index.ts';

/** Two drawers are still shut; from the topmost one hangs a shoelace, and somebody on it. */
export default {
  rules: [
    { on: 'baoguo1', do: 'down', way: 40, uses: true, bares: 5, runs: [effect('creak'), hide('baoguo1')] },
    { on: 'baoguo2', do: 'down', way: 40, uses: true, bares: 9, runs: [effect('creak'), hide('baoguo2')] },
  ],
  does: { 12: [effect('gasp'), swap(['eyes'], ['peek'])] },
  closing: [effect('tada'), cutTo('office')],
} satisfies FindOptions;
