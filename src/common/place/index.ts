/** A level filled from a tray: its options, its scene, and the words that all levels share. */
export * from '../words.ts';
export * from './ActsLevel.ts';
export * from './finished.ts';
export * from './items.ts';
export * from './PagedPlaceListLevel.ts';
export * from './PlaceListLevel.ts';
export * from './pagedScene.ts';
export * from './pagedSolution.ts';
export * from './pageTexts.ts';
export * from './placeScene.ts';
export * from './placeSolution.ts';
export * from './placeTexts.ts';
export * from './staged.ts';
export * from './wideCards.ts';
