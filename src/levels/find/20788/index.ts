import { effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** The suspect sits in the drawer of the desk, which is tapped open. */
export default {
  rules: [{ on: 'chouti', uses: true, bares: 12, runs: [effect('creak'), hide('chouti'), show('chouti2')] }],
} satisfies FindOptions;
