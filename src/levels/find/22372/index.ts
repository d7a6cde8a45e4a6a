import {
  bump,
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  moveBy,
  moveTo,
  remark,
  show,
  swap,
} from '../../../common/find/index.ts';

/** What nobody wears yet belongs to whoever is bare on the screen. */
const dresses = (garment: string, bare: string, find: string): FindRule[] => [
  { on: garment, again: true, runs: [bump(garment), remark(garment)] },
  { on: bare, again: true, unless: [find], runs: [bump(bare), remark(bare)] },
  { on: garment, do: 'drop', onto: bare, find, uses: true, runs: [effect('cloth'), hide([garment, bare])] },
];

/**
 * What cools has to go before she gives anything warm: nothing hot into a hand with a lolly, no hat before a fan. A
 * cloud has settled on the scarves and is pushed off to the left; the television is switched on with a swipe; the
 * folding stool goes into the pocket at once.
 */
export default {
  takes: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10],
  // What she gives is on him at once.
  does: {
    8: [show('onHat')],
    '5+8': [effect('cloth'), swap('nuo', 'nuo1')],
    '4+5+6+7+8+9+10': [effect('cloth'), swap('nuo1', 'nuo2')],
  },
  closing: [cutTo('zip'), effect('zip')],
  needs: { 1: ['11'], 4: ['3'], 5: ['cleared'], 6: ['lolly'], 9: ['lolly'], 8: ['fan'], 10: ['7'] },
  rules: [
    ...dresses('jumper', 'sun', '11'),
    ...dresses('mittens', 'degrees', '12'),
    { on: 'fan', done: 'fan', uses: true, runs: [effect('click'), swap('fan', 'retired'), remark('fan')] },
    {
      on: 'lolly',
      done: 'lolly',
      uses: true,
      runs: [effect('swoosh'), moveBy('lolly', { y: -230 }, 0.4), remark('lolly')],
    },
    {
      on: 'smoveNode',
      do: 'left',
      way: 60,
      follows: true,
      rests: true,
      uses: true,
      done: 'cleared',
      runs: [effect('wind'), moveBy('smoveNode', { x: -70, y: 60 }, 0.2), hide('smoveNode', 0.2)],
    },
    { on: 'smoveNodeTV', again: true, runs: [remark('dark')] },
    {
      on: 'smoveNodeTV',
      do: 'up',
      way: 60,
      uses: true,
      bares: 2,
      runs: [effect('click'), hide('smoveNodeTV'), swap('tv1', 'tv2')],
    },
    { on: '13', find: '3', uses: true, runs: [moveTo('13', { x: 48, y: -190, scale: 0.1 }, 0.4), hide('13')] },
  ],
} satisfies FindOptions;
