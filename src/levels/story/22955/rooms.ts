/** Where the twenty-four sleep: one season is seen at a time, and at the end the whole year. */

/** How much larger a room is drawn than in the tower of the whole year. */
export const ROOM = 1.8;
/** The last look: all floors at once. */
export const YEAR = 4;
/** Between roof and wall of a floor. */
export const HOUSE = [424, 360] as const;
/** Far enough to be out of sight. */
export const AWAY = 900;
const ATTIC = 0.72;
const TOWER = [208, 294, 380, 620, 706, 792];

/** Place and size of a room while this floor is seen. Whoever begins the next season has a window in the roof. */
export function roomAt(term: number, floor: number): readonly [x: number, y: number, scale: number] {
  const [season, nth] = [Math.floor(term / 6), term % 6];
  if (floor === YEAR) return [TOWER[nth] ?? 0, 222 + (3 - season) * 126, 1 / ROOM];
  if (season === floor + 1 && !nth) return [HOUSE[0] + 150, 236, ATTIC];
  return [HOUSE[0] + ((nth % 3) - 1) * 160, (nth < 3 ? 427 : 590) + (floor - season) * AWAY, 1];
}
