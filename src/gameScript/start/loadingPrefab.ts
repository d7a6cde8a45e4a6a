/** The loading view: title, three people and a cat on a hill, the bar, and the notices that an edition must show. */
import { Widget } from '../../engine/parts/Widget.ts';
import { has, label, node, ref, sprite } from '../../engine/scene/prefab.ts';
import { hill, player } from '../../framework/base/hill.ts';
import { backdrop, face, INK, whiteLabel } from '../../framework/base/look.ts';
import { LocalPicture } from '../../framework/component/LocalPicture.ts';
import { Sway } from '../../framework/component/Sway.ts';
import { LogoType } from '../../framework/constant/editionOptions.ts';
import { Loading, TEMPLATE } from './Loading.ts';
import { LoadingBar } from './LoadingBar.ts';

/**
 * Width and height. The fill starts as wide as it is high and LoadingBar stretches it to the full
 * width: 44 at nothing, 44 + 476 * 0.5 = 282 at half, 520 at the end.
 */
const BAR = [520, 44] as const;

/**
 * The fill is anchored at its left edge, at -260, so a growing width moves only its right end. The
 * names given to ref must stay those of the nodes below.
 */
const bar = node(
  'bar',
  { at: [0, -496] },
  [has(LoadingBar, { fill: ref('fill'), percent: ref('percent'), full: BAR[0] })],
  face('track', 'bar-loading', BAR),
  sprite('fill', { at: [-BAR[0] / 2, 0], anchor: [0, 0.5], size: [BAR[1], BAR[1]], picture: 'bar-loading-fill' }),
  whiteLabel('percent', '0%', 'purple', { fontSize: 28 }),
);

export default node(
  'Loading',
  { size: [750, 1334] },
  [
    has(Loading, {
      age: ref('age'),
      copyright: ref('copyright'),
      title: ref('title'),
      content: ref('content'),
      logo: ref('logo'),
      bar: ref('bar'),
      scenery: ref('scenery'),
      ageSpriteFrame: ['', 'age12', 'age16'],
      logoSpriteFrame: Object.values(LogoType).map(() => 'logo'),
    }),
  ],
  backdrop(),
  node(
    'scenery',
    { active: false },
    hill(-244),
    sprite('logo', { at: [0, 325], picture: 'logo' }, [has(Sway), has(LocalPicture)]),
    player('Woman', -232, -336),
    player('Man', 4, -356),
    player('Old', 238, -336),
    player('Cat', -120, -420),
  ),
  bar,
  label('title', '《健康游戏忠告》', { at: [0, -556], size: [560, 30], fontSize: 24, colour: INK }, [
    has(Widget, { edge: 'B' }),
  ]),
  label(
    'content',
    '抵制不良游戏，拒绝盗版游戏。 注意自我保护，谨防受骗上当。 适度游戏益脑，沉迷游戏伤身。 合理安排时间，享受健康生活。',
    { at: [0, -600], size: [700, 52], fontSize: 20, colour: INK },
    [has(Widget, { edge: 'B' })],
  ),
  label(
    'copyright',
    `软件著作权登记号：${TEMPLATE.number}　著作权人：${TEMPLATE.person}`,
    { at: [0, -646], size: [700, 26], fontSize: 18, colour: INK },
    [has(Widget, { edge: 'B' })],
  ),
  sprite('age', { at: [-305, 590], size: [110, 140], active: false }, [has(Widget, { edge: 'TL' })]),
);
