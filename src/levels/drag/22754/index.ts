import { effect, hide, moveTo, type PileOptions, remark, show } from '../../../common/drag/index.ts';

/** Everybody lies in somebody else's bed; three penguins do not mind whose. */
export default {
  deals: 'open',
  outside: -404,
  dis: 72,
  /** The one thing that an elephant fears sits at the foot of the bed; and who has a mirror waits until the mud next door has stopped splashing. */
  needs: { 4: ['mouse'], 7: [5], 12: [11] },
  /** Fourteen are seen; the fifteenth sits in somebody's pouch. */
  opening: [hide('bg/7')],
  runs: { 5: [show('bg/7'), effect('pop'), moveTo('bg/7', { x: 92, y: -404 }, 0.5)] },
  rules: [
    {
      on: 'mouse',
      done: 'mouse',
      uses: true,
      runs: [effect('squeal'), remark('mouse'), moveTo('mouse', { x: 262, y: -204, scale: 0.8 }, 0.5)],
    },
  ],
  closing: [effect('sneak'), hide(['root0/1/picture', 'root0/2/picture']), show('neck', 0.2)],
} satisfies PileOptions;
