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
  onto: 'head',
  id,
  runs: [...runs, hide(on), wear('role', part, 1)],
});

/** What is said as long as one of these is missing. */
const without = (steps: readonly string[], refusal: Fix): readonly Fix[] =>
  steps.map((step) => ({ ...refusal, unless: [step], again: true }));

export default {
  total: 100,
  circles: true,
  opening: [say('101')],
  fixes: [
    { on: 'low', runs: [effect('door'), swap('low', ['low2', 'dryer'])] },
    { on: 'high', runs: [effect('door'), swap('high', ['high2', 'clothes'])] },
    { on: 'fridge', runs: [effect('door'), swap('fridge', ['fridge2', 'food'])] },
    off('rag', '1', 'jaws', effect('spray')),
    off('pliers', '2', 'eye', effect('pop')),
    off('shovel', '3', 'plaster', effect('saw')),
    off(
      'dryer',
      '4',
      'wig',
      effect('wind'),
      show('toufa'),
      aside(moveBy('toufa', { x: 580, y: 260, angle: 200 }, 0.8)),
    ),
    {
      on: 'broom',
      do: 'drop',
      onto: 'boyfriend',
      id: '6',
      runs: [
        moveTo('broom', { x: 0, y: -60 }, 0.4),
        effect('sneeze'),
        wear('role', 'nose', 1),
        show('bizi'),
        aside(moveBy('bizi', { x: -460, angle: -300 }, 0.7)),
        hide('broom'),
      ],
    },
    {
      on: 'lighter',
      do: 'drop',
      onto: 'sprinkler',
      needs: ['1', '3'],
      id: '5',
      runs: [
        effect('fire'),
        hide('lighter'),
        show('shui'),
        effect('rain'),
        pause(0.9),
        wear('role', 'whole', 1),
        hide('shui', 0.3),
      ],
    },
    { on: 'lighter', do: 'drop', onto: 'body', id: '111', ruins: true, runs: [hide('lighter'), effect('fire')] },
    ...without(['1', '3'], { on: 'lighter', do: 'drop', runs: [say('113')] }),
    {
      on: 'clothes',
      do: 'drop',
      onto: 'body',
      needs: [...FACE, '5'],
      id: '8',
      runs: [effect('cloth'), hide('clothes'), wear('role', 'whole', 2)],
    },
    {
      on: 'role',
      do: 'drop',
      onto: 'shaker',
      hit: hit.finger,
      needs: ['8'],
      id: '7',
      uses: true,
      runs: [
        moveTo('role', { x: 262, y: -330 }, 0.2),
        effect('engine'),
        ...[14, -28, 28, -28, 14].map((x) => moveBy('role', { x }, 0.1)),
        wear('role', 'pads', 1),
        show(['ball', 'ball2']),
        moveTo('role', { x: 40, y: -340 }, 0.5),
      ],
    },
    ...without([...FACE, '5'], { on: 'role', do: 'drop', onto: 'shaker', hit: hit.finger, runs: [say('114')] }),
    { on: 'ball', do: 'drop', onto: 'body', id: '112', ruins: true, runs: [hide('ball'), wear('role', 'pads', 0)] },
    {
      on: 'scissors',
      do: 'drop',
      onto: 'body',
      needs: ['8'],
      id: '9',
      runs: [effect('cut'), hide('scissors'), wear('role', 'tail', 1)],
    },
    { on: 'food', do: 'drop', onto: 'body', needs: ['9'], id: '10', runs: [effect('eat'), hide('food')] },
  ],
  closing: [
    effect('knock'),
    pause(0.5),
    effect('creak'),
    swap('door', ['door2', 'kid']),
    say('102'),
    pause(2.4),
    show('mask'),
    bump('mask'),
    pause(0.4),
  ],
} satisfies FixSceneOptions;
