/** The loading view: title, three people and a cat on a hill, the bar, and the notices that an edition must show. */
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import { Widget } from '../../engine/parts/Widget.ts';
import { label, node, type Prefab, ref, shape, sprite, with_ } from '../../engine/scene/prefab.ts';
import { Sway } from '../../framework/component/Sway.ts';
import { LogoType } from '../../framework/constant/editionOptions.ts';
import { Loading, TEMPLATE } from './Loading.ts';
import { LoadingBar } from './LoadingBar.ts';

const INK = '#3D2436';

/** A figure by the place of its feet. */
const person = (name: string, x: number, y: number): Prefab =>
  node(name, { at: [x, y] }, [with_(Skeleton, { source: `shell/${name}` })]);

const bar = node(
  'bar',
  { at: [0, -496] },
  [with_(LoadingBar, { fill: ref('fill'), percent: ref('percent') })],
  shape('track', {}, (pen) => {
    pen.rect(-265, -27, 530, 54, 27).fill(INK);
    pen.rect(-260, -22, 520, 44, 22).fill('#6A5680');
  }),
  shape('fill', { size: [508, 32] }, () => {}),
  label('percent', '0%', { fontSize: 28, weight: 900, colour: '#FFFFFF', outline: { colour: INK, width: 5 } }),
);

export default node(
  'Loading',
  { size: [750, 1334] },
  [
    with_(Loading, {
      age: ref('age'),
      copyright: ref('copyright'),
      title: ref('title'),
      content: ref('content'),
      logo: ref('logo'),
      bar: ref('bar'),
      ageSpriteFrame: ['', 'age12', 'age16'],
      logoSpriteFrame: Object.values(LogoType).map(() => 'logo'),
    }),
  ],
  sprite('background', { picture: 'loadingScene' }),
  sprite('logo', { at: [0, 300], size: [640, 330], picture: 'logo' }, [with_(Sway)]),
  person('playerWoman', -232, -336),
  person('playerMan', 4, -356),
  person('playerOld', 238, -336),
  person('playerCat', -120, -420),
  bar,
  label('title', '《健康游戏忠告》', { at: [0, -556], size: [560, 30], fontSize: 24, colour: INK }, [
    with_(Widget, { edge: 'B' }),
  ]),
  label(
    'content',
    '抵制不良游戏，拒绝盗版游戏。 注意自我保护，谨防受骗上当。 适度游戏益脑，沉迷游戏伤身。 合理安排时间，享受健康生活。',
    { at: [0, -600], size: [700, 52], fontSize: 20, colour: INK },
    [with_(Widget, { edge: 'B' })],
  ),
  label(
    'copyright',
    `软著登字第${TEMPLATE.number}号　著作权人：${TEMPLATE.person}`,
    { at: [0, -646], size: [700, 26], fontSize: 18, colour: INK },
    [with_(Widget, { edge: 'B' })],
  ),
  sprite('age', { at: [-305, 590], size: [110, 140], active: false }, [with_(Widget, { edge: 'TL' })]),
);
