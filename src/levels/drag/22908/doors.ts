/** Where the doors of each floor are, from the yard up. */
const DOORS = [
  [-290, 290],
  [-290, 290],
  [-280, 0, 280],
  [-280, 0, 280],
  [-300, -100, 100, 300],
] as const satisfies readonly (readonly number[])[];

export default DOORS;

/** The way of the news, from tin to tin: it goes up, down again, and only then to the top. */
export const ROUTE = [101, 201, 301, 302, 202, 102, 303, 403, 402, 401, 501, 502, 503, 504] as const;

/** The foot of a door, y up, from its number. */
export const doorAt = (room: number): [x: number, y: number] => {
  const floor = Math.floor(room / 100) - 1;
  return [DOORS[floor]?.[(room % 100) - 1] ?? 0, floor * 140];
};
