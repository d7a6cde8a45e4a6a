import {
  collapses,
  cutTo,
  effect,
  hide,
  type Placed,
  type PlaceListOptions,
  type Step,
  say,
  swap,
  works,
} from '../../../common/place/index.ts';

/** A machine or tool works on the site. */
const site = (more: Placed): Placed => ({ onto: 'site', ...more });

/** Cement and sand are both in the water: somebody says what has become of them. */
const stirred: Step = (performer, _scope, next) => {
  if (['19', '17'].every((id) => performer.find(`imgNode/${id}`)?.active)) {
    performer.playEffect('splash');
    performer.say('mixed');
  }
  next();
};

/** Drawings before the digger, steel before concrete: a step done too early shuts out those before it. */
export const options: PlaceListOptions = {
  items: {
    1: { who: 'huangshang' },
    18: site({ unless: ['7', '21', '12'] }),
    21: site({ unless: ['7', '12'], first: works('excavator', 'engine', 2) }),
    7: site({ unless: ['12'] }),
    3: site({ needs: ['7'], unless: ['12'], first: works('dianhan', 'zap'), runs: [swap('court', 'council')] }),
    19: { onto: 'area_pool', runs: [stirred] },
    17: { onto: 'area_pool', runs: [stirred] },
    12: site({ needs: ['19', '17'], later: true, runs: [hide(['imgNode/19', 'imgNode/17'])] }),
    32: site({ needs: ['12'], runs: [swap('council', 'raised')] }),
    30: site({ needs: ['32'], first: works('shuazi', 'sweep'), runs: [hide('raised')] }),
    2: site({
      needs: ['30'],
      judges: [
        [
          ['capped', '18', '21', '7', '3', '19', '17', '12', '32', '30'],
          collapses(['21', '7', '3', '12', '32', '30', '2'], ['nvhai', 'emperor']),
        ],
      ],
    }),
  },
  opening: [say('start')],
  closing: [effect('doorbell'), cutTo('class')],
};
