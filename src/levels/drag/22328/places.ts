/** Where on the climbing castle the grown-ups shelter: their feet, y up, and the children's beside them. */
const DECKS = [84, -120, -326] as const;
const BAYS = [-270, -90, 90, 270] as const;
const ROWS = [
  [1, 2, 3, 4],
  [5, 6, 7, 8],
  [11, 9, 10],
] as const;

/** The castle is four towers, none as high as the next: by how much each stands above the lowest. */
export const TOWERS = [0, 40, 8, 26] as const;

/** From a child to its grown-up. */
export const BESIDE = 70;
export const SCALE = 0.41;
/** A room of the castle, seen from the middle of the child that waits in it. */
export const ROOM = { left: -140, right: 40, bottom: -76, top: 129 } as const;
export const PLACES: readonly (readonly [id: number, at: readonly [number, number]])[] = ROWS.flatMap((ids, row) =>
  ids.map((id, i): [number, [number, number]] => [id, [(BAYS[i] ?? 0) + 50, (DECKS[row] ?? 0) + (TOWERS[i] ?? 0)]]),
);
