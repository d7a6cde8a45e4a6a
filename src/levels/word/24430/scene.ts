import { actor, duelScene, lastScene, screenSpot, spot, sprite, type XY } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where each of them is, and how high it carries its pot. */
const GUILTY: readonly (readonly [at: XY, head: number])[] = [
  [spot(240, 694), 86],
  [spot(174, 410), 46],
  [spot(640, 602), 44],
  [spot(372, 604), 60],
  [spot(846, 486), 40],
  [spot(796, 700), 84],
  [spot(690, 690), 60],
  [spot(318, 690), 100],
];

export default duelScene({
  id: -24430,
  level,
  texts,
  things: [
    sprite('guilt2=guilt2', { at: GUILTY[1]?.[0], ownOrigin: true, active: false }),
    sprite('other2=other2', { at: spot(832, 400), ownOrigin: true, active: false }),
    sprite('cook=cook', { at: spot(500, 346), ownOrigin: true }),
  ],
  people: {
    nv: { at: spot(262, 770), scale: 0.94 },
    ma: { at: spot(738, 770), scale: 0.94 },
    nan: { at: spot(500, 868), scale: 1.16 },
  },
  front: [
    sprite('dash=dash', { at: spot(500, 716), ownOrigin: true }),
    ...GUILTY.flatMap(([at], i) =>
      i === 1 ? [] : [sprite(`guilt${i + 1}=guilt${i + 1}`, { at, ownOrigin: true, active: false })],
    ),
    ...GUILTY.map(([[x, y], high], i) =>
      sprite(`hat=hat${i + 1}`, { at: [x, y + high], ownOrigin: true, active: false }),
    ),
    sprite('orange=orange', { active: false }),
  ],
  above: [
    lastScene(
      'onward',
      actor('left', screenSpot(392, 1190), { scale: 1.2 }),
      actor('right', screenSpot(608, 1190), { scale: 1.2 }),
      sprite('backrest=backrest', { at: screenSpot(500, 1420), ownOrigin: true }),
      sprite('seeds=seeds', { at: screenSpot(500, 904) }),
      actor('driver', screenSpot(500, 1560), { scale: 1.4 }),
      sprite('bigPot=bigPot', { at: screenSpot(500, 1090), ownOrigin: true }),
      sprite('bigDash=bigDash', { at: screenSpot(500, 1320), ownOrigin: true }),
      sprite('guilt1=snail', { at: screenSpot(220, 1288), ownOrigin: true, scale: 1.3 }),
      sprite('hat=snailHat', { at: screenSpot(220, 1176), ownOrigin: true, scale: 1.3 }),
      sprite('guilt6=radio', { at: screenSpot(786, 1290), ownOrigin: true, scale: 1.2 }),
      sprite('hat=radioHat', { at: screenSpot(786, 1192), ownOrigin: true, scale: 1.3 }),
    ),
  ],
});
