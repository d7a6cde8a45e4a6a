/** An old street of wooden shops. */

import { at, light, mix } from '../../draw/index.ts';
import { lantern } from '../buildings.ts';
import * as F from '../furniture/index.ts';
import { hill, tree } from '../outdoors.ts';
import { flagstones, sunshine } from '../paving.ts';
import { WIDTH } from '../surfaces.ts';
import { glow, skyNow } from '../time.ts';
import { on, type Plan, strewn } from './plan.ts';
import { LANE, sky } from './shared.ts';

/**
 * Defaults by position from the left: shop i reads entry i, so a street of four uses the first
 * four entries. The list holds six to match the largest `count`. An entry's sign can be replaced
 * shop by shop, while its goods give way as soon as the caller passes any goods at all.
 */
const SHOPS = [
  {
    sign: '老茶馆',
    colour: '#B5633F',
    goods: ['fluent:teapot', 'teacup-without-handle', 'jar', 'amphora', 'fluent:teapot'],
  },
  { sign: '修伞修心', colour: '#8A5A3C', goods: ['umbrella', 'closed-umbrella', 'umbrella', 'hammer', 'thread'] },
  { sign: '包子铺', colour: '#C9744A', goods: ['dumpling', 'bread', 'steaming-bowl', 'dumpling', 'moon-cake'] },
  { sign: '理发', colour: '#9A5F78', goods: ['scissors', 'mirror', 'razor', 'lotion-bottle', 'barber-pole'] },
  { sign: '药铺', colour: '#7A6A50', goods: ['mushroom', 'ginger-root', 'jar', 'herb', 'honey-pot'] },
  { sign: '布庄', colour: '#B55A4A', goods: ['yarn', 'thread', 'kimono', 'ribbon', 'yarn'] },
];

/** Two to six old wooden shops (`count`); 'shop1' and on open, ajar or shut; their names are the `signs`, `goods` are shared out. */
const oldStreet: Plan = {
  ...LANE,
  outdoors: 'ground',
  draw: ({ frame, floor: stones, signs, goods, count = 4, leaf }) => {
    // Width of one shop's column. On a width of 1000 with four shops it is 250, so the shops stand
    // at 125, 375, 625 and 875. The lanterns and their glows use the same step and move with
    // `count`.
    const step = WIDTH / count;
    // Rounded up so that no goods are left over: ten goods in four shops give 3, 3, 3 and 1, and
    // five give 2, 2, 1 and 0.
    const each = Math.ceil(goods.length / count);
    // Given goods go in as they come, and a shop whose slice is empty stays empty instead of
    // falling back to its defaults. The default names become drawings of size 48 first.
    const wares = (i: number) =>
      goods.length ? goods.slice(i * each, (i + 1) * each) : (SHOPS[i]?.goods ?? []).map((name) => on(name, 48));
    return {
      back: [
        sky(frame),
        hill(
          [
            [-20, -330],
            [260, -430],
            [560, -340],
            [820, -440],
            [1020, -350],
          ],
          -200,
          mix('#8FC0B0', skyNow().low, 0.4),
        ),
        at(F.pavilion({ width: 110 }), 740, -384),
        at(tree({ size: 0.9, colour: '#F2A25A' }), 200, -270),
        flagstones(frame, light(stones, 0.1)),
        sunshine({ up: 0, down: frame.down }, { from: 200, to: 700 }),
      ],
      furniture: {
        ...Object.fromEntries(
          Array.from({ length: count }, (_, i) => {
            // The empty object keeps the destructuring from throwing when `count` goes past the
            // list; sign and colour are then undefined.
            const { sign, colour } = SHOPS[i] ?? {};
            // `??` falls back on a missing sign but keeps an empty string. Height and roof colour
            // alternate by parity, 290 and 316, so that neighbours differ.
            const shop = F.oldShop({
              width: step,
              height: 290 + (i % 2) * 26,
              colour,
              sign: signs[i] ?? sign,
              goods: wares(i),
              leaf: leaf(`shop${i + 1}`, 'open'),
              roof: i % 2 ? '#5F6E98' : '#6E7FA8',
            });
            return [`shop${i + 1}`, at(shop, (i + 0.5) * step, 4)];
          }),
        ),
        lanternLeft: at(lantern({ size: 52 }), step, -238),
        lanternRight: at(lantern({ size: 52 }), WIDTH - step, -238),
        bench: at(F.bench({ width: 190 }), 500, 78),
      },
      things: strewn({
        cat: ['cat', 70, 330, -366],
        swallow: ['nest-with-eggs', 52, 500, -226],
        pigeon: ['dove', 46, 860, -370],
        kite: ['kite', 70, 480, -420, 14],
        barrow: ['shopping-cart', 100, 110, 110],
        tea: ['fluent:teapot', 50, 470, 20],
        fan: ['folding-hand-fan', 50, 540, 20],
        crane: ['flamingo', 110, 800, 96],
        drum: ['long-drum', 84, 920, 110],
        dog: ['dog', 78, 250, 200],
        bun: ['dumpling', 40, 330, 220],
        umbrella: ['umbrella', 88, 660, 190],
        rooster: ['rooster', -74, 420, 200],
        mask: ['performing-arts', 60, 760, 222],
        coin: ['coin', 36, 560, 226],
        scroll: ['scroll', 60, 130, 222, 8],
        lionHead: ['lion', 70, 900, 226],
        yoyo: ['yo-yo', 44, 480, 238],
        snail: ['snail', 40, 210, 238],
        leaf: ['maple-leaf', 40, 620, 238],
      }),
      lights: [
        at(glow(120, '#FF9B5C'), step, -200),
        at(glow(120, '#FF9B5C'), WIDTH - step, -200),
        ...Array.from({ length: count }, (_, i) => at(glow(130, '#FFC470'), (i + 0.5) * step, -100)),
      ],
    };
  },
};

export default { oldStreet };
