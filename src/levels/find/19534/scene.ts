import { actor, bubbleOf, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const standing = (picture: string, x: number, y: number, scale = 1) =>
  sprite(`${picture}=${picture}`, { at: spot(x, y), ownOrigin: true, scale });
const painted = (x: number, y: number, width: number, height: number) =>
  ({ at: spot(x, y), size: [width, height], painted: true }) as const;

export default findScene({
  id: -19534,
  level,
  texts,
  scenery: [
    sprite('bigCloud=bigCloud', { at: spot(1300, 300), ownOrigin: true, scale: 0.85, active: false }),
    standing('dish', 950, 560),
    standing('tank', 760, 610),
    standing('tankTop', 760, 420),
    sprite('tankUp=tankUp', { at: spot(760, 420), ownOrigin: true, active: false }),
    actor('poet', spot(352, 462), { scale: 0.62, by: 'lap' }),
    standing('meter', 634, 600),
    actor('rabbit', spot(480, 700), { scale: 0.86 }),
    actor('bride', spot(870, 690), { scale: 0.66 }),
    standing('groom', 750, 706, 0.66),
    sprite('groomUp=groomUp', { at: spot(750, 706), ownOrigin: true, scale: 0.66, active: false }),
    actor('finder', spot(176, 640), { scale: 0.6 }),
    standing('lounger', 300, 628, 0.66),
    sprite('loungerUp=loungerUp', { at: spot(300, 628), ownOrigin: true, scale: 0.66, active: false }),
  ],
  innocent: [
    standing('heater', 70, 470, 0.8),
    standing('umbrellaCat', 410, 700, 0.7),
    standing('flashlight', 956, 700),
  ],
  finds: {
    1: painted(394, 336, 70, 90),
    2: { at: spot(800, 590), hidden: true },
    3: spot(226, 668),
    4: spot(536, 264),
    5: painted(218, 474, 66, 80),
    6: spot(236, 280),
    7: spot(632, 650),
    8: { at: spot(64, 620), hidden: true },
    9: painted(320, 620, 110, 110),
    10: spot(646, 244),
    11: spot(760, 410),
    12: painted(950, 260, 140, 140),
  },
  things: {
    bu: { picture: 'bu', at: spot(64, 700), ownOrigin: true },
    xiang: { picture: 'xiang', at: spot(800, 594) },
  },
  front: [bubbleOf('玉兔:woman', spot(470, 640), { name: 'nodeTalk', size: [440, 100], under: true })],
  last: [
    sprite('dusk=dusk', { at: spot(500, 390), ownOrigin: true }),
    sprite('shine=shine', { at: spot(440, 450), ownOrigin: true }),
    sprite('stopped=stopped', { at: spot(634, 600), ownOrigin: true }),
    actor('puzzled', spot(510, 700), { scale: 0.86 }),
    actor('helper', spot(350, 720), { scale: 0.8 }),
  ],
});
