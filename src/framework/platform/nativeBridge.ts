/** Calls into the app that the game runs in. */
import type { SystemInfo } from '../../engine/host.ts';

/** On Android the first argument is the method's type signature, on iOS there is none. */
export interface NativeBridge {
  call(className: string, method: string, ...args: unknown[]): unknown;
}

/** The bridge that the app hands over under the name `native`; nothing outside an app. */
export function nativeBridgeOf(system: SystemInfo): NativeBridge | undefined {
  const { native } = system.globals;
  return typeof native === 'object' && native !== null && 'call' in native ? (native as NativeBridge) : undefined;
}
