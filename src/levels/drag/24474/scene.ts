/*
 * Builds the level's scene as plain data and hands it to tokenScene together with the level and
 * its texts. The range, the flap and the quilt share one spot through `lying`, so moving that
 * constant moves all three; the flap alone starts inactive.
 */
import { actor, lastScene, screenSpot, sprite, tokenScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Drawn where it lies on the screen. */
const lying = { at: [-500, 875], ownOrigin: true } as const;

/**
 * Two tokens start where front pieces lie: the first at 66, 238 beside the frame at 66, 242, the
 * second exactly on the lid at -300, -344. Whoever moves one of a pair has to move the other.
 */
export default tokenScene({
  id: -24474,
  level,
  texts,
  token: 'token',
  scenery: [
    actor('mum', [66, -368], { scale: 1.1 }),
    actor('dad', [-262, -262], { scale: 0.84 }),
    sprite('range=range', lying),
    sprite('flap=flap', { ...lying, active: false }),
    sprite('quilt=quilt', lying),
    sprite('lining=lining', { at: [74, -430], ownOrigin: true }),
  ],
  innocent: [
    sprite('boat=boat', { at: [-226, 112], ownOrigin: true }),
    sprite('coat=coat', { at: [312, 320], ownOrigin: true }),
    sprite('dog=dog', { at: [-66, 16] }),
    sprite('ticket=ticket', { at: [282, -352], ownOrigin: true }),
  ],
  things: {
    1: [-112, -376],
    2: [40, -368],
    3: [180, -372],
  },
  front: [
    sprite('luggage=luggage', { at: [74, -434], ownOrigin: true }),
    sprite('theCrock=crock', { at: [-300, -396] }),
    sprite('lid=lid', { at: [-300, -344] }),
    sprite('frame=frame', { at: [66, 242] }),
  ],
  tokens: [
    [66, 238],
    [-300, -344],
    [296, -96],
  ],
  above: [
    lastScene(
      'morning',
      actor('finder', screenSpot(250, 1190)),
      sprite('lifted=lifted', { at: screenSpot(720, 796) }),
      actor('up', screenSpot(720, 1190)),
      sprite('sea=sea', { at: screenSpot(0, 0), ownOrigin: true }),
      sprite('fleet=fleet', { at: screenSpot(500, 1190), ownOrigin: true }),
    ),
  ],
});
