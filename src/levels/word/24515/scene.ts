/*
 * Sets mother, wife and son around a long table and prepares both sides of his work: eight plain
 * things that come in at one place, and eight parcels that line up before the table. All of these
 * start hidden, and index.ts brings them out by number. A win cuts to the last scene, where mother
 * and wife stand on either side of him.
 */
import { actor, duelScene, lastScene, screenSpot, spot, standing, thing, type XY } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** His parcels stand before the table. */
const PILE: readonly XY[] = Array.from({ length: 8 }, (_, i) => spot(272 + i * 66, 712));

/**
 * The plain things share the spot (480, 456), so index.ts has to hide one before it shows the
 * next. The parcels run from x 272 to 734 in steps of 66 and are filled by the count of right
 * answers, which leaves no gaps. In the last scene the order makes the present: paper behind, then
 * the son, then the box over his lower part, then the bow. Paper and box share one spot and one
 * width, so they move together.
 */
export default duelScene({
  id: -24515,
  level,
  texts,
  people: {
    ma: { at: spot(306, 700), scale: 1.12 },
    nv: { at: spot(736, 740), scale: 1.12 },
    nan: { at: spot(584, 836), scale: 1.08 },
  },
  front: [
    standing('table', spot(0, 0)),
    ...PILE.map((at, i) => standing(`parcel${i + 1}`, at, { active: false })),
    ...PILE.map((_, i) => standing(`plain${i + 1}`, spot(480, 456), { active: false, scale: 1.12 })),
    thing('apricot', spot(500, 400), { active: false }),
  ],
  innocent: [standing('hen', spot(392, 616), { scale: 0.66 })],
  above: [
    lastScene(
      'shared',
      actor('mother', screenSpot(352, 1290), { scale: 1.62 }),
      actor('wife', screenSpot(648, 1290), { scale: 1.62 }),
      standing('paper', screenSpot(500, 1326)),
      actor('son', screenSpot(500, 1324), { scale: 1.06 }),
      standing('box', screenSpot(500, 1326)),
      standing('bow', screenSpot(500, 958)),
    ),
  ],
});
