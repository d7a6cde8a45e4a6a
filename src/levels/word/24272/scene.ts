/*
 * Lays out the waiting scene and the closing one, and hands both to guessScene with the rules and
 * the lines. index.ts moves these things by name, so names must agree in both files.
 */
import {
  actor,
  guessScene,
  has,
  lastScene,
  node,
  screenSpot,
  spot,
  sprite,
  standing,
} from '../../../common/word/index.ts';
import { Carried } from './Carried.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * second starts at height 352 and scale 0.14, the first entry of WAY, so the first run begins
 * without a jump. Sitters are placed 8 above their stools, 562 against 570, because the seat's top
 * is drawn at -8.
 */
export default guessScene({
  id: -24272,
  level,
  texts,
  things: [
    standing('second', spot(500, 352), { scale: 0.14 }),
    standing('tape', spot(500, 470)),
    standing('stump', spot(500, 636)),
    standing('stool=stool1', spot(262, 570)),
    standing('stool=stool2', spot(738, 570)),
    actor('duanAn', spot(262, 562), { by: 'lap', scale: 0.9 }),
    actor('rabbit', spot(738, 562), { by: 'lap', scale: 0.9 }),
  ],
  above: [
    // Before the characters, as it may be carried to them.
    node('tail', { at: [-38, 82], size: [90, 90] }, [has(Carried)], sprite('tail=tuft', { inner: true })),
    lastScene(
      'end',
      standing('next', screenSpot(292, 806), { scale: 0.34 }),
      standing('victim', screenSpot(500, 1150), { scale: 1.72 }),
      standing('cordon', screenSpot(500, 1020)),
      standing('stars', screenSpot(500, 640)),
      standing('stool=stool1', screenSpot(216, 1218), { scale: 1.3 }),
      standing('stool=stool2', screenSpot(784, 1218), { scale: 1.3 }),
      actor('first', screenSpot(216, 1206), { by: 'lap', scale: 1.3 }),
      actor('runner', screenSpot(784, 1206), { by: 'lap', scale: 1.3 }),
    ),
  ],
});
