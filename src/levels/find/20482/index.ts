import {
  bump,
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  moveBy,
  pause,
  remark,
  shake,
  show,
} from '../../../common/find/index.ts';

/** One banana, two uses: the fruit frees the cap, the peel takes the turtle back to its place. The giraffe goes back out by the skylight; somebody small is spitting from the lunch tin. */
export default {
  // Somebody has to call him before he moves, and to make him laugh before anybody is paid for it.
  needs: { 1: ['7'], 12: ['9'] },
  does: {
    // Its flash shows who sits on the pane without a ticket.
    2: [effect('toggle'), show('flash', 0.1), hide('flash', 0.3), show('thing6'), bump('thing6')],
    3: [pause(0.3), hide('thing3'), show('threw'), show('banana'), bump('banana')],
    8: [hide('thing8'), show('eats'), pause(0.5), show('peel'), bump('peel')],
    5: [effect('swoosh'), moveBy('thing5', { x: -330 }, 0.5), hide('thing5')],
  },
  rules: [
    // Feeding is forbidden, and the only thing that helps.
    ...['8_touchShowNode', 'trunk'].flatMap((on): FindRule[] => [
      { on: 'banana', do: 'drop', onto: on, uses: true, find: '8', runs: [hide('banana')] },
      { on, again: true, unless: ['8'], runs: [shake('thing8'), remark('8?')] },
    ]),
    // She has two tickets, and one child too few.
    { on: 'chick', again: true, runs: [bump('chick'), remark('chick')] },
    { on: 'chick', do: 'drop', onto: 'mum', find: '10', uses: true, runs: [hide('chick'), show('home'), bump('home')] },
    { on: 'peel', again: true, runs: [bump('peel'), remark('peel')] },
    { on: 'peel', do: 'drop', onto: '5_touchShowNode', uses: true, find: '5', runs: [hide('peel')] },
    { on: '5_touchShowNode', again: true, unless: ['5'], runs: [bump('thing5'), remark('slow')] },
    { on: '4_touchShowNode', do: 'up', way: 50, find: '4', runs: [moveBy('thing4', { y: 70 }, 0.4)] },
    { on: '4_touchShowNode', again: true, unless: ['4'], runs: [bump('thing4'), remark('neck')] },
    { on: 'tin', uses: true, bares: 9, runs: [effect('creak'), hide('tin'), show('tinOpen')] },
  ],
  closing: [effect('cloth'), cutTo('crowd')],
} satisfies FindOptions;
