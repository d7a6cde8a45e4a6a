import {
  aside,
  bump,
  change,
  cutTo,
  effect,
  hide,
  moveBy,
  type PlaceListOptions,
  pause,
  type Rule,
  remark,
  type Step,
  say,
  show,
  swap,
  wear,
} from '../../../common/place/index.ts';

/** Whoever gives up turns round and goes, and his back tells the end of the story. */
const leaves = (who: number, way: number) =>
  aside(effect('steps'), swap(`node_${who}`, `back${who}`), moveBy(`back${who}`, { x: way }, 1.1), hide(`back${who}`));
/** There is a queue: who gives up makes room for the next one, who clears his throat at once. */
const comes =
  (who: string): Step =>
  (performer, scope, next) => {
    const man = performer.find(who);
    if (!man || man.data.away) return next();
    man.active = true;
    remark(who)(performer, scope, next);
  };
const next = (who: number) => aside(pause(0.9), comes(`node_${who}`));
/** He has seen enough before it is his turn. */
const staysAway = (who: number) =>
  change(`node_${who}`, (man) => {
    man.data.away = true;
  });
const brought = (on: string, onto: string, runs: Rule['runs'], more: Partial<Rule> = {}): Rule =>
  ({ on, do: 'drop', onto, done: on, steady: true, uses: true, runs, ...more }) as Rule;

/** All she wants is to finish her milk tea: everything that helps lies about. */
export default {
  items: {},
  rules: [
    brought('p1', 'nv', [swap('p1', 'son'), effect('pop'), say('1'), leaves(1, -520), next(2)]),
    { on: 'btn', done: 'bag', uses: true, runs: [effect('zip'), bump('btn'), show('p2', 0.2)] },
    brought('p2', 'nv', [hide('p2'), wear('nv', '2', 1), effect('cloth'), say('2'), leaves(2, -520)], {
      needs: ['bag'],
      seen: ['node_2'],
    }),
    brought('p2', 'nv', [hide('p2'), wear('nv', '2', 1), effect('cloth'), say('2'), staysAway(2)], { needs: ['bag'] }),
    { on: 'btn5', done: 'phone', uses: true, runs: [effect('phone'), say('mum'), leaves(3, -520)] },
    brought('p4', 'nv', [hide('p4'), wear('nv', '4', 1), effect('squeal'), say('4'), leaves(4, 520), next(5)], {
      // It is his.
      needs: ['p1'],
    }),
    brought('p7', 'ground', [swap('p7', 'doves'), effect('bird'), say('7'), leaves(5, 520)], { seen: ['node_5'] }),
    brought('p7', 'ground', [swap('p7', 'doves'), effect('bird'), say('7'), staysAway(5)]),
    brought('p8', 'node_6', [hide('p8'), say('8'), leaves(6, 520)]),
    brought('p9', 'rider', [hide('p9'), effect('bolt'), remark('9'), moveBy('rider', { x: -420 }, 1.2), hide('rider')]),
    brought('p3', 'son', [hide('p3'), effect('eat'), say('3')], { needs: ['p1'], locked: true }),
  ],
  // Whoever hears the first one listens to the others, too.
  opening: [remark('node_1')],
  closing: [show('last', 0.2), say('paint'), cutTo('stuck')],
} satisfies PlaceListOptions;
