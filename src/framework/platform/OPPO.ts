/** Adapter of the OPPO quick game. */
import { QuickGame } from './QuickGame.ts';

export class OPPO extends QuickGame {}
