import {
  bump,
  change,
  cutTo,
  effect,
  hide,
  hit,
  mend,
  moveTo,
  say,
  show,
  silence,
  swap,
  type TimedStepOptions,
  wear,
  writeNext,
} from '../../../common/fix/index.ts';
import { figureOf } from '../../../common/telling/Actor.ts';

/** Her mood has a name for every comfort, whichever comes first. */
const MOODS = ['极度伤心', '难以走出', '心存幻想', '很伤心', '有点难过', '不开心', '新的开始'];
/** Whoever waves behind her back comes nearer each time, and tries something else. */
const tries = change('man', (man) => {
  const body = figureOf(man);
  body?.wear('whole', Math.min((body.lookOf('whole') ?? 0) + 1, 6));
  man.tween().by(0.4, { scale: 0.045, y: -9 }, { ease: 'backOut' }).start();
});
const COMFORTED = [writeNext('labWord', MOODS), mend('nv1_head'), tries];

/** She sits with her back to what would comfort her most: the mirror is for her face, and shows who stands behind her. */
export default {
  total: 70,
  riddle: true,
  pace: 15,
  opening: [say('0')],
  late: [effect('cry'), say('late')],
  fixes: [
    {
      on: 'nv2_tissue',
      do: 'drop',
      onto: 'nv1_face_box',
      id: '1',
      runs: [hide('nv2_tissue'), mend('tears'), ...COMFORTED],
    },
    { on: 'phone', id: '2', runs: [swap('phone', 'screen'), ...COMFORTED] },
    { on: 'sound_box', id: '3', runs: [hide('notes'), effect('click'), silence('bgm'), ...COMFORTED] },
    {
      on: 'food_move',
      do: 'drop',
      onto: 'food_box',
      hit: hit.anchor,
      uses: true,
      needs: ['2'],
      id: '4',
      runs: [moveTo('food_move', { x: 50, y: -300 }, 0.2), ...COMFORTED],
    },
    // The kindest idea of all: she weeps into it, and it only gets fuller.
    {
      on: 'food_move',
      do: 'drop',
      onto: 'food_box',
      hit: hit.anchor,
      unless: ['2'],
      again: true,
      runs: [
        hide('food_move'),
        moveTo('food_move', { x: 270, y: -366 }, 0),
        show(['filling', 'flood']),
        effect('pour'),
        moveTo('filling', { scale: 2.1 }, 0.9),
        effect('splash'),
        show('puddle', 0.2),
        say('fuller'),
        hide(['flood', 'puddle', 'filling']),
        moveTo('filling', { scale: 1 }, 0.1),
        show('food_move'),
      ],
    },
    { on: 'bag', uses: true, runs: [show('bag2'), bump('bag2')] },
    {
      on: 'bag2',
      do: 'drop',
      onto: 'nv1_face_box',
      needs: ['1'],
      id: '5',
      runs: [hide('bag2'), wear('nv1', 'leftArm', 1), mend('hand'), ...COMFORTED],
    },
    {
      on: 'nv1',
      do: 'drop',
      onto: 'nv2_box',
      uses: true,
      needs: ['3'],
      id: '6',
      runs: [moveTo('nv1', { x: 84, y: -400, angle: -9 }, 0.3), ...COMFORTED],
    },
    { on: 'man', needs: ['5'], id: '7', runs: [effect('door'), ...COMFORTED] },
  ],
  closing: [effect('door'), cutTo('moved')],
} satisfies TimedStepOptions;
