/** An office over the tops of its partitions: of everybody one sees a head, and what somebody else should carry. */
import {
  anchors,
  aquarium,
  at,
  box,
  cat,
  cel,
  centred,
  clipTo,
  creature,
  fill,
  grip,
  head,
  headwear,
  LOOKS,
  light,
  line,
  note,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  poster,
  potted,
  prop,
  put,
  rival,
  rod,
  roundRect,
  shade,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Used by the rival, head1 and BEARER; in BEARER the rider's outfit and colour replace these, so
 * only the hair carries over.
 */
const MAN: PersonOptions = { hair: 'fringe', hairColour: 'chestnut', outfit: 'shirt', colour: '#8FB8E8' };
/**
 * Names no hair or sex, so it can be spread over another person: girl2 and BEARER keep their own
 * heads. The cap's colour is written out again in capped and banner and has to change with it.
 */
const RIDER: PersonOptions = { outfit: 'delivery', colour: '#9B78F0', wears: [['cap', '#9B78F0']] };
/**
 * Has no hair colour, so both uses add grey themselves.
 */
const MOTHER: PersonOptions = { sex: 'f', age: 'old', hair: 'bun', outfit: 'granny', wears: ['glasses'] };
/** Who has work to do, and looks over the wall. */
const COLLEAGUES: readonly PersonOptions[] = [
  { sex: 'f', hair: 'bob', hairColour: 'red' },
  { hair: 'bald', wears: ['glasses'] },
  { sex: 'f', hair: 'curly', hairColour: 'brown' },
  { hair: 'spiky' },
  { sex: 'f', hair: 'twin' },
  { hair: 'receding', hairColour: 'grey' },
];
/**
 * The index wraps round, so 6 gives the first colleague again. What more leaves out stays the
 * colleague's: the mother is built on number 0, whose hair is red, and would keep that red if her
 * call did not pass grey.
 */
const peeper = (i: number, more: PersonOptions = {}) => {
  const look: PersonOptions = { ...COLLEAGUES[i % COLLEAGUES.length], mood: 'shock', ...more };
  // The clip ends at y 0, the top of the wall, and cuts off whatever of the head hangs below it.
  // The hands come afterwards and outside the clip, so the fingers stay whole where they reach
  // over the edge.
  return stack(
    clipTo(at(head(look), 0, -26), path`M-120,-260H120V0H-120z`),
    [-92, 92].map((x) => at(grip(look), x, 0)),
  );
};

/**
 * The fish is half as large as its tank: a tank of 92 holds one of 46.
 */
const fish = (size: number) => aquarium(size, [prop('tropical-fish', size * 0.5)]);
/**
 * Sheets 12 high lie 9 apart, so each covers 3 of its neighbour. The lowest ends at y 0, which is
 * why the pile needs no onFeet among the favours.
 */
const papers = stack(
  [0, 1, 2, 3].map((i) => cel(roundRect(-50 + (i % 2) * 6, -12 - i * 9, 96, 12, 3), '#FFFDF4', { line: 4 })),
);
const badge = stack(
  cel('M-52,0L-42,-44H42L52,0z', '#5B7FD0', { line: 4 }),
  at(words('开会', 30, { colour: '#FFFFFF' }), 0, -21),
);
/**
 * Drawn once for cactus and capped, so that exchanging the two in round 3 changes nothing but the
 * cap.
 */
const cactus = potted(prop('cactus', 96), { width: 76 });
/**
 * Belongs to the seventh note, which asks for a reason: this one says he is stuck in traffic.
 */
const excuse = note(['堵车'], { width: 88, height: 62 });

/** What he asks for, round by round, on its foot. */
const FAVOURS = [
  box({ width: 104 }),
  onFeet(prop('hot-beverage', 84)),
  papers,
  badge,
  onFeet(fish(92)),
  onFeet(prop('luggage', 96)),
  onFeet(excuse),
  onFeet(prop('bouquet', 96)),
  onFeet(prop('wrapped-gift', 92)),
];

/** A felt wall from the front, its rail at y 0, so deep. */
const felt = (colour: string, depth: number, rail = 22) =>
  stack(
    cel(path`M-20,0H1020V${depth}H-20z`, colour),
    line(path`M250,0V${depth}M500,0V${depth}M750,0V${depth}`, shade(colour, 0.18), 6),
    cel(roundRect(-20, -rail / 2, 1040, rail, 6), light(colour, 0.45)),
  );
const windows = stack(
  fill(path`M0,0H1000V420H0z`, '#F1E6F5'),
  [110, 670].map((x) =>
    stack(
      cel(roundRect(x, 60, 220, 210, 8), '#FFFDF4'),
      cel(path`M${x + 14},74H${x + 206}V256H${x + 14}z`, '#9ADCF5', {
        line: 4,
        inside: fill(
          path`M${x + 30},256V160H${x + 80}V256zM${x + 96},256V190H${x + 150}V256zM${x + 160},256V130H${x + 196}V256z`,
          '#C9ECF8',
        ),
      }),
    ),
  ),
);
/**
 * The walls overlap so that no gap shows: the pink one reaches from 382 to 502, the green one
 * begins at 476 and ends at 676, and the near wall is placed at 648. Rails grow thicker towards
 * the viewer, 18, 20 and 30.
 */
const office = ownScene(windows, at(felt('#E5A3B8', 120, 18), 0, 382), at(felt('#8FCBB8', 200, 20), 0, 476));
/**
 * The name signs hang at 320 and 680, close to the man's 340 and the girl's 684.
 */
const nearWall = stack(
  felt('#7FA3D9', 190, 30),
  put(note(['卞利'], { width: 104, height: 50 }), 320, 38),
  put(note(['许可'], { width: 104, height: 50 }), 680, 38),
);

/**
 * The windows end at 820 here, behind the wall that starts at 750. The ground has the wallpaper's
 * colour, so no seam shows above them.
 */
const ownDesk = ownScreen(
  '#F1E6F5',
  at(windows, 0, 400),
  put(prop('six-oclock', 120), 620, 540),
  put(felt('#E5A3B8', 260, 18), 0, 750),
  fill('M0,1180H1000V1750H0z', '#C9B6DB'),
);
/** What was asked of her, on the wall all day. */
const NOTES = ['快递', '咖啡', '报表', '开会', '喂鱼', '接妈', '理由', '道谢'].map((one, i) =>
  at(stack(cel(path`M-30,-26H30V14L18,26H-30z`, i % 2 ? '#FFB7CB' : '#FFE08A', { line: 4 }), words(one, 25)), 0, 0, {
    turn: ((i * 5) % 9) - 4,
  }),
);
/** Work stops. */
const ownWall = stack(at(peeper(2), 800, -8), felt('#8FCBB8', 300, 20));
/** Work is over, and she need not even walk. */
const CARRIED: PersonOptions = {
  ...LOOKS.xuKe,
  mood: 'smug',
  pose: 'sit',
  shadow: false,
  armsDo: ['hold', 'ears'],
  holds: [prop('bubble-tea', 104, { y: -24 }), undefined],
};
/**
 * The entries of armsDo and holds go by pairs: the first arm holds the yarn, and undefined leaves
 * the waving one empty.
 */
const SEATED: PersonOptions = {
  ...MOTHER,
  hairColour: 'grey',
  mood: 'laugh',
  pose: 'sit',
  shadow: false,
  armsDo: ['hold', 'wave'],
  holds: [prop('yarn', 76, { y: -10 }), undefined],
};
/**
 * RIDER has to come second, or the shirt would win over the delivery clothes.
 */
const BEARER: PersonOptions = { ...MAN, ...RIDER, mood: 'scared', pose: 'bar' };
/**
 * Anchors count upwards from the feet while drawings count downwards, hence the minus: a hand 200
 * up gives -200. The pole and the cords of both loads are drawn from this height, so they follow
 * the hands if the pose changes. In load the same rule sets a lap on the parcel: one 100 up, at
 * scale 0.62, puts the feet at -84 + 62 = -22 and the lap at -84.
 */
const POLE = -anchors(BEARER).rightHand[1];
/** Who sits on a parcel that hangs from the end of the pole. */
const load = (who: PersonOptions) =>
  stack(
    line(path`M0,${POLE + 6}L-62,-84M0,${POLE + 6}L62,-84`, '#C98A5A', 8),
    at(box({ width: 136 }), 0, -62),
    at(person(who), 0, -84 + anchors(who).lap[1] * 0.62, { scale: 0.62 }),
  );

/** From morning to evening. */
const HOURS = ['nine', 'ten', 'eleven', 'twelve', 'one', 'two', 'three', 'four', 'five'] as const;

/**
 * The hand reaches 150 to the side and 238 up. From the man's place at 340, 800 that is 490, 562,
 * exactly where scene.ts puts the favours, so a thing seems to leave his hand when the piles grow.
 * Change the two together.
 */
const gives = (i: number, mood: PersonOptions['mood']): PersonOptions => ({
  mood,
  armsDo: [undefined, { to: [150, 238] }],
  holds: [undefined, at(FAVOURS[i] ?? stack(), 6, 4)],
});

/**
 * Numbered names start at 1 while the lists start at 0. The entries of whole follow FAVOURS, one a
 * round, and the tenth, with empty hands, is the one index.ts puts on as a favour flies off. There
 * are eight notes for nine rounds, so the last round hangs none.
 */
export default pictures('f23585', {
  bg: office,
  nearWall,
  man: rival(
    '卞利',
    { ...MAN, look: 1 },
    {
      whole: [
        gives(0, 'wink'),
        gives(1, 'smug'),
        gives(2, 'shock'),
        gives(3, 'doubt'),
        gives(4, 'happy'),
        gives(5, 'shy'),
        gives(6, 'sad'),
        gives(7, 'wink'),
        gives(8, 'shy'),
        { mood: 'doubt', pose: 'think' },
      ],
    },
  ),
  girl: rival('xuKe', { mood: 'doubt', pose: 'crossed', look: -1 }),
  girl2: rival('xuKe', { ...RIDER, mood: 'smug', pose: 'hips', look: -1 }),
  ...Object.fromEntries(FAVOURS.map((thing, i) => [`favour${i + 1}`, thing])),
  ...Object.fromEntries([0, 1, 2, 3].map((i) => [`eyes${i + 1}`, peeper(i, { mood: i % 2 ? 'doubt' : 'shock' })])),
  mother: peeper(0, { ...MOTHER, hairColour: 'grey', mood: 'laugh' }),
  ...Object.fromEntries(HOURS.map((hour, i) => [`hour${i + 1}`, prop(`${hour}-oclock`, 104)])),
  ...Object.fromEntries(NOTES.map((one, i) => [`note${i + 1}`, one])),
  cat: cat('curl', { mood: 'sleep' }),
  cactus,
  capped: stack(cactus, at(centred(headwear(['cap', '#9B78F0'])), 4, -96, { scale: 0.62, turn: 8 })),
  ownDesk,
  ownWall,
  /** For once he carries it all: his mother at one end of the pole, whom he has asked at the other. */
  loaded: creature(
    '卞利先生',
    stack(
      rod(path`M-246,${POLE + 8}Q0,${POLE - 16} 246,${POLE + 8}`, '#E0A95C', 18),
      person(BEARER),
      at(load(SEATED), -212, 0),
      at(load(CARRIED), 212, 0),
      at(onFeet(fish(100)), 0, -12 - anchors(BEARER).hair[1]),
    ),
  ),
  head1: head(MAN),
  head2: head(LOOKS.xuKe),
  banner: poster(
    '#8FB8E8',
    'stripes',
    [head({ ...LOOKS.xuKe, mood: 'doubt', wears: [['cap', '#9B78F0']] }), 151, 146, { scale: 0.66 }],
    [box({ width: 104 }), 149, 101, { scale: 0.6 }],
    [onFeet(fish(84)), 149, 68, { scale: 0.6 }],
  ),
});
