/** The scene of lines to be drawn: questions on the left, answers on the right. */
import { Graphics } from '../../engine/parts/Graphics.ts';
import { has, label, node, type Prefab, ref, sprite } from '../../engine/scene/prefab.ts';
import { backdrop, type LevelFolder, levelScene, optionsOf } from '../level/levelScene.ts';
import { galleryOf, TOP } from './gallery.ts';
import { LineMatchLevel } from './LineMatchLevel.ts';

export interface MatchScene extends LevelFolder<LineMatchLevel> {
  /** What stands on the questions, from above. */
  questions: readonly string[];
  /** Shown in place of an answer that has no words. */
  picture?: string;
  /** Names of answers that have a picture of this name beside their words. */
  faces?: readonly string[];
  /** Pictures beside the words of the questions, from above. */
  marks?: readonly string[];
  /**
   * Who looks on from above the lines, by `spot`, before the picture 'gallery'. Of ten rows and more, y from 190 to 510 is seen;
   * with `rows: 6` in the level's options it is a whole scene, from 20 to 700.
   */
  gallery?: readonly Prefab[];
}

/** From the first row to the last. */
const HEIGHT = 790;
/** A row when somebody looks on, and the lower edge of the last one. */
const ROW = 66;
/** Of eleven and more, which would leave those who look on no room. */
const LOW_ROW = 60;
const END = -462;

export function matchScene({ questions, picture, faces = [], marks = [], gallery, ...folder }: MatchScene): Prefab {
  const { rows = questions.length } = optionsOf(folder.level) ?? {};
  const isPaged = rows < questions.length;
  const row = rows > 10 ? LOW_ROW : ROW;
  const pitch = gallery ? row : Math.min(HEIGHT / Math.max(questions.length - 1, 1), 110);
  const height = gallery ? row - 4 : 72;
  const top = gallery ? END + (rows - 0.5) * row : 400;
  const item = (i: number, x: number, width: number, text: string, shift = 0, ...more: Prefab[]): Prefab =>
    node(
      `btn_${i}`,
      {
        active: i < rows,
        at: [x, top - (i % rows) * pitch],
        size: [width, gallery ? row : Math.max(height, ROW)],
        inner: true,
      },
      sprite('normal', { picture: 'common/answer', size: [width, height] }),
      sprite('select', { picture: 'common/answer', size: [width, height], tint: 0xffe38a, active: false }),
      label('text', text, { at: [shift, 3], size: [width - 36 - 2 * shift, height - 16], fontSize: 32, fit: 'shrink' }),
      ...more,
    );
  const good = () => (picture ? [sprite(`${picture}=good`, { size: [64, 58], active: false })] : []);
  const medals = () =>
    faces.length
      ? [
          node(
            'faces',
            { at: [-94, 2], scale: gallery ? 0.9 : 1 },
            ...faces.map((key) => sprite(`${key}=${key}`, { active: false })),
          ),
        ]
      : [];
  return levelScene(
    {
      type: LineMatchLevel,
      ...folder,
      props: { graphics: ref('graphics'), graphicsFinal: ref('graphicsFinal') },
    },
    backdrop(),
    ...(gallery ? galleryOf(gallery, isPaged ? TOP - END - 8 - rows * row : 240, isPaged ? 700 : undefined) : []),
    node('graphicsFinal', {}, [has(Graphics)]),
    node('graphics', {}, [has(Graphics)]),
    node(
      'question',
      {},
      ...questions.map((text, i) => {
        const mark = marks[i];
        return mark
          ? item(i, -205, 310, text, 30, sprite(`${mark}=${mark}`, { at: [-104, 2] }))
          : item(i, -205, 310, text);
      }),
    ),
    node('answer', {}, ...questions.map((_, i) => item(i, 225, 270, '', faces.length && 32, ...good(), ...medals()))),
    node('touchLayer', { size: [750, 920] }),
  );
}
