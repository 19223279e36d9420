// Screens are found by their names: the prefab of `popup_setView` is prefab/popup_setView of the bundle "local".

/** Pages lie at the bottom, then the level; popups stand above both. */
const LAYERS: Readonly<Record<string, number>> = {
  gameView: 1,
  mainPageView: 2,
  // These two are pages, for all their names: the tabs stand before them.
  popup_dailychallengeView: 0,
  popup_taskView: 0,
  popup_privacyPolicyView: 20,
  popup_huaweiLoginView: 20,
  popup_flyGoldView: 30,
  debugView: 40,
  debugView2: 40,
};
const POPUP = 10;

export const uiPath = {
  /** Every key is the name of its prefab. */
  uiName: new Proxy({} as Readonly<Record<string, string>>, { get: (_, key) => key }),
  layerIndex: new Proxy(LAYERS, {
    get: (layers, key: string) => layers[key] ?? (key.startsWith('popup_') ? POPUP : 0),
  }),
} as const;
