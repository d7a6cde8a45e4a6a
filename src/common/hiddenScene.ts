/** The scene of levels that count what they hide: a picture, a sum on its edge, and a list that fills with finds. */
import type { ComponentClass } from '../engine/scene/Component.ts';
import { label, node, type Prefab, sprite } from '../engine/scene/prefab.ts';
import type { BrainLevelBase } from './BrainLevelBase.ts';
import type { LevelTexts } from './contract.ts';
import { pictureWindow, slot } from './findScene.ts';
import { levelScene } from './levelScene.ts';
import { cardList } from './placeScene.ts';

export interface HiddenScene {
  id: number;
  type: ComponentClass<BrainLevelBase>;
  texts: LevelTexts;
  /** Finds by the names of their icons. */
  finds: readonly string[];
  /** Everything in the picture, above its background. */
  things: readonly Prefab[];
  /** Close-ups above the whole level. */
  above?: readonly Prefab[];
}

export function hiddenScene({ id, type, texts, finds, things, above = [] }: HiddenScene): Prefab {
  const map = node('imgNode', { size: [1000, 780] }, sprite('bg=bg', { size: [1000, 780] }), ...things);
  return levelScene(
    { id, type, texts, above },
    ...pictureWindow(map),
    sprite(
      'labTopNumInfo',
      { picture: 'common/counter', at: [0, -222], size: [250, 60] },
      label('sum', '', { size: [210, 44], fontSize: 30, weight: 900 }),
    ),
    ...cardList('nodeList', { at: [0, -358], height: 208 }, ...finds.map(() => slot([0, 0], [130, 160], 'labNum'))),
    node('pre_icons', { active: false }, ...finds.map((key) => sprite(`${key}=${key}`))),
    node('showPos', { at: [0, 60] }),
    node('itemFlyLayer', { z: 50 }),
    node(
      'numberEffect',
      { active: false, z: 60 },
      label('labNum', '', {
        fontSize: 76,
        weight: 900,
        colour: '#FFC93C',
        outline: { colour: '#3D2436', width: 14 },
      }),
    ),
  );
}
