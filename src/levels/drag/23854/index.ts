import {
  bump,
  cutTo,
  effect,
  hide,
  moveTo,
  say,
  type TokenOptions,
  together,
  wear,
} from '../../../common/drag/index.ts';

/** Everybody aboard. */
const ABOARD = [2, 4, 5, 6, 7, 9, 11];

/** Nobody on the pier has fallen into the water. */
const refuses = (who: string) =>
  ({ on: 'buoy', do: 'drop', onto: who, again: true, runs: [say(`buoy@${who}`)] }) as const;

/** They all hold their breath, and so the lens shows nothing, until the yacht hiccups. It does when it swallows air: what is in a lifebuoy? */
export default {
  needs: {
    ...Object.fromEntries(ABOARD.map((id) => [id, ['burp']])),
    6: ['burp', 'fed'],
    2: ['burp', 'shoo'],
    8: ['shoo'],
  },
  rules: [
    {
      on: 'buoy',
      do: 'drop',
      onto: 'mouth',
      needs: ['area_1'],
      uses: true,
      done: 'burp',
      runs: [
        moveTo('buoy', { x: 96, y: -46, scale: 0.2 }, 0.3),
        hide('buoy'),
        effect('burp'),
        together(...ABOARD.map((id) => bump(`part_${id}`))),
        wear('part_7', 'whole', 1),
        wear('part_9', 'whole', 1),
        say('burp'),
      ],
    },
    // Who walks sideways stays in hiding while a gull looks on.
    {
      on: 'gull',
      uses: true,
      done: 'shoo',
      runs: [effect('bird'), moveTo('gull', { x: -180, y: 420, scale: 0.3 }, 0.7), hide('gull'), say('gull')],
    },
    // A poodle that looks at nothing but his pocket.
    {
      on: 'fish',
      do: 'drop',
      onto: 'part_6',
      uses: true,
      done: 'fed',
      runs: [hide('fish'), effect('eat'), bump('part_6'), say('fed')],
    },
    ...['li', 'gull', 'part_7', 'part_9'].map(
      (who) => ({ on: 'fish', do: 'drop', onto: who, again: true, runs: [say(`fish@${who}`)] }) as const,
    ),
    ...['li', 'son'].map(refuses),
  ],
  closing: [effect('burp'), cutTo('dive')],
  returns: true,
  runs: {
    1: [effect('burp')],
    2: [effect('snap')],
    3: [effect('pop')],
    4: [effect('sting')],
    5: [effect('spray')],
    6: [effect('dog')],
    7: [hide('shoes'), effect('splash')],
    8: [effect('sneak')],
    9: [effect('frog')],
    10: [effect('bubbles')],
    11: [effect('bubbles')],
    12: [effect('pop')],
  },
} satisfies TokenOptions;
