import { effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** Two lost properties are still in their parcels; the last one sits on the top shelf by himself. */
export default {
  rules: [
    { on: 'baoguo1', uses: true, done: 'parcel1', runs: [effect('rip'), hide('baoguo1'), show('thing5')] },
    { on: 'baoguo2', uses: true, done: 'parcel2', runs: [effect('rip'), hide('baoguo2'), show('thing9')] },
  ],
  needs: { 5: ['parcel1'], 9: ['parcel2'] },
} satisfies FindOptions;
