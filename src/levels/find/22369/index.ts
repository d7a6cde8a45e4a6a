import { comesOff, effect, type FindOptions, hide, pause, show } from '../../../common/find/index.ts';

const LEFT_OVER = [1, 2, 3, 4, 5, 6, 7, 11, 12].map((id) => `thing${id}`);

/** A parcel hides a table with one leg; the phone has tomorrow's answer, and so has the mirror. */
export default {
  rules: [
    comesOff('smoveNode', { bares: 11 }),
    { on: 'touchPhoneShowNode', again: true, runs: [show('phoneView')] },
    {
      on: 'smovePhoneNode',
      do: 'up',
      way: 60,
      find: '12',
      runs: [effect('message'), hide('btnClick_phoneShow'), show('answer'), pause(1.4), hide('phoneView')],
    },
    {
      on: 'btnClick_phoneShow',
      find: '12',
      runs: [effect('message'), hide('btnClick_phoneShow'), show('answer'), pause(1.4), hide('phoneView')],
    },
    // Read again, a tap anywhere puts it away.
    { on: 'smovePhoneNode', needs: ['12'], again: true, runs: [hide('phoneView')] },
    { on: 'phoneView', again: true, runs: [hide('phoneView')] },
  ],
  also: { today: '9' },
  // She pushes it all on. Over there it is Monday.
  closing: [effect('swoosh'), hide([...LEFT_OVER, 'today', 'yesterday', 'saturday', 'praise', 'cake'])],
} satisfies FindOptions;
