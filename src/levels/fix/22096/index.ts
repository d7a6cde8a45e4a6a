import {
  aside,
  bump,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  hit,
  moveBy,
  moveTo,
  pause,
  type Step,
  say,
  show,
  swap,
  wear,
} from '../../../common/fix/index.ts';

/** The face first: without these five nothing else is worth while. */
const FACE = ['1', '2', '3', '4', '6'] as const;

/** A tool on her face takes one part of the monster off. */
const off = (on: string, id: string, part: string, ...runs: Step[]): Fix => ({
  on,
  do: 'drop',
  onto: 'item_head',
  id,
  runs: [...runs, hide(on), wear('move_role', part, 1)],
});

/** What is said as long as one of these is missing. */
const without = (steps: readonly string[], refusal: Fix): readonly Fix[] =>
  steps.map((step) => ({ ...refusal, unless: [step], again: true }));

export default {
  total: 100,
  circles: true,
  unit: '%',
  opening: [say('101')],
  fixes: [
    { on: 'touch_104', runs: [effect('door'), swap('touch_104', ['item_104', 'move_4'])] },
    { on: 'touch_108', runs: [effect('door'), swap('touch_108', ['item_108', 'move_8'])] },
    { on: 'touch_110', runs: [effect('door'), swap('touch_110', ['item_10', 'move_10'])] },
    off('move_1', '1', 'jaws', effect('spray')),
    off('move_2', '2', 'eye', effect('pop')),
    off('move_3', '3', 'plaster', effect('saw')),
    off(
      'move_4',
      '4',
      'wig',
      effect('wind'),
      show('toufa'),
      aside(moveBy('toufa', { x: 580, y: 260, angle: 200 }, 0.8)),
    ),
    {
      on: 'move_6',
      do: 'drop',
      onto: 'item_6',
      id: '6',
      runs: [
        moveTo('move_6', { x: 0, y: -60 }, 0.4),
        effect('sneeze'),
        wear('move_role', 'nose', 1),
        show('bijiao'),
        aside(moveBy('bijiao', { x: -460, angle: -300 }, 0.7)),
        hide('move_6'),
      ],
    },
    {
      on: 'move_11',
      do: 'drop',
      onto: 'item_5',
      needs: ['1', '3'],
      id: '5',
      runs: [
        effect('fire'),
        hide('move_11'),
        show('shui'),
        effect('rain'),
        pause(0.9),
        wear('move_role', 'whole', 1),
        hide('shui', 0.3),
      ],
    },
    {
      on: 'move_11',
      do: 'drop',
      onto: 'body',
      id: '111',
      ruins: true,
      runs: [hide('move_11'), effect('fire'), wear('move_role', 'soot', 1)],
    },
    ...without(['1', '3'], { on: 'move_11', do: 'drop', runs: [say('113')] }),
    {
      on: 'move_8',
      do: 'drop',
      onto: 'body',
      needs: [...FACE, '5'],
      id: '8',
      runs: [effect('cloth'), hide('move_8'), wear('move_role', 'whole', 2)],
    },
    {
      on: 'move_role',
      do: 'drop',
      onto: 'item_7',
      hit: hit.finger,
      needs: ['8'],
      id: '7',
      uses: true,
      runs: [
        moveTo('move_role', { x: 262, y: -330 }, 0.2),
        effect('engine'),
        ...[14, -28, 28, -28, 14].map((x) => moveBy('move_role', { x }, 0.1)),
        wear('move_role', 'pads', 1),
        show(['move_107', 'move_207']),
        moveTo('move_role', { x: 40, y: -340 }, 0.5),
      ],
    },
    ...without([...FACE, '5'], { on: 'move_role', do: 'drop', onto: 'item_7', hit: hit.finger, runs: [say('114')] }),
    {
      on: 'move_107',
      do: 'drop',
      onto: 'body',
      id: '112',
      ruins: true,
      runs: [hide('move_107'), wear('move_role', 'pads', 0)],
    },
    // The other ball is only a ball.
    { on: 'move_207', do: 'drop', onto: 'body', hit: () => false, again: true },
    {
      on: 'move_9',
      do: 'drop',
      onto: 'body',
      needs: ['8'],
      id: '9',
      runs: [effect('cut'), hide('move_9'), wear('move_role', 'tail', 1)],
    },
    { on: 'move_10', do: 'drop', onto: 'body', needs: ['9'], id: '10', runs: [effect('eat'), hide('move_10')] },
  ],
  closing: [
    effect('knock'),
    pause(0.5),
    effect('creak'),
    swap('door', ['door2', 'kid']),
    say('102'),
    pause(0.4),
    show('mask'),
    bump('mask'),
  ],
} satisfies FixSceneOptions;
