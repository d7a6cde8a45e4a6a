import { effect, type FindOptions, hide, moveBy, pause, remark, shake, show } from '../../../common/find/index.ts';

/**
 * Half of it is stuck, and only the crocodile can let it go: it waters at the mouth over a recipe, and opens wide to sing.
 * In the corner of the jaw lives the dentist whom everybody has missed since Tuesday; he still needs the light.
 */
export default {
  takes: true,
  rules: [
    {
      on: 'smoveNode',
      do: 'right',
      way: 60,
      uses: true,
      bares: 12,
      runs: [hide('smoveNode'), effect('creak'), moveBy('yizi', { x: 170 }, 0.3)],
    },
    { on: 'book', again: true, runs: [remark('book')] },
    {
      on: 'book',
      do: 'drop',
      onto: 'eye',
      uses: true,
      find: '6',
      runs: [effect('pour'), show('drool', 0.5), moveBy('thing5', { y: 14 }, 0.3), pause(0.8), hide('book', 0.2)],
    },
    { on: 'horn', again: true, runs: [remark('horn')] },
    {
      on: 'horn',
      do: 'drop',
      onto: 'bird',
      uses: true,
      find: '11',
      runs: [
        effect('horn'),
        show('song', 0.2),
        shake('thing8'),
        shake('thing10'),
        pause(1.6),
        hide(['song', 'horn', 'cord'], 0.3),
      ],
    },
  ],
  needs: { 3: ['6'], 5: ['6'], 8: ['11'], 10: ['11'], 4: ['12'] },
  closing: [effect('twinkle'), hide(['dentist', 'bird', 'yizi', 'drool']), show('home', 0.2)],
} satisfies FindOptions;
