/** The player's calendar: which day a moment belongs to, by the clock on the wall. */

export interface Day {
  /** Grows from day to day, so that days can be compared. */
  order: number;
  /** Day of the month. */
  date: number;
}

/** The day of a moment given in milliseconds since the epoch. */
export function dayOf(moment: number): Day {
  const day = new Date(moment);
  return { order: (day.getFullYear() * 12 + day.getMonth()) * 31 + day.getDate(), date: day.getDate() };
}
