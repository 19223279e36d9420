// The settings of a build that runs on a stand-in. Its host takes any id, as long as there is one.

import type { Target } from '../../game/SdkConfig.ts';

export const ANY = {
  bms_name: 'game',
  bms_version: '1.0.0',
  appid: 'game',
  rewardId: 'reward',
  bannerId: 'banner',
  insertId: 'interstitial',
  nativeAdId: 'native',
  shareId: 'share',
  appKey: 'key',
  content_id: ['feed'],
};

export const standIn = (target: Target) => ({
  STAND_IN: target,
  VITE_TARGET: target,
  VITE_AD_TRACE_SERVER: './',
  VITE_HOST_IDS: process.env.VITE_HOST_IDS ?? JSON.stringify({ [target]: ANY }),
});
