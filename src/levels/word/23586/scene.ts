/*
 * Sets the table for this duel: the sources and the landline on the sideboard behind the pair, the
 * table with pot and telephones in front of them, and the closed restaurant for the end. The
 * sources and the landline start inactive and wait for index.ts to show them.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Left of the equals sign stands the picture, right of it the name of this copy, so one handset
 * can lie here twice.
 */
const lies = (picture: string, x: number, y: number, scale = 1) =>
  sprite(picture, { at: screenSpot(x, y), ownOrigin: true, scale });

/**
 * The copies nan_shouji and nv_shouji are addressed by these names in index.ts, which builds them
 * from the loser of a round.
 */
export default duelScene({
  id: -23586,
  level,
  texts,
  people: { nan: { at: spot(262, 770), scale: 1 }, nv: { at: spot(738, 770), scale: 1 } },
  things: [
    ...Array.from({ length: 9 }, (_, i) =>
      sprite(`steam${i + 1}=steam${i + 1}`, { at: spot(500, 474), ownOrigin: true, active: false }),
    ),
    standing('landline', spot(500, 474), { active: false }),
  ],
  front: [
    sprite('table=table', { at: spot(0, 0), ownOrigin: true }),
    sprite('pot=pot', { at: spot(500, 610), ownOrigin: true, scale: 0.8 }),
    standing('bet', spot(500, 752)),
    sprite('shouji=nan_shouji', { at: spot(258, 634), ownOrigin: true }),
    sprite('shouji=nv_shouji', { at: spot(742, 634), ownOrigin: true }),
  ],
  innocent: [
    sprite('meat=meat', { at: spot(330, 712), ownOrigin: true }),
    sprite('greens=greens', { at: spot(670, 712), ownOrigin: true }),
  ],
  above: [
    lastScene(
      'closing',
      actor('waiter', screenSpot(500, 1226), { scale: 1.4 }),
      actor('accuser', screenSpot(232, 1290), { scale: 1.1 }),
      actor('witness', screenSpot(768, 1290), { scale: 1.1 }),
      sprite('longTable=longTable', { at: screenSpot(0, 0), ownOrigin: true }),
      lies('plates=plates', 214, 1200),
      lies('fewPlates=fewPlates', 790, 1200),
      lies('bill=bill', 500, 968, 1.3),
      lies('shouji=shouji1', 330, 1270, 1.1),
      lies('shouji=shouji2', 690, 1270, 1.1),
    ),
  ],
});
