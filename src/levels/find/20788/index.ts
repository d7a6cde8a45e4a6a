import {
  bump,
  cutTo,
  effect,
  type FindOptions,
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
  needs: { 2: ['faced'], 3: ['knock'], 5: ['lamp'], 6: ['knock'] },
  rules: [
    { on: 'swan', again: true, runs: [bump('swan'), remark('swan')] },
    {
      on: 'swan',
      do: 'drop',
      onto: 'deckChair',
      hit: hit.finger,
      done: 'bail',
      needs: ['faced'],
      uses: true,
      runs: [effect('swoosh'), hide(['swan', 'deckChair', 'beam']), show('bailed'), bump('bailed'), remark('bail')],
    },
    // The third photograph shows somebody who sits right here.
    {
      on: 'swan',
      do: 'drop',
      onto: '2_touchShowNode',
      hit: hit.finger,
      done: 'faced',
      unless: ['faced'],
      runs: [effect('danger'), shake('2_touchShowNode'), remark('faced')],
    },
    {
      on: 'leaf',
      done: 'knock',
      uses: true,
      runs: [effect('knock'), swap('duanAn', 'away'), remark('knock')],
    },
    ...[{ do: 'pull', way: 50 } as const, {}].map((how) => ({
      on: 'drapes',
      ...how,
      done: 'dark',
      needs: ['bail'],
      unless: ['dark'],
      bares: 11,
      runs: [effect('cloth'), hide(['ruler', 'drapes', 'bailed']), show(['night', 'drawn']), remark('dark')],
    })),
    {
      on: 'lamp',
      done: 'lamp',
      needs: ['bail'],
      uses: true,
      runs: [effect('creak'), moveTo('lamp', { angle: 84 }, 0.25), show('onSoap'), remark('lamp')],
    },
    {
      on: 'chouti',
      do: 'down',
      needs: ['dark'],
      done: 'drawer',
      way: 60,
      uses: true,
      bares: 12,
      runs: [effect('creak'), hide('chouti'), show('chouti2')],
    },
  ],
  closing: [effect('knock'), cutTo('confesses')],
} satisfies FindOptions;
