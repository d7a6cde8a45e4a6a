/** The moves that place the pieces of a strip. */
import type { Node } from '../../engine/scene/Node.ts';
import type { XY } from '../../engine/scene/prefab.ts';
import { depends, type LevelTexts, type Move, type Solution, wait } from '../contract.ts';
import { carry, SCROLL } from '../hands/pull.ts';
import { type Sits, sittersLast } from './Sitters.ts';

/** Pulls a piece out of a strip onto the spot of its name, or onto another one, after bringing that into sight. */
export const pullPiece = (id: string, spots: string, spot = id, looks = 4): Move =>
  depends((level) => {
    const cards = level.find('move')?.children.filter((one) => one.active);
    const cell = cards?.find((one) => one.child('piece')?.children[0]?.key.split(',')[0] === id);
    const names = cell?.child('piece')?.children[0]?.key.split(',') ?? [];
    const all = level.find(spots)?.children ?? [];
    // Another piece may lie there already.
    const target =
      all.find((one) => one.key === spot && (spots !== 'bg' || spot !== id || !one.active)) ??
      all.find((one) => names.includes(one.key) && !one.active);
    const again = (left = looks) => pullPiece(id, spots, spot, left);
    const shown = target && looks > 0 && show(level, target, () => again(looks - 1));
    return shown || carry(level, cell, target, undefined, again);
  });

/** Moves the board of a strip until a spot is well inside its window. */
function show(level: Node, target: Node, again: () => Move): readonly Move[] | undefined {
  const window = level.find('seat') ?? level.find('imgParentNode');
  if (!window) return undefined;
  const at = window.toLocal(target.toWorld());
  const way = (place: number, half: number) => {
    const need = Math.max(Math.min(place, half), -half) - place;
    return Math.max(Math.min(need, SCROLL), -SCROLL);
  };
  const [dx, dy] = [way(at.x, window.width / 2 - 60), way(at.y, window.height / 2 - 70)];
  if (Math.abs(dx) + Math.abs(dy) < 2) return undefined;
  const through: XY[] = [
    [-dx / 2, -dy / 2],
    [dx / 2, dy / 2],
  ];
  return [{ do: 'path', on: window.key, through, seconds: 0.3 }, wait(0.1), again()];
}

/** Puts every piece onto its spot, in the order of the tips. With `wrong`, a piece on another one's spot three times loses. */
export const stripSolution = ({ tips }: LevelTexts, wrong?: readonly [piece: string, spot: string]): Solution => ({
  win: tips.map(({ id }) => pullPiece(id, 'bg')),
  ...(wrong && { lose: [[1, 2, 3].map(() => pullPiece(wrong[0], 'bg', wrong[1]))] }),
});

/**
 * Puts every piece into its place, where a place takes several, or each onto its own spot of a group; in the order of
 * the tips, but those who `sits` in wrong places last.
 */
export const rankSolution = (
  { tips }: LevelTexts,
  places: Readonly<Record<string, readonly number[]>>,
  kind: 'places' | 'groups' = 'places',
  sits?: Sits,
): Solution => {
  const all = Object.entries(places);
  const moves = tips.flatMap(({ id }): [place: string, piece: string | number][] => {
    const whole = all.find(([place]) => id === `place${place}`);
    if (whole) return whole[1].map((piece) => [whole[0], piece]);
    return [[all.find(([, pieces]) => pieces.includes(Number(id)))?.[0] ?? '', id]];
  });
  return {
    win: sittersLast(moves, sits, ([, piece]) => piece).map(([place, piece]) =>
      kind === 'groups' ? pullPiece(String(piece), 'bg') : pullPiece(String(piece), 'areaLayer', place),
    ),
  };
};
