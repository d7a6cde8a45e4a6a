/** The scene of somebody who asks: the bubble above, the shelves, the basket below, and a mark for each request. */

import { button } from '../../engine/parts/prefabs.ts';
import { label, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { innocentNames } from '../hands/innocent.ts';
import { type LevelFolder, levelScene, talkBubble } from '../level/levelScene.ts';
import { BasketLevel } from './BasketLevel.ts';

interface Shelves {
  /** Things on each. */
  row: number;
  /** Height of the uppermost things. */
  top: number;
  /** Distance between shelves. */
  step: number;
  /** Distance between things. */
  across: number;
  scale: number;
  /** Where their middle is, from that of the screen to the right. */
  middle: number;
}

export interface BasketScene extends LevelFolder<BasketLevel> {
  /** What lies on the shelves, six in a row; each has a picture of its name. */
  goods: readonly (string | number)[];
  /** Other shelves: `{ row: 9, top: -196, step: 108, across: 83, scale: 0.86 }`. */
  shelves?: Partial<Shelves>;
  /** What lies elsewhere: `{ 19: [228, -318] }`. */
  apart?: Readonly<Record<string, XY>>;
  /** Where the basket is. */
  basket?: XY;
  /** What looks as if it could be meant. The line of its name says why it is not. */
  innocent?: readonly Prefab[];
  /** Who asks, and what stands around. */
  scenery?: readonly Prefab[];
}

const SHELVES: Shelves = { row: 6, top: 216, step: 134, across: 118, scale: 1, middle: 0 };

/** The pictures 'basket' and 'again', a sign on the button that lets one hear the request again, belong to the level. */
export function basketScene(options: BasketScene): Prefab {
  const {
    goods,
    scenery = [],
    innocent = [],
    above = [],
    shelves,
    apart = {},
    basket = [0, -286],
    ...folder
  } = options;
  const { row, top, step, across, scale, middle } = { ...SHELVES, ...shelves };
  const { asks = [], AllTime = 0 } = typeof folder.level === 'function' ? {} : folder.level;
  const shelf = (i: number): XY => [middle + ((i % row) - (row - 1) / 2) * across, top - Math.floor(i / row) * step];
  const slot = (i: number): XY => [(i - (asks.length - 1) / 2) * Math.min(74, 700 / asks.length), 0];
  return levelScene(
    { type: BasketLevel, ...folder, above, props: { innocent: innocentNames(innocent) } },
    sprite('bg=back', { size: [1000, 1750] }),
    ...scenery,
    ...innocent,
    node('lan', { at: basket }, ...goods.map((id) => sprite(`${id}=in${id}`, { scale: 0.62 }))),
    sprite('basket=basketFront', { at: basket }),
    node('lan_box', { at: [basket[0], basket[1] + 16], size: [290, 190] }),
    node(
      'root',
      { at: [0, -422] },
      sprite('rootTray', { picture: 'common/tray', size: [Math.min(asks.length * 76 + 40, 740), 84], inner: true }),
      node(
        'root0',
        {},
        ...asks.map((_, i) =>
          sprite(
            `slot${i + 1}`,
            { picture: 'common/slot-empty', at: slot(i), size: [62, 62], inner: true },
            sprite('tick', { picture: 'common/done', scale: 0.8 }),
            sprite('cross', { picture: 'common/cw', scale: 0.4 }),
          ),
        ),
      ),
    ),
    talkBubble('tip', [52, 376], -200, [480, 104], 'tipLabel'),
    button('btn', { at: [330, 376], size: [88, 88] }, sprite('again=sign', { inner: true })),
    ...(AllTime ? [label('time', '', { at: [-256, -296], fontSize: 36, weight: 900 })] : []),
    node('bg', { z: 20 }, ...goods.map((id, i) => sprite(`${id}=${id}`, { at: apart[id] ?? shelf(i), scale }))),
  );
}
