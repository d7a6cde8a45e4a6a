/*
 * Builds the rented room from pictures, in the same coordinates as the background drawing, so a
 * find lies on the trace painted there. The lens has copies of the bed, the sitter and the
 * landlady at the same places, and the rules move or show room and lens together. The close-ups
 * and the last scene wait above until a rule names them.
 */
import {
  actor,
  closeUp,
  findScene,
  lastScene,
  node,
  painted,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import { HOME, SEAT } from './seat.ts';
import texts from './texts.ts';

/** The landlady, who counts, on top of the cartons. */
const SHE = spot(690, 494);
/**
 * Find 6 spreads the result to add a size. Finds 4 and 11 pass true: they stay hidden until the
 * flatmate has dropped on the bed.
 */
const tiny = (x: number, y: number, hidden = false) => ({ at: spot(x, y), tiny: true, hidden });

/**
 * 'measure' and 'seat' have no picture; they are areas to drop the flatmate on, for finds 2 and 3.
 * 'measure' reaches from y 300 to 540, about the height of the painted fridge. Only the first
 * strip of the bill starts active.
 */
export default findScene({
  id: -21981,
  level,
  texts,
  innocent: [thing('spider', spot(910, 150), [76, 120]), thing('nail', spot(496, 170), [70, 80])],
  scenery: [
    standing('bed', spot(320, 630)),
    actor('sitter', SEAT, { scale: 0.62, active: false }),
    actor('landlady', SHE, { scale: 0.92 }),
    node('measure', { at: spot(560, 420), size: [120, 240] }),
    // Whether she is held by the belly or by the feet, she sits down where she is let go.
    node('seat', { at: spot(556, 616), size: [112, 230] }),
    node(
      'bill',
      { at: [-11, 25] },
      ...Array.from({ length: 12 }, (_, i) =>
        sprite(`bill${i + 1}=strip${i + 1}`, { at: spot(500, 390), active: !i, inner: true }),
      ),
    ),
  ],
  finds: {
    1: tiny(404, 634),
    2: tiny(575, 382),
    3: tiny(562, 630),
    4: tiny(210, 590, true),
    5: tiny(786, 210),
    6: { ...tiny(300, 654), size: [130, 110] },
    7: painted(spot(206, 690), [84, 76]),
    8: painted(spot(466, 636), [70, 70]),
    9: tiny(386, 298),
    10: tiny(668, 626),
    11: tiny(400, 580, true),
    12: tiny(496, 240),
  },
  things: { '104_touchShowNode': { picture: 'zhongLi', at: HOME, ownOrigin: true, scale: 0.62 } },
  lens: {
    at: spot(690, 236),
    shows: [
      standing('bed=bedSeen', spot(320, 630)),
      standing('sitterSeen', SEAT, { scale: 0.62, active: false }),
      standing('landladySeen', SHE, { scale: 0.92 }),
    ],
  },
  above: [
    closeUp('bookNode', sprite('bookBig=bookBig'), thing('slip', [90, 20])),
    closeUp('phoneNode', sprite('phoneBig=phoneBig'), node('alarms', { size: [300, 480] })),
    lastScene('quilt', actor('tucking', screenSpot(826, 1340), { scale: 0.94 })),
  ],
});
