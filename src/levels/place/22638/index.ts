import {
  effect,
  hide,
  moveBy,
  type Placed,
  type PlaceListOptions,
  pause,
  say,
  show,
} from '../../../common/place/index.ts';

const RUNS = ['48', '44', '45', '37', '46', '43'];
const LEGAL = ['41', '39', '40', '47', '36', '50', '99'];
const part = (...needs: string[]): Placed => ({ needs: ['48', ...needs] });

const BIKE = [45, 44, 48, 37, 46, 43, 41, 39, 40, 47, 36, 42, 38];

/** It must run, and please the police. The switch decides. */
export default {
  items: {
    48: {},
    44: part(),
    45: part(),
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
        [RUNS, [effect('engine'), pause(0.6), effect('fall'), say('104')]],
        [LEGAL, [effect('engine'), show('role4', 0.3), say('105')]],
      ],
    },
  },
  rules: [{ on: 'phoneNode', done: '99', runs: [effect('phone'), say('101')] }],
  closing: [
    effect('engine'),
    hide(['ye', 'nai', ...BIKE.map((id) => `imgNode/${id}`)]),
    show('role2'),
    show('role4'),
    moveBy('role2', { x: -40 }, 1),
    moveBy('cat', { x: -330 }, 1.2),
    say('full'),
  ],
} satisfies PlaceListOptions;
