import {
  cutTo,
  effect,
  hide,
  type Placed,
  type PlaceListOptions,
  pause,
  say,
  show,
} from '../../../common/place/index.ts';

const RUNS = ['48', '44', '45', '37', '46', '43'];
const LEGAL = ['41', '39', '40', '47', '36', '50', '99'];
/** What sits inside the frame or on its handlebar is only drawn once there is one. */
const INSIDE = ['part_46', 'part_38', 'part_39', 'part_47'];
/** And what turns or pulls the wheel, once there is a wheel. */
const TURNING = ['part_37', 'part_43'];
const part = (...needs: string[]): Placed => ({ needs: ['48', ...needs] });

/** It must run, and please the police. The switch decides: a ride, a walk, or the bed that it once was. */
export default {
  items: {
    48: { runs: [show(INSIDE, 0.3)] },
    44: part(),
    45: { ...part(), runs: [show(TURNING, 0.3)] },
    37: part('45'),
    46: part(),
    43: part('45'),
    42: { ...part(), spare: true },
    41: part(),
    39: part(),
    40: part(),
    47: part(),
    36: part(),
    50: { who: 'ye' },
    38: {
      needs: ['48'],
      judges: [
        [RUNS, [effect('engine'), pause(0.5), effect('fall'), cutTo('broken'), say('104')]],
        [LEGAL, [effect('engine'), pause(0.5), cutTo('stopped'), say('105')]],
      ],
    },
  },
  rules: [{ on: 'phoneNode', done: '99', runs: [effect('phone'), say('101')] }],
  opening: [hide([...INSIDE, ...TURNING])],
  closing: [effect('engine'), cutTo('ride')],
} satisfies PlaceListOptions;
