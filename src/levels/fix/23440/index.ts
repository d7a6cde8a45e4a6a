import {
  bump,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  moveBy,
  pause,
  say,
  show,
} from '../../../common/fix/index.ts';

/** Five people queue on the hill; each gets what the star has understood, and stays to watch. */
const scene = (n: number, thing: string, ...looks: string[]): Fix => ({
  on: thing,
  do: 'drop',
  onto: `person${n}_box`,
  id: `${n}`,
  runs: [
    hide(thing),
    effect('magic'),
    mend(...looks),
    say(`20${n}`),
    ...(n < 5
      ? [
          pause(0.4),
          hide([`scene${n}`, `wait${n + 1}`], 0.3),
          show([`scene${n + 1}`, `had${n}`], 0.3),
          moveBy('star', { x: -40 }, 0.3),
          say(`10${n + 1}`),
        ]
      : []),
  ],
  ...(n > 1 && { needs: [`${n - 1}`] }),
});

export default {
  total: 50,
  opening: [say('101')],
  fixes: [
    scene(1, 'magnet', 'pots', 'face1'),
    scene(2, 'telephone', 'phone', 'face2'),
    scene(3, 'glasses', 'specs', 'face3'),
    scene(4, 'magezine', 'book', 'face4'),
    { on: 'bomb', do: 'drop', onto: 'alarm', runs: [hide(['bomb', 'alarm']), show('time_bomb'), bump('time_bomb')] },
    { on: 'alarm', do: 'drop', onto: 'bomb', runs: [hide(['bomb', 'alarm']), show('time_bomb'), bump('time_bomb')] },
    {
      on: 'bomb',
      do: 'drop',
      onto: 'person5_box',
      needs: ['4'],
      id: '206',
      ruins: true,
      runs: [effect('boom'), hide('bomb')],
    },
    scene(5, 'time_bomb', 'powder', 'face5'),
  ],
  closing: [
    moveBy('scene5', { x: 180 }, 0.4),
    show('audience'),
    moveBy('audience', { y: 170 }, 0.4, 'backOut'),
    effect('camera'),
    pause(0.5),
  ],
} satisfies FixSceneOptions;
