import { bump, cutTo, effect, hide, remark, say, show, type TokenOptions } from '../../../common/drag/index.ts';

/**
 * Two clocks for small things, but what has closed for the day goes by the large one, which has hands of its own.
 * The little one weeps for his brother, without whom father does not ride, and a photo wants somebody awake behind the camera.
 */
export default {
  needs: { 2: [4], 5: ['late'], 7: [4, 'late'], 8: ['late'], 11: [6] },
  opening: [say('calm', 'calm')],
  rules: [
    {
      on: 'hands',
      do: 'turn',
      // Whoever winds them the wrong way first gets there, too.
      way: 0,
      done: 'late',
      uses: true,
      runs: [hide('hands'), show('four'), bump('four'), effect('tick'), say('late')],
    },
    { on: 'hands', again: true, runs: [remark('clock')] },
  ],
  closing: [effect('doorbell'), cutTo('closed')],
  wants: {
    1: 'old',
    2: 'old',
    3: 'old',
    4: 'old',
    5: 'old',
    6: 'old',
    7: 'new',
    8: 'new',
    9: 'new',
    10: 'new',
    11: 'new',
  },
  runs: {
    1: [effect('pop')],
    2: [effect('boing')],
    3: [effect('tada')],
    4: [effect('laugh')],
    5: [effect('tada')],
    6: [effect('camera')],
    7: [effect('horse')],
    8: [effect('bustle')],
    9: [effect('rise')],
    10: [effect('kidsYay')],
    11: [effect('camera')],
  },
} satisfies TokenOptions;
