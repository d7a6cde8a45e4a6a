import {
  aside,
  bump,
  cutTo,
  effect,
  type FindOptions,
  glance,
  hide,
  lastFinds,
  moveBy,
  moveTo,
  pause,
  remark,
  wear,
} from '../../../common/find/index.ts';

/** What is thought of the last one. */
const LAST: Readonly<Record<string, string>> = { 3: 'lastLeft', 4: 'lastLeft', 10: 'lastGrass', 12: 'lastRight' };
const last = Object.fromEntries(
  Array.from({ length: 12 }, (_, i) => String(i + 1)).map((id) => [
    id,
    { says: LAST[id], shows: id === '10' ? 'caocong' : `thing${id}` },
  ]),
);

/** He guards what lies around him, until a fish bites that has no price. In the grass behind the bush stands what weighed them all. */
export default {
  needs: { 2: ['hooked'], 3: ['hooked'], 4: ['hooked'], 5: ['hooked'], 6: ['hooked'], 7: ['hooked'], 12: ['hooked'] },
  takes: [1, 2, 7, 11, 12],
  opening: [glance],
  rules: [
    { on: 'wild', again: true, runs: [bump('wild'), remark('wild')] },
    // Whoever sees everything has a hat to pull over his eyes.
    ...(['tap', 'pull'] as const).flatMap((how) => [
      { on: 'hat', do: how, needs: ['hooked'], again: true, runs: [remark('hat2')] },
      { on: 'hat', do: how, again: true, runs: [bump('grandpa'), remark('hat')] },
    ]),
    { on: 'worm', do: 'drop', again: true, runs: [remark('worm')] },
    { on: 'worm', again: true, runs: [remark('worm')] },
    // Who is up to everybody else has heard enough of him.
    { on: 'reed', needs: ['hooked'], unless: ['10'], again: true, runs: [bump('reed'), remark('reed3')] },
    { on: 'reed', done: 'breathes', runs: [bump('reed'), remark('reed')] },
    { on: 'reed', again: true, runs: [bump('reed'), remark('reed2')] },
    // Pulled out a little, it slips back.
    {
      on: 'reed',
      do: 'pull',
      again: true,
      follows: false,
      runs: [effect('splash'), moveBy('reed', { y: 26 }, 0.15), remark('reed4'), moveBy('reed', { y: -26 }, 0.2)],
    },
    // The only real fish of the river. He has eyes for nothing else.
    {
      on: 'wild',
      do: 'drop',
      onto: 'hook',
      needs: ['1'],
      uses: true,
      done: 'hooked',
      runs: [
        moveTo('wild', { x: 116, y: -30, angle: -26 }, 0.2),
        effect('splash'),
        wear('grandpa', 'whole', 2),
        remark('hooked'),
      ],
    },
    // Grass gives way to any hand, and so does what looks out of it.
    ...['caocong', 'peek'].flatMap((on) =>
      (['tap', 'right', 'left', 'up', 'down'] as const).map((how) => ({
        on,
        do: how,
        unless: ['grass'],
        done: 'grass',
        follows: false,
        uses: ['caocong', 'peek'],
        bares: 10,
        runs: [
          effect('cloth'),
          hide('peek'),
          moveBy('caocong', how === 'left' || how === 'down' ? { y: -100 } : { x: 120 }, 0.4),
        ],
      })),
    ),
  ],
  // The one before it is heard out.
  does: Object.fromEntries(Object.entries(lastFinds(last)).map(([id, steps]) => [id, [aside(pause(1.5), ...steps)]])),
  // Who breathes through the reed also serves.
  closing: [effect('splash'), cutTo('depths')],
} satisfies FindOptions;
