/** What a face tells: eyes, brows, mouth and what flies around the head. */

export type Eyes = 'open' | 'arc' | 'shut' | 'wide' | 'half' | 'heart' | 'down' | 'wink' | 'spiral';
export type Mouth = 'smile' | 'grin' | 'laugh' | 'frown' | 'wail' | 'grit' | 'o' | 'wavy' | 'smirk' | 'small' | 'flat';
export type Sign = 'tears' | 'vein' | 'sweat' | 'pale' | 'blush' | 'zzz' | 'green';

/**
 * expressionOf lays a person's `face` over the mood's entry field by field. Mood 'cry' with face {
 * eyes: 'open' } keeps the brow of −18, the wailing mouth and the tears.
 */
export interface Expression {
  eyes: Eyes;
  /** Degrees; positive lowers the inner ends. */
  brow: number;
  lift: number;
  mouth: Mouth;
  /**
   * A list given in `face` replaces the mood's list and is not added to it: 'cry' with ['blush']
   * loses its tears, and an empty list takes them away.
   */
  signs?: readonly Sign[];
}

/**
 * `satisfies` checks each entry but keeps the keys as literal names, from which Mood is made.
 * 'calm' has to stay, since expressionOf falls back on it.
 */
export const MOODS = {
  calm: { eyes: 'open', brow: 0, lift: 0, mouth: 'smile' },
  happy: { eyes: 'arc', brow: 0, lift: 4, mouth: 'grin' },
  laugh: { eyes: 'arc', brow: 0, lift: 6, mouth: 'laugh' },
  sad: { eyes: 'open', brow: -16, lift: 0, mouth: 'frown' },
  cry: { eyes: 'shut', brow: -18, lift: 2, mouth: 'wail', signs: ['tears'] },
  angry: { eyes: 'open', brow: 20, lift: -5, mouth: 'grit', signs: ['vein'] },
  shock: { eyes: 'wide', brow: -6, lift: 12, mouth: 'o', signs: ['sweat'] },
  scared: { eyes: 'wide', brow: -20, lift: 8, mouth: 'wavy', signs: ['sweat', 'pale'] },
  smug: { eyes: 'half', brow: 8, lift: 2, mouth: 'smirk' },
  love: { eyes: 'heart', brow: -4, lift: 6, mouth: 'grin', signs: ['blush'] },
  sleep: { eyes: 'down', brow: 0, lift: -2, mouth: 'small', signs: ['zzz'] },
  sick: { eyes: 'half', brow: -14, lift: 0, mouth: 'wavy', signs: ['green'] },
  shy: { eyes: 'down', brow: -10, lift: 3, mouth: 'smile', signs: ['blush'] },
  doubt: { eyes: 'half', brow: 12, lift: 0, mouth: 'flat' },
  wink: { eyes: 'wink', brow: 0, lift: 4, mouth: 'grin' },
  dizzy: { eyes: 'spiral', brow: -10, lift: 2, mouth: 'wavy' },
  /** Mouth open, for speaking figures. */
  talk: { eyes: 'open', brow: 0, lift: 2, mouth: 'laugh' },
} satisfies Record<string, Expression>;

export type Mood = keyof typeof MOODS;
