import { bump, change, cutTo, effect, hide, type Step, show, type TokenOptions } from '../../../common/drag/index.ts';

/** Who turns up later, and how far to the right of the middle. Where nobody stands yet, no jug is taken. */
const LATE: Readonly<Record<number, number>> = { 1: -296, 2: 250, 3: 300, 4: -286 };
const area = (who: number | string, x = 3000) =>
  change(`area_${who}`, (place) => {
    place.x = x;
  });
const comes = (who: number) => [show(`part_${who}`), area(who, LATE[who]), bump(`part_${who}`)];

/** What each of them sets off once he has drunk. */
const FOLLOWS: Readonly<Record<number, readonly Step[]>> = {
  1: [effect('applause')],
  2: [effect('eat')],
  3: [...comes(4), effect('gasp')],
  4: [effect('ode')],
  5: [effect('hmm')],
  6: [...comes(2), effect('cry')],
  7: [...comes(3), effect('snore')],
  8: [...comes(1), effect('bee')],
  9: [effect('cry')],
  10: [effect('cry')],
};

export default {
  /**
   * The same juice in every jug; what is written on it is the excuse that each has been waiting for.
   * Four of them are not what they are dressed as: the tag, the mirror and the mosquito tell it.
   */
  wants: {
    1: 'meeting',
    2: 'dearest',
    3: 'evidence',
    4: 'handsOff',
    5: 'beauty',
    6: 'free',
    7: 'urgent',
    8: 'medicine',
    9: 'fair',
    10: 'takeBack',
  },
  /** He judges between two who have drunk. */
  needs: { 9: [5, 10] },
  // They turn up when there is something for them: a victim, a busy detective, a bargain, somebody to lecture.
  opening: Object.keys(LATE).flatMap((who) => [hide(`part_${who}`), area(who)]),
  closing: [cutTo('morning'), effect('chicken')],
  runs: Object.fromEntries(Object.entries(FOLLOWS).map(([who, steps]) => [who, [show(`sated${who}`), ...steps]])),
} satisfies TokenOptions;
