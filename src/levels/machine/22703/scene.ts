/*
 * Sets the kitchen for the spelling level and passes it to radicalScene with the texts and the
 * spelling. People and crockery are placed relative to the table's edge at y = 6. Things that a
 * completed rule changes stand in pairs on about the same spot, the later state inactive until the
 * level class swaps them. The names have to match those the class shows, hides and moves.
 */
import { actor, radicalScene, sprite } from '../../../common/machine/index.ts';
import level from './index.ts';
import texts, { SPELLING } from './texts.ts';

/** The edge of the table at which the player sits, too. */
const TABLE = 6;
/**
 * Both cats share this point, so falling asleep does not shift the figure.
 */
const SEAT = [34, -112] as const;

/**
 * The broom's x of 336 is also where the level class moves it back to after the wrong word 他, so
 * the two numbers have to change together.
 */
export default radicalScene({
  id: -22703,
  level,
  texts,
  spelling: SPELLING,
  sheet: 'rules',
  mark: [262, -330],
  people: [
    sprite('broom=broom', { at: [336, 130] }),
    sprite('present=present', { at: [336, 130], active: false }),
    actor('nuo', [-286, TABLE - 96], { scale: 0.8 }),
    actor('mum', [-172, TABLE - 92], { scale: 0.8 }),
    actor('guo', [262, TABLE - 62], { scale: 0.84 }),
    sprite('nose=nose', { at: [256, 118], ownOrigin: true, active: false }),
    sprite('table=table', { at: [0, TABLE], ownOrigin: true }),
    sprite('quarrel=quarrel', { at: [-96, 216], scale: 0.56 }),
    sprite('thanks=thanks', { at: [-96, 216], scale: 0.56, active: false }),
    // The cat takes up the whole table, and what it sat on lies on its belly.
    actor('cat', SEAT, { scale: 2.1 }),
    actor('asleep', SEAT, { scale: 2.1, active: false }),
    sprite('dirty=dirty', { at: [-318, TABLE - 12], scale: 0.8, ownOrigin: true }),
    sprite('clean=clean', { at: [-318, TABLE - 12], scale: 0.8, ownOrigin: true, active: false }),
    sprite('sweets=sweets', { at: [276, TABLE - 10], ownOrigin: true }),
    sprite('greens=greens', { at: [272, TABLE - 10], ownOrigin: true, active: false }),
    sprite('candies=candies', { at: [252, TABLE - 10], ownOrigin: true, active: false }),
    sprite('sigh=sigh', { at: [-90, 110], active: false }),
    sprite('bath=bath', { at: [-282, 196], scale: 0.8, active: false }),
    sprite('drum=drum', { at: [34, TABLE - 20], ownOrigin: true, active: false }),
    sprite('fish=fish', { at: [34, 76], active: false }),
    sprite('mess=mess', { at: [-190, -400], active: false, ownOrigin: true, z: 8 }),
    actor('giver', [20, -390], { scale: 1.5, active: false, z: 8 }),
    sprite('label=label', { at: [60, -226], scale: 0.74, active: false, ownOrigin: true, z: 9 }),
  ],
});
