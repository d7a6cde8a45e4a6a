/*
 * Describes a makeover as data: tools are dropped on parts of a figure, and each success runs its
 * steps and leaves an id that later rules ask for in needs or shut themselves off by in unless.
 * The helper off builds the common case of a tool used up on one spot, and a spread around it adds
 * needs where a step has to wait. The helper without turns one refusal into several, one for each
 * step that may still be missing. The order that results is 1, 2, 3, then 5, and after the whole
 * face 8, which opens 7 and 9, with 10 after 9.
 */
import {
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
  together,
  wear,
} from '../../../common/fix/index.ts';

/** The face first: without these five nothing else is worth while. */
const FACE = ['1', '2', '3', '4', '6'] as const;

/** A tool takes off what is made for it, and only where that is: painted, plugged in, dried on, or just put on. */
const off = (on: string, onto: string, id: string, ...runs: Step[]): Fix => ({
  on,
  do: 'drop',
  onto,
  hit: hit.finger,
  unless: [id],
  id,
  runs: [...runs, hide(on)],
});

/** What is said as long as one of these is missing. */
const without = (steps: readonly string[], refusal: Fix): readonly Fix[] =>
  steps.map((step) => ({ ...refusal, unless: [step], again: true }));

/**
 * Both cheeks carry id 3, so sawing either one clears the two and unless stops a second go.
 * Washing asks for 1 and 3 but not for 4 or 6, so mane and snout may still be on and are shrunk
 * along with the suit. In step 7 the shakes of 14, -28, 28, -28 and 14 add up to 0, which brings
 * move_role back to x 262 before it leaves. The whole states of her are not a plain sequence: 1 to
 * 4 follow the good course, while 5 belongs to the burnt ending. Rules with ruins spoil the level
 * instead of advancing it.
 */
export default {
  total: 100,
  circles: true,
  unit: '%',
  opening: [say('101')],
  fixes: [
    { on: 'touch_104', runs: [effect('door'), swap('touch_104', ['item_104', 'move_4'])] },
    { on: 'touch_108', runs: [effect('door'), swap('touch_108', ['item_108', 'move_8'])] },
    { on: 'touch_110', runs: [effect('door'), swap('touch_110', ['item_10', 'move_10'])] },
    off('move_1', 'item_head', '1', effect('spray'), hide('jaws', 0.3), hide('mouth')),
    // What is seen of the face defends it: the jaws the eye, and the eye the cheeks.
    {
      ...off('move_2', 'brow', '2', effect('pop'), moveBy('eye', { y: 40, scale: 0.3 }, 0.15), hide(['eye', 'brow'])),
      needs: ['1'],
    },
    ...['cheekL', 'cheekR'].map(
      (cheek): Fix => ({
        ...off(
          'move_3',
          cheek,
          '3',
          effect('saw'),
          moveBy('plaster', { y: -240 }, 0.3),
          hide(['plaster', 'cheekL', 'cheekR']),
        ),
        needs: ['2'],
      }),
    ),
    off(
      'move_4',
      'hair',
      '4',
      effect('wind'),
      moveBy('mane', { x: 560, y: 200, angle: 200 }, 0.7),
      hide(['mane', 'hair']),
    ),
    {
      on: 'move_6',
      do: 'drop',
      onto: 'item_6',
      id: '6',
      runs: [
        moveTo('move_6', { x: -210, y: 90 }, 0.4),
        effect('sneeze'),
        hide('move_6'),
        moveBy('snout', { x: -460, angle: -300 }, 0.6),
        hide(['snout', 'nose']),
      ],
    },
    {
      on: 'move_11',
      do: 'drop',
      onto: 'item_5',
      needs: ['1', '3'],
      id: '5',
      // Wool shrinks; what is still on it comes along.
      runs: [
        effect('fire'),
        hide('move_11'),
        show('shui'),
        effect('rain'),
        hide(['badge', 'throat']),
        wear('her', 'whole', 1),
        together(
          moveTo('suit', { scale: 0.5 }, 0.5),
          moveTo('mane', { scale: 0.44, y: 156 }, 0.5),
          moveTo('eye', { scale: 0.5, y: 168 }, 0.5),
          moveTo('snout', { scale: 0.5, y: 108 }, 0.5),
        ),
        hide('suit', 0.2),
        wear('nanzhu', 'whole', 1),
        hide('shui', 0.3),
      ],
    },
    {
      on: 'move_11',
      do: 'drop',
      onto: 'body',
      id: '111',
      ruins: true,
      runs: [
        hide(['move_11', 'badge']),
        effect('fire'),
        hide(['suit', 'mane', 'plaster', 'jaws', 'eye', 'snout']),
        show('burnt'),
        wear('her', 'whole', 5),
      ],
    },
    ...without(['1', '3'], { on: 'move_11', do: 'drop', onto: 'item_5', runs: [say('113')] }),
    {
      on: 'move_8',
      do: 'drop',
      onto: 'body',
      needs: [...FACE, '5'],
      id: '8',
      runs: [
        effect('cloth'),
        hide('move_8'),
        wear('her', 'whole', 2),
        wear('her', 'pads', 1),
        wear('her', 'shoulders', 1),
      ],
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
        moveTo('move_role', { x: 262, y: -150 }, 0.2),
        effect('engine'),
        ...[14, -28, 28, -28, 14].map((x) => moveBy('move_role', { x }, 0.1)),
        wear('her', 'shoulders', 0),
        show(['move_107', 'move_207']),
        moveTo('move_role', { x: 40, y: -170 }, 0.5),
      ],
    },
    ...without([...FACE, '5'], { on: 'move_role', do: 'drop', onto: 'item_7', hit: hit.finger, runs: [say('114')] }),
    {
      on: 'move_107',
      do: 'drop',
      onto: 'body',
      id: '112',
      ruins: true,
      runs: [hide('move_107'), wear('her', 'shoulders', 1)],
    },
    // The other ball is only a ball.
    { on: 'move_207', do: 'drop', onto: 'body', hit: () => false, again: true },
    {
      on: 'move_9',
      do: 'drop',
      onto: 'body',
      needs: ['8'],
      id: '9',
      runs: [effect('cut'), hide('move_9'), wear('her', 'tail', 1)],
    },
    {
      on: 'move_10',
      do: 'drop',
      onto: 'body',
      needs: ['9'],
      id: '10',
      runs: [effect('eat'), hide('move_10'), wear('her', 'whole', 3)],
    },
  ],
  closing: [
    effect('knock'),
    hide(['move_107', 'move_207']),
    pause(0.2),
    effect('creak'),
    swap('door', ['door2', 'kid']),
    say('102'),
    wear('nanzhu', 'whole', 2),
    // Only who belongs to it stays.
    hide(['item_5', 'item_7', 'bag', 'bagInside', 'praise', 'move_2', 'move_3']),
    show(['mask', 'teddy', 'stool']),
    wear('her', 'whole', 4),
    wear('kid', 'whole', 1),
    together(moveTo('move_role', { x: -46, scale: 1.14 }, 0.3), moveTo('kid', { x: 206, y: -134, scale: 1 }, 0.3)),
  ],
} satisfies FixSceneOptions;
