/** The theme menu. */
import { Button } from '../../../engine/parts/Button.ts';
import { Widget } from '../../../engine/parts/Widget.ts';
import { has, label, node, type Prefab, ref, sprite, type XY } from '../../../engine/scene/prefab.ts';
import { cornerButton, drop, pop, rise } from '../../../framework/base/entrances.ts';
import { hill, player } from '../../../framework/base/hill.ts';
import { and, backdrop, button, type Colour, face, whiteLabel } from '../../../framework/base/look.ts';
import { Breathe } from '../../../framework/component/Breathe.ts';
import { LocalPicture } from '../../../framework/component/LocalPicture.ts';
import { Sway } from '../../../framework/component/Sway.ts';
import { LogoType } from '../../../framework/constant/editionOptions.ts';
import { film } from '../../item/barButtons.ts';
import { noAdSwitch, versionLines } from '../../item/noAd.ts';
import { counters } from '../../item/TopBar/prefab.ts';
import { Main } from './Main.ts';
import { ThemeList } from './ThemeList.ts';

/**
 * Describes the theme menu as a tree of nodes, with small helpers for the side buttons, theme
 * buttons and groups of figures. The larger parts are built first as constants and then placed in
 * the default export. Node names are the link to the code: ThemeList gets its nodes through ref,
 * and initPlatformUI shows and hides buttons by name. Some nodes share a place because they are
 * alternatives, so a change of position has to be made to both.
 */
const ROWS = [488, 348, 208, 68] as const;

/** A button at the side: a sign on a face, its name below. */
function side(
  name: string,
  text: string,
  colour: Colour,
  sign: string,
  x: number,
  row: 0 | 1 | 2 | 3,
  ...more: Prefab[]
) {
  // The row sets both height and delay, so a column comes in from top to bottom: row 2 stands at y
  // = 208 and waits 0.1 + 0.04 * 2 = 0.18. The sign of x picks the edge for the entrance.
  return node(
    name,
    { at: [x, ROWS[row]], size: [110, 126] },
    [has(Button, { press: 'sink' }), ...drop(0.1 + 0.04 * row, x < 0 ? 'L' : 'R')],
    face('base', `button-${colour}`, [92, 88], { at: [0, 18] }),
    node(
      'face',
      { at: [0, 18] },
      face('plate', `button-${colour}-face`, [92, 88]),
      sprite('sign', { at: [0, 4], picture: sign }),
      ...more,
    ),
    whiteLabel('caption', text, colour, { at: [0, -46], size: [124, 32], fontSize: 24 }),
  );
}

/** A theme's button swells under the finger, above its neighbours. */
const theme = (name: string, colour: Colour, at: XY, size: XY, fontSize: number) =>
  node(
    name,
    { at, size },
    [has(Button)],
    face('base', `button-${colour}`, size),
    face('plate', `button-${colour}-face`, size),
    whiteLabel('themeName', '', colour, { at: [0, 4], size: [size[0] - 16, size[1] - 20], fontSize }),
  );

const COLOURS = ['purple', 'blue', 'pink', 'teal'] as const;

/**
 * The four buttons are named 1 to 4 and have their centres at -184, -30, 124 and 278. With a step
 * of 154 and a width of 138, 16 stays free between them. The last one ends at 347, inside the
 * strip's half width of 363.
 */
const themes = node(
  'secondBtn',
  { at: [0, -415], size: [726, 116] },
  [has(Button, { press: 'none' }), ...rise(0.1)],
  face('plate', 'paper', [726, 116]),
  node(
    'allBtn',
    {},
    label('0', '热门\n主题', { at: [-308, 0], size: [84, 84], fontSize: 30, weight: 900, colour: '#E2682A' }),
    ...COLOURS.map((colour, i) => theme(String(i + 1), colour, [-184 + 154 * i, 0], [138, 88], 31)),
  ),
);

/**
 * The button's own caption is left empty, and a label shifted to the left takes its place: it ends
 * at x = 76 and leaves room for the arrow at 104, which ThemeList turns over.
 */
const further = node(
  'thirdBtn',
  { at: [0, -541] },
  rise(0.14),
  button(
    '6Btn',
    '',
    { size: [310, 88], colour: 'orange', fontSize: 42 },
    whiteLabel('further', '更多主题', 'orange', { at: [-24, 4], size: [200, 60], fontSize: 42 }),
    sprite('arrow', { at: [104, 4], picture: 'sign-up' }),
  ),
);

/** As many as there may be. */
const ENTRIES = ['purple', 'blue', 'pink', 'teal', 'green', 'red', 'purple', 'blue'] as const;

/**
 * The anchor at the bottom edge lets the panel grow upward from y = -487 when ThemeList.fill sets
 * its height, so it never covers the button below, whose top is at -497. The entries all start at
 * the origin because fill places them. The names in ref must match the nodes here and in the
 * default export.
 */
const list = node(
  'moreModeBg',
  { at: [0, -487], size: [640, 140], anchor: [0.5, 0], active: false, blocks: true },
  [has(ThemeList, { entries: ref('entries'), frame: ref('listFrame'), arrow: ref('arrow'), clickBg: ref('clickBg') })],
  face('listFrame', 'panel-orange', [640, 140]),
  node('entries', {}, ...ENTRIES.map((colour, i) => theme(`entry${i}`, colour, [0, 0], [280, 88], 38))),
);

/**
 * Picture, x and y of each plant. Pictures repeat, so the nodes are named by index instead.
 */
const PLANTS = [
  ['tulip', -331, -190],
  ['hibiscus', 332, -196],
  ['sunflower', -337, -326],
  ['tulip', 337, -335],
  ['tulip', -331, -519],
  ['sunflower', 334, -519],
] as const;

/**
 * Both groups use the same three places and differ only in who stands where. One starts active and
 * the other hidden, and initPlatformUI shows exactly one of them by edition.
 */
const people = (name: string, [left, middle, right]: readonly ('Woman' | 'Man' | 'Old')[], active: boolean): Prefab =>
  node(
    name,
    { active },
    player(left ?? 'Woman', -176, -132, 0.85),
    player(middle ?? 'Man', 6, -146, 0.85),
    player(right ?? 'Old', 180, -132, 0.85),
  );

/**
 * Several places are used twice: appointBtn and followBtn share the fourth row on the right, and
 * thirdBtn and thirdBtn_single share y = -541. The age button fills the free fourth row on the
 * left, at y = 68. Every logo entry names the same picture, one for each value that LogoType
 * yields. At 4000 by 4000, clickBg reaches far beyond the 750 by 1334 layout, so a touch outside
 * that layout can close the list too.
 */
export default node(
  'Main',
  { size: [750, 1334] },
  [
    has(Main, {
      ageSpriteFrame: ['', 'age12', 'age16'],
      logoSpriteFrame: Object.values(LogoType).map(() => 'logo'),
    }),
  ],
  backdrop(),
  hill(-46),
  sprite('path', { at: [0, -62], picture: 'path', ownOrigin: true }),
  ...PLANTS.map(([picture, x, y], i) => sprite(`plant${i}`, { at: [x, y], picture })),
  node('logoRoot', { at: [0, 384], scale: 0.74 }, sprite('logo', { picture: 'logo' }, [has(Sway), has(LocalPicture)])),
  people('spine', ['Woman', 'Man', 'Old'], true),
  people('spineEn', ['Old', 'Woman', 'Man'], false),
  player('Cat', -87, -206, 0.85),
  node('topBar', {}, counters(-356, 0)),
  cornerButton('setBtn', 319, 'orange', 'sign-settings', 0.08),
  side('infinitePowerBtn', '无限体力', 'blue', 'lightning', 311, 0, film('infiniteVideo', [40, 38])),
  side('hotModeBtn', '热门', 'red', 'sign-hot', 311, 1),
  side('moreModeBtn', '更多模式', 'teal', 'sign-themes', 311, 2),
  side('appointBtn', '预约', 'pink', 'sign-bell', 311, 3),
  side('followBtn', '关注', 'pink', 'sign-bell', 311, 3),
  side('levelSelectBtn', '选关', 'purple', 'sign-levels', -311, 0),
  side('createBtn', '创作', 'pink', 'sign-create', -311, 1),
  side('moreGameBtn', '更多游戏', 'orange', 'sign-games', -311, 2),
  sprite('ageBtn', { at: [-311, 68], size: [96, 122], picture: 'age16' }, [
    has(Button, { press: 'grow' }),
    ...drop(0.22),
  ]),
  node(
    'startRoot',
    { at: [0, -272] },
    [has(Breathe), ...pop(0.1)],
    button('startBtn', '开始游戏', { size: [430, 136], colour: 'green', fontSize: 62 }),
  ),
  themes,
  further,
  and(theme('thirdBtn_single', 'orange', [0, -541], [310, 88], 42), rise(0.14)),
  and(
    button('privacyBtn', '隐私\n条款', { at: [-210, -541], size: [88, 88], colour: 'blue', fontSize: 24 }),
    rise(0.14),
  ),
  node(
    'versions',
    { at: [-290, -606] },
    [has(Widget, { edge: 'B' })],
    ...versionLines([0, 0]),
    node('cheats', { at: [0, -15], size: [130, 88] }),
  ),
  whiteLabel('customerService', '客服：公众号“灵光一闪”', 'green', { at: [0, -622], size: [260, 30], fontSize: 20 }, [
    has(Widget, { edge: 'B' }),
  ]),
  noAdSwitch(-616),
  node('clickBg', { size: [4000, 4000], active: false, swallow: false }),
  list,
);
