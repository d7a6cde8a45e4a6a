/** How a passage in pieces is put together again, whatever the pile deals. */
import type { Node } from '../../engine/scene/Node.ts';
import { depends, type Move, type Solution, tap, wait } from '../contract.ts';
import { untilOver } from '../level/moves.ts';
import type { RadicalLevel } from './RadicalLevel.ts';
import type { CharacterRow } from './radicals.ts';

const tapTile = (tile: Node): Move => tap(tile.parent?.key ?? '', { at: [tile.x, tile.y] });

/** Two tiles of the pile that make what would fit as well: everybody tries that first. */
const temptation = ({ configuration }: RadicalLevel, pile: readonly Node[]): Node[] => {
  for (const { c1, c2, instead } of JSON.parse(configuration) as CharacterRow[]) {
    const first = instead && pile.find(({ name }) => name === String(c1));
    const second = pile.find((tile) => tile !== first && tile.name === String(c2));
    if (first && second) return [first, second];
  }
  return [];
};

/** Finishes what the tray holds, else takes two tiles that belong together, else one from the shelf, else one that lets a new one come. */
const step = (isTempted: boolean) =>
  depends((level) => {
    const radicals = level.components[0] as RadicalLevel;
    const tray = level.find('Collection')?.children ?? [];
    const pile = level.find('Group')?.children ?? [];
    for (const { name } of tray) {
      const [partner] = radicals.getGroupCanMixNode(Number(name));
      if (partner) return [tapTile(partner)];
    }
    const tempting = isTempted && !tray.length ? temptation(radicals, pile) : [];
    const pair = tempting.length ? tempting : radicals.getGroupCanMixNode();
    const [waiting] = level.find('Staging')?.children ?? [];
    const [other] = pile.filter(({ name }) => tray.every((one) => one.name !== name));
    return (pair.length ? pair : [waiting ?? other]).flatMap((tile) => (tile ? [tapTile(tile)] : []));
  });

/** `first` moves one by one, then all that are left; `most` is enough for a passage as long as this one. */
export const radicalSolution = (first = 12, pause = 1.2, most?: number): Solution => {
  const tried = Array.from({ length: first }, () => [step(true), wait(pause)]).flat();
  return { win: [...tried, untilOver([step(false), wait(pause)], most)] };
};
