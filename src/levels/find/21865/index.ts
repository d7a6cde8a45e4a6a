import { aside, effect, type FindOptions, hide, pause, show } from '../../../common/find/index.ts';

const SLEEPERS = ['xuKe', 'chengNuo'];

/** Whatever is warm, lit or half chewed gives them away; the phone shows whom both have been writing to. */
export default {
  needs: { 8: ['bright'] },
  rules: [
    {
      on: 'smoveNode',
      do: 'pull',
      uses: true,
      done: 'bright',
      runs: [effect('cloth'), hide('smoveNode', 0.2), show('beam', 0.2)],
    },
    { on: '19', uses: true, bares: 3, runs: [effect('cloth'), hide('19')] },
    { on: 'touchPhoneShowNode', again: true, runs: [show('phoneView')] },
    { on: 'chat', find: '12', runs: [pause(1), hide('phoneView')] },
    { on: 'phoneView', again: true, runs: [hide('phoneView')] },
  ],
  also: { glow2: '1', cat: '9' },
  // Caught: the screen goes dark, for two seconds.
  does: { 1: [hide(['glow', 'glow2']), aside(pause(2), show(['glow', 'glow2']))] },
  closing: [
    effect('cloth'),
    hide(['quilt', 'glow', 'glow2', 'phone0', 'arm', ...SLEEPERS]),
    show(['pulled', 'awake1', 'awake2']),
  ],
} satisfies FindOptions;
