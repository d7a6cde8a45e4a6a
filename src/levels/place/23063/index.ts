import {
  effect,
  hide,
  moveBy,
  type Placed,
  type PlaceListOptions,
  say,
  show,
  works,
} from '../../../common/place/index.ts';

const STEPS: readonly (readonly [id: string, first: Placed['first']])[] = [
  ['52', works('towel', 'splash')],
  ['2', works('hair', 'bubbles')],
  ['47', works('powder', 'pop')],
  ['5', works('sword', 'zip')],
  ['1', works('ice', 'click')],
  ['6', works('boxing', 'punch')],
  ['7', works('facialMask', 'splash')],
  ['8', works('eyebrow', 'write')],
  ['9', works('lipstick', 'kiss')],
  ['11', works('rollingPin', 'boom')],
  ['10', undefined],
];

/** The cap comes off first; then she has half an hour, and no time for questions. */
export default {
  items: Object.fromEntries(
    STEPS.map(([id, first], i): [string, Placed] => [
      id,
      { onto: 'face', needs: [STEPS[i - 1]?.[0] ?? '99'], ...(first && { first }) },
    ]),
  ),
  rules: [
    {
      on: 'cap',
      do: 'up',
      way: 100,
      sums: true,
      done: '99',
      runs: [moveBy('cap', { y: 420 }, 0.3), hide('cap'), say('cap')],
    },
  ],
  closing: [effect('door'), show('ending', 0.3), say('groom')],
} satisfies PlaceListOptions;
