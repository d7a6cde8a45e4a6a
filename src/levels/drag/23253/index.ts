import { change, cutTo, pause, type StripOptions } from '../../../common/drag/index.ts';
import { clamp } from '../../../engine/core/geometry.ts';

const LAST = 14;
/** How far the lawn can be moved. */
const ROOM = 200;

/** The bouquet is sent on in a high bow, and waits above the chair of whoever is next. */
const toss = (id: number) =>
  change('bouquet', (flowers) => {
    const guest = flowers.parent?.child('bg')?.child(String(Math.min(id + 1, LAST)));
    if (!guest) return;
    const end = { x: guest.x + 56, y: guest.y + 34 };
    flowers.stopTweens();
    // Whoever is next is always in sight.
    const y = clamp(-guest.y, -ROOM, ROOM);
    flowers.parent?.tween().to(0.6, { y }, { ease: 'quadInOut' }).start();
    flowers
      .tween()
      .parallel(
        flowers.tween().to(0.6, { x: end.x }),
        // Farther away with every guest.
        flowers.tween().to(0.6, { angle: flowers.angle - 380, scaleX: 0.46, scaleY: 0.46 }),
        flowers
          .tween()
          .to(0.3, { y: Math.max(flowers.y, end.y) + 70 }, { ease: 'quadOut' })
          .to(0.3, { y: end.y }, { ease: 'quadIn' }),
      )
      .start();
  });

/** Bride and groom wait for somebody to keep it. The waitress does, and everybody else is under the table. */
export default {
  initShowNodeList: ['19', '29'],
  // Nobody flees from flowers that are elsewhere.
  needs: Object.fromEntries(Array.from({ length: LAST - 1 }, (_, i) => [i + 2, [i + 1]])),
  touchMoveOffset: ROOM,
  deductTime: 0,
  runs: Object.fromEntries(Array.from({ length: LAST }, (_, i) => [i + 1, [toss(i + 1)]])),
  closing: [pause(0.7), cutTo('caught')],
} satisfies StripOptions;
