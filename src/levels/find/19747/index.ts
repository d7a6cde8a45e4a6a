import {
  bump,
  cutTo,
  effect,
  type FindOptions,
  hide,
  hit,
  moveBy,
  moveTo,
  remark,
  shake,
  show,
  wear,
} from '../../../common/find/index.ts';

const STANDING = [1, 2, 3, 4, 5, 6, 7, 8, 9, 11, 12];
/** Whoever has been comforted lets go of what he held. */
const calm = (id: number) => wear(`p${id}`, 'whole', 1);

/** Three of them hold what would make a noise, and let go only when that is quiet: what the others held helps. */
export default {
  rules: [
    // The cicada sings as long as it is day.
    {
      on: 'san',
      do: 'drop',
      onto: 'cicada',
      hit: hit.within(140),
      uses: true,
      done: 'dark',
      runs: [moveTo('san', { x: -160, y: 96, angle: -8 }, 0.2), effect('cloth'), remark('dark')],
    },
    { on: 'san', again: true, runs: [shake('san'), remark('12?')] },
    // Rice glues a mouth shut, wool keeps a clock quiet.
    { on: 'zongzi', do: 'drop', onto: 'pup', uses: true, find: '11', runs: [effect('eat'), hide('zongzi')] },
    { on: '11_touchShowNode', again: true, unless: ['11'], runs: [shake('p11'), remark('11?')] },
    { on: 'socks', do: 'drop', onto: '7_touchShowNode', uses: true, find: '7', runs: [effect('cloth'), hide('socks')] },
    { on: '7_touchShowNode', again: true, unless: ['7'], runs: [shake('p7'), remark('7?')] },
  ],
  needs: { 1: ['dark'], 12: ['dark'] },
  does: {
    ...Object.fromEntries(STANDING.map((id) => [id, [calm(id)]])),
    6: [calm(6), moveBy('bicycle', { y: -150 }, 0.3)],
    3: [calm(3), show('zongzi'), bump('zongzi')],
    11: [calm(11)],
    10: [hide('handstand'), show(['p10', 'socks']), bump('socks')],
  },
  // The exam is over, and everybody has the same question.
  closing: [effect('door'), cutTo('over')],
} satisfies FindOptions;
