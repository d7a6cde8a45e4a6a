import { effect, type FindOptions, hide, moveBy, show } from '../../../common/find/index.ts';

/** Behind the patient's chair crouches the dentist whom everybody has missed since Tuesday. */
export default {
  rules: [
    {
      on: 'smoveNode',
      do: 'right',
      way: 60,
      uses: true,
      done: 'chair',
      runs: [hide('smoveNode'), effect('creak'), moveBy('yizi', { x: 170 }, 0.3), show('thing12')],
    },
  ],
  needs: { 12: ['chair'] },
} satisfies FindOptions;
