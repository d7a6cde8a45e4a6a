/** The card of a stage. */
import { has, label, node, type Prefab, ref, shape, sprite } from '../../../engine/scene/prefab.ts';
import { face, INK, whiteLabel } from '../../../framework/base/look.ts';
import { Sway } from '../../../framework/component/Sway.ts';
import { StageItem } from './StageItem.ts';

/**
 * Builds the card of a stage as a prefab whose inner nodes carry the names that StageItem holds as
 * fields. The signs that depend on the stage start inactive, the title empty and the picture
 * without a source, because StageItem.initView fills them in once it is given a row.
 */
const COLOURS = ['orange', 'pink', 'purple', 'blue', 'green', 'orange'] as const;
const SIZE = [322, 250] as const;
const PICTURE = { at: [0, 25], size: [302, 180] } as const;

const badge = (name: 'new' | 'hot' | 'terror'): Prefab =>
  node(
    name,
    { at: [147, 113], angle: 8, active: false },
    sprite('badge', { picture: `badge-${name}` }, [has(Sway, { degrees: 4, seconds: 1.2 })]),
  );

/**
 * Each name is a field of StageItem and also the name of a node below, the three badges included,
 * so a rename has to be made on both sides.
 */
const parts = ['title', 'img', 'lock', 'alreadyPlay', 'new', 'hot', 'terror', 'limitedCoin'] as const;
const refs = Object.fromEntries(parts.map((name) => [name, ref(name)]));

/** Frames take their colours in turn. */
export function stageItem(place: number): Prefab {
  // The remainder wraps round: places 5 and 6 are both orange, as the last and the first of the
  // list, and place 7 is pink. Only an index outside the list, as from place -1, reaches the
  // fallback.
  const colour = COLOURS[place % COLOURS.length] ?? 'orange';
  return node(
    `StageItem${place}`,
    { size: SIZE },
    [has(StageItem, refs)],
    sprite('img', PICTURE),
    node(
      'lock',
      { at: [0, 25], active: false },
      shape('shade', {}, (pen) => pen.rect(-151, -90, 302, 180).fill(INK, 0.3)),
      sprite('padlock', { at: [115, -52], picture: 'lock', scale: 0.7 }),
    ),
    face('frame', `card-${colour}`, SIZE),
    whiteLabel('title', '', colour, { at: [0, -92], size: [290, 54], fontSize: 30 }),
    badge('new'),
    badge('hot'),
    badge('terror'),
    node(
      'limitedCoin',
      { at: [0, -31], active: false },
      sprite('pill', { size: [116, 50], picture: 'pill', tint: 0xfff6e3 }),
      sprite('coin', { at: [-30, 0], picture: 'coin', scale: 0.66 }),
      label('price', 'x3', { at: [18, 0], fontSize: 28, weight: 900 }),
    ),
    sprite('alreadyPlay', { at: [115, -27], picture: 'done', active: false }),
  );
}

export default stageItem(0);
