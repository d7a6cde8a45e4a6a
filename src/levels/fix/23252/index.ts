import {
  effect,
  FixSceneLevel,
  type FixSceneOptions,
  hide,
  mend,
  moveBy,
  moveTo,
  pause,
  say,
  show,
  together,
} from '../../../common/fix/index.ts';

/** The fields run past as fast as the tractor still goes; each repair takes fifty off. */
export default class Level23252 extends FixSceneLevel {
  override options: FixSceneOptions = {
    total: 350,
    photo: -10,
    from: 350,
    unit: '公里',
    opening: [say('0'), say('0b')],
    fixes: [
      { on: 'oil_cap_top_box', uses: true, done: 'open', runs: [effect('pop'), hide('oil_cap_top_box')] },
      {
        on: 'water_cup',
        do: 'drop',
        onto: 'tank',
        needs: ['open'],
        id: '1',
        points: 50,
        runs: [effect('pour'), hide('water_cup'), effect('burp')],
      },
      {
        on: 'pidai_top_box',
        do: 'drop',
        onto: 'pidai_floor_top_box',
        id: '2',
        points: 50,
        uses: true,
        runs: [effect('fall'), moveBy('pidai_top_box', { x: -500 }, 0.5), hide('pidai_top_box')],
      },
      {
        on: 'yifu_top_box',
        do: 'drop',
        onto: 'yanchong_box',
        id: '3',
        points: 50,
        uses: true,
        runs: [moveTo('yifu_top_box', { x: 176, y: 4, scale: 0.7 }, 0.2), hide('yanwu', 0.3)],
      },
      {
        on: 'audio',
        do: 'drop',
        onto: 'sky_top_box',
        id: '4',
        points: 50,
        runs: [
          effect('thunder'),
          hide('audio', 0.2),
          show('shandian', 0.2),
          effect('rain'),
          show('rain1'),
          pause(1),
          hide('rain1', 0.5),
        ],
      },
      {
        on: 'maozi_top_box',
        do: 'left',
        way: 30,
        id: '5',
        points: 50,
        runs: [effect('wind'), moveBy('maozi_top_box', { x: -420, y: 160, angle: 200 }, 0.6), hide('maozi_top_box')],
      },
      {
        on: 'jiweicao_top_box',
        do: 'drop',
        onto: 'man_face_box',
        id: '6',
        points: 50,
        runs: [
          hide('jiweicao_top_box'),
          effect('sneeze'),
          moveBy('car', { x: -26 }, 0.12),
          moveBy('car', { x: 26 }, 0.3),
        ],
      },
      {
        on: 'body_top_box',
        do: 'down',
        way: 30,
        needs: ['3', '5', '6'],
        id: '7',
        points: 50,
        runs: [show('feet'), effect('brake'), moveBy('car', { angle: -5 }, 0.15), moveBy('car', { angle: 5 }, 0.3)],
      },
    ],
    closing: [
      hide('rain1'),
      show(['house', 'customer']),
      together(moveBy('house', { x: -400 }, 0.7), moveBy('customer', { x: -400 }, 0.7)),
      effect('doorbell'),
      mend('driver'),
    ],
  };

  override update(dt: number): void {
    const way = (350 - this.curScore) * dt;
    for (const thing of this.dict.land?.children ?? []) {
      thing.x -= way;
      if (thing.x < -560) thing.x += 1120;
    }
  }
}
