/** Five people queue on the hill; each gets what the star has understood, and stays to watch. */
import {
  aside,
  bump,
  change,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  moveBy,
  moveTo,
  pause,
  type Step,
  say,
  show,
  swap,
  together,
} from '../../../common/fix/index.ts';

const grant = (n: number, thing: string, ...surprise: Step[]): Fix => ({
  on: thing,
  do: 'drop',
  onto: `person${n}_box`,
  id: `${n}`,
  runs: [
    hide(thing),
    // The star looks in to hand it over.
    moveBy('star', { x: -70, y: -170, angle: 30 }, 0.3, 'quadIn'),
    effect('magic'),
    aside(moveBy('star', { x: 70, y: 170, angle: -30 }, 0.5, 'quadOut')),
    ...surprise,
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

/** Everything made of iron comes from all sides and turns around him, as he has wished. */
const turns = change('ring', (ring) => {
  ring
    .tween()
    .repeat(ring.tween().by(7, { angle: -360 }))
    .start();
});
const wired = [hide(['bomb', 'alarm']), show('time_bomb'), bump('time_bomb'), effect('clock')];

export default {
  total: 50,
  photo: -60,
  opening: [say('101')],
  fixes: [
    grant(
      1,
      'magnet',
      show('ring', 0.2),
      moveTo('ring', { scale: 1, angle: -90 }, 0.5, 'quadOut'),
      effect('bonk'),
      mend('face1'),
      turns,
    ),
    grant(
      2,
      'telephone',
      show('falling'),
      moveTo('falling', { y: -130 }, 0.45, 'quadIn'),
      hide('falling'),
      effect('phone'),
      mend('phone', 'face2'),
      bump('scene2'),
    ),
    grant(
      3,
      'glasses',
      mend('specs'),
      pause(0.5),
      show('list'),
      moveTo('list', { scale: 1 }, 0.5, 'backOut'),
      mend('face3'),
    ),
    grant(
      4,
      'magezine',
      mend('book', 'face4'),
      ...[1, 2, 3].flatMap(() => [show('flashes'), effect('camera'), pause(0.15), hide('flashes', 0.15)]),
    ),
    { on: 'bomb', do: 'drop', onto: 'alarm', runs: wired },
    { on: 'alarm', do: 'drop', onto: 'bomb', runs: wired },
    {
      on: 'bomb',
      do: 'drop',
      onto: 'person5_box',
      needs: ['4'],
      id: '206',
      ruins: true,
      runs: [
        hide('bomb'),
        effect('boom'),
        show('blast'),
        moveTo('blast', { scale: 2.6 }, 0.25, 'quadOut'),
        hide('blast', 0.3),
        // She is hard to see again.
        moveTo('person5', { opacity: 70 }, 0.5),
      ],
    },
    grant(
      5,
      'time_bomb',
      effect('clock'),
      pause(0.6),
      effect('boom'),
      show('blast'),
      moveTo('blast', { scale: 2.6 }, 0.25, 'quadOut'),
      swap('person5', ['dust', 'monument']),
      hide('blast', 0.4),
    ),
  ],
  closing: [
    show(['plinth', 'audience']),
    together(
      moveTo('monument', { y: -226, scale: 0.98 }, 0.5, 'backOut'),
      moveTo('plinth', { y: -338 }, 0.5, 'backOut'),
      moveBy('audience', { y: 170 }, 0.5, 'backOut'),
    ),
    ...[1, 2, 3].flatMap(() => [show('flashes'), effect('camera'), pause(0.15), hide('flashes', 0.15)]),
  ],
} satisfies FixSceneOptions;
