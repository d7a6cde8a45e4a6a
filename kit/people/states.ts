/** How somebody is, by name: what cold, heat, rain or luck do to pose, face and skin. */
import type { PersonOptions } from './options.ts';

export const STATES = {
  cold: { skin: '#C9D6F5', mood: 'scared', pose: 'crossed' },
  warm: { mood: 'happy', pose: 'stand' },
  hot: { skin: '#FF9F86', face: { eyes: 'half', brow: -10, mouth: 'wavy', signs: ['sweat'] }, pose: 'stand' },
  tired: { face: { eyes: 'half', brow: -12, lift: -2, mouth: 'small' }, pose: 'stand', tilt: 8 },
  asleep: { mood: 'sleep', tilt: 10 },
  ill: { mood: 'sick', tilt: -6 },
  well: { mood: 'happy', pose: 'cheer' },
  cross: { mood: 'angry', pose: 'hips' },
  afraid: { mood: 'scared', pose: 'cover' },
  pleased: { mood: 'happy', pose: 'hold' },
  proud: { mood: 'smug', pose: 'hips' },
  inLove: { mood: 'love', pose: 'cover' },
} satisfies Record<string, PersonOptions>;

export type State = keyof typeof STATES;
