import {
  aside,
  bump,
  complain,
  effect,
  hide,
  moveBy,
  moveTo,
  pause,
  type Step,
  show,
  swap,
  type TimedStepOptions,
  write,
} from '../../../common/fix/index.ts';

/** Her arm comes out of the wardrobe for everything, however far it is. */
const reaches = (x: number, y: number, ...work: Step[]): Step[] => [
  moveTo('hand', { x, y }, 0.25, 'quadOut'),
  ...work,
  aside(pause(0.2), moveTo('hand', { x: -206, y: -40 }, 0.4)),
];

/** One thing after the other goes wrong in the dark; each hour has its own. */
export default {
  total: 70,
  pace: 10,
  late: [
    effect('gasp'),
    hide(['ke', 'nuo', 'DSlide3', 'hand', 'eyes']),
    show(['keAwake', 'nuoAwake']),
    complain('late1', 'late2', 'late3', 'late4', 'late5', 'late6', 'late7'),
    effect('fall'),
    show('faint'),
    bump('faint'),
  ],
  fixes: [
    {
      on: 'move1',
      do: 'drop',
      onto: 'area1',
      id: '1',
      runs: reaches(300, -240, hide('move1'), show('shouji'), write('time', '01:00'), show('creak'), effect('creak')),
    },
    { on: 'click2', needs: ['1'], uses: true, runs: [swap('click2', ['drawer2', 'move2'])] },
    {
      on: 'move2',
      do: 'drop',
      onto: 'area2',
      id: '2',
      runs: reaches(-250, 60, effect('cloth'), hide(['move2', 'creak']), show('taped'), write('time', '02:00')),
    },
    {
      on: 'DSlide3',
      do: 'down',
      way: 20,
      needs: ['2'],
      id: '3',
      runs: reaches(-170, -20, moveBy('DSlide3', { y: -36 }, 0.2), write('time', '03:00'), show('cold')),
    },
    {
      on: 'move4',
      do: 'drop',
      onto: 'area4',
      needs: ['3'],
      id: '4',
      runs: reaches(
        60,
        -390,
        hide(['move4', 'cold']),
        swap('feet', 'warmFeet'),
        bump('warmFeet'),
        write('time', '04:00'),
      ),
    },
    {
      on: 'move5',
      do: 'drop',
      onto: 'area5',
      needs: ['4'],
      id: '5',
      runs: reaches(-150, -190, hide('move5'), show('onKe', 0.2), write('time', '05:00'), effect('wind')),
    },
    {
      on: 'DSlide5',
      do: 'down',
      way: 20,
      needs: ['5'],
      id: '6',
      runs: reaches(190, 210, swap('DSlide5', 'window2'), write('time', '06:00'), bump('RSlide6'), effect('tick')),
    },
    {
      on: 'RSlide6',
      do: 'right',
      way: 20,
      needs: ['6'],
      id: '7',
      runs: [moveBy('RSlide6', { x: 130 }, 0.2), hide('RSlide6')],
    },
  ],
  closing: [hide('hand', 0.2), effect('creak'), hide(['door', 'taped', 'eyes'], 0.3), show('ghost', 0.3)],
} satisfies TimedStepOptions;
