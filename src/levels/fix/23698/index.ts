import {
  aside,
  bump,
  effect,
  type FixSceneOptions,
  hide,
  mend,
  moveTo,
  pause,
  type Step,
  say,
  show,
  swap,
  together,
} from '../../../common/fix/index.ts';

/** One parcel after the other; a name is whole when its pieces touch. */
const PLACES = [40, 150, 240, 316, 384, 450, 520];

/** The rider has read it right; the customer answers and goes, the line moves up, and the next label is read out. */
const served = (k: number): Step[] => [
  pause(2.2),
  say(`40${k}`),
  moveTo('parcel', { x: 40, y: -240 }, 0.3),
  pause(0.5),
  together(moveTo(`ren${k}`, { x: -560 }, 0.9), moveTo('parcel', { x: -560 }, 0.9)),
  moveTo('parcel', { x: -188, y: -420 }, 0),
  hide([`scene${k}`, `ren${k}`, ...(k < 5 ? [`scene${k}_answer`] : [])]),
  together(...PLACES.slice(0, 7 - k).map((x, i) => moveTo(`ren${k + 1 + i}`, { x }, 0.35))),
  show(`scene${k + 1}`),
  ...(k === 6 ? [show('wife')] : []),
  say(`10${k + 1}`),
  ...(k > 3 ? [say(`20${k + 1}`)] : []),
];
const whole = (k: number): Step[] => [
  effect('snap'),
  hide(`scene${k}`),
  show(`scene${k}_answer`),
  bump(`scene${k}_answer`),
];

export default {
  total: 70,
  opening: [say('101')],
  fixes: [
    { on: 'scene1_da', do: 'slide', along: 'up', way: 26, id: '1', runs: [...whole(1), ...served(1)] },
    { on: 'scene2_dan_top', do: 'slide', along: 'up', way: 20, unless: ['yang'], done: 'tian', runs: [effect('snap')] },
    {
      on: 'scene2_dan_bottom',
      do: 'slide',
      along: 'down',
      way: 20,
      unless: ['tian'],
      done: 'yang',
      runs: [effect('snap')],
    },
    {
      on: 'scene2_dan_top',
      do: 'slide',
      along: 'up',
      way: 20,
      needs: ['yang'],
      id: '2',
      runs: [...whole(2), ...served(2)],
    },
    {
      on: 'scene2_dan_bottom',
      do: 'slide',
      along: 'down',
      way: 20,
      needs: ['tian'],
      id: '2',
      runs: [...whole(2), ...served(2)],
    },
    { on: 'scene3_tian', do: 'slide', along: 'down', way: 26, id: '3', runs: [...whole(3), ...served(3)] },
    { on: 'scene4_ba', do: 'slide', along: 'up', way: 26, id: '4', runs: [...whole(4), ...served(4)] },
    { on: 'door_close', needs: ['4'], uses: true, runs: [effect('door'), swap('door_close', ['door_open', 'toilet'])] },
    {
      on: 'toilet',
      do: 'drop',
      onto: 'front',
      id: '5',
      runs: [effect('splash'), hide('toilet'), ...served(5), swap('door_open', 'door_close')],
    },
    {
      on: 'book',
      do: 'drop',
      onto: 'waimaiyuan_box',
      needs: ['5'],
      id: '6',
      runs: [effect('page'), hide('book'), ...served(6)],
    },
    { on: 'pocket_box', do: 'up', way: 30, needs: ['6'], id: '7', runs: [effect('phone'), mend('pocket_box')] },
  ],
  // He leaves as the others do, only faster.
  closing: [
    show('secret'),
    bump('secret'),
    say('307'),
    say('407'),
    hide('secret'),
    aside(effect('steps'), moveTo('ren7', { x: 600 }, 1.1)),
  ],
} satisfies FixSceneOptions;
