/** The scene "App": the canvas with its layers, and the loading view as the first screen. */
import { has, node, ref } from '../../../engine/scene/prefab.ts';
import { FullAds } from '../../start/FullAds.ts';
import { IdleFeed } from '../../start/IdleFeed.ts';
import loading from '../../start/loadingPrefab.ts';
import { SceneFit } from '../../start/SceneFit.ts';
import { App } from './App.ts';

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
  node('levelScreenshotNode'),
);
