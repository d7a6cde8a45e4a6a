import {
  bump,
  cutTo,
  effect,
  type FindOptions,
  hide,
  moveTo,
  remark,
  shake,
  show,
  swap,
} from '../../../common/find/index.ts';

/** Footprints glow once the curtain is drawn; so does he work at night: then the drawer with the suspect is pulled open. */
export default {
  // What lies under his nose is breakfast, until somebody knocks.
  needs: { 2: ['faced'], 3: ['knock'], 5: ['lamp'], 6: ['knock'] },
  rules: [
    { on: 'swan', again: true, runs: [bump('swan'), remark('swan')] },
    // The third photograph shows somebody who sits right here.
    {
      on: 'swan',
      do: 'drop',
      onto: '2_touchShowNode',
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
      unless: ['dark'],
      bares: 11,
      runs: [effect('cloth'), hide(['ruler', 'drapes', 'deckChair']), show(['night', 'drawn']), remark('dark')],
    })),
    {
      on: 'lamp',
      done: 'lamp',
      uses: true,
      runs: [effect('creak'), hide('beam'), moveTo('lamp', { angle: 84 }, 0.25), show('onSoap'), remark('lamp')],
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
