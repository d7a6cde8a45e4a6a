/** The scene of a photo to be put right: people before a camera, the bar of their content above them, and the flash. */

import type { ComponentClass } from '../../engine/scene/Component.ts';
import { has, label, mask, node, type Prefab, ref, shape, sprite } from '../../engine/scene/prefab.ts';
import { doubleFingerScaleCtl } from '../hands/doubleFingerScaleCtl.ts';
import { TAP_ROOM } from '../hands/Hands.ts';
import { innocentNames } from '../hands/innocent.ts';
import { card, cardList } from '../level/cards.ts';
import { backdrop, type LevelFolder, type LevelParts, levelScene, wide } from '../level/levelScene.ts';
import { FixSceneLevel } from './FixSceneLevel.ts';
import { TimedStepLevel } from './TimedStepLevel.ts';
import { ToolsLevel } from './ToolsLevel.ts';

export interface PhotoScene<Level extends FixSceneLevel = FixSceneLevel> extends LevelFolder<Level> {
  /** People and things above the background 'bg', and the bubbles; places count from the screen's middle, y up. */
  people: readonly Prefab[];
  /** What looks as if it mattered: the line of its name says why not, to a finger and to whatever is dropped on it. */
  innocent?: readonly Prefab[];
  /** What the bar measures. */
  caption?: string;
  /** Players may zoom into the picture, and move it then. */
  zooms?: boolean;
  /** No photo is taken: there is no camera's frame. */
  plain?: boolean;
  /** Words on the button 'touch1', which calls somebody in to judge. */
  judge?: string;
  /** Pictures of the tools in the list below, in their order. */
  tools?: readonly string[];
}

const BAR = 414;
const INK = { colour: '#3D2436', width: 9 };
const OUTLINED = { weight: 900, outline: { colour: '#FFFFFF', width: 8 } } as const;

export const photoScene = (scene: PhotoScene): Prefab => pictured(FixSceneLevel, scene);

export interface TimedScene extends PhotoScene<TimedStepLevel> {
  /** Words over the picture: the seconds run once they have been tapped, not from the first touch of a thing. */
  cover?: string;
}

/** The same for repairs that have seconds of their own. */
export const timedScene = ({ cover, above = [], ...scene }: TimedScene): Prefab =>
  pictured(TimedStepLevel, { ...scene, above: [...above, ...(cover ? [startCover(cover)] : [])] });

const startCover = (words: string): Prefab =>
  node(
    'startNode',
    { size: [1200, 1900], z: 600, blocks: true },
    sprite('startDim', { picture: 'common/ink', size: [1200, 1900], opacity: 20, inner: true }),
    label('startWords', words, {
      at: [0, -196],
      fontSize: 50,
      colour: '#FFFFFF',
      inner: true,
      weight: 900,
      outline: INK,
    }),
  );

/** The same with a list of tools. */
export const toolScene = (scene: PhotoScene<ToolsLevel>): Prefab => pictured(ToolsLevel, { plain: true, ...scene });

function pictured<Level extends FixSceneLevel>(
  type: ComponentClass<Level>,
  {
    people: own,
    innocent = [],
    caption = '满意度：',
    zooms,
    plain,
    judge,
    tools,
    above = [],
    ...folder
  }: PhotoScene<Level>,
): Prefab {
  const people = [...innocent, ...own];
  const props = { innocent: innocentNames(innocent) };
  const flash = sprite('flash', { picture: 'common/white', size: [1200, 1900], active: false, z: 700 });
  return levelScene(
    { type, ...folder, props, above: [...above, flash] } as unknown as LevelParts<Level>,
    ...(zooms ? [closeView(people)] : [backdrop(), ...(plain ? [] : [viewfinder()]), ...people]),
    ...(zooms && !plain ? [viewfinder()] : []),
    shape('line', { active: false, z: 6 }, (pen) => pen.rect(0, -3, 130, 6, 3).fill('#FFFFFF', 0.8)),
    label('lblTime', '', { at: [0, 470], fontSize: 26 }),
    sprite('bar', { picture: 'common/bar', at: [30, BAR], size: [420, 50], inner: true }),
    mask(
      'progressMask',
      { at: [-170, BAR], size: [0, 34], anchor: [0, 0.5], radius: 17 },
      sprite('progressFill', { picture: 'common/bar-green', at: [200, 0], size: [400, 34], inner: true }),
    ),
    ...(judge ? [caller(judge)] : []),
    ...(tools ? toolList(tools) : []),
    label('satisfied', caption, { at: [-242, BAR], fontSize: 28, inner: true, ...OUTLINED }),
    label('labProgress', '', {
      at: [30, BAR],
      fontSize: 26,
      weight: 900,
      colour: '#FFFFFF',
      outline: { colour: '#3D2436', width: 7 },
    }),
  );
}

/** At its own size the picture fills the screen and stays where it is. */
const closeView = (people: readonly Prefab[]): Prefab =>
  mask(
    'imgParentNode',
    { size: [750, 1750] },
    [has(doubleFingerScaleCtl, { map: ref('imgNode'), defaultScaling: 1, moveOffset: TAP_ROOM }), ...wide()],
    node('imgNode', { size: [750, 1334] }, backdrop(), ...people),
  );

const toolList = (tools: readonly string[]): Prefab[] => [
  ...cardList('scrollView', { at: [0, -390], height: 146 }),
  node('pres', { active: false }, card('pre_listItem', [108, 130], { icon: 80, fontSize: 24 })),
  // Rules speak of the tools by the names of these.
  node('itemImageList', { active: false }, ...tools.map((id) => sprite(`${id}=${id}`))),
  node('moveLayer', { z: 50 }),
];

const caller = (words: string): Prefab =>
  sprite(
    'touch1',
    { picture: 'common/answer', at: [312, BAR], size: [116, 70] },
    label('call', words, { at: [0, 4], fontSize: 27, weight: 900, colour: '#3D2436', inner: true }),
  );

/** What the photographer sees: four corners. */
const viewfinder = (): Prefab =>
  shape('shoot', {}, (pen) => {
    for (const x of [-1, 1])
      for (const y of [-1, 1]) {
        const [cx, cy] = [x * 346, y * 392 - 20];
        pen.rect(cx - (x > 0 ? 70 : 0), cy - 4, 70, 8).fill('#FFFFFF');
        pen.rect(cx - 4, cy - (y > 0 ? 70 : 0), 8, 70).fill('#FFFFFF');
      }
  });
