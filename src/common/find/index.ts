/** A find-the-fault level: its options, its scene, and the words that all levels share. */
export * from '../words.ts';
export { comesOff, looksInto } from './closeLook.ts';
export * from './FindLevel.ts';
export * from './findScene.ts';
export { lastFinds } from './lastFind.ts';
export { LENS, looksAt } from './lens.ts';
