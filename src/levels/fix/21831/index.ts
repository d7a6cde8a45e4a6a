import {
  bump,
  cutTo,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  moveBy,
  say,
  shake,
  show,
} from '../../../common/fix/index.ts';

/** A tap does it, and so does a pull to whichever side. */
const either = (fix: Fix & { id: string }): Fix[] => [
  { ...fix, unless: [fix.id] },
  { ...fix, do: 'pull', unless: [fix.id] },
];

/** Whoever wants to plant the twig hears that there is a tree already. A dry towel only spreads the mud. */
export default {
  total: 120,
  fixes: [
    ...(['left-body', 'left'] as const).flatMap((on) =>
      either({ on, needs: ['3'], id: '1', runs: [moveBy('left', { x: 104, y: 34 }, 0.35)] }),
    ),
    // It is a proof of thirst, as long as nobody waters.
    { on: 'left_forehead', needs: ['10'], id: '2' },
    // Round it or away from it: a plait comes loose either way, but not by a poke.
    { on: 'left_right_braid', do: 'pull', id: '3', runs: [hide(['left_right_braid', 'plait'], 0.2)] },
    { on: 'left_right_braid', unless: ['3'], again: true, runs: [say('wound')] },
    // A label belongs to a tree, and they have one in mind.
    ...([{}, { do: 'drop', onto: 'spadeStick' }, { do: 'drop', onto: 'mound' }] as const).map(
      (how): Fix => ({
        on: 'mouthL',
        ...how,
        needs: ['3'],
        unless: ['4'],
        id: '4',
        runs: [effect('snap'), hide('mouthL'), show('tagged'), bump('tagged')],
      }),
    ),
    { on: 'mouthL', again: true, runs: [say('mumbles')] },
    { on: 'spadeStick', again: true, runs: [say('red')] },
    // She is the one who holds something up; a lollipop will do until she has the willow.
    ...either({ on: 'mid_lovely_mouth', needs: ['7'], id: '5' }),
    // Trees live on what we breathe out, she has learned; and one drinks before one eats.
    { on: 'btnDudu', needs: ['5', '10'], id: '6', runs: [effect('wind'), mend('btnDudu'), shake('spadeStick')] },
    { on: 'btnDudu', needs: ['10'], unless: ['6'], again: true, runs: [say('plug')] },
    { on: 'mid_rightHand_branch', do: 'drop', onto: 'mid_rightHand', id: '7' },
    { on: 'bag', uses: true, runs: [show('btnPowder'), bump('btnPowder')] },
    ...(['bucket', 'right_right_hand'] as const).map(
      (onto): Fix => ({
        on: 'btnPowder',
        do: 'drop',
        onto,
        unless: ['wet'],
        done: 'wet',
        runs: [effect('splash'), show('drops'), say('wet')],
      }),
    ),
    { on: 'btnPowder', do: 'drop', onto: 'dirty', needs: ['wet'], id: '8' },
    { on: 'btnPowder', do: 'drop', onto: 'dirty', again: true, runs: [effect('sweep'), say('dry')] },
    // He blinks once there is something to be seen.
    ...either({ on: 'eyeBox', needs: ['10'], id: '9' }),
    // He waters what they are proud of, wherever the bucket is brought.
    ...(['right_right_hand', 'right_sleeve', 'eyeBox', 'left_right_braid', 'spadeStick', 'mound'] as const).map(
      (onto): Fix => ({
        on: 'bucket',
        do: 'drop',
        onto,
        unless: ['10'],
        id: '10',
        runs: [hide('bucket'), mend('right_right_hand'), effect('pour'), moveBy('mound', { y: -54 }, 0.5)],
      }),
    ),
    { on: 'plaster', do: 'drop', onto: 'right_sleeve', id: '11' },
    ...either({ on: 'right_sleeve', needs: ['11'], id: '12' }),
  ],
  closing: [effect('pour'), moveBy('mound', { y: -230 }, 0.7), cutTo('grown')],
} satisfies FixSceneOptions;
