/** A dinosaur who goes to school. */
import { C, cel, type Drawing, ellipse, fill, groundShadow, line, NOTHING, rod, stack } from '../draw/index.ts';

/**
 * Layers one figure from back to front in a single stack: shadow, tail, body, feet, head, face,
 * cap, arms. The origin lies on the ground, so heights are negative y. Body and head overlap
 * between about -190 and -180, which hides the neck joint, and the shared green makes the separate
 * shapes read as one animal. Whatever is passed in `more` goes last, over the arms, in these same
 * coordinates.
 */
const GREEN = '#6CBF5A';

/** A young dinosaur in a yellow school cap, 350 high; `more` is what it wears. Origin on the ground. */
export const dinosaur = (more: Drawing = NOTHING): Drawing =>
  stack(
    groundShadow(230, 26),
    cel('M70,-40C130,-30 170,-60 190,-100C196,-40 150,10 60,4z', GREEN),
    cel('M-74,0C-96,-90 -70,-170 -30,-190C10,-200 60,-170 76,-90C86,-50 84,-10 78,0z', GREEN, {
      inside: fill('M-44,0C-60,-70 -50,-130 -16,-150C20,-140 44,-90 40,0z', '#CDEBA0'),
    }),
    cel(ellipse(-40, -2, 36, 15), GREEN),
    cel(ellipse(44, -2, 36, 15), GREEN),
    cel(
      'M-90,-236C-96,-300 -30,-326 20,-316C76,-306 96,-270 84,-226C70,-190 10,-176 -40,-186C-76,-190 -88,-210 -90,-236z',
      GREEN,
      { inside: fill(ellipse(-30, -206, 60, 26), '#CDEBA0') },
    ),
    cel(ellipse(-30, -262, 17, 20), '#FFFFFF', { line: 3.5 }),
    cel(ellipse(38, -262, 17, 20), '#FFFFFF', { line: 3.5 }),
    fill(ellipse(-28, -258, 9) + ellipse(40, -258, 9), '#3D2436'),
    line('M-46,-214Q0,-196 46,-214', '#3D2436', 5),
    fill(ellipse(-60, -232, 13, 8) + ellipse(66, -232, 13, 8), '#FF7E79', { opacity: 0.5 }),
    cel('M-62,-304C-60,-350 60,-350 66,-304Q0,-326 -62,-304z', C.yellow),
    rod('M-60,-120q-26,20 -10,44M66,-120q24,20 8,44', GREEN, 15, { line: 5 }),
    more,
  );
