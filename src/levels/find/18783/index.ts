import { comesOff, effect, type FindOptions, hide, moveBy, show, wear } from '../../../common/find/index.ts';

/** Whoever is seen through holds a cheek, and points at somebody else. */
export default {
  takes: [2, 3, 4],
  rules: [
    comesOff('visor', { find: '7' }),
    comesOff('weed', { find: '12' }),
    { on: 'roller', do: 'left', uses: true, find: '11', runs: [effect('creak'), moveBy('roller', { x: -70 }, 0.4)] },
  ],
  does: {
    1: [wear('fishMan', 'whole', 1)],
    2: [wear('dumplings', 'whole', 1)],
    8: [wear('mei', 'whole', 1)],
    10: [wear('pillowGirl', 'whole', 1)],
    '4+9': [wear('rabbit', 'whole', 1)],
    '5+10': [wear('pillowGirl', 'whole', 2)],
    '6+7': [hide('helmet'), wear('biker', 'whole', 1)],
  },
  // The only sound teeth of the house take over the practice.
  closing: [effect('creak'), hide(['door', 'kid', 'teeth']), show('opened')],
} satisfies FindOptions;
