/*
 * Sets out a search whose finds add up to 10000. Most finds become reachable only after another
 * step: a tool or a pull swaps a cover for the thing behind it, the close-up of the phone offers
 * three at once, and flags guard the bathtub and the bed. Whatever is swapped in needs a rule of
 * its own that names the find.
 */
import {
  aside,
  effect,
  type HiddenCountOptions,
  hide,
  lend,
  moveBy,
  type Rule,
  show,
  swap,
} from '../../../common/spot/index.ts';

/** One hammer for three places: it comes home each time, as the knife does. */
const strike = (at: string, bares: string): Rule => ({
  on: 'hammer',
  do: 'drop',
  onto: at,
  runs: [lend('hammer', at), swap(at, bares)],
});

/**
 * The mattress has to slide 150 to the left before bedCoke can be taken, and that find moves it
 * 150 back, so the two numbers belong together.
 */
export default {
  finds: {
    3: { count: 888 },
    30: { count: 999 },
    300: { count: 1000 },
    5: { count: 6 },
    1: { count: 999 },
    2: { count: 95 },
    8: { count: 2000 },
    6: { count: 6 },
    4: { count: 6 },
    49: { count: 1 },
    7: { count: 4000 },
  },
  rules: [
    { on: 'phone', again: true, runs: [show('phone_big')] },
    { on: 'phone_big', again: true, runs: [hide('phone_big')] },
    { on: 'phone_coke_btn1', find: '3' },
    { on: 'phone_coke_btn2', find: '30' },
    { on: 'phone_coke_btn3', find: '300' },
    strike('hammerPos_tree', 'treeKL'),
    strike('hammerPos_wall', '可乐墙'),
    strike('hammerPos_floor', 'floorCokeBtn'),
    {
      on: 'knife',
      do: 'drop',
      onto: 'watermelon',
      runs: [lend('knife', 'watermelon'), swap('watermelon', 'watermelonCoke')],
    },
    { on: 'doorLock', uses: true, done: 'door', runs: [effect('creak'), hide('doorLock')] },
    { on: 'bathtub', needs: ['door'], find: '1' },
    { on: 'mattess', do: 'slide', along: 'left', way: 150, done: 'slid' },
    { on: 'bedCoke', needs: ['slid'], find: '7', runs: [aside(moveBy('mattess', { x: 150 }, 0.3))] },
    { on: 'ceilingLight', do: 'down', way: 20, uses: true, runs: [swap('ceilingLight', 'ceilingLight_coke')] },
    { on: 'shirt', do: 'up', way: 20, uses: true, runs: [swap('shirt', 'muscle')] },
    { on: 'treeKL', find: '6' },
    { on: '可乐墙', find: '2' },
    { on: 'floorCokeBtn', find: '8' },
    { on: 'watermelonCoke', find: '5' },
    { on: 'ceilingLight_coke', find: '49' },
    { on: 'muscle', find: '4' },
  ],
} satisfies HiddenCountOptions;
