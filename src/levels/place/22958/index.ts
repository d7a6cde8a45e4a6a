import {
  collapses,
  cutTo,
  effect,
  hide,
  moveTo,
  type Placed,
  type PlaceListOptions,
  pause,
  type Step,
  say,
  shake,
  show,
  swap,
  works,
} from '../../../common/place/index.ts';
import { naming } from '../../../common/telling/Cue.ts';

const site = (needs: string[], more: Omit<Placed, 'onto' | 'needs'> = {}): Placed => ({ onto: 'site', needs, ...more });
/** Whoever makes a noise is asked louder. */
const noise = (tool: string, sound: string, scale: number): Omit<Placed, 'onto' | 'needs'> => ({
  first: works(tool, sound),
  runs: [moveTo('asks', { scale: scale * 1.22 }, 0.25), shake('asks')],
});
const HUT = ['1', '21', '22', '23', '24', '25', '26', '28', '32', '33'];
/** The ribbon is tied to the railing and held from the steps. */
const PORCH = ['34', '36'];
const falls = collapses([...HUT, ...PORCH, '37', 'snipped'], ['man']);

/** The bush gets tidier while he builds; somebody has the scissors. */
const trims = (from: string, to: string): Step[] => [effect('cut'), swap(from, to)];

/** What he has just built makes her ask the next question, and that tells what has to come next. */
const asks = (from: string, to: string): Step[] => [swap(from, to), shake(to)];

/** Nobody sees the hut any more: so she comes, and asks from the bush beside us, each time about what is still missing. */
const NEARER = { 37: 'sees', 32: 'gone', 33: 'enters', 34: 'knocks', 36: 'steps', 38: 'again' } as const;
const comes = naming(
  Object.values(NEARER).map((name) => ({ kind: 'node', name })),
  (performer, scope, next) => {
    const map = performer.find('imgNode');
    const missing = Object.entries(NEARER).find(([id]) => !map?.child(id)?.active);
    const watcher = map?.child('watcher');
    for (const name of Object.values(NEARER)) {
      const question = map?.child(name);
      if (question) question.active = name === missing?.[1];
    }
    if (watcher) watcher.active = missing?.[1] !== 'sees';
    if (missing) shake(missing[1])(performer, scope, next);
    else next();
  },
);

/**
 * One quiet afternoon, seen from the bush in which his wife sits and trims her peephole. What she asks tells what comes next.
 * Without wood the hut falls, without leaves she finds him; the ribbon tells.
 */
export default {
  items: {
    1: site([], noise('shovel', 'hammer', 1.08)),
    21: site(['1'], noise('pickaxe', 'hammer', 1.16)),
    22: site(['21'], noise('pestal', 'knock', 1.24)),
    23: site(['22'], { runs: asks('asks', 'peeks') }),
    24: site(['23'], { runs: [...trims('leaves0', 'leaves1'), ...asks('peeks', 'wobbles')] }),
    25: site(['24'], { first: works('nail', 'hammer'), runs: asks('wobbles', 'hears') }),
    // The felt first: a roof keeps out rain, but no question.
    26: site(['28'], { runs: asks('rains', 'sees') }),
    // Whoever lives in felt hears no questions; a window before it would let them in.
    28: site(['25'], { runs: asks('hears', 'rains') }),
    32: site(['26'], { runs: [comes] }),
    33: site(['26'], { runs: [comes] }),
    34: site(['33'], { runs: [comes] }),
    36: { onto: 'site', needs: ['33'], runs: [...trims('leaves1', 'leaves2'), comes] },
    37: site(['26'], { runs: [comes] }),
    38: {
      onto: 'site',
      needs: ['23'],
      runs: [
        hide([...Object.values(NEARER), 'watcher']),
        show('cutting', 0.2),
        effect('cut'),
        swap('38', 'snipped'),
        pause(0.4),
        hide('cutting', 0.2),
      ],
      judges: [
        [HUT, falls],
        [PORCH, falls, 'untied'],
        [['37'], [pause(0.4), effect('gasp'), show('woman', 0.2), say('115')]],
      ],
    },
  },
  closing: [cutTo('found'), pause(0.5)],
} satisfies PlaceListOptions;
