import {
  anyhow,
  cutTo,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  moveBy,
  remark,
  show,
  wear,
} from '../../../common/fix/index.ts';

/** The burglar is more afraid than they are: of the scissors on the table. And nobody can let go while something else holds them. */
export default {
  riddle: true,
  total: 120,
  fixes: [
    { on: 'p1_face', needs: ['10'], id: '1', runs: [mend('p1_face'), wear('p1', 'mask', 1)] },
    ...anyhow({ on: 'p1_press', needs: ['1'], id: '2', runs: [mend('p1_press'), show('earrings/stud')] }),
    // Either bunch into either hand.
    ...['rosebox1', 'rosebox2'].flatMap((onto) =>
      ['rose1', 'rose2'].map(
        (on): Fix => ({ on, do: 'drop', onto, needs: ['1'], unless: [onto], done: onto, partOf: '3' }),
      ),
    ),
    // A flag fills a hand as well as flowers do.
    { on: 'rosebox2', unless: ['rosebox2'], again: true, runs: [remark('flag')] },
    ...anyhow({ on: 'p2_eyes', needs: ['12'], id: '4' }),
    // Once to loosen it, once to take it off.
    ...anyhow({
      on: 'earrings',
      needs: ['2'],
      unless: ['loose'],
      done: 'loose',
      runs: [moveBy('earrings', { y: 18, angle: 4 }, 0.2), remark('loose')],
    }),
    ...anyhow({ on: 'earrings', needs: ['loose'], id: '5' }),
    ...anyhow({ on: 'p5_collar', needs: ['11'], id: '6' }),
    // A heart is held out to him as long as he holds out a white flag, and another one so as not to lose.
    { on: 'p3_love', needs: ['3'], id: '7' },
    { on: 'p2_love', needs: ['7'], id: '8' },
    ...anyhow({ on: 'p4_forehead', id: '9' }),
    {
      on: 'scissors',
      do: 'drop',
      onto: 'p5_fringe',
      id: '10',
      runs: [effect('cut'), mend('p5_fringe'), hide('scissors')],
    },
    ...anyhow({ on: 'p4_hand', needs: ['9'], id: '11' }),
    { on: 'lighter', do: 'drop', onto: 'fire', needs: ['10'], id: '12' },
  ],
  closing: [effect('door'), cutTo('party')],
} satisfies FixSceneOptions;
