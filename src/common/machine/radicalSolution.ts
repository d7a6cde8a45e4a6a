/** How a passage in pieces is put together again, whatever the pile deals. */
import type { Node } from '../../engine/scene/Node.ts';
import { depends, type Move, type Solution, tap, wait } from '../contract.ts';
import { untilOver } from '../level/moves.ts';
import type { RadicalLevel } from './RadicalLevel.ts';

const tapTile = (tile: Node): Move => tap(tile.parent?.key ?? '', { at: [tile.x, tile.y] });

/** Finishes what the tray holds, else takes two tiles that belong together, else one from the shelf, else one that lets a new one come. */
const step = depends((level) => {
  const radicals = level.components[0] as RadicalLevel;
  const tray = level.find('Collection')?.children ?? [];
  for (const { name } of tray) {
    const [partner] = radicals.getGroupCanMixNode(Number(name));
    if (partner) return [tapTile(partner)];
  }
  const pair = radicals.getGroupCanMixNode();
  const [waiting] = level.find('Staging')?.children ?? [];
  const [other] = (level.find('Group')?.children ?? []).filter(({ name }) => tray.every((one) => one.name !== name));
  return (pair.length ? pair : [waiting ?? other]).flatMap((tile) => (tile ? [tapTile(tile)] : []));
});

/** `first` moves one by one, then all that are left; `most` is enough for a passage as long as this one. */
export const radicalSolution = (first = 12, pause = 1.2, most?: number): Solution => {
  const moves = [step, wait(pause)];
  return { win: [...Array.from({ length: first }, () => moves).flat(), untilOver(moves, most)] };
};
