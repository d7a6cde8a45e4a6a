import { bump, effect, type FixSceneOptions, hide, mend, moveBy, moveTo, show } from '../../../common/fix/index.ts';

/** The knife goes where the drummer goes; it cuts the hat before it is exchanged, or from the floor. */
export default {
  total: 120,
  photo: -30,
  fixes: [
    { on: 'nv3_shou1', uses: false, id: '1' },
    { on: 'nv3_shou1', do: 'up', needs: ['1'], id: '2' },
    { on: 'nv3_tou1sMoveNode', do: 'left', id: '3' },
    { on: 'nv3_body1sMoveNode', do: 'down', id: '4', runs: [moveTo('nv3', { angle: 0 }, 0.25)] },
    { on: 'nv2_zuoshou1ClickNode', id: '5' },
    { on: 'nv2_youshou1SmoveNode', do: 'down', id: '6' },
    {
      on: 'daoNode',
      do: 'drop',
      onto: 'nv1_mao1',
      done: 'cut',
      runs: [effect('cut'), mend('nv1_mao1'), show('nv1_mao2'), bump('nv1_mao2')],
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
      on: 'yingguangbangMoveNode',
      do: 'drop',
      onto: 'daoCheckNode',
      unless: ['cut'],
      id: '11',
      runs: [hide('yingguangbangMoveNode'), mend('daoCheckNode'), moveTo('daoNode', { x: 120, y: 20 }, 0.3)],
    },
    {
      on: 'nan_1',
      do: 'drop',
      onto: 'nanMoveCheckNode',
      uses: true,
      id: '10',
      runs: [moveTo('nan_1', { x: -6, y: -150 }, 0.2), hide('nanMoveCheckNode')],
    },
    {
      on: 'nv4_1moveNode',
      do: 'drop',
      onto: 'nan_1',
      uses: true,
      id: '8',
      runs: [moveTo('nv4_1moveNode', { x: 132, y: -160 }, 0.25)],
    },
    { on: 'nv4_shousMoveNode', needs: ['8'], id: '9' },
  ],
  closing: [show('signs'), moveBy('signs', { y: 190 }, 0.45, 'backOut')],
} satisfies FixSceneOptions;
