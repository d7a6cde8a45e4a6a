import { bump, effect, hide, moveBy, type PileOptions, remark, show, swap } from '../../../common/drag/index.ts';

const SLEEPERS = [1, 4, 5, 6, 7, 8, 10, 11, 13, 15];
/** The bin stinks as far as the printer, the printer is heard in the shelf, whoever wants to lie higher still needs the ladder, and stools slide on the beans from the leaking bag. */
const AFTER: Readonly<Record<number, number>> = { 4: 15, 13: 4, 11: 5, 6: 8 };

/**
 * Nobody dares to lie down before the boss does, and he walks among them without his suit.
 * Then it is a matter of neighbours. Put down, everybody turns over once and talks in his sleep. One word wakes those who want it on paper, but not him who said it.
 */
export default {
  deals: 'open',
  heap: 0.96,
  dis: 70,
  needs: Object.fromEntries(SLEEPERS.filter((id) => id !== 7).map((id) => [id, [AFTER[id] ?? 7]])),
  // With the last of them the boss asks for what he still lacks.
  groups: { all: SLEEPERS },
  runs: Object.fromEntries(
    SLEEPERS.map((id) => {
      const turnsOver = moveBy(`root0/${id}`, { angle: 30 }, 0.2);
      // Who brings the watering can sleeps beside the flower.
      const quiet = { 4: [hide('noise')], 15: [hide('stench')], 8: [hide('beans')] }[id] ?? [];
      if (id === 7) return [id, [turnsOver, show('arm', 0.2)]];
      return [id, id === 10 ? [turnsOver, swap('wilted', 'watered')] : [turnsOver, ...quiet]];
    }),
  ),
  // He sleeps with his stamp in the air, and what the printer has been spitting out all the time is what it waits for.
  rules: [
    { on: 'raise', again: true, runs: [bump('raise'), remark('raise')] },
    { on: 'raise', do: 'drop', onto: 'arm', done: 'signed', needs: SLEEPERS.map(String), runs: [effect('bonk')] },
    { on: 'arm', do: 'drop', onto: 'raise', done: 'signed', needs: SLEEPERS.map(String), runs: [effect('bonk')] },
    { on: 'arm', again: true, runs: [bump('arm'), remark('arm')] },
  ],
  closing: [effect('shock'), show('awake', 0.1)],
} satisfies PileOptions;
