import { along, firstPicture, missing, sprite, stripScene } from '../../../common/drag/index.ts';
import level, { WAVES } from './index.ts';
import texts from './texts.ts';

const FAMILIES = Object.values(level.groups);
/** Terraces from the top; the seventh is kept for great-grandmother. */
const heightOf = (family: number): number => 1000 - (family < 6 ? family : family + 1) * 154;

export default stripScene({
  frame: 'nobody',
  plates: false,
  id: -23787,
  level,
  texts,
  size: [78, 88],
  spots: Object.assign(
    {},
    ...FAMILIES.map((all, i) => {
      const [half, y] = [(all.length - 1) * 40, heightOf(i) + 14];
      return along(all, [-half, y], [half, y]);
    }),
  ),
  // Who married up the hill: a red ribbon from one terrace to the next.
  links: Object.fromEntries(
    FAMILIES.slice(1).map((all, i) => {
      const place = (i * 3 + 1) % 8;
      return [all[place], { to: FAMILIES[i]?.[place] ?? 1, picture: 'ribbon', width: 20 }];
    }),
  ),
  board: [
    sprite('slopes=slopes', { size: [3600, 2200] }),
    sprite('wall=wall'),
    sprite('west=west', { at: [-830, 0], scale: 2.4 }),
    sprite('east=east', { at: [830, 0], scale: 2.4 }),
    ...Array.from({ length: 13 }, (_, i) =>
      sprite(`bloom${i % 4}=ripe${i + 1}`, {
        at: [(i % 2) * 30, heightOf(i) + 46],
        ownOrigin: true,
        active: false,
      }),
    ),
  ],
  waves: WAVES,
  chart: [1000, 2200],
  zoom: [1, 0.76],
  front: [
    sprite('eldest=258', { at: [-64, 84] }),
    sprite('photographer=photographer', { at: [66, 84], active: false }),
  ],
  over: [missing(), firstPicture('away')],
});
