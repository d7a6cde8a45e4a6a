import {
  bump,
  complain,
  effect,
  hide,
  moveBy,
  moveTo,
  say,
  show,
  swap,
  type TimedStepOptions,
} from '../../../common/fix/index.ts';

/** Feet, phone, cat, hiccups, stomach: each waits for the one before. */
export default {
  total: 50,
  pace: 10,
  opening: [say('0')],
  late: [effect('gasp'), show('slip'), bump('slip'), complain('late1', 'late2', 'late3', 'late4', 'late5')],
  fixes: [
    {
      on: 'move1',
      do: 'drop',
      onto: 'area1',
      id: '1',
      runs: [hide(['move1', 'smell']), show('buzz'), effect('phone')],
    },
    { on: 'clickPhone', needs: ['1'], id: '2', runs: [hide('buzz'), show('mao'), effect('cat')] },
    {
      on: 'move3',
      do: 'drop',
      onto: 'area3',
      needs: ['2'],
      id: '3',
      runs: [hide('move3'), moveTo('mao', { x: -300, y: -440 }, 0.5), show('hic')],
    },
    { on: 'DSlide4', do: 'down', needs: ['3'], uses: true, runs: [swap('DSlide4', ['drawer2', 'move4'])] },
    {
      on: 'move4',
      do: 'drop',
      onto: 'area4',
      id: '4',
      runs: [effect('drink'), hide(['move4', 'hic']), show('gugu'), effect('burp')],
    },
    // A phone that goes along is heard through the door.
    {
      on: 'move6',
      do: 'drop',
      onto: 'desk',
      needs: ['4'],
      uses: true,
      done: 'phone',
      runs: [effect('click'), swap('move6', 'laid')],
    },
    {
      on: 'RSlide1',
      do: 'right',
      needs: ['4'],
      uses: true,
      done: 'door',
      runs: [moveBy('RSlide1', { x: 140 }, 0.3), hide('RSlide1')],
    },
    {
      on: 'move7',
      do: 'drop',
      onto: 'tong',
      needs: ['4', 'door', 'phone'],
      id: '5',
      runs: [hide(['move7', 'gugu']), effect('thunder'), show('RSlide1'), moveBy('RSlide1', { x: -140 }, 0.2)],
    },
  ],
  closing: [effect('door'), show('tiger'), bump('tiger')],
} satisfies TimedStepOptions;
