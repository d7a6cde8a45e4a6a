import {
  bump,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  hit,
  moveBy,
  moveTo,
  pause,
  say,
  show,
  swap,
  wear,
} from '../../../common/fix/index.ts';

const staff = { groom: '1', bride: '2', maid: '3' } as const;
const names = ['groom', 'bride', 'maid'] as const;

/** Into the cubicle in silk, out of it in an apron. */
const changed = (who: keyof typeof staff, x: number): Fix => ({
  on: who,
  do: 'drop',
  onto: 'cubicle',
  hit: hit.finger,
  id: staff[who],
  uses: true,
  runs: [hide(who), effect('cloth'), pause(0.7), wear(who, 'whole', 1), show(who), moveTo(who, { x, y: -384 }, 0.5)],
});

/** Anybody with free hands takes it. */
const handed = (tool: string, id: string): readonly Fix[] =>
  names.map((who) => ({
    on: tool,
    do: 'drop',
    onto: who,
    id,
    done: `busy ${who}`,
    unless: [`busy ${who}`],
    runs: [hide(tool), wear(who, tool, 1)],
  }));

export default {
  total: 100,
  opening: [say('101')],
  judged: ['lost8', 'lost7', 'lost6'],
  fixes: [
    changed('groom', -230),
    changed('bride', -70),
    changed('maid', 90),
    ...handed('broom', '4'),
    ...handed('mop', '5'),
    { on: 'spill', wipe: true, id: '6', runs: [effect('spray'), hide('pot')] },
    {
      on: 'toilet',
      do: 'double',
      id: '7',
      runs: [
        effect('knock'),
        swap('toilet', ['toilet2', 'ma']),
        pause(2.4),
        hide(['ma', 'toilet2'], 0.3),
        show('toilet'),
      ],
    },
    { on: 'camera', runs: [effect('camera'), show(['album', 'delete'])] },
    { on: 'delete', id: '8', runs: [effect('tick'), hide(['album', 'delete', 'camera'])] },
    { on: 'month', do: 'left', id: '9' },
    { on: 'flags', do: 'down', partOf: '10', runs: [effect('rip'), hide('flags', 0.3)] },
    { on: 'sweets', do: 'drop', onto: 'bin', partOf: '10', runs: [effect('pick'), hide('sweets')] },
    { on: 'cake', do: 'drop', onto: 'dummy', partOf: '10', runs: [effect('cloth'), hide('cake'), bump('dummy')] },
    {
      on: 'touch1',
      id: 'touch1',
      judges: true,
      runs: [hide('touch1'), effect('doorbell'), show('boss'), moveBy('boss', { x: -340 }, 1.2), pause(0.4)],
    },
  ],
  closing: [show('gift'), bump('gift'), pause(0.6), wear('groom', 'whole', 2), wear('bride', 'whole', 2), pause(0.4)],
} satisfies FixSceneOptions;
