/** The moves that all people share, as keys for their joints and faces. Angles in degrees, counter-clockwise. */
import type { BoneKey } from '../../src/engine/art.ts';
import type { Mood } from '../people/index.ts';

/** Joints of a person: the whole, trunk and head, arms at the shoulders, legs at the hips. */
export type Joint = 'whole' | 'trunk' | 'head' | 'armL' | 'armR' | 'legL' | 'legR';

/**
 * One animation, told by two tracks over the same clock: `joints` moves the body and `faces` swaps
 * the head's picture. `rig` in rig.ts turns both into the engine's form. A joint left out gets no
 * keys at all, so `nod` leaves arms and legs alone, and a move without `faces`, such as `walk`,
 * keeps the figure's own face throughout.
 */
export interface Move {
  /**
   * Length of one run. The keys count in the same seconds, from 0, and the last key of a joint in
   * `MOVES` falls exactly on this value. Whoever changes it has to change the times given to
   * `swing`, `breathe`, `hop`, `arms` or `step` as well, because nothing scales them to fit.
   */
  seconds: number;
  /**
   * The names double as bone names: `moveData` in rig.ts hands this record on unchanged, so a
   * joint added to `Joint` needs a bone of the same name there.
   */
  joints: Partial<Record<Joint, BoneKey[]>>;
  /** Faces from a moment on; the figure's own where `undefined`. */
  faces?: readonly (readonly [t: number, mood: Mood | undefined])[];
}

/**
 * Turns for `swing`, without the closing one, which it adds itself. The length of the list sets
 * the pace and is also a divisor, so there must be at least one angle. `swing(1.2, [0, 16, 6])`
 * gives 0, 16, 6 and 0 again at 0, 0.4, 0.8 and 1.2 seconds.
 */
type Angles = readonly number[];

/** Keys at even distances that come back to their start. */
const swing = (seconds: number, angles: Angles): BoneKey[] =>
  [...angles, angles[0] ?? 0].map((angle, i) => ({ t: (seconds * i) / angles.length, angle }));
/** So many breaths, each of these seconds. */
export const breathe = (seconds: number, low = 0.975, times = 1): BoneKey[] =>
  Array.from({ length: times * 2 + 1 }, (_, i) => ({
    t: (seconds * i) / 2,
    ...(i % 2 && { scaleX: 1 + (1 - low) * 0.5, scaleY: low }),
  }));
/**
 * Each jump gives two keys, a squashed one on the ground and a stretched one at the top, and the
 * final `concat` adds the last landing. That landing has the scales of the first key, so a repeat
 * joins without a jerk. `hop(0.9, 16, 2)` has ground keys at 0, 0.45 and 0.9 and tops at 0.2025
 * and 0.6525.
 */
const hop = (seconds: number, height: number, times = 1): BoneKey[] =>
  Array.from({ length: times }, (_, i): BoneKey[] => {
    // Start of this jump, which is also the landing of the one before; that is why no separate
    // landing key is needed between two jumps.
    const at = (seconds * i) / times;
    // Length of a single jump. The top comes at 45 percent of it, so the way up is a little
    // shorter than the way down.
    const one = seconds / times;
    return [
      { t: at, scaleY: 0.93, scaleX: 1.04, ease: 'quadOut' },
      { t: at + one * 0.45, y: height, scaleY: 1.04, scaleX: 0.98, ease: 'quadIn' },
    ];
  })
    .flat()
    .concat({ t: seconds, scaleY: 0.93, scaleX: 1.04 });
/** Arms up to the sides: left turns clockwise, right counter-clockwise. */
const arms = (seconds: number, angles: Angles): Pick<Move['joints'], 'armL' | 'armR'> => ({
  armL: swing(
    seconds,
    angles.map((angle) => -angle),
  ),
  armR: swing(seconds, angles),
});

/**
 * One full stride, two paces long. The legs go against each other, and each arm goes against the
 * leg on its own side. With `step(0.8, 22)` the left leg stands at 22, 0, -22, 0 and 22 at 0, 0.2,
 * 0.4, 0.6 and 0.8 seconds. The body is 7 higher at 0.2 and 0.6, just when both legs pass the
 * middle, and low when they are spread. Trunk and head stay free, so `run` can add its forward
 * lean beside the spread without overwriting anything.
 */
const step = (seconds: number, reach: number): Move['joints'] => ({
  legL: swing(seconds, [reach, 0, -reach, 0]),
  legR: swing(seconds, [-reach, 0, reach, 0]),
  armL: swing(seconds, [-reach, 0, reach, 0]),
  armR: swing(seconds, [reach, 0, -reach, 0]),
  whole: [{ t: 0 }, { t: seconds / 4, y: 7 }, { t: seconds / 2 }, { t: (seconds * 3) / 4, y: 7 }, { t: seconds }],
});

/**
 * `satisfies` checks each entry against `Move` yet keeps the exact keys, from which `MoveName` is
 * made; a plain `Record<string, Move>` annotation would widen them to any string. Most entries end
 * in the pose they began with and can repeat smoothly. `point`, `fall`, `faint` and `wake` do not:
 * `fall` ends lying at 90 degrees, for instance, so a repeat would snap back upright. In `talk`
 * the `undefined` faces close the mouth again between the syllables by showing the person's own
 * face.
 */
export const MOVES = {
  idle: { seconds: 2.4, joints: { trunk: breathe(2.4) } },
  talk: {
    seconds: 1.2,
    joints: { head: swing(1.2, [0, 3, -2, 2]), trunk: breathe(1.2, 0.985), armR: swing(1.2, [0, 16, 6]) },
    faces: [
      [0, 'talk'],
      [0.16, undefined],
      [0.32, 'talk'],
      [0.54, undefined],
      [0.7, 'talk'],
      [0.98, undefined],
    ],
  },
  laugh: {
    seconds: 0.8,
    joints: { trunk: breathe(0.4, 0.95).concat({ t: 0.6, scaleY: 0.95 }, { t: 0.8 }), head: swing(0.8, [0, 7, 0, -7]) },
    faces: [[0, 'laugh']],
  },
  cry: {
    seconds: 1,
    joints: {
      trunk: breathe(0.5, 0.96).concat({ t: 0.75, scaleY: 0.96 }, { t: 1 }),
      head: swing(1, [-4, 4]),
      ...arms(1, [-8, -14]),
    },
    faces: [[0, 'cry']],
  },
  sob: {
    seconds: 1.6,
    joints: {
      trunk: [
        { t: 0, scaleY: 0.96 },
        { t: 0.2, scaleY: 0.92 },
        { t: 0.4, scaleY: 0.96 },
        { t: 0.6, scaleY: 0.92 },
        { t: 1.6, scaleY: 0.96 },
      ],
      head: swing(1.6, [-6, -9]),
    },
    faces: [[0, 'cry']],
  },
  angry: {
    seconds: 0.6,
    joints: { whole: swing(0.6, [0, -2, 0, 2]), ...arms(0.6, [24, 30]), head: swing(0.6, [0, 3, 0, -3]) },
    faces: [[0, 'angry']],
  },
  scold: {
    seconds: 1,
    joints: { trunk: swing(1, [-4, -8]), armR: swing(1, [66, 84, 68, 84]), armL: swing(1, [-18, -22]) },
    faces: [[0, 'angry']],
  },
  scared: {
    seconds: 0.3,
    joints: {
      whole: [
        { t: 0, x: -3 },
        { t: 0.08, x: 3 },
        { t: 0.15, x: -3 },
        { t: 0.23, x: 3 },
        { t: 0.3, x: -3 },
      ],
      ...arms(0.3, [50, 56]),
    },
    faces: [[0, 'scared']],
  },
  shake: { seconds: 0.4, joints: { whole: swing(0.4, [-2, 2, -2, 2]) }, faces: [[0, 'scared']] },
  hit: {
    seconds: 1,
    joints: {
      whole: [{ t: 0 }, { t: 0.08, x: -22, angle: 14, ease: 'quadOut' }, { t: 0.35, x: -18, angle: 10 }, { t: 1 }],
      head: [{ t: 0 }, { t: 0.08, angle: 18 }, { t: 1 }],
      ...arms(1, [0, 70, 30]),
    },
    faces: [
      [0, 'shock'],
      [0.45, 'dizzy'],
    ],
  },
  slap: {
    seconds: 1,
    joints: {
      trunk: [{ t: 0 }, { t: 0.3, angle: 8 }, { t: 0.42, angle: -12 }, { t: 0.7, angle: -8 }, { t: 1 }],
      armR: [{ t: 0 }, { t: 0.3, angle: 150, ease: 'quadIn' }, { t: 0.42, angle: 70 }, { t: 0.7, angle: 64 }, { t: 1 }],
    },
    faces: [[0, 'angry']],
  },
  sing: {
    seconds: 1.6,
    joints: { head: swing(1.6, [-8, 8]), trunk: swing(1.6, [-3, 3]), ...arms(1.6, [40, 70, 46, 70]) },
    faces: [
      [0, 'laugh'],
      [0.8, 'happy'],
      [1, 'laugh'],
    ],
  },
  dance: {
    seconds: 0.9,
    joints: {
      whole: hop(0.9, 16, 2),
      trunk: swing(0.9, [-8, 8]),
      armL: swing(0.9, [-130, -40]),
      armR: swing(0.9, [40, 130]),
      legL: swing(0.9, [0, -14]),
      legR: swing(0.9, [14, 0]),
    },
    faces: [[0, 'happy']],
  },
  walk: { seconds: 0.8, joints: step(0.8, 22) },
  run: {
    seconds: 0.44,
    joints: {
      ...step(0.44, 42),
      trunk: [
        { t: 0, angle: -8 },
        { t: 0.44, angle: -8 },
      ],
    },
  },
  point: {
    seconds: 1.4,
    joints: {
      armR: [{ t: 0 }, { t: 0.2, angle: 84, ease: 'backOut' }, { t: 1.1, angle: 80 }, { t: 1.4, angle: 80 }],
      trunk: [{ t: 0 }, { t: 0.2, angle: -4 }, { t: 1.4, angle: -4 }],
    },
  },
  give: {
    seconds: 1.2,
    joints: {
      armR: [{ t: 0 }, { t: 0.4, angle: 62 }, { t: 0.9, angle: 62 }, { t: 1.2 }],
      trunk: [{ t: 0 }, { t: 0.4, angle: -6 }, { t: 0.9, angle: -6 }, { t: 1.2 }],
    },
    faces: [[0, 'happy']],
  },
  push: {
    seconds: 0.9,
    joints: {
      whole: swing(0.9, [-14, -18]),
      armR: swing(0.9, [76, 84]),
      armL: swing(0.9, [60, 70]),
      legL: swing(0.9, [-10, 6]),
    },
    faces: [[0, 'angry']],
  },
  fall: {
    seconds: 1.1,
    joints: {
      whole: [
        { t: 0, ease: 'quadIn' },
        { t: 0.5, angle: 88, y: 26, ease: 'linear' },
        { t: 0.62, angle: 82, y: 34 },
        { t: 0.74, angle: 90, y: 26 },
        { t: 1.1, angle: 90, y: 26 },
      ],
      ...arms(1.1, [0, 80, 90, 70]),
    },
    faces: [
      [0, 'shock'],
      [0.55, 'dizzy'],
    ],
  },
  faint: {
    seconds: 1.6,
    joints: {
      whole: [
        { t: 0 },
        { t: 0.4, angle: -5 },
        { t: 0.7, angle: 6, ease: 'quadIn' },
        { t: 1.2, angle: 90, y: 26 },
        { t: 1.6, angle: 90, y: 26 },
      ],
    },
    faces: [
      [0, 'dizzy'],
      [1.2, 'sleep'],
    ],
  },
  sleep: { seconds: 3, joints: { trunk: breathe(3, 0.96), head: swing(3, [8, 13]) }, faces: [[0, 'sleep']] },
  wake: {
    seconds: 1.2,
    joints: { ...arms(1.2, [0, 140, 150]), trunk: [{ t: 0, scaleY: 0.95 }, { t: 0.5, scaleY: 1.04 }, { t: 1.2 }] },
    faces: [
      [0, 'sleep'],
      [0.4, 'talk'],
      [0.9, 'happy'],
    ],
  },
  win: { seconds: 0.7, joints: { whole: hop(0.7, 46), ...arms(0.7, [130, 158]) }, faces: [[0, 'laugh']] },
  jump: { seconds: 0.7, joints: { whole: hop(0.7, 60), ...arms(0.7, [20, 84]) }, faces: [[0, 'shock']] },
  wave: { seconds: 0.8, joints: { armR: swing(0.8, [126, 154]), head: swing(0.8, [0, -4]) }, faces: [[0, 'happy']] },
  think: { seconds: 2.4, joints: { head: swing(2.4, [7, 11]), trunk: breathe(2.4) }, faces: [[0, 'doubt']] },
  nod: {
    seconds: 0.7,
    joints: { head: [{ t: 0 }, { t: 0.18, y: -9 }, { t: 0.35 }, { t: 0.53, y: -9 }, { t: 0.7 }] },
    faces: [[0, 'happy']],
  },
  love: { seconds: 1.6, joints: { head: swing(1.6, [-6, 6]), trunk: swing(1.6, [-3, 3]) }, faces: [[0, 'love']] },
  shocked: {
    seconds: 1.4,
    joints: {
      whole: [{ t: 0 }, { t: 0.12, y: 22, ease: 'quadIn' }, { t: 0.24 }, { t: 1.4 }],
      ...arms(1.4, [0, 60, 56, 50]),
    },
    faces: [[0, 'shock']],
  },
  smug: { seconds: 2, joints: { head: swing(2, [3, -3]), trunk: breathe(2) }, faces: [[0, 'smug']] },
  sad: { seconds: 2.4, joints: { trunk: breathe(2.4, 0.97), head: swing(2.4, [-6, -9]) }, faces: [[0, 'sad']] },
  burnt: {
    seconds: 1.6,
    joints: {
      whole: [{ t: 0 }, { t: 0.1, y: 30, ease: 'quadIn' }, { t: 0.3 }, { t: 1.6 }],
      ...arms(1.6, [100, 40, 20]),
    },
    faces: [[0, 'dizzy']],
  },
} satisfies Record<string, Move>;

/**
 * Follows the table by itself: a new entry in `MOVES` is a valid name at once, and a removed one
 * fails to compile wherever it is still written out.
 */
export type MoveName = keyof typeof MOVES;
/**
 * The return type widens the entry to `Move`, so callers can read `faces` even where an entry has
 * none. It is the shared object and not a copy: changing it would change the move for every
 * figure, so `rig` spreads it into a new one to swap the faces. An unknown name is not caught
 * here; `rig` tests for that first.
 */
export const moveOf = (name: MoveName): Move => MOVES[name];
