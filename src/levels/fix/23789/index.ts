import {
  aside,
  bump,
  cutTo,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  moveBy,
  moveTo,
  remark,
  type Step,
  say,
  wear,
} from '../../../common/fix/index.ts';

/** Shy people do not move while somebody looks at them: nobody sees the one who stares, so she comes first, and whoever turns round comes last. */
const UNSEEN = ['9'];
/** He is looked at from two sides. */
const ALONE = ['9', 'peek'];
const SEATED = ['2', '3', '4', '5', '10', '11', '12'];

/** With each repair a chair comes a little nearer to the table. */
const nearer: Record<'left' | 'middle' | 'right', Step> = {
  left: moveBy('left', { x: 20 }, 0.3),
  middle: moveBy('middle', { y: -26, scale: 0.035 }, 0.3),
  right: moveBy('right', { x: -20 }, 0.3),
};
const eased = (whose: keyof typeof nearer, fix: Fix, ...runs: Step[]): Fix => ({
  ...fix,
  runs: [...(runs.length ? runs : [mend(fix.on)]), nearer[whose]],
});

export default {
  total: 120,
  riddle: true,
  fixes: [
    ...(['left', 'right'] as const).map((way) =>
      eased('left', { on: 'gl_face_box', do: way, id: '1', needs: SEATED, unless: ['1'] }),
    ),
    eased('left', { on: 'gl_finger_box', id: '2', needs: UNSEEN }, mend('gl_finger_box'), wear('gl', 'rightArm', 1)),
    // Nobody puts a bare foot down on this floor.
    { on: 'gl_foot_box', do: 'down', needs: UNSEEN, unless: ['4'], again: true, points: 0, runs: [remark('bare')] },
    eased('left', { on: 'gl_foot_box', do: 'down', id: '3', needs: [...UNSEEN, '4'] }),
    eased('left', { on: 'shoe', do: 'drop', onto: 'gl_shoe', id: '4', needs: UNSEEN }, hide('shoe'), mend('gl_shoe')),
    {
      on: 'peek',
      done: 'peek',
      runs: [
        effect('cloth'),
        hide('peek'),
        say('peek'),
        // On tiptoe, as plants do.
        aside(effect('steps'), ...[8, -8, 8, 0].map((angle) => moveTo('plant1', { angle }, 0.14)), bump('plant1')),
        aside(moveBy('plant1', { x: 46 }, 0.56)),
      ],
    },
    eased('middle', { on: 'nohair_box', do: 'down', id: '5', needs: ['6', '7', '8'] }),
    eased('middle', { on: 'm_hand_box', do: 'left', also: 'up', id: '6', needs: ALONE }),
    eased('middle', { on: 'm_finger_box', id: '7', needs: ALONE }),
    eased('middle', { on: 'm_foot_box', do: 'down', id: '8', needs: ALONE }),
    eased('right', { on: 'gr_bad_face', id: '9' }),
    // She holds on to herself for want of a shawl, and leans away from what breathes beside her.
    eased('right', { on: 'gr_hand', do: 'down', id: '10', needs: ['12'] }),
    ...(['left', 'right'] as const).map((way) =>
      eased(
        'right',
        { on: 'gr_body', do: way, id: '11', needs: ['peek'], unless: ['11'] },
        moveTo('gr', { angle: 0 }, 0.3),
      ),
    ),
    eased(
      'right',
      { on: 'gr_cloth_san', do: 'drop', onto: 'gr_cloth_san_box', id: '12' },
      hide('gr_cloth_san'),
      mend('gr_cloth_san_box'),
    ),
    ...['plant0', 'plant1'].map((on): Fix => ({ on, again: true, runs: [effect('cloth'), say('plant')] })),
  ],
  closing: [effect('glass'), effect('cloth'), cutTo('party')],
} satisfies FixSceneOptions;
