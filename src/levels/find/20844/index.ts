import { comesOff, effect, type FindOptions, hide, wear } from '../../../common/find/index.ts';

/** Whoever is seen through is well at once; two of them only show when the curtain and the quilt are gone. */
export default {
  takes: true,
  rules: [comesOff('lianzi', { bares: 11 }), comesOff('beizi', { bares: 8 })],
  does: {
    2: [hide('frame')],
    '1+9+12': [wear('girl', 'whole', 1)],
    '2+3': [wear('boy', 'whole', 1)],
    '4+6+7': [wear('guo', 'whole', 1)],
  },
  // It was never breakfast.
  closing: [
    effect('tada'),
    hide(['lid', 'steam', 'trolley', 'bones', 'doctor', 'guo']),
    wear('girl', 'whole', 2),
    wear('boy', 'whole', 2),
  ],
} satisfies FindOptions;
