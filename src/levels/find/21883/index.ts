import { effect, type FindOptions, hide, pause, show } from '../../../common/find/index.ts';

const UPSTAIRS = ['girl', 'boy', 'granddad', 'auntie', 'angler', 'eater', 'barber', 'client', 'gardener', 'student'];
const ON_STRINGS = [
  'shuttle',
  'plate',
  'chopsticks',
  'rod',
  'leash',
  'crane',
  'noodles',
  'hose',
  'shears',
  'hung',
  'dog',
  'bag',
  'cat',
  'rider',
];

/** The blind slides to the right, the lid of the bin lifts: behind both of them the house goes on playing. */
export default {
  rules: [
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
    girl: '6',
    boy: '6',
    granddad: '7',
    auntie: '7',
    angler: '1',
    eater: '8',
    barber: '3',
    client: '3',
    gardener: '10',
    student: '9',
  },
  // Somebody rings downstairs: it is the lolly man.
  closing: [effect('doorbell'), pause(0.4), hide([...UPSTAIRS, ...ON_STRINGS, 'thing4'])],
} satisfies FindOptions;
