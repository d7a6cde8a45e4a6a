import {
  aside,
  bump,
  cutTo,
  effect,
  type FindOptions,
  hide,
  moveTo,
  pause,
  remark,
  shake,
  show,
  swap,
} from '../../../common/find/index.ts';

/** Whatever is warm, lit or half chewed gives them away; the phone shows whom both have been writing to. */
export default {
  needs: { 1: ['12'], 5: ['2'], 6: ['11'], 7: ['11'], 8: ['bright'], 10: ['9'] },
  rules: [
    // The first whom one would wake; each has the other for a witness.
    ...['xuKe', 'chengNuo', 'quilt'].map((on) => ({ on, again: true, runs: [bump(on), remark(on)] })),
    // Whoever really sleeps does not stop the clock, nor smell milk.
    { on: 'alarm', again: true, runs: [shake('alarm'), remark('alarm')] },
    { on: 'alarm', do: 'drop', onto: '11_touchShowNode', find: '11', runs: [effect('clock'), bump('arm')] },
    { on: '11_touchShowNode', again: true, unless: ['11'], runs: [remark('11?')] },
    // Two o'clock is a hungry hour.
    { on: 'noodles', again: true, runs: [bump('noodles'), remark('noodles')] },
    {
      on: 'noodles',
      do: 'drop',
      onto: 'chengNuo',
      uses: true,
      find: '2',
      runs: [moveTo('noodles', { x: 216, y: 136 }, 0.2), effect('eat'), bump('chengNuo')],
    },
    { on: 'milk', again: true, runs: [bump('milk'), remark('milk')] },
    {
      on: 'milk',
      do: 'drop',
      onto: '9_touchShowNode',
      uses: true,
      find: '9',
      runs: [hide('milk', 0.2), swap('cat', 'peeps'), bump('peeps')],
    },
    { on: '9_touchShowNode', again: true, unless: ['9'], runs: [remark('9?')] },
    {
      on: 'smoveNode',
      do: 'pull',
      uses: true,
      done: 'bright',
      runs: [effect('cloth'), hide('smoveNode', 0.2), show('beam', 0.2)],
    },
    { on: '19', uses: true, bares: 3, runs: [effect('cloth'), hide('19')] },
    { on: 'touchPhoneShowNode', again: true, runs: [show('phoneView')] },
    { on: 'chat', find: '12', runs: [pause(1), hide('phoneView')] },
    { on: 'phoneView', again: true, runs: [hide('phoneView')] },
  ],
  also: { glow2: '1' },
  // A message comes, and the quilt lights up on both sides. Caught: the screen goes dark, for two seconds.
  does: {
    12: [pause(1), effect('message'), show(['glow', 'glow2'], 0.2), bump('glow'), bump('glow2')],
    1: [hide(['glow', 'glow2']), aside(pause(2), show(['glow', 'glow2']))],
  },
  closing: [effect('cloth'), cutTo('awake')],
} satisfies FindOptions;
