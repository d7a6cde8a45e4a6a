/*
 * Runs a level in which seven repairs of fifty points bring a tractor from 350 down to nought. The
 * repairs are data: each names a node, a gesture, what has to be done before it and the steps that
 * follow. Apart from them, update turns the seen score into a pace on each frame and moves the
 * land, the noodles and the speed lines by it. The score is the one link between the two, so a
 * repair never touches the pace itself.
 */
import {
  aside,
  effect,
  FixSceneLevel,
  type FixSceneOptions,
  hide,
  moveBy,
  moveTo,
  pause,
  remark,
  say,
  show,
  swap,
  together,
  wear,
} from '../../../common/fix/index.ts';

/** Layers of the land, and how much of the speed is seen of them. */
const LAYERS = [
  ['back', 0.3],
  ['middle', 0.7],
  ['front', 1.5],
] as const;
/** Of the rain, five in a second. */
const FLICKERS = 15;

/** The fields run past as fast as the tractor still goes; each repair takes fifty off. */
export default class Level23252 extends FixSceneLevel {
  /**
   * Equal to total and from, and to the 350 written out in update; the four have to change
   * together.
   */
  private pace = 350;
  /**
   * Seven fixes of 50 make the total of 350; opening the cap earns nothing and only gives the mark
   * 'open' that the tea needs. water_cup on tank stands here twice, and needs or unless '2' lets
   * just one of them fit: before the belt is off the cup survives and can be used again,
   * afterwards it counts and is hidden. Moves of the car come in pairs that cancel, such as -26
   * and 26, so that it ends where it began. The rain takes 15 times 0.2, three seconds.
   */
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
        needs: ['open', '2'],
        id: '1',
        points: 50,
        runs: [effect('pour'), hide('water_cup'), effect('burp')],
      },
      // Refreshed, it only runs faster, as long as the belt drives the wheels.
      {
        on: 'water_cup',
        do: 'drop',
        onto: 'tank',
        needs: ['open'],
        unless: ['2'],
        again: true,
        runs: [
          effect('burp'),
          moveBy('car', { x: 70, angle: 4 }, 0.2, 'quadOut'),
          say('brisk'),
          moveBy('car', { x: -70, angle: -4 }, 0.5),
        ],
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
        runs: [moveTo('yifu_top_box', { x: 166, y: 322, scale: 0.6 }, 0.2), hide('yanwu', 0.3)],
      },
      {
        on: 'audio',
        do: 'drop',
        onto: 'sky_top_box',
        id: '4',
        points: 50,
        runs: [
          moveTo('audio', { x: 150, y: 640 }, 0.3, 'quadOut'),
          effect('thunder'),
          hide(['audio', 'asleep'], 0.2),
          show(['shandian', 'dark'], 0.2),
          effect('rain'),
          show('ni', 0.4),
          ...Array.from({ length: FLICKERS }, (_, i) => [
            i % 2 ? swap('rain2', 'rain1') : swap('rain1', 'rain2'),
            pause(0.2),
          ]).flat(),
          hide(['rain1', 'rain2']),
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
        runs: [
          together(wear('maShang', 'whole', 1), moveBy('maShang', { y: -71 }, 0.1)),
          show('furrows'),
          effect('brake'),
          moveBy('car', { angle: -3 }, 0.15),
          moveBy('car', { angle: 3 }, 0.3),
        ],
      },
      { on: 'body_top_box', again: true, unless: ['7'], runs: [remark('feet')] },
    ],
    closing: [
      hide(['suduxian', 'ni', 'dark', 'shandian'], 0.3),
      show(['house', 'customer', 'turtle']),
      together(
        ...['house', 'customer', 'turtle'].map((name) => moveBy(name, { x: -650 }, 0.7)),
        ...['car', 'furrows', 'horn', 'mirror'].map((name) => moveBy(name, { x: -170 }, 0.7)),
      ),
      effect('doorbell'),
      // At this speed even a tortoise overtakes.
      aside(moveBy('turtle', { x: 130 }, 5)),
      wear('maShang', 'whole', 2),
      hide(['noodles', 'mirror', 'onTheWay']),
      show(['bowl', 'bowlFront', 'arriving']),
    ],
  };

  /** As fast as the number on the bar, which takes a second to go down. */
  override update(dt: number): void {
    // Falls by at most 50 a second and lands exactly on the target. With 50 points seen and dt
    // 0.1, the gap is -50 and the step is -5, so 350 becomes 345; at 302 the gap of -2 is the
    // larger value, and 300 is met without overshooting. Were the target above the pace, the gap
    // would be positive and closed at once.
    this.pace += Math.max(-50 * dt, 350 - this.seenScore - this.pace);
    // A layer that is not in dict counts as empty.
    for (const [layer, share] of LAYERS)
      for (const thing of this.dict[layer]?.children ?? []) {
        // At full pace the front goes 525 units a second and the back 105, which gives the depth.
        // Multiplying by dt keeps this the same at any frame rate.
        thing.x -= this.pace * share * dt;
        // Adding the whole width keeps the overshoot, so gaps between things do not creep: -563
        // comes back at 557, not at 560.
        if (thing.x < -560) thing.x += 1120;
      }
    // Either may be absent, so each is tested before use. The x of the noodles is set outright on
    // each frame, from 5 at full pace to 75 at rest, and an x given to them elsewhere does not
    // last.
    const { suduxian, noodles } = this.dict;
    // What has been ordered catches up.
    if (noodles) noodles.x = 5 + (350 - this.pace) * 0.2;
    // 255 at full pace, 127.5 at 175 and nothing at rest.
    if (suduxian) suduxian.opacity = (255 * this.pace) / 350;
  }
}
