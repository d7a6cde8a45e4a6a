import {
  bump,
  change,
  cutTo,
  effect,
  exchange,
  type Fix,
  type FixSceneOptions,
  hide,
  hit,
  mend,
  moveTo,
  type Step,
  say,
  show,
  swap,
} from '../../../common/fix/index.ts';

/** Of the girl on the right: in the way of whoever wants to drag her, so that they have their time after that. */
const HANDS = ['rg_hand_left', 'rg_hand_right'];

/** What nobody in the far north would have in this hand. */
const HELD: Readonly<Record<string, string[]>> = { lb_hand: ['fan'], rg_hand_right: ['coconut'] };

/** A piece of the frost around us is gone. */
const thaw: Step = change('frost', ({ children }) => {
  const piece = children.find(({ active, opacity }) => active && opacity === 255);
  piece
    ?.tween()
    .to(0.5, { opacity: 0, y: piece.y - 60 }, { ease: 'quadIn' })
    .start();
});
/** Pushed or tapped: who sees what is wrong need not guess how. */
const part = (on: string, id: string, ...needs: string[]): Fix[] =>
  (['pull', 'tap'] as const).map((how) => ({
    on,
    do: how,
    needs,
    unless: [id],
    id,
    runs: [mend(on, ...(HELD[on] ?? [])), thaw],
  }));
const onSnow = (on: string, id: string, from: string, to: string, when: Partial<Fix>): Fix => ({
  on,
  do: 'drop',
  onto: 'snow',
  id,
  runs: [hide(on), swap(from, to), thaw],
  ...when,
});

/** Nobody dresses for the cold as long as the thermometer says twelve degrees, and nobody has said where it has to stand; nothing sticks to the snowman while the lamp shines on him. Eyes and the missing piece come in either order: four states of one snowman. */
export default {
  total: 120,
  riddle: true,
  opening: [hide(HANDS), say('plan')],
  fixes: [
    ...['snow', 'fish', 'snowball', 'plate'].map(
      (onto): Fix => ({
        on: 'thermo',
        do: 'drop',
        onto,
        done: 'cold',
        uses: true,
        runs: [effect('glass'), swap('thermo', 'thermo2'), bump('thermo2'), say('cold')],
      }),
    ),
    ...part('lg_glasses_box', '1', 'cold'),
    ...(['pull', 'tap'] as const).map(
      (how): Fix => ({
        on: 'lg_pocket',
        do: how,
        uses: true,
        done: 'pocket',
        runs: [mend('lg_pocket'), show('cream_box'), bump('cream_box')],
      }),
    ),
    { on: 'cream_box', do: 'drop', onto: 'lg_red', id: '2', runs: [hide('cream_box'), mend('lg_red'), thaw] },
    ...part('lg_scarf_box', '3', 'cold', 'pocket'),
    // Its end hung into the pocket, and takes along what was in there.
    ...(['pull', 'tap'] as const).map(
      (how): Fix => ({
        on: 'lg_scarf_box',
        do: how,
        needs: ['cold'],
        unless: ['3', 'pocket'],
        id: '3',
        runs: [mend('lg_scarf_box', 'lg_pocket'), show('cream_box'), bump('cream_box'), thaw],
      }),
    ),
    // Two warm things in here: the thermometer for those who dress, and the lamp for him.
    {
      on: 'light',
      uses: true,
      done: 'dark',
      runs: [effect('click'), hide(['glow', 'lit', 'drips'], 0.2), bump('snow'), say('light')],
    },
    ...part('lb_scarf_white', '4'),
    ...exchange('lb_cap_wrong', 'rb_cap_wrong', {
      id: '5',
      runs: [hide(['lb_cap_wrong', 'rb_cap_wrong']), show(['lb_cap_right', 'rb_cap_right']), thaw],
    }),
    ...part('lb_hand', '6'),
    ...exchange('right', 'left_right', {
      hit: hit.within(150),
      needs: ['5', '6'],
      id: '7',
      beside: [moveTo('rb_cap_right', { x: 80, y: 52 }, 0.3)],
      runs: [show(HANDS), thaw],
    }),
    ...part('rg_hand_right', '8'),
    ...part('rg_hand_left', '9'),
    onSnow('button_move', '10', 'snow1', 'snow2', { unless: ['11'], needs: ['dark'] }),
    onSnow('button_move', '10', 'snow3', 'snow4', { needs: ['11', 'dark'] }),
    onSnow('snowball', '11', 'snow1', 'snow3', { unless: ['10'], needs: ['dark'] }),
    onSnow('snowball', '11', 'snow2', 'snow4', { needs: ['10', 'dark'] }),
    ...part('rg_black_box', '12', 'cold'),
    { on: 'snow', again: true, unless: ['dark'], runs: [say('runs')] },
    { on: 'snow', again: true, runs: [say('nose')] },
    { on: 'left_right', again: true, unless: ['7'], runs: [say('middle')] },
    { on: 'right', again: true, unless: ['7'], runs: [say('hold')] },
    { on: 'thermo', again: true, runs: [say('thermo')] },
    { on: 'fish', again: true, runs: [say('fish')] },
  ],
  closing: [effect('drip'), moveTo('snow', { scaleY: 0.2 }, 0.5), effect('splash'), cutTo('queue', 0.3)],
} satisfies FixSceneOptions;
