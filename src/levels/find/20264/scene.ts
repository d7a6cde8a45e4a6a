/*
 * Sets up the hall for findScene: what is there from the start, what waits switched off, and where
 * the finds are. The rules of the level hide, show and swap these entries by name, so `opens` and
 * `breath` stay inactive until the bubble reaches the swimmer, and `dry`, `jet` and `tub` until
 * the closing.
 */
import { actor, findScene, node, painted, spot, sprite, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Things lie on top of hidden finds and have to move with them: the shell at 210,640 is over 5,
 * and the rug over 2. Finds 3 and 4 are marked as painted because the king's picture already holds
 * umbrella and dryer. `everybody` and `work` are only frames for `look` to aim at.
 */
export default findScene({
  id: -20264,
  level,
  texts,
  scenery: [
    thing('dry', spot(500, 390), { active: false }),
    thing('sea', spot(566, 186), { scale: 0.86, opacity: 110 }),
    thing('waiting', spot(566, 186), { scale: 0.96, active: false }),
    standing('leak', spot(0, 0)),
    standing('pipe', spot(0, 0)),
    standing('throne', spot(356, 690), { scale: 1.3 }),
    actor('king', spot(356, 534), { scale: 1, by: 'lap' }),
    standing('footstool', spot(356, 652)),
    standing('chair', spot(716, 660)),
    actor('butler', spot(588, 612)),
    actor('opens', spot(166, 716), { scale: 0.74, active: false }),
    sprite('bubble=breath', { at: spot(166, 503), scale: 1.9, active: false }),
    standing('jet', spot(716, 208), { active: false }),
    standing('tub', spot(702, 704), { active: false }),
  ],
  innocent: [
    thing('humid', spot(852, 612)),
    thing('jelly', spot(72, 240)),
    actor('swimmer', spot(548, 396), { scale: 0.64, angle: -50 }),
  ],
  finds: {
    1: spot(786, 150),
    2: { at: spot(470, 672), hidden: true },
    3: { ...painted(spot(246, 252), [230, 150]), mark: { at: spot(246, 300), size: [270, 250] } },
    4: painted(spot(488, 400), [136, 130]),
    5: { at: spot(210, 640), hidden: true },
    6: painted(spot(716, 530), [130, 110]),
    7: spot(604, 660),
    8: spot(506, 596),
    9: spot(64, 560),
    10: { at: spot(266, 424), angle: 40 },
    11: spot(404, 142),
    12: { at: spot(944, 610), size: [90, 130], painted: true },
  },
  things: {
    full: { picture: '12', at: spot(944, 610) },
    bubble: { picture: 'bubble', at: spot(796, 272) },
    beike: { picture: 'shell', at: spot(210, 640) },
    basin: { picture: '6', at: spot(716, 530) },
    rug: { picture: 'rug', at: spot(470, 676) },
  },
  front: [
    standing('water', spot(0, 0)),
    node('everybody', { at: spot(502, 420), size: [650, 400] }),
    // From the shell to the basin.
    node('work', { at: spot(452, 420), size: [652, 400] }),
  ],
  taps: [node('handle', { at: spot(240, 350), size: [66, 66] })],
});
