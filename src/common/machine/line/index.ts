/** Games of one drawn line: whoever imports this brings the physics along. */
export * from '../../words.ts';
export * from './DrawPhysicsTipsData.ts';
export * from './LineLevel.ts';
export * from './ScrollLevel.ts';
export * from './Solid.ts';
