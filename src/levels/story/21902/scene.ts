import {
  actor,
  bubbleOf,
  clue,
  lastScene,
  type Prefab,
  screenSpot,
  spot,
  sprite,
  standIn,
  standing,
  storyScene,
  thing,
  type XY,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where they stand, shoulder to shoulder with their backs to us, and where the mirror shows them. */
const PLACES: Readonly<Record<string, { at: XY; face: XY }>> = {
  left: { at: spot(300, 696), face: spot(340, 272) },
  right: { at: spot(704, 690), face: spot(660, 272) },
  middle: { at: spot(500, 742), face: spot(500, 266) },
};
const each = (make: (who: string, at: XY) => Prefab) => Object.entries(PLACES).map(([who, { at }]) => make(who, at));
const faces = (active = true, chest = 'chest') => [
  ...Object.entries(PLACES).map(([who, { face }]) => standing(`${who}Face`, face, { scale: 0.8, active })),
  standing(chest, spot(500, 486)),
];
/** Three alike, until somebody calls them by their names. */
const firstTimers = Object.entries(PLACES).map(([who, { face }]) =>
  standing(`${who === 'middle' ? 'turned' : 'firstTimer'}=${who}Cap`, face, { scale: 0.8 }),
);
/** They stand with their backs to us: a tail tells who speaks. */
const speeches = (['方冬梅', '何曼仪', '宋芬'] as const).map((who) =>
  bubbleOf(who, spot(530, 694), { size: [560, 104], under: true }),
);
/** At the start the same faces are seen in the mirror, and speak there. */
const replies = (['方冬梅', '何曼仪', '宋芬'] as const).map((who, i) =>
  bubbleOf(who, spot(500, 116), { size: [560, 104], tail: (i - 1) * 150 }),
);
const clues = [
  sprite('17=cool', { at: spot(500, 122) }),
  sprite('20=photos', { at: spot(800, 338) }),
  sprite('drawer2=drawer', { at: spot(232, 566) }),
  sprite('23=plate', { at: spot(790, 478) }),
];

export default storyScene({
  id: -21902,
  level,
  texts,
  mark: [286, -190],
  backs: { search: 'watch', act: 'watch' },
  // What each of them cannot resist is told here, and used as soon as they have to go.
  innocent: {
    search: [
      // Their backs give nothing away, and say where to look.
      thing('leftBack', spot(290, 520), [110, 210]),
      thing('middleBack', spot(500, 580), [120, 230]),
      thing('rightBack', spot(700, 530), [110, 210]),
      thing('ticks', spot(212, 150), 'clock'),
      thing('snaps', spot(796, 196), 'camera'),
      thing('mat', spot(240, 684), 'rug'),
      thing('thermometer', spot(184, 424)),
      thing('lipstick', spot(806, 690)),
      thing('tally', spot(500, 410), [330, 130]),
    ],
    act: [thing('peek', spot(500, 410), [330, 130])],
  },
  scenes: {
    watch: [
      sprite('17=cold', { at: spot(500, 122) }),
      standing('offer', spot(197, 76)),
      ...firstTimers,
      ...faces(false, 'lidded'),
      ...each((who, at) => standIn(`${who}Girl`, who, at, { scale: 0.8 })),
      ...replies,
    ],
    search: [
      clue('空调温度', 500, 122, '17', 190),
      // What the box has counted would outdo every other sign.
      ...faces(true, 'lidded'),
      clue('面红耳赤', 500, 264, [130, 130], 140),
      clue('leftRed', 340, 268, [130, 130], 140),
      clue('rightRed', 660, 268, [130, 130], 140),
      clue('帅哥照片', 800, 338, '20', 190),
      clue('光盘', 232, 566, '18', 110, { active: false }),
      thing('抽屉', spot(232, 566), 'drawer2'),
      clue('黄瓜', 790, 478, '23', 130),
      ...each((who, at) => actor(who, at, { scale: 0.8 })),
      standing('slices', spot(500, 262), { active: false }),
      ...speeches,
    ],
    act: [
      ...clues,
      standing('turned=turns', PLACES.middle?.face ?? [0, 0], { scale: 0.8, active: false }),
      ...faces(),
      ...each((who, at) => actor(`${who}=${who}Girl`, at, { scale: 0.8 })),
      // Nobody takes her photo as she is.
      standing('middleShadow=robes', PLACES.middle?.at ?? [0, 0], { scale: 0.8, active: false }),
      thing('时钟', spot(212, 150), 'clock', { z: 5 }),
      thing('相机', spot(796, 196), 'camera', { z: 5 }),
      thing('试卷', spot(240, 676), 'exam', { z: 4 }),
      thing('地毯', spot(240, 684), 'rug', { z: 6 }),
      ...speeches,
    ],
    alone: [
      standing('dozing', spot(500, 440)),
      actor('model', spot(500, 770)),
      thing('美容仪放大', spot(500, 250), [620, 400]),
    ],
  },
  above: [
    lastScene(
      'known',
      // The other two are back, as new as she is.
      standing('returns', screenSpot(176, 1530), { scale: 1.08 }),
      standing('returns2', screenSpot(824, 1530), { scale: 1.08 }),
      actor('caught', screenSpot(500, 1530), { scale: 1.7 }),
      standing('plucks', screenSpot(500, 985)),
    ),
  ],
});
