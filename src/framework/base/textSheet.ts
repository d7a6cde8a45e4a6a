/** A white sheet with a long text under headings, which scrolls when it is longer than the sheet. */
import { ScrollView } from '../../engine/parts/ScrollView.ts';
import { layoutText } from '../../engine/parts/textLayout.ts';
import { has, label, mask, node, type Prefab, ref, shape, type XY } from '../../engine/scene/prefab.ts';
import { ScrollMark } from '../component/ScrollMark.ts';
import { face } from './look.ts';

export interface Section {
  /** None for a text that opens the sheet. */
  heading?: string;
  text: string;
}

const MARGIN = 20;
const LINE = 40;
const TEXT = { fontSize: 29, weight: 700, lineHeight: LINE } as const;
const HEADING = { fontSize: 31, weight: 700, colour: '#E2682A' } as const;

/** `at` is the middle of the sheet. */
export function textSheet(
  at: XY,
  size: readonly [width: number, height: number],
  sections: readonly Section[],
): Prefab {
  const [width, height] = size;
  const column = width - 2 * MARGIN;
  const lines: Prefab[] = [];
  // Runs down from the content's upper edge, where its anchor lies, so it sinks further below zero
  // with each line.
  let y = -10;
  sections.forEach(({ heading, text }, i) => {
    if (heading) {
      lines.push(label(`heading${i}`, heading, { at: [-column / 2, y - LINE / 2], anchor: [0, 0.5], ...HEADING }));
      y -= LINE + 6;
    }
    // The text is measured with the same font, line height and column as its label gets; if they
    // differed, sections would overlap or drift apart.
    const long = layoutText(text, { ...TEXT, fit: 'wrap', least: 1, width: column, height: 0 }).height;
    const place = { at: [0, y - long / 2], size: [column, long] } as const;
    lines.push(label(`text${i}`, text, { ...place, ...TEXT, align: 'left', verticalAlign: 'top', least: 1 }));
    y -= long + MARGIN;
  });
  // The height includes the margin after the last text: a single text 80 high without a heading
  // leaves y at -10 - 80 - 20 = -110, so the content is 110 high.
  const content = node('content', { size: [column, -y], anchor: [0.5, 1] }, ...lines);
  const inner = height - 24;
  // The shape `mark` draws nothing itself; ScrollMark gets it through the ref and draws into it.
  return node(
    'sheet',
    { at, size },
    [has(ScrollView), has(ScrollMark, { mark: ref('mark') })],
    face('paper', 'scroll', size),
    mask('window', { size: [width - 8, inner] }, content),
    shape('mark', { at: [width / 2 - 14, 0], size: [8, inner - 20] }, () => {}),
  );
}
