/*
 * Describes a ranking level and hands it, together with the level and its texts, to rankScene. The
 * six places differ only in position and width, one sprite on the board starts inactive, and the
 * figures of the closing picture are given in screen coordinates that screenSpot converts.
 */
import { lastScene, rankScene, screenSpot, sprite, standing } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The height is fixed at 176, so a place is told by its position and width alone. The const
 * assertions keep both pairs as tuples, where plain array literals would widen to number arrays.
 */
const place = (x: number, y: number, width: number) => ({ at: [x, y] as const, size: [width, 176] as const });

export default rankScene({
  id: -22506,
  level,
  texts,
  vacant: 'nobody',
  placed: 'done',
  sitting: 'sits',
  size: [146, 219],
  pitch: [116, 183],
  places: {
    1: place(-204, 204, 160),
    2: place(212, 204, 160),
    3: place(-160, 40, 340),
    4: place(190, 40, 340),
    5: place(4, 204, 250),
    6: place(0, -106, 400),
  },
  board: [
    sprite('wall=wall'),
    sprite('glow=glow', { at: [0, 262] }),
    sprite('lit=lit'),
    sprite('dry=dry'),
    sprite('fresh=fresh', { active: false }),
  ],
  front: [standing('pot', [190, -58]), sprite('desk=desk')],
  innocent: [standing('principal', [318, 118], { scale: 0.46 }), standing('eraser', [-110, -258])],
  above: [
    lastScene(
      'five',
      standing('carried', screenSpot(440, 1170), { scale: 1.2 }),
      standing('litter', screenSpot(500, 1328)),
      standing('finder', screenSpot(792, 856), { scale: 0.86 }),
    ),
  ],
});
