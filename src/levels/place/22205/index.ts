import {
  ActsLevel,
  cutTo,
  effect,
  hide,
  moveBy,
  moveTo,
  type PagedOptions,
  pause,
  show,
} from '../../../common/place/index.ts';

/** At the well nothing goes before the deck chair, on which he then lies. Every water has its answer for who fishes in it. */
const options: PagedOptions = {
  needs: { 19: ['8'], 14: ['8'], 13: ['8'], 15: ['8'] },
  // What a later water lacks lies in an earlier one: the tub's plug in the puddle, her gloves in the well.
  later: { 77: 1, 21: 3 },
  does: {
    8: [effect('creak'), moveBy('page2/person', { x: -150, y: 62 }, 0.4)],
    77: [hide('leak')],
  },
  ends: {
    1: [effect('splash'), show('catch0', 0.2), moveTo('page0/frog', { x: 196, y: 160 }, 0.4)],
    2: [effect('splash'), show('catch1', 0.2), pause(0.3)],
    3: [effect('splash'), show('catch2', 0.2), pause(0.3)],
    4: [effect('splash'), show('catch3', 0.2), pause(0.3)],
    5: [effect('crack'), hide('page4/person'), show('ice'), pause(0.3)],
  },
  closing: [effect('splash'), cutTo('yard')],
};

export default class Level22205 extends ActsLevel {
  override options = options;
}
