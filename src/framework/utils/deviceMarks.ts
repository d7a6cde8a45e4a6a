/** Marks that the device keeps beside the player's save: signed in once, consented once. */
import { game } from '../services.ts';

export const Mark = { signedIn: 'plov_login', consented: 'oxbowFern_privacypolicy' } as const;
type Mark = (typeof Mark)[keyof typeof Mark];

export function isMarked(mark: Mark): boolean {
  try {
    return Boolean(game.host.storage.get(mark));
  } catch {
    return false;
  }
}

/** A device that keeps nothing asks again at the next start. */
export function setMark(mark: Mark): void {
  try {
    game.host.storage.set(mark, '1');
  } catch (error) {
    game.host.log('warn', `'${mark}' was not kept: ${error}`);
  }
}
