import {
  bump,
  cutTo,
  effect,
  type FixSceneOptions,
  hide,
  mend,
  moveBy,
  moveTo,
  remark,
  type Step,
  shake,
  show,
} from '../../../common/fix/index.ts';

/** Whatever she gets stays with her: at the end one sees little of her. */
const given = (name: string, ...more: Step[]) => [hide(name), show(`on_${name}`), bump('grandma'), ...more];

/** The heater runs as long as somebody does, the old man has frozen to his seat, and the grill has room for one. */
export default {
  total: 100,
  fixes: [
    { on: 'quilt', do: 'drop', onto: 'lap', id: '2', runs: given('quilt') },
    {
      on: 'grandpa',
      do: 'drop',
      onto: 'lap',
      needs: ['9'],
      id: '3',
      uses: true,
      runs: [moveTo('grandpa', { x: -124, y: -150 }, 0.3), bump('grandma')],
    },
    { on: 'scarf', do: 'drop', onto: 'lap', id: '4', runs: given('scarf') },
    { on: 'gooseLeg', do: 'drop', onto: 'lap', id: '5', runs: given('gooseLeg') },
    { on: 'run', do: 'drop', onto: 'lap', id: '6', runs: given('run') },
    { on: 'fanHeater', do: 'drop', onto: 'lap', needs: ['6'], id: '1', runs: given('fanHeater') },
    { on: 'handBag', uses: true, runs: [show('blush'), bump('blush')] },
    { on: 'blush', do: 'drop', onto: 'lap', id: '7', runs: [hide('blush'), mend('cheeks', 'face'), hide('frost')] },
    { on: 'hug', do: 'drop', onto: 'lap', id: '8', runs: given('hug') },
    { on: 'cloud', do: 'left', uses: true, runs: [moveBy('cloud', { x: -230 }, 0.5)] },
    { on: 'sun', do: 'drop', onto: 'lap', id: '9', runs: given('sun') },
    {
      on: 'cabbage',
      do: 'drop',
      onto: 'grill',
      needs: ['5'],
      done: 'baked',
      runs: [effect('fire'), hide('cabbage'), show('leaf'), bump('leaf')],
    },
    { on: 'leaf', do: 'drop', onto: 'hole', needs: ['baked'], runs: [hide('leaf'), show('tbs'), bump('tbs')] },
    { on: 'tbs', do: 'drop', onto: 'lap', id: '10', runs: given('tbs') },
    // Both look warm.
    { on: 'iceBox', do: 'drop', onto: 'lap', again: true, runs: [bump('grandma'), remark('steams')] },
    { on: 'extinguisher', do: 'drop', onto: 'lap', again: true, runs: [bump('grandma'), remark('puts')] },
    // The warmest thing of all stays where it is.
    { on: 'grill', again: true, runs: [shake('grill'), remark('hot')] },
    { on: 'grill', do: 'pull', again: true, runs: [shake('grill'), remark('hot')] },
    { on: 'hole', again: true, unless: ['10'], runs: [remark('hungry')] },
  ],
  closing: [effect('horn'), cutTo('arrival')],
} satisfies FixSceneOptions;
