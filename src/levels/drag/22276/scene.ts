/*
 * Sets up the pile scene around the scarecrow: pieces and birds are placed by their offset from
 * its foot, and WORN supplies those of the pieces. The level's runs find their targets by the
 * names given here, such as bird1, seat1, nest and agenda, so these must stay in step with it.
 */
import { actor, lastScene, pileScene, sprite, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';
import { WORN } from './worn.ts';

const FOOT: XY = [0, -215];
/**
 * Offsets count y downwards, the scene upwards, hence the minus: onIt(-188, -352) gives [-188,
 * 137].
 */
const onIt = (x: number, y: number): XY => [FOOT[0] + x, FOOT[1] - y];
/** Seats on the fence, taken one after the other. */
const seat = (i: number): XY => [-150 + i * 84, -352];
const fence = sprite('fence=fence', { at: [0, -470], ownOrigin: true });

/**
 * Piece 1 goes on after the tie, so its z of 0 keeps it beneath the others at 3. The nest starts
 * at 518 above the foot and run 3 lifts it by 62, which is why the last scene has it at 580.
 */
export default pileScene({
  id: -22276,
  level,
  texts,
  pile: [236, -392],
  // One thing fits at once, three have to wait, and then comes what they have waited for.
  order: [3, 10, 1, 13, 4, 2, 5, 6, 8, 7, 9, 12, 11],
  scenery: [sprite('scarecrow=scarecrow', { at: FOOT, ownOrigin: true })],
  innocent: [
    actor('grandpa', [-266, -440], { scale: 0.9 }),
    sprite('brood=nest', { at: onIt(0, -518), ownOrigin: true, z: 5 }),
    sprite('agenda=agenda', { at: onIt(-150, -290), ownOrigin: true, z: 4 }),
    sprite('keepOut=sign', { at: [262, -84], ownOrigin: true }),
    actor('left=bird1', onIt(-188, -352), { z: 5 }),
    actor('right=bird2', onIt(-126, -354), { z: 5 }),
    actor('left=bird3', onIt(190, -352), { z: 5 }),
    actor('left=bird4', onIt(126, -354), { z: 5 }),
  ],
  front: [
    sprite('sock=sock', { at: onIt(214, -322), ownOrigin: true, z: 4 }),
    fence,
    ...[0, 1, 2, 3].map((i) => actor(`queuing=seat${i + 1}`, seat(i), { active: false, z: 6 })),
  ],
  pieces: Object.fromEntries(
    Object.entries(WORN).map(([id, [x, y]]) => [id, { at: onIt(x, y), z: Number(id) === 1 ? 0 : 3 }]),
  ),
  above: [
    lastScene(
      'hired',
      actor('proud', [-266, -440], { scale: 0.9 }),
      sprite('brood=nest2', { at: onIt(0, -580), ownOrigin: true }),
      sprite('hiring=hiring', { at: [272, -8], ownOrigin: true }),
      sprite('fence=fence2', { at: [0, -470], ownOrigin: true }),
      actor('first', [304, -6]),
      ...[3, 2, 1, 0].map((i) => actor(`applicant${i}=next${i}`, [-129 + i * 103, -362])),
    ),
  ],
});
