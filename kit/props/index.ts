/** Things and what can happen to them. */
export { prop, standing } from '../draw/index.ts';
export * from './alive.ts';
export * from './building.ts';
export * from './changing.ts';
export * from './containers.ts';
export * from './damage.ts';
export * from './elements.ts';
export * from './grandmothers.ts';
export * from './hide.ts';
export * from './home.ts';
export * from './household.ts';
export * from './inHands.ts';
export * from './money.ts';
export * from './paper.ts';
export * from './village.ts';
