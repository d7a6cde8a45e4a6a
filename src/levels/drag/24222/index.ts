import { effect, moveTo, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [show('ma', 0.3), moveTo('ma', { y: -214 }, 1, 'quadOut'), say('ma')],
  runs: { 5: [effect('magic')], 6: [effect('spray')], 8: [effect('frog')] },
} satisfies TokenOptions;
