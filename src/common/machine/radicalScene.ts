/** The scene of a passage in pieces: the passage above, people below it, the pile, the tray, and a shelf for what waits. */

import { scroll } from '../../engine/parts/prefabs.ts';
import { label, node, type Prefab, sprite } from '../../engine/scene/prefab.ts';
import { actor, backdrop, type LevelParts, levelScene } from '../level/levelScene.ts';
import { COLUMNS } from './Passage.ts';
import type { RadicalLevel } from './RadicalLevel.ts';
import type { Spelling } from './spelling.ts';

/** Where tiles wait that were moved out of the tray. */
const SHELF = 72;

export interface RadicalSceneOptions extends Omit<LevelParts<RadicalLevel>, 'props' | 'above'> {
  spelling: Spelling;
  /** Deals the parts in the passage's order. */
  orderRandom?: boolean;
  /** Colours of characters that are missing, and of those that are there. */
  colours?: readonly [pale: string, ink: string];
  /** Who and what is seen between the passage and the tiles, from y 250 down to 0; the tiles lie over what is below. */
  people?: readonly Prefab[];
  /** How much lower the tiles lie, so that more is seen of them. */
  lower?: number;
  /** Pictures over everything, as `lastScene` makes them. */
  last?: readonly Prefab[];
  /** The sheet's own picture, where it is no paper. */
  sheet?: string;
}

export function radicalScene(options: RadicalSceneOptions): Prefab {
  const {
    spelling,
    orderRandom = false,
    colours = ['#DCCBA6', '#000000'],
    people = [],
    lower = 0,
    last = [],
    sheet,
    ...folder
  } = options;
  const { passage, rows, radicals } = spelling;
  return levelScene<RadicalLevel>(
    {
      ...folder,
      props: { text: passage, configuration: JSON.stringify(rows), orderRandom, ink: colours[1] },
      above: [
        sprite(
          'TipsEffect',
          { at: [0, 508], size: [726, 84], picture: 'common/bubble', active: false, z: 901 },
          label('text', '', { size: [680, 70], fontSize: 36, inner: true }),
        ),
        ...last,
      ],
    },
    backdrop(),
    node(
      'Panel',
      { at: [0, 346], size: [696, 184], z: 5 },
      sprite(sheet ? `${sheet}=Background` : 'Background', {
        ...(!sheet && { picture: 'common/relationship.bg' }),
        size: [696, 184],
      }),
      scroll('ScrollView', {
        size: [660, 136],
        content: 'List',
        scroll: { way: 'vertical' },
        layout: { way: 'grid', columns: COLUMNS, rowSpacing: 12 },
      }),
    ),
    ...people,
    node('Group', { at: [0, -lower] }),
    // Only there while something waits on it.
    sprite(
      'board',
      { picture: 'common/tray', at: [0, SHELF], size: [382, 112], active: false, z: 6 },
      ...[-120, 0, 120].map((x) =>
        sprite('place', { picture: 'common/slot-empty', at: [x, 0], size: [100, 96], inner: true }),
      ),
    ),
    node('Staging', { at: [0, SHELF], z: 7 }),
    sprite('box', { picture: 'common/tray', at: [0, -372], size: [700, 122], inner: true }),
    node('Collection', { at: [0, -372] }),
    actor('effect', [0, -372], { active: false }),
    node(
      'pres',
      { active: false },
      sprite(
        'pre_tile',
        { picture: 'common/tile', size: [84, 85], active: false },
        sprite('Picture', { size: [62, 62], inner: true }),
      ),
      sprite(
        'pre_gap',
        { picture: 'common/tile', size: [54, 55], active: false },
        label('ask', '?', { at: [0, 3], size: [50, 50], fontSize: 38, weight: 900, colour: '#E8453C', inner: true }),
      ),
      label('pre_character', '', { size: [55, 56], fontSize: 46, weight: 900, colour: colours[0], active: false }),
    ),
    node('atlas', { active: false }, ...radicals.map((_, i) => sprite(`c${i + 1}=c${i + 1}`, { inner: true }))),
  );
}
