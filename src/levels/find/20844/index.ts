import {
  comesOff,
  effect,
  type FindOptions,
  hide,
  hit,
  look,
  pause,
  remark,
  show,
  wear,
} from '../../../common/find/index.ts';

/** All that one can see through at a glance, or under a quilt. */
const SHAMS = ['1', '2', '3', '4', '5', '6', '7', '8', '9', '10', '12'];

/**
 * Whoever is seen through is well at once. The last one is cured by light, and the only thing that brings it round the
 * corner is the silver lid: so it comes off what was never breakfast.
 */
export default {
  takes: true,
  // An excuse holds as long as the one it leans on.
  needs: { 4: ['6'], 7: ['5'], 9: ['1'], 12: ['1'] },
  rules: [
    // What looks like measles is eaten with chips, and what looks like plaster comes off a roll.
    { on: 'fries', do: 'drop', onto: '3_touchShowNode', uses: true, find: '3', runs: [effect('eat'), hide('fries')] },
    { on: 'fries', again: true, runs: [remark('fries')] },
    { on: '3_touchShowNode', again: true, unless: ['3'], runs: [remark('3?')] },
    { on: '2_touchShowNode', do: 'pull', way: 40, find: '2', runs: [effect('rip')] },
    { on: '2_touchShowNode', again: true, unless: ['2'], runs: [remark('2?')] },
    comesOff('lianzi', { bares: 11 }),
    comesOff('beizi', { bares: 8 }),
    {
      on: 'lid',
      do: 'drop',
      onto: 'thing11',
      hit: hit.within(190),
      needs: SHAMS,
      locked: true,
      find: '11',
      runs: [effect('twinkle'), hide('lid'), show(['flash', 'exam'], 0.15)],
    },
    { on: 'lid', again: true, runs: [remark('lid')] },
    { on: '11_touchShowNode', again: true, unless: ['11'], runs: [remark('dark')] },
  ],
  does: {
    [SHAMS.join('+')]: [pause(2), look('lianzi'), remark('left')],
    2: [hide('frame')],
    '1+9+12': [wear('girl', 'whole', 1)],
    '2+3': [wear('boy', 'whole', 1)],
    '4+6+7': [wear('guo', 'whole', 1)],
  },
  closing: [
    effect('tada'),
    hide(['lid', 'flash', 'exam', 'fever', 'trolley', 'bones', 'doctor', 'guo']),
    wear('girl', 'whole', 2),
    wear('boy', 'whole', 2),
  ],
} satisfies FindOptions;
