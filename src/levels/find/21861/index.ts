import { effect, type FindOptions, hide, moveBy, show } from '../../../common/find/index.ts';

/** What is pulled out was somebody's furniture: in the corner of the jaw lives the dentist whom everybody has missed since Tuesday. */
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
  ],
  closing: [effect('twinkle'), hide(['dentist', 'bird', 'yizi']), show('home', 0.2)],
} satisfies FindOptions;
