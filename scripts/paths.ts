/** Folders that the commands work in. */
import path from 'node:path';
import { fileURLToPath } from 'node:url';

export const ROOT = fileURLToPath(new URL('..', import.meta.url));
/** Everything that can be made again, kept between runs. */
export const CACHE = path.join(ROOT, '.cache');
/** Baked pictures, sounds, fonts and tables, laid out as the page asks for them. */
export const ASSETS = path.join(CACHE, 'assets');
export const DIST = path.join(ROOT, 'dist');
