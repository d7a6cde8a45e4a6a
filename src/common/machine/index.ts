/** A game of its own mechanism: its options, its scene, and the words that all levels share. */
export * from '../words.ts';
export * from './bottleNode.ts';
export * from './ColorBallConnectionCable.ts';
export * from './DrawRecallLevel.ts';
export * from './doubleTap.ts';
export * from './encircleCoupleThief.ts';
export * from './imaginationPuzzle.ts';
export * from './RadicalLevel.ts';
export * from './RingPairsLevel.ts';
export * from './RoundsLevel.ts';
export * from './radicalScene.ts';
export * from './radicals.ts';
export * from './spelling.ts';
export * from './TripleMatchLevel.ts';
export * from './WaterSortLevel.ts';
