/** What every level's scene has: its root, the strip for spoken lines, the marks of its end, the frame of a picture, and the people in it. */

import { figure } from '../../engine/parts/prefabs.ts';
import { Spot } from '../../engine/parts/Spot.ts';
import { Widget } from '../../engine/parts/Widget.ts';
import type { ComponentClass, Props } from '../../engine/scene/Component.ts';
import { has, label, type NodeOptions, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { Breathe } from '../../framework/component/Breathe.ts';
import type { LevelTexts, SpeakerName } from '../contract.ts';
import { Bubble } from '../telling/Bubble.ts';
import { InWindow } from '../telling/InWindow.ts';
import type { BrainLevelBase } from './BrainLevelBase.ts';
import { nameOf } from './people.ts';

/** What a level's `index.ts` exports: the options of its template, or a class with code of its own. */
export type Playing<Level extends BrainLevelBase> = ComponentClass<Level> | OptionsOf<Level>;
type OptionsOf<Level> = Level extends { options: infer Options } ? Options : never;

/** The options that a level is made of; nothing for one with code of its own. */
export const optionsOf = <Level extends BrainLevelBase>(level: Playing<Level>): OptionsOf<Level> | undefined =>
  typeof level === 'function' ? undefined : level;

/** What every scene builder takes. */
export interface LevelFolder<Level extends BrainLevelBase> {
  id: number;
  level: Playing<Level>;
  texts: LevelTexts;
  /** Remote folder where it is not the stage's own. */
  folder?: string | undefined;
  /** Layers above the whole level: close-ups. */
  above?: readonly Prefab[] | undefined;
  /** Things lie above or below the picture's window: it can be moved up and down, too. */
  tall?: boolean | undefined;
  /** Where right or wrong is told; at the upper edge, where nobody's face is, when left out. */
  mark?: XY | undefined;
}

export type LevelParts<Level extends BrainLevelBase> = LevelFolder<Level> & {
  /** Further properties of the level. */
  props?: Props<Level>;
} & (
    | { type: ComponentClass<Level> }
    // A class of its own needs no template.
    | { type?: undefined; level: ComponentClass<Level> }
  );

/** A level's prefab. What follows the options is its picture. */
export function levelScene<Level extends BrainLevelBase>(
  { id, type, level, texts, folder = '', props, mark, above = [] }: LevelParts<Level>,
  ...things: Prefab[]
): Prefab {
  const own = { levelID: id, texts, folder, marksMove: !mark, ...props } as Props<Level>;
  const played =
    typeof level === 'function'
      ? has(level as ComponentClass<Level>, own)
      : type && has(type, { ...own, options: level });
  return node(
    `kelta_vok_level${id}`,
    { size: [750, 1334] },
    played ? [played] : [],
    node('game', { size: [750, 1334] }, ...things),
    ...above,
    speechStrip(),
    sprite('c.dg=dg', { at: mark ?? [0, 350], z: 999, active: false }),
    sprite('c.cw=cw', { at: mark ?? [0, 350], z: 999, active: false }),
  );
}

/** The bubble that takes the task line's place while somebody speaks. */
const speechStrip = (): Prefab =>
  sprite(
    'msg',
    { at: [0, 508], size: [726, 84], picture: 'common/bubble', active: false, z: 900 },
    label('text', '', { size: [680, 70], fontSize: 36, inner: true }),
  );

/** What grows with the game's column. */
export const wide = () => [has(Widget, { fill: 'column' })];

/** Ink lines around the part of the screen between task line and list, and the wood below. */
export const framed = (...picture: Prefab[]): Prefab[] => framedTo(-245, ...picture);

/** The same down to another height. */
export const framedTo = (foot: number, ...picture: Prefab[]): Prefab[] => [
  sprite(
    'shelf',
    { picture: 'common/wood-light', at: [0, (foot - 715) / 2], size: [750, 715 + foot], inner: true },
    wide(),
  ),
  ...picture,
  sprite('line-top', { picture: 'common/ink', at: [0, 455], size: [750, 8], inner: true }, wide()),
  sprite('line-foot', { picture: 'common/ink', at: [0, foot], size: [750, 8], inner: true }, wide()),
];

/** The picture behind a full scene. */
export const backdrop = (): Prefab => sprite('bg=bg', { size: [1000, 1750] });

/** Somebody sits at `at` with `by: 'lap'`, hangs there with `by: 'rightHand'`; without it that is where the feet are. */
export interface FigureOptions extends NodeOptions {
  by?: string;
}

/** A figure of the level's own folder: 'girl' shows the asset 'girl', 'fire=sk_fire' the asset 'fire'. What is on it follows: `areaOn('scar', 'face')`. */
export const actor = (name: string, at: XY, options: FigureOptions = {}, ...on: Prefab[]): Prefab =>
  figure(name.includes('=') ? name : `${name}=${name}`, { at, ...options }, ...on);

/** A touch area on a part of a figure, in any pose: 'face', 'leftHand', 'pocket', 'rightKnee' … */
export const areaOn = (name: string, part: string, ...more: Prefab[]): Prefab =>
  node(name, {}, [has(Spot, { part })], ...more);

/**
 * Somebody whose parts are touched one by one: `poser('p3', 'nuo', [0, -300], ['head', 'leftArm'])` shows the figure 'nuo' as 'p3',
 * with the touch areas 'p3-head' and 'p3-leftArm' lying on those parts. Hands, pocket, chest and feet are places, too.
 * An area may have a name of its own: 'head=face_box'.
 */
export const poser = (
  name: string,
  picture: string,
  at: XY,
  parts: readonly string[],
  options: FigureOptions = {},
): Prefab =>
  figure(
    `${picture}=${name}`,
    { at, ...options },
    ...parts.map((area) => {
      const [part = area, own = `${name}-${part}`] = area.split('=');
      return areaOn(own, part);
    }),
  );

/** A bubble with its tail toward the speaker below, left or right. */
export function talkBubble(
  name: string,
  at: XY,
  tail: number,
  size: XY = [440, 118],
  words = 'text',
  { under = false } = {},
): Prefab {
  return node(name, { at, size, active: false, z: 20 }, [has(InWindow)], ...paper(tail, size, words, under ? 1 : -1));
}

/**
 * The bubble of a speaker: lines of that name are shown there, without a word in the rules. `under` is for whoever stands
 * before others: it hangs below the face, and covers nobody else's.
 */
export function bubbleOf(
  speaker: SpeakerName,
  at: XY,
  {
    tail = at[0] < 0 ? -60 : 60,
    size = [400, 92],
    name = `${speaker}说`,
    under = false,
  }: { tail?: number; size?: XY; name?: string; under?: boolean } = {},
): Prefab {
  return node(
    name,
    { at, size, active: false, z: 20 },
    [has(Bubble, { speaker: nameOf(speaker) }), has(InWindow)],
    ...paper(tail, size, 'text', under ? 1 : -1),
  );
}

const paper = (tail: number, size: XY, words = 'text', side = -1): Prefab[] => [
  sprite('bubble', { picture: 'common/bubble', size, inner: true }),
  sprite('tail', {
    picture: 'common/bubble-tail',
    at: [tail, side * (size[1] / 2 + 12)],
    scale: [tail < 0 ? -1 : 1, -side],
    inner: true,
  }),
  label(words, '', { size: [size[0] - 48, size[1] - 26], fontSize: 32, inner: true }),
];

/** Somebody who breathes, though drawn in parts; the node stands between the feet. */
export const breathing = (seconds = 2.4) => [has(Breathe, { width: 1, height: 0.985, seconds: seconds / 2 })];
