import { actor, lastScene, screenSpot, spot, standing, swapScene, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default swapScene({
  id: -23359,
  level,
  texts,
  drawn: true,
  gallery: [
    actor('guo', spot(176, 520), { scale: 1.02 }),
    actor('chef', spot(920, 606), { scale: 0.94 }),
    standing('table', spot(0, 0)),
    actor('tail', spot(770, 474)),
    standing('cover', spot(560, 472)),
    thing('label', spot(380, 440)),
  ],
  above: [
    lastScene(
      'ears',
      actor('sees', screenSpot(250, 1240), { scale: 1.7 }),
      actor('hides', screenSpot(724, 1230), { scale: 1.5 }),
      standing('shield', screenSpot(724, 966)),
      standing('heap', screenSpot(0, 0)),
    ),
  ],
});
