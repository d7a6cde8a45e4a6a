import {
  bump,
  call,
  effect,
  FixSceneLevel,
  type FixSceneOptions,
  hide,
  mend,
  pause,
  type Step,
  say,
  show,
  swap,
} from '../../../common/fix/index.ts';
import { LevelClock } from '../../../common/level/LevelClock.ts';

/** Seconds that she bears heat without water, or cold water without a fire. */
const PATIENCE = 5;

/** A warning shows until somebody helps; who does not help in time has lost her. */
const suffers = (warning: string, line: string): Step[] => [
  show(warning),
  bump(warning),
  say(line),
  call((level) => {
    if (!(level instanceof FixSceneLevel)) return;
    const leaves = () => level.find(warning)?.active && level.conclude('lost');
    new LevelClock(level, PATIENCE, { stands: () => !level.phase.isOpen, onEnd: leaves }).start();
  }),
];

export default {
  total: 110,
  opening: [say('101')],
  fixes: [
    { on: 'plank', do: 'drop', onto: 'door', id: '1', runs: [effect('hammer'), hide('plank'), show('patch')] },
    {
      on: 'tap',
      id: '2',
      runs: [hide('hot'), show('stream'), effect('pour'), pause(0.8), show('water', 0.4), hide('stream')],
    },
    { on: 'match', do: 'drop', onto: 'oven', unless: ['2'], runs: [effect('fire'), ...suffers('hot', '201')] },
    { on: 'match', do: 'drop', onto: 'oven', unless: ['2'], again: true, runs: [say('201')] },
    {
      on: 'match',
      do: 'drop',
      onto: 'oven',
      id: '3',
      runs: [effect('fire'), hide(['match', 'cold']), show(['fire', 'steam'])],
    },
    { on: 'bucket', do: 'drop', onto: 'tub', unless: ['3'], runs: [effect('splash'), ...suffers('cold', '202')] },
    { on: 'bucket', do: 'drop', onto: 'tub', unless: ['3'], again: true, runs: [say('202')] },
    { on: 'bucket', do: 'drop', onto: 'tub', id: '4', runs: [effect('splash'), hide(['bucket', 'steam'])] },
    { on: 'lamp', do: 'drop', onto: 'hook', id: '5', runs: [hide('lamp'), show('light')] },
    { on: 'petals', do: 'drop', onto: 'tub', needs: ['2'], id: '6', runs: [hide('petals'), show('floating')] },
    { on: 'rose', do: 'drop', onto: 'ledge', id: '7', runs: [hide('rose'), show('flower')] },
    {
      on: 'key',
      do: 'drop',
      onto: 'chest',
      id: '8',
      runs: [effect('creak'), hide('key'), swap('chest', ['chest2', 'towel'])],
    },
    { on: 'towel', do: 'drop', onto: 'guest', id: '9', runs: [hide('towel'), mend('hat')] },
    { on: 'coffee', do: 'drop', onto: 'guest', id: '10', runs: [hide('coffee'), mend('cup'), effect('drink')] },
    { on: 'vent', do: 'right', id: '11' },
  ],
  closing: [mend('book'), effect('drip'), show('soaked'), mend('head'), pause(0.8)],
} satisfies FixSceneOptions;
