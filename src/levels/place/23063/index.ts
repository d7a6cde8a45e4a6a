import {
  hide,
  moveBy,
  type Placed,
  type PlaceListOptions,
  pause,
  remark,
  type Step,
  say,
  show,
  wear,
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
/** Somebody has come for the other chair, and does not dare to interrupt. When he does get up, he is made to wait his turn. */
const MEANWHILE: Readonly<Record<string, readonly Step[]>> = {
  6: [show('second', 0.3)],
  9: [wear('second', 'whole', 1), moveBy('second', { y: 64 }, 0.3), remark('protest')],
  11: [moveBy('second', { y: -64 }, 0.2), show('bar')],
};

/** What she puts down before him; towel, glove, mask and suit stay on somebody. */
const LEFT: ReadonlySet<string> = new Set(['2', '47', '1', '8', '9']);

/** The cap comes off first; each step then leaves the fault that the next one mends. */
export default {
  items: Object.fromEntries(
    STEPS.map(([id, first], i): [string, Placed] => [
      id,
      {
        onto: id === '11' ? 'seat' : 'face',
        needs: [STEPS[i - 1]?.[0] ?? '99'],
        ...(first && { first }),
        runs: [
          wear('groom', 'whole', i + 2),
          ...(LEFT.has(id) ? [show(`used${id}`)] : []),
          ...(MEANWHILE[id] ?? []),
          pause(0.5),
          hide(id),
        ],
      },
    ]),
  ),
  rules: [
    {
      on: 'cap',
      do: 'up',
      way: 100,
      sums: true,
      done: '99',
      runs: [hide('snore'), moveBy('cap', { y: 420 }, 0.3), hide('cap'), wear('groom', 'whole', 1), say('cap')],
    },
  ],
  // The courier has become the groom, and the groom the courier.
  closing: [
    hide(['bar', 'slip', ...[...LEFT].map((id) => `used${id}`)]),
    wear('groom', 'whole', 13),
    wear('he', 'whole', 1),
    moveBy('he', { x: 14, y: 44 }, 0.2),
    wear('second', 'whole', 2),
    show('ending'),
  ],
} satisfies PlaceListOptions;
