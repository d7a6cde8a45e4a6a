import {
  bump,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  moveBy,
  moveTo,
  say,
  show,
  swap,
} from '../../../common/fix/index.ts';

/** Whatever he is given stays around him; he has heard of all of it. */
const give = (on: string, id: string, more: Partial<Fix> = {}): Fix =>
  ({ on, do: 'drop', onto: 'intersect_box', id, runs: [hide(on, 0.2), bump('first')], ...more }) as Fix;

export default {
  total: 90,
  fixes: [
    { on: 'book', uses: true, runs: [show('shubao_open'), bump('shubao_open')] },
    {
      on: 'eraser',
      do: 'drop',
      onto: 'shubao_open',
      done: 'clean',
      runs: [effect('sweep'), hide(['eraser', 'shubao_open']), show('homework')],
    },
    give('homework', '1'),
    {
      on: 'ipad',
      do: 'drop',
      onto: 'intersect_box',
      uses: true,
      done: 'playing',
      runs: [moveTo('ipad', { x: 4, y: -270, scale: 0.7 }, 0.2)],
    },
    {
      on: 'wifi_on',
      needs: ['playing'],
      id: '2',
      runs: [effect('zap'), swap('wifi_on', 'wifi_off'), hide('ipad', 0.3)],
    },
    give('boom', '3'),
    {
      on: 'glassDoor',
      do: 'left',
      way: 20,
      uses: true,
      runs: [effect('creak'), moveBy('glassDoor', { x: -90 }, 0.3), hide('glassDoor', 0.2)],
    },
    {
      on: 'jiejie',
      do: 'drop',
      onto: 'intersect_box',
      uses: true,
      id: '4',
      runs: [moveTo('jiejie', { x: -130, y: -330 }, 0.3)],
    },
    {
      on: 'yigui',
      do: 'right',
      way: 20,
      uses: true,
      runs: [effect('creak'), moveBy('yigui', { x: 90 }, 0.3), hide('yigui', 0.2)],
    },
    give('yifu', '5'),
    {
      on: 'scissors',
      do: 'drop',
      onto: 'newspaper',
      runs: [effect('cut'), hide(['scissors', 'newspaper']), show('kapai'), bump('kapai')],
    },
    give('kapai', '6'),
    {
      on: 'mama',
      do: 'drop',
      onto: 'intersect_box',
      uses: true,
      id: '7',
      runs: [moveTo('mama', { x: 136, y: -330 }, 0.3)],
    },
    { on: 'door_close', uses: true, runs: [effect('door'), swap('door_close', ['door_open', 'gou']), effect('dog')] },
    {
      on: 'gou',
      do: 'drop',
      onto: 'intersect_box',
      uses: true,
      id: '8',
      runs: [moveTo('gou', { x: 90, y: -420 }, 0.3)],
    },
    {
      on: 'balloon',
      do: 'drop',
      onto: 'intersect_box',
      uses: true,
      id: '9',
      runs: [moveTo('balloon', { x: -74, y: -110, scale: 0.8 }, 0.3)],
    },
  ],
  closing: [mend('kidBody'), say('go')],
} satisfies FixSceneOptions;
