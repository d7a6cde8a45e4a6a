import { effect, type FindOptions, hide } from '../../../common/find/index.ts';

/** Two lost properties are still in their parcels; the last one sits on the top shelf by himself. */
export default {
  rules: [
    { on: 'baoguo1', uses: true, bares: 5, runs: [effect('rip'), hide('baoguo1')] },
    { on: 'baoguo2', uses: true, bares: 9, runs: [effect('rip'), hide('baoguo2')] },
  ],
} satisfies FindOptions;
