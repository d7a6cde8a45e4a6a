/** Everything that a level's pictures are drawn with. */
export * from './cast/index.ts';
export * from './draw/index.ts';
export * from './figures/index.ts';
export * from './people/index.ts';
export * from './places/index.ts';
export * from './props/index.ts';
export { type PictureRecipe, pictures, sounds } from './recipes.ts';
export { card, toCard } from './ui/card.ts';
export { burst, hollow, mini, thud } from './ui/cardPeople.ts';
export { poster } from './ui/poster.ts';
