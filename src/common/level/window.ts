/** The picture of a level: its window, places and things in it, close-ups above it, and the row of places below. */
import type { Props } from '../../engine/scene/Component.ts';
import {
  has,
  label,
  type More,
  mask,
  type NodeOptions,
  node,
  type Prefab,
  ref,
  type SpriteOptions,
  sprite,
  type XY,
} from '../../engine/scene/prefab.ts';
import { restOf } from '../../engine/tops.ts';
import { doubleFingerScaleCtl } from '../hands/doubleFingerScaleCtl.ts';
import { TAP_ROOM } from '../hands/Hands.ts';
import { CloseUp } from '../telling/CloseUp.ts';
import { framed, wide } from './levelScene.ts';

/** A place measured in the background's own drawing: from its upper left corner, y down. */
export const spot = (x: number, y: number): XY => [x - 500, 390 - y];

/** The same for a place that may be on something. */
export const spotOf = (place: readonly [x: number, y: number, ...unknown[]]): XY =>
  restOf(place) ? (place as unknown as XY) : spot(place[0], place[1]);

/**
 * A thing by its middle: `thing('cup', at, { angle: 8 })` shows the picture of that name, `thing('mug', at, 'cup')` another one,
 * `thing('mug', at, [90, 80])` none: a plain touch area over something painted.
 */
export function thing(name: string, at: XY, options?: NodeOptions): Prefab;
export function thing(name: string, at: XY, look: string | XY, options?: NodeOptions, ...more: Prefab[]): Prefab;
export function thing(name: string, at: XY, look: string | XY | NodeOptions = name, options = {}, ...more: Prefab[]) {
  if (typeof look === 'string') return sprite(`${look}=${name}`, { at, ...options }, ...more);
  return isSize(look)
    ? node(name, { at, size: look, ...options }, ...more)
    : sprite(`${name}=${name}`, { at, ...look }, ...more);
}

const isSize = (look: XY | NodeOptions): look is XY => Array.isArray(look);

/** A picture on its foot: `at` is where its drawing has its origin. 'cup' is called so, 'cup=mug' is called mug. */
export const standing = (picture: string, at: XY, options: SpriteOptions = {}, ...more: More[]): Prefab =>
  sprite(picture.includes('=') ? picture : `${picture}=${picture}`, { at, ...options, ownOrigin: true }, ...more);

/** What is looked at from near: it grows before the picture, which shows dimly behind it, and closes when tapped beside it. */
export const closeUp = (name: string, ...pictures: Prefab[]): Prefab =>
  node(
    name,
    { size: [1200, 1900], active: false, z: 500, blocks: true },
    [has(CloseUp)],
    sprite('dim', { picture: 'common/ink', size: [1200, 1900], inner: true }),
    node(`${name}Near`, {}, ...pictures),
  );

/** The picture's window between task line and list, with its ink lines and the wood below; lower by a `head` above it. */
export const pictureWindow = (
  map: Prefab,
  name = 'imgParentNode',
  zoom: Pick<
    Props<doubleFingerScaleCtl>,
    'defaultScaling' | 'minScale' | 'maxScale' | 'startResetMapBool' | 'sideways'
  > = {},
  head = 0,
): Prefab[] =>
  framed(
    mask(
      name,
      { at: [0, 105 - head / 2], size: [750, 700 - head] },
      [has(doubleFingerScaleCtl, { map: ref(map.name), moveOffset: TAP_ROOM, ...zoom }), ...wide()],
      map,
    ),
  );

/** Places that fill with finds: two rows of five to eight, or one row. `priced` finds show what they are worth. */
export function slotRow(count: number, priced = false): Prefab {
  const perRow = count > 14 ? 8 : count > 12 ? 7 : count > 10 ? 6 : 5;
  const [pitch, width, height] =
    count > 12
      ? [716 / perRow, 700 / perRow - 8, 96]
      : count > 10
        ? [119, 106, 96]
        : count > 5
          ? [136, 120, 94]
          : [136, 120, 150];
  const rows = count > 10 ? [-305, -411] : count > 5 ? [-309, -412] : [-358];
  const inRow = Math.min(count, perRow);
  const places = Array.from({ length: count }, (_, i) => {
    const x = ((i % perRow) - (inRow - 1) / 2) * pitch;
    const { children, ...one } = slot([x, rows[Math.floor(i / perRow)] ?? 0], [width, height]);
    return { ...one, children: priced ? [...children, priceTag([width, height])] : children };
  });
  return node('answerLayoutNode', {}, ...places);
}

/** A hole in the wood that a find fills; `caption` names its label. */
export function slot(at: XY, [width, height]: XY, caption = 'lbl_name'): Prefab {
  const tall = height > 100;
  return sprite(
    'answerItemNode',
    { at, size: [width, height], picture: 'common/slot-empty', inner: true },
    sprite('found', { size: [width, height], picture: 'common/slot-found', active: false }),
    sprite('imgIcon', { at: [0, tall ? 18 : 10], size: tall ? [84, 84] : [54, 54] }),
    label(caption, '', {
      at: [0, tall ? -52 : -29],
      size: [width - 8, tall ? 30 : 24],
      fontSize: 21,
      fit: 'shrink',
    }),
  );
}

/** What a find was worth, at the upper edge of its place. */
const priceTag = ([width, height]: XY): Prefab =>
  label('lbl_price', '', {
    at: [width / 2 - 24, height / 2 - 14],
    fontSize: 22,
    weight: 900,
    colour: '#C8324A',
    outline: { colour: '#FFFFFF', width: 7 },
    active: false,
  });

/** Pictures that are copied into the places of the row. */
export const iconsOf = (ids: readonly string[], name = 'iconSpriteNodes'): Prefab =>
  node(name, { active: false }, ...ids.map((id) => sprite(`${id}=${id}`, { inner: true })));
