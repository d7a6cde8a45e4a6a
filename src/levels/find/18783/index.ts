import { effect, type FindOptions, hide, moveBy, show, wear } from '../../../common/find/index.ts';

/** Visor and waterweed come off to whichever side they are pulled. */
const pulled = (on: string, find: string) =>
  ({ on, do: 'pull', uses: true, find, runs: [effect('cloth'), hide(on, 0.2)] }) as const;

/** Whoever is seen through holds a cheek, and points at somebody else. */
export default {
  takes: [2, 3, 4],
  rules: [
    pulled('visor', '7'),
    pulled('weed', '12'),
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
