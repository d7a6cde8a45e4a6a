import {
  aside,
  bump,
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  moveTo,
  pause,
  remark,
  shake,
  show,
} from '../../../common/find/index.ts';

/** Nothing dries before the cloud is empty, and only one of them all wants its rain. */
export default {
  needs: Object.fromEntries([3, 5, 6, 7, 8, 10, 11].map((id) => [id, id === 11 ? ['sun', '4'] : ['sun']])),
  // What is left of it lies down on the washing.
  does: {
    1: [pause(0.8), show('cloud2'), moveTo('cloud2', { x: -214, y: 164 }, 0.6)],
    // In full sun a bowl of fish is a soup, so it gets the hat.
    4: [pause(0.6), moveTo('thing4', { x: 126, y: -194, angle: 0 }, 0.5)],
  },
  rules: [
    { on: 'cloud', again: true, runs: [shake('cloud'), remark('heavy')] },
    // It is larger than whoever wants it: either its middle or the finger has to be there.
    ...[hit.finger, hit.within(130)].map(
      (where): FindRule => ({
        on: 'cloud',
        do: 'drop',
        onto: 'snail',
        hit: where,
        uses: true,
        late: true,
        done: 'sun',
        bares: 1,
        runs: [
          moveTo('cloud', { x: 172, y: 150, scale: 0.8 }, 0.25),
          show('rain', 0.2),
          remark('rained'),
          effect('splash'),
          moveTo('cloud', { scale: 0.2 }, 0.9),
          aside(hide('shade', 0.5)),
          hide(['cloud', 'rain'], 0.2),
        ],
      }),
    ),
    // Everybody pushes it aside first.
    { on: 'cloud', do: 'pull', again: true, runs: [remark('heavy')] },
    { on: 'cloud2', again: true, runs: [shake('cloud2'), remark('back')] },
    {
      on: 'cloud2',
      do: 'drop',
      onto: '10_touchShowNode',
      hit: hit.within(120),
      uses: true,
      runs: [
        moveTo('cloud2', { x: -44, y: -110, scale: 0.7 }, 0.2),
        remark('watered'),
        effect('splash'),
        show('grown', 0.3),
        bump('grown'),
        moveTo('cloud2', { scale: 0.1 }, 0.5),
        hide('cloud2'),
      ],
    },
    // It lies there with its belly full: that does not dry, it has to be tipped out.
    {
      on: '9_touchShowNode',
      do: 'pull',
      way: 40,
      needs: ['sun'],
      find: '9',
      runs: [effect('splash'), shake('thing9')],
    },
    { on: '9_touchShowNode', again: true, unless: ['sun'], runs: [remark('9?')] },
    { on: '9_touchShowNode', again: true, unless: ['9'], runs: [shake('thing9'), remark('full')] },
    { on: 'trash', uses: true, bares: 4, runs: [hide('trash'), show('trash2')] },
    { on: 'window', uses: true, bares: 2, runs: [hide('window'), show('window2')] },
    { on: 'legs', do: 'up', way: 40, uses: true, bares: 12, runs: [effect('cloth'), hide('legs')] },
  ],
  closing: [cutTo('beach')],
} satisfies FindOptions;
