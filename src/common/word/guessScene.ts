/** The scene of a saying in a picture: the picture, its empty places, and the characters to choose from. */
import { label, mask, node, type Prefab, sprite } from '../../engine/scene/prefab.ts';
import { framedTo, type LevelFolder, levelScene, optionsOf, wide } from '../level/levelScene.ts';
import { WordGuessLevel } from './WordGuessLevel.ts';

export interface GuessScene extends LevelFolder<WordGuessLevel> {
  /** People and things in the picture, measured as in every scene. */
  things?: readonly Prefab[];
}

/**
 * Lower edge of the picture's window. The answer places reach up to -46, so a value below that
 * would let the picture run into them.
 */
const FOOT = -30;
/**
 * Cards in a row. The 3.5 that centres a row is half of 8 - 1, so both must change together: card
 * 9 stands in column 1 of row 1, at x -225, y -298.
 */
const COLUMNS = 8;

export function guessScene({ things = [], ...folder }: GuessScene): Prefab {
  const options = optionsOf<WordGuessLevel>(folder.level);
  // Spreading splits by code point, so a rare character outside the basic plane still gets one
  // place; without options there are none. Four places stand at x -168, -56, 56 and 168.
  const slots = [...(options?.right ?? '')];
  // From -30 up to 455 makes 485, centred on y 212.5.
  const height = 455 - FOOT;
  return levelScene(
    { type: WordGuessLevel, ...folder },
    ...framedTo(
      FOOT,
      mask(
        'bigImgLayer',
        { at: [0, FOOT + height / 2], size: [750, height] },
        wide(),
        node('bigImg', { at: [0, 20], scale: 1 }, sprite('bg=bg', { size: [1000, 780] }), ...things),
      ),
    ),
    node(
      'answerLayer',
      {},
      ...slots.map((_, i) =>
        sprite(
          'slot',
          {
            picture: 'common/slot-found',
            at: [(i - (slots.length - 1) / 2) * 112, -96],
            size: [100, 100],
            inner: true,
          },
          label('text', ' ', { size: [80, 80], fontSize: 56, weight: 900 }),
        ),
      ),
    ),
    node(
      'gridLayer',
      {},
      ...[...(options?.words ?? '')].map((_, i) =>
        sprite(
          'preGrid',
          {
            picture: 'common/card',
            at: [((i % COLUMNS) - 3.5) * 90, -206 - Math.floor(i / COLUMNS) * 92],
            size: [84, 86],
            inner: true,
          },
          label('text', ' ', { at: [0, 3], size: [66, 66], fontSize: 44 }),
        ),
      ),
    ),
  );
}
