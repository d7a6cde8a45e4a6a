/*
 * Places the people, the table and the eight traces for duelScene, and sets up the last scene,
 * 'signed', which the level cuts to when the duel is won.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The 8 replies, the 8 items and the 8 rounds of the texts go together. All items share one spot
 * and start inactive, because the level hides the last one before the next lands. Both tables
 * stand at 0,0 since their drawing already holds their place.
 */
export default duelScene({
  id: -24406,
  level,
  texts,
  replies: 8,
  list: 2,
  people: {
    boy: { at: spot(480, 606), tall: 400, scale: 0.68 },
    girl: { at: spot(736, 760), tall: 392, scale: 0.8 },
  },
  things: [actor('newcomer', spot(350, 752), { scale: 0.66 }), actor('clerk', spot(258, 768), { scale: 0.74 })],
  front: [
    standing('table', spot(0, 0)),
    ...Array.from({ length: 8 }, (_, i) => standing(`item${i + 1}`, spot(598, 714), { scale: 0.9, active: false })),
    sprite('ball=ball', { active: false }),
  ],
  innocent: [standing('card', spot(406, 700)), standing('seeds', spot(268, 714), { scale: 1.24 })],
  above: [
    lastScene(
      'signed',
      actor('late', screenSpot(776, 1112), { scale: 0.86 }),
      actor('two', screenSpot(196, 1250), { scale: 0.84 }),
      actor('one', screenSpot(636, 1280), { scale: 0.84 }),
      actor('chief', screenSpot(404, 1100)),
      standing('desk', screenSpot(0, 0)),
      standing('inkPad', screenSpot(580, 1122), { scale: 0.84 }),
      standing('newCard', screenSpot(770, 1340), { scale: 0.9 }),
    ),
  ],
});
