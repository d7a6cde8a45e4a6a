/** All furniture in one import. */
export * from './bathroom.ts';
export * from './beds.ts';
export * from './country.ts';
export * from './doors.ts';
export * from './hidings.ts';
export * from './kitchen.ts';
export * from './lamps.ts';
export * from './machines.ts';
export { awning, cushion, glint } from './parts.ts';
export * from './roundTable.ts';
export * from './salon.ts';
export * from './seats.ts';
export * from './shops.ts';
export * from './small.ts';
export * from './stairs.ts';
export * from './storage.ts';
export * from './tables.ts';
export * from './wall.ts';
