import { actor, bubbleOf, findScene, painted, spot, standing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -19534,
  level,
  texts,
  scenery: [
    standing('bigCloud', spot(1300, 300), { scale: 0.85, active: false }),
    standing('dish', spot(950, 560)),
    standing('tank', spot(760, 610)),
    standing('tankTop', spot(760, 420)),
    actor('poet', spot(352, 462), { scale: 0.62, by: 'lap' }),
    standing('meter', spot(634, 600)),
    actor('rabbit', spot(480, 700), { scale: 0.86 }),
    actor('bride', spot(912, 690), { scale: 0.66 }),
    standing('groom', spot(750, 706), { scale: 0.66 }),
    actor('finder', spot(202, 640), { scale: 0.6 }),
    standing('lounger', spot(300, 628), { scale: 0.66 }),
  ],
  innocent: [
    standing('heater', spot(70, 470), { scale: 0.8 }),
    standing('umbrellaCat', spot(658, 442), { scale: 0.46 }),
    standing('flashlight', spot(984, 700)),
  ],
  finds: {
    1: painted(spot(394, 336), [70, 90]),
    2: { at: spot(800, 590), hidden: true },
    3: spot(226, 668),
    4: spot(536, 264),
    5: painted(spot(244, 474), [66, 80]),
    6: spot(236, 280),
    7: spot(632, 650),
    8: { at: spot(64, 620), hidden: true },
    9: painted(spot(320, 620), [110, 110]),
    10: spot(646, 244),
    11: spot(760, 410),
    12: painted(spot(950, 260), [140, 140]),
  },
  things: {
    bu: { picture: 'bu', at: spot(64, 700), ownOrigin: true },
    xiang: { picture: 'xiang', at: spot(800, 594) },
  },
  front: [bubbleOf('玉兔:woman', spot(470, 640), { name: 'nodeTalk', size: [440, 100], under: true })],
  last: [
    standing('dusk', spot(500, 390)),
    standing('shine', spot(466, 420)),
    standing('stopped', spot(190, 680), { scale: 1.1 }),
    actor('puzzled', spot(600, 690), { scale: 1.06 }),
    actor('helper', spot(350, 690), { scale: 1.06 }),
  ],
});
