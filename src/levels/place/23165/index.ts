import { change, effect, hide, itemsOf, type PlaceListOptions, show } from '../../../common/place/index.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';

const at = (i: number) => ({ who: `node_${i}`, onto: `door${i}` });

const LENS = '18';
const tiny = (i: number) => ({ ...at(i), needs: [LENS] });
/** Hairs and a scribble are too small for anybody, until somebody has a magnifying glass: then their cards show them large. */
const magnify = change('locker', (locker) => {
  let level = locker;
  while (level.parent && !level.find('nodeList')) level = level.parent;
  for (const card of level.find('nodeList')?.find('content')?.children ?? []) {
    const icon = card.find('imgIcon');
    const clear = level.find(`clear${icon?.data.targetId}`)?.get(Sprite);
    if (clear) icon?.get(Sprite)?.show(clear);
  }
});

/** Two look in above two others: each answers only for what is held out at their own door. */
const answersAt = (i: number, door: number) =>
  change(`node_${i}`, (node) => {
    const side = node.child('side');
    side?.setPosition(side.x, 390 - door - node.y);
    side?.setSize(side.width, 318);
  });

/** Four people of one name. What the last one left on each parcel tells whose it is. */
export default {
  items: {
    ...itemsOf(at(1), 1, 2, 3, 4),
    ...itemsOf(tiny(1), 5),
    ...itemsOf(at(2), 6, 7, 8, 9),
    ...itemsOf(tiny(2), 10),
    ...itemsOf(at(3), 11, 12, 13),
    ...itemsOf(tiny(3), 14),
    ...itemsOf(at(4), 15, 17),
    ...itemsOf(tiny(4), 16),
    [LENS]: { ...at(4), runs: [magnify] },
  },
  opening: [answersAt(1, 235), answersAt(2, 235), answersAt(3, 553), answersAt(4, 553)],
  closing: [effect('creak'), hide(['shut', 'other', 'spider']), show(['puddle', 'courier', 'drops'])],
} satisfies PlaceListOptions;
