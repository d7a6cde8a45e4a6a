import { effect, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [show('pass', 0.3)],
  runs: { 1: [effect('spray')], 3: [effect('cat')], 10: [effect('bird')], 12: [effect('cloth')] },
} satisfies TokenOptions;
