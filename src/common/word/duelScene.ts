/** The scene of a war of words: two people, a bar for each above them, answers below. */
import { label, mask, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { actor, backdrop, type LevelFolder, levelScene, talkBubble } from '../level/levelScene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';

export interface DuelScene extends LevelFolder<ReplyDuelLevel> {
  /** Figures left and right, by their pictures; 'girl' has the bubble 'girl_talk', and 'girlHead' on its bar. */
  pair: readonly [left: string, right: string];
  /** Whoever else is there, between the background 'bg' and the two. */
  between?: readonly Prefab[];
}

/** Where the two stand. */
const FEET = -152;

export function duelScene({ pair: [left, right], between = [], ...folder }: DuelScene): Prefab {
  return levelScene(
    { type: ReplyDuelLevel, ...folder },
    backdrop(),
    ...between,
    actor(left, [-190, FEET]),
    actor(right, [190, FEET]),
    slidingBar('progress1', [-196, 414], 'red', `${left}Head`),
    slidingBar('progress2', [196, 414], 'green', `${right}Head`),
    sprite('vs', { picture: 'common/versus', at: [0, 414] }),
    node('talkLayer', {}, talkBubble(`${left}_talk`, [-128, 302], -70), talkBubble(`${right}_talk`, [128, 302], 70)),
    answers('chooseLayer', 'choose'),
  );
}

/** A bar that slides out of its track to the left; mirrored, to the right. */
export function slidingBar(name: string, at: XY, colour: 'red' | 'green', medal: string): Prefab {
  const mirrored = colour === 'green';
  return node(
    `${name}Frame`,
    { at, size: [262, 50], scale: [mirrored ? -1 : 1, 1] },
    sprite('track', { picture: 'common/bar', size: [262, 50] }),
    mask('window', { size: [246, 34], radius: 17 }, sprite(name, { picture: `common/bar-${colour}`, size: [246, 34] })),
    sprite('medal', { picture: `common/medal-${colour}`, at: [-126, 0], size: [80, 80] }),
    sprite(`${medal}=${name}Head`, { at: [-126, 4], size: [58, 58] }),
  );
}

/** Answer buttons one below the other, all white so that none gives itself away. */
export function answers(name: string, button: string, { count = 3, width = 674 } = {}): Prefab {
  const places = Array.from({ length: count }, (_, i) => -214 - i * 100);
  return node(
    name,
    { active: false, z: 30 },
    ...places.map((y) =>
      sprite(
        button,
        { picture: 'common/answer', at: [0, y], size: [width, 96] },
        label('lbl', '', { at: [0, 4], size: [width - 54, 64], fontSize: 36 }),
      ),
    ),
  );
}
