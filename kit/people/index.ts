/** People in one import. */
export type { HairStyle } from './hair.ts';
export { type ArmOptions, arm, type HandPose, hand } from './hands.ts';
export { backHair, frontHead, head } from './head.ts';
export type { HeadWear } from './headwear.ts';
export { bodyOf } from './measures.ts';
export { type Expression, MOODS, type Mood } from './moods.ts';
export { expressionOf, HAIRS, type PersonOptions, SKINS } from './options.ts';
export { OUTFITS, type OutfitName } from './outfits.ts';
export { clothes, headOf, headwear, layersOf, partsOf, person } from './person.ts';
export { bust } from './portrait.ts';
export { POSES, type PoseName } from './poses.ts';
export { fromTheSide, lying } from './side.ts';
