/** The scene of levels that are filled from a tray: a picture above, cards below. */

import { clamp } from '../../engine/core/geometry.ts';
import { figure } from '../../engine/parts/prefabs.ts';
import { Spot } from '../../engine/parts/Spot.ts';
import { has, node, type Prefab, place, sprite, type XY } from '../../engine/scene/prefab.ts';
import { innocentNames } from '../hands/innocent.ts';
import { card, cardList } from '../level/cards.ts';
import { actor, type LevelFolder, levelScene, talkBubble } from '../level/levelScene.ts';
import { iconsOf, pictureWindow, spot, spotOf } from '../level/window.ts';
import { PlaceListLevel } from './PlaceListLevel.ts';

/** Where a thing will stand, measured in the background's own drawing: from its upper left corner, y down. */
export type Stand = readonly [x: number, y: number, z?: number];

export interface PlaceOptions {
  at: Stand;
  /** The picture that stands there, where the card shows another one. */
  as?: string;
  /** That picture is a figure, and moves. */
  acts?: boolean;
  /** What stands there until then. */
  was?: string;
  scale?: number;
}
export type Place = Stand | PlaceOptions;

/** Somebody who is given things, with a side of the picture and a bubble. */
export interface Owner {
  /** Between the feet. */
  at: Stand;
  /** The figure; that of the owner's name when left out. */
  figure?: string;
  scale?: number;
  /** Things that are worn or held: looks of the figure. */
  wears?: readonly (number | string)[];
  /** Left and right end of the side on which things may be dropped; as far as the neighbours when left out. */
  side?: readonly [from: number, to: number];
  /** Comes only when steps show it, by the owner's name. */
  hidden?: boolean;
  /** Height of the bubble above the feet. */
  bubble?: number;
}

export interface PlaceScene extends LevelFolder<PlaceListLevel> {
  places?: Readonly<Record<string, Place>>;
  owners?: Readonly<Record<string, Owner>>;
  /** Between background and things, and before everything. */
  scenery?: readonly Prefab[];
  /** What looks as if it mattered: the line of its name says why not. */
  innocent?: readonly Prefab[];
  front?: readonly Prefab[];
}

const isStand = (place: Place): place is Stand => Array.isArray(place);

const WIDTH = 1000;
/** What a bubble may cover without being moved, and its size. */
const BUBBLES = [335, 665] as const;
const BUBBLE: XY = [320, 100];
/** What people say lies over whatever they were given. */
const WORDS = 60;

export function placeScene({
  places = {},
  owners = {},
  scenery = [],
  innocent = [],
  front = [],
  ...folder
}: PlaceScene): Prefab {
  const worn = Object.values(owners).flatMap(({ wears = [] }) => wears.map(String));
  const isFull = !hasCards(folder);
  const map = node(
    'imgNode',
    { size: [WIDTH, isFull ? 920 : 780] },
    // A full screen's picture has its floor where the usual one has it.
    sprite('bg=bg', isFull ? { at: spot(500, 408), size: [WIDTH, 1750] } : { size: [WIDTH, 780] }),
    ...scenery,
    ...innocent,
    ...Object.entries(places).flatMap(([key, place]) => placeOf(key, place)),
    ...Object.entries(owners).flatMap(([key, owner]) => ownerOf(key, owner, owner.side ?? sideOf(owner, owners))),
    ...front,
  );
  return levelScene(
    { type: PlaceListLevel, ...folder, props: { innocent: innocentNames(innocent) } },
    ...pictureWindow(map, undefined, { sideways: !folder.tall }),
    ...(isFull ? [] : trayOf([...Object.keys(places), ...worn])),
  );
}

/** Without things to place, those of the picture are moved themselves. */
const hasCards = ({ level }: Pick<PlaceScene, 'level'>): boolean =>
  typeof level === 'function' || Object.keys(level.items).length > 0;

const trayOf = (icons: readonly string[]): Prefab[] => [
  ...cardList('nodeList', { at: [0, -358], height: 208 }),
  node('pres', { active: false }, card('pre_listItem', [142, 176], { icon: 102, fontSize: 26 })),
  iconsOf(icons, 'icons'),
  node('moveLayer', { z: 50 }),
];

/** A place, and what stands there before: their names begin with `names`. */
export function placeOf(
  id: string,
  place: Place,
  names: readonly [place: string, before: string] = ['', 'part_'],
): Prefab[] {
  const { at: stand, as = id, acts, was, scale }: PlaceOptions = isStand(place) ? { at: place } : place;
  const key = names[0] + id;
  const [at, z] = [spotOf(stand), stand[2]];
  const stands = acts
    ? actor(`${as}=${key}`, at, { z, scale })
    : sprite(`${as}=${key}`, { at, z, scale, ownOrigin: true });
  return was ? [sprite(`${was}=${names[1]}${id}`, { at, z, scale, ownOrigin: true }), stands] : [stands];
}

/** As far as the middle between two neighbours. */
function sideOf({ at: [x] }: Owner, owners: Readonly<Record<string, Owner>>): XY {
  const others = Object.values(owners).map(({ at }) => at[0]);
  const left = Math.max(...others.filter((other) => other < x));
  const right = Math.min(...others.filter((other) => other > x));
  return [Number.isFinite(left) ? (left + x) / 2 : 0, Number.isFinite(right) ? (right + x) / 2 : WIDTH];
}

function ownerOf(
  key: string,
  { at: [x, y, z = 1], figure: picture = key, scale = 0.84, wears = [], hidden, bubble = scale * 410 + 88 }: Owner,
  [from, to]: XY,
): Prefab[] {
  const middle = clamp(x, ...BUBBLES);
  const tail = clamp(x - middle, -110, 110) || 20;
  const stands = node(
    key,
    { at: spot(x, y), z, active: !hidden },
    node('side', { at: [(from + to) / 2 - x, y - 390], size: [to - from, 780], inner: true }),
    figure(
      `${picture}=${picture === key ? 'figure' : picture}`,
      { scale },
      ...wears.map((part) => node(String(part), {}, [has(Spot, { part: String(part) })])),
    ),
  );
  const speaks = talkBubble('node_talk', [middle - x, Math.min(bubble, y - 130)], tail, BUBBLE);
  return [stands, node(`${key}_words`, { at: spot(x, y), z: WORDS }, place(speaks, 'node_talk', { inner: true }))];
}
