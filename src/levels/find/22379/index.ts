/*
 * Turns the list of wishes into rules, so that the flats are found one at a time in the order of
 * `WISHES`. A flat answers only while its wish is seen: with a plain tap, or in the way that
 * `DOORS` lists for it. Finding it swaps the wish for the next one, which is what opens the next
 * flat. The first flat has no refusal, because its wish is there from the start.
 */
import {
  bump,
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  moveBy,
  remark,
  show,
  swap,
  wear,
} from '../../../common/find/index.ts';
import { TEMPTING, WISHES } from './wishes.ts';

/** Flats with a way of their own: a slot for coins, snow to be shaken up, a stone before the door, a wall to be rubbed. */
const DOORS: Readonly<Record<string, readonly FindRule[]>> = {
  8: [
    {
      on: 'coin',
      do: 'drop',
      onto: '8_touchShowNode',
      steady: true,
      seen: ['wish8'],
      uses: true,
      find: '8',
      runs: [hide('coin'), effect('coin'), bump('thing8')],
    },
    { on: '8_touchShowNode', seen: ['wish8'], again: true, unless: ['8'], runs: [remark('pig')] },
  ],
  10: [
    {
      on: '10_touchShowNode',
      do: 'pull',
      way: 80,
      sums: true,
      seen: ['wish10'],
      find: '10',
      runs: [effect('magic'), swap('thing10', 'snowing')],
    },
    { on: '10_touchShowNode', seen: ['wish10'], again: true, unless: ['10'], runs: [remark('still')] },
  ],
  4: [
    { on: '4_touchShowNode', seen: ['wish4'], needs: ['stone'], find: '4' },
    { on: '4_touchShowNode', seen: ['wish4'], again: true, unless: ['stone'], runs: [remark('blocked')] },
  ],
  7: [
    {
      on: '7_touchShowNode',
      do: 'pull',
      way: 100,
      sums: true,
      seen: ['wish7'],
      find: '7',
      runs: [effect('magic')],
    },
    { on: '7_touchShowNode', seen: ['wish7'], again: true, runs: [remark('lamp')] },
  ],
};

/** A flat is viewed when it is what he wants now; before that it is told why not. */
const viewed = ([id]: (typeof WISHES)[number], place: number): FindRule[] => [
  ...(DOORS[id] ?? [{ on: `${id}_touchShowNode`, seen: [`wish${id}`], find: id }]),
  ...(place ? [{ on: `${id}_touchShowNode`, again: true, unless: [id], runs: [remark(`no${id}`)] }] : []),
];
/**
 * For 0 this is `wish12`, the second entry. The last entry has no successor and would give
 * `wishundefined`, so `does` leaves it out with `slice(0, -1)`.
 */
const next = (i: number) => `wish${WISHES[i + 1]?.[0]}`;

/**
 * The stone has one rule for a tap and one for a pull, and the cupboard one for each direction.
 * Both rules of a pair set the same `done` and are barred by it, so the stone moves once and the
 * cupboard opens once. Flat 4 needs the `stone` that is set here. In `does`, 7 is written by hand
 * because the last wish has nothing to swap to: there the genie changes his look instead.
 */
export default {
  rules: [
    ...TEMPTING.map(
      ([wish, id, line]): FindRule => ({
        on: `${id}_touchShowNode`,
        seen: [`wish${wish}`],
        again: true,
        unless: [id],
        runs: [remark(line)],
      }),
    ),
    ...WISHES.flatMap(viewed),
    // Tapped or pulled off, whichever way.
    ...(['tap', 'pull'] as const).map(
      (how): FindRule => ({
        on: 'stone',
        do: how,
        done: 'stone',
        unless: ['stone'],
        uses: true,
        runs: [effect('drop'), moveBy('stone', { x: 56, y: -72 }, 0.25)],
      }),
    ),
    { on: 'coin', again: true, runs: [remark('coin')] },
    { on: 'genie', again: true, runs: [remark('genie')] },
    ...WISHES.map(
      ([id]): FindRule => ({
        on: 'genie',
        do: 'drop',
        onto: `${id}_touchShowNode`,
        hit: hit.boxes,
        steady: true,
        again: true,
        runs: [remark('carry')],
      }),
    ),
    { on: 'smoveNode', again: true, runs: [effect('knock'), remark('door')] },
    ...(['right', 'left'] as const).map((direction) => ({
      on: 'smoveNode',
      do: direction,
      way: 60,
      uses: true,
      done: 'open',
      unless: ['open'],
      runs: [hide('smoveNode'), show(['guizi2', 'thing7'])],
    })),
  ],
  does: {
    ...Object.fromEntries(WISHES.slice(0, -1).map(([id], i) => [id, [swap(`wish${id}`, next(i)), bump(next(i))]])),
    7: [wear('genie', 'whole', 1)],
  },
  closing: [cutTo('home'), effect('knock')],
} satisfies FindOptions;
