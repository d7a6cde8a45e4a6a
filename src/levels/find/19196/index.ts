import {
  effect,
  type FindOptions,
  type FindRule,
  hide,
  pause,
  remark,
  show,
  swap,
  wear,
} from '../../../common/find/index.ts';

/** All that can be found before help arrives, half a storey too high. */
const SETTLED = ['1', '2', '3', '5', '6', '7', '8', '9', '10', '11', '12'];

/**
 * The curtain opens to whichever side it is pulled: behind it they have a view to the south. Whoever wants to stay does
 * not take the hand of a rescuer, but shuts the door.
 */
export default {
  takes: [12],
  // Whoever wants letters needs an address, and the soup.
  needs: { 7: ['2'], 8: ['2'], 9: ['1'], 10: ['6'], 11: ['3'] },
  rules: [
    {
      on: 'lian',
      do: 'pull',
      uses: true,
      find: '1',
      bares: 12,
      runs: [effect('cloth'), hide('lian'), show('tied')],
    },
    // The soup lacks something green.
    { on: 'onion', do: 'drop', onto: '10_touchShowNode', find: '6', runs: [effect('cut'), effect('splash')] },
    { on: 'onion', again: true, runs: [remark('onion')] },
    // They dry wherever it is warm.
    { on: 'socks', needs: ['lit'], find: '3' },
    ...['pot', '9_touchShowNode'].map((onto): FindRule => ({ on: 'socks', do: 'drop', onto, find: '3' })),
    { on: 'socks', do: 'drop', again: true, unless: ['3'], runs: [remark('wet')] },
    { on: 'buttons', done: 'lit', uses: true, runs: [effect('click'), show('lamps', 0.2), remark('lit')] },
    { on: 'close', find: '4', seen: ['fire1'], runs: [effect('click'), wear('landlady', 'whole', 1)] },
    ...['helper1', 'helper2'].map((on) => ({ on, again: true, runs: [remark(on)] })),
    { on: 'close', again: true, runs: [effect('click'), remark('close')] },
  ],
  does: {
    [SETTLED.join('+')]: [
      pause(1.6),
      effect('door'),
      hide(['doors', 'socks', 'thing7']),
      show(['shaft', 'lying1', 'lying2', 'fire1', 'fire2', 'slab', 'jambs', 'reach1', 'reach2', 'helper1', 'helper2']),
      remark('rescue'),
    ],
  },
  // The hands are made use of.
  closing: [swap('reach2', 'served'), show('reach3')],
} satisfies FindOptions;
