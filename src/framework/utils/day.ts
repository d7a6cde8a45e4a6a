/** The player's calendar: which day a moment belongs to, by the clock on the wall. */

const calendar = new Intl.DateTimeFormat('en-US', { year: 'numeric', month: 'numeric', day: 'numeric' });

export interface Day {
  /** Grows from day to day, so that days can be compared. */
  order: number;
  /** Day of the month. */
  date: number;
}

/** The day of a moment given in milliseconds since the epoch. */
export function dayOf(moment: number): Day {
  const part = { year: 0, month: 0, day: 0 };
  for (const { type, value } of calendar.formatToParts(moment)) if (type in part) part[type as 'day'] = Number(value);
  return { order: (part.year * 12 + part.month) * 31 + part.day, date: part.day };
}
