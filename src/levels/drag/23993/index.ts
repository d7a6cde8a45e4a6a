import { cutTo, effect, hide, moveTo, say, show, type TokenOptions } from '../../../common/drag/index.ts';

/** Who is offered somebody else's bill, and what they say. */
const refuses = (who: string) =>
  ({ on: 'notice', do: 'drop', onto: who, again: true, runs: [say(`notice@${who}`)] }) as const;

/** He sits on his vault and is too weak to get up. What makes a poor boy jump? Somebody who takes money on his own stairs.
 * One lie hides behind the other: the bag behind his homework, the carrot behind his gruel.
 * The one marble that he will not take at first is what he lacks in the end. */
export default {
  needs: { 1: [6], 11: [12], 3: [8], 12: ['thin'], 7: ['up'], 5: ['up'], 6: ['up'], 13: ['up'] },
  rules: [
    {
      on: 'notice',
      do: 'drop',
      onto: 'guo',
      uses: true,
      done: 'up',
      runs: [
        hide(['notice', 'guo']),
        show('upset'),
        moveTo('drops', { x: 70, y: -338 }, 0.2),
        effect('rip'),
        say('up'),
      ],
    },
    ...['duan', 'mum'].map(refuses),
    // Nobody sees through gruel; his tears are good for something after all.
    {
      on: 'drops',
      do: 'drop',
      onto: 'part_12',
      uses: true,
      done: 'thin',
      runs: [hide('drops'), effect('drip'), say('thin')],
    },
    ...['duan', 'mum'].map(
      (who) => ({ on: 'drops', do: 'drop', onto: who, again: true, runs: [say(`drops@${who}`)] }) as const,
    ),
    // Small change, says the poor boy; and in the end he is short of just that.
    { on: 'glass', do: 'drop', onto: 'guo', again: true, runs: [say('glass@guo')] },
    { on: 'glass', do: 'drop', onto: 'upset', again: true, runs: [say('glass@guo')] },
    { on: 'glass', do: 'drop', onto: 'begs', uses: true, done: 'paid', runs: [hide('glass'), effect('coin')] },
    { on: 'drops', do: 'drop', onto: 'guo', again: true, runs: [say('more')] },
  ],
  returns: true,
  closing: [effect('coin'), cutTo('estate')],
  runs: {
    1: [effect('tick')],
    2: [effect('coin')],
    3: [effect('coin')],
    4: [effect('squeal')],
    5: [effect('locked')],
    6: [effect('page')],
    7: [effect('eat')],
    8: [effect('steps')],
    9: [effect('bonk')],
    10: [effect('snap')],
    11: [effect('coin')],
    12: [effect('till')],
    13: [effect('rip'), hide('upset'), show('begs')],
  },
} satisfies TokenOptions;
