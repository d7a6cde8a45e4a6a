/*
 * Checks when ads appear by playing time forward on a headless host, with no real waiting. The
 * helper sets the remote values, swaps the adapter's ad calls for notes of what was shown at which
 * second, and puts both ad components on a canvas. The tests then send events, touches or direct
 * calls between stretches of ticks and compare the notes.
 */
import { describe, expect, it } from 'vitest';
import { Node } from '../../engine/scene/Node.ts';
import { EventConst } from '../../framework/constant/EventConst.ts';
import type { RemoteValues } from '../../framework/constant/RemoteConst.ts';
import { BMS, createServices, Event, Platform, User } from '../../framework/services.ts';
import { headlessHost } from '../../testing/HeadlessHost.ts';
import { FullAds } from './FullAds.ts';
import { IdleFeed } from './IdleFeed.ts';

/** A game that notes the second of everything its host is asked to show. */
function play(remote: Partial<RemoteValues>, globals: Record<string, unknown> = {}) {
  // Months count from 0, so this is noon on 5 May 2026; a first day of 5 in the table below means
  // today.
  const host = headlessHost({ now: new Date(2026, 4, 5, 12).getTime() });
  Object.assign(host.system.globals, globals);
  const { stage } = createServices(host, () => Promise.reject(new Error('none')));
  for (const [key, value] of Object.entries(remote)) BMS.changeKey(key as 'AdIntervals', value as number);
  const shown: string[] = [];
  const adapter = Platform.getPlatform();
  // Sixtieths of a second do not add up exactly, so the time is rounded to tenths.
  const note = (what: string) => () => void shown.push(`${what} ${Math.round(stage.time * 10) / 10}`);
  adapter.showInsert = note('ad');
  adapter.showBanner = note('banner');
  adapter.showInterstitialFeed = note('feed');
  adapter.removeInterstitialFeed = note('away');
  const canvas = stage.root.addChild(new Node('Canvas'));
  const touched = canvas.addChild(new Node('OPPOClickBtn'));
  canvas.add(FullAds);
  const feed = canvas.add(IdleFeed, { OPPOClickBtn: touched });
  const run = (seconds: number) => {
    // Counts whole ticks, so 59.5 seconds are exactly 3570 of them, whatever the rounding of the
    // fractions.
    for (let left = Math.round(seconds * 60); left > 0; left--) stage.tick(1 / 60);
  };
  return { stage, shown, feed, run };
}

describe('interstitials', () => {
  // At 59.5 the counter stands at 59 and refuses. At 60.5 the switch refuses without resetting it,
  // so the ad comes as soon as the switch changes, and the second request meets a counter of 0.
  it('rest for the interval, and only what was shown starts it again', () => {
    const { run, shown } = play({ AdIntervals: 60, fullScreenAd: 'no' });
    run(59.5);
    Event.emit(EventConst.checkFullAd);
    run(1);
    Event.emit(EventConst.checkFullAd);
    BMS.changeKey('fullScreenAd', 1);
    Event.emit(EventConst.checkFullAd);
    Event.emit(EventConst.checkFullAd);
    run(61);
    Event.emit(EventConst.checkFullAd_result);
    Event.emit(EventConst.checkFullAd);
    expect(shown).toEqual(['ad 60.5', 'ad 121.5']);
  });

  // Level 12 falls between ads on the first day (12 % 5 = 2) but gets one later (12 % 3 = 0).
  // Level 3 divides evenly too, yet lies below the start at 5. From level 20 only the spacing of 7
  // counts, whatever the day.
  const RULES = { startWinFullScreenAd: 5, spaceWinFullScreenAd: 5, spaceWinFullScreenAdND: 3 };
  const LATER = { startLevelWinFullScreenAds: 20, spaceLevelWinFullScreenAd: 7 };
  it.each([
    // level, first day of the player, value of the switch, shown
    [10, 5, 1, true],
    [12, 5, 1, false],
    [12, 4, 1, true],
    [12, undefined, 'yes', true],
    [10, 4, 1, false],
    [3, 4, 1, false],
    [21, 5, 1, true],
    [20, 5, 1, false],
    [10, 5, true, false],
    [10, 5, 0, false],
    [10, 5, 'no', false],
  ])('after the win of level %s (first day %s, switch %s): %s', (level, day, fullScreenAd, isShown) => {
    const { run, shown } = play({ ...RULES, ...LATER, fullScreenAd });
    if (day) User.set('firstDayDate', day);
    User.setTempData('current_level', level);
    Event.emit(EventConst.checkFullAd_result);
    // Nothing may show at once: the ad follows the win by 0.5 seconds, which the next run passes.
    expect(shown).toEqual([]);
    run(0.6);
    expect(shown).toHaveLength(isShown ? 1 : 0);
  });

  it('stay away for those who turned ads off, as banners do', () => {
    // FullAds does not ask about this setting itself, so its request must be stopped behind
    // Platform.showInsert.
    const { shown } = play({ fullScreenAd: 1, isbanner: 1 });
    Platform.setNoAd(true);
    Event.emit(EventConst.checkFullAd);
    Platform.showBanner();
    expect(shown).toEqual([]);
  });
});

it('banners rest after each that was hidden', () => {
  // The seconds of the banner's rest are counted by FullAds, so it has to be on the canvas here
  // too.
  const { run, shown } = play({ isbanner: 1, bannerAdIntervals: 30 });
  Platform.hideBanner();
  run(29.5);
  Platform.showBanner();
  run(1);
  Platform.showBanner();
  expect(shown).toEqual(['banner 30.5']);
});

describe('the idle feed', () => {
  const oppo = () => {
    const native = { call: () => 'oppo' };
    return { runtime: 'android', native };
  };

  it('comes and goes until the player touches the screen', () => {
    // The touch at 45 starts the wait of 30 anew, hence 75; from there 30 seconds up and a round
    // of 31 give 105 and 106.
    const { stage, feed, run, shown } = play({ isCheck: 0, timeTC: 30 }, oppo());
    feed.startOppo();
    run(45);
    stage.touch.push({ id: 1, phase: 'start', x: 0, y: 0 });
    run(76);
    expect(shown).toEqual(['feed 30', 'feed 75', 'away 105', 'feed 106']);
  });

  // Both cases return before any timer is set, the first at the edition, the second at isCheck.
  it.each([
    ['another edition', { isCheck: 0 }, {}],
    ['an operator who holds it back', { isCheck: 1 }, oppo()],
  ])('stays away with %s', (_what, remote, globals) => {
    const { feed, run, shown } = play(remote, globals);
    feed.startOppo();
    run(40);
    expect(shown).toEqual([]);
  });
});
