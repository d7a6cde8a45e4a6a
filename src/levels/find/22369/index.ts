import {
  effect,
  type FindOptions,
  hide,
  moveBy,
  moveTo,
  pause,
  remark,
  shake,
  show,
} from '../../../common/find/index.ts';

const LEFT_OVER = [1, 2, 3, 4, 5, 6, 7, 11, 12].map((id) => `thing${id}`);

/** Notes tell nothing: what counts is what she did. What is too heavy today was light yesterday, and yesterday is in the mirror. The phone has tomorrow's answer, and so has the mirror. */
export default {
  rules: [
    { on: 'carton', again: true, runs: [shake('carton'), remark('heavy')] },
    { on: 'carton', do: 'pull', way: 20, again: true, runs: [shake('carton'), remark('heavy')] },
    {
      on: 'smoveNode',
      do: 'pull',
      way: 30,
      uses: true,
      bares: 11,
      runs: [effect('swoosh'), moveBy('smoveNode', { x: -60 }, 0.3), hide(['smoveNode', 'carton'], 0.2)],
    },
    {
      on: 'thrown',
      uses: true,
      done: 'tidy',
      runs: [effect('cloth'), remark('lighter'), hide('thrown', 0.2), moveTo('thing1', { scale: 0.5 }, 0.4)],
    },
    // Set yesterday, it rings today.
    {
      on: 'set',
      uses: true,
      bares: 4,
      runs: [effect('tick'), remark('set'), hide('set', 0.3), effect('alarm')],
    },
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
  needs: { 3: ['tidy'] },
  also: { today: '9' },
  // She pushes it all on. Over there it is Monday.
  closing: [
    effect('swoosh'),
    hide([...LEFT_OVER, 'sunday', 'today', 'yesterday', 'saturday', 'praise', 'cake', 'carton', 'toothbrush']),
  ],
} satisfies FindOptions;
