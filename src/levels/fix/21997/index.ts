import {
  aside,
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
  pause,
  type Step,
  say,
  sequence,
  show,
  swap,
  together,
} from '../../../common/fix/index.ts';

/** Down there somebody has waited for it, and is heard. */
const finds = (thing: string, heard: string): readonly Step[] => [
  show(`${thing}_down`),
  bump(`${thing}_down`),
  effect(heard),
  aside(pause(1.8), hide(`${thing}_down`, 0.3)),
];

/** The land sinks, as seen from up here. */
const rises = (weight: number): Step => moveBy('hill', { y: -weight / 35 }, 0.5, 'backOut');

const PASSENGERS = ['1', '2', '3', '4', '5', '6', '7', '8', '9'] as const;

/** Over board; each of them takes its weight off the plane. */
const out = (thing: string, points: number, heard: string, more: Partial<Fix> = {}): Fix =>
  ({
    on: thing,
    do: 'drop',
    onto: 'hatch',
    points,
    runs: [effect('fall'), hide(thing, 0.3), rises(points), ...finds(thing, heard)],
    ...more,
  }) as Fix;

const boxes = [1, 2, 3, 4, 5].map((k) => `box${k}`);

/** One rope holds them together: whichever goes takes the others along. */
const train = (first: string): Fix => ({
  on: first,
  do: 'drop',
  onto: 'hatch',
  id: '2',
  unless: ['2'],
  points: 2000,
  runs: [
    effect('fall'),
    hide(first, 0.2),
    together(
      ...boxes
        .filter((box) => box !== first)
        .map((box, i) =>
          sequence(
            pause(i * 0.16),
            effect('pop'),
            moveTo(box, { x: 0, y: -370, angle: 200, scale: 0.7 }, 0.4, 'quadIn'),
            hide(box),
          ),
        ),
    ),
    rises(2000),
    ...finds('box', 'chicken'),
  ],
});

/** A locker opens at a tap, too. */
const opens = (locker: string, ...inside: readonly string[]): Fix[] =>
  (['up', 'tap'] as const).map((how) => ({
    on: locker,
    do: how,
    runs: [effect('door'), swap(locker, [`${locker}2`, ...inside])],
  }));

/** What somebody wears under something comes out wherever they are pulled at, and at a tap on the place itself. */
const bares = ([place, more]: readonly [place: string, more: string], ...runs: readonly Step[]): Fix[] => [
  { on: place, do: 'pull', done: place, unless: [place], runs },
  { on: place, done: place, unless: [place], runs },
  { on: more, do: 'pull', done: place, unless: [place], runs },
];

/** Everybody wants to see these go; they come along, and go home. */
const stays = (thing: string): Fix => ({ on: thing, do: 'drop', again: true, runs: [say(thing)] });

/** Nobody gives anything of his own away, only what his neighbour has; the captain is the last to go. */
const tells = ([on, id, line = `ask_${on}`]: readonly [on: string, id: string, line?: string]): Fix => ({
  on,
  unless: [id],
  again: true,
  runs: [say(line)],
});
/** Who speaks, and of which repair. */
const WITNESSES = [
  ['duan', '4', 'ask_hair'],
  ['yanli_box', '3'],
  ['duan', '5'],
  ['fang', '6'],
  ['coder_box', '10'],
  ['jizhang', '9'],
] as const;

const options: FixSceneOptions = {
  total: 6000,
  from: 6000,
  unit: '斤',
  opening: [say('101'), say('102')],
  fixes: [
    ...opens('left', 'luggage1', 'luggage2', 'luggage3'),
    out('luggage1', 500, 'laugh', { partOf: '1' }),
    out('luggage2', 500, 'cow', { partOf: '1' }),
    out('luggage3', 500, 'boing', { partOf: '1' }),
    ...opens('right', ...boxes),
    ...boxes.map(train),
    out('clothing1', 200, 'heart', { partOf: '3' }),
    out('clothing2', 200, 'pig', { partOf: '3' }),
    out('clothing3', 200, 'bird', { partOf: '3' }),
    out('hair', 100, 'horse', { id: '4' }),
    ...bares(['skirt', 'fang'], effect('pop'), swap('knob', 'leg')),
    out('leg', 200, 'dog', { id: '5' }),
    ...bares(['trousers', 'yanli_box'], effect('cloth'), swap('stuffed', 'leghair')),
    out('leghair', 200, 'sheep', { id: '6' }),
    {
      on: 'medicine',
      do: 'drop',
      onto: 'yanli_box',
      done: 'fed',
      runs: [effect('drink'), hide('medicine'), mend('sick'), say('201')],
    },
    out('money', 400, 'coin', { id: '7', needs: ['fed'] }),
    { on: 'cotton', do: 'drop', onto: 'coder_box', done: 'deaf', runs: [hide('cotton'), mend('ears'), say('202')] },
    out('laptop', 100, 'cat', { partOf: '8', needs: ['deaf'] }),
    out('cola', 100, 'duck', { partOf: '8', needs: ['deaf'] }),
    { on: 'bag', runs: [effect('zip'), swap('bag', 'book')] },
    out('book', 500, 'cry', { id: '9' }),
    ...(['jizhang', 'peeping'] as const).flatMap((on) =>
      (['tap', 'hold', 'pull'] as const).flatMap((how): Fix[] => [
        {
          on,
          do: how,
          needs: PASSENGERS,
          unless: ['caught'],
          done: 'caught',
          runs: [effect('pop'), swap('peeping', 'wheel')],
        },
        ...(on === 'peeping' || how !== 'tap'
          ? [{ on, do: how, unless: ['caught'], again: true, runs: [say('captain')] }]
          : []),
      ]),
    ),
    ...['hat', 'parachute', 'gear1', 'gear2'].map(stays),
    ...WITNESSES.map(tells),
    out('wheel', 300, 'engine', { id: '10' }),
  ],
  closing: [effect('plane'), effect('rain'), cutTo('wearers')],
};

/** What only the captain can still have on him. */
const LAST = 300;

/** When everybody else has been searched, the captain gives himself away. */
export default class Level21997 extends FixSceneLevel {
  override options = options;

  protected override score(points: number): void {
    super.score(points);
    if (this.totalScore - this.curScore === LAST) this.say('last');
  }
}
