import {
  bump,
  change,
  cutTo,
  effect,
  hide,
  moveTo,
  pause,
  remark,
  say,
  show,
  type TokenOptions,
  together,
} from '../../../common/drag/index.ts';

/** With everything that goes, the fog lifts a little; the bride is not seen for all that. */
const lift = change('fog', (fog) => {
  fog.opacity -= 5;
});

/** The gift is for somebody whom one cannot see yet. */
const refuses = (who: string) =>
  ({ on: 'gift', do: 'drop', onto: who, again: true, runs: [say(`gift@${who}`)] }) as const;
const ALL = Array.from({ length: 10 }, (_, i) => `area_${i + 1}`);

export default {
  runs: {
    1: [effect('splash'), lift],
    2: [effect('eat'), lift],
    3: [effect('duck'), lift],
    4: [effect('page'), lift],
    5: [effect('rip'), lift],
    6: [effect('cut'), lift],
    7: [effect('bubbles'), lift],
    8: [effect('cloth'), hide('aim', 0.4)],
    9: [effect('eat'), lift],
    10: [effect('splash'), lift],
  },
  opening: [pause(0.4), say('a'), say('b')],
  // A tub carries neither guns nor gold; what flies or pinches wants a net.
  // A flag and a sabre are given up only before somebody who sees them.
  needs: { 1: [2, 7], 3: [10], 9: [10], 6: ['horn'], 8: ['horn'] },
  rules: [
    ...['groom', 'wife'].map(refuses),
    // In a fog one hoots: nothing aboard is as loud as the rubber duck.
    {
      on: 'new_3',
      needs: ['area_3'],
      done: 'horn',
      runs: [
        bump('new_3'),
        effect('duck'),
        pause(0.3),
        effect('horn'),
        hide('fog', 0.8),
        effect('drumroll'),
        show('aim', 0.2),
        say('horn'),
      ],
    },
    { on: 'new_3', again: true, runs: [bump('new_3'), effect('duck'), remark('squeak')] },
    { on: 'new_7', again: true, runs: [bump('new_7'), effect('bubbles'), remark('shot')] },
    { on: 'new_8', again: true, needs: ['gift'], runs: [bump('new_8'), effect('rip'), remark('cloth')] },
    { on: 'new_8', again: true, runs: [bump('new_8'), effect('cloth'), remark('flag')] },
    { on: 'new_4', again: true, needs: ['gift'], runs: [bump('new_4'), effect('page'), remark('paper')] },
    // She wants to jump, and one of the cheap things catches whatever comes.
    {
      on: 'new_10',
      needs: ['gift'],
      done: 'net',
      runs: [
        effect('boing'),
        moveTo('bride', { x: 262, y: 40 }, 0.3),
        together(moveTo('bride', { y: -110 }, 0.3), moveTo('new_10', { y: 20 }, 0.3)),
      ],
    },
    { on: 'new_10', again: true, runs: [bump('new_10'), effect('cloth'), remark('net')] },
    {
      on: 'gift',
      do: 'drop',
      onto: 'bride',
      needs: ['horn', ...ALL],
      done: 'gift',
      uses: true,
      runs: [effect('coin'), say('back'), moveTo('gift', { x: -150, y: 164 }, 0.6), say('jump')],
    },
  ],
  closing: [effect('boom'), cutTo('wedding')],
} satisfies TokenOptions;
