/** The village band: nineteen players, each with half of something, and what the other half makes of them. */
import {
  anchors,
  at,
  bodyOf,
  bust,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  INK,
  line,
  note,
  type PersonOptions,
  potLid,
  prop,
  rod,
  roundRect,
  small,
  stack,
  suona,
  washboard,
} from '../../../../kit/index.ts';

/**
 * Shared by the gong and the cymbal, so that the two metals match when they hang side by side on
 * the back step.
 */
const BRASS = '#F2C14E';
/**
 * Neck and pegs of the strings, the stick of the bow and the handle of the baton take this colour
 * together.
 */
const WOOD = '#9A5F3C';
/** A stick with its rim of ink. */

export const gong = (size: number) =>
  stack(
    line(`M${-size * 0.26},${size * 0.2}L0,0L${size * 0.26},${size * 0.2}`, C.red, 7),
    cel(ellipse(0, size * 0.56, size / 2), BRASS, {
      inside: stack(
        line(ellipse(0, size * 0.56, size * 0.36), '#C08A2E', 6),
        fill(ellipse(0, size * 0.56, size * 0.15), '#FFE7A0'),
      ),
    }),
  );
/**
 * The skin is drawn after the body because its middle lies on the body's upper edge at -62; the
 * other way round, that edge would cut across it. With a half height of 30 the skin reaches up to
 * -92, while the body ends at 112.
 */
export const drum = stack(
  cel('M-118,-62Q-140,30 -112,112H112Q140,30 118,-62z', '#D2433F', {
    inside: stack(
      fill([-96, -58, -20, 20, 58, 96].map((x) => ellipse(x, -34, 7)).join(''), '#FFE08A'),
      fill([-96, -58, -20, 20, 58, 96].map((x) => ellipse(x, 92, 7)).join(''), '#FFE08A'),
      line('M0,6V60M-24,33H24', '#FFE08A', 9),
    ),
  }),
  cel(ellipse(0, -62, 120, 30), '#FFF3D6'),
);
/**
 * One disc seen almost from the side, 80 wide and 148 high. Player 35 waits with one and plays
 * with two, turned 14 and -14 to face each other.
 */
export const cymbal = stack(
  cel(ellipse(0, 0, 40, 74), BRASS, { inside: line(ellipse(0, 0, 26, 52), '#C08A2E', 5) }),
  cel(ellipse(0, 0, 15, 24), '#D99A36', { line: 4 }),
);
/**
 * The origin is the grip, not an end: the stick runs from 30 below it to 74 above, and the ball
 * reaches up to -104. Whoever holds it can therefore turn it without a shift.
 */
const mallet = (ball = '#FFF6E3') => stack(rod('M0,30V-74', '#E0A765', 9), cel(ellipse(0, -84, 20), ball));
/**
 * Without a crack `crack && …` hands `false` to `stack`, which draws nothing for it. The crack is
 * what tells the lid of 39b from that of 39.
 */
export const lid = (crack = false) =>
  stack(potLid(150, '#B9C4D6'), crack && line('M-10,-32L10,-14L-12,2L6,18', INK, 6));
/**
 * The wide bar comes first and the body covers its middle. It runs to 104 and the body to 74, so
 * 30 is left showing on each side as a handle.
 */
const pot = stack(
  cel(roundRect(-104, -22, 208, 22, 9), '#6B6480'),
  cel('M-74,-36H74V18Q74,52 40,52H-40Q-74,52 -74,18z', '#7F88A6'),
);
export const horn = (patch = false) =>
  stack(suona(190), patch && at(cel(roundRect(-22, -13, 44, 26, 4), '#FFD9C8', { line: 5 }), 0, -14, { turn: 12 }));
/**
 * Kept apart from the bow because player 14 waits with the bow alone, and then plays with the
 * strings in one hand and the bow in the other. `erhu` joins them for the loose piece.
 */
const strings = stack(
  rod('M0,-150V50', WOOD, 9),
  rod('M-18,-128H16M-18,-104H16', WOOD, 6),
  line('M9,-120V60', '#FFF6E3', 4),
  cel(roundRect(-34, 40, 68, 54, 12), '#7A4632', { inside: fill(ellipse(0, 67, 18), '#D9C39A') }),
);
/**
 * Stick and hair share both ends, (-80,10) and (80,-4); only the stick is bent, through a control
 * point at -34, so the straight hair closes the arc.
 */
export const bow = stack(line('M-80,10Q0,-34 80,-4', WOOD, 9), line('M-80,10L80,-4', '#FFF6E3', 5));
export const erhu = stack(strings, at(bow, 12, 20));
export const flute = stack(
  rod('M-96,0H90', '#B9D36A', 15),
  fill([-50, -16, 16, 44, 68].map((x) => ellipse(x, 0, 5)).join(''), INK),
  line('M-72,-9V9M84,-9V9', C.red, 8),
);
export const woodFish = stack(
  cel('M-64,12C-70,-58 70,-58 64,12C52,54 -52,54 -64,12z', '#C8563A'),
  line('M-52,20H52', INK, 10),
  fill(ellipse(-28, -14, 8), INK),
);
/**
 * Both boards are 112 long and turned 16 away from each other near their lower ends, which opens
 * them at the top. The cord comes last, to lie over the place where they meet.
 */
export const clappers = stack(
  at(cel(roundRect(-18, -104, 36, 112, 8), '#E0A765'), -8, 0, { turn: -16 }),
  at(cel(roundRect(-18, -104, 36, 112, 8), '#C98A54'), 8, 0, { turn: 16 }),
  line('M-14,-6Q0,26 14,-6M0,10V54', C.red, 8),
);
/**
 * The head is drawn from -196 to -116 and then moved down by 80, so it ends at -36. The stick goes
 * up to -40, and this overlap of 4 keeps the two from coming apart.
 */
const mop = stack(
  rod('M0,130V-40', '#E0A765', 9),
  at(
    cel('M-20,-116H20L52,-196Q28,-214 14,-196Q0,-218 -14,-196Q-30,-214 -52,-196z', '#EDEBF7', {
      inside: line('M-12,-116L-26,-210M12,-116L26,-210M0,-116V-210', '#B9B6CF', 5),
    }),
    0,
    80,
  ),
);
/**
 * The path is left open on purpose of shape: at size 100 it starts at (-10,-46), goes round both
 * lower corners and stops at (-16,-28), short of its start. The corners grow with `size`, but the
 * rod stays 9 thick.
 */
export const triangle = (size = 100) =>
  rod(
    `M${-size * 0.1},${-size * 0.46}L${size * 0.5},${size * 0.42}H${-size * 0.5}L${-size * 0.16},${-size * 0.28}`,
    '#DDE6F2',
    9,
  );
/**
 * The origin is the top of the pole. The desk goes up from there to -84 and the feet down to 176,
 * and the desk is drawn last to hide the pole's end.
 */
export const stand = stack(
  rod('M0,0V150M-40,176L0,140L40,176', '#6B6480', 8),
  cel('M-92,-84H92L80,12H-80z', '#6B6480', {
    inside: at(
      cel('M-66,-70H66L60,-2H-60z', '#FFFBEF', {
        line: 4,
        inside: line('M-50,-54H50M-50,-40H50M-50,-26H50M-50,-12H50', '#8A8398', 4),
      }),
      0,
      0,
    ),
  }),
);
/**
 * Player 60 waits with one of these in each hand. When the stand arrives the hands are free and go
 * to the hips.
 */
const sheets = stack(
  at(
    cel(roundRect(-50, -116, 100, 120, 4), '#FFFBEF', {
      inside: line('M-36,-92H36M-36,-70H36M-36,-48H36M-36,-26H36', '#8A8398', 6),
    }),
    0,
    0,
    { turn: -7 },
  ),
);
export const baton = stack(rod('M0,0L46,-170', '#FFF6E3', 8), cel(ellipse(0, 4, 19, 22), WOOD));

/**
 * One player in two states. `waiting` leaves `before` out, so a drum, a bucket or a stand is not
 * seen until the player has been given it; `playing` and `breathless` pass it on.
 */
interface Player {
  /**
   * What stays the same in both states. It is spread first, so a key repeated in `waits` or
   * `plays` wins over it. Not to be confused with the `look` inside `PersonOptions`, which
   * `breathless` sets to a direction.
   */
  look: PersonOptions;
  /** With half of it, and with all. */
  waits: PersonOptions;
  /**
   * Has to name everything held, also what was there before: nothing is carried over from `waits`,
   * since the two are never merged with each other.
   */
  plays: PersonOptions;
  /** Stands before them: right and up from the edge at which they are cut. */
  before?: readonly [thing: Drawing, x: number, y: number, scale?: number];
}
const TANG: PersonOptions = { outfit: 'tang' };
/** Lips that blow, with nothing before them yet. */
const blowing: PersonOptions = {
  pose: 'hold',
  mood: 'calm',
  face: { mouth: 'small' },
  armsDo: [
    { to: [-18, 226], goes: 'over' },
    { to: [20, 196], goes: 'over' },
  ],
};
/**
 * The arms come from `blowing`, so they do not move when the horn arrives. Spreading is shallow:
 * `face` replaces the whole object, and without repeating `mouth` the lips would lose their shape.
 */
const piping: PersonOptions = {
  ...blowing,
  face: { mouth: 'small', eyes: 'shut' },
  holds: [undefined, at(horn(), -18, 28)],
};
/**
 * `& string` takes `undefined` out of the optional mood, so a caller has to choose one.
 */
const potOnly = (mood: PersonOptions['mood'] & string): PersonOptions => ({
  mood,
  armsDo: ['shrug', { to: [66, 178], goes: 'over' }],
  holds: [undefined, at(pot, -46, -10)],
});
/**
 * The second arm and the pot have the same numbers as in `potOnly`, (66,178) and (-46,-10). The
 * pot must stay where it is while the first arm changes from a shrug to striking with the lid;
 * change both functions together.
 */
const drumming = (cover: Drawing, mood: PersonOptions['mood'] & string): PersonOptions => ({
  mood,
  armsDo: [
    { to: [-104, 276], goes: 'over' },
    { to: [66, 178], goes: 'over' },
  ],
  holds: [at(cover, 6, 30, { turn: 14, scale: 0.86 }), at(pot, -46, -10)],
});

/**
 * The keys are the ids that `STEPS` in stage.ts seats, and the two lists have to agree: a seat
 * without an entry here makes `breathless` fail while it takes the entry apart. A "b" marks the
 * second of two who play the same. The girl, 58, and the conductor's hands, 63, are drawn in
 * pictures.ts instead.
 */
export const BAND: Readonly<Record<string, Player>> = {
  51: {
    look: { ...TANG, age: 'old', hair: 'receding' },
    waits: { mood: 'doubt', armsDo: [{ to: [-92, 216] }, { to: [96, 246] }], holds: [mallet(C.red)] },
    plays: {
      mood: 'happy',
      armsDo: [{ to: [-84, 200] }, { to: [84, 262] }],
      holds: [at(mallet(C.red), 0, 0, { turn: 34 }), gong(120)],
    },
  },
  35: {
    look: { ...TANG, sex: 'f', hair: 'bob' },
    waits: { mood: 'sad', armsDo: [{ to: [-92, 236] }, { to: [84, 206] }], holds: [undefined, cymbal] },
    plays: {
      mood: 'laugh',
      armsDo: [
        { to: [-62, 200], goes: 'over' },
        { to: [62, 200], goes: 'over' },
      ],
      holds: [at(cymbal, 0, 0, { turn: 14 }), at(cymbal, 0, 0, { turn: -14 })],
    },
  },
  11: {
    look: { ...TANG, strong: true, hair: 'crew', wears: [['headband', '#FFE08A']] },
    waits: { mood: 'angry', armsDo: [{ to: [-122, 250] }, { to: [122, 250] }], holds: [mallet(), mallet()] },
    plays: {
      mood: 'laugh',
      armsDo: [{ to: [-116, 282] }, { to: [112, 238] }],
      holds: [at(mallet(), 0, 0, { turn: 24 }), at(mallet(), 0, 0, { turn: -118 })],
    },
    before: [drum, 0, 22, 0.86],
  },
  52: {
    look: { as: 'cleaner', sex: 'f', age: 'old' },
    waits: { mood: 'doubt', armsDo: [undefined, { to: [80, 210] }], holds: [undefined, mop] },
    plays: { mood: 'happy', armsDo: [{ to: [-62, 176], goes: 'over' }, { to: [80, 224] }], holds: [undefined, mop] },
    before: [at(prop('bucket', 150), 0, 0, { turn: 180 }), -50, 44],
  },
  '51b': {
    look: { ...TANG, age: 'child', hair: 'fringe' },
    waits: { mood: 'scared', armsDo: [{ to: [-84, 196] }, { to: [78, 166] }], holds: [undefined, mallet(C.red)] },
    plays: {
      mood: 'laugh',
      armsDo: [{ to: [-76, 206] }, { to: [78, 158] }],
      holds: [gong(96), at(mallet(C.red), 0, 0, { turn: -34 })],
    },
  },
  38: { look: { ...TANG, hair: 'spiky' }, waits: blowing, plays: piping },
  17: {
    look: { ...TANG, sex: 'f', hair: 'long', wears: ['flower'] },
    waits: {
      mood: 'calm',
      face: { mouth: 'small', eyes: 'shut' },
      armsDo: [
        { to: [34, 252], goes: 'over' },
        { to: [92, 256], goes: 'over' },
      ],
    },
    plays: {
      mood: 'calm',
      face: { mouth: 'small', eyes: 'shut' },
      armsDo: [
        { to: [34, 252], goes: 'over' },
        { to: [92, 256], goes: 'over' },
      ],
      holds: [undefined, at(flute, -18, -10)],
    },
  },
  46: {
    look: { as: 'monk' },
    waits: {
      mood: 'doubt',
      armsDo: [{ to: [-58, 190], goes: 'over' }, { to: [78, 226] }],
      holds: [undefined, mallet('#C8563A')],
    },
    plays: {
      mood: 'shy',
      armsDo: [{ to: [-58, 180], goes: 'over' }, { to: [84, 238] }],
      holds: [at(woodFish, 30, -34), at(mallet('#C8563A'), 0, 0, { turn: -50 })],
    },
  },
  39: {
    look: { hair: 'crew', outfit: 'chef', wears: [['neckTowel', '#FFE08A']] },
    waits: potOnly('sad'),
    plays: drumming(lid(), 'laugh'),
  },
  14: {
    look: { ...TANG, age: 'old', hair: 'bald', wears: ['longBeard'] },
    waits: {
      mood: 'sad',
      armsDo: [{ to: [-74, 232] }, { to: [78, 186] }],
      holds: [undefined, at(bow, 0, 0, { turn: -20 })],
    },
    plays: {
      mood: 'calm',
      face: { eyes: 'shut' },
      armsDo: [{ to: [-74, 262] }, { to: [46, 176], goes: 'over' }],
      holds: [at(strings, 0, 42), at(bow, -42, 6)],
    },
  },
  53: {
    look: { hair: 'short', outfit: 'apron', wears: ['glasses'] },
    waits: {
      mood: 'sad',
      armsDo: [{ to: [-60, 180], goes: 'over' }, { to: [76, 216] }],
      holds: [undefined, at(prop('socks', 110), 10, -20)],
    },
    plays: {
      mood: 'laugh',
      armsDo: [
        { to: [-58, 184], goes: 'over' },
        { to: [36, 190], goes: 'over' },
      ],
      holds: [at(washboard(176), 40, 6), at(prop('socks', 96), 0, 10)],
    },
  },
  48: {
    look: { ...TANG, hair: 'short', wears: ['moustache'], colour: '#3F7FB8' },
    waits: {
      mood: 'talk',
      armsDo: [{ to: [-80, 196] }, { to: [92, 226] }],
      holds: [at(note(['打竹板'], { width: 120, height: 130 }), 0, -46)],
    },
    plays: {
      mood: 'laugh',
      armsDo: [{ to: [-80, 196] }, { to: [92, 226] }],
      holds: [at(note(['打竹板'], { width: 120, height: 130 }), 0, -46), clappers],
    },
  },
  55: {
    look: { outfit: 'sport', wears: ['helmet'] },
    waits: {
      mood: 'doubt',
      armsDo: [{ to: [-60, 190], goes: 'over' }, { to: [78, 200] }],
      holds: [at(prop('bicycle', 190), 50, 20)],
    },
    plays: {
      mood: 'laugh',
      armsDo: [{ to: [-60, 190], goes: 'over' }, { to: [84, 244] }],
      holds: [at(prop('bicycle', 190), 50, 20), at(prop('bellhop-bell', 100), 0, -30)],
    },
  },
  '38b': {
    look: { ...TANG, hair: 'curly', weight: 0.7 },
    waits: { ...blowing, mood: 'shy', face: { mouth: 'small' } },
    plays: { ...piping, mood: 'shy' },
  },
  61: {
    look: { as: 'winter', sex: 'f' },
    waits: { mood: 'sick', face: { mouth: 'wail' }, armsDo: ['wave', { to: 'hair' }] },
    plays: {
      mood: 'happy',
      armsDo: [undefined, { to: [84, 216], goes: 'over' }],
      holds: [undefined, at(prop('folding-hand-fan', 150), 0, -40)],
    },
  },
  60: {
    look: { ...TANG, hair: 'fringe', wears: ['glasses'] },
    waits: {
      mood: 'dizzy',
      armsDo: [
        { to: [-70, 172], goes: 'over' },
        { to: [70, 172], goes: 'over' },
      ],
      holds: [sheets, sheets],
    },
    plays: { mood: 'smug', pose: 'hips' },
    before: [stand, 0, 74, 0.9],
  },
  62: {
    look: { ...TANG, age: 'old', hair: 'curly', hairColour: 'white' },
    waits: {
      mood: 'doubt',
      armsDo: [{ to: [-74, 214] }, undefined],
      holds: [at(prop('teacup-without-handle', 90), 0, -26)],
    },
    plays: {
      mood: 'happy',
      armsDo: [{ to: [-74, 190] }, { to: [78, 236] }],
      holds: [at(prop('teacup-without-handle', 90), 0, -26), at(prop('teapot', 130), -6, -20)],
    },
  },
  '39b': {
    look: { sex: 'f', hair: 'bun', outfit: 'apron' },
    waits: potOnly('doubt'),
    plays: drumming(lid(true), 'wink'),
  },
};

/**
 * Applied last, to the person together with cheeks and instrument, so everything inside `player`
 * is measured at a person's full size.
 */
const SIZE = 0.64;
/** How far below the shoulders the step in front hides them. */
const HIDDEN = 104;
/**
 * Without `before` the empty list leaves `thing` undefined, and it is skipped. `y` counts upwards
 * and is therefore negated. Order matters: cheeks go over the face, and the instrument over both.
 * The drum, `[drum, 0, 22, 0.86]`, sits 22 above the cut and ends up at 0.86 × 0.64, about 0.55 of
 * its own size.
 */
const player = (look: PersonOptions, before?: Player['before'], cheeks?: Drawing): Drawing => {
  const [thing, x = 0, y = 0, scale = 1] = before ?? [];
  return small(stack(bust(look, HIDDEN), cheeks, thing && at(thing, x, -y, { scale })), SIZE);
};

/** With half of it in their hands. */
export const waiting = (id: string): Drawing => {
  // The cast takes the id on trust; one that is not in `BAND` throws here.
  const { look, waits } = BAND[id] as Player;
  return player({ ...look, ...waits });
};
export const playing = (id: string): Drawing => {
  const { look, plays, before } = BAND[id] as Player;
  // The same person as in `waiting`, at the same cut and size, so that the change from one picture
  // to the other happens on the spot.
  return player({ ...look, ...plays }, before);
};
/** Not a breath: cheeks full, eyes on the one who is next. Some have been at it for a while. */
export const breathless = (id: string, i: number, toward: number): Drawing => {
  const { look, plays, before } = BAND[id] as Player;
  // Redness goes by the place in line: of every four the second and the fourth are red, the fourth
  // more deeply. For `i` = 5 the remainder is 1, hence '#F79A8C'.
  const skin = [undefined, '#F79A8C', undefined, '#F07B6E'][i % 4];
  // Built on `plays`, so arms and instrument stay; mood, face and gaze come after it and win.
  // Spreading an undefined `skin` adds no key, which leaves the person's own colour alone.
  const who: PersonOptions = {
    ...look,
    ...plays,
    ...(skin && { skin }),
    mood: 'shock',
    face: { mouth: 'small', signs: [] },
    look: toward,
  };
  // Asked of the finished `who`, because age and build decide where the mouth is.
  const [x, y] = anchors(who).mouth;
  // The same cut as in `player`: both have to use `HIDDEN`, or the cheeks slide off the face.
  const cut = bodyOf(who).shoulderY + HIDDEN;
  // The mouth's height counts up and the cut counts down, so the cheek lies at `-y - cut`, plus 3.
  // With a mouth at 330 and shoulders at -250 the cut is -146, and the cheek's middle -330 + 146 +
  // 3 = -181. At 39 to the side and 25 wide each way, a cheek leaves 14 free next to the middle of
  // the mouth.
  const cheek = (d: number) => cel(ellipse(x + d * 39, -y - cut + 3, 25, 21), skin ?? '#FFC4A8', { line: 4 });
  return player(who, before, stack(cheek(-1), cheek(1)));
};
