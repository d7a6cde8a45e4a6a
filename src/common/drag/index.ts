/** A picture completed or changed by what is dragged onto it: its options, its scene, and the words that all levels share. */
export * from '../words.ts';
export * from './BasketLevel.ts';
export * from './basketScene.ts';
export * from './DressLevel.ts';
export * from './FreeDragLevel.ts';
export * from './HeartsLevel.ts';
export * from './heartScene.ts';
export * from './Keel.ts';
export * from './PileLevel.ts';
export * from './pileScene.ts';
export * from './RankLevel.ts';
export * from './rankScene.ts';
export * from './sentences.ts';
export * from './spotRows.ts';
export { firstPicture, missing } from './stripParts.ts';
export * from './stripScene.ts';
export * from './TokenSwapLevel.ts';
export * from './tokenScene.ts';
