import {
  bump,
  complain,
  cutTo,
  effect,
  hide,
  mend,
  moveBy,
  moveTo,
  say,
  shake,
  show,
  silence,
  sound,
  swap,
  type TimedStepOptions,
  together,
  wear,
} from '../../../common/fix/index.ts';

/**
 * Five rescues; the soup of the first takes two. Each one brings the next trouble: who stays leans on the table, the welder
 * blows the fuse of the stove, warm bosses make speeches, and a warm fish wakes up.
 */
export default {
  total: 50,
  pace: 10,
  riddle: true,
  opening: [say('0')],
  late: [
    sound('quarrel', true),
    complain('late1', 'late2', 'late3', 'late4', 'late5'),
    effect('steps'),
    together(...[1, 2, 3, 4, 5].map((i) => moveBy(`ren${i}`, { x: i < 3 ? -700 : 700 }, 0.9, 'quadIn'))),
    silence('quarrel'),
  ],
  openings: {
    2: [moveTo('table', { angle: -10 }, 0.2), effect('knock'), bump('area2')],
    3: [effect('click'), swap('heat2', 'click4'), show('draught'), say('cold')],
    4: [effect('cough'), say('speech')],
    5: [
      effect('splash'),
      moveBy('move7', { y: 46, angle: 30 }, 0.16),
      moveBy('move7', { y: -46, angle: -30 }, 0.16),
      say('awake'),
    ],
  },
  fixes: [
    { on: 'move1', do: 'drop', onto: 'area1', nth: 1, done: 'onion', runs: [effect('pick'), bump('area1')] },
    {
      on: 'move1',
      do: 'drop',
      onto: 'area1',
      needs: ['onion'],
      id: '1',
      runs: [swap('area1', 'bowl2'), wear('ren1', 'whole', 1)],
    },
    {
      on: 'move2',
      do: 'drop',
      onto: 'area2',
      id: '2',
      runs: [
        effect('zap'),
        swap('area2', 'leg2'),
        moveTo('table', { angle: 0 }, 0.2),
        wear('ren5', 'whole', 1),
        wear('nuo', 'whole', 1),
      ],
    },
    {
      on: 'USlide3',
      do: 'up',
      uses: true,
      runs: [moveBy('USlide3', { y: 76, scaleY: -0.6 }, 0.25)],
    },
    { on: 'click4', id: '3', runs: [hide('draught'), swap('click4', 'heat2'), wear('ren2', 'whole', 1)] },
    // What warms his feet wakes the fish.
    { on: 'heat2', again: true, runs: [say('stove')] },
    { on: 'DSlide2', do: 'down', uses: true, runs: [swap('DSlide2', ['cabinet2', 'move5'])] },
    { on: 'move5', do: 'drop', onto: 'area4', id: '4', runs: [mend('area4'), wear('ren3', 'whole', 1)] },
    { on: 'kongtiao', needs: ['3'], uses: true, done: 'cool', runs: [effect('click'), swap('kongtiao', 'ac2')] },
    {
      on: 'move7',
      do: 'drop',
      onto: 'area5',
      needs: ['cool'],
      id: '5',
      runs: [effect('glass'), hide('move7'), show('dong'), wear('ren4', 'whole', 1)],
    },
    // What lies nearer to the trouble than its cure makes it worse.
    {
      on: 'move2',
      do: 'drop',
      onto: 'area1',
      unless: ['1'],
      again: true,
      runs: [effect('zap'), shake('area1'), say('grilled')],
    },
    {
      on: 'move1',
      do: 'drop',
      onto: 'area2',
      needs: ['1'],
      unless: ['2'],
      again: true,
      runs: [effect('knock'), moveTo('table', { angle: -12 }, 0.2), say('splint')],
    },
    // Every tool that has helped once stays, and tempts.
    {
      on: 'move2',
      do: 'drop',
      onto: 'move7',
      needs: ['2'],
      again: true,
      runs: [effect('zap'), shake('move7'), say('hotter')],
    },
    {
      on: 'move2',
      do: 'drop',
      onto: 'ren2',
      needs: ['2'],
      unless: ['3'],
      again: true,
      runs: [effect('zap'), shake('ren2'), say('singed')],
    },
  ],
  closing: [effect('doorbell'), cutTo('closed')],
} satisfies TimedStepOptions;
