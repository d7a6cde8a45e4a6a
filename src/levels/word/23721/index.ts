import { effect, hide, land, MIRRORED, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** What the two agree on is cooked, all else is burnt. Called by habit, the parents come out of their own bedroom. */
export default {
  score: MIRRORED,
  looks: { nv: '011223233', nan: '001002032' },
  before: { 8: [show('cat', 0.2), effect('cat')] },
  right: ({ step }) => [...(step === 2 ? [hide('fish', 0.2)] : []), land(`dish${step}`), strike('nv')],
  wrong: ({ step }) => [land(`burnt${step}`), strike('nan', 'pan')],
  won: [effect('door'), show(['ma', 'ba'])],
  lost: [effect('door'), show(['ma', 'ba'])],
} satisfies ReplyDuelOptions;
