import {
  aside,
  bump,
  call,
  cutTo,
  effect,
  FixSceneLevel,
  type FixSceneOptions,
  hide,
  hit,
  mend,
  moveBy,
  moveTo,
  pause,
  remark,
  say,
  show,
  silence,
  sound,
  swap,
  wear,
} from '../../../common/fix/index.ts';

/** The tip of this id is not needed any more. */
const told = (tip: string) => call((level) => level instanceof FixSceneLevel && level.tipHelper?.delete(tip));
const pleased = [hide('movebbt'), hide('child', 0.4)];
/** Without microphone and listener the singer goes. */
const falls = [effect('fall'), moveBy('singerBox', { angle: 84, y: -50 }, 0.3)];
const leaves = [hide(['singer', 'singerBox'], 0.4)];

/** Whoever has seen two has to be won over first, each with what he likes; then one sister goes, and the other comes. */
export default {
  total: 120,
  fixes: [
    {
      on: 'lamp',
      needs: ['3'],
      unless: ['9'],
      id: '1',
      runs: [swap('lamp', 'lamp2'), mend('meimei_balckface'), wear('lili', 'dark', 1)],
    },
    {
      on: 'lamp',
      needs: ['3', '9'],
      id: '2',
      runs: [told('1'), swap('lamp', 'lamp2'), mend('meimei_balckface'), wear('lili', 'dark', 1)],
    },
    { on: 'lamp', again: true, runs: [bump('child'), say('count')] },
    { on: 'movebbt', do: 'drop', onto: 'child', unless: ['fallen'], id: '3', runs: pleased },
    {
      on: 'movebbt',
      do: 'drop',
      onto: 'child',
      needs: ['fallen'],
      id: '3',
      points: 20,
      runs: [...pleased, pause(1.6), say('4'), ...leaves],
    },
    // With music he sings on, microphone or not.
    { on: 'singerBox', do: 'down', way: 30, unless: ['7'], again: true, runs: [bump('singer'), say('encore')] },
    { on: 'singerBox', do: 'down', way: 30, needs: ['3'], id: '4', runs: [...falls, ...leaves] },
    {
      on: 'singerBox',
      do: 'down',
      way: 30,
      uses: true,
      done: 'fallen',
      runs: [told('4'), ...falls],
    },
    {
      on: 'moneyBox',
      do: 'up',
      way: 30,
      uses: true,
      runs: [effect('page'), hide('moneyBox', 0.2), show('money'), bump('money')],
    },
    {
      on: 'money',
      do: 'drop',
      onto: 'clothBox',
      hit: hit.finger,
      rests: true,
      id: '6',
      points: 0,
      runs: [effect('coin'), hide('money'), show('whiteCloth'), bump('whiteCloth')],
    },
    { on: 'whiteCloth', do: 'drop', onto: 'manBox', id: '5' },
    { on: 'yxBox', id: '7', runs: [effect('click'), silence('bgm'), hide('notes', 0.2)] },
    { on: 'manHandBox', do: 'right', way: 30, id: '8' },
    {
      on: 'meimeiBox',
      needs: ['3'],
      id: '9',
      runs: [
        hide('meimeiBox'),
        // He keeps a picture of her; the one who comes back is compared with it.
        effect('camera'),
        show('portrait'),
        bump('portrait'),
        aside(moveTo('bare', { x: -116 }, 0.6)),
        moveBy('meimei', { x: 100 }, 0.3),
        hide('meimei'),
        show('lili'),
        moveTo('lili', { x: -40 }, 0.3),
      ],
    },
    { on: 'meimeiBox', again: true, runs: [bump('child'), say('next')] },
    { on: 'water', do: 'drop', onto: 'faceBox', needs: ['9'], id: '10' },
    { on: 'liliHairBox', do: 'down', way: 30, needs: ['10'], id: '11' },
    { on: 'hairTie', do: 'drop', onto: 'liliClothBox', needs: ['9'], id: '12' },
    // One rose for one customer, and he is still counting.
    { on: 'rose', do: 'right', way: 30, needs: ['8'], id: '13' },
    { on: 'liliStockingsBox', do: 'up', way: 30, needs: ['12'], id: '14' },
  ],
  // One last change of places, which is not needed any more.
  closing: [
    sound('stroll', true),
    remark('15'),
    pause(0.5),
    effect('swoosh'),
    moveBy('lili', { x: -90 }, 0.25),
    hide('lili'),
    show('meimei'),
    moveTo('meimei', { x: -40 }, 0.25),
    // One hole, two faces, one shoe each.
    cutTo('both'),
    effect('tada'),
  ],
} satisfies FixSceneOptions;
