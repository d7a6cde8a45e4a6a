import { cutTo, effect, type FindOptions, hide, moveBy, show } from '../../../common/find/index.ts';

/** The giraffe goes back out by the skylight; somebody small is spitting from the lunch tin. */
export default {
  rules: [
    { on: '4_touchShowNode', do: 'up', way: 50, find: '4', runs: [moveBy('thing4', { y: 70 }, 0.4)] },
    { on: 'tin', uses: true, bares: 9, runs: [effect('creak'), hide('tin'), show('tinOpen')] },
  ],
  closing: [effect('cloth'), cutTo('crowd')],
} satisfies FindOptions;
