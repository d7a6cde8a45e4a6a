import {
  bump,
  effect,
  type FixSceneOptions,
  hide,
  mend,
  moveTo,
  pause,
  say,
  show,
  swap,
  together,
  wear,
} from '../../../common/fix/index.ts';

/** Everybody wants the middle, and a melon has it. Once it is cut they rush in, and behind it somebody has stood all along. */
export default {
  total: 120,
  photo: -30,
  fixes: [
    // Who wants to take the hat off hears what it is there for.
    { on: 'nv1_mao1', unless: ['cut'], again: true, uses: false, runs: [say('hat')] },
    { on: 'nv1_mao1', do: 'pull', unless: ['cut'], again: true, uses: false, runs: [say('hat')] },
    { on: 'nv3_shou1', needs: ['cut'], unless: ['1'], uses: false, id: '1' },
    // Who pulls at the hand that hangs has raised it, and then the sleeve.
    { on: 'nv3_shou1', do: 'pull', needs: ['cut'], unless: ['1'], uses: false, id: '1' },
    { on: 'nv3_shou1', do: 'up', needs: ['1'], id: '2' },
    { on: 'nv3_tou1sMoveNode', do: 'left', needs: ['2'], id: '3' },
    // She leans away from the hand that collects money.
    { on: 'nv3_body1sMoveNode', do: 'down', needs: ['6'], id: '4', runs: [moveTo('nv3', { angle: 0, x: 262 }, 0.25)] },
    // Two hands that collect money, until somebody pays in kind.
    { on: 'nv2_zuoshou1ClickNode', needs: ['12'], id: '5' },
    { on: 'nv2_youshou1SmoveNode', do: 'down', needs: ['12'], id: '6' },
    {
      on: 'daoNode',
      do: 'drop',
      onto: 'nv1_mao1',
      done: 'cut',
      runs: [
        effect('cut'),
        mend('nv1_mao1'),
        hide('nv1_mao1'),
        together(
          moveTo('nv1', { x: -268 }, 0.3),
          moveTo('nv2', { x: -92, angle: 0 }, 0.3),
          moveTo('nv4_1moveNode', { x: 96 }, 0.3),
        ),
        show('nv1_mao2'),
        bump('nv1_mao2'),
      ],
    },
    {
      on: 'nv1_mao2',
      do: 'drop',
      onto: 'nv2_tou1',
      id: '12',
      runs: [hide('nv1_mao2'), mend('nv2_tou1', 'nv2_clickEye')],
    },
    { on: 'nv2_clickEye', needs: ['12'], id: '7' },
    {
      on: 'yingguangbangMoveNode',
      do: 'drop',
      onto: 'daoCheckNode',
      needs: ['cut'],
      id: '11',
      runs: [hide(['yingguangbangMoveNode', 'daoNode']), mend('daoCheckNode')],
    },
    {
      on: 'nan_1',
      do: 'drop',
      onto: 'nanMoveCheckNode',
      // A drum and a knife do not go together.
      needs: ['11'],
      uses: true,
      id: '10',
      runs: [moveTo('nan_1', { x: -6, y: -190 }, 0.2), hide('nanMoveCheckNode')],
    },
    {
      on: 'nv4_1moveNode',
      do: 'drop',
      onto: 'nan_1',
      // She gives up the middle only for somebody to be watched.
      needs: ['10'],
      uses: true,
      id: '8',
      runs: [moveTo('nv4_1moveNode', { x: 132, y: -190, scale: 0.8 }, 0.25)],
    },
    { on: 'nv4_shousMoveNode', needs: ['8'], id: '9' },
  ],
  closing: [
    // The others sing on, behind her.
    together(
      hide('melons', 0.2),
      moveTo('nan_1', { x: 196, y: -146, scale: 0.66 }, 0.2),
      moveTo('drum', { x: 196, y: -126, scale: 0.62 }, 0.2),
      moveTo('nv1', { x: -296, y: -200, scale: 0.74 }, 0.2),
      moveTo('nv2', { x: -170, y: -150, scale: 0.74 }, 0.2),
      moveTo('nv3', { x: 312, y: -190, scale: 0.76 }, 0.2),
      show(['veil', 'beam', 'audience'], 0.2),
    ),
    // The sleeve would look like a wing of whoever stands behind her.
    wear('nv3_p', 'leftArm', 3),
    wear('nv3_p', 'rightArm', 1),
    wear('nv1', 'leftArm', 1),
    wear('nv1', 'rightArm', 1),
    wear('nv2', 'leftArm', 2),
    wear('nv2', 'rightArm', 2),
    swap('nv4_1moveNode', 'turned'),
    pause(0.4),
  ],
} satisfies FixSceneOptions;
