import { comesOff, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** What the cat has hidden best lies under the yellow quilt. */
export default {
  rules: [comesOff('rags', { bares: 11 })],
  closing: [hide(['yanLi', 'dog', 'cat', 'thread']), show(['sorry', 'guilty', 'saint'])],
} satisfies FindOptions;
