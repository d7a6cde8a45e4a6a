import { effect, moveBy, type TokenOptions, together, wear } from '../../../common/drag/index.ts';

export default {
  runs: { 2: [effect('wind')], 7: [effect('cloth')], 9: [effect('plane')], 11: [effect('camera')] },
  closing: [together(moveBy('nuo', { x: -46 }, 0.3), wear('nuo', 'whole', 1), wear('ke', 'whole', 1))],
} satisfies TokenOptions;
