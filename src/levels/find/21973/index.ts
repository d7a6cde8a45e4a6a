import { cutTo, effect, type FindOptions, hide, moveBy, remark, show } from '../../../common/find/index.ts';

/** Whoever has their luggage on the rocket sits down at a window. */
const boards = (who: string, seat: string, ...luggage: string[]) => [hide(who, 0.2), show([seat, ...luggage], 0.2)];

/** Whoever is called comes on board, and nobody is called by name: what would be missed up there, or be of no use. The rocket is pulled up to see what it stands on; the station's door rolls up like any other. */
export default {
  opening: [remark('call')],
  turns: [2, 11, 10, 8, 5, 7, 4, 12],
  takes: true,
  does: {
    1: [moveBy('rocket', { y: -90 }, 0.5)],
    2: boards('granny', 'in1', 'ropes'),
    3: boards('grandpa', 'in2'),
    4: [show('lampOn', 0.2)],
    5: boards('man', 'in3'),
    8: boards('girl', 'in4'),
    10: boards('rider', 'in5', 'bikeOn'),
    11: [show('roosterOn', 0.2)],
  },
  rules: [
    {
      on: '101',
      do: 'slide',
      along: 'up',
      way: 10,
      bares: 1,
      runs: [hide('101'), effect('plane'), moveBy('rocket', { y: 90 }, 1)],
    },
    {
      on: '109',
      do: 'slide',
      along: 'up',
      way: 10,
      bares: 9,
      runs: [effect('creak'), hide(['109', 'door'])],
    },
  ],
  closing: [cutTo('moonless')],
} satisfies FindOptions;
