import {
  effect,
  type FindOptions,
  hide,
  hit,
  LENS,
  looksAt,
  pause,
  remark,
  shake,
  show,
} from '../../../common/find/index.ts';

/**
 * The smallest case of his life: everything but one leaf lies under the lens. The grain that was missing is a wedding cake,
 * and is not taken back: whoever comes to a wedding brings one more.
 */
const lifted = { needs: ['lifted'] };
/** What looks like the next station of the trail, and is none: a burnt bridge, a square with two holes, salt. */
const MISTAKEN = ['match', 'snout', 'salt'];
/** The grain has left a trail: from the rut over the bridge to the ferry, and on to the square. */
const TRAIL: Readonly<Record<string, readonly string[]>> = { 4: ['1'], 5: ['4'], 8: ['5'], 2: ['8'] };

export default {
  rules: [
    { on: 'cloth', uses: true, done: 'lifted', runs: [effect('cloth'), hide('cloth'), show('9_touchShowNode2')] },
    ...looksAt([9]).map((rule) => ({ ...rule, ...lifted })),
    ...looksAt([1, 2, 3, 4, 5, 7, 8, 10, 12]).map((rule) => ({
      ...rule,
      ...(rule.find && { needs: TRAIL[rule.find] ?? [] }),
    })),
    ...MISTAKEN.map((onto) => ({
      on: LENS,
      do: 'drop' as const,
      onto,
      hit: hit.anchor,
      rests: true,
      steady: true,
      again: true,
      runs: [remark(onto)],
    })),
    // A wedding has a door: one comes with the invitation, and dressed.
    { on: '6_touchShowNode', again: true, unless: ['11'], runs: [shake('hall'), remark('invited')] },
    { on: '6_touchShowNode', again: true, unless: ['9'], runs: [shake('hall'), remark('dressed')] },
    { on: '6_touchShowNode', again: true, done: 'peeked', unless: ['6'], runs: [show('wedding')] },
    { on: 'sugar', again: true, runs: [remark('take'), pause(1.6), hide('wedding')] },
    {
      on: 'lump',
      do: 'drop',
      onto: 'hall',
      hit: hit.within(110),
      needs: ['peeked'],
      find: '6',
      uses: true,
      runs: [effect('applause'), hide('lump')],
    },
    { on: 'lump', again: true, runs: [remark('lump')] },
    { on: 'wedding', again: true, runs: [hide('wedding')] },
  ],
} satisfies FindOptions;
