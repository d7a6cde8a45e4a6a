/** A repair that asks for a finger and not for a way: a tap does it, and a short pull to whichever side. */
import type { Fix } from './FixSceneLevel.ts';

type Touched = Pick<Fix, 'on' | 'needs' | 'unless' | 'seen' | 'done' | 'id' | 'partOf' | 'uses' | 'again' | 'runs'>;

export const anyhow = (fix: Touched, way = 20): Fix[] => [
  { ...fix, do: 'tap' },
  { ...fix, do: 'pull', way },
];
