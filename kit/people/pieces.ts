/** A person as pieces from back to front, each with the part that it belongs to: for pictures, and for figures whose parts change. */
import type { Drawing } from '../draw/index.ts';

/** Parts whose look can change by itself. Left and right are those of the picture. */
export type BodyPart = 'body' | 'head' | 'leftArm' | 'rightArm' | 'leftLeg' | 'rightLeg';

export interface Piece {
  part: BodyPart;
  /** What it moves with; the shadow stays on the ground. */
  on: 'ground' | 'whole' | 'head';
  /** Order from back to front. */
  depth: number;
  drawing: Drawing;
}

/** Where pieces lie, from back to front. */
export const DEPTH = {
  shadow: 0,
  hair: 10,
  legs: 20,
  neck: 30,
  armBehind: 40,
  trunk: 50,
  skirt: 52,
  legsBefore: 60,
  arm: 70,
  patch: 72,
  hand: 74,
  head: 80,
  reach: 90,
} as const;

export const ARMS = ['leftArm', 'rightArm'] as const;
export const LEGS = ['leftLeg', 'rightLeg'] as const;
