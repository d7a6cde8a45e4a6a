import { effect, moveTo, say, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [effect('brake'), moveTo('bus', { x: 60 }, 0.9, 'quadOut'), say('end')],
} satisfies TokenOptions;
