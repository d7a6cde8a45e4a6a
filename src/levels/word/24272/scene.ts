import { actor, guessScene, lastScene, screenSpot, spot, standing, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default guessScene({
  id: -24272,
  level,
  texts,
  things: [
    standing('second', spot(500, 352), { scale: 0.14 }),
    standing('tape', spot(500, 470)),
    standing('stump', spot(500, 636)),
    thing('tail', spot(462, 540)),
    standing('stool=stool1', spot(262, 570)),
    standing('stool=stool2', spot(738, 570)),
    actor('duanAn', spot(262, 562), { by: 'lap', scale: 0.9 }),
    actor('rabbit', spot(738, 562), { by: 'lap', scale: 0.9 }),
  ],
  above: [
    lastScene(
      'end',
      standing('writes', screenSpot(740, 1010), { scale: 1.5 }),
      standing('victim', screenSpot(470, 1250), { scale: 1.7 }),
      standing('cordon', screenSpot(480, 1080)),
      standing('stars', screenSpot(455, 730)),
      standing('points', screenSpot(235, 1280), { scale: 1.4 }),
      standing('one', screenSpot(640, 1310), { scale: 1.3 }),
      standing('two', screenSpot(790, 1260), { scale: 1.2 }),
    ),
  ],
});
