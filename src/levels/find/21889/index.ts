import { bump, cutTo, effect, type FindOptions, hide, moveBy, remark, show } from '../../../common/find/index.ts';

/** All that goes back before the light does. */
const BEFORE_LIGHT = [2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12].map(String);

/** Everything goes back, in the order in which it stands on, leans on and lights each other; he leaves the carpet for the only seat that he owns. */
export default {
  rules: [
    // Nobody leaves a stage before the applause, and no fountain while somebody pours.
    { on: 'classmate', uses: true, done: 'claps', runs: [effect('cheer'), bump('classmate'), remark('claps')] },
    { on: 'uncle', uses: true, done: 'rests', runs: [effect('pour'), remark('rests'), hide('uncle', 0.4)] },
    {
      on: '102',
      do: 'slide',
      along: 'down',
      way: 50,
      bares: 5,
      runs: [hide('img_bag_close'), show('img_wa')],
    },
    {
      on: '101',
      do: 'slide',
      along: 'right',
      way: 50,
      done: 'heap',
      runs: [show('thing7'), moveBy('img_laji', { x: 100 }, 0.5)],
    },
  ],
  needs: { 1: BEFORE_LIGHT, 2: ['11'], 3: ['7'], 7: ['heap'], 9: ['10'], 12: ['claps'], 4: ['rests'] },
  takes: [1, 2, 3, 4, 5, 6, 8, 9, 10, 11, 12],
  does: { 5: [hide('img_wa')], 7: [hide('jiaHao', 0.2), show('seated', 0.2)] },
  closing: [effect('click'), cutTo('night')],
} satisfies FindOptions;
