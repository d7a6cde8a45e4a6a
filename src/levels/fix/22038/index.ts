import {
  bump,
  cutTo,
  effect,
  type Fix,
  FixSceneLevel,
  type FixSceneOptions,
  hide,
  hit,
  moveBy,
  moveTo,
  pause,
  type Rule,
  type Step,
  say,
  show,
  swap,
  wear,
} from '../../../common/fix/index.ts';

const DISCS = Array.from({ length: 10 }, (_, i) => `cd${i + 1}`);

interface Hideout {
  id: string;
  name: string;
  /** What lets the disc in; a place without it is open. */
  opens?: Pick<Rule, 'do' | 'needs'>;
  runs?: readonly Step[];
}

const hideouts: readonly Hideout[] = [
  // Nobody lifts a bed in which somebody pretends to sleep.
  { id: '3', name: 'bed', opens: { do: 'up', needs: ['1'] } },
  { id: '5', name: 'phone', opens: { do: 'double' } },
  // The neighbour hears everything behind it, until he has a disc of his own.
  { id: '6', name: 'wall', opens: { do: 'left', needs: ['7'] } },
  { id: '8', name: 'tree' },
  { id: '11', name: 'toilet', runs: [effect('splash'), bump('toilet')] },
  // Its cord hangs before much else.
  { id: '2', name: 'pendant', opens: { do: 'down' } },
];

/** Any disc goes into any place that is open and has none. */
const takes = (
  onto: string,
  id: string,
  needs: readonly string[],
  runs: readonly Step[],
  more: { hit?: typeof hit.boxes } = {},
): readonly Fix[] =>
  DISCS.map((on) => ({
    on,
    do: 'drop',
    onto,
    id,
    needs,
    unless: [id],
    runs: [effect('snap'), hide(on), ...runs],
    ...more,
  }));

/** Each place says in its own way that it is still shut. */
const refuses = (onto: string, opened?: string): readonly Fix[] =>
  DISCS.map((on) => ({
    on,
    do: 'drop',
    onto,
    hit: hit.finger,
    unless: opened ? [opened] : [],
    again: true,
    runs: [bump(onto), say(`${onto}0`)],
  }));

/** Whatever has one is full. */
const isFull = (onto: string, id: string): readonly Fix[] =>
  DISCS.map((on) => ({ on, do: 'drop', onto, hit: hit.finger, needs: [id], again: true, runs: [say('full')] }));

const fixes = hideouts.flatMap(({ id, name, opens, runs = [bump(name)] }): readonly Fix[] =>
  opens
    ? [
        { on: name, ...opens, done: name, runs: [effect('creak'), swap(name, `${name}2`)] } as Fix,
        ...takes(`${name}2`, id, [name], [swap(`${name}2`, name)]),
      ]
    : takes(name, id, [], runs),
);
const refusals = hideouts.flatMap(({ id, name, opens }) => [
  ...(opens ? refuses(name, name) : []),
  ...isFull(name, id),
]);

/** There is one place more than discs; she comes nearer with every second, and the console sings as soon as it has eaten. */
export default class Level22038 extends FixSceneLevel {
  override options: FixSceneOptions = {
    total: 100,
    photo: -60,
    // The clock waits for no words.
    hasty: true,
    opening: [say('101')],
    fixes: [
      {
        on: 'knife',
        do: 'drop',
        onto: 'watermelon',
        done: 'cut',
        runs: [effect('cut'), swap('watermelon', ['watermelon2', 'moveWatermelon'])],
      },
      ...DISCS.map(
        (on): Fix => ({
          on,
          do: 'drop',
          onto: 'watermelon2',
          // Nothing goes into a whole melon.
          seen: ['watermelon2'],
          done: 'filled',
          unless: ['filled'],
          runs: [effect('snap'), hide(on), show('cd_watermelon')],
        }),
      ),
      {
        on: 'moveWatermelon',
        do: 'drop',
        onto: 'watermelon2',
        needs: ['filled'],
        id: '1',
        runs: [
          effect('snap'),
          hide(['moveWatermelon', 'cd_watermelon']),
          swap('watermelon2', ['watermelon', 'snoring']),
        ],
      },
      {
        on: 'tree',
        do: 'left',
        done: 'moved',
        runs: [effect('creak'), moveBy('tree', { x: -80 }, 0.3)],
      },
      {
        on: 'knife',
        do: 'drop',
        onto: 'ground',
        needs: ['moved'],
        done: 'dug',
        runs: [effect('creak'), swap('ground', 'ground2')],
      },
      ...takes('ground2', '7', ['dug'], [swap('ground2', 'ground')]),
      { on: 'manBox', do: 'up', done: 'lifted', runs: [effect('cloth'), wear('man', 'belly', 1)] },
      ...takes('manBox', '4', ['lifted'], [wear('man', 'belly', 0)]),
      ...takes('gamebox', '9', [], [effect('tick'), swap('gamebox', 'gamebox1')], {
        hit: (...drop) => this.curScore >= 90 && hit.boxes(...drop),
      }),
      // The key to the drawer hangs behind what he is proudest of.
      {
        on: 'gold',
        uses: true,
        runs: [
          effect('creak'),
          moveTo('gold', { angle: -16 }, 0.2),
          show('key'),
          moveBy('key', { y: -84 }, 0.3),
          say('gold'),
        ],
      },
      {
        on: 'key',
        do: 'drop',
        onto: 'drawer',
        done: 'drawer',
        runs: [effect('unlock'), hide('key'), swap('drawer', 'drawer2')],
      },
      { on: 'drawer', unless: ['drawer'], again: true, runs: [bump('drawer'), say('locked')] },
      ...takes('drawer2', '10', ['drawer'], [swap('drawer2', 'drawer')]),
      ...fixes,
      ...refuses('gamebox', '9'),
      ...refuses('drawer', 'drawer'),
      ...isFull('drawer', '10'),
      ...refuses('watermelon', 'cut'),
      ...refuses('ground', 'dug'),
      ...refuses('manBox', 'lifted'),
      ...refusals,
      // The ways out are hers.
      ...['door', 'windowFrame'].flatMap((way) => refuses(way)),
    ],
    anger: ['door2', 'girl'],
    closing: [
      hide('climber'),
      show('gamebox2'),
      effect('thunder'),
      swap('door', ['door2', 'girl']),
      say('102'),
      pause(0.2),
      cutTo('night'),
      effect('snore'),
      bump('snores'),
    ],
  };

  override update(): void {
    const { climber, girlIcon, pink } = this.dict;
    const left = Math.min(this.resultTime, 120) / 120;
    if (girlIcon) girlIcon.x = left * 400 - 200;
    if (pink) pink.width = left * 430;
    const landing = Math.min(5, Math.floor((1 - left) * 6));
    climber?.setPosition(landing % 2 ? -210 : -288, 34 + landing * 43);
    // From storey to storey one sees her better.
    if (climber) climber.scale = 1 + landing * 0.09;
    // She is at the door.
    if (climber && !left) climber.active = false;
  }
}
