/** Figures in one import. */
export { alive } from './alive.ts';
export { distant, halfHidden } from './distant.ts';
export { enlarged } from './enlarged.ts';
export type { BodyLook, HeadLook, Laid, LimbLook, Looks, Thing, Worn } from './looks.ts';
export { MOVES, type MoveName } from './moves.ts';
export { quarrelling } from './quarrel.ts';
export { type MoveLook, rig } from './rig.ts';
export { EFFECTS, effect, rigOf, THING_MOVES, type ThingMoveName } from './things.ts';
export { TOOLS, tooling } from './tools.ts';
