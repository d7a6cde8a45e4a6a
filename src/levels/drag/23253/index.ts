import { change, cutTo, pause, type StripOptions } from '../../../common/drag/index.ts';
import { clamp } from '../../../engine/core/geometry.ts';
import type { Node } from '../../../engine/scene/Node.ts';

const LAST = 14;
/** How far the lawn can be moved. */
const ROOM = 200;
/** The dog does not return flowers like all others: he fetches them. */
const DOG = 6;
const BRIDE = { x: -150, y: -236 };

/** Whoever is next is always in sight. */
const follow = (flowers: Node, y: number) =>
  flowers.parent
    ?.tween()
    .to(0.6, { y: clamp(-y, -ROOM, ROOM) }, { ease: 'quadInOut' })
    .start();

/** In a high bow to the chair of whoever is next, above which it hovers. */
const toss = (flowers: Node, id: number): void => {
  const guest = flowers.parent?.child('bg')?.child(String(Math.min(id + 1, LAST)));
  if (!guest) return;
  const end = { x: guest.x + 52, y: guest.y + 70 };
  follow(flowers, guest.y);
  flowers.stopTweens();
  const hover = flowers.tween().by(0.45, { y: 14 }, { ease: 'sineInOut' }).by(0.45, { y: -14 }, { ease: 'sineInOut' });
  flowers
    .tween()
    .parallel(
      flowers.tween().to(0.6, { x: end.x }),
      // Farther away with every guest.
      flowers.tween().to(0.6, { angle: flowers.angle - 380, scaleX: 0.5, scaleY: 0.5 }),
      flowers
        .tween()
        .to(0.3, { y: Math.max(flowers.y, end.y) + 70 }, { ease: 'quadOut' })
        .to(0.3, { y: end.y }, { ease: 'quadIn' }),
    )
    .call(() => flowers.tween().repeat(hover).start())
    .start();
};

/** All the way back into the bride's hand, and she has to throw once more. */
const fetch = (flowers: Node): void => {
  follow(flowers, BRIDE.y);
  flowers.stopTweens();
  flowers
    .tween()
    .to(0.9, { ...BRIDE, angle: 0, scaleX: 1, scaleY: 1 }, { ease: 'quadInOut' })
    .delay(0.9)
    .call(() => toss(flowers, DOG))
    .start();
};

/** Bride and groom wait for somebody to keep it. The waitress does, and everybody else is under the table. */
export default {
  initShowNodeList: ['19', '29'],
  // Nobody flees from flowers that are elsewhere.
  needs: Object.fromEntries(Array.from({ length: LAST - 1 }, (_, i) => [i + 2, [i + 1]])),
  touchMoveOffset: ROOM,
  deductTime: 0,
  opening: [pause(0.5), change('bouquet', (flowers) => toss(flowers, 0))],
  runs: Object.fromEntries(
    Array.from({ length: LAST }, (_, i) => [
      i + 1,
      [change('bouquet', (flowers) => (i + 1 === DOG ? fetch(flowers) : toss(flowers, i + 1)))],
    ]),
  ),
  closing: [pause(0.7), cutTo('caught')],
} satisfies StripOptions;
