/** What the theme menu shows in each edition. */
import { Label } from '../../../engine/parts/Label.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import {
  AgeTipType,
  EPlatform,
  FitUIType,
  LogoType,
  PrivacyPolicyType,
} from '../../../framework/constant/editionOptions.ts';
import { BMS, Platform } from '../../../framework/services.ts';
import { askBlockAd } from '../../openingCosts.ts';

/** How much lower the counters stand under the host's own buttons. */
const BELOW_HOST = 62;
/** Titles for players abroad: a list of levels in place of themes. */
const ABROAD: readonly LogoType[] = [LogoType.BrightIdea, LogoType.ThinkTwice];

/** Answers which pictures the age button and the logo take. */
export function initPlatformUI(nodes: Readonly<Record<string, Node | undefined>>) {
  const config = Platform.getConfig();
  const { fitUIType, hasAgeTip, ageTipType, privacyPolicyType, hasMoreGame, hasCustomerService, logoType } = config;
  const show = (name: string, isShown: boolean) => {
    const node = nodes[name];
    if (node) node.active = isShown;
  };
  if (fitUIType !== FitUIType.Normal && nodes.topBar) nodes.topBar.y -= BELOW_HOST;
  show('ageBtn', Boolean(hasAgeTip) || privacyPolicyType === PrivacyPolicyType.MINI_GAME_XM);
  show('privacyBtn', privacyPolicyType !== PrivacyPolicyType.NO);
  show('moreGameBtn', Boolean(hasMoreGame));
  show('customerService', Boolean(hasCustomerService));
  show('appointBtn', Platform.is(EPlatform.QQ));
  show('followBtn', false);
  if (Platform.is(EPlatform.HW) && nodes.privacyBtn) nodes.privacyBtn.x -= 100;
  const privacy = nodes.privacyBtn?.getBelow(Label);
  if (Platform.is(EPlatform.VENTRA_ANDROID) && privacy) privacy.text = '隐私\n设置';
  if (Platform.is(EPlatform.WX) && BMS.checkKey('ys5x5')) askBlockAd('');
  const isAbroad = ABROAD.includes(logoType);
  show('levelSelectBtn', isAbroad);
  show('spine', !isAbroad);
  show('spineEn', isAbroad);
  if (isAbroad) {
    show('secondBtn', false);
    show('thirdBtn', false);
  }
  return { ageTipType: ageTipType === AgeTipType.AGE_12 ? ageTipType : AgeTipType.AGE_16, logoType };
}
