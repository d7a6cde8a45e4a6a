import { moveTo, say, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  finger: true,
  closing: [show('note', 0.3), moveTo('note', { y: 20, angle: -6 }, 1.2), say('note')],
} satisfies TokenOptions;
