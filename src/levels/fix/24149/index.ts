import { bump, cutTo, effect, type FixSceneOptions, hide, mend, show, swap } from '../../../common/fix/index.ts';

/** One patient keeps the others ill: he sings. Whatever should stop him gives him a new idea, but for a song that he does not know. */
export default {
  total: 70,
  riddle: true,
  fixes: [
    {
      on: 'book1',
      do: 'drop',
      onto: 'book1_box',
      needs: ['3'],
      id: '1',
      runs: [hide('book1'), mend('book1_box', 'book1_stay')],
    },
    {
      on: 'cloth2',
      do: 'drop',
      onto: 'cloth2_box',
      id: '2',
      runs: [hide('cloth2'), mend('cloth2_box', 'cloth2_stay')],
    },
    {
      on: 'mp3',
      do: 'drop',
      onto: 'mp3_box',
      id: '3',
      runs: [hide('mp3'), mend('mp3_box', 'mp3_stay'), swap('mouth', 'pursed')],
    },
    {
      on: 'hammer4',
      do: 'drop',
      onto: 'hammer4_box',
      needs: ['3'],
      id: '4',
      runs: [effect('glass'), hide('hammer4'), mend('hammer4_box', 'hammer4_stay', 'rings')],
    },
    {
      on: 'lip5',
      do: 'drop',
      onto: 'lip5_box',
      needs: ['3'],
      id: '5',
      runs: [effect('breeze'), hide('lip5'), mend('lip5_stay')],
    },
    { on: 'pad6', do: 'drop', onto: 'pad6_box', id: '6', runs: [hide('pad6'), mend('pad6_box', 'pad6_stay')] },
    {
      on: 'cup7',
      do: 'drop',
      onto: 'water7_box',
      runs: [effect('pour'), hide('cup7'), mend('water7_box', 'water7_stay'), show('water7'), bump('water7')],
    },
    { on: 'water7', do: 'drop', onto: 'toilet', id: '7', runs: [effect('splash'), hide('water7'), bump('toilet')] },
  ],
  closing: [effect('page'), cutTo('room', 0.3)],
} satisfies FixSceneOptions;
