/*
 * Places grandpa, his keyboard, the seats and the cow for guessScene, with the closing picture
 * above them.
 */
import { actor, guessScene, lastScene, screenSpot, spot, standing, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The notes start hidden, at (500, 280), (560, 330) and (620, 280). phones has a size and follows
 * the cow, so it lies over her head.
 */
export default guessScene({
  id: -24278,
  level,
  texts,
  things: [
    actor('grandpa', spot(366, 540), { scale: 0.78 }),
    thing('keyboard', spot(366, 452)),
    ...[1, 2, 3].map((i) => thing(`note${i}`, spot(440 + i * 60, 330 - (i % 2) * 50), 'note', { active: false })),
    standing('seats', spot(330, 622)),
    actor('cow', spot(690, 596), { scale: 0.86 }),
    thing('phones', spot(700, 330), [320, 460]),
  ],
  above: [lastScene('end', actor('duo', screenSpot(500, 1190)))],
});
