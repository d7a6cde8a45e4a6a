import {
  bump,
  cutTo,
  effect,
  type FindOptions,
  glance,
  hide,
  hit,
  moveTo,
  remark,
  shake,
  show,
  swap,
} from '../../../common/find/index.ts';

/**
 * As long as the swan sits there, lamp and daylight are for it. Once it has been identified, it gets the holiday that he
 * does not take: then the lamp can question the soap, and behind the drawn curtain footprints glow and the night's drawer
 * opens.
 */
export default {
  // What lies under his nose is breakfast, until somebody knocks.
  needs: { 3: ['knock'], 5: ['lamp'], 6: ['knock'] },
  opening: [glance],
  rules: [
    ...['rightFoot', 'ruler', 'ticket'].flatMap((on) =>
      (['tap', 'drop'] as const).map((how) => ({ on, do: how, again: true, runs: [remark(on)] })),
    ),
    { on: 'swan', again: true, runs: [bump('swan'), remark('swan')] },
    {
      on: 'swan',
      do: 'drop',
      onto: 'deckChair',
      hit: hit.finger,
      done: 'bail',
      needs: ['2'],
      uses: true,
      runs: [effect('swoosh'), hide(['swan', 'deckChair', 'beam']), show('bailed'), bump('bailed'), remark('bail')],
    },
    // The third photograph shows somebody who sits right here.
    {
      on: 'swan',
      do: 'drop',
      onto: '2_touchShowNode',
      hit: hit.finger,
      find: '2',
      runs: [effect('danger'), shake('2_touchShowNode')],
    },
    { on: '2_touchShowNode', again: true, unless: ['2'], runs: [remark('2?')] },
    {
      on: 'leaf',
      done: 'knock',
      uses: true,
      runs: [effect('knock'), swap('duanAn', 'away'), remark('knock')],
    },
    // Either curtain closes, whichever way the finger goes.
    ...['drapes', 'drapes2']
      .flatMap((on) => [{ on, do: 'pull', way: 50 } as const, { on }])
      .map((how) => ({
        ...how,
        done: 'dark',
        needs: ['bail'],
        unless: ['dark'],
        bares: 11,
        runs: [
          effect('cloth'),
          hide(['ruler', 'drapes', 'drapes2', 'bailed']),
          show(['night', 'drawn']),
          remark('dark'),
        ],
      })),
    ...(['tap', 'pull'] as const).map((how) => ({
      on: 'lamp',
      do: how,
      done: 'lamp',
      needs: ['bail'],
      unless: ['lamp'],
      uses: true,
      runs: [effect('creak'), moveTo('lamp', { angle: 84 }, 0.25), show('onSoap'), remark('lamp')],
    })),
    ...(['tap', 'down'] as const).map((how) => ({
      on: 'chouti',
      do: how,
      needs: ['dark'],
      unless: ['drawer'],
      done: 'drawer',
      way: 60,
      uses: true,
      bares: 12,
      runs: [effect('creak'), hide('chouti'), show('chouti2')],
    })),
  ],
  closing: [effect('knock'), cutTo('confesses')],
} satisfies FindOptions;
