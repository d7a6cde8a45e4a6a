import { actor, closeUp, findScene, label, node, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -22369,
  level,
  texts,
  scenery: [actor('today', spot(510, 722), { scale: 0.84 })],
  finds: {
    1: spot(290, 640),
    2: spot(690, 400),
    3: spot(660, 664),
    4: spot(760, 430),
    5: spot(120, 440),
    6: spot(760, 664),
    7: spot(390, 660),
    8: spot(250, 500),
    9: spot(590, 640),
    10: spot(110, 360),
    11: { at: spot(900, 650), hidden: true },
    12: { at: spot(400, 480), size: [80, 80], painted: true },
  },
  taps: [node('touchPhoneShowNode', { at: spot(400, 480), size: [90, 90] })],
  things: { smoveNode: { picture: 'carton', at: spot(900, 640) } },
  front: [sprite('12=phone0', { at: spot(400, 480) })],
  last: [sprite('away=away', { at: spot(664, 226), ownOrigin: true })],
  above: [
    closeUp(
      'phoneView',
      sprite('bigPhone=bigPhone'),
      sprite('reply=answer', { at: [0, 190], active: false }),
      node('smovePhoneNode', { at: [0, 40], size: [380, 460] }),
      sprite(
        'btnClick_phoneShow',
        { picture: 'common/answer', at: [0, -236], size: [260, 84] },
        label('lbl', '看最后一条', { at: [0, 4], size: [220, 60], fontSize: 34 }),
      ),
    ),
  ],
});
