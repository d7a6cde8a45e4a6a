import {
  cutTo,
  effect,
  hide,
  moveBy,
  type PlaceListOptions,
  type Rule,
  type Step,
  say,
  show,
  wear,
} from '../../../common/place/index.ts';
import { CLOUDS, STEP } from './staging.ts';

/** With everything that she gets she stands one cloud higher. */
const rises: Step = (performer, scope, next) => {
  const cloud = CLOUDS.find((name) => !performer.find(name)?.active);
  if (cloud) show(cloud, 0.2)(performer, scope, () => {});
  moveBy('wmy', { y: STEP }, 0.35, 'backOut')(performer, scope, next);
};
/** The thing leaves the roof, and is seen on her. */
const hers = (id: number, got: Step, more: Partial<Rule> = {}): Rule =>
  ({
    on: `p${id}`,
    do: 'drop',
    onto: 'wmy',
    done: `p${id}`,
    uses: true,
    runs: [hide(`p${id}`), got, rises, say(String(id))],
    ...more,
  }) as Rule;
const worn = (part: number) => wear('wmy', String(part), 1);

/** Ninth cloud, mind the step. Scooter and rocket become one before she gets on. */
export default {
  items: {},
  rules: [
    hers(1, worn(1)),
    hers(2, worn(2)),
    hers(3, show('d3')),
    hers(4, worn(4)),
    hers(5, show('d5')),
    hers(6, show('d6')),
    hers(8, show('d8')),
    hers(9, show('d9')),
    hers(10, show('d10')),
    {
      on: 'p77',
      do: 'drop',
      onto: 'p7',
      done: 'p77',
      uses: true,
      runs: [hide('p77'), show('strapped'), effect('bolt'), say('77')],
    },
    hers(7, worn(7), { needs: ['p77'], locked: true }),
  ],
  closing: [effect('engine'), moveBy('wmy', { y: 620 }, 0.7, 'quadIn'), cutTo('heaven')],
} satisfies PlaceListOptions;
