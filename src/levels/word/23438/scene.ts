/*
 * Lays out a duel scene: fixed things, two people, things in front, one innocent item and a
 * closing scene called "after". Much of it starts inactive and waits under its name, so a renamed
 * sprite also needs its picture and its users changed.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The nine tidy sprites stand 27 apart in one row, from x 186 to 186 + 8 * 27 = 402.
 */
export default duelScene({
  id: -23438,
  level,
  texts,
  things: [
    sprite('ball=ball', { at: spot(366, 556), ownOrigin: true, scale: 0.56 }),
    sprite('board=board', { at: spot(516, 645), ownOrigin: true, scale: 0.6 }),
    standing('lamp', spot(386, 196)),
    ...Array.from({ length: 9 }, (_, i) =>
      sprite(`tidy${i + 1}=tidy${i + 1}`, { at: spot(186 + i * 27, 348), ownOrigin: true, active: false }),
    ),
  ],
  people: {
    nan: { at: spot(700, 664), scale: 0.86 },
    nv: { at: spot(366, 560), scale: 0.96, by: 'lap', tall: 260 },
  },
  front: [
    sprite('calls=calls', { at: spot(490, 520), active: false }),
    sprite('dark=dark', { at: spot(500, 390), z: 5, active: false }),
    sprite('towel=towel', { active: false }),
  ],
  innocent: [sprite('handbag=handbag', { at: spot(202, 654) })],
  above: [
    lastScene(
      'after',
      standing('seat', screenSpot(706, 1110), { scale: [0.86, 0.62] }),
      actor('talks', screenSpot(706, 1120), { scale: 1.55, by: 'lap' }),
      standing('barbell', screenSpot(346, 990)),
      actor('done', screenSpot(346, 1330), { scale: 1.4 }),
    ),
  ],
});
