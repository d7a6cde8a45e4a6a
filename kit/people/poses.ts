/** What arms and legs do. Angles in degrees: 0 hangs down, positive turns outward; upper part, then lower part. */

export type Bend = readonly [upper: number, lower: number];

export interface Pose {
  arms: readonly [left: Bend, right: Bend];
  legs?: readonly [left: Bend, right: Bend];
  /** Arms go behind the body, or above everything. */
  armsGo?: 'behind' | 'over';
  /** Both arms when seen from the side, where they differ. */
  fromSide?: Bend;
  /** The right hand points. */
  points?: boolean;
  sits?: boolean;
  kneels?: boolean;
  /** Kneels on the left knee only. */
  oneKnee?: boolean;
  /** Sits on the ground: legs crossed, stretched toward us, or squatting. */
  low?: 'crossed' | 'stretched' | 'squat';
  /** The head hangs that much lower. */
  drop?: number;
  lean?: number;
  /** Bends at the hip: from behind the back hides the head, from the side it lies level. */
  stoops?: boolean;
  /** Flat on the ground, head to the left. */
  lies?: boolean;
}

const both = (upper: number, lower: number): [Bend, Bend] => [
  [upper, lower],
  [upper, lower],
];

const REST: Bend = [14, 4];

export const POSES = {
  stand: { arms: both(14, 4) },
  hips: { arms: both(48, -58) },
  up: { arms: both(112, 166), armsGo: 'behind' },
  cheer: { arms: both(122, 158), armsGo: 'behind', legs: both(8, 6) },
  wave: { arms: [REST, [110, 165]] },
  point: {
    arms: [
      [46, -56],
      [84, 92],
    ],
    points: true,
  },
  think: {
    arms: [
      [26, -74],
      [22, -152],
    ],
    armsGo: 'over',
  },
  shrug: { arms: both(34, 112) },
  crossed: { arms: both(22, -80) },
  hold: { arms: both(20, -60) },
  run: {
    arms: [
      [60, -20],
      [40, 120],
    ],
    legs: [
      [30, -34],
      [26, 60],
    ],
    lean: 8,
  },
  sit: { arms: both(16, -20), sits: true },
  kneel: { arms: both(20, -30), kneels: true },
  /** On one knee, with something to give. */
  propose: {
    arms: [
      [20, -34],
      [64, 88],
    ],
    kneels: true,
    oneKnee: true,
  },
  phone: {
    arms: [
      [16, 6],
      [34, -158],
    ],
    armsGo: 'over',
  },
  scold: {
    arms: [
      [52, -62],
      [76, 120],
    ],
    points: true,
  },
  cover: { arms: both(40, -150), armsGo: 'over' },
  give: { arms: [REST, [58, 84]] },
  /** Round the large thing that `hugs` names. */
  hug: { arms: both(54, -52), fromSide: [34, 96] },
  /** A bowl in the left hand, chopsticks in the right. */
  eat: {
    arms: [
      [30, -96],
      [44, -146],
    ],
    armsGo: 'over',
  },
  salute: { arms: [REST, [100, -150]], armsGo: 'over' },
  /** Hands on the ears, the eyes, the cheeks. */
  ears: { arms: both(110, -156), armsGo: 'over' },
  eyes: { arms: both(140, -118), armsGo: 'over' },
  cheeks: { arms: both(96, -138), armsGo: 'over' },
  /** Arms spread: nobody gets past. */
  bar: { arms: both(86, 92), legs: both(9, 6) },
  /** Both hands on something high up. */
  hang: { arms: both(164, 176), armsGo: 'behind', legs: both(-2, 10) },
  climb: {
    arms: [
      [150, 172],
      [112, 168],
    ],
    armsGo: 'behind',
    legs: [
      [34, -30],
      [6, 4],
    ],
  },
  /** From the side: hands on a bar, feet on pedals. */
  ride: {
    arms: both(46, 84),
    legs: [
      [72, -6],
      [44, -18],
    ],
  },
  /** One leg far out: to trip somebody, to kick. */
  trip: {
    arms: both(20, -50),
    legs: [
      [3, 2],
      [58, 66],
    ],
  },
  bow: { arms: both(8, 0), drop: 30 },
  /** Deep down: for what lies on the ground, under a bonnet, in a chest. */
  stoop: { arms: both(6, -4), fromSide: [58, 70], stoops: true, drop: 62 },
  /** Over a table, head on the arms. */
  slump: { arms: both(52, -84), drop: 40 },
  lie: { arms: both(14, 4), lies: true },
  /** On the side, knees drawn up; best from the side. */
  curl: { arms: both(48, 120), legs: both(70, -10), lies: true },
  floor: { arms: both(20, -16), low: 'stretched' },
  lotus: { arms: both(24, -18), low: 'crossed' },
  squat: { arms: both(26, -40), low: 'squat' },
  violin: {
    arms: [
      [70, 104],
      [60, -76],
    ],
    armsGo: 'over',
  },
  /** Hands before the body, on keys, a drum, a wheel. */
  play: { arms: both(30, -24) },
} satisfies Record<string, Pose>;

export type PoseName = keyof typeof POSES;
export const poseOf = (name: PoseName = 'stand'): Pose => POSES[name];
