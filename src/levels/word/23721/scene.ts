/*
 * Sets out the kitchen duel in layers: the wall with its notes behind, then the two cooks, then
 * the table, the door leaves and the quilt in front of them. Nine rounds have a numbered note,
 * dish and burnt plate, inactive until the level's steps show them by name. The last scene 'sea'
 * lies above it all, and its waves are listed after the people they cover.
 */
import { actor, duelScene, lastScene, screenSpot, spot, sprite, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * A dish and the burnt plate of the same round share one place on the table: round 2 gets x 473, y
 * 586 at the back, round 9 gets x 630, y 626 in front.
 */
const rounds = Array.from({ length: 9 }, (_, i) => i + 1);

/** Four at the back of the table, five before them. */
const dishAt = (n: number) => (n > 4 ? spot(506 + (n - 7) * 62, 626) : spot(506 + (n - 2.5) * 66, 586));

export default duelScene({
  id: -23721,
  level,
  texts,
  things: [
    sprite('wall=wall', { at: spot(506, 430), ownOrigin: true }),
    ...rounds.map((n) => sprite(`list${n}=list${n}`, { at: spot(510, 430), active: false })),
  ],
  people: { nan: { at: spot(300, 716) }, nv: { at: spot(712, 716) } },
  front: [
    sprite('table=table', { at: spot(506, 676), ownOrigin: true }),
    ...['dish', 'burnt'].flatMap((kind) =>
      rounds.map((n) =>
        sprite(`${kind === 'dish' ? `dish${n}` : 'burnt'}=${kind}${n}`, {
          at: dishAt(n),
          ownOrigin: true,
          active: false,
        }),
      ),
    ),
    // We look out of the dark bedroom, and are not alone there.
    sprite('doorLeft=doorLeft'),
    sprite('doorRight=doorRight'),
    sprite('toes=toes', { at: spot(500, 746), ownOrigin: true }),
    sprite('quilt=quilt', { at: spot(500, 768) }),
    thing('shore', spot(500, 690), [740, 100]),
    sprite('pan=pan', { active: false }),
  ],
  above: [
    lastScene(
      'sea',
      actor('nan2', screenSpot(194, 1216), { scale: 0.98 }),
      actor('nv2', screenSpot(338, 1256), { scale: 0.98 }),
      actor('waits', screenSpot(280, 1336), { scale: 0.6 }),
      actor('ba', screenSpot(560, 1322), { scale: 1.12 }),
      actor('ma', screenSpot(742, 1322), { scale: 1.08 }),
      sprite('waves=waves', { at: screenSpot(0, 0), ownOrigin: true }),
    ),
  ],
});
