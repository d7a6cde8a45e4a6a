/** A photo to be put right: its options, its scene, and the words that all levels share. */
export * from '../words.ts';
export { anyhow } from './anyhow.ts';
export { Daub } from './Daub.ts';
export { changePlaces, exchange } from './exchange.ts';
export * from './FixSceneLevel.ts';
export * from './photoScene.ts';
export { complain, TimedStepLevel, type TimedStepOptions } from './TimedStepLevel.ts';
export { used } from './ToolsLevel.ts';
