/** A war of words, or lines between them: its options, its scene, and the words that all levels share. */
export * from '../words.ts';
export * from './chainScene.ts';
export * from './duelScene.ts';
export * from './guessScene.ts';
export * from './LineMatchLevel.ts';
export * from './matchScene.ts';
export { numberedPairs, questionsOf } from './matchTexts.ts';
export * from './QuestionListLevel.ts';
export * from './ReplyDuelLevel.ts';
export * from './strike.ts';
export * from './swapScene.ts';
export { fill, hearts, MIRRORED, type Score } from './Tally.ts';
export * from './TurnLevel.ts';
export * from './WordChainLevel.ts';
export * from './WordGuessLevel.ts';
export * from './WordSwapLevel.ts';
