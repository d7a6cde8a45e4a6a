import { change, cutTo, effect, type PileOptions, pause, type Step, show } from '../../../common/drag/index.ts';

const ALL = ['1', '3', '4', '7', '9', '18', '19', '21', '22', '23', '24'];
const LAST = '24';

/** What flies is never still. */
const flies = (kite: string): Step =>
  change(`root0/${kite}`, (node) => {
    const way = Number(kite) % 2 ? 1 : -1;
    const gust = node
      .tween()
      .by(0.7, { angle: 9 * way, y: 7 }, { ease: 'sineInOut' })
      .by(0.7, { angle: -9 * way, y: -7 }, { ease: 'sineInOut' });
    node.tween().repeat(gust).start();
  });

/** One after the other comes down. */
const drops = (kite: string): Step =>
  change(`root0/${kite}`, (node) => {
    node.stopTweens();
    node
      .tween()
      .delay((Number(kite) % 8) * 0.07)
      .by(0.8, { y: -560, angle: 160 }, { ease: 'quadIn' })
      .to(0.1, { opacity: 0 })
      .start();
  });

/** The wind gets stronger, and the warmest kite stays up longest. */
export default {
  deals: 'all',
  heap: 0.64,
  // Anywhere on the cloud.
  dis: 95,
  // The knot is undone, and he looks after his kites from further off.
  dealt: [show(['grandpa', 'jiaHao'], 0.2)],
  // Who sits on the next cloud has to be busy: the rooster minds the chick, the cat any fish, the rain whatever is paper,
  // the extinguisher a flame, and beside a bare flame no snowflake lasts.
  needs: { 3: [7], 18: [1], 21: [9], 22: [18], 23: [4], [LAST]: ALL.filter((kite) => kite !== LAST) },
  runs: Object.fromEntries(ALL.map((kite) => [kite, [flies(kite)]])),
  closing: [
    effect('wind'),
    ...ALL.filter((kite) => kite !== LAST).map(drops),
    pause(0.7),
    effect('cheer'),
    cutTo('champion'),
  ],
} satisfies PileOptions;
