/*
 * Plays the spelling level by asking the level's own component which tiles match, then tapping
 * them where they lie.
 */
import { depends, type Move, type Solution, tap, wait } from '../../../common/contract.ts';
import type { RadicalLevel } from '../../../common/machine/RadicalLevel.ts';
import type { Node } from '../../../engine/scene/Node.ts';

const tapTile = (tile: Node): Move => tap(tile.parent?.key ?? '', { at: [tile.x, tile.y] });

/** Finishes what the tray holds, else takes two tiles that belong together, else one from the shelf. */
const step = depends((level) => {
  const radicals = level.components[0] as RadicalLevel;
  const tray = level.find('Collection')?.children ?? [];
  // The tray comes first, so that a waiting tile is completed before new ones are taken.
  for (const { name } of tray) {
    const [partner] = radicals.getGroupCanMixNode(Number(name));
    if (partner) return [tapTile(partner)];
  }
  const pair = radicals.getGroupCanMixNode();
  return (pair.length ? pair : (level.find('Staging')?.children.slice(0, 1) ?? [])).map(tapTile);
});

/**
 * A round that finds no tile adds no tap, just its wait.
 */
export default { win: Array.from({ length: 30 }, () => [step, wait(1.2)]).flat() } satisfies Solution;
