import { effect, moveTo, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  finger: true,
  closing: [show('note', 0.3), moveTo('note', { x: 70, y: -150, angle: -6 }, 1.2), say('note')],
  runs: { 1: [effect('hammer')], 3: [effect('glass')], 8: [effect('clock')], 10: [effect('cloth')] },
} satisfies TokenOptions;
