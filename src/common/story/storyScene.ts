/** The scene of a story: several pictures in one window, a row for clues, choices, and the dark cover between the scenes. */

import { label, type NodeOptions, node, type Prefab, shape, sprite, type XY } from '../../engine/scene/prefab.ts';
import { innocentNames } from '../hands/innocent.ts';
import { areaOn, type LevelFolder, levelScene, optionsOf } from '../level/levelScene.ts';
import { closeUp, iconsOf, pictureWindow, slotRow, spot, thing } from '../level/window.ts';
import { StoryLevel } from './StoryLevel.ts';
import { waitingRow } from './StoryPeople.ts';
import { verdictBoard } from './StoryVerdict.ts';
import type { StoryOptions } from './storyData.ts';

export interface StoryParts extends LevelFolder<StoryLevel> {
  /** Each scene shows its own background, 'bg' and its name, and what is in it. */
  scenes: Readonly<Record<string, readonly Prefab[]>>;
  /** What looks as if it mattered, by its scene: the line of its name says why not. */
  innocent?: Readonly<Record<string, readonly Prefab[]>>;
  /** Scenes that show another one's background: `{ second: 'first' }`. */
  backs?: Readonly<Record<string, string>>;
  /** Places for clues, where they do not follow from the level's options: the most that one scene has. */
  slots?: number;
  /** Pictures of clues by their ids, where they do not follow from the options. */
  icons?: readonly string[];
  /** Name of the node that holds the scenes. */
  holder?: string;
  /** Choices that several scenes share, clock, counters. */
  more?: readonly Prefab[];
}

export function storyScene({
  scenes,
  innocent = {},
  backs = {},
  slots,
  icons,
  holder = 'scenes',
  more = [],
  above = [],
  ...folder
}: StoryParts): Prefab {
  const options = optionsOf(folder.level);
  const told = Object.values(options?.scenes ?? {});
  const clues = cluesOf(options);
  const people = [...new Set(told.flatMap((scene) => Object.keys(scene.people ?? {})))];
  const verdicts = told.flatMap(({ verdict }) => (verdict ? [verdict] : []));
  const map = node(
    holder,
    { size: [1000, 780] },
    ...Object.entries(scenes).map(([name, things]) =>
      node(
        name,
        {},
        sprite(`bg${backs[name] ?? name}=bg`, { size: [1000, 780] }),
        ...(innocent[name] ?? []),
        ...things,
      ),
    ),
  );
  const cover = sprite(
    'transition',
    { picture: 'common/ink', size: [1400, 2400], active: false, z: 600 },
    label('text', '', { at: [0, 220], size: [620, 300], fontSize: 42, weight: 900, colour: '#FFF6E3', inner: true }),
  );
  return levelScene(
    {
      type: StoryLevel,
      ...folder,
      props: { innocent: innocentNames(Object.values(innocent).flat()) },
      above: [...above, cover],
    },
    ...pictureWindow(map, undefined, { sideways: !folder.tall }),
    slotRow(slots ?? Math.max(0, ...clues.map((ids) => ids.length))),
    iconsOf(icons ?? [...new Set([...clues.flat(), ...verdicts.flatMap((one) => one.options)])]),
    ...(people.length ? [waitingRow(people)] : []),
    ...verdicts.flatMap(verdictBoard),
    ...more,
  );
}

/** Ids of the clues of each scene. */
const cluesOf = (options?: StoryOptions): string[][] =>
  Object.values(options?.scenes ?? {}).map(({ clues = {} }) =>
    Object.values(clues).map((clue) => (typeof clue === 'string' ? clue : clue.id)),
  );

/** The highlight that flashes when a thing is found. */
export const highlight = (width: number, height = width): Prefab =>
  shape('choose', { active: false, inner: true }, (pen) => {
    pen.ellipse(0, 0, width / 2, height / 2).stroke('#FFFFFF', 15);
    pen.ellipse(0, 0, width / 2, height / 2).stroke('#FF5C6A', 8);
  });

/** A thing to find in a scene, measured as `spot` does: its picture or the size of its touch area, and how wide the highlight is. */
export const clue = (
  name: string,
  x: number,
  y: number,
  look: string | XY,
  size = 110,
  options: NodeOptions = {},
): Prefab => thing(name, spot(x, y), look, options, highlight(size));

/** A clue on somebody, on the part that bears or holds it: `actor('cook', at, {}, clueOn('scar', 'face'), clueOn('hammer', 'rightHand'))`. */
export const clueOn = (name: string, part: string, size = 110): Prefab => areaOn(name, part, highlight(size));

/** A picture held up before the scene once something shows it: nothing else can be touched before it has been put away. */
export const heldUp = (name: string, picture: string): Prefab =>
  closeUp(name, sprite(`${picture}=picture`, { inner: true }));

/** A choice with words on it. */
export const choice = (name: string, at: XY, text = '', size: XY = [330, 92]): Prefab =>
  sprite(
    name,
    { picture: 'common/answer', at, size, active: false },
    label('lbl', text, { at: [0, 4], size: [size[0] - 44, 64], fontSize: 34, inner: true }),
  );

/** Two of them side by side, each with its words. */
export const either = (one: readonly [string, string], other: readonly [string, string]): Prefab[] => [
  choice(one[0], spot(330, 640), one[1]),
  choice(other[0], spot(670, 640), other[1]),
];

/** A small plate on the picture's lower edge that counts what was found; empty while there is nothing to count. */
export const counter = (name: string, y = -218): Prefab =>
  label(name, '', {
    at: [0, y],
    size: [420, 44],
    fontSize: 30,
    weight: 900,
    colour: '#FFFFFF',
    outline: { colour: '#3D2436', width: 8 },
  });
