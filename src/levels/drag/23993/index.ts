import { effect, moveTo, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  returns: true,
  closing: [say('plan'), show('marble'), moveTo('marble', { x: 4, y: -218 }, 0.5, 'quadIn'), effect('coin')],
  runs: { 1: [effect('tick')], 2: [effect('coin')], 7: [effect('eat')] },
} satisfies TokenOptions;
