/** A level that counts what it hides: its options, its scene, and the words that all levels share. */
export * from '../words.ts';
export * from './HiddenCountLevel.ts';
export * from './hiddenScene.ts';
