import {
  bump,
  call,
  change,
  effect,
  FixSceneLevel,
  type FixSceneOptions,
  hide,
  mend,
  moveBy,
  moveTo,
  pause,
  say,
  show,
  silence,
  sound,
  swap,
} from '../../../common/fix/index.ts';

/** The tip of this id is not needed any more. */
const told = (tip: string) => call((level) => level instanceof FixSceneLevel && level.tipHelper?.delete(tip));
const pleased = [hide('movebbt'), hide('child', 0.4)];
/** Without microphone and listener the singer goes. */
const falls = [effect('fall'), moveBy('singerBox', { angle: 84, y: -50 }, 0.3)];
const leaves = [hide(['singer', 'singerBox'], 0.4)];

/** One sister goes, the other comes; the prize waits until both could have it. */
export default {
  total: 120,
  fixes: [
    { on: 'lamp', unless: ['9'], id: '1', runs: [swap('lamp', 'lamp2'), mend('meimei_balckface')] },
    { on: 'lamp', needs: ['9'], id: '2', runs: [told('1'), swap('lamp', 'lamp2')] },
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
      rests: true,
      id: '6',
      points: 0,
      runs: [effect('coin'), hide('money'), show('whiteCloth'), bump('whiteCloth')],
    },
    { on: 'whiteCloth', do: 'drop', onto: 'manBox', id: '5' },
    { on: 'yxBox', id: '7', runs: [effect('click'), silence('bgm'), hide('yxBox', 0.2)] },
    { on: 'manHandBox', do: 'right', way: 30, id: '8' },
    {
      on: 'meimeiBox',
      id: '9',
      runs: [
        hide('meimeiBox'),
        moveBy('meimei', { x: 560 }, 0.5),
        hide('meimei'),
        show('lili'),
        moveTo('lili', { x: -20 }, 0.5),
      ],
    },
    { on: 'water', do: 'drop', onto: 'faceBox', needs: ['9'], id: '10' },
    { on: 'liliHairBox', do: 'down', way: 30, id: '11' },
    { on: 'hairTie', do: 'drop', onto: 'liliClothBox', needs: ['9'], id: '12' },
    { on: 'rose', do: 'right', way: 30, id: '13' },
    { on: 'liliStockingsBox', do: 'up', way: 30, id: '14' },
  ],
  // One last change of places, which is not needed any more.
  closing: [
    sound('stroll', true),
    say('15'),
    say('16'),
    effect('swoosh'),
    moveBy('lili', { x: 560 }, 0.5),
    hide('lili'),
    show('meimei'),
    moveTo('meimei', { x: -20 }, 0.5),
    say('17'),
    change('lili', (lili) => lili.setPosition(-460, lili.y)),
    show('lili'),
    moveTo('lili', { x: -180 }, 0.4),
    effect('tada'),
    show('shoes'),
    bump('shoes'),
  ],
} satisfies FixSceneOptions;
