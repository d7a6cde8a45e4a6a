import {
  bump,
  effect,
  type FindOptions,
  hide,
  hit,
  moveBy,
  moveTo,
  pause,
  remark,
  shake,
  show,
  together,
} from '../../../common/find/index.ts';

const UPSTAIRS = ['girl', 'boy', 'granddad', 'auntie', 'angler', 'eater', 'barber', 'client', 'gardener'];
const ON_STRINGS = [
  'shuttle',
  'fallen',
  'plate',
  'chopsticks',
  'rod',
  'leash',
  'crane',
  'hook',
  'noodles',
  'hose',
  'shears',
  'hung',
  'dog',
  'bag',
  'cat',
  'leg',
  'student',
  'satchel',
  'rider',
  'parcel',
  'thing8',
];

/** Nobody comes down: what is stuck between the floors has to be helped along its string, and the only one in the street serves. */
export default {
  // The dog walks for what falls from the long chopsticks.
  needs: { 1: ['7'] },
  does: {
    7: [show('leg'), moveTo('leg', { x: -46, y: -292, angle: 40 }, 0.5), bump('dog')],
    // It runs off with the leg, and an empty hook is left behind.
    1: [show('hook'), together(moveBy('dog', { x: 468 }, 0.9), moveBy('leg', { x: 468, y: 20 }, 0.9))],
  },
  rules: [
    // Whose arm is long enough? One pair of chopsticks is.
    { on: 'parcel', again: true, runs: [remark('parcel')] },
    {
      on: 'parcel',
      do: 'drop',
      onto: '7_touchShowNode',
      find: '8',
      uses: true,
      runs: [effect('pop'), hide('parcel')],
    },
    // His own lunch hangs there to cool.
    { on: 'noodles', again: true, runs: [remark('noodles')] },
    { on: 'noodles', do: 'drop', onto: 'rider', again: true, runs: [remark('noodles@rider')] },
    // It has fallen down, and only one of them all is downstairs.
    { on: 'fallen', again: true, runs: [remark('fallen')] },
    {
      on: 'fallen',
      do: 'drop',
      onto: 'rider',
      hit: hit.finger,
      find: '6',
      uses: true,
      runs: [effect('boing'), hide('fallen'), show('shuttle')],
    },
    // The bag goes home without him, as soon as a hook is free.
    { on: 'satchel', again: true, runs: [remark('satchel')] },
    {
      on: 'satchel',
      do: 'drop',
      onto: 'hook',
      hit: hit.within(110),
      find: '9',
      uses: true,
      runs: [hide(['satchel', 'hook', 'leash']), show('bag'), effect('swoosh')],
    },
    // One knock is the wind, two are a mistake.
    { on: '11_touchShowNode', nth: 1, uses: false, runs: [effect('knock'), shake('knocker'), remark('once')] },
    { on: '11_touchShowNode', nth: 2, uses: false, runs: [effect('knock'), shake('knocker'), remark('twice')] },
    { on: '11_touchShowNode', find: '11', runs: [effect('knock'), shake('knocker')] },
    // He cannot reach her from up there.
    {
      on: '3_touchShowNode',
      do: 'down',
      way: 30,
      find: '3',
      runs: [moveBy('shears', { y: -46 }, 0.3), effect('twinkle')],
    },
    { on: '3_touchShowNode', again: true, unless: ['3'], runs: [shake('shears'), remark('high')] },
    { on: 'client', again: true, unless: ['3'], runs: [remark('high')] },
    // The post stands still in calm air.
    {
      on: '5_touchShowNode',
      do: 'pull',
      way: 40,
      find: '5',
      runs: [effect('swoosh'), moveBy('letters', { x: 46 }, 0.5)],
    },
    { on: '5_touchShowNode', again: true, unless: ['5'], runs: [remark('calm')] },
    {
      on: '102_touchShowNode',
      do: 'slide',
      along: 'right',
      way: 50,
      bares: 2,
      runs: [hide(['node_window_close', '102_touchShowNode']), show('node_window_open')],
    },
    {
      on: '101_touchShowNode',
      do: 'slide',
      along: 'up',
      way: 50,
      bares: 4,
      runs: [hide(['node_laji_close', '101_touchShowNode']), show('node_laji_open')],
    },
  ],
  also: {
    granddad: '7',
    auntie: '7',
    angler: '1',
    gardener: '10',
  },
  // Somebody rings downstairs: it is the lolly man.
  closing: [effect('doorbell'), pause(0.4), hide([...UPSTAIRS, ...ON_STRINGS, 'thing4'])],
} satisfies FindOptions;
