import { actor, node, type Place, placeScene, spot, sprite } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Everything is done to one face. */
const on = (...ids: readonly (readonly [id: number, was?: string])[]) =>
  Object.fromEntries(
    ids.map(([id, was], i): [number, Place] => [id, { at: [440, 440, 3 + i], as: `part${id}`, ...(was && { was }) }]),
  );
const tool = (picture: string, name: string) => actor(`${picture}=${name}`, spot(440, 440), { z: 24, active: false });

export default placeScene({
  id: -23063,
  level,
  texts,
  places: on([10], [52, 'grime'], [1, 'bags'], [47, 'wrinkles'], [5, 'stubble'], [6], [7], [8], [9], [11], [2, 'mop']),
  scenery: [
    sprite('head=groom', { at: spot(440, 440), ownOrigin: true, z: 2 }),
    node('face', { at: spot(440, 450), size: [440, 560] }),
    actor('he', spot(752, 690), { scale: 0.84, z: 20 }),
  ],
  front: [
    sprite('cap=cap', { at: spot(440, 290), z: 22 }),
    tool('doTowel', 'towel'),
    tool('doHair', 'hair'),
    tool('doPowder', 'powder'),
    tool('doSword', 'sword'),
    tool('doIce', 'ice'),
    tool('doBox', 'boxing'),
    tool('doMask', 'facialMask'),
    tool('doBrow', 'eyebrow'),
    tool('doLips', 'lipstick'),
    tool('doPin', 'rollingPin'),
    actor('second=ending', spot(212, 690), { scale: 0.84, z: 21, active: false }),
  ],
});
