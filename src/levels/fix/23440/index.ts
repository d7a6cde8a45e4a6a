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
  moveBy,
  moveTo,
  pause,
  type Step,
  say,
  shake,
  show,
  swap,
  together,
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
  // One round takes seven seconds. The turn is relative, so it goes on from the -90 at which the
  // first gift leaves the ring; it is the last surprise there, after that move is over.
  ring
    .tween()
    .repeat(ring.tween().by(7, { angle: -360 }))
    .start();
});
/**
 * Shared by both ways of joining the two, bomb onto alarm and alarm onto bomb. Both are hidden at
 * once, so it can happen only one time, and the time_bomb shown instead is what the fifth person
 * needs.
 */
const wired = [hide(['bomb', 'alarm']), show('time_bomb'), bump('time_bomb'), effect('clock')];

/** The half sentence in the notebook fits a second thing as well, and that has an end of its own. */
const misheard = (n: number, thing: string, ...surprise: Step[]): Fix => ({
  on: thing,
  do: 'drop',
  onto: `person${n}_box`,
  again: true,
  unless: [`${n}`],
  ...(n > 1 && { needs: [`${n - 1}`] }),
  runs: [...surprise, say(`half${n}`)],
});
/**
 * Those still waiting while the third is served: by then the first two gifts have hidden wait2 and
 * wait3.
 */
const queue = ['wait4', 'wait5'];

/**
 * The bomb has several uses, parted by needs and unless: it is a joke for persons 3 and 4 until
 * they are served, a part of the time bomb with the alarm, and a ruin for person 5 once 4 is done.
 * The misheard things are not hidden, so they stay in hand for later. Their moves end as they
 * began: the queue goes 130 and back, and person4 is set from 360 to 0 in no time, or a second
 * somersault would start by turning backwards.
 */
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
    misheard(
      1,
      'satellite',
      effect('magic'),
      moveTo('satellite', { x: -190, y: 40, angle: 40 }, 0.2),
      moveTo('satellite', { x: 0, y: -60, angle: 90 }, 0.25),
      moveTo('satellite', { x: 190, y: 40, angle: 180 }, 0.25),
      moveTo('satellite', { x: 0, y: 190, angle: 270 }, 0.25),
      moveTo('satellite', { x: -290, y: 318, angle: 360 }, 0.3),
    ),
    misheard(2, 'alarm', effect('alarm'), shake('wait3'), bump('wait4'), bump('wait5')),
    misheard(
      3,
      'bomb',
      effect('steps'),
      together(...queue.map((who) => moveBy(who, { x: 130 }, 0.3)), moveBy('had1', { x: -90 }, 0.3)),
      pause(0.3),
      together(...queue.map((who) => moveBy(who, { x: -130 }, 0.4)), moveBy('had1', { x: 90 }, 0.4)),
    ),
    misheard(
      4,
      'bomb',
      effect('boing'),
      moveTo('person4', { y: 240, angle: 180 }, 0.3, 'quadOut'),
      moveTo('person4', { y: -290, angle: 360 }, 0.3, 'quadIn'),
      moveTo('person4', { angle: 0 }, 0),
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
