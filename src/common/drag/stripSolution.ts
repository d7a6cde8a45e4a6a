/** The moves that place all pieces of a strip. */
import type { LevelTexts, Solution } from '../contract.ts';
import { pullPiece } from '../level/moves.ts';

/** Puts every piece onto its spot, in the order of the tips. With `wrong`, a piece on another one's spot three times loses. */
export const stripSolution = ({ tips }: LevelTexts, wrong?: readonly [piece: string, spot: string]): Solution => ({
  win: tips.map(({ id }) => pullPiece(id, 'bg')),
  ...(wrong && { lose: [[1, 2, 3].map(() => pullPiece(wrong[0], 'bg', wrong[1]))] }),
});

/** Puts every piece into its place, where a place takes several, or each onto its own spot of a group; in the order of the tips. */
export const rankSolution = (
  { tips }: LevelTexts,
  places: Readonly<Record<string, readonly number[]>>,
  kind: 'places' | 'groups' = 'places',
): Solution => {
  const all = Object.entries(places);
  const into = (place: string, id: string | number) =>
    kind === 'groups' ? pullPiece(String(id), 'bg') : pullPiece(String(id), 'areaLayer', place);
  return {
    win: tips.flatMap(({ id }) => {
      const whole = all.find(([place]) => id === `place${place}`);
      if (whole) return whole[1].map((piece) => into(whole[0], piece));
      return into(all.find(([, pieces]) => pieces.includes(Number(id)))?.[0] ?? '', id);
    }),
  };
};
