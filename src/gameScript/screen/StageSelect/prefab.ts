/** The stage list. */
import { Layout } from '../../../engine/parts/Layout.ts';
import { editBox, toggle } from '../../../engine/parts/prefabs.ts';
import { Widget } from '../../../engine/parts/Widget.ts';
import { has, label, node, type Part, type Prefab, place, ref, sprite } from '../../../engine/scene/prefab.ts';
import { and, backdrop, button, face, whiteLabel } from '../../../framework/base/look.ts';
import { Entrance } from '../../../framework/component/Entrance.ts';
import { Paging } from '../../../framework/component/Paging.ts';
import { keyCounter } from '../../item/Key/prefab.ts';
import { powerCounter } from '../../item/Power/prefab.ts';
import { stageItem } from '../../item/StageItem/prefab.ts';
import { SidePanel } from './SidePanel.ts';
import { StageSelect } from './StageSelect.ts';

const drop = (delay: number, edge?: 'TL' | 'TR'): Part[] => [
  has(Entrance, { delay }),
  ...(edge ? [has(Widget, { edge })] : []),
];
const rise = (delay: number, edge?: 'B'): Part[] => [
  has(Entrance, { way: 'rise', delay }),
  ...(edge ? [has(Widget, { edge })] : []),
];

const counters = node(
  'topLeftBar',
  { at: [-208, 615], size: [310, 88] },
  [has(Layout, { spacing: 9, align: 'start' }), ...drop(0.04, 'TL')],
  powerCounter,
  keyCounter,
);

const allUnlock = button(
  'allUnlockBtn',
  '',
  { at: [159, 615], size: [212, 88], colour: 'ruby', fontSize: 32 },
  sprite('unlockFill', { picture: 'unlock-fill', at: [0, 0] }),
  sprite('openLock', { at: [-72, 6], picture: 'sign-unlock' }),
  whiteLabel('unlockText', '全部解锁', 'red', { at: [24, 4], size: [144, 50], fontSize: 32 }),
);

interface Field {
  at: readonly [number, number];
  size: readonly [number, number];
  fontSize: number;
  placeholder: string;
  kind?: 'text' | 'number';
}

const field = (name: string, { at, size, fontSize, placeholder, kind = 'text' }: Field): Prefab =>
  editBox(
    name,
    { at, size, placeholder, kind },
    face('back', 'field', size),
    label('typed', '', { size: [size[0] - 56, size[1] - 20], fontSize, align: 'left' }),
  );

const TABS = ['全部', '最新\n关卡', '热门\n关卡', '问答\n对决', '整理\n归位', '服装\n搭配', '拍照\n留念'];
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

const cards = Array.from({ length: 6 }, (_, i) =>
  place(stageItem(i), `card${i}`, { at: [i % 2 ? 171 : -171, 272 - 272 * Math.floor(i / 2)] }),
);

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

const hostButton = (name: string, text: string, picture: string, colour: 'orange' | 'green' | 'blue', i: number) =>
  and(
    button(
      name,
      '',
      { at: [-312 + 104 * i, -606], size: [92, 92], colour, fontSize: 0 },
      sprite('sign', { at: [0, 4], picture }),
      whiteLabel('caption', text, colour, { at: [0, -60], size: [110, 30], fontSize: 20 }),
    ),
    rise(0.14, 'B'),
  );

export default node(
  'StageSelect',
  { size: [750, 1334] },
  [has(StageSelect)],
  backdrop(),
  counters,
  and(allUnlock, drop(0.08, 'TR')),
  and(
    button(
      'setBtn',
      '',
      { at: [319, 615], size: [88, 88], colour: 'orange', fontSize: 0 },
      sprite('sign', { at: [0, 4], picture: 'sign-settings' }),
    ),
    drop(0.12, 'TR'),
  ),
  and(
    field('searchEditBox', { at: [-126, 518], size: [474, 74], fontSize: 30, placeholder: '搜索关卡名称' }),
    drop(0.1),
  ),
  and(button('searchBtn', '搜索', { at: [186, 518], size: [118, 80], colour: 'teal', fontSize: 38 }), drop(0.1)),
  whiteLabel('testVersion', 'Beta(测试版)', 'blue', { at: [309, 534], size: [120, 30], fontSize: 19 }),
  whiteLabel('version', '', 'blue', { at: [309, 503], size: [112, 30], fontSize: 19 }),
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
  node(
    'noAd',
    { at: [254, -606], size: [218, 88] },
    rise(0.14, 'B'),
    whiteLabel('noAdText', '免广告', 'blue', { at: [-54, 0], size: [110, 50], fontSize: 30 }),
    toggle(
      'noAdSwitch',
      { at: [56, 0], size: [98, 52], travel: 24 },
      sprite('on', { picture: 'switch-small-on' }),
      sprite('off', { picture: 'switch-small-off' }),
      sprite('switchHandle', { picture: 'switch-small-handle' }),
    ),
  ),
  hostButton('moreGameBtn', '更多精彩', 'sign-games', 'orange', 0),
  hostButton('gameBoxBtn', '游戏盒子', 'sign-box', 'green', 1),
  hostButton('privacyBtn', '隐私条款', 'sign-privacy', 'blue', 6),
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
