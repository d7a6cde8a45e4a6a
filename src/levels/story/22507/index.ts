import {
  bump,
  effect,
  hide,
  moveBy,
  type Rule,
  remark,
  type StoryOptions,
  say,
  show,
} from '../../../common/story/index.ts';

const bares = (id: number) => [hide(`move_1_${id}`, 0.2), show(`touch_1_${id}`)];
/** It goes aside whichever way it is pushed, or when it is insisted on; whoever guards it has to be dealt with first: `needs`. */
const baring = (id: number, ...needs: string[]): Rule[] => {
  const row = { on: `move_1_${id}`, uses: true, needs, done: `bared${id}`, runs: bares(id) };
  const insists = { ...row, needs: [], nth: 2 };
  return [
    { ...row, do: 'pull', way: 30 },
    ...(needs.length ? [row, { ...insists, do: 'pull', way: 30 } as const] : []),
    insists,
  ];
};
/** She thinks that time is up. */
const BANG = {
  done: 'bang',
  unless: ['bang'],
  runs: [hide(['balloon', 'touch_1_139']), effect('pop'), show(['touch_1_39', 'touch_1_239']), say('bang')],
};

/** Whoever says "don't" has something to hide, and names the very thing to do. Seven notes lie under something that is pushed aside. One girl keeps her eyes on her sleeve until a mask lies on them, one sleeps too well until she smells crisps, one holds her door until there is a bang, one her curtain until she is given a book; the telescope looks at somebody else's blackboard. */
export default {
  circles: true,
  scenes: {
    scene1: {
      clues: {
        touch_1_33_big: { id: '33', hides: 2 },
        ...Object.fromEntries([34, 35, 36, 37, 38, 39, 40, 41, 42].map((id) => [`touch_1_${id}`, String(id)])),
      },
      rules: [
        { on: 'touch_1_133', uses: true, done: 'open', runs: [effect('cloth'), hide('touch_1_133', 0.2)] },
        { on: 'touch_1_33', uses: true, needs: ['open'], runs: [show('touch_1_33_big')] },
        // Whoever pulls at what is seen in it has seen it.
        { on: 'touch_1_33_big', do: 'pull', follows: false, find: 'touch_1_33_big' },
        {
          on: 'touch_1_139',
          again: true,
          needs: ['bang'],
          done: 'opened',
          runs: [effect('creak'), hide('touch_1_139'), show(['touch_1_39', 'touch_1_239'])],
        },
        // Or somebody knocks twice.
        {
          on: 'touch_1_139',
          nth: 2,
          unless: ['bang'],
          done: 'bang',
          runs: [effect('creak'), hide('touch_1_139'), show(['touch_1_39', 'touch_1_239'])],
        },
        {
          on: 'touch_1_239',
          again: true,
          runs: [effect('creak'), hide(['touch_1_39', 'touch_1_239']), show('touch_1_139')],
        },
        ...[34, 35, 37].flatMap((id) => baring(id)),
        ...baring(40, 'lured'),
        ...baring(36, 'blind'),
        ...baring(41, 'awake'),
        // The umbrella has a point.
        { on: 'move_1_42', do: 'drop', onto: 'balloon', ...BANG },
        { on: 'balloon', do: 'drop', onto: 'move_1_42', uses: true, ...BANG },
        { on: 'balloon', do: 'drop', onto: 'touch_1_42', uses: true, ...BANG },
        { on: 'move_1_42', do: 'drop', steady: true, uses: true, done: 'bared42', runs: bares(42) },
        { on: 'move_1_42', nth: 2, uses: true, done: 'bared42', runs: bares(42) },
        ...[34, 35, 37, 42].map((id): Rule => ({ on: `move_1_${id}`, again: true, runs: [remark(`dont${id}`)] })),
        { on: 'maths', again: true, runs: [remark('maths')] },
        {
          on: 'maths',
          do: 'drop',
          onto: 'move_1_40',
          uses: true,
          done: 'lured',
          runs: [hide('maths'), effect('page'), bump('move_1_40'), say('lured')],
        },
        { on: 'mask', again: true, runs: [remark('mask')] },
        { on: 'crisps', again: true, runs: [remark('crisps')] },
        { on: 'balloon', nth: 2, uses: true, ...BANG },
        { on: 'balloon', again: true, runs: [remark('balloon')] },
        { on: 'balloon', do: 'drop', onto: 'touch_1_139', uses: true, ...BANG },
        {
          on: 'mask',
          do: 'drop',
          onto: 'first',
          uses: true,
          done: 'blind',
          runs: [hide('mask'), show('masked'), effect('slap'), say('blind')],
        },
        {
          on: 'crisps',
          do: 'drop',
          onto: 'move_1_41',
          uses: true,
          done: 'awake',
          runs: [hide('crisps'), show('munches'), effect('pop'), moveBy('move_1_41', { y: 10 }, 0.2), say('awake')],
        },
      ],
      to: 'night',
    },
    /** All notes go down to the sixth bed, and the warden stands before the switch. */
    night: { cut: true, enter: [effect('door')], to: 'won' },
  },
} satisfies StoryOptions;
