/** A war of words, or lines between them: its options, its scene, and the words that all levels share. */
export * from '../words.ts';
export * from './duelScene.ts';
export * from './LineMatchLevel.ts';
export * from './matchScene.ts';
export { numberedPairs, questionsOf } from './matchTexts.ts';
export * from './QuestionListLevel.ts';
export * from './ReplyDuelLevel.ts';
export * from './strike.ts';
export { fill, hearts, MIRRORED, type Score } from './Tally.ts';
export * from './TurnLevel.ts';
