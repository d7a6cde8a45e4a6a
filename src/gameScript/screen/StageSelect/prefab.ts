/** The stage list. */
import { editBox } from '../../../engine/parts/prefabs.ts';
import { Widget } from '../../../engine/parts/Widget.ts';
import { has, label, node, type Prefab, place, ref, sprite, type XY } from '../../../engine/scene/prefab.ts';
import { cornerButton, drop, rise } from '../../../framework/base/entrances.ts';
import { and, backdrop, button, type Colour, face, whiteLabel } from '../../../framework/base/look.ts';
import { Paging } from '../../../framework/component/Paging.ts';
import { noAdSwitch, versionLines } from '../../item/noAd.ts';
import { stageItem } from '../../item/StageItem/prefab.ts';
import topBar from '../../item/TopBar/prefab.ts';
import { AddHomeBtn } from './AddHomeBtn.ts';
import { CollectBtn } from './CollectBtn.ts';
import { SidePanel } from './SidePanel.ts';
import { StageSelect } from './StageSelect.ts';
import { UnlockPeriod } from './UnlockPeriod.ts';

/**
 * Builds the node tree of the stage list from small makers for fields, tabs, page buttons and host
 * buttons, which the default export puts together. StageSelect, UnlockPeriod and their helpers
 * find these nodes by name, so a renamed node loses its tap, its highlight or its switch without
 * an error. Several nodes lie on the same spot, and `showParts` decides by edition and tools which
 * of them are seen. What is drawn here is thus the sum of all variants, not one screen.
 */
const allUnlock = button(
  'allUnlockBtn',
  '',
  { at: [159, 615], size: [212, 88], colour: 'ruby', fontSize: 32 },
  sprite('unlockFill', { picture: 'unlock-fill', at: [0, 0] }),
  sprite('openLock', { at: [-72, 6], picture: 'sign-unlock' }),
  whiteLabel('unlockText', '全部解锁', 'red', { at: [24, 4], size: [144, 50], fontSize: 32 }),
);

interface Field {
  at: XY;
  size: XY;
  fontSize: number;
  /**
   * Left empty for the page field, since `placeNumber` lays the current page number there until
   * something is typed.
   */
  placeholder: string;
  kind?: 'text' | 'number';
}

/**
 * The back takes the full size, while the typed text gets 56 less in width and 20 less in height:
 * a field of 474 by 74 leaves 418 by 54. `fontSize` goes to that label alone.
 */
const field = (name: string, { at, size, fontSize, placeholder, kind = 'text' }: Field): Prefab =>
  editBox(
    name,
    { at, size, placeholder, kind },
    face('back', 'field', size),
    label('typed', '', { size: [size[0] - 56, size[1] - 20], fontSize, align: 'left' }),
  );

/**
 * The order is the category number: the index becomes the node's name and the page given to
 * `stagesOn`, where 0 lists everything and 2 adds the hot levels. StageSelect accepts only the
 * names 0 to 6, so an eighth tab would neither react nor light up.
 */
const TABS = ['全部', '最新\n关卡', '热门\n关卡', '问答\n对决', '整理\n归位', '服装\n搭配', '拍照\n留念'];
/**
 * Starts unchosen; `showList` switches `selected` on and lifts the tab to z 2, above the paper at
 * z 1, while the others go to 0.
 */
const tab = (text: string, i: number): Prefab =>
  node(
    String(i),
    { at: [-312 + 104 * i, 0], size: [104, 96] },
    face('tab', 'tab', [88, 84], { at: [0, 4] }),
    whiteLabel('tabText', text, 'purple', { at: [0, 2], size: [80, 76], fontSize: 26 }),
    node(
      'selected',
      { active: false },
      face('tabOpen', 'tab-open', [92, 96], { at: [0, 3] }),
      label('chosenText', text, { at: [0, 4], size: [84, 84], fontSize: 36, weight: 900, colour: '#E2682A' }),
    ),
  );

/** The paper lies among the tabs: over all but the chosen one. */
const tabs = node(
  'layout',
  { at: [0, 424] },
  drop(0.12),
  ...TABS.map(tab),
  face('paper', 'paper', [726, 830], { at: [0, -457], z: 1 }),
);

/**
 * Two columns, three rows: card 5 lands at x 171, y -272. The count has to match `CARDS` in
 * StageSelect, which works out the page to open from it.
 */
const cards = Array.from({ length: 6 }, (_, i) =>
  place(stageItem(i), `card${i}`, { at: [i % 2 ? 171 : -171, 272 - 272 * Math.floor(i / 2)] }),
);

/**
 * `greyEnds` looks for the child `end` and shows it over the blue face on the first or last page,
 * so that name has to stay.
 */
const turn = (name: string, text: string, x: number): Prefab =>
  and(
    button(
      name,
      text,
      { at: [x, -507], size: [174, 86], colour: 'blue', fontSize: 38 },
      node(
        'end',
        { active: false },
        face('greyPlate', 'button-grey-face', [174, 86]),
        whiteLabel('greyText', text, 'grey', { at: [0, 4], size: [150, 70], fontSize: 38 }),
      ),
    ),
    rise(0.1),
  );

/**
 * The slot `i` fixes the place, from x -312 for 0 to 312 for 6, so a hidden button leaves a gap
 * and the rest do not close up.
 */
const hostButton = (name: string, text: string, picture: string, colour: Colour, i: number, ...more: Prefab[]) =>
  button(
    name,
    '',
    { at: [-312 + 104 * i, 0], size: [92, 92], colour, fontSize: 0 },
    sprite('sign', { at: [0, 4], picture }),
    whiteLabel('caption', text, colour, { at: [0, -60], size: [110, 30], fontSize: 20 }),
    ...more,
  );

/**
 * Hidden as a whole once tools are shown, because the field and button for a stage id use the same
 * height, y -606.
 */
const hostButtons = node(
  'hostButtons',
  { at: [0, -606] },
  rise(0.14, 'B'),
  hostButton('moreGameBtn', '更多精彩', 'sign-games', 'orange', 0),
  hostButton('gameBoxBtn', '游戏盒子', 'sign-box', 'green', 1),
  hostButton('welfareBtn', '次日奖励', 'sign-gift', 'red', 2),
  hostButton('limitWelfareBtn', '侧边栏', 'sign-gift', 'purple', 3),
  and(
    hostButton(
      'addDesktop',
      '加到桌面',
      'sign-desktop',
      'teal',
      4,
      sprite('reward', { at: [34, 34], picture: 'number' }),
      label('rewardText', '+1', { at: [34, 34], fontSize: 22, weight: 900 }),
    ),
    [has(AddHomeBtn)],
  ),
  and(hostButton('addCollect', '收藏', 'sign-collect', 'yellow', 5), [has(CollectBtn)]),
  hostButton('privacyBtn', '隐私条款', 'sign-privacy', 'blue', 6),
);

/**
 * StageSelect and UnlockPeriod have to sit on the same node, as the first fetches the second from
 * its own node and hands it the Paging of `level`. That node holds nothing but cards, since
 * `turnCards` moves every child of it.
 */
export default node(
  'StageSelect',
  { size: [750, 1334] },
  [has(StageSelect), has(UnlockPeriod, { allUnlockBtn: ref('allUnlockBtn'), unlockFill: ref('unlockFill') })],
  backdrop(),
  topBar,
  and(allUnlock, drop(0.08, 'TR')),
  cornerButton('setBtn', 319, 'orange', 'sign-settings', 0.12),
  and(
    field('searchEditBox', { at: [-126, 518], size: [474, 74], fontSize: 30, placeholder: '搜索关卡名称' }),
    drop(0.1),
  ),
  and(button('searchBtn', '搜索', { at: [186, 518], size: [118, 80], colour: 'teal', fontSize: 38 }), drop(0.1)),
  ...versionLines([309, 534]),
  node('cheats', { at: [309, 518], size: [118, 88] }),
  and(
    button(
      'limitedLevelBtn',
      '限定关卡',
      { at: [-186, 518], size: [340, 80], colour: 'yellow', fontSize: 36 },
      sprite('coin', { at: [-118, 4], picture: 'coin' }),
    ),
    drop(0.1),
  ),
  tabs,
  node('level', { at: [0, -33] }, [has(Paging, { pageLabel: ref('pageText') })], ...cards),
  turn('previousPageBtn', '上一页', -276),
  turn('nextPageBtn', '下一页', 276),
  node('pageGroup_tw', {}, turn('previousPageBtn_tw', '上一頁', -276), turn('nextPageBtn_tw', '下一頁', 276)),
  and(
    field('jumpEditBox', { at: [-98, -507], size: [146, 74], fontSize: 32, placeholder: '', kind: 'number' }),
    rise(0.1),
  ),
  node(
    'pageNumber',
    { at: [-98, -507] },
    sprite('pagePlate', { size: [150, 58], picture: 'pill', tint: 0x5b4a72 }),
    label('pageText', '', { size: [120, 50], fontSize: 32 }),
  ),
  and(button('jumpBtn', '跳转', { at: [86, -507], size: [174, 86], colour: 'purple', fontSize: 38 }), rise(0.1)),
  and(
    field('developEditBox', {
      at: [-209, -606],
      size: [308, 74],
      fontSize: 30,
      placeholder: '关卡编号',
      kind: 'number',
    }),
    rise(0.14, 'B'),
  ),
  and(
    button('developBtn', '进入', { at: [47, -606], size: [174, 86], colour: 'green', fontSize: 38 }),
    rise(0.14, 'B'),
  ),
  noAdSwitch(-606),
  hostButtons,
  whiteLabel('customerService', '客服：公众号“灵光一闪”', 'blue', { at: [0, -650], size: [500, 26], fontSize: 18 }, [
    has(Widget, { edge: 'B' }),
  ]),
  and(face('modeContent', 'paper', [136, 420], { at: [443, -33], active: false }), [has(Widget, { edge: 'R' })]),
  and(
    button(
      'modeBtn',
      '',
      { at: [331, -33], size: [88, 120], colour: 'purple', fontSize: 0 },
      sprite('sign', { at: [0, 4], picture: 'sign-back' }),
    ),
    [has(Widget, { edge: 'R' }), has(SidePanel, { modeContent: ref('modeContent') })],
  ),
);
