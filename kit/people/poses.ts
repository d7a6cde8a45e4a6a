/** What arms and legs do. Angles in degrees: 0 hangs down, positive turns outward; upper part, then lower part. */

export type Bend = readonly [upper: number, lower: number];

export interface Pose {
  arms: readonly [left: Bend, right: Bend];
  legs?: readonly [left: Bend, right: Bend];
  /** Arms go behind the body, or above everything. */
  armsGo?: 'behind' | 'over';
  /** The right hand points. */
  points?: boolean;
  sits?: boolean;
  kneels?: boolean;
  lean?: number;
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
} satisfies Record<string, Pose>;

export type PoseName = keyof typeof POSES;
export const poseOf = (name: PoseName = 'stand'): Pose => POSES[name];
