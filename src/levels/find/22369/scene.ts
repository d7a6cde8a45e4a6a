/*
 * Sets up a room on this side of a mirror and another one inside it, and hands both to findScene.
 * The rules of the level reach the parts by the name after the equals sign, or by the only name if
 * there is none. Under last stand Monday and its people, laid on the same corner as Saturday, for
 * when the closing has hidden what was there.
 */
import { actor, closeUp, findScene, label, node, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The upper left corner of the mirror. */
const GLASS = spot(346, 64);

/**
 * Each frame is listed after what is seen in its glass, so that rim and glints can lie over it:
 * 'frame' after the jeans and the clock, 'frame2' after Monday's figures. The carton stands
 * exactly on hidden find 11, and pulling its small reflection 'smoveNode' is what bares it. In the
 * phone, 'answer' starts inactive, since the rules show it only when the button goes.
 */
export default findScene({
  id: -22369,
  level,
  texts,
  scenery: [
    sprite('saturday=saturday', { at: GLASS, ownOrigin: true }),
    actor('yesterday', spot(600, 546), { scale: 1.14 }),
    sprite('jeans=thrown', { at: spot(744, 392) }),
    sprite('clock=set', { at: spot(420, 428) }),
    sprite('frame=frame', { at: GLASS, ownOrigin: true }),
    sprite('sunday=sunday', { at: spot(226, 124), scale: 0.84 }),
    actor('today', spot(240, 742), { scale: 1.06 }),
  ],
  innocent: [
    sprite('toothbrush=toothbrush', { at: spot(74, 232) }),
    sprite('cake=cake', { at: spot(404, 304), scale: 0.76 }),
    sprite('praise=praise', { at: spot(596, 122) }),
  ],
  finds: {
    1: { at: spot(236, 660), z: 1 },
    2: spot(256, 232),
    3: spot(346, 672),
    4: { at: spot(110, 500), hidden: true },
    5: spot(40, 506),
    6: spot(800, 620),
    7: spot(440, 678),
    8: spot(930, 590),
    9: { at: spot(330, 488), size: [100, 116], painted: true },
    10: spot(940, 510),
    11: { at: spot(590, 650), hidden: true },
    12: spot(784, 514),
  },
  last: [
    sprite('monday=monday', { at: GLASS, ownOrigin: true }),
    sprite('chair=chair', { at: spot(550, 520), ownOrigin: true, scale: 1.14 }),
    actor('tomorrow', spot(550, 540), { scale: 0.92 }),
    sprite('leave=leave', { at: spot(704, 520), ownOrigin: true }),
    sprite('frame=frame2', { at: GLASS, ownOrigin: true }),
    actor('pushing', spot(292, 742), { scale: 1.02 }),
    sprite('avalanche=avalanche', { at: spot(560, 650), scale: 0.84 }),
  ],
  taps: [
    sprite('carton=carton', { at: spot(590, 650) }),
    node('touchPhoneShowNode', { at: spot(784, 514), size: [100, 120] }),
  ],
  things: { smoveNode: { picture: 'carton', at: spot(428, 516), scale: 0.56 } },
  above: [
    closeUp(
      'phoneView',
      sprite('bigPhone=bigPhone'),
      sprite('reply=answer', { at: [-34, -150], active: false }),
      node('smovePhoneNode', { at: [0, 40], size: [330, 460] }),
      sprite(
        'btnClick_phoneShow',
        { picture: 'common/answer', at: [0, -236], size: [260, 84] },
        label('lbl', '看最后一条', { at: [0, 4], size: [220, 60], fontSize: 34 }),
      ),
    ),
  ],
});
