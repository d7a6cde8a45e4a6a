/** Where the doors of each floor are, from the yard up. */
export default [
  [-290, 290],
  [-290, 290],
  [-280, 0, 280],
  [-280, 0, 280],
  [-300, -100, 100, 300],
] as const satisfies readonly (readonly number[])[];
