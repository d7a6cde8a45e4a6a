import { bump, type FixSceneOptions, hide, mend, moveTo, pause, show, together } from '../../../common/fix/index.ts';

/** Everything goes to its owner before anybody signs; the cups change places together. */
export default {
  total: 130,
  fixes: [
    { on: 'gl_hand_box', id: '1' },
    { on: 'gl_face_box', do: 'right', way: 20, id: '2' },
    {
      on: 'cupL',
      do: 'drop',
      onto: 'cupR',
      uses: true,
      id: '3',
      runs: [together(moveTo('cupL', { x: 162, y: -332 }, 0.25), moveTo('cupR', { x: 62 }, 0.25))],
    },
    { on: 'gl_cloth', do: 'drop', onto: 'man_cloth', id: '4', runs: [hide('gl_cloth'), mend('man_cloth')] },
    { on: 'man_silk', do: 'drop', onto: 'gl_slik', id: '5' },
    { on: 'gm_face', do: 'right', way: 20, id: '6' },
    { on: 'man_cap', do: 'up', way: 20, id: '7' },
    { on: 'gm_hair_box', needs: ['6'], id: '8' },
    { on: 'gm_cloth_box', do: 'up', way: 20, id: '9' },
    { on: 'man_hand_box', id: '10' },
    { on: 'man_foot_box', do: 'left', way: 20, id: '11' },
    { on: 'gm_foot', do: 'turn', way: 0, id: '12', runs: [hide('gm_foot', 0.2)] },
    { on: 'mace_box', id: '13' },
  ],
  closing: [show('treaty', 0.2), bump('treaty'), pause(1.4)],
} satisfies FixSceneOptions;
