import { change, cutTo, effect, type PileOptions, pause, type Step, show } from '../../../common/drag/index.ts';

/** Whoever holds the right hand again goes on with the waltz. */
const waltz = (member: string): Step =>
  change(`root0/${member}`, (dancer) => {
    const way = member.endsWith('l') ? 1 : -1;
    const turn = dancer
      .tween()
      .by(0.35, { angle: 7 * way, y: 9 }, { ease: 'sineInOut' })
      .by(0.35, { angle: -7 * way, y: -9 }, { ease: 'sineInOut' });
    dancer.tween().repeat(turn).start();
  });

const PAIRS = Array.from({ length: 12 }, (_, i) => ({ id: 24 + i, hands: [`${24 + i}l`, `${24 + i}r`] }));

/** The switch brings the light back, and with it the question whose hand that was. */
export default {
  deals: 'open',
  outside: -404,
  dis: 70,
  groups: Object.fromEntries(PAIRS.map(({ id, hands }) => [id, hands])),
  // A cover, a box and a lid wait for what they are made for.
  needs: { '24r': ['24l'], '26r': ['26l'], '29r': ['29l'] },
  runs: Object.fromEntries(PAIRS.map(({ id, hands }) => [`place${id}`, hands.map(waltz)])),
  closing: [effect('tab'), show('dark', 0.1), effect('kiss'), pause(0.6), effect('tab'), cutTo('after', 0.1)],
} satisfies PileOptions;
