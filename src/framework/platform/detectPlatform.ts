/** Finds out which host and channel the game runs in. */
import type { SystemInfo } from '../../engine/host.ts';
import { EPlatform } from '../constant/editionOptions.ts';
import { type NativeBridge, nativeBridgeOf } from './nativeBridge.ts';

/** What a quick-game or app shell says about itself under the name `runtime`. */
export const Runtime = {
  xiaomiGame: 'xiaomi-game',
  vivoGame: 'vivo-game',
  oppoGame: 'oppo-game',
  huaweiGame: 'huawei-game',
  ios: 'ios',
  android: 'android',
} as const;

/** Words in the Android app's channel text, in the order in which they count. */
const ANDROID_CHANNELS = [
  ['xiaomi', EPlatform.XIAOMI_ANDROID],
  ['voze', EPlatform.VOZE_ANDROID],
  ['oppo', EPlatform.OPPO_ANDROID],
  ['huawei', EPlatform.HUAWEI_ANDROID],
  ['google', EPlatform.ANDROID_GOOGLE],
] as const;

/** An edition that was built for one host knows it; else the first sign that fits decides, and without any it is the web page. */
export function detectPlatform(system: SystemInfo, log: (text: string) => void): EPlatform {
  const { runtime, tt, ks, qq, wx } = system.globals;
  const native = nativeBridgeOf(system);
  const built = String(system.globals.edition ?? '');
  if (isEdition(built)) return EPlatform[built];
  if (runtime === Runtime.xiaomiGame) return EPlatform.XIAOMI;
  if (tt) return EPlatform.TT;
  if (ks) return EPlatform.KS;
  if (qq) return EPlatform.QQ;
  if (wx) return EPlatform.WX;
  if (runtime === Runtime.vivoGame) return EPlatform.VOZE;
  if (runtime === Runtime.oppoGame) return EPlatform.OPPO;
  if (runtime === Runtime.huaweiGame) return EPlatform.HW;
  if (runtime === Runtime.ios) return iosChannel(native, log);
  if (runtime === Runtime.android) return androidChannel(native, log);
  return EPlatform.WEB;
}

const isEdition = (name: string): name is keyof typeof EPlatform => Object.hasOwn(EPlatform, name);

function iosChannel(native: NativeBridge | undefined, log: (text: string) => void): EPlatform {
  const channel = String(native?.call('AppController', 'getPlatform') ?? '');
  log(`苹果渠道 ${channel}`);
  return channel.includes('haiwai') ? EPlatform.IOS_HAIWAI : EPlatform.IOS;
}

function androidChannel(native: NativeBridge | undefined, log: (text: string) => void): EPlatform {
  const channel = String(native?.call('AppActivity', 'getPlatform', '()Ljava/lang/String;') ?? '');
  log(`安卓渠道 ${channel}`);
  return ANDROID_CHANNELS.find(([word]) => channel.includes(word))?.[1] ?? EPlatform.ANDROID;
}
