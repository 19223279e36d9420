// The hosts' own objects on the page, for what only one of them can do.

interface SceneCall {
  readonly scene: 'sidebar';
  readonly success?: (answer: { readonly isExist?: boolean }) => void;
  readonly fail?: (error: unknown) => void;
}

export interface Runtime {
  getSystemInfoSync?(): { readonly appName?: string };
  checkScene?(call: SceneCall): void;
  navigateToScene?(call: SceneCall): void;
  /** Starts the whole game anew. */
  restartMiniProgramSync?(): void;
}
const page = globalThis as { readonly tt?: Runtime; readonly bl?: Runtime };

export const ttRuntime = (): Runtime | undefined => page.tt;
export const blRuntime = (): Runtime | undefined => page.bl;

/** The name of the app around the game. */
export const ttAppName = (): string | undefined => page.tt?.getSystemInfoSync?.().appName;
