import {
  ActsLevel,
  change,
  cutTo,
  effect,
  hide,
  moveBy,
  moveTo,
  type PagedOptions,
  pause,
  show,
} from '../../../common/place/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** What a later water lacks lies in an earlier one: the tub's plug in the puddle, her gloves in the well. */
const SUNK = ['77', '21'];
const sunk = (id: string, list?: Node) =>
  list?.find('content')?.children.find((card) => card.find('imgIcon')?.data.targetId === id);
/** Its card comes once it has been fished out, before all others. */
const gives = (id: string) =>
  change(['list1', 'list2'], (list) => {
    const card = sunk(id, list);
    if (card) card.active = true;
  });

/** At the well nothing goes before the deck chair, on which he then lies. Every water has its answer for who fishes in it. */
const options: PagedOptions = {
  needs: { 19: ['8'], 14: ['8'], 13: ['8'], 15: ['8'] },
  does: {
    8: [effect('creak'), moveBy('page2/person', { x: -150, y: 62 }, 0.4)],
    77: [hide('leak')],
  },
  ends: {
    1: [effect('splash'), show('catch0', 0.2), moveTo('page0/frog', { x: 196, y: 160 }, 0.4), gives('77')],
    2: [effect('splash'), show('catch1', 0.2), pause(0.3)],
    3: [effect('splash'), show('catch2', 0.2), gives('21'), pause(0.3)],
    4: [effect('splash'), show('catch3', 0.2), pause(0.3)],
    5: [effect('crack'), hide('page4/person'), show('ice'), pause(0.3)],
  },
  closing: [effect('splash'), cutTo('yard')],
};

export default class Level22205 extends ActsLevel {
  override options = options;

  override onLevelReady(): void {
    super.onLevelReady();
    for (const id of SUNK) {
      const card = sunk(id, this.dict.list1) ?? sunk(id, this.dict.list2);
      if (!card) continue;
      card.siblingIndex = 0;
      card.active = false;
    }
  }
}
