/*
 * Places the two rivals, the table between them and the pile of bowls that grows as the rounds go
 * by, with a separate closing screen laid above.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Nine nodes share one picture and stand in two columns, each pair 24 higher than the last: bowl1
 * at 500, 606, bowl2 at 556, 606, bowl9 at 500, 510. The rules show them by round number, so the
 * names must count from 1.
 */
const bowls = Array.from({ length: 9 }, (_, i) =>
  sprite(`bowl=bowl${i + 1}`, { at: spot(500 + (i % 2) * 56, 606 - Math.floor(i / 2) * 24), active: false }),
);

/**
 * The caller is drawn in the background's own coordinates, which is why he is placed at 0, 0.
 */
export default duelScene({
  id: -22678,
  level,
  texts,
  things: [standing('caller', spot(0, 0), { active: false })],
  people: { girl: { at: spot(262, 706), tall: 380 }, mon: { at: spot(686, 690), tall: 400 } },
  front: [standing('table', spot(476, 724)), ...bowls, sprite('spoon=spoon', { active: false })],
  above: [
    lastScene(
      'stays',
      actor('cook', screenSpot(630, 1180), { scale: 1.25 }),
      standing('bench', screenSpot(226, 1270)),
      actor('hunter', screenSpot(226, 1180), { scale: 0.95, by: 'lap' }),
      standing('board', screenSpot(456, 1336)),
    ),
  ],
});
