/** The scene of a war of words: a picture with its people, their bubbles, the score above, and the replies below. */
import { Button } from '../../engine/parts/Button.ts';
import { has, label, mask, type NodeOptions, node, type Prefab, sprite, type XY } from '../../engine/scene/prefab.ts';
import { innocentNames } from '../hands/innocent.ts';
import { actor, framedTo, type LevelFolder, levelScene, optionsOf, talkBubble, wide } from '../level/levelScene.ts';
import { ReplyDuelLevel } from './ReplyDuelLevel.ts';
import { replyList } from './replyList.ts';
import { Snug } from './Snug.ts';
import { FILL, HEART, type Score } from './Tally.ts';

/** Somebody who speaks; the node stands between the feet. */
export interface Person extends NodeOptions {
  at: XY;
  /** The part of the body that is there, if not the feet: 'lap', 'face'. */
  by?: string;
  /** Height at full size, for the bubble above: 392 for a standing adult. */
  tall?: number;
  /** The bubble hangs below the face: for whoever speaks between two others. */
  under?: boolean;
}

export interface DuelScene extends LevelFolder<ReplyDuelLevel> {
  /** By node name, which is also the figure's. */
  people: Readonly<Record<string, Person>>;
  /** Things in front that look as if they mattered: the line of that name says why not, to a tap. */
  innocent?: readonly Prefab[];
  /** Behind the people, and before them. */
  things?: readonly Prefab[];
  front?: readonly Prefab[];
  /** Replies to choose from, at most: three below each other, more in two columns. */
  replies?: number;
  /** The replies are a long list to scroll, of one column or two. */
  list?: 1 | 2;
  /** So many rounds whose replies are pictures, '1a' to '10d'. */
  pictured?: number;
}

/** The lower edge of the picture, and where its middle lies: the floor shows, and less of the ceiling. */
const FOOT = -160;
const MIDDLE = 176;
/** From the top of somebody's head to the middle of a bubble below the face. */
const UNDER = 250;

export function duelScene({
  people,
  things = [],
  front = [],
  innocent = [],
  replies = 3,
  list,
  pictured = 0,
  ...folder
}: DuelScene): Prefab {
  const height = 455 - FOOT;
  const map = node(
    'map',
    { at: [0, MIDDLE - FOOT - height / 2], size: [1000, 780] },
    sprite('bg=bg', { size: [1000, 780] }),
    ...things,
    ...Object.entries(people).map(([key, { tall, under, ...place }]) =>
      actor(key, place.at, { scale: 0.88, ...place }),
    ),
    ...front,
    ...innocent,
  );
  const score = optionsOf<ReplyDuelLevel>(folder.level)?.score ?? { kind: 'tug' };
  return levelScene(
    { type: ReplyDuelLevel, ...folder, props: { innocent: innocentNames(innocent) } },
    ...framedTo(FOOT, mask('duelWindow', { at: [0, FOOT + height / 2], size: [750, height] }, wide(), map)),
    ...scoreBoard(score),
    node('talkLayer', {}, ...Object.entries(people).map(([key, person]) => bubbleOf(key, person))),
    ...(list ? replyList(replies, list) : replyButtons(replies, pictured)),
  );
}

/** Above somebody's head, inside the picture; the tail shows who it is. */
function bubbleOf(key: string, { at: [x, y], scale = 0.88, tall = 392, under = false }: Person): Prefab {
  const size = typeof scale === 'number' ? scale : scale[1];
  const middle = Math.max(Math.min(x, 148), -148);
  const tail = Math.max(Math.min(x - middle, 160), -160);
  const top = y + MIDDLE + tall * size;
  const name = `${key}_talk`;
  if (under) return talkBubble(name, [middle, top - UNDER * size], tail || -1, [436, 112], 'text', { under });
  const bubble = talkBubble(name, [middle, Math.min(top + 100, 322)], tail || -1, [436, 112]);
  return { ...bubble, parts: [has(Snug, { headX: x, foot: top + 44 }), ...bubble.parts] };
}

/** Empty places in the wood that the replies fill. */
function replyButtons(count: number, pictured: number): Prefab[] {
  const isPair = count === 2 && pictured > 0;
  const columns = count > 3 || isPair ? 2 : 1;
  const pitch = 292 / Math.ceil(count / columns);
  const places = Array.from({ length: count }, (_, i): XY => {
    const y = -166 - pitch * (Math.floor(i / columns) + 0.5);
    return [columns > 1 ? (i % 2) * 356 - 178 : 0, y];
  });
  const size: XY = [columns > 1 ? 344 : 690, Math.min(pitch - 7, isPair ? 280 : 124)];
  const words = isPair
    ? { at: [0, -94] as const, size: [300, 60] as const }
    : pictured
      ? { at: [52, 4] as const, size: [200, size[1] - 20] as const }
      : { at: [0, 4] as const, size: [size[0] - 36, size[1] - 18] as const };
  const picturesOf = (i: number) =>
    Array.from({ length: pictured }, (_, round) => `${round + 1}${'abcd'[i]}`).map((key) =>
      sprite(`${key}=${key}`, { at: isPair ? [0, 34] : [-108, 4], scale: isPair ? 1.5 : 1, active: false }),
    );
  return [
    node('places', {}, ...places.map((at) => sprite('place', { picture: 'common/slot-empty', at, size, inner: true }))),
    node(
      'chooseLayer',
      { active: false, z: 30 },
      ...places.map((at, i) =>
        sprite(
          'choose',
          { picture: 'common/answer', at, size, inner: true },
          // Neighbours lie close: none reaches into the other.
          [has(Button, { leastTouch: size[1] })],
          label('lbl', '', { ...words, fontSize: count > 4 ? 30 : 36 }),
          pictured > 0 && node('pictures', {}, ...picturesOf(i)),
        ),
      ),
    ),
  ];
}

/** What tells who is ahead, along the picture's upper edge. */
export function scoreBoard(score: Score): Prefab[] {
  if (score.kind === 'all') return [];
  if (score.kind === 'tug' && score.turns)
    return [
      turnCount(score.turns[0], -196, 'red', 'head1'),
      turnCount(score.turns[1], 196, 'green', 'head2'),
      sprite('vs', { picture: 'common/versus', at: [0, 414] }),
    ];
  if (score.kind === 'tug')
    return [
      slidingBar('progress1', [-196, 414], 'red', 'head1'),
      slidingBar('progress2', [196, 414], 'green', 'head2'),
      ...(score.captions ?? []).map((caption, i) =>
        label(`caption${i + 1}`, caption, { ...COUNTED, at: [i ? 186 : -186, 414], inner: true }),
      ),
      sprite('vs', { picture: 'common/versus', at: [0, 414] }),
      ...(score.counts ?? []).flatMap((name, i) => heartCount(name, i ? 196 : -196)),
    ];
  if (score.kind === 'hearts') {
    const places = Array.from({ length: score.hearts }, (_, i) => (i - (score.hearts - 1) / 2) * 64);
    const heart = (x: number) =>
      node(
        'heart',
        { at: [x, 0], inner: true },
        sprite('kept', { picture: 'common/heart' }),
        sprite('lost', { picture: 'common/heart-lost', active: false }),
      );
    return [node('hp', { at: [0, 414] }, ...places.map(heart))];
  }
  return [
    node(
      'progressFrame',
      { at: [0, 414], size: [FILL + 16, 50] },
      sprite('track', { picture: 'common/bar', size: [FILL + 16, 50], inner: true }),
      mask(
        'maskProgress1',
        { size: [FILL, 34], radius: 17 },
        sprite('progress1', { picture: 'common/bar-yellow', at: [-FILL, 0], size: [FILL, 34] }),
      ),
      label('caption', score.caption, {
        fontSize: 26,
        weight: 900,
        inner: true,
        outline: { colour: '#FFFFFF', width: 7 },
      }),
    ),
  ];
}

const COUNTED = { fontSize: 26, weight: 900, outline: { colour: '#FFFFFF', width: 7 } } as const;

/** Where a heart breaks, from above. */
const CRACK: readonly XY[] = [
  [0, 32],
  [-7, 14],
  [7, 2],
  [-7, -12],
  [0, -32],
];
const halfHeart = (side: number): Prefab =>
  mask(
    'half',
    {
      size: [HEART, HEART],
      shape: 'polygon',
      polygons: [[...CRACK, [side * 32, -32] as const, [side * 32, 32] as const].map(([x, y]) => ({ x, y }))],
      active: false,
      inner: true,
    },
    sprite('heart', { picture: 'common/heart', inner: true }),
  );

/** A heart on a bar that empties, and how much is left of it. */
const heartCount = (name: string, x: number): Prefab[] => [
  node(
    `${name}Heart`,
    { at: [x - 30, 414], scale: 0.62 },
    sprite('lost', { picture: 'common/heart-lost', inner: true }),
    mask(`${name}Full`, { size: [HEART, HEART] }, sprite('heart', { picture: 'common/heart', inner: true })),
    halfHeart(-1),
    halfHeart(1),
  ),
  label(name, '100', { ...COUNTED, at: [x + 14, 414] }),
];

/** A face, and how many rounds it has won. */
const turnCount = (name: string, x: number, colour: 'red' | 'green', medal: string): Prefab => {
  const side = Math.sign(x);
  return node(
    `${name}Frame`,
    { at: [x, 414] },
    sprite('track', { picture: 'common/bar', at: [side * 60, 0], size: [140, 50], inner: true }),
    label(name, '0', { ...COUNTED, at: [side * 36, 1], fontSize: 38 }),
    sprite('medal', { picture: `common/medal-${colour}`, at: [side * 126, 0], size: [80, 80], inner: true }),
    sprite(`${medal}=${name}Head`, { at: [side * 126, 4], size: [58, 58] }),
  );
};

/** A bar that slides out of its track to the left; mirrored, to the right. */
function slidingBar(name: string, at: XY, colour: 'red' | 'green', medal: string): Prefab {
  const mirrored = colour === 'green';
  return node(
    `${name}Frame`,
    { at, size: [262, 50], scale: [mirrored ? -1 : 1, 1] },
    sprite('track', { picture: 'common/bar', size: [262, 50], inner: true }),
    mask(
      'barWindow',
      { size: [246, 34], radius: 17 },
      sprite(name, { picture: `common/bar-${colour}`, size: [246, 34] }),
    ),
    sprite('medal', { picture: `common/medal-${colour}`, at: [-126, 0], size: [80, 80], inner: true }),
    sprite(`${medal}=${name}Head`, { at: [-126, 4], size: [58, 58] }),
  );
}

/** Answer buttons one below the other, all white so that none gives itself away. */
export function answers(
  name: string,
  button: string,
  { count = 3, width = 674, pitch = 100 } = {},
  ...more: Prefab[]
): Prefab {
  const places = Array.from({ length: count }, (_, i) => -164 - (i + 0.5) * pitch);
  return node(
    name,
    { active: false, z: 30 },
    ...places.map((y) =>
      sprite(
        button,
        { picture: 'common/answer', at: [0, y], size: [width, pitch - 4], inner: true },
        label('lbl', '', { at: [0, 4], size: [width - 54, 64], fontSize: 36 }),
      ),
    ),
    ...more,
  );
}
