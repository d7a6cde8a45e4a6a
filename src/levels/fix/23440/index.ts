/** Five people queue on the hill; each gets what the star has understood, and stays to watch. */
import {
  bump,
  change,
  cutTo,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  moveTo,
  pause,
  type Step,
  say,
  show,
  swap,
  write,
} from '../../../common/fix/index.ts';

/** What the star has in its notebook: the end of each wish. */
const HEARD = ['……围着我转', '……都得听着', '……往后退', '……都翻我', '……看见我'];

const grant = (n: number, thing: string, ...surprise: Step[]): Fix => ({
  on: thing,
  do: 'drop',
  onto: `person${n}_box`,
  id: `${n}`,
  runs: [
    hide(thing),
    bump('star'),
    effect('magic'),
    ...surprise,
    say(`20${n}`),
    ...(n < 5
      ? [
          pause(0.4),
          hide([`scene${n}`, `wait${n + 1}`], 0.3),
          show([`scene${n + 1}`, `had${n}`], 0.3),
          write('heard', HEARD[n] ?? ''),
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
      pause(0.3),
      effect('boom'),
      show('blast'),
      moveTo('blast', { scale: 2.6 }, 0.25, 'quadOut'),
      swap('person5', ['dust', 'monument']),
      hide('blast', 0.4),
    ),
  ],
  closing: [cutTo('seen'), effect('camera')],
} satisfies FixSceneOptions;
