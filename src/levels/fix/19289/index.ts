import { effect, type FixSceneOptions, hide, mend, pause, say, show, swap } from '../../../common/fix/index.ts';

export default {
  total: 110,
  opening: [say('101')],
  fixes: [
    { on: 'plank', do: 'drop', onto: 'door', id: '1', runs: [effect('hammer'), hide('plank'), show('patch')] },
    { on: 'tap', id: '2', runs: [show('stream'), effect('pour'), pause(0.8), show('water', 0.4), hide('stream')] },
    { on: 'match', do: 'drop', onto: 'oven', unless: ['2'], again: true, runs: [say('201')] },
    { on: 'match', do: 'drop', onto: 'oven', id: '3', runs: [effect('fire'), hide('match'), show(['fire', 'steam'])] },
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
