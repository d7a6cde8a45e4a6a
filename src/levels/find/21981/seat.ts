/** Where one sits on the edge of the bed. */
import { spot } from '../../../common/find/index.ts';

export const SEAT = spot(404, 574);
