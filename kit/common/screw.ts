/** The screw of the board levels: waits in its hole, or is driven into one. */
import { C, INK, shade } from '../draw/colour.ts';
import { stack } from '../draw/compose.ts';
import { cel, ellipse, fill, line } from '../draw/shape.ts';
import type { Rig } from '../recipes.ts';

const RADIUS = 25;

const head = stack(
  cel(ellipse(0, 0, RADIUS), '#D5DCEE', { shift: [-3, -4], shade: shade(C.grey) }),
  fill(ellipse(-8, -10, 9, 5), '#FFFFFF', { opacity: 0.8 }),
  line('M-12,0h24M0,-12v24', INK, 8),
  line('M-12,1.5h24M0,-10v24', '#7C6F93', 2.5),
);

/** 'daiji': at rest; 'charu': driven in, half a turn and a press. */
export const screw: Rig = {
  parts: { head },
  figure: {
    width: 2 * RADIUS,
    height: 2 * RADIUS,
    bones: [{ name: 'screw', x: 0, y: 0 }],
    slots: [{ name: 'head', bone: 'screw', picture: 'head' }],
    moves: {
      daiji: { seconds: 1 },
      charu: {
        seconds: 0.35,
        bones: {
          screw: [
            { t: 0, angle: 270, scaleX: 1.3, scaleY: 1.3, ease: 'quadIn' },
            { t: 0.25, angle: 0, scaleX: 0.92, scaleY: 0.92 },
            { t: 0.35, angle: 0, scaleX: 1, scaleY: 1 },
          ],
        },
      },
    },
    first: 'daiji',
  },
};
