/** Where one sits on the edge of the bed. */
import { spot } from '../../../common/find/index.ts';

export const SEAT = spot(400, 640);
/** Where the flatmate stands, beside the bed. */
export const HOME = spot(620, 716);
