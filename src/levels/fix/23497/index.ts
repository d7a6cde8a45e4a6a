import {
  bump,
  cutTo,
  effect,
  type Fix,
  FixSceneLevel,
  type FixSceneOptions,
  hide,
  mend,
  moveBy,
  moveTo,
  remark,
  say,
  show,
  swap,
  wear,
} from '../../../common/fix/index.ts';

/** Each of two red packets buys whatever has not been bought yet; the bridesmaid first leaves her seat to the best man. */
const gifts = ['redPacket1', 'redPacket2'].flatMap((packet): Fix[] => [
  {
    on: packet,
    do: 'drop',
    onto: 'bed_box',
    unless: ['12'],
    id: '12',
    runs: [hide(packet), swap('bed_box', 'newBed')],
  },
  { on: packet, do: 'drop', onto: 'bride_box', unless: ['14'], id: '14', runs: [hide(packet), mend('bride_box')] },
]);

const joined = [mend('b_bg_hand_box'), mend('b_b_hand_box')];

/** How far bridge and post are left behind with all repairs. */
const DRIFT = { bridge: -150, uncle: -150, post: -150 };

/** The pole that bars the door makes a better oar than the bride's hand. */
const gives = (how: Partial<Fix>): Fix =>
  ({
    on: 'hn1',
    partOf: '11',
    done: 'oar',
    runs: [hide('hn1', 0.2), wear('relative', 'whole', 1), wear('groomsman', 'oar', 1), say('oar')],
    ...how,
  }) as Fix;

/** Nobody has tied the boat: it drifts on with each repair. */
export default class Level23497 extends FixSceneLevel {
  private way = 0;
  override options: FixSceneOptions = {
    total: 130,
    riddle: true,
    fixes: [
      ...(['left', 'right'] as const).map((way): Fix => ({ on: 'br_head_box', do: way, unless: ['1'], id: '1' })),
      // Everybody wants to tie it, and everybody thought that somebody had.
      ...['rope', 'post'].map((on): Fix => ({ on, do: 'pull', again: true, points: 0, runs: [remark(on)] })),
      { on: 'bm_hand_box', id: '2' },
      { on: 'bm_bag_box', do: 'drop', onto: 'b_head', needs: ['14'], id: '9' },
      {
        on: 'bridesmaid',
        do: 'drop',
        onto: 'bride',
        needs: ['9'],
        uses: true,
        id: '3',
        runs: [moveTo('bridesmaid', { x: 18, y: -186 }, 0.3)],
      },
      { on: 'lamp', do: 'up', uses: true, runs: [moveBy('lamp', { y: 90 }, 0.25), hide('lamp', 0.2)] },
      {
        on: 'new_photo',
        do: 'drop',
        onto: 'old_photo',
        id: '4',
        runs: [hide(['new_photo', 'old_photo']), show('new_photo2')],
      },
      { on: 'b_gm_hand_box', unless: ['oar'], done: 'asked', again: true, runs: [say('5?')] },
      { on: 'b_gm_hand_box', needs: ['oar'], id: '5' },
      {
        on: 'b_bg_hand_box',
        do: 'left',
        needs: ['8'],
        unless: ['6'],
        id: '6',
        runs: [moveBy('bridegroom', { x: -106 }, 0.25), ...joined],
      },
      // Or she takes his.
      {
        on: 'b_b_hand_box',
        do: 'right',
        needs: ['8'],
        unless: ['6'],
        id: '6',
        runs: [moveBy('bride', { x: 106 }, 0.25), ...joined],
      },
      {
        on: 'groomsman',
        do: 'drop',
        onto: 'groomsman2',
        needs: ['5'],
        uses: true,
        id: '8',
        runs: [wear('groomsman', 'whole', 1), moveTo('groomsman', { x: 300, y: -222 }, 0.3)],
      },
      // Nothing wakes her but what is in the creel.
      { on: 'b_head_box', do: 'left', needs: ['creel'], id: '10' },
      gives({ do: 'drop', onto: 'groomsman' }),
      // Nobody gets it who does not know what for.
      gives({ needs: ['asked'] }),
      { on: 'hn3', partOf: '11' },
      // What smells of fish is the shoe.
      { on: 'hn2', partOf: '11', done: 'creel', runs: [hide('hn2', 0.2), show('shoe'), bump('shoe')] },
      { on: 'pocket', do: 'up', uses: true, runs: [mend('pocket'), show('redPacket1'), bump('redPacket1')] },
      ...gifts,
      { on: 'shoe', do: 'drop', onto: 'foot', id: '13' },
    ],
    closing: [moveBy('boat', { x: 60 }, 0.5), effect('knock'), cutTo('arrived')],
  };

  override update(dt: number): void {
    const way = this.curScore / this.totalScore;
    const step = Math.min(way - this.way, dt / 12);
    if (step <= 0) return;
    this.way += step;
    for (const [name, far] of Object.entries(DRIFT)) {
      const thing = this.dict[name];
      if (thing) thing.x += far * step;
    }
  }
}
