import {
  aside,
  change,
  cutTo,
  effect,
  hide,
  moveBy,
  type Placed,
  type PlaceListOptions,
  pause,
  remark,
  type Step,
  say,
  show,
  swap,
  works,
} from '../../../common/place/index.ts';

/** With every step the noodles hang a piece lower. */
const swells = change('strands', ({ children }) => {
  const next = children.find(({ active }) => !active);
  if (next) next.active = true;
});
/** What the bridge still lacks, in the order in which it happens to him; without the ribbon nobody may cross. */
const LACKS = ['42', '41', '52', '40', '39', '38'] as const;
const TRIES = LACKS.map((id) => `try${id}`);
const lackOf = (performer: Parameters<Step>[0]) => {
  const placed = performer.find('imgNode');
  return LACKS.find((id) => !placed?.find(id)?.active);
};
const complains: Step = (performer, scope, next) => {
  const lack = lackOf(performer);
  const forgotten = lack === '38' && ALL.find((id) => !performer.find('imgNode')?.find(id)?.active);
  if (forgotten) remark('late')(performer, scope, next);
  else if (lack) remark(`lacks${lack}`)(performer, scope, next);
  else next();
};
/** He is out on the bridge again, and one sees what is wrong with it. */
const tries: Step = (performer, scope, next) => {
  hide(['rider', 'strands', ...TRIES])(performer, scope, () => {});
  show(`try${lackOf(performer)}`)(performer, scope, () => {});
  aside(pause(2), complains)(performer, scope, next);
};
const ashore: Step = (performer, scope, next) => {
  const isOut = TRIES.some((name) => performer.find(name)?.active);
  hide(TRIES)(performer, scope, () => {});
  if (isOut) show('rider')(performer, scope, next);
  else next();
};
/** If he is out there, he goes on to what else is missing. */
const served: Step = (performer, scope, next) => {
  if (TRIES.some((name) => performer.find(name)?.active)) tries(performer, scope, next);
  else next();
};
const site = (more: Placed = {}): Placed => ({ onto: 'site', runs: [swells], ...more });
const ALL = ['52', '50', '49', '48', '47', '45', '44', '43', '42', '41', '40', '39'];
/** What lies in the river when one part was left out. */
const BUILT = ['part_50', '48', '47', '45', '44', '43', '42', '41', '40', '39', '38'];

/** A road bridge for one bowl of noodles. What was covered too early stays shut, and the ribbon tells. */
export const options: PlaceListOptions = {
  items: {
    // Too large for her head, and just right for what hangs out of the bowl by now.
    52: { who: 'girl', runs: [served] },
    50: site({
      first: [moveBy('walker', { x: 250, y: 26 }, 0.5), swap('walker', ['rider', 'strands']), ...works('ax', 'hammer')],
    }),
    49: site({ needs: ['50'], unless: ['48', '47', '44', '43'], first: works('excavator', 'engine', 2) }),
    48: site({ needs: ['50'], unless: ['43'] }),
    47: site({ needs: ['50'], unless: ['44'] }),
    45: site({ needs: ['47'], unless: ['44'], first: works('weldingRoot', 'zap') }),
    44: site({ needs: ['47'], unless: ['43'] }),
    43: site({ needs: ['44'], unless: ['42'], runs: [tries] }),
    42: site({ needs: ['43'], runs: [tries] }),
    41: site({ needs: ['43'], runs: [tries] }),
    40: site({ needs: ['43'], runs: [tries] }),
    39: site({ needs: ['43'], runs: [tries] }),
    38: site({
      judges: [
        [
          ALL,
          [
            pause(0.5),
            effect('crack'),
            ashore,
            hide(BUILT),
            show(['50', 'broken']),
            effect('splash'),
            pause(1.2),
            say('116'),
          ],
        ],
      ],
    }),
  },
  opening: [remark('114')],
  closing: [effect('phone'), cutTo('across')],
};
