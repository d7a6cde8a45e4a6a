import { effect, type FindOptions, hide, pause, show } from '../../../common/find/index.ts';

/** The heap under the quilt is no person; the phone shows whom both have been writing to. */
export default {
  needs: { 8: ['bright'] },
  rules: [
    {
      on: 'smoveNode',
      do: 'up',
      way: 60,
      follows: true,
      uses: true,
      done: 'bright',
      runs: [effect('cloth'), hide('smoveNode', 0.2)],
    },
    { on: '19', uses: true, bares: 3, runs: [effect('cloth'), hide('19')] },
    { on: 'touchPhoneShowNode', again: true, runs: [show('phoneView')] },
    { on: 'chat', find: '12', runs: [pause(1), hide('phoneView')] },
    { on: 'phoneView', again: true, runs: [hide('phoneView')] },
  ],
} satisfies FindOptions;
