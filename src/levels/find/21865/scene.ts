import { breathing, closeUp, findScene, node, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -21865,
  level,
  texts,
  scenery: [
    sprite('sleepers=sleepers', { at: spot(470, 470) }, breathing(3.4)),
    sprite('phone=phone0', { at: spot(330, 668) }),
  ],
  finds: {
    1: spot(240, 520),
    2: spot(700, 420),
    3: { at: spot(640, 500), hidden: true },
    4: spot(820, 640),
    5: spot(180, 660),
    6: spot(640, 660),
    7: spot(486, 670),
    8: spot(760, 330),
    9: spot(560, 240),
    10: spot(456, 344),
    11: spot(100, 380),
    12: { at: spot(330, 668), size: [80, 90], painted: true },
  },
  last: [sprite('asks=asks', { at: spot(312, 256) }), sprite('says=says', { at: spot(648, 262) })],
  taps: [node('touchPhoneShowNode', { at: spot(330, 668), size: [90, 100] })],
  things: { smoveNode: { picture: 'towel', at: spot(760, 316) }, 19: { picture: 'quilt', at: spot(640, 500) } },
  above: [closeUp('phoneView', sprite('bigPhone=bigPhone'), node('chat', { at: [0, 20], size: [380, 420] }))],
});
