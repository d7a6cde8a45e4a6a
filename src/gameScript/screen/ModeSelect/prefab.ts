/** The cards of all themes. */
import { Button } from '../../../engine/parts/Button.ts';
import { ScrollView } from '../../../engine/parts/ScrollView.ts';
import { Widget } from '../../../engine/parts/Widget.ts';
import { has, label, mask, node, type Prefab, shape, sprite } from '../../../engine/scene/prefab.ts';
import { drop, rise } from '../../../framework/base/entrances.ts';
import { and, backdrop, face, INK, titleRibbon, whiteLabel } from '../../../framework/base/look.ts';
import topBar from '../../item/TopBar/prefab.ts';
import { ModeSelect } from './ModeSelect.ts';

/** As many themes as there may be. */
const MOST = 12;
/**
 * The colours repeat after five cards, so card 5 is orange again.
 */
const COLOURS = ['orange', 'pink', 'purple', 'blue', 'green'] as const;
/**
 * Columns lie 342 apart and rows 272, which leaves gaps of 20 and 22 between cards of this size.
 */
const SIZE = [322, 250] as const;

/**
 * Builds one hidden card, which ModeSelect activates once it has a theme for it. The parts carry
 * the card's name, as in count-theme3, because ModeSelect.fill looks them up that way. Card 3
 * stands in the right column at y = -272 - 145 = -417.
 */
function card(i: number): Prefab {
  const name = `theme${i}`;
  const colour = COLOURS[i % COLOURS.length] ?? 'orange';
  return node(
    name,
    { at: [i % 2 ? 171 : -171, -272 * Math.floor(i / 2) - 145], size: SIZE, active: false },
    [has(Button, { press: 'none' })],
    sprite(`img-${name}`, { at: [0, 25], size: [302, 180] }),
    node(
      `lock-${name}`,
      { at: [0, 25], active: false },
      shape('shade', {}, (pen) => pen.rect(-151, -90, 302, 180).fill(INK, 0.5)),
      sprite('padlock', { picture: 'lock' }),
    ),
    face('frame', `card-${colour}`, SIZE),
    whiteLabel(`name-${name}`, '', colour, { at: [0, -92], size: [290, 54], fontSize: 30 }),
    node(
      `count-${name}`,
      { at: [97, -45] },
      sprite('pill', { size: [102, 38], picture: 'pill', tint: 0xfff6e3 }),
      label('countText', '', { size: [92, 32], fontSize: 25, weight: 900 }),
    ),
    sprite(`done-${name}`, { at: [115, -27], picture: 'done', active: false }),
  );
}

const down = [has(Widget, { fill: 'down' })];

/**
 * The content is anchored at its top edge and starts with no height: the cards hang downward from
 * there at negative y, and ModeSelect sets the height when it knows how many are shown.
 */
export default node(
  'ModeSelect',
  { size: [750, 1334] },
  [has(ModeSelect)],
  backdrop(),
  and(titleRibbon('全部主题', { at: [0, 500], width: 480, colour: 'purple' }), drop(0.1)),
  node(
    'list',
    { at: [0, -110], size: [726, 1060] },
    rise(0.05),
    face('paper', 'paper', [726, 1060], {}, down),
    mask(
      'scroll',
      { size: [726, 1032] },
      [has(ScrollView), ...down],
      node('content', { size: [726, 0], anchor: [0.5, 1] }, ...Array.from({ length: MOST }, (_, i) => card(i))),
    ),
  ),
  topBar,
);
