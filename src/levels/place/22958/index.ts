import {
  collapses,
  cutTo,
  effect,
  FollowersLevel,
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

const site = (needs: string[], more: Omit<Placed, 'onto' | 'needs'> = {}): Placed => ({ onto: 'site', needs, ...more });
/** Whoever makes a noise is asked louder. */
const noise = (tool: string, sound: string, scale: number): Omit<Placed, 'onto' | 'needs'> => ({
  first: works(tool, sound),
  runs: [moveTo('asks', { scale }, 0.25), shake('asks')],
});
const HUT = ['1', '21', '22', '23', '24', '25', '26', '28', '32', '33', '34', '36'];

/** The bush gets tidier while he builds; somebody has the scissors. */
const trims = (from: string, to: string): Step[] => [effect('cut'), swap(from, to)];

/** Through the gap she sees a blue roof, unless there are leaves on it. */
const spotsRoof: Step = (performer, scope, next) =>
  performer.find('imgNode')?.child('37')?.active ? next() : show('sees', 0.2)(performer, scope, next);

/**
 * One quiet afternoon, seen from the bush in which his wife sits and trims her peephole. What she asks tells what comes next.
 * Without wood the hut falls, without leaves she finds him; the ribbon tells.
 */
export const options: PlaceListOptions = {
  items: {
    1: site([], noise('shovel', 'hammer', 1.08)),
    21: site(['1'], noise('pickaxe', 'hammer', 1.16)),
    22: site(['21'], noise('pestal', 'knock', 1.24)),
    23: site(['22']),
    24: { onto: 'site', needs: ['23'], runs: trims('leaves0', 'leaves1') },
    25: {
      onto: 'site',
      needs: ['24'],
      first: works('nail', 'hammer'),
      runs: [swap('asks', 'hears'), shake('hears')],
    },
    // The felt first: a roof keeps out rain, but no question.
    26: site(['28']),
    // Whoever lives in felt hears no questions; a window before it would let them in.
    28: { onto: 'site', needs: ['25'], runs: [hide('hears', 0.3)] },
    32: { onto: 'site', needs: ['26'], runs: [spotsRoof] },
    33: site(['26']),
    34: site(['33']),
    36: { onto: 'site', needs: ['33'], runs: trims('leaves1', 'leaves2') },
    37: { onto: 'site', needs: ['26'], runs: [hide('sees', 0.3)] },
    38: {
      onto: 'site',
      needs: ['23'],
      runs: [show('cutting', 0.2), effect('cut'), swap('38', 'snipped'), pause(0.4), hide('cutting', 0.2)],
      judges: [
        [HUT, collapses([...HUT, '37', 'snipped'], ['man'])],
        [['37'], [pause(0.4), effect('gasp'), show('woman', 0.2), say('115')]],
      ],
    },
  },
  closing: [cutTo('found'), pause(0.5)],
};

export default class Level22958 extends FollowersLevel {
  override options = options;
  /** Once he has begun he goes on by himself. */
  protected override readonly followers = { 1: [21, 22], 33: [34, 36] };
}
