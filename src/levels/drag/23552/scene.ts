/*
 * Assembles a token level from its options, its texts and a table of ten numbered things placed by
 * coordinates. Scenery, innocents, the front layer and the closing scene go to tokenScene as
 * separate lists. Nearly all the pieces of the closing scene are placed with screenSpot instead of
 * the plain pairs used elsewhere; the foam hangs on the ox's mouth, so renaming that actor means
 * changing both.
 */
import { actor, lastScene, node, on, screenSpot, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The keys of things, 1 to 10, are the numbers the solution spends, so both must stay in step.
 * Only 1 and 8 give a second place: 1 repeats its own, 8 goes from y 256 to 166.
 */
export default tokenScene({
  id: -23552,
  level,
  texts,
  token: 'token',
  scenery: [
    sprite('beam=beam', { at: [0, 0], ownOrigin: true }),
    sprite('halo=halo', { at: [-30, 40], opacity: 150 }),
    actor('ma', [-30, -40], { scale: 0.74 }),
    sprite('mill=mill', { at: [-30, -36], ownOrigin: true }),
  ],
  things: {
    1: { at: [-258, -300], scale: 1.06, to: [-258, -300] },
    2: { at: [-286, 132], scale: 0.84 },
    3: { at: [-140, -344], scale: 0.8 },
    4: { at: [206, -326], scale: 0.86 },
    5: { at: [290, -64], scale: 1.4 },
    6: { at: [78, -340], scale: 1.16 },
    7: { at: [-50, -330], scale: 0.86 },
    8: { at: [110, 256], to: [110, 166], scale: 1.12 },
    9: { at: [318, -330], scale: 0.84 },
    10: { at: [194, 64], scale: 0.5 },
  },
  front: [sprite('dark=dark', { at: [0, 0], ownOrigin: true })],
  innocent: [
    sprite('donkey=donkey', { at: [304, 88], ownOrigin: true, z: -1 }),
    sprite('schoolboy=schoolboy', { at: [-176, 126], ownOrigin: true, scale: 0.84 }),
    sprite('rooster=rooster', { at: [-150, 404], z: -1 }),
    node('owner', { at: [-30, 170], size: [100, 120], z: -2 }),
    node('stone', { at: [-30, 6], size: [280, 150], z: -2 }),
  ],
  figures: ['1', '1new', '6', '6new', '10', '10new'],
  above: [
    lastScene(
      'day',
      sprite('crows=crows', { at: screenSpot(250, 566), ownOrigin: true }),
      sprite('wall=wall', { at: screenSpot(700, 1010), ownOrigin: true }),
      actor('pays', screenSpot(206, 1180), { scale: 0.95 }),
      actor('ox', screenSpot(478, 1250), { scale: 1.3 }),
      sprite('foam=foam', { at: on('ox', 'mouth'), ownOrigin: true, scale: 0.84 }),
      sprite('leak=leak', { at: screenSpot(736, 1290), ownOrigin: true, scale: 1.3 }),
      actor('laps', screenSpot(316, 1312), { scale: 1.1 }),
      sprite('sip=sip', { at: screenSpot(206, 1300), ownOrigin: true }),
    ),
  ],
});
