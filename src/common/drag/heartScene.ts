/** The scene of a board that is completed after notes: they lie above it, beside the hearts. */
import { scroll } from '../../engine/parts/prefabs.ts';
import { label, node, type Prefab, sprite } from '../../engine/scene/prefab.ts';
import { optionsOf, wide } from '../level/levelScene.ts';
import { type HeartOptions, HeartsLevel } from './HeartsLevel.ts';
import { type StripScene, stripScene } from './stripScene.ts';

/** Height of the notes. */
const HEAD = 176;
/**
 * Height of one note; its slip is 6 lower and its text 10 lower, which leaves a margin. The view
 * of the notes is HEAD - 10 = 166 high, so about three are seen at once and the others are
 * scrolled to.
 */
const ROW = 54;
const PAPER = 0xfff3d6;

/**
 * Only the text of a note is used here, not the numbers after it. Names count from 1, and
 * 'rightImg' lies hidden at the same spot as the plain mark, ready to be switched on.
 */
const note = ([text]: readonly [string, ...number[]], i: number): Prefab =>
  node(
    `note${i + 1}`,
    { size: [620, ROW] },
    sprite('slip', { picture: 'common/plate', size: [620, ROW - 6], tint: PAPER, inner: true }),
    node(
      'stateLayer',
      { at: [-284, 0], inner: true },
      sprite('defaultImg', { picture: 'common/plate', size: [24, 24], tint: 0xc9b48e }),
      sprite('rightImg', { picture: 'common/done', scale: 0.3, active: false }),
    ),
    label('desText', text, { at: [20, 0], size: [560, ROW - 10], fontSize: 28, align: 'left', inner: true }),
  );

/**
 * The column is centred on its parent whatever the number: three hearts lie at 52, 0 and -52, with
 * '1' on top. Each holds both pictures at one spot, the lost one hidden.
 */
const heart = (_: unknown, i: number, all: readonly unknown[]): Prefab =>
  node(
    String(i + 1),
    { at: [0, ((all.length - 1) / 2 - i) * 52], inner: true },
    sprite('love1', { picture: 'common/heart' }),
    sprite('love2', { picture: 'common/heart-lost', active: false }),
  );

/** Two fingers bring the faces nearer. */
export function heartScene({
  level,
  chart = [1000, 740],
  ...scene
}: Omit<StripScene, 'kind' | 'head' | 'over'>): Prefab {
  // Without options there are no notes and three hearts.
  const options = optionsOf<HeartsLevel>(level as HeartOptions);
  const { notes = [], loveTotalNum = 3 } = options ?? {};
  // What follows the spread wins over the caller's scene. The head hangs from a top edge at 455:
  // notes and hearts have their middle at 455 - 88 = 367, and the ink line closes it at 279.
  return stripScene({
    ...scene,
    level,
    kind: HeartsLevel,
    chart,
    zoom: [1, 1],
    head: HEAD,
    over: [
      sprite('notes', { picture: 'common/wood-light', at: [0, 455 - HEAD / 2], size: [750, HEAD] }, wide()),
      scroll(
        'desListScrollView',
        {
          at: [-48, 455 - HEAD / 2],
          size: [630, HEAD - 10],
          scroll: { way: 'vertical' },
          layout: { spacing: 2, padding: 4 },
          content: 'desListContent',
        },
        ...notes.map(note),
      ),
      node('loveValueRoot', { at: [322, 455 - HEAD / 2] }, ...Array.from({ length: loveTotalNum }).map(heart)),
      sprite('line-notes', { picture: 'common/ink', at: [0, 455 - HEAD], size: [750, 8] }, wide()),
    ],
  });
}
