import { effect, type FindOptions, hide, pause, show } from '../../../common/find/index.ts';

/** Yesterday's parcel hides a table with one leg; the phone has tomorrow's answer. */
export default {
  rules: [
    {
      on: 'smoveNode',
      do: 'right',
      way: 60,
      uses: true,
      bares: 11,
      runs: [effect('swoosh'), hide('smoveNode')],
    },
    { on: 'touchPhoneShowNode', again: true, runs: [show('phoneView')] },
    {
      on: 'smovePhoneNode',
      do: 'up',
      way: 60,
      find: '12',
      runs: [effect('message'), show('answer'), pause(1.4), hide('phoneView')],
    },
    {
      on: 'btnClick_phoneShow',
      find: '12',
      runs: [effect('message'), show('answer'), pause(1.4), hide('phoneView')],
    },
    { on: 'phoneView', again: true, runs: [hide('phoneView')] },
  ],
} satisfies FindOptions;
