import {
  aside,
  bump,
  cutTo,
  effect,
  type FixSceneOptions,
  hide,
  hit,
  mend,
  moveBy,
  moveTo,
  say,
  shake,
  show,
  swap,
  together,
  wear,
} from '../../../common/fix/index.ts';

/** Whichever of the two was dragged. */
const changePlaces = together(moveTo('girl2', { x: -84, y: -416 }, 0.3), moveTo('boy', { x: -246, y: -424 }, 0.3));

/** Whoever says that it is nothing needs it most, and all the crying comes from one of them. */
export default {
  total: 120,
  // She is dragged by her head, too, before it is her face that matters.
  opening: [hide('g_unhappy'), aside(shake('rack')), say('101')],
  fixes: [
    { on: 'boyHandBox', id: '1', runs: [hide('boyHandBox'), wear('boyBody', 'leftArm', 1)] },
    { on: 'b_flower', do: 'drop', onto: 'm_flower', id: '2' },
    // Or held before the face that she turns away.
    { on: 'b_flower', do: 'drop', onto: 'headBox', unless: ['2'], id: '2', runs: [hide('b_flower'), mend('m_flower')] },
    { on: 'm_foot_1', do: 'right', needs: ['7'], id: '3' },
    { on: 'g_upBox', do: 'up', id: '4', runs: [swap('girl1', 'girl2')] },
    {
      on: 'girl2',
      do: 'drop',
      onto: 'boy',
      hit: hit.within(120),
      needs: ['1', '4'],
      uses: ['boy'],
      id: '5',
      who: 'girl_talk2',
      runs: [changePlaces, show('g_unhappy')],
    },
    {
      on: 'boy',
      do: 'drop',
      onto: 'girl2',
      hit: hit.within(120),
      needs: ['1', '4'],
      uses: ['girl2'],
      id: '5',
      who: 'girl_talk2',
      late: true,
      runs: [changePlaces, show('g_unhappy'), say('6')],
    },
    {
      on: 'girl2',
      do: 'drop',
      onto: 'boy',
      hit: hit.within(120),
      unless: ['1'],
      again: true,
      runs: [say('6')],
    },
    // She turns round with something to hide behind, and so long her foot looks for the door.
    { on: 'headBox', do: 'right', needs: ['2'], id: '7' },
    { on: 'redBag', do: 'up', uses: true, runs: [show('pill'), bump('pill')] },
    {
      on: 'pill',
      do: 'drop',
      onto: 'fatherBody',
      rests: true,
      needs: ['4'],
      uses: ['fatherBody'],
      id: '8',
      runs: [mend('fatherBody'), hide(['pill', 'fountain'])],
    },
    { on: 'fatherBody', unless: ['8'], again: true, runs: [shake('father'), say('leak')] },
    // One of them cries at a time: what she has from her father goes on to the one with the sunglasses.
    {
      on: 'g_unhappy',
      needs: ['5', '8'],
      id: '9',
      who: 'girl_talk2',
      runs: [mend('g_unhappy'), wear('boyBody', 'head', 1), shake('boy')],
    },
    { on: 'g_unhappy', again: true, runs: [shake('father'), say('source', 'girl_talk2')] },
    { on: 'b_handBox', do: 'down', needs: ['5'], id: '10' },
    { on: 'b_moveGlass', do: 'drop', onto: 'b_glass', needs: ['1', '9'], id: '11' },
    { on: 'motherHairBox', needs: ['7', '8'], id: '12' },
    { on: 'father_cloth_box', do: 'left', needs: ['8'], id: '13' },
  ],
  closing: [
    effect('train'),
    together(moveBy('bg', { x: -190 }, 0.6), moveBy('horn', { x: -190 }, 0.6)),
    cutTo('leaving'),
    aside(moveBy('sendoff', { x: -420 }, 6)),
  ],
} satisfies FixSceneOptions;
