import {
  anyhow,
  bump,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  moveBy,
  moveTo,
  remark,
  show,
  swap,
  together,
  wear,
  writeNext,
} from '../../../common/fix/index.ts';

/** Three times three ways, and each one prepares the next. Each leaves its trace on the bed, and the jury gives the sleeper another point. Somebody else sleeps here, whom a ball can wake: off a bed that is level it comes straight back. */
const score = writeNext('score', ['1', '2', '3', '4', '5', '6', '7', '8', '9']);
const trace = (name: string, from: string) => [hide(from), show(name), bump('nan'), score];

/** On him is on him, wherever it lands. */
const onHim = (fix: Omit<Fix & { do: 'drop' }, 'onto' | 'do'>): Fix[] =>
  ['body_box', 'face_box'].map((onto): Fix => ({ ...fix, do: 'drop', onto, unless: fix.id ? [fix.id] : [] }) as Fix);
export default {
  total: 90,
  riddle: true,
  fixes: [
    {
      on: 'phone',
      do: 'drop',
      onto: 'mama',
      id: '1',
      runs: [effect('phone'), hide('phone'), wear('mama', 'rightArm', 1), mend('mama_phone'), bump('nan'), score],
    },
    {
      on: 'balloon',
      do: 'drop',
      onto: 'water_box',
      runs: [effect('pour'), hide('balloon'), show('balloon_stay'), bump('balloon_stay')],
    },
    ...onHim({ on: 'balloon_stay', id: '2', runs: [effect('splash'), ...trace('wetSpot', 'balloon_stay')] }),
    { on: 'vr', do: 'drop', onto: 'face_box', needs: ['6'], id: '3', runs: trace('vr_on', 'vr') },
    ...anyhow({ on: 'shoe', uses: true, runs: [show('wz'), bump('wz')] }),
    { on: 'wz', do: 'drop', onto: 'face_box', needs: ['5'], id: '4', runs: trace('wz_on', 'wz') },
    ...anyhow({
      on: 'cupboard',
      uses: true,
      runs: [effect('creak'), moveBy('cupboard', { x: 130 }, 0.3), hide('cupboard')],
    }),
    {
      on: 'quilt',
      do: 'drop',
      onto: 'body_box',
      needs: ['2'],
      id: '5',
      runs: [
        ...trace('quilt_stay', 'quilt'),
        together(moveBy('asleep', { y: 34 }, 0.3), moveBy('vr_on', { y: 16 }, 0.3)),
      ],
    },
    ...onHim({ on: 'yx', needs: ['1'], id: '6', runs: [effect('boom'), ...trace('yx_stay', 'yx')] }),
    {
      on: 'screw',
      needs: ['8'],
      id: '7',
      runs: [effect('squeal'), hide('screw'), moveTo('nan', { angle: 5 }, 0.3), score],
    },
    {
      on: 'besom',
      do: 'drop',
      onto: 'mama',
      id: '8',
      runs: [
        effect('knock'),
        hide('besom'),
        wear('mama', 'leftArm', 1),
        mend('mama_broom'),
        bump('nan'),
        moveBy('screw', { angle: 90 }, 0.2),
        score,
      ],
    },
    ...onHim({
      on: 'basketball',
      needs: ['7'],
      id: '9',
      runs: [
        effect('boing'),
        moveTo('basketball', { x: -150, y: 300 }, 0.35, 'quadOut'),
        effect('chicken'),
        hide(['basketball', 'clock']),
        swap('roost', 'ji'),
        bump('ji'),
        score,
      ],
    }),
    // Who pulls his blanket away.
    { on: 'body_box', again: true, runs: [remark('cover')] },
  ],
  // He has lost his bed, and somebody has it for herself.
  closing: [
    hide([...['vr_on', 'wz_on', 'homework', 'water_box', 'shoe', 'wetSpot', 'yx_stay', 'trolley', 'asleep', 'mama']]),
    show(['night', 'out', 'award']),
    effect('cheer'),
    together(...['kid1', 'kid2'].flatMap((kid) => [wear(kid, 'rightArm', 1), wear(kid, 'board', 1)])),
    writeNext('score', ['10']),
    together(moveTo('ji', { x: 150, y: 300 }, 0.2), moveTo('cat', { x: 2, y: 50, scale: 2.2 }, 0.2)),
    bump('cat'),
  ],
} satisfies FixSceneOptions;
