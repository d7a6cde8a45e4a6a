/** The scene "App": the canvas with its layers, and the loading view as the first screen. */
import { has, node, ref } from '../../../engine/scene/prefab.ts';
import { button, plate } from '../../../framework/base/look.ts';
import { FullAds } from '../../start/FullAds.ts';
import { IdleFeed } from '../../start/IdleFeed.ts';
import { levelScreenshotNode } from '../../start/levelScreenshotNode.ts';
import loading from '../../start/loadingPrefab.ts';
import { SceneFit } from '../../start/SceneFit.ts';
import { App } from './App.ts';

/**
 * App and IdleFeed must sit on the same node, because App looks IdleFeed up there when the player
 * enters and silently skips its start if it is absent. The name given to `ref` has to match the
 * node 'OPPOClickBtn' below, which starts inactive like the screenshot panel. App takes the first
 * entry of `fonts` for the language 'zh', so order matters in that list.
 */
export default node(
  'Canvas',
  { size: [750, 1334] },
  [
    has(App, { fonts: ['Noto Sans SC'] }),
    has(SceneFit),
    has(FullAds),
    has(IdleFeed, { OPPOClickBtn: ref('OPPOClickBtn') }),
  ],
  node('SceneRoot', {}, loading),
  node('PopupRoot'),
  node('nativeInsertNode'),
  node('nativeBannerNode'),
  node('OPPOClickBtn', { active: false }),
  node(
    'levelScreenshotNode',
    {},
    [has(levelScreenshotNode)],
    node(
      'panel',
      { at: [0, 120], active: false },
      plate('back', [420, 220], 0x3d2436, { opacity: 200 }),
      button('screenshotBtn', '开始截图', { at: [0, 46], size: [340, 84], colour: 'green', fontSize: 34 }),
      button('hidePanel', '关闭', { at: [0, -52], size: [340, 84], colour: 'orange', fontSize: 34 }),
    ),
  ),
);
