/*
 * Opens a page with the PHONE settings, prints what it reports of itself, such as WebGL 2 and
 * touch points, and saves a timed screenshot.
 */
import {launchBrowser, PHONE} from './chromium.ts';
export async function main() {
  console.time('a');
  const b = await launchBrowser(); console.timeLog('a');
  const p = await b.newPage(PHONE); await p.setContent('<canvas id=c></canvas><h1>找出错误 Hello');
  console.log(await p.evaluate(() => [navigator.language, !!document.querySelector('canvas')!.getContext('webgl2'), navigator.userAgent, devicePixelRatio, navigator.maxTouchPoints]));
  await p.screenshot({path: '/tmp/w/a.png'});
  await b.close(); console.timeLog('a');
}
