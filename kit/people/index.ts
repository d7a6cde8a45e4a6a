/** People in one import. */
export { fromAbove } from './above.ts';

export { type Anchor, anchors } from './anchors.ts';
export { ANIMALS, type AnimalName } from './animals.ts';
export { BODYWEAR, type BodyWear } from './bodywear.ts';
export { COSTUMES, type CostumeName } from './costumes.ts';
export { headPieces } from './front.ts';
export type { HairStyle } from './hair.ts';
export { type ArmOptions, arm, type HandPose, hand } from './hands.ts';
export { backHair, frontHead, head } from './head.ts';
export { HEADWEAR, type HeadWear } from './headwear.ts';
export { bodyOf } from './measures.ts';
export { type Expression, MOODS, type Mood } from './moods.ts';
export { expressionOf, HAIRS, type PersonOptions, SKINS } from './options.ts';
export { OUTFITS, type OutfitName } from './outfits.ts';
export { FACE_MARKS, type FaceMark } from './paint.ts';
export { clothes, headOf, headwear, partsOf, person, piecesOf } from './person.ts';
export { type BodyPart, DEPTH, type Piece } from './pieces.ts';
export { bundle, bust, curled, feet, gaze, insideThing, pair, peeping } from './portrait.ts';
export { POSES, type PoseName, poseOf } from './poses.ts';
export { fromTheSide, lying } from './side.ts';
export { STATES, type State } from './states.ts';
