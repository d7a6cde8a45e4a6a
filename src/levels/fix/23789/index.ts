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
/** Whoever turns round last says what still keeps her from it: a line, and the repairs that it waits for. */
const BEFORE_TURNING = { stare: ['9'], thumb: ['2'], leg: ['3'], hat: ['5'], shrinks: ['10', '11', '12'] };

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

/** Nobody has to guess the way: limbs and clothes give way to a finger whichever side it goes, and to a tap. */
const either = (
  whose: keyof typeof nearer,
  fix: { on: string; id: string; needs?: readonly string[] },
  ...runs: Step[]
): Fix[] => (['pull', 'tap'] as const).map((how) => eased(whose, { ...fix, do: how, unless: [fix.id] }, ...runs));
/** The same gestures before their time. */
const early = (on: string, line: string, missing: string): Fix[] =>
  (['pull', 'tap'] as const).map((how) => ({
    on,
    do: how,
    unless: [missing],
    again: true,
    points: 0,
    runs: [remark(line)],
  }));

export default {
  total: 120,
  riddle: true,
  fixes: [
    ...Object.entries(BEFORE_TURNING).flatMap(([line, ids]) => ids.flatMap((id) => early('gl_face_box', line, id))),
    ...either('left', { on: 'gl_face_box', id: '1' }),
    eased('left', { on: 'gl_finger_box', id: '2', needs: UNSEEN }, mend('gl_finger_box'), wear('gl', 'rightArm', 1)),
    // Nobody puts a bare foot down on this floor.
    ...['gl_foot_box', 'far_foot'].flatMap((on) => [
      ...early(on, 'bare', '4').map((fix) => ({ ...fix, needs: UNSEEN })),
      ...either('left', { on, id: '3', needs: [...UNSEEN, '4'] }, mend('gl_foot_box')),
    ]),
    ...['gl_shoe', 'gl_foot_box'].map((onto) =>
      eased('left', { on: 'shoe', do: 'drop', onto, id: '4', needs: UNSEEN }, hide('shoe'), mend('gl_shoe')),
    ),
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
    ...either('middle', { on: 'nohair_box', id: '5', needs: ['6', '7', '8'] }),
    ...either('middle', { on: 'm_hand_box', id: '6', needs: ALONE }),
    eased('middle', { on: 'm_finger_box', id: '7', needs: ALONE }),
    ...either('middle', { on: 'm_foot_box', id: '8', needs: ALONE }),
    ...either('right', { on: 'gr_bad_face', id: '9' }),
    // She holds on to herself for want of a shawl, and leans away from what breathes beside her.
    ...either('right', { on: 'gr_hand', id: '10', needs: ['12'] }),
    ...['gr_body', 'gr_cloth_san_box'].flatMap((on) =>
      either('right', { on, id: '11', needs: ['peek'] }, moveTo('gr', { angle: 0 }, 0.3)),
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
