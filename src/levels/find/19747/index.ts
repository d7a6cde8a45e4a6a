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
    // Something to chew that is no pencil, and something to cry into.
    { on: 'seeds', do: 'drop', onto: '4_touchShowNode', uses: true, find: '4', runs: [effect('eat'), hide('seeds')] },
    { on: '4_touchShowNode', again: true, unless: ['4'], runs: [shake('p4'), remark('4?')] },
    {
      on: 'dry',
      do: 'drop',
      onto: '12_touchShowNode',
      needs: ['dark'],
      uses: true,
      find: '12',
      runs: [effect('cloth'), hide('dry')],
    },
    { on: 'dry', again: true, runs: [shake('dry'), remark('towel')] },
    { on: '12_touchShowNode', again: true, unless: ['dark'], runs: [remark('12?')] },
    { on: '12_touchShowNode', again: true, unless: ['12'], runs: [shake('p12'), remark('cries')] },
    // The cicada sings as long as it is day.
    {
      on: 'san',
      do: 'drop',
      onto: 'cicada',
      hit: hit.within(190),
      uses: true,
      done: 'dark',
      runs: [moveTo('san', { x: -148, y: 156 }, 0.2), effect('cloth'), remark('dark')],
    },
    { on: 'san', again: true, runs: [shake('san'), remark('12?')] },
    // Rice glues a mouth shut, wool keeps a clock quiet.
    { on: 'zongzi', do: 'drop', onto: 'pup', uses: true, find: '11', runs: [effect('eat'), hide('zongzi')] },
    { on: '11_touchShowNode', again: true, unless: ['11'], runs: [shake('p11'), remark('11?')] },
    { on: 'socks', do: 'drop', onto: '7_touchShowNode', uses: true, find: '7', runs: [effect('cloth'), hide('socks')] },
    { on: '7_touchShowNode', again: true, unless: ['7'], runs: [shake('p7'), remark('7?')] },
  ],
  needs: { 1: ['dark'] },
  does: {
    ...Object.fromEntries(STANDING.map((id) => [id, [calm(id)]])),
    // Who no longer needs it hands it on.
    2: [calm(2), show('seeds'), bump('seeds')],
    5: [calm(5), hide('towel'), show('dry'), bump('dry')],
    6: [calm(6), moveBy('bicycle', { y: -150 }, 0.3)],
    3: [calm(3), show('zongzi'), bump('zongzi')],
    11: [calm(11)],
    10: [hide('handstand'), show(['p10', 'socks']), bump('socks')],
  },
  // The exam is over, and everybody has the same question.
  closing: [effect('door'), cutTo('over')],
} satisfies FindOptions;
