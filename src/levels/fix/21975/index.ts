import {
  bump,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  hit,
  moveBy,
  moveTo,
  pause,
  say,
  show,
  swap,
  wear,
} from '../../../common/fix/index.ts';

const staff = { nan1: '1', nv1: '11', nv2: '2' } as const;
const names = ['nan1', 'nv1', 'nv2'] as const;

/** Into the cubicle in silk, out of it in an apron. */
const changed = (who: keyof typeof staff, x: number): Fix => ({
  on: who,
  do: 'drop',
  onto: 'cubicle',
  hit: hit.finger,
  id: staff[who],
  uses: true,
  runs: [hide(who), effect('cloth'), pause(0.7), wear(who, 'whole', 1), show(who), moveTo(who, { x, y: -384 }, 0.5)],
});

/** Anybody with free hands takes it. */
const handed = (tool: string, id: string): readonly Fix[] =>
  names.map((who) => ({
    on: tool,
    do: 'drop',
    onto: who,
    id,
    done: `busy ${who}`,
    unless: [`busy ${who}`],
    runs: [hide(tool), wear(who, tool, 1)],
  }));

/** Eleven things can be put away; ten are enough for her, whichever is left. */
export default {
  total: 100,
  opening: [say('101')],
  judged: ['lost8', 'lost7', 'lost6'],
  fixes: [
    changed('nan1', -230),
    changed('nv1', -70),
    changed('nv2', 90),
    ...handed('broom', '4'),
    ...handed('mop', '5'),
    { on: 'spill', wipe: true, id: '6', runs: [effect('spray'), hide('pot')] },
    {
      on: 'item_toilet',
      do: 'double',
      id: '7',
      runs: [
        effect('knock'),
        swap('item_toilet', ['toilet2', 'ma']),
        pause(2.4),
        hide(['ma', 'toilet2'], 0.3),
        show('item_toilet'),
      ],
    },
    { on: 'item_12', runs: [effect('camera'), show('album')] },
    { on: 'touch_5', id: '8', runs: [effect('tick'), hide(['album', 'item_12'])] },
    { on: 'month', do: 'left', id: '9' },
    { on: 'flags', do: 'down', id: '12', runs: [effect('rip'), hide('flags', 0.3)] },
    { on: 'sweets', do: 'drop', onto: 'bin', partOf: '3', runs: [effect('pick'), hide('sweets')] },
    { on: 'cake', do: 'drop', onto: 'dummy', partOf: '3', runs: [effect('cloth'), hide('cake'), bump('dummy')] },
    {
      on: 'touch1',
      id: '10',
      judges: true,
      // To the far wall and back: she misses nothing.
      runs: [
        hide('touch1'),
        effect('doorbell'),
        show('nvzhu'),
        moveBy('nvzhu', { x: -830 }, 1),
        moveTo('nvzhu', { scaleX: -1 }, 0),
        moveBy('nvzhu', { x: 490 }, 1),
        moveTo('nvzhu', { scaleX: 1 }, 0),
        pause(0.2),
      ],
    },
  ],
  closing: [show('gift'), bump('gift'), pause(0.6), wear('nan1', 'whole', 2), wear('nv1', 'whole', 2)],
} satisfies FixSceneOptions;
