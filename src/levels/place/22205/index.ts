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

/** The tub's plug lies in the puddle: its card comes once it has been fished out, before all others. */
const plugOf = (list?: Node) =>
  list?.find('content')?.children.find((card) => card.find('imgIcon')?.data.targetId === '77');
const bared = change(['list1', 'list2'], (list) => {
  const plug = plugOf(list);
  if (plug) plug.active = true;
});

/** At the well nothing goes before the deck chair, on which he then lies. Every water has its answer for who fishes in it. */
const options: PagedOptions = {
  needs: { 19: ['8'], 14: ['8'], 13: ['8'], 15: ['8'] },
  does: {
    8: [effect('creak'), moveBy('page2/person', { x: -150, y: 62 }, 0.4)],
  },
  ends: {
    1: [effect('splash'), show('catch0', 0.2), moveTo('page0/frog', { x: 196, y: 160 }, 0.4), bared],
    2: [effect('splash'), show('catch1', 0.2), pause(0.3)],
    3: [effect('yawn'), show('catch2', 0.2), pause(0.3)],
    4: [effect('splash'), show('catch3', 0.2), pause(0.3)],
    5: [effect('crack'), hide('page4/person'), show('ice'), pause(0.3)],
  },
  closing: [effect('splash'), cutTo('yard')],
};

export default class Level22205 extends ActsLevel {
  override options = options;

  override onLevelReady(): void {
    super.onLevelReady();
    const plug = plugOf(this.dict.list1) ?? plugOf(this.dict.list2);
    if (!plug) return;
    plug.siblingIndex = 0;
    plug.active = false;
  }
}
