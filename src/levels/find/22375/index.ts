import {
  bump,
  cutTo,
  effect,
  type FindOptions,
  hide,
  hit,
  moveBy,
  pause,
  remark,
  sequence,
  show,
  swap,
} from '../../../common/find/index.ts';

/** What looks worth nothing pays for the journey: corn becomes an egg, the window is pasted with stamps, and the draught brings in a paper boat that is a title to land. */
/** The only sea that she knows has its first wind. */
const AT_THE_RIM = sequence(
  effect('wind'),
  remark('landed'),
  moveBy('boat', { x: 76, y: -12 }, 0.7),
  pause(0.1),
  swap('boat', 'diqiTouchNode'),
);

export default {
  takes: true,
  price: {
    caption: '车票还差 ',
    from: 1000,
    prices: { 1: 60, 2: 80, 3: 40, 4: 60, 5: 60, 6: 100, 7: 120, 8: 60, 9: 120, 10: 100, 11: 80, 12: 120 },
  },
  rules: [
    { on: '1_touchShowNode', unless: ['4'], again: true, runs: [bump('thing1'), remark('empty')] },
    { on: 'nuts', again: true, runs: [bump('nuts'), remark('nuts')] },
    { on: 'nuts', do: 'drop', onto: 'thing1', find: '4', uses: true, runs: [hide('nuts'), show('left')] },
    { on: 'yumi', again: true, runs: [bump('yumi'), remark('corn')] },
    { on: 'men', again: true, runs: [remark('door')] },
    { on: 'baba', again: true, runs: [bump('baba'), remark('onHill')] },
    {
      on: 'yumi',
      do: 'drop',
      onto: 'muji',
      hit: hit.within(110),
      bares: 3,
      uses: true,
      runs: [effect('chicken'), hide('yumi')],
    },
    {
      on: 'baba',
      do: 'drop',
      onto: 'men',
      hit: hit.within(120),
      bares: 12,
      uses: true,
      runs: [effect('steps'), hide(['knoll', 'baba']), show('athome')],
    },
    { on: 'boxTouchNode', uses: true, runs: [effect('creak'), hide('boxTouchNode'), show('box'), show('daiziNode1')] },
    { on: 'daiziNode1', uses: true, bares: 7, runs: [hide('daiziNode1')] },
    {
      on: 'chuangPoTouchNode',
      uses: true,
      done: 'window',
      runs: [
        effect('rip'),
        hide('chuangPoTouchNode'),
        show('thing11'),
        AT_THE_RIM,
        moveBy('bee', { x: 200, y: 260 }, 0.4),
        hide('bee'),
      ],
    },
    { on: 'diqiTouchNode', uses: true, bares: 10, runs: [hide('diqiTouchNode')] },
  ],
  // The first wind drives off the bee as well; and no ladle is moved while a boat is at sea.
  needs: { 2: ['window'], 8: ['10'], 11: ['window'] },
  does: { 1: [hide('left')] },
  closing: [effect('train'), cutTo('sea'), effect('waves')],
} satisfies FindOptions;
