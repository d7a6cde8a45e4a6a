/** Where the places of a person are, for things to be put there. */
import { limbsOf } from './doing.ts';
import { bodyOf, stanceOf } from './measures.ts';
import type { PersonOptions } from './options.ts';

export type Anchor =
  | 'hair'
  | 'face'
  | 'eyes'
  | 'mouth'
  | 'neck'
  | 'chest'
  | 'pocket'
  | 'belly'
  | 'leftHand'
  | 'rightHand'
  | 'lap'
  | 'leftFoot'
  | 'rightFoot'
  | 'feet';

/** Places in a person's own space, right and up from between the feet: `anchors(NUO).mouth` is [0, 292]. A node that stands on the person uses the same numbers. */
export function anchors(options: PersonOptions): Record<Anchor, readonly [x: number, y: number]> {
  const body = bodyOf(options);
  const { head, headY, shoulderY, hipY, shoulder, waist, hip, torso, legWidth } = body;
  const stance = stanceOf(options);
  const { palms } = limbsOf(options, body);
  const turn = (stance.turn * Math.PI) / 180;
  const place = (x: number, y: number) =>
    [
      Math.round(stance.x + x * Math.cos(turn) - y * Math.sin(turn)),
      Math.round(-stance.y - x * Math.sin(turn) - y * Math.cos(turn)),
    ] as const;
  const ahead = { left: -30, right: 30, away: 0 }[options.turns ?? options.side ?? 'away'];
  const foot = hip - legWidth / 2 + 4;
  return {
    hair: place(0, headY - 72 * head),
    face: place(ahead / 3, headY + 10 * head),
    eyes: place(ahead, headY + 8 * head),
    mouth: place(ahead * 1.3, headY + 38 * head),
    neck: place(0, shoulderY),
    chest: place(0, shoulderY + torso * 0.3),
    pocket: place(shoulder * 0.5, shoulderY + torso * 0.42),
    belly: place(0, shoulderY + torso * 0.66 + waist * 0.1),
    leftHand: place(...palms[0]),
    rightHand: place(...palms[1]),
    lap: place(0, hipY + 6),
    leftFoot: place(-foot, -12),
    rightFoot: place(foot, -12),
    feet: place(0, -12),
  };
}
