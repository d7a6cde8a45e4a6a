import { cutTo, effect, hide, moveTo, remark, say, show, type TokenOptions } from '../../../common/drag/index.ts';

const SOUNDS = {
  1: 'camera',
  2: 'swoosh',
  3: 'page',
  4: 'horse',
  5: 'bonk',
  6: 'till',
  7: 'coin',
  8: 'zap',
  9: 'jasmine',
  10: 'snap',
  11: 'click',
  12: 'spray',
  13: 'phone',
  14: 'saw',
  15: 'cloth',
} as const;

export default {
  /**
   * What is new wants a signal, and the only one for miles around has it. Who orders pays by code, and a soy mill wants a stove without smoke.
   * Nobody changes what somebody stands on or wears.
   */
  needs: { 1: ['net'], 2: ['net'], 3: ['net'], 8: ['net'], 11: ['net'], 13: [11], 14: [6], 9: [13], 7: [13], 4: [5] },
  rules: [
    {
      on: 'far',
      do: 'drop',
      onto: 'ridge',
      uses: true,
      done: 'net',
      runs: [
        hide('rival'),
        show('mast'),
        moveTo('far', { x: 128, y: 190, scale: 1.1 }, 0.3, 'backOut'),
        effect('zap'),
        say('net'),
      ],
    },
    { on: 'far', do: 'drop', again: true, runs: [remark('low')] },
    { on: 'far', again: true, runs: [remark('full')] },
  ],
  closing: [effect('snap'), cutTo('feast'), say('foe')],
  runs: Object.fromEntries(Object.entries(SOUNDS).map(([id, sound]) => [id, [effect(sound)]])),
} satisfies TokenOptions;
