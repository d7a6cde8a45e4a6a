import { aside, cutTo, effect, moveBy, naming, type Step, type TokenOptions } from '../../../common/drag/index.ts';

const THINGS = Array.from({ length: 13 }, (_, i) => i + 1);
/** All but those that others wait for. */
const HIDDEN = [2, 3, 4, 5, 6, 7, 8, 10, 13];
/** Seconds until what has just been changed is explained. */
const READ = 2.6;
/** One is left, and is not easily seen: whoever misses it says so. */
const missed = (thing: number): Step =>
  naming(
    HIDDEN.map((one) => ({ kind: 'line', name: `last${one}` })),
    (performer, scope, next) => {
      const guest = performer.find('guest');
      const done = [...((guest?.data.done as number[] | undefined) ?? []), thing];
      if (guest) guest.data.done = done;
      const left = THINGS.filter((one) => !done.includes(one));
      if (left.length === 1)
        scope.after(READ, () => {
          if (guest?.data.done === done) performer.say(`last${left[0]}`);
        });
      next();
    },
  );
/** With everything that he buys she is an arm's length nearer. */
const comes = (sound: string, thing: number) => [
  effect(sound),
  aside(moveBy('guest', { y: -3, scale: 0.012 }, 0.4)),
  missed(thing),
];

/** What can be bought takes money, who can be hired takes a bow tie; but some who live here are on the menu, and a rope has worked all its life. */
export default {
  wants: {
    1: 'tie',
    2: 'token',
    3: 'token',
    4: 'token',
    5: 'token',
    6: 'token',
    7: 'token',
    8: 'tie',
    9: 'token',
    10: 'token',
    11: 'tie',
    12: 'tie',
    13: 'tie',
  },
  /** Without the moon it is dark down there, no bucket comes without a rope, no livery without a tailor, no guest eats standing. */
  needs: { 5: [11], 2: [1], 13: [12], 7: [9] },
  closing: [effect('splash'), cutTo('sky')],
  runs: {
    1: comes('doorbell', 1),
    2: comes('coin', 2),
    3: comes('splash', 3),
    4: comes('swipe', 4),
    5: comes('magic', 5),
    6: comes('spray', 6),
    7: comes('bee', 7),
    8: comes('frog', 8),
    9: comes('pop', 9),
    10: comes('breeze', 10),
    11: comes('zap', 11),
    12: comes('cloth', 12),
    13: comes('tada', 13),
  },
} satisfies TokenOptions;
