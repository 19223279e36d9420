import type { Message } from '../../services/messages.ts';

const OTHERWISE: { readonly [message in Message]?: string } = {
  showPrivacyPolicyView: 'popup_privacyPolicyView',
  showFlyGoldView: 'popup_flyGoldView',
  showSginInView: 'popup_signInView',
  showDailychallengeView: 'popup_dailychallengeView',
  showpopup_gameTipView: 'popup_gameTipsView',
};

/** The screen that a message asks for. Most are called after it: "showPopup_setView" brings `popup_setView`. */
export const screenFor = (message: Message): string =>
  OTHERWISE[message] ?? message.replace(/^show(.)/, (_, first: string) => first.toLowerCase());
