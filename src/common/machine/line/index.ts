/** Games of one drawn line: whoever imports this brings the physics along. */
export * from '../../words.ts';
export * from './BeeDogSpider.ts';
export * from './BeeGame.ts';
export * from './BeeItem.ts';
export * from './BeeKingThornDog.ts';
export * from './BeeSpecialThornDog.ts';
export * from './BeeThornDog.ts';
export * from './cannons.ts';
export * from './cast.ts';
export * from './DrawPhysicsTipsData.ts';
export * from './LineLevel.ts';
export * from './props.ts';
export * from './ScrollLevel.ts';
export * from './ShrinkRopeFruitsCustomer.ts';
export * from './Solid.ts';
