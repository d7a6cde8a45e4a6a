import { effect, type FindOptions, hide, moveBy } from '../../../common/find/index.ts';

/** Behind the patient's chair crouches the dentist whom everybody has missed since Tuesday, and what he has been looking for. */
export default {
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
} satisfies FindOptions;
