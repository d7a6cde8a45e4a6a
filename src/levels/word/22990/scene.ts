import { actor, duelScene, lastScene, screenSpot, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** One below the other, out of his hand and through the hole in the floor. */
const days = Array.from({ length: 10 }, (_, i) =>
  sprite(`day=day${i + 1}`, { at: spot(500 + (i % 2 ? 5 : -5), 348 + i * 38), angle: i % 2 ? 3 : -3, active: false }),
);

export default duelScene({
  id: -22990,
  level,
  texts,
  people: { girl: { at: spot(300, 714), tall: 330 }, man: { at: spot(700, 714), tall: 330 } },
  things: [sprite('cord=cord', { at: spot(500, 336), ownOrigin: true })],
  front: [...days, sprite('pen=pen', { active: false })],
  above: [
    lastScene(
      'ground',
      sprite('chain=chain', { at: screenSpot(604, 916), ownOrigin: true }),
      sprite('rail=rail', { at: screenSpot(500, 884), ownOrigin: true }),
      actor('free', screenSpot(470, 868), { by: 'lap', scale: 0.84 }),
      sprite('coin=coin', { at: screenSpot(366, 1060), ownOrigin: true }),
      actor('below', screenSpot(440, 1326), { scale: 0.88 }),
      sprite('bucket=bucket', { at: screenSpot(606, 1266) }),
    ),
  ],
});
