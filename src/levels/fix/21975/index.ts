import {
  cutTo,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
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
/** With each thing put away the boss across the lane lifts her bowl a little higher. */
const sip = moveBy('bowl', { y: 4 }, 0.2);
/** What goes under the gown is gone, and the gown a little stouter. */
const swallow = [effect('cloth'), moveTo('gown', { scaleX: 1.06 }, 0.1), moveTo('gown', { scaleX: 1 }, 0.2)] as const;

/** Into the skirt in silk, out of it in an apron. */
const changed = (who: keyof typeof staff, x: number): Fix => ({
  on: who,
  do: 'drop',
  onto: 'gown',
  id: staff[who],
  uses: true,
  runs: [hide(who), ...swallow, pause(0.3), wear(who, 'whole', 1), show(who), moveTo(who, { x, y: -390 }, 0.5), sip],
});

/** Anybody with free hands takes it, once there is work to be done and nobody is dressed for a ball. */
const handed = (tool: string, id: string): readonly Fix[] =>
  names.map((who) => ({
    on: tool,
    do: 'drop',
    onto: who,
    id,
    done: `busy ${who}`,
    unless: [`busy ${who}`],
    needs: [staff[who]],
    runs: [hide(tool), wear(who, tool, 1), sip],
  }));

/** Twelve things can be put away; ten are enough for her, whichever is left. */
export default {
  total: 100,
  opening: [say('101')],
  judged: ['lost8', 'lost7', 'lost6'],
  fixes: [
    changed('nan1', -300),
    changed('nv1', -180),
    changed('nv2', 186),
    ...handed('broom', '4'),
    ...handed('mop', '5'),
    { on: 'spill', wipe: true, id: '6', runs: [effect('spray'), sip] },
    {
      on: 'item_toilet',
      do: 'double',
      // He has to hide where they change.
      needs: ['1', '11', '2'],
      id: '7',
      runs: [
        effect('knock'),
        swap('item_toilet', ['toilet2', 'ma']),
        pause(0.5),
        moveTo('ma', { x: 40, y: -200 }, 0.7),
        hide(['ma', 'toilet2']),
        ...swallow,
        show(['item_toilet', 'stowed', 'shoes']),
        sip,
      ],
    },
    { on: 'item_12', runs: [effect('camera'), show('album')] },
    { on: 'touch_5', id: '8', runs: [effect('tick'), hide(['album', 'item_12']), sip] },
    { on: 'month', do: 'left', id: '9' },
    // What hides a blemish hides a kiss.
    {
      on: 'pot',
      do: 'drop',
      onto: 'nan1',
      needs: ['1'],
      id: '13',
      runs: [effect('spray'), hide('pot'), wear('nan1', 'kiss', 1), sip],
    },
    {
      on: 'flags',
      do: 'down',
      id: '12',
      runs: [moveTo('flags', { y: -200, scale: 0.3 }, 0.3), swap('flags', 'heap'), ...swallow, sip],
    },
    { on: 'sweets', do: 'drop', onto: 'gown', partOf: '3', runs: [hide('sweets'), ...swallow] },
    { on: 'cake', do: 'drop', onto: 'gown', partOf: '3', runs: [hide('cake'), ...swallow] },
    {
      on: 'touch1',
      id: '10',
      judges: true,
      // To the far wall and back: she misses nothing.
      runs: [
        hide(['touch1', 'bowl', 'eater']),
        effect('doorbell'),
        show('nvzhu'),
        moveBy('nvzhu', { x: -830 }, 1),
        moveTo('nvzhu', { scaleX: -1 }, 0),
        moveBy('nvzhu', { x: 556 }, 1),
        moveTo('nvzhu', { scaleX: 1 }, 0),
        pause(0.2),
      ],
    },
  ],
  closing: [effect('cloth'), cutTo('saturday')],
} satisfies FixSceneOptions;
