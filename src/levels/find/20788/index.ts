import { effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** The suspect sits in the drawer of the desk, which is tapped open. */
export default {
  rules: [
    { on: 'chouti', uses: true, done: 'drawer', runs: [effect('creak'), hide('chouti'), show(['chouti2', 'thing12'])] },
  ],
  needs: { 12: ['drawer'] },
} satisfies FindOptions;
