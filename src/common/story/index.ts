/** A story told scene by scene: its options, its scene, and the words that all levels share. */
export * from '../words.ts';
export * from './inquiry.ts';
export { knocks } from './knocks.ts';
export { pulled } from './pulled.ts';
export * from './StoryLevel.ts';
export { broughtAlong, standIn } from './StoryPeople.ts';
export * from './storyData.ts';
export * from './storyScene.ts';
