import { cutTo, effect, hide, type Step, type TokenOptions } from '../../../common/drag/index.ts';

/** Whoever has been paid is no statue any more. */
const wakes = (name: string, ...steps: Step[]): Step[] => [hide(name), ...steps];

/**
 * Nobody who stands still can take a coin: it goes where his pose has a place for it. One of them is real; when he sits down,
 * the others have nothing left to act.
 */
export default {
  needs: { 18: [1, 2, 3, 5, 7, 14, 15, 16, 17] },
  closing: [cutTo('still')],
  runs: {
    1: wakes('b1'),
    2: wakes('b2', effect('horse')),
    3: wakes('b3', effect('dog')),
    5: wakes('b5', effect('sneeze')),
    7: wakes('b7'),
    14: wakes('b14', effect('laugh')),
    15: wakes('b15'),
    16: wakes('b16'),
    17: wakes('b17'),
    18: wakes('b18', effect('yawn')),
  },
} satisfies TokenOptions;
