import {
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
  together,
  wear,
} from '../../../common/place/index.ts';
import { CLOUDS, STEP, WARNINGS } from './staging.ts';

/** With everything that she gets she stands one cloud higher. */
const rises: Step = (performer, scope, next) => {
  const cloud = CLOUDS.find((name) => !performer.find(name)?.active);
  if (cloud) show(cloud, 0.2)(performer, scope, () => {});
  moveBy('wmy', { y: STEP }, 0.35, 'backOut')(performer, scope, next);
};
/** The thing leaves the roof, is seen on her until its cloud is behind her, and the next cloud has a warning of its own. */
const hers = (id: number, got: Step, more: Partial<Rule> = {}): Rule => {
  const on = `p${id}`;
  const i = WARNINGS.findIndex(([thing]) => thing === on);
  const [before, after] = [WARNINGS[i - 1]?.[0], WARNINGS[i + 1]?.[0]];
  return {
    on,
    do: 'drop',
    onto: 'wmy',
    done: on,
    ...(before && { needs: [before] }),
    uses: true,
    runs: [hide([on, `warn_${on}`]), got, rises, after ? show(`warn_${after}`, 0.2) : [], say(String(id))].flat(),
    ...more,
  } as Rule;
};
/** What seems to help on a cloud, too, and for how long. */
const tempts = (thing: string, cloud: string, ...runs: readonly Step[]): Rule => {
  const before = WARNINGS[WARNINGS.findIndex(([one]) => one === cloud) - 1]?.[0];
  return {
    on: thing,
    do: 'drop',
    onto: 'wmy',
    needs: before ? [before] : [],
    unless: [cloud],
    again: true,
    runs: [...runs, remark(`${thing}_${cloud}`)],
  };
};
const worn = (part: number) => wear('wmy', String(part), 1);

/** Each cloud warns of something, and one thing on the roof helps. Scooter and rocket become one before she gets on. */
export default {
  items: {},
  riddle: true,
  rules: [
    tempts('p3', 'p1'),
    tempts('p77', 'p3', effect('boom')),
    tempts('p9', 'p4', effect('bird')),
    tempts('p8', 'p4'),
    tempts('p8', 'p6'),
    tempts('p7', 'p5'),
    // Light, and darker than before.
    tempts('p77', 'p8', effect('boom'), show('glare', 0.1), pause(0.5), hide('glare', 0.3)),
    tempts('p10', 'p9'),
    tempts('p77', 'p10'),
    tempts('p7', 'p10'),
    tempts('p77', 'p77'),
    hers(1, worn(1)),
    hers(2, worn(2)),
    hers(3, show('d3')),
    hers(4, worn(4)),
    hers(6, together(wear('wmy', '4', 0), show('d6'))),
    hers(5, show('d5')),
    hers(8, together(hide('d5'), show('d8'))),
    hers(9, together(hide('d8'), show('d9'))),
    hers(10, together(hide('d9'), show('d10'))),
    {
      on: 'p77',
      do: 'drop',
      onto: 'p7',
      done: 'p77',
      uses: true,
      runs: [hide('p77'), show('strapped'), effect('bolt'), say('77')],
    },
    hers(7, worn(7), { needs: ['p10', 'p77'] }),
  ],
  closing: [effect('engine'), moveBy('wmy', { y: 620 }, 0.7, 'quadIn'), cutTo('heaven')],
} satisfies PlaceListOptions;
