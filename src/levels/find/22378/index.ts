import {
  effect,
  type FindOptions,
  hide,
  hit,
  moveBy,
  moveTo,
  pause,
  remark,
  show,
  spot,
} from '../../../common/find/index.ts';

/** Where the carton is weighed. */
export const SCALES = spot(330, 640);

/**
 * Three hide behind something: a curtain, a clock that falls, and the sliding door of the medicine cupboard. What says
 * that it is empty is weighed, once nobody stands on the scales.
 */
export default {
  takes: true,
  // A specimen that reads, a quilt that breathes by the clock, an empty basket beside an empty box.
  needs: { 1: ['3'], 5: ['9'], 6: ['10'] },
  rules: [
    {
      on: 'box',
      do: 'drop',
      onto: 'scales',
      hit: hit.within(150),
      needs: ['8'],
      uses: true,
      find: '10',
      runs: [moveTo('box', { x: SCALES[0], y: SCALES[1] }, 0.15), effect('boing'), pause(0.8), hide('box')],
    },
    { on: 'box', again: true, runs: [remark('box')] },
    { on: 'smoveNode', do: 'right', way: 100, uses: true, bares: 12, runs: [effect('cloth'), hide('smoveNode')] },
    {
      on: 'smoveNode2',
      do: 'down',
      way: 60,
      uses: true,
      bares: 9,
      runs: [
        hide('smoveNode2'),
        show('fallen'),
        moveBy('fallen', { x: 110, y: -470, angle: -40 }, 0.3, 'quadIn'),
        effect('fall'),
      ],
    },
    { on: 'door', do: 'left', way: 60, uses: true, bares: 11, runs: [effect('creak'), hide('door'), show('yaogui')] },
  ],
  closing: [effect('tada'), hide(['doctor', 'fallen', 'yaogui', 'skeleton', 'head', 'shoes', 'spy'])],
} satisfies FindOptions;
