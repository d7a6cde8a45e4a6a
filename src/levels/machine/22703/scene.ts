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
    sprite('broom=broom', { at: [216, 116] }),
    sprite('present=present', { at: [216, 116], active: false }),
    actor('nuo', [-196, TABLE - 96], { scale: 0.8 }),
    actor('mum', [-40, TABLE - 92], { scale: 0.8 }),
    actor('guo', [136, TABLE - 62], { scale: 0.84 }),
    sprite('table=table', { at: [0, TABLE], ownOrigin: true }),
    sprite('dirty=dirty', { at: [-300, TABLE - 12], ownOrigin: true }),
    sprite('clean=clean', { at: [-300, TABLE - 12], ownOrigin: true, active: false }),
    sprite('sweets=sweets', { at: [136, TABLE - 10], ownOrigin: true }),
    sprite('greens=greens', { at: [52, TABLE - 10], ownOrigin: true, active: false }),
    sprite('quarrel=quarrel', { at: [62, 214], scale: 0.62 }),
    sprite('thanks=thanks', { at: [62, 214], scale: 0.62, active: false }),
    actor('cat', [296, TABLE - 14]),
    sprite('asleep=asleep', { at: [290, TABLE - 14], ownOrigin: true, active: false }),
    sprite('mess=mess', { at: [-190, -400], active: false, ownOrigin: true, z: 8 }),
    actor('giver', [20, -382], { scale: 1.7, active: false, z: 8 }),
    sprite('label=label', { at: [60, -196], scale: 0.8, active: false, ownOrigin: true, z: 9 }),
  ],
});
