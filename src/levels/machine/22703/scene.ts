import { actor, radicalScene, sprite } from '../../../common/machine/index.ts';
import level from './index.ts';
import texts, { SPELLING } from './texts.ts';

/** The edge of the table at which the player sits, too. */
const TABLE = 6;

export default radicalScene({
  id: -22703,
  level,
  texts,
  spelling: SPELLING,
  sheet: 'rules',
  mark: [262, -330],
  people: [
    sprite('broom=broom', { at: [334, 116] }),
    sprite('present=present', { at: [334, 116], active: false }),
    actor('nuo', [-214, TABLE - 96], { scale: 0.8 }),
    actor('mum', [-100, TABLE - 92], { scale: 0.8 }),
    actor('guo', [258, TABLE - 62], { scale: 0.84 }),
    sprite('nose=nose', { at: [252, 118], ownOrigin: true, active: false }),
    sprite('table=table', { at: [0, TABLE], ownOrigin: true }),
    sprite('dirty=dirty', { at: [-310, TABLE - 12], ownOrigin: true }),
    sprite('clean=clean', { at: [-310, TABLE - 12], ownOrigin: true, active: false }),
    sprite('sweets=sweets', { at: [270, TABLE - 10], ownOrigin: true }),
    sprite('greens=greens', { at: [262, TABLE - 10], ownOrigin: true, active: false }),
    actor('cat', [92, TABLE - 16], { scale: 1.26 }),
    sprite('asleep=asleep', { at: [70, TABLE - 14], scale: 1.35, ownOrigin: true, active: false }),
    sprite('quarrel=quarrel', { at: [4, 222], scale: 0.62 }),
    sprite('thanks=thanks', { at: [4, 222], scale: 0.62, active: false }),
    sprite('candies=candies', { at: [232, TABLE - 10], ownOrigin: true, active: false }),
    sprite('sigh=sigh', { at: [-6, 130], active: false }),
    sprite('drum=drum', { at: [-150, TABLE - 10], ownOrigin: true, active: false }),
    sprite('fish=fish', { at: [92, 96], active: false }),
    sprite('mess=mess', { at: [-190, -400], active: false, ownOrigin: true, z: 8 }),
    actor('giver', [20, -382], { scale: 1.7, active: false, z: 8 }),
    sprite('label=label', { at: [60, -196], scale: 0.8, active: false, ownOrigin: true, z: 9 }),
  ],
});
