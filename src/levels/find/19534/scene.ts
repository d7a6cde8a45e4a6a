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
    standing('tankUp', spot(760, 420), { active: false }),
    actor('poet', spot(352, 462), { scale: 0.62, by: 'lap' }),
    standing('meter', spot(634, 600)),
    actor('rabbit', spot(480, 700), { scale: 0.86 }),
    actor('bride', spot(870, 690), { scale: 0.66 }),
    standing('groom', spot(750, 706), { scale: 0.66 }),
    standing('groomUp', spot(750, 706), { scale: 0.66, active: false }),
    actor('finder', spot(176, 640), { scale: 0.6 }),
    standing('lounger', spot(300, 628), { scale: 0.66 }),
    standing('loungerUp', spot(300, 628), { scale: 0.66, active: false }),
  ],
  innocent: [
    standing('heater', spot(70, 470), { scale: 0.8 }),
    standing('umbrellaCat', spot(410, 700), { scale: 0.7 }),
    standing('flashlight', spot(956, 700)),
  ],
  finds: {
    1: painted(spot(394, 336), [70, 90]),
    2: { at: spot(800, 590), hidden: true },
    3: spot(226, 668),
    4: spot(536, 264),
    5: painted(spot(218, 474), [66, 80]),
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
    standing('shine', spot(440, 450)),
    standing('stopped', spot(634, 600)),
    actor('puzzled', spot(510, 700), { scale: 0.86 }),
    actor('helper', spot(350, 720), { scale: 0.8 }),
  ],
});
