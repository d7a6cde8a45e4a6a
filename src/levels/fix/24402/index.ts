import {
  cutTo,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  moveBy,
  show,
  wear,
} from '../../../common/fix/index.ts';

/** The burglar is more afraid than they are: of the scissors on the table. And nobody can let go while something else holds them. */
export default {
  riddle: true,
  total: 120,
  fixes: [
    { on: 'p1_face', needs: ['10'], id: '1', runs: [mend('p1_face'), wear('p1', 'mask', 1)] },
    { on: 'p1_press', do: 'up', needs: ['1'], id: '2', runs: [mend('p1_press'), show('earrings/stud')] },
    // Either bunch into either hand.
    ...['rosebox1', 'rosebox2'].flatMap((onto) =>
      ['rose1', 'rose2'].map(
        (on): Fix => ({ on, do: 'drop', onto, needs: ['1'], unless: [onto], done: onto, partOf: '3' }),
      ),
    ),
    { on: 'p2_eyes', do: 'left', needs: ['12'], id: '4' },
    { on: 'earrings', do: 'up', needs: ['2'], done: 'loose', runs: [moveBy('earrings', { y: 18, angle: 4 }, 0.2)] },
    { on: 'earrings', do: 'down', needs: ['loose'], id: '5' },
    { on: 'p5_collar', do: 'right', needs: ['11'], id: '6' },
    // A heart is held out to him as long as he holds out a white flag, and another one so as not to lose.
    { on: 'p3_love', needs: ['3'], id: '7' },
    { on: 'p2_love', needs: ['7'], id: '8' },
    { on: 'p4_forehead', do: 'down', id: '9' },
    {
      on: 'scissors',
      do: 'drop',
      onto: 'p5_fringe',
      id: '10',
      runs: [effect('cut'), mend('p5_fringe'), hide('scissors')],
    },
    { on: 'p4_hand', do: 'down', needs: ['9'], id: '11' },
    { on: 'lighter', do: 'drop', onto: 'fire', needs: ['10'], id: '12' },
  ],
  closing: [effect('door'), cutTo('party')],
} satisfies FixSceneOptions;
